namespace Sounds;

/// <summary>Weapons and their handling. Each shot is a real bang with a toy inside: cork, lacquered wood, brass.</summary>
static class Weapons
{
    // ---------------------------------------------------------------- shots

    /// <summary>A shot: crack, thump of the air, the toy inside, and what rolls away. The place answers by itself.</summary>
    static Wave Shot(Dice r, double weight, double bright, double tail, Wave toy)
    {
        var air = Make.Hiss(r, tail * 1.1, Noise.Pink)
            .Low(Curve.Glide(5200, 420, tail * .7))
            .High(110)
            .Shape(t => Math.Min(1, t / .03) * Math.Pow(10, -3 * t / tail));
        return Make.Hiss(r, .5)
            .Low(Curve.Glide(r.Near(bright), 1300 - 300 * weight, .09 + .08 * weight))
            .Decay(.0003, .13 + .17 * weight)
            .Add(Players.Drum(r, r.Near(260 - 90 * weight), 78 - 34 * weight, .09 + .2 * weight, .01), 0, -9 + 5 * weight)
            .Add(Make.Hiss(r, .02).High(3000).Decay(.0001, .008), 0, 1)
            .Drive(2.2 + weight)
            .Add(toy, .002, 4 * weight)
            .Drive(1.2)
            .Add(air, .012, -15 + 5 * weight);
    }

    /// <summary>A cork leaves its barrel.</summary>
    static Wave Cork(Dice r, double from, double to) =>
        Make.Tone(.07, Curve.Glide(r.Near(from), to, .018), 1, .25).Decay(.0008, .065);

    /// <summary>Cork, stock and spring.</summary>
    public static Wave LightRifle(Dice r) => Shot(r, .2, 13000, .75, Cork(r, 380, r.Turn(900, 1050, 800, 960))
        .Add(Body.Wood.Strike(r, r.Turn(430, 390, 470, 410), .9, 2.2, .04), .001, -1)
        .Add(Body.Steel.Strike(r, r.Turn(1180, 1320, 1050, 1240), .8, .12, .03), .01, -9)).Drive(1.8);

    /// <summary>A big drum, and the stock that holds it.</summary>
    public static Wave HeavyRifle(Dice r) => Shot(r, 1, 15000, 1.7, Body.Wood.Strike(r, r.Turn(340, 310, 380, 325), .9, 3, .04)
            .Add(Cork(r, 240, r.Turn(560, 620, 500, 590)), 0, -1)
            .Add(Body.Skin.Strike(r, r.Turn(95, 89, 101, 92), .9, 2.2), 0, -2))
        .Add(Make.Hiss(r, .03).Decay(.0001, .02), 0, -3);

    /// <summary>Two corks, and the lid of a tin.</summary>
    public static Wave Shotgun(Dice r) => Shot(r, .75, 7000, 1.3, Cork(r, 300, r.Turn(680, 740, 620, 710))
            .Add(Cork(r, 340, r.Turn(820, 900, 760, 860)), .009, -1)
            .Add(Body.Tin.Strike(r, r.Turn(560, 640, 500, 600), 1, 1.3, .04), .012, -3))
        .Add(Make.Hiss(r, .3, Noise.Pink).Low(2600).Decay(.002, .28), .006, -9)
        .Drive(1.2);

    /// <summary>A paper cap, and the ratchet that brings the next one.</summary>
    public static Wave Pistol(Dice r) => Shot(r, .05, 9000, .45, Body.Wood.Strike(r, r.Turn(780, 860, 700, 820), .95, 1.6)).High(120)
        .Add(Make.Row(4, .028, i => Body.Wood.Strike(r, 1250 + 130 * i, .95, .6).Add(Body.Steel.Strike(r, 2300, 1, .03), 0, -6)), .07, -14);

    /// <summary>String, limb, arrow.</summary>
    public static Wave Bow(Dice r) => new Wave()
        .Add(Make.Pluck(r, r.Turn(92, 104, 82, 98), r.Turn(.32, .26, .4, .3), .55, .45).Drive(2))
        .Add(Body.Wood.Strike(r, r.Turn(240, 290, 210, 320), .6), .006, -3)
        .Add(Make.Hiss(r, .3)
            .Band(Curve.Line(1, (0, 900), (.09, 2600), (.3, 1300)), 1.6)
            .Shape(Curve.Line(1, (0, 0), (.05, 1), (.3, 0))), .01, -11);

    // ---------------------------------------------------------------- what is left of a shot

    /// <summary>An empty case: brass that hops three times, on boards.</summary>
    public static Wave Casing(Dice r)
    {
        double hz = r.Turn(2250, 2100, 2500), second = r.Turn(.13, .17, .1);
        Wave Hop() => Body.Brass.Strike(r, hz * r.Range(.97, 1.05), .85, .14, .02).Add(Body.Wood.Strike(r, hz * .28, .8, .7), 0, -3);
        return Hop().Add(Hop(), second, -5).Add(Hop(), second * r.Turn(1.6, 1.45, 1.75), -10);
    }

    // ---------------------------------------------------------------- handling

    /// <summary>Two parts meeting: metal heard through a wooden stock.</summary>
    internal static Wave Clack(Dice r, double metal, double wood) => new Wave()
        .Add(Body.Steel.Strike(r, r.Near(metal), .95, .045))
        .Add(Body.Wood.Strike(r, r.Near(wood), .8, .8), 0, -2)
        .Add(Make.Grain(r, 3800, .008), 0, -6);

    internal static Wave Slide(Dice r, double seconds, double from, double to) => Make.Hiss(r, seconds)
        .Band(Curve.Line(1, (0, from), (seconds, to)), 1.8)
        .Fade(seconds * .3, seconds * .25);

    /// <summary>Up, back, forward, down.</summary>
    public static Wave Bolt(Dice r) => new Wave()
        .Add(Clack(r, 1900, 620), 0, -5)
        .Add(Slide(r, .1, 1800, 3000), .05, -19)
        .Add(Clack(r, 1500, 480), r.Near(.15), -2)
        .Add(Body.Brass.Strike(r, r.Near(3300), 1, .2), .2, -17)
        .Add(Slide(r, .09, 3000, 1700), r.Near(.27), -19)
        .Add(Clack(r, 1700, 540), .36)
        .Add(Clack(r, 2300, 760), r.Near(.44, .03), -6);

    public static Wave SlideBack(Dice r) => new Wave()
        .Add(Slide(r, .1, 1800, 3000), 0, -15)
        .Add(Clack(r, 1500, 480), r.Near(.08));

    public static Wave SlideFront(Dice r) => new Wave()
        .Add(Slide(r, .08, 3000, 1700), 0, -16)
        .Add(Clack(r, 1700, 540), r.Near(.06))
        .Add(Clack(r, 2300, 760), .12, -7);

    public static Wave HingeOpen(Dice r) => new Wave()
        .Add(Clack(r, 2500, 800), 0, -4)
        .Add(Make.Buzz(.16, Curve.Line(1, (0, 60), (.16, 150))).Band(r.Near(1500), 5).Fade(.03, .06), .04, -17)
        .Add(Clack(r, 1100, 330), .2)
        .Add(Body.Brass.Strike(r, r.Near(2700), .9, .15), .22, -14);

    public static Wave HingeClose(Dice r) => new Wave()
        .Add(Slide(r, .08, 900, 1600), 0, -18)
        .Add(Clack(r, 1200, 300), .09)
        .Add(Clack(r, 2600, 820), .125, -7);

    /// <summary>One shell: cardboard in steel, and its brass foot.</summary>
    public static Wave ShellIn(Dice r) => new Wave()
        .Add(Slide(r, .05, 700, 1400), 0, -16)
        .Add(Make.Grain(r, r.Near(420), .05, 3), .045, -1)
        .Add(Body.Brass.Strike(r, r.Near(2300), .8, .1), .05, -9);

    public static Wave Ready(Dice r) => Clack(r, 2600, 900).Add(Clack(r, 3100, 1200), .07, -3);

    /// <summary>A ring pulled from its hole, and the lever that lets go.</summary>
    public static Wave Pin(Dice r) => new Wave()
        .Add(Slide(r, .07, 1500, 2800), 0, -15)
        .Add(Body.Steel.Strike(r, r.Near(2700), 1, .14), .06)
        .Add(Clack(r, 2000, 700), r.Near(.21), -2);

    /// <summary>The stock comes to the cheek: leather, then wood.</summary>
    public static Wave Raise(Dice r) => new Wave()
        .Add(Make.Buzz(.22, Curve.Line(1, (0, 40), (.22, r.Near(95, .1)))).Band(r.Near(900), 4).Fade(.06, .08), 0, -10)
        .Add(Make.Hiss(r, .2, Noise.Pink).Band(1100).Low(3000).Fade(.08, .09), 0, -7)
        .Add(Body.Wood.Strike(r, r.Near(330), .45), .19);

    /// <summary>The aim stands: a small pawl drops.</summary>
    public static Wave Steady(Dice r) => Body.Wood.Strike(r, r.Near(1250, .03), .8, .7)
        .Add(Body.Brass.Strike(r, r.Near(2093, .01), .9, .12), .004, -12)
        .Add(Body.Wood.Strike(r, r.Near(940, .03), .6, .7), .05, -7);

    public static Wave HeldBreath(Dice r) => new Wave()
        .Add(Make.Hiss(r, .75)
            .Band(Curve.Line(.7, (0, 900), (.7, 1900)), 2.5)
            .Shape(Curve.Line(1.4, (0, 0), (.45, 1), (.75, 0))))
        .Add(Make.Hiss(r, .75)
            .Band(3300, 4)
            .Shape(Curve.Line(1.4, (0, 0), (.4, 1), (.7, 0))), 0, -11)
        .Low(5000);
}

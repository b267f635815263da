namespace Sounds;

/// <summary>Weapons and their handling. Each shot is a real bang with a toy inside: cork, lacquered wood, brass.</summary>
static class Weapons
{
    // ---------------------------------------------------------------- shots

    /// <summary>A shot outdoors: crack, thump of the air, knock of the stock, then the meadow answers.</summary>
    static Wave Shot(Dice r, double weight, double bright, double tail, double knock)
    {
        var bang = Make.Hiss(r, .5)
            .Low(Curve.Glide(r.Near(bright), 1300 - 300 * weight, .09 + .08 * weight))
            .Decay(.0003, .13 + .17 * weight)
            .Add(Players.Drum(r, r.Near(260 - 90 * weight), 78 - 34 * weight, .09 + .2 * weight, .01), 0, -9 + 5 * weight)
            .Add(Make.Hiss(r, .02).High(3000).Decay(.0001, .008), 0, 1)
            .Drive(2.2 + weight);
        var air = Make.Hiss(r, tail * 1.1, Noise.Pink)
            .Low(Curve.Glide(5200, 420, tail * .7))
            .High(110)
            .Shape(t => Math.Min(1, t / .03) * Math.Pow(10, -3 * t / tail));
        return bang.Echo(r.Near(.13, .15), -17, 1100, 3)
            .Add(air, .012, -15 + 5 * weight)
            .Add(Body.Wood.Strike(r, r.Near(knock), .8), .004, -13)
            .Add(Body.Brass.Strike(r, r.Near(2900), .9, .08), .035, -31);
    }

    public static Wave LightRifle(Dice r) => Shot(r, .2, 13000, .75, 520);
    public static Wave HeavyRifle(Dice r) => Shot(r, 1, 15000, 1.7, 260).Add(Make.Hiss(r, .03).Decay(.0001, .02), 0, -3);
    public static Wave Pistol(Dice r) => Shot(r, .05, 9000, .45, 780).High(120);

    public static Wave Shotgun(Dice r) => Shot(r, .75, 7000, 1.3, 210)
        .Add(Make.Hiss(r, .3, Noise.Pink).Low(2600).Decay(.002, .28), .006, -7);

    /// <summary>String, limb, arrow.</summary>
    public static Wave Bow(Dice r) => new Wave()
        .Add(Make.Pluck(r, r.Near(92), .32, .55, .45).Drive(2))
        .Add(Body.Wood.Strike(r, r.Near(240), .6), .006, -3)
        .Add(Make.Hiss(r, .3)
            .Band(Curve.Line(1, (0, 900), (.09, 2600), (.3, 1300)), 1.6)
            .Shape(Curve.Line(1, (0, 0), (.05, 1), (.3, 0))), .01, -11);

    // ---------------------------------------------------------------- where the bullet went

    public static Wave Ricochet(Dice r)
    {
        double top = r.Near(3100, .15), length = r.Near(.55, .15);
        double Hz(double t) => top * Math.Exp(-1.5 * t / length) * (1 + .025 * Math.Sin(2 * Math.PI * 38 * t));
        var whine = Make.Tone(length, Hz, 1, .3, .2).Mix(Make.Hiss(r, length).Band(Hz, 12), 0, 1.3);
        return new Wave()
            .Add(Body.Stone.Strike(r, 1500), 0, -3)
            .Add(whine.Shape(Curve.Line(.7, (0, 0), (.03, 1), (length, 0))), .004, -3);
    }

    /// <summary>An empty case: brass that hops and rolls.</summary>
    public static Wave Casing(Dice r)
    {
        var wave = new Wave();
        double hz = r.Near(3400), at = 0;
        for (int i = 0; i < 6; i++)
        {
            wave.Add(Body.Brass.Strike(r, hz * r.Range(.97, 1.05), 1, r.Range(.12, .3), .02), at, -2.6 * i - r.Range(0, 3));
            at += r.Near(.17 * Math.Pow(.66, i), .15);
        }
        return wave.Add(Make.Grain(r, 2600, .006), 0, -12);
    }

    public static Wave Miss(Dice r) => Make.Hiss(r, .34, Noise.Pink)
        .Band(Curve.Line(1, (0, r.Near(1900)), (.12, 2600), (.2, 1100), (.34, 600)), 2.2)
        .Shape(Curve.Line(1.5, (0, 0), (.13, 1), (.34, 0)));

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

    public static Wave ShellsIn(Dice r) => Make.Row(2, r.Near(.18), _ => ShellIn(r));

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
        .Add(Body.Brass.Strike(r, r.Near(3100, .03), .9, .12), .004, -9)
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

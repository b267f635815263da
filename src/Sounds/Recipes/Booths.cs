using static Sounds.Screens;

namespace Sounds;

/// <summary>The booths between two levels: what is wound, opened, weighed, stamped and won there.</summary>
static class Booths
{
    // ---------------------------------------------------------------- the shooting booth

    /// <summary>Somebody winds the shutter up while one still reads: seven teeth, each heavier than the last.</summary>
    public static Wave Crank(Dice r)
    {
        var wave = new Wave();
        double at = 0;
        for (int i = 0; i < 7; i++)
        {
            double next = .27 + .075 * i;
            wave.Add(Tok(r, 560 - 14 * i, .85).Add(Body.Steel.Strike(r, r.Near(1650), .9, .04), .003, -9), at, .5 * i - 4);
            wave.Add(Creak(r, next * .6, 30, 62, 820), at + next * .3, -17);
            at += next;
        }
        return wave;
    }

    /// <summary>Five slats fly up, each a step higher, and the shutter clacks into its hook.</summary>
    public static Wave Opens(Dice r)
    {
        var wave = new Wave();
        double[] slats = [F, A, C2, D2, F2];
        for (int i = 0; i < slats.Length; i++)
            wave.Add(Body.Marimba.Strike(r, slats[i], .8, .35).Add(Body.Wood.Strike(r, r.Near(390 + 45 * i), .9), 0, -2), .062 * i, i - 5);
        return wave.Add(Air(r, .36, 500, 1900), 0, -15).Add(Weapons.Clack(r, 1500, 420), .4);
    }

    internal static Wave Creak(Dice r, double seconds, double from, double to, double hz) =>
        Make.Buzz(seconds, Curve.Line(1, (0, from), (seconds, to))).Band(r.Near(hz), 7).Fade(seconds * .3, seconds * .4);

    // ---------------------------------------------------------------- the map

    /// <summary>The walk to the next level is laid, board by board, and its cell swells.</summary>
    public static Wave Boards(Dice r)
    {
        double[] scale = [F / 2, G / 2, A / 2, C, D, F, G, A, C2, D2];
        return Make.Row(scale.Length, .04, i => Body.Marimba.Strike(r, scale[i], .6, .3).Add(Tok(r, 480 + 20 * i, .7), 0, -3))
            .Add(Body.Marimba.Strike(r, F2, .7, .8).Add(Tok(r, F, .8), 0, -3), .45, 3);
    }

    // ---------------------------------------------------------------- cards, marks and sums

    /// <summary>One of several things that pop up: short, because the next one comes at once.</summary>
    public static Wave Pop(Dice r) => Body.Marimba.Strike(r, C, .6, .22)
        .Add(Make.Tone(.05, Curve.Glide(C, C * 2, .04), 1, .2).Fade(.004, .03), 0, -6)
        .Add(Tok(r, C2, .6), .003, -9);

    /// <summary>A step on the way, on a board that rings.</summary>
    public static Wave PathStep(Dice r) => Body.Marimba.Strike(r, C, .7, .5)
        .Add(Tok(r, C * .75, .8), 0, -2)
        .Add(Hits.Thud(r, 200, .04), 0, -9);

    /// <summary>A mark or a number is stamped on: a rubber stamp on a wooden desk.</summary>
    public static Wave Stamp(Dice r) => Body.Wood.Strike(r, r.Turn(420, 350, 500), .8, 1.2, .08)
        .Add(Hits.Thud(r, r.Turn(190, 170, 215), .07), 0, -5)
        .Add(Make.Grain(r, r.Turn(900, 1300, 700), .04, 1), .002, -3)
        .Add(Tok(r, r.Turn(F, A, C), .5), r.Near(.08, .3), -9);

    /// <summary>A bar fills within half a second: a toothed rack that climbs, and a stop.</summary>
    public static Wave Fills(Dice r)
    {
        var rack = Make.Row(13, .036, i => Tok(r, F * Math.Pow(2, i / 12.0), .75).Shape(_ => .5 + .04 * i));
        return rack.Add(Make.Tone(.48, t => F / 2 * Math.Pow(2, t / .48), 1, .3, .1).Fade(.1, .1), 0, -9).Add(Bell(r, F2, .5), .48, -1);
    }

    /// <summary>A card turns about itself and stands.</summary>
    public static Wave CardTurns(Dice r) => new Wave()
        .Add(Make.Row(3, .085, i => Make.Hiss(r, .07, Noise.Pink).Band(r.Turn(900, 1600, 600) + 350 * i, 1.4).Fade(.02, .04)), 0, -4)
        .Add(Make.Grain(r, r.Near(1300), .02), .3)
        .Add(Tok(r, A, .5), .305, -3);

    /// <summary>A card falls on felt.</summary>
    public static Wave CardLands(Dice r) => Make.Grain(r, r.Turn(620, 900, 480), .05, 1)
        .Add(Make.Hiss(r, .12, Noise.Pink).Band(r.Turn(1500, 1900, 1100), .8).Fade(.004, .11), 0, -5)
        .Add(Hits.Thud(r, 170, .05), .002, -6)
        .Add(Tok(r, r.Turn(F, A, C2), .5), .01, -5);

    /// <summary>The pin hops off; the landing is a sound of its own, however long it flies.</summary>
    public static Wave PinLeaps(Dice r)
    {
        double from = r.Turn(330, 392, 294);
        return Tok(r, from * 2, .6).Add(Make.Tone(.19, Curve.Glide(from, from * 2.3, .17), 1, .3, .1).Fade(.008, .12), .004, -3);
    }

    public static Wave PinLands(Dice r)
    {
        double hz = r.Turn(F, A, C), sway = r.Turn(15, 19, 12);
        return Tok(r, hz / 2, .8)
            .Add(Hits.Thud(r, 150, .08), 0, -6)
            .Add(Make.Tone(.2, t => hz / 2 * (1 + .16 * Math.Exp(-9 * t) * Math.Cos(2 * Math.PI * sway * t)), 1, .4, .15)
                .Decay(.004, .2), .012, -7)
            .Add(Body.Marimba.Strike(r, hz, .6, .5), .02, 1);
    }

    /// <summary>A board on a chain drops, lands on wood, and swings.</summary>
    public static Wave Sign(Dice r) => Make.Scatter(r, 9, .13, 1, _ => Body.Steel.Strike(r, r.Range(1500, 2600), .9, .05))
        .Add(Body.Wood.Strike(r, 350, .85, 1.2), .16, 4)
        .Add(Creak(r, .16, 46, 92, 900), .3, -9)
        .Add(Creak(r, .13, 80, 44, 780), .52, -13);

    /// <summary>Clouds make way: air, and a harp that runs up.</summary>
    public static Wave Clouds(Dice r) => new Wave()
        .Add(Make.Hiss(r, 1.3, Noise.Pink).Band(Curve.Line(1, (0, 420), (.8, 1100), (1.3, 700)), .9).Fade(.35, .6), 0, -15)
        .Add(Score.Line(r, "harp", 560, "f4 a4 c5 d5 f5 a5 c6 d6 f6 _ _"), .15);

    // ---------------------------------------------------------------- boxes

    /// <summary>A heavy box drops, squashes, and shakes twice with what is in it.</summary>
    public static Wave BoxLands(Dice r) => Body.Wood.Strike(r, r.Turn(350, 300, 410), .9, 1.5)
        .Add(Hits.Thud(r, 130, .1), 0, -6)
        .Add(Body.Wood.Strike(r, r.Near(620), .8), .004, -3)
        .Add(Make.Row(2, .17, _ => Make.Scatter(r, 6, .09, 1, _ => Body.Brass.Strike(r, r.Pick(C3, F3), 1, .1, .02))
            .Add(Tok(r, 420, .7), 0, 2)), .32, -5);

    /// <summary>Only the lid, for whoever has a tune of his own: a hook, a spring, a hinge.</summary>
    public static Wave Lid(Dice r) => Weapons.Clack(r, 1900, 560)
        .Add(Toys.Spring(r, r.Near(240), .35), .02, -7)
        .Add(Creak(r, .2, 40, 120, 1200), .03, -9)
        .Add(Body.Wood.Strike(r, 390, .7), .24, -3);

    /// <summary>Silk fills with air, a crate touches down, its coins jump.</summary>
    public static Wave Parachute(Dice r) => Make.Hiss(r, .6, Noise.Pink).Band(Curve.Line(1, (0, 1400), (.6, 420)), 1).Fade(.12, .3)
        .Add(Make.Row(3, .1, _ => Make.Grain(r, r.Near(700), .06, .8)), .06, -9)
        .Add(Body.Wood.Strike(r, 360, .9, 1.6).Add(Hits.Thud(r, 130, .1), 0, -7), .5, 4)
        .Add(Coins(r), .56, -3);

    // ---------------------------------------------------------------- the machine with the lever

    /// <summary>Five teeth down, the spring pulls it back, the ball meets its stop.</summary>
    public static Wave Lever(Dice r) => Make.Row(5, .042, i => Tok(r, 760 - 50 * i, .85)
            .Add(Body.Steel.Strike(r, 1500 - 90 * i, .9, .04), 0, -5))
        .Add(Toys.Spring(r, 185, .4), .25, -4)
        .Add(Hits.Thud(r, 140, .08).Add(Tok(r, 400, .8), 0, -2), .36, 3);

    /// <summary>A light goes to the next lamp: glass, and the relay behind it.</summary>
    public static Wave Lamp(Dice r) => Tok(r, r.Turn(620, 760, 560, 690, 840), .7)
        .Add(Body.Glass.Strike(r, r.Turn(1850, 1650, 2050, 1750, 1950), .7, .12, .02), .002, -7)
        .Add(Make.Grain(r, r.Near(1500, .2), .006), 0, -8);

    /// <summary>One of the three lights stands.</summary>
    public static Wave SlotStop(Dice r) => Tok(r, C * .75, .9)
        .Add(Bell(r, C2, .6), .004, 1)
        .Add(Body.Steel.Strike(r, 1300, .9, .05), 0, -8);

    // ---------------------------------------------------------------- the workshop

    /// <summary>A new part snaps on, and the whole weapon is proud of it.</summary>
    public static Wave PartOn(Dice r) => Weapons.Clack(r, r.Near(1500), 460)
        .Add(Body.Brass.Strike(r, F, .8, .8, .004), .01, -3)
        .Add(Bell(r, A, .7), .07, -3)
        .Add(Bell(r, C2, .9), .14, -2)
        .Add(Make.Scatter(r, 16, .6, 1.2, _ => Glitter(r, .22)), .1, -16);

    /// <summary>The stand's ball joint turns another weapon in; each kind settles in its own way.</summary>
    static Wave Turn(Dice r, Wave settles) => Creak(r, .26, 60, 130, 760)
        .Add(Air(r, .3, 500, 1500), 0, -3)
        .Add(Tok(r, F * .75, .8), 0, 2)
        .Add(settles, .3, 4);

    public static Wave RifleTurns(Dice r) => Turn(r, Weapons.Clack(r, 1900, 620));
    public static Wave ShotgunTurns(Dice r) => Turn(r, Weapons.Clack(r, 1200, 330).Add(Weapons.Clack(r, 1300, 350), .05, -3));
    public static Wave BowTurns(Dice r) => Turn(r, Make.Pluck(r, 174.6, .5, .5).Add(Tok(r, 480), 0, -6));
    public static Wave CrankTurns(Dice r) => Turn(r, Make.Row(4, .035, i => Tok(r, 640 + 60 * i, .9)));

    // ---------------------------------------------------------------- scales, curtains, watches

    /// <summary>One pan rises, the other one settles on the table.</summary>
    public static Wave Scales(Dice r) => Creak(r, .3, 34, 70, 640)
        .Add(Make.Scatter(r, 12, .38, 1, _ => Body.Brass.Strike(r, r.Range(1700, 2700), .9, .06)), 0, -8)
        .Add(Body.Brass.Strike(r, F, .6, 1.1, .004).Add(Tok(r, 350, .8), 0, -2), .42, 5)
        .Add(Body.Brass.Strike(r, C2, .5, .9, .004), .53, -3);

    /// <summary>Rings run along a rod, velvet follows.</summary>
    public static Wave CurtainParts(Dice r) => Make.Hiss(r, .5, Noise.Pink)
        .Band(Curve.Line(1, (0, 600), (.25, 1300), (.5, 700)), .8)
        .Fade(.1, .25)
        .Add(Make.Row(9, .042, i => Body.Brass.Strike(r, r.Near(1500 + 60 * i), .9, .05).Add(Tok(r, 900, .8), 0, -2)), .03, -7)
        .Add(Tok(r, 420, .8), .45, -2);

    /// <summary>A thumb on the crown, the hand goes round once in a second, and the small bell says done.</summary>
    public static Wave Stopwatch(Dice r) => Weapons.Clack(r, 2000, 900)
        .Add(Make.Row(18, .05, i => Tok(r, i % 2 == 0 ? 1175 : 988, .8)), .08, -5)
        .Add(Stamp(r), .5, -1)
        .Add(Bell(r, F2, .5), 1, 1)
        .Add(Weapons.Clack(r, 2200, 950), 1, -5);

    /// <summary>A heart jumps off its corner: the battle takes it.</summary>
    public static Wave HeartLeaps(Dice r) => Heartbeat(r)
        .Add(Make.Tone(.26, Curve.Glide(330, 880, .24), 1, .25, .08).Fade(.01, .12), .04, -4)
        .Add(Body.Porcelain.Strike(r, A, .6, .5), 0, -7);

    /// <summary>Ten shots stand up, one after the other, from the left.</summary>
    public static Wave ShotsFill(Dice r) => Make.Row(10, .04, i => Body.Brass.Strike(r, F * Math.Pow(2, i / 9.0), .85, .12, .01)
        .Add(Tok(r, 560 + 25 * i, .8), 0, -1)).Add(Weapons.Clack(r, 1500, 480), .44, 2);
}

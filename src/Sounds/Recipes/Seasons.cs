namespace Sounds;

/// <summary>What a season lets a place sound like. It is louder than what else lives there, and takes its place.</summary>
static partial class Places
{
    static Wave Drop(Dice r, double hz) => Make.Tone(.05, t => r.Near(hz, .002) * (1 + 7 * t), 1).Decay(.002, .045);

    /// <summary>It rains on grass and umbrellas: a soft even hiss, single drops near by, a gutter, once a roll of thunder far away.</summary>
    public static Wave[] Rain(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -25, () => Bed(r, Noise.Pink, 900, 1500, .75, 6, .4))
        .Wide(r, -33, () => Bed(r, Noise.White, 3200, 5200, .6, 9))
        .Add(Bed(r, Noise.Pink, 420, 520, .7, 30, 4), 0, -33, -.6, .3)
        .Sometimes(r, 60, -29, .15, () => Make.Grain(r, r.Range(900, 2400), .014))
        .Sometimes(r, 26, -28, .25, () => Drop(r, r.Range(620, 1150)))
        .Add(Make.Hiss(r, 5, Noise.Brown).Band(95, .8).Shape(Curve.Line(1, (0, 0), (.5, 1), (1.4, .4), (2, .8), (5, 0))), 15, -25, .4, 1)
        .Finish();

    /// <summary>The same on a roof: it drums, and it drips into buckets.</summary>
    public static Wave[] RainOnRoof(Dice r) => new Stage(Length, Room.Shed)
        .Wide(r, -26, () => Bed(r, Noise.Pink, 300, 480, .8, 6, .5))
        .Wide(r, -34, () => Make.Scatter(r, 900, Length, 1, _ => Make.Grain(r, r.Range(500, 1100), .02)))
        .Sometimes(r, 18, -26, .5, () => Body.Tin.Strike(r, r.Near(690, .03), .8, .5).Add(Drop(r, 900), .01, -4))
        .Sometimes(r, 9, -28, .7, () => Drop(r, r.Near(520, .05)))
        .Finish();

    /// <summary>Noon: cicadas swell and fall silent, a fly looks in, somewhere ice is sold.</summary>
    public static Wave[] Heat(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -33, () => Bed(r, Noise.Pink, 280, 700, .3, 4))
        .Add(Cicada(r, 4600), 0, -32, -.7, .4)
        .Add(Cicada(r, 5300), 11, -34, .6, .5)
        .Add(Cicada(r, 4100), 5, -37, .1, .8)
        .Sometimes(r, 3, -30, .1, () => Fly(r))
        .Add(Make.Row(4, .31, i => Body.Brass.Strike(r, i % 2 == 0 ? 1397 : 1760, .6, 1, .004)), 17, -32, .5, .9)
        .Sometimes(r, 4, -32, .5, () => Creak(r, 620, .9))
        .Finish();

    static Wave Cicada(Dice r, double hz)
    {
        var swell = Curve.Drift(r, Length, 0, 1, 5);
        return Make.Hiss(r, Length, Noise.White, ring: true).Band(hz, 9).Shape(t => swell(t) * swell(t) * (.35 + .65 * Math.Abs(Math.Sin(Math.PI * 23 * t))));
    }

    static Wave Fly(Dice r)
    {
        var pitch = Curve.Drift(r, 2.4, 165, 205, 6);
        return Make.Buzz(2.4, pitch, .3).Band(900).Shape(t => Math.Pow(Math.Sin(Math.PI * t / 2.4), 3) * (.6 + .4 * Math.Sin(9 * t)));
    }

    /// <summary>After sunset: crickets, frogs at the pond, moths against paper, a slow dance behind the trees.</summary>
    public static Wave[] Lanterns(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -34, () => Bed(r, Noise.Pink, 240, 600, .4, 5))
        .Sometimes(r, 34, -34, .2, () => Make.Row(3, .055, _ => Make.Tone(.035, _ => 4350, 1).Fade(.01, .015)))
        .Sometimes(r, 7, -29, .6, () => Make.Row(r.Whole(2, 4), .24, _ => Make.Buzz(.11, _ => r.Near(96, .05)).Band(640, 3).Fade(.01, .05)))
        .Sometimes(r, 9, -33, .1, () => Make.Scatter(r, 18, .5, 1, _ => Make.Grain(r, r.Range(700, 1300), .01)))
        .Add(Score.Line(r, "clarinet", 84, "a4 _ c5 | f5 _ e5 | d5 _ c5 | a4 _ . | bb4 _ d5 | c5 _ a4 | g4 _ c5 | f4 _ .").Low(1200), 2, -28, .5, 1)
        .Add(Murmur(r, 40, 900), 0, -29, -.4, .9)
        .Finish();

    /// <summary>Gusts in dry leaves, geese on their way south, an apple that falls, a wheelbarrow.</summary>
    public static Wave[] Harvest(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -29, () => Bed(r, Noise.Pink, 320, 1000, .15, 6))
        .Wide(r, -33, () => Bed(r, Noise.White, 2400, 4300, .03, 10))
        .Sometimes(r, 16, -31, .2, () => Make.Scatter(r, 24, .7, 1, _ => Make.Grain(r, r.Range(1600, 4200), .009)))
        .Sometimes(r, 2, -28, .9, () => Make.Row(r.Whole(6, 10), .41, _ => Make.Buzz(.17, Curve.Glide(r.Near(430, .08), 360, .15), .3)
            .Band(1100, 2).Fade(.02, .08)))
        .Sometimes(r, 5, -26, .3, () => Body.Wood.Strike(r, r.Range(110, 160), .5, .6))
        .Sometimes(r, 3, -31, .4, () => Make.Row(4, .5, _ => Creak(r, 900, .3)))
        .Finish();

    /// <summary>Air that swallows everything: drops from wires, a horn far out, a bell that answers it.</summary>
    public static Wave[] Fog(Dice r) => new Stage(Length, Room.Hall)
        .Wide(r, -34, () => Bed(r, Noise.Pink, 180, 340, .7, 4))
        .Sometimes(r, 16, -28, .4, () => Drop(r, r.Range(480, 900)))
        .Add(Make.Buzz(2.6, _ => 87.3).Low(300).Fade(.5, .9).Add(Make.Buzz(1.5, _ => 65.4).Low(260).Fade(.3, .9), 2.7), 6, -25, .5, 1)
        .Sometimes(r, 3, -30, 1, () => Body.Brass.Strike(r, 523, .5, 3.2, .002))
        .Sometimes(r, 3, -32, .8, () => Creak(r, 340, 1.4))
        .Finish();

    /// <summary>Snow makes it quiet: a fire crackles, a sleigh passes, steps, a music box behind a window.</summary>
    public static Wave[] Winter(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -34, () => Bed(r, Noise.Pink, 240, 520, .35, 4))
        .Sometimes(r, 40, -30, .1, () => Make.Scatter(r, r.Whole(2, 7), .16, 1, _ => Make.Grain(r, r.Range(900, 3000), .007)))
        .Sometimes(r, 3, -30, .8, () => Make.Row(14, .19, _ => Body.Brass.Strike(r, r.Pick(2640, 2960, 3320, 3520), .9, .25, .01)))
        .Sometimes(r, 6, -30, .3, () => Make.Row(3, .52, _ => Make.Scatter(r, 26, .2, 1, _ => Make.Grain(r, r.Range(1200, 2600), .012))))
        .Add(Score.Line(r, "harp", 92, "c6 _ a5 | f5 _ . | d6 _ bb5 | g5 _ . | c6 a5 f5 | g5 _ c5 | f5 _ .").Low(3200), 9, -30, -.5, .8)
        .Finish();

    /// <summary>The last feast: everybody talks at once, paper squeakers, clapping hands, and rockets behind the hill.</summary>
    public static Wave[] Festival(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -33, () => Bed(r, Noise.Pink, 300, 900, .35, 6))
        .Add(Murmur(r, 170, 1500), 0, -23, 0, .6)
        .Sometimes(r, 6, -29, .5, () => Make.Buzz(.7, Curve.Line(1, (0, r.Near(420, .1)), (.12, 560), (.5, 590), (.7, 380)), .4).Band(1700, 2).Fade(.03, .1))
        .Sometimes(r, 4, -30, .6, () => Make.Scatter(r, 60, 2.2, 1, _ => Make.Grain(r, r.Range(900, 1800), .014)))
        .Sometimes(r, 5, -28, 1, () => Make.Hiss(r, .9).Band(1400, 3).Shape(Curve.Line(1, (0, 0), (.7, .35), (.9, 0)))
            .Add(Make.Hiss(r, 1.2, Noise.Brown).Band(130, .7).Decay(.004, .5), .95, 4))
        .Add(Score.Line(r, "organ", 140, "f5 a5 c6 | a5 _ f5 | g5 bb5 d6 | c6 _ . | a5 f5 d5 | e5 g5 c5 | f5 _ . | f5 _ .").Low(1400), 4, -30, .6, 1)
        .Finish();
}

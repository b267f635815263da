using static Sounds.Screens;

namespace Sounds;

/// <summary>The tower of discs, the wheel of talents, and the race: wood that floats, breaks and turns gold.</summary>
static class Tower
{
    /// <summary>A disc that nobody stands on any more: a crack runs through it, it crumbles, and its crumbs fall out of hearing.</summary>
    public static Wave DiscBreaks(Dice r)
    {
        double hz = r.Near(300, .15);
        return Body.Wood.Strike(r, hz, 1, 1.6, .05)
            .Add(Make.Grain(r, 1900, .03), 0, -2)
            .Add(Make.Row(r.Whole(4, 6), r.Near(.07), i => Tok(r, hz * r.Range(1.4, 2.6), 1)), r.Near(.1), -5)
            .Add(Make.Scatter(r, 46, 1.9, 1.5, late => Body.Wood.Strike(r, r.Range(380, 1500) * (1 - .5 * late), .9, .8)), .22, -2)
            .Add(Make.Hiss(r, 2, Noise.Pink)
                .Band(Curve.Line(.6, (0, 1300), (2, 280)), .9)
                .Shape(Curve.Line(1, (0, 0), (.3, 1), (2, 0))), .15, -13)
            .Add(Make.Tone(1.1, Curve.Glide(r.Near(620), 190, 1.2), 1, .1).Fade(.15, .7), .7, -17);
    }

    /// <summary>A disc turns gold and may be trodden on.</summary>
    public static Wave DiscGlows(Dice r) => Body.Brass.Strike(r, C, .7, .4, .004)
        .Add(Tok(r, C * .75, .7), 0, -3)
        .Add(Bell(r, C2, .4), .01, -6);

    /// <summary>The factory's gate: a thump, a hiss, and the cards come out one after another.</summary>
    public static Wave Factory(Dice r) => Body.Wood.Strike(r, 360, .9, 1.6)
        .Add(Hits.Thud(r, 110, .12), 0, -6)
        .Add(Body.Steel.Strike(r, 520, .8, .2), 0, -5)
        .Add(Make.Hiss(r, .4).Band(2400, .7).Low(4500).Fade(.03, .34), .08, -13)
        .Add(Make.Row(5, .06, i => Make.Grain(r, 900 + 130 * i, .03).Add(Tok(r, 520 + 60 * i, .7), 0, -2)), .2, -2);

    /// <summary>A crown drops on the pin, and bounces once.</summary>
    public static Wave Crown(Dice r) => Body.Brass.Strike(r, F, .8, 1, .004)
        .Add(Tok(r, 420, .8), 0, -3)
        .Add(Body.Brass.Strike(r, A, .7, .8, .004), .17, -5)
        .Add(Body.Brass.Strike(r, C2, .7, 1.3, .004), .3, -1)
        .Add(Make.Scatter(r, 14, .6, 1.2, _ => Glitter(r, .25)), .3, -14);

    /// <summary>The light stays: what the wheel of talents has chosen steps forward.</summary>
    public static Wave LightStays(Dice r) => Tok(r, 420, .9)
        .Add(Body.Glass.Strike(r, A, .6, .9, .004), .005, -3)
        .Add(Score.Line(r, "bells", 620, "f5 c6 a5 f6 _ _"), .1, 1)
        .Add(Make.Scatter(r, 12, .4, 1, _ => Glitter(r, .25)), .42, -14);

    /// <summary>A stage of the race is won: its disc turns over and shows its red side.</summary>
    public static Wave StageWon(Dice r) => Make.Hiss(r, .12, Noise.Pink).Band(Curve.Line(1, (0, 600), (.12, 1700)), 1.5).Fade(.05, .05)
        .Add(Tok(r, F / 2, .9).Add(Hits.Thud(r, 170, .05), 0, -3), .1, 3)
        .Add(Body.Marimba.Strike(r, A, .7, .7), .11, 2)
        .Add(Body.Marimba.Strike(r, C2, .7, .7), .18, 1);

    /// <summary>The tune of the stages: one breath of horn over the organ, shorter than any medal's.</summary>
    public static Wave Won(Dice r)
    {
        var band = Score.Line(r, "horn", 190, "[c4 c4] f4 _ | a4 g#4 a4 | c5 _ _ _")
            .Add(Score.Line(r, "organ", 190, ". f4+a4 . | f4+c5 _ f4+c5 | f4+a4+c5 _ _ _"), 0, -3)
            .Add(Score.Line(r, "bass", 190, ". f2 _ | d2 _ c2 | f2 _ _ _"), 0, -3)
            .Add(Score.Line(r, "snare", 190, "[o o] o . | . . [o o] | o . . ."), 0, -13);
        return Room.Hall.Around(band, -17).Fade(0, .3);
    }
}

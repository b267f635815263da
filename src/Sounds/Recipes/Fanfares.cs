namespace Sounds;

/// <summary>The prouder the medal, the more of the lobby's tune and the more players.</summary>
static class Fanfares
{
    static Wave Band(Dice r, double tempo, double air, params (string Player, double Db, string Bars)[] parts)
    {
        var wave = new Wave();
        foreach (var (player, db, bars) in parts) wave.Add(Score.Line(r, player, tempo, bars), 0, db);
        return Room.Hall.Around(wave, air).Fade(0, .3);
    }

    /// <summary>The fair opens.</summary>
    public static Wave Title(Dice r) => Band(r, 184, -17,
        ("organ", 0, "c5 f5 a5 | f5+a5+c6 _ _"),
        ("bells", -9, ". . . | f6 a6 c7"),
        ("timpani", -4, "c2 [c2 c2] [c2 c2] | f2 _ _"),
        ("snare", -11, "[o o o o] [o o o o] [o o o o] | o . ."));

    /// <summary>A drum roll up to the first star, and then the crowd, who leaves the band its room.</summary>
    public static Wave Curtain(Dice r) => Make.Row(11, .04, i => Players.All["snare"]([new(0, .1, 0, .25 + .06 * i)], r))
        .Add(People.ClapMiddle(r).Low(5000), .5, -8);

    // The picture conducts: its stars f, a and c fall on the first three beats and are the band's bells, its coins on the fourth.
    const double Beat = .35, FirstStar = .5;

    static Wave Medal(Dice r, double air, params (string Player, double Db, string Bars)[] parts) =>
        new Wave().Mix(Band(r, 60 / Beat, air, parts), FirstStar);

    public static Wave Copper(Dice r) => Medal(r, -19,
        ("organ", 0, "f4+a4 _ c4 | g4+bb4 _ c4 | f4+a4 _ _"),
        ("bass", -3, "f2 _ . | e2 _ . | f2 _ _"),
        ("snare", -13, ". . . | . . [o o] | o . ."));

    public static Wave Silver(Dice r) => Medal(r, -17,
        ("horn", 0, "f4 a4 . | f4 _ c4 | a4 g#4 a4 | c5 _ _"),
        ("organ", -7, "f4+a4 f4+c5 . | f4+a4 _ . | f4+a4 . f4+a4 | f4+a4 _ _"),
        ("bass", -3, "f2 f2 . | f2 _ . | d2 _ c2 | f2 _ _"),
        ("snare", -13, ". . [o o] | o . [o o] | . . [o o] | o . ."));

    public static Wave Gold(Dice r) => Medal(r, -15,
        ("horn", 0, "f4 a4 c5 | f4 _ c4 | a4 g#4 a4 | d5 _ c5 | f5 _ _ _"),
        ("horn", -5, "c4 f4 a4 | a3 _ . | d4 _ d4 | f4 _ e4 | a4 _ _ _"),
        ("bells", -8, ". . . | . . . | a5 g#5 a5 | d6 [d6 c6] [bb5 g5] | f6+a6 _ _ _"),
        ("timpani", -4, "f2 f2 f2 | f2 . . | d2 . . | bb2 . [c2 c2] | f2 _ _ _"),
        ("snare", -13, "o o o | o . [o o] | . . [o o] | o [o o] [o o o] | o . ."));

    /// <summary>Two beats of roll: the crown lands on the third.</summary>
    public static Wave Crown(Dice r) => Band(r, 60 / Beat, -13,
        ("horn", 0, ". . | f4 _ c4 | g4 _ c4 | a4 g#4 a4 | d5 _ c5 | bb4 a4 g4 | g4 d4 e4 | [f4 c4] [f4 a4] c5 | f5 _ _ _"),
        ("horn", -5, ". . | a3 _ . | bb3 _ . | f4 _ f4 | f4 _ f4 | d4 _ d4 | bb3 _ bb3 | a3 c4 e4 | a4 _ _ _"),
        ("organ", -7, ". . | f4+a4 _ . | e4+bb4 _ . | d4+f4 _ . | f4+bb4 _ . | d4+g4 _ . | g3+bb3 _ . | f4+a4 _ . | f4+a4+c5+f5 _ _ _"),
        ("bells", -7, ". . | . . . | . . . | a5 g#5 a5 | d6 _ c6 | bb5 a5 g5 | g5 d5 e5 | [f5 c6] [f6 a6] c7 | f6+a6+c7 _ _ _"),
        ("timpani", -3, "[c2 c2] [c2 c2] | f2 . . | c2 . . | d2 . . | bb2 . . | g2 . . | c2 [c2 c2] [c2 c2] | f2 . c2 | f2 _ _ _"),
        ("snare", -12, "[o o o o] [o o o o] | o . . | o . [o o] | o . . | o . [o o] | o . . | o [o o] [o o o] | o o [o o o] | o"))
        .Add(Make.Hiss(r, 1.8).High(4200).Decay(.002, 1.7), 23 * Beat, -15);

    /// <summary>The tune turned upside down, with a shrug at the end: try again, nobody is cross. A heart breaks on its second beat.</summary>
    public static Wave Fail(Dice r) => new Wave().Mix(Band(r, 150, -17,
        ("clarinet", 0, "f4 _ c5 | eb4 _ c5 | db4 d4 db4 | c4 _ _"),
        ("bass", -4, "f2 _ . | c2 _ . | bb1 _ . | f2 _ _"),
        ("marimba", -9, ". . ab4 | . . g4 | . f4 . | . . [a4 f4]")), .2);
}

/*
 * Builds a stopwatch whose hand can turn and a golden cup on a base. The watch has two parts, the
 * hand being a child of the case, and the cup is one solid in a toy of its own or a single part,
 * as its users need it.
 */
namespace Models;

/// <summary>What a race is about: the watch, and the cup.</summary>
static class Race
{
    public static IEnumerable<Model> All =>
    [
        new("race-watch", Kind.Hanging, Watch),
        new("race-cup", Kind.Thing, Cup),
    ];

    const string Gold = "#ffb92e";

    /// <summary>The hand is a part of its own and turns about z.</summary>
    public static Toy Watch()
    {
        // The discs are stacked towards the player: the case ends at .17, the blue ring at .195
        // and the dial at .22.
        var body = Disc(1, .34f, .09f, 80).Gloss("#e2452f", .22f).Add(Disc(.8f, .04f, .015f, 80).Move(0, 0, .175f).Paint("#2a3864"),
            Disc(.76f, .04f, .015f, 80).Move(0, 0, .2f).Paint("#fff8e8"), Disc(.1f, .06f, .02f).Move(0, 0, .27f).Gloss(Gold, .2f),
            Lathe(20, .03f, (0, .96f), (.13f, .96f), (.13f, 1.14f), (.25f, 1.16f), (.25f, 1.4f), (0, 1.4f)).Gloss(Gold, .2f));
        foreach (int side in (int[])[-1, 1])
            body.Add(Lathe(16, .025f, (0, .96f), (.08f, .96f), (.08f, 1.08f), (.14f, 1.1f), (.14f, 1.22f), (0, 1.22f)).Turn(0, 0, side * 38)
                .Gloss(Gold, .2f));
        // Each mark is moved out to .63 and then turned by 30 degrees more than the last; every
        // third is larger.
        for (int i = 0; i < 12; i++)
            body.Add(Box(i % 3 == 0 ? .07f : .04f, i % 3 == 0 ? .16f : .09f, .03f, .01f).Move(0, .63f, .225f).Turn(0, 0, i * 30)
                .Paint("#2a3864"));
        // The hand is drawn about its joint and points straight up when it isn't turned.
        return new Toy().Part("watch", "", default, body)
            .Part("hand", "watch", P(0, 0, .245f),
            Cut([new(-.055f, -.14f), new(.055f, -.14f), new(.02f, .56f), new(-.02f, .56f)], .03f, .008f).Paint("#e2452f"));
    }

    public static Toy Cup()
    {
        // The profile climbs outside to the rim at 1.74 and comes back inside to .92, which makes
        // the bowl hollow.
        var s = Lathe(40, .02f, (0, 0), (.46f, 0), (.46f, .2f), (.36f, .24f), (.36f, .34f), (0, .34f)).Gloss("#7d3f2a", .25f).Add(
            Lathe(40, .03f, (0, .34f), (.3f, .34f), (.13f, .46f), (.1f, .66f), (.2f, .74f), (.42f, .92f), (.6f, 1.22f), (.68f, 1.62f),
            (.74f, 1.66f), (.74f, 1.74f),
                (.64f, 1.74f), (.56f, 1.3f), (.3f, 1), (0, .92f)).Gloss(Gold, .2f),
            Star(.26f, .09f).Turn(0, -14).Move(0, 1.36f, .66f).Gloss("#e2452f", .2f),
            Box(.36f, .1f, .03f, .01f).Move(0, .1f, .455f).Gloss(Gold, .2f));
        // The handle runs from (.6, 1.54) to (.4, .96), and the sine pushes its middle out to x =
        // 1.
        var ear = Tube(.055f, .055f, 12, .5f, [.. Enumerable.Range(0, 15).Select(i => i / 14f).Select(t =>
            P(.6f - .2f * t + .5f * MathF.Sin(t * MathF.PI), 1.54f - .58f * t, 0))]);
        return s.Add(ear.Gloss(Gold, .2f).Mirror());
    }
}

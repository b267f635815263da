/*
 * Builds a pair of gloves as a Toy of joints: an empty root "air", a hand on it for each side, and
 * fingers and thumb on each hand. Places are relative to the parent, so a hand takes its fingers
 * and thumb along.
 */
namespace Models;

/// <summary>White gloves as large as doors, and nobody in them.</summary>
static class Gloves
{
    public static IEnumerable<Model> All =>
    [
        new("white-gloves", Kind.Hanging, static () => Pair(Snow)),
    ];

    /// <summary>Two of them, "left" and "right", with their thumbs to the middle. Each has "-fingers" and a "-thumb" that bend.</summary>
    public static Toy Pair(string cloth)
    {
        var toy = new Toy().Part("air", "", P(0, 0, 0));
        // The sign mirrors the pair: it puts the hands at x -2 and 2, and -side turns each thumb
        // inwards.
        foreach (var (side, name) in new[] { (-1, "left"), (1, "right") })
        {
            var hand = Trunk(.65f, (-.52f, .3f, .22f), (-.3f, .42f, .27f), (.1f, .54f, .29f), (.36f, .53f, .27f), (.5f, .44f, .2f))
                .Felt(cloth).Add(
                Lathe(26, .02f, (0, -.62f), (.26f, -.62f), (.34f, -1.02f), (.46f, -1.02f), (.36f, -.6f), (.33f, -.5f), (0, -.5f))
                .Size(1, 1, .8f).Felt(cloth),
                Lid(.3f, .02f, 16).Size(1, 1, .8f).Move(0, -.92f, 0).Paint(Ink),
                Ringlet(.4f, .055f, 26, 6).Turn(0, 90).Size(1, 1, .8f).Move(0, -1, 0).Felt("#dfe6f2"),
                Ball(.06f, 12).Move(0, -.72f, .31f).Metal(Brass));
            for (int i = -1; i <= 1; i++) hand.Add(Tube(.022f, .022f, 6, 1, P(i * .16f, -.24f, .26f), P(i * .2f, .06f, .3f),
                P(i * .23f, .3f, .275f)).Paint("#aeb9cc"));
            toy.Part(name, "air", P(side * 2, 0, 0), hand);
            var fingers = new Solid();
            // Three fingers in one solid, so they bend together; the middle one ends at .66, the
            // outer ones at .57.
            for (int i = -1; i <= 1; i++) fingers.Add(Tube(.175f, .16f, 14, 1, P(i * .33f, -.06f, 0), P(i * .37f, .3f, .03f),
                P(i * .4f, .66f - .09f * Math.Abs(i), .02f)).Felt(cloth));
            // Both solids start near their own origin, which is the joint they bend about.
            toy.Part(name + "-fingers", name, P(0, .44f, 0), fingers)
                .Part(name + "-thumb", name, P(-side * .4f, -.12f, .06f), Tube(.18f, .15f, 14, 1, P(0, 0, 0), P(-side * .28f, .16f, .05f),
                P(-side * .42f, .46f, .06f)).Felt(cloth));
        }
        return toy;
    }
}

/*
 * Builds two models for the front of an opera stage: its lit edge and a penguin who conducts
 * before it. Models names Edge and Conductor as methods, and each call makes a fresh Toy. Edge is
 * a single root part, while Conductor hangs two arms on a root "podium" as parts of their own, so
 * that they are not fused with the body. Solids are put together around their own origin first and
 * moved into place afterwards.
 */
using static System.MathF;

namespace Models;

/// <summary>What says in levels 301 to 309 that an opera is rehearsed here: the edge of a stage, and who conducts before it.</summary>
public sealed class OperaPit : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("opera-edge", Kind.Thing, Edge) { Finest = .34f },
        new("opera-conductor", Kind.Thing, Conductor) { Finest = .34f },
    ];

    /// <summary>Boards with footlights, as wide as the view.</summary>
    static Toy Edge()
    {
        var s = Box(4.6f, .05f, .5f, .015f).Move(0, .13f, -.25f).Wood("#b98a5f")
            .Add(Box(4.6f, .2f, .06f, .015f).Move(0, .06f, .02f).Felt(OperaCast.Velvet, .6f),
            Box(4.6f, .04f, .1f, .015f).Move(0, .16f, .03f).Metal(Brass));
        // Twelve lights run from -2.03 in steps of .37 to 2.04, nearly centred on boards that
        // reach 2.3 to each side, so another count or step needs another start. Even lights take
        // Lamp, odd ones the second colour.
        for (int i = 0; i < 12; i++) s.Add(Disc(.085f, .05f, .01f, 14).Move(-2.03f + i * .37f, .19f, .07f).Glow(i % 2 == 0 ? Lamp
            : "#f3cf86"), Ringlet(.095f, .022f, 14, 5).Move(-2.03f + i * .37f, .19f, .08f).Metal(Brass));
        return new Toy().Part("edge", "", P(0, 0, 0), s);
    }

    /// <summary>A penguin in tails on a "podium", seen from behind, with his "armL" and "armR", and his music on a stand. 7 wide and 7 high.</summary>
    static Toy Conductor()
    {
        const string coat = "#2f3548";
        var s = Box(.8f, .16f, .6f, .03f).Move(0, .08f, 0).Felt(OperaCast.Velvet, .6f)
            .Add(Box(.84f, .04f, .64f, .015f).Move(0, .17f, 0).Metal(Brass),
            Egg(.3f, .4f, .27f, 20).Move(0, .6f, 0).Felt(coat, .5f), Egg(.18f, .05f, .16f, 18).Move(0, .95f, 0).Paint(Snow),
            Ball(.2f, 18).Move(0, 1.12f, 0).Felt(coat, .5f),
            Limb(P(.15f, 1.1f, -.06f), P(.36f, 1.07f, -.1f), .055f, .015f, 12).Paint("#e39a45"),
            Ball(.035f, 12).Move(.14f, 1.18f, .1f).Paint(Snow), Ball(.018f, 10).Move(.16f, 1.18f, .13f).Paint(Ink),
            Cut([new(-.2f, .42f), new(.2f, .42f), new(.17f, -.02f), new(.05f, -.04f), new(0, .22f),
            new(-.05f, -.04f), new(-.17f, -.02f)], .04f, .012f, .02f).Turn(0, 8).Move(0, .26f, .26f).Felt("#3d4560", .5f), Ball(.025f, 10).Move(.07f, .64f, .28f).Mirror().Metal(Brass));
        // hair that has seen many premieres
        for (int i = 0; i < 7; i++) s.Add(Egg(.1f, .07f, .08f, 12).Turn(0, 0, 60 - i * 20)
            .Move(-.2f * Sin((i - 2) * .45f), 1.14f + .17f * Cos((i - 2) * .45f), .07f).Felt("#eceaf0", .7f));
        // his music
        s.Add(Limb(P(.86f, 0, -.1f), P(.86f, .8f, -.1f), .025f, .025f, 8).Metal(Brass),
            Limb(P(.86f, .06f, -.1f), P(1.04f, 0, .02f), .02f, .02f, 6).Metal(Brass),
            Limb(P(.86f, .06f, -.1f), P(.68f, 0, .02f), .02f, .02f, 6).Metal(Brass));
        var music = Box(.62f, .44f, .03f, .01f).Wood(Walnut)
            .Add(Box(.28f, .38f, .02f, .005f).Turn(6).Move(.145f, .02f, .03f).Mirror().Paint("#fbf6e8"));
        // Each page gets three lines at .13, .02 and -.09, with a note .02 above each that steps
        // .06 to the right. Both lie in front of the paper, or it would hide them.
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) music.Add(Box(.22f, .012f, .01f, .002f).Move(x * .145f, .13f - i * .11f, .05f).Paint(Ink),
                Egg(.028f, .022f, .01f, 8).Move(x * .145f + (i - 1) * .06f, .15f - i * .11f, .055f).Paint(Ink));
        s.Add(music.Turn(0, -14).Move(.86f, .96f, -.08f));
        var toy = new Toy().Part("podium", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            // The arm starts at (0, 0, 0), and Part sets that point at the shoulder, .23 to the
            // side and .78 up. With x as -1 or 1 the same numbers give both arms.
            var arm = Tube(.09f, .06f, 12, 1, P(0, 0, 0), P(x * .2f, .06f, -.04f), P(x * .36f, .28f, -.06f)).Felt(coat, .5f)
                .Add(Ball(.065f, 12).Move(x * .37f, .32f, -.06f).Paint(Snow));
            // The baton's points are not multiplied by x, so they carry their own minus sign and
            // meet the hand at (-.37, .32).
            if (x < 0) arm.Add(Limb(P(-.37f, .3f, -.04f), P(-.52f, .78f, -.02f), .022f, .012f, 8).Paint(Snow));
            toy.Part(x < 0 ? "armL" : "armR", "podium", P(x * .23f, .78f, 0), arm);
        }
        return toy;
    }
}

using static System.MathF;

namespace Models;

/// <summary>Levels 421 to 423: a caterpillar that would like to fly, penguins who are brave, and a snail that is faster than its house.</summary>
public sealed class SnowDreams : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("dream-caterpillar", Kind.Thing, Caterpillar) { Finest = .75f },
        new("dream-cocoon", Kind.Hanging, Cocoon) { Finest = .6f },
        new("dream-leaves", Kind.Hanging, Leaves) { Finest = .6f },
        new("brave-wall", Kind.Thing, IceWall) { Finest = .6f },
        new("snail-speedway", Kind.Thing, Speedway) { Finest = .65f },
    ];

    const string Lilac = DreamWorks.Lilac, Rose = DreamWorks.Rose, Moon = DreamWorks.Moon, Linen = DreamWorks.Linen,
        Slate = DreamWorks.Slate;
    const string Green = "#8fbb7c", Pea = "#b4d49a";

    // ---------------------------------------------------------------- 421: the caterpillar

    /// <summary>
    /// A caterpillar that floats, 5.4 wide and 4.9 high, with room for seven on its bends. What it dreams above itself tells what becomes
    /// of a vase.
    /// </summary>
    static Toy Caterpillar()
    {
        var toy = new Toy().Part("sky", "", P(0, 0, 0), Signs().Move(0, 3.7f, -.3f));
        for (int i = 0; i < 7; i++)
        {
            var at = Bend(i);
            toy.On("sky", Ball(.42f, 24).Size(1, .86f, .85f).Move(at - P(0, .42f, 0)).Felt(i % 2 == 0 ? Green : Pea, .4f),
                Lid(.26f, .04f, 24).Move(at).Wood(Plank), Egg(.07f, .13f, .07f, 10).Move(at + P(.1f, -.8f, .16f)).Paint("#7c6a9c"),
                Egg(.07f, .13f, .07f, 10).Move(at + P(-.12f, -.8f, .16f)).Paint("#7c6a9c"));
        }
        return toy.Part("head", "sky", Bend(6) + P(.68f, -.1f, .1f), Head());
    }

    /// <summary>A place on its back: they are .66 apart.</summary>
    static Vector3 Bend(int i) => P(-2.34f + i * .66f, 1.72f + .2f * Sin(i * 1.25f), 0);

    static Solid Head()
    {
        var head = Ball(.46f, 28).Felt(Pea, .4f).Add(Eyes(.17f, .13f).Move(0, .1f, .38f), Smile(.15f, .07f, .022f).Move(0, -.14f, .42f),
            Egg(.09f, .06f, .03f, 12).Move(.3f, -.08f, .35f).Mirror().Paint(Cheek));
        head.Add(Tube(.03f, .025f, 8, 1, P(.12f, .4f, 0), P(.2f, .62f, 0), P(.34f, .7f, 0)).Mirror().Paint("#7c6a9c"),
            Ball(.07f, 12).Move(.36f, .7f, 0).Mirror().Glow(Moon));
        return head;
    }

    /// <summary>Three pictures of light, 5 wide: a vase that was hit and falls, the same in a cocoon, and the same with wings.</summary>
    static Solid Signs()
    {
        static Solid Vase() => Lathe(24, .02f, (0, -.3f), (.12f, -.3f), (.25f, -.02f), (.1f, .2f), (.16f, .3f), (0, .3f))
            .Size(1.7f, 1.7f, .5f).Glow("#f0574a").Mark(static p => p.Y is > -.13f and < .05f, "#fff2dc");
        var s = Star(.62f, .04f).Turn(0, 0, 20).Move(-1.9f, .12f, -.12f).Glow("#ffd75e").Add(Vase().Turn(0, 0, 56).Move(-1.86f, 0, 0));
        for (int i = 0; i < 3; i++) s.Add(Limb(P(-2.24f + i * .3f, .66f, 0), P(-2.2f + i * .3f, 1.02f, 0), .035f, .015f, 6).Glow(Moon));
        // only its neck looks out of the threads
        s.Add(Vase().Move(0, .16f, -.06f), Egg(.44f, .55f, .2f, 26).Move(0, -.16f, 0).Glow("#efe6ff"),
            Limb(P(0, .3f, -.1f), P(0, 1.1f, -.1f), .018f, .018f, 5).Glow("#efe6ff"));
        for (int i = 0; i < 5; i++) s.Add(Limb(P(-.36f + .03f * Abs(i - 2), i * .19f - .58f, .18f),
            P(.36f - .03f * Abs(i - 2), i * .19f - .48f, .18f), .022f, .022f, 5).Paint("#8f7fb8"));
        s.Add(DreamWorks.Wings().Size(1.45f, 1.6f, 1).Move(1.9f, .2f, -.12f), Vase().Move(1.9f, .1f, 0));
        for (int i = 0; i < 3; i++) s.Add(Disc(.2f, .05f, .01f, 20).Move(1.46f + i * .44f, -.78f, .1f).Glow("#ffc62e"));
        foreach (float x in new[] { -.9f, .8f }) s.Add(Cut([new(-.26f, -.07f), new(.04f, -.07f), new(.04f, -.22f), new(.28f, 0), new(.04f, .22f), new(.04f, .07f),
            new(-.26f, .07f)], .06f, .01f).Move(x, 0, 0).Glow(Moon));
        return s;
    }

    /// <summary>A cocoon with a sleeping face on a thread, .8 wide and 1 high, around its middle.</summary>
    static Toy Cocoon()
    {
        var s = Egg(.34f, .45f, .34f, 26).Felt("#f2e3c4", .8f);
        for (int i = 0; i < 5; i++) s.Add(Ringlet(.345f * Sqrt(1 - Pow((i - 2) * .19f / .45f, 2)), .03f, 26, 6)
            .Turn(0, 90 + (i % 2 * 2 - 1) * 9)
            .Move(0, (i - 2) * .19f, 0).Felt("#d9c193", .8f));
        return s.Add(DreamWorks.Shut(.12f, .07f).Move(0, .06f, .37f),
            Egg(.05f, .035f, .02f, 10).Move(.2f, -.05f, .31f).Mirror().Paint(Cheek),
            Limb(P(0, .42f, 0), P(0, 1.1f, 0), .014f, .014f, 5).Paint(Cream));
    }

    /// <summary>Two leaves on a string for a pig, 1.5 wide.</summary>
    static Toy Leaves() => Egg(.42f, .16f, .03f, 18).Turn(0, 0, 24).Move(.5f, .1f, 0).Mirror().Felt(Leaf, .5f)
        .Add(Limb(P(.12f, 0, .02f), P(.8f, .22f, .02f), .015f, .01f, 6).Mirror().Paint(Pine),
            Ringlet(.34f, .025f, 24, 6).Turn(90).Move(0, -.14f, .1f).Paint(Linen));

    // ---------------------------------------------------------------- 422: the penguins

    /// <summary>
    /// A wall of ice with six ropes, 5.8 wide and 4.6 high. Penguins climb above "1" to "6", which hang from their feet. They look up,
    /// until "eyes1" to "eyes5" grow and stare down.
    /// The smallest has shut his. Four ledges are on top, at 4.1.
    /// </summary>
    static Toy IceWall()
    {
        var toy = new Toy().Part("wall", "", P(0, 0, 0), Ice());
        for (int i = 0; i < 6; i++)
        {
            bool isSmall = i == 5;
            float x = RopeAt(i), size = isSmall ? .44f : .62f;
            toy.On("wall", Limb(P(x, .5f, .36f), P(x, 4.0f, .3f), .034f, .034f, 8).Wood("#e0b878"))
                .Part($"{i + 1}", "wall", P(x, 2.9f, .5f))
                .Part($"p{i + 1}", $"{i + 1}", P(0, 1.02f, -.36f), Penguin(isSmall).Size(size),
                    Limb(P(0, -1.2f * size, .3f), P(0, -1.02f, .36f), .02f, .02f, 6).Paint(Ink));
            toy.Part($"haste{i + 1}", $"p{i + 1}", P(0, 0, 0), Haste().Size(size));
            if (!isSmall) toy.Part($"eyes{i + 1}", $"p{i + 1}", P(0, -.3f, .22f) * size, Egg(.13f, .16f, .07f, 18)
                .Move(.13f, 0, .06f).Mirror().Paint(Snow)
                .Add(Egg(.15f, .18f, .05f, 18).Move(.13f, 0, .04f).Mirror().Paint(Ink))
                .Add(Egg(.06f, .07f, .03f, 12).Move(.12f, -.075f, .125f).Mirror().Paint(Ink)).Size(size));
        }
        return toy;
    }

    /// <summary>Lines beside somebody who climbs, 1.1 wide.</summary>
    static Solid Haste() => Limb(P(.52f, -.5f, .1f), P(.52f, -1.1f, .1f), .035f, .012f, 6)
        .Add(Limb(P(.7f, -.76f, .1f), P(.7f, -1.2f, .1f), .03f, .01f, 6)).Mirror().Paint(Snow);

    internal static float RopeAt(int i) => -2.3f + i * .92f;

    static Solid Ice()
    {
        Vector2[] edge = [new(-2.9f, 0), new(2.9f, 0), new(2.8f, 2.2f), new(2.86f, 4.04f), new(-2.86f, 4.04f), new(-2.78f, 2)];
        var s = Cut(edge, .34f, .06f, .08f).Move(0, 0, -.2f).Gloss("#b9dcec", .2f);
        for (int i = 0; i < 16; i++)
        {
            float x = -2.4f + i % 6 * .95f + i / 6 * .2f, y = .5f + i / 6 * 1.25f;
            s.Add(Cut([new(-.42f, -.3f), new(.3f, -.42f), new(.44f, .2f), new(-.1f, .44f)], .1f, .04f, .03f).Turn(0, 0, i * 50)
                .Move(x, y, -.02f)
                .Gloss(i % 2 == 0 ? "#cfeaf5" : "#a3cde2", .2f));
        }
        for (int i = 0; i < 13; i++) s.Add(Ball(.24f, 14).Size(1.2f, .42f, .9f).Move(-2.7f + i * .45f, 4.06f, -.16f).Felt(Snow, .3f));
        for (int i = 0; i < 9; i++) s.Add(Limb(P(-2.5f + i * .62f, 3.98f, .05f),
            P(-2.5f + i * .62f, 3.6f - i % 3 * .12f, .05f), .05f, .008f, 8)
            .Gloss(Snow, .2f));
        return s;
    }

    /// <summary>A penguin who clings to a rope above him, 1.3 high, placed by his flippers.</summary>
    static Solid Penguin(bool isShut)
    {
        const string coat = "#3d4c66";
        var s = Egg(.34f, .46f, .3f, 22).Move(0, -.86f, 0).Add(Egg(.29f, .27f, .26f, 20).Move(0, -.32f, 0)).Paint(coat)
            .Add(Egg(.25f, .36f, .14f, 18).Move(0, -.88f, .19f).Paint(Snow), Egg(.21f, .18f, .1f, 16).Move(0, -.34f, .19f).Paint(Snow),
            Egg(.08f, .05f, .12f, 10).Move(0, -.43f, .32f).Paint("#eaa648"),
                Egg(.13f, .06f, .17f, 10).Turn(-35, 0).Move(.09f, -1.2f, .42f).Mirror().Paint("#eaa648"),
            // both flippers and both feet hold the rope
            Limb(P(.28f, -.66f, .1f), P(.3f, -.56f, .36f), .085f, .08f, 10).Add(Limb(P(.3f, -.56f, .36f),
                P(-.03f, -.5f, .5f), .08f, .07f, 10)).Paint(coat),
            Limb(P(-.28f, -.7f, .1f), P(-.32f, -.82f, .36f), .085f, .08f, 10).Add(Limb(P(-.32f, -.82f, .36f),
                P(.03f, -.76f, .5f), .08f, .07f, 10)).Paint(coat),
            Band(.18f, .27f, -.6f, -.5f).Felt(Teal, .6f), Band(.2f, .28f, -.14f, -.04f).Felt(Rose, .6f),
                Ball(.2f, 14).Size(1, .6f, 1).Move(0, -.06f, 0).Felt(Rose, .6f));
        return s.Add(isShut ? DreamWorks.Shut(.1f, .07f).Move(0, -.28f, .31f)
            : Egg(.12f, .14f, .06f, 16).Move(.13f, -.22f, .3f).Mirror().Paint(Snow)
                .Add(Egg(.055f, .06f, .03f, 10).Move(.12f, -.15f, .36f).Mirror().Paint(Ink)));
    }

    // ---------------------------------------------------------------- 423: the snail

    /// <summary>
    /// Two roads above each other, 6 wide, at .55 and 2.5. The "snail" is on one of them without its house, and two houses on wheels, "house1"
    /// and "house2", come after it with bunches on their roofs, "1" and "2".
    /// </summary>
    static Toy Speedway()
    {
        var toy = new Toy().Part("roads", "", P(0, 0, 0), Road(Low), Road(High),
            Box(.16f, 3, .2f, .03f).Move(2.7f, 1.4f, -.34f).Mirror().Wood(Oak));
        for (int i = 0; i < 2; i++) toy.Part($"house{i + 1}", "roads", P(0, i == 0 ? Low : High, .1f), House(i == 0 ? Lilac : "#8fb5ae"))
            .Part($"{i + 1}", $"house{i + 1}", P(0, .9f, 0));
        return toy.Part("snail", "roads", P(1.6f, High, .3f), Racer()).Part("wind", "snail", P(-.95f, .3f, 0), Wind());
    }

    const float Low = .55f, High = 2.5f;

    static Solid Road(float high)
    {
        var s = Box(6.2f, .1f, .8f, .02f).Move(0, high - .05f, 0).Paint(Slate);
        for (int i = 0; i < 9; i++) s.Add(Box(.34f, .02f, .06f, .004f).Move(-2.8f + i * .7f, high, .16f).Paint(Snow));
        for (int i = 0; i < 20; i++) s.Add(Box(.31f, .1f, .04f, .01f).Move(-2.95f + i * .31f, high - .05f, .41f)
            .Paint(i % 2 == 0 ? Cream : Lilac));
        return s;
    }

    /// <summary>A snail's house on four wheels, 1.5 wide, with a rack on its roof at .9.</summary>
    static Solid House(string colour)
    {
        var spiral = Enumerable.Range(0, 41).Select(static i => (Turn: i * Tau * 1.9f / 40, Out: .06f + i * .3f / 40))
            .Select(static q => P(q.Out * Cos(q.Turn), q.Out * Sin(q.Turn) * .86f, 0)).ToArray();
        return Disc(.46f, .5f, .12f, 36).Size(1.2f, .86f, 1).Move(0, .46f, 0).Gloss(colour, .35f)
            .Add(Tube(.04f, .04f, 8, 1, spiral).Move(0, .46f, .27f).Paint(Cream), Box(1.5f, .06f, .56f, .02f).Move(0, .87f, 0).Wood(Plank),
            Disc(.14f, .1f, .02f, 18).Move(.36f, .14f, .26f).Mirror().Gloss(Ink, .5f),
                Disc(.06f, .12f, .01f, 12).Move(.36f, .14f, .26f).Mirror().Metal(Brass),
            Limb(P(.6f, .86f, .2f), P(.42f, .6f, .2f), .03f, .03f, 6).Mirror().Metal(Brass));
    }

    /// <summary>A snail with goggles, a scarf and nothing on its back, 1.7 wide, which runs to the right.</summary>
    static Solid Racer()
    {
        const string skin = "#e0c298";
        var s = Tube(.1f, .2f, 14, .8f, P(-.8f, .1f, 0), P(-.3f, .17f, 0), P(.2f, .2f, 0), P(.5f, .44f, .04f), P(.58f, .72f, .08f))
            .Paint(skin)
            .Add(Ball(.34f, 24).Move(.62f, .96f, .1f).Paint(skin), Box(.66f, .09f, .5f, .03f).Move(.62f, 1.06f, .16f).Felt(Ink, .6f));
        foreach (int x in new[] { -1, 1 })
            s.Add(Disc(.17f, .1f, .03f, 24).Move(.62f + x * .17f, 1.04f, .42f).Metal(Brass),
                Disc(.13f, .1f, .03f, 22).Move(.62f + x * .17f, 1.04f, .45f).Gloss("#cfeaf5", .1f),
                Ball(.055f, 10).Move(.66f + x * .17f, 1.04f, .5f).Paint(Ink),
                    Tube(.035f, .03f, 8, 1, P(.62f + x * .12f, 1.2f, .1f), P(.5f + x * .16f, 1.42f, .1f),
                P(.3f + x * .16f, 1.5f, .1f)).Paint(skin));
        return s.Add(Smile(.13f, .07f, .024f).Move(.62f, .8f, .42f), Band(.17f, .26f, -.06f, .06f).Move(.55f, .6f, .06f).Felt(Coral, .6f),
            Tube(.08f, .05f, 10, 1, P(.4f, .6f, .1f), P(.0f, .72f, .1f), P(-.4f, .62f, .12f), P(-.7f, .74f, .1f)).Felt(Coral, .6f));
    }

    /// <summary>What remains where somebody was quick: lines and dust, 1 wide, to the left.</summary>
    static Solid Wind()
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++) s.Add(Limb(P(0, i * .28f - .1f, .1f), P(-.7f - i % 2 * .4f, i * .28f - .1f, .1f), .03f, .008f, 6)
            .Glow(Moon));
        foreach (var (x, y, r) in new[] { (-.2f, -.2f, .16f), (-.5f, -.16f, .2f), (-.85f, -.2f, .14f) }) s.Add(Ball(r, 12).Move(x, y, 0)
            .Felt(Snow, .3f));
        return s;
    }
}

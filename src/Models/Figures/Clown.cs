/*
 * Builds a clown who stands on a chain of bellows inside an open crate. The crate comes first,
 * since its "box" joint carries the lowest bellow, the button, the crank and the lid. The bellows
 * follow from the bottom up, then the trunk with its arms, and last the head with its hat. A joint
 * moves what hangs from it, so shortening one bellow lowers all that is above.
 */
namespace Models;

/// <summary>The clown in his box. Five bellows carry him; they shorten together when he is pressed back.</summary>
static class Clown
{
    public static IEnumerable<Model> All =>
    [
        new("clown", Kind.Thing, Make),
    ];

    const float Side = .56f, Push = .255f;       // how wide his box is, and how high its button
    public const int Bellows = 5;
    /// <summary>
    /// Also the step from joint to joint: the first bellow starts at .08, so the clown's own joint
    /// rests at .08 + 5 * .13 = .73, above the box edge at .56.
    /// </summary>
    public const float Fold = .13f;         // height of one bellow

    public static Toy Make()
    {
        var c = Crate();
        for (int i = 0; i < Bellows; i++)
        {
            c.Part("s" + i, i == 0 ? "box" : "s" + (i - 1), i == 0 ? P(0, .08f, 0) : P(0, Fold, 0),
                Lathe(18, .012f, (.10f, 0), (.155f, Fold / 2), (.10f, Fold)).Felt(i % 2 == 0 ? Sun : Coral));
        }
        // Eight whole waves go round the ruff, so they meet without a step where Atan2 jumps from
        // 180 to -180 degrees. Their height grows with the radius, from .0075 at the neck to .03
        // at the edge.
        var ruff = Lathe(24, .01f, (.05f, .2f), (.2f, .225f), (.2f, .245f), (.05f, .27f)).Bend(p =>
        {
            float r = MathF.Sqrt(p.X * p.X + p.Z * p.Z);
            return P(p.X, p.Y + .15f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 8) * r, p.Z);
        });
        // "s4" is the top one of five bellows, so this name must follow when Bellows changes.
        c.Part("clown", "s4", P(0, Fold, 0),
            Trunk(.95f, (.0f, .12f, .10f), (.12f, .145f, .11f), (.2f, .10f, .08f)).Felt(Cream).Where(p => p.X > 0, Red),
            Ball(.03f, 8).Move(0, .06f, .115f).Add(Ball(.03f, 8).Move(0, .14f, .115f)).Paint(Sun),
            ruff.Felt(Sun));
        foreach (var (side, s) in Person.Sides)
        {
            c.Part("arm" + side, "clown", P(s * .14f, .16f, 0),
                Limb(P(0, 0, 0), P(s * .16f, -.02f, 0), .05f, .058f, 8).Felt(s > 0 ? Red : Cream),
                Egg(.062f, .06f, .05f, 10).Move(s * .235f, -.025f, 0).Add(Limb(P(s * .22f, .02f, 0), P(s * .225f, .07f, 0), .02f, .018f, 6))
                    .Paint(Cream));
        }
        return Head(c);
    }

    static Toy Crate()
    {
        const float h = Side / 2;
        var c = new Toy().Part("box", "", P(0, 0, 0));
        for (int i = 0; i < 4; i++)
        {
            // A wall is moved out before it is turned, which carries it round the middle of the
            // box. The front, i = 0, gets an empty solid in place of a star, because the button
            // sits there.
            c.On("box",
                Box(Side, Side - .04f, .045f, .015f).Move(0, h, h - .02f).Paint(i % 2 == 0 ? Teal : Sky)
                    .Add(i == 0 ? new() : Star(.13f, .02f).Move(0, h, h + .01f).Paint(Sun)).Turn(i * 90),
                Box(.075f, Side, .075f, .02f).Move(h - .015f, h, h - .015f).Paint(Red).Turn(i * 90));
        }
        c.On("box", Box(Side, .04f, Side, .01f).Move(0, .03f, 0).Paint(Walnut),
            Disc(.23f, .05f, .01f, 32).Move(0, Push, h).Metal(Brass, .25f), Disc(.205f, .06f, .008f, 32).Move(0, Push, h).Paint(Cream));
        // As many ticks as seconds that he stays up, around a push with a bell.
        for (int i = 0; i < 10; i++) c.On("box", Box(.018f, .05f, .02f, 0).Move(0, .165f, 0).Turn(0, 0, i * 36).Move(0, Push, h
            + .03f).Paint(Ink));
        Vector2[] bell = [new(-.062f, -.04f), new(.062f, -.04f), new(.04f, -.012f), new(.034f, .036f), new(0, .062f),
            new(-.034f, .036f), new(-.04f, -.012f)];
        c.Part("button", "box", P(0, Push, h + .02f), Egg(.115f, .115f, .06f, 18).Gloss(Red, .15f),
            Cut(bell, .03f, .004f, .01f).Move(0, .006f, .054f).Paint(Cream), Ball(.014f, 8).Move(0, -.045f, .056f).Paint(Cream));
        // The joint lies where the crank enters the wall, so a turn about x swings the handle in a
        // circle.
        c.Part("crank", "box", P(h + .02f, h, 0),
            Limb(P(0, 0, 0), P(.07f, 0, 0), .017f, .017f, 6).Add(Limb(P(.07f, 0, 0), P(.07f, .12f, 0), .017f, .017f, 6)).Metal(Brass),
            Limb(P(.07f, .12f, 0), P(.14f, .12f, 0), .028f, .028f, 8).Paint(Red));
        // The joint lies on the back edge and the board is moved forward by h, so the lid turns as
        // on a hinge and not about its middle.
        return c.Part("lid", "box", P(0, Side + .005f, -h),
            Box(Side + .07f, .05f, Side + .07f, .02f).Move(0, .02f, h).Paint(Red),
                Star(.15f, .02f).Turn(0, -90).Move(0, .05f, h).Paint(Sun));
    }

    static Toy Head(Toy c)
    {
        const string hair = "#f08a2c";
        c.Part("head", "clown", P(0, .26f, 0),
            Egg(.165f, .17f, .155f, 20).Move(0, .15f, 0).Paint("#fbe6cf", roughness: .25f),
            Ball(.045f, 12).Move(0, .145f, .165f).Gloss(Red, .12f),
            Egg(.095f, .045f, .03f, 14).Move(0, .07f, .125f).Paint(Red),
            Egg(.075f, .024f, .03f, 12).Move(0, .078f, .137f).Paint(Cream));
        foreach (int s in new[] { -1, 1 })
        {
            c.On("head",
                Egg(.036f, .055f, .02f, 12).Move(s * .062f, .2f, .135f).Paint(Sky),
                Drop(.019f, .026f, .016f).Move(s * .060f, .195f, .15f).Gloss(Ink, .1f),
                Garden.Bush(hair, .085f, 3).Size(.7f, 1.1f, 1).Turn(90).Move(s * .185f, .14f, -.02f));
        }
        // The skull ends at .15 + .17 = .32, so a hat at .285 sits a little over it and leaves no
        // gap.
        return c.Part("hat", "head", P(0, .285f, 0),
            Lathe(18, .01f, (0, 0), (.115f, 0), (.015f, .27f), (0, .275f)).Felt(Teal),
            Ball(.042f, 10).Move(0, .285f, 0).Add(Ball(.025f, 8).Move(0, .09f, .09f)).Felt(Sun));
    }
}

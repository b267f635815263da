/*
 * Dresses the friend: each public method takes her toy, adds the shapes of one outfit to its
 * joints by name and returns the toy. The names are those of Person.Skeleton, so these joints must
 * exist before the call. Where clothes are added with Wears, its number groups the shapes of one
 * garment, such as 2 for the police coat on hips, chest and arms; On takes no such number. Plume,
 * ears, ponytail and ribbon hang on a further joint, tail, which their outfits make themselves.
 */
namespace Models;

/// <summary>What the friend wears over her body. Outline parts stand across the head: the player sees her from the front.</summary>
static class Outfits
{
    /// <summary>A helmet with a tall plume, shoulder plates, a round shield, a wooden sword on the back.</summary>
    public static Toy Warrior(Toy f)
    {
        var helmet = Lathe(24, .012f, (.207f, .235f), (.226f, .242f), (.226f, .275f), (.212f, .29f), (.175f, .37f), (.09f, .435f),
            (0, .45f)).Move(0, 0, -.02f);
        f.On("head", helmet.Add(Box(.035f, .05f, .02f, .008f).Move(0, .262f, .205f)).Metal(Brass, .25f));
        f.Part("tail", "head", P(0, .43f, -.02f), Cut(Plume(), .06f, .02f, .012f).Felt(Red));
        var skirt = Lathe(20, .01f, (.12f, 0), (.195f, -.14f), (.21f, -.13f), (.135f, .03f), (.12f, .04f)).Size(1, 1, .86f).Felt(Teal);
        f.On("hips", skirt, Band(.197f, .212f, -.143f, -.122f).Size(1, 1, .86f).Felt(Brass),
            Band(.11f, .138f, .02f, .06f).Size(1, 1, .85f).Wood(Walnut),
                Disc(.026f, .02f, .006f, 12).Move(0, .04f, .118f).Metal(Brass, .2f));
        // Blade, handle and guard are separate shapes that must share one slant. The handle goes
        // .15 across for .23 up, which is the 33 degrees by which the other two are turned; change
        // one alone and the sword looks broken.
        f.On("chest", Star(.05f, .02f).Move(0, .16f, .098f).Metal(Brass, .25f),
            Box(.052f, .42f, .022f, .009f).Turn(0, 0, -33).Move(-.07f, .06f, -.13f).Wood(Oak),
            Limb(P(.05f, .25f, -.13f), P(.20f, .48f, -.13f), .016f, .016f, 8).Wood(Walnut),
            Box(.15f, .03f, .035f, .01f).Turn(0, 0, -33).Move(.075f, .285f, -.13f).Metal(Brass, .25f));
        Shorts(f, .14f, Teal);
        foreach (var (side, s) in Person.Sides) f.On("arm" + side, Egg(.075f, .06f, .07f, 12).Move(s * .008f, 0, 0).Metal("#8ea0ae", .26f));
        var shield = Lathe(24, .008f, (0, -.012f), (.15f, -.012f), (.155f, 0), (.115f, .018f), (0, .03f)).Paint(Teal)
            .Add(Lathe(24, .003f, (.122f, .0f), (.157f, -.006f), (.157f, .004f), (.122f, .021f)).Metal(Brass, .3f));
        // The shield was built lying flat, with its bulge towards +Y. The turn points the bulge to
        // +X, away from her left arm. The star is added after that, so it needs its own turn of 90
        // degrees and sits at x = .03, the height of the bulge.
        return f.On("foreL", shield.Turn(0, 0, -90).Add(Star(.075f, .02f).Turn(90).Move(.03f, 0, 0).Paint(Cream)).Move(.055f, -.07f, 0));
    }

    /// <summary>Below a skirt, and of its cloth: where a lifted leg comes through it, that looks like a fold.</summary>
    static void Shorts(Toy f, float length, string cloth, int piece = 0)
    {
        // The length counts downwards from the thigh joint and has to exceed .026, where the upper
        // edge lies, or the outline would fold over. Callers keep it close to the depth of their
        // skirt.
        foreach (var (side, _) in Person.Sides)
            f.Wears(piece, "thigh" + side, Lathe(18, .006f, (.05f, -length), (.075f, -length), (.072f, -.026f), (.05f, -.016f)).Felt(cloth));
    }

    /// <summary>
    /// Outline of the fan: a jagged outer arc from -X to +X, then a smooth inner arc back again.
    /// Running the second one in reverse keeps the outline from crossing itself. Both arcs have
    /// their centre .22 below the joint.
    /// </summary>
    static List<Vector2> Plume()
    {
        var line = new List<Vector2>();
        for (int i = 0; i <= 18; i++)
        {
            // Nineteen points from -62.1 to 62.1 degrees; even ones at .345 and odd ones at .318
            // make the jagged edge. At i = 0 the point is about (-.305, -.059).
            float a = (i - 9) * 6.9f * Angles.Degree, r = i % 2 == 0 ? .345f : .318f;
            line.Add(new(r * MathF.Sin(a), r * MathF.Cos(a) - .22f));
        }
        for (int i = 0; i <= 6; i++)
        {
            float a = (3 - i) * 19 * Angles.Degree;
            line.Add(new(.20f * MathF.Sin(a), .20f * MathF.Cos(a) - .22f));
        }
        return line;
    }

    /// <summary>A felt overall: long ears, white belly, big paws, a pompom behind.</summary>
    public static Toy Bunny(Toy f)
    {
        const string pink = "#f7b9c4";
        // A joint with no shape of its own yet: the ears below are worn on it, so it has to be
        // made first, and they move together when it turns.
        f.Part("tail", "head", P(0, .36f, -.04f));
        // The hood goes round the whole head, and ends in the middle of its fur.
        f.Wears(1, "head",
            Lathe(24, 0, (0, -.318f), (.1f, -.303f), (.152f, -.268f), (.188f, -.213f), (.207f, -.155f), (.212f, -.1f), (.204f, -.045f), (.163f, .01f), (0, .01f))
                .Turn(0, 80).Move(0, .195f, .106f).Felt(pink, .45f),
            Ringlet(.163f, .028f, 24, 8).Turn(0, -10).Move(0, .195f, .106f).Felt(Cream, .5f));
        foreach (int s in new[] { -1, 1 })
        {
            // Raised by .16 before the turn, the ear leans outward about its root and not about
            // its middle; only then is it set .075 to the side.
            f.Wears(1, "tail", Egg(.055f, .20f, .03f).Felt(pink, .45f)
                .Add(Egg(.032f, .15f, .012f, 12).Move(0, -.005f, .024f).Felt("#ea8a9c", .6f))
                .Move(0, .16f, 0).Turn(0, 0, -s * 13).Move(s * .075f, 0, 0));
        }
        f.Wears(2, "chest", Egg(.088f, .12f, .03f).Move(0, .12f, .082f).Felt(Cream, .5f))
            .Wears(2, "hips", Egg(.06f, .06f, .06f, 12).Move(0, .01f, -.13f).Felt(Cream, .5f));
        foreach (var (side, _) in Person.Sides)
        {
            f.Wears(4, "foot" + side, Egg(.072f, .05f, .12f, 12).Move(0, -.03f, .045f).Felt(Cream, .5f));
            f.Wears(3, "hand" + side, Egg(.056f, .06f, .045f, 12).Move(0, -.05f, 0).Felt(Cream, .5f));
        }
        return f;
    }

    /// <summary>A wide flat cap, a flared coat, white belt and gloves.</summary>
    public static Toy Police(Toy f)
    {
        const string blue = "#2f5596";
        // Cap, band and star go through the same tilt and shift, so they stay fitted to one
        // another. The peak has an angle of its own and is left out.
        static Solid Tip(Solid s) => s.Turn(0, -8).Move(0, .012f, -.03f);
        f.Wears(1, "head",
            Tip(Lathe(24, .012f, (.19f, .315f), (.215f, .32f), (.28f, .385f), (.272f, .415f), (0, .44f)).Felt(blue, .5f)),
            Tip(Band(.19f, .216f, .265f, .32f).Paint(Cream)),
            Tip(Star(.045f, .018f).Turn(0, 22).Move(0, .352f, .25f).Metal(Brass, .22f)),
            Lathe(24, .006f, (0, -.006f), (.216f, -.006f), (.216f, .006f), (0, .006f)).Size(.86f, 1, 1).Turn(0, 14).Move(0, .33f, .05f)
                .Bend(static p => P(p.X, p.Y - .48f * p.X * p.X, p.Z)).Gloss(Ink, .1f));
        f.Wears(2, "hips", Lathe(20, .01f, (.11f, 0), (.172f, -.13f), (.185f, -.12f), (.13f, .04f), (.11f, .05f)).Size(1, 1, .88f)
                .Felt(blue, .5f),
            Band(.10f, .134f, .025f, .062f).Size(1, 1, .87f).Paint(Cream),
                Box(.045f, .042f, .02f, .008f).Move(0, .043f, .116f).Metal(Brass, .25f));
        // Two columns of three: i % 2 picks x = -.0375 or .0375, and i / 2 is whole-number
        // division, giving rows at .07, .135 and .20.
        for (int i = 0; i < 6; i++)
            f.Wears(2, "chest", Ball(.0135f, 6).Move((i % 2 - .5f) * .075f, .07f + i / 2 * .065f, .097f).Metal(Brass, .25f));
        foreach (var (side, s) in Person.Sides)
        {
            f.Wears(2, "arm" + side, Box(.095f, .022f, .08f, .01f).Turn(0, 0, -s * 18).Move(s * .005f, .045f, 0).Metal(Brass, .3f),
                Band(.03f, .052f, -.15f, -.13f).Metal(Brass, .3f));
            f.Wears(4, "foot" + side, Limb(P(0, 0, 0), P(0, .09f, 0), .055f, .058f, 10).Gloss(Ink, .2f));
        }
        return f;
    }

    /// <summary>A tall comb of hair, studs, striped trousers, heavy boots.</summary>
    public static Toy Punk(Toy f)
    {
        const string hot = "#ec5aa6";
        var comb = new List<Vector2>();
        for (int i = 0; i <= 12; i++)
        {
            // The comb is drawn from the side, from the forehead over the crown to the nape, -58
            // to 152 degrees. Even points are valleys at .26; odd ones are tips, longest at i = 5
            // with .43 and down to .358 at i = 11.
            float a = (-58 + i * 17.5f) * Angles.Degree, r = i % 2 == 0 ? .26f : .43f - MathF.Abs(i - 5) * .012f;
            comb.Add(new(-r * MathF.Sin(a) - .02f, r * MathF.Cos(a) + .19f));
        }
        // Closes the outline along the skull, from the back to the front again.
        comb.AddRange([new(-.12f, .10f), new(0, .25f), new(.13f, .27f)]);
        // The comb runs front to back and shows the player only its edge, so four spikes fan out
        // sideways at 25 and 50 degrees. There is none at 0, where the comb itself stands.
        foreach (int i in new[] { -2, -1, 1, 2 })
        {
            float tall = .23f - .02f * MathF.Abs(i);
            f.Wears(1, "head", Lathe(8, .006f, (0, 0), (.05f, 0), (.006f, tall), (0, tall + .005f))
                .Move(0, .17f, 0).Turn(0, 0, -i * 25).Move(0, .20f, -.01f).Felt(hot, .5f));
        }
        f.Wears(1, "head", Cut(comb, .075f, .022f, .02f).Turn(-90).Felt(hot, .5f),
            Ringlet(.022f, .006f, 12, 6).Turn(90).Move(-.196f, .12f, .02f).Metal(Brass, .2f));
        f.Wears(2, "chest", Cut([new(-.02f, .05f), new(.02f, .05f), new(.05f, .26f), new(-.05f, .26f)], .02f, .006f, .01f)
            .Move(0, 0, .088f).Felt(hot));
        foreach (int s in new[] { -1, 1 })
        {
            f.Wears(2, "chest", Cut([new(s * .02f, .14f), new(s * .085f, .19f), new(s * .06f, .275f), new(s * .045f, .275f)],
                .022f, .008f, .01f).Move(0, 0, .096f).Gloss("#45506e", .3f));
        }
        f.Wears(4, "hips", Band(.10f, .137f, .03f, .065f).Size(1, 1, .87f).Gloss(Ink, .2f));
        // Steps of .785 radians are eighths of a turn. The radii .137 and .12 repeat the belt's
        // oval, whose depth is .137 * .87 = .119.
        for (int i = 0; i < 8; i++)
            f.Wears(4, "hips", Ball(.015f, 6).Move(.137f * MathF.Sin(i * .785f), .048f, .12f * MathF.Cos(i * .785f)).Metal(Tin, .2f));
        foreach (var (side, s) in Person.Sides)
        {
            f.Wears(4, "thigh" + side, Band(.05f, .0685f, -.105f, -.09f).Add(Band(.05f, .065f, -.165f, -.15f)).Felt(Sun));
            f.Wears(5, "foot" + side, Person.Shoe(.22f, .07f, .026f, .08f).Gloss(Cream, .4f),
                Limb(P(0, 0, 0), P(0, .09f, 0), .058f, .062f, 10).Gloss(Ink, .2f));
            for (int i = 0; i < 3; i++)
                f.Wears(2, "arm" + side, Lathe(6, 0, (.018f, 0), (0, .045f)).Turn(0, 0, -s * (i * 32 + 8))
                    .Move(s * (.012f + i * .02f), .045f - i * .016f, 0).Metal(Tin, .2f));
        }
        return f.Wears(3, "foreR", Band(.03f, .046f, -.115f, -.075f).Gloss(Ink, .2f));
    }

    /// <summary>A ponytail, a headband, a jersey with a star, striped socks.</summary>
    public static Toy Sport(Toy f, string hair)
    {
        f.Wears(1, "head", Band(.185f, .209f, .285f, .325f).Turn(0, -12).Size(1, 1, .95f).Move(0, 0, -.02f).Felt(Coral));
        // The ponytail swings out to the side, where it shows from the front. The sine lifts it at
        // first, then the term in i * i outweighs that: its height is .02 at the start, about .09
        // at i = 3 and -.16 at the end.
        var tail = Enumerable.Range(0, 8).Select(i =>
            P(.02f + .13f * (1 - MathF.Cos(i * .40f)), .02f + .12f * MathF.Sin(i * .40f) - i * i * .0045f, -.02f - i * .012f));
        // Only the band round the hair gets piece 1, the number of the headband; the hair itself
        // is given none.
        f.Part("tail", "head", P(.03f, .375f, -.13f), Egg(.045f, .04f, .045f, 10).Felt(Coral).Piece(1),
            Tube(.066f, .026f, 10, 1, [.. tail]).Paint(hair, roughness: .4f));
        f.Wears(2, "chest", Star(.052f, .02f).Move(0, .15f, .097f).Paint(Coral));
        f.Wears(3, "hips", Lathe(20, .01f, (.10f, 0), (.152f, -.115f), (.165f, -.105f), (.132f, .03f), (.11f, .04f))
            .Size(1, 1, .9f).Felt(Teal));
        Shorts(f, .115f, Teal, 3);
        foreach (var (side, _) in Person.Sides)
        {
            f.Wears(2, "arm" + side, Band(.03f, .052f, -.145f, -.12f).Felt(Coral));
            f.Wears(4, "fore" + side, Band(.03f, .044f, -.12f, -.085f).Felt(Teal));
            f.Wears(5, "shin" + side, Band(.04f, .055f, -.075f, -.05f).Add(Band(.04f, .053f, -.12f, -.095f)).Felt(Coral));
            f.Wears(5, "foot" + side, Person.Shoe(.2f, .064f, .014f, .08f).Gloss(Cream, .4f));
        }
        return f;
    }

    /// <summary>Two large bunches of curls, a wreath of meadow flowers, an apron dress with a yellow sash.</summary>
    public static Toy Midsummer(Toy f, string hair)
    {
        var curls = Egg(.125f, .12f, .11f, 16)
            .Add(Ball(.05f, 10).Repeat(9, static (c, i) => c.Move(.098f * MathF.Sin(i * .7f), .095f * MathF.Cos(i * .7f), .045f)),
            Ball(.045f, 10).Repeat(4, static (c, i) => c.Move(.045f * MathF.Sin(i * 1.57f), .045f * MathF.Cos(i * 1.57f), .09f)));
        f.On("head", curls.Move(.215f, .325f, -.05f).Mirror().Felt(hair, .8f),
            Ringlet(.04f, .018f, 14, 8).Turn(0, 0, 62).Move(.135f, .285f, -.03f).Mirror().Felt(Sun));
        // The colours from one side of the head to the other; their count also sets the number of
        // flowers. With another count, the 3 that centres them in the angle below has to change
        // too.
        string[] petals = [Sun, Pink, Cream, Coral, Cream, Pink, Sun];
        f.On("head", Band(.182f, .206f, .272f, .3f).Turn(0, -12).Size(1, 1, .95f).Move(0, 0, -.02f).Felt("#5f9a48", .6f));
        for (int i = 0; i < petals.Length; i++)
        {
            float a = (i - 3) * 24;
            var flower = Egg(.02f, .013f, .011f, 8).Move(.021f, 0, 0).Repeat(5, static (p, k) => p.Turn(0, 0, k * 72)).Felt(petals[i])
                .Add(Ball(.014f, 8).Paint(petals[i] == Sun ? Walnut : Sun));
            // The flower is set before the forehead and then swung round the head by a. The term
            // in a * a lowers the outer ones, from .312 in the middle to about .26 at 72 degrees,
            // because the band they sit on is tilted up in front.
            f.On("head", flower.Size(1.2f).Turn(0, -14).Move(0, .312f - .00001f * a * a, .205f).Turn(a).Size(1, 1, .93f).Move(0, 0, -.02f));
        }
        f.Part("tail", "head", P(0, .29f, -.2f),
            Cut([new(0, 0), new(.05f, -.01f), new(.1f, -.3f), new(.05f, -.26f), new(.02f, -.3f)], .012f, .004f).Mirror().Felt(Sun));
        f.On("hips", Lathe(20, .01f, (.11f, 0), (.2f, -.15f), (.215f, -.14f), (.135f, .03f), (.12f, .04f)).Size(1, 1, .88f).Felt(Navy, .5f),
            Band(.2f, .218f, -.152f, -.128f).Size(1, 1, .88f).Felt(Sun), Band(.11f, .139f, .012f, .06f).Size(1, 1, .86f).Felt(Sun));
        f.On("chest", Cut([new(-.075f, -.02f), new(.075f, -.02f), new(.06f, .16f), new(-.06f, .16f)], .02f, .007f, .015f).Move(0, 0, .093f)
            .Felt(Navy, .5f),
            Box(.024f, .15f, .016f, .006f).Turn(0, -14).Move(.052f, .215f, .088f).Mirror().Felt(Navy, .5f),
            Ball(.013f, 8).Move(.052f, .15f, .108f).Mirror().Metal(Brass));
        Shorts(f, .145f, Navy);
        foreach (var (side, _) in Person.Sides) f.On("arm" + side, Egg(.062f, .058f, .06f, 12).Felt(Cream, .5f))
            .On("shin" + side, Band(.04f, .055f, -.07f, -.045f).Felt(Sun));
        return f;
    }
}

/*
 * Models a rifle driven by the wind, in a starting form and six additions. Growth lists First and
 * the later builders in order, each builder paired with a name. First assembles the toy with the
 * windmill as its muzzle piece; the others return one solid each. Windmill, Bellows, Face, Crystal
 * and Chimes shape their piece around the origin and move it into place afterwards, while Scarf
 * and Lights work directly in the coordinates of the weapon. The pieces meet by matching
 * positions, not by shared state.
 */
using static Models.Growth;

namespace Models;

/// <summary>A breeze in a paper windmill. It wraps up, takes a deep breath, shows its face, and brings ice and northern lights.</summary>
static class NorthWind
{
    const string Blue = "#3f78b5", Ice = "#bfe3f2", Cold = "#8fc6ea";
    const float Low = -.062f;               // the windmill turns below the bore, so that one looks over it

    public static Growth Growth { get; } = new("gun-north-wind", First,
        ("stock", Scarf), ("body", Bellows), ("barrel", Face), ("rifle", Crystal), ("barrel", Chimes), ("barrel", Lights));

    static Toy First() => Rifle.Make(Blue, Ice, Rifle.Barrel(Snow), Windmill(), Rifle.Scope(Blue));

    /// <summary>Six sails of paper, turned a little to where one sees them best. Its joint lies at the muzzle.</summary>
    static Solid Windmill()
    {
        var s = Around(6, i => Cut([new(-.004f, .010f), new(-.006f, .058f), new(.026f, .082f), new(.043f, .058f), new(.010f, .010f)],
            .005f, .0015f, .004f).Turn(0, 18).Paint(i % 2 == 0 ? Red : Snow, roughness: .5f));
        // Sails and hub are turned and moved as one before the two rods are added, since the rods
        // are already given from the muzzle joint. The first rod starts at -.094, inside the hub
        // centred on -.096.
        return s.Add(Ball(.0155f, 16).Metal(Brass, .2f)).Turn(-26).Move(.016f, Low, -.096f).Add(
            Limb(P(.016f, Low, -.094f), P(0, Low + .008f, .012f), .0052f, .0052f, 10).Metal(Tin, .2f),
            Limb(P(0, Low + .008f, .012f), P(0, -.008f, .030f), .0058f, .0058f, 10).Metal(Tin, .2f));
    }

    /// <summary>Knitted, wound around the stock, and its ends fly in the wind.</summary>
    static Solid Scarf()
    {
        (float, float, float, float, float) Wound(float z, float more) =>
            (z, -.030f - .16f * z, .033f + more, .016f + .18f * z + more, .8f);
        Solid End(params Vector3[] keys)
        {
            var way = Curve(6, keys);
            int last = way.Length - 1;
            Ring Across(Vector3 at, int i) => new(at, Vector3.UnitX, Vector3.UnitY, .0058f, .022f + .008f * i / last, .7f);
            // The colour goes by how many curve points lie behind a spot, counted back from the
            // tip: one point before the last gives 1 and is Cream, the last gives 0 and stays Red.
            // This works only while the keys rise in Z from first to last, as they do in both
            // calls below.
            var s = Skin([.. way.Select(Across)], 12, .5f)
                .Felt(Red, 1).Where(at => (last - way.Count(p => p.Z < at.Z)) is 1 or 2 or 5 or 6, Cream);
            for (int i = 0; i < 5; i++)
                s.Add(Limb(way[^1] + P(0, -.024f + i * .012f, -.004f), way[^1] + P(i % 2 * .004f, -.028f + i * .0155f, .030f),
                    .0042f, .0034f, 6).Felt(i % 2 == 0 ? Cream : Red, 1));
            return s;
        }
        var roll = new Solid();
        for (int i = 0; i < 3; i++)
        {
            // Each wrap is .028 long and swells by .009 in its middle but not at its ends, so
            // neighbours meet at equal size: the first runs from .190 to .218, where the second
            // begins.
            float z = .190f + i * .028f;
            roll.Add(Loft(2, Wound(z + .028f, 0), Wound(z + .014f, .009f), Wound(z, 0)).Felt(i == 1 ? Cream : Red, 1));
        }
        return roll.Add(Egg(.015f, .026f, .026f, 16).Move(.044f, -.048f, .232f).Felt(Red, 1).Mirror(),
            End(P(.048f, -.048f, .235f), P(.047f, -.040f, .34f), P(.046f, -.010f, .44f), P(.026f, .040f, .53f), P(.046f, .050f, .61f),
                P(.024f, .100f, .70f)),
            End(P(-.048f, -.050f, .235f), P(-.047f, -.075f, .34f), P(-.046f, -.080f, .45f), P(-.024f, -.050f, .54f),
                P(-.042f, -.040f, .62f)));
    }

    /// <summary>One on either side, full of air: folds of leather behind a board.</summary>
    static Solid Bellows()
    {
        Vector2[] drop = [new(-.056f, 0), new(-.050f, .024f), new(-.028f, .040f), new(.002f, .040f), new(.034f, .024f), new(.062f, .007f),
            new(.062f, -.007f), new(.034f, -.024f), new(.002f, -.040f), new(-.028f, -.040f), new(-.050f, -.024f)];
        var s = new Solid();
        // The folds alternate between .92 and .74 of the outline. Each is .0064 thick but only
        // .0058 from the next, so they overlap.
        for (int i = 0; i < 7; i++) s.Add(Cut(drop.Select(p => p * (i % 2 == 0 ? .92f : .74f)), .0064f, .002f, .008f).Move(0, 0, i * .0058f)
            .Gloss(i % 2 == 0 ? "#c9622c" : "#7a3320", .5f));
        s.Add(Cut(drop, .008f, .002f, .010f).Move(0, 0, .041f).Paint(Sun, roughness: .3f));
        for (int i = 0; i < drop.Length; i++) s.Add(Ball(.0036f, 8).Move(drop[i].X * .84f, drop[i].Y * .80f, .0455f).Metal(Brass, .2f));
        s.Add(Star(.021f, .006f).Move(-.012f, 0, .046f).Paint(Snow),
            Lathe(14, .002f, (0, 0), (.0095f, 0), (.0055f, .030f), (0, .030f)).Turn(0, 0, -90).Move(.054f, 0, .022f).Metal(Brass, .2f),
            Box(.030f, .018f, .014f, .004f).Move(0, 0, -.005f).Metal(Brass, .25f));
        // The quarter turn sends +Z outwards, so the board faces away from the weapon, and +X
        // forward, so the nozzle points towards the muzzle.
        return s.Turn(90).Move(.037f, .008f, -.122f).Mirror();
    }

    /// <summary>The wind himself, with hair like a cloud. His cheeks are full, for he keeps the windmill turning.</summary>
    static Solid Face()
    {
        // The face looks along -Z and stays centred on X 0 until the return, because each Mirror
        // of a cheek, eye or brow reflects across that plane. Scaling, turning and moving have to
        // follow.
        var s = Ball(.052f, 28).Paint(Cold, roughness: .5f).Add(
            Ball(.0245f, 20).Move(.032f, -.019f, -.030f).Paint(Pink, roughness: .5f).Mirror(),
            Ringlet(.0115f, .0068f, 20).Move(0, -.022f, -.0535f).Paint(Red, roughness: .3f),
            Disc(.011f, .006f, .001f, 16).Move(0, -.022f, -.0515f).Paint(Ink),
            Ball(.0118f, 16).Move(0, .001f, -.053f).Gloss("#5f9fd6", .4f),
            Ball(.0098f, 14).Move(.0215f, .010f, -.0435f).Gloss(Ink, .05f).Mirror(),
            Ball(.0032f, 8).Move(.0240f, .0145f, -.0515f).Glow(Snow).Mirror(),
            Egg(.017f, .0068f, .009f, 12).Turn(24, 0, 16).Move(.023f, .0265f, -.040f).Felt(Snow, 1).Mirror());
        Solid Curl(float size, float x, float y, float z) => Ball(size, 14).Move(x, y, z).Felt(Snow, 1);
        for (int i = 0; i < 11; i++)
        {
            // SinCos gives the sine first, so the curls start at the top of the head and go round
            // in eleven steps. The outer ones alternate between sizes .0215 and .0255.
            var (x, y) = MathF.SinCos(i * MathF.Tau / 11);
            s.Add(Curl(.0215f + i % 2 * .004f, .049f * x, -.004f + .038f * y, .008f + i % 3 * .006f));
            s.Add(Curl(.021f, .032f * x, -.004f + .026f * y, .040f));
        }
        return s.Add(Curl(.015f, .017f, -.046f, -.030f).Mirror(), Curl(.016f, 0, -.053f, -.026f))
            .Size(1.17f).Turn(-20).Move(0, -.026f, -.752f);
    }

    /// <summary>In place of the first scope: violet, and winter has grown around its mouth.</summary>
    static Solid Crystal()
    {
        Solid Shard(float wide, float high) => Lathe(6, 0, (0, 0), (wide, 0), (wide * 1.12f, high * .66f), (0, high)).Smooth(20);
        var s = Scopes.Tube((.030f, .145f), (.039f, .195f), (.040f, .290f), (.036f, .295f), (.036f, .270f), (0, .270f))
            .Paint("#6a55a8", roughness: .2f).Add(Scopes.Lenses(.036f, .280f), Scopes.Feet(),
                Scopes.Hoop(-.128f, .0402f, .030f).Metal(Tin, .15f), Scopes.Hoop(-.046f, .0268f, .014f).Metal(Tin, .15f),
                Scopes.Hoop(.168f, .0400f, .020f).Metal(Tin, .15f));
        // i * 5 % 3 runs 0, 2, 1, so the spikes measure .056, .080 and .068 in turn. Tilted by 80
        // or 72 degrees, they point almost straight forward.
        s.Add(Around(12, i => Shard(.0098f, .056f + i * 5 % 3 * .012f).Turn(0, -80 + i % 2 * 8).Move(0, .040f, -.214f - i % 2 * .010f)
            .Gloss(i % 2 == 0 ? Ice : "#e6f7ff", .06f)));
        return s.Add(Shard(.012f, .056f).Move(0, .018f, -.045f).Gloss(Ice, .06f),
            Shard(.009f, .040f).Turn(0, 0, -32).Move(.006f, .018f, -.050f).Gloss("#e6f7ff", .06f),
            Shard(.009f, .036f).Turn(0, 14, 36).Move(-.006f, .018f, -.040f).Gloss("#e6f7ff", .06f)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>Copper tubes below a red roof, which ring with every gust.</summary>
    static Solid Chimes()
    {
        var s = Lathe(24, .002f, (0, -.068f), (.040f, -.068f), (.040f, -.060f), (.010f, -.036f), (0, -.036f))
            .Paint("#f0633f", roughness: .3f)
            .Add(Limb(P(0, -.040f, 0), P(0, -.016f, 0), .004f, .004f, 8).Metal(Brass, .2f),
                Limb(P(0, -.066f, 0), P(0, -.150f, 0), .002f, .002f, 6).Felt(Cream, 1), Ball(.0135f, 16).Move(0, -.112f, 0).Paint(Sun),
                Star(.024f, .008f).Turn(90).Move(0, -.172f, 0).Paint(Sun));
        for (int i = 0; i < 6; i++)
        {
            // i * 5 % 6 runs 0, 5, 4, 3, 2, 1: the first tube ends at -.130, the second is the
            // longest and ends at -.175, and each after it is .009 shorter.
            float a = i * MathF.Tau / 6, end = -.130f - i * 5 % 6 * .009f;
            var at = P(.030f * MathF.Sin(a), 0, .030f * MathF.Cos(a));
            var tube = Lathe(12, .001f, (0, end), (.0072f, end), (.0072f, -.074f), (0, -.074f));
            s.Add(tube.Move(at).Metal(i % 2 == 0 ? "#d9793f" : "#f0b93a", .14f),
                Limb(at + P(0, -.076f, 0), at + P(0, -.064f, 0), .0022f, .0022f, 6).Felt(Cream, 1));
        }
        // The collar is added after the scaling, so its inner radius stays .0150. It spans .546 to
        // .574, centred on the point where the chimes hang.
        return s.Size(1.2f).Move(0, 0, -.560f)
            .Add(Turned((.0150f, .546f), (.0240f, .546f), (.0240f, .574f), (.0150f, .574f)).Metal(Brass, .2f));
    }

    /// <summary>A curtain on either side streams from his hair: green below, violet above.</summary>
    static Solid Lights()
    {
        var way = Curve(8, P(.050f, 0, -.725f), P(.078f, 0, -.672f), P(.062f, 0, -.618f), P(.098f, 0, -.560f), P(.078f, 0, -.500f),
            P(.120f, 0, -.438f), P(.098f, 0, -.375f));
        (float Low, float High) Hem(float z)
        {
            // t goes from 0 at z -.725 to 1 at -.375, the two ends of the curve, while the height
            // between the hems grows from .054 to .136.
            float t = Math.Clamp((z + .725f) / .35f, 0, 1);
            return (-.030f - .016f * t, .024f + .066f * t);
        }
        Vector3[] colours =
            [new(.16f, .86f, .42f), new(.20f, .88f, .74f), new(.42f, .56f, .98f), new(.78f, .42f, .96f), new(.98f, .55f, .86f)];
        var rings = new Ring[way.Length];
        for (int i = 0; i < way.Length; i++)
        {
            var (low, high) = Hem(way[i].Z);
            // The share never reaches 0: it starts at 1/5 and ends at 1/12, so the end rings keep
            // a little height.
            float share = MathF.Min(1, MathF.Min((i + 1) / 5f, (way.Length - i) / 12f));     // it begins and ends in a point
            low = float.Lerp(.010f, low - .006f * MathF.Sin(i * .8f), share);
            high = float.Lerp(.014f, high - .010f * MathF.Abs(MathF.Sin(i * .9f)) - .007f * MathF.Abs(MathF.Sin(i * .37f)), share);
            rings[i] = new(way[i] + P(0, (low + high) / 2, 0), Vector3.UnitX, Vector3.UnitY, .0032f, (high - low) / 2, .8f);
        }
        return Skin(rings, 16, .5f).Glow(Snow).Each((ref q) =>
        {
            var (low, high) = Hem(q.At.Z);
            // Here the hem has no ripples, so a point may lie outside it and is clamped. The .999
            // keeps t below 4, so the index is at most 3 and the colour after it still exists;
            // halfway up, t is 2, which gives colours[2] itself.
            float t = Math.Clamp((q.At.Y - low) / (high - low), 0, .999f) * 4;
            q.Colour = Vector3.Lerp(colours[(int)t], colours[(int)t + 1], t % 1) * (.62f + .38f * MathF.Abs(q.Normal.X));
        }).Mirror();
    }
}

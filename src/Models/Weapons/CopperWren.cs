/*
 * Builds the solids of a bird-shaped rifle: a starting toy, and six ornaments tied to part names
 * in one ordered list. Each builder makes fresh geometry from constants, shapes it near the
 * origin, then turns and moves it to its place on the gun. Forward is -Z, up is +Y and the right
 * side is +X. Many sided pieces are built at +X and mirrored afterwards, so a move has to come
 * before its mirror.
 */
using static Models.Growth;

namespace Models;

/// <summary>A small bird that courts: it builds a nest, brings berries, sings, finds a house, buys a ring, spreads its feathers.</summary>
static class CopperWren
{
    const string Copper = "#c8703f", Gold = "#f0b93a";

    /// <summary>
    /// The builders are handed over as delegates, not as finished solids. "barrel" stands here
    /// three times, so the part name is no unique key.
    /// </summary>
    public static Growth Growth { get; } = new("gun-copper-wren", First,
        ("stock", Nest), ("body", Berries), ("barrel", Song), ("rifle", House), ("barrel", Ring), ("barrel", Feathers));

    /// <summary>Beak, folded wings and a stub of a tail.</summary>
    static Toy First()
    {
        var head = Ball(.036f, 22).Move(0, 0, .02f).Metal(Copper, .25f).Add(
            Along(Lathe(16, .003f, (0, .01f), (.0135f, .01f), (.0090f, .032f), (0, .050f))).Metal(Brass, .2f),
            Ball(.007f, 12).Move(.026f, .014f, -.002f).Gloss(Ink, .05f).Mirror());
        // The wing feathers are rolled onto their edge before they are pitched; they start at z
        // -.525 and run back along the barrel. The tail feather starts at z .385 and rises 52
        // degrees.
        return Rifle.Make(Teal, "#a8623a", Rifle.Barrel(Cream).Add(
            Feather(.050f, .150f, Copper).Turn(0, 0, 90).Turn(0, 4).Move(.034f, -.010f, -.525f).Mirror()), head, Rifle.Scope("#8a4b2c"),
            Feather(.046f, .125f, Copper).Turn(0, 0, 90).Turn(0, -52).Move(0, -.040f, .385f));
    }

    /// <summary>From the origin along +Z, its face up, with a round end and a quill.</summary>
    static Solid Feather(float wide, float length, string colour)
    {
        (float Wide, float Far)[] edge = [(.30f, 0), (.64f, .26f), (.88f, .50f), (1, .70f), (.95f, .84f), (.74f, .94f), (.40f, .99f)];
        // With wide .050 and length .150 the pair (1, .70) gives x .025 at y .105. The query is
        // lazy and runs twice below, with the same points both times.
        var right = edge.Select(p => new Vector2(p.Wide * wide / 2, p.Far * length));
        // The right edge goes out and its mirror image comes back in reverse, which closes the
        // outline without a crossing. It is drawn along +Y; the pitch lays it along +Z, and the
        // quill is added after that, already lying.
        return Cut([.. right, .. right.Reverse().Select(p => p with { X = -p.X })], .008f, .002f).Turn(0, 90).Metal(colour, .3f)
            .Add(Limb(P(0, 0, .004f), P(0, 0, length * .84f), .0056f, .0046f, 8).Metal(Brass, .25f));
    }

    /// <summary>A bowl of twigs on the comb, and three blue eggs.</summary>
    static Solid Nest()
    {
        var s = Lathe(28, .006f, (0, -.045f), (.036f, -.040f), (.056f, -.008f), (.056f, .012f), (.044f, .014f),
            (.036f, -.002f), (0, -.006f)).Felt("#efcf8e", 1);
        for (int i = 0; i < 54; i++)
        {
            // i * 5 % 8 visits the heights in the order 0, 5, 2, 7, 4, 1, 6, 3, so twigs that
            // follow each other differ in height. far grows from .0485 at the bottom to about
            // .0576 at the top.
            float low = -.026f + i * 5 % 8 * .0054f, far = .0485f + (low + .026f) * .24f;
            // The twig is set out at far before the yaw, so the 137.5 degrees carry it round the
            // bowl and do not just spin it in place.
            s.Add(Limb(P(-.030f, low + (i % 3 - 1) * .007f, far), P(.030f, low - (i % 3 - 1) * .007f, far), .0036f, .0028f, 6)
                .Turn(i * 137.5f).Wood(i % 3 == 0 ? "#fbe3ac" : i % 3 == 1 ? "#c08d4a" : "#eec683", .7f));
        }
        for (int i = 0; i < 3; i++)
            s.Add(Egg(.0225f, .0290f, .0225f, 20).Turn(0, 0, 14).Move(0, .020f, .0235f).Turn(i * 120 + 30).Gloss("#7fd0e6", .3f));
        return s.Move(0, .010f, .278f);
    }

    /// <summary>Rowan, on both sides.</summary>
    static Solid Berries()
    {
        var s = new Solid();
        for (int i = 0; i < 15; i++)
        {
            // 2.4 radians are about 137.5 degrees, and the square root spreads the berries evenly
            // over the area. Below, r * r * 7 domes the bunch: the middle berry stands at x .012,
            // the last at about -.0026.
            float round = i * 2.4f, r = .0122f * MathF.Sqrt(i);
            s.Add(Ball(.0132f, 14).Move(.012f - r * r * 7, r * MathF.Sin(round) * .62f, r * MathF.Cos(round) * 1.15f)
                .Gloss(i % 4 == 3 ? "#f0662f" : "#d92f25", .1f));
        }
        for (int i = 0; i < 2; i++)
            s.Add(Egg(.0125f, .0034f, .034f, 18).Move(0, 0, .030f).Turn(i * 180, -16, i * 120 - 60)
                .Move(0, .022f, .009f - i * .018f).Felt(Leaf, 1));
        return s.Move(.0440f, -.004f, -.125f).Mirror();
    }

    /// <summary>It has grown, and sings.</summary>
    static Solid Song()
    {
        // The root ring lies .012 behind the origin, so a pitch opens the bill near its root. The
        // tip keeps 14% of the width.
        Solid Bill(float wide, float high, float length) => Skin([new(P(0, 0, .012f), Vector3.UnitX, Vector3.UnitY, wide, high, .9f),
            new(P(0, 0, -length * .45f), Vector3.UnitX, Vector3.UnitY, wide * .70f, high * .85f, .9f),
            new(P(0, 0, -length), Vector3.UnitX, Vector3.UnitY, wide * .14f, high * .25f, .9f)], 18, .5f).Gloss(Sun, .2f);
        // The upper bill is pitched up by 10 degrees and the lower one down by 24, so the beak
        // gapes by 34.
        return Egg(.050f, .046f, .058f, 28).Move(0, -.010f, -.790f).Metal(Copper, .25f).Add(
            Egg(.038f, .034f, .040f, 22).Move(0, -.027f, -.806f).Felt(Cream, 1),
            Egg(.0235f, .0225f, .0080f, 22).Move(0, -.006f, -.8470f).Gloss("#8f2430", .4f),
            Ringlet(.0240f, .0052f, 28).Size(1, .92f, 1).Move(0, -.006f, -.8460f).Gloss(Sun, .2f),
            Tube(.0135f, .0085f, 14, 1, P(0, -.004f, -.840f), P(0, -.006f, -.856f), P(0, -.003f, -.870f)).Gloss("#ee5f66", .3f),
            Bill(.0240f, .0070f, .060f).Turn(0, 10).Move(0, .0140f, -.852f),
            Bill(.0225f, .0066f, .052f).Turn(0, -24).Move(0, -.0255f, -.850f),
            Ball(.0112f, 16).Move(.0400f, .0030f, -.820f).Gloss(Ink, .05f).Mirror(),
            Ball(.0038f, 8).Move(.0480f, .0085f, -.8255f).Glow(Snow).Mirror(),
            Tube(.0040f, .0062f, 10, 1, P(.0345f, .0165f, -.828f), P(.0430f, .0185f, -.806f), P(.0455f, .0130f, -.780f),
                P(.0470f, .0030f, -.760f)).Felt(Cream, 1).Mirror());
    }

    /// <summary>Its hole is the lens.</summary>
    static Solid House()
    {
        const string Roof = "#c9412f";
        var s = Scopes.Make("#6fbccd", Brass, .031f, .205f, (.024f, .125f), (.034f, .150f), (.034f, .222f), (.031f, .222f));
        // The walls are .094 deep around z -.168, so their front is at -.215. The ring and the
        // lens sit just ahead of it; the outline itself has no hole.
        s.Add(Cut([new(-.041f, -.041f), new(.041f, -.041f), new(.041f, .024f), new(0, .0535f), new(-.041f, .024f)], .094f, .002f, .003f)
            .Move(0, 0, -.168f).Wood("#f0c66a", .4f),
            Ringlet(.0325f, .0050f, 32).Move(0, 0, -.218f).Metal(Copper, .2f), Rifle.Lens(.031f, -1).Move(0, 0, -.2175f));
        // The roll of 35.5 degrees follows the gable, which falls .0295 over .041. Shingles .0185
        // wide on a step of .0155 overlap, the upper one .0012 higher. Size(side, 1, 1) flips them
        // to the left.
        foreach (int side in new[] { 1, -1 })
            for (int i = 0; i < 4; i++)
                s.Add(Box(.0185f, .0065f, .120f - i % 2 * .006f, .002f).Move(.0075f + i * .0155f, .0020f + (3 - i) * .0012f, 0)
                    .Turn(0, 0, -35.5f).Move(0, .0560f, -.168f).Size(side, 1, 1).Paint(i % 2 == 0 ? Roof : "#e5664a"));
        return s.Add(Limb(P(0, -.036f, -.214f), P(0, -.036f, -.252f), .0048f, .0048f, 10).Wood(Walnut, .4f)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>A bow on either side, and what hangs from it.</summary>
    static Solid Ring()
    {
        const string Silk = "#f2a2b4", Shade = "#d9708b";
        var s = Turned((.0150f, .600f), (.0260f, .602f), (.0260f, .634f), (.0150f, .636f)).Felt(Silk, 1);
        Solid End() => Cut([new(.004f, 0), new(.018f, -.060f), new(.030f, -.050f), new(.042f, -.060f), new(.016f, .002f)], .004f, .001f);
        var bow = Ball(.0120f, 16).Size(.8f, 1, 1).Felt(Shade, 1).Add(
            Egg(.0095f, .0185f, .0300f, 20).Move(0, 0, .0330f).Turn(0, 16).Felt(Silk, 1),
            Egg(.0095f, .0185f, .0300f, 20).Move(0, 0, -.0330f).Turn(0, -16).Felt(Silk, 1),
            End().Turn(90).Felt(Silk, 1), End().Turn(-90).Felt(Shade, 1));
        // Mirror closes on the bow alone. The ring, its stone and the setting hang on the centre
        // line and would be doubled by it.
        return s.Add(bow.Move(.0300f, -.002f, -.618f).Mirror(),
            Ringlet(.0285f, .0058f, 32).Turn(90).Move(0, -.0560f, -.618f).Metal(Gold, .12f),
            Lathe(8, .001f, (0, -.024f), (.0185f, -.004f), (.0125f, .006f), (0, .006f)).Move(0, -.0950f, -.618f).Glow("#c9f4ff"),
            Band(.0100f, .0165f, -.006f, .004f).Move(0, -.0910f, -.618f).Metal(Gold, .12f));
    }

    /// <summary>Wings and tail, in three coppers.</summary>
    static Solid Feathers()
    {
        string[] coppers = ["#f7b98a", "#e07a3c", "#a8431f"];
        // Metal becomes paint of roughness .16 and keeps its colour; other surfaces pass through.
        // It reaches the quill as well as the blade, for Feather makes both of metal.
        Solid Plume(float wide, float length, int i) => Feather(wide, length, coppers[i % 3]).Each((ref q) =>
            (q.Surface, q.Roughness) = q.Surface == Surface.Metal ? (Surface.Paint, .16f) : (q.Surface, q.Roughness));
        var s = new Solid();
        // The tail fans from 14 to 122 degrees, longest in the middle. x switches between -.004
        // and .0045, so neighbours lie in two layers.
        for (int i = 0; i < 7; i++)
            s.Add(Plume(.048f, .150f - MathF.Abs(i - 3) * .006f, i).Turn(0, 0, 90).Turn(0, -14 - i * 18)
                .Move(i % 2 * .0085f - .004f, -.020f, .388f));
        var wing = new Solid();
        // Each feather gets a height of its own, so that overlapping blades share no plane. The
        // finished fan is rolled as one below.
        for (int i = 0; i < 6; i++)
            wing.Add(Plume(.044f, .146f - MathF.Abs(i - 2) * .005f, i).Turn(8 + i * 16).Move(0, i % 2 * .0060f + i * .0012f, 0));
        return s.Add(wing.Turn(0, 0, -52).Move(.0385f, .014f, -.520f).Mirror());
    }
}

/*
 * Builds the signs and scenery for a flooded street, a leaking house and a row of gutters in which
 * water climbs. Models pairs names with builders, which return a Toy of named parts or a single
 * solid. What has to move, such as hulls, drips and wheels, is a part of its own, while On adds
 * fixed pieces to a part that is already there. The gutters come from a few formulas: Half and
 * Pipe place them, Post slants the frame, and Gutter, Beam and Frame draw both the working river
 * and the dry sites from these. Elsewhere matching places are kept by repeating numbers, which
 * must be changed together.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 208 to 210: the drop floods a street, drips through a roof, and climbs home.</summary>
public sealed class StreetDrop : Chapter
{
    /// <summary>
    /// Held takes pairs of a picture and a number. The gutter sites need a lambda because their
    /// builder takes the count of gutters, and one builder serves three stages of the work.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("fullest-sign", Kind.Thing, () => Placards.Held(.95f,
            (Boat(4, -.2f).Put(Placards.Digit(1), -.42f, .26f, .5f).Put(Placards.Sight(), .06f, 0, .95f), 1.2f),
            (Boat(2, -.04f).Put(Placards.Digit(2), -.42f, .26f, .5f), 1.2f))) { Finest = .56f },
        new("drip-sign", Kind.Thing, () => Placards.Held(1, (Drips(Placards.Shards()), .95f), (Placards.Arrow(), .75f),
            (Drips(Placards.Vase()), .95f))) { Finest = .56f },
        new("floors-sign", Kind.Thing, () => Placards.Held(1.7f, (Floors(), 1.1f))) { Finest = .56f },
        new("paper-fleet", Kind.Hanging, PaperFleet) { Finest = .56f },
        new("leaky-house", Kind.Thing, LeakyHouse) { Finest = .56f },
        new("helping-arm", Kind.Thing, HelpingArm) { Finest = .56f },
        new("climbing-river", Kind.Hanging, ClimbingRiver) { Finest = .56f },
        new("big-tap", Kind.Thing, BigTap) { Finest = .56f },
        new("gutter-site-1", Kind.Hanging, () => Gutters(1)) { Finest = .56f },
        new("gutter-site-3", Kind.Hanging, () => Gutters(3)) { Finest = .56f },
        new("gutter-site-5", Kind.Hanging, () => Gutters(5)) { Finest = .56f },
    ];

    const string Paper = "#fff0d6", Print = "#6f727e", Plaster = "#d8cfbd", Roof = "#8a7480";

    /// <summary>On a board: a paper boat with so many plates lies so deep in the water.</summary>
    static Solid Boat(int plates, float y)
    {
        var s = Cut([new(-.26f, -.2f), new(.26f, -.2f), new(.44f, .04f), new(-.44f, .04f)], .05f, .01f).Move(.04f, y, 0).Paint("#d9b98a");
        // Plates go in pairs: i % 2 picks the side and i / 2 the layer, so four make two layers of
        // two. They start from the boat's own height and sink with it.
        for (int i = 0; i < plates; i++) s.Put(Placards.Plate(), .04f + (i % 2 - .5f) * .3f, y + .17f + i / 2 * .28f, .36f);
        // The water stays in place in front of the hull, with its surface at -.21, and the boat's
        // height does the rest. At -.2 the hull reaches from -.4 to -.16 and only .05 looks out;
        // at -.04 just .03 of it is under water.
        return s.Add(Box(1.16f, .24f, .1f, .01f).Move(0, -.33f, .03f).Paint("#2f8fd0"));
    }

    // ---------------------------------------------------------------- what a mouse has painted

    /// <summary>What is under a drip, and the sight that stays on it.</summary>
    static Solid Drips(Solid what) => what.Size(.8f, .8f, 1).Move(0, -.14f, 0).Put(Placards.Sight("#d8402c"), 0, -.12f, 1.15f)
        .Put(Lathe(14, .01f, (0, -.1f), (.07f, -.07f), (.09f, 0), (.04f, .11f), (0, .2f)).Paint("#2f7fc4"), 0, .34f);

    /// <summary>Three jugs fall with one shot, and three hang above them.</summary>
    static Solid Floors()
    {
        var floors = Placards.Line(.022f, Ink, (-.5f, .44f), (.5f, .44f)).Add(Placards.Line(.022f, Ink, (-.5f, -.08f), (.5f, -.08f)));
        string[] jugs = ["#d2744c", "#e8b23e", "#3f8fd0"];
        // The jugs of a column share one colour above and below, so one can see which jug comes
        // down to replace which. The index is shifted by one because i starts at -1.
        for (int i = -1; i <= 1; i++)
            floors.Put(Placards.Vase(jugs[i + 1]), i * .32f, .25f, .46f).Put(Placards.Vase(jugs[i + 1]), i * .32f, -.3f, .42f);
        return floors.Add(Placards.Line(.03f, "#c8342c", (-.36f, -.12f), (.36f, -.12f))).Put(Placards.Bang(), 0, -.3f, .42f).Put(Placards.Sight(), 0, -.3f, .6f)
            .Put(Placards.Arrow(Placards.GreenPen).Turn(0, 0, 90), .46f, .06f, .34f);
    }

    // ---------------------------------------------------------------- 208: paper boats

    /// <summary>Three boats of folded newspaper on a flooded street, with "1" to "3". The last one is folded from a map, or so "map" says. They are placed by the water.</summary>
    static Toy PaperFleet()
    {
        string[] shades = ["#4fa5d8", OneDrop.Water, OneDrop.Deep, "#79c6ec"];
        var toy = new Toy().Part("flood", "", P(0, 0, 0), Box(7.6f, 1, .08f, .02f).Move(0, -.72f, -.55f).Gloss(OneDrop.Deep, .15f),
            Box(8, .04f, 5.8f, .01f).Move(0, -.6f, 3.4f).Gloss("#4fa5d8", .12f));
        // The factor 5 has no divisor in common with 9, so i * 5 % 9 meets the nine columns once
        // each, in the order 0, 5, 1, 6, 2, 7, 3, 8, 4. The rings look scattered and do not lie on
        // a slanting line.
        for (int i = 0; i < 9; i++)
            toy.On("flood", Detail.Far(.4f, () => Ringlet(.2f + i % 3 * .06f, .012f, 24, 5)).Turn(0, 90).Size(1.5f, 1, .8f)
                .Move((i * 5 % 9 - 4) * .62f, -.57f, 2.9f + i * .24f).Paint(OneDrop.Foam));
        // The first three rows go back from z .62 to -.48 and rise from -.12 to .06. From i = 3 on
        // they come forward and sink, from z 1.08 and height -.205 to z 2.92 and -.545, just above
        // the flat water at -.6.
        for (int i = 0; i < 8; i++)
        {
            // three rows around the boats, and the others come down to the player
            float z = i < 3 ? .62f - i * .55f : .62f + (i - 2) * .46f, y = i < 3 ? -.12f + i * .09f : -.12f - (i - 2) * .085f;
            // 57 points draw the crest from left to right, and two corners at -.6 close the sheet
            // below. The phase of i * 2 keeps the crests of neighbouring rows from lining up.
            var wave = Cut([.. Enumerable.Range(0, 57).Select(k => new Vector2(-3.9f + k * .139f, .07f * Sin(k * .9f + i * 2))),
                new(3.9f, -.6f), new(-3.9f, -.6f)], .05f, .012f).Gloss(shades[i % 4], .15f);
            // The foam runs along the crest by the same formula, a little in front of it. Whoever
            // changes the wave must change both.
            toy.Part($"wave{i + 1}", "flood", P(0, y, z), wave,
                Detail.Far(.4f, () => Tube(.014f, .014f, 6, 1, [.. Enumerable.Range(0, 57)
                .Select(k => P(-3.9f + k * .139f, .07f * Sin(k * .9f + i * 2), .03f))])).Paint(OneDrop.Foam));
        }
        // Stern and bow turn about the same point at the fold, so the boat can bend there. The two
        // mouths share one place on the bow, and shown together they would cover each other.
        for (int i = 1; i <= 3; i++)
        {
            // it is folded in the middle, and goes soft there
            toy.Part($"boat{i}", "flood", P((i - 2) * 1.6f, 0, .18f), Sail(i == 3)).Part($"{i}", $"boat{i}", P(0, .42f, 0))
                .Part($"stern{i}", $"boat{i}", P(0, -.16f, 0), Hull(i == 3, -1)).Part($"bow{i}", $"boat{i}", P(0, -.16f, 0), Hull(i == 3, 1))
                .Part($"glad{i}", $"bow{i}", P(.34f, .27f, .25f), Tube(.021f, .021f, 8, 1, P(-.14f, .01f, 0),
                P(0, -.08f, .01f), P(.14f, .01f, 0)).Paint(Ink))
                .Part($"sad{i}", $"bow{i}", P(.34f, .27f, .25f), Egg(.085f, .075f, .03f, 18).Paint("#6d3440"),
                Limb(P(.08f, .36f, 0), P(.25f, .28f, 0), .022f, .018f, 6).Mirror().Paint(Ink));
        }
        // The fish starts at -1, below the flat water at -.6, so it has to be raised to be seen.
        // Its hat belongs to the same part and comes up with it.
        toy.Part("fish", "flood", P(-1.2f, -1, 1.6f), Egg(.2f, .11f, .07f, 20).Gloss("#e0956a", .2f),
            Cut([new(-.16f, 0), new(-.36f, .13f), new(-.31f, 0), new(-.36f, -.13f)], .03f, .01f, .02f).Gloss("#e0956a", .2f),
            Ball(.028f, 10).Move(.11f, .03f, .06f).Paint(Snow), Ball(.016f, 8).Move(.115f, .03f, .083f).Paint(Ink),
            Lathe(18, .01f, (0, .1f), (.11f, .1f), (.065f, .12f), (.06f, .22f), (0, .22f)).Felt(Dark));
        return toy.Part("drop", "flood", P(-2.1f, -.02f, .4f), OneDrop.Drop().Size(.8f));
    }

    /// <summary>One half of a boat, from its middle fold: the stern is printed, and the bow has a face.</summary>
    static Solid Hull(bool isMap, int side)
    {
        string sheet = isMap ? "#e9dcae" : Paper, ink = isMap ? "#9db58e" : Print;
        Vector2[] half = [new(0, .58f), new(0, 0), new(.48f, 0), new(.8f, .6f)];
        // Mirroring the outline also turns round the direction in which its points run, and
        // Reverse turns it back, so the halves are cut in the same sense.
        var wall = Cut(side > 0 ? half : [.. half.Select(static p => new Vector2(-p.X, p.Y)).Reverse()], .05f, .012f).Paint(sheet);
        // Both walls come from one shape, and the copy lets them be turned separately. They lean 6
        // degrees apart, wider at the top, and the small box is the floor between them.
        var hull = wall.Copy().Turn(0, 6).Move(0, 0, .2f)
            .Add(wall.Turn(0, -6).Move(0, 0, -.2f), Box(.48f, .04f, .36f, .01f).Move(side * .24f, .04f, 0).Paint(sheet));
        // The bow is finished with its eyes. The print below is only for the stern, whose outline
        // lies at negative x.
        if (side > 0) return hull.Add(Eyes(.135f, .1f).Move(.34f, .47f, .24f));
        // The first line is the headline, wide and thick. The four below it are short and move .03
        // to the right each time, because the end of the hull slants inwards towards the bottom.
        for (int i = 0; i < 5; i++) hull.Add(Box(i == 0 ? .5f : .26f, i == 0 ? .07f : .026f, .012f, .003f)
            .Move(i == 0 ? -.36f : -.45f + i * .03f, .49f - i * .085f, .24f).Paint(ink));
        return hull.Add(Box(.2f, .24f, .012f, .003f).Move(-.13f, .26f, .235f).Paint("#b9b3a4"),
            Ball(.05f, 10).Size(1, 1, .2f).Move(-.13f, .29f, .245f).Paint(ink), Egg(.08f, .05f, .01f, 10).Move(-.13f, .19f, .245f).Paint(ink));
    }

    static Solid Sail(bool isMap)
    {
        string ink = isMap ? "#9db58e" : Print;
        var sail = Cut([new(-.44f, .3f), new(.44f, .3f), new(0, 1.2f)], .06f, .015f).Move(0, 0, -.14f).Paint(isMap ? "#e9dcae" : Paper)
            .Add(Limb(P(0, .3f, -.1f), P(0, 1.16f, -.1f), .006f, .006f, 5).Paint(ink));
        // The lines shrink from .58 to .1 on the way up, so they stay within the triangle of the
        // sail.
        for (int i = 0; i < 5; i++) sail.Add(Box(.1f + .12f * (4 - i), .03f, .012f, .003f).Move(-.02f, .42f + i * .13f, -.105f).Paint(ink));
        return isMap ? sail.Add(Tube(.014f, .014f, 6, 1, P(-.2f, .4f, -.1f), P(-.02f, .56f, -.1f),
            P(-.08f, .74f, -.1f), P(.05f, .9f, -.1f)).Paint("#c4604c"), Ball(.035f, 10).Move(.05f, .92f, -.1f).Paint("#c4604c")) : sail;
    }

    // ---------------------------------------------------------------- 209: the roof leaks

    /// <summary>
    /// An old house. It drips onto "1" to "3", and later onto whoever leans out of its "door"; "4" to "7" hold up its gutter, "8" and "9" are
    /// its sills, and there is a "hook". It stands on the ground.
    /// </summary>
    static Toy LeakyHouse()
    {
        var house = Box(4.5f, 3.7f, .7f, .05f).Move(0, 1.85f, -.45f).Paint(Plaster, roughness: .8f)
            .Add(Cut([new(-2.6f, 0), new(2.6f, 0), new(1.7f, 1.2f), new(-1.7f, 1.2f)], .9f, .05f, .08f).Move(0, 3.7f, -.5f)
            .Paint(Roof, roughness: .8f),
            Box(4.6f, .22f, .8f, .03f).Move(0, .1f, -.42f).Paint("#a99f92"),
            Box(.42f, .8f, .4f, .04f).Move(1.1f, 5, -.5f).Paint("#a58d80"), Box(.52f, .1f, .5f, .03f).Move(1.1f, 5.4f, -.5f).Paint(Dark));
        // Odd rows are shifted by .19, half a tile, as on a real roof. The limit falls by .18 a
        // row to follow the slanting ends: 13 tiles fit in the lowest row and 9 in the highest. A
        // remainder of a negative number is fine for the colour, as it is only compared with 0.
        for (int row = 0; row < 5; row++)
            for (int i = -6; i <= 6; i++)
                if (Abs(i * .38f) < 2.35f - row * .18f) house.Add(Detail.Far(.3f, () => Egg(.21f, .15f, .05f, 12))
                    .Move(i * .38f + row % 2 * .19f, 3.86f + row * .23f, -.03f).Paint((i * 7 + row * 3) % 5 == 0 ? "#7a6672" : "#97818c"));
        // the holes
        foreach (float x in new[] { -1.75f, -1.02f, .0f, 1.62f }) house.Add(Cut([new(-.15f, .02f), new(-.07f, .13f), new(.03f, .07f),
            new(.12f, .12f), new(.16f, -.03f), new(.05f, -.12f), new(-.08f, -.08f)], .04f, .01f).Move(x, 4.06f, .04f).Paint("#2f2b38"));
        house.Add(Box(1.06f, 1.9f, .12f, .05f).Move(0, .95f, -.08f).Wood(Walnut),
            Box(.84f, 1.74f, .1f, .03f).Move(0, .9f, -.04f).Paint("#3a3340"), Box(1.4f, .1f, .6f, .03f).Move(0, 2, .16f).Paint(Shade),
            Box(1.2f, .12f, .5f, .03f).Move(0, .06f, .12f).Paint("#a99f92"));
        // The fringe hangs from the front edge of the awning, which is .16 + .3 = .46 from the
        // wall's origin. Its height and depth follow from that box.
        for (int i = -3; i <= 3; i++) house.Add(Cut([new(-.1f, 0), new(.1f, 0), new(.08f, -.16f),
            new(0, -.2f), new(-.08f, -.16f)], .03f, .008f).Move(i * .2f, 1.97f, .46f).Felt(i % 2 == 0 ? Cream : Pale));
        foreach (int x in new[] { -1, 1 })
            house.Add(Box(1.02f, 1, .1f, .05f).Move(x * 1.12f, 2.98f, -.08f).Paint(Cream),
                Box(.86f, .84f, .08f, .04f).Move(x * 1.12f, 2.98f, -.04f).Paint("#f3dfae"),
                Box(1.2f, .09f, .34f, .03f).Move(x * 1.12f, 2.44f, .06f).Wood(Plank));
        var toy = new Toy().Part("house", "", P(0, 0, 0), house);
        toy.Part("gutter", "house", P(0, 3.68f, .24f), Tube(.1f, .1f, 12, .5f, P(-2.62f, .06f, 0), P(-1.3f, -.04f, 0), P(0, .03f, 0),
            P(1.3f, -.05f, 0), P(2.62f, .07f, 0)).Metal("#8fa3ad"));
        // stools for what catches the water
        float[] wet = [-1.75f, -1.02f, 1.62f];
        // The three places repeat the x of holes in the roof, and a drip shares x and depth with
        // the top of its stool, so it falls straight down onto what stands there. A place moved
        // here needs its hole moved too.
        foreach (var (i, x) in wet.Index())
        {
            // The middle stool is lower, .62 against .95, so the vessels do not stand in one line.
            // The seat, the legs and the numbered point are measured from this height.
            float top = i == 1 ? .62f : .95f;
            toy.On("house", Lid(.27f, .07f, 24).Move(x, top - .07f, .46f).Wood(Plank),
                Limb(P(x + .14f, top - .06f, .5f), P(x + .2f, 0, .56f), .03f, .03f, 8).Wood(Oak),
                Limb(P(x - .14f, top - .06f, .5f), P(x - .2f, 0, .56f), .03f, .03f, 8).Wood(Oak),
                Lid(.42f, .02f, 26).Size(1, 1, .5f).Move(x, .01f, .7f).Gloss(OneDrop.Water, .1f));
            toy.On("house", Potsherds(i).Size(1.35f).Move(x + .05f, .02f, .9f));
            toy.Part($"{i + 1}", "house", P(x, top, .46f)).Part($"drip{i + 1}", "house", P(x, 3.5f, .46f), Drip());
        }
        // These points hang on the gutter and not on the house, so whoever holds it up moves with
        // it. They are 1.4 apart, from -2.1 to 2.1.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 4}", "gutter", P(-2.1f + i * 1.4f, .06f, .08f));
        toy.Part("8", "house", P(-1.4f, 2.49f, .14f)).Part("9", "house", P(1.4f, 2.49f, .14f)).Part("door", "house", P(0, .12f, .14f))
            .Part("hook", "house", P(2.02f, 2.2f, .0f), Ball(.05f, 12).Metal(Brass))
            .Part("drip4", "house", P(.1f, 3.5f, .5f), Drip());
        // The pan reaches .7 to the left of its part, which brings it to about x .02, over the
        // door. There it is between "drip4", at 3.5, and whoever leans out below. Moving the part
        // takes the arm, the hand and the pan along.
        return toy.Part("pan", "house", P(.72f, 2.2f, .42f), Tube(.09f, .08f, 12, 1, P(.1f, 0, -.3f), P(.04f, .02f, .1f)).Felt("#7796b8"),
            Ball(.1f, 14).Move(.02f, .03f, .16f).Paint("#e8bf98"),
            Limb(P(0, .04f, .2f), P(-.34f, .06f, .24f), .028f, .028f, 8).Wood(Walnut),
            Lathe(28, .015f, (0, 0), (.34f, 0), (.42f, .14f), (.38f, .14f), (0, .03f)).Move(-.7f, .02f, .24f)
            .Metal(Steel)).Part("drop", "gutter", P(-2.45f, .12f, 0), OneDrop.Drop().Size(.9f));

        static Solid Drip() => Lathe(16, .01f, (0, -.1f), (.07f, -.07f), (.095f, 0), (.05f, .11f), (.01f, .24f), (0, .24f))
            .Gloss("#2f95da", .1f);
    }

    /// <summary>What was under the drip before: a foot with a torn rim, and pieces around it.</summary>
    static Solid Potsherds(int kind)
    {
        string colour = kind == 1 ? "#cc3a2b" : kind == 2 ? "#2f6fb0" : "#1f9e9a";
        // The rim is torn by a wave with five teeth, between .08 and .22, which lies below the
        // full height of .24 all the way round. The cut comes before the turn, while y still runs
        // along the axis of the vase.
        var heap = Lathe(28, .008f, (0, 0), (.1f, 0), (.17f, .13f), (.2f, .24f), (.17f, .24f), (.14f, .13f), (0, .04f))
            .Keep(static p => p.Y < .15f + .07f * Sin(5 * Atan2(p.Z, p.X))).Turn(0, 20, 34).Move(-.05f, .09f, .1f).Paint(colour);
        for (int i = 0; i < 7; i++)
        {
            // The kind shifts the starting angle, so the three heaps do not look alike.
            float a = i * 2.4f + kind;
            // The distance changes between .2, .29 and .38 from side to side but stays .14 in
            // depth, so the heap is flat and keeps close to the wall. The first of every three
            // pieces is cream, like the inside of a pot.
            heap.Add(Cut([new(-.1f, -.05f), new(.09f, -.07f), new(.03f, .1f)], .028f, .008f).Turn(i * 70, -64 + i % 3 * 24, i * 50)
                .Move((.2f + i % 3 * .09f) * Sin(a), .05f, .14f * Cos(a)).Paint(i % 3 == 0 ? Cream : colour));
        }
        return heap;
    }

    /// <summary>An arm of the house, which pushes a vase under the drip from the left. It is placed where the vase stands.</summary>
    static Toy HelpingArm() => Tube(.085f, .065f, 14, .6f, P(-.62f, .42f, -.5f), P(-.72f, .4f, -.08f), P(-.56f, .3f, .06f), P(-.36f, .26f, .06f))
        .Paint(Plaster, roughness: .8f).Add(Lathe(20, .01f, (0, 0), (.095f, 0), (.1f, .09f), (0, .09f)).Turn(0, 0, -90).Move(-.4f, .27f, .06f)
        .Felt("#7796b8"), Egg(.075f, .1f, .09f, 18).Move(-.25f, .25f, .06f).Felt(Snow), Egg(.09f, .035f, .035f, 12).Move(-.17f, .3f, .14f).Felt(Snow),
        Egg(.09f, .035f, .035f, 12).Move(-.17f, .22f, .15f).Felt(Snow), Egg(.035f, .075f, .035f, 12).Turn(0, 0, -20).Move(-.2f, .37f, .08f).Felt(Snow));

    // ---------------------------------------------------------------- 210: up again

    const float Floor = .72f;

    /// <summary>Half as wide as the gutter: they get shorter towards the cloud.</summary>
    static float Half(int i) => 2.3f - .27f * i;

    /// <summary>Where the posts stand at a height.</summary>
    static float Post(float y) => 2.62f - .375f * y;

    /// <summary>The ends of a pipe: each one leads up to where the next begins.</summary>
    static (Vector3 Low, Vector3 High) Pipe(int i)
    {
        // Even gutters climb to the right and odd ones to the left. Gutter 0 goes from (-2.3, -.1)
        // to (2.3, .1) and gutter 1 from (2.03, .62) to (-2.03, .82), so a high end has the next
        // low end above it on the same side.
        int way = i % 2 == 0 ? 1 : -1;
        return (P(-way * Half(i), i * Floor - .1f, 0), P(way * Half(i), i * Floor + .1f, 0));
    }

    /// <summary>One of them, on its shelf. Water shines in it, and bubbles; or it is empty.</summary>
    static Solid Gutter(int i, bool isWet)
    {
        var (low, high) = Pipe(i);
        var gutter = Tube(.12f, .12f, 14, .5f, low, high).Gloss(isWet ? "#3fa6e6" : "#a9a49b", .06f)
            .Add(Tube(.15f, .15f, 12, .3f, low + P(0, -.08f, -.05f), high + P(0, -.08f, -.05f)).Wood(Plank));
        // The bands go from .04 to .96 of the length, as far from one end as from the other. The
        // bubbles are placed along the same line, so they follow the slope.
        for (int k = 0; k < 6; k++)
        {
            gutter.Add(Band(.115f, .15f, -.04f, .04f).Turn(0, 0, 90).Move(Vector3.Lerp(low, high, .04f + k * .184f)).Metal(Brass));
            if (isWet) gutter.Add(Detail.Far(.4f, () => Ball(.034f, 8)).Move(Vector3.Lerp(low, high, .12f + k * .15f) + P(0, .03f, .1f))
                .Paint(OneDrop.Foam), Detail.Far(.4f, () => Ball(.022f, 8)).Move(Vector3.Lerp(low, high, .16f + k * .15f)
                + P(0, -.01f, .115f)).Paint(OneDrop.Foam));
        }
        return gutter;
    }

    /// <summary>
    /// The height of a post goes through Post at both ends, and as Post is a straight line, the
    /// wood passes through the places it gives for the beams between. The legs end at -3, below the
    /// lowest gutter.
    /// </summary>
    static Solid Frame(float top) => Limb(P(Post(top), top, -.2f), P(Post(-3), -3, -.2f), .07f, .09f, 10).Mirror().Wood(Oak)
        .Add(Ball(.11f, 14).Move(Post(top), top + .06f, -.2f).Mirror().Metal(Brass));

    /// <summary>
    /// A gutter gets .27 shorter with a floor of .72, and Post narrows by .375 * .72 = .27 as well.
    /// So the gap between gutter and post stays .32 on every floor. Half, Floor and Post can only
    /// be changed together.
    /// </summary>
    static Solid Beam(int i) => Limb(P(-Post(i * Floor), i * Floor, -.2f), P(Post(i * Floor), i * Floor, -.2f), .04f, .04f, 8).Wood(Oak);

    /// <summary>The same gutters while they are being put up, without any water, for far back. They are placed by the lowest one.</summary>
    static Toy Gutters(int count)
    {
        // The posts end one floor above the highest gutter, which is at (count - 1) * Floor.
        var site = Frame(count * Floor);
        for (int i = 0; i < count; i++) site.Add(Gutter(i, false), Beam(i));
        if (count > 1) site.Add(PumpWheel().Move(2.2f, -.8f, .1f));
        return site;
    }

    static Solid PumpWheel()
    {
        var wheel = Ringlet(.5f, .07f, 36, 8).Paint("#7796b8").Add(Ringlet(.5f, .06f, 34, 8).Move(0, 0, -.4f).Wood(Plank),
            Disc(.13f, .6f, .03f, 20).Move(0, 0, -.18f).Metal(Brass));
        // A paddle is moved out to the rim first and turned afterwards, which carries it round the
        // hub in steps of 45 degrees. The other way round, the eight would lie in one place. The
        // hub is at the origin, so the part can spin about it.
        for (int i = 0; i < 8; i++) wheel.Add(Box(.16f, .05f, .46f, .012f).Move(.5f, 0, -.2f).Turn(0, 0, i * 45).Wood(Oak),
            Limb(P(0, 0, 0), P(.48f, 0, 0), .03f, .03f, 6).Turn(0, 0, i * 45).Paint(i % 2 == 0 ? Cream : "#7796b8"));
        return wheel;
    }

    /// <summary>
    /// Five gutters in which water climbs to a thirsty cloud. Two wheels pump, below "left" and "right". It is placed by the lowest gutter, and the others are 3.6 apart.
    /// </summary>
    static Toy ClimbingRiver()
    {
        var works = Frame(4 * Floor + .3f);
        for (int i = 0; i < 5; i++)
        {
            works.Add(Gutter(i, true), Beam(i));
            // Nothing lies above the last gutter, so it gets no bend.
            if (i == 4) continue;
            var (from, to) = (Pipe(i).High, Pipe(i + 1).Low);
            float side = Sign(from.X);
            // The bend swings out past the end of the lower gutter and back to the start of the
            // next. For i = 0 it goes from (2.3, .1) by way of (2.44, .36) to (2.03, .62), and the
            // brass band sits at that middle point. The side is 1 or -1, since no gutter here has
            // its end at x 0.
            works.Add(Tube(.1f, .1f, 12, .5f, from, from + P(side * .12f, .03f, .02f),
                P(side * (Half(i) + .14f), (from.Y + to.Y) / 2, .04f), to + P(side * .2f, -.04f, .02f), to).Gloss("#3fa6e6", .06f),
                Band(.095f, .14f, -.05f, .05f).Move(side * (Half(i) + .14f), (from.Y + to.Y) / 2, .04f).Metal(Brass));
        }
        var toy = new Toy().Part("works", "", P(0, 0, 0), works);
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            // The point "left" or "right" is .56 above the hub, at the top of the rim, where
            // somebody can tread the wheel.
            toy.Part("wheel" + side, "works", P(x * 1.95f, -.86f, .5f), PumpWheel())
                .Part(x < 0 ? "left" : "right", "works", P(x * 1.95f, -.3f, .42f));
            // The last point of the pipe is taken from the lowest gutter itself, at .12 or .88 of
            // its length, so the pipe meets it in spite of the slope. The post runs down to -6 and
            // does not turn, as it belongs to the works and not to the wheel.
            toy.On("works", Tube(.08f, .08f, 12, .5f, P(x * 1.95f, -.86f, .06f),
                P(x * 1.7f, -1, .06f), P(x * 1.5f, -1.04f, .06f)).Metal("#b98f62"), Limb(P(x * 1.95f, -.86f, .2f), P(x * 1.95f, -6, .2f), .08f,
                .1f, 10).Wood(Oak),
                Tube(.07f, .07f, 12, .5f, P(x * 1.5f, -1.04f, .06f), P(x * 1.5f, -.5f, .06f), Vector3.Lerp(Pipe(0).Low, Pipe(0).High, x < 0
                ? .12f : .88f)).Metal("#b98f62"));
        }
        // the hooks on which they will hang
        for (int x = -1; x <= 1; x++)
            for (int i = 0; i < 5; i++)
            {
                // The hooks move closer together as the gutters get shorter. The last term of the
                // height is the slope of the pipe at that x, so a hook is .16 below the middle of
                // its gutter: at i = 0 that is -.109 on the right and -.211 on the left.
                float side = x * (1.18f - .115f * i), way = i % 2 == 0 ? 1 : -1;
                toy.On("works", Hook().Move(side, i * Floor - .16f + way * .1f * side / Half(i), .3f));
            }
        var bow = new Solid();
        string[] colours = ["#d8705c", "#e8a552", "#ecd06c", "#7fb283", "#6aa6cf", "#8d78ac"];
        // Half an ellipse in steps of 5 degrees. The colours are .13 apart and the tubes .15
        // thick, so they overlap a little and leave no gaps.
        for (int i = 0; i < 6; i++) bow.Add(Tube(.075f, .075f, 8, 0, [.. Enumerable.Range(0, 37)
            .Select(k => P((2.8f - i * .13f) * Cos(k * PI / 36), (3.35f - i * .13f) * Sin(k * PI / 36), 0))]).Paint(colours[i]));
        toy.Part("bow", "works", P(0, .7f, -.7f), bow);
        var cloud = Egg(.72f, .42f, .4f, 30).Felt(Snow).Add(Egg(.4f, .3f, .32f, 22).Move(.58f, -.06f, 0).Mirror().Felt("#dbe6f2"),
            Egg(.42f, .36f, .34f, 22).Move(-.22f, .28f, -.04f).Felt(Snow), Egg(.34f, .3f, .3f, 20).Move(.3f, .24f, -.04f).Felt(Snow),
            Eyes(.2f, .12f).Move(0, .1f, .375f), Egg(.09f, .06f, .04f, 14).Move(.42f, -.06f, .33f).Mirror().Paint(Cheek),
            Egg(.1f, .07f, .04f, 16).Move(0, -.14f, .39f).Paint("#6d3440"));
        // The straw starts at the mouth and ends .46 lower, at 3.48 - .14 - .46 = 2.88. That is 4
        // * Floor, the height of the top gutter, so moving the cloud up or down calls for another
        // length.
        toy.Part("cloud", "works", P(.2f, 4 * Floor + .6f, .2f), cloud)
            .Part("straw", "cloud", P(0, -.14f, .42f), Tube(.035f, .035f, 10, 1, P(0, 0, 0),
            P(.16f, -.06f, .05f), P(.34f, -.46f, -.2f)).Gloss("#c4705c", .3f));
        // The drop begins at the low end of the lowest gutter, where the way up starts.
        return toy.Part("drop", "works", Pipe(0).Low, OneDrop.Drop().Size(.85f));
    }

    static Solid Hook() => Tube(.028f, .022f, 8, 1, P(0, .06f, 0), P(0, -.14f, 0), P(.05f, -.23f, 0), P(.13f, -.2f, 0), P(.14f, -.11f, 0))
        .Metal("#f0c04a");

    /// <summary>The tap out of which all of it came, large enough to sit on. It stands on the ground.</summary>
    static Toy BigTap() => Lathe(28, .03f, (0, 0), (.34f, 0), (.36f, .08f), (.2f, .16f), (.17f, .9f), (0, .9f)).Metal(Brass)
        .Add(Tube(.17f, .15f, 16, .5f, P(0, .78f, 0), P(.36f, .82f, .06f), P(.62f, .74f, .1f), P(.68f, .42f, .12f)).Metal(Brass),
        Band(.14f, .2f, .38f, .46f).Move(.68f, 0, .12f).Metal("#b98f62"),
        Limb(P(0, .9f, 0), P(0, 1.06f, 0), .07f, .07f, 12).Metal("#b98f62"), Lid(.42f, .09f, 32).Move(0, 1.06f, 0).Gloss("#7796b8", .25f),
        Eyes(.08f, .055f).Move(0, .6f, .165f),
        Lathe(18, .01f, (0, 0), (.05f, .005f), (.07f, .06f), (.01f, .2f), (0, .2f)).Move(.68f, .12f, .12f).Gloss("#2f95da", .1f));
}

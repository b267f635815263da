/*
 * Assembles a street scene that climbs away from the player, along with the tyres, car and pump
 * that are also models of their own. Make opens a Site on the Ground function here and hands it to
 * Road, Marks, Landmarks and Stages, which add to its one Solid. What goes through Put is raised
 * to the ground and thinned by distance; what is added to the Solid directly needs final
 * coordinates. Flat things on the road must also be tilted by the Site's Slope. Separate objects
 * are modelled around x = 0 with their front towards +Z and are turned when placed.
 */
namespace Models;

/// <summary>Five in the afternoon: gold along the street, lilac at its end, where the Tin Garage stands.</summary>
static class Street
{
    public static IEnumerable<Model> All =>
    [
        new("street", Kind.Scenery, Make) { Look = Look.Garage },
        new("tyres", Kind.Thing, () => Tyres(3)),
        new("car", Kind.Thing, () => Car("#4f8f96")),
        new("pump", Kind.Thing, () => Pump(Teal)),
    ];

    const string Rubber = "#343a4c", Sand = "#e8c48a", Sea = "#5f8f95";

    /// <summary>
    /// Level up to z = -6, then a smooth climb to 2.3 at z = -32; halfway, at z = -19, it is 1.15.
    /// As x plays no part, the road is level from side to side and can be sampled at x = 0.
    /// </summary>
    static float Ground(float x, float z) => Site.Rise(z, 6, 26) * 2.3f;

    public static Toy Make()
    {
        var f = new Site(Ground);
        Road(f);
        Marks(f);
        Landmarks(f);
        Stages(f);
        f.Counter("#8a6650", Sea, "#e9d8bd");
        // Added directly, so it keeps full detail and its absolute height, just above the
        // counter's top face at 1.335.
        f.Solid.Add(Wrench(.42f, Tin).Turn(0, -90).Turn(60).Move(.62f, 1.35f, -2.05f));
        return f.Solid;
    }

    static void Road(Site f)
    {
        float[] xs = [-26, -16, -11, -8, -6, -4, -2.4f, 0, 2.4f, 4, 6, 8, 11, 16, 26];
        // Rows are 1.4 apart down to z = -34.2, past the end of the climb, and sparse beyond,
        // where the ground is flat. Grid counts cells, hence Length - 1.
        float[] zs = [4, 0, .. Enumerable.Range(0, 24).Select(i => -2f - i * 1.4f), -42, -50, -62, -80];
        // Ground lies .02 below the computed height and the roadway .012 above it. Their rows fall
        // at different z, so the two meshes cut the curve differently, by up to about .005; the
        // gap of .032 keeps the ground from showing through.
        f.Solid.Add(Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(0, zs[j]) - .02f, zs[j]), new(xs[i], zs[j]))).Smooth()
            .Felt("#a48f84"),
            Grid(4, 24, (i, j) => (P(-2.15f + i * 1.075f, Ground(0, 2 - j * 1.4f) + .012f, 2 - j * 1.4f), new(i * 1.075f, j * 1.4f)))
                .Smooth().Felt("#5c6378", .4f));
        // Put sets only the height, so the dash is tilted as well: at z = -19 the slope is about
        // 7.5 degrees, and a level dash of length 1 would miss the road by .066 at its ends. The
        // lambda reads i, which the loop shares between turns, so it has to run before the next
        // one.
        for (int i = 0; i < 12; i++) f.Put(0, -4.5f - i * 2.1f,
            () => Box(.14f, .02f, 1, .008f).Turn(0, f.Slope(-4.5f - i * 2.1f)).Felt("#e9d8bd"), up: .014f);
        for (int i = 0; i < 24; i++)
        {
            float z = -2.5f - i * 1.2f;
            // Stones of 1.17 at steps of 1.2 leave a joint of .03. At x = 2.25 they cover 2.14 to
            // 2.36 and so hide the roadway's edge at 2.15.
            foreach (int s in new[] { -1, 1 })
                f.Put(s * 2.25f, z, () => Box(.22f, .16f, 1.17f, .04f).Turn(0, f.Slope(z)).Paint(i % 2 == 0 ? "#d8cbbd" : "#c9a79a"),
                    up: .03f);
        }
    }

    static void Landmarks(Site f)
    {
        f.Put(0, -30, TinGarage);
        f.Put(-5.2f, -37, () => WaterTower("#b98a86"), size: 1.15f);
        Solid Badge(string colour) => Star(.22f, .06f).Paint(colour);
        // Shops on the left get a positive yaw and those on the right a negative one, which turns
        // their fronts towards the road; the angle falls from 30 to 18 with distance. The emblem
        // is passed unplaced, since Shop moves it onto the sign.
        f.Put(-4.15f, -12.4f, () => Town.Shop("#7d6f9a", "#b0606e", Cream, Sand, Badge("#a35a6d")), 30);
        f.Put(-4.7f, -18, () => Town.Shop("#c98457", Sea, Cream, Cream, Fittings.Gear(.24f, Sea)), 24);
        f.Put(-5.1f, -23.6f, () => Town.Shop("#7f9aa8", "#a35a6d", Cream, Sand, Badge(Navy)), 18);
        f.Put(4.25f, -13.6f, () => Town.Shop(Sea, "#c9785a", Cream, Cream, Wrench(.45f, Steel).Turn(0, 0, 40).Move(0, -.04f, 0)), -30);
        f.Put(4.8f, -19.4f, () => Town.Shop("#9d7a86", "#6d6a95", Cream, Sand, Badge("#6d6a95")), -24);
        f.Put(5.2f, -25, () => Town.Shop("#9a86a5", Sea, Cream, Cream, Fittings.Gear(.24f, Coral)), -18);
        foreach (var (x, z) in new[] { (-2.55f, -9.2f), (2.6f, -15f), (-2.6f, -20.5f), (2.6f, -25f) }) f.Put(x, z,
            () => Town.StreetLamp(2.9f, "#454a6b"));
        f.Put(2.62f, -11.4f, () => Pump(Sea).Add(Pump("#c98a6a").Move(.62f, 0, -.2f)), -16, .1f);
        // The strings hang between absolute points, so a change of Ground does not lift them. The
        // farther one is thinned by hand, because only Put and At choose a level from the
        // distance.
        f.Solid.Add(Fair.Lights(P(-3.1f, 4.6f, -13), P(2.6f, 4.4f, -15), 12, .35f),
            Detail.Far(.6f, () => Fair.Lights(P(-2.6f, 5.2f, -20.5f), P(2.6f, 4.9f, -18), 12, .3f)));
        f.At(0, 1, -52, () => Garden.Hill(90, 7.5f, "#8d7a9c", 4));
        f.At(0, 1, -66, () => Garden.Hill(90, 11, "#a88ba6", 8));
    }

    /// <summary>The road stays free: what stands here keeps to the kerbs.</summary>
    static void Stages(Site f)
    {
        f.Put(-2.5f, -11.2f, () => Tyres(4));
        f.Put(-2.2f, -11.7f, () => Tyres(2), 40);
        // The car's lamps are at +Z, so a yaw near 0 shows the player its front and one near 180
        // its back.
        f.Put(-1.72f, -19.2f, () => Car("#8fa9ad"), 4);
        f.Put(1.72f, -22.6f, () => Car("#d3b791"), 178);
        f.Put(1.74f, -17.4f, () => Car("#a99ab3"), 177);
        string[] coats = ["#8a86ad", "#d8b59a", "#7f9f9f", "#c99f9f"];
        f.Put(-3.05f, -15.2f, () => Life.Onlookers(3, 1, coats), 24, .1f);
        f.Put(3.1f, -17.4f, () => Life.Onlookers(4, 2, coats), -24, .1f);
        f.Put(-2.95f, -26.6f, () => Life.Onlookers(4, 3, coats), 10, .1f);
        f.Solid.Add(Fair.Bunting(P(-2.7f, 4.5f, -17.6f), P(2.9f, 4.3f, -19), 15, .4f, "#efe0c6", "#7fa3a5", "#efe0c6", "#c99a83"));
    }

    /// <summary>What children and plumbers leave on a road.</summary>
    static void Marks(Site f)
    {
        // The centre lies at .016 and the slab is .012 thick, so it spans .010 to .022: its base
        // sinks just under the roadway at .012 and no gap shows.
        void Chalk(float x, float z, float width, float depth) =>
            f.Put(x, z, () => Box(width, .012f, depth, .004f).Turn(0, f.Slope(z)).Felt("#c9c3cf"), up: .016f);
        void Square(float x, float z)
        {
            foreach (float side in new[] { -.24f, .24f })
            {
                Chalk(x + side, z, .03f, .5f);
                Chalk(x, z + side, .5f, .03f);
            }
        }
        // Six rows for hopping, .5 apart from z = -7; rows 2 and 4 hold two squares, centred like
        // the single ones on x = -1.15. The sides of a square are .24 from its middle, so the
        // lines of neighbours overlap into one.
        for (int i = 0; i < 6; i++)
        {
            float z = -7 - i * .5f;
            if (i is 2 or 4)
            {
                Square(-1.4f, z);
                Square(-.9f, z);
            }
            else Square(-1.15f, z);
        }
        foreach (var (x, z) in new[] { (1.05f, -8.2f), (-.9f, -16.4f) })
            f.Put(x, z, () => Lid(.24f, .03f).Turn(0, f.Slope(z)).Metal("#6d7084", .6f), up: .03f);
        for (int i = 0; i < 8; i++)
            f.Put(-1.75f + i * .5f, -25.4f, () => Box(.28f, .014f, 1.1f, .004f).Turn(0, f.Slope(-25.4f)).Felt("#d8cdbf"), up: .016f);
    }

    static Solid TinGarage()
    {
        var s = Box(6.5f, 3.3f, 2).Move(0, 1.65f, -.1f).Paint("#4d6c7d");
        // Ribs .36 wide at steps of .365 run from -3.28 to about 3.29, just enough to cover the
        // wall of 6.5; a wider wall needs more of them.
        for (int i = 0; i < 18; i++) s.Add(Box(.36f, 3.3f, .3f, .07f).Move(-3.1f + i * .365f, 1.65f, 1.05f)
            .Paint(i % 2 == 0 ? "#577687" : "#4d6c7d", roughness: .5f));
        Vector2[] sign = [new(-3.4f, 0), new(3.4f, 0), new(3.2f, .5f), new(1.3f, 1), new(.9f, 1.7f), new(-.9f, 1.7f), new(-1.3f, 1),
            new(-3.2f, .5f)];
        return s.Add(
            Warehouse.Shutter(2.9f, 2.5f, .12f, "#6f97a3").Move(0, 0, 1.22f),
            Box(2.9f, 2.5f, .05f).Move(0, 1.25f, 1.215f).Glow("#ffbe63"),
            Box(.2f, 2.7f, .2f, .04f).Move(1.55f, 1.35f, 1.25f).Paint(Sand).Mirror(),
            Cut(sign, .25f, .06f, .12f).Move(0, 3.25f, 1.1f).Felt("#46606f"),
            Fittings.Gear(.72f, "#d8c09a").Move(0, 4.15f, 1.3f),
            Wrench(.75f, Tin).Turn(0, 0, -52).Move(2, 3.75f, 1.3f).Mirror(),
            Box(.9f, .9f, .08f, .03f).Move(2.4f, 1.6f, 1.22f).Glow("#ffd98c").Mirror());
    }

    public static Solid Tyres(int count)
    {
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            // A tyre is about .171 high but the step is .165, so each rests slightly pressed into
            // the one below. Odd ones are shifted by .03, which makes the stack look piled by
            // hand.
            s.Add(Ringlet(.23f, .095f, 20, 8).Turn(0, 90).Size(1, .9f, 1).Move(i % 2 * .03f, .09f + i * .165f, 0).Gloss(Rubber, .6f),
                Band(.10f, .15f, .05f + i * .165f, .12f + i * .165f).Metal(Tin));
        }
        return s;
    }

    /// <summary>
    /// The coloured disc in the lamp is .14 thick against .12 for the glowing one, so it stands out
    /// by .01 on both faces.
    /// </summary>
    public static Solid Pump(string colour) => Box(.42f, .1f, .36f, .03f).Move(0, .05f, 0).Paint(Cream).Add(
        Box(.36f, 1.15f, .28f, .07f).Move(0, .65f, 0).Paint(colour),
        Disc(.12f, .05f, .012f, 18).Move(0, .98f, .135f).Paint(Cream),
        Box(.012f, .09f, .02f, .004f).Turn(0, 0, -40).Move(.02f, 1, .165f).Paint(Red),
        Box(.26f, .3f, .03f, .02f).Move(0, .6f, .135f).Paint(Cream),
        Star(.1f, .03f).Move(0, .6f, .155f).Paint(colour),
        Lathe(18, .02f, (0, 1.22f), (.06f, 1.22f), (.06f, 1.3f), (0, 1.3f)).Metal(Tin),
        Disc(.17f, .12f, .05f, 20).Move(0, 1.44f, 0).Glow("#ffe0a0"),
        Disc(.10f, .14f, .03f, 16).Move(0, 1.44f, 0).Paint(colour),
        Tube(.022f, .022f, 6, 1, P(.18f, .95f, .05f), P(.33f, .8f, .08f), P(.34f, .45f, .1f), P(.24f, .3f, .1f), P(.2f, .55f, .1f))
            .Gloss(Ink));

    /// <summary>A bathtub of a car, with a flat roof that carries targets.</summary>
    public static Solid Car(string colour)
    {
        var s = Loft(3, (-.72f, .33f, .28f, .15f, .7f), (-.45f, .36f, .33f, .19f, .6f), (.2f, .36f, .34f, .2f, .6f),
            (.62f, .34f, .31f, .17f, .7f)).Gloss(colour, .14f).Tinted();
        s.Add(
            Box(.50f, .26f, .66f, .08f).Move(0, .62f, -.10f).Gloss("#33566f", .08f),
            Box(.56f, .08f, .74f, .035f).Move(0, .78f, -.10f).Paint(Cream),
            Box(.05f, .24f, .05f, .015f).Move(.245f, .62f, -.10f).Paint(Cream).Mirror(),
            Box(.70f, .07f, 1.2f, .03f).Move(0, .235f, 0).Paint(Cream),
            Box(.56f, .07f, .07f, .025f).Move(0, .24f, .68f).Metal(Tin, .2f),
            Ball(.075f, 10).Size(1, 1, .5f).Move(.19f, .38f, .655f).Glow("#ffe0a0").Mirror(),
            Box(.2f, .08f, .04f, .02f).Move(0, .36f, .67f).Metal(Tin));
        foreach (float z in new[] { -.42f, .42f })
        {
            // Wheels have radius .165 and their centre at .165, so they touch y = 0, the height at
            // which Put sets the car on the ground. Parts at x > 0 are modelled once and mirrored.
            s.Add(Ball(.21f, 14).Size(.42f, 1, 1.12f).Move(.28f, .25f, z).Gloss(colour, .14f).Tinted().Mirror(),
                Disc(.165f, .1f, .03f, 16).Gloss(Rubber, .5f).Add(Disc(.085f, .12f, .02f, 12).Paint(Cream)).Turn(90).Move(.33f, .165f, z)
                    .Mirror());
        }
        return s;
    }

    static Solid Wrench(float size, string colour)
    {
        // Right half of the outline, from the handle's foot up to the jaw. The left half is the
        // same points with x negated and in reverse order, so the outline runs round once; without
        // Reverse it would cross itself. The last point, at .48, forms the floor of the notch.
        Vector2[] right = [new(.08f, -.5f), new(.08f, .25f), new(.24f, .4f), new(.2f, .66f), new(.08f, .7f), new(.08f, .48f)];
        return Cut([.. right, .. right.Reverse().Select(p => new Vector2(-p.X, p.Y))], .1f, .03f, .03f).Size(size).Metal(colour, .25f);
    }

    /// <summary>
    /// One leg is modelled and repeated at quarter turns. Its top, at y = 3.5, ends inside the
    /// tank, whose underside is at 3.4, so no joint shows.
    /// </summary>
    static Solid WaterTower(string colour) => Lathe(24, .08f, (0, 3.4f), (1.2f, 3.4f), (1.25f, 5.2f), (0, 5.2f)).Paint(colour).Add(
        Lathe(24, .05f, (0, 5.2f), (1.4f, 5.2f), (.1f, 6.2f), (0, 6.3f)).Felt(Coral),
        Band(1.1f, 1.29f, 4.1f, 4.5f).Paint(Cream),
        Limb(P(.8f, 3.5f, .8f), P(1.15f, 0, 1.15f), .09f, .09f, 8).Paint(Steel).Repeat(4, (s, i) => s.Turn(i * 90)));
}

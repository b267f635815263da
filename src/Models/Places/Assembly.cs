/*
 * Builds the hall as one solid. Make opens a Site, lets Hall, Window and Lines put their parts
 * into it, adds the counter with a small metal piece, and hands back what the site has gathered.
 * The hall runs away from the viewer along negative z, with x = 0 in the middle of the aisle and
 * the floor at y = 0. Pane, Girder and Bench each return a part built round its own origin, which
 * the caller then places.
 */
namespace Models;

/// <summary>The assembly hall after the last shift: the low sun still looks through its great window, and the lamps are on.</summary>
static class Assembly
{
    public static IEnumerable<Model> All =>
    [
        new("assembly", Kind.Scenery, Make) { Look = Look.Assembly },
    ];

    /// <summary>
    /// Half is the way from the middle to a wall, High the height where the roof begins, Bay the
    /// depth of one piece of wall.
    /// </summary>
    public const float Half = 4.6f, High = 5.4f, Bay = 3.1f;
    const int Bays = 9;
    public const string Steel = "#5c7680", Wall = "#a3a596", Moss = "#6f8f83";

    public static Toy Make()
    {
        var f = new Site();
        Hall(f);
        Window(f);
        Lines(f);
        f.Counter("#7d6553", "#54757a", "#cfc6ad");
        // Its place is fixed by numbers and not measured from the counter, so it must be moved by
        // hand if the counter changes.
        f.Solid.Add(Lathe(10, .004f, (0, 0), (.03f, 0), (.03f, .05f), (0, .05f)).Metal(Brass)
            .Add(Limb(P(0, .05f, 0), P(0, .1f, 0), .008f, .008f, 6).Metal(Tin),
            Ringlet(.035f, .009f, 16, 6).Size(1.5f, 1, 1).Move(0, .125f, 0).Metal(Brass)).Turn(30).Move(-.52f, 1.335f, -2.24f));
        return f.Solid;
    }

    static void Hall(Site f)
    {
        // The texture coordinates grow by the same 1 and 1.4 as the places do, so the felt is not
        // stretched.
        f.Solid.Add(Grid(12, 24, (i, j) => (P(-6 + i, 0, 2 - j * 1.4f), new(i, j * 1.4f))).Smooth().Felt("#a9a08e", .4f));
        foreach (int side in new[] { -1, 1 })
        {
            // Dashes 1 long at steps of 1.2, which leaves gaps of .2. Half their thickness, .006,
            // is their height, so they lie on the floor.
            for (int i = 0; i < 22; i++) f.At(side * 1.55f, .006f, -3.2f - i * 1.2f, () => Box(.09f, .012f, 1, .004f).Felt("#dcc486"));
            for (int i = 0; i < Bays; i++)
            {
                float z = -1.5f - i * Bay;
                string paint = i % 2 == 0 ? Wall : "#9b9f92";
                f.At(side * Half, 0, z, () => Pane(paint));
                f.At(side * 4.1f, High + .3f, z, () => Box(1.5f, .1f, Bay - .04f, .02f).Turn(0, 0, -side * 28).Paint("#7b8a85"));
            }
        }
        // Panes are centred at -1.5, -4.6 and so on, and leave a gap of .1 at -3.05; a girder .3
        // deep at -3 covers it. Change the two starting numbers together.
        for (int i = 0; i < Bays; i++) f.At(0, 0, -3 - i * Bay, Girder);
        for (int i = 0; i < 5; i++) foreach (int side in new[] { -1, 1 })
            f.At(side * 2.3f, 4.1f, -7.6f - i * 4.2f, () => Warehouse.HangingLamp(1.3f, Moss));
    }

    /// <summary>A piece of wall with a window.</summary>
    public static Solid Pane(string paint, string glass = "#f4c98c") => Box(.14f, High + .4f, Bay - .1f, .03f).Move(0, High / 2, 0)
        .Paint(paint, roughness: .6f).Add(
        Box(.2f, 1.2f, Bay - .04f, .03f).Move(0, .6f, 0).Paint(Moss),
        Box(.2f, 1.5f, 1.7f, .03f).Move(0, 3.1f, 0).Paint(Steel),
        Box(.24f, 1.3f, 1.5f, .02f).Move(0, 3.1f, 0).Glow(glass),
        Box(.28f, .06f, 1.5f, .01f).Move(0, 3.1f, 0).Paint(Steel));

    /// <summary>Posts and a bowed truss.</summary>
    public static Solid Girder()
    {
        // A point on the arch for t from 0 to 1: 5.2 high at the walls and 6.45 in the middle.
        Vector3 Bow(float t, float up) => P((t * 2 - 1) * Half, High - .2f + up + 1.25f * MathF.Sin(t * MathF.PI), 0);
        // Mirrored before the truss is added, so that only the post is doubled.
        var s = Box(.24f, High, .3f, .03f).Move(Half - .12f, High / 2, 0).Mirror();
        s.Add(Tube(.07f, .07f, 6, .3f, [.. Enumerable.Range(0, 11).Select(i => Bow(i / 10f, 0))]),
            Limb(P(-Half, High - .2f, 0), P(Half, High - .2f, 0), .05f, .05f, 6));
        // Struts lean by turns to either side, so neighbours meet on the arch: numbers 2 and 3
        // both end at t = .25, 4 and 5 at .45. That gives the truss its triangles.
        for (int i = 1; i < 10; i++) s.Add(Limb(P((i / 5f - 1) * Half, High - .2f, 0), Bow(i / 10f + (i % 2 == 0 ? .05f : -.05f), 0),
            .03f, .03f, 5));
        return s.Paint(Steel);
    }

    /// <summary>A fan of panes as high as the hall.</summary>
    static void Window(Site f)
    {
        const float z = -29.4f, radius = 3.1f, sill = 2.6f;
        f.At(0, 0, z, () =>
        {
            var s = Cut([new(-6, 0), new(6, 0), new(6, High), new(3.4f, High + 1.2f), new(-3.4f, High + 1.2f), new(-6, High)], .2f,
                .04f).Move(0, 0, -.2f).Felt(Wall).Add(
                Cut([.. Enumerable.Range(0, 25).Select(i => i * MathF.PI / 24)
                    .Select(a => new Vector2(radius * MathF.Cos(a), sill + radius * MathF.Sin(a)))], .1f, .02f)
                    .Glow("#f2b77c"),
                Box(radius * 2.1f, .2f, .4f, .04f).Move(0, sill - .05f, 0).Paint(Steel));
            // Nine bars at steps of 22.5 degrees. The rings below bend every 11.25, so each bar
            // meets a ring at one of its corners.
            for (int i = 0; i <= 8; i++)
            {
                float a = i * MathF.PI / 8;
                s.Add(Limb(P(.7f * MathF.Cos(a), sill + .7f * MathF.Sin(a), .08f),
                    P(radius * MathF.Cos(a), sill + radius * MathF.Sin(a), .08f), .045f, .045f, 6).Paint(Steel));
            }
            foreach (float r in new[] { .7f, 1.9f, radius })
                s.Add(Tube(.06f, .06f, 6, .2f, [.. Enumerable.Range(0, 17).Select(i => i * MathF.PI / 16)
                    .Select(a => P(r * MathF.Cos(a), sill + r * MathF.Sin(a), .08f))])
                    .Paint(Steel));
            // The gate ends at 2.1, clear of the sill beam, whose underside is at 2.45.
            return s.Add(Box(2.6f, 2.1f, .1f, .03f).Move(0, 1.05f, 0).Paint(Moss), Warehouse.Shutter(2.3f, 1.9f, .05f, "#7f9aa0")
                .Move(0, 0, .08f));
        });
    }

    /// <summary>Benches with half-made toys along the walls, and the rail for hooks above the aisle.</summary>
    static void Lines(Site f)
    {
        // The whole division i / 2 puts benches in pairs across the aisle: 0 and 1 at -9.4, 8 and
        // 9 at -25.8. The lambda holds the loop variable itself, so seeds 0 to 9 depend on At
        // calling it before the next pass.
        for (int i = 0; i < 10; i++) f.At(i % 2 == 0 ? 3.35f : -3.35f, 0, -9.4f - i / 2 * 4.1f, () => Bench(i));
        f.At(0, 4.95f, -15, () => Box(.16f, .2f, 26, .03f).Paint("#c9a86c"));
        string[] coats = ["#7f9a9f", "#c8ad8a", "#9aa58a", "#b09aa2"];
        f.At(-2.35f, 0, -24.6f, () => Life.Onlookers(3, 1, coats), 20);
        f.At(2.35f, 0, -26.4f, () => Life.Onlookers(3, 2, coats), -16);
    }

    public static Solid Bench(int seed)
    {
        // The seed makes a bench come out the same each time. A draw added or moved in the loop
        // changes all toys after it.
        var random = new Random(seed);
        string[] colours = ["#b9a68a", "#93aaa4", "#c4b29a", "#a79aae"];
        var leg = Box(.1f, .92f, .1f, .02f).Move(.52f, .46f, 1.5f);
        // One leg is copied across z and the pair mirrored across x, which makes four. The top
        // surface is at .95 + .05 = 1, where the toys are set down.
        var s = Box(1.3f, .1f, 3.4f, .03f).Move(0, .95f, 0).Wood("#a57d57").Add(leg.Add(leg.Copy().Size(1, 1, -1)).Mirror().Paint(Steel));
        for (int i = 0; i < 5; i++)
        {
            float size = .3f + .16f * random.NextSingle();
            // Of the five, only number 2 is a carton; it draws no colour.
            var toy = i % 3 == 2 ? Fittings.Carton(size, size, size) : Skittle(size, colours[random.Next(4)]);
            s.Add(toy.Turn(random.Next(-25, 25)).Move((random.NextSingle() - .5f) * .5f, 1, -1.3f + i * .65f));
        }
        return s;
    }

    /// <summary>A toy that still waits for its head.</summary>
    static Solid Skittle(float size, string colour) => Box(size, size * .7f, size, .05f).Move(0, size * .35f, 0).Paint(colour)
        .Add(Lathe(12, .02f, (0, .7f), (.3f, .7f), (.2f, 1.3f), (0, 1.35f)).Size(size).Wood("#c9a57c"));
}

namespace Models;

/// <summary>
/// The island of the race: a course in four legs through the whole fair. It is laid out in units of the screen, as the layout of the
/// race is, so that each stage stands on the road: x from the left, y from the top.
/// </summary>
static partial class Map
{
    /// <summary>The middle of the island, and how many units a metre takes across and up the screen.</summary>
    const float RaceX = 320, RaceY = 636, Across = 87.75f, Upwards = 72.73f;

    static readonly Vector2[] Course =
        [new(46, 870), new(592, 870), new(592, 715), new(52, 715), new(52, 560), new(592, 560), new(592, 405), new(48, 405)];

    public static Toy Race()
    {
        static Vector2[] Coast(float wider) => [.. Enumerable.Range(0, 72).Select(i =>
        {
            float a = i * MathF.Tau / 72, r = 1 + .012f * MathF.Sin(a * 7 + 2) + .01f * MathF.Sin(a * 11);
            static float Square(float v) => MathF.Sign(v) * MathF.Pow(MathF.Abs(v), .34f);
            return new Vector2(Square(MathF.Cos(a)) * (3.42f * r + wider), 1.05f + Square(MathF.Sin(a)) * (5.02f * r + wider));
        })];
        var isle = Cut(Coast(.22f), .16f, .07f).Turn(0, -90).Move(0, .04f, 0).Gloss("#8fdcea", .3f).Add(
            Cut(Coast(.05f), .42f, .1f).Turn(0, -90).Move(0, .2f, 0).Paint("#c08a52", roughness: .5f),
            Cut(Coast(0), .2f, .08f).Turn(0, -90).Move(0, .44f, 0).Felt("#7fae48"));
        var way = Outline.Round([.. Course], 46, closed: false);
        isle.Add(Road(way, 48, .03f, "#d2402f", 2), Road(way, 48, .03f, Cream, 2, 1), Road(way, 36, .05f, "#ecca93"));

        void Put(Func<Solid> make, float size, float x, float y, float yaw = 0) =>
            Stand(isle, make, size, (x - RaceX) / Across, (RaceY - y) / Upwards, yaw);
        Put(() => Models.Fair.Tent(Red, Cream, 2.6f, 2.2f), .29f, 190, 318);
        Put(() => Models.Fair.Tent(Sun, Cream, 1.7f, 1.5f), .27f, 282, 344);
        Put(() => Models.Fair.Tent(Coral, Cream, 2.2f, 1.9f), .28f, 452, 334);
        Put(() => Models.Fair.Tent(Teal, Cream, 1.7f, 1.5f), .27f, 566, 338);
        Put(() => Garden.Tree(Pine, 1.6f), .5f, 116, 296);
        Put(() => Garden.Tree(Leaf, 1.6f), .46f, 356, 332);
        Put(() => Garden.Tree(Pine, 1.6f), .42f, 510, 288);
        string[] coats = ["#e9a24a", "#5f9fb4", "#d9685a", "#f0d9a4", "#8f7ab5"];
        // each part of the course has something that one knows it by; between them stand those who watch
        Put(() => Life.Onlookers(6, 1, coats), .8f, 206, 500);
        Put(() => Models.Fair.Stall(Sun, Cream), .22f, 334, 498);
        Put(() => Garden.Tree(Leaf, 1.6f), .36f, 548, 494);
        Put(SnowHill, 1, 108, 652);
        Put(() => Life.Onlookers(3, 2, coats), .8f, 216, 656);
        Put(() => Life.Onlookers(6, 7, coats), .8f, 404, 656);
        Put(() => Models.Fair.Stall(Teal, Cream), .22f, 506, 650);
        Put(() => Garden.Bush(Pine, .5f, 2), .4f, 590, 646);
        Put(Cape, 1, 188, 806);
        Put(() => Models.Fair.Stall(Red, Cream), .22f, 316, 806);
        Put(() => Life.Onlookers(3, 5, coats), .8f, 398, 811);
        Put(Bridge, 1, 592, 792);
        Put(() => Garden.Bush(Pine, .5f, 4), .36f, 70, 800);
        return isle;
    }

    static Solid Cape() => Patch(.62f, .36f, .03f).Gloss("#2b9fc9", .2f).Add(
        Patch(.3f, .2f, .1f).Move(-.1f, 0, -.06f).Felt("#ecc987"),
        Models.Harbour.Lighthouse().Size(.62f).Move(-.1f, .08f, -.06f),
        Models.Harbour.Boat(Red, Sun).Size(.2f).Turn(70).Move(.38f, .03f, .12f));

    static Solid SnowHill() => Patch(.6f, .42f, .05f).Felt("#ffffff").Add(
        Village.Snowman().Size(1.25f).Turn(12).Move(-.04f, .04f, .06f),
        SnowyTree().Size(.42f).Move(-.4f, .04f, -.12f), SnowyTree().Size(.34f).Move(.38f, .04f, -.1f));

    /// <summary>It carries the road over a brook that comes from the sea.</summary>
    static Solid Bridge()
    {
        var rail = Limb(P(.38f, .1f, -.38f), P(.38f, .1f, .38f), .045f, .045f, 8).Move(0, .26f, 0).Paint(Red);
        foreach (float z in new[] { -.38f, 0, .38f }) rail.Add(Box(.12f, .46f, .12f, .02f).Move(.38f, .18f, z).Paint(Cream));
        var planks = new Solid();
        for (int i = 0; i < 7; i++) planks.Add(Box(.78f, .06f, .1f, .015f).Move(0, .1f, (i - 3) * .112f)
            .Wood(i % 2 == 0 ? Oak : "#d9a765"));
        return Patch(1.1f, .24f, .06f).Move(-.8f, 0, 0).Gloss("#2b9fc9", .2f).Add(planks, rail.Mirror());
    }

    /// <summary>A flat band along a way; of every so many pieces it has only one, for kerbs in two colours.</summary>
    static Solid Road(List<Vector2> way, float width, float up, string colour, int every = 1, int first = 0)
    {
        const float piece = 21;
        var s = new Solid();
        float length = 0;
        for (int i = 1; i < way.Count; i++) length += (way[i] - way[i - 1]).Length();
        int pieces = (int)(length / piece);
        Vector3 Edge(float at, float side)
        {
            int i = 1;
            for (; i < way.Count - 1 && at > (way[i] - way[i - 1]).Length(); i++) at -= (way[i] - way[i - 1]).Length();
            var ahead = Vector2.Normalize(way[i] - way[i - 1]);
            var p = way[i - 1] + ahead * at + new Vector2(-ahead.Y, ahead.X) * side;
            return P((p.X - RaceX) / Across, Top + up, (p.Y - RaceY) / Upwards);
        }
        for (int k = first; k < pieces; k += every)
        {
            int here = k;
            s.Add(Grid(1, 3, (i, j) =>
            {
                float at = (here + j / 3f) * length / pieces;
                return (Edge(at, (i - .5f) * width), new(at / Upwards, i));
            }));
        }
        return s.Smooth().Felt(colour);
    }
}

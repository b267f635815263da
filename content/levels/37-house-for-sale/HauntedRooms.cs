using static System.MathF;
using static Models.HouseForSale;

namespace Models;

/// <summary>Levels 361 to 363, in the warehouse where the house stands: its lit front, the fan, and the table that floats.</summary>
public sealed class HauntedRooms : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("nine-lights", Kind.Thing, NineLights) { Finest = .5f, Look = Look.Night },
        new("ghost-fan", Kind.Thing, Fan) { Finest = .5f },
        new("lifted-table", Kind.Thing, Table) { Finest = .5f },
    ];

    public override IEnumerable<Movement> Movements =>
    [
        new("lifted-table/slow", Table, Crossing, false, static (_, t) => Lifts(t, (t + 4) / Crossing, false, -.5f)),
        new("lifted-table/quick", Table, Crossing, false, static (_, t) => Lifts(t, t / Crossing * 2.2f, false)),
        new("lifted-table/sags", Table, Crossing, false, static (_, t) => Lifts(t, 0, true)),
    ];

    // ---------------------------------------------------------------- 361: nine lights

    internal const float Round = 1.44f;
    const float Middle = 2.32f, Width = .8f, Height = 1;

    /// <summary>Eight openings on the wheel's way, clockwise from the attic, and one before its hub.</summary>
    internal static Opening[] Lights =>
    [
        .. Enumerable.Range(0, 8).Select(static i => i * Tau / 8)
        .Select(static a => new Opening(Round * Sin(a), Middle + Round * Cos(a), Width,
            Height)), new(0, Middle, Width, Height),
    ];

    /// <summary>
    /// A crooked house with a wheel behind its wall. Rings "1" to "5" are on the wheel, guests "6" to "14" stand at the windows, each behind a
    /// "blind", "eyes" look out of the roof, and a
    /// "pig" runs along behind the house. It stands on the ground.
    /// </summary>
    static Toy NineLights()
    {
        const float half = 1.95f, eaves = 3.95f;
        var wall = Pierced(-half, 0, half, eaves, .1f, Lights)
            .Add(Cut([new(Width / 2, eaves), new(half, eaves), new(Width / 2, 4.66f)], .1f,
            .002f).Mirror(), Box(Width, .42f, .1f, 0).Move(0, 4.47f, 0)).Paint(Wall);
        foreach (var o in Lights) wall.Add(Frame(o, Beam));
        // the roof has seen better days
        wall.Add(Limb(P(-2.3f, 3.72f, .06f), P(-.06f, 4.84f, .06f), .1f, .1f, 8).Paint(Roof),
            Limb(P(2.34f, 3.82f, .06f), P(-.08f, 4.84f, .06f), .1f, .1f, 8).Paint(Roof),
            Box(.3f, .7f, .26f, .02f).Turn(0, 0, -9).Move(1.5f, 4.5f, -.2f).Paint("#7c5a66"),
            Box(.4f, .09f, .34f, .02f).Turn(0, 0, -9).Move(1.56f, 4.86f, -.2f).Paint(Roof));
        foreach (var (x, y, turn) in new[] { (-1.8f, .3f, 4f), (1.75f, .25f, -5f), (-.52f, 1.72f, 8f),
            (.55f, 3f, -7f), (-1.75f, 3.15f, -6f),
            (1.78f, 3.1f, 5f) }) wall.Add(Box(.32f, .05f, .03f, .008f).Turn(0, 0, turn).Move(x, y, .06f).Paint(Beam));
        // its door is a mouth, with a carpet for a tongue
        wall.Add(Box(.74f, .05f, 1.1f, .02f).Move(0, .34f, .55f).Felt("#b4566a", .5f),
            Box(.74f, .34f, .04f, .01f).Turn(0, -14).Move(0, .16f, 1.12f).Felt("#b4566a", .5f),
            Box(.13f, .15f, .05f, .03f).Move(.14f, 1.3f, .02f).Mirror().Paint(Cream),
                Box(.1f, .1f, .05f, .03f).Move(.3f, 1.32f, .02f).Mirror().Paint(Cream));
        // all the light in it is behind the wheel
        wall.Add(Box(3.84f, 3.9f, .04f, .004f).Move(0, 1.98f, -1.02f).Glow(Light),
            Box(.8f, .62f, .04f, .004f).Move(0, 4.1f, -1.02f).Glow(Light),
            Box(.06f, 3.9f, 1, .01f).Move(1.93f, 1.96f, -.52f).Mirror().Paint(Beam));
        var toy = new Toy().Part("house", "", P(0, 0, 0), wall);
        var wheel = Ringlet(Round, .028f, 52, 6).Add(Disc(.13f, .1f, .02f, 20));
        for (int i = 0; i < 8; i++) wheel.Add(Box(.03f, Round, .03f, .006f).Move(0, Round / 2, 0).Turn(0, 0, i * 45));
        toy.Part("wheel", "house", P(.16f, Middle + .15f, -.7f), wheel.Paint("#3a3048"));
        foreach (var (i, place) in new[] { 1, 3, 4, 5, 7 }.Index()) toy.Part($"{i + 1}", "wheel",
            P(Round * Sin(place * Tau / 8), Round * Cos(place * Tau / 8), .08f));
        foreach (var (i, o) in Lights.Index())
            toy.Part($"{i + 6}", "house", P(o.X - .18f, o.Y - Height / 2, -.37f))
                .Part($"blind{i + 1}", "house", P(o.X, o.Y + Height / 2, -.075f),
                Blind(Width, Height));
        toy.Part("eyes", "house", P(0, 4.14f, .07f), Egg(.17f, .19f, .06f, 22).Move(.72f, 0, 0).Mirror().Paint(Snow),
            Tube(.035f, .03f, 8, 1, P(.5f, .28f, .06f), P(.72f, .27f, .08f), P(.93f, .14f, .06f)).Paint(Beam),
            Tube(.035f, .03f, 8, 1, P(-.5f, .22f, .06f), P(-.72f, .31f, .08f), P(-.93f, .24f, .06f)).Paint(Beam));
        return toy.Part("pupils", "eyes", P(0, -.02f, .06f), Egg(.08f, .1f, .04f, 14).Move(.72f, 0, 0).Mirror().Paint(Ink))
            .Part("pig", "house",
            P(0, .02f, -1.3f));
    }

    // ---------------------------------------------------------------- 362: three clicks

    /// <summary>
    /// A fan as wide as the room, with rings "1" to "6", and a small ghost on its "cord". In the wallpaper "8" is real, and "7" and "9" stand on
    /// the moulding, as does a "seat".
    /// It stands on the ground, with room for bright windows.
    /// </summary>
    static Toy Fan()
    {
        const float hub = 3.3f;
        var room = Box(4.9f, 1.72f, .1f, .01f).Move(0, .86f, -.32f).Paint("#a99bb5").Add(Box(5, .12f, .3f, .03f).Move(0, 1.76f,
            -.26f).Wood(Walnut), Box(4.9f, .2f, .14f, .02f).Move(0, .1f, -.3f).Wood(Walnut));
        for (int i = 0; i < 9; i++) room.Add(Box(.03f, 1.5f, .02f, .004f).Move((i - 4) * .56f + .28f, .95f, -.265f).Paint("#978aa6"));
        // painted vases; one of them is missing, because it stands there
        foreach (var (i, x) in new[] { -.36f, 0, .36f }.Index())
            foreach (float y in new[] { .34f, 1.02f })
                if (i != 2 || y > .5f) room.Add(PaintedVase().Move(x, y, -.262f));
        var toy = new Toy().Part("room", "", P(0, 0, 0), room, Limb(P(0, hub, -.26f), P(0, 5.4f, -.26f), .05f, .05f, 10).Metal(Brass),
            Disc(.34f, .2f, .04f, 30).Move(0, hub, -.2f).Metal(Steel));
        var blades = new Solid();
        for (int i = 0; i < 6; i++)
            blades.Add(Cut([new(-.09f, .3f), new(.09f, .3f), new(.21f, 1.5f), new(.12f, 1.66f), new(-.12f, 1.66f), new(-.21f, 1.5f)], .04f,
                .012f).Wood(i % 2 == 0 ? "#b98a5c" : "#a2764f").Add(Box(.07f, .3f, .05f, .01f).Move(0, .36f, .02f).Metal(Brass)).Turn(0, 0,
                i * 60 + 30));
        toy.Part("blades", "room", P(0, hub, -.06f), blades);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "blades", P(1.3f * Sin((i + .5f) * Tau / 6),
            1.3f * Cos((i + .5f) * Tau / 6), .08f));
        // whoever turns all night looks like this
        var face = Lathe(34, .05f, (0, 0), (.4f, 0), (.42f, .1f), (.34f, .22f), (0, .28f)).Turn(0,
            90).Paint("#e8d6a8").Add(Egg(.055f, .04f, .03f, 12).Move(.25f, -.12f, .22f).Mirror().Paint(Cheek),
            Tube(.018f, .018f, 6, 1, P(-.15f, -.19f, .25f), P(-.07f, -.15f, .265f), P(0, -.2f, .265f), P(.07f, -.15f, .265f),
                P(.15f, -.19f, .25f)).Paint(Ink));
        toy.Part("face", "room", P(0, hub, .02f), face);
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "eye1" : "eye2", "face", P(x * .15f, .07f, .25f),
            Disc(.12f, .03f, .01f, 26).Paint(Snow), Spiral(.1f).Move(0, 0, .02f).Paint(Ink));
        toy.Part("cord", "room", P(0, hub - .34f, .24f), Limb(P(0, 0, 0), P(0, -.72f, 0), .014f, .014f, 6).Paint(Cream),
            Sheet(.46f, .66f, 6, 30).Move(0, -1.34f, 0), Holes(.07f, .045f).Move(0, -.88f, .14f),
            Egg(.03f, .04f, .02f, 10).Move(0, -.99f, .155f).Paint(Ink),
            Tube(.045f, .04f, 8, 1, P(.12f, -.92f, .04f), P(.14f, -.76f, .06f), P(.02f, -.66f, .04f)).Mirror().Felt(Cloth, .5f));
        toy.Part("7", "room", P(-1.4f, 1.83f, -.24f)).Part("8", "room", P(.36f, .2f, -.18f)).Part("9", "room", P(1.4f, 1.83f, -.24f));
        return toy.Part("seat", "room", P(-2.1f, 1.82f, -.2f));
    }

    static Solid PaintedVase() => Cut([new(-.06f, 0), new(.06f, 0), new(.12f, .14f), new(.1f, .25f), new(.045f, .32f), new(.07f, .38f),
        new(-.07f, .38f), new(-.045f, .32f), new(-.1f, .25f), new(-.12f, .14f)], .012f, .002f).Paint("#c3b4cb");

    static Solid Spiral(float radius) => Tube(.012f, .012f, 6, 1, [.. Enumerable.Range(0,
        22).Select(i => P(radius * i / 21 * Sin(i * .62f), radius * i / 21 * Cos(i * .62f), 0))]);

    // ---------------------------------------------------------------- 363: the lower end

    /// <summary>Seconds in sight, and half a table.</summary>
    const float Crossing = 9, Half = 1.75f;

    /// <summary>A table of two leaves under a cloth, which ghosts lift: their eyes and their feet show. Bunches slide on it, "1" to "3". It is
    /// placed by its top.</summary>
    static Toy Table()
    {
        var toy = new Toy().Part("table", "", P(0, 0, 0));
        foreach (int side in new[] { -1, 1 })
        {
            string leaf = side < 0 ? "leaf1" : "leaf2";
            var cloth = Box(Half + .02f, .07f, .86f, .02f).Move(side * Half / 2, -.035f, 0).Felt("#f1ead9", .5f);
            for (int i = 0; i < 7; i++) cloth.Add(Box(Half / 7 + .004f, .56f + .05f * (i % 2), .05f, .02f)
                .Move(side * (i + .5f) * Half / 7, -.32f,
                .43f + .012f * (i % 2)).Felt(i % 2 == 0 ? "#f1ead9" : "#e2d8c6", .5f));
            cloth.Add(Box(.05f, .58f, .86f, .02f).Move(side * Half, -.32f, 0).Felt("#e2d8c6", .5f),
                Box(Half, .05f, .02f, .004f).Move(side * Half / 2, -.13f, .472f).Felt("#b4566a", .5f));
            toy.Part(leaf, "table", P(0, 0, 0), cloth);
            for (int k = 0; k < 2; k++)
            {
                float x = side * (k == 0 ? .48f : 1.3f);
                toy.On(leaf, Egg(.26f, .2f, .03f, 20).Move(x, -.36f, .47f).Felt(Cloth, .5f), Holes(.095f, .062f).Move(x, -.33f, .49f),
                    Egg(.035f, .03f, .02f, 10).Move(x, -.47f, .5f).Paint(Ink));
                string feet = $"feet{(side < 0 ? 1 : 3) + k}";
                toy.Part(feet, leaf, P(x, -.6f, .2f));
                foreach (int f in new[] { -1, 1 }) toy.On(feet,
                    Limb(P(f * .1f, .1f, 0), P(f * .1f, -.28f, 0), .045f, .04f, 8).Felt(Fold, .4f),
                    Egg(.075f, .045f, .13f, 14).Move(f * .12f, -.31f, .07f).Felt("#e8b9a6", .4f));
            }
        }
        // each bunch has a stand of two floors
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "table", P((i - 1) * 1.15f, 0, 0),
            Lid(.3f, .03f, 26).Size(1.15f, 1, .7f).Move(0, .4f, -.14f).Metal(Brass),
            Limb(P(0, 0, -.14f), P(0, .4f, -.14f), .03f, .03f, 8).Metal(Brass));
        return toy;
    }

    /// <summary>It tilts, and all that stands on it slides to the lower end; or it sags, and everything meets in the middle.</summary>
    static Pose Lifts(float t, float tilts, bool isSagging, float wide = 1.05f)
    {
        const float steep = 18, close = .66f;
        float swing = Cos(tilts * PI), lean = Sign(swing) * Curves.Soft(0, .95f, Abs(swing));
        float sags = isSagging ? Curves.Soft(1, 2.4f, t) * (.8f + .2f * Sin(t * 5)) : 0, roll = isSagging ? 0 : steep * lean,
            sag = 13 * sags;
        float way = isSagging ? .8f * Sin(t * .75f) : wide * swing;
        var pose = new Pose().Shift("table", way, wide < 0 ? .3f * Sin(t * 2) : .06f * Sin(t * 4), 0).Turn("leaf1", 0, 0, -roll - sag).Turn("leaf2", 0, 0, -roll + sag);
        for (int i = 0; i < 3; i++)
        {
            float apart = isSagging ? 1.15f - (1.15f - close) * Math.Min(1, sags) : 1.15f - (1.15f - close) * Abs(lean),
                at = (i - 1) * apart + (isSagging ? 0 : lean * .66f);
            float angle = (-roll + Sign(at) * sag) * Angles.Degree;
            pose.Shift($"{i + 1}", at * Cos(angle) - (i - 1) * 1.15f, at * Sin(angle), 0).Turn($"{i + 1}", 0, 0,
                isSagging && i == 1 ? 0 : angle / Angles.Degree);
        }
        for (int i = 0; i < 4; i++) pose.Turn($"feet{i + 1}", 0, 24 * Sin(t * 9 + i * 1.7f));
        return pose;
    }
}

namespace Models;

/// <summary>
/// What targets stand on and hang from. The top of a post, or of a table, is at y = 0, and its legs go on far below: the ground
/// takes what is too long, so that one form fits every height. Their colours are calm; accents belong to what is hit.
/// </summary>
static class Stands
{
    public static IEnumerable<Model> All =>
    [
        new("post", Kind.Hanging, () => Post()),
        new("table", Kind.Hanging, () => Table()),
        new("table-steps", Kind.Hanging, () => Steps()),
        new("shelf", Kind.Thing, () => Shelf()),
        new("gallows", Kind.Hanging, Gallows),
        new("board-wall", Kind.Thing, () => Wall()),
        new("podium", Kind.Thing, () => Podium()),
        new("snow-blocks", Kind.Hanging, () => SnowWall()) { Look = Look.Snow },
        new("carton-wall", Kind.Hanging, () => CartonWall()) { Look = Look.Warehouse },
        new("keyhole", Kind.Hanging, () => Keyhole()),
        new("toymaker-hat", Kind.Hanging, Hat),
    ];

    const float Legs = 4;
    const string Shade = "#5fa8a6", Dark = "#42627a";

    static Solid Leg(float x, float z, float length = Legs) => Box(.08f, length, .08f, .015f).Move(x, -length / 2, z).Wood(Oak);

    /// <summary>A striped post with a round top.</summary>
    public static Solid Post()
    {
        const float band = .28f;
        var s = Lid(.19f, .05f).Wood(Oak).Add(Lathe(18, .01f, (.05f, -.17f), (.13f, -.05f)).Paint(Cream));
        for (int i = 0; i < Legs / band; i++)
            s.Add(Lathe(14, 0, (.05f, -.17f - (i + 1) * band), (.05f, -.17f - i * band)).Paint(i % 2 == 0 ? Shade : Cream));
        return s;
    }

    /// <summary>A counter with a scalloped cloth.</summary>
    public static Solid Table()
    {
        const float width = 2, depth = .46f;
        return Box(width, .06f, depth, .02f).Move(0, -.03f, 0).Wood(Oak)
            .Add(Leg(width / 2 - .1f, .14f).Add(Leg(width / 2 - .1f, -.16f)).Mirror(),
                Scallops(width, 8, Shade, Cream).Move(0, -.06f, depth / 2 - .01f));
    }

    /// <summary>The same with a step behind, so that two in line can both be seen.</summary>
    public static Solid Steps() => Table().Add(Box(1.9f, Step, .2f, .02f).Move(0, Step / 2, -.12f).Wood("#d9a765"));

    const float Step = .2f;

    static Solid Scallops(float width, int count, string a, string b)
    {
        float q = width / count;
        return new Solid().Add([.. Enumerable.Range(0, count).Select(i => Cut([new(-q / 2, 0), new(-q / 2, -.13f), new(-q * .3f, -.21f),
            new(q * .3f, -.21f), new(q / 2, -.13f), new(q / 2, 0)], .03f, .01f, .05f).Sways(p => -p.Y * .06f)
            .Move(-width / 2 + q * (i + .5f), 0, 0).Felt(i % 2 == 0 ? a : b))]);
    }

    const float ShelfFloor = .98f;

    /// <summary>Three boards before a dark wall, under a little roof. It stands on the ground.</summary>
    public static Solid Shelf()
    {
        const float width = 2.3f, depth = .42f, height = 3 * ShelfFloor;
        var s = Box(width, height, .03f, .01f).Move(0, height / 2, -depth / 2 - .03f).Paint(Dark);
        for (int i = 0; i < 9; i++)
            s.Add(Box(width / 9 - .01f, height, .04f, .01f).Move((i - 4) * width / 9, height / 2, -depth / 2)
                .Paint(i % 2 == 0 ? Dark : "#496b82"));
        for (int i = 0; i < 3; i++) s.Add(Box(width + .06f, .06f, depth, .015f).Move(0, i * ShelfFloor + .09f, 0).Wood(Oak));
        return s.Add(Box(.09f, height + .12f, depth + .04f, .02f).Move(width / 2 + .03f, height / 2, 0).Wood(Oak).Mirror(),
            Box(width + .4f, .06f, depth + .2f, .02f).Turn(0, 12).Move(0, height + .12f, 0).Paint(Shade),
            Scallops(width + .4f, 9, Shade, Cream).Move(0, height + .06f, depth / 2 + .1f));
    }

    static readonly float[] ropes = [.62f, .3f, .78f, .42f, .7f, .28f];

    /// <summary>A bar between two posts, with six ropes of different lengths. Each turns about the bar and ends in a joint, "1" to "6".</summary>
    public static Toy Gallows()
    {
        const float half = 1.42f, apart = .47f;
        var post = Limb(P(half, .02f, 0), P(half + .06f, -Legs, 0), .045f, .055f).Add(Ball(.075f, 12).Move(half, .05f, 0));
        var toy = new Toy().Part("bar", "", P(0, 0, 0),
            Limb(P(-half - .12f, 0, 0), P(half + .12f, 0, 0), .045f, .045f).Add(post.Mirror()).Paint(Cream));
        for (int i = 0; i < ropes.Length; i++)
        {
            toy.Part($"rope{i + 1}", "bar", P((i - 2.5f) * apart, 0, 0), Band(.04f, .062f, -.03f, .03f).Turn(0, 0, 90).Metal(Brass),
                Tube(.011f, .011f, 5, .3f, P(0, -.04f, 0), P(0, -ropes[i], 0)).Felt("#a8794a"));
            toy.Part($"{i + 1}", $"rope{i + 1}", P(0, -ropes[i], 0), Ball(.024f, 8).Metal(Brass));
        }
        return toy;
    }

    /// <summary>A round step for somebody who wants to see well.</summary>
    public static Solid Podium() => Lathe(32, .02f, (0, 0), (.46f, 0), (.42f, .26f), (0, .26f)).Paint(Shade)
        .Add(Lid(.45f, .05f, 32).Move(0, .3f, 0).Wood(Oak), Star(.09f, .02f).Refine(.05f).Move(0, .13f, 0).Wrap(.445f).Paint(Cream));

    /// <summary>A wall of snow blocks; its upper edge is at y = 0.</summary>
    public static Solid SnowWall()
    {
        const int across = 5, rows = 8;
        const float block = .44f, tall = .3f;
        var s = Box(across * block, rows * tall, .3f, .05f).Move(0, -.06f - rows * tall / 2, -.06f).Felt("#b9cbe6");
        for (int i = 0; i < across * rows; i++)
        {
            int row = i / across;
            float x = i % across - (across - 1) / 2f + row % 2 * .24f - .12f;
            s.Add(SnowBlock(block, tall, i).Move(x * block, -tall * (row + .5f), row * .012f));
        }
        return s;
    }

    /// <summary>A pile of cartons as wide and as tall as the wall of snow.</summary>
    public static Solid CartonWall()
    {
        const int across = 4, rows = 7;
        const float box = .55f, tall = .36f;
        var s = new Solid();
        for (int i = 0; i < across * rows; i++)
        {
            int row = i / across;
            s.Add(Fittings.Carton(box - .02f, tall - .01f, .34f, i * 7 % 3 == 0 ? "#c99a66" : "#d9b07c").Turn(i * 37 % 7 - 3)
                .Move((i % across - (across - 1) / 2f) * box + row % 2 * .05f, -tall * (row + 1), row * .012f));
        }
        return s;
    }

    /// <summary>One block of snow, a little askew.</summary>
    public static Solid SnowBlock(float width, float height, int seed) =>
        Box(width - .015f, height - .012f, .34f, .07f).Turn(seed * 37 % 7 - 3)
            .Felt((seed * 7 % 5) switch { 0 => "#dbe6f5", 1 => "#e6eef9", _ => Snow });

    /// <summary>A board with a large keyhole, and a ledge behind it. It is placed by that ledge.</summary>
    public static Solid Keyhole()
    {
        const float radius = .36f, middle = .3f, half = .8f, top = 1, bottom = -.85f;
        List<Vector2> hole = [new(0, -.55f), new(.21f, -.55f)];
        for (int a = 155; a >= 0; a -= 5) hole.Add(new(radius * MathF.Sin(a * Angles.Degree),
            middle + radius * MathF.Cos(a * Angles.Degree)));
        var side = Cut([new(0, bottom), .. hole, new(0, top), new(half, top), new(half, bottom)], .08f, .01f).Paint(Shade);
        var rim = Tube(.028f, .028f, 8, 1, [.. hole.Select(p => new Vector3(p, .04f))]).Metal(Brass);
        return side.Add(rim, Leg(half - .1f, -.06f)).Mirror().Add(
            Box(1.2f, .62f, .4f, .02f).Move(0, -.31f, -.28f).Paint(Dark),
            Box(2 * half + .12f, .08f, .2f, .02f).Move(0, top, 0).Wood(Oak));
    }

    /// <summary>A fence of boards to hide behind.</summary>
    public static Solid Wall(float width = 1.5f, float height = .95f)
    {
        var s = new Solid();
        int n = (int)(width / .25f);
        for (int i = 0; i < n; i++)
        {
            float tall = height + i % 2 * .05f, x = (i - (n - 1) / 2f) * width / n;
            s.Add(Cut([new(-.11f, -.4f), new(.11f, -.4f), new(.11f, tall - .1f), new(0, tall), new(-.11f, tall - .1f)], .05f, .015f, .02f)
                .Move(x, 0, 0).Paint(i % 2 == 0 ? Cream : Shade));
        }
        return s.Add(Box(width, .08f, .05f, .015f).Wood(Oak).Repeat(2, (rail, i) => rail.Move(0, height * (.3f + .42f * i), -.05f)));
    }

    /// <summary>Somebody has left his hat on a post, with a pencil in its band.</summary>
    static Toy Hat() => new Toy().Part("post", "", default, Limb(P(0, 0, 0), P(0, -4, 0), .04f, .05f, 8).Wood(Oak)).Part("hat", "post", default, TopHat());

    internal static Solid TopHat() => new Solid().Add(
        Lathe(28, .02f, (0, .02f), (.34f, .02f), (.35f, .06f), (.2f, .08f), (.19f, .3f), (.23f, .52f), (0, .52f)).Turn(0, 0, -9)
        .Felt("#5d4a73"),
        Lathe(28, .005f, (0, .085f), (.208f, .085f), (.2f, .17f), (0, .17f)).Turn(0, 0, -9).Felt("#d9a765"),
        Limb(P(.12f, .1f, .19f), P(.2f, .42f, .16f), .018f, .018f, 8).Paint("#d9a765"));
}

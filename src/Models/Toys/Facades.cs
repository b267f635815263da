namespace Models;

/// <summary>House fronts of boards, with places for whoever wants to be seen in them.</summary>
static class Facades
{
    public static IEnumerable<Model> All =>
    [
        new("saloon", Kind.Thing, () => Saloon()),
        new("castle", Kind.Thing, () => Castle()),
        new("gallery", Kind.Thing, Gallery) { Look = Look.Night },
        new("shutter", Kind.Hanging, Shutter),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Stone = "#cfc6d6", Mortar = "#a99fb8";

    /// <summary>How high the porch, the balcony and the roof of the saloon are.</summary>
    const float Porch = .16f, Balcony = 1.36f, Roof = 2.5f;

    /// <summary>A saloon: three bays at the porch, a balcony above, a ledge on the roof. It stands on the ground.</summary>
    public static Solid Saloon()
    {
        const float half = 1.9f, depth = .6f;
        var back = Box(2 * half, Roof, .06f, .02f).Move(0, Roof / 2, -depth / 2).Paint("#e3bd94");
        for (int i = 0; i < 12; i++)
            back.Add(Box(2 * half - .02f, .016f, .02f, .005f).Move(0, .2f * i + .2f, -depth / 2 + .035f).Paint("#cda27a"));
        var s = new Solid().Add(back);
        foreach (float x in (ReadOnlySpan<float>)[-1.25f, 0, 1.25f])           // dark bays, so that whoever stands there is seen
            s.Add(Door(.78f, .98f).Move(x, Porch, -depth / 2 + .05f));
        foreach (float x in (ReadOnlySpan<float>)[-.64f, .64f]) s.Add(Door(.7f, .92f).Move(x, Balcony, -depth / 2 + .05f));
        foreach (float y in (ReadOnlySpan<float>)[Porch, Balcony, Roof])
            s.Add(Box(2 * half + .12f, .08f, depth, .02f).Move(0, y - .04f, 0).Wood(Oak));
        s.Add(Box(2 * half + .06f, .15f, .05f, .015f).Move(0, Balcony - .14f, depth / 2 - .01f).Paint(Shade),
            Box(2 * half + .06f, .15f, .05f, .015f).Move(0, Roof - .14f, depth / 2 - .01f).Paint(Shade));
        s.Add(Box(.07f, Balcony, .07f, .015f).Move(.62f, Balcony / 2, depth / 2 - .05f).Paint(Cream).Mirror(),
            Box(.07f, Roof, .07f, .015f).Move(half - .04f, Roof / 2, depth / 2 - .05f).Paint(Cream).Mirror());
        var sign = Cut([new(-.62f, 0), new(.62f, 0), new(.62f, .3f), new(.36f, .46f), new(-.36f, .46f), new(-.62f, .3f)], .08f, .02f, .05f);
        return s.Add(sign.Move(0, Roof - .02f, -.16f).Paint(Pale), Star(.14f, .04f).Move(0, Roof + .2f, -.1f).Paint(Cream),
            Box(2 * half - .1f, 1.4f, depth - .1f, .02f).Move(0, -.62f, 0).Paint("#b98d66"));
    }

    static Solid Door(float width, float height) => Cut([new(-width / 2, 0), new(width / 2, 0), new(width / 2, height - .12f),
        new(width / 4, height), new(-width / 4, height), new(-width / 2, height - .12f)], .03f, .005f, .06f).Paint("#f3e3c4")
        .Add(Box(.05f, height - .08f, .06f, .01f).Move(width / 2, height / 2 - .05f, .01f).Paint(Shade).Mirror());

    /// <summary>
    /// A toy castle: a low wall, a higher one behind it, and a tower at each side. What stands behind an edge can duck.
    /// It stands on the ground.
    /// </summary>
    public static Solid Castle()
    {
        var s = Rampart(2.7f, 1.1f, 3).Move(0, 0, .4f).Add(Rampart(2, 2.05f, 2).Move(0, 0, -.1f), Rampart(1.1f, 3, 1).Move(0, 0, -.6f));
        var tower = Lathe(20, .02f, (0, -1), (.42f, -1), (.38f, 1.5f), (.47f, 1.6f), (.47f, 1.78f), (0, 1.78f)).Paint(Stone)
            .Add(Band(.36f, .4f, .5f, .56f).Paint(Mortar), Band(.36f, .4f, 1.1f, 1.16f).Paint(Mortar),
                Cut([new(-.07f, 0), new(.07f, 0), new(.07f, .22f), new(0, .3f), new(-.07f, .22f)], .04f, .01f).Paint(Dark)
                    .Move(0, .68f, .385f));
        s.Add(tower.Move(1.62f, 0, .3f).Mirror());
        for (int i = 0; i < 6; i++)
            s.Add(Box(.15f, .16f, .1f, .02f).Move(0, 1.84f, .42f).Turn(30 + i * 60).Move(1.62f, 0, .3f).Paint(Stone).Mirror());
        Vector2[] gate = [new(-.26f, 0), new(.26f, 0), new(.26f, .4f), new(.13f, .58f), new(-.13f, .58f), new(-.26f, .4f)];
        return s.Add(Cut(gate, .03f, .01f, .03f).Move(0, .02f, .5f).Wood(Walnut));
    }

    // ---------------------------------------------------------------- the gallery

    const float Sill = .95f, Storey = 1.35f, Pane = 1.12f;
    static readonly (float X, float Width)[] columns = [(-1.79f, .76f), (-.93f, .76f), (.93f, .76f), (1.79f, .76f)];

    /// <summary>
    /// A house by night: bright windows in two storeys of four, counted from below on the left, each with a dark blind, and a lit gate
    /// between them, "gate". It stands on the ground.
    /// </summary>
    public static Toy Gallery()
    {
        const string wall = "#4b5f7d", trim = "#6f86a3", bright = "#ffcb73";
        const float half = 2.28f, roof = Sill + 2 * Storey, depth = .5f;
        var s = Box(2 * half, roof, .06f, .02f).Move(0, roof / 2, -depth / 2 - .04f).Paint(wall)
            .Add(Box(2 * half + .1f, Sill - .04f, depth + .1f, .03f).Move(0, Sill / 2 - .02f, 0).Paint(wall),
                Box(2 * half + .3f, .12f, depth + .2f, .03f).Move(0, roof, 0).Paint(trim),
                Box(2 * half + .12f, .06f, depth + .16f, .02f).Move(0, Sill - .03f, 0).Paint(trim));
        foreach (float x in (ReadOnlySpan<float>)[.485f, 1.36f, 2.23f])
            s.Add(Box(.1f, roof - Sill, depth, .02f).Move(x, (roof + Sill) / 2, 0).Paint(wall).Mirror());
        foreach (float y in (ReadOnlySpan<float>)[Sill + Pane, Sill + Storey + Pane])
            s.Add(Box(1.76f, Storey - Pane, depth - .06f, .02f).Move(1.36f, y + (Storey - Pane) / 2, 0).Paint(trim).Mirror());

        const float gate = 1.75f;
        s.Add(Box(.88f, gate, .03f, .01f).Move(0, Sill + gate / 2, -depth / 2 + .02f).Glow(bright),
            Box(.9f, roof - Sill - gate, depth - .04f, .02f).Move(0, (roof + Sill + gate) / 2, 0).Paint(wall),
            Box(.98f, .1f, .12f, .02f).Move(0, Sill + gate, depth / 2).Paint(trim),
            Star(.2f, .05f).Move(0, Sill + gate + .45f, depth / 2).Paint(Cream));
        for (int i = 0; i < 12; i++) s.Add(Ball(.035f, 8).Move((i - 5.5f) * .39f, roof - .09f, depth / 2 + .1f).Glow(Lamp));

        var toy = new Toy().Part("house", "", P(0, 0, 0), s).Part("gate", "house", P(0, Sill, -.02f));
        for (int i = 0; i < 2 * columns.Length; i++)
        {
            var (x, width) = columns[i % columns.Length];
            float sill = Sill + i / columns.Length * Storey;
            toy.On("house", Box(width, Pane, .03f, .01f).Move(x, sill + Pane / 2, -depth / 2 + .02f).Glow(bright));
            toy.Part($"{i + 1}", "house", P(x, sill, -.05f));
            toy.Part($"blind{i + 1}", "house", P(x, sill + Pane, depth / 2 - .06f), Blind(width));
        }
        return toy;
    }

    /// <summary>It hangs down from its joint, so that it rolls up when it gets lower.</summary>
    static Solid Blind(float width)
    {
        const int slats = 7;
        var s = new Solid();
        for (int i = 0; i < slats; i++)
            s.Add(Box(width - .02f, Pane / slats - .012f, .03f, .01f).Move(0, -(i + .5f) * Pane / slats, 0)
                .Paint(i % 2 == 0 ? "#34465f" : "#2d3d55"));
        return s;
    }

    // ---------------------------------------------------------------- walls

    /// <summary>A wall with merlons, which leave as many gaps as asked for.</summary>
    static Solid Rampart(float width, float height, int gaps)
    {
        const float tooth = .2f, thick = .14f;
        var s = Box(width, height + 1, thick, .02f).Move(0, (height - 1) / 2, 0).Paint(Stone)
            .Add(Box(width + .06f, .07f, thick + .06f, .015f).Move(0, height - .05f, 0).Paint(Mortar));
        for (int i = 0; i <= gaps; i++)
        {
            float x = (i - gaps / 2f) * (width - tooth) / gaps;
            s.Add(Box(tooth, .2f, thick, .02f).Move(x, height + .08f, 0).Paint(Stone));
        }
        int row = 0;
        for (float y = .16f; y < height - .2f; y += .19f, row++)            // single stones, here and there
            for (int i = 0; i < (int)(width / .45f); i++)
            {
                if ((i * 7 + row * 5) % 4 != 0) continue;
                float x = (i + .5f) * .45f - width / 2 + row % 2 * .1f;
                s.Add(Box(.24f, .12f, .03f, .012f).Move(x, y, thick / 2).Paint(i % 2 == 0 ? Mortar : "#dcd5e2"));
            }
        return s;
    }

    /// <summary>
    /// A little bay with two leaves in the colour that its template gives them, and behind them a dark place, "1". It is placed by its sill, and its back touches
    /// a wall.
    /// </summary>
    static Toy Shutter()
    {
        const float half = .42f, tall = 1.04f, front = .32f, back = -.25f;
        var bay = Box(2 * half, tall, .03f, .01f).Move(0, tall / 2, back).Paint("#4a4358")
            .Add(Box(.05f, tall + .06f, front - back, .012f).Move(half + .025f, tall / 2, (front + back) / 2).Paint(Cream).Mirror(),
            Box(2 * half + .2f, .08f, front - back + .12f, .025f).Move(0, -.04f, (front + back) / 2 + .05f).Wood(Oak),
            Box(2 * half + .1f, .06f, front - back, .015f).Move(0, tall + .03f, (front + back) / 2).Paint(Cream),
            Cut([new(-half - .12f, 0), new(half + .12f, 0), new(half + .04f, .09f), new(0, .17f), new(-half - .04f, .09f)],
            front - back + .04f, .015f).Move(0, tall + .06f, (front + back) / 2).Wood(Oak),
            Limb(P(half - .06f, -.06f, front - .02f), P(half - .06f, -.26f, back + .04f), .025f, .025f, 8).Mirror().Wood(Oak));
        var toy = new Toy().Part("shutter", "", P(0, 0, 0), bay).Part("1", "shutter", P(0, 0, -.09f));
        foreach (int x in new[] { -1, 1 })
        {
            var leaf = Box(half - .01f, tall - .02f, .03f, .01f).Move(half / 2, tall / 2, 0).Tinted()
                .Add(Box(half - .09f, tall - .12f, .034f, .005f).Move(half / 2, tall / 2, 0).Paint("#5d7f86"));
            for (int i = 0; i < 8; i++) leaf.Add(Box(half - .1f, .08f, .02f, .006f).Turn(0, 24).Move(half / 2, .12f + i * .113f, .012f)
                .Tinted());
            leaf.Add(Ball(.026f, 10).Move(half - .05f, tall / 2, .04f).Metal(Brass));
            toy.Part(x < 0 ? "leaf1" : "leaf2", "shutter", P(x * half, 0, front + .02f), x < 0 ? leaf : leaf.Size(-1, 1, 1));
        }
        return toy;
    }
}

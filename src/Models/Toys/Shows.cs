namespace Models;

/// <summary>Larger pieces of a fair that carry targets, on joints named "1", "2" and so on.</summary>
static class Shows
{
    const string Shade = "#5fa8a6", Pale = "#8fc7c1";

    // ---------------------------------------------------------------- the windmill

    const float Sail = 1.35f;

    /// <summary>A mill on legs, placed by its hub. A disc can ride on each of its four sails.</summary>
    public static Toy Windmill()
    {
        var tower = Lathe(10, .02f, (0, -1.5f), (.5f, -1.5f), (.36f, .12f), (0, .12f)).Paint(Cream)
            .Add(Lathe(10, .03f, (0, .1f), (.46f, .1f), (.3f, .38f), (.04f, .56f), (0, .56f)).Paint(Shade),
                Lathe(10, .01f, (.3f, -1.02f), (.472f, -1.02f), (.452f, -.82f), (.3f, -.82f)).Paint(Shade),
                Disc(.13f, .05f, .015f, 20).Move(0, -.5f, .43f).Paint(Navy), Ringlet(.14f, .028f, 20, 6).Move(0, -.5f, .44f).Paint(Oak),
                Limb(P(.3f, -1.45f, .1f), P(.5f, -4, .16f), .06f, .07f, 8).Wood(Oak).Mirror(),
                Limb(P(0, 0, 0), P(0, 0, .5f), .05f, .05f, 10).Wood(Walnut)).Move(0, 0, -.62f);
        var toy = new Toy().Part("tower", "", P(0, 0, 0), tower)
            .Part("sails", "tower", P(0, 0, 0), Disc(.12f, .14f, .03f, 20).Paint(Oak), Star(.08f, .03f).Move(0, 0, .08f).Paint(Sun));
        for (int i = 0; i < 4; i++)
        {
            var cloth = Cut([new(.03f, .26f), new(.24f, .34f), new(.24f, Sail - .18f), new(.03f, Sail - .1f)], .02f, .005f, .03f).Paint(i % 2 == 0 ? Pale : Cream);
            var sail = Limb(P(0, .05f, 0), P(0, Sail, 0), .026f, .02f, 6).Wood(Oak).Add(cloth);
            for (int rung = 0; rung < 4; rung++) sail.Add(Box(.24f, .022f, .03f, .005f).Move(.12f, .36f + rung * .24f, .008f).Wood(Oak));
            toy.On("sails", sail.Turn(0, 0, -90 * i).Move(0, 0, -.04f));
            float a = i * MathF.PI / 2;
            toy.Part($"{i + 1}", "sails", P(MathF.Sin(a) * Sail, MathF.Cos(a) * Sail, .03f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- the little ship

    /// <summary>A toy ship that rocks on its waves. "mast" carries what hangs high, "1" and "2" what is pinned to its side.</summary>
    public static Toy Ship()
    {
        var hull = Cut([new(-.95f, .34f), new(-.72f, -.16f), new(.62f, -.16f), new(1.02f, .42f), new(.72f, .3f), new(-.6f, .24f)], .46f, .05f, .06f).Paint(Shade)
            .Add(Cut([new(-.93f, .33f), new(-.88f, .22f), new(.88f, .26f), new(1, .4f), new(.72f, .3f), new(-.6f, .24f)], .49f, .02f, .02f).Paint(Cream),
                Box(.5f, .2f, .3f, .03f).Move(-.42f, .34f, 0).Wood(Oak), Box(.58f, .05f, .38f, .015f).Move(-.42f, .46f, 0).Paint(Pale),
                Limb(P(.1f, .2f, 0), P(.1f, 1.95f, 0), .035f, .025f, 8).Wood(Oak), Ball(.045f, 10).Move(.1f, 1.97f, 0).Metal(Brass),
                Limb(P(-.3f, 1.6f, .01f), P(.5f, 1.6f, .01f), .018f, .018f, 6).Wood(Oak),
                Tube(.007f, .007f, 4, 0, P(.1f, 1.9f, 0), P(.92f, .4f, 0)).Add(Tube(.007f, .007f, 4, 0, P(.1f, 1.9f, 0), P(-.9f, .34f, 0))).Paint(Cream),
                Cut([new(0, 0), new(-.3f, .07f), new(0, .15f)], .012f, .003f).Sways(p => -p.X * .3f).Move(.08f, 1.78f, 0).Felt(Plum));
        var waves = new Solid();
        foreach (var (z, y, phase, colour) in new[] { (.32f, -.06f, 0f, "#5fb4cf"), (-.32f, .03f, 2f, "#24658c") })
            waves.Add(Cut([new(-1.25f, -.45f), new(1.25f, -.45f), .. Enumerable.Range(0, 41).Select(k => new Vector2(1.25f - k * .0625f, .04f * MathF.Sin(k * .63f + phase)))],
                .05f, .015f).Move(0, y, z).Paint(colour));
        return new Toy().Part("sea", "", P(0, 0, 0), waves).Part("ship", "sea", P(0, 0, 0), hull)
            .Part("mast", "ship", P(.1f, 1.3f, .06f)).Part("1", "ship", P(-.32f, .06f, .25f)).Part("2", "ship", P(.38f, .06f, .25f));
    }

    // ---------------------------------------------------------------- shutters

    public const int Bays = 4, Boards = 3;
    const float BayWidth = .72f, BoardHeight = .74f;

    /// <summary>A cupboard with three boards in each of four bays, each behind a shutter of its own. Places are counted bay by bay, from below.</summary>
    public static Toy Shutters()
    {
        const float width = Bays * BayWidth, height = Boards * BoardHeight, depth = .5f;
        var frame = Box(width, height, .04f, .01f).Move(0, height / 2, -depth / 2).Paint("#42627a")
            .Add(Box(width + .3f, .14f, depth + .14f, .03f).Move(0, height + .1f, 0).Wood(Oak), Box(width + .2f, .1f, depth + .06f, .02f).Move(0, -.05f, 0).Wood(Oak),
                Limb(P(width / 2 - .1f, -.1f, 0), P(width / 2, -2.6f, 0), .06f, .07f, 8).Wood(Oak).Mirror());
        for (int i = 0; i <= Bays; i++) frame.Add(Box(.06f, height, depth, .012f).Move((i - Bays / 2f) * BayWidth, height / 2, 0).Wood(Oak));
        for (int i = 1; i < Boards; i++) frame.Add(Box(width, .04f, depth - .08f, .01f).Move(0, i * BoardHeight, -.03f).Wood("#d9a765"));
        var toy = new Toy().Part("cupboard", "", P(0, 0, 0), frame);
        for (int bay = 0; bay < Bays; bay++)
        {
            float x = (bay - (Bays - 1) / 2f) * BayWidth;
            const int slats = 12;
            var shutter = new Solid();
            for (int i = 0; i < slats; i++)
                shutter.Add(Box(BayWidth - .07f, height / slats - .012f, .035f, .012f).Move(0, -(i + .5f) * height / slats, 0).Paint(i % 2 == 0 ? Pale : Shade));
            toy.Part($"shutter{bay + 1}", "cupboard", P(x, height, depth / 2 - .04f), shutter.Add(Ball(.035f, 10).Move(0, -height + .1f, .03f).Metal(Brass)));
            for (int board = 0; board < Boards; board++)
                toy.Part($"{bay * Boards + board + 1}", "cupboard", P(x, board * BoardHeight + (board == 0 ? 0 : .02f), -.08f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- the revolving stage

    /// <summary>A round stage cut into four scenes, which come to the front one after the other. Each has three places.</summary>
    public static Toy Stage()
    {
        const float radius = 1.5f, tall = 1.5f;
        var drum = Lathe(40, .02f, (0, -.34f), (radius, -.34f), (radius, 0), (0, 0)).Paint("#42627a")
            .Add(Lid(radius + .03f, .05f, 40).Move(0, .03f, 0).Wood(Oak));
        string[] walls = [Shade, "#b58fb0", "#d9b56c", "#8fa9c7"];
        for (int i = 0; i < 4; i++)
        {
            var half = Box(radius - .04f, tall, .03f, .01f).Move(radius / 2, tall / 2 + .03f, .018f).Paint(walls[i]);
            drum.Add(half.Copy().Turn(45 + i * 90), half.Copy().Size(1, 1, -1).Turn(135 + i * 90));
        }
        for (int i = 0; i < 16; i++) drum.Add(Ball(.035f, 8).Move(0, -.16f, radius + .01f).Turn(i * 22.5f).Glow(Lamp));
        drum.Add(Ball(.07f, 12).Move(0, tall + .08f, 0).Metal(Brass));
        var toy = new Toy().Part("foot", "", P(0, 0, 0), Lathe(24, .02f, (0, -.9f), (.7f, -.9f), (.55f, -.36f), (0, -.36f)).Wood(Walnut)).Part("stage", "foot", P(0, 0, 0), drum);
        for (int scene = 0; scene < 4; scene++)
            for (int i = 0; i < 3; i++)
            {
                var at = Vector3.Transform(P((i - 1) * .5f, .03f, i == 1 ? .75f : 1), Quaternion.CreateFromYawPitchRoll(scene * MathF.PI / 2, 0, 0));
                toy.Part($"{scene * 3 + i + 1}", "stage", at);
            }
        return toy;
    }
}

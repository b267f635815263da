namespace Models;

/// <summary>Levels 61 to 70, which end in a rush hour of toy cars.</summary>
public sealed class RushHour : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("encore-tray", Kind.Hanging, Tray),
        new("caterpillar", Kind.Hanging, Caterpillar),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765";

    /// <summary>A little turning stage on a post, placed by its floor before the screen. Who comes next waits behind that.</summary>
    static Toy Tray()
    {
        const float back = -.26f, radius = .56f;
        var floor = Disc(radius, .07f, .015f, 32).Turn(0, 90).Move(0, -.035f, back).Wood(Plank)
            .Add(Ringlet(radius, .03f, 32, 8).Turn(0, 90).Move(0, -.04f, back).Metal(Brass),
                Lathe(16, .01f, (0, -.2f), (.09f, -.2f), (.16f, -.08f), (0, -.08f)).Move(0, 0, back).Paint(Dark),
                Limb(P(0, -.15f, back), P(0, -4, back), .05f, .06f, 10).Wood(Oak));
        var screen = Cut([new(-.34f, 0), new(.34f, 0), new(.34f, .62f), new(.2f, .78f), new(0, .84f), new(-.2f, .78f), new(-.34f, .62f)], .05f, .015f, .03f)
            .Move(0, 0, back).Paint(Cream).Add(Star(.09f, .02f).Move(0, .66f, back + .04f).Paint(Shade));
        for (int i = -2; i <= 2; i++)
            screen.Add(Ball(.025f, 8).Move(i * .13f, .8f - .02f * i * i, back + .04f).Glow(Lamp));
        return new Toy().Part("tray", "", P(0, 0, 0), floor, screen);
    }

    const int Segments = 4;
    const float Apart = .98f;

    /// <summary>It crawls along a plank from one edge of the view to the other, with trays on its back: "1" to "4", from the tail to the head.</summary>
    static Toy Caterpillar()
    {
        const float half = 4;
        var road = Box(2 * half, .08f, .5f, .02f).Move(0, -.53f, 0).Wood(Oak).Add(Box(2 * half, .13f, .04f, .015f).Move(0, -.56f, .26f).Paint(Pale));
        for (int i = 0; i < 7; i++)
            road.Add(Limb(P((i - 3) * 1.25f, -.56f, 0), P((i - 3) * 1.25f, -4, 0), .05f, .06f, 8).Wood(Oak));
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("worm", "road", P(0, 0, 0));
        for (int i = 1; i <= Segments; i++)
        {
            var at = P((i - 2.8f) * Apart, 0, 0);
            toy.Part($"s{i}", "worm", at, Segment(i % 2 == 0 ? Shade : Pale)).Part($"{i}", $"s{i}", P(0, 0, 0));
        }
        return toy.Part("head", "worm", P((Segments + .05f - 2.8f + .72f) * Apart, -.06f, 0), Head());
    }

    /// <summary>A barrel on wheels, with a tray on top.</summary>
    static Solid Segment(string colour)
    {
        var wheel = Disc(.11f, .05f, .012f, 18).Paint(Dark).Add(Disc(.04f, .06f, .01f, 12).Metal(Brass));
        return Ball(.32f, 22).Size(1.3f, .56f, .7f).Move(0, -.25f, 0).Paint(colour).Add(
            Box(.9f, .045f, .44f, .015f).Move(0, -.025f, 0).Wood(Plank),
            Ball(.09f, 10).Move(.47f, -.27f, 0).Metal(Brass),
            wheel.Move(.2f, -.38f, .2f).Mirror());
    }

    /// <summary>It looks where it crawls, and a little at the player.</summary>
    static Solid Head()
    {
        var head = Ball(.34f, 26).Paint(Pale).Add(Ball(.07f, 14).Size(1, .8f, 1).Move(.2f, -.05f, .3f).Paint("#e9a99b"));
        foreach (float x in new[] { -.02f, .2f })
            head.Add(Ball(.095f, 16).Move(x, .09f, .27f).Paint(Cream), Ball(.05f, 12).Move(x + .03f, .09f, .345f).Paint(Ink));
        head.Add(Tube(.016f, .016f, 6, .3f, P(-.04f, -.12f, .315f), P(.08f, -.17f, .305f), P(.2f, -.13f, .27f)).Paint(Ink));
        foreach (float z in new[] { .1f, -.1f })
            head.Add(Tube(.016f, .012f, 6, .3f, P(.02f, .3f, z), P(.08f, .5f, z * 1.5f), P(.2f, .58f, z * 1.8f)).Paint(Dark),
                Ball(.05f, 12).Move(.2f, .58f, z * 1.8f).Metal(Brass));
        return head;
    }
}

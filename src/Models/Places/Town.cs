/*
 * Builds houses, shops, street lamps and huts from boxes, cut outlines and turned profiles. Each
 * method returns a Solid that stands on y = 0 and is centred on x = 0, so that a scene only has to
 * turn and place it. Fronts of the buildings face +Z, and details there are layered by small steps
 * in z, so that a later layer stands out from the one behind. Many measures follow from width and
 * height.
 */
namespace Models;

/// <summary>Houses, shops and lamps of every waterfront and street.</summary>
static class Town
{
    const string Lit = "#ffcf70";

    /// <summary>A town house with lit or dark windows, with snow on it in winter.</summary>
    public static Solid House(string wall, string roof, float width = 2.2f, float height = 2.8f, bool lit = false, bool snow = false)
    {
        float w = width, h = height;
        // The snow flag whitens only the sills and caps the chimney; a white roof has to come in
        // through the roof colour.
        string sill = snow ? Snow : Cream;
        // Roof and chimney scale with w so that they keep meeting: at w = 2.2 the chimney starts
        // .35 above the wall, where the roof surface is at about .57, and so its foot stays
        // buried.
        var s = Box(w, h, 1.9f, .05f).Move(0, h / 2, 0).Paint(wall).Add(
            Box(w + .06f, .22f, 1.96f, .04f).Move(0, .11f, 0).Paint("#8d8f9c"),
            Cut([new(-w * .58f, -.05f), new(w * .58f, -.05f), new(w * .5f, .12f), new(0, w * .52f), new(-w * .5f, .12f)], 2.15f, .06f, .05f)
                .Move(0, h, 0).Felt(roof),
            Box(.3f, .8f, .3f, .03f).Move(w * .28f, h + w * .34f, -.3f).Paint(Coral),
            Box(.5f, 1, .08f, .02f).Move(-w * .22f, .5f, .95f).Paint(Walnut),
            Box(.62f, .08f, .12f, .02f).Move(-w * .22f, 1.05f, .96f).Paint(Cream),
            Ball(.035f, 6).Move(-w * .22f + .16f, .5f, 1).Metal(Brass));
        if (snow) s.Add(Ball(.17f, 8).Size(1.2f, .6f, 1.2f).Move(w * .28f, h + w * .34f + .4f, -.3f).Felt(Snow));
        // Three windows, not four: the place at the lower left belongs to the door.
        foreach (var (x, y) in new[] { (w * .22f, .72f), (-w * .22f, h - .75f), (w * .22f, h - .75f) })
        {
            var pane = Box(.42f, .52f, .07f, .015f).Move(x, y, .97f);
            // Front faces lie at z = .98 for the frame, 1.005 for the pane and 1.015 for the bar;
            // equal depths would flicker or hide the pane.
            s.Add(Box(.56f, .66f, .06f, .02f).Move(x, y, .95f).Paint(Cream), lit ? pane.Glow(Lit) : pane.Gloss("#a9d6e4", .1f),
                Box(.03f, .52f, .09f, .005f).Move(x, y, .97f).Paint(Cream),
                    Box(.62f, .06f, .16f, .02f).Move(x, y - .34f, .99f).Paint(sill));
        }
        return s;
    }

    /// <summary>A shop front with window, door, awning and sign board, which faces the player like a stage wing.</summary>
    public static Solid Shop(string wall, string a, string b, string sign, Solid emblem, float width = 2.8f, float height = 3.1f)
    {
        float w = width, h = height;
        const string light = "#ffd98c";
        var s = Box(w, h, 1.8f, .05f).Move(0, h / 2, 0).Paint(wall).Add(
            Box(w + .16f, .2f, 1.96f, .05f).Move(0, h, 0).Paint(Cream),
            Box(w * .5f, 1.05f, .07f, .02f).Move(-w * .17f, .95f, .9f).Paint(Cream),
            Box(w * .5f - .14f, .9f, .08f, .02f).Move(-w * .17f, .95f, .92f).Glow(light),
            Box(.6f, 1.5f, .08f, .02f).Move(w * .31f, .75f, .9f).Paint(a),
            Box(.4f, .7f, .1f, .02f).Move(w * .31f, 1, .9f).Glow(light));
        for (int i = 0; i < 2; i++)
        {
            // Gives -w / 4 and w / 4, so -.7 and .7 at the default width; the left window is lit
            // and the right one dark.
            float x = (i - .5f) * w * .5f;
            var pane = Box(.46f, .46f, .09f, .02f).Move(x, h - .62f, .9f);
            s.Add(Box(.62f, .62f, .07f, .02f).Move(x, h - .62f, .9f).Paint(Cream), i == 0 ? pane.Glow(light) : pane.Gloss("#7b8fb0", .1f));
        }
        // The board's face is at z = .8 and its middle near h + .43, so an emblem built around its
        // own origin ends up centred just before it.
        return s.Add(Fittings.Awning(w + .1f, .6f, .26f, 7, a, b).Move(0, 1.95f, .88f),
            Cut([new(-.8f, 0), new(.8f, 0), new(.8f, .5f), new(.45f, .66f), new(-.45f, .66f), new(-.8f, .5f)], .1f, .03f, .06f)
                .Move(0, h + .1f, .75f).Paint(sign),
            emblem.Move(0, h + .41f, .83f));
    }

    public static Solid StreetLamp(float height, string colour, bool snow = false)
    {
        float h = height;
        // The height given is that of the post: lantern and roof come on top, so 2.9 makes a lamp
        // 3.36 tall. The roof begins .02 below the lantern's top to close the seam.
        var roof = Lathe(12, .02f, (0, h + .28f), (.21f, h + .28f), (.05f, h + .42f), (0, h + .46f));
        return Lathe(12, .02f, (0, 0), (.14f, 0), (.12f, .16f), (.05f, .3f), (.045f, h), (0, h)).Paint(colour)
            .Add(Lathe(12, .02f, (0, h), (.09f, h), (.15f, h + .3f), (0, h + .3f)).Glow("#ffe0a0"), snow ? roof.Felt(Snow)
                : roof.Paint(colour));
    }

    /// <summary>A small house of the map.</summary>
    public static Solid Hut(string wall, string roof) => Box(.8f, .62f, .7f, .04f).Move(0, .31f, 0).Paint(wall).Add(
        Cut([new(-.54f, .56f), new(.54f, .56f), new(0, 1.12f)], .86f, .05f, .06f).Felt(roof),
        Box(.2f, .36f, .04f, .015f).Move(-.16f, .2f, .35f).Paint(Walnut),
        Box(.2f, .2f, .04f, .015f).Move(.18f, .34f, .35f).Glow("#ffe08a"),
        Box(.13f, .4f, .13f, .02f).Move(.25f, 1.02f, -.1f).Paint(Red));
}

namespace Models;

/// <summary>
/// Where the friends are at home: a little playhouse with a paper sky, and a round stage for one. Behind a head lies nothing but light, and
/// all that is small stands at the sides.
/// </summary>
static class Playhouse
{
    public static IEnumerable<Model> All =>
    [
        new("playhouse", Kind.Scenery, Make) { Look = Look.Workshop, Eye = null },
        new("playhouse-stage", Kind.Thing, Stage) { Look = Look.Workshop },
    ];

    const float Floor = -.19f, Back = -1.25f;
    const string Velvet = "#8f3548", Gold = "#e0ac4a";

    public static Toy Make()
    {
        var s = Box(6, 6, .04f).Move(0, 1.6f, Back - .1f).Felt("#4e9fc0", .5f);
        (float Radius, string Colour)[] light = [(1.28f, "#5fb0cb"), (1.0f, "#74c0d4"), (.72f, "#8ccfdb")];
        for (int i = 0; i < light.Length; i++)
            s.Add(Disc(light[i].Radius, .03f, .006f, 72).Move(0, 1.16f, Back - .05f + i * .022f).Felt(light[i].Colour, .5f));
        s.Add(Hill(.62f, .085f, 4.1f, .4f).Move(0, 0, Back + .10f).Felt("#7cc0a4", .5f),
            Hill(.40f, .07f, 5.3f, 2.2f).Move(0, 0, Back + .22f)
            .Felt("#56a488", .5f));
        for (int i = 0; i < 22; i++)
            s.Add(Box(6, .06f, .235f, .008f).Move(0, Floor - .03f, Back + .2f + i * .24f).Wood(i % 3 == 0 ? "#a8713f" : "#b57c48", .45f));
        foreach (int side in new[] { -1, 1 })
        {
            s.Add(Revue.Drape(.56f, 2.7f, side).Move(side * 1.12f, Floor, Back + .42f).Felt(Velvet, .5f));
            foreach (var (x, y, size) in new[] { (.74f, 1.55f, .030f), (.60f, 1.82f, .022f), (.84f, 1.24f, .022f) })
                s.Add(Star(size * 2, .014f).Move(side * x, y, Back + .08f).Metal(Gold, .25f),
                    Limb(P(side * x, y + size * 2, Back + .08f), P(side * x, 2.4f, Back + .08f), .0025f, .0025f, 4).Felt("#d9eef2"));
        }
        // The board above the curtain is as calm as what stands before it needs.
        return s.Add(Revue.Swag(3.2f, .34f).Move(0, 2.16f, Back + .60f).Felt(Velvet, .5f),
            Box(4, 1.4f, .05f).Move(0, 2.82f, Back + .62f).Felt("#4a3f78", .5f),
            Limb(P(-2, 2.13f, Back + .66f), P(2, 2.13f, Back + .66f), .022f, .022f, 10).Metal(Gold, .25f));
    }

    /// <summary>A paper hill across the whole place, in soft waves.</summary>
    static Solid Hill(float height, float wave, float often, float from)
    {
        List<Vector2> line = [new(2.6f, Floor), new(-2.6f, Floor)];
        for (int i = 0; i <= 52; i++)
        {
            float x = i * .1f - 2.6f;
            line.Add(new(x, Floor + height + wave * MathF.Sin(x * often + from) + .07f * x * x));
        }
        return Cut(line, .03f, .006f);
    }

    /// <summary>The stage for one: lamps around it, a golden rim, a star where she stands.</summary>
    public static Toy Stage()
    {
        var lamps = new Solid();
        for (int i = 0; i < 24; i++)
        {
            float a = (i + .5f) * MathF.Tau / 24;
            lamps.Add(Ball(.021f, 10).Move(.80f * MathF.Sin(a), Floor * .53f, .80f * MathF.Cos(a)));
        }
        return Lathe(72, .018f, (0, Floor), (.84f, Floor), (.84f, Floor + .03f), (.80f, Floor + .04f), (.80f, -.05f), (0, -.05f))
            .Paint("#5a3f86")
            .Add(Lathe(72, .012f, (0, -.052f), (.83f, -.052f), (.83f, 0), (0, 0)).Paint(Cream, roughness: .3f),
                Lathe(72, .004f, (.765f, -.006f), (.785f, -.006f), (.785f, .006f), (.765f, .006f)).Metal(Brass, .2f),
                lamps.Glow(Lamp));
    }
}

using static System.MathF;

namespace Models;

/// <summary>Levels 251 and 252: the wind chases a hat, and a weather house can't make up its mind. A windsock says where it blows from in all ten.</summary>
public sealed class StormStreet : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("crooked-house", Kind.Hanging, CrookedHouse) { Finest = .48f },
        new("chased-hat", Kind.Hanging, ChasedHat) { Finest = .56f },
        new("flying-lamp", Kind.Hanging, FlyingLamp) { Finest = .56f },
        new("hat-stairs", Kind.Thing, Stairs) { Finest = .48f },
        new("weather-house", Kind.Hanging, WeatherHouse) { Finest = .48f },
        new("flower-sill", Kind.Hanging, FlowerSill) { Finest = .56f },
        new("wind-sock", Kind.Hanging, WindSock) { Finest = .56f },
        new("far-ring", Kind.Hanging, FarRing) { Finest = .3f },
    ];

    internal const string Grey = "#8b95a8", Thunder = "#66718a", Edge = "#fbeccb", Slate = "#7b8296";

    // ---------------------------------------------------------------- what the whole chapter has

    /// <summary>A cloud of some lumps, before the bright edge that the sun behind it draws.</summary>
    internal static Solid Cloud(string colour, string shade) => Egg(.5f, .36f, .32f, 20).Felt(colour)
        .Add(Egg(.33f, .26f, .28f, 16).Move(-.42f, -.05f, .02f).Felt(shade), Egg(.33f, .26f, .28f, 16).Move(.42f, -.05f, .02f).Felt(colour),
        Egg(.3f, .28f, .26f, 16).Move(-.17f, .23f, -.03f).Felt(colour), Egg(.26f, .24f, .24f, 15).Move(.2f, .2f, -.02f).Felt(shade),
        Egg(.36f, .3f, .1f, 16).Move(-.19f, .28f, -.2f).Paint(Edge), Egg(.34f, .27f, .1f, 16).Move(.24f, .24f, -.2f).Paint(Edge),
        Egg(.38f, .29f, .1f, 16).Move(-.45f, 0, -.2f).Paint(Edge), Egg(.38f, .29f, .1f, 16).Move(.46f, 0, -.2f).Paint(Edge));

    /// <summary>A striped sock on a pole, placed by the top of that. It points to the right, and "move wind-left" or "wind-turns" say otherwise.</summary>
    static Toy WindSock()
    {
        var toy = new Toy().Part("pole", "", P(0, 0, 0), Limb(P(0, .1f, 0), P(0, -6, 0), .035f, .05f, 10).Wood(Oak),
            Ball(.07f, 14).Move(0, .14f, 0).Metal(Brass));
        string parent = "pole";
        for (int i = 0; i < 4; i++)
        {
            float wide = .2f - i * .035f;
            toy.Part($"sock{i + 1}", parent, i == 0 ? P(.05f, 0, 0) : P(.32f, 0, 0),
                Lathe(20, .008f, (0, 0), (wide, 0), (wide - .03f, .33f), (0, .33f)).Turn(0, 0, -90).Felt(i % 2 == 0 ? Dark : Cream));
            parent = $"sock{i + 1}";
        }
        return toy;
    }

    /// <summary>A floor with a steel net above it, high in the sky. Clouds drive small cars on it, "car1" to "car3", and poles strike "sparks" from the net.</summary>
    static Toy FarRing()
    {
        var ring = Lid(1.5f, .1f, 18).Size(1, 1, .5f).Wood(Plank).Add(Band(1.46f, 1.56f, -.12f, .2f).Size(1, 1, .5f).Paint(Shade),
            Cloud(Snow, "#d5dbe6").Size(1.9f, .7f, .8f).Move(0, -.35f, -.1f));
        foreach (int x in new[] { -1, 1 }) ring.Add(Limb(P(x * 1.45f, 0, 0), P(x * 1.45f, 1.15f, 0), .035f, .035f, 5).Metal(Steel));
        for (int i = 0; i < 9; i++) ring.Add(Limb(P(-1.45f + i * .3625f, 1.15f, -.5f), P(-1.45f + i * .3625f, 1.15f, .5f), .014f, .014f, 3)
            .Metal(Steel));
        for (int i = 0; i < 3; i++) ring.Add(Limb(P(-1.45f, 1.15f, -.5f + i * .5f), P(1.45f, 1.15f, -.5f + i * .5f), .018f, .018f, 3)
            .Metal(Steel));
        var toy = new Toy().Part("ring", "", P(0, 0, 0), ring);
        for (int i = 0; i < 3; i++)
            toy.Part($"car{i + 1}", "ring", P((i - 1) * .9f, .05f, .1f),
                Lathe(10, .03f, (0, 0), (.32f, 0), (.34f, .12f), (.24f, .26f), (0, .28f)).Paint(i == 1 ? Pale : Dark),
                Egg(.25f, .18f, .16f, 14).Felt(Grey).Add(Egg(.15f, .15f, .14f, 12).Move(-.1f, .12f, 0).Felt(Slate)).Move(0, .46f, 0),
                Limb(P(0, .3f, -.18f), P(0, 1.08f, -.2f), .014f, .014f, 3).Metal(Steel));
        toy.Part("sparks", "ring", P(0, 1.15f, .1f));
        for (int i = 0; i < 3; i++) toy.On("sparks", Star(.16f, .04f).Move((i - 1) * .9f, 0, 0).Glow("#ffe9a8"));
        return toy;
    }

    // ---------------------------------------------------------------- 251: a hat in the street

    /// <summary>A crooked little house that holds its breath. It has room for a shutter above the other, 6 apart, and is placed by the sill of the lower one.</summary>
    static Toy CrookedHouse()
    {
        var house = Cut([new(-.6f, -1.6f), new(.56f, -1.6f), new(.63f, .6f), new(.57f, 2.5f),
            new(-.67f, 2.42f), new(-.57f, .5f)], .9f, .03f).Move(0, 0, -.48f).Tinted()
            .Add(Box(1.34f, 4, .94f, .04f).Move(0, -3.5f, -.48f).Paint("#bdb09a", roughness: .8f),
            Cut([new(-.58f, 0), new(.6f, 0), new(.06f, .62f)], .86f, .03f).Move(0, 2.42f, -.48f).Tinted());
        foreach (int x in new[] { -1, 1 })
        {
            house.Add(Box(.98f, .1f, 1.16f, .03f).Turn(0, 0, x * -44).Move(x * .36f + .04f, 2.72f, -.4f).Paint("#a5695c", roughness: .8f),
                Limb(P(x * .56f, -1.5f, 0), P(x * .58f, 2.4f, 0), .04f, .04f, 6).Wood(Walnut));
            for (int i = 0; i < 4; i++) house.Add(Detail.Far(.4f, () => Box(.22f, .05f, .3f, .015f)).Turn(0, 0, x * -44)
                .Move(x * (.16f + i * .17f) + .04f, 3.02f - i * .166f, .08f).Paint(i % 2 == 0 ? "#b97a69" : "#965d52"));
        }
        house.Add(Limb(P(-.6f, 1.04f, 0), P(.6f, 1.0f, 0), .04f, .04f, 6).Wood(Walnut),
            Limb(P(-.6f, -.3f, 0), P(.6f, -.34f, 0), .04f, .04f, 6).Wood(Walnut), Eyes(.16f, .1f).Move(.03f, 2.62f, -.02f),
            Egg(.05f, .06f, .03f, 14).Move(.03f, 2.46f, -.01f).Paint(Ink));
        // his door, and a lamp that the wind has turned
        house.Add(Box(.5f, .94f, .06f, .02f).Move(0, -.98f, -.01f).Wood(Walnut),
            Box(.4f, .84f, .04f, .015f).Move(0, -.98f, .02f).Paint(Shade), Ball(.03f, 10).Move(.13f, -.98f, .06f).Metal(Brass),
            Box(.8f, .12f, .36f, .03f).Move(0, -1.5f, .1f).Paint("#b9b2a5"),
            Box(.16f, .42f, .2f, .02f).Move(-.4f, 2.95f, -.5f).Paint("#a58d80"), Tube(.02f, .02f, 8, 1, P(.42f, -.55f, 0),
            P(.44f, -.5f, .16f), P(.5f, -.58f, .2f)).Metal(Steel), Ball(.06f, 12).Move(.52f, -.66f, .2f).Glow(Lamp));
        return house;
    }

    /// <summary>The toymaker's hat tumbles along, and the wind runs after it with puffed cheeks. Both are placed by the middle of the street.</summary>
    static Toy ChasedHat()
    {
        const string silk = "#7d5a9c", air = "#d3e6f1", curl = "#a9c9de";
        var hat = Lathe(30, .02f, (0, -.34f), (.5f, -.34f), (.52f, -.29f), (.29f, -.26f), (.27f, 0), (.34f, .4f), (0, .4f)).Felt(silk)
            .Add(Band(.268f, .31f, -.25f, -.12f).Felt(Cream), Tube(.02f, .004f, 6, 1, P(.29f, -.16f, .06f),
            P(.46f, .06f, .1f), P(.44f, .3f, .12f)).Paint(Cream));
        var wind = Egg(.46f, .42f, .34f, 28).Felt(air).Add(Egg(.2f, .17f, .16f, 20).Move(.27f, -.1f, .22f).Mirror().Felt(air),
            Egg(.1f, .08f, .03f, 14).Move(.3f, -.08f, .36f).Mirror().Paint(Cheek), Eyes(.14f, .1f).Move(0, .13f, .3f),
            Ringlet(.07f, .03f, 20, 8).Move(0, -.14f, .37f).Paint("#8fb3c9"), Ball(.055f, 12).Move(0, -.14f, .36f).Paint(Ink),
            Limb(P(.08f, .31f, .3f), P(.24f, .35f, .25f), .022f, .018f, 6).Mirror().Paint("#7fa3ba"));
        // he is all curls behind
        for (int i = 0; i < 5; i++)
        {
            float a = (i - 2) * .55f, thick = .075f - Abs(i - 2) * .01f;
            wind.Add(Tube(thick, .012f, 10, 1, [.. Enumerable.Range(0, 15).Select(k => k / 14f)
                .Select(k => P(-.28f - .95f * k - .16f * k * Sin(k * 9 + i), .42f * Sin(a) + .2f * Sin(k * 6 + i * 1.4f) * k + .2f * k
                * a, -.08f - .06f * i))]).Felt(i % 2 == 0 ? air : curl));
        }
        for (int i = 0; i < 4; i++) wind.Add(Tube(.06f, .02f, 10, 1, [.. Enumerable.Range(0, 10).Select(k => k / 9f)
            .Select(k => P((i - 1.5f) * .17f + .14f * Sin(k * 5),
            .34f + .24f * Sin(k * 3.1f), .06f * Cos(k * 5)))]).Felt(i % 2 == 0 ? curl : air));
        return new Toy().Part("street", "", P(0, 0, 0)).Part("hat", "street", P(-1.1f, -.8f, 0), hat)
            .Part("wind", "street", P(-1.5f, -1.4f, 0), wind);
    }

    /// <summary>A lamppost that the wind has pulled out, with "1" at its foot. It is placed by its middle.</summary>
    static Toy FlyingLamp() => new Toy().Part("air", "", P(0, 0, 0))
        .Part("lamp", "air", P(0, 0, 0), Limb(P(0, -1.1f, 0), P(0, .9f, 0), .05f, .035f, 10).Paint(Dark),
        Lathe(20, .02f, (0, -1.3f), (.2f, -1.3f), (.16f, -1.16f), (.06f, -1), (0, -1)).Paint(Dark),
        Lathe(8, .01f, (0, .86f), (.1f, .86f), (.17f, 1.16f), (0, 1.16f)).Glow(Lamp),
        Lathe(16, .01f, (0, 1.16f), (.22f, 1.16f), (.05f, 1.34f), (0, 1.36f)).Paint(Dark),
        Eyes(.06f, .04f).Move(0, 1.02f, .13f)).Part("1", "lamp", P(.1f, -.95f, .1f));

    /// <summary>Five broad steps lead up the street, 2.2 higher and 4 farther each. They stand on the ground, and the lowest is 4.2 high.</summary>
    static Toy Stairs()
    {
        var stairs = new Solid();
        for (int i = 0; i < 5; i++)
        {
            float top = .84f + i * .44f, z = .8f - i * .8f, half = .66f - i * .025f;
            stairs.Add(Box(2 * half, top, .84f, .03f).Move(0, top / 2 - .02f, z).Paint(i % 2 == 0 ? "#b5ada0" : "#a9a197", roughness: .8f),
                Box(2 * half + .08f, .08f, .9f, .025f).Move(0, top - .04f, z + .02f).Paint("#cdc5b6", roughness: .7f));
            for (int k = -2; k <= 2; k++) stairs.Add(Detail.Far(.3f, () => Box(.2f, .12f, .03f, .015f))
                .Move(k * .25f + i % 2 * .06f, top - .26f, z + .42f).Paint(k % 2 == 0 ? "#9d958a" : "#c2baac"));
        }
        return stairs;
    }

    // ---------------------------------------------------------------- 252: the weather house

    /// <summary>
    /// A gable with two doors: on one beam a tin man with an umbrella and a tin woman with a fan come out in turn. Six shutters have room beside and above them. It is
    /// placed by the sill of its doors.
    /// </summary>
    static Toy WeatherHouse()
    {
        const string wall = "#ead9b8", beam = "#8f6747";
        var house = Cut([new(-2.62f, -.4f), new(2.62f, -.4f), new(2.62f, 1.5f), new(0, 3.9f), new(-2.62f, 1.5f)], .8f, .03f)
            .Move(0, 0, -.44f).Paint(wall, roughness: .8f).Add(Box(5.5f, .16f, 1.5f, .04f).Move(0, -.4f, -.1f).Wood(Oak),
            Box(5.2f, .13f, .08f, .02f).Move(0, 1.52f, -.02f).Wood(beam),
            Box(2.3f, .11f, .08f, .02f).Move(0, 2.88f, -.02f).Wood(beam));
        foreach (int x in new[] { -1, 1 })
        {
            house.Add(Box(3.86f, .16f, 1.4f, .04f).Turn(0, 0, x * -42.5f).Move(x * 1.42f, 2.76f, -.2f).Paint("#a5695c", roughness: .8f),
                Box(3.9f, .1f, .08f, .03f).Turn(0, 0, x * -42.5f).Move(x * 1.4f, 2.64f, .46f).Paint(Cream));
            for (int i = 0; i < 11; i++) house.Add(Detail.Far(.4f, () => Disc(.085f, .05f, .015f, 14))
                .Move(x * (.2f + i * .24f), 3.68f - i * .22f, .48f).Paint(i % 2 == 0 ? Cream : Pale));
            house.Add(Limb(P(x * 1.5f, 1.56f, 0), P(x * 2.1f, 1.98f, 0), .05f, .05f, 6).Wood(beam),
                Limb(P(x * 2.54f, -.3f, 0), P(x * 2.54f, 1.5f, 0), .06f, .06f, 6).Wood(beam),
                Limb(P(x * .92f, -.3f, 0), P(x * .92f, 1.46f, 0), .05f, .05f, 6).Wood(beam));
            // the doors, with room for a beam
            house.Add(Cut([new(-.4f, 0), new(.4f, 0), new(.4f, 1.32f),
                .. Enumerable.Range(1, 9).Select(k =>
                new Vector2(.4f * Cos(k * PI / 9), 1.32f + .34f * Sin(k * PI / 9)))], .06f, .02f).Move(x * .46f, -.3f, -.03f).Paint(Cream),
                Cut([new(-.33f, 0), new(.33f, 0), new(.33f, 1.32f),
                .. Enumerable.Range(1, 9).Select(k =>
                new Vector2(.33f * Cos(k * PI / 9), 1.32f + .27f * Sin(k * PI / 9)))], .06f, .02f).Move(x * .46f, -.3f, 0).Paint("#3f3a46"),
                Limb(P(x * 2.4f, -.4f, -.1f), P(x * 2.5f, -6, -.1f), .1f, .13f, 12).Wood(Oak),
                Tube(.04f, .04f, 8, 1, P(x * 2.5f, -.44f, .4f), P(x * 2, -.9f, .2f), P(x * 1.3f, -.62f, .3f)).Wood(Oak));
        }
        // what it says, it doesn't know
        house.Add(Disc(.3f, .1f, .02f, 32).Move(0, 2.1f, .02f).Metal(Brass), Disc(.25f, .06f, .01f, 30).Move(0, 2.1f, .07f).Paint(Cream),
            Eyes(.1f, .062f).Move(0, 2.17f, .1f), Tube(.012f, .012f, 6, 1, P(-.1f, 1.98f, .11f), P(-.04f, 2.01f, .115f),
            P(.03f, 1.97f, .115f), P(.1f, 2, .11f)).Paint(Ink));
        var toy = new Toy().Part("house", "", P(0, 0, 0), house)
            .Part("needle", "house", P(0, 2.1f, .13f), Box(.02f, .2f, .012f, .004f).Move(0, .1f, 0).Paint("#a85f52"));
        toy.Part("beam", "house", P(0, -.28f, .1f), Box(1.7f, .08f, .2f, .02f).Wood(Oak),
            Disc(.1f, .2f, .02f, 18).Turn(0, 90).Metal(Brass));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "man" : "woman", "beam", P(x * .78f, .04f, 0), Tin(x < 0).Size(1.3f));
        return toy;
    }

    static Solid Tin(bool isMan)
    {
        string coat = isMan ? "#5f7c9c" : "#b07f93", light = isMan ? "#9db5ca" : "#dcbccb";
        var s = (isMan ? Trunk(.9f, (0, .2f, .15f), (.1f, .24f, .18f), (.46f, .26f, .19f), (.6f, .17f, .14f)) : Trunk(1, (0, .33f, .25f),
            (.06f, .33f, .25f), (.42f, .17f, .14f), (.6f, .17f, .13f))).Metal(coat).Add(
            Band(.2f, .27f, .3f, .36f).Size(1, 1, .8f).Metal(Brass), Ball(.2f, 24).Move(0, .78f, 0).Metal(light),
            Eyes(.075f, .05f).Move(0, .81f, .175f), Ball(.035f, 12).Move(0, .75f, .21f).Metal(Brass),
            Egg(.04f, .025f, .015f, 12).Move(.11f, .73f, .165f).Mirror().Paint(Cheek),
            Tube(.05f, .04f, 10, 1, P(-.22f, .5f, 0), P(-.34f, .36f, .1f), P(-.24f, .3f, .2f)).Metal(coat),
            Tube(.05f, .04f, 10, 1, P(.22f, .5f, 0), P(.36f, .46f, .1f), P(.34f, .62f, .18f)).Metal(coat));
        if (isMan)
        {
            s.Add(Lathe(22, .01f, (0, .93f), (.24f, .93f), (.25f, .96f), (.15f, .97f), (.14f, 1.12f), (0, 1.13f)).Metal(coat),
                Egg(.09f, .03f, .03f, 14).Move(.06f, .695f, .2f).Mirror().Paint("#5c4a42"),
                Limb(P(.34f, .4f, .2f), P(.34f, 1.2f, .2f), .014f, .014f, 6).Wood(Oak));
            for (int i = 0; i < 8; i++)
            {
                int k = i;
                s.Add(Detail.Far(.5f, () => Lathe(24, .006f, (0, .2f), (.42f, 0), (.4f, .06f), (.22f, .22f), (0, .27f)).Keep(p =>
                    (Atan2(p.Z, p.X) / Tau + 1) % 1 * 8 is var a && a >= k
                    && a < k + 1)).Move(.34f, 1.04f, .2f).Felt(k % 2 == 0 ? Dark : Cream));
            }
            return s;
        }
        s.Add(Egg(.21f, .14f, .2f, 20).Move(0, .88f, -.04f).Paint("#b98a5a"), Ball(.08f, 14).Move(0, 1.04f, -.04f).Paint("#b98a5a"));
        for (int i = 0; i < 7; i++) s.Add(Cut([new(-.02f, 0), new(.02f, 0), new(.055f, .36f), new(-.055f, .36f)], .014f, .004f)
            .Turn(0, 0, 54 - i * 18).Move(.34f, .62f, .2f + i * .004f).Paint(i % 2 == 0 ? Cream : Pale));
        return s;
    }

    /// <summary>A long box with leaves that the wind combs to one side; 11 wide, and placed by the board on it.</summary>
    static Toy FlowerSill()
    {
        var sill = Box(2.2f, .09f, .56f, .025f).Move(0, -.045f, 0).Wood(Plank)
            .Add(Trunk(.4f, (-.5f, .92f, .16f), (-.1f, 1.02f, .22f)).Paint(Shade),
            Limb(P(.8f, -.4f, 0), P(.86f, -6, 0), .06f, .08f, 10).Mirror().Wood(Oak), Face(.24f).Move(0, -.24f, .235f));
        for (int i = 0; i < 9; i++)
            sill.Add(Detail.Far(.5f, () => Tube(.05f, .01f, 8, 1, P(0, 0, 0), P(.06f, -.12f, .1f), P(.22f, -.2f, .14f)))
                .Move(-1 + i * .24f, -.08f, .2f).Felt(i % 2 == 0 ? "#7f9a78" : "#93ab88"));
        return sill;
    }
}

using static System.MathF;

namespace Models;

/// <summary>Levels 274 to 276: shadows on paper shutters, guards on a sleeping camel, and cacti that run after the only cloud.</summary>
public sealed class DesertLamps : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("clay-house", Kind.Hanging, ClayHouse) { Finest = .5f, Look = Look.Desert },
        new("vase-shade", Kind.Hanging, static () => OnPaper(Vase())) { Finest = .5f },
        new("window-light", Kind.Hanging, static () => Box(.8f, 1, .01f, .003f).Move(0, .52f, 0).Glow("#f0b765")) { Finest = .5f },
        new("hat-shade", Kind.Hanging, static () => OnPaper(Hat())) { Finest = .5f },
        new("lamp-wagon", Kind.Thing, LampWagon) { Finest = .5f, Look = Look.Desert },
        new("desert-well", Kind.Thing, Well) { Finest = .5f, Look = Look.Desert },
        new("parasol-seat", Kind.Thing, ParasolSeat) { Finest = .5f, Look = Look.Desert },
        new("pig-shade", Kind.Hanging, PigShade) { Finest = .5f },
        new("guard-sign", Kind.Thing, () => Placards.Held(.95f, (OneShot(), 1.9f), (Placards.Tick(), .7f))) { Finest = .56f },
        new("sleeping-camel", Kind.Thing, SleepingCamel) { Finest = .5f, Look = Look.Desert },
        new("guard-lamp", Kind.Hanging, GuardLamp) { Finest = .5f },
        new("cloud-can", Kind.Hanging, WateringCan) { Finest = .5f },
        new("cactus-chase", Kind.Thing, CactusChase) { Finest = .5f, Look = Look.Desert },
    ];

    const string Clay = "#d9a679", Ochre = "#c48d61", Lime = "#efd9b4", Dim = "#6b4c44";

    // ---------------------------------------------------------------- 274: shadows that grow

    /// <summary>A cube of clay with a dome and a warm window. It has room for a shutter, and is placed by that one's sill; its foot goes on below the ground.</summary>
    static Toy ClayHouse()
    {
        var house = Box(1.3f, 1.9f, .9f, .1f).Move(0, .46f, -.56f).Paint(Clay, roughness: .85f).Tinted()
            .Add(Box(1.42f, 6, 1, .06f).Move(0, -3.3f, -.56f).Paint(Ochre, roughness: .9f),
            Box(1.5f, .12f, 1.16f, .05f).Move(0, -.34f, -.48f).Paint(Lime, roughness: .85f),
            Ball(.46f, 30).Size(1, .84f, .8f).Move(0, 1.38f, -.56f).Paint(Lime, roughness: .85f),
            Ball(.05f, 12).Move(0, 1.79f, -.56f).Metal(Brass));
        foreach (float x in new[] { -.44f, 0, .44f }) house.Add(Limb(P(x, 1.26f, -.2f), P(x, 1.26f, -.02f), .04f, .035f, 8).Wood(Walnut));
        foreach (float x in new[] { -.55f, .55f }) house.Add(Box(.2f, .14f, .2f, .04f).Move(x, 1.46f, -.22f).Paint(Clay, roughness: .85f));
        // a rug that hangs out to air
        house.Add(Box(.62f, .84f, .03f, .01f).Move(0, -.86f, -.03f).Felt("#a9766c", .6f),
            Box(.44f, .66f, .035f, .01f).Move(0, -.86f, -.03f).Felt("#8fa9a6", .6f),
            Cut([new(-.14f, 0), new(0, .2f), new(.14f, 0), new(0, -.2f)], .05f, .01f).Move(0, -.86f, -.03f).Felt(Lime, .6f));
        for (int i = 0; i < 7; i++) house.Add(Detail.Far(.3f, static () => Egg(.02f, .07f, .02f, 6)).Move(-.27f + i * .09f, -1.32f, -.03f)
            .Felt(Lime, .5f));
        return house;
    }

    /// <summary>What somebody behind a paper blind throws onto it: "shade" grows from its foot.</summary>
    static Toy OnPaper(Solid outline) => new Toy()
        .Part("paper", "", P(0, 0, 0), Box(.84f, 1.02f, .012f, .004f).Move(0, .53f, 0).Glow("#ffdf9f"),
        Box(.012f, 1.02f, .016f, .003f).Move(.2f, .53f, .003f).Mirror().Paint("#c79a5e"),
        Box(.84f, .012f, .016f, .003f).Move(0, .53f, .003f).Paint("#c79a5e"))
        .Part("shade", "paper", P(0, .04f, .014f), outline.Paint(Dim, roughness: .9f));

    static Solid Vase() => Cut([new(-.13f, 0), new(.13f, 0), new(.27f, .3f), new(.25f, .48f), new(.09f, .64f), new(.1f, .76f),
        new(.17f, .84f), new(-.17f, .84f), new(-.1f, .76f), new(-.09f, .64f), new(-.25f, .48f), new(-.27f, .3f)], .008f, .002f, .05f);

    static Solid Hat() => Cut([new(-.3f, 0), new(.3f, 0), new(.25f, .26f), new(.12f, .32f), new(.15f, .44f), new(.3f, .46f), new(.3f, .5f),
        new(.17f, .51f), new(.19f, .86f), new(-.19f, .86f), new(-.17f, .51f), new(-.3f, .5f), new(-.3f, .46f), new(-.15f, .44f),
        new(-.12f, .32f), new(-.25f, .26f)], .008f, .002f, .02f);

    /// <summary>The lamp on its way, with brass rings on the glass. Two wheels on one axle carry "1" and "2", "3" and "4". It stands on the ground.</summary>
    static Toy LampWagon()
    {
        const float r = .6f;
        var cart = Box(1.5f, .12f, .8f, .03f).Move(0, 1.02f, -.46f).Wood(Plank)
            .Add(Box(1.56f, .2f, .06f, .02f).Move(0, 1.08f, -.06f).Paint(Pale),
            Limb(P(0, .76f, -.8f), P(0, .76f, .3f), .05f, .05f, 10).Metal(Steel),
            Limb(P(.74f, 1, -.3f), P(1.8f, .5f, -.2f), .045f, .035f, 10).Wood(Oak),
            Limb(P(1.78f, .52f, -.2f), P(1.78f, 0, -.2f), .035f, .03f, 8).Wood(Oak),
            Limb(P(-.6f, 1, -.5f), P(-.6f, 0, -.5f), .04f, .04f, 8).Wood(Oak),
            Lathe(30, .06f, (0, 1.04f), (.5f, 1.04f), (.42f, 1.22f), (0, 1.24f)).Move(0, 0, -.46f).Felt("#dfb866", .7f));
        cart.Add(LampOnTheWay.Bulb(.36f).Add(Ringlet(.34f, .025f, 46, 8).Turn(0, 90).Move(0, .14f, 0).Metal(Brass),
            Ball(.04f, 14).Move(0, .38f, 0).Metal(Brass)).Move(0, 1.72f, -.46f));
        return Wheels.Pair(new Toy().Part("cart", "", P(0, 0, 0), cart), "cart", P(0, .76f, .3f), r, 0, 2,
            Wheels.Thin(r, "#b98a5a", "#e8d2a8"), Wheels.Thin(r, "#8fa9a6", "#efe6d2"));
    }

    /// <summary>A well with a broad rim, 3.6 high, with "1" and "2" on it. It stands on the ground.</summary>
    static Toy Well()
    {
        var s = Lathe(28, .04f, (0, 0), (.62f, 0), (.56f, .6f), (0, .6f)).Paint(Ochre, roughness: .9f)
            .Add(Lathe(30, .03f, (0, .58f), (.68f, .58f), (.68f, .72f), (0, .72f)).Paint(Lime, roughness: .85f));
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 10; i++) s.Add(Detail.Far(.4f, static () => Box(.3f, .2f, .06f, .03f))
                .Move(0, .16f + row * .25f, .59f - row * .02f).Turn(i * 36 + row * 18)
                .Paint((i + row) % 2 == 0 ? "#cf9c70" : "#b98258", roughness: .9f));
        return new Toy().Part("well", "", P(0, 0, 0), s).Part("1", "well", P(-.32f, .72f, .14f)).Part("2", "well", P(.34f, .72f, .1f));
    }

    /// <summary>A parasol above a cushion, 2.4 high. It stands on the ground.</summary>
    static Toy ParasolSeat()
    {
        var s = Lathe(26, .08f, (0, 0), (.42f, 0), (.46f, .24f), (.4f, .48f), (0, .48f)).Felt("#8fa9a6", .6f)
            .Add(Ringlet(.45f, .025f, 30, 6).Turn(0, 90).Move(0, .24f, 0).Felt(Lime, .5f),
            Limb(P(.5f, 0, -.3f), P(.2f, 2.16f, -.2f), .03f, .026f, 8).Wood(Oak), Ball(.05f, 12).Move(.17f, 2.36f, -.2f).Metal(Brass));
        for (int i = 0; i < 10; i++)
        {
            int k = i;
            s.Add(Detail.Far(.5f, () => Lathe(30, .01f, (0, .06f), (.92f, -.2f), (.9f, -.13f), (.5f, .1f), (0, .2f)).Keep(p =>
                (Atan2(p.Z, p.X) / Tau + 1) % 1 * 10 is var a && a >= k
                && a < k + 1)).Turn(0, 0, 8).Move(.18f, 2.14f, -.2f).Felt(i % 2 == 0 ? "#e3c28c" : "#f4ead4", .5f));
        }
        return s;
    }

    /// <summary>A pig's shadow on the sand, without the pig.</summary>
    static Toy PigShade() => Egg(.36f, .006f, .2f, 26).Add(Egg(.13f, .006f, .11f, 18).Move(.36f, 0, .02f),
        Egg(.05f, .006f, .09f, 12).Turn(30).Move(.3f, 0, -.15f), Egg(.035f, .006f, .08f, 10).Move(.15f, 0, .2f),
        Egg(.035f, .006f, .08f, 10).Move(-.18f, 0, .2f), Egg(.07f, .006f, .02f, 10).Move(-.4f, 0, -.05f)).Paint("#8d6a4c", roughness: .95f);

    // ---------------------------------------------------------------- 275: one guard at a time

    /// <summary>
    /// A camel who sleeps, 27 wide and 18 high. "1" is his knee, "2" a cushion before him, "3" and "4" are his humps, "5" his neck and "6" his head; two rings hang from his
    /// ears, "7" and "8". He breathes, and lies on the ground.
    /// </summary>
    static Toy SleepingCamel()
    {
        const string coat = "#4f93b8", pale = "#a9d3e6", dark = "#2f5f80", cloth = "#c8392f";
        var s = Egg(2.05f, .95f, .95f, 56).Move(.5f, .92f, -.2f).Felt(coat, .7f)
            .Add(Egg(.8f, .78f, .66f, 40).Move(-.28f, 1.72f, -.3f).Felt(coat, .7f),
            Egg(.76f, .74f, .64f, 40).Move(1.26f, 1.6f, -.3f).Felt(coat, .7f),
            Egg(.5f, .3f, .5f, 26).Move(-.28f, 2.3f, -.3f).Felt(dark, .9f),
            Egg(.48f, .28f, .48f, 26).Move(1.26f, 2.14f, -.3f).Felt(dark, .9f),
            Tube(.16f, .06f, 10, 1, P(2.4f, 1.1f, 0), P(2.66f, .7f, .2f), P(2.6f, .3f, .34f)).Felt(coat, .7f),
            Egg(.13f, .2f, .12f, 14).Move(2.6f, .16f, .36f).Felt(dark, .9f));
        // legs, folded below him, with knees to stand on
        foreach (var (x, y) in new[] { (-1.15f, .5f), (1.85f, .56f) }) s.Add(Egg(.62f, y * .9f, .46f, 30).Move(x, y * .62f, .72f)
            .Felt(coat, .7f), Egg(.3f, .1f, .26f, 20).Move(x, y * 1.42f, .74f).Felt(dark, .9f),
            Egg(.42f, .16f, .2f, 18).Move(x + .6f, .14f, .98f).Felt(pale, .7f));
        // whoever has the lamp for longest has a cushion
        s.Add(Lathe(34, .08f, (0, 0), (.58f, 0), (.66f, .26f), (.54f, .5f), (0, .5f)).Move(.3f, 0, 1.5f).Felt(cloth, .6f),
            Ringlet(.64f, .035f, 40, 6).Turn(0, 90).Move(.3f, .26f, 1.5f).Felt(Lime, .6f));
        // a neck like a swan's
        s.Add(Tube(.46f, .3f, 26, .8f, P(-1.1f, 1.1f, -.1f), P(-1.75f, .95f, .1f), P(-2.2f, 1.35f, .1f),
            P(-2.2f, 2, .02f), P(-2.02f, 2.5f, 0)).Felt(coat, .7f), Egg(.3f, .1f, .26f, 18).Move(-1.72f, 1.38f, .1f).Felt(dark, .9f));
        var toy = new Toy().Part("camel", "", P(0, 0, 0), s);
        var head = Egg(.46f, .4f, .4f, 34).Felt(coat, .7f).Add(Egg(.36f, .27f, .34f, 28).Move(-.16f, -.2f, .3f).Felt(pale, .7f),
            Egg(.035f, .02f, .02f, 10).Turn(0, 0, 30).Move(-.26f, -.1f, .6f).Paint(dark),
            Egg(.035f, .02f, .02f, 10).Turn(0, 0, -30).Move(-.08f, -.1f, .62f).Paint(dark), Tube(.018f, .018f, 6, 1, P(-.36f, -.28f, .5f),
            P(-.18f, -.33f, .62f), P(.02f, -.27f, .56f)).Paint("#7c5636"));
        foreach (int x in new[] { -1, 1 })
        {
            var lid = P(x * .2f - .06f, .08f, .36f);
            head.Add(Egg(.13f, .11f, .06f, 20).Move(lid).Felt(pale, .7f), Tube(.015f, .015f, 6, 1, P(-.11f, 0, .045f) + lid,
                P(0, -.05f, .065f) + lid, P(.11f, 0, .045f) + lid).Paint(Ink), Egg(.09f, .2f, .07f, 18).Turn(0, 0, x * -62).Move(x * .5f,
                .22f, -.02f).Felt(coat, .7f), Limb(P(x * .62f, .2f, .04f), P(x * .62f, .02f, .06f), .012f, .012f, 6).Metal(Brass));
            for (int k = -1; k <= 1; k++) head.Add(Limb(P(k * .06f, -.05f, .065f) + lid, P(k * .1f, -.12f, .09f) + lid, .01f, .005f, 5)
                .Paint(Ink));
        }
        for (int i = -1; i <= 1; i++) head.Add(Egg(.12f, .1f, .12f, 14).Move(i * .13f, .38f, -.02f).Felt(dark, .9f));
        toy.Part("head", "camel", P(-2, 2.72f, .12f), head);
        (float X, float Y, float Z)[] places = [(-1.15f, .79f, .78f), (.3f, .5f, 1.5f), (1.26f, 2.36f, -.1f),
            (-.28f, 2.52f, -.1f), (-1.66f, 1.44f, .26f)];
        foreach (var (i, (x, y, z)) in places.Index()) toy.Part($"{i + 1}", "camel", P(x, y, z));
        toy.Part("6", "head", P(0, .45f, .05f)).Part("7", "head", P(-.62f, -.12f, .1f)).Part("8", "head", P(.62f, -.12f, .1f));
        return toy.Part("dream", "head", P(.5f, .5f, .3f), Egg(.06f, .06f, .03f, 12).Paint(Cream),
            Egg(.09f, .08f, .03f, 14).Move(.16f, .16f, 0).Paint(Cream), Egg(.13f, .11f, .03f, 16).Move(.4f, .36f, 0).Paint(Cream));
    }

    /// <summary>A shot goes through a bottle, and through whoever stands behind it.</summary>
    static Solid OneShot()
    {
        var guard = Cut([new(-.2f, -.42f), new(.2f, -.42f), new(.2f, .02f), new(-.2f, .02f)], .07f, .01f, .05f)
            .Add(Disc(.15f, .08f, .01f, 26).Move(0, .14f, 0), Cut([new(-.3f, .2f), new(.3f, .2f), new(.13f, .26f), new(.1f, .42f),
            new(-.1f, .42f), new(-.13f, .26f)], .1f, .01f, .02f)).Paint("#d8902c").Put(Placards.Plate(), 0, -.2f, .42f);
        return Placards.Line(.05f, "#e0201c", (-.86f, -.2f), (.7f, -.2f))
            .Add(Cut([new(0, .14f), new(.2f, 0), new(0, -.14f)], .1f, .01f).Move(.68f, -.2f, .05f).Paint("#e0201c"))
            .Put(Placards.Bottle(), -.42f, -.04f, 1.05f).Put(guard, .28f, 0);
    }

    /// <summary>The lamp that a guard has on his hat, with its light all around. It is placed by its foot.</summary>
    static Toy GuardLamp()
    {
        var s = Ball(.3f, 30).Glow("#fff0a0").Add(Lathe(22, .01f, (0, -.5f), (.08f, -.5f), (.14f, -.44f), (.14f, -.24f), (0, -.24f)).Metal(Brass));
        for (int i = 0; i < 3; i++) s.Add(Ringlet(.145f, .02f, 20, 6).Turn(0, 90).Move(0, -.42f + i * .07f, 0).Metal("#8a5a24"));
        for (int i = -4; i <= 4; i++) s.Add(Limb(P(0, .38f, 0), P(0, i % 2 == 0 ? .62f : .54f, 0), .04f, .016f, 6).Turn(0, 0, i * 28)
            .Glow("#ff8a1f"));
        return s.Move(0, .5f, 0);
    }

    // ---------------------------------------------------------------- 276: after the cloud

    /// <summary>
    /// Four cacti on wheels in a row, "cactus1" to "cactus4", 5.75 apart, and a place for the cloud above the first one, "cloud". "1" to "4" are above their heads; whoever has
    /// been rained on shows his "bloom", and the last two hold out a "cup" otherwise. They roll to the right and stand on the ground.
    /// </summary>
    static Toy CactusChase()
    {
        const string lush = "#3fa257", dry = "#b8ad6c";
        var toy = new Toy().Part("chase", "", P(0, 0, 0));
        for (int i = 0; i < 4; i++)
        {
            float high = 1.6f - i % 2 * .1f;
            bool isWet = i < 2;
            string skin = isWet ? lush : dry;
            var body = Lathe(26, .12f, (0, 0), (.24f, 0), (.29f, high * .5f), (.22f, high - .34f), (0, high - .27f))
                .Felt(skin, .5f).Add(Eyes(.09f, .075f).Move(.06f, high * .62f, .22f), Egg(.055f, .035f, .02f, 12)
                .Move(.19f, high * .53f, .2f).Mirror().Paint(Cheek), isWet ? Smile(.08f, .05f, .016f).Move(.05f, high * .48f, .26f)
                : Ringlet(.045f, .018f, 16, 6).Move(.06f, high * .48f, .25f).Paint(Ink));
            // they cheer, or stretch after the cloud
            if (isWet) body.Add(Tube(.1f, .08f, 12, 1, P(.2f, .46f, 0), P(.48f, .5f, .02f), P(.56f, .86f, .04f)).Mirror().Felt(skin, .5f));
            else body.Add(Tube(.1f, .08f, 12, 1, P(.16f, .56f, .06f), P(.44f, .6f, .1f), P(.72f, .84f, .1f)).Felt(skin, .5f));
            for (int k = 0; k < 7; k++) body.Add(Limb(P(0, 0, 0), P(0, 0, .07f), .01f, .003f, 4).Move(0, 0, .25f).Turn(k * 46 - 150)
                .Move(0, .25f + k * .12f % .5f, 0).Paint(Lime));
            var s = body.Turn(0, 0, isWet ? 0 : -13).Move(0, .33f, 0).Add(Box(.86f, .1f, .5f, .03f).Move(0, .26f, 0).Wood(Plank),
                Lathe(22, .03f, (0, .3f), (.3f, .3f), (.34f, .44f), (0, .44f)).Paint("#c98a62", roughness: .8f));
            foreach (int x in new[] { -1, 1 }) s.Add(Disc(.15f, .07f, .02f, 22).Move(x * .28f, .15f, .24f).Wood(Walnut),
                Disc(.05f, .09f, .01f, 12).Move(x * .28f, .15f, .24f).Metal(Brass));
            for (int k = 0; k < 3; k++) s.Add(Egg(.13f - k * .03f, .1f - k * .02f, .08f, 14).Move(-.52f - k * .17f, .1f + .05f * k, .2f)
                .Felt("#f0dcb6", .7f));
            toy.Part($"cactus{i + 1}", "chase", P(1.15f - i * 1.15f, 0, 0), s)
                .Part($"{i + 1}", $"cactus{i + 1}", P(0, high + .08f, .05f)).Part($"bloom{i + 1}", $"{i + 1}", P(0, 0, 0), Bloom());
            if (!isWet) toy.Part($"cup{i + 1}", $"cactus{i + 1}", P(.94f, 1, .1f), Lathe(24, .015f, (0, 0), (.13f, 0), (.21f, .26f),
                (.24f, .28f), (.2f, .28f), (.11f, .04f), (0, .04f)).Turn(0, 0, 16).Paint("#d4593a"));
        }
        return toy.Part("cloud", "chase", P(1.2f, 3.56f, .1f));

        static Solid Bloom()
        {
            var bloom = Lathe(24, .015f, (0, -.05f), (.3f, -.05f), (.36f, 0), (0, 0)).Paint("#ffd04d");
            for (int i = 0; i < 10; i++) bloom.Add(Egg(.15f, .04f, .24f, 16).Turn(0, 24).Move(0, .04f, .5f).Turn(i * 36)
                .Paint(i % 2 == 0 ? "#f2527f" : "#ff86a6"));
            return bloom;
        }
    }

    /// <summary>A can, as large as a small cloud can hold.</summary>
    static Toy WateringCan() => Lathe(24, .02f, (0, -.2f), (.17f, -.2f), (.15f, .12f), (0, .12f)).Metal("#7fa9a2")
        .Add(Limb(P(.12f, -.1f, 0), P(.42f, .12f, 0), .035f, .03f, 8).Metal("#7fa9a2"),
        Lathe(18, .01f, (0, 0), (.05f, 0), (.1f, .07f), (0, .08f)).Turn(0, 0, -62).Move(.42f, .12f, 0).Metal(Brass),
        Tube(.022f, .022f, 8, 1, P(-.14f, .06f, 0), P(-.3f, .1f, 0), P(-.3f, -.12f, 0), P(-.16f, -.14f, 0)).Metal(Brass),
        Tube(.022f, .022f, 8, 1, P(-.12f, .12f, 0), P(-.04f, .28f, 0), P(.1f, .26f, 0), P(.13f, .12f, 0)).Metal(Brass));
}

using static System.MathF;

namespace Models;

/// <summary>Levels 256 to 258: waves with a moustache, bathing huts whose doors bang, and oysters that clap.</summary>
public sealed class StormHarbour : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("gentle-wave", Kind.Hanging, Wave) { Finest = .48f },
        new("walking-gulls", Kind.Hanging, Gulls) { Finest = .56f },
        new("bathing-hut", Kind.Hanging, Hut) { Finest = .28f },
        new("late-puffin", Kind.Hanging, Puffin) { Finest = .32f },
        new("shot-row", Kind.Thing, ShotRow) { Finest = .3f },
        new("clapping-oyster", Kind.Hanging, Oyster) { Finest = .56f },
        new("mussel-bank", Kind.Hanging, Bank) { Finest = .48f },
    ];

    const string Deep = "#3c86ad", Water = "#5fa9c9", Light = "#8cc8dc", Foam = "#eef7fa";

    // ---------------------------------------------------------------- 256: waves

    static float Crest(float x) => 2.75f * Exp(-x * x * .42f) + .12f * Sin(x * 5);

    /// <summary>
    /// A roller with a fringe of foam and a moustache. Surfboards ride on it, "1" to "3"; "brows" and a golden "crest" come with the larger ones. It is placed by the water
    /// before it.
    /// </summary>
    static Toy Wave()
    {
        var sea = new Solid();
        (string Colour, float Share, float Z)[] rows = [(Deep, 1, -.5f), (Water, .84f, -.2f), (Light, .42f, .1f), (Water, .2f, .45f),
            ("#4d98ba", .1f, .9f), (Deep, .06f, 1.4f)];
        foreach (var (i, (colour, share, z)) in rows.Index())
        {
            Vector2[] top = [.. Enumerable.Range(0, 45).Select(k => -3.3f + k * .15f)
                .Select(x => new Vector2(x, Crest(x + i * .12f) * share + .05f * Sin(x * 7 + i * 2)))];
            sea.Add(Cut([new(-3.3f, -1.6f), new(3.3f, -1.6f), .. top.Reverse()], .34f, .05f).Move(0, -Max(0, i - 3) * .3f, z)
                .Gloss(colour, .12f));
            if (i > 0) sea.Add(Tube(.035f, .035f, 8, 1, [.. top.Select(p => P(p.X, p.Y - Max(0, i - 3) * .3f, z + .14f))]).Paint(Foam));
        }
        // his hair
        for (int i = 0; i < 23; i++)
        {
            float x = -2.2f + i * .2f, size = .15f + .05f * Sin(i * 2.1f) + .07f * Exp(-x * x);
            sea.Add(Detail.Far(.5f, static () => Ball(1, 16)).Size(size).Move(x, Crest(x) + .03f, -.42f + .06f * Sin(i * 1.7f))
                .Felt(i % 3 == 0 ? "#d8ebf2" : Foam));
        }
        var face = Eyes(.3f, .2f).Move(0, 2.06f, -.02f).Add(Egg(.16f, .13f, .12f, 18).Move(0, 1.8f, .02f).Gloss(Light, .12f),
            Egg(.14f, .08f, .04f, 14).Move(.62f, 1.7f, -.04f).Mirror().Paint(Cheek));
        foreach (int x in new[] { -1, 1 })
            face.Add(Tube(.1f, .025f, 12, 1, P(0, 1.66f, .06f), P(x * .26f, 1.56f, .1f), P(x * .52f, 1.6f, .06f), P(x * .68f, 1.76f, .04f),
                P(x * .62f, 1.86f, .04f)).Felt(Foam));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea.Add(face));
        toy.Part("brows", "sea", P(0, 2.36f, .04f), Tube(.07f, .03f, 10, 1, P(.1f, -.02f, .02f),
            P(.3f, .08f, .03f), P(.52f, .02f, 0)).Mirror().Felt(Foam));
        // the crest that he takes off like a hat
        var crest = new Solid();
        for (int i = 0; i < 7; i++) crest.Add(Detail.Far(.6f,
            static () => Lathe(18, .02f, (0, -.1f), (.17f, 0), (.14f, .2f), (.02f, .46f), (0, .47f))).Turn(0, 0,
            (3 - i) * 9).Move((i - 3) * .24f, .04f - .028f * (i - 3) * (i - 3), 0).Gloss("#f0b93a", .2f));
        toy.Part("crest", "sea", P(0, 2.84f, -.3f), crest.Add(Box(1.7f, .12f, .3f, .05f).Move(0, -.12f, 0).Gloss("#dca02c", .2f)));
        // who comes after him: a higher one, and the highest with gold on his head
        foreach (var (i, (x, high, colour)) in new[] { (-1.75f, 3.4f, "#2f7298"), (1.75f, 4.05f, "#275f86") }.Index())
        {
            Vector2[] top = [.. Enumerable.Range(0, 61).Select(k => -4.5f + k * .15f)
                .Select(q => new Vector2(q, high * Exp(-(q - x) * (q - x) * .5f) + .07f * Sin(q * 6)))];
            var next = Cut([new(-4.5f, -1.6f), new(4.5f, -1.6f), .. top.Reverse()], .34f, .05f).Gloss(colour, .12f)
                .Add(Eyes(.26f, .2f).Move(x, high - .62f, .2f), Tube(.05f, .05f, 8, 1, [.. top.Select(static p => P(p.X, p.Y, .1f))])
                    .Paint(Foam));
            for (int k = -4; k <= 4; k++) next.Add(Detail.Far(.5f, static () => Ball(1, 14)).Size(.2f - .012f * Abs(k))
                .Move(x + k * .22f, high * Exp(-k * k * .0242f) + .02f, .1f).Felt(Foam));
            if (i == 1) next.Add(crest.Copy().Size(1.25f).Move(x, high + .22f, .24f));
            toy.Part($"next{i + 2}", "sea", P(0, 0, -1.7f - i * 1.6f), next);
        }
        for (int i = 1; i <= 3; i++)
            toy.Part($"{i}", "sea", P((i - 2) * 1.5f, .3f, .62f),
                Detail.Far(.7f, static () => Egg(.62f, .05f, .26f, 24).Move(0, -.05f, 0).Gloss(Cream, .25f).Add(Box(1.1f, .02f, .05f, .006f)
                .Move(0, 0, 0).Paint(Shade), Egg(.24f, .1f, .06f, 14).Move(0, -.12f, .16f).Felt(Foam))));
        return toy;
    }

    /// <summary>Three gulls go on foot, "gull1" to "gull3", and lean into the wind. They are placed by the ground.</summary>
    static Toy Gulls()
    {
        var toy = new Toy().Part("pier", "", P(0, 0, 0));
        for (int i = 1; i <= 3; i++)
        {
            bool isHat = i == 2;
            toy.Part($"gull{i}", "pier", P((i - 2) * 1.05f, 0, 0), Detail.Far(.8f, () =>
            {
                var gull = Egg(.34f, .22f, .2f, 22).Turn(0, 0, -8).Move(0, .46f, 0).Felt(Snow)
                    .Add(Ball(.17f, 20).Move(-.28f, .74f, 0).Felt(Snow),
                    Limb(P(-.22f, .52f, 0), P(-.28f, .7f, 0), .12f, .11f, 12).Felt(Snow),
                    Along(Lathe(14, .006f, (0, -.1f), (.06f, -.09f), (.02f, .15f), (0, .15f))).Turn(90).Move(-.5f, .71f, 0)
                    .Gloss("#e2a64a", .3f), Egg(.04f, .05f, .02f, 12).Move(-.34f, .79f, .145f).Paint(Ink),
                    Ball(.013f, 6).Move(-.345f, .81f, .165f).Paint(Snow),
                    Egg(.28f, .13f, .05f, 18).Turn(0, 0, -14).Move(.08f, .5f, .18f).Felt("#a3aebc"),
                    Cut([new(.24f, .46f), new(.6f, .3f), new(.56f, .44f), new(.26f, .6f)], .1f, .02f, .02f).Felt("#7d8a99"));
                foreach (float z in new[] { -.07f, .07f }) gull.Add(Limb(P(.02f, .28f, z), P(.02f + z, .02f, z), .018f, .018f, 6)
                    .Paint("#e2a64a"), Egg(.09f, .02f, .05f, 12).Move(-.03f + z, .02f, z).Paint("#e2a64a"));
                return isHat ? gull.Add(Lathe(20, .01f, (0, 0), (.24f, 0), (.25f, .03f), (.13f, .04f), (.12f, .14f), (0, .15f))
                    .Move(-.28f, .86f, 0).Felt("#d5b57c")) : gull.Add(Ringlet(.13f, .05f, 18, 8).Turn(0, 90).Move(-.25f, .6f, 0)
                    .Felt(i == 1 ? Dark : Shade));
            }));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 257: bathing huts

    /// <summary>A striped hut on stilts, 5 wide and 9 high with its roof, with room for a shutter as its door. It is placed by the sill of that.</summary>
    static Toy Hut()
    {
        var hut = new Solid();
        for (int i = 0; i < 7; i++) hut.Add(Detail.Far(.7f, static () => Box(.162f, 1.34f, .8f, 0)).Move((i - 3) * .16f, .62f, -.44f)
            .Tinted().Where(_ => i % 2 == 1, Cream));
        hut.Add(Cut([new(-.57f, 0), new(.57f, 0), new(0, .5f)], .78f, .02f).Move(0, 1.28f, -.44f).Paint(Cream),
            Box(1.3f, .1f, 1.05f, .03f).Move(0, -.1f, -.36f).Wood(Plank), Eyes(.13f, .075f).Move(0, 1.4f, -.03f));
        foreach (int x in new[] { -1, 1 })
        {
            hut.Add(Box(.86f, .08f, 1, .02f).Turn(0, 0, x * -41).Move(x * .32f, 1.54f, -.4f).Tinted(),
                Limb(P(x * .5f, -.1f, .04f), P(x * .54f, -6, .04f), .045f, .06f, 8).Wood(Oak),
                Limb(P(x * .5f, -.1f, -.7f), P(x * .54f, -6, -.7f), .045f, .06f, 8).Wood(Oak));
        }
        return hut.Add(Limb(P(-.5f, -.3f, .04f), P(.52f, -1.1f, .04f), .025f, .025f, 6).Wood(Oak));
    }

    /// <summary>A puffin runs along a pier of planks, 32 long, with all keys of the huts behind it. He is placed by the planks.</summary>
    static Toy Puffin()
    {
        var pier = new Solid();
        for (int i = 0; i < 15; i++) pier.Add(Detail.Far(.4f, static () => Box(.42f, .07f, .5f, .015f)).Move(-3.08f + i * .44f, -.04f, 0)
            .Wood(i % 3 == 0 ? "#cb9a60" : Plank));
        for (int i = 0; i < 6; i++) pier.Add(Limb(P(-2.9f + i * 1.16f, -.05f, .1f), P(-2.9f + i * 1.16f, -6, .1f), .045f, .06f, 8)
            .Wood(Oak));
        var bird = Egg(.22f, .3f, .2f, 24).Move(0, .36f, 0).Felt("#3c4354").Add(Egg(.16f, .23f, .08f, 20).Move(0, .33f, .15f).Felt(Snow),
            Ball(.19f, 22).Move(0, .74f, .02f).Felt("#3c4354"), Egg(.15f, .14f, .06f, 20).Move(0, .74f, .16f).Felt(Snow),
            Eyes(.075f, .05f).Move(0, .79f, .205f),
            Egg(.07f, .085f, .15f, 16).Move(0, .69f, .28f).Gloss("#d9835a", .3f),
            Band(.05f, .078f, -.012f, .012f).Turn(0, 90).Move(0, .69f, .24f).Paint("#e9c67a"),
            Egg(.1f, .035f, .12f, 12).Move(.1f, .03f, .06f).Mirror().Paint("#d9835a"),
            Egg(.06f, .2f, .1f, 14).Turn(0, 0, -24).Move(-.24f, .42f, 0).Felt("#2f3544"),
            Limb(P(.18f, .5f, 0), P(.36f, .62f, .1f), .07f, .05f, 10).Felt("#2f3544"),
            Lathe(22, .01f, (0, 0), (.17f, 0), (.2f, .08f), (0, .1f)).Move(0, .9f, .02f).Felt(Dark),
            Egg(.13f, .015f, .08f, 14).Move(0, .9f, .19f).Paint(Ink));
        var keys = Ringlet(.13f, .016f, 24, 6).Metal(Brass);
        for (int i = 0; i < 5; i++) keys.Add(Limb(P(0, -.13f, 0), P(0, -.34f, 0), .016f, .016f, 6)
            .Add(Box(.07f, .05f, .02f, .005f).Move(.03f, -.31f, 0)).Turn(0, 0, (i - 2) * 22).Metal(i % 2 == 0 ? Brass : Tin));
        return new Toy().Part("pier", "", P(0, 0, 0), pier).Part("puffin", "pier", P(0, 0, .02f), bird)
            .Part("keys", "puffin", P(.4f, .6f, .14f), keys);
    }

    /// <summary>Three bottles in line that one shot has taken already: only their feet are left. They stand on a low bench on the ground,
    /// 4 wide.</summary>
    static Toy ShotRow()
    {
        var row = Box(.8f, .07f, 2.2f, 0).Move(0, .5f, 0).Wood(Plank);
        foreach (float z in new[] { -.95f, .95f }) row.Add(Limb(P(.34f, .5f, z), P(.38f, 0, z), .045f, .055f, 5).Mirror().Wood(Oak));
        string[] glass = ["#d8404a", "#4cb06a", "#f08a2c"];
        for (int i = 0; i < 3; i++)
        {
            float z = .75f - i * .75f;
            row.Add(Lathe(10, 0, (0, 0), (.19f, 0), (.2f, .26f), (.16f, .26f), (.16f, .05f), (0, .05f)).Move(0, .54f, z)
                .Gloss(glass[i], .1f));
            for (int k = 0; k < 5; k++) row.Add(Cut([new(-.1f, 0), new(.1f, 0), new(.03f, .12f + .1f * (k % 3))], .035f, 0)
                .Move(0, .78f, .18f).Turn(k * 72)
                .Move(0, 0, z).Gloss(glass[i], .1f));
        }
        return row;
    }

    // ---------------------------------------------------------------- 258: oysters

    /// <summary>An oyster on a stalk of coral, with "1" on her tongue. Her upper shell, "lid", has eyes on its lip. She is placed by the lower lip, 7 wide.</summary>
    static Toy Oyster()
    {
        const string shell = "#8b8ca6", pale = "#aeb0c6", pearl = "#f1d9dc";
        static Solid Half(int up, string colour, string rib)
        {
            var s = Egg(.7f, .34f, .52f, 34).Keep(p => p.Y * up > -.03f).Felt(colour);
            for (int i = -3; i <= 3; i++)
            {
                float a = i * .36f;
                s.Add(Detail.Far(.6f, () => Tube(.03f, .055f, 8, 1, [.. Enumerable.Range(0, 8).Select(k => k / 7f)
                    .Select(k => P(.72f * Sin(a) * k, up * .35f * Sqrt(Max(0, 1 - k * k * .97f)),
                    -.1f + (.54f * Cos(a) + .1f) * k))])).Felt(rib));
            }
            return s;
        }
        var toy = new Toy().Part("shell", "", P(0, 0, 0), Half(-1, shell, pale),
            Egg(.62f, .05f, .45f, 30).Move(0, -.02f, 0).Gloss(pearl, .15f),
            Egg(.34f, .06f, .28f, 22).Move(0, 0, .06f).Gloss("#dca3aa", .2f),
            Tube(.13f, .2f, 12, .6f, P(0, -.3f, 0), P(.06f, -.8f, 0), P(-.05f, -1.6f, 0), P(0, -6, 0)).Felt("#c9a79c"),
            Tube(.07f, .05f, 10, 1, P(.03f, -.9f, 0), P(.26f, -.86f, .04f), P(.34f, -.62f, .04f)).Felt("#c9a79c"),
            Tube(.07f, .05f, 10, 1, P(0, -1.3f, 0), P(-.24f, -1.24f, .04f), P(-.32f, -1, .04f)).Felt("#c9a79c")).Part("1", "shell",
            P(0, .03f, .02f));
        var lid = Half(1, pale, shell).Move(0, 0, .44f);
        return toy.Part("lid", "shell", P(0, .04f, -.44f), lid, Egg(.07f, .05f, .03f, 14).Move(.46f, .14f, .8f).Mirror().Paint(Cheek))
            .Part("look", "lid", P(0, .26f, .84f), Eyes(.2f, .155f).Move(0, .06f, .05f),
            Limb(P(.2f, -.14f, -.02f), P(.2f, .02f, 0), .09f, .1f, 12).Mirror().Felt(pale));
    }

    /// <summary>Three rocks full of mussels, 8 wide, placed by their flat top.</summary>
    static Toy Bank()
    {
        const string rock = "#968a90", wet = "#83777f";
        var bank = new Solid();
        foreach (var (i, (x, z, tall)) in new[] { (-.48f, 0f, 1.3f), (.02f, .06f, 1.5f), (.5f, -.04f, 1.2f) }.Index())
            bank.Add(Trunk(.7f, (-1.2f, .56f, .62f), (-.3f, .4f, .46f), (-.17f, .33f, .38f)).Size(1, tall, 1).Turn(i * 37 % 24 - 12)
                .Move(x, -.02f * i, z).Felt(i == 1 ? wet : rock, .6f));
        bank.Add(Box(1.6f, .07f, .62f, .025f).Move(0, -.035f, 0).Wood(Plank));
        for (int i = 0; i < 15; i++)
            bank.Add(Detail.Far(.4f, static () => Egg(.06f, .12f, .05f, 12)).Turn(0, 0, i * 53 % 80 - 40)
                .Move(-.7f + i * .1f, -.42f - i * 7 % 9 * .09f, .5f + i * 7 % 9 * .014f).Gloss(i % 3 == 0 ? "#4f5a78" : "#5f6b8c", .2f));
        for (int i = 0; i < 3; i++) bank.Add(Detail.Far(.4f, static () => Tube(.035f, .012f, 8, 1, P(0, 0, 0),
            P(.05f, -.2f, .06f), P(-.03f, -.42f, .07f))).Move(-.6f + i * .55f, -.1f, .34f).Felt("#7f9a78"));
        return bank.Add(Eyes(.1f, .07f).Move(.02f, -.4f, .56f));
    }
}

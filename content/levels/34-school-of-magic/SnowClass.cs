using static System.MathF;

namespace Models;

/// <summary>Levels 331 to 333: a spell that makes things grow, six cups, and professors who are three pupils in one cloak.</summary>
public sealed class SnowClass : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("growing-board", Kind.Thing, GrowingBoard) { Finest = .66f },
        new("growing-cauldron", Kind.Thing, Cauldron) { Finest = .7f },
        new("washtub", Kind.Thing, Washtub) { Finest = .7f },
        new("six-cups", Kind.Thing, SixCups) { Finest = .6f },
        new("pupils-cloak", Kind.Thing, static () => Cloak(3)) { Finest = .6f },
        new("professor-cloak", Kind.Thing, static () => Cloak(1)) { Finest = .6f },
        new("tower-cloak", Kind.Thing, static () => Cloak(4)) { Finest = .6f },
    ];

    // ---------------------------------------------------------------- 331: growth

    /// <summary>A blackboard on legs, 2.9 wide, on which a plate grows. It stands on the ground, and its lower edge is at 1.</summary>
    static Toy GrowingBoard()
    {
        var s = Box(2.9f, 1.5f, .08f, .02f).Move(0, 1.78f, 0).Wood(Oak)
            .Add(Box(2.72f, 1.32f, .09f, .01f).Move(0, 1.78f, .005f).Paint(SchoolOfMagic.Slate),
            Box(2.9f, .06f, .2f, .015f).Move(0, 1.02f, .08f).Wood(Oak),
            Limb(P(1.1f, 2.4f, -.06f), P(1.32f, 0, .05f), .05f, .05f, 8).Mirror().Wood(Oak),
            Limb(P(0, 2.4f, -.1f), P(0, 0, -.7f), .05f, .05f, 8).Wood(Oak), Box(.16f, .07f, .08f, .015f).Move(.6f, 1.08f, .1f).Felt(Cream));
        // a plate, a vase as large as a child, and a balloon that hardly fits on the board
        foreach (var (radius, colour) in new[] { (.14f, SchoolOfMagic.Chalk), (.1f, SchoolOfMagic.Slate), (.055f, SchoolOfMagic.Chalk) })
            s.Add(Disc(radius, .02f + .1f * (.14f - radius), .004f, 28).Move(-1.06f, 1.34f, .06f).Paint(colour));
        s.Add(Lathe(26, .01f, (0, 0), (.11f, 0), (.2f, .2f), (.2f, .32f), (.1f, .5f), (.09f, .56f), (.15f, .64f), (0, .64f)).Size(1, 1, .12f)
            .Move(-.48f, 1.2f, .055f).Paint(SchoolOfMagic.Chalk), Box(.41f, .05f, .06f, .01f).Move(-.48f, 1.46f, .06f).Paint(SchoolOfMagic.Slate),
            Egg(.56f, .6f, .05f, 36).Move(.58f, 1.86f, .055f).Paint(SchoolOfMagic.Chalk), Egg(.1f, .17f, .03f, 16).Turn(0, 0, -24).Move(.34f, 2.1f, .1f)
            .Paint(SchoolOfMagic.Slate), Cut([new(-.07f, 0), new(.07f, 0), new(0, .1f)], .04f, .01f).Move(.58f, 1.2f, .06f).Paint(SchoolOfMagic.Chalk));
        return s;
    }

    /// <summary>A cauldron with a face, 1.2 wide. Its rim is 1 above the ground.</summary>
    static Toy Cauldron()
    {
        var pot = Lathe(32, .03f, (0, .2f), (.3f, .2f), (.56f, .42f), (.6f, .66f), (.5f, .88f), (.56f, .94f), (.56f, 1),
            (.46f, 1), (.44f, .9f), (0, .9f)).Gloss(Steel, .45f).Add(Lid(.46f, .02f, 26).Move(0, .94f, 0).Glow("#a8d9b4"),
            Face(.34f).Move(0, .66f, .56f),
            Limb(P(.3f, .26f, .2f), P(.4f, 0, .28f), .06f, .05f, 8).Mirror().Gloss(Steel, .45f),
            Limb(P(0, .26f, -.3f), P(0, 0, -.4f), .06f, .05f, 8).Gloss(Steel, .45f),
            Ringlet(.13f, .03f, 18, 6).Move(.66f, .72f, 0).Mirror().Metal(Brass));
        for (int i = 0; i < 5; i++) pot.Add(Limb(P(-.34f + i * .17f, .03f, .12f), P(-.26f + i * .13f, .1f, -.2f), .05f, .05f, 8)
            .Wood(Walnut));
        var toy = new Toy().Part("cauldron", "", P(0, 0, 0), pot, Box(1.16f, .05f, .26f, .015f).Move(0, 1.02f, .34f).Wood(Plank));
        for (int i = 0; i < 3; i++) toy.Part($"bubble{i + 1}", "cauldron", P(-.26f + i * .25f, 1, -.1f + i % 2 * .12f),
            Ball(.1f + i % 2 * .03f, 14).Gloss("#bfe6c8", .15f));
        return toy;
    }

    /// <summary>What a thimble becomes: a tub, .64 wide and .46 high, with the dimples of a thimble.</summary>
    static Toy Washtub()
    {
        var s = Lathe(28, .02f, (0, 0), (.3f, 0), (.36f, .42f), (.37f, .46f), (.32f, .46f), (.28f, .08f), (0, .08f)).Metal(Tin, .3f)
            .Add(Band(.35f, .38f, .38f, .44f).Metal(Brass, .2f));
        for (int i = 0; i < 14; i++) s.Add(Ball(.025f, 8).Move(0, .1f + i % 2 * .13f, .325f + i % 2 * .022f).Turn(i * 26 - 170)
            .Metal(Steel));
        return new Toy().Part("can", "", P(0, 0, 0), s);
    }

    // ---------------------------------------------------------------- 332: six cups

    /// <summary>A table in the snow, 4.7 wide, with "cup1" to "cup6" on it and "1" to "6" below those. It is placed by its top.</summary>
    static Toy SixCups()
    {
        var table = Box(4.8f, .09f, 1.3f, .03f).Move(0, -.05f, 0).Felt("#77709c", .5f)
            .Add(Box(4.9f, .07f, 1.4f, .02f).Move(0, -.12f, 0).Wood(Oak));
        for (int i = 0; i < 12; i++) table.Add(Cut([new(-.2f, 0), new(.2f, 0), new(0, -.26f)], .03f, .01f, .03f)
            .Move(-2.2f + i * .4f, -.1f, .7f).Felt(i % 2 == 0 ? "#77709c" : Cream, .5f));
        foreach (int x in new[] { -1, 1 }) table.Add(Limb(P(x * 2.1f, -.1f, .4f), P(x * 2.2f, -5, .5f), .07f, .06f, 8).Wood(Oak),
            Limb(P(x * 2.1f, -.1f, -.4f), P(x * 2.2f, -5, -.5f), .07f, .06f, 8).Wood(Oak));
        var toy = new Toy().Part("table", "", P(0, 0, 0), table);
        for (int i = 1; i <= 6; i++)
        {
            var at = P((i - 3.5f) * .74f - .34f, 0, .1f);
            string colour = i % 2 == 0 ? "#8fa6c6" : "#b7a2c4";
            toy.Part($"{i}", "table", at).Part($"cup{i}", "table", at,
                Detail.Far(.8f, () => Lathe(26, .02f, (.3f, 0), (.34f, 0), (.34f, .07f), (.31f, .09f), (.24f, .58f), (0, .62f),
                (0, .56f), (.2f, .54f), (.3f, 0)).Gloss(colour, .3f)
                .Add(Band(.28f, .315f, .2f, .28f).Metal(Brass, .2f), Ball(.07f, 14).Move(0, .66f, 0).Metal(Brass, .2f),
                Star(.09f, .03f).Turn(0, -8).Move(0, .4f, .285f).Metal(Brass, .2f))));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 333: professors

    /// <summary>A mouse's face in a gap of a cloak, .28 wide, and the paws that hold it open.</summary>
    static Solid Peeping() => Egg(.15f, .13f, .03f, 20).Paint("#39405e")
        .Add(Egg(.1f, .09f, .08f, 18).Move(0, -.01f, .03f).Felt(SchoolOfMagic.Fur, .5f),
        Egg(.055f, .055f, .02f, 14).Move(.085f, .07f, .03f).Mirror().Felt(SchoolOfMagic.Rose, .5f), Eyes(.05f, .036f).Move(0, .015f, .09f),
        Ball(.02f, 8).Move(0, -.035f, .115f).Gloss(SchoolOfMagic.Rose, .3f),
        Egg(.03f, .025f, .03f, 10).Move(.13f, -.03f, .04f).Mirror().Felt(SchoolOfMagic.Fur, .5f));

    /// <summary>
    /// A cloak for so many pupils, who look out between its buttons at "1" and above, and whose feet look out below. It glides over the ice. Whoever is alone in it is a real professor;
    /// four have shoes that come after them.
    /// </summary>
    static Toy Cloak(int pupils)
    {
        const float step = .25f, lowest = .62f;
        float first = pupils == 1 ? .42f : lowest, high = first + pupils * step + .24f, wide = .48f + .05f * pupils;
        string cloth = pupils == 1 ? "#8b84a8" : "#5f76a8";
        var cloak = Lathe(34, .03f, (0, .06f), (wide, .06f), (wide * .92f, .24f), (.42f, high * .7f), (.36f, high - .1f),
            (.27f, high), (0, high + .02f)).Bend(p => P(p.X * (1 + .05f * Sin(Atan2(p.X, p.Z) * 9) * (1 - p.Y / high)), p.Y, p.Z
            * .72f)).Felt(cloth, .5f);
        cloak.Add(Ringlet(.28f, .07f, 28, 8).Turn(0, 90).Size(1, 1, .8f).Move(0, high, 0).Felt(Cream, .5f));
        for (int i = 0; i < 2; i++) cloak.Add(Ball(.04f, 10).Move(0, .2f + i * .16f, wide * .68f).Metal(Brass));
        for (int i = 0; pupils < 4 && i < pupils; i++) cloak.Add(Egg(.09f, .06f, .14f, 12)
            .Move(pupils == 1 ? .16f : .09f + i * .17f, .05f, wide * .6f - i * .07f).Mirror().Gloss(i % 2 == 0 ? Walnut : "#a2586a", .3f));
        var toy = new Toy().Part("ice", "", P(0, 0, 0)).Part("cloak", "ice", P(0, 0, 0), cloak);
        for (int i = 0; i < pupils; i++)
        {
            var at = P(pupils == 1 ? 0 : i % 2 == 0 ? -.17f : .17f, first + i * step, .42f - .02f * i);
            toy.On("cloak", Egg(.19f, .17f, .05f, 20).Move(at + P(0, .13f, -.08f)).Paint("#39405e"),
                Box(.3f, .03f, .18f, .01f).Move(at + P(0, -.02f, -.02f)).Wood(Plank)).Part($"{i + 1}", "cloak", at);
            if (i < pupils - 1) toy.On("cloak", Peeping().Move(-at.X * 1.35f, at.Y + .07f, at.Z - .03f));
        }
        // a head that nobody would believe in: a hat, spectacles and a beard
        toy.Part("head", "cloak", P(0, high + .04f, .04f), Egg(.25f, .24f, .22f, 24).Move(0, .18f, 0).Felt(pupils == 1
            ? SchoolOfMagic.Feather : "#d8c6ae", .5f), Eyes(.09f, .06f).Move(0, .22f, .18f), Ringlet(.085f, .014f, 20, 5).Move(.09f, .22f,
            .24f).Mirror().Metal(Brass),
            SchoolOfMagic.WizardHat().Size(.85f).Move(0, .34f, 0));
        toy.Part("beard", "head", P(0, .12f, .2f),
            Cut([new(-.2f, .04f), new(.2f, .04f), new(.15f, -.12f), new(0, -.24f), new(-.15f, -.12f)], .06f, .02f, .05f).Felt(Snow, .8f),
            Egg(.12f, .04f, .05f, 12).Turn(0, 0, -14).Move(.09f, .03f, .03f).Mirror().Felt(Snow, .8f));
        if (pupils > 3) toy.Part("shoes", "ice", P(0, 0, .3f), Egg(.22f, .13f, .34f, 20).Move(.28f, .11f, .2f).Mirror().Gloss(Walnut, .3f),
            Box(.13f, .07f, .03f, .01f).Move(.28f, .22f, .42f).Mirror().Metal(Brass));
        return toy;
    }
}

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
        new("red-gloves", Kind.Hanging, static () => Gloves.Pair("#d8342c")) { Finest = .6f },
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
        // whatever is hit comes back larger: a plate, a vase, a balloon that hardly fits on the board
        s.Add(Placards.Plate().Size(.5f, .5f, .6f).Put(Placards.Sight(SchoolOfMagic.Chalk), 0, 0, .62f).Move(-1.07f, 1.72f, .06f),
            Puff(.42f).Move(-.26f, 1.72f, .05f), Placards.Vase().Move(-.26f, 1.72f, .07f),
            Puff(.62f).Move(.8f, 1.78f, .05f), Egg(.38f, .44f, .05f, 36).Move(.8f, 1.84f, .09f)
            .Add(Cut([new(-.07f, 0), new(.07f, 0), new(0, .1f)], .04f, .01f).Move(.8f, 1.34f, .1f)).Gloss(Red, .3f),
            Egg(.07f, .12f, .03f, 16).Turn(0, 0, -24).Move(.65f, 2.02f, .13f).Paint(Snow));
        foreach (float x in new[] { -.74f, .15f }) s.Add(Placards.Arrow(SchoolOfMagic.Chalk).Size(.34f, .6f, .6f).Move(x, 1.72f, .08f));
        return s;
    }

    /// <summary>What a spell leaves around whatever it has made.</summary>
    static Solid Puff(float radius) => Cut(Outline.Star(12, radius, radius * .74f), .04f, .006f).Paint(Sun);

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

    /// <summary>A mouse's head, .44 wide with its ears.</summary>
    static Solid Mouse() => Egg(.16f, .145f, .12f, 22).Felt(SchoolOfMagic.Fur, .5f)
        .Add(Egg(.09f, .09f, .03f, 16).Move(.14f, .12f, -.02f).Mirror().Felt(SchoolOfMagic.Fur, .5f),
        Egg(.06f, .06f, .02f, 14).Move(.14f, .12f, .005f).Mirror().Felt(SchoolOfMagic.Rose, .5f), Eyes(.065f, .045f).Move(0, .03f, .1f),
        Ball(.028f, 10).Move(0, -.045f, .13f).Gloss(SchoolOfMagic.Rose, .3f));

    static Solid MouseBody() => Egg(.14f, .15f, .08f, 18).Felt(SchoolOfMagic.Fur, .5f)
        .Add(Egg(.09f, .12f, .04f, 16).Move(0, 0, .055f).Felt(SchoolOfMagic.Light, .5f));

    /// <summary>
    /// A cloak for so many pupils, who stand on each other's heads behind its open front, each with a ledge beside him, "1" and above. It glides over the ice. Whoever is alone in it is
    /// a real professor; four have shoes that come after them.
    /// </summary>
    static Toy Cloak(int pupils)
    {
        const float step = .31f;
        bool isReal = pupils == 1;
        float first = .42f, high = isReal ? .91f : first + pupils * step + .14f, wide = .48f + .05f * pupils;
        var cloak = Lathe(34, .03f, (0, .06f), (wide, .06f), (wide * .92f, .24f), (.42f, high * .7f), (.36f, high - .1f),
            (.27f, high), (0, high + .02f)).Bend(p => P(p.X * (1 + .05f * Sin(Atan2(p.X, p.Z) * 9) * (1 - p.Y / high)), p.Y, p.Z
            * .72f)).Felt(isReal ? "#8b84a8" : "#5f76a8", .5f);
        cloak.Add(Ringlet(.28f, .07f, 28, 8).Turn(0, 90).Size(1, 1, .8f).Move(0, high, 0).Felt(Cream, .5f));
        if (isReal) cloak.Add(Ball(.04f, 10).Move(0, .2f, wide * .68f).Metal(Brass),
            Egg(.09f, .06f, .14f, 12).Move(.16f, .05f, wide * .6f).Mirror().Gloss(Walnut, .3f));
        else cloak.Add(Cut([new(-.38f, .1f), new(.38f, .1f), new(.37f, high * .62f), new(.1f, high - .06f), new(-.1f, high - .06f),
            new(-.37f, high * .62f)], .06f, .01f, .04f).Turn(0, -6).Move(0, 0, wide * .72f).Paint("#2c3150"),
            Tube(.03f, .045f, 8, 1, P(.1f, high - .05f, .34f), P(.38f, high * .62f, .4f), P(.41f, .1f, .48f)).Mirror().Felt(Cream, .5f));
        var toy = new Toy().Part("ice", "", P(0, 0, 0)).Part("cloak", "ice", P(0, 0, 0), cloak);
        for (int i = 0; i < pupils; i++)
        {
            var at = P(isReal ? 0 : .17f, first + i * step, .46f - .02f * i);
            toy.On("cloak", Box(.3f, .03f, .18f, .01f).Move(at + P(0, -.02f, -.02f)).Wood(Plank)).Part($"{i + 1}", "cloak", at);
            if (isReal) break;
            if (i == 0) toy.On("cloak", Limb(P(.07f, .22f, 0), P(.07f, .07f, 0), .05f, .045f, 10).Mirror().Felt(SchoolOfMagic.Fur, .5f)
                .Add(Egg(.06f, .035f, .1f, 12).Move(.08f, .05f, .05f).Mirror().Felt(SchoolOfMagic.Rose, .5f)).Move(-.15f, 0, at.Z));
            // each stands on the head below, and the last one looks out above
            toy.On("cloak", MouseBody().Move(-.15f, at.Y - .1f, at.Z - .05f));
            toy.On("cloak", i < pupils - 1 ? Mouse().Move(-.15f, at.Y + .06f, at.Z) : MouseBody().Move(-.12f, at.Y + .06f, at.Z - .05f));
        }
        // a head that nobody would believe in: a hat, spectacles and a beard
        toy.Part("head", "cloak", P(0, high + .04f, .04f), isReal ? Egg(.25f, .24f, .22f, 24).Move(0, .18f, 0).Felt(SchoolOfMagic.Feather, .5f)
            .Add(Eyes(.09f, .06f).Move(0, .22f, .18f), Ringlet(.085f, .014f, 20, 5).Move(.09f, .22f, .24f).Mirror().Metal(Brass))
            : Mouse().Size(1.5f).Move(0, .2f, 0), SchoolOfMagic.WizardHat().Size(isReal ? .85f : .6f).Move(0, isReal ? .34f : .37f, 0));
        toy.Part("beard", "head", P(0, isReal ? .12f : .06f, .2f),
            Cut([new(-.2f, .04f), new(.2f, .04f), new(.15f, -.12f), new(0, -.24f), new(-.15f, -.12f)], .06f, .02f, .05f).Felt(Snow, .8f),
            Egg(.12f, .04f, .05f, 12).Turn(0, 0, -14).Move(.09f, .03f, .03f).Mirror().Felt(Snow, .8f));
        if (pupils > 3) toy.Part("shoes", "ice", P(0, 0, .3f), Egg(.22f, .13f, .34f, 20).Move(.28f, .11f, .2f).Mirror().Gloss(Walnut, .3f),
            Box(.13f, .07f, .03f, .01f).Move(.28f, .22f, .42f).Mirror().Metal(Brass));
        return toy;
    }
}

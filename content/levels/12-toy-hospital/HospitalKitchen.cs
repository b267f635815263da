/*
 * Builds the models of one chapter from simple shapes and lists them by name in Models, each with
 * a delegate that makes its geometry when it is called. Small models are one solid, which converts
 * to a Toy on return. Larger ones are toys of named parts, each placed relative to the parent it
 * names, so that a part moves with its parent. X runs to the right, y up and z towards the viewer,
 * where the faces look. Cap, Flan, Note and the doctors' builders serve several models or copies,
 * and the methods keep no state between calls.
 */
namespace Models;

/// <summary>Levels 116 to 120: the round, the pharmacy, the kitchen, the yard and the workshop.</summary>
public sealed class HospitalKitchen : Chapter
{
    /// <summary>
    /// Each read makes a new list of entries, but no shape is built by that, because every entry
    /// holds only a delegate. A method that needs an argument, such as Site or Flan, is wrapped in
    /// a lambda that fixes it.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("belt-sign", Kind.Thing, () => Placards.HeldWhenStill(.95f, Placards.Duck().Size(2.1f, 2.1f, 1))) { Finest = .56f },
        new("waving-sign", Kind.Thing, () => Placards.HeldByHare(.95f,
            (Capped("#b8322c", false).Put(Placards.Tick(), .3f, -.26f, .62f), 1.05f),
            (Capped("#2f9a8c", true).Put(Placards.Cross(), .34f, -.26f, .62f), 1.15f))) { Finest = .56f },
        new("round-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Doctors(1), .5f), (Placards.Arrow().Size(.5f, .5f, 1), .45f),
            (Doctors(3), 1.1f), (Placards.Arrow().Size(.5f, .5f, 1), .45f), (Doctors(6), 1.1f))) { Finest = .56f },
        new("matron", Kind.Thing, () => Detail.Far(.5f, Matron)),
        new("nurse-cap", Kind.Hanging, () => Detail.Far(.4f, () => Cap(Plaster, Shade))),
        new("doctor-coat", Kind.Hanging, () => Detail.Far(.3f, DoctorCoat)),
        new("drip-rail", Kind.Hanging, () => Detail.Far(.5f, Rail)),
        new("duck-head", Kind.Hanging, DuckHead),
        new("robot-head", Kind.Hanging, RobotHead),
        new("chief-hat", Kind.Hanging, () => Cap(Sun, Cream)),
        new("chemist", Kind.Hanging, () => Detail.Far(.5f, Chemist)),
        new("pudding-stairs", Kind.Thing, Stairs),
        new("small-pudding", Kind.Hanging, () => Flan(.26f)),
        new("pudding-spoon", Kind.Hanging, Spoon),
        new("ambulance", Kind.Hanging, Ambulance),
        new("assembly-line", Kind.Hanging, Line),
        new("assembly-site-1", Kind.Hanging, () => Site(1)),
        new("assembly-site-2", Kind.Hanging, () => Site(2)),
        new("assembly-site-3", Kind.Hanging, () => Detail.Far(.5f, () => Site(3))),
    ];

    /// <summary>
    /// Plaster is taken from ToyHospital, so a change of colour there reaches these models too.
    /// Cross is a colour here, while Placards.Cross() is a shape.
    /// </summary>
    const string Cross = "#e0322c", Plaster = ToyHospital.Plaster, Skin = "#eec6a0", Caramel = "#9c5a2a", Custard = "#f3d68c";

    /// <summary>On a board: somebody below a nurse's cap. Only the friend waves.</summary>
    static Solid Capped(string coat, bool waves) => Placards.Somebody(coat, waves, waves ? "#c8442c" : "#3b2d2a")
        .Add(Cut([new(-.17f, .19f), new(.17f, .19f), new(.22f, .4f), new(-.22f, .4f)], .1f, .01f, .03f).Paint("#8fc3dc"),
        Box(.15f, .05f, .13f, .005f).Move(0, .3f, 0).Add(Box(.05f, .15f, .13f, .005f).Move(0, .3f, 0)).Paint(Cross));

    /// <summary>On a board: so many doctors at once.</summary>
    static Solid Doctors(int count)
    {
        // The figures come from the first entries of a fixed list, so count must lie between 0 and
        // 6. A larger one makes the range throw, and 0 gives an empty solid.
        var s = new Solid();
        // Moving by .24 undoes the shift at the end of Nurse, so each figure is scaled about its
        // own middle. Rows are pressed together and higher ones made deeper: y = .5 lands at .5 *
        // .75 - .06 = .315 with a depth of .6, while y = -.24 stays at -.24 with .452.
        foreach (var (x, y) in new[] { (0, -.24f), (-.34f, -.24f), (.34f, -.24f), (-.17f, .14f),
            (.17f, .14f), (0, .5f) }[..count]) s.Add(Nurse().Move(.24f, 0, 0).Size(.5f, .5f, .5f + y * .2f).Move(x, y * .75f - .06f, 0));
        return s;
    }

    /// <summary>The right half of a heart.</summary>
    static readonly Vector2[] Halves = [new(0, -.17f), new(0, .09f), new(.05f, .14f), new(.11f, .15f), new(.17f, .1f),
        new(.17f, .03f), new(.1f, -.08f)];

    /// <summary>
    /// Cloth and band get the same oval scaling, or the band would not follow the wall. The
    /// plasters are added after it and keep their shape. The rim lies at y = 0, so a caller scales
    /// the cap first and then moves it to the height of the head.
    /// </summary>
    static Solid Cap(string cloth, string band) => Lathe(26, .015f, (0, 0), (.2f, 0), (.25f, .16f), (.2f, .23f), (0, .25f))
        .Size(1.1f, 1, .9f).Felt(cloth).Add(Band(.2f, .222f, .01f, .07f).Size(1.1f, 1, .9f).Felt(band),
        Wards.Plasters(.065f).Turn(0, -8).Move(0, .13f, .22f));

    /// <summary>On a board: somebody in a cap.</summary>
    static Solid Nurse() => Placards.Somebody("#c9573f")
        .Add(Cut([new(-.15f, .18f), new(.15f, .18f), new(.21f, .42f), new(-.21f, .42f)], .1f, .008f, .02f).Paint("#c3d6de"),
        Box(.3f, .06f, .12f, .01f).Move(0, .22f, 0).Paint(Shade)).Move(-.24f, 0, 0);

    /// <summary>For a walker's chest.</summary>
    static Toy DoctorCoat() => Lathe(26, .015f, (0, -.2f), (.27f, -.2f), (.235f, .1f), (.24f, .36f), (.1f, .46f), (0, .46f))
        .Size(1.04f, 1, .82f).Felt(Plaster).Add(Box(.012f, .56f, .012f, .004f).Move(0, .1f, .2f).Paint(Shade),
        Wards.Plasters(.06f).Move(.1f, .28f, .2f),
        Ball(.016f, 8).Repeat(3, static (b, i) => b.Move(.035f, -.08f + i * .12f, .205f)).Paint(Dark));

    /// <summary>A rail from edge to edge, from which four trays with bunches hang, "1" to "4". It is placed by their floor.</summary>
    static Toy Rail()
    {
        // The rail runs at 1.06, the height at which the hooks of the trays sit, so both must
        // change together. Height 0 is the floor of the trays.
        var toy = new Toy().Part("rail", "", P(0, 0, 0), Limb(P(-4.4f, 1.06f, 0), P(4.4f, 1.06f, 0), .04f, .04f, 10).Metal(Brass));
        // The middle of 1 to 4 is 2.5, which spreads the trays evenly about x = 0, at -1.875,
        // -.625, .625 and 1.875. Each tray's origin is its floor, so what is put on it needs no
        // offset.
        for (int i = 1; i <= 4; i++)
            toy.Part($"{i}", "rail", P((i - 2.5f) * 1.25f, 0, 0), Box(.96f, .05f, .42f, .02f).Move(0, -.03f, 0).Paint(Plaster),
                Box(.98f, .07f, .03f, .01f).Move(0, -.03f, .21f).Paint(Shade),
                Limb(P(-.44f, 0, 0), P(0, .98f, 0), .014f, .014f, 6).Mirror().Metal(Steel),
                Disc(.09f, .05f, .015f, 18).Move(0, 1.06f, .03f).Metal(Brass));
        return toy;
    }

    /// <summary>
    /// Mirror adds the same shape on the other side of x = 0, so it has to come after Move, or both
    /// eyes would sit in the middle. The pupils reach z = .29 and the whites .265, which keeps the
    /// pupils in front.
    /// </summary>
    static Toy DuckHead() => Ball(.27f, 26).Paint("#f6b52e").Add(Egg(.15f, .05f, .13f, 18).Move(0, -.05f, .3f).Paint("#e5664a"),
        Egg(.05f, .065f, .03f, 14).Move(.1f, .08f, .235f).Mirror().Paint(Snow), Ball(.03f, 10).Move(.095f, .08f, .26f).Mirror().Paint(Ink),
        Egg(.03f, .09f, .03f, 10).Turn(0, 20).Move(0, .3f, 0).Paint("#f6b52e"));

    /// <summary>
    /// The face plate is centred on z = .18, the front of the box, so half its thickness stands
    /// out. The aerial starts at .2, just inside the top at .21, and its ball hides the upper end.
    /// </summary>
    static Toy RobotHead() => Box(.5f, .42f, .36f, .06f).Paint("#c94a35")
        .Add(Box(.4f, .17f, .03f, .02f).Move(0, .04f, .18f).Gloss(Ink, .1f),
        Ball(.045f, 12).Move(.1f, .04f, .195f).Mirror().Glow("#ffe08a"), Box(.22f, .03f, .02f, .008f).Move(0, -.12f, .18f).Paint(Steel),
        Limb(P(0, .2f, 0), P(0, .36f, 0), .012f, .012f, 6).Metal(Steel), Ball(.045f, 12).Move(0, .38f, 0).Glow(Red));

    /// <summary>The matron is as tall as the hall. Strips of her apron hang before an arch, and whoever comes out passes through them. She stands on the ground.</summary>
    static Toy Matron()
    {
        const string dress = "#4f87a8", deep = "#3d6d8d";
        // The outline is one closed line and its order matters: up the left side, over the waist,
        // down the right, then back along the inside of the arch. A point out of order would make
        // the edges cross.
        List<Vector2> skirt = [new(-2.1f, 0), new(-2.02f, 1), new(-1.6f, 2.1f), new(-.72f, 2.9f), new(.72f, 2.9f), new(1.6f, 2.1f),
            new(2.02f, 1), new(2.1f, 0), new(1.78f, 0), new(1.78f, 1.1f)];
        // Seven points round the top of the arch from right to left. The ends, i = 0 and i = 8,
        // are left out because (1.78, 1.1) and (-1.78, 1.1) are added by hand. At i = 4 the cosine
        // is 0 and the arch is highest, at 1.1 + .46 = 1.56.
        for (int i = 1; i < 8; i++) skirt.Add(new(1.78f * MathF.Cos(i * MathF.PI / 8), 1.1f + .46f * MathF.Sin(i * MathF.PI / 8)));
        skirt.AddRange([new(-1.78f, 1.1f), new(-1.78f, 0)]);
        var c = Cut(skirt, .5f, .1f, .03f).Felt(dress);
        for (int i = 0; i < 14; i++)
        {
            // The strips are .27 wide but only .256 apart, so they overlap and leave no gap. They
            // run from x = -1.664 to 1.664.
            float x = (i - 6.5f) * .256f;
            // Every second strip lies .035 further forward, more than the thickness of .03, so
            // neighbours do not cut into each other. The sway weight is 0 from height 1.5 upwards
            // and grows downwards to (1.5 - .35) * .07 = .08 at the lower end, so the strips hang
            // from a top that stays still.
            c.Add(Box(.27f, 1.34f, .03f, .01f).Move(x, 1.02f, .2f + (i % 2) * .035f).Felt(i % 2 == 0 ? Plaster : "#e3ecee")
                .Sways(p => Math.Max(0, 1.5f - p.Y) * .07f));
        }
        // More of them wait below its hem.
        for (int i = 0; i < 7; i++)
            foreach (float foot in new[] { -.1f, .1f }) c.Add(Limb(P(i * .48f - 1.44f + foot, .6f, .04f),
                P(i * .48f - 1.44f + foot, .1f, .06f), .075f, .07f, 8).Felt(Plaster), Egg(.09f, .065f, .17f,
                12).Move(i * .48f - 1.44f + foot, .06f, .15f).Gloss(i % 2 == 0 ? Walnut : Dark, .3f));
        // The apron reaches down to 1.4, below the upper ends of the strips at 1.69, and so hides
        // where they are fixed. The band at 2.9 covers the joint between skirt and torso.
        c.Add(Cut([new(-1.72f, 1.4f), new(1.72f, 1.4f), new(1.3f, 2.14f), new(.5f, 2.86f),
            new(-.5f, 2.86f), new(-1.3f, 2.14f)], .1f, .03f, .06f).Move(0, 0, .28f).Felt(Plaster), Box(1.5f, .16f, .6f, .06f).Move(0, 2.9f, 0).Felt(deep),
            Box(.5f, .4f, .06f, .03f).Move(.55f, 2.06f, .36f).Felt("#e3ecee"),
            Limb(P(.46f, 2.1f, .36f), P(.42f, 2.5f, .4f), .03f, .03f, 8).Paint(Coral),
            Limb(P(.62f, 2.1f, .36f), P(.68f, 2.42f, .4f), .03f, .03f, 8).Metal(Brass));
        var toy = new Toy().Part("matron", "", P(0, 0, 0), c);
        // The torso is built from its own waist at y = 0 and is later placed at 2.92, inside the
        // band, so that no gap opens when it leans. Only the dress is flattened by Size; what is
        // added afterwards is already placed for the flattened front.
        var torso = Lathe(32, .05f, (0, 0), (.62f, 0), (.72f, .5f), (.6f, .9f), (.2f, 1.05f), (0, 1.06f)).Size(1, 1, .62f).Felt(dress)
            .Add(Cut([new(-.34f, 0), new(.34f, 0), new(.42f, .82f), new(-.42f, .82f)], .07f, .02f, .04f).Turn(0, 4).Move(0, 0, .43f)
            .Felt(Plaster),
            Wards.Plasters(.15f).Move(0, .52f, .49f), Band(.2f, .3f, .98f, 1.1f).Felt(Plaster));
        // Multiplying by x sets every point of the arm on its own side. The roll of the cuff is
        // multiplied as well, since the two forearms slope in opposite ways.
        foreach (int x in new[] { -1, 1 })
            torso.Add(Ball(.27f, 20).Move(x * .66f, .74f, 0).Felt(Plaster), Tube(.17f, .15f, 14, .6f, P(x * .7f, .7f, 0),
                P(x * 1.12f, .28f, .14f), P(x * .86f, -.1f, .34f)).Felt(dress), Ball(.17f, 18).Move(x * .8f, -.13f,
                .38f).Paint(Skin), Band(.15f, .19f, -.04f, .06f).Turn(0, 0, x * 60).Move(x * .94f, .02f, .27f).Felt(Plaster));
        toy.Part("torso", "matron", P(0, 2.92f, 0), torso);
        // The whites of the eyes belong to the head, but the pupils do not: they are added below
        // as a part of their own. Whoever moves the eyes here must move that part too.
        var head = Egg(.56f, .54f, .46f, 34).Move(0, .44f, 0).Paint(Skin).Add(Ball(.26f, 20).Move(0, 1.16f, -.16f).Paint("#8b8f9c"),
            Egg(.6f, .44f, .46f, 30).Move(0, .66f, -.1f).Paint("#8b8f9c"), Ball(.2f, 18).Move(.54f, .46f, -.06f).Mirror().Paint("#8b8f9c"),
            Cap(Plaster, Shade).Size(2.1f).Turn(0, 8).Move(0, .9f, .06f), Egg(.1f, .09f, .1f, 16).Move(0, .38f, .46f).Paint("#e0a583"),
            Ball(.13f, 16).Size(1, .7f, .3f).Move(.35f, .28f, .36f).Mirror().Paint(Cheek),
            Tube(.02f, .02f, 8, 1, P(-.15f, .16f, .43f), P(0, .12f, .46f), P(.15f, .16f, .43f)).Paint("#7a3b3b"),
            Ringlet(.15f, .02f, 28, 6).Move(.2f, .52f, .45f).Mirror().Metal(Brass),
            Limb(P(-.06f, .53f, .47f), P(.06f, .53f, .47f), .014f, .014f, 6).Metal(Brass),
            Egg(.12f, .135f, .05f, 20).Move(.2f, .52f, .39f).Mirror().Paint(Snow),
            Limb(P(.08f, .7f, .44f), P(.32f, .76f, .38f), .028f, .022f, 8).Mirror().Paint("#6d7180"));
        // Places add up along the parents: the head stands at 2.92 + 1.02 = 3.94 above the ground
        // and the pupils at 4.44. As a separate part the pupils can look about while the head
        // keeps still.
        return toy.Part("head", "torso", P(0, 1.02f, .02f), head)
            .Part("pupils", "head", P(0, .5f, .435f), Ball(.06f, 14).Size(1, 1.15f, .5f).Move(.2f, 0, 0).Mirror().Paint(Ink));
    }

    /// <summary>
    /// A chemist made of drawers behind his counter, by whose top he is placed. He holds turntables, "1" to "4"; behind each one two halves of a
    /// heart meet. "5" to "7" are on his hat, "8" is a seat on the counter, and "9" the pan of his scales.
    /// </summary>
    static Toy Chemist()
    {
        const string wood = "#a97c52", front = "#cfa67a", deep = "#8a623f";
        // The counter is .14 thick and centred on -.07, so its top is exactly y = 0 and everything
        // that stands on it starts there. The dark base goes down to -6.5, so that no lower edge
        // shows when he is placed high.
        var c = Box(4.1f, .14f, 1.1f, .04f).Move(0, -.07f, .1f).Wood(Plank).Add(Box(3.8f, 1.4f, .8f, .05f).Move(0, -.82f, 0).Paint(Shade),
            Box(3.8f, 5, .5f, .05f).Move(0, -4, 0).Paint(Dark));
        for (int i = -2; i <= 2; i++) c.Add(Box(.64f, .86f, .05f, .03f).Move(i * .74f, -.66f, .42f).Paint(Pale));
        // When a heart is whole, one shot goes through both.
        c.Add(Box(3.5f, 1.06f, .06f, .04f).Move(0, -.74f, .47f).Paint(Dark), Box(3.4f, .96f, .08f, .03f).Move(0, -.74f, .47f).Paint(Snow),
            Cut(Halves, .05f, 0).Mirror().Size(2.5f, 2.5f, 1).Move(-1.2f, -.74f, .53f).Gloss("#e5566b", .2f),
            Box(.26f, .07f, .05f, .01f).Move(-.56f, -.68f, .53f).Paint(Dark),
            Box(.26f, .07f, .05f, .01f).Move(-.56f, -.84f, .53f).Paint(Dark));
        // The bottles are flattened to .3 of their depth, so their fronts end at about z = .56.
        // The arrow that follows, at z = .6 with a radius of .035, therefore passes in front of
        // both.
        foreach (float x in new[] { .3f, .72f }) c.Add(Lathe(18, .01f, (0, -.38f), (.13f, -.38f), (.13f, .02f), (.05f, .16f),
            (.05f, .34f), (0, .34f)).Size(1, 1, .3f).Move(x, -.74f, .52f).Gloss(x < .5f ? "#4f9a63" : "#4f86b5", .2f));
        // The shaft ends at 1.2 and the head of the arrow begins at 1.18, so the two overlap and
        // no gap shows between them.
        c.Add(Limb(P(-.2f, -.8f, .6f), P(1.2f, -.8f, .6f), .035f, .035f, 8).Paint(Red),
            Cut([new(0, -.17f), new(.3f, 0), new(0, .17f)], .05f, .01f).Move(1.18f, -.8f, .6f).Paint(Red));
        c.Add(Box(1.7f, 2.1f, .7f, .08f).Move(0, 1.05f, -.5f).Paint(wood));
        // Four columns and five rows of drawers, centred on the body. Those where (i + k) divides
        // by 3 are lighter, which gives slanting lines: in the first column the rows 0 and 3, in
        // the second row 2, in the third 1 and 4.
        for (int i = 0; i < 4; i++)
            for (int k = 0; k < 5; k++) c.Add(Box(.37f, .34f, .06f, .02f).Move((i - 1.5f) * .4f, .24f + k * .39f, -.14f)
                .Paint((i + k) % 3 == 0 ? "#dcb98f" : front), Ball(.035f, 10).Move((i - 1.5f) * .4f, .24f + k * .39f, -.09f).Metal(Brass));
        // Each side has two arms, which end near the turntables: the upper ones at those of height
        // 1.22, the lower ones at those of height .1. Moving a turntable means moving the end of
        // its arm as well.
        foreach (int x in new[] { -1, 1 })
            c.Add(Tube(.1f, .08f, 12, .7f, P(x * .82f, 1.7f, -.45f), P(x * 1.2f, 1.5f, -.2f), P(x * 1.4f, 1.1f, 0)).Wood(deep),
                Ball(.13f, 16).Move(x * 1.42f, 1.05f, 0).Paint(Skin), Tube(.09f, .08f, 12, .7f, P(x * .82f, .9f, -.45f),
                P(x * 1.1f, .5f, -.2f), P(x * 1.32f, .1f, -.1f)).Wood(deep));
        // The post of the scales ends at (.62, .7, .32), exactly where part "9", the pan, is
        // placed at the end of the method. The two places are written separately and have to stay
        // equal.
        c.Add(Limb(P(.62f, 0, .32f), P(.62f, .7f, .32f), .03f, .03f, 10).Metal(Brass),
            Lathe(20, .01f, (0, 0), (.16f, 0), (.1f, .05f), (0, .05f)).Move(.62f, 0, .32f).Metal(Brass));
        var toy = new Toy().Part("shop", "", P(0, 0, 0), c);
        // Index counts from 0, hence the i + 1 in the names. The order of the places sets the
        // numbers: "1" and "2" are the upper left and right, "3" and "4" the lower ones.
        foreach (var (i, at) in new[] { P(-1.42f, 1.22f, .04f), P(1.42f, 1.22f, .04f), P(-1.42f, .1f, .14f), P(1.42f, .1f, .14f) }.Index())
        {
            toy.Part($"{i + 1}", "shop", at, Lid(.46f, .09f, 36).Paint(Plaster), Band(.44f, .475f, -.08f, -.01f).Metal(Brass),
                Lathe(14, .01f, (0, -.16f), (.1f, -.16f), (.06f, -.09f), (0, -.09f)).Metal(Brass));
            // The straight edge of each half lies at its own x = 0, and the left one is turned
            // over by the negative width. At rest they stand .5 to either side of the turntable,
            // so when each moves .5 inwards the edges touch and the heart is whole.
            toy.Part($"left{i + 1}", "shop", at + P(-.5f, .44f, -.6f), Cut(Halves, .05f, 0).Size(-2.5f, 2.5f, 1).Gloss("#e5566b", .2f))
                .Part($"right{i + 1}", "shop", at + P(.5f, .44f, -.6f), Cut(Halves, .05f, 0).Size(2.5f, 2.5f, 1).Gloss("#e5566b", .2f));
        }
        // The glints are placed one by one and not mirrored. Both sit .03 to the right of their
        // pupil, at -.23 + .03 = -.2 and .23 + .03 = .26, so that the light falls from the same
        // side in both eyes.
        var head = Box(1.16f, .9f, .74f, .1f).Move(0, .45f, 0).Paint(wood)
            .Add(Box(.48f, .36f, .07f, .03f).Move(.26f, .6f, .37f).Mirror().Paint("#dcb98f"),
            Egg(.13f, .15f, .06f, 22).Move(.26f, .6f, .42f).Mirror().Paint(Snow),
            Ball(.07f, 14).Size(1, 1.15f, .5f).Move(.23f, .58f, .47f).Mirror().Paint(Ink),
            Ball(.02f, 8).Move(-.2f, .63f, .5f).Paint(Snow), Ball(.02f, 8).Move(.26f, .63f, .5f).Paint(Snow),
            Box(1.02f, .26f, .08f, .03f).Move(0, .22f, .37f).Paint(front), Ball(.06f, 14).Move(0, .4f, .44f).Metal(Brass),
            Smile(.2f, .07f, .018f).Move(0, .25f, .43f),
            Cut([new(0, .05f), new(.14f, .09f), new(.3f, .01f), new(.36f, .07f), new(.32f, -.05f),
            new(.12f, -.04f), new(0, -.01f)], .05f, .012f, .01f).Mirror().Move(0, .33f, .44f).Paint(Walnut));
        // The head sits at 2.1, the top of the body, and the hat at .9, the top of the head, so
        // both turn about the place where they rest. The blush is a part of its own and can be
        // changed without the face.
        toy.Part("head", "shop", P(0, 2.1f, -.5f), head)
            .Part("blush", "head", P(0, .34f, .4f), Ball(.15f, 18).Size(1, .75f, .3f).Move(.42f, 0, .02f).Mirror().Paint("#e7766f"))
            .Part("hat", "head", P(0, .9f, 0), Box(1.9f, .09f, .8f, .04f).Move(0, .04f, 0).Felt(Dark),
            Box(1.1f, .1f, .62f, .04f).Move(0, .0f, 0).Felt(Shade));
        // These parts have no shape and only mark places. As children of the hat, at x = -.66, 0
        // and .66, they go along when the hat or the head moves.
        for (int i = 5; i <= 7; i++) toy.Part($"{i}", "hat", P((i - 6) * .66f, .09f, .04f));
        return toy.Part("8", "shop", P(-.5f, 0, .36f)).Part("9", "shop", P(.62f, .7f, .32f), Lathe(26, .01f, (0, -.03f), (.2f, -.03f),
            (.34f, .03f), (.32f, .04f), (0, 0)).Metal(Brass, .2f));
    }

    /// <summary>
    /// Every measure is a multiple of r, so the small pudding and the large one have the same
    /// proportions. The drips go round in steps of .7 radians, nine of them nearly closing the
    /// circle. Their length varies with sin(i * 2.4), and longer ones are set lower by as much as
    /// keeps their tops near 1.14 r, inside the caramel. The base is at y = 0.
    /// </summary>
    static Solid Flan(float r) => Lathe(44, r * .08f, (0, 0), (r, 0), (r * .94f, r * .36f), (r * .76f, r * 1.1f), (0, r * 1.12f))
        .Gloss(Custard, .22f).Add(Lathe(40, r * .06f, (0, r * 1.02f), (r * .8f, r * 1.02f),
        (r * .77f, r * 1.16f), (0, r * 1.19f)).Gloss(Caramel, .12f),
        Ball(r * .05f, 8).Repeat(9, (b, i) => b.Size(1.7f, 3.2f + 1.5f * MathF.Sin(i * 2.4f), 1).Move(r * .82f * MathF.Sin(i * .7f),
        r * (.98f - .07f * MathF.Sin(i * 2.4f)), r * .82f * MathF.Cos(i * .7f))).Gloss(Caramel, .12f));

    /// <summary>Wide stairs, and on top a pudding as large as a house. "1" and "2" are beside it, "3" to "6" on the steps. They stand on the ground.</summary>
    static Toy Stairs()
    {
        var c = new Solid();
        // Each step is .46 high, so the tops lie at .46, .92, 1.38, 1.84 and 2.3. Depth shrinks by
        // .7 while the middle moves back by .35, so the fronts recede from z = 1.8 by .7 each and
        // the backs all stay at -2.6. The edging and the carpet repeat the same steps and must
        // follow a change.
        for (int i = 0; i < 5; i++)
            c.Add(Box(6.8f - i * .5f, .46f, 4.4f - i * .7f, .04f).Move(0, .23f + i * .46f, -.35f * i - .4f).Paint(i % 2 == 0 ? "#b9d0d2"
                : "#cbdcdc"), Box(6.8f - i * .5f, .07f, .1f, .03f).Move(0, .44f + i * .46f, 1.8f - i * .7f).Paint(Plaster),
                Box(1.7f, .47f, .04f, .01f).Move(0, .24f + i * .46f, 1.83f - i * .7f).Felt("#7fa9b8"),
                Box(1.7f, .03f, .74f, .01f).Move(0, .475f + i * .46f, 1.48f - i * .7f).Felt("#7fa9b8"));
        // The plate is drawn at its final height: it starts at 2.3, the top of the last step, and
        // its inner floor is at 2.38, where the pudding is then placed.
        c.Add(Lathe(50, .03f, (0, 2.3f), (1.5f, 2.3f), (2.25f, 2.44f), (2.2f, 2.48f), (1.4f, 2.38f), (0, 2.38f)).Move(0, 0, -1.9f)
            .Paint(Plaster));
        // Face and cap are measured for a radius of 1.5, and only at the end is all of it shrunk
        // by .84. Another radius in Flan would leave the face inside the pudding or in the air; to
        // change the size, change the .84. The shrunk radius of 1.26 still fits the plate's flat
        // middle of 1.4.
        var pudding = Flan(1.5f).Add(Egg(.2f, .25f, .1f, 26).Move(.42f, .98f, 1.2f).Mirror().Paint(Snow),
            Ball(.115f, 18).Size(1, 1.2f, .5f).Move(.38f, .96f, 1.29f).Mirror().Paint(Ink),
            Ball(.035f, 10).Move(-.34f, 1.04f, 1.345f).Paint(Snow), Ball(.035f, 10).Move(.42f, 1.04f, 1.345f).Paint(Snow),
            Ball(.17f, 18).Size(1, .7f, .3f).Move(.78f, .66f, 1.16f).Mirror().Paint("#ee9f7f"),
            Smile(.3f, .16f, .032f).Move(0, .72f, 1.37f), Cap(Plaster, Shade).Size(4.2f).Move(0, 1.6f, 0));
        // The numbered parts are bare places. "3" to "6" lie at 1.38, the top of the third step,
        // and z = -.2 is on its open tread, which runs from .4 back to -.3, where the next step
        // begins.
        return new Toy().Part("stairs", "", P(0, 0, 0), c).Part("pudding", "stairs", P(0, 2.38f, -1.9f), pudding.Size(.84f))
            .Part("1", "stairs", P(-2.2f, 2.3f, -.6f)).Part("2", "stairs", P(2.2f, 2.3f, -.6f))
            .Part("3", "stairs", P(-1.5f, 1.38f, -.2f)).Part("4", "stairs", P(-.5f, 1.38f, -.2f)).Part("5", "stairs", P(.5f, 1.38f, -.2f))
            .Part("6", "stairs", P(1.5f, 1.38f, -.2f));
    }

    /// <summary>
    /// The origin is the upper end of the handle and the spoon hangs down from it. The bowl reaches
    /// up to -.47 and so swallows the end of the handle at -.5.
    /// </summary>
    static Toy Spoon() => Limb(P(0, 0, 0), P(0, -.5f, 0), .02f, .025f, 10).Metal(Tin, .2f)
        .Add(Egg(.1f, .15f, .04f, 18).Move(0, -.62f, 0).Metal(Tin, .2f));

    /// <summary>
    /// One colour for each ramp, used for its edge, for the notes beside the lamps and for the
    /// notes of the siren. The player can match them only while all three take it from here.
    /// </summary>
    const string High = "#ffc23d", Low = "#4a8ff0";

    /// <summary>
    /// Turn comes before Add, so only the head of the note is tilted. Glow comes last and colours
    /// the stem and the flag as well.
    /// </summary>
    static Solid Note(string colour) => Egg(.14f, .11f, .06f, 16).Turn(0, 0, 20)
        .Add(Limb(P(.12f, .03f, 0), P(.12f, .5f, 0), .03f, .03f, 8), Limb(P(.12f, .5f, 0), P(.32f, .3f, 0), .05f, .025f, 8)).Glow(colour);

    /// <summary>
    /// An ambulance that rushes along an upper or a lower ramp, with bunches on its roof, "1" to "3". Blue lamps flicker where it will come from, "blue1" at the
    /// upper left, "blue2" at the lower right and "blue3" above that, each beside its note, "note1" to "note3", of which a clip leaves one. It is placed by the
    /// middle between the ramps.
    /// </summary>
    static Toy Ambulance()
    {
        var c = new Solid();
        // The upper ramp lies at .72 and the lower at -1.18, which is 1.9 apart. Each carries its
        // colour along the front edge.
        foreach (var (y, colour) in new[] { (.72f, High), (-1.18f, Low) })
            c.Add(Box(8.6f, .13f, 1.1f, .04f).Move(0, y - .07f, 0).Paint("#8fa9b5"),
                Box(8.6f, .24f, .07f, .02f).Move(0, y - .07f, .55f).Paint(colour));
        c.Add(Limb(P(1.5f, .7f, -.5f), P(1.5f, -5, -.5f), .08f, .1f, 10).Mirror().Paint(Dark));
        var toy = new Toy().Part("yard", "", P(0, 0, 0), c);
        // A note reaches from about -.11 to .53, so its middle is near .2. Taking off .2 * size
        // puts that middle at the given y: for the second, -.1 - .46 = -.56. The order matches the
        // lamps, so "note1" belongs to "blue1".
        foreach (var (i, (x, y, size, colour)) in new[] { (-1.72f, 2.1f, 1.3f, High), (.85f, -.1f, 2.3f, Low),
            (1.72f, 2.1f, 1.3f, High) }.Index()) toy.Part($"note{i + 1}", "yard", P(x, y - .2f * size, -.7f), Note(colour).Size(size));
        // On adds shapes to a part that is already there, so the posts stay fixed to the yard.
        // They end at 2.12, just where the upper lamps, at 2.28 with a radius of .17, begin.
        foreach (int x in new[] { -1, 1 })
            toy.On("yard", Limb(P(x * 2.3f, 2.1f, -.75f), P(x * 2.3f, -5, -.75f), .045f, .06f, 10).Paint(Dark),
                Lathe(18, .01f, (0, 2.05f), (.14f, 2.05f), (.14f, 2.12f), (0, 2.12f)).Move(x * 2.3f, 0, -.75f).Metal(Brass));
        // Each lamp, with its two rings of light, is a part of its own, so that one can flicker
        // without the others.
        foreach (var (lamp, x, y) in new[] { ("blue1", -2.3f, 2.28f), ("blue2", 2.3f, .1f), ("blue3", 2.3f, 2.28f) })
            toy.Part(lamp, "yard", P(x, y, -.7f), Ball(.17f, 20).Glow("#5aa9ff"), Ringlet(.32f, .018f, 30, 6).Glow("#a9d4ff"),
                Ringlet(.46f, .012f, 34, 6).Glow("#cfe6ff"));
        // Height 0 of the van is the ground under its wheels. The body is longest along x, the way
        // it drives, while its face is on the long side towards the viewer.
        var van = Box(2.3f, .98f, .86f, .24f).Move(0, .72f, 0).Paint(Plaster)
            .Add(Box(2.32f, .15f, .88f, .04f).Move(0, .42f, 0).Paint(Cross), Box(2.1f, .06f, .8f, .02f).Move(0, 1.25f, 0).Wood(Plank),
            Limb(P(-1, 1.34f, .36f), P(1, 1.34f, .36f), .025f, .025f, 8).Metal(Brass),
            Box(.5f, .5f, .9f, .06f).Move(.84f, .84f, 0).Mirror().Paint(Cross),
            Box(.36f, .12f, .94f, .01f).Add(Box(.12f, .36f, .94f, .01f)).Move(.84f, .84f, 0).Mirror().Paint(Snow),
            Ball(.09f, 14).Move(1.02f, .36f, .36f).Mirror().Glow(Lamp));
        // The points multiplied by x are mirrored by hand, but the glint adds a fixed .03, which
        // keeps it to the right of the pupil in both eyes.
        foreach (int x in new[] { -1, 1 })
            van.Add(Egg(.18f, .22f, .07f, 24).Move(x * .24f, .88f, .42f).Paint(Snow),
                Ball(.085f, 16).Size(1, 1.2f, .5f).Move(x * .22f, .86f, .485f).Paint(Ink),
                Ball(.026f, 8).Move(x * .22f + .03f, .91f, .53f).Paint(Snow),
                Limb(P(x * .12f, 1.17f, .45f), P(x * .42f, 1.07f, .45f), .03f, .026f, 8).Paint(Dark),
                Ball(.09f, 14).Size(1, .7f, .3f).Move(x * .48f, .66f, .43f).Paint(Cheek));
        // The mouth is a wave that goes down, up, down, up from left to right. It is not the same
        // on both sides, so it is added once, outside the loop.
        van.Add(Tube(.02f, .02f, 8, 1, P(-.14f, .58f, .45f), P(-.05f, .63f, .46f), P(.05f, .58f, .46f), P(.14f, .63f, .45f)).Paint(Ink));
        // Placed here, the van belongs to the upper ramp. The ramps are 1.9 apart, so lowering
        // this part by 1.9 brings it to the lower one with the same clearance.
        toy.Part("van", "yard", P(0, .8f, 0), van);
        // The bar across the hub shows that a wheel turns, since plain discs look the same at
        // every angle. It is .2 deep against .18 for the hub and .16 for the tyre, so it stands
        // out a little.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "wheel1" : "wheel2", "van", P(x * .72f, .22f, .38f),
            Disc(.23f, .16f, .05f, 28).Paint(Ink), Disc(.12f, .18f, .02f, 20).Metal(Brass), Box(.2f, .03f, .2f, .01f).Paint(Dark));
        toy.Part("siren", "van", P(0, 1.27f, .4f), Box(.3f, .15f, .16f, .05f).Move(.2f, 0, 0).Mirror().Glow("#2f86ff"));
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "van", P((i - 2) * .74f, 1.3f, .12f));
        // What the siren sings has the colour of its ramp.
        return toy.Part("high", "van", P(1.5f, .9f, 0), Note(High).Size(1.3f), Note(High).Size(1.3f).Move(.5f, .36f, 0))
            .Part("low", "van", P(-1.8f, .5f, 0), Note(Low).Size(1.9f));
    }

    /// <summary>How high the belt of the assembly line is, a stop after the other.</summary>
    static readonly float[] stops = [0, 0, .36f, .72f, 1.08f, 1.44f, 1.44f, 1.44f];

    /// <summary>
    /// A belt climbs past four stations, each with a brow, an eye and a hand that comes down. It carries "1" to "7". It is placed by the lower end of the belt.
    /// </summary>
    static Toy Line()
    {
        var c = new Solid();
        // Seven pieces join eight stops, piece s running from stop s to stop s + 1, so stops needs
        // one entry more than there are pieces. Stop n lies at x = (n - 3.5) * 1.12, a rule that
        // the stations and carriers below repeat.
        for (int s = 0; s < 7; s++)
        {
            Vector3 a = P((s - 3.5f) * 1.12f, stops[s] - .1f, 0), b = P((s - 2.5f) * 1.12f, stops[s + 1] - .1f, 0);
            // Turn takes degrees, hence the conversion from radians. From stop 1 to stop 2 the
            // belt rises .36 over 1.12, which gives about 17.8 degrees; on level pieces it is 0.
            float slope = MathF.Atan2(b.Y - a.Y, b.X - a.X) * 180 / MathF.PI;
            // A piece is as long as the slope, not as its width on the ground, and .05 more closes
            // the joints where the angle changes. It is turned about its own middle first and
            // moved to the midpoint afterwards; the other way round it would swing about the
            // origin.
            c.Add(Box((b - a).Length() + .05f, .13f, .72f, .04f).Turn(0, 0, slope).Move((a + b) / 2).Paint(Dark),
                Box((b - a).Length() + .05f, .07f, .06f, .02f).Turn(0, 0, slope).Move((a + b) / 2 + P(0, .02f, .37f)).Paint(Plaster),
                Disc(.09f, .78f, .02f, 18).Move(b + P(0, -.12f, 0)).Metal(Brass));
            // Only the odd pieces get a post, at their far end, so the posts stand under stops 2,
            // 4 and 6.
            if (s % 2 == 1) c.Add(Limb(b - P(0, .1f, 0), b - P(0, 6, 0), .07f, .08f, 10).Paint(Dark));
        }
        var toy = new Toy().Part("belt", "", P(0, 0, 0), c);
        string[] coats = [Shade, "#86a9bd", "#7fb59b", "#a3a8c4"];
        for (int i = 1; i <= 4; i++)
        {
            // Station i stands at stop i + 1: station 1 at x = -1.68 and height .36, station 4 at
            // 1.68 and 1.44. Everything on it is measured from y, so a change in stops lifts it
            // together with the belt.
            float x = (i - 2.5f) * 1.12f, y = stops[i + 1];
            toy.On("belt", Box(.96f, 1.2f, .6f, .12f).Move(x, y + 1.1f, -.85f).Paint(coats[i - 1]),
                Box(.34f, 6.5f, .3f, .05f).Move(x, y - 2.8f, -.9f).Paint("#8fa9b5"),
                Box(1.02f, .1f, .66f, .03f).Move(x, y + 1.68f, -.85f).Paint(Plaster),
                Egg(.25f, .28f, .08f, 28).Move(x, y + 1.24f, -.55f).Paint(Snow),
                Ball(.13f, 20).Size(1, 1.15f, .5f).Move(x, y + 1.2f, -.475f).Paint(Ink),
                Ball(.04f, 10).Move(x + .05f, y + 1.28f, -.41f).Paint(Snow),
                Ball(.08f, 14).Size(1, .7f, .3f).Move(x + .34f, y + 1, -.54f).Paint(Cheek),
                Ball(.08f, 14).Size(1, .7f, .3f).Move(x - .34f, y + 1, -.54f).Paint(Cheek));
            // The brow is a part of its own, and so is the hand, so they can move while the rest
            // of the station is fixed to the belt.
            toy.Part($"brow{i}", "belt", P(x, y + 1.58f, -.5f), Limb(P(-.26f, 0, 0), P(.26f, 0, 0), .05f, .05f, 10).Paint(Walnut));
            // the hand comes over the top, on a jointed arm
            toy.Part($"hand{i}", "belt", P(x + .5f, y + 1.7f, -.3f), Tube(.05f, .05f, 10, .6f, P(.06f, .0f, -.45f), P(.1f, .26f, -.2f),
                P(0, .2f, .14f), P(-.06f, 0, .2f)).Metal(Brass), Ball(.12f, 16).Move(-.08f, -.05f,
                .22f).Paint(Plaster), Limb(P(-.15f, -.1f, .24f), P(-.2f, -.26f, .26f), .045f, .035f,
                10).Paint(Plaster), Limb(P(-.02f, -.1f, .24f), P(0, -.26f, .26f), .045f, .035f, 10).Paint(Plaster));
            toy.On("belt", Fittings.Gear(.3f, "#d3a24c").Move(x - .12f, y + 1.86f, -.85f));
        }
        // Carrier i rests at stop i - 1, so "3" to "6" stand before stations 1 to 4 and "1" and
        // "2" are still on their way. When all move on by one stop, "7" reaches the last one,
        // which is empty at rest.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "belt", P((i - 4.5f) * 1.12f, stops[i - 1], 0),
            Lid(.36f, .05f, 26).Move(0, .02f, 0).Metal(Brass));
        return toy;
    }

    /// <summary>The line while it is being built: a belt, then two arms, then a heap of spare heads.</summary>
    static Toy Site(int stage)
    {
        const string far = "#9db6bb", light = "#bccfd1";
        // The belt's top is at y = 0, on which the arms and the heap are built. The whole site
        // stays one solid without named parts, in pale colours.
        var c = Box(4, .2f, 1, .04f).Move(0, -.1f, 0).Paint(far)
            .Add(Limb(P(1.6f, -.2f, 0), P(1.6f, -6, 0), .08f, .1f, 10).Mirror().Paint(far));
        for (int i = -4; i <= 4; i++) c.Add(Disc(.11f, 1.04f, .02f, 16).Move(i * .42f, -.16f, 0).Paint(light));
        // The stages do not add up: 2 has the arms but no heads, 3 the heads but no arms, and any
        // other number gives the bare belt.
        if (stage == 2) foreach (int x in new[] { -1, 1 }) c.Add(Tube(.1f, .08f, 10, .6f, P(x * 1.2f, 0, -.3f), P(x * 1.5f, 1.1f, -.2f),
            P(x * .7f, 1.7f, 0), P(x * .5f, 1.2f, .1f)).Paint(light), Ball(.17f, 14).Move(x * .5f, 1.1f, .1f).Paint(Plaster));
        // Eight heads in a heap: four at the bottom, three lying roughly over the gaps between
        // them, one on top. Each is tilted by roll, in degrees, before it is moved, so it leans
        // about its own middle and stays in its place.
        if (stage == 3)
            foreach (var (x, y, roll) in new[] { (-1f, .32f, 12), (-.3f, .32f, -8), (.42f, .32f, 20), (1.1f, .32f, -14), (-.6f, .92f, -20),
                (.1f, .94f, 8), (.8f, .9f, 24), (.15f, 1.5f, -10) })
                c.Add(Box(.64f, .54f, .5f, .08f).Paint(light).Add(Ball(.09f, 14).Move(.14f, .05f, .26f).Mirror().Paint(Snow),
                Ball(.045f, 10).Move(.13f, .04f, .33f).Mirror().Paint(Dark), Box(.3f, .04f, .02f, .005f).Move(0, -.14f, .26f).Paint(Dark),
                Limb(P(0, .27f, 0), P(0, .38f, 0), .02f, .03f, 6).Paint(far)).Turn(0, 0, roll).Move(x, y, 0));
        return c;
    }
}

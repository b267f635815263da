/*
 * Builds five models: three stages, a glove and a sign. On a stage the fixed scenery becomes the
 * root part, and whatever has to move, change or carry somebody becomes a named part on it or on
 * another part, with its place measured from there. Chains of such parts move together, as the
 * swan's lids go with her head, neck and body. SwanSign and Meal each draw a pair of pictures from
 * one flag, which Placards puts on a sign or a board. Nothing is kept between calls, so each
 * method can be changed by itself as long as its part names and places still fit together.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 301 to 303: alarm clocks ring in the middle of an aria, a swan faints, and a knight eats before he sets out.</summary>
public sealed class OperaNight : Chapter
{
    /// <summary>
    /// SwanSign returns a Solid and not a Toy, so it stands in a lambda, where its result can be
    /// converted on return; the bare method name would not fit. Nothing is built while the list is
    /// read.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("opera-alarms", Kind.Thing, Alarms) { Finest = .5f },
        new("alarm-finger", Kind.Hanging, Finger) { Finest = .34f },
        new("swan-sign", Kind.Thing, () => SwanSign()) { Finest = .56f },
        new("dying-swan", Kind.Thing, Swan) { Finest = .5f },
        new("knight-supper", Kind.Thing, Supper) { Finest = .52f },
    ];

    // ---------------------------------------------------------------- 301: where it rings, a drone comes

    /// <summary>
    /// Three alarm clocks as large as wardrobes, "clock1" to "clock3". Who rings has "awake", who sleeps "asleep". "1" to "8" stand below them and can sink behind a board, "9" to "13"
    /// rise from behind them to their buttons, and "pig" lies before them. All of it stands on the ground, 26 wide and 14 high.
    /// </summary>
    static Toy Alarms()
    {
        // The box ends at z .4 and the board stands at .96, with a gap between them. "1" to "8"
        // are in this gap, at z .54 and just above the board's edge, which is why they can sink
        // out of sight.
        var s = Box(5.3f, 1, 1.2f, .03f).Move(0, .5f, -.2f).Wood("#b98a5f").Add(Box(5.3f, .66f, .06f, .02f).Move(0, .33f, .96f).Felt("#7d86b5", .5f),
            Box(5.34f, .07f, .1f, .015f).Move(0, .66f, .97f).Metal(Brass));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), s);
        string[] tins = ["#7db3b0", "#e8a33d", "#9d92c8"];
        for (int i = 0; i < 3; i++)
        {
            // The pale face is .4 thick and the case .36, so it stands out by .02 in front. With
            // the same thickness the two surfaces would fall together.
            var clock = Disc(.62f, .36f, .06f, 48).Gloss(tins[i], .3f).Add(Disc(.51f, .4f, .02f, 44).Paint("#fdf4df"),
                Limb(P(.3f, -.5f, 0), P(.42f, -.7f, .04f), .07f, .05f, 10).Mirror().Gloss(tins[i], .3f),
                Lathe(30, .02f, (0, 0), (.27f, 0), (.24f, .13f), (.12f, .22f), (0, .24f)).Turn(0, 0, -34).Move(.38f, .56f, 0).Mirror().Metal(Brass),
                Limb(P(0, .6f, 0), P(0, .84f, 0), .045f, .045f, 10).Metal(Steel), Lid(.13f, .08f, 24).Move(0, .88f, 0).Paint("#c94a7c"));
            // Each mark is moved up to the rim first and then turned about the middle of the
            // clock, which spreads twelve of them by 30 degrees. Turned first, they would stay at
            // the top in one heap. Every third one is longer, which gives the quarters.
            for (int k = 0; k < 12; k++) clock.Add(Box(.03f, k % 3 == 0 ? .1f : .06f, .02f, .004f).Move(0, .44f, .2f).Turn(0, 0, k * 30).Paint(Ink));
            string name = $"clock{i + 1}";
            toy.Part(name, "stage", P((i - 1) * 1.72f, 1.73f, -.1f), clock);
            // Both faces are made for the same spot on the dial and become parts of their own, so
            // that one can be shown without the other. Asleep, the eyes are two curved lines.
            var asleep = Egg(.07f, .035f, .03f, 12).Move(0, -.17f, .2f).Paint("#8c4a5c");
            foreach (int x in new[] { -1, 1 }) asleep.Add(Smile(.11f, .06f, .02f).Move(x * .19f, .08f, .21f));
            // The five flashes below are moved .72 outwards before they turn, so they fan out from
            // -46 to 46 degrees around the clock, and Mirror gives the other side five more.
            var awake = Eyes(.19f, .12f).Move(0, .12f, .2f).Add(Egg(.17f, .19f, .05f, 24).Move(0, -.2f, .2f).Paint("#6b2f42"),
                Egg(.1f, .07f, .03f, 14).Move(0, -.29f, .24f).Paint("#dc8f92"));
            // what it looks like while it rings
            for (int k = -2; k <= 2; k++) awake.Add(Cut([new(0, -.07f), new(.2f, -.03f), new(.17f, .04f), new(.46f, .02f), new(.22f, .12f), new(.25f, .05f),
                new(0, .05f)], .04f, .008f).Move(.72f, 0, .1f).Turn(0, 0, k * 23).Mirror().Glow("#f9c62f"));
            toy.Part($"asleep{i + 1}", name, P(0, 0, 0), asleep).Part($"awake{i + 1}", name, P(0, 0, 0), awake);
        }
        // The small ones stand three, two and three before the clocks. The drones use the clocks'
        // own x: "9" is behind the first, "10" and "11" share the place behind the second, "12"
        // and "13" that behind the third.
        float[] small = [-2.3f, -1.72f, -1.14f, -.3f, .3f, 1.14f, 1.72f, 2.3f], drones = [-1.72f, 0, 0, 1.72f, 1.72f];
        for (int i = 0; i < 8; i++) toy.Part($"{i + 1}", "stage", P(small[i], .68f, .54f));
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "stage", P(drones[i], 1.7f, -.7f));
        return toy.Part("pig", "stage", P(-2.1f, 0, 1.2f));
    }

    /// <summary>A white glove that points down, for drones who switch something off.</summary>
    static Toy Finger() => Egg(.13f, .12f, .09f, 16).Felt(Snow, .5f)
        .Add(Limb(P(-.02f, -.05f, 0), P(-.02f, -.32f, 0), .05f, .045f, 10).Felt(Snow, .5f),
        Limb(P(.07f, -.06f, .02f), P(.07f, -.14f, .03f), .045f, .04f, 8).Felt(Snow, .5f),
        Limb(P(-.1f, 0, 0), P(-.17f, -.08f, .02f), .04f, .035f, 8).Felt(Snow, .5f), Band(.09f, .12f, .09f, .14f).Felt("#c46a88", .5f));

    // ---------------------------------------------------------------- 302: the swan faints

    /// <summary>What one does while she dances, and while she lies.</summary>
    static Solid SwanSign()
    {
        // Both pictures come from one function and differ by its flag, so the bird and the drone
        // stay alike from one to the other.
        return Placards.Held(.96f, (Placed(up: true), 1.4f), (Placed(up: false), 1.4f));

        static Solid Placed(bool up)
        {
            const string tin = "#7f9bb2", beak = "#e8862c", grey = "#8d8f99";
            // Standing, the body is rounder and higher and the neck has four points; lying, it is
            // flat and the neck goes straight along the ground. Body, neck and head are painted
            // together before the orange beak is added, which keeps its own colour.
            var s = Egg(.34f, up ? .19f : .14f, .04f, 26).Move(-.22f, up ? -.1f : -.3f, 0)
                .Add(up ? Placards.Line(.06f, tin, (0, -.04f), (.12f, .1f), (.02f, .26f), (.06f, .36f)) : Placards.Line(.06f, tin, (0, -.32f), (.34f, -.38f)),
                Ball(.1f, 18).Size(1, 1, .6f).Move(up ? .07f : .38f, up ? .36f : -.36f, .05f)).Paint(tin)
                .Add(Placards.Line(.04f, beak, up ? (.14f, .36f) : (.46f, -.37f), up ? (.24f, .33f) : (.56f, -.4f)));
            // The leg and the two arrows, turned opposite ways, belong to the dancing picture
            // alone.
            if (up) s.Add(Placards.Line(.03f, beak, (-.2f, -.28f), (-.2f, -.44f))).Put(Placards.Arrow(grey).Turn(0, 0, 90), .46f, -.08f, .4f)
                .Put(Placards.Arrow(grey).Turn(0, 0, -90), .46f, -.34f, .4f);
            // The cross goes with the standing swan and the tick with the lying one. The drone is
            // drawn lower in the second picture, .08 instead of .26, as it sinks when she does.
            return s.Put(Placards.Drone(), .44f, up ? .26f : .08f, .66f).Put(up ? Placards.Cross() : Placards.Tick(), -.42f, .26f, .62f);
        }
    }

    /// <summary>
    /// A tin swan in a white skirt. "1" to "6" fly around her and sink when she does, "7" to "10" are on the footlights, "11" and "12" on a stretcher that two ushers hold. She stands on
    /// the ground, 24 wide and 17 high.
    /// </summary>
    static Toy Swan()
    {
        const string tin = "#dde5ea", shade = "#b9c6d0";
        var stage = Box(4.7f, .8f, 2.6f, .05f).Move(0, -.32f, .3f).Wood("#a98464")
            .Add(Box(3.1f, .34f, .22f, .04f).Move(-.3f, .2f, 1.66f).Paint("#8c6a52"));
        for (int i = 0; i < 9; i++) stage.Add(Disc(.1f, .05f, .01f, 18).Move(-1.7f + i * .35f, .2f, 1.78f).Glow(i % 2 == 0 ? Lamp
            : "#f3cf86"), Ringlet(.11f, .025f, 18, 6).Move(-1.7f + i * .35f, .2f, 1.79f).Metal(Brass));
        // two ushers and what they have brought along
        foreach (int x in new[] { -1, 1 })
        {
            // The ushers stand at 1.24 and 2.24, on both sides of the stretcher's middle at 1.74.
            // The sign x also turns their arms inwards, towards the poles.
            float at = 1.74f + x * .5f;
            stage.Add(Egg(.17f, .28f, .16f, 20).Move(at, .34f, 1.5f).Felt("#8f4350", .6f),
                Ball(.15f, 20).Move(at, .72f, 1.52f).Felt("#c9a988", .6f), Eyes(.055f, .04f).Move(at, .76f, 1.66f),
                Egg(.035f, .025f, .03f, 10).Move(at, .7f, 1.68f).Paint(Ink),
                Disc(.05f, .03f, .01f, 14).Move(at - .12f, .84f, 1.5f).Felt("#c9a988", .6f),
                Disc(.05f, .03f, .01f, 14).Move(at + .12f, .84f, 1.5f).Felt("#c9a988", .6f),
                Lathe(16, .01f, (0, .84f), (.1f, .84f), (.1f, .95f), (0, .96f)).Move(at, 0, 1.5f).Felt("#8f4350", .6f),
                Limb(P(at - x * .1f, .44f, 1.62f), P(at - x * .2f, .36f, 1.72f), .035f, .03f, 8).Felt("#c9a988", .6f));
        }
        stage.Add(Limb(P(1.2f, .36f, 1.62f), P(2.28f, .36f, 1.62f), .025f, .025f, 8).Wood(Oak),
            Limb(P(1.2f, .36f, 1.84f), P(2.28f, .36f, 1.84f), .025f, .025f, 8).Wood(Oak),
            Box(.78f, .03f, .24f, .01f).Move(1.74f, .37f, 1.73f).Felt(Snow, .5f));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), stage);
        // The thread is part of the numbered place and not of the stage, so it goes down with
        // whoever hangs on it. It is 8 long, to reach far above the scene.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "stage", P(-2.2f + i * .88f, 1.6f, 0),
            Limb(P(0, .12f, 0), P(0, 8, 0), .016f, .016f, 5).Paint(Cream));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "stage", P(-.9f + i * .68f, .38f, 1.66f));
        toy.Part("11", "stage", P(1.54f, .39f, 1.73f)).Part("12", "stage", P(1.95f, .39f, 1.73f));

        // she stands on the points of her shoes
        var swan = Egg(.74f, .46f, .44f, 40).Metal(tin).Add(Limb(P(.1f, -.3f, .06f), P(.06f, -1.1f, .1f), .05f, .04f, 8).Gloss("#cf8f55"),
            Limb(P(-.1f, -.3f, -.06f), P(-.3f, -.74f, -.02f), .05f, .045f, 8).Gloss("#cf8f55"),
            Limb(P(-.3f, -.74f, -.02f), P(.02f, -.9f, .02f), .045f, .035f, 8).Gloss("#cf8f55"),
            Egg(.07f, .13f, .08f, 12).Move(.06f, -1.13f, .1f).Felt("#e7b9c4"));
        for (int i = 0; i < 26; i++)
        {
            // The feathers lie on an ellipse of .78 by .66. Turn takes degrees, so the angle is
            // divided by Angles.Degree, and the minus makes a feather point outwards where it
            // lies. For i = 13 the angle is PI: it sits at x = -.78 and is turned by -180.
            float a = i * Tau / 26;
            swan.Add(Egg(.3f, .035f, .14f, 12).Turn(-a / Angles.Degree, 0, -8).Move(.78f * Cos(a), -.16f + .03f * (i % 2), .66f * Sin(a))
                .Felt(i % 2 == 0 ? Snow : "#e9e3ea", .5f));
        }
        for (int i = 0; i < 4; i++) swan.Add(Egg(.3f, .07f, .05f, 12).Turn(0, 0, 160 - i * 18).Move(-.76f, .12f + i * .07f, .1f - .05f * i)
            .Metal(i % 2 == 0 ? tin : shade));
        // Her shoe ends 1.26 below the middle of her body. At 1.32 its tip is at .06, just inside
        // the boards, whose top is at .08.
        toy.Part("swan", "stage", P(0, 1.32f, .1f), swan);
        foreach (int x in new[] { -1, 1 })
        {
            var wing = new Solid();
            // A feather is moved .44 out and then turned, so that all six spread from the
            // shoulder, from 44 down to -51 degrees, and shorten from .46 to .31. The shoulder is
            // the origin of the part.
            for (int i = 0; i < 6; i++) wing.Add(Egg(.46f - .03f * i, .08f, .03f, 14).Move(.44f, 0, 0).Turn(0, 0, 44 - i * 19)
                .Metal(i % 2 == 0 ? tin : shade));
            // The wing is built for the right side, and Size with x = -1 flips it for "wing1".
            toy.Part(x < 0 ? "wing1" : "wing2", "swan", P(x * .34f, .3f, -.12f), wing.Size(x, 1, 1));
        }
        // Neck, head and lids hang on one another, so a bend of the neck takes the rest along. The
        // head sits just above the last point of the tube; move one and the other must follow. The
        // lids lie over the eyes as a part of their own, so that she can open and shut them.
        toy.Part("neck", "swan", P(.36f, .24f, .12f), Tube(.19f, .13f, 18, 1, P(0, 0, 0), P(.26f, .24f, .06f),
            P(.3f, .56f, .1f), P(.12f, .82f, .12f)).Metal(tin))
            .Part("head", "neck", P(.12f, .94f, .14f),
            Egg(.25f, .22f, .23f, 28).Metal(tin)
            .Add(Lathe(16, .01f, (0, 0), (.12f, 0), (.08f, .16f), (0, .3f)).Size(1, 1, .6f).Turn(20, 90).Move(.04f, -.05f, .18f)
            .Gloss("#d98f4a"), Egg(.13f, .1f, .07f, 14).Move(.02f, .04f, .18f).Paint("#4d4f5c"), Eyes(.1f, .07f).Move(.02f, .08f, .19f),
            OperaCast.Crown().Size(.9f).Move(0, .2f, 0)))
            .Part("lids", "head", P(.02f, .13f, .2f), Egg(.08f, .09f, .07f, 16).Move(.1f, -.04f, .005f).Mirror().Metal(shade));
        return toy;
    }

    // ---------------------------------------------------------------- 303: supper first

    /// <summary>
    /// The knight behind a long table. Trays roll to his mouth along it, "1" to "3", and he says with a clip from where. Whoever is in his mouth is gone. He sits on the ground; the table is 31
    /// wide and 6 high.
    /// </summary>
    static Toy Supper()
    {
        var s = Box(6.6f, .1f, .9f, .03f).Move(0, 1.15f, 1.1f).Wood(Plank)
            .Add(Box(6.6f, 1.2f, .05f, .015f).Move(0, .56f, 1.56f).Felt("#c9d6e6", .5f));
        for (int i = 0; i < 22; i++) s.Add(Egg(.16f, .09f, .03f, 12).Move(-3.15f + i * .3f, .97f, 1.57f).Felt("#f2e9da", .5f));
        // The board is joined to the tablecloth and stays with it. It gets the open mouth first
        // and the chewing second.
        s.Add(Placards.Board(.98f, (Meal(chews: false), 1.5f), (Meal(chews: true), 1.5f)).Move(.3f, .52f, 1.62f));
        // The knight's body, cape and bib are added to the table's solid, so they stay still. His
        // head, his arms and the trays are parts that can move.
        s.Add(Lathe(40, .04f, (0, 0), (1.24f, 0), (1.3f, .4f), (1.05f, 1.5f), (0, 1.6f)).Size(1, 1, .6f).Paint(OperaCast.Skin),
            Cut([new(-.8f, 1.7f), new(.8f, 1.7f), new(1.7f, .1f), new(-1.7f, .1f)], .08f, .02f, .1f).Move(0, .5f, -.75f)
            .Felt(OperaCast.Cape, .5f),
            Cut([new(-.62f, 0), new(.62f, 0), new(.46f, -.5f), new(0, -.74f), new(-.46f, -.5f)], .05f, .015f, .06f).Turn(0, -14)
            .Move(0, 1.96f, .82f).Felt(Snow, .5f));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        var head = Ball(1.16f, 50).Size(1.06f, 1, .86f).Paint(OperaCast.Skin)
            .Add(Ball(.5f, 34).Move(.44f, -.1f, .82f).Mirror().Paint(OperaCast.Muzzle),
            Egg(.24f, .15f, .13f, 20).Move(0, .22f, 1.14f).Paint(Ink), Eyes(.42f, .2f).Move(0, .58f, .8f),
            Limb(P(.42f, -.4f, 1.12f), P(.56f, -1.16f, 1.2f), .12f, .04f, 14).Mirror().Gloss(Cream, .3f));
        // The whiskers start .12 apart and end .26 apart, so they spread outwards; three on one
        // side are mirrored to six.
        for (int i = -1; i <= 1; i++) head.Add(Limb(P(.7f, -.08f + i * .12f, 1.2f), P(1.3f, -.06f + i * .26f, 1.05f), .022f, .014f, 6)
            .Mirror().Paint(Ink));
        // Helmet and brass rim get the same scaling and the same turn. If one of them changes
        // alone, the rim no longer lies on the edge.
        head.Add(Lathe(44, .03f, (0, .74f), (1.06f, .74f), (1.02f, 1.04f), (.7f, 1.38f), (0, 1.5f)).Size(1, 1, .9f).Turn(0, -6).Metal(Tin),
            Band(1.02f, 1.13f, .74f, .9f).Size(1, 1, .9f).Turn(0, -6).Metal(Brass));
        // Seven feathers run from front to back, from z .5 to -.7, while their tilt goes from 52
        // to -92. The sine makes an arch of them: about 1.59 in front, 1.68 in the middle and 1.54
        // behind.
        for (int i = 0; i < 7; i++) head.Add(Egg(.12f, .3f + .05f * Sin(i * .5f), .18f, 16).Turn(0, 52 - i * 24)
            .Move(0, 1.5f + .18f * Sin(.5f + i * .4f), .5f - i * .2f).Felt(OperaCast.Plume, .7f));
        toy.Part("head", "table", P(0, 2.55f, .1f), head)
            .Part("mouth", "head", P(0, -.56f, .86f), Egg(.46f, .4f, .3f, 30).Paint("#4c2734"),
            Egg(.28f, .14f, .12f, 20).Move(0, -.2f, .22f).Paint("#dc8f92"));
        // The cheeks reach out to 1.42, beyond the head at about 1.23. As a part of their own they
        // can change without it.
        toy.Part("cheeks", "head", P(0, -.3f, .5f), Egg(.5f, .46f, .42f, 30).Move(.92f, 0, .06f).Mirror().Paint(OperaCast.Skin));
        // The left hand holds a fork, the right one is empty. A conditional must give a solid in
        // both cases, so the right arm gets a small ball in place of the prongs, which disappears
        // inside the hand.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "armL" : "armR", "table", P(x * 1.16f, 1.3f, .4f), Tube(.26f, .18f, 14, 1, P(0, 0, 0),
                P(x * .4f, .1f, .3f), P(x * .5f, .46f, .5f)).Paint(OperaCast.Skin), x < 0 ? Limb(P(-.5f, .3f, .62f), P(-.5f, 1.2f, .62f),
                .045f, .035f, 8).Metal(Tin) : Egg(.2f, .12f, .14f, 14).Move(.5f, .5f, .56f).Paint(OperaCast.Skin),
                x < 0 ? Box(.3f, .05f, .05f, .02f).Move(-.5f, 1.2f, .62f).Add(Box(.05f, .3f, .05f, .02f).Move(-.63f, 1.36f, .62f),
                Box(.05f, .3f, .05f, .02f).Move(-.5f, 1.36f, .62f),
                Box(.05f, .3f, .05f, .02f).Move(-.37f, 1.36f, .62f)).Metal(Tin) : Egg(.05f, .05f, .05f, 8).Move(.5f, .5f,
                .5f).Paint(OperaCast.Skin));
        // "1" is nearest to his mouth, at -1.76, and the others wait .88 further left each. The
        // tabletop is at 1.2, so at 1.21 the trays lie just on it.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "table", P(-1.76f - (i - 1) * .88f, 1.21f, 1.12f),
            Lathe(28, .012f, (0, 0), (.38f, 0), (.44f, .05f), (.4f, .06f), (0, .03f)).Size(1, 1, .7f).Metal(Brass));
        return toy;
    }

    /// <summary>What his supper does while his mouth is open, and while he chews.</summary>
    static Solid Meal(bool chews)
    {
        const string fur = "#8a6368";
        // The face is centred on x = .34 and its features are measured from there, which leaves
        // the left side free for the plate.
        var s = Disc(.34f, .04f, .01f, 36).Move(.34f, 0, 0).Paint(fur).Add(Disc(.035f, .07f, .004f, 14).Move(.22f, .13f, 0).Paint(Ink),
            Disc(.035f, .07f, .004f, 14).Move(.46f, .13f, 0).Paint(Ink), Cut([new(0, .24f), new(.68f, .24f), new(.56f, .44f), new(.12f, .44f)], .07f, .01f).Paint("#aab8c4"));
        if (chews) s.Add(Disc(.13f, .06f, .01f, 24).Move(.08f, -.1f, 0).Paint(fur), Disc(.13f, .06f, .01f, 24).Move(.6f, -.1f, 0).Paint(fur),
            Placards.Line(.025f, Ink, (.2f, -.12f), (.34f, -.08f), (.48f, -.12f)));
        else s.Add(Egg(.17f, .15f, .05f, 22).Move(.34f, -.13f, 0).Paint("#4c2734"));
        foreach (int x in new[] { -1, 1 }) s.Add(Placards.Line(.03f, Cream, (.34f + x * .1f, -.06f), (.34f + x * .12f, -.32f)));
        // Three streaks behind the plate show that it is rolling in, so they are left out while he
        // chews.
        if (!chews) foreach (float y in new[] { -.22f, -.1f, .02f }) s.Add(Placards.Line(.02f, "#8d8f99", (-.72f, y), (-.5f, y)));
        // The open mouth gets the cross and the chewing one the tick, since whoever rolls into an
        // open mouth is gone.
        return s.Put(Placards.Plate(), chews ? -.3f : -.24f, -.12f, .62f).Put(chews ? Placards.Tick() : Placards.Cross(), -.46f, .28f, .5f);
    }
}

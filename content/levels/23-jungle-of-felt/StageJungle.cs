/*
 * Builds the flowerpots, signs, magician and buds of two levels on his stage, and lists them by
 * name in Models. The two large toys are trees of named parts, in which a place with a bare number
 * hangs from whatever should carry it. TallMagician makes the "stage" part first and at its end
 * hands the toy to Box2, which adds the sawn box and more places to that part and returns the same
 * toy. Flower draws both states of a plant for one sign, and WateringCan turns the can and water
 * that Can and Shower build.
 */
using static System.MathF;
using static Models.Jungle;

namespace Models;

/// <summary>Levels 229 and 230: the jungle has reached the magician's own stage.</summary>
public sealed class StageJungle : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("pot-stairs", Kind.Hanging, PotStairs) { Finest = .56f },
        new("watered-sign", Kind.Thing, static () => Placards.HeldChoice(Flower(isWatered: false), Flower(isWatered: true), 1.25f)) { Finest = .56f },
        new("watering-can", Kind.Hanging, WateringCan) { Finest = .56f },
        new("choice-sign", Kind.Thing, ChoiceSign) { Finest = .36f },
        new("tall-magician", Kind.Hanging, TallMagician) { Finest = .42f },
        new("bud-skirt", Kind.Hanging, BudSkirt) { Finest = .42f },
        new("bud-lid", Kind.Hanging, BudLid) { Finest = .56f },
        new("peeking-clown", Kind.Hanging, PeekingClown) { Finest = .56f },
    ];

    // ---------------------------------------------------------------- 229: flowerpots

    static readonly string[] clays = ["#c4846a", "#b97b8a", "#b08e63", "#a9847c"];

    /// <summary>
    /// The face is given in shares of radius and height, so it fits a pot of another size: at .36
    /// by .46 the eyes are .24 up and .29 forward. The remainder keeps which inside the four clays.
    /// </summary>
    static Solid Laughing(int which, float radius, float height) => Pot(radius, height, clays[which % 4])
        .Add(Eyes(radius * .36f, radius * .2f).Move(0, height * .52f, radius * .8f),
        Smile(radius * .3f, radius * .2f, .02f).Move(0, height * .26f, radius * .79f),
        Egg(radius * .14f, radius * .09f, .02f, 12).Move(radius * .6f, height * .32f, radius * .56f).Mirror().Paint(Cheek));

    /// <summary>
    /// Three steps of flowerpots. "1" to "4" are in front on the ground, where the first and the last have feet; "5" to "8" are on flowers
    /// behind a path, 16 above it when these have grown, and "9" to "13" on the highest step. They are placed by the stage.
    /// </summary>
    static Toy PotStairs()
    {
        // The boards end at .96 + .045 = 1.005 and 2.06 + .045 = 2.105. Pots on them start at 1
        // and 2.1 and so sink in by a hair, which leaves no slit below them.
        var steps = Box(5.3f, .94f, 1.5f, .03f).Move(0, .47f, .05f).Wood("#bb8b5c")
            .Add(Box(5.34f, .09f, 1.56f, .03f).Move(0, .96f, .05f).Wood(Plank),
            Box(4.7f, 1.1f, 1.1f, .03f).Move(0, 1.5f, -1.2f).Wood("#b08253"),
            Box(4.74f, .09f, 1.16f, .03f).Move(0, 2.06f, -1.2f).Wood(Plank));
        for (int i = 0; i < 13; i++) steps.Add(Cut([new(-.17f, .1f), new(.17f, .1f), new(.17f, -.1f),
            new(0, -.2f), new(-.17f, -.1f)], .04f, .01f, .05f).Move(-2.46f + i * .41f, .84f, .85f).Felt(i % 2 == 0 ? "#8da5a0" : Cream));
        // somebody's feet can't be seen behind these
        for (int i = 0; i < 11; i++) steps.Add(Tuft(4, .24f + .05f * (i % 3), 120).Move(-2.5f + i * .5f, .98f, .74f));
        var toy = new Toy().Part("steps", "", P(0, 0, 0), steps);
        for (int i = 0; i < 4; i++)
        {
            // The front row and the flowers behind it have their own spacing: x goes from -2.02 by
            // 1.22, bloom from -2.1 by 1.4.
            float x = Front(i), bloom = -2.1f + i * 1.4f;
            // The first and last pots are parts of their own, and their places hang from them, so
            // whoever stands there goes along when the pot walks. With their feet they are .09
            // higher than the two between, whose places belong to "steps": .13 + .46 = .59 against
            // .5.
            if (i is 0 or 3) toy.Part($"pot{i + 1}", "steps", P(x, .13f, 1.75f), Laughing(i, .36f, .46f),
                Egg(.1f, .07f, .16f, 14).Move(.14f, -.05f, .1f).Mirror().Gloss("#7d5340", .3f),
                Limb(P(.13f, .06f, 0), P(.13f, -.04f, 0), .04f, .04f, 8).Mirror().Felt(Cream)).Part($"{i + 1}", $"pot{i + 1}",
                P(0, .46f, 0));
            else toy.On("steps", Pot(.36f, .46f, clays[i]).Move(x, .04f, 1.75f)).Part($"{i + 1}", "steps", P(x, .5f, 1.75f));
            // a flower that grows while somebody waters it, and hangs its head before and after
            toy.On("steps", Pot(.36f, .42f, clays[(i + 2) % 4]).Move(bloom, 1, -.3f));
            // The stem starts at 0 because the part is set at 1.4 later, just below the rim of the
            // pot at 1 + .42.
            var flower = Tube(.06f, .045f, 10, 1, P(0, 0, 0), P(.07f, .55f, .02f), P(0, 1.26f, .04f)).Felt(Deep, .6f)
                .Add(Leaf(.62f, .32f, Moss).Turn(0, 0, 58).Move(0, .3f, 0), Leaf(.62f, .32f, Fern).Turn(0, 0, -58).Move(.03f, .5f, 0),
                Disc(.2f, .1f, .03f, 24).Move(0, 1.42f, .04f).Felt("#f2c14a", .6f));
            // Each petal is moved out, turned about the middle and only then lifted to the head of
            // the flower; turned after the lift, it would swing round the foot of the stem. Nine
            // steps of 40 degrees close the circle, and as nine is odd, petals 8 and 0 are
            // neighbours of one colour.
            for (int k = 0; k < 9; k++) flower.Add(Egg(.15f, .27f, .04f, 12).Move(0, .34f, 0).Turn(0, 0, k * 40)
                .Move(0, 1.42f, -.02f + k % 2 * .03f)
                .Felt(k % 2 == 0 ? "#e874b4" : "#f7b2d6", .6f));
            var dry = Tube(.05f, .035f, 8, 1, P(0, 0, 0), P(.04f, .42f, .1f), P(.26f, .5f, .26f), P(.4f, .22f, .34f)).Felt("#a8a06a", .6f)
                .Add(Leaf(.4f, .18f, "#b9b27a").Turn(0, 0, 140).Move(0, .3f, .06f));
            // Five withered petals hang within 44 degrees of straight down. The remainder keeps
            // the sign of k, so k = -1 lies .02 behind the middle one and k = 1 lies .02 before
            // it.
            for (int k = -2; k <= 2; k++) dry.Add(Egg(.07f, .19f, .03f, 10).Move(0, -.2f, 0).Turn(0, 0, k * 22)
                .Move(.41f, .2f, .36f + k % 2 * .02f)
                .Felt(k % 2 == 0 ? "#c9b98a" : "#dccfa6", .6f));
            // Fresh and dry flower stand on the same spot, as two parts that can be shown one at a
            // time. The place hangs from the fresh one, at 1.4 + 1.86 = 3.26 above the stage, and
            // goes with it.
            toy.Part($"flower{i + 1}", "steps", P(bloom, 1.4f, -.3f), flower).Part($"dry{i + 1}", "steps", P(bloom, 1.4f, -.3f), dry)
                .Part($"{i + 5}", $"flower{i + 1}", P(0, 1.86f, .08f));
        }
        for (int i = 0; i < 5; i++)
        {
            // Even flowers are taller, 3.36 against 2.9, so the five places go up and down. The
            // stem ends .04 below y, inside the round head on which the place lies.
            float x = -2 + i, y = i % 2 == 0 ? 3.36f : 2.9f;
            toy.On("steps", Pot(.34f, .44f, clays[(i + 1) % 4]).Move(x, 2.1f, -1.1f), Tube(.05f, .04f, 8, 1, P(x, 2.5f, -1.1f),
                P(x + (i % 2 == 0 ? .08f : -.08f), (y + 2.5f) / 2, -1.06f), P(x, y - .04f, -1.04f)).Felt(Deep, .6f), Lid(.25f, .06f,
                24).Move(x, y, -1.04f).Felt(Fern, .6f), Leaf(.44f, .24f, Moss).Turn(0, 0, i % 2 == 0 ? 62 : -62).Move(x, 2.66f, -1.08f))
                .Part($"{i + 9}", "steps", P(x, y, -1.04f));
        }
        return toy;
    }

    /// <summary>
    /// Gives -2.02, -.8, .42 and 1.64 for 0 to 3. The row is not centred: it leaves more room at
    /// the right.
    /// </summary>
    static float Front(int i) => -2.02f + i * 1.22f;

    /// <summary>On a board: a flower that hangs its head, or stands and lifts a balloon.</summary>
    static Solid Flower(bool isWatered)
    {
        // Both states share this pot. The dry plant returns early with its bent stem; only the
        // watered one goes on to petals and balloon.
        var s = Cut([new(-.12f, -.46f), new(.12f, -.46f), new(.19f, -.22f), new(-.19f, -.22f)], .07f, .01f).Paint("#c4704a").Move(.1f, 0, 0);
        if (!isWatered) return s.Add(Placards.Line(.05f, "#8a7434", (.1f, -.2f), (.12f, .1f), (.26f, .12f), (.34f, -.02f)),
            Egg(.12f, .14f, .05f, 16).Move(.35f, -.1f, .02f).Paint("#a88a3c"));
        s.Add(Placards.Line(.04f, Placards.GreenPen, (.1f, -.2f), (.1f, .06f)));
        // Eight steps of 45 degrees close the ring. As with the larger flowers, the turn comes
        // before the move to the top of the stem.
        for (int i = 0; i < 8; i++) s.Add(Egg(.05f, .09f, .04f, 12).Move(0, .12f, 0).Turn(0, 0, i * 45).Move(.1f, .04f, .02f).Paint("#e874b4"));
        return s.Add(Disc(.07f, .14f, .01f, 16).Move(.1f, .04f, .02f).Paint("#f2c14a")).Put(Placards.Balloon("#e0201c"), .1f, .32f, .6f);
    }

    /// <summary>What the friend holds out. It is placed, and turns, as she does.</summary>
    static Toy WateringCan() => Can().Move(.2f, .42f, 0).Bend(static p => P(-p.Z, p.Y, p.X));

    /// <summary>
    /// The spout points to +x here. WateringCan then maps x to z and z to -x, a quarter turn, so
    /// that it pours towards +z; the water is added before that and turns with it.
    /// </summary>
    static Solid Can() => Lathe(18, .012f, (0, -.16f), (.13f, -.16f), (.15f, -.12f), (.11f, .08f), (0, .09f)).Metal("#3f7fc4", .3f)
        .Add(Tube(.035f, .02f, 10, .5f, P(.1f, -.1f, 0), P(.25f, .02f, 0), P(.32f, .12f, 0)).Metal("#3f7fc4", .3f),
        Lathe(16, .006f, (0, 0), (.06f, .03f), (0, .04f)).Turn(0, 0, -40).Move(.32f, .12f, 0).Metal(Brass),
        Ringlet(.09f, .016f, 18, 6).Move(-.13f, 0, 0).Metal(Brass)).Add(Shower());

    /// <summary>What comes out of it, in an arc.</summary>
    static Solid Shower()
    {
        var water = new Solid();
        for (int i = -1; i <= 1; i++)
            for (int k = 0; k < 6; k++)
            {
                // Each of the three streams starts .04 later than the one before, so their drops
                // don't lie in rows. Over all of them t runs from .12 to .85.
                float t = .12f + k * .13f + (i + 1) * .04f;
                // The height rises with t and falls with its square. The top of that curve is at t
                // = .12 / 1.2 = .1, before the first drop, so the water only falls: by about .34
                // from first to last in a stream at full t.
                water.Add(Egg(.026f, .045f, .026f, 6).Move(.36f + t * .16f, .17f + i * .03f + t * .12f - t * t * .6f, i * .045f)
                    .Gloss("#3fa6ee", .1f));
            }
        return water;
    }

    // ---------------------------------------------------------------- 230: the magician

    const string Cloth = "#4c4464", Lining = "#8f6f9f", Glove = "#f1ece2";

    /// <summary>
    /// The magician, 25 high on the stage, behind a table with places for four buds, "1" to "4", and six more behind his back and his hat, "5" to "10". Before it stands a box that he has sawn in two: somebody
    /// looks out of its end "left", and "shoes" leave the other one.
    /// </summary>
    static Toy TallMagician()
    {
        var table = Box(5.1f, .12f, .9f, .04f).Move(0, 1.34f, .75f).Wood(Plank)
            .Add(Box(5.14f, .5f, .05f, .02f).Move(0, 1.14f, 1.22f).Felt(Lining, .6f),
            Limb(P(2.3f, 1.3f, .9f), P(2.3f, 0, .9f), .07f, .08f, 10).Mirror().Wood(Oak));
        // Stars go above pennants 1, 5, 9 and 13; the others add an empty Solid.
        for (int i = 0; i < 17; i++) table.Add(Cut([new(-.14f, 0), new(.14f, 0), new(0, -.17f)], .03f, .008f, .02f).Move(-2.4f + i
            * .3f, .9f, 1.24f).Felt(i % 2 == 0 ? "#d8c48c" : Cream), i % 4 == 1 ? Star(.09f, .02f).Move(-2.4f + i * .3f, 1.15f,
            1.26f).Felt("#d8c48c") : new Solid());
        var toy = new Toy().Part("stage", "", P(0, 0, 0), table, Tuft(6, 1, 170, Deep, Moss).Move(-2.3f, 0, .1f),
            Tuft(5, 1.1f, 170, Deep, Moss).Move(2.3f, 0, .1f));
        // The places are at -1.89, -.63, .63 and 1.89, on the upper face of the table: 1.34 plus
        // half of .12.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "stage", P((i - 1.5f) * 1.26f, 1.4f, .75f));

        // The turned body is flattened to .55 in depth, so its waist of .62 reaches only .34
        // forward. The shirt at .38 and the buttons at .43 are placed for that depth and would
        // sink in if the body were made rounder.
        var body = Lathe(44, .03f, (0, .1f), (.92f, .1f), (.62f, 1.9f), (.72f, 2.75f), (.4f, 3.15f), (0, 3.2f)).Size(1, 1, .55f)
            .Felt(Cloth, .8f).Add(Cut([new(-.24f, 0), new(.24f, 0), new(.34f, 1.34f), new(-.34f, 1.34f)], .06f, .02f, .03f)
            .Move(0, 1.72f, .38f).Felt(Cream, .6f),
            Egg(.19f, .1f, .05f, 16).Turn(0, 0, 14).Move(.17f, 2.96f, .44f).Mirror().Felt("#b5605c", .6f),
            Ball(.07f, 12).Move(0, 2.96f, .47f).Felt("#a4524f"));
        for (int i = 0; i < 3; i++) body.Add(Ball(.045f, 10).Move(0, 1.95f + i * .28f, .43f).Gloss(Ink, .3f));
        // a cape with a lining, open in front
        foreach (int x in new[] { -1, 1 })
        {
            // Each outline is drawn for the right side and flipped by a size of -1 in x for the
            // left. Cape, lining and collar lie at -.12, -.06 and .1, so the lining shows before
            // the cape.
            body.Add(Cut([new(.22f, 3.12f), new(.8f, 2.86f), new(1.5f, .3f), new(.78f, .12f), new(.52f, 1.8f)], .1f, .03f, .08f)
                .Size(x, 1, 1).Move(0, 0, -.12f).Felt(Cloth, .8f),
                Cut([new(.3f, 3.02f), new(.62f, 2.7f), new(1.12f, .4f), new(.82f, .3f), new(.56f, 1.8f)], .08f, .02f, .06f).Size(x, 1, 1)
                .Move(0, 0, -.06f).Felt(Lining, .8f),
                Cut([new(.08f, 2.96f), new(.66f, 3.4f), new(.74f, 3.02f), new(.38f, 2.82f)], .08f, .02f, .05f).Size(x, 1, 1).Move(0, 0, .1f)
                .Felt(Lining, .8f));
        }
        toy.Part("body", "stage", P(0, 0, -.5f), body);
        // The arms are made in a loop instead of with Mirror, because each must be a part of its
        // own that can turn at its shoulder, .66 from the middle. That is why x is a factor in all
        // the sideways numbers.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "body", P(x * .66f, 2.72f, .05f), Tube(.2f, .15f, 16, 1, P(0, 0, 0), P(x * .5f, -.3f, .1f),
                P(x * .92f, .06f, .3f)).Felt(Cloth, .8f), Lathe(22, .01f, (0, 0), (.19f, 0), (.2f, .12f), (0, .12f)).Turn(0, 0,
                -x * 50).Move(x * .94f, .04f, .3f).Felt(Cream, .6f), Egg(.15f, .17f, .1f, 20).Move(x * 1.1f, .24f, .34f).Felt(Glove, .6f),
                Limb(P(x * 1.1f, .34f, .36f), P(x * 1.2f, .56f, .38f), .048f, .04f, 8).Felt(Glove, .6f),
                Limb(P(x * 1.16f, .32f, .36f), P(x * 1.34f, .48f, .38f), .048f, .04f, 8).Felt(Glove, .6f),
                Limb(P(x * 1.03f, .35f, .36f), P(x * 1.04f, .59f, .38f), .048f, .04f, 8).Felt(Glove, .6f),
                Limb(P(x * 1, .2f, .38f), P(x * .88f, .36f, .42f), .045f, .04f, 8).Felt(Glove, .6f));
        const string skin = "#e9bf97";
        var head = Egg(.42f, .52f, .4f, 38).Move(0, .36f, 0).Paint(skin)
            .Add(Egg(.09f, .17f, .14f, 20).Move(0, .33f, .42f).Paint("#e0aa85"), Eyes(.17f, .1f).Move(0, .47f, .345f),
            Egg(.13f, .032f, .04f, 12).Turn(0, 0, 20).Move(.19f, .65f, .36f).Mirror().Paint(Ink),
            Egg(.08f, .055f, .03f, 12).Move(.27f, .26f, .3f).Mirror().Paint(Cheek),
            Tube(.055f, .015f, 10, 1, P(.02f, .19f, .42f), P(.2f, .13f, .42f), P(.4f, .2f, .34f),
            P(.46f, .36f, .3f), P(.38f, .42f, .32f)).Mirror().Gloss(Ink, .3f), Cut([new(-.07f, 0), new(.07f, 0), new(0, -.2f)], .06f, .02f,
            .02f).Move(0, -.04f, .36f).Gloss(Ink, .3f), Smile(.1f, .05f, .015f).Move(0, .08f, .4f), Egg(.08f, .12f, .06f, 14).Move(.43f,
            .36f, 0).Mirror().Paint(skin));
        // The hat hangs from "head" and the head from "body", so each movement is passed upwards.
        // Box2 comes last because it adds to "stage", which has to exist by then.
        return Box2(toy.Part("head", "body", P(0, 3.12f, .08f), head)
            .Part("hat", "head", P(0, .72f, 0), Lathe(40, .02f, (0, 0), (.66f, 0), (.68f, .05f), (.42f, .07f), (.37f, .6f),
            (.46f, 1.02f), (0, 1.02f)).Felt(Cloth, .7f), Lathe(40, .01f, (0, .07f), (.44f, .07f), (.415f, .24f), (0, .24f)).Felt("#d8c48c",
            .6f), Leaf(.5f, .2f, Fern).Turn(0, 0, -24).Move(.34f, .16f, .2f), Egg(.1f, .15f, .1f, 16).Move(.33f, .3f, .3f).Felt(Bud, .6f)));
    }

    /// <summary>The sawn box, in front of the table, and six places for butterflies behind the magician.</summary>
    static Toy Box2(Toy toy)
    {
        var box = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            // Each half is 1.12 wide round .78, so its inner edge is at .22 and a slit of .44
            // stays open between the two.
            box.Add(Box(1.12f, .5f, .7f, .03f).Move(x * .78f, .35f, 1.9f).Paint("#7f9fae"),
                Box(1.16f, .08f, .74f, .02f).Move(x * .78f, .61f, 1.9f).Wood(Plank),
                Star(.15f, .03f).Move(x * .78f, .35f, 2.27f).Paint("#d8c48c"),
                Limb(P(x * 1.2f, .14f, 2.1f), P(x * 1.2f, .02f, 2.1f), .06f, .06f, 8).Metal(Brass),
                Limb(P(x * .36f, .14f, 2.1f), P(x * .36f, .02f, 2.1f), .06f, .06f, 8).Metal(Brass));
            // Teeth of the saw cut sit on that inner edge and point .07 into the slit, hence the
            // negative x. They are .11 high but only .095 apart, so they overlap and leave no flat
            // piece.
            for (int i = 0; i < 5; i++) box.Add(Cut([new(0, .055f), new(x * -.07f, 0), new(0, -.055f)], .62f, .006f)
                .Move(x * .22f, .16f + i * .095f, 1.9f).Paint("#6c8b9a"));
        }
        // The legs of "shoes" start .3 further in, at 1.14, inside the box that ends at 1.34, so
        // their cut ends can't be seen.
        toy.On("stage", box).Part("left", "stage", P(-1, .1f, 1.9f)).Part("shoes", "stage", P(1.44f, .12f, 1.95f),
            Tube(.07f, .07f, 10, 1, P(-.3f, .12f, 0), P(0, .12f, 0)).Felt(Cream),
            Egg(.14f, .27f, .13f, 20).Turn(0, 0, -24).Move(.18f, .28f, .16f).Gloss("#c4473a", .2f),
            Egg(.14f, .27f, .13f, 20).Turn(0, 0, 14).Move(.04f, .34f, -.12f).Gloss("#c4473a", .2f));
        // Numbers go on from 5, as "1" to "4" are taken by the table. The places run from -2 to 2
        // in steps of .8.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 5}", "stage", P((i - 2.5f) * .8f, 3.6f, .6f));
        return toy;
    }

    /// <summary>A board on two feet: a bell and then a clown, or a butterfly.</summary>
    static Toy ChoiceSign() => Placards.Board(1.05f, (Placards.Bell().Put(Placards.Sight(), 0, 0, 1.2f), 1.05f),
        (Placards.Arrow().Size(.6f, .6f, 1), .5f),
        (Placards.Clown().Put(Placards.Sight(), 0, .1f, 1.1f), 1), (Box(.05f, 1, .06f, .01f).Paint(Ink), .3f),
        (Placards.Butterfly("#3fae72").Put(Placards.Sight("#d8402c"), 0, 0, 1.2f), 1.15f)).Move(0, .78f, .16f)
        .Add(Limb(P(1.2f, .3f, .1f), P(1.3f, 0, .1f), .05f, .05f, 8).Mirror().Wood(Oak));

    /// <summary>The open leaves around a clown's box.</summary>
    static Toy BudSkirt()
    {
        var s = new Solid();
        // The purple leaves have a negative nod and lean back from the player, while the green
        // ones nod forward and are turned furthest out, by 62 degrees.
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.13f, .27f, .045f, 18).Turn(0, 0, x * 6).Move(x * .235f, .27f, .3f).Felt(Bud, .6f),
            Leaf(.62f, .4f, Bud, -.12f).Turn(0, 0, -x * 12).Move(x * .31f, 0, .12f),
            Leaf(.56f, .36f, Light, -.12f).Turn(0, 0, -x * 22).Move(x * .33f, 0, -.1f),
            Leaf(.4f, .26f, Moss, .3f).Turn(0, 0, -x * 62).Move(x * .2f, .02f, .28f));
        return s.Add(Egg(.25f, .13f, .05f, 20).Move(0, .47f, .3f).Felt(Light, .6f));
    }

    /// <summary>The tip of a bud, which is the lid of a box. It is placed by its hinge, at the back.</summary>
    static Toy BudLid()
    {
        // Only the upper half of the egg is kept, with .01 more, so that it reaches just below the
        // edge of the petals.
        var s = Egg(.27f, .36f, .27f, 24).Keep(static p => p.Y > -.01f).Felt(Bud, .6f);
        // Petals narrow and lean in with the square of their height: at .42 they are .38 of their
        // width and .05 from the middle, against .29 at the foot. Max leaves the part below the
        // egg's middle straight. Keep follows Bend and so cuts by the raised height, and the turn
        // comes last, or all six would bend the same way.
        for (int i = 0; i < 6; i++) s.Add(Egg(.19f, .42f, .05f, 24)
            .Bend(static p => P(p.X * (1 - .6f * Max(0, p.Y) * Max(0, p.Y) / .17f), p.Y + .03f,
            p.Z + .29f - 1.35f * Max(0, p.Y) * Max(0, p.Y))).Keep(static p => p.Y > 0).Turn(i * 60).Felt(i % 2 == 0 ? Light : Bud, .6f));
        // The petals stand .29 from the middle, so moving the lid .28 forward brings its back edge
        // to the hinge at 0, about which it can open.
        return s.Move(0, .03f, .28f);
    }

    /// <summary>As much of a clown as fits below a lid: he is placed by his chin.</summary>
    static Toy PeekingClown() => Egg(.2f, .17f, .14f, 14).Move(0, .14f, 0).Paint("#f6dfc8").Add(Eyes(.08f, .055f).Move(0, .19f, .12f),
        Ball(.055f, 11).Move(0, .12f, .16f).Gloss("#d8402f", .2f), Ball(.1f, 8).Move(.22f, .17f, -.02f).Mirror().Felt("#f08a3c", .9f),
        Ball(.08f, 9).Move(.2f, .27f, -.03f).Mirror().Felt("#f08a3c", .9f), Smile(.09f, .05f, .014f).Move(0, .06f, .135f));
}

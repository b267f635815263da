/*
 * Builds seven models for three levels: signs, a dice table, an organ with chairs, a lantern,
 * leapfrogging robots and an elephant. Models pairs a key with a builder, and the small helpers
 * shape boards and chairs that these builders combine. The larger builders return a Toy, a tree of
 * named parts in which each part names its parent and is placed relative to it, and each parent is
 * added before its children. Parts without a solid are bare positions, so their names and places
 * matter as much as the visible shapes. Die and Chair hold the two measures that several positions
 * must share.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 346 to 348: dice before a greedy cup, musical chairs before an organ, and leapfrog.</summary>
public sealed class YardGames : Chapter
{
    /// <summary>
    /// Each read makes a new list, but a shape is built only when its delegate is called. Lantern
    /// stands in a lambda because it returns a Solid while the other builders named here return a
    /// Toy: a lambda's result can be converted implicitly, a method group's cannot.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("six-sign", Kind.Thing, () => GamesCupboard.Rules((Thrown(1).Put(Placards.Cross(), .46f, -.22f, .75f), 1.4f),
            (Thrown(6).Put(Placards.Tick(), .5f, -.2f, .8f), 1.5f))) { Finest = .56f },
        new("greedy-cup", Kind.Hanging, GreedyCup) { Finest = .5f },
        new("silence-sign", Kind.Thing, () => GamesCupboard.Rules((Note()
            .Add(Placards.Line(.05f, "#e0201c", (-.42f, -.4f), (.42f, .42f)).Move(0, 0, .04f)), 1.05f),
            (Seated("#3f7fc4"), .6f), (Placards.Somebody("#7a4a8c").Put(Placards.Sight(), 0, 0, 1.3f), 1))) { Finest = .56f },
        new("organ-chairs", Kind.Hanging, OrganChairs) { Finest = .5f },
        new("party-lantern", Kind.Hanging, () => Lantern()) { Finest = .5f },
        new("leapfrog", Kind.Hanging, Leapfrog) { Finest = .5f },
        new("squat-elephant", Kind.Thing, SquatElephant) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 346: dice

    /// <summary>On a board: a die that shows a one or a six.</summary>
    static Solid Thrown(int dots)
    {
        // The thicknesses rise from .05 for the rim to .07 for the card and .09 for the dots, so
        // each layer stands .01 proud of the one below on both faces.
        var s = Box(.84f, .84f, .05f, .02f).Paint(GamesCupboard.Shadow).Add(Box(.78f, .78f, .07f, .02f).Paint(GamesCupboard.Card));
        // A single dot is larger and sits in the middle. Otherwise i % 2 picks the column and the
        // integer division i / 2 the row: of six dots, number 5 gets x = .2 and y = 2 * .25 - .25
        // = .25. The layout is made for 1 and 6 only.
        for (int i = 0; i < dots; i++) s.Add(Disc(dots == 1 ? .13f : .1f, .09f, .006f, 20)
            .Move(dots == 1 ? 0 : i % 2 * .4f - .2f, dots == 1 ? 0 : i / 2 * .25f - .25f, 0).Paint(Red));
        return s;
    }

    /// <summary>
    /// Edge of a die. Half of it sets the height of the die's centre and the distance of the four
    /// named sides, so they follow when it changes.
    /// </summary>
    internal const float Die = 1.34f;

    /// <summary>
    /// Two dice on a belt, placed by the belt, and a leather cup with a great "mouth". The sides of the dice are "a1" (in front), "b1" (above), "c1" (behind) and "d1", and "a2" to "d2".
    /// </summary>
    static Toy GreedyCup()
    {
        const string leather = "#a8785c", dark = "#7d5645", tongue = "#d07b78";
        // The belt's top lies at -.09 + .08 = -.01, so y = 0 in this toy is practically the
        // surface on which the dice rest.
        var s = Box(5.3f, .16f, 1.5f, .05f).Move(0, -.09f, 0).Felt("#66767d", .6f)
            .Add(Box(5.4f, .26f, .08f, .03f).Move(0, -.12f, .78f).Paint(Pale));
        for (int i = 0; i < 9; i++) s.Add(Disc(.1f, .06f, .012f, 18).Move(i * .62f - 2.48f, -.13f, .83f).Metal(Brass));
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.24f, 6, 1.2f, .03f).Move(x * 2.2f, -3.2f, 0).Paint(GamesCupboard.Shadow));
        // A cup on a stand, which leans over the dice.
        s.Add(Box(3, .14f, 1.2f, .03f).Move(0, 1.42f, -2).Wood(Oak), Box(2.6f, 8, .9f, .03f).Move(0, -2.6f, -2.1f).Wood(Walnut));
        var toy = new Toy().Part("belt", "", P(0, 0, 0), s);
        // The outline gives radius and height, starting and ending on the axis so that the cup is
        // closed. After the rim at 2.02 it drops inside only to 1.6, so the cup is shallow. The
        // brass bands straddle the sloping wall and must be moved if the outline changes.
        var cup = Lathe(40, .03f, (0, 0), (.86f, 0), (.92f, .1f), (1.2f, 1.86f), (1.3f, 1.9f), (1.3f, 2.02f), (1.16f, 2.04f),
            (1.02f, 1.7f), (0, 1.6f)).Gloss(leather, .5f)
            .Add(Lathe(40, .01f, (.93f, .24f), (.97f, .24f), (.985f, .34f), (.95f, .34f)).Paint(Brass),
            Lathe(40, .01f, (1.14f, 1.66f), (1.2f, 1.66f), (1.215f, 1.76f), (1.16f, 1.76f)).Paint(Brass));
        // Moving before turning swings each stitch round the cup's axis, 360 / 22 or about 16.4
        // degrees apart; the other order would turn it on the spot.
        for (int i = 0; i < 22; i++) cup.Add(Egg(.03f, .05f, .02f, 8).Move(0, 1.97f, 1.31f).Turn(i * 360f / 22).Paint(Cream));
        // The cup's origin is the middle of its base, just above the shelf. Face and mouth are its
        // children and go where it goes.
        toy.Part("cup", "belt", P(0, 1.5f, -1.9f), cup);
        toy.Part("face", "cup", P(0, 1.2f, 1.06f), Eyes(.34f, .2f).Move(0, .3f, .04f), Tube(.05f, .05f, 8, 1, P(.14f, .5f, .13f),
            P(.36f, .6f, .12f), P(.58f, .68f, .03f)).Mirror().Felt(dark, .6f), Egg(.13f, .1f, .1f, 16).Move(0, .06f,
            .08f).Gloss(dark, .4f));
        // The ring is a circle of radius .6 pressed to .54 of its height, about .32, which fits
        // the dark oval. Tongue and teeth lie further forward, or the oval would swallow them.
        toy.Part("mouth", "cup", P(0, .78f, .98f), Egg(.6f, .32f, .1f, 34).Paint("#4d2f2c"),
            Egg(.36f, .15f, .07f, 22).Move(0, -.13f, .07f).Gloss(tongue, .2f),
            Box(.17f, .14f, .05f, .02f).Move(-.12f, .22f, .08f).Add(Box(.17f, .14f, .05f, .02f).Move(.12f, .22f, .08f)).Gloss(Cream, .2f),
            Ringlet(.6f, .05f, 34, 8).Size(1, .54f, 1).Move(0, 0, .03f).Gloss(dark, .4f));
        for (int i = 1; i <= 2; i++)
        {
            float h = Die / 2;
            // The centre is half an edge above the belt plus a gap of .02, and the dice stand 2.44
            // apart, which leaves 1.1 between them.
            toy.Part($"die{i}", "belt", P(i == 1 ? -1.22f : 1.22f, h + .02f, .1f),
                Box(Die, Die, Die, .14f).Gloss(i == 1 ? GamesCupboard.Card : "#e9dcc4", .3f));
            // Bare points at the centres of four sides. From a to d they go round the x axis in
            // quarter turns, so a die that rolls about x brings them to the top in sequence; the
            // left and right ends have no name.
            toy.Part($"a{i}", $"die{i}", P(0, 0, h)).Part($"b{i}", $"die{i}", P(0, h, 0)).Part($"c{i}", $"die{i}", P(0, 0, -h))
                .Part($"d{i}", $"die{i}", P(0, -h, 0));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 347: musical chairs

    static Solid Note() => Egg(.15f, .12f, .04f, 20).Turn(0, 0, 20).Move(-.26f, -.26f, 0)
        .Add(Egg(.15f, .12f, .04f, 20).Turn(0, 0, 20).Move(.2f, -.2f, 0)).Paint(Ink)
        .Add(Placards.Line(.035f, Ink, (-.13f, -.24f), (-.13f, .3f), (.33f, .36f), (.33f, -.18f)),
            Placards.Line(.06f, Ink, (-.12f, .28f), (.32f, .34f)));

    /// <summary>On a board: somebody's head above the back of a chair.</summary>
    static Solid Seated(string coat) => Placards.Somebody(coat).Size(.8f, .8f, 1).Move(0, -.08f, 0)
        .Add(Box(.46f, .34f, .12f, .03f).Move(0, -.2f, 0).Add(Box(.06f, .56f, .13f, .01f).Move(.22f, -.2f, 0).Mirror()).Paint(Chairs));

    /// <summary>
    /// Distance between chairs, shared by the fixed chairs, the breaking one and the six places
    /// round them. A chair is about .72 wide at its knobs, so a much smaller value makes neighbours
    /// overlap.
    /// </summary>
    internal const float Chair = .78f;
    const string Chairs = "#b8604c";

    /// <summary>
    /// Five chairs stand with their backs to the player, and "1" to "6" go round them; "chair4" breaks. An organ sings behind them, with a "seat" on top, "robot1" and "robot2" dance before it, and "pig" goes along. It stands on the ground.
    /// </summary>
    static Toy OrganChairs()
    {
        const string body = "#c8a27a", pale = "#ead8bb", red = "#b9736c";
        // The heights build on each other: the base plate ends at 1.06, where the robots stand,
        // and the cabinet's lid at 2.72, where the pipes and "seat" begin.
        var s = Box(3.6f, 1, 1.5f, .05f).Move(0, .5f, -2.1f).Wood(Oak).Add(Box(3.7f, .08f, 1.6f, .02f).Move(0, 1.02f, -2.1f).Wood(Plank),
            Box(2.5f, 1.5f, .9f, .06f).Move(0, 1.86f, -2.3f).Wood(body), Box(2.7f, .12f, 1.06f, .03f).Move(0, 2.66f, -2.3f).Paint(pale),
            Box(2.2f, 1.24f, .05f, .03f).Move(0, 1.85f, -1.85f).Paint(pale));
        for (int i = 0; i < 9; i++)
        {
            float h = .24f + .04f * Abs(i - 4);
            // The three middle pipes are left out to make room for "seat". The others grow
            // outwards, from .32 beside the gap to .4 at the ends.
            if (i is > 2 and < 6) continue;
            s.Add(Lathe(16, .01f, (0, 0), (.09f, 0), (.12f, .12f), (.12f, h), (.09f, h), (0, h - .05f)).Move((i - 4) * .28f, 2.72f, -2.3f)
                .Metal(Brass));
        }
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.2f, .12f, .05f, 18).Move(x * .74f, 1.7f, -1.82f).Paint(Cheek),
            Tube(.045f, .045f, 8, 1, P(x * .24f, 2.42f, -1.8f), P(x * .46f, 2.5f, -1.8f), P(x * .68f, 2.4f, -1.8f)).Paint(Walnut),
            Ringlet(.17f, .04f, 22, 6).Move(x * 1.05f, 1.3f, -1.82f).Metal(Brass));
        s.Add(Eyes(.42f, .19f).Move(0, 2.14f, -1.8f), Egg(.11f, .1f, .1f, 16).Move(0, 1.9f, -1.78f).Paint(red));
        // Index 3 is the fourth chair. It is left out here and added below as "chair4", since a
        // chair baked into the organ's solid could not break by itself.
        for (int i = 0; i < 5; i++) if (i != 3) s.Add(Seat().Move((i - 2) * Chair, 0, 0));
        var toy = new Toy().Part("organ", "", P(0, 0, 0), s).Part("seat", "organ", P(0, 2.72f, -2.2f))
            .Part("robot1", "organ", P(-1.5f, 1.06f, -1.6f)).Part("robot2", "organ", P(1.5f, 1.06f, -1.6f));
        toy.Part("mouth", "organ", P(0, 1.52f, -1.81f), Egg(.32f, .22f, .07f, 28).Paint("#5b2f33"),
            Egg(.19f, .09f, .05f, 18).Move(0, -.1f, .05f).Paint("#d07b78"),
            Ringlet(.32f, .04f, 30, 8).Size(1, .7f, 1).Move(0, 0, .03f).Paint(red));
        // The axle starts at the part's origin and runs along x, so a turn about x swings the arm
        // and its red knob in a circle.
        toy.Part("crank", "organ", P(1.3f, 1.76f, -2.2f), Limb(P(0, 0, 0), P(.2f, 0, 0), .04f, .04f, 8).Metal(Steel),
            Limb(P(.2f, 0, 0), P(.2f, .34f, 0), .035f, .035f, 8).Metal(Steel), Ball(.08f, 14).Move(.24f, .36f, 0).Paint(red));
        toy.Part("chair4", "organ", P(Chair, 0, 0), Seat());
        // The half step puts the places between the chairs and beyond both ends: "1" is at -2.5 *
        // .78 = -1.95, while the first chair is at -1.56.
        for (int i = 1; i <= 6; i++) toy.Part($"{i}", "organ", P((i - 3.5f) * Chair, 0, 0));
        // This part holds only a low round platform, its top at .29, on two mirrored pairs of
        // legs; whatever rides on it comes from elsewhere.
        return toy.Part("pig", "organ", P(2.4f, 0, 0), Lathe(20, .012f, (0, .2f), (.22f, .2f), (.24f, .25f),
            (.22f, .29f), (0, .29f)).Paint(GamesCupboard.Rose), Limb(P(.12f, .22f, .08f), P(.2f, 0, .12f), .03f, .025f,
            8).Mirror().Wood(Oak), Limb(P(.1f, .22f, -.08f), P(.16f, 0, -.14f), .03f, .025f, 8).Mirror().Wood(Oak));
    }

    /// <summary>A chair that is seen from behind: whoever sits on it shows his hat.</summary>
    static Solid Seat()
    {
        // The player is on the +z side, so the back panel stands at z = .2 in front of the seat
        // board, and the heart lies just before the panel's face.
        var s = Box(.56f, .6f, .06f, .03f).Move(0, .56f, .2f).Gloss(Chairs, .4f)
            .Add(Box(.6f, .07f, .52f, .02f).Move(0, .25f, -.04f).Wood(Walnut), GamesCupboard.Heart(.12f).Move(0, .58f, .235f).Paint(Cream));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .3f, 0, .2f), P(x * .3f, .9f, .2f), .04f, .035f, 10).Wood(Walnut),
            Ball(.06f, 14)
            .Move(x * .3f, .93f, .2f).Metal(Brass), Limb(P(x * .26f, .24f, -.26f), P(x * .28f, 0, -.28f), .035f, .03f, 8).Wood(Walnut));
        return s;
    }

    static Solid Lantern() => Lathe(22, .02f, (0, -.42f), (.12f, -.42f), (.25f, -.3f), (.29f, -.15f), (.25f, 0), (.12f, .12f), (0, .12f))
        .Glow("#ffd98f").Add(Band(.12f, .16f, -.46f, -.4f).Paint(GamesCupboard.Rose),
        Band(.12f, .16f, .1f, .16f).Paint(GamesCupboard.Rose), Limb(P(0, .14f, 0), P(0, .5f, 0), .015f, .015f, 5).Metal(Brass));

    // ---------------------------------------------------------------- 348: leapfrog

    /// <summary>
    /// Three robots, "bot1" to "bot3", with trays on their backs, "1" to "3", .88 high: they squat with "squat1", and jump with "leap1" and their legs apart. They stand on the ground.
    /// </summary>
    static Toy Leapfrog()
    {
        var toy = new Toy().Part("yard", "", P(0, 0, 0));
        string[] tin = ["#e08a78", "#6fb3c4", "#ecc468"];
        for (int i = 1; i <= 3; i++)
        {
            string shell = tin[i - 1];
            var s = Box(.78f, .26f, .54f, .08f).Turn(0, 0, -4).Move(-.06f, .68f, 0).Gloss(shell, .35f)
                .Add(Box(.9f, .05f, .62f, .02f).Move(-.1f, .85f, 0).Wood(Plank),
                Box(.94f, .08f, .05f, .015f).Move(-.1f, .85f, .31f).Paint(Shade));
            // Each rivet is .012 lower than the last over a step of .18, a slope of about 4
            // degrees, which follows the tilt of the body.
            for (int k = 0; k < 4; k++) s.Add(Ball(.024f, 6).Move(-.34f + k * .18f, .7f - .012f * k, .275f).Metal(Brass));
            // The numbered point lies on top of the tray and belongs to the robot, so it sinks and
            // rises with him.
            toy.Part($"bot{i}", "yard", P((i - 2) * 1.5f, 0, 0), s).Part($"{i}", $"bot{i}", P(-.1f, .88f, 0));
            // A head that looks at the player, because somebody has to see this.
            var head = Box(.56f, .5f, .46f, .1f).Gloss(shell, .35f).Add(Box(.46f, .2f, .05f, .04f).Move(0, .06f, .22f).Gloss(Ink, .1f),
                Lathe(12, .01f, (0, 0), (.06f, 0), (.05f, .05f), (.015f, .06f), (.015f, .17f), (0, .17f)).Move(0, .24f, 0).Metal(Brass),
                Ball(.055f, 12).Move(0, .45f, 0).Glow(Lamp), Tube(.018f, .018f, 6, 1, P(-.1f, -.14f, .235f),
                P(0, -.13f, .24f), P(.1f, -.14f, .235f)).Paint(Ink),
                Egg(.07f, .07f, .05f, 14).Move(.11f, .06f, .25f).Mirror().Glow("#ffe08a"),
                Lathe(14, .01f, (0, 0), (.08f, 0), (.07f, .06f), (0, .06f)).Turn(0, 0, -90).Move(.27f, .02f, 0).Mirror().Metal(Brass));
            toy.Part($"head{i}", $"bot{i}", P(.52f, .82f, .06f), head.Turn(12));
            // Both poses are filled side by side and added at the robot's origin. Nothing here
            // hides either, so the choice between them is left to the user of the toy.
            Solid squat = new(), leap = new();
            foreach (int z in new[] { -1, 1 })
            {
                // Neighbouring limbs share an end point, and the brass ball covers the knee there;
                // move a joint in all its places at once.
                squat.Add(Limb(P(-.36f, .6f, z * .2f), P(.1f, .44f, z * .28f), .08f, .08f, 10)
                    .Add(Limb(P(.1f, .44f, z * .28f), P(-.12f, .1f, z * .28f), .075f, .07f, 10),
                    Limb(P(.22f, .66f, z * .3f), P(.3f, .48f, z * .34f), .055f, .05f, 8),
                    Limb(P(.3f, .48f, z * .34f), P(.12f, .46f, z * .34f), .05f, .05f, 8)).Gloss("#7d8ea6", .4f), Ball(.1f,
                    12).Move(.1f, .44f, z * .28f).Metal(Brass), Box(.36f, .11f, .22f, .04f).Move(-.04f, .06f, z * .28f).Gloss(shell, .35f));
                // Knees and feet spread to about z = .5 and keep at least .4 from the middle,
                // while the limbs of a squatting robot reach .39, so they pass on either side of
                // him.
                leap.Add(Limb(P(-.36f, .6f, z * .22f), P(-.42f, .34f, z * .5f), .08f, .08f, 10)
                    .Add(Limb(P(-.42f, .34f, z * .5f), P(-.7f, .16f, z * .52f), .075f, .07f, 10),
                    Limb(P(.22f, .62f, z * .24f), P(.3f, .36f, z * .2f), .055f, .05f, 8)).Gloss("#7d8ea6", .4f), Ball(.1f,
                    12).Move(-.42f, .34f, z * .5f).Metal(Brass), Box(.2f, .3f, .2f, .04f).Turn(0, 0, -50).Move(-.78f, .14f,
                    z * .52f).Gloss(shell, .35f));
            }
            toy.Part($"squat{i}", $"bot{i}", P(0, 0, 0), squat).Part($"leap{i}", $"bot{i}", P(0, 0, 0), leap);
        }
        return toy;
    }

    /// <summary>An elephant squats down as well, and looks to the left. He stands on the ground.</summary>
    static Toy SquatElephant()
    {
        const string skin = "#a7b0c2", deep = "#8d97ac", pink = "#dcb0b6";
        // The belly reaches down to 1.1 - 1.12 = -.02, so he rests on the ground with his legs
        // folded beside him.
        var body = Egg(1.25f, 1.12f, .95f, 44).Move(.3f, 1.1f, -.2f).Felt(skin, .7f);
        foreach (int z in new[] { -1, 1 }) body.Add(Limb(P(-.5f, .8f, z * .5f), P(-.66f, .16f, z * .56f), .3f, .28f, 16).Felt(skin, .7f),
            Limb(P(1, .7f, z * .5f), P(.8f, .16f, z * .6f), .36f, .3f, 16).Felt(skin, .7f));
        // Toenails are made only for the two feet on the player's side.
        for (int i = 0; i < 3; i++) body.Add(Egg(.07f, .08f, .04f, 10).Move(-.86f + i * .16f, .1f, .84f).Paint(Cream),
            Egg(.07f, .08f, .04f, 10).Move(.62f + i * .16f, .1f, .9f).Paint(Cream));
        // The upper cloth ends at about 2.27, just above the round back at 2.22, and so gives a
        // flat top.
        body.Add(Box(1.3f, .06f, 1.5f, .02f).Move(.44f, 2.18f, -.1f).Felt(GamesCupboard.Rose, .6f),
            Box(1.1f, .07f, 1.2f, .02f).Move(.44f, 2.23f, -.1f).Felt("#e3c27a", .6f));
        var toy = new Toy().Part("elephant", "", P(0, 0, 0), body);
        var head = Egg(.76f, .74f, .66f, 40).Felt(skin, .7f).Add(Eyes(.25f, .14f).Turn(-24).Move(-.14f, .16f, .6f),
            Egg(.12f, .07f, .04f, 12).Move(-.5f, -.16f, .52f).Paint(pink), Tube(.035f, .035f, 8, 1, P(-.48f, .42f, .5f),
            P(-.32f, .52f, .58f), P(-.16f, .46f, .62f)).Felt(deep, .6f));
        // The pink inner ear lies .07 further forward than the grey one, or it would be hidden.
        // The darker ear is behind the head.
        head.Add(Egg(.56f, .68f, .1f, 30).Turn(16).Move(.66f, .06f, .3f).Felt(skin, .7f),
            Egg(.42f, .54f, .06f, 26).Turn(16).Move(.66f, .02f, .37f).Felt(pink, .7f),
            Egg(.34f, .62f, .1f, 24).Turn(-40).Move(-.5f, .2f, -.34f).Felt(deep, .7f));
        toy.Part("head", "elephant", P(-1, 1.74f, .2f), head);
        // The trunk starts inside the head, which hides the joint, and thins from .25 to .12. It
        // is a child of the head, so it follows when the head turns.
        return toy.Part("trunk", "head", P(-.34f, -.14f, .42f), Tube(.25f, .12f, 18, 1, P(0, 0, 0), P(-.36f, -.3f, .16f),
            P(-.5f, -.8f, .16f), P(-.78f, -1.02f, .12f), P(-1.02f, -.84f, .1f)).Felt(skin, .7f));
    }
}

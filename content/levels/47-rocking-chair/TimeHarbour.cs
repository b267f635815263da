/*
 * Builds the models for two levels: a pirate ship turned into a mill with a tea table and a wave,
 * and a crab that carries a whole fair. Each entry in the table names a method that returns either
 * one solid or a tree of named parts, placed in their parents' measures. Many parts are empty and
 * only mark a place that turns with a wheel or a mill. The ship and the crab share the helpers for
 * sails. Bodies and moving parts are built in separate methods that repeat the same coordinates,
 * so a machine and its support have to be moved together.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 469 and 470: what has become of the pirates' ship, and the Fair of Fairs.</summary>
public sealed class TimeHarbour : Chapter
{
    /// <summary>
    /// The can is made as a plain solid, so its entry wraps it in a toy with one part called "can".
    /// The cup and the cake do the same inside their own methods.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("time-ship-mills", Kind.Hanging, Mills) { Finest = .6f },
        new("time-wave", Kind.Thing, Wave) { Finest = .6f },
        new("time-tea-table", Kind.Thing, TeaTable) { Finest = .6f },
        new("time-cup", Kind.Hanging, Cup) { Finest = .6f },
        new("time-cake", Kind.Hanging, Cake) { Finest = .6f },
        new("time-tulips", Kind.Thing, Tulips) { Finest = .6f },
        new("time-can", Kind.Hanging, static () => new Toy().Part("can", "", P(0, 0, 0), Can())) { Finest = .6f },
        new("time-crab", Kind.Thing, Crab) { Finest = .5f },
    ];

    const string Rose = "#b2606c", Mauve = "#8f7fae", Stem = "#7fa087", ShellColour = "#c9a3c4", Light = "#ecd9e4", Knuckle = "#a57fa6",
        Blue = "#9db4c8";

    // ---------------------------------------------------------------- 469: the ship is a mill

    /// <summary>
    /// What stands on the galleon of the pirates, in its own measures: a mill with "m1" to "m4", one with "m5" to "m7", flower boxes, a berth for
    /// "duck1" to "duck3", and a cuckoo behind a gun port. While the mills rest, their "full" cloth is "limp", and a "gull" sleeps on them.
    /// </summary>
    static Toy Mills()
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++) s.Add(FlowerBox(i).Move(-.62f + i * .5f, -.36f, .52f));
        // The top of the berth is at -.83, which is where the three ducks are put below, around
        // the same middle of x = -1.78. The Rose board along its front edge is a low rail.
        s.Add(Box(1.16f, .06f, .4f, .02f).Move(-1.78f, -.86f, .62f).Wood(Plank),
            Box(1.16f, .16f, .04f, .01f).Move(-1.78f, -.82f, .82f).Paint(Rose),
            Mast(-.86f, 1.5f), Mast(.74f, 2.2f));
        // The places of mast, mill and limp cloth are the same numbers and must change together.
        // Full cloth hangs from the mill and turns with it; limp cloth and gull hang from the ship
        // and stay still. The gull's feet are at 2.5, the tip of the first mill's upright arm (1.5
        // + 1), so it fits only while that arm points up.
        var toy = new Toy().Part("ship", "", P(0, 0, 0), s).Part("mill1", "ship", P(-.86f, 1.5f, .36f), Arms(4))
            .Part("mill2", "ship", P(.74f, 2.2f, .36f), Arms(3))
            .Part("full1", "mill1", P(0, 0, 0), Cloth(4)).Part("full2", "mill2", P(0, 0, 0), Cloth(3))
            .Part("limp1", "ship", P(-.86f, 1.5f, .36f), Limp(4)).Part("limp2", "ship", P(.74f, 2.2f, .36f), Limp(3))
            .Part("gull", "ship", P(-.86f, 2.5f, .4f), Sleeper().Size(1.45f));
        for (int i = 0; i < 7; i++)
        {
            // The first four places are a quarter turn apart and the other three a third. Angle 0
            // is at the top and goes clockwise, like the arms: "m2" is at (.68, 0), and "m6", at
            // 120 degrees, is at (.59, -.34).
            float a = i < 4 ? i * PI / 2 : (i - 4) * Tau / 3;
            toy.Part($"m{i + 1}", i < 4 ? "mill1" : "mill2", P(.68f * Sin(a), .68f * Cos(a), .06f));
        }
        for (int i = 0; i < 3; i++) toy.Part($"duck{i + 1}", "ship", P(-2.14f + i * .36f, -.83f, .62f));
        return toy.Part("cuckoo", "ship", P(.38f, -.18f, .3f), RockingChair.Bird(.3f, "#9db4c8", 1).Move(0, -.1f, .1f),
            Limb(P(0, 0, -.4f), P(0, 0, .1f), .03f, .03f, 8).Metal(Brass));
    }

    /// <summary>
    /// The axle runs from back to front and ends at z = .34, just behind the sails at .36. The
    /// tower and its roof are drawn around the axle's height, so y is the middle of the mill and
    /// not its foot.
    /// </summary>
    static Solid Mast(float x, float y) => Limb(P(x, y, -.3f), P(x, y, .34f), .06f, .05f, 10).Wood(Walnut)
        .Add(Lathe(10, .02f, (0, -.34f), (.24f, -.34f), (.17f, .2f), (0, .2f)).Move(x, y, -.1f).Paint(Cream),
        Lathe(10, .02f, (0, .18f), (.24f, .18f), (.02f, .52f), (0, .52f)).Move(x, y, -.1f).Paint(Rose));

    static Solid FlowerBox(int at)
    {
        var s = Box(.36f, .12f, .14f, .02f).Wood(Walnut);
        // The number of the box shifts the colours, so neighbouring boxes differ. For at = 0 and i
        // = -1 the remainder is -1, not 1, which is why it is compared with zero.
        for (int i = -1; i <= 1; i++)
            s.Add(Limb(P(i * .11f, .05f, 0), P(i * .12f, .18f, .02f), .012f, .012f, 5).Paint(Stem),
                Egg(.045f, .06f, .045f, 10).Move(i * .12f, .21f, .02f).Paint((at + i) % 2 == 0 ? Mauve : "#e3a9b3"));
        return s;
    }

    /// <summary>
    /// Arms and cloth in one piece, for a mill whose sails are never taken down. The ship adds the
    /// two separately so that its cloth can be changed.
    /// </summary>
    static Solid Sails(int count) => Arms(count).Add(Cloth(count));

    static Solid Arms(int count)
    {
        var s = Disc(.11f, .12f, .03f, 20).Wood(Oak).Add(Star(.07f, .03f).Move(0, 0, .07f).Metal(Brass));
        // The minus makes the arms go clockwise, so that they meet the places worked out with sine
        // and cosine. Cloth has to use the same angle to stay beside its arm.
        for (int i = 0; i < count; i++) s.Add(Limb(P(0, .05f, 0), P(0, 1, 0), .025f, .02f, 8).Wood(Oak).Turn(0, 0, -360f * i / count));
        return s;
    }

    /// <summary>The cloth of sails with wind in them.</summary>
    static Solid Cloth(int count)
    {
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            // The cloth lies to one side of the arm, from x = .01 to .23, and its middle is
            // halfway up. It is made for the upright arm, and the whole piece, with its slats, is
            // then turned into place.
            var one = Box(.22f, .5f, .02f, .005f).Move(.12f, .5f, -.02f).Felt(i % 2 == 0 ? Cream : "#cbbbd8", .5f);
            for (int k = 0; k < 4; k++) one.Add(Box(.25f, .018f, .025f, 0).Move(.12f, .3f + k * .14f, 0).Wood(Oak));
            s.Add(one.Turn(0, 0, -360f * i / count));
        }
        return s;
    }

    /// <summary>The same cloth without wind: it hangs down from the arms like washing.</summary>
    static Solid Limp(int count)
    {
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            float a = Tau * i / count;
            for (int k = 0; k < 5; k++)
            {
                // The points on the arm are worked out here instead of turning a finished piece,
                // because the cloth must fall straight down from every arm. On the arm that points
                // right, folds start at x = .2 to .6 and drop by .4, the odd ones by .46. It suits
                // only mills that stand at their first angle.
                var from = P((.2f + .1f * k) * Sin(a), (.2f + .1f * k) * Cos(a), -.05f);
                s.Add(Limb(from, from + P(.02f * (k % 2), -.4f - .06f * (k % 2), 0), .035f, .06f, 8)
                    .Felt(i % 2 == 0 ? Cream : "#cbbbd8", .5f));
            }
        }
        return s;
    }

    /// <summary>A gull that sleeps where nothing turns, .5 high.</summary>
    static Solid Sleeper() => Egg(.19f, .16f, .16f, 22).Move(0, .18f, 0).Felt(Snow, .5f)
        .Add(Ball(.12f, 18).Move(0, .38f, .06f).Felt(Snow, .5f), Egg(.05f, .13f, .1f, 12).Turn(0, 0, 16).Move(.18f, .2f, 0).Mirror()
            .Felt("#8e9aa8", .5f),
        Lathe(12, .005f, (0, 0), (.045f, 0), (0, .15f)).Turn(0, 100).Move(0, .35f, .17f).Paint("#e8a53c"),
        Box(.06f, .014f, .02f, .004f).Move(.055f, .41f, .17f).Mirror().Paint(Ink),
        Limb(P(.06f, .06f, 0), P(.06f, 0, .01f), .016f, .016f, 5).Mirror().Paint("#e8a53c"));

    /// <summary>A wave with a face, 5.4 wide and .7 high, that lifts a ship.</summary>
    static Toy Wave()
    {
        var s = Egg(2.7f, .7f, .5f, 40).Paint("#6fb3c9", roughness: .15f)
            .Add(Eyes(.24f, .15f).Move(.5f, .12f, .5f), Smile(.18f, .09f, .03f).Move(.5f, -.1f, .53f));
        // Two arms of water, which push.
        foreach (int x in new[] { -1, 1 })
            s.Add(Tube(.2f, .15f, 14, 1, P(x * 1.5f, .1f, .3f), P(x * 2.3f, .3f, .55f), P(x * 2.1f, .92f, .6f)).Paint("#6fb3c9",
                roughness: .15f),
                Egg(.26f, .2f, .2f, 16).Move(x * 2.08f, 1.02f, .6f).Paint("#8fcbdc", roughness: .15f));
        for (int i = 0; i < 13; i++)
        {
            float x = -2.3f + i * .385f;
            // The foam follows the top of the body, an ellipse 2.7 wide to each side and .7 high;
            // 7.3 is about 2.7 squared. The outermost ball, at x = 2.32, sits at .33. Beyond 2.7
            // the root would be of a negative number and give no height at all.
            s.Add(Ball(.17f, 12).Size(1.2f, .7f, 1).Move(x, .7f * Sqrt(1 - x * x / 7.3f) - .03f, .1f).Paint(Snow));
        }
        return s;
    }

    /// <summary>A tea table, 2.9 wide, placed by its top.</summary>
    static Toy TeaTable()
    {
        // The top is sunk by half its thickness so that zero is the surface things stand on. The
        // discs below hang along the front edge as a scalloped cloth.
        var s = Box(2.9f, .07f, .6f, .03f).Move(0, -.035f, 0).Felt(Cream, .6f)
            .Add(Limb(P(1.2f, 0, 0), P(1.26f, -3, 0), .05f, .05f, 8).Mirror().Wood(Oak));
        for (int i = 0; i < 12; i++) s.Add(Disc(.13f, .02f, .004f, 16).Move(-1.32f + i * .24f, -.06f, .31f)
            .Felt(i % 2 == 0 ? Rose : Cream, .6f));
        return s;
    }

    /// <summary>
    /// The outline goes up the outside, over the rim and down again to .08, which leaves the cup
    /// hollow and filled to there. The saucer belongs to the same part, so it goes along when the
    /// cup moves.
    /// </summary>
    static Toy Cup() => new Toy().Part("cup", "", P(0, 0, 0), Lathe(26, .02f, (0, -.2f), (.12f, -.2f), (.21f, .1f),
        (.22f, .16f), (.19f, .16f),
        (.17f, .08f), (0, .08f)).Gloss("#8fc0c9")
        .Add(Band(.21f, .225f, 0, .05f).Gloss(Cream), Ringlet(.08f, .025f, 18, 6).Move(.26f, 0, 0).Gloss("#8fc0c9"),
        Lid(.26f, .03f).Move(0, -.2f, 0).Gloss(Cream)));

    static Toy Cake() => new Toy().Part("cake", "", P(0, 0, 0),
        Lathe(26, .03f, (0, -.2f), (.22f, -.2f), (.22f, .04f), (0, .04f)).Felt("#c99a72", .6f)
        .Add(Lathe(26, .04f, (0, 0), (.24f, -.02f), (.24f, .08f), (0, .1f)).Gloss("#e9a9b4"), Ball(.055f, 12).Move(0, .14f, 0).Gloss(Coral),
        Lid(.28f, .03f).Move(0, -.2f, 0).Gloss(Cream)));

    /// <summary>Tulips in a pirate's hat, .7 wide. They stand on anything.</summary>
    static Toy Tulips()
    {
        var s = Cut([new(-.42f, .04f), new(.42f, .04f), new(.3f, .4f), new(0, .3f), new(-.3f, .4f)], .3f, .06f, .06f).Felt("#5c4a6e", .5f)
            .Add(Ball(.07f, 12).Move(0, .2f, .16f).Paint(Snow));
        // Stems lean outwards, from .1 apart at the hat to .15 at the flowers, and the outer ones
        // are shorter: .72 in the middle and .66 at the ends. Each flower sits .08 above its
        // stem's tip.
        for (int i = -2; i <= 2; i++)
            s.Add(Limb(P(i * .1f, .3f, 0), P(i * .15f, .72f - .03f * Abs(i), 0), .02f, .018f, 6).Paint(Stem),
                Egg(.08f, .12f, .08f, 14).Move(i * .15f, .8f - .03f * Abs(i), 0).Paint(i % 2 == 0 ? Rose : "#e3a9b3"));
        return s;
    }

    static Solid Can() => Lathe(20, .02f, (0, -.3f), (.15f, -.3f), (.13f, -.04f), (0, -.04f)).Metal(Blue, .35f)
        .Add(Limb(P(-.1f, -.22f, 0), P(-.36f, -.02f, 0), .03f, .025f, 8).Metal(Blue, .35f),
        Ringlet(.1f, .016f, 18, 6).Move(.1f, -.08f, 0).Metal(Brass));

    // ---------------------------------------------------------------- 470: the Fair of Fairs

    /// <summary>
    /// A crab, 6.4 wide and 5.4 high, with a fair on its shell: "1" to "5" on a wheel, "6" to "9" on a mill, "10" to "12" in a swing-boat,
    /// drones at "13" to "16",
    /// and an empty chair on top. "seat" is on its left claw. "look1" to "look3" are the pupils of its machines
    /// and its own.
    /// </summary>
    static Toy Crab()
    {
        // Wheel, mill, chair and seat stand on supports that CrabBody draws at the same
        // coordinates. The mill's own shape is enlarged before it becomes a part, so the places on
        // it are in plain measures.
        var toy = new Toy().Part("crab", "", P(0, 0, 0), CrabBody()).Part("wheel", "crab", P(-1.12f, 3.42f, .1f), BigWheel())
            .Part("mill", "crab", P(1.2f, 3.3f, .24f), Sails(4).Size(1.12f))
            .Part("boat", "crab", P(2.5f, 2.62f, .5f), SwingBoat())
            .Part("chair", "crab", P(.12f, 4.36f, -.1f), RockingChair.Chair().Turn(-98).Size(.86f));
        // The four loops number their places one after another, 5 + 4 + 3 + 4 = 16, so a change to
        // one count shifts the names in all loops after it. The last four start at one point above
        // the crab and hang from it directly, so no machine carries them.
        for (int i = 0; i < 5; i++) toy.Part($"{i + 1}", "wheel", P(.92f * Sin(i * Tau / 5), .92f * Cos(i * Tau / 5), .1f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 6}", "mill", P(.78f * Sin(i * PI / 2), .78f * Cos(i * PI / 2), .08f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 10}", "boat", P(-.42f + i * .42f, -.84f, .14f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 13}", "crab", P(0, 4.7f, 0));
        Vector3[] faces = [P(-1.12f, 3.42f, .24f), P(1.2f, 3.3f, .42f), P(0, 1.72f, .78f)];
        for (int i = 0; i < 3; i++)
        {
            float size = i == 2 ? 2 : 1;
            // Each pair of eyes is mirrored around zero and only then moved to its face; mirrored
            // later, it would be copied across the crab. They belong to the crab and not to the
            // wheel or the mill, so the faces stay upright while those turn. The pupils lie .045
            // further forward, as parts of their own.
            toy.On("crab", Egg(.11f * size, .13f * size, .05f, 30).Move(.13f * size, 0, 0).Mirror().Move(faces[i]).Paint(Snow))
                .Part($"look{i + 1}", "crab", faces[i] + P(0, 0, .045f), Egg(.055f * size, .07f * size, .03f, 14).Move(.13f * size, 0,
                0).Mirror().Paint(Ink));
        }
        return toy.Part("seat", "crab", P(-2.72f, 2.72f, .2f));
    }

    static Solid CrabBody()
    {
        var s = Egg(2.05f, .78f, .8f, 40).Move(0, 1.55f, 0).Paint(ShellColour)
            .Add(Egg(1.8f, .5f, .78f, 34).Move(0, 1.2f, .08f).Paint(Light), Smile(.56f, .3f, .075f).Move(0, 1.3f, .87f),
            Egg(.19f, .12f, .04f, 14).Move(.86f, 1.4f, .72f).Mirror().Paint("#e58fa6"),
            Box(3.7f, .1f, 1.1f, .04f).Move(0, 2.33f, 0).Wood(Plank),
            Box(3.74f, .14f, .05f, .02f).Move(0, 2.31f, .56f).Paint(Mauve));
        for (int i = 0; i < 9; i++) s.Add(Ball(.055f, 8).Move(-1.7f + i * .425f, 2.24f, .62f).Glow(Lamp));
        // Three legs on the right become six by mirroring. The knee is written twice, as the end
        // of the upper limb and the start of the lower, and both must stay equal or the leg comes
        // apart.
        for (int i = 0; i < 3; i++)
            s.Add(Limb(P(1.4f + i * .16f, 1.2f, 0), P(2.1f + i * .2f, .9f - i * .1f, .1f), .11f, .1f, 10)
                .Add(Limb(P(2.1f + i * .2f, .9f - i * .1f, .1f), P(2.1f + i * .3f, -.6f, .1f), .1f, .05f,
                10)).Mirror().Paint(i == 1 ? Knuckle : ShellColour));
        // The claws are mirrored, but the cushion is on the left one only, where "seat" is. The
        // two struts meet at the wheel's middle, and the tower and the post carry the mill and the
        // chair.
        s.Add(Tube(.17f, .15f, 14, 1, P(1.7f, 1.7f, .2f), P(2.5f, 1.8f, .25f), P(2.68f, 2.3f, .2f)).Mirror().Paint(ShellColour),
            Egg(.42f, .2f, .26f, 22).Move(2.7f, 2.52f, .2f).Mirror().Paint(Knuckle),
            Lid(.4f, .06f).Move(-2.72f, 2.72f, .2f).Felt(Rose, .6f),
            Limb(P(-1.12f, 3.42f, 0), P(-1.6f, 2.3f, 0), .05f, .06f, 8).Add(Limb(P(-1.12f, 3.42f, 0), P(-.64f, 2.3f, 0), .05f, .06f,
            8)).Metal(Blue, .4f),
            Lathe(10, .02f, (0, 2.3f), (.42f, 2.3f), (.28f, 3.42f), (0, 3.42f)).Move(1.2f, 0, -.2f).Paint(Cream),
            Lathe(10, .02f, (0, 3.4f), (.38f, 3.4f), (.02f, 3.95f), (0, 3.95f)).Move(1.2f, 0, -.2f).Paint(Mauve),
            Limb(P(.12f, 2.3f, -.1f), P(.12f, 4.3f, -.1f), .06f, .05f, 10).Paint(Cream),
            Lid(.42f, .07f).Move(.12f, 4.34f, -.1f).Wood(Plank));
        for (int i = 0; i < 6; i++) s.Add(Lid(.07f, .14f, 12).Move(.12f, 2.6f + i * .32f, -.1f).Paint(Rose));
        return s;
    }

    static Solid BigWheel()
    {
        var s = Ringlet(.92f, .035f, 44, 6).Add(Ringlet(.72f, .02f, 40, 6)).Metal(Blue, .4f).Add(Disc(.24f, .16f, .03f, 26).Paint(Cream));
        // Ten spokes are 36 degrees apart and the five places on the wheel 72, so each place is at
        // the end of every second spoke. The lamps sit at .82, midway between the two rims.
        for (int i = 0; i < 10; i++)
            s.Add(Limb(P(0, 0, 0), P(.92f * Sin(i * Tau / 10), .92f * Cos(i * Tau / 10), 0), .016f, .016f, 6).Metal(Blue, .4f),
                Ball(.035f, 8).Move(.82f * Sin(i * Tau / 10), .82f * Cos(i * Tau / 10), .03f).Glow(Lamp));
        return s;
    }

    /// <summary>
    /// Zero is the point it hangs from and the hull is below it, so turning the part makes it
    /// swing. The places for its riders are at the height of the deck, -.84.
    /// </summary>
    static Solid SwingBoat() => Limb(P(0, 0, 0), P(-.5f, -.86f, 0), .02f, .02f, 6)
        .Add(Limb(P(0, 0, 0), P(.5f, -.86f, 0), .02f, .02f, 6)).Metal(Brass)
        .Add(Cut([new(-.72f, -.78f), new(.72f, -.78f), new(.5f, -1.14f), new(-.5f, -1.14f)], .4f, .05f, .06f).Wood(Walnut),
        Box(1.4f, .05f, .44f, .01f).Move(0, -.84f, 0).Paint(Mauve));
}

/*
 * Builds the nine toys of one chapter from simple solids that are moved, turned and painted in
 * code. Models pairs a name with the method that makes the toy, and that method starts with a root
 * part and hangs further parts on it by name. A part named by a number holds no solid: it is a
 * bare point that marks a place on the toy. Carriage and Barrel serve Cannons, Hand serves Gate,
 * and Hung finishes both Sunshine and Moonlight. The methods share nothing but constants, so none
 * depends on another having run first.
 */
namespace Models;

/// <summary>Levels 51 to 60, up to the two cannons of the confetti storm.</summary>
public sealed class ConfettiStorm : Chapter
{
    /// <summary>
    /// Each read makes a new list but builds no toy, since an entry holds the method itself and not
    /// its result.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("confetti-cannons", Kind.Hanging, Cannons),
        new("ghost-gate", Kind.Hanging, Gate),
        new("magnet-crane", Kind.Hanging, Crane),
        new("road-constable", Kind.Hanging, Constable),
        new("lamp-pyramid", Kind.Hanging, Pyramid),
        new("shelf-snail", Kind.Hanging, Snail),
        new("cloud-rainbow", Kind.Hanging, Rainbow),
        new("stage-sun", Kind.Hanging, Sunshine),
        new("stage-moon", Kind.Hanging, Moonlight),
    ];

    // ---------------------------------------------------------------- the confetti storm

    const float Lean = 32, Bore = 1.2f, Middle = 2.4f;
    /// <summary>
    /// Odd and even numbers go to different cannons, so an even count gives both the same share:
    /// three each for 6.
    /// </summary>
    const int Bunches = 6;

    /// <summary>
    /// Two cannons with faces, one at each side of a stage. They fire bunches over it in turn, "1" to "6": the odd ones come from the left.
    /// They are placed by the middle of the bunches.
    /// </summary>
    static Toy Cannons()
    {
        // The barrels turn about a point at this height, and Carriage draws its cheeks up to it,
        // so both have to get the same value.
        const float side = 1.62f, high = .66f;
        // The root lies 2.4 below zero, which puts the toy's origin at the height of the bunches
        // and not on the stage floor.
        var toy = new Toy().Part("stage", "", P(0, -Middle, 0));
        // Both cannons are built as the left one, and a width of -1 flips them for the right. The
        // barrel is tilted before it is flipped, so the one lean of 32 degrees points inwards on
        // both sides.
        foreach (int way in new[] { 1, -1 })
            toy.On("stage", Carriage(high).Size(way, 1, 1).Move(-way * side, 0, 0))
                .Part(way > 0 ? "barrel1" : "barrel2", "stage", P(-way * side, high, 0), Barrel().Turn(0, 0, -Lean).Size(way, 1, 1));
        for (int i = 1; i <= Bunches; i++)
        {
            int way = i % 2 == 1 ? 1 : -1;
            // The middle of the muzzle, found by going Bore along the tilted barrel: 1.2 * sin 32°
            // = .64 inwards and 1.2 * cos 32° = 1.02 up. Bunch 1 so starts at x = .64 - 1.62 =
            // -.98 and y = .66 + 1.02 = 1.68 above the stage, bunch 2 at x = .98. The parent is
            // the stage, so a barrel that moves doesn't take the bunches along.
            toy.Part($"{i}", "stage", P(way * (Bore * MathF.Sin(Lean * Angles.Degree) - side),
                high + Bore * MathF.Cos(Lean * Angles.Degree), 0));
        }
        return toy;
    }

    static Solid Carriage(float high)
    {
        var wheel = Disc(.34f, .1f, .02f, 36).Wood(Plank).Add(Ringlet(.32f, .05f, 36, 8).Paint(Dark),
            Disc(.1f, .16f, .02f, 20).Metal(Brass));
        // A star is first lifted to .2 from the hub and then turned about it; the other way round
        // all six would end in one spot.
        for (int i = 0; i < 6; i++) wheel.Add(Star(.055f, .03f).Move(0, .2f, .06f).Turn(0, 0, i * 60).Paint(Cream));
        // One wheel is placed as a copy, so that the move of the other to the back can't disturb
        // it.
        return wheel.Copy().Move(-.14f, .34f, .56f).Add(wheel.Move(-.14f, .34f, -.5f),
            Limb(P(-.14f, .34f, .5f), P(-.14f, .34f, -.5f), .06f, .06f, 10).Metal(Steel),
            Cut([new(-.72f, 0), new(-.5f, 0), new(.2f, .36f), new(.22f, high), new(-.12f, high + .04f), new(-.72f, .14f)], .8f, .03f, .05f)
            .Paint(Dark));
    }

    /// <summary>
    /// Pairs of radius and height, with zero at the pivot. The outline goes up outside to the lip
    /// at Bore and comes back down inside to Bore - .2, which leaves a mouth .2 deep. Ink goes to
    /// points above Bore - .21 and nearer to the axis than √.15 = .387: that takes in the hole, up
    /// to .38 wide, and leaves the outer lip at .52 cream.
    /// </summary>
    static Solid Barrel() => Lathe(36, .03f, (0, -.5f), (.32f, -.46f), (.46f, -.14f), (.46f, .5f), (.4f, .8f),
        (.4f, Bore - .14f), (.52f, Bore - .06f),
            (.52f, Bore), (.38f, Bore), (.34f, Bore - .2f), (0, Bore - .2f)).Paint(Cream).Where(p => p.Y > Bore - .21f
                && p.X * p.X + p.Z * p.Z < .15f, Ink)
        .Add(Band(.4f, .535f, Bore - .07f, Bore + .015f).Metal(Brass), Band(.38f, .43f, .84f, 1).Paint(Shade),
        Band(.4f, .48f, -.24f, -.12f).Metal(Brass),
            Ball(.1f, 16).Move(0, -.56f, 0).Metal(Brass), Face(.42f, .6f).Move(0, .52f, 0).Wrap(.455f));

    // ---------------------------------------------------------------- the ghost train

    /// <summary>
    /// The front of a ghost train on the ground: who walks comes out of its mouth. Its hands hold up two trays, "1" at the left and "2" at
    /// the right.
    /// </summary>
    static Toy Gate()
    {
        const float half = 1.62f, mouth = 1.36f, lip = 1.5f, top = 3.1f;
        const string skin = "#4c7390", light = "#6f98ad";
        // The opening from right to left in steps of 15 degrees. It rises from 1 at the sides to
        // lip = 1.5 in the middle.
        var arch = Enumerable.Range(0, 13)
            .Select(i => new Vector2(mouth * MathF.Cos(i * MathF.PI / 12), lip - .5f + .5f * MathF.Sin(i * MathF.PI / 12)));
        var dome = Enumerable.Range(0, 17)
            .Select(i => new Vector2(-half * MathF.Cos(i * MathF.PI / 16), 1.7f + (top - 1.7f) * MathF.Sin(i * MathF.PI / 16)));
        // One closed outline: up from the left foot, over the dome to the right foot, then back
        // along the arch. Dome and arch have to run in opposite directions, or the outline would
        // cross itself.
        var front = Cut([new(-half, 0), .. dome, new(half, 0), new(mouth, 0), .. arch, new(-mouth, 0)], .3f, .04f).Paint(skin);
        // Seven teeth that follow the arch by a parabola: the middle one hangs from 1.54, the
        // outer ones from 1.54 - .012 * 9 = 1.43.
        for (int i = -3; i <= 3; i++)
            front.Add(Cut([new(-.16f, 0), new(.16f, 0), new(.05f, -.26f), new(-.05f, -.26f)], .08f, .02f, .03f)
                .Move(i * .34f, lip - .012f * i * i + .04f, .14f).Paint(Cream));
        foreach (int side in new[] { -1, 1 })
            front.Add(Along(Lathe(16, .02f, (0, 0), (.2f, 0), (.04f, .6f), (0, .6f))).Turn(0, 90, -side * 24)
                .Move(side * 1.02f, 2.72f, -.02f).Paint(Cream),
                Egg(.2f, .12f, .05f, 16).Move(side * 1.16f, 1.82f, .16f).Paint(Cheek));
        for (int i = 0; i < 15; i++)
        {
            // Half a step of offset keeps the lamps off both ends of the dome: they go from 6 to
            // 174 degrees, 12 apart.
            float a = (i + .5f) * MathF.PI / 15;
            front.Add(Ball(.055f, 10).Move(-(half - .12f) * MathF.Cos(a), 1.7f + (top - 1.82f) * MathF.Sin(a), .17f).Glow(Lamp));
        }
        var toy = new Toy().Part("gate", "", P(0, 0, 0), front);
        foreach (int side in new[] { -1, 1 })
        {
            // The name ties eye, brow, hand and tray of a side together. The tray's place is a
            // child of the hand with no offset, because Hand has its origin on the tray floor, so
            // it goes wherever the hand goes.
            string name = side < 0 ? "left" : "right";
            toy.Part($"eye-{name}", "gate", P(side * .52f, 2.28f, .14f), Egg(.36f, .42f, .12f, 26).Paint(Snow),
                Egg(.17f, .2f, .07f, 18).Move(0, -.08f, .09f).Paint(Ink))
                .Part($"brow-{name}", "gate", P(side * .52f, 2.72f, .24f), Box(.62f, .11f, .1f, .04f).Turn(0, 0, -side * 14).Paint(light))
                .Part($"hand-{name}", "gate", P(side * 2.04f, side < 0 ? 3.2f : 2.35f, .3f), Hand(side))
                .Part(side < 0 ? "1" : "2", $"hand-{name}", P(0, 0, 0));
        }
        return toy;
    }

    /// <summary>A gloved hand on a long striped sleeve, which holds up a tray. It is placed by the floor of that.</summary>
    static Solid Hand(int side)
    {
        // The board is .05 thick and lowered by half of that, which brings its top to zero, where
        // Gate puts the place.
        var hand = Box(1.16f, .05f, .5f, .02f).Move(0, -.025f, 0).Wood(Plank)
            .Add(Box(1.18f, .09f, .04f, .015f).Move(0, -.03f, .26f).Paint(Shade));
        var glove = Egg(.24f, .2f, .16f, 20).Move(0, -.27f, 0).Add(Limb(P(.2f, -.3f, .1f), P(.36f, -.1f, .12f), .065f, .055f, 12));
        for (int i = -1; i <= 1; i++) glove.Add(Limb(P(i * .13f, -.25f, .12f), P(i * .15f, -.07f, .24f), .07f, .06f, 12));
        // The glove is made with its thumb to the right; a side of -1 flips it, so the thumb
        // points away from the gate on either hand.
        hand.Add(glove.Size(side, 1, 1).Paint(Snow), Band(.12f, .2f, -.5f, -.4f).Paint(Cream));
        // Nine bands of .5 without gaps, from -.5 down to -5. Even the higher hand, at 3.2, so has
        // a sleeve that ends below the ground.
        for (int i = 0; i < 9; i++) hand.Add(Band(0, .14f, -1 - i * .5f, -.5f - i * .5f).Felt(i % 2 == 0 ? "#4c7390" : "#a9c3cc"));
        return hand;
    }

    // ---------------------------------------------------------------- the works

    /// <summary>
    /// A crane with a face swings a magnet, under which "1" hangs, over a wagon, "2". It stands on the ground; "3" is above the end of
    /// its arm.
    /// </summary>
    static Toy Crane()
    {
        const float x = 1.62f, arm = 3, tip = -2.3f, bed = .85f;
        var cab = Box(1.34f, 1, .9f, .14f).Move(x, 1.3f, 0).Gloss(Shade, .25f).Add(Face(.44f, -.7f).Move(x - .06f, 1.44f, .455f),
            Box(1.44f, .1f, 1, .03f).Move(x, 1.84f, 0).Paint(Dark), Box(1.44f, .12f, 1, .03f).Move(x, .76f, 0).Paint(Dark),
            Lathe(20, .03f, (0, 0), (.5f, 0), (.34f, .2f), (.34f, .72f), (0, .72f)).Move(x, 0, 0).Metal(Steel));
        foreach (float z in new[] { .2f, -.2f })
        {
            // The beams reach from tip to .7 behind the middle of the cab: 1.62 + 2.3 + .7 = 4.62
            // long around x = .01, so from -2.3 to 2.32. The struts end at z * .6 = .12, the same
            // depth as the beams.
            cab.Add(Limb(P(x + .2f, 1.86f, z), P(x, arm, z * .6f), .05f, .04f, 8)
                .Add(Limb(P(x - .3f, 1.86f, z), P(x - .1f, arm, z * .6f), .05f, .04f, 8)).Paint(Plank),
                Box(x - tip + .7f, .09f, .07f, .015f).Move((x + tip) / 2 + .35f, arm, z * .6f).Paint(Plank));
        }
        for (int i = 0; i < 9; i++) cab.Add(Limb(P(tip + i * .44f, arm, .12f), P(tip + .22f + i * .44f, arm, -.12f), .02f, .02f, 6)
            .Paint(Plank));
        // The legs of the track are mirrored before they are moved by -1. That sets them evenly
        // about the middle of the track, at -2.4 and .4, and not about the middle of the crane.
        cab.Add(Box(.56f, .4f, .5f, .04f).Move(x + .62f, arm - .1f, 0).Paint(Dark), Ball(.1f, 14).Move(tip - .04f, arm, 0).Glow(Lamp),
            Box(4.1f, .08f, .9f, .02f).Move(-1, bed - .46f, 0).Wood(Plank),
            Limb(P(1.4f, bed - .5f, 0), P(1.4f, -1, 0), .08f, .1f, 8).Mirror().Move(-1, 0, 0).Wood(Oak));
        var magnet = Limb(P(0, -.04f, 0), P(0, -.5f, 0), .025f, .025f, 6).Metal(Steel)
            .Add(Lid(.62f, .12f, 32).Move(0, -.5f, 0).Gloss("#c95c4a", .3f),
            Lid(.56f, .08f, 32).Move(0, -.62f, 0).Metal(Tin), Ball(.12f, 14).Move(0, -.48f, 0).Metal(Brass),
            Box(.34f, .12f, .4f, .03f).Paint(Dark));
        var wheel = Disc(.13f, .07f, .02f, 20).Paint(Ink).Add(Disc(.06f, .09f, .01f, 12).Metal(Brass));
        // The wagon's floor is at zero. Its wheels reach .29 + .13 = .42 below that, to .85 - .42
        // = .43, which is the top of the track at bed - .46 + .04.
        var wagon = Box(1.9f, .08f, .62f, .02f).Move(0, -.04f, 0).Paint(Pale)
            .Add(Box(1.92f, .16f, .05f, .015f).Move(0, -.1f, .31f).Paint(Dark),
            wheel.Move(.6f, -.29f, .26f).Mirror());
        // "1" is a child of the magnet and "2" of the wagon, so they move with them, while "3"
        // stays with the crane. "1" lies .7 below the arm, just where the lower plate ends: .62 +
        // .08.
        return new Toy().Part("crane", "", P(0, 0, 0), cab).Part("magnet", "crane", P(-.7f, arm, 0), magnet)
            .Part("1", "magnet", P(0, -.7f, 0))
            .Part("wagon", "crane", P(-1, bed, 0), wagon).Part("2", "wagon", P(0, 0, 0)).Part("3", "crane", P(tip + .5f, arm + .05f, 0));
    }

    // ---------------------------------------------------------------- what stands still

    /// <summary>
    /// A wooden constable who looks after the traffic. He carries "1" and "2" on his shoulders and holds up "3" and "4". He stands on the
    /// ground.
    /// </summary>
    static Toy Constable()
    {
        const string cloth = "#3d5878", skin = "#e8c49a";
        // Coat and belt get the same flattening to .7 in depth, or the belt would not fit around
        // the coat.
        var body = Lathe(36, .08f, (0, 0), (.86f, 0), (.98f, 1.3f), (.8f, 2.5f), (.3f, 2.72f), (0, 2.72f)).Size(1, 1, .7f).Felt(cloth).Add(
            Band(.82f, 1.01f, 1.2f, 1.36f).Size(1, 1, .7f).Paint(Ink), Box(.26f, .22f, .05f, .03f).Move(0, 1.28f, .7f).Metal(Brass));
        for (int i = 0; i < 3; i++) body.Add(Ball(.07f, 14).Move(0, 1.62f + i * .3f, .66f - .05f * i).Metal(Brass));
        foreach (int side in new[] { -1, 1 })
        {
            body.Add(Tube(.2f, .16f, 16, .8f, P(side * .72f, 2.36f, 0), P(side * 1.3f, 2.2f, .1f), P(side * 1.72f, 2.46f, .15f),
                P(side * 1.8f, 2.86f, .15f)).Felt(cloth),
                Band(.12f, .19f, 2.82f, 2.92f).Move(side * 1.8f, 0, .15f).Paint(Cream),
                Ball(.19f, 18).Move(side * 1.8f, 3.03f, .15f).Paint(Snow),
                Limb(P(side * 1.8f, 3, .2f), P(side * 1.8f, 3.56f, .2f), .035f, .035f, 8).Wood(Plank),
                Box(.66f, .07f, .5f, .03f).Move(side * .74f, 2.6f, 0).Metal(Brass));
        }
        var head = Ball(.46f, 30).Move(0, .4f, 0).Paint(skin)
            .Add(Face(.32f).Move(0, .44f, .44f), Ball(.09f, 14).Move(0, .33f, .47f).Paint(Cheek),
            Tube(.05f, .03f, 10, .6f, P(0, .23f, .47f), P(.14f, .25f, .46f), P(.26f, .2f, .4f)).Mirror().Felt(Walnut),
            Lathe(30, .03f, (0, .7f), (.46f, .7f), (.42f, .84f), (.34f, 1.14f), (0, 1.24f)).Felt(cloth),
            Band(.42f, .485f, .68f, .77f).Paint(Ink),
            Star(.11f, .03f).Move(0, .95f, .42f).Metal(Brass), Lid(.5f, .04f, 30).Move(0, .72f, .08f).Paint(Ink));
        var toy = new Toy().Part("body", "", P(0, 0, 0), body).Part("head", "body", P(0, 2.68f, .02f), head);
        // i * 2 - 1 gives -1 and 1, so the odd place is at the left. 2.64 lies just above the
        // shoulder boards, whose tops are at 2.6 + .035.
        for (int i = 0; i < 2; i++) toy.Part($"{i + 1}", "body", P((i * 2 - 1) * .78f, 2.64f, .08f));
        for (int i = 0; i < 2; i++) toy.Part($"{i + 3}", "body", P((i * 2 - 1) * 1.8f, 3.72f, .26f));
        return toy;
    }

    /// <summary>A stepped pyramid with lamps along its edges, and room on each step, "1" to "4". It is placed by the lowest one.</summary>
    static Toy Pyramid()
    {
        const float rise = .8f, ledge = .34f;
        float[] widths = [3.3f, 2.5f, 1.75f, .8f];
        var toy = new Toy().Part("pyramid", "", P(0, 0, 0),
            Box(widths[0] + .5f, .12f, 2 * ledge * widths.Length, .03f).Move(0, -.06f, 0).Wood(Plank),
            Limb(P(1.5f, -.1f, .6f), P(1.5f, -4, .6f), .08f, .1f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < widths.Length; i++)
        {
            // Pass i places number i + 1 and builds the block behind it, which carries the next
            // place. For i = 0 the front is 3 * .34 = 1.02 and the block is 2.5 + .28 = 2.78 wide;
            // place 1 stands before it at z = 1.21.
            float front = (widths.Length - 1 - i) * ledge, next = i + 1 < widths.Length ? widths[i + 1] + .28f : 0;
            toy.Part($"{i + 1}", "pyramid", P(0, i * rise, front + ledge / 2 + .02f));
            // The last place stands on the block of the pass before and has none behind it. The
            // test for exactly 0 holds, as that value is assigned and not calculated.
            if (next == 0) continue;
            var step = Box(next, rise, front * 2, .02f).Move(0, (i + .5f) * rise, 0).Paint(i % 2 == 0 ? Shade : Dark)
                .Add(Box(next + .08f, .08f, front * 2 + .08f, .02f).Move(0, (i + 1) * rise - .04f, 0).Wood(Plank));
            int lamps = (int)(next / .3f);
            // The row is centred on the step: 2.78 / .3 gives 9 lamps from -1.2 to 1.2. Dividing
            // by 2f and not by 2 keeps an even count centred too, such as the 6 of the next step,
            // from -.75 to .75.
            for (int k = 0; k < lamps; k++) step.Add(Ball(.05f, 10).Move((k - (lamps - 1) / 2f) * .3f, (i + 1) * rise - .13f, front + .03f)
                .Glow(Lamp));
            toy.On("pyramid", step);
        }
        return toy;
    }

    const int Bends = 10;

    /// <summary>
    /// A snail with shelves on its shell, "1" to "10" from its neck along the spiral, and a keyhole in the middle, "11". It is placed by
    /// that.
    /// </summary>
    static Toy Snail()
    {
        const string skin = "#8fb0a4", pale = "#c4d8c6";
        const float wide = 1.74f, front = .1f, first = 215, turn = 540;
        // t runs from 0 at the neck to 1 near the middle. Meanwhile the radius shrinks from 1.42
        // to .44 and the angle falls from 215 degrees by one and a half turns, so the spiral runs
        // clockwise.
        static Vector3 Spiral(float t) => P((1.42f - .98f * t) * MathF.Cos((first - turn * t) * Angles.Degree),
            (1.42f - .98f * t) * MathF.Sin((first - turn * t) * Angles.Degree), front);
        var shell = Disc(wide, .5f, .14f, 56).Move(0, 0, -.15f).Paint(Dark)
            .Add(Ringlet(wide - .03f, .07f, 56, 8).Move(0, 0, .02f).Paint(Cream),
            Tube(.045f, .03f, 8, 1, [.. Enumerable.Range(0, 73).Select(i => Spiral(i / 72f) + P(0, -.03f, 0))]).Paint(Cream),
            Disc(.33f, .05f, .01f, 32).Move(0, .03f, front).Paint(Cream),
            Ringlet(.33f, .05f, 32, 8).Move(0, .03f, front + .02f).Metal(Brass));
        var body = Tube(.16f, .34f, 18, .8f, P(1.9f, -1.9f, -.15f), P(1.1f, -1.82f, -.15f), P(-.6f, -1.8f, -.12f), P(-1.6f, -1.74f, 0),
            P(-2.02f, -1.36f, .1f),
            P(-2.08f, -1, .14f)).Paint(skin).Add(Face(.34f).Move(-2.06f, -1.02f, .48f),
            Limb(P(1, -1.9f, -.1f), P(1, -4, -.1f), .07f, .09f, 10).Mirror().Wood(Oak),
            Box(3.7f, .1f, .9f, .03f).Move(-.1f, -2.12f, -.05f).Wood(Plank));
        var toy = new Toy().Part("snail", "", P(0, 0, 0), shell, body);
        foreach (int side in new[] { -1, 1 })
            toy.Part(side < 0 ? "horn1" : "horn2", "snail", P(-2.08f + side * .16f, -.72f, .12f),
                Limb(P(0, 0, 0), P(side * .08f, .42f, 0), .05f, .035f, 10).Paint(skin),
                Ball(.09f, 14).Move(side * .08f, .46f, 0).Paint(pale));
        // A shelf every 48 degrees. turn is a float, so the division keeps its fraction; the tenth
        // shelf has t = 432 / 540 = .8 and a radius of .64, still clear of the keyhole plate at
        // .33.
        for (int i = 0; i < Bends; i++)
            toy.On("snail", Lid(.17f, .035f, 20).Move(Spiral(i * 48 / turn) + P(0, 0, .1f)).Wood(Plank))
                .Part($"{i + 1}", "snail", Spiral(i * 48 / turn) + P(0, 0, .12f));
        return toy.Part($"{Bends + 1}", "snail", P(0, -.17f, .16f));
    }

    /// <summary>
    /// A wooden rainbow between two clouds with faces. Twelve seats stand out of it, "1" to "12" from the left. It is placed by the middle
    /// of its circle.
    /// </summary>
    static Toy Rainbow()
    {
        const float radius = 1.72f, band = .13f;
        const int seats = 12;
        string[] paints = ["#e7b7a8", "#f0d9a6", "#b9d3a8", "#a5cdd0", "#b3b4d6"];
        var bow = new Solid();
        for (int i = 0; i < paints.Length; i++)
        {
            // The 2.5 centres five bands on radius: they fill 2.045 down to 1.395, whose middle is
            // 1.72. Another number of paints needs half of that number here.
            float outside = radius + (2.5f - i) * band;
            var rim = Enumerable.Range(0, 33)
                .Select(k => new Vector2(outside * MathF.Cos(k * MathF.PI / 32), outside * MathF.Sin(k * MathF.PI / 32)));
            // Counted backwards, so that the inner edge returns from left to right and closes the
            // outline that rim began.
            var inner = Enumerable.Range(0, 33).Select(k => new Vector2((outside - band) * MathF.Cos((32 - k) * MathF.PI / 32),
                (outside - band) * MathF.Sin((32 - k) * MathF.PI / 32)));
            bow.Add(Cut([.. rim, .. inner], .16f + .02f * (i % 2), .01f).Paint(paints[i]));
        }
        foreach (int side in new[] { -1, 1 })
        {
            var cloud = Ball(.34f, 22).Add(Ball(.27f, 20).Move(.32f, -.06f, 0).Mirror(), Ball(.25f, 18).Move(.1f, .22f, -.06f))
                .Size(1, 1, .7f).Felt(Snow)
                .Add(Face(.24f, -side * .6f).Move(0, .02f, .25f));
            bow.Add(cloud.Move(side * radius, -.12f, .16f),
                Limb(P(side * radius, -.3f, 0), P(side * radius, -4, 0), .07f, .09f, 10).Wood(Oak));
        }
        var toy = new Toy().Part("rainbow", "", P(0, 0, 0), bow);
        for (int i = 0; i < seats; i++)
        {
            // From 168 degrees down to 12, so the numbers go from left to right. Twelve seats have
            // eleven gaps, hence seats - 1: about 14.2 degrees each.
            float a = (168 - i * 156f / (seats - 1)) * Angles.Degree;
            var at = P(radius * MathF.Cos(a), radius * MathF.Sin(a) - .1f, .2f);
            toy.On("rainbow", Lid(.15f, .035f, 20).Move(at).Wood(Plank)).Part($"{i + 1}", "rainbow", at);
        }
        return toy;
    }

    // ---------------------------------------------------------------- the stage sky

    /// <summary>The sun of a stage on two ropes, with a tray, "1". It is placed by the floor of that.</summary>
    static Toy Sunshine()
    {
        var sun = Disc(.56f, .14f, .05f, 44).Paint("#f3d27a").Add(Ringlet(.56f, .045f, 44, 8).Metal(Brass),
            Face(.4f, .5f).Move(0, .1f, .08f));
        // Long and short rays take turns, which closes evenly around the disc only with an even
        // count. Their feet at .58 lie inside the brass ring, which reaches to .605.
        for (int i = 0; i < 14; i++)
            sun.Add(Cut([new(-.11f, .58f), new(.11f, .58f), new(0, i % 2 == 0 ? .92f : .78f)], .07f, .015f, .02f).Turn(0, 0, i * 360f / 14)
                .Paint(i % 2 == 0 ? "#f3d27a" : Cream));
        return Hung(sun);
    }

    /// <summary>The moon in a nightcap, the same way.</summary>
    static Toy Moonlight()
    {
        Vector2 Outer(float a) => new(.72f * MathF.Cos(a), .72f * MathF.Sin(a));
        Vector2 Inner(float a) => new(.36f + .62f * MathF.Cos(a), .62f * MathF.Sin(a));
        var outer = Enumerable.Range(0, 25).Select(i => Outer((50 + i * 260f / 24) * Angles.Degree));
        // The crescent is what a second circle, .36 to the right, leaves of the first. This edge
        // runs back from 264 to 96 degrees, against the direction of the outer one, and its ends
        // lie close to those of the outer edge, so short lines close the two tips.
        var inner = Enumerable.Range(0, 17).Select(i => Inner((264 - i * 168f / 16) * Angles.Degree));
        var moon = Cut([.. outer, .. inner], .16f, .04f, .02f).Paint("#e4e9f2").Add(
            Egg(.1f, .13f, .05f, 18).Move(-.44f, .14f, .08f).Paint(Snow), Egg(.055f, .07f, .03f, 14).Move(-.41f, .13f, .115f).Paint(Ink),
            Egg(.08f, .055f, .03f, 12).Move(-.52f, -.1f, .08f).Paint(Cheek),
            Egg(.12f, .08f, .08f, 16).Move(-.22f, -.02f, 0).Paint("#e4e9f2"),
            Tube(.022f, .022f, 8, .5f, P(-.46f, -.24f, .085f), P(-.36f, -.32f, .09f), P(-.22f, -.31f, .085f)).Paint(Ink),
            Tube(.25f, .05f, 16, .4f, P(.06f, .56f, 0), P(-.02f, .84f, 0), P(-.3f, 1.02f, 0), P(-.56f, .84f, 0)).Felt(Dark),
            Ball(.1f, 14).Move(-.6f, .74f, 0).Felt(Cream));
        return Hung(moon.Size(1.1f));
    }

    /// <summary>
    /// The body has to be built around its own middle, since it is set 1.42 above the tray. The
    /// longest ray of the sun, .92, then ends .5 above the floor where "1" is.
    /// </summary>
    static Toy Hung(Solid body)
    {
        const float middle = 1.42f;
        return new Toy().Part("sky", "", P(0, 0, 0), Box(1.3f, .06f, .46f, .02f).Move(0, -.03f, 0).Wood(Plank),
                Box(1.32f, .1f, .04f, .015f).Move(0, -.04f, .24f).Paint(Cream),
                Limb(P(.6f, 0, -.18f), P(.42f, middle, -.1f), .018f, .018f, 6).Mirror().Metal(Brass),
                Limb(P(.3f, middle + .3f, -.12f), P(.3f, 6, -.12f), .018f, .018f, 6).Mirror().Metal(Brass))
            .Part("face", "sky", P(0, middle, -.1f), body).Part("1", "sky", P(0, 0, 0));
    }
}

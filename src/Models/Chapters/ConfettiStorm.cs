/*
 * Builds a set of hanging models out of simple solids and offers them through Models as factories,
 * so a shape is made when its factory is called. A builder forms solids around the point they
 * stand on or turn about, then joins them in a Toy as named parts, placed in the frame of their
 * parent part. Parts with a number for a name have no solid of their own and mark the places of
 * the level's targets, so their order and spelling matter. Chapter.All finds the class by
 * reflection, which needs Chapter as its direct base and a constructor without parameters.
 */
namespace Models;

/// <summary>Levels 41 to 60, whose shotgun levels have somebody to look at, up to the two cannons of the confetti storm.</summary>
public sealed class ConfettiStorm : Chapter
{
    /// <summary>
    /// The getter makes a new list at each read, but no solid: the entries hold method groups and
    /// lambdas that run later. One builder can thus serve two entries, as with ForkLift and
    /// Reindeer, where 1 or -1 picks the way it faces. Entries that set no Look keep what Model
    /// gives them.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("confetti-cannons", Kind.Hanging, Cannons),
        new("ghost-gate", Kind.Hanging, Gate),
        new("fork-lift", Kind.Hanging, () => ForkLift(1, 1.7f)),
        new("fork-lift-back", Kind.Hanging, () => ForkLift(-1, 2.75f)),
        new("pay-till", Kind.Hanging, Till) { Look = Look.Warehouse },
        new("flying-reindeer", Kind.Hanging, () => Reindeer(1)) { Look = Look.Snow },
        new("flying-reindeer-back", Kind.Hanging, () => Reindeer(-1)) { Look = Look.Snow },
        new("magnet-crane", Kind.Hanging, Crane),
        new("peacock-wheel", Kind.Hanging, Peacock),
        new("road-constable", Kind.Hanging, Constable),
        new("bath-walrus", Kind.Hanging, Walrus) { Look = Look.Snow },
        new("lamp-pyramid", Kind.Hanging, Pyramid),
        new("cuckoo-house", Kind.Hanging, Cuckoo),
        new("carton-cat", Kind.Hanging, Cat) { Look = Look.Warehouse },
        new("tier-fir", Kind.Hanging, Fir) { Look = Look.Snow },
        new("shelf-snail", Kind.Hanging, Snail),
        new("cloud-rainbow", Kind.Hanging, Rainbow),
        new("stage-sun", Kind.Hanging, Sunshine),
        new("stage-moon", Kind.Hanging, Moonlight),
    ];

    /// <summary>
    /// These hide the constants of the same names in Chapter, with the same values. A colour
    /// changed there does not reach this class until it is changed here too.
    /// </summary>
    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765", Cheek = "#e9a99b";

    /// <summary>Eyes that look to one side, cheeks and a smile, around a place on a front. Their distance gives the size of it all.</summary>
    static Solid Face(float apart, float look = 0)
    {
        // This Face hides the inherited one, so the calls in this class get a single solid without
        // lids and without Blinks. The measures are shares of apart: at .42 the eyes sit .21 to
        // each side of the middle, and the lowest point of the mouth is .34 below it.
        var face = Tube(.07f * apart, .07f * apart, 8, .5f, P(-.42f * apart, -.62f * apart, 0), P(-.2f * apart, -.8f * apart, .02f * apart),
            P(.2f * apart, -.8f * apart, .02f * apart), P(.42f * apart, -.62f * apart, 0)).Paint(Ink);
        // The look term is not multiplied by side, so both pupils shift the same way: at apart .42
        // and look .6 that is .035 to the right, and a negative look goes left. A pupil reaches
        // .16 of apart to the front and the white only .12, so the pupil is not buried in it.
        foreach (int side in new[] { -1, 1 })
            face.Add(Egg(.34f * apart, .42f * apart, .12f * apart, 22).Move(side * apart / 2, 0, 0).Paint(Snow),
                Egg(.17f * apart, .2f * apart, .06f * apart, 16).Move((side * .5f + look * .14f) * apart, -.04f * apart, .1f * apart).Paint(Ink),
                Egg(.16f * apart, .11f * apart, .05f * apart, 14).Move(side * .86f * apart, -.52f * apart, 0).Paint(Cheek));
        return face;
    }

    // ---------------------------------------------------------------- the confetti storm

    const float Lean = 32, Bore = 1.2f, Middle = 2.4f;
    /// <summary>
    /// Cannons counts its numbered parts up to this, in turn from the left and the right, so an
    /// even number gives both sides the same share.
    /// </summary>
    const int Bunches = 6;

    /// <summary>
    /// Two cannons with faces, one at each side of a stage. They fire bunches over it in turn, "1" to "6": the odd ones come from the left.
    /// They are placed by the middle of the bunches.
    /// </summary>
    static Toy Cannons()
    {
        // The barrels turn at the height high, at side to the left and right of the middle. Both
        // values are used again for the places of the bunches, which keeps those at the muzzles.
        const float side = 1.62f, high = .66f;
        // The stage lies Middle below the origin, which puts the origin where the bunches are
        // meant to be rather than on the floor.
        var toy = new Toy().Part("stage", "", P(0, -Middle, 0));
        // Here way 1 is the left cannon, which leans to the right. The barrel is turned first and
        // mirrored afterwards, so the mirror also reverses the lean and the look of the face, and
        // both cannons aim at the middle. The barrel is a part with its origin at the pivot, so it
        // can turn without its carriage.
        foreach (int way in new[] { 1, -1 })
            toy.On("stage", Carriage(high).Size(way, 1, 1).Move(-way * side, 0, 0))
                .Part(way > 0 ? "barrel1" : "barrel2", "stage", P(-way * side, high, 0), Barrel().Turn(0, 0, -Lean).Size(way, 1, 1));
        // The bunches hang on the stage and not on the barrels, so a barrel that moves does not
        // carry them along.
        for (int i = 1; i <= Bunches; i++)
        {
            // Odd numbers start at the left muzzle. For 1, x is 1.2 * sin 32 - 1.62 = -.98 and y
            // is .66 + 1.2 * cos 32 = 1.68 above the stage, which is the end of a barrel of length
            // Bore at its lean. Bunches from the same side share one starting place.
            int way = i % 2 == 1 ? 1 : -1;
            toy.Part($"{i}", "stage", P(way * (Bore * MathF.Sin(Lean * Angles.Degree) - side), high + Bore * MathF.Cos(Lean * Angles.Degree), 0));
        }
        return toy;
    }

    /// <summary>
    /// Stands on y 0 and carries the barrel at high: the outline of the cheek takes its upper
    /// corners from that value, so the pivot stays covered when the height changes.
    /// </summary>
    static Solid Carriage(float high)
    {
        // The radius of .34 is also the height of the axle further down, so the wheel rests on the
        // stage. Change both together.
        var wheel = Disc(.34f, .1f, .02f, 36).Wood(Plank).Add(Ringlet(.32f, .05f, 36, 8).Paint(Dark), Disc(.1f, .16f, .02f, 20).Metal(Brass));
        // A star is moved out from the hub first and then turned, which carries it round the axle
        // in steps of 60 degrees. The other order would leave all six at the top.
        for (int i = 0; i < 6; i++) wheel.Add(Star(.055f, .03f).Move(0, .2f, .06f).Turn(0, 0, i * 60).Paint(Cream));
        // The wheel is needed twice, so the first one is placed from a copy and the second from
        // the wheel itself. They sit just outside the cheek, whose depth of .8 ends at .4 to the
        // front and back.
        return wheel.Copy().Move(-.14f, .34f, .56f).Add(wheel.Move(-.14f, .34f, -.5f),
            Limb(P(-.14f, .34f, .5f), P(-.14f, .34f, -.5f), .06f, .06f, 10).Metal(Steel),
            Cut([new(-.72f, 0), new(-.5f, 0), new(.2f, .36f), new(.22f, high), new(-.12f, high + .04f), new(-.72f, .14f)], .8f, .03f, .05f).Paint(Dark));
    }

    /// <summary>
    /// The profile runs up the outside, over the lip, down inside and back to the axis, which
    /// leaves a hollow .2 deep at the muzzle. The ink test takes what is above 1.19 - .2 = .99 and
    /// nearer to the axis than about .387: that covers the bore at .38 and its floor, but not the
    /// outer wall at .4. Wrap lays the flat face round a radius of .455, close to the wall of .46.
    /// </summary>
    static Solid Barrel() => Lathe(36, .03f, (0, -.5f), (.32f, -.46f), (.46f, -.14f), (.46f, .5f), (.4f, .8f), (.4f, Bore - .14f), (.52f, Bore - .06f),
            (.52f, Bore), (.38f, Bore), (.34f, Bore - .2f), (0, Bore - .2f)).Paint(Cream).Where(p => p.Y > Bore - .21f && p.X * p.X + p.Z * p.Z < .15f, Ink)
        .Add(Band(.4f, .535f, Bore - .07f, Bore + .015f).Metal(Brass), Band(.38f, .43f, .84f, 1).Paint(Shade), Band(.4f, .48f, -.24f, -.12f).Metal(Brass),
            Ball(.1f, 16).Move(0, -.56f, 0).Metal(Brass), Face(.42f, .6f).Move(0, .52f, 0).Wrap(.455f));

    // ---------------------------------------------------------------- the ghost train

    /// <summary>
    /// The front of a ghost train on the ground: who walks comes out of its mouth. Its hands hold up two trays, "1" at the left and "2" at
    /// the right.
    /// </summary>
    static Toy Gate()
    {
        // The mouth is half as wide as mouth tells twice over, and its arch rises from lip - .5 =
        // 1 at the sides to lip = 1.5 in the middle. The dome starts at 1.7 and ends at top.
        const float half = 1.62f, mouth = 1.36f, lip = 1.5f, top = 3.1f;
        const string skin = "#4c7390", light = "#6f98ad";
        // These points run from right to left, as the cosine falls from 1 to -1. The outline needs
        // that direction for its way back.
        var arch = Enumerable.Range(0, 13).Select(i => new Vector2(mouth * MathF.Cos(i * MathF.PI / 12), lip - .5f + .5f * MathF.Sin(i * MathF.PI / 12)));
        // The minus sign makes this row run from left to right, against the arch: from (-1.62,
        // 1.7) over (0, 3.1) to (1.62, 1.7).
        var dome = Enumerable.Range(0, 17).Select(i => new Vector2(-half * MathF.Cos(i * MathF.PI / 16), 1.7f + (top - 1.7f) * MathF.Sin(i * MathF.PI / 16)));
        // One closed line goes up at the left, over the dome, down at the right, and back along
        // the arch. The mouth is therefore open down to the ground. If either row ran the other
        // way, the line would cross itself.
        var front = Cut([new(-half, 0), .. dome, new(half, 0), new(mouth, 0), .. arch, new(-mouth, 0)], .3f, .04f).Paint(skin);
        // The teeth follow the arch by sinking with the square of their distance from the middle:
        // 1.54 at i = 0 and 1.43 at i = 3. Their roots lie above the edge of the mouth, so they
        // overlap the front and leave no gap.
        for (int i = -3; i <= 3; i++)
            front.Add(Cut([new(-.16f, 0), new(.16f, 0), new(.05f, -.26f), new(-.05f, -.26f)], .08f, .02f, .03f)
                .Move(i * .34f, lip - .012f * i * i + .04f, .14f).Paint(Cream));
        // The tilt has the opposite sign of side because a negative turn goes clockwise, so both
        // horns lean outwards.
        foreach (int side in new[] { -1, 1 })
            front.Add(Along(Lathe(16, .02f, (0, 0), (.2f, 0), (.04f, .6f), (0, .6f))).Turn(0, 90, -side * 24).Move(side * 1.02f, 2.72f, -.02f).Paint(Cream),
                Egg(.2f, .12f, .05f, 16).Move(side * 1.16f, 1.82f, .16f).Paint(Cheek));
        // Fifteen lamps follow the dome at .12 inside its edge, which is why both half and the
        // rise of the dome are shortened by that amount.
        for (int i = 0; i < 15; i++)
        {
            // The half step keeps lamps off the two ends of the arc: the first is at 6 degrees,
            // the eighth at 90, right under the top at 2.98.
            float a = (i + .5f) * MathF.PI / 15;
            front.Add(Ball(.055f, 10).Move(-(half - .12f) * MathF.Cos(a), 1.7f + (top - 1.82f) * MathF.Sin(a), .17f).Glow(Lamp));
        }
        // The front is one part, and eyes, brows and hands become its children, so each of those
        // can move without the rest.
        var toy = new Toy().Part("gate", "", P(0, 0, 0), front);
        foreach (int side in new[] { -1, 1 })
        {
            // The name is made once and used for the eye, the brow, the hand and the parent of the
            // tray's place, which must match exactly.
            string name = side < 0 ? "left" : "right";
            // An eye is white and pupil in one part, the pupil .08 lower, so it looks down at who
            // comes out. The hands are at unequal heights, 3.2 at the left and 2.35 at the right.
            // The places "1" and "2" are at the origin of a hand, since that is the floor of its
            // tray.
            toy.Part($"eye-{name}", "gate", P(side * .52f, 2.28f, .14f), Egg(.36f, .42f, .12f, 26).Paint(Snow), Egg(.17f, .2f, .07f, 18).Move(0, -.08f, .09f).Paint(Ink))
                .Part($"brow-{name}", "gate", P(side * .52f, 2.72f, .24f), Box(.62f, .11f, .1f, .04f).Turn(0, 0, -side * 14).Paint(light))
                .Part($"hand-{name}", "gate", P(side * 2.04f, side < 0 ? 3.2f : 2.35f, .3f), Hand(side))
                .Part(side < 0 ? "1" : "2", $"hand-{name}", P(0, 0, 0));
        }
        return toy;
    }

    /// <summary>A gloved hand on a long striped sleeve, which holds up a tray. It is placed by the floor of that.</summary>
    static Solid Hand(int side)
    {
        // The board is .05 thick and lowered by half of that, so things stand at y 0. The other
        // trays in this class follow the same rule.
        var hand = Box(1.16f, .05f, .5f, .02f).Move(0, -.025f, 0).Wood(Plank).Add(Box(1.18f, .09f, .04f, .015f).Move(0, -.03f, .26f).Paint(Shade));
        // The thumb is on the positive side, which makes the glove the one piece here that has a
        // left and a right.
        var glove = Egg(.24f, .2f, .16f, 20).Move(0, -.27f, 0).Add(Limb(P(.2f, -.3f, .1f), P(.36f, -.1f, .12f), .065f, .055f, 12));
        // Three fingers come up from the palm at the front and end under the tray, a little
        // further apart at their tips.
        for (int i = -1; i <= 1; i++) glove.Add(Limb(P(i * .13f, -.25f, .12f), P(i * .15f, -.07f, .24f), .07f, .06f, 12));
        // The mirror works on the glove and not on the tray or the cuff, which look the same both
        // ways. Both thumbs then point away from the gate.
        hand.Add(glove.Size(side, 1, 1).Paint(Snow), Band(.12f, .2f, -.5f, -.4f).Paint(Cream));
        // Nine rings of .5 join without gaps from -.5 down to -5. With the left hand at 3.2 the
        // sleeve still ends 1.8 below the ground, which leaves room to raise the hand before its
        // end shows.
        for (int i = 0; i < 9; i++) hand.Add(Band(0, .14f, -1 - i * .5f, -.5f - i * .5f).Felt(i % 2 == 0 ? "#4c7390" : "#a9c3cc"));
        return hand;
    }

    // ---------------------------------------------------------------- the warehouse

    /// <summary>
    /// A fork-lift that drives off with a tray on its fork, "1", and one on its roof, "2". It is placed by the height of its fork.
    /// </summary>
    static Toy ForkLift(int way, float lifted)
    {
        // The truck is drawn as it drives to the right, with the mast at positive x, and is
        // mirrored when it becomes a part.
        const float roof = 1.34f, mast = .78f;
        // The roof is placed by its upper side, which is why its middle is half a thickness lower.
        // The place "2" can then use roof as it is.
        var body = Box(1.1f, .5f, .74f, .12f).Move(-.12f, .46f, 0).Gloss(Shade, .25f).Add(
            Box(.42f, .34f, .78f, .12f).Move(-.56f, .78f, 0).Gloss(Shade, .25f), Box(1.06f, .1f, .78f, .03f).Move(-.12f, .26f, 0).Paint(Dark),
            Box(1.2f, .07f, .84f, .03f).Move(-.1f, roof - .035f, 0).Paint(Dark), Box(1.22f, .07f, .04f, .015f).Move(-.1f, roof - .04f, .43f).Paint(Cream),
            Face(.3f, .8f).Move(-.06f, .6f, .385f));
        // The four posts end at roof, so they follow when that height changes.
        foreach (float z in new[] { .34f, -.34f })
            body.Add(Limb(P(-.6f, .9f, z), P(-.52f, roof, z), .03f, .03f, 8).Add(Limb(P(.4f, .6f, z), P(.32f, roof, z), .03f, .03f, 8)).Metal(Steel));
        // A rail is lifted + .3 long and starts .08 above the ground, so it ends .38 above the
        // fork, at any height of the fork.
        body.Add(Box(.07f, lifted + .3f, .07f, .01f).Move(mast, (lifted + .3f) / 2 + .08f, .24f).Add(
                Box(.07f, lifted + .3f, .07f, .01f).Move(mast, (lifted + .3f) / 2 + .08f, -.24f)).Metal(Steel));
        // Rungs come at steps of .5 as long as they are below the end: with lifted 2.75 the limit
        // is 3.05, which gives six, from .5 to 3.
        for (float y = .5f; y < lifted + .3f; y += .5f) body.Add(Box(.05f, .06f, .5f, .01f).Move(mast, y, 0).Paint(Dark));
        // Its radius equals the height of the axles, .24, so the wheels touch the ground.
        var wheel = Disc(.24f, .14f, .03f, 26).Paint(Ink).Add(Disc(.11f, .17f, .02f, 16).Metal(Brass));
        // Three dark studs round the hub make a turn of the wheel visible; the plain discs look
        // the same at every angle.
        for (int i = 0; i < 3; i++) wheel.Add(Ball(.022f, 6).Move(0, .07f, .09f).Turn(0, 0, i * 120).Paint(Ink));
        // The floor is at y 0, with the prongs under it. The upright plate at -.58 meets the mast,
        // which is .64 behind the middle of the fork.
        var fork = Box(1.2f, .05f, .5f, .015f).Move(0, -.025f, 0).Wood(Plank).Add(Box(1.22f, .09f, .04f, .012f).Move(0, -.035f, .26f).Paint(Cream),
            Box(.9f, .05f, .08f, .01f).Move(-.1f, -.08f, .16f).Metal(Steel), Box(.9f, .05f, .08f, .01f).Move(-.1f, -.08f, -.16f).Metal(Steel),
            Box(.06f, .4f, .6f, .01f).Move(-.58f, .06f, 0).Paint(Dark));
        // The truck is lowered by lifted, and the fork is raised by the same amount inside it, so
        // the floor of the fork comes out at height 0 for both trucks.
        var toy = new Toy().Part("truck", "", P(0, -lifted, 0), body.Size(way, 1, 1));
        // One part holds the front and the back wheel of an axle, so they turn together. Size
        // mirrored the body alone, so the positions of parts have to be multiplied by way here.
        // The wheel is used four times, hence the copies.
        foreach (float x in new[] { -.52f, .42f })
            toy.Part(x < 0 ? "wheel1" : "wheel2", "truck", P(way * x, .24f, 0), wheel.Copy().Move(0, 0, .36f), wheel.Copy().Move(0, 0, -.36f));
        // "1" rides on the fork and "2" on the truck, so a movement of the fork leaves "2" in
        // place. The roof is drawn .1 behind the middle, which gives -way * .1.
        return toy.Part("fork", "truck", P(way * (mast + .64f), lifted, 0), fork.Size(way, 1, 1)).Part("1", "fork", P(0, 0, 0))
            .Part("2", "truck", P(-way * .1f, roof, 0));
    }

    // ---------------------------------------------------------------- payday

    /// <summary>
    /// A cash register on a counter. It balances a golden tray, "1", and its drawers slide out to the left, "2", and to the right, "3". It
    /// stands on the ground.
    /// </summary>
    static Toy Till()
    {
        // The case starts at low, its widest part reaches half to each side, and top is the floor
        // of the golden tray.
        const float low = .75f, half = .95f, top = 3.2f;
        // The post ends at top - .16, just under the tray, where the brass ball of the tray sits
        // on it.
        var body = Cut([new(-half, low), new(half, low), new(half, 2.1f), new(.78f, 2.95f), new(-.78f, 2.95f), new(-half, 2.1f)], .9f, .06f, .1f).Gloss(Dark, .3f).Add(
            Box(2 * half + .12f, .12f, 1, .03f).Move(0, low + .02f, 0).Metal(Brass), Box(2 * half + .06f, .07f, .96f, .02f).Move(0, 1.98f, 0).Metal(Brass),
            Box(2.6f, .12f, 1.2f, .03f).Move(0, low - .1f, 0).Wood(Plank), Limb(P(1.1f, low - .1f, .3f), P(1.1f, -1, .3f), .07f, .09f, 10).Mirror().Wood(Oak),
            Cut([new(-.68f, 2.1f), new(.68f, 2.1f), new(.6f, 2.82f), new(-.6f, 2.82f)], .04f, .01f, .08f).Move(0, 0, .46f).Paint(Cream),
            Face(.46f).Move(0, 2.53f, .49f), Limb(P(0, 2.9f, 0), P(0, top - .16f, 0), .07f, .06f, 12).Metal(Brass));
        // Fifteen keys in three rows, at heights 1.16, 1.45 and 1.74, with five in a row from -.6
        // to .6. The middle row has its own colour.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 5; i++)
                body.Add(Disc(.1f, .1f, .02f, 20).Move((i - 2) * .3f, 1.16f + row * .29f, .48f).Paint(row == 1 ? Pale : Cream));
        // The paper hangs down from its origin, so it grows or swings from the slot. The tray has
        // its floor at its origin, above the ball it balances on, and "1" is its child, so a tilt
        // carries along what stands there.
        var toy = new Toy().Part("till", "", P(0, 0, 0), body)
            .Part("tongue", "till", P(0, 2.14f, .5f), Box(.34f, .5f, .02f, .005f).Move(0, -.25f, 0).Paint(Snow),
                Box(.24f, .03f, .025f, 0).Repeat(3, (line, i) => line.Move(0, -.14f - i * .11f, 0)).Paint(Steel))
            .Part("shelf", "till", P(0, top, 0), Box(1.96f, .15f, .64f, .04f).Move(0, -.075f, 0).Gloss("#f9bd2e", .25f), Ball(.12f, 14).Move(0, -.17f, 0).Metal(Brass))
            .Part("1", "shelf", P(0, 0, 0));
        // The numbers go on from the tray: i = 0 gives "drawer2" with "2", and i = 1 gives
        // "drawer3" with "3".
        for (int i = 0; i < 2; i++)
        {
            // This turns 0 and 1 into -1 and 1, left and right. The boards are shifted back by .1,
            // so they reach from .87 to 2.37 and their inner ends stay within the case, which is
            // .95 wide to each side. The drawers are at different heights, 2.05 and 1.25.
            int side = i * 2 - 1;
            toy.Part($"drawer{i + 2}", "till", P(side * 1.72f, i == 0 ? 2.05f : 1.25f, 0), Box(1.5f, .06f, .6f, .02f).Move(-side * .1f, -.03f, 0).Wood(Plank),
                Box(1.5f, .16f, .05f, .015f).Move(-side * .1f, -.07f, .3f).Paint(Shade), Disc(.07f, .08f, .02f, 16).Move(side * .3f, -.07f, .35f).Metal(Brass))
                .Part($"{i + 2}", $"drawer{i + 2}", P(0, 0, 0));
        }
        return toy;
    }

    // ---------------------------------------------------------------- snow

    /// <summary>
    /// A reindeer gallops through the air before two sledges, "1" and "2". It is placed by the floor of the first one.
    /// </summary>
    static Toy Reindeer(int way)
    {
        // The deer runs along x, so its left and right differ in z. That is why its pairs come
        // from loops over z, where other figures use Mirror.
        const string coat = "#a8805a", pale = "#ead9bd";
        // From one sledge to the next. The draw-bar reaches .8 ahead of the second one, to -.52,
        // and the first ends at -.55, so they just meet.
        const float apart = 1.32f;
        // Where the deer is, seen from the floor of the first sledge. The reins depend on it, too.
        var at = P(1.5f, .34f, 0);
        // The body lies round the origin, and the harness is a slightly larger egg in felt that
        // covers its middle.
        var deer = Egg(.46f, .24f, .21f, 26).Paint(coat).Add(Egg(.34f, .14f, .16f, 20).Move(0, -.1f, 0).Paint(pale),
            Tube(.15f, .1f, 14, .6f, P(.3f, .06f, 0), P(.46f, .24f, 0), P(.54f, .46f, 0)).Paint(coat), Egg(.2f, .14f, .13f, 20).Turn(0, 0, -14).Move(.62f, .52f, 0).Paint(coat),
            Egg(.11f, .09f, .1f, 16).Move(.77f, .46f, 0).Paint(pale), Ball(.045f, 12).Move(.87f, .49f, 0).Paint(Ink), Egg(.1f, .07f, .05f, 12).Move(-.47f, .12f, 0).Paint(pale),
            Band(.1f, .17f, -.05f, .05f).Turn(0, 0, -28).Move(.45f, .22f, 0).Felt(Shade), Egg(.2f, .252f, .222f, 20).Move(-.02f, .01f, 0).Felt(Shade));
        // The last limb is a rein. It ends at (-.92, -.3) from the deer, which is (.58, .04) from
        // the first sledge, beside the raised tips of its runners at (.62, .04). Move the deer or
        // the sledge alone and they part.
        foreach (int z in new[] { 1, -1 })
            deer.Add(Egg(.045f, .06f, .025f, 14).Move(.66f, .57f, z * .12f).Paint(Snow), Ball(.028f, 10).Move(.675f, .57f, z * .138f).Paint(Ink),
                Egg(.03f, .09f, .05f, 12).Turn(0, z * 60, 0).Move(.5f, .62f, z * .14f).Paint(coat),
                Tube(.025f, .014f, 8, .6f, P(.54f, .62f, z * .05f), P(.46f, .82f, z * .16f), P(.54f, 1.02f, z * .24f)).Paint(pale),
                Limb(P(.47f, .8f, z * .15f), P(.62f, .88f, z * .17f), .018f, .012f, 8).Paint(pale), Limb(P(.5f, .93f, z * .2f), P(.38f, 1.02f, z * .2f), .018f, .012f, 8).Paint(pale),
                Limb(P(-.1f, -.02f, z * .19f), P(-.92f, -.3f, z * .16f), .014f, .014f, 6).Paint(Dark));
        // The mirror does not reach the position of a part, so x gets its own way, here and for
        // the legs and the sledges.
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("deer", "sky", P(way * at.X, at.Y, 0), deer.Size(way, 1, 1));
        // Front legs reach forwards and rear legs backwards, as in the middle of a leap.
        foreach (int end in new[] { 1, -1 })
        {
            // Both legs of an end form one solid with its origin at the hip, so they swing
            // together about it.
            var legs = new Solid();
            foreach (float z in new[] { .11f, -.11f })
                legs.Add(Tube(.075f, .04f, 10, .8f, P(0, 0, z), P(end * .16f, -.2f, z), P(end * .34f - .04f, -.42f, z)).Paint(coat),
                    Ball(.05f, 10).Move(end * .35f - .04f, -.44f, z).Paint(Ink));
            // The hips are .28 before and behind the middle of the deer, and as children of it
            // they follow its movement.
            toy.Part(end > 0 ? "front" : "rear", "deer", P(way * end * .28f, -.08f, 0), legs.Size(way, 1, 1));
        }
        // The first sledge is at 0, the second 1.32 behind: at -1.32 for way 1 and at 1.32 for way
        // -1. Its place has the same number and lies on its floor.
        for (int i = 0; i < 2; i++)
            toy.Part($"sledge{i + 1}", "sky", P(-way * i * apart, 0, 0), Sledge(i == 0 ? Dark : Shade).Size(way, 1, 1)).Part($"{i + 1}", $"sledge{i + 1}", P(0, 0, 0));
        return toy;
    }

    /// <summary>
    /// Drawn with its front at positive x and its floor at y 0. The colour goes to the side board
    /// and the runners, which tells the two sledges apart.
    /// </summary>
    static Solid Sledge(string colour)
    {
        var sledge = Box(1.1f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank).Add(Box(1.12f, .1f, .04f, .015f).Move(0, -.05f, .26f).Paint(colour));
        // A runner goes along the bottom and curls up at the front to .04, a little above the
        // floor.
        foreach (float z in new[] { .2f, -.2f })
            sledge.Add(Tube(.028f, .028f, 8, 1, P(-.62f, -.24f, z), P(0, -.26f, z), P(.46f, -.24f, z), P(.62f, -.14f, z), P(.62f, .04f, z)).Paint(colour),
                Limb(P(.34f, -.06f, z), P(.34f, -.24f, z), .025f, .025f, 6).Mirror().Paint(colour));
        // The draw-bar sticks out to .8, far enough to reach the sledge ahead when this is the
        // second one.
        return sledge.Add(Limb(P(.62f, -.02f, 0), P(.8f, -.02f, 0), .02f, .02f, 6).Paint(Dark));
    }

    // ---------------------------------------------------------------- the works

    /// <summary>
    /// A crane with a face swings a magnet, under which "1" hangs, over a wagon, "2". It stands on the ground; "3" is above the end of
    /// its arm.
    /// </summary>
    static Toy Crane()
    {
        // The middle of the cab, the height of the arm, the far end of the arm, and the floor of
        // the wagon. The parts below are placed from these.
        const float x = 1.62f, arm = 3, tip = -2.3f, bed = .85f;
        // The face is put just before the front of the cab at .45 and looks left, to where the
        // magnet hangs.
        var cab = Box(1.34f, 1, .9f, .14f).Move(x, 1.3f, 0).Gloss(Shade, .25f).Add(Face(.44f, -.7f).Move(x - .06f, 1.44f, .455f),
            Box(1.44f, .1f, 1, .03f).Move(x, 1.84f, 0).Paint(Dark), Box(1.44f, .12f, 1, .03f).Move(x, .76f, 0).Paint(Dark),
            Lathe(20, .03f, (0, 0), (.5f, 0), (.34f, .2f), (.34f, .72f), (0, .72f)).Move(x, 0, 0).Metal(Steel));
        // Two beams make the arm. They are x - tip + .7 = 4.62 long round a middle at .01, so they
        // run from the tip at -2.3 to .7 behind the middle of the cab, where the weight hangs.
        foreach (float z in new[] { .2f, -.2f })
        {
            cab.Add(Limb(P(x + .2f, 1.86f, z), P(x, arm, z * .6f), .05f, .04f, 8).Add(Limb(P(x - .3f, 1.86f, z), P(x - .1f, arm, z * .6f), .05f, .04f, 8)).Paint(Plank),
                Box(x - tip + .7f, .09f, .07f, .015f).Move((x + tip) / 2 + .35f, arm, z * .6f).Paint(Plank));
        }
        // The nine bars cross from one beam to the other and start .44 apart from the tip on; the
        // last ends at 1.44, before the cab's middle.
        for (int i = 0; i < 9; i++) cab.Add(Limb(P(tip + i * .44f, arm, .12f), P(tip + .22f + i * .44f, arm, -.12f), .02f, .02f, 6).Paint(Plank));
        // The track lies from -3.05 to 1.05, and its upper side is at .43. That is where the
        // wheels of the wagon end: .85 - .29 - .13.
        cab.Add(Box(.56f, .4f, .5f, .04f).Move(x + .62f, arm - .1f, 0).Paint(Dark), Ball(.1f, 14).Move(tip - .04f, arm, 0).Glow(Lamp),
            Box(4.1f, .08f, .9f, .02f).Move(-1, bed - .46f, 0).Wood(Plank), Limb(P(1.4f, bed - .5f, 0), P(1.4f, -1, 0), .08f, .1f, 8).Mirror().Move(-1, 0, 0).Wood(Oak));
        // The origin is where the rope meets the arm, so the magnet swings from there. The two
        // plates end at -.7, which is the place of "1" below. Lid here is a flat plate placed by
        // its upper side; the Lid for eyes is private to Chapter and cannot be reached.
        var magnet = Limb(P(0, -.04f, 0), P(0, -.5f, 0), .025f, .025f, 6).Metal(Steel).Add(Lid(.62f, .12f, 32).Move(0, -.5f, 0).Gloss("#c95c4a", .3f),
            Lid(.56f, .08f, 32).Move(0, -.62f, 0).Metal(Tin), Ball(.12f, 14).Move(0, -.48f, 0).Metal(Brass), Box(.34f, .12f, .4f, .03f).Paint(Dark));
        // With a radius of .13, set .29 under the floor of the wagon, it just reaches the track.
        var wheel = Disc(.13f, .07f, .02f, 20).Paint(Ink).Add(Disc(.06f, .09f, .01f, 12).Metal(Brass));
        // The floor is at y 0 as with the other trays. One wheel at .6 and its mirror image stand
        // at the front side.
        var wagon = Box(1.9f, .08f, .62f, .02f).Move(0, -.04f, 0).Paint(Pale).Add(Box(1.92f, .16f, .05f, .015f).Move(0, -.1f, .31f).Paint(Dark),
            wheel.Move(.6f, -.29f, .26f).Mirror());
        // "1" swings with the magnet and "2" rolls with the wagon, while "3" stays on the arm: .05
        // above its middle is just over the beams, which are .09 high. The wagon starts at the
        // middle of its track.
        return new Toy().Part("crane", "", P(0, 0, 0), cab).Part("magnet", "crane", P(-.7f, arm, 0), magnet).Part("1", "magnet", P(0, -.7f, 0))
            .Part("wagon", "crane", P(-1, bed, 0), wagon).Part("2", "wagon", P(0, 0, 0)).Part("3", "crane", P(tip + .5f, arm + .05f, 0));
    }

    // ---------------------------------------------------------------- what stands still

    /// <summary>
    /// A peacock whose tail turns behind it: "1" to "5" sit on its rim, "6" and "7" half-way to the middle. Three hang about its perch, "8" to
    /// "10". It is placed by the middle of its tail.
    /// </summary>
    static Toy Peacock()
    {
        const string coat = "#2f8f95", pale = "#9ccfc4", dark = "#2f5f78";
        // How far the two rings of places are from the middle of the tail.
        const float rim = 1.46f, half = .74f;
        // The number of long feathers, and of places on the rim. The later numbers are counted on
        // from it.
        const int feathers = 5;
        var tail = Disc(.5f, .06f, .02f, 36).Paint(dark);
        // Twenty feathers, 18 degrees apart. Of four in a row one is long, so the long ones come
        // every 72 degrees, as do the places on the rim.
        for (int i = 0; i < feathers * 4; i++)
        {
            // True for 0, 4, 8, 12 and 16.
            bool isLong = i % 4 == 0;
            // The lengths go 1.58, 1.12, 1.28, 1.12 and start again, so a short feather stands
            // between two longer ones.
            float length = isLong ? rim + .12f : i % 2 == 0 ? 1.28f : 1.12f;
            // The feather is lifted by half its length and then turned about the middle, so it
            // grows outwards from .1. Long ones lie .02 to the front and odd ones .02 to the back,
            // which keeps overlapping feathers out of the same plane. The brass eye near the end
            // takes the same turn.
            tail.Add(Egg(.15f, length / 2, .025f, 18).Move(0, length / 2 + .1f, isLong ? .02f : -.02f * (i % 2)).Turn(0, 0, -i * 360f / (feathers * 4)).Paint(isLong ? pale : i % 2 == 0 ? coat : "#5fb0a6"),
                Ball(.06f, 12).Size(1, 1, .4f).Move(0, length - .02f, isLong ? 0 : .03f).Turn(0, 0, -i * 360f / (feathers * 4)).Metal(Brass));
        }
        // The bird sits before the tail and is measured from the tail's middle, so most of it has
        // a negative height. The perch ends at -.875, just below the places on it.
        var bird = Egg(.32f, .42f, .28f, 26).Move(0, -.42f, .28f).Paint(coat).Add(Tube(.17f, .1f, 16, .6f, P(0, -.3f, .34f), P(.02f, 0, .42f), P(0, .22f, .4f)).Paint(coat),
            Ball(.17f, 22).Move(0, .3f, .42f).Paint(coat), Along(Lathe(12, .01f, (0, 0), (.05f, 0), (.012f, .16f), (0, .16f))).Turn(180).Move(0, .27f, .57f).Gloss(Sun, .3f),
            Egg(.2f, .26f, .08f, 18).Move(0, -.46f, .51f).Paint(pale), Box(1.9f, .09f, .3f, .03f).Move(0, -.92f, .3f).Wood(Plank),
            Limb(P(0, -.95f, .25f), P(0, -4, .25f), .07f, .09f, 10).Wood(Oak));
        // The lower legs end in the perch, and the wings are tilted outwards by the same angle on
        // both sides.
        foreach (int side in new[] { -1, 1 })
            bird.Add(Egg(.045f, .055f, .03f, 14).Move(side * .075f, .34f, .56f).Paint(Snow), Ball(.026f, 10).Move(side * .07f, .335f, .585f).Paint(Ink),
                Limb(P(side * .1f, -.78f, .32f), P(side * .1f, -.9f, .34f), .03f, .03f, 8).Gloss(Sun, .3f), Egg(.1f, .28f, .16f, 18).Turn(0, 0, side * 12).Move(side * .3f, -.42f, .3f).Paint(dark));
        // Three thin feathers fan out from one point on the head.
        for (int i = -1; i <= 1; i++) bird.Add(Limb(P(0, .45f, .42f), P(i * .09f, .62f, .42f), .01f, .01f, 6).Paint(dark), Ball(.035f, 10).Move(i * .09f, .64f, .42f).Metal(Brass));
        // Tail and perch share an origin, which is the hub of the tail. The tail can turn there
        // while the bird stays still.
        var toy = new Toy().Part("perch", "", P(0, 0, 0), bird).Part("tail", "perch", P(0, 0, 0), tail);
        // The angles match those of the long feathers, so "1" is at the top and the others follow
        // clockwise, each in front of a long one.
        for (int i = 0; i < feathers; i++) toy.Part($"{i + 1}", "tail", Out(rim, i * 360f / feathers));
        // "6" is at 36 degrees and "7" at 216, opposite each other, so they stay on both sides of
        // the hub as the tail turns.
        for (int i = 0; i < 2; i++) toy.Part($"{feathers + i + 1}", "tail", Out(half, 36 + i * 180));
        // These belong to the perch and do not turn. The 3 steps over the two places before them:
        // 5 + 0 + 3 = 8.
        for (int i = 0; i < 3; i++) toy.Part($"{feathers + i + 3}", "perch", P((i - 1) * .9f, -.86f, .3f));
        return toy;
        // Angles count clockwise from the top: 0 gives (0, far) and 90 gives (far, 0). That fits
        // the negative turns of the feathers. The .12 brings the places before the tail.
        static Vector3 Out(float far, float degrees) => P(far * MathF.Sin(degrees * Angles.Degree), far * MathF.Cos(degrees * Angles.Degree), .12f);
    }

    /// <summary>
    /// A wooden constable who looks after the traffic. He carries "1" and "2" on his shoulders and holds up "3" and "4". He stands on the
    /// ground.
    /// </summary>
    static Toy Constable()
    {
        // The cloth is shared by the coat, the sleeves and the cap, the skin is for the head.
        const string cloth = "#3d5878", skin = "#e8c49a";
        // The coat is turned round and then pressed to .7 of its depth. The belt needs the same
        // Size, or it would stand off at the front and back.
        var body = Lathe(36, .08f, (0, 0), (.86f, 0), (.98f, 1.3f), (.8f, 2.5f), (.3f, 2.72f), (0, 2.72f)).Size(1, 1, .7f).Felt(cloth).Add(
            Band(.82f, 1.01f, 1.2f, 1.36f).Size(1, 1, .7f).Paint(Ink), Box(.26f, .22f, .05f, .03f).Move(0, 1.28f, .7f).Metal(Brass));
        // Higher buttons sit .05 further back, as the coat gets narrower there.
        for (int i = 0; i < 3; i++) body.Add(Ball(.07f, 14).Move(0, 1.62f + i * .3f, .66f - .05f * i).Metal(Brass));
        // Both arms are built from the same numbers, with side in front of each x.
        foreach (int side in new[] { -1, 1 })
        {
            // The sleeve goes out and up to 1.8, where a glove holds a stick that ends at 3.56.
            // The brass pad on the shoulder has its upper side at 2.635, just under the places "1"
            // and "2".
            body.Add(Tube(.2f, .16f, 16, .8f, P(side * .72f, 2.36f, 0), P(side * 1.3f, 2.2f, .1f), P(side * 1.72f, 2.46f, .15f), P(side * 1.8f, 2.86f, .15f)).Felt(cloth),
                Band(.12f, .19f, 2.82f, 2.92f).Move(side * 1.8f, 0, .15f).Paint(Cream), Ball(.19f, 18).Move(side * 1.8f, 3.03f, .15f).Paint(Snow),
                Limb(P(side * 1.8f, 3, .2f), P(side * 1.8f, 3.56f, .2f), .035f, .035f, 8).Wood(Plank),
                Box(.66f, .07f, .5f, .03f).Move(side * .74f, 2.6f, 0).Metal(Brass));
        }
        // The head is built from the neck up, so that it nods and turns there. The cap starts at
        // .7, and its band and peak cover the seam.
        var head = Ball(.46f, 30).Move(0, .4f, 0).Paint(skin).Add(Face(.32f).Move(0, .44f, .44f), Ball(.09f, 14).Move(0, .33f, .47f).Paint(Cheek),
            Tube(.05f, .03f, 10, .6f, P(0, .23f, .47f), P(.14f, .25f, .46f), P(.26f, .2f, .4f)).Mirror().Felt(Walnut),
            Lathe(30, .03f, (0, .7f), (.46f, .7f), (.42f, .84f), (.34f, 1.14f), (0, 1.24f)).Felt(cloth), Band(.42f, .485f, .68f, .77f).Paint(Ink),
            Star(.11f, .03f).Move(0, .95f, .42f).Metal(Brass), Lid(.5f, .04f, 30).Move(0, .72f, .08f).Paint(Ink));
        // The neck is at 2.68, a little inside the coat, which ends at 2.72, so no gap opens when
        // the head moves.
        var toy = new Toy().Part("body", "", P(0, 0, 0), body).Part("head", "body", P(0, 2.68f, .02f), head);
        // The factor i * 2 - 1 gives -1 and then 1, so the smaller number is at the left.
        for (int i = 0; i < 2; i++) toy.Part($"{i + 1}", "body", P((i * 2 - 1) * .78f, 2.64f, .08f));
        // These are .16 above the ends of the sticks and hang on the body, not on an arm.
        for (int i = 0; i < 2; i++) toy.Part($"{i + 3}", "body", P((i * 2 - 1) * 1.8f, 3.72f, .26f));
        return toy;
    }

    /// <summary>
    /// A walrus bathes with five ducks, "1" to "5", and turns a pinwheel for three, "6" to "8". "9" is on his cap, "10" in his other flipper.
    /// He is placed by his water.
    /// </summary>
    static Toy Walrus()
    {
        const string skin = "#8a6368", pale = "#d8b9ae";
        // How far the flippers reach, which also places the pole, the wheel and the tray; and how
        // far from its hub the wheel carries its places.
        const float reach = 1.28f, radius = .56f;
        // The water is at y 0. The painted wave closes its outline from right to left above a
        // straight lower edge. Its 49 points step .79 in the sine, so a wave takes about eight of
        // them and some six fit in the width.
        var trough = Box(3.5f, .95f, 1.5f, .2f).Move(0, -.44f, 0).Wood(Plank).Add(Box(3.54f, .1f, 1.54f, .04f).Move(0, -.06f, 0).Paint(Shade),
            Box(3.54f, .1f, 1.54f, .04f).Move(0, -.72f, 0).Paint(Shade), Box(3.3f, .05f, 1.3f, .01f).Move(0, .02f, 0).Gloss("#67b6d2", .1f),
            Limb(P(1.4f, -.85f, .4f), P(1.4f, -4, .4f), .08f, .1f, 10).Mirror().Wood(Oak),
            Cut([new(-1.64f, 0), new(1.64f, 0), .. Enumerable.Range(0, 49).Select(k => new Vector2(1.64f - k * 3.28f / 48, .4f + .035f * MathF.Sin(k * .79f)))], .05f, .012f)
                .Move(0, 0, .43f).Paint("#4a93b8"));
        // The left flipper holds the pole of the pinwheel, which ends at 1.92 just below the hub
        // at 1.96. The right one is lower and carries a plate at 1.06, the height of "10".
        var body = Egg(.8f, 1, .42f, 32).Move(0, .5f, -.14f).Paint(skin).Add(Egg(.52f, .6f, .1f, 24).Move(0, .42f, .2f).Paint("#a5747a"),
            Tube(.2f, .13f, 16, .8f, P(-.56f, .86f, 0), P(-.96f, .84f, .1f), P(-reach, 1.12f, .2f)).Paint(skin),
            Tube(.2f, .13f, 16, .8f, P(.56f, .86f, 0), P(.96f, .72f, .1f), P(reach, .9f, .2f)).Paint(skin),
            Limb(P(-reach, .95f, .26f), P(-reach, 1.92f, .26f), .035f, .035f, 8).Wood(Plank), Lid(.3f, .05f, 24).Move(reach, 1.06f, .24f).Paint(Pale));
        // The head is built up from its neck. The cap ends at .88, which is the height of "9".
        var head = Ball(.5f, 30).Move(0, .3f, 0).Paint(skin).Add(Ball(.22f, 20).Move(.17f, .12f, .4f).Mirror().Paint(pale), Egg(.11f, .07f, .06f, 14).Move(0, .27f, .54f).Paint(Ink),
            Limb(P(.13f, -.02f, .48f), P(.17f, -.42f, .5f), .055f, .025f, 10).Mirror().Gloss(Cream, .3f),
            Egg(.09f, .11f, .05f, 16).Move(.2f, .42f, .41f).Mirror().Paint(Snow), Ball(.05f, 12).Move(.19f, .42f, .455f).Mirror().Paint(Ink),
            Lathe(30, .03f, (0, .5f), (.46f, .5f), (.42f, .68f), (.24f, .84f), (0, .88f)).Felt(Shade), Band(.42f, .485f, .48f, .56f).Felt(Cream));
        // Three whiskers spread from .05 apart at the root to .1 at the tip, and Mirror gives the
        // other cheek its own.
        for (int i = -1; i <= 1; i++)
            head.Add(Limb(P(.26f, .1f + i * .05f, .56f), P(.5f, .1f + i * .1f, .52f), .01f, .008f, 6).Mirror().Paint(Ink));
        var wheel = Disc(.09f, .1f, .02f, 18).Metal(Brass);
        // Six blades at steps of 60 degrees reach .1 beyond the places on the wheel. Those come at
        // steps of 120, so they sit on blades of one colour.
        for (int i = 0; i < 6; i++)
            wheel.Add(Cut([new(0, .04f), new(.2f, .28f), new(.1f, radius + .1f), new(-.05f, radius)], .03f, .008f, .03f).Turn(0, 0, -i * 60).Paint(i % 2 == 0 ? Pale : Cream));
        // The wheel is a part with its hub at the origin, .12 before the middle of the flipper, so
        // it turns free of the pole.
        var toy = new Toy().Part("bath", "", P(0, 0, 0), trough, body).Part("head", "bath", P(0, 1.28f, 0), head).Part("wheel", "bath", P(-reach, 1.96f, .32f), wheel);
        // The first three float in front at -.92, 0 and .92. For i = 3 and 4 the formula gives
        // -.55 and .55: these two sit behind the painted wave, their floor at .36 near its upper
        // edge, and fill the gaps between the others.
        for (int i = 0; i < 5; i++) toy.Part($"{i + 1}", "bath", i < 3 ? P((i - 1) * .92f, .04f, .58f) : P(i * 1.1f - 3.85f, .36f, .36f));
        // As children of the wheel these go round with it, starting at the top, clockwise.
        for (int i = 0; i < 3; i++)
            toy.Part($"{i + 6}", "wheel", P(radius * MathF.Sin(i * 120 * Angles.Degree), radius * MathF.Cos(i * 120 * Angles.Degree), .06f));
        // "9" follows the head, "10" stays with the bath.
        return toy.Part("9", "head", P(0, .88f, .04f)).Part("10", "bath", P(reach, 1.06f, .26f));
    }

    /// <summary>A stepped pyramid with lamps along its edges, and room on each step, "1" to "4". It is placed by the lowest one.</summary>
    static Toy Pyramid()
    {
        // How much higher, and how much further back, each step is than the one before.
        const float rise = .8f, ledge = .34f;
        // The room on each step, from below. The length of this list sets how many steps there are
        // and how deep the base is. The first width is used for the base alone.
        float[] widths = [3.3f, 2.5f, 1.75f, .8f];
        // The base is 2 * .34 * 4 = 2.72 deep, so it ends at 1.36 in front, right at the edge of
        // the lowest step.
        var toy = new Toy().Part("pyramid", "", P(0, 0, 0), Box(widths[0] + .5f, .12f, 2 * ledge * widths.Length, .03f).Move(0, -.06f, 0).Wood(Plank),
            Limb(P(1.5f, -.1f, .6f), P(1.5f, -4, .6f), .08f, .1f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < widths.Length; i++)
        {
            // For step i, front is the face of the block that rises behind it: 1.02, .68, .34 and
            // 0. The width of that block is the room on the next step and a margin: 2.5 + .28 =
            // 2.78 for the first.
            float front = (widths.Length - 1 - i) * ledge, next = i + 1 < widths.Length ? widths[i + 1] + .28f : 0;
            // The middle of the ledge, brought .02 forwards: the lowest place is at 1.02 + .17 +
            // .02 = 1.21.
            toy.Part($"{i + 1}", "pyramid", P(0, i * rise, front + ledge / 2 + .02f));
            // The last step has a place but nothing above it, and a block of width 0 must not be
            // built.
            if (next == 0) continue;
            // The block is front * 2 deep round z 0, so its face is at front. Its middle is half a
            // rise up, and its board ends exactly at the next step's floor.
            var step = Box(next, rise, front * 2, .02f).Move(0, (i + .5f) * rise, 0).Paint(i % 2 == 0 ? Shade : Dark)
                .Add(Box(next + .08f, .08f, front * 2 + .08f, .02f).Move(0, (i + 1) * rise - .04f, 0).Wood(Plank));
            // The cast cuts off the rest, so the row fits on the block: 2.78 / .3 gives 9 lamps,
            // 1.08 / .3 gives 3.
            int lamps = (int)(next / .3f);
            // Subtracting (lamps - 1) / 2 centres the row for odd and even counts: three lamps
            // come at -.3, 0 and .3. The f keeps the half of an even count.
            for (int k = 0; k < lamps; k++) step.Add(Ball(.05f, 10).Move((k - (lamps - 1) / 2f) * .3f, (i + 1) * rise - .13f, front + .03f).Glow(Lamp));
            toy.On("pyramid", step);
        }
        return toy;
    }

    /// <summary>
    /// A cuckoo clock. At twelve a shutter goes up in its gable, behind which "4" and "5" wait; "1" to "3" stand on steps beside it, from the
    /// left. It is placed by its lowest board.
    /// </summary>
    static Toy Cuckoo()
    {
        // Half the width of the house, where the gable starts and ends, the floor of the opening
        // in it, and the radius of the dial.
        const float half = 1.2f, eaves = 1.42f, ridge = 2.72f, sill = 1.34f, dial = .52f;
        // The opening is a shelf before the wall, with a back that glows at .16, two sides and a
        // roof. It is not cut into the house.
        var house = Cut([new(-half, 0), new(half, 0), new(half, eaves), new(0, ridge), new(-half, eaves)], .7f, .03f).Move(0, 0, -.2f).Wood("#b98a5a").Add(
            Box(2 * half + .3f, .1f, 1, .03f).Move(0, -.02f, 0).Wood(Plank), Disc(dial + .08f, .08f, .02f, 40).Move(0, .66f, .17f).Metal(Brass), Disc(dial, .05f, .01f, 40).Move(0, .66f, .22f).Paint(Cream),
            Box(1.34f, .07f, .72f, .02f).Move(0, sill - .035f, .5f).Wood(Plank), Box(1.34f, .07f, .72f, .02f).Move(0, sill + .73f, .5f).Paint(Dark),
            Box(.05f, .7f, .66f, .01f).Move(.64f, sill + .35f, .48f).Mirror().Wood(Plank), Box(1.2f, .68f, .03f, .01f).Move(0, sill + .34f, .16f).Glow("#c9a35c"));
        // A mark is moved out to .42, turned about the origin, and only then lifted to the middle
        // of the dial at .66. With the lift before the turn it would circle round the wrong point.
        // Every third mark is longer.
        for (int i = 0; i < 12; i++) house.Add(Box(.035f, i % 3 == 0 ? .13f : .07f, .02f, .005f).Move(0, dial - .1f, .25f).Turn(0, 0, i * 30).Move(0, .66f, 0).Paint(Ink));
        foreach (int side in new[] { -1, 1 })
        {
            // The 47 degrees come from the gable, which rises 1.3 over 1.2. Change the two
            // together. The roof boards then lie along its edges.
            house.Add(Box(1.98f, .1f, 1, .03f).Turn(0, 0, -side * 47).Move(side * .66f, 2.08f, -.1f).Paint(Dark), Limb(P(side * 1, -.1f, 0), P(side * 1, -4, 0), .07f, .09f, 10).Wood(Oak));
            // The lamps go down along the slope, .33 outwards and .35 down at a time.
            for (int i = 0; i < 4; i++) house.Add(Ball(.055f, 10).Move(side * (.22f + i * .33f), ridge - .2f - i * .35f, .42f).Glow(Lamp));
        }
        (float X, float Y)[] steps = [(-2.34f, .1f), (-1.62f, .62f), (1.62f, .62f)];
        // The house has to be there first, as the steps below name it as their parent.
        var toy = new Toy().Part("house", "", P(0, 0, 0), house);
        for (int i = 0; i < steps.Length; i++)
        {
            // The floor of the step is at y and its post goes down to -4, whatever the height.
            var (x, y) = steps[i];
            toy.On("house", Box(.7f, .08f, .6f, .02f).Move(x, y - .04f, .1f).Wood(Plank), Limb(P(x, y, .05f), P(x, -4, .05f), .05f, .07f, 8).Wood(Oak))
                .Part($"{i + 1}", "house", P(x, y, .12f));
        }
        // The slats are drawn downwards from y 0, so the origin is the upper edge.
        var shutter = new Solid();
        // The slats are .165 high at steps of .17, and the last one ends at -.68. Hung at sill +
        // .69, the shutter therefore closes just above the sill.
        for (int i = 0; i < 4; i++) shutter.Add(Box(1.24f, .165f, .05f, .015f).Move(0, -.085f - i * .17f, 0).Paint(i % 2 == 0 ? Shade : Pale));
        // "4" and "5" are children of the house, between the glowing back at .16 and the shutter
        // at .82, so they stay when it goes up. Both hands have their origin on the axis, with a
        // short end beyond it, and point to twelve until they are turned. The minute hand is .02
        // further to the front, so they pass each other.
        return toy.Part("shutter", "house", P(0, sill + .69f, .82f), shutter.Add(Star(.16f, .03f).Move(0, -.34f, .04f).Paint(Cream)))
            .Part("4", "house", P(-.29f, sill, .34f)).Part("5", "house", P(.29f, sill, .34f))
            .Part("hour", "house", P(0, .66f, .26f), Box(.06f, .3f, .02f, .005f).Move(0, .12f, 0).Paint(Ink))
            .Part("minute", "house", P(0, .66f, .28f), Box(.04f, .46f, .02f, .005f).Move(0, .18f, 0).Paint(Ink), Ball(.05f, 12).Metal(Brass));
    }

    /// <summary>
    /// A cat lies behind something and swings its tail, with "1" to "3" on it from the tip. It is placed by what hides the rest of it.
    /// </summary>
    static Toy Cat()
    {
        // The paler colours are for the paws, the stripes and the inside of the ears.
        const string coat = "#a9b7c4", pale = "#dfe5ea", stripe = "#7d8fa1", inside = "#e3b3ae";
        // A wide egg that reaches down to -.94, of which the lower part is meant to be hidden.
        var body = Egg(1.6f, .78f, .5f, 34).Move(0, -.16f, 0).Felt(coat);
        // The test i % 3 == 0 picks the first and the last stripe and leaves them lower, since the
        // back falls off towards its ends.
        for (int i = 0; i < 4; i++)
            body.Add(Tube(.05f, .05f, 8, .8f, P(-1 + i * .42f, .38f + .1f * (i % 3 == 0 ? 0 : 1), .36f), P(-1 + i * .42f, .52f + .08f * (i % 3 == 0 ? 0 : 1), .2f), P(-1 + i * .42f, .56f + .08f * (i % 3 == 0 ? 0 : 1), 0)).Felt(stripe));
        // The face looks to the left, along the body to the tail, and the nose is put a little
        // before it.
        var head = Egg(.62f, .54f, .5f, 32).Felt(coat).Add(Face(.42f, -.5f).Move(0, .06f, .47f), Egg(.06f, .045f, .04f, 12).Move(0, -.12f, .5f).Paint(inside));
        foreach (int side in new[] { -1, 1 })
        {
            // The inner ear has the same tilt as the outer one and is moved .1 to the front, or it
            // would vanish in it.
            head.Add(Along(Lathe(16, .02f, (0, 0), (.22f, 0), (.03f, .42f), (0, .42f))).Turn(0, 90, -side * 20).Move(side * .38f, .36f, 0).Felt(coat),
                Along(Lathe(12, .02f, (0, 0), (.13f, 0), (.02f, .28f), (0, .28f))).Turn(0, 90, -side * 20).Move(side * .38f, .38f, .1f).Felt(inside));
            for (int i = -1; i <= 1; i++) head.Add(Limb(P(side * .34f, -.12f + i * .05f, .42f), P(side * .72f, -.1f + i * .11f, .4f), .009f, .006f, 6).Paint(Ink));
            // The paws are added to the body, below the head, so they lie still when the head
            // moves.
            body.Add(Egg(.2f, .15f, .24f, 18).Move(1.15f + side * .36f, .02f, .5f).Felt(pale));
        }
        // The middle line of the tail, from its root to its tip. The stripes and the places are
        // taken from these points too, so a new bend moves them along.
        Vector3[] way = [P(0, -.4f, 0), P(-.12f, .2f, 0), P(-.2f, .7f, 0), P(-.06f, 1.2f, 0), P(.14f, 1.66f, 0)];
        var tail = Tube(.15f, .12f, 16, .9f, way).Felt(coat);
        // The stripes get narrower from .15 to .134, as the tail does, and stay just outside it.
        for (int i = 1; i < 4; i++) tail.Add(Band(.08f, .158f - .008f * i, -.07f, .07f).Move(way[i] + P(0, .24f, 0)).Felt(stripe));
        // The tail's origin is near its root, at the left end of the body, so it swings there with
        // everything on it.
        var toy = new Toy().Part("cat", "", P(0, 0, 0), body).Part("head", "cat", P(1.15f, .62f, .28f), head).Part("tail", "cat", P(-1.42f, .1f, 0), tail);
        // Counted from the tip: "1" is at way[4], "2" at way[3], "3" at way[2]. With fewer than
        // five points the index must change. The .2 brings the places before the tail.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "tail", way[4 - i] + P(0, .1f, .2f));
        return toy;
    }

    /// <summary>A fir tree with floors between its branches, "1" to "3", and a place on its top, "4". It stands on the ground.</summary>
    static Toy Fir()
    {
        (float Radius, float Low)[] floors = [(1.02f, .72f), (.8f, 1.62f), (.58f, 2.46f)];
        // The trunk goes down to -1, below the ground, and up into the lowest cone.
        var tree = Lathe(20, .02f, (0, -1), (.17f, -1), (.13f, .8f), (0, .8f)).Wood(Walnut);
        // The places can be added to the toy in the loop while the tree is still growing; its
        // solid goes in once, after the loop.
        var toy = new Toy().Part("fir", "", P(0, 0, 0));
        for (int i = 0; i < floors.Length; i++)
        {
            var (radius, low) = floors[i];
            // The cone stands .26 inside the edge of its floor, which leaves a ledge. Its height
            // makes it pass the next floor: .72 + .98 = 1.7 against 1.62, and 1.62 + .92 = 2.54
            // against 2.46. The last one ends at 3.32, inside the plate on the top.
            float foot = radius - .26f, tall = .98f - i * .06f;
            // On each floor a cone goes up, and below it a flat skirt carries the board. The snow
            // is a ring just outside the edge.
            tree.Add(Lathe(36, .03f, (0, low), (foot, low), (foot * .34f, low + tall), (0, low + tall)).Felt("#4a8a74"),
                Lathe(36, .03f, (0, low - .3f), (radius * .72f, low - .3f), (radius - .04f, low - .06f), (0, low - .06f)).Felt("#3f7a68"),
                Lid(radius, .06f, 44).Move(0, low, 0).Wood(Plank), Band(radius - .02f, radius + .03f, low - .07f, low - .01f).Felt(Snow));
            // Seven lamps and heaps of snow from -78 to 78 degrees, so the back stays bare. The
            // expression k & 1 is 1 for negative odd numbers as well, where k % 2 would give -1,
            // so lamps on both sides alternate alike.
            for (int k = -3; k <= 3; k++)
                tree.Add(Ball(.045f, 10).Move(0, low + .34f - .05f * (k & 1), foot * .78f).Turn(k * 26).Glow(Lamp), Egg(.13f, .05f, .1f, 12).Move(0, low - .1f, radius).Turn(k * 26).Felt(Snow));
            // At the front, .16 inside the edge of the board, before the cone.
            toy.Part($"{i + 1}", "fir", P(0, low, radius - .16f));
        }
        // The number follows from the count of floors, so the top is "4" here. The plate and its
        // place share the height 3.36, which has to change with the floors.
        return toy.On("fir", tree, Lid(.24f, .05f, 24).Move(0, 3.36f, 0).Wood(Plank)).Part($"{floors.Length + 1}", "fir", P(0, 3.36f, .04f));
    }

    /// <summary>
    /// How many shelves there are. The keyhole takes the number after the last.
    /// </summary>
    const int Bends = 10;

    /// <summary>
    /// A snail with shelves on its shell, "1" to "10" from its neck along the spiral, and a keyhole in the middle, "11". It is placed by
    /// that.
    /// </summary>
    static Toy Snail()
    {
        const string skin = "#8fb0a4", pale = "#c4d8c6";
        // The radius of the shell, the plane of the spiral before it, the angle where the spiral
        // starts, and how many degrees it goes round.
        const float wide = 1.74f, front = .1f, first = 215, turn = 540;
        // From t = 0 to 1 the radius shrinks from 1.42 to .44, while the angle falls from 215 by
        // 540 degrees: one and a half rounds clockwise. It starts at (-1.16, -.81), near the neck.
        static Vector3 Spiral(float t) => P((1.42f - .98f * t) * MathF.Cos((first - turn * t) * Angles.Degree), (1.42f - .98f * t) * MathF.Sin((first - turn * t) * Angles.Degree), front);
        // The rail is drawn through 73 points of the same spiral, .03 lower, so the shelves seem
        // to stand on it.
        var shell = Disc(wide, .5f, .14f, 56).Move(0, 0, -.15f).Paint(Dark).Add(Ringlet(wide - .03f, .07f, 56, 8).Move(0, 0, .02f).Paint(Cream),
            Tube(.045f, .03f, 8, 1, [.. Enumerable.Range(0, 73).Select(i => Spiral(i / 72f) + P(0, -.03f, 0))]).Paint(Cream),
            Disc(.33f, .05f, .01f, 32).Move(0, .03f, front).Paint(Cream), Ringlet(.33f, .05f, 32, 8).Move(0, .03f, front + .02f).Metal(Brass));
        // The body is one tube from the thin tail at the right, under the shell, to the raised
        // neck at the left. The face is placed at its end.
        var body = Tube(.16f, .34f, 18, .8f, P(1.9f, -1.9f, -.15f), P(1.1f, -1.82f, -.15f), P(-.6f, -1.8f, -.12f), P(-1.6f, -1.74f, 0), P(-2.02f, -1.36f, .1f),
            P(-2.08f, -1, .14f)).Paint(skin).Add(Face(.34f).Move(-2.06f, -1.02f, .48f), Limb(P(1, -1.9f, -.1f), P(1, -4, -.1f), .07f, .09f, 10).Mirror().Wood(Oak),
            Box(3.7f, .1f, .9f, .03f).Move(-.1f, -2.12f, -.05f).Wood(Plank));
        var toy = new Toy().Part("snail", "", P(0, 0, 0), shell, body);
        // The horns are parts with their origin at the root, so each can sway there.
        foreach (int side in new[] { -1, 1 })
            toy.Part(side < 0 ? "horn1" : "horn2", "snail", P(-2.08f + side * .16f, -.72f, .12f), Limb(P(0, 0, 0), P(side * .08f, .42f, 0), .05f, .035f, 10).Paint(skin),
                Ball(.09f, 14).Move(side * .08f, .46f, 0).Paint(pale));
        // Shelves are 48 degrees apart. As turn is a float, the division keeps its fraction: the
        // tenth is at 432 / 540 = .8, where the radius is .64. The place is .02 before its shelf.
        for (int i = 0; i < Bends; i++)
            toy.On("snail", Lid(.17f, .035f, 20).Move(Spiral(i * 48 / turn) + P(0, 0, .1f)).Wood(Plank)).Part($"{i + 1}", "snail", Spiral(i * 48 / turn) + P(0, 0, .12f));
        // Set a little below the middle, so what is placed there stands in the round plate round
        // the origin.
        return toy.Part($"{Bends + 1}", "snail", P(0, -.17f, .16f));
    }

    /// <summary>
    /// A wooden rainbow between two clouds with faces. Twelve seats stand out of it, "1" to "12" from the left. It is placed by the middle
    /// of its circle.
    /// </summary>
    static Toy Rainbow()
    {
        // The radius is that of the middle of the bow, and the seats use it as well.
        const float radius = 1.72f, band = .13f;
        const int seats = 12;
        // From the outside to the inside.
        string[] paints = ["#e7b7a8", "#f0d9a6", "#b9d3a8", "#a5cdd0", "#b3b4d6"];
        var bow = new Solid();
        for (int i = 0; i < paints.Length; i++)
        {
            // With five stripes, 2.5 puts half of them on each side of radius: the bow goes from
            // 2.045 to 1.395. Another number of colours needs half of that number here.
            float outside = radius + (2.5f - i) * band;
            // The outer edge goes from right to left, the inner one below comes back from left to
            // right, so both make one closed outline.
            var rim = Enumerable.Range(0, 33).Select(k => new Vector2(outside * MathF.Cos(k * MathF.PI / 32), outside * MathF.Sin(k * MathF.PI / 32)));
            var inner = Enumerable.Range(0, 33).Select(k => new Vector2((outside - band) * MathF.Cos((32 - k) * MathF.PI / 32), (outside - band) * MathF.Sin((32 - k) * MathF.PI / 32)));
            // Stripes are in turn .16 and .18 deep, which gives the edges between them a small
            // step.
            bow.Add(Cut([.. rim, .. inner], .16f + .02f * (i % 2), .01f).Paint(paints[i]));
        }
        foreach (int side in new[] { -1, 1 })
        {
            // The sign of the look makes both clouds look to the middle. The balls are pressed
            // flat before the face is added, so the face keeps its own depth.
            var cloud = Ball(.34f, 22).Add(Ball(.27f, 20).Move(.32f, -.06f, 0).Mirror(), Ball(.25f, 18).Move(.1f, .22f, -.06f)).Size(1, 1, .7f).Felt(Snow)
                .Add(Face(.24f, -side * .6f).Move(0, .02f, .25f));
            // The clouds cover the ends of the bow, and the posts go down from behind them.
            bow.Add(cloud.Move(side * radius, -.12f, .16f), Limb(P(side * radius, -.3f, 0), P(side * radius, -4, 0), .07f, .09f, 10).Wood(Oak));
        }
        var toy = new Toy().Part("rainbow", "", P(0, 0, 0), bow);
        for (int i = 0; i < seats; i++)
        {
            // The seats go from 168 to 12 degrees in eleven steps of about 14.2, clear of the
            // clouds. The first is at (-1.68, .26). The division needs at least two seats.
            float a = (168 - i * 156f / (seats - 1)) * Angles.Degree;
            var at = P(radius * MathF.Cos(a), radius * MathF.Sin(a) - .1f, .2f);
            // The seat's board and its place use the same point, which is .1 below the middle line
            // and .2 before it.
            toy.On("rainbow", Lid(.15f, .035f, 20).Move(at).Wood(Plank)).Part($"{i + 1}", "rainbow", at);
        }
        return toy;
    }

    // ---------------------------------------------------------------- the stage sky

    /// <summary>The sun of a stage on two ropes, with a tray, "1". It is placed by the floor of that.</summary>
    static Toy Sunshine()
    {
        // The face looks to the right and sits just before the disc, whose front is at .07.
        var sun = Disc(.56f, .14f, .05f, 44).Paint("#f3d27a").Add(Ringlet(.56f, .045f, 44, 8).Metal(Brass), Face(.4f, .5f).Move(0, .1f, .08f));
        // The rays start at .58, outside the disc, and are long and short in turn. The number has
        // to stay even, or two long ones would meet at the top.
        for (int i = 0; i < 14; i++)
            sun.Add(Cut([new(-.11f, .58f), new(.11f, .58f), new(0, i % 2 == 0 ? .92f : .78f)], .07f, .015f, .02f).Turn(0, 0, i * 360f / 14).Paint(i % 2 == 0 ? "#f3d27a" : Cream));
        return Hung(sun);
    }

    /// <summary>The moon in a nightcap, the same way.</summary>
    static Toy Moonlight()
    {
        // The outer edge of the crescent, on a circle round the origin.
        Vector2 Outer(float a) => new(.72f * MathF.Cos(a), .72f * MathF.Sin(a));
        // The inner edge is on a smaller circle that is .36 further right. The crescent is thus
        // thickest at the left, from -.72 to -.26, where the face is.
        Vector2 Inner(float a) => new(.36f + .62f * MathF.Cos(a), .62f * MathF.Sin(a));
        // From 50 to 310 degrees by way of the left side.
        var outer = Enumerable.Range(0, 25).Select(i => Outer((50 + i * 260f / 24) * Angles.Degree));
        // Back from 264 to 96 degrees, so the two rows close one outline. The ends are not the
        // same points, which gives the horns blunt tips instead of a sharp edge.
        var inner = Enumerable.Range(0, 17).Select(i => Inner((264 - i * 168f / 16) * Angles.Degree));
        // Only half a face shows, so it is made from single pieces here and not with Face. The cap
        // is a tube that gets thinner and bends over to its tassel.
        var moon = Cut([.. outer, .. inner], .16f, .04f, .02f).Paint("#e4e9f2").Add(
            Egg(.1f, .13f, .05f, 18).Move(-.44f, .14f, .08f).Paint(Snow), Egg(.055f, .07f, .03f, 14).Move(-.41f, .13f, .115f).Paint(Ink),
            Egg(.08f, .055f, .03f, 12).Move(-.52f, -.1f, .08f).Paint(Cheek), Egg(.12f, .08f, .08f, 16).Move(-.22f, -.02f, 0).Paint("#e4e9f2"),
            Tube(.022f, .022f, 8, .5f, P(-.46f, -.24f, .085f), P(-.36f, -.32f, .09f), P(-.22f, -.31f, .085f)).Paint(Ink),
            Tube(.25f, .05f, 16, .4f, P(.06f, .56f, 0), P(-.02f, .84f, 0), P(-.3f, 1.02f, 0), P(-.56f, .84f, 0)).Felt(Dark), Ball(.1f, 14).Move(-.6f, .74f, 0).Felt(Cream));
        // Size works on face and cap too, so the whole moon is enlarged from .72 to .79.
        return Hung(moon.Size(1.1f));
    }

    /// <summary>
    /// Shared by sun and moon: the body must be drawn round its own middle, and with a radius below
    /// 1.42 it stays clear of the tray.
    /// </summary>
    static Toy Hung(Solid body)
    {
        // The height of the body over the tray. The lower ropes end there and the upper ones start
        // .3 higher, both hidden behind the body, which is a part of its own and can move while
        // tray and "1" stay.
        const float middle = 1.42f;
        return new Toy().Part("sky", "", P(0, 0, 0), Box(1.3f, .06f, .46f, .02f).Move(0, -.03f, 0).Wood(Plank),
                Box(1.32f, .1f, .04f, .015f).Move(0, -.04f, .24f).Paint(Cream), Limb(P(.6f, 0, -.18f), P(.42f, middle, -.1f), .018f, .018f, 6).Mirror().Metal(Brass),
                Limb(P(.3f, middle + .3f, -.12f), P(.3f, 6, -.12f), .018f, .018f, 6).Mirror().Metal(Brass))
            .Part("face", "sky", P(0, middle, -.1f), body).Part("1", "sky", P(0, 0, 0));
    }
}

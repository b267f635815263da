/*
 * Builds balance toys and lifts in code, as trees of named parts shaped from simple solids. Models
 * pairs a key with a delegate, and calling that delegate runs one builder, which usually adds a
 * root part and then hangs further parts on those already there. A part's position counts from its
 * parent, so whatever moves a plank, a head or a cabin carries its children along. Parents are
 * found by plain strings, often put together in a loop, so a name must be spelled alike wherever
 * it is used. Helpers such as Trestle, Board, Lattice and Cabin return solids around a zero point
 * on which the builders' offsets depend.
 */
namespace Models;

/// <summary>Levels 71 to 80: seesaws, and far behind them the cable car that is being built for the last one.</summary>
public sealed class CableCar : Chapter
{
    /// <summary>
    /// A read makes a new list but no toy: a builder runs only when its delegate is called. Those
    /// that take a number are wrapped in a lambda that fixes it, so Mast serves three entries and
    /// Seesaws two.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("seesaw", Kind.Hanging, () => Seesaws(1)),
        new("seesaw-row", Kind.Hanging, () => Seesaws(3)),
        new("seesaw-away", Kind.Hanging, SeesawAway),
        new("seesaw-mobile", Kind.Hanging, Mobile),
        new("elephant", Kind.Hanging, Elephant),
        new("catapult", Kind.Hanging, Catapult),
        new("whale", Kind.Hanging, Whale),
        new("chair-lift", Kind.Hanging, ChairLift) { Look = Look.Snow },
        new("lift-snowman", Kind.Thing, Snowman) { Look = Look.Snow },
        new("cable-car", Kind.Hanging, Line) { Look = Look.Snow },
        new("cable-mast-1", Kind.Hanging, () => Mast(1)),
        new("cable-mast-2", Kind.Hanging, () => Mast(2)),
        new("cable-mast-3", Kind.Hanging, () => Mast(3)),
    ];

    // ---------------------------------------------------------------- seesaws

    const float Apart = 1.62f, Arm = .56f;

    /// <summary>
    /// Planks in a row, each on a trestle of its own, with a level cup at either end: "1" and "2" on the first one, and so on. They are
    /// placed by the middle of their planks.
    /// </summary>
    static Toy Seesaws(int count)
    {
        var toy = new Toy().Part("stand", "", P(0, 0, 0));
        for (int i = 0; i < count; i++)
        {
            // Centres the row on zero: three planks get -1.62, 0 and 1.62, and a single one gets
            // 0.
            var at = P((i - (count - 1) / 2f) * Apart, 0, 0);
            string plank = $"plank{i + 1}";
            // The trestle is added to the stand and only the plank is a part of its own, so a
            // plank can tilt while its legs stay still.
            toy.On("stand", Trestle().Move(at)).Part(plank, "stand", at, Board(.74f));
            // Side 0 is the left end at -.56 and side 1 the right one at .56. The second plank (i
            // = 1) therefore carries "3" and "4".
            for (int side = 0; side < 2; side++) toy.Part($"{i * 2 + side + 1}", plank, P((side * 2 - 1) * Arm, .09f, 0), Cup());
        }
        return toy;
    }

    /// <summary>
    /// Three side by side that lead away from the player: "1" to "3" are on their near ends, "4" to "6" on the far ones. Seen from 42 units
    /// before it and at its own height, each of these is in line with one of those while it is level.
    /// </summary>
    static Toy SeesawAway()
    {
        // The distance is that of the eye from the middle, 8.4 in the toy's own units. The turn of
        // the boards and the places of the cups are both worked out from it, so it has to agree
        // with the view.
        const float arm = 1.2f, apart = .92f, distance = 42 / 5f;
        // Mirror comes after Move, so the one trestle at x = -1.5 gets a twin at 1.5, and the
        // brass axle spans the two.
        var toy = new Toy().Part("stand", "", P(0, 0, 0), Trestle().Move(-1.5f, -.03f, 0).Mirror(),
            Limb(P(-1.5f, -.12f, 0), P(1.5f, -.12f, 0), .06f, .06f, 12).Metal(Brass))
            .Part("plank1", "stand", P(0, 0, 0));
        // All three boards go onto the one part "plank1", so they tilt together. The outer two are
        // turned by about 6 degrees, the arc tangent of .92 / 8.4, to point at the eye instead of
        // running parallel.
        for (int i = -1; i <= 1; i++)
            toy.On("plank1", Box(.46f, .09f, 2 * arm + .4f, .03f).Move(0, -.035f, 0).Wood(Plank).Add(
                Box(.5f, .14f, .08f, .02f).Move(0, -.03f, arm + .2f).Paint(Shade),
                Disc(.15f, .2f, .02f, 22).Turn(90).Move(0, -.12f, 0).Paint(Shade),
                Box(.1f, .02f, 2 * arm, .005f).Move(0, .015f, 0).Paint(Cream)).Turn(-i * MathF.Atan(apart / distance)
                * 180 / MathF.PI).Move(i * apart, 0, 0));
        for (int i = 0; i < 6; i++)
        {
            float z = i < 3 ? arm : -arm, x = (i % 3 - 1) * apart;
            // Narrows the near row and widens the far one in step with their depth from the eye.
            // On the right, the near cup gets x = .79 at depth 7.2 and the far one 1.05 at depth
            // 9.6; both are .11 sideways for each unit of depth, so they line up.
            toy.Part($"{i + 1}", "plank1", P(x * (1 - z / distance), .09f, z), Cup());
        }
        return toy;
    }

    /// <summary>
    /// A seesaw with one on each end, and with one on each end of these. The smallest carry "1" to "8", from the left. It is placed by the
    /// middle of the great one.
    /// </summary>
    static Toy Mobile()
    {
        var toy = new Toy().Part("stand", "", P(0, 0, 0), Trestle().Size(1.7f, 1, 1.5f))
            .Part("beam", "stand", P(0, 0, 0), Board(1.7f).Size(1, 3.2f, 1.6f).Paint(Dark));
        // Goes from the top of the tree down: 0 and 1 stand on the beam, 2 to 5 on those two. In
        // this order "plank1" and "plank2" are there before a later post names them as its parent.
        for (int i = 0; i < 6; i++)
        {
            // Whole-number division finds the parent, so 2 and 3 go to "plank1", 4 and 5 to
            // "plank2", and the remainder picks the left or right end. For i = 4 that is .78 left
            // of a plank at 1.55, so x = .77.
            var (above, at, high, half) = i < 2 ? ("beam", P(i * 2 - 1, 0, 0) * 1.55f, .5f, .92f)
                : ($"plank{i / 2}", P(i % 2 * 2 - 1, 0, 0) * .78f, .34f, .48f);
            // The post goes with the plank below it, and the next plank has its zero at the post's
            // top, so each level can tilt about its own middle.
            toy.Part($"post{i + 1}", above, at, Limb(P(0, 0, 0), P(0, high, 0), .05f, .035f, 10).Paint(Dark), Ball(.07f, 14).Metal(Brass),
                Disc(.12f, .36f, .015f, 20).Move(0, high - .09f, 0).Paint(Shade));
            toy.Part($"plank{i + 1}", $"post{i + 1}", P(0, high, 0), i < 2 ? Board(half).Size(1, 2.6f, 1.3f).Paint(Shade)
                : Board(half).Size(1, 1.7f, 1.2f));
            // Only the four small planks, from i = 2 on, have cups. The - 3 makes the count start
            // at "1" for i = 2 and end at "8" for i = 5.
            for (int side = 0; i > 1 && side < 2; side++) toy.Part($"{i * 2 + side - 3}", $"plank{i + 1}",
                P((side * 2 - 1) * .36f, .09f, 0), Cup());
        }
        return toy;
    }

    /// <summary>
    /// A weight falls down its pole on the left end, and what lies on the right one, "1", flies up. It is placed by the middle of the
    /// plank.
    /// </summary>
    static Toy Catapult()
    {
        // The pole stands at z = -.24, behind the board, whose back edge is at -.13, so the
        // plank's end can swing past it.
        var pole = Limb(P(-Arm, -4, -.24f), P(-Arm, 1.75f, -.24f), .04f, .035f, 10).Paint(Pale)
            .Add(Ball(.07f, 12).Move(-Arm, 1.78f, -.24f).Metal(Brass));
        // The steel block at the back reaches from z = -.29 to -.15 and so encloses the pole at
        // -.24; move the one and the other has to follow.
        var weight = Lathe(28, .03f, (0, 0), (.2f, 0), (.24f, .06f), (.2f, .3f), (.1f, .36f), (0, .36f)).Paint(Dark).Add(
            Ringlet(.08f, .025f, 18, 8).Move(0, .42f, 0).Metal(Brass), Star(.09f, .02f).Move(0, .16f, .235f).Paint(Cream),
            Box(.12f, .1f, .14f, .02f).Move(0, .2f, -.22f).Metal(Steel));
        // The weight and "1" hang on the stand and not on the plank, so they can fall and fly
        // without following its tilt. "1" begins exactly where the cup is while the plank is
        // level, so these two positions must be changed together.
        return new Toy().Part("stand", "", P(0, 0, 0), Trestle(), pole).Part("plank1", "stand", P(0, 0, 0), Board(.74f))
            .Part("cup", "plank1", P(Arm, .09f, 0), Cup()).Part("weight", "stand", P(-Arm, 0, 0), weight)
            .Part("1", "stand", P(Arm, .09f, 0));
    }

    /// <summary>
    /// Zero is the middle of the plank it carries: the legs meet at -.1, just beneath it, and run
    /// down to -4. Only the leg is mirrored; the hub discs are added afterwards because they
    /// already sit in the middle.
    /// </summary>
    static Solid Trestle() => Limb(P(0, -.1f, 0), P(.34f, -4, 0), .05f, .09f, 8).Mirror().Paint(Dark).Add(
        Disc(.13f, .34f, .02f, 22).Move(0, -.1f, 0).Paint(Shade), Disc(.05f, .38f, .01f, 14).Move(0, -.1f, 0).Metal(Brass));

    /// <summary>
    /// Takes half the length, so Board(.74f) is 1.48 long. The underside sinks from -.03 at the
    /// ends to -.07 over the pivot, while the top stays flat at .02.
    /// </summary>
    static Solid Board(float half) =>
        Cut([new(-half, -.03f), new(0, -.07f), new(half, -.03f), new(half, .02f), new(-half, .02f)], .26f, .012f).Wood(Plank)
            .Add(Box(.2f, .02f, .27f, .005f).Move(half * .4f, .025f, 0).Mirror().Paint(Cream));

    /// <summary>
    /// The brass foot reaches .095 below zero. That is why the seesaws set cups .09 above the
    /// middle of a plank: the foot then ends inside the board, whose top is at .02.
    /// </summary>
    static Solid Cup() => Lid(.17f, .035f, 24).Paint(Pale).Add(Ball(.045f, 10).Move(0, -.05f, 0).Metal(Brass));

    // ---------------------------------------------------------------- the elephant

    /// <summary>
    /// It balances a plank on its head, with a tray for three on each end, "1" and "2". It is placed by the middle of the plank.
    /// </summary>
    static Toy Elephant()
    {
        const string skin = "#9fb4c4", pale = "#b9cad6", inside = "#d9b3b3";
        var tub = Lathe(32, .03f, (0, -4), (.62f, -4), (.62f, -2.36f), (.72f, -2.34f), (.72f, -2.2f), (0, -2.2f)).Paint(Shade);
        // Seven stars, 24 degrees apart from -72 to 72, cover only the front of the tub. They are
        // wrapped at .625, just outside its radius of .62.
        for (int i = -3; i <= 3; i++) tub.Add(Star(.1f, .02f).Move(0, -2.62f, 0).Wrap(.625f).Turn(i * 24).Paint(Cream));
        var leg = Lathe(20, .03f, (0, -2.2f), (.19f, -2.2f), (.16f, -1.5f), (0, -1.5f)).Paint(skin);
        // The nails are added before the leg is moved and mirrored, so both legs get them.
        // Squaring i sets the outer two back alike: z is .14, .17 and .14.
        for (int i = -1; i <= 1; i++) leg.Add(Ball(.045f, 10).Move(i * .09f, -2.16f, .17f - .03f * i * i).Paint(Cream));
        var toy = new Toy().Part("stand", "", P(0, 0, 0), tub, leg.Move(.27f, 0, .2f).Mirror(),
            Egg(.56f, .52f, .5f, 28).Move(0, -1.36f, -.05f).Paint(skin),
            Egg(.4f, .36f, .12f, 22).Move(0, -1.42f, .37f).Paint(pale));
        var head = Egg(.44f, .42f, .4f, 30).Move(0, .36f, 0).Paint(skin).Add(
            Lathe(24, .02f, (0, .72f), (.2f, .72f), (.14f, .92f), (0, .92f)).Paint(Plum), Band(.17f, .215f, .71f, .76f).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.085f, .105f, .05f, 16).Move(x * .17f, .45f, .35f).Paint(Cream),
                Ball(.05f, 12).Move(x * .155f, .46f, .385f).Paint(Ink),
                Ball(.07f, 12).Size(1, .7f, .5f).Move(x * .27f, .28f, .315f).Paint(inside),
                Tube(.045f, .015f, 10, 1, P(x * .17f, .18f, .3f), P(x * .2f, .06f, .44f), P(x * .2f, .06f, .58f)).Paint(Cream));
        // The hat's top is .92 above the head's zero, so a head at -1 brings it to -.08, just
        // under the plank's belly at -.07. A change to the head's height or the hat needs the
        // other to match.
        toy.Part("head", "stand", P(0, -1, .16f), head);
        toy.Part("trunk", "head", P(0, .32f, .36f), Tube(.12f, .06f, 16, .6f, P(0, 0, 0), P(0, -.12f, .12f), P(0, -.34f, .17f),
            P(0, -.56f, .14f), P(.06f, -.7f, .18f), P(.16f, -.74f, .24f)).Paint(skin));
        // Each ear has its zero at the edge of the head and its shape pushed outwards from there,
        // so turning the part flaps it from its root.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .36f, .45f, -.02f),
                Egg(.34f, .4f, .05f, 24).Move(x * .27f, -.05f, 0).Paint(skin),
                Egg(.25f, .31f, .03f, 20).Move(x * .27f, -.06f, .035f).Paint(inside));
        // The plank hangs on the stand and not on the head, so a nod alone does not tilt it.
        toy.Part("plank1", "stand", P(0, 0, .1f), Board(1.5f));
        // The trays are as wide as they are far from the middle, 1.02, so each runs from .51 to
        // 1.53 and ends just past the board's own end at 1.5.
        for (int i = 0; i < 2; i++)
            toy.Part($"{i + 1}", "plank1", P((i * 2 - 1) * 1.02f, .12f, 0), Box(1.02f, .04f, .4f, .015f).Move(0, -.02f, 0).Paint(Pale),
                Ball(.055f, 10).Move(0, -.07f, 0).Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- the whale

    /// <summary>
    /// It lies in wooden waves with a tray on its back and one on its tail, "1" and "2", each with a step behind, and spouts: "3" is
    /// above that.
    /// </summary>
    static Toy Whale()
    {
        const string skin = "#5b8fb0", belly = "#e6e2d2";
        // The belly colour comes after Move because its limit of -.68 is meant in the whale's
        // final place, .16 below the body's axis at -.52. It comes after Paint so that the skin
        // does not cover it.
        var body = Loft(6, (-.62f, .05f, .08f, .1f, 1), (-.5f, .04f, .36f, .4f, .9f), (0, 0, .5f, .56f, .9f), (.7f, .02f, .42f, .46f, .9f),
            (1.3f, .12f, .22f, .24f, 1), (1.75f, .3f, .1f, .1f, 1))
            .Turn(90).Move(-.62f, -.52f, 0).Paint(skin).Where(p => p.Y < -.68f, belly);
        body.Add(Egg(.085f, .1f, .04f, 16).Move(-.86f, -.36f, .47f).Paint(Cream), Ball(.05f, 12).Move(-.88f, -.36f, .495f).Paint(Ink),
            Ball(.06f, 12).Size(1, .7f, .4f).Move(-.7f, -.5f, .48f).Paint("#e9a99b"),
            Tube(.018f, .014f, 6, .6f, P(-1.13f, -.5f, .27f), P(-1, -.6f, .42f), P(-.82f, -.62f, .49f), P(-.66f, -.55f, .5f)).Paint(Ink),
            Egg(.3f, .05f, .16f, 16).Turn(-20, 0, -30).Move(-.15f, -.42f, .5f).Paint("#4c7c9b"));
        foreach (int z in new[] { -1, 1 })
            body.Add(Egg(.26f, .05f, .14f, 18).Turn(z * 50, 0, 25).Move(1.24f, -.08f, z * .17f).Paint(skin));
        // The trays have their tops at zero, and their x values must equal those of parts "1" and
        // "2" below. Being 1.02 wide, they end at .35 and begin at .41, which leaves a gap of .06.
        foreach (float x in new[] { -.16f, .92f })
            body.Add(Box(1.02f, .04f, .42f, .015f).Move(x, -.02f, 0).Wood(Plank),
                Box(.7f, .3f, .18f, .02f).Move(x, .15f, -.11f).Paint(Pale),
                Limb(P(x, -.04f, 0), P(x, -.5f, 0), .05f, .07f, 10).Metal(Brass));
        var spout = Lathe(14, .01f, (0, 0), (.05f, 0), (.035f, .5f), (.08f, .8f), (0, .8f)).Paint("#cfe9f3");
        for (int i = 0; i < 6; i++)
        {
            float a = i * MathF.Tau / 6;
            // Turns a distance from the middle and a height into a point on this jet's side, so
            // one profile serves all six, 60 degrees apart.
            Vector3 Out(float far, float high) => P(far * MathF.Sin(a), high, far * MathF.Cos(a));
            spout.Add(Tube(.035f, .02f, 8, 1, Out(.02f, .76f), Out(.15f, .9f), Out(.28f, .84f), Out(.35f, .62f)).Paint("#cfe9f3"));
        }
        // One sheet of waves stands before the whale and one behind. The back one is .1 higher,
        // and its other phase keeps the crests from lining up.
        var toy = new Toy().Part("sea", "", P(0, 0, 0), Sea(0, "#5fb4cf").Move(0, -.93f, .62f), Sea(2, "#24658c").Move(0, -.83f, -.6f));
        for (int i = -2; i <= 2; i++) toy.On("sea", Limb(P(i * .8f, -1.25f, -.4f), P(i * .8f, -4, -.4f), .05f, .06f, 8).Wood(Oak));
        // "3" hangs on the spout and not on the whale, so it rises and sinks with the water.
        return toy.Part("whale", "sea", P(.16f, -.25f, 0), body).Part("spout", "whale", P(-.74f, -.1f, 0), spout)
            .Part("1", "whale", P(-.16f, 0, 0)).Part("2", "whale", P(.92f, 0, 0)).Part("3", "spout", P(0, .95f, 0));
    }

    static Solid Sea(float phase, string colour)
    {
        const float half = 1.9f;
        // The crest runs from right to left because it follows the lower right corner in the
        // outline; the other way round the edge would cross itself. A wave takes about ten of the
        // 60 steps, which makes roughly six across the width.
        var crest = Enumerable.Range(0, 61).Select(k => new Vector2(half - k * 2 * half / 60, .05f * MathF.Sin(k * .63f + phase)));
        return Cut([new(-half, -.45f), new(half, -.45f), .. crest], .06f, .015f).Paint(colour);
    }

    // ---------------------------------------------------------------- the cable car

    const float MastTop = 3.6f, Upper = 3.3f, Lower = 1.9f;

    /// <summary>
    /// The mast in the middle of the line, as far as it has been built: scaffolding, then wheels and a rope, then a first cabin.
    /// </summary>
    static Toy Mast(int built)
    {
        // The first stage ends at 1.9, the height of the lower crossbar, so it gets no arms yet.
        float tall = built == 1 ? 1.9f : MastTop;
        var mast = Lattice(tall).Add(Box(1.2f, .3f, .8f, .04f).Move(0, -.05f, 0).Paint("#cfc6b4"),
            Box(1, 2, .6f, .02f).Move(0, -1.1f, 0).Paint("#cfc6b4"));
        if (built < 3) mast.Add(Scaffold(built == 1 ? 3 : 4));
        if (built == 1)
        {
            mast.Add(Lattice(1.3f).Turn(0, 0, 90).Move(2.3f, .34f, .2f), Box(.5f, .34f, .4f, .02f).Move(-1.25f, .17f, .2f).Wood(Oak));
        }
        else
        {
            mast.Add(Arms());
            // The hat stands on the scaffold's second floor: that plank's top is at 1.46 and the
            // brim is set at 1.47.
            if (built == 2) mast.Add(Hat().Move(.6f, 1.47f, .34f), Ringlet(.36f, .07f, 30, 8).Move(1.3f, .4f, .2f).Paint(Dark));
        }
        if (built == 3)
        {
            foreach (float y in new[] { Upper, Lower })
            {
                // The square lifts the rope away from the mast, from .02 above y at the middle to
                // .79 at x = 8 or -8. The .02 is the height of the wheels' tops, which have their
                // centres at -.07 and a radius of .09.
                var rope = Enumerable.Range(-8, 17).Select(i => P(i, y + .012f * i * i + .02f, 0));
                mast.Add(Tube(.018f, .018f, 6, 1, [.. rope]).Paint(Dark));
            }
            // The cabin's hanger wheel is 1.24 above its floor, so lowering it by 1.22 brings that
            // wheel to .02 above Lower, the height of the rope at the mast.
            mast.Add(Cabin().Move(-1.35f, Lower - 1.22f, 0));
        }
        return mast;
    }

    /// <summary>
    /// Four legs lean inwards from .3 at the foot to .12 at the top, whatever the height, with a
    /// zigzag of braces on the front and back.
    /// </summary>
    static Solid Lattice(float tall)
    {
        var s = new Solid();
        foreach (float z in new[] { .16f, -.16f })
        {
            s.Add(Limb(P(.3f, 0, z * 1.6f), P(.12f, tall, z), .04f, .035f, 8).Mirror());
            // The bound keeps the upper end of the last brace below the top: for 1.9 it gives four
            // braces, the last ending at 1.68.
            for (int i = 0; i < tall / .42f - 1; i++)
            {
                // a and b are the half widths of the tower at the two ends of the brace. As the
                // side flips each time, a brace begins where the last one ended.
                float y = i * .42f, a = .3f - .18f * y / tall, b = .3f - .18f * (y + .42f) / tall;
                int way = i % 2 * 2 - 1;
                s.Add(Limb(P(a * way, y, z * 1.4f), P(-b * way, y + .42f, z * 1.4f), .018f, .018f, 6));
            }
        }
        return s.Paint(Shade);
    }

    /// <summary>Two crossbars with wheels for the ropes.</summary>
    static Solid Arms()
    {
        var s = new Solid();
        foreach (float y in new[] { Upper, Lower })
        {
            s.Add(Box(1.1f, .09f, .2f, .02f).Move(0, y - .17f, 0).Paint(Pale));
            // Four wheels sit evenly about the middle, at -.45, -.15, .15 and .45.
            for (int i = 0; i < 4; i++) s.Add(Disc(.09f, .06f, .012f, 18).Move((i - 1.5f) * .3f, y - .07f, .08f).Metal(Brass));
        }
        return s.Add(Limb(P(0, MastTop - .1f, 0), P(0, MastTop + .3f, 0), .02f, .02f, 6).Paint(Cream),
            Ball(.06f, 12).Move(0, MastTop + .32f, 0).Metal(Brass));
    }

    static Solid Scaffold(int floors)
    {
        // The poles end .3 above the top floor, so three floors reach 2.46 and stand higher than
        // the mast of the first stage.
        var s = Limb(P(.72f, -1, .3f), P(.72f, floors * .72f + .3f, .3f), .022f, .022f, 6).Mirror().Wood(Oak);
        for (int i = 1; i <= floors; i++)
            s.Add(Box(1.6f, .04f, .26f, .01f).Move(0, i * .72f, .34f).Wood(Plank),
                Limb(P(-.72f, (i - 1) * .72f, .3f), P(.72f, i * .72f, .3f), .014f, .014f, 6).Wood(Oak));
        return s;
    }

    /// <summary>Whoever wears it is never there.</summary>
    static Solid Hat() => Lathe(24, .01f, (0, 0), (.17f, 0), (.17f, .02f), (.1f, .03f), (.115f, .24f), (0, .24f)).Felt(Ink)
        .Add(Band(.09f, .106f, .035f, .075f).Felt(Plum));

    /// <summary>One cabin with open windows, placed by its floor. It is as wide as two who look out.</summary>
    static Solid Cabin()
    {
        // The front panel stops at the sill, which leaves the window open from .2 up to the roof
        // at .92. The hanger ends .32 above that, at 1.24, and Rope and Mast both rely on this
        // sum.
        const float half = .58f, sill = .2f, high = .92f;
        Vector2[] front = [new(-half, -.04f), new(-half + .14f, -.2f), new(half - .14f, -.2f), new(half, -.04f),
            new(half, sill), new(-half, sill)];
        Vector2[] roof = [new(-half - .08f, 0), new(half + .08f, 0), new(half - .08f, .12f), new(-half + .08f, .12f)];
        return Cut(front, .06f, .015f, .03f).Move(0, 0, .24f).Paint(Shade).Add(
                Box(2 * half + .05f, .05f, .08f, .015f).Move(0, sill, .24f).Paint(Cream),
                Box(2 * half - .24f, .05f, .5f, .01f).Move(0, -.17f, 0).Wood(Oak),
                Box(2 * half, high, .03f, .01f).Move(0, high / 2, -.26f).Paint("#dfe9e2"),
                Box(.05f, high, .05f, .012f).Move(half - .025f, high / 2, .24f).Mirror().Paint(Pale),
                Box(.04f, sill + .24f, .5f, .01f).Move(half - .02f, sill / 2 - .12f, 0).Mirror().Paint(Shade),
            Cut(roof, .64f, .03f, .03f).Move(0, high, 0).Paint(Dark),
            Limb(P(0, high + .1f, 0), P(0, high + .32f, 0), .025f, .025f, 8).Paint(Dark),
            Disc(.07f, .06f, .01f, 16).Move(0, high + .32f, .05f).Metal(Brass));
    }

    /// <summary>
    /// Three open chairs on a rope, "1" to "3", each for three. They are placed by their floor, and pass behind a thin mast.
    /// </summary>
    static Toy ChairLift()
    {
        const float rope = 1.42f;
        var line = Limb(P(-5, rope, 0), P(5, rope, 0), .02f, .02f, 6).Paint(Dark).Add(
            Limb(P(0, rope + .3f, .42f), P(0, -4, .42f), .05f, .07f, 10).Paint(Shade),
            Box(.12f, .08f, .6f, .02f).Move(0, rope + .12f, .2f).Paint(Pale),
            Disc(.1f, .05f, .01f, 18).Move(0, rope + .02f, .1f).Metal(Brass),
            Ball(.08f, 14).Move(0, rope + .34f, .42f).Glow(Lamp));
        // "chairs" has no shape of its own; it is there so that the whole row can be moved along
        // the rope at once.
        var toy = new Toy().Part("line", "", P(0, 0, 0), line).Part("chairs", "line", P(0, 0, 0));
        var chair = Box(1.06f, .05f, .42f, .015f).Move(0, -.025f, 0).Wood(Plank).Add(
            Box(1.08f, .1f, .04f, .015f).Move(0, -.03f, .21f).Paint(Shade),
            Tube(.018f, .018f, 8, .5f, P(-.52f, -.02f, -.15f), P(-.5f, .9f, -.12f), P(-.3f, 1.16f, 0), P(0, 1.22f, 0), P(.3f, 1.16f, 0),
            P(.5f, .9f, -.12f), P(.52f, -.02f, -.15f)).Paint(Dark),
            Limb(P(0, 1.2f, 0), P(0, rope, 0), .02f, .02f, 6).Paint(Dark), Disc(.07f, .06f, .01f, 16).Move(0, rope, .04f).Metal(Brass));
        // A chair's zero is on the rope and its shape is let down by the same amount, so it swings
        // from its hanger. The numbered part goes down equally far and lands on the floor, at
        // height 0 while the chair hangs straight.
        for (int i = 0; i < 3; i++)
            toy.Part($"chair{i + 1}", "chairs", P((i - 1) * 1.5f, rope, 0), chair.Copy().Move(0, -rope, 0))
                .Part($"{i + 1}", $"chair{i + 1}", P(0, -rope, 0));
        return toy;
    }

    /// <summary>He minds the lift, and lets everybody pass who has a ticket or none.</summary>
    static Toy Snowman()
    {
        // The left arm is a fixed twig on the body; the right one is a part of its own, added at
        // the end. The buttons follow the curve of the chest, the middle one .02 further out.
        var body = Ball(.44f, 26).Size(1, .9f, 1).Move(0, .36f, 0).Add(Ball(.31f, 24).Move(0, .92f, 0)).Felt(Snow).Add(
            Ball(.035f, 10).Repeat(3, (button, i) => button.Move(0, .78f + i * .13f, .28f + .02f * (i % 2))).Paint(Dark),
            Ringlet(.2f, .065f, 24, 8).Turn(0, 90).Move(0, 1.17f, 0).Felt(Shade),
            Box(.11f, .34f, .05f, .02f).Turn(0, 0, 8).Move(.13f, 1, .28f).Felt(Shade),
            Tube(.025f, .018f, 7, .5f, P(-.27f, .98f, .04f), P(-.52f, .86f, .12f), P(-.6f, .7f, .2f)).Wood(Walnut));
        var head = Ball(.23f, 24).Move(0, .17f, 0).Felt(Snow).Add(
            Ball(.03f, 10).Move(.08f, .22f, .2f).Mirror().Paint(Ink),
            Limb(P(0, .16f, .2f), P(.02f, .13f, .42f), .035f, .012f, 10).Paint("#e08a3c"),
            Tube(.012f, .012f, 5, .5f, P(-.09f, .09f, .2f), P(0, .05f, .22f), P(.09f, .09f, .2f)).Paint(Ink),
            Lathe(24, .015f, (0, .32f), (.2f, .32f), (.22f, .44f), (0, .46f)).Paint(Dark), Band(.18f, .213f, .32f, .36f).Metal(Brass),
            Lid(.2f, .02f, 20).Move(0, .33f, .09f).Paint(Dark));
        var arm = Tube(.025f, .018f, 7, .5f, P(0, 0, 0), P(.26f, .12f, .06f), P(.42f, .36f, .08f)).Wood(Walnut).Add(
            Limb(P(.42f, .3f, .08f), P(.42f, .62f, .08f), .012f, .012f, 6).Paint(Cream),
            Disc(.12f, .03f, .01f, 22).Move(.42f, .66f, .08f).Paint(Pale),
            Star(.06f, .02f).Move(.42f, .66f, .105f).Paint(Cream));
        // The head and the right arm have their zero at the neck and at the shoulder, so turning
        // either part keeps it joined to the body.
        return new Toy().Part("body", "", P(0, 0, 0), body).Part("head", "body", P(0, 1.18f, 0), head)
            .Part("arm", "body", P(.26f, 1, .04f), arm);
    }

    /// <summary>
    /// Rope is the height of the lower rope over its cabin floors and must equal the height of the
    /// hanger wheel in Cabin. Above is the step to the upper rope; it has to leave room for a whole
    /// cabin.
    /// </summary>
    const float Above = 1.62f, Rope = 1.24f;

    /// <summary>
    /// The peak: two ropes at two heights, each with two cabins that meet the others at the mast. They carry "1" to "4" above and "5" to
    /// "8" below, and are placed by the floor of the lower ones. Two flags on the mast go up when the cabins pass.
    /// </summary>
    static Toy Line()
    {
        // The mast stands at z = -.62, behind the cabins' back walls at about -.27, so they can
        // pass before it. Brackets reach forward from it to the ropes at z = 0.
        var mast = Lattice(7.4f).Move(0, -4, -.62f);
        foreach (float y in new[] { Rope, Rope + Above })
            mast.Add(Limb(P(-5, y, 0), P(5, y, 0), .018f, .018f, 6).Paint(Dark),
                Box(.9f, .09f, .1f, .02f).Move(0, y - .02f, -.5f).Paint(Pale),
                Box(.08f, .06f, .55f, .01f).Move(.34f, y, -.26f).Mirror().Paint(Pale),
                Disc(.08f, .06f, .01f, 16).Move(.34f, y - .03f, .03f).Mirror().Metal(Brass));
        var toy = new Toy().Part("line", "", P(0, 0, 0), mast);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "flag1" : "flag2", "line", P(x * .1f, Rope + Above + .3f, -.62f),
                Limb(P(0, 0, 0), P(0, .62f, 0), .018f, .018f, 6).Paint(Cream),
                Cut([new(0, 0), new(x * .34f, .1f), new(0, .22f)], .015f, .004f).Move(0, .38f, 0).Felt(x < 0 ? Plum : Sun));
        for (int i = 0; i < 4; i++)
        {
            // Cabins 0 and 1 belong to the upper train, 2 and 3 to the lower. The trains are
            // separate parts, so each pair can travel on its own.
            string train = i < 2 ? "upper" : "lower", cabin = $"cabin{i + 1}";
            float rope = i < 2 ? Rope + Above : Rope;
            // A train is added once, with the first of its two cabins, because both need it as
            // their parent.
            if (i % 2 == 0) toy.Part(train, "line", P(0, rope, 0));
            // The zero lies on the rope and the cabin hangs Rope below it, which brings its wheel
            // level with the rope and the lower floors to height 0. At .72 either side, the roofs,
            // 1.32 wide, stay .12 apart.
            toy.Part(cabin, train, P((i % 2 * 2 - 1) * .72f, 0, 0), Cabin().Move(0, -Rope, 0));
            // Each cabin takes two numbers, so i = 2 carries "5" and "6". The seats are lowered by
            // Rope as well, to stand on the floor and swing with the cabin.
            for (int seat = 0; seat < 2; seat++) toy.Part($"{i * 2 + seat + 1}", cabin, P((seat * 2 - 1) * .27f, -Rope, 0));
        }
        return toy;
    }
}

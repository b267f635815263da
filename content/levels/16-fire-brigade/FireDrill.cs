/*
 * Describes fifteen models for one chapter as code: Models pairs names with lambdas, and private
 * builders put the shapes together when a lambda is called. Builders that return a Solid make one
 * rigid shape, while those that name parts in a Toy hang every part on a parent, which is added
 * before its children. A part's shape is laid out around the part's own pivot, so moving a part
 * takes its children along. Parts named by a number mark where other things are to stand. Shape
 * calls alter the solid they are called on, so the order of paint, turn, move and add matters, and
 * Copy comes before reuse.
 */
using static Models.FireBrigade;

namespace Models;

/// <summary>Levels 156 to 160: the brigade practises, and believes what it sees.</summary>
public sealed class FireDrill : Chapter
{
    /// <summary>
    /// The list is made anew at each read, but that costs little, because geometry is built only
    /// when an entry's lambda runs. Builders are handed to Detail.Far as methods rather than called
    /// first, so that they run under the detail it is given.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("knot-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Hose(false).Not(1.1f), 1.15f),
            (Hose(true).Put(Placards.Tick(), .36f, -.3f, .6f), 1.1f))) { Finest = .56f },
        new("behind-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Backed(Bricks()).Put(Placards.Tick(), .34f, -.26f, .62f), 1.1f),
            (Backed(Placards.Drum().Size(1.25f, 1.2f, 1)).Put(Placards.Cross(), .34f, -.26f, .62f), 1.1f))) { Finest = .56f },
        new("pump-hippo", Kind.Hanging, () => Detail.Far(.62f, PumpHippo)),
        new("gold-tooth", Kind.Hanging, () => Tooth(.26f).Turn(0, 0, 180).Metal("#f0a21e", .2f)),
        new("practice-wall", Kind.Hanging, () => Detail.Far(.56f, PracticeWall)),
        new("little-engine", Kind.Hanging, () => Detail.Far(.4f, LittleEngine)),
        new("weathervane", Kind.Hanging, () => Detail.Far(.6f, Weathervane)),
        new("fire-locker", Kind.Hanging, () => Detail.Far(.6f, Locker)),
        new("tidy-shelves", Kind.Hanging, () => Detail.Far(.66f, TidyShelves)),
        new("shelf-lamp", Kind.Hanging, () => Detail.Far(.6f, ShelfLamp)),
        new("hose-snake", Kind.Hanging, () => Detail.Far(.5f, HoseSnake)),
        new("mirage-tower", Kind.Hanging, () => Detail.Far(.35f, MirageTower)),
        new("mirage-palace", Kind.Hanging, () => Detail.Far(.36f, MiragePalace)),
        new("tall-grass", Kind.Hanging, () => Detail.Far(.3f, TallGrass)),
        new("idle-engine", Kind.Hanging, () => Detail.Far(.45f, IdleEngine)),
    ];

    const string Hide = "#9d93b2", Belly = "#c9b6c4", Gum = "#d98f93", Ivory = "#f3ead2";

    /// <summary>On a board: the hose dances, or has tied itself in a knot.</summary>
    static Solid Hose(bool isTied) => isTied
        ? Placards.Line(.07f, "#8a4a12", (-.5f, -.36f), (-.1f, -.22f), (.2f, 0), (.26f, .2f), (.14f, .38f), (-.14f, .38f), (-.26f, .2f),
            (-.2f, 0), (.1f, -.22f), (.5f, -.36f)).Put(Placards.Plate(), 0, .14f, .5f)
        : Placards.Line(.07f, "#8a4a12", (-.5f, -.36f), (-.4f, -.1f), (-.2f, -.04f), (-.06f, -.22f), (.1f, -.26f), (.2f, -.06f),
            (.1f, .08f)).Put(Placards.Plate(), .02f, .24f, .5f);

    /// <summary>On a board: a vase, and what a shot meets when it misses.</summary>
    static Solid Backed(Solid behind) => behind.Move(.1f, .02f, 0).Put(Placards.Vase(), -.16f, -.06f, .8f);

    /// <summary>
    /// Courses alternate between two bricks of .34 and a brick of .34 between two ends of .15. Both
    /// kinds finish at the same edge: .185 + .17 and .28 + .075 are both .355. A change to one
    /// brick width must be balanced in the other kind of course.
    /// </summary>
    static Solid Bricks()
    {
        var s = Box(.76f, .84f, .04f, .01f).Paint("#e8d3bf");
        // The count 2 + y % 2 gives the odd courses their third brick, and x == 1 picks the long
        // one in their middle. Five courses at steps of .163 run from -.326 to .326, so they are
        // centred on the mortar.
        for (int y = 0; y < 5; y++)
            for (int x = 0; x < 2 + y % 2; x++) s.Add(Box(y % 2 == 0 || x == 1 ? .34f : .15f, .13f, .07f, .01f)
                .Move(y % 2 == 0 ? x * .37f - .185f : (x - 1) * .28f, y * .163f - .326f, 0).Paint("#b8533c"));
        return s;
    }

    // ---------------------------------------------------------------- 156: the pump

    static Solid Tooth(float size) => Lathe(20, .03f * size, (0, 0), (.62f * size, 0), (.72f * size, .5f * size),
        (.6f * size, 1.15f * size), (.3f * size, 1.42f * size), (0, 1.46f * size)).Size(1, 1, .7f);

    /// <summary>
    /// A hippo who is a pump opens his mouth. Bunches swim on his tongue, "1" and "2", hang on his front teeth, "3" and "4", and fly before his back teeth, "5"; more
    /// teeth fit on "6". He is placed by his tongue.
    /// </summary>
    static Toy PumpHippo()
    {
        // The paint comes before Add, so it colours the skull alone and each added piece keeps its
        // own colour. All that goes into head belongs to the root part and stays still when the
        // jaw or a handle moves.
        var head = Egg(1.5f, .95f, 1, 40).Move(0, 2.32f, -1.1f).Gloss(Hide, .5f)
            .Add(Egg(1.8f, .56f, .86f, 44).Move(0, 1.72f, -.42f).Gloss(Hide, .5f),
            Egg(1.56f, .2f, .7f, 30).Move(0, 1.24f, -.45f).Paint(Gum),
            Egg(.3f, .2f, .26f, 22).Move(.62f, 2.2f, .1f).Mirror().Gloss(Hide, .5f),
            Egg(.12f, .09f, .06f, 16).Turn(0, -30).Move(.62f, 2.26f, .34f).Mirror().Paint("#5d5470"),
            Egg(.4f, .36f, .34f, 26).Move(.62f, 3, -.5f).Mirror().Gloss(Hide, .5f), Eyes(.62f, .21f).Move(0, 3.06f, -.2f),
            Egg(.2f, .1f, .06f, 16).Turn(0, -25).Move(1.18f, 2.42f, -.1f).Mirror().Paint(Cheek),
            Egg(.2f, .26f, .1f, 18).Turn(0, 0, -30).Move(1.22f, 3.02f, -1.1f).Mirror().Gloss(Hide, .5f),
            Egg(.11f, .16f, .05f, 14).Turn(0, 0, -30).Move(1.22f, 3.02f, -1.02f).Mirror().Paint(Gum), Helmet(.46f).Move(0, 3.16f, -.95f));
        // The dark of the mouth, and cheeks that stretch.
        head.Add(Box(2.9f, 1.9f, .1f, .04f).Move(0, .72f, -1.7f).Paint("#8c4a56"),
            Egg(.5f, .3f, .1f, 18).Move(0, .52f, -1.62f).Paint("#71384a"),
            Egg(.26f, .95f, .62f, 24).Move(1.56f, .86f, -1.05f).Mirror().Gloss(Hide, .5f));
        // He stands on wheels, and two handles drive him.
        head.Add(Box(3.5f, .7f, 1.6f, .1f).Move(0, -.78f, -.8f).Paint(Brick),
            Box(3.6f, .1f, 1.7f, .03f).Move(0, -.42f, -.8f).Metal(Brass, .25f),
            Disc(.44f, .16f, .04f, 34).Move(1.2f, -.78f, .1f).Mirror().Wood(Oak),
            Disc(.15f, .22f, .03f, 20).Move(1.2f, -.78f, .12f).Mirror().Metal(Brass),
            Limb(P(1.5f, -1, -.6f), P(1.5f, -5, -.6f), .12f, .12f, 10).Mirror().Wood(Oak),
            Limb(P(1.98f, -.5f, -.7f), P(1.98f, 1, -.7f), .07f, .06f, 10).Mirror().Metal(Brass));
        var toy = new Toy().Part("pump", "", P(0, 0, 0), head);
        // Each handle is a part of its own with its pivot at 1.98, 1, -.7, the top of the post
        // built into the body above. If the post is moved, this pivot has to follow, or the bar
        // floats beside it.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "handle1" : "handle2", "pump", P(x * 1.98f, 1, -.7f),
                Limb(P(0, 0, -.5f), P(0, 0, .5f), .05f, .05f, 10).Metal(Brass),
                Limb(P(-.16f, 0, .5f), P(.16f, 0, .5f), .055f, .055f, 10).Wood(Walnut), Ball(.1f, 14).Metal("#b98535"));
        // The lip gets its colour by height: the bowl's profile climbs above .07 only near its
        // rim, at .13 and .1, so the rest keeps the hide colour. The tongue is added afterwards
        // with its own paint, and its top at .04 lies below that limit too.
        var jaw = Lathe(44, .05f, (0, -.52f), (.9f, -.48f), (1.5f, -.2f), (1.68f, .04f), (1.6f, .13f), (1.46f, .1f),
            (1.36f, -.06f), (0, -.06f)).Size(1, 1, .84f).Gloss(Hide, .5f).Where(static p => p.Y > .07f, Belly)
            .Add(Egg(1.34f, .1f, 1.08f, 34).Move(0, -.06f, 0).Paint(Gum), Box(.03f, .02f, 1.7f, .008f).Move(0, .045f, 0).Paint("#b96f78"));
        // The bowl is pushed 1.32 forward from its pivot, which puts the pivot close to its back
        // edge. Turning the part therefore opens the mouth as on a hinge; without the push the jaw
        // would tip about its middle.
        toy.Part("jaw", "pump", P(0, -.06f, -1.6f), jaw.Move(0, 0, 1.32f));
        // "1" to "4" are children of the jaw and go down with it. The jaw's pivot at y -.06 and z
        // -1.6 cancels most of the offset of "1" and "2": .07 - .06 is .01 and 1.6 - 1.6 is 0, so
        // the tongue places lie almost at the toy's origin. The teeth are added with On in the
        // jaw's coordinates, since they need no movement of their own.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "1" : "2", "jaw", P(x * .62f, .07f, 1.6f))
                .On("jaw", Tooth(.2f).Move(x * 1.12f, .04f, 2.26f).Gloss(Ivory, .2f),
                Tooth(.13f).Move(x * .42f, .04f, 2.6f).Gloss(Ivory, .2f)).Part(x < 0 ? "3" : "4", "jaw", P(x * 1.62f, .6f, 2.2f));
        // "5" and "6" hang on the pump and not on the jaw, so they keep their height while the
        // mouth opens and shuts. The gull's pivot is at height 6, well above the head, and its
        // wings and tooth are laid out around that point.
        return toy.Part("5", "pump", P(0, .62f, -1.1f))
            .Part("6", "pump", P(0, 1.06f, -1.3f), Egg(1.4f, .12f, .16f, 22).Move(0, .04f, 0).Paint(Gum))
            .Part("gull", "pump", P(0, 6, 0), Detail.Far(.7f, Gull),
            Egg(.3f, .05f, .16f, 14).Turn(0, 0, 20).Move(.32f, .42f, 0).Mirror().Felt("#97a5b3"),
            Tooth(.14f).Move(0, .3f, .5f).Metal(Sun, .15f));
    }

    // ---------------------------------------------------------------- 157: the wall

    /// <summary>
    /// A brick wall with drums for cheeks, "7" and "8", and plates on its chimney, "9" to "11". Little engines drive past before it with something on their roofs, "1" to "5". It is
    /// placed by their road.
    /// </summary>
    static Toy PracticeWall()
    {
        // These four measures place the wall, its drums, its ledges and the numbered parts at the
        // end. back is the depth of the brick faces, top the height of the wall, half its half
        // width and cheek the height of the drums' centres.
        const float back = -1.7f, top = 2.3f, half = 2.15f, cheek = .62f;
        const string mortar = "#d8c4ac";
        string[] bricks = [Brick, "#c79a86", "#b27e6c"];
        // The mortar reaches from -1.3 up to top: its height is 2.3 + 1.3 = 3.6 and its middle
        // lies at (2.3 - 1.3) / 2 = .5.
        var wall = Box(2 * half, top + 1.3f, .4f, .02f).Move(0, (top - 1.3f) / 2, back - .22f).Paint(mortar);
        // The bricks reach the wall through the captured variable, which is why the result of the
        // call can be dropped. Only the bricks are built inside this call; the larger shapes
        // before and after it are not under its .5.
        Detail.Far(.5f, () =>
        {
            for (int row = 0; row < 13; row++)
                for (int i = 0; i < 9; i++)
                {
                    // Odd rows are shifted by .2 to break the joints. In an even row the centres
                    // run from -1.91 to 1.914, in an odd one from -1.71 to 2.114.
                    float x = -half + .24f + i * .478f + (row % 2 == 0 ? 0 : .2f), y = -1.16f + row * .272f;
                    // True means that the place is left without a brick, because a drum's disc of
                    // radius .47 goes there. The inner Abs folds both sides into one test: in row
                    // 6 the second brick has x -1.432 and y .472, which is .212 and .148 from the
                    // drum's centre, so it is left out.
                    bool isFree = MathF.Abs(MathF.Abs(x) - 1.22f) < .5f && MathF.Abs(y - cheek) < .45f;
                    // Min draws in the last brick of a shifted row from 2.114 to 1.94, so that it
                    // ends at 2.16, about level with the wall's edge at 2.15. For the colour, 7 %
                    // 3 is 1 and 5 % 3 is 2, so neither the next brick in the row nor the one with
                    // the same index above has the same shade: row 0 starts 0, 1, 2 and row 1
                    // starts 2, 0, 1.
                    if (!isFree && x < half) wall.Add(Box(.44f, .235f, .1f, .02f).Move(MathF.Min(x, half - .21f), y, back)
                        .Paint(bricks[(row * 5 + i * 7) % 3]));
                }
            return wall;
        });
        wall.Add(Box(2 * half + .2f, .14f, .62f, .04f).Move(0, top + .05f, back - .15f).Paint(Cream));
        foreach (int x in new[] { -1, 1 })
            wall.Add(Disc(.47f, .14f, .03f, 34).Move(x * 1.22f, cheek, back - .02f).Paint("#f4dfd2"),
                Ringlet(.47f, .07f, 34, 8).Move(x * 1.22f, cheek, back + .08f).Paint(Cream),
                Box(.62f, .07f, .5f, .02f).Move(x * 1.22f, cheek - .33f, back + .22f).Wood(Plank));
        // Only the whites of the eyes are fixed to the wall. Pupils, brows and mouth become parts
        // of their own further down, with pivots a little in front of it, so that the face can
        // move.
        wall.Add(Egg(.36f, .44f, .1f, 28).Move(.52f, 1.55f, back + .07f).Mirror().Paint(Snow), Lathe(22, .02f, (0, 0), (.13f, 0),
            (.1f, .2f), (.14f, .22f), (.14f, .3f), (0, .3f)).Turn(0, 80).Move(0, 1.14f, back).Metal(Brass, .2f),
            Moustache(1.5f, 1.05f).Move(0, .9f, back + .12f));
        // The chimney, with a ledge for each plate.
        wall.Add(Box(.62f, 1, .5f, .03f).Move(-1.15f, top + .5f, back - .3f).Paint("#b27e6c"),
            Box(1.9f, .08f, .6f, .02f).Move(-1.15f, top + .55f, back - .2f).Paint(Cream),
            Box(.8f, .1f, .62f, .03f).Move(-1.15f, top + 1.02f, back - .18f).Paint(Cream));
        // The slab is .12 thick and centred at -.06, so its surface is at y 0, the height at which
        // the cars are placed.
        var road = Box(6.6f, .12f, .9f, .03f).Move(0, -.06f, 0).Paint("#8b98a3")
            .Add(Box(6.64f, .18f, .05f, .02f).Move(0, -.1f, .46f).Paint(Cream),
            Limb(P(1.7f, -.1f, 0), P(1.7f, -5, 0), .09f, .1f, 8).Mirror().Wood(Oak));
        for (int i = -6; i <= 6; i++) road.Add(Box(.3f, .012f, .06f, .004f).Move(i * .5f, .004f, .34f).Paint(Cream));
        // He winces whenever somebody drives past one of the drums.
        var toy = new Toy().Part("road", "", P(0, 0, 0), road, wall)
            .Part("pupils", "road", P(0, 1.5f, back + .15f), Egg(.17f, .23f, .08f, 20).Move(.5f, 0, 0).Mirror().Paint(Ink),
            Ball(.055f, 10).Move(.55f, .11f, .07f).Paint(Snow), Ball(.055f, 10).Move(-.45f, .11f, .07f).Paint(Snow))
            .Part("brows", "road", P(0, 2.08f, back + .12f),
            Limb(P(-.24f, .06f, 0), P(.24f, -.07f, 0), .06f, .06f, 10).Move(.56f, 0, 0).Mirror().Felt(Walnut))
            .Part("mouth", "road", P(0, .58f, back + .07f), Egg(.2f, .09f, .04f, 18).Paint("#6d3a40"));
        // Each car is an empty part whose only child is the numbered place .61 above it, so moving
        // a car takes its load along. The factor i - 3 centres the five on the road, at -2.6,
        // -1.3, 0, 1.3 and 2.6.
        for (int i = 1; i <= 5; i++)
            toy.Part($"car{i}", "road", P((i - 3) * 1.3f, 0, 0))
                .Part($"{i}", $"car{i}", P(0, .61f, 0));
        // These heights repeat those of the ledges above and must change with them. The drum
        // shelves end at cheek - .33 + .035 and "7" and "8" stand .005 higher; the long ledge ends
        // at top + .55 + .04 = top + .59 and the chimney's cap at top + 1.02 + .05 = top + 1.07,
        // just where the plates stand.
        return toy.Part("7", "road", P(-1.22f, cheek - .29f, back + .26f)).Part("8", "road", P(1.22f, cheek - .29f, back + .26f))
            .Part("9", "road", P(-1.85f, top + .59f, back - .2f)).Part("10", "road", P(-1.15f, top + 1.07f, back - .2f))
            .Part("11", "road", P(-.45f, top + .59f, back - .2f));
    }

    /// <summary>The engine that drives past it, to the right.</summary>
    static Toy LittleEngine() => FireEngine().Add(Eyes(.22f, .185f).Move(0, 1.41f, .43f),
        Limb(P(.56f, 1, -.4f), P(.56f, 1, -1.6f), .035f, .035f, 6).Mirror().Wood(Plank)).Turn(68).Size(.34f);

    /// <summary>An arrow that turns in the wind. Who stands on it, "1", is the weathercock. It is placed by the arrow.</summary>
    static Toy Weathervane()
    {
        // Metal comes last here, after Add, so that shaft, tip, feathers and the little board all
        // get the same brass.
        var arrow = Limb(P(-.5f, 0, 0), P(.5f, 0, 0), .025f, .025f, 8)
            .Add(Cut([new(.45f, -.14f), new(.78f, 0), new(.45f, .14f)], .04f, .01f),
            Cut([new(-.48f, -.02f), new(-.7f, -.16f), new(-.78f, -.16f), new(-.66f, 0), new(-.78f, .16f),
            new(-.7f, .16f), new(-.48f, .02f)], .04f, .01f), Box(.5f, .04f, .3f, .01f).Move(0, .02f, 0)).Metal(Brass, .2f);
        // The pole ends just below the origin and is the root, so the arrow turns while the pole
        // stands still. "1" is a child of the arrow and turns with it; its height of .04 is the
        // top of the board, .02 + .02.
        return new Toy().Part("pole", "", P(0, 0, 0), Limb(P(0, -.05f, 0), P(0, -1.6f, 0), .03f, .045f, 10).Metal(Dark, .3f),
            Limb(P(-.3f, -.4f, 0), P(.3f, -.4f, 0), .02f, .02f, 6).Metal(Brass), Ball(.06f, 12).Move(.32f, -.4f, 0).Mirror().Metal(Brass),
            Ball(.07f, 12).Move(0, -.1f, 0).Metal(Brass))
            .Part("arrow", "pole", P(0, 0, 0), arrow).Part("1", "arrow", P(0, .04f, 0));
    }

    /// <summary>A locker with a coat of its own. Its door opens late, and somebody stands in it, "1". It is placed by its floor.</summary>
    static Toy Locker()
    {
        // The floor is .06 thick and centred at -.03, so its top is y 0, where "1" stands. The
        // tall box underneath begins at -.05 and goes down to -5.05.
        var s = Box(.96f, 1.2f, .05f, .01f).Move(0, .6f, -.62f).Paint("#41596b")
            .Add(Box(.06f, 1.24f, .74f, .02f).Move(.5f, .6f, -.3f).Mirror().Paint(Shade),
            Box(1.08f, .08f, .78f, .03f).Move(0, 1.24f, -.3f).Paint(Dark), Box(1.06f, .06f, .76f, .02f).Move(0, -.03f, -.3f).Paint(Dark),
            Box(.98f, 5, .7f, .03f).Move(0, -2.55f, -.3f).Paint(Shade),
            Helmet(.26f).Move(0, 1.3f, -.26f), Box(1, .06f, .72f, .02f).Move(0, -.4f, -.28f).Paint(Dark));
        // The door's pivot is at its left edge, and panel, face and knob are all shifted to the
        // right of it. The panel covers .005 to .955 from the pivot, so a turn about the upright
        // axis swings it open instead of spinning it on the spot.
        return new Toy().Part("locker", "", P(0, 0, 0), s).Part("1", "locker", P(0, 0, -.42f))
            .Part("door", "locker", P(-.48f, 0, .06f), Box(.95f, 1.18f, .06f, .02f).Move(.48f, .6f, 0).Paint(Pale),
            Eyes(.14f, .1f).Move(.48f, .84f, .05f), Smile(.12f, .05f, .018f).Move(.48f, .56f, .045f),
            Box(.5f, .025f, .02f, .004f).Move(.48f, 1.07f, .03f).Paint(Dark),
            Box(.5f, .025f, .02f, .004f).Move(.48f, 1.01f, .03f).Paint(Dark), Ball(.045f, 12).Move(.86f, .6f, .06f).Metal(Brass));
    }

    // ---------------------------------------------------------------- 158: the shelves

    /// <summary>
    /// Shelves in a pyramid, below somebody who parts his hair with a ruler. Four of their boards turn round, "turn1" to "turn4"; "1" to "4" stand on one of the sides of each, and the
    /// drums "5" and "6" go from one to the other. "7" and "8" are in the midst, "9" and "10" at the sides. They are placed by the lowest board.
    /// </summary>
    static Toy TidyShelves()
    {
        // wide is the width of a bay and high the distance from one shelf to the next. The frame,
        // the turning boards, the labels and the boxes are all reckoned from these two.
        const float wide = .9f, high = .84f;
        var s = new Solid();
        for (int row = 0; row < 3; row++)
        {
            // Rows have four, three and two bays, each row centred on x 0, so half is 1.8, 1.35
            // and .9. The top of a shelf is exactly row * high, because its board is .07 thick and
            // sits .035 lower.
            int count = 4 - row;
            float half = count * wide / 2, y = row * high;
            s.Add(Box(2 * half + .12f, .07f, 1, .02f).Move(0, y - .035f, -.1f).Wood(Plank),
                Box(2 * half, high - .05f, .05f, .01f).Move(0, y + high / 2 - .02f, -.62f).Paint("#6d8a93"));
            // A row needs one upright more than it has bays, hence the <=: the lowest has five,
            // from -1.8 to 1.8.
            for (int i = 0; i <= count; i++) s.Add(Box(.06f, high - .04f, .6f, .015f).Move(i * wide - half, y + high / 2 - .03f, -.3f)
                .Wood(Oak));
        }
        s.Add(Box(2 * wide + .2f, .08f, 1, .02f).Move(0, 3 * high - .03f, -.1f).Wood(Plank),
            Box(5, .09f, 1, .03f).Move(0, -.06f, -.1f).Wood(Plank),
            Limb(P(2.2f, -.1f, 0), P(2.2f, -5, 0), .09f, .1f, 8).Mirror().Wood(Oak),
            Limb(P(.8f, -.1f, 0), P(.8f, -5, 0), .09f, .1f, 8).Mirror().Wood(Oak));
        // An orderly head.
        var head = Box(1.34f, 1.02f, .66f, .26f).Move(0, .52f, 0).Wood("#e0b98a")
            .Add(Egg(.17f, .2f, .08f, 22).Move(.27f, .56f, .32f).Mirror().Paint(Snow),
            Egg(.08f, .1f, .05f, 16).Move(.27f, .53f, .39f).Mirror().Paint(Ink),
            Ringlet(.23f, .024f, 30, 6).Move(.27f, .56f, .4f).Metal(Brass), Tube(.01f, .01f, 5, 1, P(.49f, .5f, .4f),
            P(.58f, .26f, .36f), P(.5f, .02f, .36f)).Metal(Brass),
            Egg(.09f, .11f, .1f, 16).Move(0, .38f, .37f).Paint(Cheek),
            Box(.26f, .03f, .03f, .01f).Move(.28f, .83f, .34f).Mirror().Paint(Walnut),
            Limb(P(.03f, .25f, .37f), P(.42f, .25f, .34f), .022f, .008f, 8).Mirror().Paint(Walnut),
            Box(.2f, .022f, .02f, .006f).Move(0, .14f, .345f).Paint(Ink),
            Cut([new(0, 0), new(.26f, .13f), new(.26f, -.13f)], .08f, .02f, .03f).Mirror().Move(0, -.02f, .38f).Felt(Coat),
            Ball(.05f, 12).Move(0, -.02f, .44f).Felt(Dark), Limb(P(.62f, .62f, .1f), P(.8f, .86f, .32f), .03f, .03f, 6).Wood("#d9b04e"));
        // The lock at i = -2 is left out, which makes the parting at x -.2. The locks sink towards
        // the sides with the absolute value of i, from .84 in the middle to .768 at the outermost.
        for (int i = -6; i <= 6; i++) if (i != -2) head.Add(Tube(.062f, .062f, 8, 1, P(i * .1f, .84f - .012f * MathF.Abs(i), .3f),
            P(i * .1f, 1.07f - .01f * MathF.Abs(i), .1f), P(i * .1f, 1.02f - .01f * MathF.Abs(i), -.26f)).Felt("#5b4236"));
        var toy = new Toy().Part("shelves", "", P(0, 0, 0), s).Part("head", "shelves", P(0, 3 * high + .05f, -.16f), head);
        (float X, int Row)[] turns = [(-1.35f, 0), (.45f, 0), (-.9f, 1), (.9f, 1)];
        // Two arrows, one behind the other, on either side of each board.
        var round = new Solid();
        // Each arc has eight points from 20 to 20 + 7 * 17 = 139 degrees on a radius of .23, and
        // its head is first moved to the end of the arc. The half turn comes last for both pieces,
        // so the second arrow is the first one turned about the common centre.
        foreach (int half in new[] { 0, 180 })
            round.Add(Tube(.026f, .026f, 6, 1,
                [.. Enumerable.Range(0, 8).Select(static k => (20 + k * 17) * Angles.Degree).Select(static a =>
                P(.23f * MathF.Cos(a), .23f * MathF.Sin(a), 0))]).Turn(0, 0, half), Cut([new(-.075f, .02f), new(.075f, .02f), new(0,
                -.1f)], .04f, .008f).Turn(0, 0, -30).Move(-.21f, .1f, 0).Turn(0, 0, half));
        // At z .035 the arrows lie just outside the board's face, which is at .03. The half turn
        // of the copy then brings the same pair to -.035 on the back.
        round = round.Paint(Dark).Move(0, .4f, .035f);
        // Copy is needed because Turn works on the solid itself; without it the front pair would
        // be turned away as well.
        round.Add(round.Copy().Turn(180));
        // Index supplies the number for the name, and i + 1 makes it start at "turn1". Each board
        // gets its own copy of the arrows, so that no two parts hold the same solid.
        foreach (var (i, (x, row)) in turns.Index())
            toy.Part($"turn{i + 1}", "shelves", P(x, row * high, .1f), Lid(.4f, .03f, 28).Move(0, .03f, 0).Metal(Brass, .25f),
                Box(.76f, .7f, .05f, .02f).Move(0, .38f, 0).Paint(Pale), Box(.6f, .54f, .06f, .02f).Move(0, .38f, 0).Paint("#a9d3cd"),
                round.Copy());
        // These places hang on the shelves and not on the boards, so a turning board doesn't take
        // them along. They lie .32 in front of the board's pivot, on the side that faces forward
        // at rest.
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "shelves", P(turns[i - 1].X, turns[i - 1].Row * high + .04f, .1f + .32f));
        // "5" begins at the very place of "2", and "6" at that of "4". The numbers are written out
        // here, so they must be changed by hand if the second or fourth entry of turns changes.
        toy.Part("5", "shelves", P(.45f, .04f, .42f)).Part("6", "shelves", P(.9f, high + .04f, .42f))
            .Part("7", "shelves", P(-.45f, 2 * high, .12f)).Part("8", "shelves", P(.45f, 2 * high, .12f))
            .Part("9", "shelves", P(-2.15f, 0, 0)).Part("10", "shelves", P(2.15f, 0, 0));
        // Every bay has a label, and what doesn't turn is filled with boxes that are all alike.
        int label = 0;
        // Labels are numbered from the lowest row up and from left to right: 1 to 4, 5 to 7, then
        // 8 and 9.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
            {
                // The middle of bay i. The division must be by 2f: in the lowest row 3 / 2f is 1.5
                // and gives -1.35, -.45, .45 and 1.35, whereas whole numbers would give 1 and
                // shift the row.
                float x = (i - (3 - row) / 2f) * wide;
                var card = Box(.4f, .12f, .025f, .008f).Paint(Cream).Add(Box(.2f, .016f, .03f, .004f).Move(-.05f, .02f, 0).Paint(Dark),
                    Box(.14f, .016f, .03f, .004f).Move(-.08f, -.025f, 0).Paint(Dark),
                    Disc(.03f, .03f, .006f, 12).Move(.13f, 0, 0).Paint(Shade));
                toy.Part($"label{++label}", "shelves", P(x, row * high - .04f, .43f), card);
                // Contains compares floats exactly, so x is rounded to two places to match the
                // literals in turns. Three bays are left to fill: -.45 and 1.35 in the lowest row
                // and 0 in the second, while the top row is kept for "7" and "8". Six boxes make
                // three columns by k % 3 and two layers by whole division: k = 4 is the middle one
                // of the upper layer.
                if (row < 2 && !turns.Contains((MathF.Round(x, 2), row)))
                    for (int k = 0; k < 6; k++) toy.On("shelves",
                        Box(.24f, .2f, .3f, .02f).Move(x + (k % 3 - 1) * .27f, row * high + .1f + k / 3 * .22f, -.2f)
                        .Paint(k % 2 == 0 ? "#c8b79a" : "#b9a585"));
            }
        return toy;
    }

    /// <summary>A lamp on a string, placed by its upper end.</summary>
    static Toy ShelfLamp() => Limb(P(0, 0, 0), P(0, -.3f, 0), .012f, .012f, 6).Paint(Dark)
        .Add(Lathe(22, .01f, (0, -.5f), (.19f, -.5f), (.07f, -.3f), (0, -.28f)).Metal(Dark, .3f),
        Ball(.09f, 14).Move(0, -.5f, 0).Glow(Lamp));

    // ---------------------------------------------------------------- 159: the runaway hose

    /// <summary>
    /// A hose that has run away from its hydrant, in sixteen links with a head of brass. What it carries behind that is on "1", and whoever hunts it has a net, "2". A fish waits in the
    /// head. It is placed by the top of the hydrant.
    /// </summary>
    static Toy HoseSnake()
    {
        var hydrant = Lathe(32, .05f, (0, -1.6f), (.66f, -1.6f), (.66f, -1.44f), (.5f, -1.38f), (.54f, -.5f), (.44f, -.2f),
            (.2f, -.04f), (0, -.04f)).Paint(Pale).Add(Band(.46f, .58f, -.44f, -.32f).Metal(Brass), Eyes(.2f, .14f).Move(0, -.7f, .5f),
            Disc(.17f, .26f, .03f, 24).Move(0, -1.04f, .58f).Metal(Brass, .2f),
            Disc(.08f, .28f, .02f, 6).Move(0, -1.04f, .62f).Metal("#b98535"),
            Limb(P(.46f, -1.02f, 0), P(.74f, -1.02f, 0), .15f, .15f, 16).Mirror().Metal(Brass, .2f),
            Limb(P(-.12f, .03f, 0), P(.12f, -.02f, 0), .035f, .035f, 8).Move(.22f, -.47f, .5f).Mirror().Felt(Walnut),
            Box(1.9f, .14f, 1.2f, .04f).Move(0, -1.66f, 0).Wood(Plank),
            Limb(P(.7f, -1.7f, 0), P(.7f, -5, 0), .1f, .11f, 10).Mirror().Wood(Oak));
        var toy = new Toy().Part("hydrant", "", P(0, 0, 0), hydrant).Part("cheeks", "hydrant", P(0, -.94f, .36f),
            Ball(.18f, 18).Move(.36f, 0, 0).Mirror().Paint("#a5d2cb"));
        // Holds the name of the part that the next one hangs on. It starts as the hydrant and ends
        // as "link16", which is how the head finds its neck.
        string below = "hydrant";
        for (int i = 1; i <= 16; i++)
        {
            var link = Tube(.145f, .145f, 14, 1, P(0, 0, 0), P(0, .27f, 0)).Felt(i % 2 == 0 ? Hosecloth : "#d2b67f", .6f)
                .Add(Band(.13f, .165f, .11f, .16f).Paint(i % 4 == 0 ? Shade : "#c2a56f"));
            // Each link is a child of the one before, so bending one carries all those after it
            // and the head. The first sits on the pivot of the hydrant; the others follow at .27,
            // the length of a link, and .03 forward. Unbent, link16 starts 15 * .27 = 4.05 up and
            // .45 forward.
            toy.Part($"link{i}", below, P(0, i == 1 ? 0 : .27f, i == 1 ? 0 : .03f), link);
            below = $"link{i}";
        }
        // The profile goes up the outside to .74 and comes back down inside to .58, so the nozzle
        // has a hollow mouth.
        var head = Lathe(26, .02f, (0, -.02f), (.17f, -.02f), (.2f, .14f), (.15f, .42f), (.22f, .62f), (.25f, .74f), (.19f, .74f),
            (.12f, .6f), (0, .58f)).Metal(Brass, .18f).Add(Egg(.11f, .13f, .07f, 20).Move(.11f, .28f, .15f).Mirror().Paint(Snow),
            Egg(.055f, .07f, .04f, 14).Move(.09f, .3f, .21f).Mirror().Paint(Ink), Band(.17f, .225f, .06f, .12f).Metal("#b98535"),
            Limb(P(-.07f, 0, 0), P(.07f, .03f, 0), .022f, .022f, 8).Move(.12f, .45f, .17f).Mirror().Felt(Walnut));
        toy.Part("head", below, P(0, .3f, .03f), head.Size(1.3f));
        var fish = Egg(.15f, .3f, .1f, 20).Move(0, .2f, 0).Gloss("#7fa8c4", .2f)
            .Add(Cut([new(0, -.06f), new(.16f, -.24f), new(0, -.18f), new(-.16f, -.24f)], .04f, .01f).Gloss("#6590ad", .2f),
            Ball(.05f, 12).Move(.05f, .36f, .08f).Mirror().Paint(Snow), Ball(.026f, 8).Move(.05f, .37f, .125f).Mirror().Paint(Ink),
            Egg(.05f, .03f, .03f, 10).Move(0, .49f, .03f).Paint(Cheek));
        // The head is enlarged by 1.3, which puts the floor of its mouth at .754 and the rim at
        // .962. With its pivot at .8 the fish has its tail inside and its face above the rim; as a
        // part of its own it can move against the head.
        toy.Part("fish", "head", P(0, .8f, 0), fish.Size(1.5f));
        // Its hunters hold a net between them.
        var net = Ringlet(.66f, .03f, 34, 6).Size(1, .8f, 1).Metal(Brass);
        for (int i = -3; i <= 3; i++)
        {
            // Half the length of a strand, so that it ends at about the ring: .66 in the middle
            // and .66 * sqrt(5 / 14), about .39, for i = 3. The divisor must stay above 9, or the
            // root of the outer strands fails. Upright strands are shortened by .8 as well, since
            // the ring is flattened by that much.
            float half = .66f * MathF.Sqrt(1 - i * i / 14f);
            net.Add(Limb(P(i * .17f, -half * .8f, 0), P(i * .17f, half * .8f, 0), .011f, .011f, 5).Felt(Cream),
                Limb(P(-half, i * .14f, 0), P(half, i * .14f, 0), .011f, .011f, 5).Felt(Cream));
        }
        // Move changes the net itself, so its result isn't needed. It has to wait until the
        // strands are in, because they are laid out around the ring's centre at the origin.
        net.Move(0, .26f, -.3f);
        // The tray and the net hang on the hydrant, not on a link, so bending the hose leaves them
        // where they are. The top of the tray's plank is at y 0 of its part, ready for what stands
        // on it.
        return toy.Part("1", "hydrant", P(0, 2, -.3f), Box(.95f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank),
            Box(.97f, .09f, .04f, .01f).Move(0, -.03f, .25f).Paint(Shade),
            Limb(P(.3f, -.05f, 0), P(.04f, -.4f, .2f), .03f, .03f, 8).Mirror().Metal(Brass))
            .Part("2", "hydrant", P(-1.4f, 2.4f, -.3f), net);
    }

    // ---------------------------------------------------------------- 160: the mirage

    const string Air = "#a9cfee", Far = "#4fa3cf", Haze = "#7667b4", Lagoon = "#35a9c9";

    /// <summary>A tower of hot air, upside down. It hangs from where it is placed.</summary>
    static Solid Minaret(float high, float wide) => Lathe(18, .02f, (0, 0), (wide, 0), (.86f * wide, high * .62f),
        (1.15f * wide, high * .64f), (1.15f * wide, high * .68f), (.7f * wide, high * .7f), (1.02f * wide, high * .78f),
        (.8f * wide, high * .88f), (.1f * wide, high), (0, high)).Paint(Air).Add(
        Band(.84f * wide, .98f * wide, high * .3f, high * .34f).Paint(Haze),
        Egg(.22f * wide, .09f * high, .1f * wide, 10).Move(0, high * .48f, .84f * wide).Paint(Haze));

    /// <summary>
    /// The tower is built upright with its face on, and then the whole is turned half round about
    /// z, so it hangs down from y 0 with its eyes upside down too. The shape is on the child
    /// "tower", which can therefore move while the root "air" stays in place.
    /// </summary>
    static Toy MirageTower()
    {
        var s = Minaret(3, .42f);
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.11f, .13f, .05f, 12).Move(x * .17f, 1.5f, .38f).Paint(Snow),
            Ball(.05f, 8).Move(x * .16f, 1.52f, .43f).Paint("#8d8492"));
        return new Toy().Part("air", "", P(0, 0, 0)).Part("tower", "air", P(0, 0, 0), s.Turn(0, 0, 180));
    }

    /// <summary>
    /// A palace over a lake, in seven slices that tremble, with discs that are as thin as air. When it has gone, two camels with a painted board are left. Somebody's hat walks
    /// behind it, on its head. It is placed by the shore.
    /// </summary>
    static Toy MiragePalace()
    {
        var palace = Box(3.4f, 1.3f, .5f, .04f).Move(0, .65f, 0).Paint(Air)
            .Add(Lathe(34, .03f, (0, 1.25f), (.72f, 1.25f), (.78f, 1.5f), (.62f, 1.95f), (.3f, 2.22f),
            (.05f, 2.5f), (0, 2.5f)).Size(1, 1, .5f).Paint(Far), Box(3.6f, .1f, .6f, .03f).Move(0, 1.28f, 0).Paint(Far),
            Minaret(2.7f, .24f).Move(1.95f, 0, 0).Mirror(), Minaret(2.1f, .2f).Move(1.2f, .3f, .1f).Mirror());
        for (int i = -2; i <= 2; i++) palace.Add(Cut([new(-.2f, 0), new(.2f, 0), new(.2f, .5f),
            new(0, .78f), new(-.2f, .5f)], .06f, .01f, .03f).Move(i * .56f, .06f, .26f).Paint(i == 0 ? "#b9aebb" : Haze));
        palace.Add(Eyes(.26f, .15f).Move(0, 1.72f, .34f), Smile(.2f, .09f, .024f).Move(0, 1.5f, .4f));
        // Discs that aren't there.
        foreach (var (x, y) in new[] { (-1.4f, 1.05f), (-.84f, 1.05f), (.84f, 1.05f), (1.4f, 1.05f), (-.5f, 2.15f), (.5f, 2.15f),
            (-1.95f, 1.4f), (1.95f, 1.4f) })
        {
            var ghost = Ringlet(.25f, .06f, 40, 5).Paint(Far).Add(Ringlet(.17f, .045f, 40, 5).Paint("#e8f4fb"),
                Ringlet(.1f, .04f, 40, 5).Paint(Far), Disc(.075f, .05f, .01f, 16).Paint("#e8f4fb"));
            // Bend shifts x by a sine of the height, one wave for about .185, so a disc .5 high
            // shows nearly three. It comes before Move, while the heights are still measured from
            // the disc's centre; afterwards the wave would differ with where the disc is put.
            palace.Add(ghost.Bend(static p => p + P(.06f * MathF.Sin(p.Y * 34), 0, 0)).Move(x, y, .42f));
        }
        // It lies on its head in the lake, which reaches down the slope to where real things stand.
        var lake = Lathe(40, .02f, (0, -.05f), (3.5f, -.05f), (3.5f, 0), (0, 0)).Size(1, 1, .56f).Gloss(Lagoon, .1f)
            .Add(palace.Copy().Size(.94f, .95f, -.01f).Turn(0, 90).Move(0, .02f, -1.9f));
        // Sines of the index scatter the ripples in width and sideways, yet give the same lake at
        // each build. The half widths stay between .2 and .8, and the depth goes evenly from -1.3
        // to 1.42.
        for (int i = 0; i < 9; i++) lake.Add(Egg(.5f + .3f * MathF.Sin(i * 2.3f), .02f, .035f, 12)
            .Move(2.1f * MathF.Sin(i * 4.4f), .04f, -1.3f + i * .34f).Gloss("#d9f3f6", .1f));
        // This has to come before the slicing, which gives out whole triangles, so that their size
        // decides how ragged the edges of the slices are. The reflection in the lake was copied
        // earlier and isn't refined.
        palace = palace.Refine(.7f);
        // The lake is moved 1.9 forward before it is tilted, which brings its far edge close to
        // the origin, so it slopes down from the shore instead of tipping about its middle. The
        // same 1.9 undoes the offset of the reflection, whose foot meets that of the palace.
        var toy = new Toy().Part("shore", "", P(0, 0, 0))
            .Part("lake", "shore", P(0, -.05f, 0), lake.Move(0, 0, 1.9f).Turn(0, 11.2f).Move(0, -.05f, 0));
        const float slice = .4f;
        for (int i = 0; i < 7; i++)
        {
            var part = new Solid();
            var corners = palace.Corners;
            // Corners come in threes, one triangle after another, so k must step by 3. The mean
            // height picks the slice: 1.1, 1.3 and 1.5 give 1.3, divided by .4 that is 3.25, so
            // index 3 and "slice4". Clamp keeps whatever lies below or above in the first or last
            // slice, so each triangle lands in exactly one.
            for (int k = 0; k < corners.Count; k += 3)
                if (Math.Clamp((int)((corners[k].At.Y + corners[k + 1].At.Y
                    + corners[k + 2].At.Y) / 3 / slice), 0, 6) == i) part.Corners.AddRange([corners[k], corners[k + 1], corners[k + 2]]);
            // The shape goes down by as much as the pivot goes up, so at rest the palace looks
            // whole, yet each slice moves about its own lower edge. For "slice4" both are 1.2.
            toy.Part($"slice{i + 1}", "shore", P(0, i * slice, 0), part.Move(0, -i * slice, 0));
        }
        var board = Box(1.7f, 1.1f, .06f, .02f).Move(0, .95f, .3f).Paint("#9fcbd8")
            .Add(Box(1.8f, .08f, .1f, .02f).Move(0, 1.52f, .3f).Wood(Plank), Box(1.8f, .08f, .1f, .02f).Move(0, .4f, .3f).Wood(Plank),
            Box(.8f, .4f, .02f, .005f).Move(0, .74f, .34f).Paint(Air), Egg(.24f, .26f, .02f, 16).Move(0, .96f, .34f).Paint(Far),
            Box(.1f, .7f, .02f, .005f).Move(.52f, .88f, .34f).Mirror().Paint(Air),
            Box(1.6f, .1f, .02f, .005f).Move(0, .5f, .34f).Paint("#5f9fb6"));
        foreach (int x in new[] { -1, 1 })
        {
            const string fur = "#d2a468";
            var camel = Egg(.52f, .34f, .3f, 22).Move(0, .98f, 0).Felt(fur)
                .Add(Ball(.24f, 18).Size(1, 1.1f, .9f).Move(.1f, 1.28f, 0).Felt("#c39456"), Tube(.13f, .1f, 12, 1, P(-.42f, 1.02f, .04f),
                P(-.66f, 1.12f, .1f), P(-.68f, 1.6f, .14f)).Felt(fur), Egg(.19f, .17f, .19f, 18).Move(-.68f, 1.72f,
                .16f).Felt(fur), Egg(.14f, .1f, .16f, 16).Move(-.7f, 1.64f, .32f).Felt("#e3c08c"),
                Eyes(.1f, .1f).Move(-.68f, 1.82f, .28f), Ball(.05f, 10).Size(1.2f, .8f, 1).Move(-.84f, 1.86f, .06f).Felt(fur),
                Ball(.05f, 10).Size(1.2f, .8f, 1).Move(-.5f, 1.86f, .06f).Felt(fur),
                Egg(.05f, .03f, .03f, 10).Move(-.7f, 1.59f, .47f).Paint(Ink));
            foreach (float at in new[] { -.32f, .32f }) camel.Add(Limb(P(at, .8f, .12f), P(at, 0, .14f), .07f, .06f, 8).Felt(fur),
                Limb(P(at, .8f, -.12f), P(at, 0, -.14f), .07f, .06f, 8).Felt("#c39456"));
            // The camel is built with its head at x -.68. A factor of -1 mirrors the left one, so
            // both look towards the board: the heads end up at .87 and -.87. The mirroring comes
            // before Move, which would otherwise be mirrored too.
            board.Add(camel.Size(x, 1, 1).Move(x * 1.55f, 0, 0));
        }
        // Both parts start nine units behind the shore, and the hat nine to the left as well.
        // Their shapes lie around their own pivots, so changing the part's place is enough to
        // bring them forward. The hat's brim is at the top of its profile, which makes it upside
        // down.
        return toy.Part("camels", "shore", P(0, 0, -9), board)
            .Part("hat", "shore", P(-9, 4, -9), Lathe(24, .02f, (0, 0), (.3f, 0), (.34f, .62f),
            (.6f, .64f), (.6f, .7f), (0, .7f)).Felt("#6d6478"), Band(.32f, .36f, .46f, .6f).Felt("#a58a9a"));
    }

    /// <summary>Tall grass before a stake on which "1" is nailed. It stands on the ground.</summary>
    static Toy TallGrass()
    {
        var s = Limb(P(0, -.6f, -.12f), P(0, .62f, -.12f), .04f, .04f, 8).Wood(Oak);
        // The step .0496 is 1.24 / 25, so 26 blades spread evenly from -.62 to .62.
        for (int i = 0; i < 26; i++)
        {
            // Sines of the index vary height and lean without chance, so the tuft is the same at
            // each build: heights lie between .42 and .62 and tips lean by up to .12 to either
            // side.
            float x = -.62f + i * .0496f, high = .42f + .2f * MathF.Abs(MathF.Sin(i * 2.7f)), lean = .12f * MathF.Sin(i * 4.1f);
            s.Add(Cut([new(x - .045f, -.3f), new(x + .045f, -.3f), new(x + lean * .5f + .025f, high * .6f), new(x + lean, high)], .015f, 0)
                .Move(0, 0, .12f + .05f * (i % 3)).Paint(i % 3 == 0 ? "#d6c681" : i % 3 == 1 ? "#c4b872" : "#e0d092"));
        }
        // The sway grows with the height and is 0 at or below the ground, so the roots stay put
        // while the tip of a blade of .62 gets about .05.
        return new Toy().Part("grass", "", P(0, 0, 0), s.Sways(static p => MathF.Max(0, p.Y) * .08f)).Part("1", "grass", P(0, .52f, -.02f));
    }

    /// <summary>A fire engine that has nothing to do, below a parasol, and a deck chair, by whose seat it is placed.</summary>
    static Toy IdleEngine()
    {
        // The engine is scaled, turned and moved before the chair is added, so none of that
        // touches the chair, whose seat stays at the origin. The drop of .42 brings the engine to
        // the level where the chair's legs end.
        var s = FireEngine().Add(Eyes(.22f, .185f).Move(0, 1.41f, .43f),
            Limb(P(.2f, 1.84f, .2f), P(.2f, 1.8f, -1.6f), .03f, .03f, 6).Mirror().Wood(Plank)).Size(.74f).Turn(28).Move(-1.1f, -.42f, -.6f);
        // Five strips of .13 at steps of .135 make the seat and the back, in the same colours from
        // seat to back. The back strips are tilted before they are moved, so that each leans about
        // its own middle.
        for (int i = 0; i < 5; i++) s.Add(Box(.13f, .03f, .62f, .01f).Move((i - 2) * .135f, -.02f, 0).Felt(i % 2 == 0 ? Cream : Shade),
            Box(.13f, .78f, .03f, .01f).Turn(0, -24).Move((i - 2) * .135f, .36f, -.44f).Felt(i % 2 == 0 ? Cream : Shade));
        s.Add(Limb(P(.37f, .76f, -.62f), P(.37f, -.42f, .34f), .03f, .03f, 8).Mirror().Wood(Oak),
            Limb(P(.37f, 0, .34f), P(.37f, -.42f, -.46f), .03f, .03f, 8).Mirror().Wood(Oak));
        s.Add(Limb(P(.06f, -.42f, -.62f), P(.1f, 1.26f, -.62f), .03f, .03f, 8).Wood(Oak));
        // At .58 from its tip a panel is .24 wide to either side, about 22.5 degrees, so eight at
        // steps of 45 close the circle. The order counts: tilt the panel, turn it round the
        // upright axis, and only then move it to the top of the pole; moved first, the panels
        // would circle the origin.
        for (int i = 0; i < 8; i++) s.Add(Cut([new(0, 0), new(.24f, .58f), new(0, .64f), new(-.24f, .58f)], .02f, .004f, .02f).Turn(0, 112)
            .Turn(i * 45).Move(.1f, 1.3f, -.62f).Felt(i % 2 == 0 ? Cream : Pale));
        return s.Add(Ball(.05f, 10).Move(.1f, 1.32f, -.62f).Metal(Brass));
    }
}

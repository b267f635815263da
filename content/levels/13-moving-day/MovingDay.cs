/*
 * Builds the meshes of one chapter out of code alone: bodies of revolution, boxes, tubes and cut
 * outlines are shaped round their own origin, coloured, moved into place and added to one another.
 * The list of models pairs a name and a kind with a function that builds the thing. Some builders
 * give a plain Solid, others a Toy, whose named parts hang on a parent part and have origins of
 * their own. Builders keep no state between calls; they share colours and a few helpers, such as
 * the rider who appears under drones and again, pressed flat, on signs. Within a builder order
 * matters, since a turn or mirroring works about the origin and so comes before the move that
 * places the piece.
 */
namespace Models;

/// <summary>Levels 121 to 125: a house moves out through its roof.</summary>
public sealed class MovingDay : Chapter
{
    /// <summary>
    /// Each read makes a new list, but the entries hold functions, so reading it builds no mesh.
    /// Methods that return a Toy are passed by name, while those that return a Solid are called
    /// inside a lambda, whose result can be converted to a Toy in the same way as the plain return
    /// in PrompterBox.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("passenger-chair", Kind.Hanging, () => Passenger(Seat.Chair)),
        new("passenger-shy", Kind.Hanging, () => Passenger(Seat.Shy)),
        new("passenger-bath", Kind.Hanging, () => Passenger(Seat.Bath)),
        new("passenger-bed", Kind.Hanging, () => Passenger(Seat.Bed)),
        new("roofless-house", Kind.Thing, House),
        new("order-sign", Kind.Thing, () => OrderSign()),
        new("trunk", Kind.Thing, () => Trunk()),
        new("bird-cage", Kind.Hanging, BirdCage),
        new("dare-sign", Kind.Thing, () => Placards.Held(1.1f, (Dared(.42f), .6f), (Placards.Arrow(), .6f), (Dared(1).Now(0, 0, 1.05f, 1.2f), 1.2f))) { Finest = .56f },
        new("prompter-box", Kind.Thing, PrompterBox),
        new("dared-loop", Kind.Hanging, () => DaredLoop()),
        new("together-sign", Kind.Thing, () => Placards.HeldChoice(Placards.Balloons(.32f, .5f).Move(.22f, 0, 0),
            Placards.Balloons(.14f, .5f).Put(Placards.Sight(), 0, .06f, 1.15f).Move(.22f, 0, 0), 1.55f)) { Finest = .56f },
        new("vacuum-cleaner", Kind.Thing, VacuumCleaner),
        new("towed-chandelier", Kind.Hanging, Chandelier),
        new("still-sign", Kind.Thing, () => Placards.HeldChoice(Hung(true), Hung(false).Put(Placards.Sight(Placards.RedPen), .1f, -.08f, .8f), 1.1f)) { Finest = .56f },
        new("lampshade", Kind.Thing, Lampshade),
        new("posing-lamp", Kind.Thing, () => StandingLamp(true)),
        new("posing-curtain", Kind.Thing, () => Curtain(true)),
        new("posing-coats", Kind.Thing, () => Coats(true)),
        new("plain-lamp", Kind.Thing, () => StandingLamp(false)),
        new("plain-curtain", Kind.Thing, () => Curtain(false)),
        new("plain-coats", Kind.Thing, () => Coats(false)),
        new("sheeted-armchair", Kind.Thing, Armchair),
        new("wardrobe", Kind.Thing, Wardrobe),
        new("loading-board", Kind.Hanging, () => LoadingBoard()),
        new("posing-sign", Kind.Thing, () => Placards.HeldChoice(Painted(false), Painted(true), 1.1f)) { Finest = .56f },
    ];

    /// <summary>
    /// Skin serves the riders, the sleeper and the figures who pose as furniture. Fold colours the
    /// darker folds of the armchair, and also the lamp's pull cord and the buttons of the plain
    /// coat.
    /// </summary>
    const string Skin = "#f3c493", Sheet = "#dfe3e6", Fold = "#c3cbd1";

    // ---------------------------------------------------------------- those whom drones carry

    enum Seat { Chair, Shy, Bath, Bed }

    /// <summary>A round rogue. He sits at 0, and holds on to two ropes, or his hands over his eyes.</summary>
    static Solid Rider(string coat, bool shy, bool legs)
    {
        // A lathe profile is a row of (radius, height) pairs spun round the upright axis, so the
        // body is .5 high and .29 wide at most. The belt reaches .295 and is flattened by .87
        // instead of .85, which keeps it just outside the coat. The hat ends at 1.1, the full
        // height of a seated rider.
        var s = Lathe(16, .02f, (0, 0), (.25f, 0), (.29f, .16f), (.2f, .46f), (0, .5f)).Size(1, 1, .85f).Paint(coat).Add(
            Band(.2f, .295f, .11f, .18f).Size(1, 1, .87f).Paint(Ink), Star(.085f, .03f).Move(0, .31f, .235f).Paint(Sun),
            Ball(.225f, 14).Move(0, .68f, .02f).Paint(Skin),
            Band(.19f, .235f, .655f, .775f).Move(0, 0, .02f).Paint(Ink), Ball(.05f, 12).Move(0, .62f, .24f).Paint(Coral),
            Tube(.013f, .013f, 6, 1, P(-.07f, .545f, .2f), P(0, .525f, .215f), P(.07f, .545f, .2f)).Paint(Ink),
            Lathe(16, .01f, (0, .83f), (.36f, .83f), (.36f, .865f), (.2f, .89f), (.17f, 1.08f), (0, 1.1f)).Paint(Navy),
            Band(.15f, .205f, .875f, .94f).Paint(Red));
        // x is the side, -1 or 1, and multiplies only sideways positions, so that one set of
        // numbers gives both arms and both legs.
        foreach (int x in new[] { -1, 1 })
        {
            // Shy arms bend forward, and the hands lie at .715, the height at which the eyes would
            // be. Otherwise the hands are at .48 to each side and .69 up, where the ropes pass: on
            // a chair the rope is there about .43 from the middle, within the hand's radius of
            // .075.
            if (shy) s.Add(Tube(.06f, .05f, 10, .5f, P(x * .22f, .4f, .06f), P(x * .36f, .46f, .2f), P(x * .13f, .68f, .3f)).Paint(coat),
                Egg(.085f, .1f, .05f, 10).Move(x * .095f, .715f, .29f).Paint(Snow),
                Limb(P(x * .06f, .73f, .33f), P(x * .06f, .81f, .3f), .022f, .02f, 8).Paint(Snow),
                Limb(P(x * .12f, .73f, .33f), P(x * .13f, .81f, .3f), .022f, .02f, 8).Paint(Snow));
            else s.Add(Tube(.06f, .05f, 10, .5f, P(x * .22f, .4f, 0), P(x * .38f, .42f, .08f), P(x * .47f, .66f, .02f)).Paint(coat),
                Ball(.075f, 10).Move(x * .48f, .69f, .02f).Paint(Snow));
            // Legs stretch forward along z, over the edge of a chair. Callers leave them out where
            // a tub hides them or where the rider is flattened for a sign.
            if (legs) s.Add(Limb(P(x * .12f, .08f, .14f), P(x * .16f, .02f, .42f), .075f, .07f, 10).Paint(Navy),
                Egg(.09f, .13f, .07f, 10).Move(x * .17f, .06f, .47f).Paint(Red),
                Egg(.065f, .1f, .02f, 8).Move(x * .17f, .06f, .535f).Paint(Walnut));
        }
        // Eyes are added only when no hands cover them; they would lie at the same height as the
        // hands.
        return shy ? s : s.Add(Eyes(.085f, .058f).Move(0, .715f, .225f));
    }

    /// <summary>A piece of furniture on two ropes, and somebody in it. It is placed where the ropes are tied, and hangs below a drone's disc.</summary>
    static Toy Passenger(Seat seat)
    {
        // The origin is where the ropes are tied, so everything hangs at negative heights. floor
        // is the level on which the passenger sits or lies, and the pieces below are measured from
        // it.
        const float floor = -1.82f;
        // Half the distance between the lower rope ends. It must suit the furniture: the tub's
        // rim, .55 stretched by 1.24, reaches .68, so .62 still meets it. Both chairs take the
        // default.
        float wide = seat switch { Seat.Bed => .74f, Seat.Bath => .62f, _ => .5f };
        var ropes = Limb(P(.3f, .02f, 0), P(wide, floor + .12f, 0), .018f, .018f, 6).Mirror().Paint(Cream);
        // The root part has an empty parent name and starts with the ropes alone. The cases below
        // add their furniture to it by the name "seat", so it has to exist before them.
        var toy = new Toy().Part("seat", "", P(0, 0, 0), ropes);
        switch (seat)
        {
            case Seat.Bath:
                // The profile climbs the outside, turns over the rim and comes back to the axis at
                // .17, so the tub is closed there by a level surface. The rider starts at .04, and
                // his lowest part is therefore out of sight below it; that is why he needs no
                // legs.
                toy.On("seat", Lathe(24, .02f, (0, -.26f), (.3f, -.26f), (.46f, -.06f), (.5f, .2f), (.55f, .22f), (.55f, .27f),
                    (.48f, .27f), (.4f, .17f), (0, .17f)).Size(1.24f, 1, .84f).Move(0, floor, 0).Gloss(Snow, .2f),
                    Ball(.07f, 12).Move(.34f, floor - .28f, .16f).Mirror().Metal(Sun),
                    Rider(Coral, false, false).Move(0, floor + .04f, -.02f),
                    Band(.5f, .56f, .06f, .1f).Size(1.2f, 1, .82f).Move(0, floor, 0).Paint(Sky));
                // Nine balls of foam run from -.46 to .46 along the front. Sine and cosine of the
                // index vary radius and depth unevenly, yet each build gives the same foam.
                for (int i = 0; i < 9; i++) toy.On("seat", Ball(.08f + .03f * MathF.Sin(i * 2.1f), 7).Move(-.46f + i * .115f, floor
                    + .26f, .2f + .05f * MathF.Cos(i * 1.7f)).Felt("#ffffff"));
                break;
            case Seat.Bed:
                toy.On("seat", Box(1.5f, .1f, .6f, .02f).Move(0, floor - .02f, 0).Wood(Oak),
                    Box(1.42f, .15f, .56f, .05f).Move(0, floor + .1f, 0).Felt(Snow),
                    Box(.09f, .6f, .62f, .03f).Move(-.74f, floor + .16f, 0).Wood(Oak),
                    Box(.09f, .36f, .62f, .03f).Move(.74f, floor + .06f, 0).Wood(Oak),
                    Egg(.2f, .1f, .25f, 18).Move(-.52f, floor + .23f, 0).Felt(Cream));
                // The sleeper is modelled round an origin of his own, as he becomes a separate
                // part. The nightcap is an upright cone turned by 72 degrees to the left: its tip,
                // .39 up, comes to about (-.83, .2) after the move, which is where the bobble is
                // put. Change the turn, and the bobble must follow.
                var sleeper = Egg(.52f, .2f, .27f, 24).Move(.2f, 0, 0).Felt(Coral).Add(Ball(.2f, 20).Move(-.4f, .03f, .02f).Paint(Skin),
                    Lathe(20, .01f, (0, .02f), (.19f, .02f), (.12f, .2f), (.03f, .38f), (0, .39f)).Turn(0, 0, 72).Move(-.46f, .08f, .02f)
                    .Felt(Sky),
                    Ball(.06f, 12).Move(-.84f, .2f, .02f).Felt(Snow), Ball(.045f, 10).Move(-.36f, .06f, .21f).Paint(Coral),
                    Egg(.1f, .06f, .1f, 12).Move(.7f, .07f, .1f).Paint(Red));
                // Closed eyes: each is a short line whose middle hangs .02 below its ends.
                foreach (float x in new[] { -.44f, -.3f }) sleeper.Add(Tube(.012f, .012f, 6, 1, P(x - .035f, .1f, .2f), P(x, .08f, .215f),
                    P(x + .035f, .1f, .2f)).Paint(Ink));
                for (int i = 0; i < 3; i++) sleeper.Add(Star(.06f, .02f).Turn(0, -14).Move(0 + i * .22f, .06f, .268f - .02f * i * i)
                    .Paint(Sun));
                // As a child of "seat" the sleeper goes where the bed goes, and can still be moved
                // on his own.
                toy.Part("sleeper", "seat", P(0, floor + .32f, 0), sleeper);
                break;
            default:
                string cloth = seat == Seat.Shy ? "#e0574a" : "#e9a13b";
                // Boxes are centred, so a cushion .2 high at floor - .1 has its top exactly at
                // floor, the height at which the rider's own zero is placed.
                toy.On("seat", Box(.8f, .2f, .62f, .05f).Move(0, floor - .1f, 0).Felt(cloth),
                    Box(.86f, .95f, .16f, .07f).Move(0, floor + .38f, -.3f).Felt(cloth),
                    Box(.16f, .34f, .58f, .06f).Move(.42f, floor + .08f, .02f).Mirror().Felt(cloth),
                    Disc(.1f, .06f, .02f, 18).Move(.42f, floor + .2f, .32f).Mirror().Paint(Cream),
                    Limb(P(.3f, floor - .2f, .2f), P(.32f, floor - .34f, .22f), .045f, .03f, 8).Mirror().Wood(Walnut),
                    Rider(seat == Seat.Shy ? Sky : Coral, seat == Seat.Shy, true).Move(0, floor, .02f));
                break;
        }
        return toy;
    }

    // ---------------------------------------------------------------- the house without its roof

    /// <summary>A doll's house that has just lost its roof, and can't believe it. The roof leans beside it. It stands on the ground.</summary>
    static Toy House()
    {
        // half and deep are half measures: the walls stand at plus and minus these values, while
        // high is the full height of the front wall.
        const float half = 1.35f, high = 1.75f, deep = .75f;
        const string wall = "#cfae82", room = "#8a9c86";
        // The back wall is .35 higher than the front one, so the room's inside shows above the
        // front where a roof would hide it. The side walls lie between the two, .1 above the
        // front.
        var house = Box(half * 2, high, .1f, .02f).Move(0, high / 2, deep).Paint(wall)
            .Add(Box(half * 2, high + .35f, .08f, .02f).Move(0, (high + .35f) / 2, -deep).Paint(room),
            Box(.1f, high + .1f, deep * 2, .02f).Move(half, (high + .1f) / 2, 0).Mirror().Paint(wall),
            Box(half * 2 + .2f, .14f, deep * 2 + .24f, .03f).Move(0, .07f, 0).Paint(Dark),
            Box(half * 2 + .12f, .09f, .16f, .02f).Move(0, high, deep).Paint(Shade),
            Box(.16f, .09f, deep * 2 + .1f, .02f).Move(half, high + .1f, 0).Mirror().Paint(Shade),
            Box(half * 2 + .06f, .07f, .06f, .02f).Move(0, .62f, deep + .04f).Paint(Pale));
        // Strips on the inner face of the back wall. That face is at -deep + .04, and the strips
        // reach .015 beyond it, or they would be buried.
        for (int i = -2; i <= 2; i++) house.Add(Box(.1f, high + .33f, .02f, 0).Move(i * .55f, (high + .33f) / 2, -deep + .045f)
            .Paint("#96ae9d"));
        // The glints are shifted by .04 without the side factor, so they lie on the same side of
        // both pupils; mirrored ones would make the eyes look apart. The shutters do use it, and
        // are turned before they are moved, so each turns about its own middle.
        foreach (int x in new[] { -1, 1 })
        {
            // Windows are eyes, wide open, with a shutter at each side.
            house.Add(Box(.68f, .76f, .05f, .03f).Move(x * .58f, 1.16f, deep + .05f).Paint(Shade),
                Egg(.3f, .335f, .07f, 16).Move(x * .58f, 1.16f, deep + .075f).Paint(Snow),
                Ball(.11f, 12).Size(1, 1, .5f).Move(x * .56f, 1.24f, deep + .14f).Paint(Ink),
                Ball(.035f, 8).Move(x * .56f + .04f, 1.285f, deep + .19f).Paint(Snow),
                Box(.26f, .72f, .05f, .02f).Turn(x * 24).Move(x * 1.1f, 1.16f, deep + .1f).Paint(Pale),
                Ball(.13f, 10).Size(1, .7f, .3f).Move(x * .84f, .52f, deep + .05f).Paint(Cheek));
            // The slats repeat the shutter's turn and sideways place, and only lie .03 further
            // forward. If the shutter's angle changes, this one has to change with it.
            for (int i = -2; i <= 2; i++) house.Add(Box(.2f, .03f, .03f, 0).Turn(x * 24).Move(x * 1.1f, 1.16f + i * .12f, deep + .13f)
                .Paint(Shade));
        }
        // The layers of the mouth lie one before the other, at .05, .07 and .1 from the wall, so
        // that each smaller one shows in front of the larger.
        house.Add(Egg(.25f, .33f, .05f, 16).Move(0, .45f, deep + .05f).Paint(Dark),
            Egg(.2f, .28f, .05f, 16).Move(0, .45f, deep + .07f).Paint("#6d3440"),
            Egg(.13f, .1f, .04f, 16).Move(0, .26f, deep + .1f).Paint(Cheek), Ball(.1f, 16).Move(0, .9f, deep + .1f).Paint(Cheek));
        // The gable is .95 high and .95 to each side, so its slopes are at exactly 45 degrees, and
        // slabs turned by 45 lie flat on them. With its middle at (.5, .52) a slab is about .05
        // from the slope, a little more than half its thickness of .09.
        var roof = Cut([new(-.95f, 0), new(.95f, 0), new(0, .95f)], 1.3f, .03f, .03f).Paint(wall)
            .Add(Box(1.5f, .09f, 1.5f, .02f).Turn(0, 0, -45).Move(.5f, .52f, 0).Paint(Dark),
            Box(1.5f, .09f, 1.5f, .02f).Turn(0, 0, 45).Move(-.5f, .52f, 0).Paint(Dark),
            Box(.26f, .5f, .26f, .02f).Move(.45f, 1, -.2f).Paint(Shade));
        // Brows and roof are parts of their own below "house": they go along with it but can also
        // move alone. The roof's origin is at 2.35, to the right of the wall at 1.35, and the roof
        // is tilted about it by 12 degrees.
        return new Toy().Part("house", "", P(0, 0, 0), house).Part("brows", "house", P(0, high + .2f, deep + .04f),
            Tube(.045f, .045f, 8, 1, P(.34f, -.03f, 0), P(.58f, .08f, 0), P(.84f, -.02f, 0)).Mirror().Paint(Walnut))
            .Part("roof", "house", P(2.35f, 0, -.5f), roof.Turn(0, 0, 12));
    }

    /// <summary>A board on two legs: the first shot is for whom a drone carries, the second one for the drone.</summary>
    static Solid OrderSign()
    {
        // Adds the sight and a numbered disc to a picture. Only the sight's height differs: -.16
        // falls on the rider, .17 near the drone above him.
        static Solid Shot(int number, Solid at, float high) => at.Put(Placards.Sight(Placards.RedPen), .22f, high, .8f)
            .Put(Disc(.24f, .04f, .01f, 30).Paint(Sun).Put(Placards.Digit(number), 0, 0, .55f), -.38f, .2f);
        static Solid Drone() => Placards.Drone().Size(.62f, .62f, 1).Move(.22f, .3f, 0);
        // The ropes are mirrored before the move, so they stand on both sides of .22; the other
        // way round, the copy would land at -.22. A depth of .08 presses the rider almost flat
        // against the board.
        var carried = Placards.Line(.015f, Ink, (-.12f, .36f), (-.2f, -.26f)).Mirror().Move(.22f, 0, 0).Add(Drone(), Rider(Coral, false, false).Size(.6f, .6f, .08f).Move(.22f, -.49f, .03f));
        return Placards.Board(1.24f, (Shot(1, carried, -.16f), 1.25f), (Placards.Arrow(), .5f), (Shot(2, Drone(), .17f), 1.25f))
            .Move(0, 1, 0).Add(Limb(P(1.2f, 0, -.04f), P(1.2f, .5f, -.04f), .05f, .05f, 8).Mirror().Wood(Oak));
    }

    /// <summary>On a board: somebody comes closer, and is hit when he is large.</summary>
    static Solid Dared(float size) => Rider("#3f7fc4", true, false).Size(.78f, .78f, .08f).Move(0, -.44f, .03f).Size(size, size, 1);

    /// <summary>A travelling trunk with labels, placed by its floor.</summary>
    static Solid Trunk()
    {
        // The body reaches from .02 to .64, but the oak straps go from 0 to .66: they touch the
        // ground and stand out above the lid. Lock and labels lie just before the front face at z
        // = .4.
        var s = Box(1.3f, .62f, .8f, .06f).Move(0, .33f, 0).Felt("#7d6a5a").Add(Box(1.34f, .07f, .84f, .02f).Move(0, .44f, 0).Paint(Dark),
            Box(.09f, .66f, .84f, .02f).Move(.42f, .33f, 0).Mirror().Wood(Oak),
            Box(.16f, .14f, .05f, .02f).Move(0, .42f, .43f).Metal(Brass),
            Disc(.1f, .02f, .005f, 12).Move(-.2f, .2f, .41f).Paint(Pale),
            Box(.22f, .14f, .02f, .005f).Turn(0, 0, 12).Move(.2f, .2f, .41f).Paint(Cream));
        // Brass corners are set at the front only, above and below at each side.
        foreach (int x in new[] { -1, 1 }) s.Add(Ball(.05f, 6).Move(x * .63f, .62f, .38f).Metal(Brass),
            Ball(.05f, 6).Move(x * .63f, .05f, .38f).Metal(Brass));
        return s;
    }

    /// <summary>A cage for somebody who travels, "1", below two balloons of cloth. It is placed by its floor.</summary>
    static Toy BirdCage()
    {
        // The tray's upper face is at .02 in the middle, the height at which the passenger's part
        // is placed below. The cord runs from the ball at 1.18 to 1.75, and so ends just inside
        // the balloon, which starts at 1.72.
        var cage = Lathe(18, .01f, (0, -.06f), (.48f, -.06f), (.5f, 0), (0, .02f)).Metal(Brass)
            .Add(Ball(.05f, 6).Move(0, 1.18f, 0).Metal(Brass), Limb(P(0, 1.18f, 0), P(0, 1.75f, 0), .014f, .014f, 6).Paint(Cream));
        for (int i = 0; i < 7; i++)
        {
            // Seven bars at equal angles, with .35 radians added. The bars next to the front are
            // then at about .35 and -.55, which leaves the middle of the view free.
            float a = i * MathF.Tau / 7 + .35f, x = MathF.Sin(a), z = MathF.Cos(a);
            cage.Add(Tube(.013f, .013f, 5, .5f, P(x * .46f, 0, z * .46f), P(x * .46f, .7f, z * .46f),
                P(x * .3f, 1.02f, z * .3f), P(0, 1.15f, 0)).Metal(Brass));
        }
        // The hoop's radii, .445 and .475, enclose the bars at .46, just where they begin to bend
        // inwards at .7.
        cage.Add(Band(.445f, .475f, .68f, .71f).Metal(Brass), Lathe(18, .01f, (0, 1.72f), (.08f, 1.73f), (.3f, 2), (.36f, 2.22f),
            (.28f, 2.45f), (0, 2.55f)).Felt("#a9bfae"), Band(.3f, .37f, 2.14f, 2.2f).Felt(Cream));
        // "1" has no mesh. It is a named place on the tray, and as a child of "cage" it moves with
        // it.
        return new Toy().Part("cage", "", P(0, 0, 0), cage).Part("1", "cage", P(0, .02f, 0));
    }

    /// <summary>The shell at the edge of the stage in which a prompter stands up to her belt. Its board hides her legs; it stands on the ground.</summary>
    static Toy PrompterBox()
    {
        // The face lies at z = .48 and .49, just before the board's front at .47; less would sink
        // it into the wood.
        var s = Box(1.5f, .62f, .1f, .03f).Move(0, .3f, .42f).Wood(Oak).Add(Box(1.6f, .08f, .22f, .02f).Move(0, .63f, .42f).Metal(Brass),
            Box(.1f, .6f, .9f, .02f).Move(.74f, .3f, 0).Mirror().Wood(Walnut), Eyes(.2f, .09f).Move(0, .36f, .48f),
            Smile(.16f, .08f, .016f).Move(0, .21f, .49f));
        for (int i = 0; i < 9; i++)
        {
            // Nine ribs fan out from -86 to 86 degrees, nearly a half circle. A rib is .19 to each
            // side at a height of .95, about 22.6 degrees across, a little more than the step of
            // 21.5, so neighbours overlap and leave no gap. With fewer ribs, widen the step and
            // the outline together.
            float a = (i - 4) * 21.5f;
            // The outline begins at height 0, so the turn is about the rib's foot; only then is it
            // lifted to .62 behind the board.
            s.Add(Cut([new(-.08f, 0), new(.08f, 0), new(.19f, .95f), new(0, 1.05f), new(-.19f, .95f)], .06f, .02f, .04f).Turn(0, 0, -a)
                .Move(0, .62f, -.34f).Felt(i % 2 == 0 ? "#7d5a74" : "#94708a"));
        }
        return s;
    }

    /// <summary>The way of those who come close and turn back, in chalk on a stage that rises to the back: it grows on its way to the player. It is placed by its far end.</summary>
    static Solid DaredLoop()
    {
        // turn is the radius of the bend and also the distance of both lanes from the middle. far
        // is the length of the lanes, and so the z at which the bend has its centre. slope is in
        // degrees.
        const float slope = 2.6f, turn = 1.16f, far = 4.6f;
        var way = new Solid();
        // Thirteen slabs in steps of 15 degrees make the half circle, both ends included. A step
        // is about .30 long at the middle of the lane and a slab .36, so they overlap there. The
        // turn comes between two moves: out to the radius, round, then forward to the bend's
        // centre.
        for (int i = 0; i < 13; i++) way.Add(Box(.7f, .03f, .36f, .01f).Move(turn, 0, 0).Turn(i * -15).Move(0, 0, far)
            .Felt("#3f7f8c", .6f));
        way.Add(Box(.7f, .03f, far, .01f).Move(turn, 0, far / 2).Mirror().Felt("#3f7f8c", .6f));
        // A chevron that points up in its own plane. Turned by 90 degrees about the sideways axis,
        // it lies flat and points towards the player.
        Vector2[] tip = [new(-.24f, -.12f), new(0, .14f), new(.24f, -.12f), new(.24f, .06f), new(0, .32f), new(-.24f, .06f)];
        // Arrows on the right lane point towards the player, and those on the left get a further
        // half turn and point away. They stand at z = .5 to 4.1, short of the bend.
        for (int i = 0; i < 5; i++)
            way.Add(Cut(tip, .05f, .004f).Turn(0, 90).Turn(180).Move(-turn, .01f, .5f + i * .9f)
                .Add(Cut(tip, .05f, .004f).Turn(0, 90).Move(turn, .01f, .5f + i * .9f)).Felt("#f2e2bf", .6f));
        // Three arrows start as ones of the left lane and are swung round the bend by 45, 90 and
        // 135 degrees. That turns their direction as well, so at 90 the arrow points from right to
        // left and joins both lanes.
        for (int i = 0; i < 3; i++) way.Add(Cut(tip, .05f, .004f).Turn(0, 90).Turn(180).Move(-turn, .01f, 0).Turn(45 + i * 45)
            .Move(0, 0, far).Felt("#f2e2bf", .6f));
        // Lamps stand .44 from the middle of the lane, outside its edge at .35. Nine follow each
        // straight side, nine more the bend in steps of 22.5 degrees.
        for (int i = 0; i < 9; i++) way.Add(Ball(.07f, 10).Move(turn + .44f, .03f, i * .56f).Mirror().Glow(Lamp),
            Ball(.07f, 10).Move(turn + .44f, .03f, 0).Turn(i * -22.5f).Move(0, 0, far).Glow(Lamp));
        // The slope comes last, when all is laid out level. It tilts the whole about the origin,
        // so the far end stays in place and the near one sinks by about a quarter of a unit.
        return way.Turn(0, slope);
    }

    // ---------------------------------------------------------------- the vacuum cleaner

    /// <summary>
    /// A round vacuum cleaner holds its hose up like a trunk. "1" to "7" drift into it, and out of its bag again. It stands on the ground.
    /// </summary>
    static Toy VacuumCleaner()
    {
        const string shell = "#8fa9a6", belly = "#d8d5c8";
        // The brass band is as much flatter in depth as the body (.72 to .95 is about .76) and a
        // little wider, so it shows as a thin ring all round.
        var body = Egg(.95f, .72f, .72f, 32).Move(0, .86f, 0).Gloss(shell, .25f)
            .Add(Band(.7f, .965f, .74f, .88f).Size(1, 1, .76f).Metal(Brass),
            Egg(.6f, .3f, .16f, 24).Move(.05f, .5f, .54f).Gloss(belly, .3f));
        // Wheels of radius .26 with their middle at .26 touch the ground exactly. The hubs are
        // thicker than the wheels and stand out on both faces.
        foreach (int x in new[] { -1, 1 }) body.Add(Disc(.26f, .16f, .04f, 24).Move(x * .56f, .26f, .5f).Gloss(Ink, .4f),
            Disc(.12f, .2f, .02f, 18).Move(x * .56f, .26f, .5f).Metal(Brass));
        body.Add(Eyes(.27f, .2f).Move(.12f, 1.2f, .62f), Smile(.24f, .12f, .025f).Move(.12f, .82f, .73f),
            Ball(.1f, 14).Size(1, .7f, .4f).Move(.55f, .93f, .62f).Paint(Cheek),
            Ball(.1f, 14).Size(1, .7f, .4f).Move(-.34f, .93f, .66f).Paint(Cheek));
        // "floor" is an empty root. The cleaner hangs on it, as do the drifting things below, so
        // moving the cleaner doesn't drag them along.
        var toy = new Toy().Part("floor", "", P(0, 0, 0)).Part("cleaner", "floor", P(-1.15f, 0, 0), body);
        // The hose is ribbed, and ends in a wide mouth that looks up to the right.
        Vector3 On(float u) => P(.1f + .85f * u + .35f * MathF.Sin(u * 3.1f),
            1.45f * MathF.Pow(u, 1.25f) + .12f * MathF.Sin(u * 6), .05f * u);
        // On gives the hose's middle line for u from 0 to 1, measured from the trunk's origin. It
        // is sampled at 25 points, and the ribs, mouth and draught use the same function, so a
        // change of the curve carries them with it. On(1) is about (.96, 1.42, .05).
        var hose = Tube(.13f, .13f, 14, .5f, [.. Enumerable.Range(0, 25).Select(i => On(i / 24f))]).Gloss(belly, .35f);
        // Ribs are flattened balls, wider than the hose at .155 to .13. Each is tilted before it
        // is moved to its place; the angle goes from about -5 degrees near the body to -71 near
        // the mouth. Both ends of the hose are left free.
        for (int i = 1; i < 15; i++) hose.Add(Ball(.155f, 14).Size(1, .42f, 1).Turn(0, 0, -38 + 34 * MathF.Cos(i * .21f)).Move(On(i / 15f))
            .Gloss("#7d9997", .35f));
        hose.Add(Lathe(30, .02f, (0, -.05f), (.14f, -.05f), (.17f, .16f), (.44f, .5f), (.4f, .52f), (.13f, .2f), (0, .2f)).Turn(0, 0, -24)
            .Move(On(1)).Metal(Brass));
        // The draught is a child of "trunk" at the mouth's place and with its lean of -24 degrees,
        // so the lines of air keep to the mouth when the trunk moves. Bag and trunk are both
        // children of "cleaner" and move independently of each other.
        toy.Part("trunk", "cleaner", P(.55f, 1.3f, 0), hose)
            .Part("draught", "trunk", On(1), Draught().Turn(0, 0, -24))
            .Part("bag", "cleaner", P(-.72f, 1.35f, -.2f), Egg(.42f, .56f, .4f, 24).Move(-.1f, .34f, 0).Felt("#b7a07e"),
            Band(.16f, .24f, .82f, .9f).Move(-.1f, 0, 0).Felt(Dark),
            Box(.3f, .03f, .02f, .006f).Turn(0, 0, 16).Move(-.14f, .4f, .4f).Felt(Dark));
        // Empty places at x = .5 to 3.5. At rest the mouth is at about (.36, 2.72) on the same
        // floor, so "1" is nearest to it.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "floor", P(.5f * i, 2.5f, 0));
        return toy;
    }

    /// <summary>Lines of air that run together in a mouth below them.</summary>
    static Solid Draught()
    {
        var air = new Solid();
        // The outer lines start wider and lower: i = 3 starts at (1.56, 1.36) and ends at (.36,
        // .74). The tubes thicken on their way down, and each gets a cone with its tip below, as
        // an arrowhead towards the mouth.
        for (int i = -3; i <= 3; i++)
            air.Add(Tube(.012f, .035f, 8, 1, P(i * .52f, 1.9f - .06f * i * i, 0),
                P(i * .34f, 1.25f - .03f * i * i, 0), P(i * .12f, .74f, 0)), Lathe(10, 0, (0, 0), (.085f, .2f), (0, .2f)).Turn(0, 0,
                i * -12).Move(i * .1f, .58f, 0));
        // Nothing above is coloured, so one coat at the end covers all of it.
        return air.Paint(Snow);
    }

    // ---------------------------------------------------------------- the chandelier

    /// <summary>
    /// A chandelier of vain candles. Bottles hang on "1" to "6", vases stand on its crown, "7" and "8", and who carries it holds "cord1" to "cord3".
    /// It is placed by the ring to which these are tied.
    /// </summary>
    static Toy Chandelier()
    {
        const string wax = "#efe3c9";
        // The crown's origin is .7 above the ring, and its shapes are drawn that much lower to
        // make up for it: the plate's top at -1.34 is .64 below the ring. Heights of arms,
        // candles, ropes and vases are measured from this raised origin too.
        var toy = new Toy().Part("load", "", P(0, 0, 0)).Part("lamp", "load", P(0, 0, 0), Disc(.14f, .1f, .02f, 20).Metal(Brass),
            Limb(P(0, 0, 0), P(0, -.7f, 0), .025f, .025f, 8).Metal(Brass))
            .Part("crown", "lamp", P(0, .7f, 0), Lathe(30, .03f, (0, -2.45f), (.08f, -2.42f), (.2f, -2.2f), (.14f, -2), (.3f, -1.8f),
            (.2f, -1.55f), (.1f, -1.3f), (0, -1.25f)).Metal("#d7b25c", .25f),
                Lathe(36, .02f, (0, -1.42f), (1.02f, -1.42f), (1.06f, -1.34f), (0, -1.34f)).Size(1, 1, .6f).Metal("#d7b25c", .25f));
        for (int i = 0; i < 6; i++)
        {
            // Arms stand at x = -1.65 to 1.65. Those with an even index come forward, the others
            // go back by less than half as much, so neighbours don't line up. The two middle arms
            // end at -1.96, the outermost at -1.72.
            float x = (i - 2.5f) * .66f, deep = .34f * MathF.Cos((i - 2.5f) * .6f) * (i % 2 == 0 ? 1 : -.4f),
                low = -2.02f + .12f * MathF.Abs(i - 2.5f);
            toy.On("crown", Tube(.035f, .035f, 8, .5f, P(0, -2.1f, 0), P(x * .5f, -2.34f, deep * .6f),
                P(x * .9f, -2.28f, deep), P(x, low, deep)).Metal("#d7b25c", .25f), Lathe(20, .01f, (0, low), (.2f, low),
                (.23f, low + .06f), (0, low + .05f)).Move(x, 0, deep).Metal("#d7b25c", .25f));
            // Each candle has closed eyes and its nose in the air.
            var candle = Lathe(20, .03f, (0, 0), (.135f, 0), (.13f, .46f), (.09f, .5f), (0, .5f)).Paint(wax)
                .Add(Ball(.035f, 10).Move(.01f, .25f, .14f).Paint(Cheek), Egg(.05f, .11f, .05f, 14).Move(0, .63f, 0).Glow(Lamp),
                Tube(.009f, .009f, 5, 1, P(-.04f, .15f, .135f), P(0, .14f, .14f), P(.045f, .165f, .132f)).Paint(Ink));
            foreach (int e in new[] { -1, 1 }) candle.Add(Tube(.01f, .01f, 5, 1, P(e * .055f - .03f, .31f, .125f),
                P(e * .055f, .335f, .133f), P(e * .055f + .03f, .31f, .125f)).Paint(Ink));
            // Each candle is a part with its origin in its dish, .05 above the end of the arm, and
            // can lean or move without the crown.
            toy.Part($"candle{i + 1}", "crown", P(x, low + .05f, deep), candle);
            // Rope ends repeat the heights -2.85, -3.15 and -3.45, so bottles side by side hang at
            // least .3 apart in height.
            float end = -2.85f - .3f * (i % 3);
            // "rope" is an empty pivot at the arm's end. The visible line and the numbered place
            // for the bottle both hang on it: a turn of the rope swings them together, while the
            // line can be changed without moving the bottle's place. The length is end - low, for
            // the first one -1.13.
            toy.Part($"rope{i + 1}", "crown", P(x, low, deep)).Part($"line{i + 1}", $"rope{i + 1}", P(0, 0, 0),
                Limb(P(0, 0, 0), P(0, end - low, 0), .012f, .012f, 5).Paint(Cream), Ball(.035f, 8).Move(0, end - low, 0).Metal(Brass))
                .Part($"{i + 1}", $"rope{i + 1}", P(0, end - low, 0));
        }
        // The vases' places lie on the upper face of the crown's plate, which is at the same
        // height, -1.34.
        toy.Part("7", "crown", P(-.62f, -1.34f, .1f)).Part("8", "crown", P(.62f, -1.34f, .1f));
        // Each cord has its origin at the carrier's end, and its mesh leads back to the ring by
        // the opposite offset. Cords hang on "load" and not on "lamp", so they don't turn with the
        // lamp.
        for (int i = -1; i <= 1; i++) toy.Part($"cord{i + 2}", "load", P(i * .95f, .32f, .3f), Limb(P(0, 0, 0), P(-i * .95f, -.32f, -.3f), .014f, .014f, 6).Paint(Cream));
        return toy;
    }

    /// <summary>On a board: a bottle on its rope, which swings to and fro or hangs still.</summary>
    static Solid Hung(bool swings)
    {
        // The rope's upper end is at the origin when the turn is made, so rope and bottle lean
        // about it. Hanging still, the bottle comes to (.1, -.06), and the sight on the still-sign
        // is put at almost the same place.
        static Solid At(float lean, string colour) => Placards.Line(.02f, Ink, (0, 0), (0, -.28f)).Add(Placards.Bottle(colour).Size(.7f, .7f, 1).Move(0, -.5f, 0))
            .Turn(0, 0, lean).Move(.1f, .44f, 0);
        // Swinging is shown by both ends of the swing at once, the left bottle pale and the right
        // one in full colour, with arrows both ways.
        return !swings ? At(0, "#2f7fc4") : At(-32, "#b4cbe0").Add(At(32, "#2f7fc4")).Put(Placards.Arrow(), .27f, -.39f, .5f).Put(Placards.Arrow().Turn(0, 0, 180), -.07f, -.39f, .5f);
    }

    /// <summary>A lampshade on the ground. "1" walks below it, and lifts it to see.</summary>
    static Toy Lampshade()
    {
        // The profile goes up the outside, over the top and back down within, which leaves a
        // hollow that is open below for whoever walks there.
        var shade = Lathe(30, .02f, (.5f, 0), (.62f, 0), (.36f, .82f), (0, .84f), (0, .8f), (.3f, .78f)).Felt("#b9cfc6")
            .Add(Band(.57f, .635f, 0, .07f).Felt(Dark), Band(.33f, .38f, .76f, .83f).Felt(Dark));
        // The fringe is 18 balls, .349 radians or 20 degrees apart, a full circle. It hangs .08
        // below the shade's edge; the shade is placed at .12, so the fringe clears the ground by
        // .04.
        for (int i = 0; i < 18; i++) shade.Add(Ball(.03f, 8).Move(.61f * MathF.Sin(i * .349f), -.05f, .61f * MathF.Cos(i * .349f))
            .Felt(Plank));
        // Walker and shade are siblings below "walk": moving "walk" takes both along, and the
        // shade can be lifted without lifting "1".
        return new Toy().Part("walk", "", P(0, 0, 0)).Part("1", "walk", P(0, 0, 0)).Part("shade", "walk", P(0, .12f, 0), shade);
    }

    // ---------------------------------------------------------------- everybody plays furniture

    static Solid Boots(float apart, float size = 1) => Lathe(16, .02f, (0, 0), (.12f, 0), (.1f, .26f), (.13f, .3f), (0, .3f))
        .Add(Egg(.11f, .075f, .17f, 14).Move(0, .06f, .12f)).Size(size).Paint(Red)
        .Add(Band(.07f, .135f, .25f, .31f).Size(size).Paint(Sun)).Move(apart, 0, 0).Mirror();

    /// <summary>
    /// Only the plain lamp and the plain coat stand use this foot. Their posing twins have boots
    /// instead, which is one sign by which to tell them apart.
    /// </summary>
    static Solid Foot() => Lathe(28, .02f, (0, 0), (.34f, 0), (.34f, .05f), (.08f, .12f), (0, .13f)).Wood(Walnut);

    /// <summary>On a board: a standing lamp, or somebody below a lampshade.</summary>
    static Solid Painted(bool poses) => Cut([new(-.28f, .1f), new(.28f, .1f), new(.17f, .42f), new(-.17f, .42f)], .1f, .01f).Paint(poses ? "#f0b02e" : "#bfb394")
        .Add(poses ? Cut([new(-.17f, -.24f), new(.17f, -.24f), new(.14f, .1f), new(-.14f, .1f)], .07f, .01f).Paint(Navy)
            .Add(Box(.14f, .2f, .09f, .01f).Move(.1f, -.32f, 0).Add(Box(.2f, .08f, .09f, .01f).Move(.13f, -.4f, 0)).Mirror().Paint(Red))
            : Placards.Line(.03f, Walnut, (0, .1f), (0, -.4f)).Add(Box(.34f, .06f, .07f, .01f).Move(0, -.41f, 0).Paint(Walnut))).Move(.1f, 0, 0);

    /// <summary>A standing lamp, or somebody below a lampshade.</summary>
    static Toy StandingLamp(bool poses)
    {
        // Both versions share the shade's shape and differ in its colours, so a change here alters
        // the real lamp and the poser alike.
        var s = Lathe(30, .02f, (0, 1.36f), (.56f, 1.36f), (.34f, 2.02f), (0, 2.04f)).Felt(poses ? "#efc774" : "#dccb9f")
            .Add(Band(.5f, .575f, 1.34f, 1.42f).Felt(poses ? Coral : "#b58f80"), Band(.32f, .36f, 1.96f, 2.04f).Felt(poses ? Coral
            : "#b58f80"));
        if (!poses) return s.Add(Foot(), Limb(P(0, .1f, 0), P(0, 1.4f, 0), .035f, .035f, 10).Wood(Walnut),
            Limb(P(.3f, 1.36f, .2f), P(.3f, 1.08f, .2f), .008f, .008f, 5).Paint(Fold), Ball(.03f, 8).Move(.3f, 1.06f, .2f).Metal(Brass));
        // The head's top is at 1.4, just inside the shade, whose edge is at 1.36. The face below
        // has a nose and mouth but no eyes.
        return s.Add(Lathe(22, .04f, (0, .28f), (.17f, .28f), (.22f, .55f), (.2f, .9f), (.1f, 1.06f), (0, 1.08f)).Paint(Navy),
            Star(.12f, .04f).Move(0, .78f, .2f).Paint(Sun), Ball(.2f, 18).Move(0, 1.2f, 0).Paint(Skin),
            Ball(.065f, 12).Move(0, 1.21f, .22f).Paint(Coral),
            Tube(.013f, .013f, 6, 1, P(-.07f, 1.1f, .17f), P(0, 1.08f, .185f), P(.07f, 1.1f, .17f)).Paint(Ink), Boots(.13f),
            Tube(.05f, .045f, 8, 1, P(.2f, .92f, 0), P(.3f, .66f, .06f), P(.24f, .42f, .06f)).Mirror().Paint(Navy));
    }

    /// <summary>A curtain on its rail, or somebody who holds one up before himself.</summary>
    static Toy Curtain(bool poses)
    {
        string cloth = poses ? "#d9655a" : "#b98a84", dark = poses ? "#b94a45" : "#a0726e";
        // The poser's hem ends at .42. His boots, enlarged by 1.25, reach about .39 and show below
        // it; the plain curtain nearly touches the ground.
        float low = poses ? .42f : .1f;
        var s = Limb(P(-.78f, 2.05f, 0), P(.78f, 2.05f, 0), .03f, .03f, 8).Metal(Brass)
            .Add(Ball(.06f, 12).Move(.8f, 2.05f, 0).Mirror().Metal(Brass),
            Limb(P(.74f, 0, -.14f), P(.74f, 2.05f, -.06f), .03f, .03f, 8).Mirror().Wood(Walnut),
            Box(.1f, .05f, .5f, .02f).Move(.74f, .03f, -.1f).Mirror().Wood(Walnut));
        for (int i = -4; i <= 4; i++)
        {
            // The poser's cloth bulges most in the middle, by .17, and only about .02 at the outer
            // folds, since the cosine falls towards i = 4 and -4. A plain curtain gets the same
            // slight .02 all along.
            float belly = poses ? .17f * MathF.Cos(i * .36f) : .02f;
            s.Add(Tube(.085f, .1f, 10, .5f, P(i * .145f, 2, 0), P(i * .145f, 1.2f, belly), P(i * .155f, .8f, belly * 1.2f),
                P(i * .16f, low, belly * .5f)).Felt(i % 2 == 0 ? cloth : dark));
        }
        // His hands lie on the rail, at its height of 2.05, and his head looks over it from a
        // little behind.
        return !poses ? s : s.Add(Boots(.17f, 1.25f), Ball(.085f, 12).Move(.42f, 2.05f, .08f).Mirror().Paint(Snow),
            Ball(.17f, 18).Move(0, 2.16f, -.06f).Paint(Skin), Band(.15f, .182f, 2.15f, 2.24f).Move(0, 0, -.06f).Paint(Ink),
            Eyes(.065f, .045f).Move(0, 2.2f, .1f),
            Lathe(24, .015f, (0, 2.28f), (.27f, 2.28f), (.27f, 2.31f), (.15f, 2.33f), (.13f, 2.47f), (0, 2.49f)).Move(0, 0, -.06f)
            .Paint(Navy));
    }

    /// <summary>A coat stand, or the pirate, who won't leave.</summary>
    static Toy Coats(bool poses)
    {
        string coat = poses ? "#3f78b5" : "#8b9fb3", dark = poses ? Navy : "#71849a";
        // The pole starts at .1 on the real stand. Behind the pirate it starts at 1.5, the top of
        // the coat, so no pole shows between his boots.
        var s = Lathe(28, .04f, (0, .42f), (.42f, .42f), (.34f, 1.1f), (.2f, 1.46f), (0, 1.5f)).Size(1, 1, .6f).Felt(coat)
            .Add(Tube(.08f, .07f, 10, 1, P(.2f, 1.38f, 0), P(.44f, 1.1f, .03f), P(.46f, .74f, .06f)).Mirror().Felt(coat),
            Box(.03f, .9f, .03f, .01f).Move(0, .9f, .235f).Turn(0, 0, 0).Felt(dark),
            Limb(P(0, 1.9f, -.1f), P(.5f, 2.12f, -.1f), .03f, .025f, 8).Mirror().Wood(Walnut),
            Ball(.05f, 10).Move(.5f, 2.13f, -.1f).Mirror().Wood(Oak),
            Limb(P(0, poses ? 1.5f : .1f, -.1f), P(0, 2.1f, -.1f), .04f, .04f, 8).Wood(Walnut));
        // The buttons step back by .03 each as they go up, because the coat narrows towards the
        // shoulders.
        for (int i = 0; i < 3; i++) s.Add(Ball(.035f, 10).Move(.07f, .7f + i * .22f, .25f - .03f * i).Paint(poses ? Sun : Fold));
        Vector2[] hat = [new(-.42f, 0), new(.42f, 0), new(.36f, .16f), new(.12f, .3f), new(-.12f, .3f), new(-.36f, .16f)];
        s.Add(Cut(hat, .16f, .03f, .05f).Move(0, 1.86f, .02f).Felt(poses ? Ink : "#5c6470"));
        // The plain stand ends here with its foot; the face, boots and hat star below belong to
        // the pirate alone.
        if (!poses) return s.Add(Foot());
        // The head fills the gap between the coat's top at 1.5 and the hat at 1.86. One eye is a
        // flat disc, the other a small ball, so they can't be made with Mirror.
        return s.Add(Star(.09f, .03f).Move(0, 2, .12f).Paint(Cream), Ball(.2f, 18).Move(0, 1.68f, .02f).Paint(Skin),
            Egg(.075f, .075f, .12f, 14).Move(0, 1.68f, .27f).Paint(Coral), Egg(.17f, .1f, .08f, 16).Move(0, 1.54f, .14f).Paint(Ink),
            Boots(.17f, 1.25f),
            Disc(.05f, .03f, .01f, 14).Move(-.085f, 1.77f, .19f).Paint(Ink), Ball(.03f, 8).Move(.085f, 1.77f, .19f).Paint(Ink));
    }

    /// <summary>An armchair below a sheet. Two eyes look out of a hole in it, which only a scope shows.</summary>
    static Toy Armchair()
    {
        var s = Box(1.7f, .75f, 1.1f, .2f).Move(0, .42f, 0).Felt(Sheet).Add(Box(1.5f, 1.65f, .42f, .2f).Move(0, .85f, -.42f).Felt(Sheet),
            Box(.36f, 1.02f, 1.12f, .16f).Move(.78f, .52f, .03f).Mirror().Felt("#e7eaec"));
        // Nine folds run down the front, just before the seat's face at z = .55, and spread and
        // thicken towards the ground.
        for (int i = -4; i <= 4; i++) s.Add(Limb(P(i * .2f, .7f, .56f), P(i * .22f, .04f, .6f), .03f, .07f, 8)
            .Felt(i % 2 == 0 ? Fold : Sheet));
        // The hole lies on the front of the backrest, at z = -.21, and the eyes a little before
        // it. The pupils are set one by one at .075 and -.065: both are .005 to the right of their
        // eyes, so they look the same way, which mirrored ones wouldn't.
        return s.Add(Egg(.2f, .075f, .02f, 18).Move(0, 1.2f, -.205f).Paint(Ink),
            Ball(.032f, 10).Move(.07f, 1.2f, -.19f).Mirror().Paint(Snow), Ball(.015f, 8).Move(.075f, 1.2f, -.163f).Paint(Ink),
            Ball(.015f, 8).Move(-.065f, 1.2f, -.163f).Paint(Ink));
    }

    /// <summary>A wardrobe with one open door, to lean out of at the left.</summary>
    static Toy Wardrobe()
    {
        // The door panels lie on the body's front at z = .3. They are .6 wide with their middles
        // at .36, which leaves a gap of .12 between them, and the knobs at .1 are near that gap.
        var s = Box(1.5f, 2.5f, .8f, .04f).Move(0, 1.32f, -.1f).Wood("#9c8468")
            .Add(Box(1.64f, .14f, .96f, .04f).Move(0, 2.62f, -.08f).Wood(Walnut),
            Box(1.6f, .16f, .92f, .04f).Move(0, .1f, -.08f).Wood(Walnut),
            Box(.6f, 2.1f, .05f, .03f).Move(.36f, 1.32f, .31f).Wood("#b39a7b"),
            Box(.6f, 2.1f, .05f, .03f).Move(-.36f, 1.32f, .31f).Wood("#b39a7b"),
            Ball(.04f, 10).Move(.1f, 1.3f, .36f).Mirror().Metal(Brass), Box(.85f, .34f, .12f, .05f).Move(0, 2.82f, .2f).Wood("#9c8468"));
        return s;
    }

    /// <summary>A loading board on long legs, placed by its top.</summary>
    static Solid LoadingBoard()
    {
        // The origin is at the top face, so things set at 0 stand on the board. The legs go down
        // to -5 and spread slightly; a single brace crosses between the front ones.
        var s = Box(1.9f, .09f, 1.1f, .02f).Move(0, -.05f, 0).Wood("#b99b74")
            .Add(Box(1.94f, .13f, .06f, .02f).Move(0, -.1f, .56f).Paint(Shade),
            Limb(P(.8f, -.1f, .3f), P(.86f, -5, .34f), .06f, .07f, 8).Mirror().Wood(Oak),
            Limb(P(-.8f, -.2f, .3f), P(.8f, -1.2f, .3f), .025f, .025f, 6).Wood(Oak));
        // Five thin lines across the top mark the planks. They are centred at 0 and rise about
        // .006, just enough to show above the board.
        for (int i = -2; i <= 2; i++) s.Add(Box(.02f, .012f, 1.08f, .004f).Move(i * .38f, 0, 0).Paint(Walnut));
        return s;
    }
}

/*
 * Lists one chapter's models and builds them in code from simple solids such as lathes, boxes,
 * limbs and tubes. A builder typically starts a Toy with a root part whose parent is the empty
 * name, then hangs further parts on earlier ones by name, so that a part moves with its parent.
 * Parts named by a bare number mark the place where something is to stand. Shutters draws rows of
 * bays, which Stock crowns with a bell and Site shows half built. The stock and digits tables are
 * shared data that no method changes.
 */
namespace Models;

/// <summary>Levels 81 to 90: carousels, and far behind them the thirteen shutters that are being built for the last one.</summary>
public sealed class Stocktaking : Chapter
{
    /// <summary>
    /// The list is made anew at each read of the property, but the toys are not: an entry holds a
    /// function, and geometry is built when that function is called. The two arrays of the cupboard
    /// are rows from the bottom up, so 3, 1 and 5 stand below 2, 6 and 4.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("carousel", Kind.Hanging, () => Carousel(1)),
        new("carousel-tower", Kind.Hanging, () => Carousel(2)),
        new("carousel-mill", Kind.Hanging, CarouselMill),
        new("airship", Kind.Hanging, () => Airship(1)),
        new("airship-back", Kind.Hanging, () => Airship(-1)),
        new("cupboard", Kind.Hanging, () => Shutters([3, 1, 5], [2, 6, 4])),
        new("stocktaking", Kind.Hanging, Stock),
        new("hat-trick", Kind.Hanging, HatTrick),
        new("camel-laden", Kind.Hanging, Camel),
        new("stock-forklift", Kind.Hanging, Forklift),
        new("cradle", Kind.Hanging, Cradle),
        new("stock-site-1", Kind.Hanging, () => Site(1)),
        new("stock-site-2", Kind.Hanging, () => Site(2)),
        new("stock-site-3", Kind.Hanging, () => Site(3)),
    ];

    // ---------------------------------------------------------------- the carousel

    const int Riders = 4;
    /// <summary>
    /// The riders' circle at .78 lies between the house wall at .58 and the rim at 1, so a change
    /// to one of the three needs a look at the others.
    /// </summary>
    const float Storey = 1.5f, Rim = 1, Orbit = .78f, House = .58f, Middle = .98f;

    /// <summary>
    /// Four ponies go round a house that hides two of them, with "1" to "4" above their backs. On the floor above turn four tubs, "5" to
    /// "8". It is placed by its lowest floor.
    /// </summary>
    static Toy Carousel(int floors)
    {
        var toy = new Toy().Part("stand", "", P(0, 0, 0),
            Lathe(24, .03f, (0, -5), (.2f, -5), (.13f, -.6f), (.5f, -.1f), (0, -.1f)).Paint(Dark));
        for (int floor = 0; floor < floors; floor++)
        {
            string turn = $"turn{floor + 1}";
            toy.Part(turn, "stand", P(0, floor * Storey, 0), Floor());
            if (floor == floors - 1) toy.On(turn, Roof().Move(0, Storey - .08f, 0));
            for (int i = 0; i < Riders; i++)
            {
                float angle = 45 + i * 90;
                int number = floor * Riders + i + 1;
                // The solid is moved out and then turned, while a part takes a plain position, so
                // the same step is worked out here as a vector: (0, 0, .78) turned by 45 degrees
                // gives about (.55, 0, .55). Both have to use the same angle and Orbit, or the
                // number drifts off its rider.
                var at = Vector3.Transform(P(0, 0, Orbit), Quaternion.CreateFromYawPitchRoll(angle * Angles.Degree, 0, 0));
                // The rider is drawn into the floor's own solid, and the number hangs on a seat
                // beside it, so a pose that moves a seat moves the number and not the pony. A
                // tub's number lies at .3, the height of its closed top.
                toy.On(turn, (floor == 0 ? Pony(i % 2 == 0 ? Cream : "#e3cdb4") : Tub(i % 2 == 0 ? Pale : Cream)).Move(0, 0, Orbit)
                    .Turn(angle))
                    .Part($"seat{number}", turn, at).Part($"{number}", $"seat{number}", floor == 0 ? P(0, Middle, .06f) : P(0, .3f, 0));
            }
        }
        return toy;
    }

    /// <summary>A windmill stands on the carousel's roof, with "5" to "8" on its sails and "9" in their middle.</summary>
    static Toy CarouselMill()
    {
        const float hub = 2.76f, front = .6f, reach = .93f;
        // The tower is added to the stand, so it keeps still while the roof, which hangs on turn1,
        // goes round at its foot. Its wall, of radius .56 at 1.5 and .36 at 2.86, swallows the
        // roof's ball, mast and pennant, since the mast ends at 1.42 + 1 = 2.42.
        var tower = Lathe(12, .02f, (0, Storey), (.56f, Storey), (.36f, hub + .1f), (0, hub + .1f)).Paint(Cream)
            .Add(Lathe(12, .03f, (0, hub + .08f), (.45f, hub + .08f), (.3f, hub + .34f), (.04f, hub + .52f), (0, hub + .52f)).Paint(Plum),
                Limb(P(0, hub, 0), P(0, hub, front), .05f, .05f, 10).Wood(Walnut));
        var toy = Carousel(1).On("stand", tower).Part("sails", "stand", P(0, hub, front), Disc(.12f, .1f, .02f, 16).Paint(Dark));
        for (int i = 0; i < 4; i++)
        {
            // The sail's turn is negative because a positive one about z goes against the clock,
            // so "5" is at the top, "6" at the right, "7" at the bottom and "8" at the left.
            float a = i * MathF.PI / 2;
            toy.On("sails", Shows.OneSail(i % 2 == 0 ? Dark : Shade).Size(.69f).Turn(0, 0, -90 * i))
                .Part($"{i + 5}", "sails", P(MathF.Sin(a) * reach, MathF.Cos(a) * reach, .07f));
        }
        return toy.Part("9", "sails", P(0, 0, .09f));
    }

    static Solid Floor()
    {
        var floor = Lathe(48, .015f, (0, -.1f), (Rim - .05f, -.1f), (Rim, -.06f), (Rim, 0), (0, 0)).Wood(Plank).Add(
            Band(Rim - .03f, Rim + .02f, -.12f, -.03f).Paint(Shade),
            Lathe(40, .015f, (0, 0), (House, 0), (House, Storey - .1f), (0, Storey - .1f)).Paint(Pale),
            Band(House - .02f, House + .03f, 0, .12f).Paint(Dark),
            Band(House - .02f, House + .03f, Storey - .26f, Storey - .1f).Paint(Dark));
        for (int i = 0; i < 8; i++)
            floor.Add(Box(.3f, .84f, .03f, .012f).Move(0, .68f, House - .02f).Turn(i * 45).Paint(Cream),
                Box(.22f, .76f, .03f, .01f).Move(0, .68f, House - .01f).Turn(i * 45).Gloss("#bfe0e4", .15f));
        for (int i = 0; i < 20; i++) floor.Add(Ball(.026f, 8).Move(0, -.075f, Rim + .02f).Turn(i * 18).Glow(Lamp));
        return floor;
    }

    /// <summary>A round tent with a scalloped edge, a ball and a pennant.</summary>
    static Solid Roof()
    {
        const int gores = 16;
        const float wide = 360f / gores;
        // With 32 segments a gore is exactly two of them wide. A point's direction is divided by
        // 22.5 and even results get Shade: 10 degrees gives 370 / 22.5, so 16, and 30 degrees
        // gives 17. Adding 360 shifts the count by 16, which leaves odd and even as they were.
        // What lies at .02 or below stays Cream.
        var roof = Lathe(gores * 2, 0, (0, 0), (Rim + .06f, 0), (Rim + .06f, .05f), (.5f, .25f), (.1f, .52f), (0, .52f)).Felt(Cream)
            .Where(p => p.Y > .02f && (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Shade);
        for (int i = 0; i < gores; i++)
            roof.Add(Disc(.2f, .02f, .005f, 16).Size(1, .6f, 1).Move(0, .03f, Rim + .06f).Turn((i + .5f) * wide)
                .Felt(i % 2 == 0 ? Shade : Cream));
        return roof.Add(Ball(.09f, 16).Move(0, .58f, 0).Metal(Brass), Limb(P(0, .6f, 0), P(0, 1, 0), .015f, .015f, 6).Metal(Brass),
            Cut([new(0, 0), new(.34f, .1f), new(0, .2f)], .015f, .004f).Move(0, .78f, 0).Felt(Plum));
    }

    /// <summary>It gallops to the right on its pole.</summary>
    static Solid Pony(string coat)
    {
        var pony = Egg(.2f, .11f, .1f, 18).Move(0, .3f, 0).Add(Limb(P(.13f, .33f, 0), P(.25f, .53f, 0), .085f, .055f, 12),
            Egg(.11f, .055f, .052f, 14).Turn(0, 0, -38).Move(.3f, .54f, 0));
        foreach (float z in new[] { .05f, -.05f })
            pony.Add(Tube(.045f, .028f, 8, 1, P(.13f, .25f, z), P(.25f, .2f, z), P(.22f + z * .6f, .08f, z)),
                Tube(.05f, .028f, 8, 1, P(-.13f, .25f, z), P(-.19f, .15f, z), P(-.3f + z * .6f, .1f, z)),
                Egg(.018f, .045f, .015f, 8).Move(.24f, .62f, z * .7f));
        // Paint covers what has been gathered so far, so body, legs and ears must come before this
        // call, and tail, mane, saddle and eyes after it.
        pony.Paint(coat).Add(Tube(.045f, .02f, 8, 1, P(-.19f, .34f, 0), P(-.3f, .35f, 0), P(-.36f, .2f, 0)).Felt(Dark),
            Tube(.03f, .03f, 8, 1, P(.07f, .42f, 0), P(.15f, .53f, 0), P(.24f, .61f, 0)).Felt(Dark),
            Egg(.09f, .05f, .108f, 16).Move(-.02f, .365f, 0).Paint(Shade));
        foreach (float z in new[] { .045f, -.045f }) pony.Add(Ball(.016f, 8).Move(.3f, .56f, z).Paint(Ink));
        return pony.Add(Limb(P(-.02f, 0, 0), P(-.02f, Storey - .1f, 0), .018f, .018f, 8).Metal(Brass));
    }

    static Solid Tub(string colour) =>
        Lathe(24, .02f, (0, 0), (.13f, 0), (.2f, .14f), (.2f, .3f), (0, .3f)).Paint(colour).Add(Band(.18f, .215f, .22f, .27f).Metal(Brass));

    // ---------------------------------------------------------------- the airship

    /// <summary>
    /// An airship with a tray, "1", leads three drones, "2" to "4", which fly in formation behind it. It is placed by its middle.
    /// </summary>
    static Toy Airship(int way)
    {
        var ship = Egg(.78f, .36f, .36f, 32).Paint(Pale).Where(p => p.Y < -.13f, Cream).Add(
            Ball(.08f, 14).Move(.78f, 0, 0).Metal(Brass), Limb(P(-.74f, 0, 0), P(-.9f, 0, 0), .05f, .03f, 10).Metal(Steel));
        for (int i = 0; i < 4; i++)
            ship.Add(Cut([new(-.45f, .24f), new(-.8f, .5f), new(-.92f, .48f), new(-.76f, .06f)], .04f, .012f, .03f).Turn(0, i * 90)
                .Paint(Shade));
        // The hull narrows towards the nose, so the eyes' depth falls with the square of x: .33 -
        // .2 * .04 = .322 for the one at .2, and about .291 for the one at .44.
        foreach (float x in new[] { .2f, .44f })
            ship.Add(Egg(.095f, .12f, .05f, 16).Move(x, .09f, .33f - .2f * x * x).Paint(Snow),
                Ball(.05f, 12).Move(x + .025f, .08f, .375f - .2f * x * x).Paint(Ink));
        ship.Add(Ball(.06f, 12).Size(1, .7f, .4f).Move(.08f, -.06f, .35f).Paint("#e9a99b"),
            Tube(.016f, .016f, 8, .5f, P(.2f, -.08f, .345f), P(.28f, -.14f, .325f), P(.38f, -.14f, .305f), P(.46f, -.07f, .3f)).Paint(Ink),
            Lathe(24, .015f, (0, .3f), (.19f, .3f), (.18f, .38f), (.25f, .48f), (.2f, .54f), (0, .54f)).Move(.3f, -.02f, .02f).Felt(Dark),
            Band(.17f, .2f, .31f, .36f).Move(.3f, -.02f, .02f).Metal(Brass), Star(.05f, .02f).Move(.3f, .41f, .24f).Metal(Brass),
            Box(1, .05f, .42f, .015f).Move(0, -.895f, 0).Wood(Plank), Box(1.02f, .09f, .03f, .01f).Move(0, -.9f, .215f).Paint(Shade),
            Limb(P(.47f, -.88f, .1f), P(.4f, -.26f, .1f), .013f, .013f, 6).Mirror().Paint(Dark));
        // Size(way, 1, 1) with -1 mirrors the ship's solid alone. Positions of parts are not
        // touched by it, so the screw and the drones carry the factor themselves, and "1" needs
        // none as it is at x = 0. The drones hang on the sky, beside the ship, so a tilt of the
        // ship does not tilt them.
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("ship", "sky", P(0, 0, 0), ship.Size(way, 1, 1))
            .Part("screw", "ship", P(-.92f * way, 0, 0), Box(.03f, .62f, .09f, .012f).Metal(Brass), Ball(.05f, 10).Metal(Steel))
            .Part("1", "ship", P(0, -.87f, 0)).Part("drones", "sky", P(-1.6f * way, 0, 0));
        for (int i = 2; i <= 4; i++) toy.Part($"{i}", "drones", P(0, 0, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the hat trick

    /// <summary>
    /// Two rails pass behind a giant hat. On the lower one roll "1" to "3", on the upper one "4" and "5" the other way; "6" to "8" stand on
    /// the hat, "9" and "10" at both ends of the foot. It is placed by its lower rail.
    /// </summary>
    static Toy HatTrick()
    {
        const string hatter = "#6d4a80";
        const float behind = -.62f, upper = .74f, foot = -1.16f, deep = .6f;
        var stage = Box(3.7f, .1f, .7f, .03f).Move(0, foot - .05f, 0).Wood(Plank)
            .Add(Box(3.72f, .13f, .03f, .01f).Move(0, foot - .06f, .36f).Paint(Shade),
            Limb(P(1.38f, upper, behind - .1f), P(1.38f, foot, behind - .1f), .04f, .05f, 8).Mirror().Wood(Oak),
            Limb(P(1.1f, foot, 0), P(1.1f, -4.5f, 0), .08f, .1f, 10).Mirror().Wood(Oak),
            Lathe(24, .03f, (0, foot), (.4f, foot), (.34f, -.12f), (0, -.12f)).Paint(Pale));
        foreach (var (floor, width) in new[] { (0, 3.9f), (upper, 2.9f) })
            stage.Add(Box(width, .07f, .3f, .02f).Move(0, floor - .035f, behind).Wood(Plank),
                Box(width + .02f, .11f, .03f, .01f).Move(0, floor - .05f, behind + .16f).Paint(Shade),
                Box(width - .1f, .54f, .03f, .01f).Move(0, floor + .27f, behind - .17f).Paint(Dark));
        var crown = Lathe(36, .05f, (0, 0), (.66f, 0), (.62f, .3f), (.56f, .95f), (.6f, 1.34f), (0, 1.34f)).Felt(hatter)
            .Add(Band(.6f, .68f, .04f, .22f).Felt(Cream), Band(.57f, .625f, 1.28f, 1.36f).Felt(Shade));
        // Each lifts a point by .2 times its x squared, so the brim curls up at the sides, by
        // about .25 at x = 1.12, and stays level at the front and back, where x is 0.
        var brim = Lathe(36, .02f, (0, -.1f), (1.08f, -.1f), (1.12f, -.06f), (1.08f, -.02f), (0, -.02f)).Felt(hatter)
            .Each((ref q) => q.At.Y += .2f * q.At.X * q.At.X);
        var hat = crown.Add(brim).Size(1, 1, deep).Add(Star(.12f, .04f).Move(0, .13f, .42f).Metal(Brass));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), stage, hat).Part("low", "stage", P(0, 0, behind))
            .Part("high", "stage", P(0, upper, behind));
        // What rolls hangs on low, so one shift of that part moves the three together, whereas "6"
        // to "8" stay with the stage. For i = 0 this gives "1" at x = -.46 and "6" at -.36.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "low", P((i - 1) * .46f, 0, 0))
            .Part($"{i + 6}", "stage", P((i - 1) * .36f, 1.35f, 0));
        for (int i = 0; i < 2; i++) toy.Part($"{i + 4}", "high", P((i - .5f) * .46f, 0, 0))
            .Part($"{i + 9}", "stage", P((i * 2 - 1) * 1.5f, foot, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the camel

    /// <summary>
    /// A wooden camel on wheels rolls along a rail. It carries a long table on both humps, "1" and "2", and a golden tray on its head, "3".
    /// </summary>
    static Toy Camel()
    {
        const string coat = "#a5683f", pale = "#e6c79a";
        var rail = Box(3.6f, .07f, .5f, .02f).Move(0, -.035f, 0).Wood(Plank)
            .Add(Box(3.6f, .12f, .04f, .012f).Move(0, -.05f, .26f).Paint(Shade));
        for (int i = 0; i < 4; i++) rail.Add(Limb(P((i - 1.5f) * 1.1f, -.05f, 0), P((i - 1.5f) * 1.1f, -4.5f, 0), .05f, .06f, 8).Wood(Oak));
        var wheel = Disc(.13f, .06f, .015f, 20).Paint(Dark).Add(Disc(.05f, .08f, .01f, 12).Metal(Brass));
        var camel = Egg(.56f, .26f, .24f, 26).Move(0, .86f, 0).Add(Egg(.19f, .26f, .18f, 18).Move(.25f, 1.04f, 0).Mirror(),
            Tube(.15f, .1f, 14, .6f, P(.4f, .86f, 0), P(.68f, .78f, 0), P(.84f, .98f, 0), P(.88f, 1.2f, 0)));
        foreach (float z in new[] { .12f, -.12f }) camel.Add(Limb(P(.34f, .78f, z), P(.36f, .22f, z), .085f, .055f, 10).Mirror());
        camel.Paint(coat).Add(Box(1.1f, .06f, .4f, .02f).Move(0, .19f, 0).Paint(Shade), wheel.Move(.38f, .13f, .2f).Mirror(),
            Tube(.025f, .04f, 8, 1, P(-.54f, .92f, 0), P(-.66f, .8f, 0), P(-.66f, .6f, 0)).Felt(Dark),
            Egg(.16f, .262f, .246f, 18).Move(0, .87f, 0).Felt(Shade), Band(.1f, .13f, 0, .03f).Move(.25f, 1.27f, 0).Mirror().Metal(Brass));
        camel.Add(Box(1.3f, .05f, .5f, .015f).Move(-.1f, 1.305f, 0).Wood(Plank),
            Box(1.32f, .07f, .03f, .01f).Move(-.1f, 1.29f, .26f).Paint(Dark));
        for (int i = 0; i < 7; i++)
            camel.Add(Cut([new(-.09f, 0), new(.09f, 0), new(0, -.15f)], .015f, .004f).Move(i * .18f - .64f, 1.26f, .26f)
                .Felt(i % 2 == 0 ? Shade : Cream));
        // The head is modelled around its own origin, at the end of the neck, so a turn of the
        // head part nods it there. The tray is at .28 in this frame and so is "3", which therefore
        // nods with it.
        var head = Egg(.2f, .125f, .125f, 18).Turn(0, 0, -8).Move(.08f, .06f, 0).Paint(coat).Add(
            Egg(.1f, .085f, .1f, 14).Move(.23f, .015f, 0).Paint(pale),
            Tube(.01f, .01f, 6, .5f, P(.17f, -.025f, .09f), P(.23f, -.04f, .1f), P(.3f, -.015f, .07f)).Paint(Ink),
            Lathe(20, .01f, (0, .14f), (.09f, .14f), (.07f, .25f), (0, .25f)).Paint(Plum),
            Lid(.27f, .06f).Gloss("#f9bd2e").Move(0, .28f, 0));
        foreach (float z in new[] { .1f, -.1f })
            head.Add(Egg(.04f, .05f, .025f, 12).Move(.09f, .1f, z).Paint(Snow), Ball(.022f, 8).Move(.1f, .1f, z * 1.24f).Paint(Ink),
                Egg(.025f, .06f, .02f, 8).Move(-.08f, .17f, z).Paint(coat));
        return new Toy().Part("rail", "", P(0, 0, 0), rail).Part("camel", "rail", P(0, 0, 0), camel)
            .Part("head", "camel", P(.88f, 1.24f, 0), head)
            .Part("1", "camel", P(-.25f, 1.33f, 0)).Part("2", "camel", P(.25f, 1.33f, 0)).Part("3", "head", P(0, .28f, 0));
    }

    // ---------------------------------------------------------------- the forklift

    /// <summary>
    /// A forklift on a ramp lifts a pallet, "1", and pulls a trailer, "2". It is placed by its ramp.
    /// </summary>
    static Toy Forklift()
    {
        const string coat = "#e5ad3f";
        var ramp = Box(4.3f, .12f, 1.1f, .03f).Move(0, -.06f, 0).Wood(Plank)
            .Add(Box(4.32f, .16f, .04f, .012f).Move(0, -.08f, .56f).Paint(Dark),
            Limb(P(1.5f, -.1f, 0), P(1.5f, -4.5f, 0), .08f, .1f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 12; i++)
            ramp.Add(Cut([new(-.09f, -.06f), new(.03f, -.06f), new(.09f, .06f), new(-.03f, .06f)], .02f, 0)
                .Move(i * .36f - 1.98f, -.08f, .575f).Paint(Cream));
        var wheel = Disc(.21f, .14f, .03f, 20).Paint(Ink).Add(Disc(.1f, .16f, .02f, 14).Paint(Sun));
        var truck = Cut([new(-.56f, .16f), new(.56f, .16f), new(.56f, .62f), new(.2f, .76f),
            new(-.24f, .8f), new(-.56f, .74f)], .56f, .04f, .1f).Paint(coat)
            .Add(wheel.Copy().Move(.36f, .21f, .26f).Mirror(), Box(.3f, .3f, .42f, .05f).Move(-.2f, .9f, 0).Paint(Dark),
                Box(.96f, .07f, .6f, .03f).Move(-.09f, 1.53f, 0).Paint(coat), Box(.1f, .09f, .5f, .02f).Move(.7f, 2.55f, 0).Paint(Dark),
                Box(.4f, .05f, .06f, .015f).Move(-.7f, .26f, 0).Paint(Dark));
        foreach (float z in new[] { .22f, -.22f })
            truck.Add(Limb(P(-.5f, .74f, z), P(-.42f, 1.5f, z), .03f, .03f, 8).Paint(Dark),
                Limb(P(.36f, .68f, z), P(.24f, 1.5f, z), .03f, .03f, 8).Paint(Dark),
                Box(.09f, 2.5f, .08f, .02f).Move(.7f, 1.32f, z).Paint(Dark));
        foreach (float x in new[] { .1f, .36f })
            truck.Add(Egg(.1f, .13f, .05f, 16).Move(x, .56f, .28f).Paint(Snow), Ball(.055f, 12).Move(x + .03f, .55f, .315f).Paint(Ink));
        truck.Add(Tube(.018f, .018f, 8, .5f, P(.08f, .36f, .29f), P(.18f, .3f, .29f), P(.3f, .3f, .29f), P(.4f, .37f, .29f)).Paint(Ink));
        // The trailer's wheels are shrunk before they are moved, so the factor .72 does not affect
        // their place: the radius becomes .15 and their middle is set at .16. The board's top, .42
        // + .04 = .46, is where "2" is hung.
        var trailer = Box(1.2f, .08f, .62f, .02f).Move(0, .42f, 0).Wood(Plank)
            .Add(Box(1.22f, .12f, .03f, .01f).Move(0, .4f, .32f).Paint(Shade),
            wheel.Copy().Size(.72f).Move(.38f, .16f, .22f).Mirror(), Box(1.05f, .12f, .4f, .02f).Move(0, .32f, 0).Paint(Dark));
        var fork = Box(1.02f, .06f, .62f, .015f).Move(.56f, .08f, 0).Wood(Plank)
            .Add(Box(1.04f, .1f, .03f, .01f).Move(.56f, .06f, .32f).Paint(Shade),
            Box(1, .05f, .1f, .01f).Move(.54f, .02f, .2f).Paint(Steel), Box(1, .05f, .1f, .01f).Move(.54f, .02f, -.2f).Paint(Steel),
            Box(.07f, .5f, .56f, .015f).Move(.02f, .24f, 0).Paint(Steel));
        // The trailer is a second solid of the truck part and not a part of its own, so both move
        // as one, and its shift of -1.42 is repeated for "2". "1" hangs on the fork, so raising
        // the fork lifts it.
        return new Toy().Part("ramp", "", P(0, 0, 0), ramp).Part("truck", "ramp", P(0, 0, 0), truck, trailer.Move(-1.42f, 0, 0))
            .Part("fork", "truck", P(.76f, .3f, 0), fork).Part("1", "fork", P(.56f, .11f, 0)).Part("2", "truck", P(-1.42f, .46f, 0));
    }

    // ---------------------------------------------------------------- the cradle

    /// <summary>
    /// Six bottles hang side by side from two beams, "1" to "6", before a cloth. At both ends stands a plate on a spring, "7" and "8", which
    /// the outer ones reach, and there is room on the foot. It is placed by its beams.
    /// </summary>
    static Toy Cradle()
    {
        const float apart = .29f, rope = 1, bottle = .64f, half = 1.36f, foot = -2.25f, deep = .34f, plate = 1.86f;
        var frame = Box(2 * half + .3f, .09f, .09f, .02f).Move(0, 0, deep).Add(Box(2 * half + .3f, .09f, .09f, .02f).Move(0, 0, -deep))
            .Paint(Shade);
        foreach (float z in new[] { deep, -deep })
            frame.Add(Limb(P(half, 0, z), P(half + .12f, foot, z * 1.3f), .05f, .06f, 10).Mirror().Paint(Dark),
                Ball(.07f, 12).Move(half + .15f, 0, z).Mirror().Metal(Brass));
        frame.Add(Box(2 * plate + .5f, .1f, 1.05f, .03f).Move(0, foot - .05f, 0).Wood(Plank),
            Box(2 * plate + .52f, .12f, .04f, .012f).Move(0, foot - .06f, .53f).Paint(Shade),
            Limb(P(.9f, foot - .1f, 0), P(.9f, -4.5f, 0), .08f, .1f, 10).Mirror().Wood(Oak),
            Box(2.64f, 1.86f, .02f, 0).Move(0, -.98f, -deep - .02f).Felt("#3d5a74"),
            Box(2.68f, .07f, .05f, .01f).Move(0, -1.92f, -deep - .02f).Wood(Oak));
        for (int i = 0; i < 5; i++) frame.Add(Ringlet(.07f, .014f, 14, 5).Turn(0, 90).Move(plate, foot + .1f + i * .13f, 0).Mirror()
            .Metal(Steel));
        var toy = new Toy().Part("frame", "", P(0, 0, 0), frame);
        for (int i = 0; i < 6; i++)
        {
            var cap = Lathe(14, .006f, (0, -rope - .06f), (.07f, -rope - .06f), (.06f, -rope + .02f), (0, -rope + .02f)).Metal(Brass);
            foreach (float z in new[] { deep, -deep }) cap.Add(Tube(.011f, .011f, 5, 0, P(0, 0, z), P(0, -rope, 0)).Felt(Dark));
            // The rope part has its origin at beam height, so turning it swings cap, strings and
            // bottle as a pendulum about the beams. i - 2.5 centres the six: the outer ones are at
            // -.725 and .725. The bottle's point lies 1.64 below the beams, which leaves .61 above
            // the foot.
            toy.Part($"rope{i + 1}", "frame", P((i - 2.5f) * apart, 0, 0), cap).Part($"{i + 1}", $"rope{i + 1}", P(0, -rope - bottle, 0));
        }
        for (int side = 0; side < 2; side++)
            toy.Part($"{side + 7}", "frame", P((side * 2 - 1) * plate, foot + .74f, 0), Lid(.2f, .04f).Paint(Dark));
        return toy;
    }

    // ---------------------------------------------------------------- the shutters

    const float Wide = .68f, High = .62f, Board = .08f;
    const float Front = .28f, Inside = -.06f;       // far enough apart that a shot at a shutter ends there

    /// <summary>The shelf of the last level, from its lowest row.</summary>
    static readonly int[][] stock = [[1, 2, 3, 4, 5], [6, 7, 8, 9, 10], [11, 12, 13]];

    /// <summary>
    /// Rows of bays whose shutters open in the order of their numbers. What stands in one is carried by its number. They are placed by
    /// their lowest floor.
    /// </summary>
    static Toy Shutters(params int[][] rows)
    {
        // Half the width of a row centres it on x = 0: five bays of .68 give 1.7, three give 1.02.
        // The first and last rows are read before the loop, so at least one row has to be given.
        static float Half(int[] row) => row.Length * Wide / 2;
        var toy = new Toy().Part("wall", "", P(0, 0, 0),
            Limb(P(Half(rows[0]) - .3f, -.05f, 0), P(Half(rows[0]) - .3f, -4.5f, 0), .06f, .08f, 10).Mirror().Wood(Oak),
            Box(2 * Half(rows[^1]) + .16f, .1f, .74f, .02f).Move(0, rows.Length * (High + Board) - .03f, 0).Paint(Dark));
        for (int row = 0; row < rows.Length; row++)
        {
            float half = Half(rows[row]), floor = row * (High + Board);
            // The board under a row is as wide as the row below, because it is also that row's
            // ceiling: in the stock, the board under 11 to 13 spans the five bays beneath. The
            // lowest row takes its own width. A row wider than the one below it would stick out
            // past its board.
            toy.On("wall", Box(2 * (row == 0 ? half : Half(rows[row - 1])) + .1f, Board, .68f, .02f).Move(0, floor - Board / 2, 0)
                .Wood(Plank),
                Box(2 * half, High, .04f, .01f).Move(0, floor + High / 2, -.3f).Paint("#dfe9e2"));
            // The bound is <= because n bays need n + 1 uprights.
            for (int i = 0; i <= rows[row].Length; i++) toy.On("wall",
                Box(.05f, High, .62f, .012f).Move(i * Wide - half, floor + High / 2, 0).Paint(Cream));
            foreach (var (i, number) in rows[row].Index())
            {
                // The middle of bay i: in a row of five, bay 0 is at .34 - 1.7 = -1.36 and bay 2
                // at 0. The place follows from the position in the array and the name from the
                // number found there, so the numbers may come in mixed order.
                var at = P((i + .5f) * Wide - half, floor, 0);
                // The shutter's part has its origin at the top of the bay and its solid is let
                // down by High. Scaling the part in y therefore draws the shutter up to its upper
                // edge, which is how Site shows an open one.
                toy.Part($"shutter{number}", "wall", at + P(0, High, Front), Shutter(number).Move(0, -High, 0))
                    .Part($"{number}", "wall", at + P(0, 0, Inside));
            }
        }
        return toy;
    }

    /// <summary>The whole shelf, with the bell that opens all thirteen at once.</summary>
    static Toy Stock()
    {
        // The closing board in Shutters is .1 thick around 3 * .7 - .03, so its upper face is at
        // 2.12, the value worked out here. The 3 is the number of rows in stock and has to follow
        // it.
        const float top = 3 * (High + Board) + .02f;
        var arch = Box(.07f, .34f, .1f, .015f).Move(.27f, top + .17f, 0).Mirror().Paint(Cream).Add(
            Cut([new(-.46f, 0), new(.46f, 0), new(0, .2f)], .34f, .02f, .03f).Move(0, top + .32f, 0).Paint(Shade));
        foreach (float x in new[] { .45f, 1.4f }) arch.Add(Brace(x).Mirror());
        return Shutters(stock).On("wall", arch).Part("bell", "wall", P(0, top + .34f, .02f),
            Lathe(24, .01f, (0, -.28f), (.18f, -.28f), (.14f, -.2f), (.1f, -.08f), (.05f, -.02f), (0, -.02f)).Metal(Brass),
            Ball(.04f, 10).Move(0, -.29f, 0).Paint(Dark));
    }

    static Solid Brace(float x) => Limb(P(x, -.06f, 0), P(x, -4.5f, 0), .05f, .06f, 8).Wood(Oak);

    static Solid Shutter(int number)
    {
        // A thin dark sheet behind the slats shows through the gaps of .008 between them. The
        // shutter is drawn from its lower edge upwards, which is why Shutters has to let it down.
        var shutter = Box(Wide - .06f, High - .02f, .01f, 0).Move(0, High / 2, -.012f).Paint(Dark);
        for (int i = 0; i < 4; i++)
            shutter.Add(Box(Wide - .06f, High / 4 - .008f, .03f, .01f).Move(0, (i + .5f) * High / 4, 0)
                .Paint(i % 2 == 0 ? "#3d7f8a" : "#37757f"));
        return shutter.Add(Number(number).Move(0, High / 2, .03f).Paint(Cream));
    }

    /// <summary>
    /// The shelf while it is being built, on stilts: row by row, with a scaffold until the last one. It is placed by its lowest board.
    /// </summary>
    static Toy Site(int built)
    {
        const float storey = High + Board;
        var pose = new Pose();
        // built must be 1 to 3, since it indexes stock and cuts it to length. From the fourth bay
        // on, the shutters of the topmost row shrink to .08 of their height and look open: 4 and 5
        // for the first site, 9 and 10 for the second.
        if (built < 3) foreach (int number in stock[built - 1][3..]) pose.Size($"shutter{number}", 1, .08f, 1);
        var site = Shutters(stock[..built]).Posed(pose).Add(Brace(.45f).Mirror());
        if (built == 3) return site;
        // The platform is a storey above the finished rows: 1.4 for one row, 2.1 for two. The
        // outer posts come up from -4.5, beside the shelf, while the inner ones stand on top of
        // the finished rows, at built * storey.
        float top = (built + 1) * storey;
        return site.Add(Limb(P(1.95f, -4.5f, .3f), P(1.95f, top + .3f, .3f), .035f, .035f, 8).Mirror().Wood(Oak),
            Limb(P(.65f, built * storey, .3f), P(.65f, top + .3f, .3f), .035f, .035f, 8).Mirror().Wood(Oak),
            Box(4.2f, .06f, .36f, .01f).Move(0, top, .3f).Wood(Plank),
            Limb(P(-1.95f, built * storey, .3f), P(-.65f, top, .3f), .025f, .025f, 6).Wood(Oak),
            Box(Wide, High, .08f, .02f).Turn(0, 0, 12).Move(1.2f, top + .38f, .3f).Paint(Shade));
    }

    /// <summary>Strokes on a grid of three by five points, from the lower left corner.</summary>
    static readonly string[] digits =
    [
        "00 20 24 04 00", "03 14 10", "04 24 22 02 00 20", "04 24 22 12 22 20 00", "04 02 22 24 20", "24 04 02 22 20 00", "24 04 00 20 22 02", "04 24 10",
        "02 22 24 04 00 20 22", "22 02 04 24 20 00",
    ];

    /// <summary>
    /// Looks up the strokes of each decimal digit and lays a bar along every one, with the whole
    /// centred on the origin. The number must not be negative, because a minus sign would give an
    /// index outside digits.
    /// </summary>
    static Solid Number(int number)
    {
        const float half = .033f;
        float grid = number < 10 ? .1f : .09f;
        string text = number.ToString();
        var strokes = new Solid();
        for (int i = 0; i < text.Length; i++)
        {
            // A point is two characters, column 0 to 2 and row 0 to 4; taking away '1' and '2'
            // puts the middle of the grid at 0. Digits are 3.2 steps apart: in 13 the first is
            // shifted by -1.6 and the second by 1.6.
            var line = digits[text[i] - '0'].Split(' ')
                .Select(p => P((p[0] - '1' + (i - (text.Length - 1) / 2f) * 3.2f) * grid, (p[1] - '2') * grid, 0)).ToArray();
            for (int k = 1; k < line.Length; k++)
            {
                var way = line[k] - line[k - 1];
                // The bar is longer than the stroke by half at both ends, so that neighbours
                // overlap and corners close. For a lone 1, the stroke from 03 to 14 gives .141 +
                // .066 = .207 at 45 degrees. The bar has to be turned while it still lies on the
                // origin and moved to the stroke's middle afterwards.
                strokes.Add(Box(way.Length() + 2 * half, 2 * half, .03f, 0)
                    .Turn(0, 0, MathF.Atan2(way.Y, way.X) / Angles.Degree).Move((line[k] + line[k - 1]) / 2));
            }
        }
        return strokes;
    }
}

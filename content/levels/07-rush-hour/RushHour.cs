/*
 * Builds the twelve models of one chapter: small stages, a cake, vehicles, a street with traffic
 * lights and the same street under construction. Models pairs a name with a method or with a
 * lambda that passes it arguments. Some methods make a Toy with named parts, others only a Solid,
 * which is converted to a Toy where one is asked for. Deck, Tunnel, Car and paints are shared by
 * Lane and Site, and Lights adds its lamps to a toy that the caller has already begun. Most places
 * lie at height zero of their own part, which is why floors and roofs are lowered by half their
 * thickness.
 */
namespace Models;

/// <summary>Levels 61 to 70, which end in a rush hour of toy cars.</summary>
public sealed class RushHour : Chapter
{
    /// <summary>
    /// The lambdas are there for models that need arguments or are put together from two methods.
    /// In "rush-signal" the box of the lights reaches up to .43 and the constable begins at .4, so
    /// he rises out of it.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("encore-tray", Kind.Hanging, () => Tray(Star(.09f, .02f).Move(0, .66f, 0).Paint(Shade))),
        new("encore-tray-balloon", Kind.Hanging, () => Tray(Disc(.31f, .03f, .01f, 28).Move(0, .84f, -.02f).Paint(Shade)
            .Add(Balloon(.16f).Move(0, .92f, 0).Paint(Cream)))),
        new("surprise-cake", Kind.Hanging, Cake),
        new("caterpillar", Kind.Hanging, Caterpillar),
        new("drain-pipes", Kind.Hanging, Pipes),
        new("street-roller", Kind.Hanging, Roller),
        new("pay-convoy", Kind.Hanging, Convoy),
        new("tin-flower", Kind.Hanging, Flower),
        new("rush-signal", Kind.Hanging, static () => Lights(new Toy().Part("signal", "", P(0, 0, 0), Constable()), "signal", P(0, 0, 0))),
        new("rush-lane", Kind.Hanging, Lane),
        new("rush-site-1", Kind.Hanging, () => Site(false)),
        new("rush-site-2", Kind.Hanging, () => Site(true)),
    ];

    /// <summary>
    /// A little turning stage on a post, placed by its floor before the screen. Who comes next waits behind that, and a sign on it may tell.
    /// </summary>
    static Toy Tray(Solid sign)
    {
        const float back = -.26f, radius = .56f;
        // The screen grows with its sign and ends .1 above the highest corner. The sign needs at
        // least one corner, as Max throws on an empty sequence.
        float top = sign.Corners.Max(static q => q.At.Y) + .1f;
        // The floor's centre lies .26 behind the origin, so with a radius of .56 it reaches .3 to
        // the front and .82 to the back. That leaves room on both sides of the screen.
        var floor = Disc(radius, .07f, .015f, 32).Turn(0, 90).Move(0, -.035f, back).Wood(Plank)
            .Add(Ringlet(radius, .03f, 32, 8).Turn(0, 90).Move(0, -.04f, back).Metal(Brass),
                Lathe(16, .01f, (0, -.2f), (.09f, -.2f), (.16f, -.08f), (0, -.08f)).Move(0, 0, back).Paint(Dark),
                Limb(P(0, -.15f, back), P(0, -5.5f, back), .05f, .06f, 10).Wood(Oak));
        var screen = Cut([new(-.34f, 0), new(.34f, 0), new(.34f, top - .22f), new(.2f, top - .06f), new(0, top), new(-.2f, top - .06f),
            new(-.34f, top - .22f)], .05f, .015f, .03f)
            .Move(0, 0, back).Paint(Cream).Add(sign.Move(0, 0, back + .04f));
        // The lamps follow the rounded top by a parabola: the middle one is .04 below it, the
        // outer two .04 + .02 * 4 = .12.
        for (int i = -2; i <= 2; i++)
            screen.Add(Ball(.025f, 8).Move(i * .13f, top - .04f - .02f * i * i, back + .04f).Glow(Lamp));
        return new Toy().Part("tray", "", P(0, 0, 0), floor, screen);
    }

    /// <summary>The picture of one, with its string.</summary>
    static Solid Balloon(float radius) =>
        Egg(radius, radius * 1.2f, .03f, 14).Add(Limb(P(0, -radius * 1.15f, .01f), P(radius * .3f, -radius * 2.6f, .01f), .012f, .012f, 6));

    /// <summary>
    /// A birthday cake for giants, placed by the top of its brown layer. Icing tells what is inside: balloons there, bottles in the golden one.
    /// </summary>
    static Toy Cake()
    {
        const string brown = "#8f5f49", icing = "#fbefdc";
        // Three layers on one axis, each starting where the one below ends: -.9 to 0, 0 to .92 and
        // .92 to 1.6. The golden one is narrower than the brown one, which leaves a ledge at
        // height zero between 1.14 and 1.7.
        var cake = Layer(1.7f, -.9f, 0).Paint(brown).Add(Layer(1.14f, 0, .92f).Metal(Sun, .25f), Layer(.62f, .92f, 1.6f).Paint(Pale),
            Lathe(48, .02f, (0, -1.04f), (2, -1.04f), (2.05f, -.9f), (0, -.9f)).Metal(Brass),
            Lathe(32, .02f, (0, -6), (1.1f, -6), (1.05f, -1.58f), (.3f, -1.4f), (.5f, -1.04f), (0, -1.04f)).Metal(Brass));
        // The brown and the pale layer get a sheet of icing with drops; the golden one in between
        // is left out and gets beads and bottles below.
        foreach (var (radius, top) in new[] { (1.7f, 0), (.62f, 1.6f) })
        {
            cake.Add(Lathe(48, .04f, (0, -.06f), (radius + .03f, -.06f), (radius + .03f, .03f), (0, .03f)).Move(0, top, 0).Paint(icing));
            // About 16 drops for each unit of radius, cut to a whole number: 27 for 1.7 and 9 for
            // .62.
            int drops = (int)(radius * 16);
            // The sine makes the drops uneven, from .08 to .24, but alike in every build, as no
            // random number is used. Each is moved out to the edge first and turned about the axis
            // after that.
            for (int i = 0; i < drops; i++)
                cake.Add(Egg(.1f, .16f + .08f * MathF.Sin(i * 2.4f), .05f, 14).Move(0, top - .1f, radius).Turn(i * 360f / drops)
                    .Paint(icing));
        }
        for (int i = 0; i < 22; i++) cake.Add(Ball(.09f, 12).Move(0, .05f, 1.18f).Turn(i * 360f / 22).Paint(icing));
        for (int i = -2; i <= 2; i++)
            cake.Add(Cut([new(-.1f, -.24f), new(.1f, -.24f), new(.1f, .04f), new(.04f, .14f), new(.04f, .3f), new(-.04f, .3f),
                new(-.04f, .14f), new(-.1f, .04f)], .04f, .01f, .02f)
                .Move(0, .48f, 1.15f).Turn(i * 33).Paint(icing));
        for (int i = -3; i <= 3; i++)
            cake.Add(Balloon(.12f).Move(0, -.52f, 1.71f).Turn(i * 22 + 11).Paint(icing));
        // The candles stand at the sides of the ledge, 72 degrees or more from the front, where
        // they don't cover the bottles between -66 and 66.
        foreach (float side in new[] { -98, -72, 72, 98 })
            cake.Add(Limb(P(0, 0, 1.5f), P(0, .62f, 1.5f), .05f, .05f, 10).Turn(side).Paint(Shade),
                Egg(.05f, .1f, .05f, 10).Move(0, .76f, 1.5f).Turn(side).Glow(Lamp));
        // The Solid turns into a Toy by a conversion here, so the cake names no places of its own.
        return cake;

        // The outline starts and ends on the axis, which closes the layer at the bottom and at the
        // top.
        static Solid Layer(float radius, float bottom, float top) =>
            Lathe(48, .05f, (0, bottom), (radius, bottom), (radius, top), (0, top));
    }

    const int Segments = 4;
    /// <summary>
    /// From the middle of one segment to the next. A tray is .9 long, so .08 stays free between two
    /// of them.
    /// </summary>
    const float Apart = .98f;

    /// <summary>It crawls along a plank out of one apple and into another, with trays on its back: "1" to "4", from the tail to the head.</summary>
    static Toy Caterpillar()
    {
        const float half = 4;
        var road = Box(2 * half, .08f, .5f, .02f).Move(0, -.53f, 0).Wood(Oak)
            .Add(Box(2 * half, .13f, .04f, .015f).Move(0, -.56f, .26f).Paint(Pale));
        for (int i = 0; i < 7; i++)
            road.Add(Limb(P((i - 3) * 1.25f, -.56f, 0), P((i - 3) * 1.25f, -4, 0), .05f, .06f, 8).Wood(Oak));
        // The apple is made with its hole to the right. The one at -3.6 is mirrored to 3.6, where
        // the hole is at the left, so both open towards the plank between them.
        road.Add(BittenApple().Move(-3.6f, 0, 0).Mirror());
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("worm", "road", P(0, 0, 0));
        for (int i = 1; i <= Segments; i++)
        {
            // The 2.8 sets the row a little left of the middle, which leaves room for the head:
            // the segments are at -1.76, -.78, .2 and 1.18, and the head follows at 1.93. All hang
            // on "worm", so moving that one part moves the whole animal along the road.
            var at = P((i - 2.8f) * Apart, 0, 0);
            toy.Part($"s{i}", "worm", at, Segment(i % 2 == 0 ? Shade : Pale)).Part($"{i}", $"s{i}", P(0, 0, 0));
        }
        return toy.Part("head", "worm", P((Segments + .05f - 2.8f + .72f) * Apart, -.06f, 0), Head());
    }

    /// <summary>Large enough to hide each of its parts, with a hole to the right.</summary>
    static Solid BittenApple() => Lathe(32, 0, (0, -.7f), (.2f, -.82f), (.45f, -.74f), (.7f, -.42f), (.82f, 0), (.76f, .42f), (.5f, .7f), (.22f, .74f), (0, .6f)).Smooth(80).Paint("#b9cf86")
        .Add(Disc(.48f, .1f, .01f, 28).Turn(90).Move(.66f, -.04f, 0).Paint(Dark), Ringlet(.48f, .05f, 28, 8).Turn(90).Move(.68f, -.04f, 0).Paint(Cream),
            Tube(.035f, .05f, 6, .2f, P(0, .58f, 0), P(.03f, .85f, 0), P(.12f, 1.05f, 0)).Wood(Oak),
            Egg(.24f, .03f, .12f, 14).Turn(0, 0, 24).Move(.3f, .93f, .04f).Paint(Shade));

    /// <summary>A barrel on wheels, with a tray on top.</summary>
    static Solid Segment(string colour)
    {
        var wheel = Disc(.11f, .05f, .012f, 18).Paint(Dark).Add(Disc(.04f, .06f, .01f, 12).Metal(Brass));
        // The wheels reach .38 + .11 = .49 below zero, which is the top of the plank at -.53 +
        // .04. The brass ball sticks out to .56 and so bridges the gap to the next tray, which
        // begins at .98 - .45 = .53.
        return Ball(.32f, 22).Size(1.3f, .56f, .7f).Move(0, -.25f, 0).Paint(colour).Add(
            Box(.9f, .045f, .44f, .015f).Move(0, -.025f, 0).Wood(Plank),
            Ball(.09f, 10).Move(.47f, -.27f, 0).Metal(Brass),
            wheel.Move(.2f, -.38f, .2f).Mirror());
    }

    /// <summary>It looks where it crawls, and a little at the player.</summary>
    static Solid Head()
    {
        var head = Ball(.34f, 26).Paint(Pale).Add(Ball(.07f, 14).Size(1, .8f, 1).Move(.2f, -.05f, .3f).Paint("#e9a99b"));
        // The eyes are at -.02 and .2 and not evenly about zero, and the pupils are .03 further
        // on: that turns the look to the right, the way it crawls.
        foreach (float x in new[] { -.02f, .2f })
            head.Add(Ball(.095f, 16).Move(x, .09f, .27f).Paint(Cream), Ball(.05f, 12).Move(x + .03f, .09f, .345f).Paint(Ink));
        head.Add(Tube(.016f, .016f, 6, .3f, P(-.04f, -.12f, .315f), P(.08f, -.17f, .305f), P(.2f, -.13f, .27f)).Paint(Ink));
        foreach (float z in new[] { .1f, -.1f })
            head.Add(Tube(.016f, .012f, 6, .3f, P(.02f, .3f, z), P(.08f, .5f, z * 1.5f), P(.2f, .58f, z * 1.8f)).Paint(Dark),
                Ball(.05f, 12).Move(.2f, .58f, z * 1.8f).Metal(Brass));
        return head;
    }

    // ---------------------------------------------------------------- road works

    /// <summary>Five drains that stand on end, with a lamp each. Whoever hides in them climbs out of the top: "1" to "5", from the left.</summary>
    static Toy Pipes()
    {
        const float radius = .36f, apart = .94f;
        float[] tops = [0, .42f, -.12f, .3f, .06f];
        var toy = new Toy().Part("pipes", "", P(0, 0, 0));
        for (int i = 0; i < tops.Length; i++)
        {
            // The 2 is the index of the middle drain of five, so they stand from -1.88 to 1.88.
            // With another number of tops it has to change, here and in the loop below.
            var top = P((i - 2) * apart, tops[i], 0);
            // The ink lid closes the pipe 1.2 below its rim, so one looks into the dark and not
            // through it. Its radius of .32 goes slightly into the wall, which begins at .31.
            toy.On("pipes", Band(radius - .05f, radius, -5, 0).Move(top).Paint(i % 2 == 0 ? "#b9c4bd" : "#a9bcb9"),
                Band(radius - .05f, radius + .05f, -.16f, 0).Move(top).Paint(Pale),
                Band(radius - .02f, radius + .04f, -1.5f, -1.4f).Move(top).Paint(Pale),
                Lid(radius - .04f, .04f).Move(top + P(0, -1.2f, 0)).Paint(Ink),
                Disc(.22f, .07f, .02f, 24).Move(top + P(0, -.46f, radius)).Paint(Dark),
                Ringlet(.2f, .03f, 24, 8).Move(top + P(0, -.46f, radius + .03f)).Metal(Brass));
        }
        for (int i = 0; i < tops.Length; i++)
        {
            var top = P((i - 2) * apart, tops[i], 0);
            // The lamp is a part of its own and not of the pipe, so it can change alone. Its
            // radius of .18 fits into the brass ring of .2.
            toy.Part($"{i + 1}", "pipes", top).Part($"lamp{i + 1}", "pipes", top + P(0, -.46f, radius + .03f),
                Ball(.18f, 18).Size(1, 1, .6f).Glow("#ffb84a"));
        }
        return toy;
    }

    /// <summary>A steamroller with a face on its drum. It stands on the ground and carries three: before its chimney, on its roof and behind.</summary>
    static Toy Roller()
    {
        // Each radius is also the height of its axle in the parts below, so drum and wheel both
        // touch the ground at zero. Change one and its part follows.
        const float front = .66f, rear = .76f;
        var body = Along(Lathe(26, .05f, (0, -.75f), (.4f, -.75f), (.4f, .75f), (0, .75f))).Turn(90).Move(-.25f, 1.1f, 0).Paint(Shade).Add(
            Box(1.5f, .14f, .7f, .04f).Move(.75f, .92f, 0).Paint(Dark), Box(.1f, .62f, .74f, .03f).Move(.52f, 1.24f, 0).Paint(Shade),
            Box(1.5f, .1f, 1, .04f).Move(.92f, 2.08f, 0).Paint(Pale), Box(1.54f, .05f, 1.04f, .02f).Move(.92f, 2.02f, 0).Metal(Brass),
            Lathe(18, .02f, (0, 1.4f), (.1f, 1.4f), (.1f, 2), (.17f, 2.1f), (.17f, 2.2f), (0, 2.2f)).Move(-.28f, 0, 0).Metal(Brass),
            Box(.9f, .07f, .8f, .03f).Move(-1.28f, 1.5f, 0).Wood(Plank), Box(.1f, .8f, .08f, .02f).Move(-1.15f, 1.1f, .42f).Paint(Dark),
            Box(.1f, .8f, .08f, .02f).Move(-1.15f, 1.1f, -.42f).Paint(Dark), Box(.8f, .07f, .8f, .03f).Move(1.95f, 1.26f, 0).Wood(Plank),
            Box(.08f, .4f, .5f, .02f).Move(1.7f, 1.05f, 0).Paint(Dark));
        foreach (float x in new[] { .28f, 1.58f })
            body.Add(Limb(P(x, .95f, .4f), P(x, 2.02f, .4f), .03f, .03f, 8).Add(Limb(P(x, .95f, -.4f), P(x, 2.02f, -.4f), .03f, .03f, 8))
                .Metal(Brass));
        var face = Disc(.46f, .05f, .02f, 32).Paint(Cream)
            .Add(Tube(.022f, .022f, 8, .5f, P(-.2f, -.12f, .04f), P(-.08f, -.2f, .05f), P(.08f, -.2f, .05f),
            P(.2f, -.12f, .04f)).Paint(Ink));
        foreach (int side in new[] { -1, 1 })
            face.Add(Ball(.1f, 16).Size(1, 1.15f, .5f).Move(side * .15f, .1f, .03f).Paint(Snow),
                Ball(.05f, 12).Move(side * .15f - .03f, .09f, .07f).Paint(Ink),
                Ball(.06f, 12).Size(1, .7f, .4f).Move(side * .29f, -.06f, .03f).Paint("#e9a99b"));
        var drum = Disc(front, .72f, .04f, 40).Metal("#aebbc0").Add(Ringlet(front - .07f, .03f, 40, 6).Move(0, 0, .36f).Paint(Dark));
        var wheel = Disc(rear, .3f, .04f, 40).Paint(Pale).Add(Disc(.16f, .36f, .03f, 18).Metal(Brass));
        // Rivets and spokes repeat every 45 degrees. They are what shows that drum and wheel turn,
        // as a plain disc looks the same at any angle.
        for (int i = 0; i < 8; i++)
        {
            drum.Add(Ball(.03f, 6).Move(0, front - .14f, .36f).Turn(0, 0, i * 45).Metal(Brass));
            wheel.Add(Box(.07f, .42f, .03f, 0).Move(0, .4f, .16f).Turn(0, 0, i * 45).Paint(Dark));
        }
        // The face is fixed to "roller", just before the drum and on the same axis, so it stays
        // upright while the drum turns behind it. The three places lie on the tops of their
        // boards: the roof, for one, ends at 2.08 + .05 = 2.13.
        return new Toy().Part("roller", "", P(0, 0, 0), body, face.Move(-1.15f, front, .4f))
            .Part("drum", "roller", P(-1.15f, front, 0), drum).Part("wheel", "roller", P(.98f, rear, .36f), wheel)
            .Part("1", "roller", P(-1.3f, 1.54f, 0)).Part("2", "roller", P(.92f, 2.13f, 0)).Part("3", "roller", P(1.97f, 1.3f, 0));
    }

    // ---------------------------------------------------------------- payday

    /// <summary>A lorry that can't hide what it feels pulls three wagons over a bridge. The last one, "1", is golden.</summary>
    static Toy Convoy()
    {
        const float half = 4.2f, apart = 1.4f;
        var road = Box(2 * half, .1f, .9f, .03f).Move(0, -.55f, 0).Wood(Oak)
            .Add(Box(2 * half, .2f, .05f, .02f).Move(0, -.56f, .46f).Paint(Pale));
        for (int i = 0; i < 7; i++)
            road.Add(Limb(P((i - 3) * 1.3f, -.6f, .2f), P((i - 3) * 1.3f, -4, .2f), .06f, .08f, 8).Paint(Shade),
                Ball(.05f, 10).Move((i - 3) * 1.3f, -.56f, .5f).Glow(Lamp));
        var wheel = Disc(.16f, .08f, .02f, 22).Paint(Ink).Add(Disc(.08f, .1f, .01f, 14).Metal(Brass));
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("convoy", "road", P(0, 0, 0));
        for (int i = 0; i < 3; i++)
        {
            // The bed's top is at zero, where its passenger stands. Its wheels go down to -.34 -
            // .16 = -.5, the top of the road.
            var bed = Box(1.26f, .08f, .62f, .03f).Move(0, -.04f, 0).Add(Box(1.26f, .2f, .05f, .02f).Move(0, -.13f, .3f));
            bed = i == 0 ? bed.Metal("#f3c14b", .25f) : bed.Paint(i == 1 ? Shade : Pale);
            // The wheel is copied because the later wagons and the lorry need it unmoved. The
            // coupling ends at .8, just past the rear edge of the next bed at 1.4 - .63 = .77.
            bed.Add(wheel.Copy().Move(.36f, -.34f, .28f).Mirror(), Limb(P(.6f, -.2f, 0), P(.8f, -.2f, 0), .03f, .03f, 8).Metal(Steel));
            if (i == 0) bed.Add(Star(.11f, .03f).Move(0, -.13f, .34f).Paint(Cream),
                Star(.07f, .03f).Move(.36f, -.13f, .34f).Mirror().Paint(Cream));
            toy.Part($"{i + 1}", "convoy", P((i - 1.6f) * apart, 0, 0), bed);
        }
        var cab = Box(1, .95f, .74f, .2f).Move(.05f, .3f, 0).Gloss(Shade, .25f).Add(
            Box(.62f, .5f, .7f, .14f).Move(.72f, .02f, 0).Gloss(Pale, .25f), Box(1.5f, .1f, .7f, .03f).Move(.3f, -.26f, 0).Paint(Dark),
            Ball(.09f, 14).Move(1.02f, .06f, .2f).Glow(Lamp), Box(.08f, .12f, .8f, .03f).Move(1.1f, -.22f, 0).Metal(Brass),
            Tube(.028f, .028f, 8, .5f, P(.4f, -.04f, .37f), P(.56f, -.12f, .375f), P(.74f, -.12f, .375f), P(.9f, -.03f, .35f)).Paint(Ink),
            wheel.Copy().Size(1.15f).Move(-.12f, -.34f, .3f), wheel.Size(1.15f).Move(.74f, -.34f, .3f),
            Lathe(14, .02f, (0, .7f), (.06f, .7f), (.06f, 1.05f), (.1f, 1.15f), (0, 1.15f)).Move(-.3f, 0, -.2f).Metal(Brass));
        // Both pupils sit .05 to the right of their eyes, so the lorry looks where it drives.
        foreach (float x in new[] { .08f, .4f })
            cab.Add(Ball(.16f, 18).Size(1, 1.15f, .5f).Move(x, .42f, .36f).Paint(Cream),
                Ball(.075f, 14).Move(x + .05f, .42f, .42f).Paint(Ink));
        return toy.Part("lorry", "convoy", P(2.4f * apart - .1f, 0, 0), cab);
    }

    // ---------------------------------------------------------------- the harbour

    /// <summary>A tin flower on a long stalk, for whoever wants to sit down. It is placed by its middle.</summary>
    static Toy Flower()
    {
        // All of the flower lies behind zero, in layers: the disc at -.1, the petals at -.13 and
        // the leaves at -.15. Whoever is placed at its middle so comes before it.
        var flower = Disc(.2f, .07f, .02f, 28).Move(0, 0, -.1f).Paint("#f6dc8c")
            .Add(Ringlet(.2f, .025f, 28, 8).Move(0, 0, -.07f).Metal(Brass),
            Tube(.035f, .045f, 8, .5f, P(0, -.1f, -.14f), P(.05f, -1, -.16f), P(-.04f, -2, -.16f), P(0, -5, -.16f)).Paint(Shade));
        // Ten petals, 36 degrees apart. Each reaches from .14 to .54 from the middle, so its inner
        // end is hidden by the disc of .2.
        for (int i = 0; i < 10; i++)
            flower.Add(Egg(.1f, .2f, .025f, 12).Move(0, .34f, -.13f).Turn(0, 0, i * 36).Paint(i % 2 == 0 ? Cream : "#efdcae"));
        foreach (int side in new[] { -1, 1 })
            flower.Add(Egg(.24f, .08f, .02f, 14).Turn(0, 0, side * 24).Move(side * .24f, -.85f, -.15f).Paint(Pale));
        return flower;
    }

    // ---------------------------------------------------------------- the rush hour

    const float End = 3.4f;
    /// <summary>
    /// Lane takes one colour for each of its four cars, by index, and Site takes the second, so the
    /// list can't get shorter than four.
    /// </summary>
    static readonly string[] paints = ["#8fc1cf", "#e6cf9f", "#9dbb95", "#c7b0cc"];

    /// <summary>A street in the air between two tunnels, with four cars, "1" to "4", and a light before which they stop. It is placed by their roofs.</summary>
    static Toy Lane()
    {
        var toy = new Toy().Part("lane", "", P(0, 0, 0), Deck(-4.2f, 4.2f), Tunnel().Mirror());
        // All cars get the same point in the middle of the street, so their distances are not set
        // here. Each number is a child of its car, at the height of the roof board, and moves with
        // it.
        for (int i = 1; i <= 4; i++) toy.Part($"car{i}", "lane", P(0, 0, 0), Car(paints[i - 1])).Part($"{i}", $"car{i}", P(0, 0, 0));
        // The deck ends at z = -.43 and the post of the lights stands at -.48, so it passes behind
        // the street and not through it.
        return Lights(toy, "lane", P(0, 1.45f, -.45f));
    }

    /// <summary>
    /// The ends are given and not the middle, so a street can stop anywhere: -3.4 to .2 gives a
    /// length of 3.6 around -1.6.
    /// </summary>
    static Solid Deck(float from, float to)
    {
        float middle = (from + to) / 2, length = to - from;
        var deck = Box(length, .1f, .86f, .02f).Move(middle, -.66f, 0).Paint("#6d7889", roughness: .6f)
            .Add(Box(length, .16f, .05f, .02f).Move(middle, -.64f, .44f).Paint(Cream));
        // Marks and posts start .4 after the left end and stop before the right one. The short
        // street of Site gets three, at -3, -1.86 and -.72, as the next would be at .42.
        for (float x = from + .4f; x < to; x += 1.14f)
            deck.Add(Box(.4f, .012f, .06f, .005f).Move(x, -.605f, 0).Paint(Cream),
                Limb(P(x, -.7f, 0), P(x, -4.5f, 0), .06f, .08f, 8).Paint(Shade));
        return deck;
    }

    /// <summary>
    /// Made for the right end, with its dark mouth on the left face at End - .75 and an arrow that
    /// points outwards. Callers mirror it to get both ends, or flip it by a width of -1 to get the
    /// left one alone.
    /// </summary>
    static Solid Tunnel() => Box(1.5f, 1.9f, 1, .06f).Move(End, .25f, 0).Paint(Pale)
        .Add(Box(1.62f, .14f, 1.12f, .04f).Move(End, 1.24f, 0).Paint(Shade),
        Box(.04f, 1.5f, .74f, .01f).Move(End - .75f, .12f, 0).Paint(Dark), Disc(.3f, .04f, .01f, 28).Move(End, .62f, .52f).Paint(Cream),
        Cut([new(-.17f, -.05f), new(.02f, -.05f), new(.02f, -.15f), new(.2f, 0), new(.02f, .15f),
        new(.02f, .05f), new(-.17f, .05f)], .03f, .008f)
            .Move(End, .62f, .55f).Paint(Dark));

    /// <summary>A round tin car with a board on its roof. It looks the same ahead and behind, so it drives either way.</summary>
    static Solid Car(string colour)
    {
        // What belongs to one end of the car: wheel, window, lamp and bumper. Mirroring it makes
        // the other end. The body and the roof board lie across the middle and are added after
        // that, so they exist once.
        var half = Disc(.13f, .08f, .02f, 16).Paint(Ink).Add(Disc(.06f, .1f, 0, 10).Paint(Cream)).Move(.34f, -.47f, .24f).Add(
            Box(.22f, .13f, .02f, 0).Move(.145f, -.16f, .22f).Gloss("#33566f", .08f),
            Ball(.05f, 8).Move(.57f, -.35f, .16f).Glow(Lamp), Box(.05f, .07f, .54f, .01f).Move(.6f, -.45f, 0).Metal(Brass));
        return half.Mirror().Add(Box(1.16f, .24f, .5f, .1f).Move(0, -.36f, 0).Gloss(colour, .2f),
            Box(.7f, .26f, .44f, .09f).Move(0, -.17f, 0).Gloss(colour, .2f), Box(1, .045f, .5f, .015f).Move(0, -.025f, 0).Wood(Plank));
    }

    /// <summary>Traffic lights: "red" and "green" shine when they have their size.</summary>
    /// <summary>Who wears traffic lights on his coat: nobody takes him for a target.</summary>
    static Solid Constable() => Egg(.21f, .2f, .17f, 22).Move(0, .6f, 0).Felt("#f0c9a6", .2f).Add(Eyes(.075f, .05f).Move(0, .63f, .155f),
        Ball(.035f, 12).Move(0, .57f, .185f).Paint(Cheek), Egg(.075f, .028f, .03f, 12).Turn(0, 0, -14).Move(.06f, .515f, .165f).Mirror().Paint(Walnut),
        Egg(.225f, .15f, .19f, 22).Keep(static p => p.Y > -.01f).Move(0, .7f, 0).Felt("#2f5596"),
        Egg(.2f, .02f, .12f, 18).Move(0, .705f, .12f).Gloss(Ink, .2f), Ball(.035f, 12).Move(0, .78f, .165f).Metal(Brass));

    /// <summary>
    /// Adds to the toy it is given and returns that same chain, with at as the middle of the box.
    /// The part named by on has to be there already, as box, post and lamps all hang on it.
    /// </summary>
    static Toy Lights(Toy toy, string on, Vector3 at)
    {
        toy.On(on, Box(.42f, .86f, .2f, .07f).Move(at).Paint(Dark),
            Limb(at + P(0, -.4f, -.03f), at + P(0, -5, -.03f), .05f, .06f, 8).Metal(Steel),
            Disc(.15f, .03f, .01f, 22).Move(at + P(0, .2f, .1f)).Paint("#6d4a52"),
            Disc(.15f, .03f, .01f, 22).Move(at + P(0, -.2f, .1f)).Paint("#46685c"));
        // The shining lamps are parts that lie over the dull discs fixed above. With .165 against
        // .15 a lamp covers its disc; shrunk to nothing, it leaves the dull one to be seen.
        return toy.Part("red", on, at + P(0, .2f, .12f), Ball(.165f, 16).Size(1, 1, .4f).Glow("#ff5a40"))
            .Part("green", on, at + P(0, -.2f, .12f), Ball(.165f, 16).Size(1, 1, .4f).Glow("#59e58c"));
    }

    /// <summary>The street while it is being built: its first piece, or all of it, and a crane that brings the next one.</summary>
    static Solid Site(bool isWhole)
    {
        // The crane's mast. Its rope hangs 2.2 to the left, so at 2.4 the load is at x = .2, right
        // over the end of the unfinished street.
        float x = isWhole ? .8f : 2.4f;
        var site = Deck(isWhole ? -4.2f : -3.4f, isWhole ? 4.2f : .2f).Add(Tunnel().Size(-1, 1, 1),
            Box(.2f, 7.4f, .2f, .02f).Move(x, -.9f, -.6f).Paint("#dcb565"),
            Box(3.6f, .16f, .16f, .02f).Move(x - .9f, 2.8f, -.6f).Paint("#dcb565"),
            Box(.5f, .4f, .4f, .04f).Move(x + .7f, 2.66f, -.6f).Paint(Dark),
            Limb(P(x - 2.2f, 2.8f, -.6f), P(x - 2.2f, 1, -.6f), .02f, .02f, 6).Metal(Steel));
        // Both loads have their top at the end of the rope, at height 1: the car by its roof, the
        // piece of street by .95 + .05. The second tunnel is there only when the street is whole.
        return isWhole ? site.Add(Tunnel(), Car(paints[1]).Move(x - 2.2f, 1, -.6f))
            : site.Add(Box(1.1f, .1f, .7f, .02f).Move(x - 2.2f, .95f, -.6f).Paint("#6d7889"));
    }
}

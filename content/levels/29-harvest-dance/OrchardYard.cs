/*
 * Builds the goats' stairs, the cows' road, the casks' steps and the smaller things and signs that
 * go with them. Models pairs each name with a builder, which joins simple shapes into a Solid and
 * gives back either that or a Toy with named joints. Joints named by a bare number mark places
 * where something can stand or hang, and some carry no shape of their own. The tables Cows and
 * Casks drive the two largest scenes: an entry's index settles its part names, its colours and
 * which variant it gets, so their order matters as much as their values.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 283 to 285: two goats on one ladder, a queue of cows, and six casks that hold their breath.</summary>
public sealed class OrchardYard : Chapter
{
    /// <summary>
    /// Both basket pictures come from one drawing: Baskets(.4f, .42f) gives small baskets far apart
    /// and gets the cross, Baskets(.12f, .62f) gives larger ones close together and gets the tick.
    /// The cask sign likewise calls CaskOnBoard twice and changes only the plug.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("goat-stairs", Kind.Hanging, GoatStairs) { Finest = .42f, Look = Look.Works },
        new("two-baskets-sign", Kind.Thing, () => Placards.HeldByHare(1.05f, (Baskets(.4f, .42f).Put(Placards.Cross(), 0, -.34f, .45f),
            1.35f), (Baskets(.12f, .62f).Put(Placards.Sight(), 0, .02f, 1.15f).Put(Placards.Tick(), .36f, -.32f, .6f), 1.1f)))
            { Finest = .56f },
        new("milk-queue", Kind.Hanging, MilkQueue) { Finest = .4f, Look = Look.Works },
        new("half-cow", Kind.Hanging, HalfCow) { Finest = .5f },
        new("hay-tower", Kind.Hanging, HayTower) { Finest = .44f },
        new("cider-casks", Kind.Hanging, CiderCasks) { Finest = .44f, Look = Look.Works },
        new("twice-sign", Kind.Thing, () => Placards.Held(1.1f, (CaskOnBoard(Placards.Vase().Move(0, -.02f, 0)), .85f),
            (Placards.Arrow("#d8402c"), .7f), (CaskOnBoard(Disc(.3f, .08f, .01f, 32).Paint("#f06a92")), .85f))) { Finest = .56f },
        new("apple-sack", Kind.Hanging, AppleSack) { Finest = .5f, Look = Look.Works },
    ];

    // ---------------------------------------------------------------- 283: both want to be up there first

    /// <summary>
    /// Stairs like a roof, 2.1 high. "white" and "brown" climb them with a basket on their backs, "1" and "2"; "3" and "4" fly behind, and
    /// "5" comes from above. They are placed by the ground.
    /// </summary>
    static Toy GoatStairs()
    {
        // The outline follows from these numbers: 7 steps of .3 make the height of 2.1, and half
        // is half the width of the top landing. The joints further down are plain coordinates, so
        // they must be moved by hand if these change.
        const int steps = 7;
        const float rise = .3f, tread = .29f, half = .62f;
        // The landing is one rise thick, from 1.8 to 2.1, and the thin painted slab covers its
        // upper edge.
        var s = Box(half * 2, rise, 1.3f, .03f).Move(0, rise * (steps - .5f), 0).Wood(Plank)
            .Add(Box(half * 2 + .06f, .07f, 1.36f, .02f).Move(0, rise * steps - .03f, 0).Paint("#a9b98c"));
        // One step fewer than the count, because the landing is the seventh. Each box reaches down
        // to the ground and is mirrored to make the other flight.
        for (int i = 0; i < steps - 1; i++)
        {
            // It counts from the outside in: i = 0 lies at x = .62 + .29 * 5.5 = 2.215 and is .3
            // high, i = 5 lies at .765 and is 1.8 high, just under the landing's level. The extra
            // .01 of width lets neighbours overlap and leaves no slit.
            float x = half + tread * (steps - 1.5f - i), high = rise * (i + 1);
            s.Add(Box(tread + .01f, high, 1.3f, .02f).Move(x, high / 2, 0).Mirror().Wood(i % 2 == 0 ? Oak : Plank),
                Box(tread + .05f, .06f, 1.36f, .015f).Move(x, high - .03f, 0).Mirror().Paint("#c9d3ac"));
        }
        // Goat climbs to the right, so the brown one, on the right-hand flight, is mirrored by a
        // width of -1. A half turn would also make it climb inwards, but would show its back,
        // since face and patch are made for the front. Their depths of .4 and -.3 keep the two
        // from climbing in one line.
        var toy = new Toy().Part("stairs", "", P(0, 0, 0), s)
            .Part("white", "stairs", P(-1.4f, 1, .4f), Goat("#f3ecdd", "#d8c6a6", "#e2d2b4"))
            .Part("brown", "stairs", P(1.4f, 1, -.3f), Goat("#a06d49", "#7f5439", "#d9b78c").Size(-1, 1, 1));
        // The baskets are children of the stairs, not of the goats, so a goat's joint does not
        // carry its basket along; whoever moves one has to move the other too.
        for (int i = 1; i <= 2; i++) toy.Part($"{i}", "stairs", P(i == 1 ? -1.4f : 1.4f, 1.9f, .14f), Farm.Basket(.46f, .26f));
        // These three are bare joints without a shape: two behind the stairs and one high above
        // them.
        return toy.Part("3", "stairs", P(-1, 2.4f, -1.2f)).Part("4", "stairs", P(1, 2.4f, -1.2f)).Part("5", "stairs", P(0, 5, 0));
    }

    /// <summary>Two baskets full of plates, so far from the middle of a board.</summary>
    static Solid Baskets(float apart, float size)
    {
        // The three plates are put on each basket before it is scaled, so they shrink with it and
        // keep their place above the rim. "apart" is measured from the middle to one basket, so
        // the two centres are twice that far from each other.
        var s = new Solid();
        foreach (int side in new[] { -1, 1 })
        {
            var (wicker, plate) = side < 0 ? ("#b9803f", Red) : ("#8f5a2c", "#2f7fc4");
            var basket = Cut([new(-.3f, -.4f), new(.3f, -.4f), new(.5f, 0), new(-.5f, 0)], .09f, .01f, .04f).Paint(wicker);
            foreach (var (x, y) in new[] { (-.26f, .14f), (.26f, .14f), (0, .4f) }) basket.Put(Placards.Plate(plate), x, y, .62f);
            s.Put(basket, side * apart, .03f, size);
        }
        return s;
    }

    /// <summary>A goat who climbs to the right. It is placed by its feet.</summary>
    static Solid Goat(string coat, string dark, string horn)
    {
        // Built in profile with the head towards +x and the hooves near y = 0, which lets the
        // caller place it by its feet.
        var s = Egg(.4f, .24f, .22f, 34).Move(0, .5f, 0).Felt(coat, .8f);
        // Each round makes one front leg and one hind leg with their hooves, on one side of the
        // body.
        foreach (float z in new[] { -.1f, .1f })
            s.Add(Tube(.075f, .045f, 10, 1, P(.24f, .42f, z), P(.34f, .2f, z), P(.3f, .03f, z)).Felt(coat, .7f),
                Tube(.085f, .045f, 10, 1, P(-.24f, .42f, z), P(-.34f, .22f, z), P(-.26f, .03f, z)).Felt(coat, .7f),
                Egg(.06f, .045f, .05f, 10).Move(.31f, .02f, z).Gloss(Walnut),
                Egg(.06f, .045f, .05f, 10).Move(-.25f, .02f, z).Gloss(Walnut));
        // Neck and head lean towards +z, and the eyes are turned by 14, so that a goat seen from
        // the side still shows its face.
        s.Add(Tube(.14f, .11f, 14, 1, P(.28f, .58f, 0), P(.42f, .78f, .04f), P(.46f, .92f, .08f)).Felt(coat, .7f),
            Egg(.16f, .15f, .17f, 28).Move(.48f, 1, .1f).Felt(coat, .7f), Egg(.12f, .095f, .11f, 22).Move(.52f, .9f, .22f).Felt(dark, .6f),
            Eyes(.095f, .06f).Turn(14).Move(.49f, 1.05f, .23f), Egg(.025f, .016f, .02f, 8).Move(.55f, .93f, .325f).Paint(Ink),
            Tube(.02f, .02f, 6, 1, P(.46f, .85f, .3f), P(.53f, .83f, .325f), P(.59f, .86f, .3f)).Paint(Ink),
            Tube(.05f, .008f, 8, 1, P(.52f, .82f, .2f), P(.53f, .7f, .2f), P(.56f, .62f, .22f)).Felt(dark, .8f));
        // One horn and one ear for each k. The horns start .07 from the head's line and spread to
        // .17 as they sweep up and back.
        foreach (int k in new[] { -1, 1 })
            s.Add(Tube(.045f, .012f, 10, 1, P(.47f + k * .07f, 1.12f, .06f), P(.45f + k * .11f, 1.26f, -.02f),
                P(.4f + k * .17f, 1.32f, -.14f)).Gloss(horn), Egg(.11f, .04f, .03f, 12).Turn(0, 0, k * -18).Move(.48f + k * .22f, 1.02f,
                .06f).Felt(dark, .6f));
        // The patch lies only on the front flank, at z = .215, close to the body's half depth of
        // .22.
        return s.Add(Tube(.05f, .015f, 8, 1, P(-.36f, .58f, 0), P(-.46f, .7f, 0), P(-.44f, .8f, 0)).Felt(dark, .8f),
            Egg(.16f, .11f, .02f, 16).Move(-.06f, .54f, .215f).Felt(dark, .8f));
    }

    // ---------------------------------------------------------------- 284: one after the other

    /// <summary>
    /// Four cows on a road that winds uphill, 4.4 wide. Jugs hang below each in turn, from its belly, .78 above its board. "1" to "7" stand on fences, "8" to "10" on boards
    /// beside the cows. It is placed by the middle of the road.
    /// </summary>
    static Toy MilkQueue()
    {
        // Boards, slopes and fences are all gathered in this one solid, which is hung on "road"
        // only when the loops are done.
        var s = new Solid();
        foreach (var (i, (x, y, z)) in Cows.Index())
        {
            // a board for each cow, and a slope to the next one
            for (int k = 0; k < 5; k++) s.Add(Box(2.05f, .07f, .19f, .015f).Move(x, y - .035f, z + .4f - k * .2f)
                .Wood(k % 2 == 0 ? Plank : "#cb9a63"));
            // The posts go 8 down from each board so that their feet lie far below the scene.
            s.Add(Box(2.1f, .14f, .05f, .015f).Move(x, y - .07f, z + .52f).Paint("#a9b98c"),
                Limb(P(x - .9f, y - .05f, z), P(x - .9f, y - 8, z), .07f, .09f, 8).Wood(Oak),
                Limb(P(x + .9f, y - .05f, z), P(x + .9f, y - 8, z), .07f, .09f, 8).Wood(Oak));
            // The last cow has nobody after her; without this the next line would read past the
            // end of Cows.
            if (i == 3) continue;
            var (x2, y2, z2) = Cows[i + 1];
            // The cows stand left and right by turns, so this sign tells which edge the slope
            // leaves from and which way its planks tilt.
            int side = x2 > x ? 1 : -1;
            for (int k = 0; k < 6; k++)
            {
                // The half step puts each plank in the middle of its sixth, from t = .083 to .917.
                // From the first cow to the second the height therefore runs from about -1.42 to
                // -.63, between boards at -1.5 and -.55.
                float t = (k + .5f) / 6;
                s.Add(Box(.24f, .06f, .62f, .015f).Turn(0, 0, side * 24).Move(x + side * (1.04f - .16f * t), float.Lerp(y, y2, t),
                    float.Lerp(z, z2, t) - .1f).Wood(k % 2 == 0 ? Plank : Oak));
            }
        }
        // two fences, and a low one for somebody small
        (float X, float Y, float Z, int Posts)[] fences = [(.32f, -1.22f, .9f, 4), (-2.16f, .14f, -.25f, 3)];
        var toy = new Toy().Part("road", "", P(0, 0, 0));
        // It runs on through both fences: four posts give "1" to "4", three give "5" to "7". The
        // boards below start at a fixed "8", so another post would make two parts of the same name
        // unless that number is changed too.
        int place = 1;
        foreach (var (x, y, z, posts) in fences)
        {
            for (int i = 0; i < posts; i++)
            {
                float at = x + i * .4f;
                // The post's round lid is where somebody stands, and its joint has the same
                // coordinates.
                s.Add(Limb(P(at, y - .05f, z), P(at, y - 6, z), .06f, .07f, 8).Wood("#e2cfae"),
                    Lid(.13f, .05f, 16).Move(at, y, z).Wood(Oak));
                toy.Part($"{place++}", "road", P(at, y, z));
            }
            // The rails reach .2 beyond the outer posts. With four posts that is 1.6 wide, centred
            // .6 to the right of the first.
            foreach (float k in new[] { -.2f, -.48f }) s.Add(Box((posts - 1) * .4f + .4f, .09f, .04f, .015f)
                .Move(x + (posts - 1) * .2f, y + k, z + .05f).Wood("#efe0c4"));
        }
        // This fence takes no numbers: it only adds to the scenery, with its five pales spaced
        // evenly about the rail's middle at -1.35.
        s.Add(Box(2.3f, .08f, .14f, .02f).Move(-1.35f, -2.02f, 1.75f).Wood("#efe0c4"));
        for (int i = 0; i < 5; i++) s.Add(Cut([new(-.07f, -3), new(.07f, -3), new(.07f, -.1f),
            new(0, -.02f), new(-.07f, -.1f)], .05f, .012f).Move(-2.35f + i * .5f, -2.04f, 1.72f).Wood("#efe0c4"));
        toy.On("road", s);
        (float X, float Y, float Z)[] robots = [(-.04f, -1.6f, 1.42f), (2.02f, -.55f, .4f), (-2.05f, .55f, -.7f)];
        // Each stands beside one of the first three cows, near the height of her board. Unlike the
        // fence posts, these boards and their legs belong to the numbered joint itself and go
        // wherever it goes.
        foreach (var (i, (x, y, z)) in robots.Index())
            toy.Part($"{i + 8}", "road", P(x, y, z), Box(.6f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank),
                Limb(P(0, -.05f, 0), P(0, -7, 0), .06f, .08f, 8).Wood(Oak), Lid(.12f, .04f, 16).Move(-.2f, .16f, .18f).Wood(Oak),
                Limb(P(-.26f, 0, .2f), P(-.22f, .14f, .18f), .018f, .018f, 6).Wood(Walnut),
                Limb(P(-.13f, 0, .2f), P(-.17f, .14f, .18f), .018f, .018f, 6).Wood(Walnut));
        (string Coat, string Patch)[] coats = [("#f6efe2", "#9a6a4c"), ("#d9a878", "#f4e9d6"), ("#f3ece0", "#5d5b66"),
            ("#c99a74", "#f4e9d6")];
        // The coats are read by the same index as the cows, so a longer Cows table needs more
        // coats as well.
        foreach (var (i, (x, y, z)) in Cows.Index())
        {
            // The first and third cow look right, the second and fourth left, each towards the
            // next one's side of the road.
            int looks = i % 2 == 0 ? 1 : -1;
            // a place for three jugs, and whose turn it is
            bool isFirst = i == 0;
            // The mirroring is done before the number is added, or the digits on the cows who look
            // left would be back to front. What depends on the side is multiplied by looks
            // instead: the disc sits .12 towards the tail.
            var cow = Cow(coats[i].Coat, coats[i].Patch).Size(looks, 1, 1)
                .Add(Box(1.04f, .72f, .03f, .02f).Move(-.02f, .42f, -.12f).Paint("#4a6152"),
                Disc(.3f, .06f, .015f, 32).Move(-looks * .12f, 1.16f, .4f).Paint(isFirst ? "#d6453c" : Snow),
                Placards.Digit(i + 1).Paint(isFirst ? Snow : Ink).Size(.58f, .58f, .6f).Move(-looks * .12f, 1.16f, .42f));
            // Three jug outlines, at x = -.36, -.02 and .32, are drawn just in front of the dark
            // board. The path ends where it begins, which closes the outline. The first cow's
            // board stays bare, and her number is on red.
            if (!isFirst)
                for (int k = -1; k <= 1; k++) cow.Add(Tube(.014f, .014f, 5, 1, P(-.05f, .34f, 0), P(-.05f, .27f, 0), P(-.13f, .12f, 0),
                    P(-.08f, -.02f, 0), P(.08f, -.02f, 0), P(.13f, .12f, 0), P(.05f, .27f, 0), P(.05f, .34f, 0), P(-.05f, .34f, 0))
                    .Move(k * .34f - .02f, .2f, -.1f).Paint(Snow));
            toy.Part($"cow{i + 1}", "road", P(x, y, z), cow);
            // CowHead gets the index, not the number on the disc, so it is 0 for the first cow and
            // she alone wears the wreath.
            var head = CowHead(coats[i].Coat, coats[i].Patch, i);
            // The head hangs on the cow's joint and can turn by itself. It is not mirrored, only
            // placed on the other side, so the patch stays over the same eye in all four.
            toy.Part($"head{i + 1}", $"cow{i + 1}", P(looks * .84f, 1.16f, .16f), head);
        }
        return toy;
    }

    /// <summary>Where they stand: up the road, and farther away each.</summary>
    static readonly (float X, float Y, float Z)[] Cows = [(-1, -1.5f, 1.2f), (1.02f, -.55f, .2f), (-1.02f, .55f, -.9f), (.98f, 1.6f, -2)];

    /// <summary>Without her head, which belongs to her right.</summary>
    static Solid Cow(string coat, string patch)
    {
        // The half sizes .82, .4 and .38 and the middle at 1.12 come back in the sums for the
        // spots; change them together. The second egg thickens the shoulders at the head's end.
        var s = Egg(.82f, .4f, .38f, 42).Move(0, 1.12f, 0).Felt(coat, .7f)
            .Add(Egg(.36f, .36f, .32f, 30).Move(.5f, 1.14f, 0).Felt(coat, .7f));
        foreach (float x in new[] { -.62f, .56f })
            foreach (float z in new[] { -.2f, .2f })
            {
                // The hoof starts at y = 0, which makes the ground the point by which a cow is
                // placed.
                s.Add(Tube(.14f, .09f, 12, .8f, P(x, 1, z), P(x, .5f, z), P(x, .08f, z)).Felt(coat, .7f),
                    Lathe(16, .015f, (0, 0), (.115f, 0), (.095f, .12f), (0, .12f)).Move(x, 0, z).Gloss("#5f4a40", .4f));
            }
        (float X, float Y, float Wide, float High)[] spots = [(-.34f, 1.24f, .26f, .19f), (.16f, 1.04f, .2f, .15f),
            (-.66f, 1.02f, .12f, .16f)];
        foreach (var (x, y, wide, high) in spots)
        {
            // u and v tell how far a spot lies from the body's middle, as shares of its half
            // length and half height. The ellipsoid then gives the depth: for the first spot u =
            // -.415 and v = .3, so z = .375 * Sqrt(.738) = .322. Turning by the same shares lays
            // the spot along the curve, and .375 instead of .38 sinks it a little. Max keeps the
            // root from becoming NaN for a spot outside the outline, which would land at z = 0.
            float u = x / .82f, v = (y - 1.12f) / .4f;
            s.Add(Egg(wide, high, .05f, 34).Turn(u * 34, v * -30).Move(x, y, .375f * Sqrt(Max(0, 1 - u * u - v * v))).Felt(patch, .7f));
        }
        return s.Add(Tube(.04f, .025f, 8, 1, P(-.78f, 1.26f, 0), P(-.98f, 1.1f, .04f), P(-1, .7f, .06f)).Felt(coat, .6f),
            Egg(.06f, .12f, .06f, 12).Move(-1, .62f, .06f).Felt(patch, .9f));
    }

    /// <summary>
    /// Placed by the middle of the head, looking towards +z. A number of 0 or less adds a wreath
    /// and a bell; a higher one changes nothing, whatever its value.
    /// </summary>
    internal static Solid CowHead(string coat, string patch, int number)
    {
        var s = Egg(.27f, .3f, .25f, 36).Felt(coat, .7f).Add(Egg(.25f, .17f, .18f, 30).Move(0, -.22f, .14f).Felt("#eab3a0", .6f),
            Egg(.04f, .028f, .02f, 10).Move(.09f, -.2f, .315f).Mirror().Paint("#a8665a"), Eyes(.14f, .09f).Move(0, .07f, .21f),
            Egg(.13f, .16f, .05f, 18).Move(.13f, .08f, .18f).Felt(patch, .7f),
            Egg(.17f, .075f, .05f, 16).Turn(0, 0, -14).Move(.37f, .08f, .02f).Mirror().Felt(coat, .6f),
            Tube(.05f, .015f, 10, 1, P(.16f, .24f, .02f), P(.27f, .34f, .02f), P(.27f, .45f, .04f)).Mirror().Gloss("#efe0c0"));
        s.Add(Tube(.016f, .016f, 6, 1, P(-.12f, -.32f, .27f), P(0, -.35f, .3f), P(.12f, -.32f, .27f)).Paint("#a8665a"));
        // Above 0 the plain head is finished here.
        if (number > 0) return s;
        // Thirteen pieces at 27.7 degrees, or .483 radians, close the circle once. Both figures
        // are the same angle, one for turning a piece outwards and one for placing it, so they
        // must change together. Every third piece is a flower, the rest are leaves set a little
        // lower and closer in.
        for (int i = 0; i < 13; i++) s.Add(i % 3 == 0 ? Farm.Flower(.085f, i % 2 == 0 ? "#f7efdc" : "#efc878").Turn(i * 27.7f)
            .Move(.27f * Sin(i * .483f), .3f, .25f * Cos(i * .483f)) : Egg(.09f, .035f, .04f, 10).Turn(i * 27.7f, 0, 16)
            .Move(.26f * Sin(i * .483f), .28f, .24f * Cos(i * .483f)).Felt("#7f9f5c", .6f));
        return s.Add(Lathe(22, .02f, (0, -.2f), (.13f, -.2f), (.09f, 0), (0, .02f)).Move(0, -.46f, .16f).Metal(Brass),
            Ball(.035f, 10).Move(0, -.67f, .16f).Metal(Brass));
    }

    /// <summary>The back half of a cow, for a pig who has only found that one.</summary>
    static Toy HalfCow()
    {
        // The profile is drawn upright and then laid on its side: its flat base becomes the cut at
        // x = 0, and the rounded end points to -x, where the tail is.
        var s = Lathe(34, .06f, (0, 0), (.36f, 0), (.42f, .2f), (.36f, .5f), (.16f, .66f), (0, .68f)).Turn(0, 0, 90).Felt("#f6efe2", .7f);
        s.Add(Egg(.14f, .12f, .05f, 16).Move(-.28f, .12f, .36f).Felt("#9a6a4c", .7f),
            Egg(.1f, .13f, .05f, 14).Move(-.1f, -.14f, .38f).Felt("#9a6a4c", .7f), Tube(.035f, .025f, 8, 1, P(-.62f, .1f, 0),
            P(-.8f, .24f, 0), P(-.86f, .02f, .02f)).Felt("#f6efe2", .6f), Egg(.06f, .1f, .06f, 12).Move(-.87f, -.06f,
            .02f).Felt("#9a6a4c", .9f));
        // Only the hind pair of legs, with the hooves' soles at y = -.5, since this one is placed
        // by the middle of the cut and not by its feet.
        foreach (float z in new[] { -.2f, .2f }) s.Add(Limb(P(-.42f, -.2f, z), P(-.42f, -.42f, z), .09f, .07f, 10).Felt("#f6efe2", .7f),
            Lathe(14, .01f, (0, 0), (.09f, 0), (.075f, .08f), (0, .08f)).Move(-.42f, -.5f, z).Gloss("#5f4a40", .4f));
        return s;
    }

    /// <summary>Bales on bales, 1.35 wide, to stand on.</summary>
    static Toy HayTower()
    {
        const string straw = "#e2c07a", deep = "#c9a35f";
        // It grows downwards from y = 0, so it is placed by the top on which somebody stands.
        var s = new Solid();
        for (int row = 0; row < 7; row++)
        {
            // Bales .52 high every .54 leave a narrow gap between rows; the seventh ends near
            // -3.77. Odd rows turn 2.5 the other way and shift by .03, so the stack looks piled by
            // hand.
            float y = -.27f - row * .54f, turn = row % 2 * 5 - 2.5f;
            s.Add(Box(1.35f, .52f, .9f, .07f).Turn(turn).Move(.03f * (row % 2), y, 0).Felt(row % 2 == 0 ? straw : "#d9b56d", .9f));
            // The straps are slightly larger than the bale in height and depth, or they would
            // vanish inside it.
            foreach (int x in new[] { -1, 1 }) s.Add(Box(.035f, .535f, .92f, .01f).Turn(turn).Move(x * .34f + .03f * (row % 2), y, 0)
                .Felt("#a06c48"));
            // Loose straws stick out of the front face at z = .45. The remainder by 4 steps them
            // through four heights, so they don't form a line.
            for (int i = 0; i < 9; i++) s.Add(Limb(P(-.6f + i * .15f, y - .2f + .13f * (i * 5 % 4), .44f),
                P(-.55f + i * .15f, y - .12f + .13f * (i * 5 % 4), .53f), .012f, .008f, 4).Felt(deep));
        }
        return s;
    }

    // ---------------------------------------------------------------- 285: they hold their breath

    /// <summary>
    /// Six casks on steps, from small to large, with a place for a plug on each, "1" to "6". Four hold their breath, the third and the fifth are asleep. "7" is a stool for who
    /// waits with a mug. It is placed by the middle of the steps.
    /// </summary>
    static Toy CiderCasks()
    {
        // One wood for each entry of Casks, by the same index.
        string[] woods = ["#c08d5a", "#b17f55", "#c49566", "#b98352", "#ad7a4f", "#bf8b5c"];
        var toy = new Toy().Part("steps", "", P(0, 0, 0));
        foreach (var (i, (x, y, r)) in Casks.Index())
        {
            // Counted from 0, so these are the third and the fifth cask.
            bool sleeps = i is 2 or 4;
            // The board's upper side lies exactly at y, where the cask stands, and the block
            // beneath starts at the board's lower side and goes 6 down.
            var step = Box(r * 2 + .1f, .1f, 1.1f, .025f).Move(x, y - .05f, 0).Wood(Plank)
                .Add(Box(r * 2 + .14f, .14f, .05f, .015f).Move(x, y - .06f, .56f).Paint("#a9b98c"),
                Box(r * 1.5f, 6, .8f, .03f).Move(x, y - 3.1f, 0).Wood("#b99a72"));
            // The dark lines are .01 wider than the block, which lets them show on its surface.
            for (int k = 0; k < 5; k++) step.Add(Box(r * 1.5f + .01f, .02f, .82f, .004f).Move(x, y - .35f - k * .32f, 0).Wood("#8f744f"));
            toy.On("steps", step);
            // he stands on his head, as casks do
            float tall = r * 2.1f;
            // The cask is 2.1 times its radius high and narrows to .78 of it at both ends, so the
            // smallest is .504 high and the largest about 1.11.
            var cask = Lathe(40, .02f, (0, 0), (r * .78f, 0), (r, tall * .5f), (r * .78f, tall), (0, tall)).Wood(woods[i]);
            foreach (float h in new[] { .1f, .9f }) cask.Add(Band(r * .7f, r * .87f, tall * h - r * .07f, tall * h + r * .07f)
                .Metal("#8f9298"));
            // Fourteen seams at 25.7 degrees go once round. The 13 added puts the two nearest the
            // front at about 13 on either side, so none runs down the middle of the face.
            for (int k = 0; k < 14; k++) cask.Add(Tube(r * .014f, r * .014f, 4, 1, P(0, tall * .16f, r * .875f),
                P(0, tall * .5f, r * 1.002f), P(0, tall * .84f, r * .875f)).Turn(k * 25.7f + 13).Paint("#8a5f3d"));
            cask.Add(Lid(r * .3f, r * .1f, 18).Move(0, tall + r * .06f, 0).Wood(Walnut));
            // what is about to come out lifts the plug already
            float swells = sleeps ? 0 : .31f - .2f * r;
            // The swelling shrinks as the cask grows: .262 for the radius .24, .204 for .53. The
            // ball's middle is half its radius above the lid, so its lower part is hidden in the
            // cask.
            if (!sleeps) cask.Add(Ball(swells, 28).Move(0, tall + swells * .5f, 0).Gloss("#f06a92", .1f),
                Egg(swells * .14f, swells * .24f, .02f, 10).Turn(0, 0, -24).Move(-swells * .45f, tall + swells * .9f, swells * .76f)
                .Paint(Snow));
            // The plug's joint rests on whichever is higher, the lid or just under the top of the
            // swelling. On the first cask that is .504 + .262 * 1.46, or about .89 above the step;
            // a sleeper gets only r * .07 above its rim. It belongs to the steps, so a cask that
            // moves does not take its plug along.
            toy.Part($"cask{i + 1}", "steps", P(x, y, 0), cask)
                .Part($"{i + 1}", "steps", P(x, y + tall + Max(r * .07f, swells * 1.46f), 0));
            // The face sits a little above the middle, just inside the widest part. Nearly all its
            // measures are multiples of r, so one drawing fits all sizes.
            var at = P(0, tall * .56f, r * .93f);
            // Either branch makes a part of the same name, so a face can be found without knowing
            // who sleeps. Sleepers get two curved lines for eyes; the others get open eyes, blown
            // cheeks and a ring for a mouth.
            if (sleeps)
                toy.Part($"face{i + 1}", $"cask{i + 1}", at, Tube(r * .035f, r * .035f, 8, 1, P(-.16f * r, .04f * r, 0),
                    P(0, -.05f * r, .03f), P(.16f * r, .04f * r, 0)).Move(r * .34f, r * .12f, .02f).Mirror().Paint(Ink), Egg(r * .12f,
                    r * .1f, r * .12f, 14).Move(0, -r * .06f, r * .08f).Wood("#d39a6c"), Egg(r * .09f, r * .11f, r * .05f, 14).Move(0,
                    -r * .36f, r * .03f).Paint("#6d4034"), Ball(r * .14f, 12).Size(1, .7f, .3f).Move(r * .52f, -r * .16f,
                    -r * .08f).Mirror().Paint(Cheek));
            else
                toy.Part($"face{i + 1}", $"cask{i + 1}", at, Eyes(r * .3f, r * .19f).Move(0, r * .2f, 0),
                    Egg(r * .2f, r * .06f, r * .08f, 14).Turn(0, 0, -16).Move(r * .32f, r * .48f, r * .01f).Mirror().Felt("#7a5236"),
                    Ball(r * .32f, 24).Size(1, .92f, .8f).Move(r * .44f, -r * .24f, r * .02f).Mirror().Gloss("#e8937c", .5f),
                    Ringlet(r * .06f, r * .045f, 16, 8).Move(0, -r * .26f, r * .16f).Gloss("#b9594c"));
        }
        // It stands in front of the steps, at z = 1.1, on a post of its own. The mug is to the
        // left of the middle, which leaves the rest of the seat free.
        return toy.Part("7", "steps", P(-.2f, -1.62f, 1.1f), Lid(.42f, .08f, 24).Wood(Plank),
            Lathe(22, .015f, (0, 0), (.12f, 0), (.14f, .26f), (.11f, .26f), (0, .2f)).Move(-.26f, 0, .12f).Metal("#c9ced3"),
            Egg(.12f, .06f, .12f, 16).Move(-.26f, .26f, .12f).Felt(Cream, .8f),
            Ringlet(.08f, .022f, 18, 6).Move(-.42f, .13f, .12f).Metal("#c9ced3"),
            Limb(P(0, -.06f, 0), P(0, -6, 0), .1f, .12f, 10).Wood(Oak));
    }

    /// <summary>What is on a cask, and in one's sight.</summary>
    static Solid CaskOnBoard(Solid plug) => Cut([new(-.24f, -.46f), new(.24f, -.46f), new(.32f, -.28f), new(.24f, -.1f), new(-.24f, -.1f),
        new(-.32f, -.28f)], .08f, .01f, .04f).Paint("#a8683a").Add(Box(.56f, .05f, .1f, .01f).Move(0, -.18f, 0)
        .Add(Box(.56f, .05f, .1f, .01f).Move(0, -.38f, 0)).Paint("#6d7178")).Put(plug.Size(.75f, .75f, 1), 0, .17f).Put(Placards.Sight(), 0, .17f, .85f);

    /// <summary>Where they stand, and how wide they are.</summary>
    static readonly (float X, float Y, float Radius)[] Casks = [(-2.35f, -.1f, .24f), (-1.7f, .62f, .29f), (-.95f, -.25f, .34f),
        (-.1f, .66f, .4f), (.87f, -.4f, .46f), (1.97f, .5f, .53f)];

    /// <summary>A sack of apples, to sit on. It is placed by its top.</summary>
    static Toy AppleSack()
    {
        // The rim lies at y = 0 and the sack hangs below it, while the wooden post goes on down to
        // -6 to hold it up. The ring is turned flat to make the rolled edge.
        var s = Lathe(34, .1f, (0, -1.1f), (.62f, -1.1f), (.7f, -.7f), (.52f, -.12f), (.4f, 0), (0, -.02f)).Felt("#d8b98a", .7f)
            .Add(Ringlet(.42f, .06f, 30, 8).Turn(0, 90).Move(0, -.03f, 0).Felt("#c4a272", .7f),
            Cut([new(-.2f, -.16f), new(.2f, -.16f), new(.2f, .16f), new(-.2f, .16f)], .03f, .01f, .04f).Turn(8, -6, 8)
            .Move(.1f, -.62f, .69f).Felt("#a9b98c", .6f), Limb(P(0, -1, 0), P(0, -6, 0), .5f, .5f, 14).Wood("#b99a72"));
        // Nine apples at .7 radians make 6.3, just about a full circle. Their ring of .3 fits
        // inside the rim of .42, and their tops rise .13 or .15 above the point by which the sack
        // is placed.
        for (int i = 0; i < 9; i++) s.Add(Ball(.11f, 14).Move(.3f * Sin(i * .7f), .02f + .02f * (i % 2), .3f * Cos(i * .7f))
            .Gloss(i % 3 == 0 ? "#d9c27a" : "#c08a70"));
        return s;
    }
}

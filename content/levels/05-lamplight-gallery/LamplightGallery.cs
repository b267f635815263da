/*
 * Builds the figures of ten models, nearly all of them carriers with places on which something
 * else can sit. Models pairs each name with a builder, and the builder returns a Toy: a tree of
 * named parts, each placed relative to its parent. Parts with a number for a name have no solid
 * and are bare positions, so they travel with the wheel, drawer, tail or shelf that is their
 * parent. Changing a parent or a number therefore changes what a place follows or how it is found.
 * The builders keep no state between calls.
 */
namespace Models;

/// <summary>Levels 41 to 50: whoever serves, bathes or lies about where something is to be hit.</summary>
public sealed class LamplightGallery : Chapter
{
    /// <summary>
    /// ForkLift and Reindeer serve two entries each, with way 1 or -1 for the direction they face,
    /// and need lambdas to pass it. Entries without an initializer keep the Look that Model gives
    /// them.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("fork-lift", Kind.Hanging, () => ForkLift(1, 1.7f)),
        new("fork-lift-back", Kind.Hanging, () => ForkLift(-1, 2.75f)),
        new("pay-till", Kind.Hanging, Till) { Look = Look.Warehouse },
        new("flying-reindeer", Kind.Hanging, () => Reindeer(1)) { Look = Look.Snow },
        new("flying-reindeer-back", Kind.Hanging, () => Reindeer(-1)) { Look = Look.Snow },
        new("peacock-wheel", Kind.Hanging, Peacock),
        new("bath-walrus", Kind.Hanging, Walrus) { Look = Look.Snow },
        new("cuckoo-house", Kind.Hanging, Cuckoo),
        new("carton-cat", Kind.Hanging, Cat) { Look = Look.Warehouse },
        new("tier-fir", Kind.Hanging, Fir) { Look = Look.Snow },
    ];

    // ---------------------------------------------------------------- the warehouse

    /// <summary>
    /// A fork-lift that drives off with a tray on its fork, "1", and one on its roof, "2". It is placed by the height of its fork.
    /// </summary>
    static Toy ForkLift(int way, float lifted)
    {
        // All of the truck is drawn facing positive x with its ground at y = 0, and is turned
        // round only when it is put into the toy.
        const float roof = 1.34f, mast = .78f;
        var body = Box(1.1f, .5f, .74f, .12f).Move(-.12f, .46f, 0).Gloss(Shade, .25f).Add(
            Box(.42f, .34f, .78f, .12f).Move(-.56f, .78f, 0).Gloss(Shade, .25f),
            Box(1.06f, .1f, .78f, .03f).Move(-.12f, .26f, 0).Paint(Dark),
            Box(1.2f, .07f, .84f, .03f).Move(-.1f, roof - .035f, 0).Paint(Dark),
            Box(1.22f, .07f, .04f, .015f).Move(-.1f, roof - .04f, .43f).Paint(Cream),
            Face(.3f, .8f).Move(-.06f, .6f, .385f));
        foreach (float z in new[] { .34f, -.34f })
            body.Add(Limb(P(-.6f, .9f, z), P(-.52f, roof, z), .03f, .03f, 8).Add(Limb(P(.4f, .6f, z), P(.32f, roof, z), .03f, .03f, 8))
                .Metal(Steel));
        // The posts run from .08 up to lifted + .38, so a higher fork gets a longer mast.
        body.Add(Box(.07f, lifted + .3f, .07f, .01f).Move(mast, (lifted + .3f) / 2 + .08f, .24f).Add(
                Box(.07f, lifted + .3f, .07f, .01f).Move(mast, (lifted + .3f) / 2 + .08f, -.24f)).Metal(Steel));
        // Rungs come every .5 for as long as they stay below the mast's height: with lifted at
        // 2.75 the limit is 3.05, which gives six, from .5 to 3.
        for (float y = .5f; y < lifted + .3f; y += .5f) body.Add(Box(.05f, .06f, .5f, .01f).Move(mast, y, 0).Paint(Dark));
        var wheel = Disc(.24f, .14f, .03f, 26).Paint(Ink).Add(Disc(.11f, .17f, .02f, 16).Metal(Brass));
        // Moved off the axle first and turned afterwards, so the turn carries each stud round the
        // hub, 120 degrees apart. In the other order they would all end up in one spot.
        for (int i = 0; i < 3; i++) wheel.Add(Ball(.022f, 6).Move(0, .07f, .09f).Turn(0, 0, i * 120).Paint(Ink));
        var fork = Box(1.2f, .05f, .5f, .015f).Move(0, -.025f, 0).Wood(Plank)
            .Add(Box(1.22f, .09f, .04f, .012f).Move(0, -.035f, .26f).Paint(Cream),
            Box(.9f, .05f, .08f, .01f).Move(-.1f, -.08f, .16f).Metal(Steel),
            Box(.9f, .05f, .08f, .01f).Move(-.1f, -.08f, -.16f).Metal(Steel),
            Box(.06f, .4f, .6f, .01f).Move(-.58f, .06f, 0).Paint(Dark));
        // The truck is lowered by lifted and the fork is raised by the same amount on it, so the
        // fork comes out at y = 0, the height the toy is placed by. The roof place then lies at
        // 1.34 - lifted, or -.36 for 1.7.
        var toy = new Toy().Part("truck", "", P(0, -lifted, 0), body.Size(way, 1, 1));
        // Each wheel part holds a pair on one axle, made from copies of the one template. The name
        // follows x before it is multiplied by way, so "wheel1" is the pair farther from the fork
        // in both directions. The height .24 equals the wheel's radius and sets it on the truck's
        // ground.
        foreach (float x in new[] { -.52f, .42f })
            toy.Part(x < 0 ? "wheel1" : "wheel2", "truck", P(way * x, .24f, 0), wheel.Copy().Move(0, 0, .36f),
                wheel.Copy().Move(0, 0, -.36f));
        // Size mirrors a solid but not the position of its part, so each x offset here takes way
        // itself.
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
        // The body, its trims and the counter are measured from low and half, and the post and the
        // shelf from top. The sloping upper corners, the keys and the drawers have numbers of
        // their own and must be moved by hand.
        const float low = .75f, half = .95f, top = 3.2f;
        var body = Cut([new(-half, low), new(half, low), new(half, 2.1f), new(.78f, 2.95f),
            new(-.78f, 2.95f), new(-half, 2.1f)], .9f, .06f, .1f).Gloss(Dark, .3f).Add(
            Box(2 * half + .12f, .12f, 1, .03f).Move(0, low + .02f, 0).Metal(Brass),
            Box(2 * half + .06f, .07f, .96f, .02f).Move(0, 1.98f, 0).Metal(Brass),
            Box(2.6f, .12f, 1.2f, .03f).Move(0, low - .1f, 0).Wood(Plank),
            Limb(P(1.1f, low - .1f, .3f), P(1.1f, -1, .3f), .07f, .09f, 10).Mirror().Wood(Oak),
            Cut([new(-.68f, 2.1f), new(.68f, 2.1f), new(.6f, 2.82f), new(-.6f, 2.82f)], .04f, .01f, .08f).Move(0, 0, .46f).Paint(Cream),
            Face(.46f).Move(0, 2.53f, .49f), Limb(P(0, 2.9f, 0), P(0, top - .16f, 0), .07f, .06f, 12).Metal(Brass));
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 5; i++)
                body.Add(Disc(.1f, .1f, .02f, 20).Move((i - 2) * .3f, 1.16f + row * .29f, .48f).Paint(row == 1 ? Pale : Cream));
        // The tongue's origin is its upper edge, with the strip and its three lines hanging below,
        // so it can be stretched or turned without leaving the slot. The shelf is likewise drawn
        // below its origin, which puts "1" on its upper face.
        var toy = new Toy().Part("till", "", P(0, 0, 0), body)
            .Part("tongue", "till", P(0, 2.14f, .5f), Box(.34f, .5f, .02f, .005f).Move(0, -.25f, 0).Paint(Snow),
                Box(.24f, .03f, .025f, 0).Repeat(3, (line, i) => line.Move(0, -.14f - i * .11f, 0)).Paint(Steel))
            .Part("shelf", "till", P(0, top, 0), Box(1.96f, .15f, .64f, .04f).Move(0, -.075f, 0).Gloss("#f9bd2e", .25f),
            Ball(.12f, 14).Move(0, -.17f, 0).Metal(Brass))
            .Part("1", "shelf", P(0, 0, 0));
        for (int i = 0; i < 2; i++)
        {
            // Numbers start at 2 because "1" is on the shelf. The first drawer goes left at height
            // 2.05, the second right at 1.25, so they are never level.
            int side = i * 2 - 1;
            // The board is shifted back by .1 towards the till: it spans .87 to 2.37 from the
            // middle, and its inner end stays hidden in a body .95 wide to each side. The place is
            // at the drawer's origin and slides with it.
            toy.Part($"drawer{i + 2}", "till", P(side * 1.72f, i == 0 ? 2.05f : 1.25f, 0),
                Box(1.5f, .06f, .6f, .02f).Move(-side * .1f, -.03f, 0).Wood(Plank),
                Box(1.5f, .16f, .05f, .015f).Move(-side * .1f, -.07f, .3f).Paint(Shade),
                Disc(.07f, .08f, .02f, 16).Move(side * .3f, -.07f, .35f).Metal(Brass))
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
        const string coat = "#a8805a", pale = "#ead9bd";
        const float apart = 1.32f;
        // Where the deer stands ahead of the first sledge. The straps on the deer end at (-.92,
        // -.3), which with this offset is (.58, .04), right at that sledge's front edge; moving
        // the deer means changing the straps too.
        var at = P(1.5f, .34f, 0);
        var deer = Egg(.46f, .24f, .21f, 26).Paint(coat).Add(Egg(.34f, .14f, .16f, 20).Move(0, -.1f, 0).Paint(pale),
            Tube(.15f, .1f, 14, .6f, P(.3f, .06f, 0), P(.46f, .24f, 0), P(.54f, .46f, 0)).Paint(coat),
            Egg(.2f, .14f, .13f, 20).Turn(0, 0, -14).Move(.62f, .52f, 0).Paint(coat),
            Egg(.11f, .09f, .1f, 16).Move(.77f, .46f, 0).Paint(pale), Ball(.045f, 12).Move(.87f, .49f, 0).Paint(Ink),
            Egg(.1f, .07f, .05f, 12).Move(-.47f, .12f, 0).Paint(pale),
            Band(.1f, .17f, -.05f, .05f).Turn(0, 0, -28).Move(.45f, .22f, 0).Felt(Shade),
            Egg(.2f, .252f, .222f, 20).Move(-.02f, .01f, 0).Felt(Shade));
        // The factor z puts eyes, ears, antlers and straps on both flanks. The deer is drawn
        // facing positive x, like the legs and sledges, and way mirrors each of them below.
        foreach (int z in new[] { 1, -1 })
            deer.Add(Egg(.045f, .06f, .025f, 14).Move(.66f, .57f, z * .12f).Paint(Snow),
                Ball(.028f, 10).Move(.675f, .57f, z * .138f).Paint(Ink),
                Egg(.03f, .09f, .05f, 12).Turn(0, z * 60, 0).Move(.5f, .62f, z * .14f).Paint(coat),
                Tube(.025f, .014f, 8, .6f, P(.54f, .62f, z * .05f), P(.46f, .82f, z * .16f), P(.54f, 1.02f, z * .24f)).Paint(pale),
                Limb(P(.47f, .8f, z * .15f), P(.62f, .88f, z * .17f), .018f, .012f, 8).Paint(pale),
                Limb(P(.5f, .93f, z * .2f), P(.38f, 1.02f, z * .2f), .018f, .012f, 8).Paint(pale),
                Limb(P(-.1f, -.02f, z * .19f), P(-.92f, -.3f, z * .16f), .014f, .014f, 6).Paint(Dark));
        // The "sky" part has no solid. It is the common parent of deer and sledges, so the whole
        // team can be moved at once while the deer still moves by itself.
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("deer", "sky", P(way * at.X, at.Y, 0), deer.Size(way, 1, 1));
        // One part for the front pair of legs and one for the rear, each with its origin at the
        // hip so that the pair swings from there. The -.04 is not multiplied by end, so both pairs
        // trail slightly: the feet lie at .3 and -.38 from their hips.
        foreach (int end in new[] { 1, -1 })
        {
            var legs = new Solid();
            foreach (float z in new[] { .11f, -.11f })
                legs.Add(Tube(.075f, .04f, 10, .8f, P(0, 0, z), P(end * .16f, -.2f, z), P(end * .34f - .04f, -.42f, z)).Paint(coat),
                    Ball(.05f, 10).Move(end * .35f - .04f, -.44f, z).Paint(Ink));
            toy.Part(end > 0 ? "front" : "rear", "deer", P(way * end * .28f, -.08f, 0), legs.Size(way, 1, 1));
        }
        // The second sledge hangs 1.32 behind the first. Its drawbar reaches .8 forward, to -.52,
        // and so just overlaps the first floor, which ends at -.55; a larger gap would need a
        // longer bar.
        for (int i = 0; i < 2; i++)
            toy.Part($"sledge{i + 1}", "sky", P(-way * i * apart, 0, 0), Sledge(i == 0 ? Dark : Shade).Size(way, 1, 1))
                .Part($"{i + 1}", $"sledge{i + 1}", P(0, 0, 0));
        return toy;
    }

    /// <summary>
    /// Draws one sledge facing positive x, with the upper face of its floor at y = 0, so a place at
    /// the part's origin is on the boards. The caller mirrors it.
    /// </summary>
    static Solid Sledge(string colour)
    {
        var sledge = Box(1.1f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank)
            .Add(Box(1.12f, .1f, .04f, .015f).Move(0, -.05f, .26f).Paint(colour));
        foreach (float z in new[] { .2f, -.2f })
            sledge.Add(Tube(.028f, .028f, 8, 1, P(-.62f, -.24f, z), P(0, -.26f, z), P(.46f, -.24f, z), P(.62f, -.14f, z), P(.62f, .04f, z))
                .Paint(colour),
                Limb(P(.34f, -.06f, z), P(.34f, -.24f, z), .025f, .025f, 6).Mirror().Paint(colour));
        return sledge.Add(Limb(P(.62f, -.02f, 0), P(.8f, -.02f, 0), .02f, .02f, 6).Paint(Dark));
    }

    // ---------------------------------------------------------------- what stands still

    /// <summary>
    /// A peacock whose tail turns behind it: "1" to "5" sit on its rim, "6" and "7" half-way to the middle. Three hang about its perch, "8" to
    /// "10". It is placed by the middle of its tail.
    /// </summary>
    static Toy Peacock()
    {
        const string coat = "#2f8f95", pale = "#9ccfc4", dark = "#2f5f78";
        const float rim = 1.46f, half = .74f;
        // Sets both the number of rim places and the feathers, four to each place. The later
        // numbers are counted on from it, so they do not clash if it changes.
        const int feathers = 5;
        var tail = Disc(.5f, .06f, .02f, 36).Paint(dark);
        for (int i = 0; i < feathers * 4; i++)
        {
            // Every fourth feather is long and carries a rim place; the others alternate between
            // 1.28 and 1.12. The small shifts in z put long, middle and short ones in separate
            // layers, so overlapping feathers do not lie in one plane.
            bool isLong = i % 4 == 0;
            float length = isLong ? rim + .12f : i % 2 == 0 ? 1.28f : 1.12f;
            tail.Add(Egg(.15f, length / 2, .025f, 18).Move(0, length / 2 + .1f, isLong ? .02f : -.02f * (i % 2))
                .Turn(0, 0, -i * 360f / (feathers * 4)).Paint(isLong ? pale : i % 2 == 0 ? coat : "#5fb0a6"),
                Ball(.06f, 12).Size(1, 1, .4f).Move(0, length - .02f, isLong ? 0 : .03f).Turn(0, 0, -i * 360f / (feathers * 4))
                .Metal(Brass));
        }
        var bird = Egg(.32f, .42f, .28f, 26).Move(0, -.42f, .28f).Paint(coat)
            .Add(Tube(.17f, .1f, 16, .6f, P(0, -.3f, .34f), P(.02f, 0, .42f), P(0, .22f, .4f)).Paint(coat),
            Ball(.17f, 22).Move(0, .3f, .42f).Paint(coat),
            Along(Lathe(12, .01f, (0, 0), (.05f, 0), (.012f, .16f), (0, .16f))).Turn(180).Move(0, .27f, .57f).Gloss(Sun, .3f),
            Egg(.2f, .26f, .08f, 18).Move(0, -.46f, .51f).Paint(pale), Box(1.9f, .09f, .3f, .03f).Move(0, -.92f, .3f).Wood(Plank),
            Limb(P(0, -.95f, .25f), P(0, -4, .25f), .07f, .09f, 10).Wood(Oak));
        foreach (int side in new[] { -1, 1 })
            bird.Add(Egg(.045f, .055f, .03f, 14).Move(side * .075f, .34f, .56f).Paint(Snow),
                Ball(.026f, 10).Move(side * .07f, .335f, .585f).Paint(Ink),
                Limb(P(side * .1f, -.78f, .32f), P(side * .1f, -.9f, .34f), .03f, .03f, 8).Gloss(Sun, .3f),
                Egg(.1f, .28f, .16f, 18).Turn(0, 0, side * 12).Move(side * .3f, -.42f, .3f).Paint(dark));
        for (int i = -1; i <= 1; i++) bird.Add(Limb(P(0, .45f, .42f), P(i * .09f, .62f, .42f), .01f, .01f, 6).Paint(dark),
            Ball(.035f, 10).Move(i * .09f, .64f, .42f).Metal(Brass));
        // The tail is a part of its own with its origin at the middle of the wheel, so turning it
        // takes "1" to "7" round while the bird stays still.
        var toy = new Toy().Part("perch", "", P(0, 0, 0), bird).Part("tail", "perch", P(0, 0, 0), tail);
        // Out counts degrees clockwise from the top, as the feathers' negative turn does, so place
        // and long feather agree: i = 1 gives 72 degrees and (1.39, .45), on feather 4 of 20.
        for (int i = 0; i < feathers; i++) toy.Part($"{i + 1}", "tail", Out(rim, i * 360f / feathers));
        // At 36 and 216 degrees, so the two lie opposite each other.
        for (int i = 0; i < 2; i++) toy.Part($"{feathers + i + 1}", "tail", Out(half, 36 + i * 180));
        // These belong to the perch, not the tail, and do not go round. Their height of -.86 is
        // just above the beam, whose upper face is at -.875.
        for (int i = 0; i < 3; i++) toy.Part($"{feathers + i + 3}", "perch", P((i - 1) * .9f, -.86f, .3f));
        return toy;
        // Sine goes to x and cosine to y, the reverse of the usual pairing, which makes 0 degrees
        // point up and growing angles run clockwise.
        static Vector3 Out(float far, float degrees) => P(far * MathF.Sin(degrees * Angles.Degree),
            far * MathF.Cos(degrees * Angles.Degree), .12f);
    }

    /// <summary>
    /// A walrus bathes with five ducks, "1" to "5", and turns a pinwheel for three, "6" to "8". "9" is on his cap, "10" in his other flipper.
    /// He is placed by his water.
    /// </summary>
    static Toy Walrus()
    {
        const string skin = "#8a6368", pale = "#d8b9ae";
        const float reach = 1.28f, radius = .56f;
        var trough = Box(3.5f, .95f, 1.5f, .2f).Move(0, -.44f, 0).Wood(Plank)
            .Add(Box(3.54f, .1f, 1.54f, .04f).Move(0, -.06f, 0).Paint(Shade),
            Box(3.54f, .1f, 1.54f, .04f).Move(0, -.72f, 0).Paint(Shade), Box(3.3f, .05f, 1.3f, .01f).Move(0, .02f, 0).Gloss("#67b6d2", .1f),
            Limb(P(1.4f, -.85f, .4f), P(1.4f, -4, .4f), .08f, .1f, 10).Mirror().Wood(Oak),
            Cut([new(-1.64f, 0), new(1.64f, 0),
            .. Enumerable.Range(0, 49).Select(k => new Vector2(1.64f - k * 3.28f / 48, .4f + .035f * MathF.Sin(k * .79f)))], .05f, .012f)
                .Move(0, 0, .43f).Paint("#4a93b8"));
        var body = Egg(.8f, 1, .42f, 32).Move(0, .5f, -.14f).Paint(skin).Add(Egg(.52f, .6f, .1f, 24).Move(0, .42f, .2f).Paint("#a5747a"),
            Tube(.2f, .13f, 16, .8f, P(-.56f, .86f, 0), P(-.96f, .84f, .1f), P(-reach, 1.12f, .2f)).Paint(skin),
            Tube(.2f, .13f, 16, .8f, P(.56f, .86f, 0), P(.96f, .72f, .1f), P(reach, .9f, .2f)).Paint(skin),
            Limb(P(-reach, .95f, .26f), P(-reach, 1.92f, .26f), .035f, .035f, 8).Wood(Plank),
            Lid(.3f, .05f, 24).Move(reach, 1.06f, .24f).Paint(Pale));
        var head = Ball(.5f, 30).Move(0, .3f, 0).Paint(skin).Add(Ball(.22f, 20).Move(.17f, .12f, .4f).Mirror().Paint(pale),
            Egg(.11f, .07f, .06f, 14).Move(0, .27f, .54f).Paint(Ink),
            Limb(P(.13f, -.02f, .48f), P(.17f, -.42f, .5f), .055f, .025f, 10).Mirror().Gloss(Cream, .3f),
            Egg(.09f, .11f, .05f, 16).Move(.2f, .42f, .41f).Mirror().Paint(Snow),
            Ball(.05f, 12).Move(.19f, .42f, .455f).Mirror().Paint(Ink),
            Lathe(30, .03f, (0, .5f), (.46f, .5f), (.42f, .68f), (.24f, .84f), (0, .88f)).Felt(Shade),
            Band(.42f, .485f, .48f, .56f).Felt(Cream));
        for (int i = -1; i <= 1; i++)
            head.Add(Limb(P(.26f, .1f + i * .05f, .56f), P(.5f, .1f + i * .1f, .52f), .01f, .008f, 6).Mirror().Paint(Ink));
        var wheel = Disc(.09f, .1f, .02f, 18).Metal(Brass);
        // Each blade is drawn upright and turned about the hub, 60 degrees apart. The three places
        // are 120 degrees apart, so they fall on every second blade, the Pale ones.
        for (int i = 0; i < 6; i++)
            wheel.Add(Cut([new(0, .04f), new(.2f, .28f), new(.1f, radius + .1f), new(-.05f, radius)], .03f, .008f, .03f).Turn(0, 0, -i * 60)
                .Paint(i % 2 == 0 ? Pale : Cream));
        // Trough and body are one part, while head and wheel can move by themselves. The wheel's x
        // is that of the stick in the raised flipper, so reach shifts arm, stick and wheel
        // together.
        var toy = new Toy().Part("bath", "", P(0, 0, 0), trough, body).Part("head", "bath", P(0, 1.28f, 0), head)
            .Part("wheel", "bath", P(-reach, 1.96f, .32f), wheel);
        // The first three float in front at x -.92, 0 and .92. For i = 3 and 4 the formula gives
        // -.55 and .55, higher up and, at z .36, behind the painted wave at .43.
        for (int i = 0; i < 5; i++) toy.Part($"{i + 1}", "bath", i < 3 ? P((i - 1) * .92f, .04f, .58f) : P(i * 1.1f - 3.85f, .36f, .36f));
        for (int i = 0; i < 3; i++)
            toy.Part($"{i + 6}", "wheel", P(radius * MathF.Sin(i * 120 * Angles.Degree),
                radius * MathF.Cos(i * 120 * Angles.Degree), .06f));
        // "9" is on the head and nods with it; "10" rests on the lid in the flipper, which is
        // drawn into the body, so it hangs on the bath.
        return toy.Part("9", "head", P(0, .88f, .04f)).Part("10", "bath", P(reach, 1.06f, .26f));
    }

    /// <summary>
    /// A cuckoo clock. At twelve a shutter goes up in its gable, behind which "4" and "5" wait; "1" to "3" stand on steps beside it, from the
    /// left. It is placed by its lowest board.
    /// </summary>
    static Toy Cuckoo()
    {
        // The gable climbs from eaves to ridge, 1.3 over a half width of 1.2, about 47 degrees.
        // The roof boards below have that angle and their position as plain numbers, so a change
        // to either height must be carried over to them.
        const float half = 1.2f, eaves = 1.42f, ridge = 2.72f, sill = 1.34f, dial = .52f;
        var house = Cut([new(-half, 0), new(half, 0), new(half, eaves), new(0, ridge), new(-half, eaves)], .7f, .03f).Move(0, 0, -.2f)
            .Wood("#b98a5a").Add(
            Box(2 * half + .3f, .1f, 1, .03f).Move(0, -.02f, 0).Wood(Plank),
            Disc(dial + .08f, .08f, .02f, 40).Move(0, .66f, .17f).Metal(Brass), Disc(dial, .05f, .01f, 40).Move(0, .66f, .22f).Paint(Cream),
            Box(1.34f, .07f, .72f, .02f).Move(0, sill - .035f, .5f).Wood(Plank),
            Box(1.34f, .07f, .72f, .02f).Move(0, sill + .73f, .5f).Paint(Dark),
            Box(.05f, .7f, .66f, .01f).Move(.64f, sill + .35f, .48f).Mirror().Wood(Plank),
            Box(1.2f, .68f, .03f, .01f).Move(0, sill + .34f, .16f).Glow("#c9a35c"));
        // Each mark is moved out from the origin, turned there and only then lifted to the dial's
        // centre at .66. Lifting it first would swing it round the foot of the house. Every third
        // mark is longer.
        for (int i = 0; i < 12; i++) house.Add(Box(.035f, i % 3 == 0 ? .13f : .07f, .02f, .005f).Move(0, dial - .1f, .25f)
            .Turn(0, 0, i * 30).Move(0, .66f, 0).Paint(Ink));
        foreach (int side in new[] { -1, 1 })
        {
            house.Add(Box(1.98f, .1f, 1, .03f).Turn(0, 0, -side * 47).Move(side * .66f, 2.08f, -.1f).Paint(Dark),
                Limb(P(side * 1, -.1f, 0), P(side * 1, -4, 0), .07f, .09f, 10).Wood(Oak));
            for (int i = 0; i < 4; i++) house.Add(Ball(.055f, 10).Move(side * (.22f + i * .33f), ridge - .2f - i * .35f, .42f).Glow(Lamp));
        }
        (float X, float Y)[] steps = [(-2.34f, .1f), (-1.62f, .62f), (1.62f, .62f)];
        var toy = new Toy().Part("house", "", P(0, 0, 0), house);
        for (int i = 0; i < steps.Length; i++)
        {
            var (x, y) = steps[i];
            // On adds board and post to the existing "house" part, so they need no part of their
            // own; only the place on top gets one.
            toy.On("house", Box(.7f, .08f, .6f, .02f).Move(x, y - .04f, .1f).Wood(Plank),
                Limb(P(x, y, .05f), P(x, -4, .05f), .05f, .07f, 8).Wood(Oak))
                .Part($"{i + 1}", "house", P(x, y, .12f));
        }
        var shutter = new Solid();
        for (int i = 0; i < 4; i++) shutter.Add(Box(1.24f, .165f, .05f, .015f).Move(0, -.085f - i * .17f, 0)
            .Paint(i % 2 == 0 ? Shade : Pale));
        // The shutter's origin is its upper edge and the four slats hang from it, covering about
        // .68 down to the sill. Moving or shrinking it towards that edge uncovers "4" and "5",
        // which stand behind it on the sill.
        return toy.Part("shutter", "house", P(0, sill + .69f, .82f), shutter.Add(Star(.16f, .03f).Move(0, -.34f, .04f).Paint(Cream)))
            .Part("4", "house", P(-.29f, sill, .34f)).Part("5", "house", P(.29f, sill, .34f))
            .Part("hour", "house", P(0, .66f, .26f), Box(.06f, .3f, .02f, .005f).Move(0, .12f, 0).Paint(Ink))
            .Part("minute", "house", P(0, .66f, .28f), Box(.04f, .46f, .02f, .005f).Move(0, .18f, 0).Paint(Ink),
            Ball(.05f, 12).Metal(Brass));
    }

    /// <summary>
    /// A cat lies behind something and swings its tail, with "1" to "3" on it from the tip. It is placed by what hides the rest of it.
    /// </summary>
    static Toy Cat()
    {
        const string coat = "#a9b7c4", pale = "#dfe5ea", stripe = "#7d8fa1", inside = "#e3b3ae";
        var body = Egg(1.6f, .78f, .5f, 34).Move(0, -.16f, 0).Felt(coat);
        // The test i % 3 == 0 picks the first and last stripe and sets them lower, since the back
        // falls away from the middle towards both ends.
        for (int i = 0; i < 4; i++)
            body.Add(Tube(.05f, .05f, 8, .8f, P(-1 + i * .42f, .38f + .1f * (i % 3 == 0 ? 0 : 1), .36f),
                P(-1 + i * .42f, .52f + .08f * (i % 3 == 0 ? 0 : 1), .2f),
                P(-1 + i * .42f, .56f + .08f * (i % 3 == 0 ? 0 : 1), 0)).Felt(stripe));
        var head = Egg(.62f, .54f, .5f, 32).Felt(coat)
            .Add(Face(.42f, -.5f).Move(0, .06f, .47f), Egg(.06f, .045f, .04f, 12).Move(0, -.12f, .5f).Paint(inside));
        foreach (int side in new[] { -1, 1 })
        {
            head.Add(Along(Lathe(16, .02f, (0, 0), (.22f, 0), (.03f, .42f), (0, .42f))).Turn(0, 90, -side * 20).Move(side * .38f, .36f, 0)
                .Felt(coat),
                Along(Lathe(12, .02f, (0, 0), (.13f, 0), (.02f, .28f), (0, .28f))).Turn(0, 90, -side * 20).Move(side * .38f, .38f, .1f)
                .Felt(inside));
            for (int i = -1; i <= 1; i++) head.Add(Limb(P(side * .34f, -.12f + i * .05f, .42f),
                P(side * .72f, -.1f + i * .11f, .4f), .009f, .006f, 6).Paint(Ink));
            body.Add(Egg(.2f, .15f, .24f, 18).Move(1.15f + side * .36f, .02f, .5f).Felt(pale));
        }
        // Points along the middle of the tail from root to tip, in the tail's own coordinates. The
        // root starts .4 below the part's origin, inside the body, so no gap opens when the tail
        // swings a little.
        Vector3[] way = [P(0, -.4f, 0), P(-.12f, .2f, 0), P(-.2f, .7f, 0), P(-.06f, 1.2f, 0), P(.14f, 1.66f, 0)];
        var tail = Tube(.15f, .12f, 16, .9f, way).Felt(coat);
        // The bands get .008 narrower each time to follow the tube, which thins from .15 to .12.
        for (int i = 1; i < 4; i++) tail.Add(Band(.08f, .158f - .008f * i, -.07f, .07f).Move(way[i] + P(0, .24f, 0)).Felt(stripe));
        var toy = new Toy().Part("cat", "", P(0, 0, 0), body).Part("head", "cat", P(1.15f, .62f, .28f), head)
            .Part("tail", "cat", P(-1.42f, .1f, 0), tail);
        // Counts back from the tip: way[4] gives "1" at (.14, 1.76, .2), way[2] gives "3". The 4
        // is the last index of way, so adding or removing a point means changing it here.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "tail", way[4 - i] + P(0, .1f, .2f));
        return toy;
    }

    /// <summary>A fir tree with floors between its branches, "1" to "3", and a place on its top, "4". It stands on the ground.</summary>
    static Toy Fir()
    {
        (float Radius, float Low)[] floors = [(1.02f, .72f), (.8f, 1.62f), (.58f, 2.46f)];
        var tree = Lathe(20, .02f, (0, -1), (.17f, -1), (.13f, .8f), (0, .8f)).Wood(Walnut);
        // The root part comes first so that the places have a parent; the tree itself is put on it
        // after the loop, when all its floors are in.
        var toy = new Toy().Part("fir", "", P(0, 0, 0));
        for (int i = 0; i < floors.Length; i++)
        {
            var (radius, low) = floors[i];
            // Each cone ends slightly above the next floor, so no trunk shows between them: the
            // first reaches .72 + .98 = 1.70, and the second floor is at 1.62.
            float foot = radius - .26f, tall = .98f - i * .06f;
            tree.Add(Lathe(36, .03f, (0, low), (foot, low), (foot * .34f, low + tall), (0, low + tall)).Felt("#4a8a74"),
                Lathe(36, .03f, (0, low - .3f), (radius * .72f, low - .3f), (radius - .04f, low - .06f), (0, low - .06f)).Felt("#3f7a68"),
                Lid(radius, .06f, 44).Move(0, low, 0).Wood(Plank), Band(radius - .02f, radius + .03f, low - .07f, low - .01f).Felt(Snow));
            // Steps of 26 degrees from -78 to 78 decorate only the front half. The expression k &
            // 1 is 1 for negative odd numbers too, where k % 2 would give -1 and lift the lamp
            // instead of lowering it.
            for (int k = -3; k <= 3; k++)
                tree.Add(Ball(.045f, 10).Move(0, low + .34f - .05f * (k & 1), foot * .78f).Turn(k * 26).Glow(Lamp),
                    Egg(.13f, .05f, .1f, 12).Move(0, low - .1f, radius).Turn(k * 26).Felt(Snow));
            // Set .16 in from the rim, at .86 on the lowest floor, which leaves it outside the
            // cone's foot at .76.
            toy.Part($"{i + 1}", "fir", P(0, low, radius - .16f));
        }
        return toy.On("fir", tree, Lid(.24f, .05f, 24).Move(0, 3.36f, 0).Wood(Plank))
            .Part($"{floors.Length + 1}", "fir", P(0, 3.36f, .04f));
    }
}

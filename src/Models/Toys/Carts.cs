/*
 * Builds a market cart as one solid, and a mine railway and swing-boats as toys with joints. In
 * the toys a fixed frame comes first, then the trains or arms that can move against it, and last
 * the numbered joints, which hold no shape and mark where a load goes. A numbered joint hangs on
 * its train or arm, so it follows when that one moves. Much is built for the right side only and
 * mirrored to the left.
 */
namespace Models;

/// <summary>Carts, wagons and boats that bring something to hit.</summary>
static class Carts
{
    public static IEnumerable<Model> All =>
    [
        new("market-cart", Kind.Hanging, () => Market()),
        new("mine", Kind.Hanging, Mine),
        new("swing-boats", Kind.Hanging, SwingBoats),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a";

    /// <summary>
    /// A market cart on a stage, with two boards under an awning. It is placed by the lower one; the other is .4 higher.
    /// </summary>
    public static Solid Market()
    {
        // Half the width of the boards, and the height of the awning's posts. The boards lie so
        // that their upper faces are at 0 and at .4, which is where goods stand.
        const float half = 1.3f, tall = 1.34f;
        var s = Box(2 * half, .07f, .42f, .02f).Move(0, -.035f, .2f).Wood(Oak).Add(
            Box(2 * half, .07f, .38f, .02f).Move(0, .365f, -.18f).Wood(Oak),
            Box(2 * half - .06f, .36f, .04f, .01f).Move(0, .16f, -.02f).Paint(Dark),
            Box(2 * half - .04f, .4f, .06f, .02f).Move(0, -.27f, .36f).Paint(Pale),
            Box(2 * half - .1f, tall + .1f, .03f, .01f).Move(0, tall / 2 + .1f, -.38f).Paint("#e9d3ac"));
        for (int i = 0; i < 5; i++) s.Add(Star(.07f, .02f).Move((i - 2) * .46f, -.27f, .4f).Paint(Cream));
        s.Add(Limb(P(half - .05f, -.1f, .36f), P(half - .05f, tall, .36f), .03f, .03f, 8).Mirror().Paint(Cream),
            Fittings.Awning(2 * half + .3f, .8f, .24f, 9, Shade, Cream).Move(0, tall + .08f, .46f));
        // A spoke reaches across the whole wheel, so four of them, 45 degrees apart, look like
        // eight.
        var wheel = Ringlet(.42f, .05f, 28, 8).Wood(Oak).Add(Disc(.09f, .12f, .02f, 14).Metal(Brass),
            Limb(P(0, -.4f, 0), P(0, .4f, 0), .025f, .025f, 6).Repeat(4, (spoke, i) => spoke.Turn(0, 0, i * 45)).Wood(Oak));
        var axle = Limb(P(half - .4f, -.62f, .4f), P(half - .4f, -.62f, -.3f), .04f, .04f, 8).Wood(Oak);
        var leg = Box(.12f, 3, .12f, .02f).Wood(Oak);
        // The heights depend on each other: the wheel's centre at -.62, less .42 and .05 for its
        // ring, gives -1.09, which is the upper face of the stage (-1.13 + .04). Move one and the
        // other must follow. The leg is used twice, so the first place gets a copy and the second
        // starts from the unmoved shape.
        return s.Add(wheel.Move(half - .4f, -.62f, .44f).Mirror(), axle.Mirror(),
            Box(2 * half + .3f, .08f, 1.1f, .02f).Move(0, -1.13f, .1f).Wood(Oak),
            Box(2 * half + .2f, .16f, .05f, .02f).Move(0, -1.22f, .62f).Paint(Shade),
            leg.Copy().Move(half, -2.6f, .5f).Mirror(), leg.Move(half, -2.6f, -.3f).Mirror());
    }

    /// <summary>
    /// Joint numbers are counted from these, and the wagons are centred for two: with another count
    /// of wagons, the .5 in their placing and the single coupling no longer fit.
    /// </summary>
    public const int Trains = 2, Wagons = 2;

    /// <summary>
    /// Two tracks on one trestle, each with a train of two wagons: "1" and "2" in front, "3" and "4" on the higher one behind.
    /// It is placed by the lower track.
    /// </summary>
    public static Toy Mine()
    {
        // The second track is the first one moved by these two; its train gets the same offset, so
        // it stays on its rails.
        const float half = 2, behind = -.52f, above = .92f;
        var trestle = new Solid();
        foreach (var (y, z) in new[] { (0f, 0f), (above, behind) })
        {
            var rail = Box(2 * half, .035f, .04f, .01f).Metal(Steel);
            trestle.Add(rail.Copy().Move(0, y - .02f, z + .13f), rail.Move(0, y - .02f, z - .13f));
            // Dividing by 8.2 instead of 8 keeps the outer sleepers at 1.95, just inside the
            // rails' ends at 2.
            for (int i = 0; i < 17; i++) trestle.Add(Box(.09f, .05f, .4f, .012f).Move((i - 8) * half / 8.2f, y - .065f, z).Wood(Oak));
            for (int i = 0; i < 5; i++)
                trestle.Add(Limb(P((i - 2) * half / 2.1f, y - .08f, z), P((i - 2) * half / 2.1f, -4, z), .05f, .06f, 8).Wood("#b98d5e"));
        }
        // Braces run from the top of one front post down to the next, so five posts need four.
        for (int i = 0; i < 4; i++)
            trestle.Add(Limb(P((i - 2) * half / 2.1f, -.14f, 0), P((i - 1) * half / 2.1f, -.8f, 0), .03f, .03f, 6).Wood("#b98d5e"));
        var toy = new Toy().Part("trestle", "", P(0, 0, 0), trestle);
        for (int train = 0; train < Trains; train++)
        {
            string name = $"train{train + 1}";
            // The train starts as an empty joint, and its wagons and coupling are added to it by
            // name below.
            toy.Part(name, "trestle", P(0, train * above, train * behind));
            for (int i = 0; i < Wagons; i++)
            {
                // Wagons stand at -.51 and .51. Their edges are .96 long, which leaves a gap of
                // .06 for the coupling to bridge.
                var at = P((i - .5f) * 1.02f, 0, 0);
                toy.On(name, Wagon(train == 0 ? Shade : "#a99fb8").Move(at));
                // Numbers run on from train to train: the first wagon of the second train is 1 * 2
                // + 0 + 1 = 3. The joint is .3 up, level with the wagon's edge.
                toy.Part($"{train * Wagons + i + 1}", name, at + P(0, .3f, 0));
            }
            toy.On(name, Box(.16f, .04f, .05f, .01f).Move(0, .12f, 0).Metal(Steel));
        }
        return toy;
    }

    /// <summary>An open one; its load stands on its edge.</summary>
    static Solid Wagon(string colour)
    {
        // Radius and height of the centre are both .085, so the wheel touches y = 0, the top of
        // the rail.
        var wheel = Disc(.085f, .04f, .01f, 16).Paint(Dark).Add(Disc(.03f, .05f, .01f, 10).Metal(Brass));
        return Cut([new(-.38f, .08f), new(.38f, .08f), new(.46f, .28f), new(-.46f, .28f)], .3f, .03f, .03f).Paint(colour)
            .Add(Box(.96f, .035f, .34f, .012f).Move(0, .285f, 0).Paint(Cream), wheel.Move(.25f, .085f, .17f).Mirror());
    }

    /// <summary>Three swing-boats, each lower than the one before. They turn about their bar and carry on "1" to "3".</summary>
    public static Toy SwingBoats()
    {
        const float half = 1.8f, tall = 4;
        // Lengths from bar to boat; steps of .5 keep the boats at different heights.
        float[] arms = [.72f, 1.22f, 1.72f];
        var post = Limb(P(half, .02f, 0), P(half + .1f, -tall, .5f), .055f, .07f, 8)
            .Add(Limb(P(half, .02f, 0), P(half + .1f, -tall, -.5f), .055f, .07f, 8));
        var toy = new Toy().Part("bar", "", P(0, 0, 0), Limb(P(-half - .12f, 0, 0), P(half + .12f, 0, 0), .05f, .05f).Paint(Cream),
            post.Paint(Shade).Mirror(), Ball(.09f, 12).Move(half, .06f, 0).Metal(Brass).Mirror());
        for (int i = 0; i < arms.Length; i++)
        {
            float down = -arms[i];
            Vector2[] side = [new(-.5f, .13f), new(-.34f, -.1f), new(.34f, -.1f), new(.5f, .13f), new(.3f, .04f), new(-.3f, .04f)];
            // The joint sits on the bar and the boat is drawn below it, so turning the joint
            // swings rods, boat and load together.
            toy.Part($"arm{i + 1}", "bar", P((i - 1) * 1.16f, 0, 0),
                Limb(P(0, 0, .02f), P(.4f, down + .06f, .1f), .018f, .018f, 6).Mirror().Metal(Steel),
                Band(.05f, .08f, -.05f, .05f).Turn(0, 0, 90).Metal(Brass),
                Cut(side, .34f, .03f, .04f).Move(0, down, 0).Paint(i == 1 ? "#a99fb8" : Shade),
                Star(.06f, .02f).Move(0, down - .02f, .18f).Paint(Cream));
            // The load stands at .04 above the boat's middle, the height of the deck in the
            // outline: -.68 for the first arm.
            toy.Part($"{i + 1}", $"arm{i + 1}", P(0, down + .04f, 0));
        }
        return toy;
    }
}

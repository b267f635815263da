/*
 * Builds the scenery and figures of three picture levels as trees of named parts. Models pairs a
 * name with a builder method and hands over the method itself, not a finished toy. A builder
 * shapes primitives into solids with Size, Turn and Move, then either returns a single solid,
 * which converts to a Toy, or hangs solids on parts that have a name, a parent and an offset from
 * that parent. Parts without solids, such as the numbered ones, are only places to stand. Add and
 * Part change the object they are called on, so many results are dropped, and a parent is added
 * before its children.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 244 to 246: six hungry beaks on a chimney, the evening sun between two towers, and a wedge of geese.</summary>
public sealed class StorkTown : Chapter
{
    /// <summary>
    /// The list is made anew on each read. The names here, and the part names inside the toys, are
    /// plain strings that the compiler does not check, so a renamed one has to be changed wherever
    /// it is looked up.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("stork-nest", Kind.Hanging, StorkNest) { Finest = .4f, Look = Look.Works },
        new("hungry-beak", Kind.Hanging, HungryBeak) { Finest = .38f },
        new("chimney-brush", Kind.Hanging, ChimneyBrush) { Finest = .36f },
        new("baby-bundle", Kind.Hanging, BabyBundle) { Finest = .44f },
        new("hat-stork", Kind.Hanging, HatStork) { Finest = .4f, Look = Look.Works },
        new("sun-house", Kind.Hanging, SunHouse) { Finest = .5f, Look = Look.Works },
        new("luggage-cart", Kind.Thing, LuggageCart) { Finest = .56f, Look = Look.Works },
        new("goose-wedge", Kind.Hanging, GooseWedge) { Finest = .25f, Look = Look.Works },
    ];

    /// <summary>
    /// Shared by the mother at the nest and the young stork on the hat, so that they look like one
    /// family; a change here recolours both.
    /// </summary>
    const string White = "#f7f1e4", Black = "#4a4d5c", Bill = "#d9694a";

    // ---------------------------------------------------------------- 244: they would eat anything

    /// <summary>
    /// A nest on a chimney who would rather sleep: "1" to "6" are hungry, "7" to "10" ride on three wires behind them, and "11" is a plank
    /// at the left for whoever sweeps. It is placed by the rim of the nest.
    /// </summary>
    static Toy StorkNest()
    {
        string[] bricks = ["#b98672", "#c4957f", "#ad7a68", "#c89f87"];
        var s = Lathe(40, .03f, (0, -8), (.92f, -8), (.86f, -.5f), (0, -.5f)).Felt("#8d6355", .5f);
        // Sixteen rows step down by .235 from -.75 to about -4.3, while the chimney itself goes on
        // to -8, so the lowest stretch is bare.
        for (int row = 0; row < 16; row++)
            for (int i = 0; i < 13; i++)
            {
                // Thirteen bricks of 27.7 degrees close the circle (360.1). Odd rows shift by half
                // a brick, 13.85 degrees, so that the joints do not line up.
                float a = (i + row % 2 * .5f) * 27.7f;
                // Angle 0 faces the viewer, so this leaves out the back, which is not seen. An
                // even row keeps bricks 0 to 3 and 10 to 12, an odd row keeps 0 to 3 and 9 to 12.
                if (a is > 100 and < 260) continue;
                // The brick is moved out to the chimney's face first and turned afterwards, which
                // carries it round the axis; the other order would put them all at the front. The
                // colour index moves by 3 along a row and by 5 between rows, modulo 4, so direct
                // neighbours differ.
                s.Add(Box(.39f, .2f, .08f, .035f).Move(0, -.75f - row * .235f, .865f).Turn(a).Felt(bricks[(i * 3 + row * 5) % 4], .5f));
            }
        s.Add(Lathe(40, .03f, (0, -.58f), (1.02f, -.58f), (1.08f, -.5f), (1.08f, -.4f), (0, -.38f)).Felt("#9c7060", .5f),
            Plumage.Nest(1.5f, .5f, "#b58d5c", "#8d6a48"));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .8f, -.45f, .3f), P(x * 1.25f, -.16f, .35f), .06f, .05f, 8).Wood("#8d6a48"));
        // three wires behind
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.62f, 2.2f, -.95f), P(x * 2.62f, -8, -.95f), .07f, .09f, 10).Wood(Oak),
            Ball(.1f, 12).Move(x * 2.62f, 2.24f, -.95f).Metal(Brass));
        // The wires hang at heights .35, 1.13 and 1.91. The stands "7" to "10" repeat these
        // numbers below, so both have to change together.
        for (int i = 0; i < 3; i++) s.Add(Limb(P(-3.4f, .35f + i * .78f, -.9f), P(3.4f, .35f + i * .78f, -.9f), .02f, .02f, 6)
            .Metal(i == 1 ? Brass : Steel));
        // a plank for the sweep
        s.Add(Box(.95f, .08f, .6f, .02f).Move(-1.5f, -1.55f, .3f).Wood(Plank),
            Limb(P(-1.85f, -1.58f, .3f), P(-.8f, -2.2f, .3f), .04f, .04f, 8).Wood(Oak),
            Box(.97f, .12f, .04f, .012f).Move(-1.5f, -1.57f, .61f).Paint(Shade));
        // a ladder
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(1.42f + x * .2f, -.3f, .62f), P(1.56f + x * .24f, -8, .8f), .035f, .04f, 8)
            .Wood("#c9a06a"));
        // Twenty rungs go down by .3 each. Their ends drift outward and forward a little with i,
        // because the two rails spread and lean as they go down.
        for (int i = 0; i < 20; i++) s.Add(Limb(P(1.21f + i * .006f, -.55f - i * .3f, .64f + i * .006f),
            P(1.65f + i * .008f, -.55f - i * .3f, .64f + i * .006f), .025f, .025f, 6).Wood("#c9a06a"));
        // The chimney is the root part, with an empty parent name. Its origin lies near the rim of
        // the nest, so the offsets of its children are measured from there.
        var toy = new Toy().Part("stack", "", P(0, 0, 0), s);
        // He has been woken again.
        toy.Part("face", "stack", P(0, -1.62f, .93f), Eyes(.27f, .17f), Egg(.16f, .13f, .16f, 18).Move(0, -.2f, .06f).Felt("#d59c84", .5f),
            Ball(.1f, 14).Size(1, .7f, .3f).Move(.46f, -.24f, -.08f).Mirror().Paint("#dd9c8c"),
            Tube(.03f, .03f, 8, 1, P(-.2f, -.48f, .03f), P(0, -.42f, .06f), P(.2f, -.48f, .03f)).Paint(Ink))
            .Part("lids", "face", P(0, .04f, .03f), Egg(.2f, .14f, .1f, 18).Move(.27f, .07f, .02f).Mirror().Felt("#c4957f", .5f));
        (float X, float Y, float Z)[] places = [(-.9f, -.12f, .42f), (0, -.12f, .6f), (.9f, -.12f, .42f), (-.46f, .16f, -.05f),
            (.46f, .16f, -.05f), (0, .56f, -.35f)];
        // The index starts at 0 and the names at 1. The first three places are the front row, with
        // the middle one farthest forward; the next two are higher and behind, and the sixth is at
        // the top and the back, so that nobody hides another.
        foreach (var (i, (x, y, z)) in places.Index()) toy.Part($"{i + 1}", "stack", P(x, y, z));
        // Four small perches, one unit apart from x -1.5 to 1.5. The first is on the lowest wire,
        // the next two share the middle one at 1.13, and the last is on the top wire at 1.91.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "stack", P(-1.5f + i, i == 0 ? .35f : i == 3 ? 1.91f : 1.13f, -.9f),
            Box(.32f, .05f, .18f, .02f).Move(0, .07f, 0).Paint(Shade));
        // The plank is .08 thick around -1.55, so its upper side is at -1.51, which is the height
        // used here.
        toy.Part("11", "stack", P(-1.55f, -1.51f, .3f));

        // their mother, who looks down at them
        var m = Egg(.72f, .36f, .36f, 42).Turn(0, 0, 8).Felt(White, .6f)
            .Add(Tube(.2f, .11f, 18, 1, P(.5f, .1f, 0), P(.82f, .3f, .04f), P(1.05f, .32f, .08f)).Felt(White, .6f),
            Egg(.26f, .24f, .23f, 30).Move(1.18f, .32f, .1f).Felt(White, .6f),
            Plumage.Beak(.75f, .1f, Bill).Turn(68, 14).Move(1.33f, .28f, .14f), Eyes(.09f, .075f).Turn(32).Move(1.25f, .4f, .29f),
            Egg(.34f, .13f, .26f, 18).Turn(0, 0, -12).Move(-.68f, 0, 0).Felt(Black, .6f));
        // The legs trail towards -x, away from the bill, because she is shown in flight to the
        // right.
        foreach (int z in new[] { -1, 1 }) m.Add(Tube(.04f, .03f, 8, 1, P(-.4f, -.2f, z * .1f), P(-1, -.26f, z * .12f),
            P(-1.7f, -.16f, z * .12f)).Gloss(Bill), Egg(.12f, .05f, .05f, 10).Turn(0, 0, 24).Move(-1.78f, -.13f, z * .12f).Gloss(Bill));
        m.Add(Tube(.05f, .04f, 8, 1, P(.98f, .52f, .12f), P(1.18f, .58f, .3f), P(1.4f, .46f, .14f)).Felt("#8fa8c4", .5f),
            Egg(.1f, .07f, .1f, 12).Move(1.2f, .08f, .18f).Felt("#8fa8c4", .5f));
        // Both wings are in one part, so they move together around the shoulder. What she carries
        // hangs on "mother" and not on "stack", and so follows her.
        toy.Part("mother", "stack", P(-4.6f, 2.35f, .5f), m).Part("wings", "mother", P(-.05f, .2f, .25f),
            Plumage.Wing(1.35f, White, Black, "#5d6172").Turn(0, 0, 66),
            Plumage.Wing(1.25f, White, Black, "#5d6172").Turn(0, 0, 88).Move(-.1f, 0, -.45f));
        // a worm, a spring, a sock
        var at = P(2, .06f, .42f);
        // The worm, the spring and the sock share one point at the tip of her bill: .75 long and
        // turned by 68 degrees, it ends near x 2, y .1, z .41. Shown at once, the three would
        // overlap.
        toy.Part("worm", "mother", at, Tube(.05f, .04f, 10, 1, P(0, .04f, 0), P(.09f, -.1f, 0), P(-.07f, -.24f, 0),
            P(.06f, -.38f, 0), P(0, -.5f, 0)).Felt("#e09a94", .5f), Eyes(.035f, .03f).Move(0, -.44f, .04f));
        // An angle of .785 is an eighth of a turn, so the 40 steps between 41 points make five
        // coils. Each step sinks by .0125, half a unit in all.
        toy.Part("spring", "mother", at,
            Tube(.025f, .025f, 6, 1, [.. Enumerable.Range(0, 41)
            .Select(k => P(.1f * Sin(k * .785f), .03f - k * .0125f, .1f * Cos(k * .785f)))]).Metal(Brass));
        return toy.Part("sock", "mother", at, Tube(.1f, .11f, 14, .8f, P(0, .03f, 0), P(0, -.3f, 0),
            P(.08f, -.42f, 0), P(.24f, -.44f, 0)).Felt("#86a37c", .6f), Ringlet(.1f, .03f, 16, 6).Turn(0, 90).Move(0, .02f, 0).Felt(Cream,
            .6f), Egg(.08f, .09f, .09f, 12).Move(.26f, -.44f, 0).Felt("#c9825c", .6f));
    }

    /// <summary>What a hungry chick has above its propellers: down, eyes, and an open beak.</summary>
    static Toy HungryBeak()
    {
        var s = Egg(.36f, .31f, .32f, 30).Move(0, .26f, 0).Felt("#efe6d2", .8f).Add(Eyes(.17f, .1f).Move(0, .32f, .24f));
        // The neck runs back and then down to -1.5, so its lower end can vanish in the nest. The
        // beak is a hollow cup whose profile goes up outside and comes back down inside, and the
        // red tongue lies in its opening.
        s.Add(Tube(.15f, .2f, 14, 1, P(0, .15f, -.2f), P(0, -.5f, -.26f), P(0, -1.5f, -.26f)).Felt("#efe6d2", .8f),
            Lathe(24, .015f, (0, .42f), (.1f, .42f), (.22f, .74f), (.17f, .74f), (.05f, .5f), (0, .5f)).Size(1, 1, .8f)
            .Gloss("#f0a83c", .3f), Egg(.13f, .02f, .1f, 16).Move(0, .66f, 0).Paint("#c8545a"));
        for (int i = -1; i <= 1; i++) s.Add(Tube(.03f, .012f, 6, 1, P(i * .12f, .5f, -.12f), P(i * .22f, .68f, -.2f),
            P(i * .34f, .7f, -.24f)).Felt("#c9bfa8", .7f));
        return s;
    }

    /// <summary>A round brush on a long handle.</summary>
    static Toy ChimneyBrush()
    {
        var s = Limb(P(0, -.45f, 0), P(0, .7f, 0), .028f, .028f, 8).Wood(Plank).Add(Ball(.07f, 12).Move(0, .76f, 0).Metal(Brass));
        // Eighteen bristles at .349 radians, or 20 degrees, make a full circle. Even ones lean
        // back by .03 and odd ones forward by .03, which gives the flat ring some depth.
        for (int i = 0; i < 18; i++) s.Add(Limb(P(0, .76f, 0),
            P(.24f * Cos(i * .349f), .76f + .24f * Sin(i * .349f), i % 2 * .06f - .03f), .014f, .01f, 5).Paint(Ink));
        return s;
    }

    /// <summary>A cloth with a knot, whose ends stand up like ears. Somebody looks out.</summary>
    static Toy BabyBundle()
    {
        // The profile turns inward after the rim and falls to .3 in the middle, which leaves a
        // hollow for the one who looks out. The bottom is at height 0, so the bundle stands on its
        // origin.
        var s = Lathe(30, .03f, (0, 0), (.3f, 0), (.47f, .2f), (.47f, .4f), (.4f, .5f), (.3f, .46f), (0, .3f)).Felt("#9fc3cf", .6f)
            .Add(Tube(.05f, .035f, 10, 1, P(-.4f, .45f, 0), P(-.26f, .9f, -.1f), P(0, 1.1f, -.12f), P(.26f, .9f, -.1f), P(.4f, .45f, 0))
            .Felt("#9fc3cf", .6f),
            Ball(.11f, 14).Move(0, 1.12f, -.12f).Felt("#86aebc", .6f),
            Egg(.09f, .2f, .05f, 12).Turn(0, 0, -48).Move(.16f, 1.24f, -.12f).Mirror().Felt("#9fc3cf", .6f));
        // Each dot is moved out to .47, the widest radius of the cloth, and then turned, which
        // leaves five dots on the front from -52 to 52 degrees.
        for (int i = -2; i <= 2; i++) s.Add(Disc(.05f, .02f, .004f, 12).Move(0, .28f, .47f).Turn(i * 26).Paint(White));
        return s;
    }

    /// <summary>A young stork who has found a better nest. He is placed by the crown of a hat.</summary>
    static Toy HatStork()
    {
        // The body reaches down to -.16, below the origin, so it sinks into the crown of the hat
        // instead of balancing on it.
        var s = Egg(.34f, .36f, .3f, 30).Move(0, .2f, 0).Felt(White, .7f)
            .Add(Tube(.14f, .1f, 14, 1, P(0, .4f, 0), P(.05f, .72f, .04f), P(0, .95f, .08f)).Felt(White, .7f),
            Egg(.22f, .2f, .2f, 26).Move(0, 1.08f, .1f).Felt(White, .7f),
            Plumage.Beak(.4f, .08f, Bill).Turn(-24, 12).Move(-.04f, 1.04f, .26f), Eyes(.1f, .07f).Move(0, 1.14f, .24f));
        // A width of -1 flips the wing for the left side, and the turn and the shift take the same
        // sign, so the two stay mirror images.
        foreach (int x in new[] { -1, 1 }) s.Add(Plumage.Wing(.42f, White, Black, "#5d6172").Size(x, 1, 1).Turn(0, 0, x * -34)
            .Move(x * .24f, .34f, .14f));
        for (int i = -1; i <= 1; i++) s.Add(Tube(.025f, .01f, 6, 1, P(i * .05f, 1.24f, .04f), P(i * .12f, 1.4f, 0)).Felt(Black, .6f));
        return s;
    }

    // ---------------------------------------------------------------- 245: follow the sun

    /// <summary>
    /// Two towers, and the evening sun sinks between them past three floors. Where it is, two of six round windows are bright, "1" to "6",
    /// in pairs from above. "7" and "8" are on the roofs. It is placed by its floor, 19 below those.
    /// </summary>
    static Toy SunHouse()
    {
        const string wall = "#66758f", trim = "#e9dcc2", night = "#3d4a66";
        // Half the distance between the towers. The legs, walls, windows and roof stands all use
        // it, but the sun's beams have fixed lengths that suit 1.85.
        const float apart = 1.85f;
        var s = Box(5, .16f, 1.2f, .05f).Move(0, -.04f, .1f).Wood(Plank).Add(Limb(P(apart, -.1f, -.1f), P(apart, -6, -.1f), .2f, .24f, 14)
            .Mirror().Wood(Oak));
        // the evening sky, and an arrow down it
        foreach (var (y, tall, colour) in new[] { (3.05f, 1.3f, "#6a5f9c"), (1.85f, 1.1f, "#b4647c"), (.65f, 1.3f, "#e08a55") })
            s.Add(Box(2.6f, tall, .05f, .01f).Move(0, y, -.7f).Felt(colour, .5f));
        // The three strips of sky above meet without a gap: 3.7 to 2.4, 2.4 to 1.3, and 1.3 to 0.
        // The arrow lies at -.64, just in front of them at -.7, and behind the sun at -.35.
        s.Add(Cut([new(-.1f, 3.6f), new(.1f, 3.6f), new(.1f, .75f), new(.32f, .75f), new(0, .25f), new(-.32f, .75f), new(-.1f, .75f)], .04f,
            .01f)
            .Move(0, 0, -.64f).Paint(trim));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(1.22f, 3.7f, .6f, .08f).Move(x * apart, 1.85f, -.1f).Wood(wall), Box(1.4f, .1f, .9f, .03f)
                .Move(x * apart, 3.72f, .05f).Paint(trim));
            for (int i = 0; i < 7; i++) s.Add(Egg(.11f, .14f, .05f, 18).Move(x * apart - .57f + i * .19f, 3.62f, .46f)
                .Felt(i % 2 == 0 ? "#b97a69" : "#99695e", .5f));
        }
        var toy = new Toy().Part("house", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++)
        {
            int x = i % 2 == 0 ? -1 : 1;
            // i / 2 divides whole numbers before the float comes in, so two windows share a
            // height: 3.05, 2.02 and .99. For i = 3 that is the right tower at 2.02, and its name
            // is "4". Written as i * 1.03f / 2, each window would get a height of its own.
            var at = P(x * apart, 3.05f - i / 2 * 1.03f, .2f);
            // What stays still goes straight onto the house; the light and the blind become parts
            // of their own. From the back come the light at .035, the stand at .2 and the blind at
            // .42, so the one who stands there has to fit between light and blind. The blind's
            // origin is on the window's outer edge and its disc is shifted back by the same .46,
            // so it swings like a shutter.
            toy.On("house", Disc(.46f, .05f, .01f, 36).Move(at).Paint("#2b3248"), Ringlet(.47f, .05f, 36, 8).Move(at + P(0, 0, .04f))
                .Wood(trim));
            // the light behind, and who stands in it, until a blind shuts
            toy.Part($"light{i + 1}", "house", at + P(0, 0, .035f), Disc(.44f, .02f, .004f, 34).Glow("#ffd24a"))
                .Part($"blind{i + 1}", "house", at + P(x * .46f, 0, .42f), Disc(.46f, .05f, .015f, 34).Move(-x * .46f, 0, 0).Wood(night),
                Box(.08f, .84f, .03f, .01f).Move(-x * .46f, 0, .03f).Wood("#55648a"), Ball(.035f, 10).Move(-x * .84f, 0, .04f).Metal(Brass))
                .Part($"{i + 1}", "house", at + P(0, -.42f, .2f));
        }
        // The roof slabs are .1 thick around 3.72, so their upper side is at 3.77.
        toy.Part("7", "house", P(-apart, 3.77f, .1f)).Part("8", "house", P(apart, 3.77f, .1f));
        // its beams reach as far as the windows at its height
        var sun = Disc(.74f, .08f, .02f, 56).Glow("#ff8a2b").Add(Disc(.66f, .06f, .02f, 52).Move(0, 0, .05f).Glow("#ffd24a"),
            Cut([new(.86f, -.12f), new(1.34f, -.3f), new(1.34f, .3f), new(.86f, .12f)], .03f, .005f).Move(0, 0, .6f).Mirror()
                .Glow("#ffdf70"));
        // Fourteen rays of 25.7 degrees would fill the circle, but 3, 4, 10 and 11 are left out,
        // since they point sideways where the beams are. Ray 3, for example, would be at 77
        // degrees from the top.
        for (int i = 0; i < 14; i++) if (i % 7 != 3 && i % 7 != 4) sun.Add(Egg(.05f, .13f, .03f, 10).Move(0, .94f, 0).Turn(0, 0, i * 25.7f)
            .Glow("#ff9a35"));
        // The sun starts level with the top windows, and each 1.03 down brings it level with the
        // next pair. Its beams sit .6 in front of it, at .25, just clear of the tower fronts at
        // .2; farther back, the walls would hide their ends.
        return toy.Part("sun", "house", P(0, 3.05f, -.35f), sun);
    }

    /// <summary>A cart for somebody with luggage, placed by its floor.</summary>
    static Toy LuggageCart()
    {
        // The boards are .12 thick and lowered by .06, which puts their upper side at 0, where
        // passengers and luggage stand.
        var s = Box(1.5f, .12f, .8f, .03f).Move(0, -.06f, 0).Wood(Plank)
            .Add(Box(1.54f, .14f, .05f, .015f).Move(0, -.08f, .42f).Paint(Shade),
            Limb(P(.66f, -.1f, -.3f), P(.7f, .5f, -.3f), .04f, .04f, 8).Mirror().Metal(Brass));
        foreach (int x in new[] { -1, 1 }) s.Add(Ringlet(.24f, .05f, 26, 8).Move(x * .48f, -.36f, .36f).Paint(Dark),
            Disc(.09f, .1f, .02f, 16).Move(x * .48f, -.36f, .36f).Metal(Brass),
            Box(.05f, .44f, .03f, .008f).Move(x * .48f, -.36f, .36f).Wood(Cream),
            Box(.44f, .05f, .03f, .008f).Move(x * .48f, -.36f, .36f).Wood(Cream),
            Limb(P(x * .48f, -.5f, 0), P(x * .48f, -8, 0), .1f, .12f, 10).Wood(Oak));
        // The cases are stacked by their half heights: the lower one fills 0 to .4, and the upper
        // one starts at .41.
        s.Add(Box(.5f, .4f, .34f, .06f).Move(-.42f, .2f, -.16f).Felt("#a58d9c", .6f),
            Box(.44f, .3f, .3f, .05f).Move(-.42f, .56f, -.16f).Felt("#b79374", .6f),
            Box(.06f, .42f, .36f, .012f).Move(-.54f, .2f, -.16f).Felt("#7d5a48", .6f),
            Lathe(20, .03f, (0, 0), (.2f, 0), (.2f, .3f), (0, .32f)).Move(.5f, 0, -.16f).Felt("#c7b08a", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 246: the leader carries the gold

    /// <summary>
    /// Seven geese fly away in a wedge with trays on their backs. "1" is the farthest, then they come in pairs, and "7" is the nearest at
    /// the right. They say "move wedge-first", "wedge-second" or "wedge-third", and are placed by the middle of the flock.
    /// </summary>
    static Toy GooseWedge()
    {
        const string back = "#a9927c", dark = "#84705f", cheek = "#f3ead8";
        var toy = new Toy().Part("flock", "", P(0, 0, 0));
        // The index runs from the leader at 0 to the nearest goose at 6, while the part names
        // count from 1.
        for (int i = 0; i < 7; i++)
        {
            var s = Egg(.58f, .4f, .72f, 40).Felt(back, .7f).Add(Egg(.4f, .26f, .34f, 26).Move(0, -.12f, .5f).Felt("#c4b29c", .7f));
            // The five tail feathers fan out from 144 to 36 degrees. Each lies .006 in front of
            // the last, because surfaces at the same depth would flicker where they overlap.
            for (int k = -2; k <= 2; k++) s.Add(Plumage.Feather(.42f, .1f, 90 - k * 27, k % 2 == 0 ? cheek : dark)
                .Move(0, -.04f, .84f + .006f * k));
            foreach (int k in new[] { -1, 1 }) s.Add(Limb(P(k * .16f, -.3f, .4f), P(k * .18f, -.42f, .78f), .035f, .03f, 5)
                .Gloss("#d99a4f"), Egg(.11f, .05f, .13f, 8).Move(k * .18f, -.44f, .86f).Gloss("#d99a4f"));
            // they look over their shoulder, whether the others are there
            int side = i is 0 ? 1 : i % 2 == 1 ? 1 : -1;
            // Odd indexes fly on the left and lean their heads to the right, even ones the other
            // way, so both sides look in towards the middle. The leader has no side and takes the
            // right.
            s.Add(Tube(.16f, .1f, 14, 1, P(0, .14f, -.5f), P(side * .12f, .5f, -.72f), P(side * .3f, .86f, -.7f)).Felt("#5f554f", .6f),
                Egg(.2f, .18f, .2f, 26).Move(side * .36f, .98f, -.62f).Felt("#5f554f", .6f),
                Egg(.15f, .1f, .1f, 18).Move(side * .37f, .92f, -.5f).Felt(cheek, .6f), Eyes(.085f, .06f).Move(side * .38f, 1.04f, -.45f),
                Plumage.Beak(.24f, .075f, "#d99a4f").Turn(side * 22).Move(side * .39f, .94f, -.43f),
                Lathe(30, .012f, (0, .38f), (.5f, .38f), (.56f, .44f), (.52f, .45f), (0, .42f)).Size(1, 1, .72f)
                .Wood(i == 0 ? "#d9b15c" : Plank));
            if (i == 0) s.Add(Egg(.21f, .1f, .2f, 20).Move(.34f, 1.12f, -.66f).Felt("#96705a", .6f));
            // what only the leader has: all the gold
            var gold = new Solid();
            // Geese 1 to 3 get gold, as a part apart from the body so that it can be handled
            // without the goose. For the others the solid stays empty and no part is added below,
            // so there is no "gold4" to "gold7".
            if (i < 3)
            {
                gold.Add(Disc(1.1f, .08f, .02f, 48).Move(0, 1.7f, -.5f).Glow("#e08c12"),
                    Disc(.98f, .06f, .01f, 48).Move(0, 1.7f, -.45f).Glow("#ffcf3a"),
                    Star(.62f, .05f).Move(0, 2, -.4f).Glow("#e08c12"),
                    Lathe(12, 0, (0, 0), (.42f, 0), (.26f, .16f), (0, .22f)).Move(0, .46f, .2f).Glow("#ffcf3a"));
            }
            // Whole division makes the pairs: 0 gives row 0, 1 and 2 give row 1, 5 and 6 give row
            // 3. The leader's x is 0 whatever its sign.
            int row = (i + 1) / 2;
            float x = row * .66f * (i % 2 == 1 ? -1 : 1);
            // Each row is wider, lower and nearer. Index 6 is in row 3, which gives x 1.98, y -.91
            // and z 1.05. The stand's .39 is the height of the tray after the body is scaled by
            // .88 (.44 becomes about .39), so both numbers belong together.
            toy.Part($"goose{i + 1}", "flock", P(x, .95f - row * .62f, -2.4f + row * 1.15f), s.Size(.88f))
                .Part($"{i + 1}", $"goose{i + 1}", P(0, .39f, 0));
            // The gold uses the goose's own origin and the same .88, or it would not line up with
            // the back and the tray.
            if (i < 3) toy.Part($"gold{i + 1}", $"goose{i + 1}", P(0, 0, 0), gold.Size(.88f));
            toy
                .Part($"wings{i + 1}", $"goose{i + 1}", P(0, .1f, 0),
                Plumage.Wing(1.1f, back, dark, "#6f5e52").Size(1, .55f, 1).Turn(0, -24, 20).Move(.38f, 0, -.06f).Mirror());
        }
        return toy;
    }
}

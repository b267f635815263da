/*
 * Builds the toys of three more levels from solids and named parts, and moves one of them, the
 * island, through a loop of 28.8 seconds. Island sets its bottles where Place puts them on a full
 * swell; Drifts asks Place where they are at time t and shifts each part by the difference, so the
 * two must agree on that starting point. HasWake tells both which bottles have a wake, so that the
 * pose names no wake that was not built.
 */
using static System.MathF;
using static Models.FilmCompany;

namespace Models;

/// <summary>Levels 328 to 330: a sea of cloth, a walrus in slow motion, and a message in a bottle.</summary>
public sealed class SeaFilms : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("cloth-sea", Kind.Thing, ClothSea) { Finest = .5f, Look = Look.Harbour },
        new("director-megaphone", Kind.Thing, static () => Megaphone()) { Finest = .5f },
        new("slow-walrus", Kind.Thing, DivingBoard) { Finest = .5f, Look = Look.Harbour },
        new("camera-boat", Kind.Hanging, CameraBoat) { Finest = .5f, Look = Look.Harbour },
        new("message-island", Kind.Hanging, Island) { Finest = .5f, Look = Look.Harbour },
    ];

    /// <summary>
    /// The bottles go on by two places in a swell, so eight swells of 3.6 seconds take them round
    /// all 16, and the left side is up again as at the start. Drifts has 28.8 written out for its
    /// sway, and fixed seconds for the door, so they must change together with this length.
    /// </summary>
    public override IEnumerable<Movement> Movements => [new("message-island/drifts", Island, Stations / 2 * Swell, true,
        static (_, t) => Drifts(t))];

    // ---------------------------------------------------------------- 328: the sea is a cloth

    /// <summary>
    /// "pirate" and "sailor" shake a blue cloth, 17 wide. On it run "crest1" with "1" and "crest2" with "2". It stands on the ground.
    /// </summary>
    static Toy ClothSea()
    {
        const string hem = "#f1ead6";
        var sea = new Solid();
        // The front row is lower, .82 against 1.05, so that the one behind it shows. Without a
        // phase of its own, each edge would ripple at the same places as the other.
        foreach (var (z, high, phase, colour) in new[] { (.64f, .82f, 0f, "#4f93bd"), (-.42f, 1.05f, 1.6f, "#76aecb") })
        {
            float Top(float x) => high + .06f * Sin(x * 5 + phase);
            // The 41 points go from 1.62 to -1.62, from right to left, because the lower edge is
            // given from left to right and the two must join into one loop. The hem uses the same
            // points and so lies on the edge.
            Vector2[] top = [.. Enumerable.Range(0, 41).Select(i => 1.62f - i * .081f).Select(x => new Vector2(x, Top(x)))];
            sea.Add(Cut([new(-1.62f, .02f), new(1.62f, .02f), .. top], .05f, .012f).Move(0, 0, z).Felt(colour, .7f),
                Tube(.03f, .03f, 6, .5f, [.. top.Select(p => P(p.X, p.Y, z))]).Felt(hem, .5f));
            for (int i = 0; i < 12; i++) sea.Add(Tube(.035f, .02f, 6, 1, P(-1.5f + i * .27f, .04f, z + .025f),
                P(-1.47f + i * .27f, high * .5f, z + .03f), P(-1.53f + i * .27f, high - .14f, z + .02f)).Felt(z > 0 ? "#427fa8"
                : "#679fbd", .7f));
        }
        foreach (int x in new[] { -1, 1 }) sea.Add(Box(.9f, .5f, .6f, .03f).Move(x * 1.98f, .25f, .1f).Wood(Plank),
            Box(.94f, .07f, .64f, .015f).Move(x * 1.98f, .5f, .1f).Wood(Oak));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea);
        // x is -1 for the pirate and 1 for the sailor. The arm's points are multiplied by -x, so
        // that either one reaches inwards, to the cloth.
        foreach (int x in new[] { -1, 1 })
        {
            var hand = (x < 0 ? Seafarers.Pirate() : Seafarers.Sailor())
                .Add(Egg(.07f, .055f, .04f, 14).Move(.12f, .55f, .145f).Mirror().Felt("#e0604e", .4f),
                Ball(.046f, 12).Move(0, .585f, .205f).Felt("#dd5a48", .4f));
            string coat = x < 0 ? "#7b5748" : "#e9e6da";
            toy.Part(x < 0 ? "pirate" : "sailor", "sea", P(x * 1.98f, .5f, .1f), hand.Size(1.85f),
                Tube(.13f, .1f, 12, 1, P(-x * .28f, .72f, .1f), P(-x * .5f, .6f, .34f), P(-x * .46f, .38f, .5f)).Felt(coat, .5f),
                Ball(.11f, 14).Move(-x * .45f, .34f, .54f).Felt("#e0ad88", .4f));
        }
        // The fourth power gives the wave a flat top and steep sides: 1.4 in the middle, about .86
        // at x = .82 and about .55 at the ends. "1" and "2" stand on that top.
        Vector2[] bell = [.. Enumerable.Range(0, 33).Select(static i => 1.3f - i * .08125f)
            .Select(static x => new Vector2(x, .55f + .85f * Exp(-Pow(x / .82f, 4))))];
        // Both crests are built at the same point, between the two rows of cloth, and the front
        // row hides their lower edge. The slab at the back stretches what is above .55 by half, to
        // about 1.83 in the middle, so a wave stands up behind the place on the crest.
        for (int i = 1; i <= 2; i++)
            toy.Part($"crest{i}", "sea", P(0, 0, 0),
                Cut([new(-1.3f, .1f), new(1.3f, .1f), .. bell], .5f, .04f).Move(0, 0, .02f).Felt("#5fa0c6", .7f),
                Tube(.045f, .045f, 6, .5f, [.. bell.Select(static p => P(p.X, p.Y, .24f))]).Felt(hem, .5f),
                Cut([new(-1.3f, .1f), new(1.3f, .1f), .. bell.Select(static p => new Vector2(p.X, .55f + (p.Y - .55f) * 1.5f))], .14f, .02f)
                    .Move(0, 0, -.24f).Felt("#4a8fba", .7f),
                Tube(.04f, .04f, 6, .5f, [.. bell.Select(static p => P(p.X, .55f + (p.Y - .55f) * 1.5f, -.17f))]).Felt(hem, .5f)).Part($"{i}", $"crest{i}",
                P(0, 1.4f, .02f));
        return toy;
    }

    /// <summary>
    /// The horn is turned about an upright axis and then laid on its side, and -.33 is half its
    /// length, which brings its middle to x 0. At .32, the radius of its mouth, it just touches the
    /// ground. The profile comes back to .12 on the axis, so it is hollow.
    /// </summary>
    static Solid Megaphone() => Lathe(30, .01f, (0, 0), (.1f, 0), (.32f, .66f), (.28f, .66f), (0, .12f)).Turn(0, 0, -90)
        .Move(-.33f, .32f, 0).Paint("#d9604e").Add(Ringlet(.31f, .03f, 30, 6).Turn(90).Move(.33f, .32f, 0).Paint(Cream),
        Ringlet(.11f, .025f, 20, 6).Turn(90).Move(-.33f, .32f, 0).Paint(Cream));

    // ---------------------------------------------------------------- 329: slow motion

    /// <summary>
    /// A "walrus" on a diving "board", and a tub to jump into. "1" to "5" are on the steps, "seat" is a lifeguard's chair at the right, and "flight" are dots where he flies. It stands on the ground.
    /// </summary>
    static Toy DivingBoard()
    {
        const string frame = "#6f9fa6";
        // s goes on gathering solids while the places are hung on the empty pool, and is put on it
        // with On further down.
        var s = new Solid();
        var toy = new Toy().Part("pool", "", P(0, 0, 0));
        for (int i = 0; i < 5; i++)
        {
            // The steps go from (-2.36, .36) to (-1.04, 1.68). y is the upper face of a board,
            // which is lowered by half its .07, so "1" to "5" stand on it. A board is .36 deep for
            // a step of .33, which leaves no gap.
            var (x, y) = (-2.36f + i * .33f, .36f + i * .33f);
            s.Add(Box(.36f, .07f, .6f, .015f).Move(x, y - .035f, 0).Wood(Plank),
                Limb(P(x, y, -.2f), P(x, 0, -.2f), .035f, .035f, 8).Paint(frame));
            toy.Part($"{i + 1}", "pool", P(x, y, .05f));
        }
        s.Add(Box(.6f, .08f, .6f, .02f).Move(-.78f, 1.92f, 0).Wood(Plank),
            Limb(P(-.98f, 1.9f, .2f), P(-1, 0, .24f), .05f, .05f, 8).Paint(frame),
            Limb(P(-.58f, 1.9f, .2f), P(-.56f, 0, .24f), .05f, .05f, 8).Paint(frame),
            Limb(P(-.98f, .3f, .2f), P(-.58f, 1.6f, .2f), .03f, .03f, 8).Paint(frame));
        // the sea, as far as they could afford it
        var tub = Lathe(40, .03f, (0, 0), (.5f, 0), (.58f, .55f), (0, .55f)).Wood("#b98655")
            .Add(Lathe(36, .005f, (0, .5f), (.54f, .5f), (.54f, .57f), (0, .57f)).Gloss("#5fb4cf", .1f),
            Ringlet(.53f, .03f, 40, 6).Turn(0, 90).Move(0, .14f, 0).Metal(Steel),
            Ringlet(.565f, .03f, 40, 6).Turn(0, 90).Move(0, .42f, 0).Metal(Steel));
        var chair = Box(.4f, .06f, .4f, .015f).Move(0, 1.3f, 0).Wood(Cream).Add(Box(.4f, .5f, .05f, .015f).Move(0, 1.56f, -.2f).Wood(Cream),
            Ringlet(.2f, .06f, 28, 10).Move(0, .85f, .22f).Paint("#d9604e"));
        foreach (int x in new[] { -1, 1 }) chair.Add(Limb(P(x * .17f, 1.3f, .16f), P(x * .3f, 0, .3f), .035f, .035f, 8).Wood(Cream),
            Limb(P(x * .17f, 1.3f, -.16f), P(x * .3f, 0, -.3f), .035f, .035f, 8).Wood(Cream));
        for (int i = 0; i < 3; i++) chair.Add(Limb(P(-.25f, .3f + i * .34f, .25f - i * .03f), P(.25f, .3f + i * .34f, .25f - i * .03f), .022f, .022f, 6)
            .Wood(Cream));
        s.Add(tub.Move(.72f, 0, .2f), chair.Size(1, .8f, 1).Move(2.3f, 0, 0));
        // the way that he takes through the air
        var way = new Solid();
        for (int i = 0; i < 12; i++)
        {
            // Dividing by 11 makes the last of the 12 dots reach exactly 1. x then goes from the
            // walrus at -.3 to the tub at .72, while y rises from about 3.43 to 3.87 and falls to
            // 1.16.
            float along = i / 11f;
            way.Add(Ball(.05f, 10).Move(-.3f + along * 1.02f, 3.1f + 1.1f * Sin(along * 2.6f + .3f) - 2.2f * along * along, -.1f).Glow(Snow));
        }
        toy.On("pool", s).Part("seat", "pool", P(2.3f, 1.07f, .04f)).Part("flight", "pool", P(0, 0, 0), way)
            .Part("board", "pool", P(-.9f, 1.98f, 0), Box(1.1f, .05f, .4f, .015f).Move(.5f, 0, 0).Paint("#d9604e"),
            Box(1.12f, .02f, .1f, .004f).Move(.5f, .025f, 0).Paint(Cream));
        toy.Part("splash", "pool", P(.72f, .55f, .2f));
        for (int i = 0; i < 11; i++) toy.On("splash", Tube(.09f, .02f, 8, 1, P(.2f, 0, 0), P(.36f, .5f + i % 3 * .16f, 0),
            P(.62f, .72f + i % 3 * .3f, 0)).Turn(i * 33).Gloss(i % 2 == 0 ? "#8fd0e2" : Snow, .1f), Ball(.06f, 10).Move(.7f,
            .95f + i % 3 * .3f, 0).Turn(i * 33).Gloss(Snow, .1f));
        // The body is lowered by .62 inside its part, so the part's origin lies in his belly and a
        // turn tumbles him about it, not about his feet. The flippers hang on him and can beat on
        // their own.
        return toy.Part("walrus", "pool", P(-.3f, 2.02f, .1f), Walrus().Move(0, -.62f, 0))
            .Part("flippers", "walrus", P(0, .2f, 0), Tube(.13f, .1f, 12, 1, P(.36f, 0, .02f),
            P(.62f, .14f, .06f), P(.86f, .34f, .08f)).Mirror().Paint(Hide), Egg(.1f, .17f, .06f, 14).Turn(0, 0, -40).Move(.92f, .42f,
            .09f).Mirror().Paint(Hide));
    }

    const string Hide = "#9b6f74";

    /// <summary>A film star in a striped bathing suit, 1.7 high.</summary>
    static Solid Walrus()
    {
        const string muzzle = "#e2c3b6";
        var s = Egg(.24f, .1f, .3f, 18).Move(.2f, .07f, .1f).Mirror().Paint(Hide);
        const int stripes = 8;
        for (int i = 0; i < stripes; i++)
        {
            // Half the width of an egg-shaped body at height y: .5 at .52, and about .31 at .08
            // and .96. Max keeps the root from going negative beyond the ends of the egg.
            static float Wide(float y) => .5f * Sqrt(MathF.Max(.05f, 1 - Pow((y - .52f) / .56f, 2)));
            // A stripe begins where the last one ended and has the same width there, so the body
            // shows no steps. The eighth ends at .96, inside the head.
            float low = .08f + i * .11f, high = low + .11f;
            s.Add(Lathe(34, .004f, (0, low), (Wide(low), low), (Wide(high), high), (0, high)).Size(1, 1, .86f)
                .Felt(i % 2 == 0 ? "#3f6f9f" : Cream, .4f));
        }
        s.Add(Ball(.39f, 34).Move(0, 1.2f, .02f).Paint(Hide), Ball(.18f, 22).Move(.14f, 1.07f, .33f).Mirror().Paint(muzzle),
            Egg(.095f, .06f, .05f, 14).Move(0, 1.2f, .46f).Paint(Ink), Eyes(.15f, .085f).Move(0, 1.33f, .33f),
            Limb(P(.11f, .98f, .42f), P(.15f, .66f, .46f), .05f, .02f, 12).Mirror().Gloss(Cream, .3f),
            Lathe(30, .02f, (0, 1.38f), (.345f, 1.38f), (.27f, 1.55f), (0, 1.62f)).Gloss("#e0795e", .2f),
            Ringlet(.345f, .025f, 34, 6).Turn(0, 90).Move(0, 1.39f, 0).Gloss(Cream, .2f));
        for (int i = 0; i < 5; i++) s.Add(Egg(.05f, .05f, .03f, 10).Turn(0, -50).Move((i - 2) * .11f, 1.5f - Abs(i - 2) * .02f, .2f)
            .Gloss(Cream, .2f));
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(.22f, 1.07f + i * .045f, .47f), P(.42f, 1.07f + i * .09f, .43f), .01f, .007f, 6).Mirror()
            .Paint(Ink));
        return s;
    }

    /// <summary>
    /// A boat with a camera as large as itself, 26 wide: "1" to "8" are on its reels, "duck1" to "duck3" race along its side, and behind a "hatch" is "9". It is placed by the water.
    /// </summary>
    static Toy CameraBoat()
    {
        // The dark board at z 1.24 and the four planks make a box before the hull. "9" stands
        // inside at 1.4, and the hatch at 1.66 closes it where the planks end. These depths belong
        // together.
        var hull = Cut([new(-2.3f, -.4f), new(2.1f, -.4f), new(2.7f, 1.2f), new(-2.6f, 1.2f)], 1, .06f, .12f).Paint("#e9dcc0")
            .Add(Cut([new(-2.58f, 1.02f), new(2.64f, 1.02f), new(2.72f, 1.22f), new(-2.62f, 1.22f)], 1.06f, .02f).Paint("#5f8f9f"),
            Box(4.9f, .05f, .1f, .01f).Move(0, .76f, .56f).Wood(Oak), Box(4.6f, .05f, .1f, .01f).Move(0, .26f, .56f).Wood(Oak),
            Box(1.7f, .95f, .7f, .06f).Move(0, 1.66f, 0).Wood("#b07c48"), Box(1.8f, .08f, .76f, .02f).Move(0, 2.14f, 0).Metal(Brass),
            Lathe(30, .02f, (0, 0), (.22f, 0), (.24f, .2f), (.34f, .36f), (.28f, .36f), (0, .3f)).Turn(0, 90).Move(0, 1.66f, .34f)
            .Metal(Steel), Disc(.26f, .03f, .008f, 28).Move(0, 1.66f, .66f).Gloss("#43587a", .1f),
            Ball(.05f, 10).Move(-.09f, 1.76f, .68f).Paint(Snow),
            Box(.74f, .74f, .04f, .01f).Move(-.4f, .74f, 1.24f).Paint("#453a48"),
            Box(.82f, .05f, 1.1f, .015f).Move(-.4f, .34f, 1.06f).Wood(Oak),
            Box(.82f, .05f, 1.1f, .015f).Move(-.4f, 1.14f, 1.06f).Wood(Oak), Box(.05f, .8f, 1.1f, .015f).Move(-.79f, .74f, 1.06f).Wood(Oak),
            Box(.05f, .8f, 1.1f, .015f).Move(-.01f, .74f, 1.06f).Wood(Oak));
        foreach (int x in new[] { -1, 1 }) hull.Add(Limb(P(.9f + x * .3f, 1.2f, 0), P(.9f + x * .56f, 3, 0), .07f, .06f, 8).Metal(Steel));
        var toy = Wheels.Pair(new Toy().Part("boat", "", P(0, 0, 0), hull), "boat", P(.9f, 3, .2f), .8f, Wheels.Crossing, 4,
            Wheels.Thin(.8f, "#5f8f9f", "#93b3ba"), Wheels.Thin(.8f, Gold, "#e6d3a5"));
        // The first two ducks share the upper rail and also their starting point, so it takes a
        // shift to part them.
        for (int i = 0; i < 3; i++) toy.Part($"duck{i + 1}", "boat", P(0, i < 2 ? .8f : .3f, 1.1f));
        return toy.Part("9", "boat", P(-.4f, .74f, 1.4f)).Part("hatch", "boat", P(-.4f, .74f, 1.66f),
            Box(.74f, .74f, .05f, .015f).Paint("#e9dcc0"), Ringlet(.2f, .03f, 26, 6).Metal(Brass),
            Disc(.18f, .06f, .01f, 24).Paint("#7fb0bd"));
    }

    // ---------------------------------------------------------------- 330: a message in a bottle

    const int Stations = 16;
    /// <summary>Seconds from one swell to the next, and how long it holds its breath.</summary>
    const float Swell = 3.6f, Calm = 1.95f;
    /// <summary>How far away the island is, and the bottles before and behind it.</summary>
    const float Away = 17.4f, Near = 15.6f, Far = 19.2f, EyeHeight = 2.55f, High = .56f;

    /// <summary>
    /// "pirate" and "sailor" back to back on a tiny island, with "top" on their palm, and "1" to "16" round it. A "door" appears in the sky, with "soup" behind it. It is placed by the calm
    /// water, 87 away from the player, for only there are its bottles in line.
    /// </summary>
    static Toy Island()
    {
        var sand = Lathe(44, .1f, (0, -1), (1.6f, -1), (1.5f, -.1f), (1.2f, .4f), (.7f, .68f), (0, .74f)).Felt("#f0b860", .6f)
            .Add(Ringlet(1.46f, .07f, 44, 8).Turn(0, 90).Move(0, -.16f, 0).Felt(Snow, .5f),
            Desert.Palm(2.9f, .12f).Size(1.34f).Move(0, .3f, -.1f),
            Egg(.16f, .05f, .07f, 12).Turn(30).Move(.85f, .5f, .7f).Paint("#d9604e"));
        // a sky of cardboard behind the door
        var frame = Box(.95f, .08f, .1f, .015f).Move(0, 1.4f, 0).Wood(Oak).Add(Box(.95f, .08f, .16f, .015f).Move(0, 0, 0).Wood(Oak),
            Box(.08f, 1.4f, .1f, .015f).Move(.44f, .7f, 0).Mirror().Wood(Oak),
            Box(.84f, 1.36f, .03f, .005f).Move(0, .7f, -.06f).Glow("#ffdf9a")).Move(.4f, -.04f, -.05f);
        // Door and frame have the same origin, the door's lower left corner. The door's board is
        // moved from it by half its width and height, so the door swings about its edge, and both
        // grow from one corner when Drifts sizes them.
        var toy = new Toy().Part("island", "", P(0, 0, 0), sand).Part("frame", "island", P(-2.4f, 3.44f, .05f), frame)
            .Part("top", "island", P(.16f, 4.24f, -.1f))
            .Part("pirate", "island", P(-.5f, .6f, .35f), Seafarers.Pirate().Size(2.7f)).Part("sailor", "island", P(.55f, .6f, .35f),
            Seafarers.Sailor().Size(2.7f))
            .Part("door", "island", P(-2.4f, 3.44f, .05f), Box(.8f, 1.32f, .05f, .01f).Move(.4f, .66f, 0).Paint("#a9d3e6"),
            Egg(.2f, .08f, .02f, 16).Move(.36f, .9f, .03f).Felt(Snow, .4f),
            Egg(.13f, .09f, .02f, 14).Move(.48f, .96f, .035f).Felt(Snow, .4f), Ball(.04f, 10).Move(.7f, .6f, .05f).Metal(Brass))
            .Part("last", "island", P(0, .66f, .9f), Lathe(18, .02f, (0, 0), (.13f, 0), (.13f, .34f), (.05f, .46f),
            (.05f, .62f), (0, .62f)).Gloss("#4f9a74", .1f), Box(.1f, .2f, .02f, .004f).Move(0, .18f, .13f).Paint(Cream));
        var soup = Tube(.1f, .08f, 12, 1, P(0, .2f, -.1f), P(.04f, .12f, .3f), P(.02f, .02f, .56f)).Mirror().Felt("#6a5d78", .5f);
        foreach (int x in new[] { -1, 1 })
            soup.Add(Lathe(26, .01f, (0, 0), (.1f, 0), (.2f, .14f), (.17f, .14f), (0, .1f)).Move(x * .22f, .04f, .62f).Paint("#d9604e"),
                Lid(.17f, .02f, 22).Move(x * .22f, .15f, .62f).Gloss("#eeb35f", .2f), Tube(.02f, .035f, 6, 1, P(x * .22f, .24f, .62f),
                P(x * .22f + .05f, .36f, .62f), P(x * .22f - .03f, .5f, .62f)).Felt(Snow, .4f));
        toy.Part("soup", "island", P(-2, 3.85f, .1f), soup.Size(1.15f));
        for (int i = 0; i < Stations; i++)
        {
            toy.Part($"{i + 1}", "island", Place(i, 1), Cut([new(-.3f, -.75f), new(.3f, -.75f), new(.34f, -.1f), new(.2f, .06f),
                new(.06f, -.02f), new(-.1f, .05f), new(-.32f, -.06f)], .1f, .02f, .05f).Move(0, -.02f, .14f).Paint(i % 2 == 0 ? "#2f9fdc" : "#3fabe2"),
                Tube(.035f, .03f, 6, 1, P(-.32f, -.06f, .15f), P(-.1f, .06f, .15f), P(.06f, -.01f, .15f),
                P(.2f, .07f, .15f), P(.34f, -.09f, .15f)).Paint(Snow));
            // The wake is built to trail to the left, for the near bottles go right, and it hangs
            // on its bottle so that it can be turned for the way back. i is even here, so the
            // names are "wake1", "wake3" and on to "wake15".
            if (HasWake(i)) toy.Part($"wake{i + 1}", $"{i + 1}", P(0, 0, 0), Tube(.045f, .006f, 6, .5f, P(-.08f, .1f, .2f),
                P(-.26f, .2f, .22f), P(-.5f, .16f, .24f)).Add(Tube(.045f, .006f, 6, .5f, P(-.08f, .02f, .2f), P(-.3f, .06f, .22f),
                P(-.52f, -.04f, .24f))).Paint(Snow));
        }
        return toy;
    }

    /// <summary>Every second one: more parts than that no model can have.</summary>
    static bool HasWake(int place) => place % 2 == 0;

    /// <summary>
    /// Before the island from left to right, and back behind it. On a high swell each place there is in line with one here; in a trough they lie apart, the near ones below.
    /// </summary>
    static Vector3 Place(float at, float swell)
    {
        // at may lie between two places: 7.5 is halfway from 7 to 8, and after 15 comes 0 again.
        // It must not be negative, because % keeps the sign.
        int k = (int)at % Stations;
        return Vector3.Lerp(Station(k, swell), Station((k + 1) % Stations, swell), at % 1);

        // Places 0 to 7 go from left to right. The far ones count back, so 8 is behind 7 and 15
        // behind 0, and a bottle changes rows at the ends.
        static Vector3 Station(int k, float swell)
        {
            bool isFar = k >= Stations / 2;
            int column = isFar ? Stations - 1 - k : k;
            float x = column < 4 ? -3.32f + column * .6f : 1.52f + (column - 4) * .6f, far = isFar ? Far / Near : 1;
            // in line with the eye when the swell is highest, but for a glimpse of the other one
            float y = EyeHeight - (EyeHeight - High) * far + (isFar ? .14f : 0);
            // The eye is at height 2.55 and z 17.4. x, the drop below the eye and the distance are
            // multiplied by the same far, about 1.23, which keeps both rows on one line of sight:
            // y .56 and z 1.8 near, y .24 and z -1.8 far. As swell falls to 0, the near one sinks
            // to -.12, while the far one goes to .4 and slips .26 to the right.
            return P(x * far + (isFar ? .06f + .26f * (1 - swell) : 0), y * swell + (isFar ? .4f : -.12f) * (1 - swell), Away - Near * far);
        }
    }

    static Pose Drifts(float t)
    {
        // Rounding may leave t / Swell just below a whole number when a swell begins, and the cast
        // would then count one too few; .001 prevents that.
        int swells = (int)(t / Swell + .001f);
        float moved = Curves.Soft(Calm, Swell, t - swells * Swell), round = 2 * (swells + moved);
        // it lifts those on the left, then those on the right
        float left = swells % 2 == 0 ? 1 - moved : moved;
        var pose = new Pose();
        for (int i = 0; i < Stations; i++)
        {
            // right is 0 at places 0 to 3 and 12 to 15, 1 from 4 to 11, and glides in between. The
            // swell handed to Place is therefore left on the left side and 1 - left on the right:
            // with left = 1, place 2 is on the crest and place 5 in the trough.
            float now = (i + round) % Stations, right = Curves.Soft(3, 4, now) - Curves.Soft(11, 12, now);
            var at = Place(now, left + (1 - 2 * left) * right) - Place(i, 1);
            pose.Shift($"{i + 1}", at.X, at.Y, at.Z);
            if (HasWake(i)) pose.Turn($"wake{i + 1}", 180 * (Curves.Soft(7, 8, now) - Curves.Soft(15, 16, now)));
        }
        // the last day: soup, and two who see each other
        float open = Curves.Soft(17, 18, t) - Curves.Soft(26.5f, 27.5f, t), turn = Curves.Soft(19, 20, t) - Curves.Soft(26, 27, t);
        // The frame grows from 16.6, the door opens from 17, the soup comes from 17.8 and the two
        // turn from 19. On the way back the soup is in at 26.4, before the door starts to close at
        // 26.5, or they would meet. Max keeps the size above 0.
        float isThere = MathF.Max(.01f, Curves.Soft(16.6f, 17.2f, t) - Curves.Soft(27.2f, 27.8f, t));
        // The soup gets its full size when the door is half open, near 17.5, while it is still 1.2
        // behind, and loses it near 27, when it is back there. The sways make 6 and 5 whole waves
        // in the loop and so end at 0, where they began.
        return pose.Size("frame", isThere).Size("door", isThere).Turn("door", -105 * open)
            .Shift("soup", 0, 0, -1.2f + 1.25f * (Curves.Soft(17.8f, 18.8f, t) - Curves.Soft(25.4f, 26.4f, t)))
            .Size("soup", open > .5f ? 1 : .01f)
            .Turn("pirate", -62 + 112 * turn, 0, 2 * Sin(t / 28.8f * Tau * 6))
            .Turn("sailor", 62 - 112 * turn, 0, 2 * Sin(t / 28.8f * Tau * 5)).Shift("last", 0, .5f * turn, 0);
    }
}

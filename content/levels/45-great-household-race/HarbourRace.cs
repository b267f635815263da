/*
 * Builds a carousel, a raft for a prize-giving and a rowing boat, with things for their guests to
 * hold or wear. Carousel, Raft and Boat hang named parts on one another by the parent's name; a
 * part without a solid is a bare place for a figure. Waves gives all three their water, and
 * Number, Cup and some colours come from GreatHouseholdRace. Deck, Places, Up, Back and Beam are
 * the measures from which shapes and places are both reckoned, so that figures stay on their
 * decks, steps and benches when a measure changes.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 445 to 447: a carousel that swims, a prize-giving with a trumpet, and a rowing boat that leaks.</summary>
public sealed class HarbourRace : Chapter
{
    /// <summary>
    /// Salute, Bucket and Plug return a Solid, which becomes a Toy inside the lambda; the other
    /// methods return a Toy already.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("sea-carousel", Kind.Thing, Carousel) { Finest = .5f },
        new("prize-raft", Kind.Thing, Raft) { Finest = .55f },
        new("duck-salute", Kind.Hanging, static () => Salute()) { Finest = .7f },
        new("anthem-gull", Kind.Hanging, Gull) { Finest = .6f },
        new("leaky-boat", Kind.Thing, Boat) { Finest = .55f },
        new("crew-bucket", Kind.Hanging, static () => Bucket()) { Finest = .6f },
        new("race-plug", Kind.Hanging, static () => Plug()) { Finest = .6f },
    ];

    /// <summary>
    /// The first three follow the palette of GreatHouseholdRace, so a new shade there changes these
    /// models too; Foam and Sea belong to this chapter.
    /// </summary>
    const string Linen = GreatHouseholdRace.Linen,
        Mauve = GreatHouseholdRace.Mauve, Slate = GreatHouseholdRace.Slate, Foam = "#8fc0d2",
        Sea = "#5f97b4";

    /// <summary>A board sawn like waves, placed by its crests.</summary>
    static Solid Waves(float length, float high, string colour, float phase = 0)
    {
        // One point about each .12: a length of 6.6 gives 55 steps and 56 points. The length must
        // be at least .12, since 0 steps would leave the division below without a number.
        int steps = (int)(length / .12f);
        // The crest runs from right to left because the outline goes along the bottom from left to
        // right first; the other way round its sides would cross. It swings .05 about y 0, so Move
        // sets the height of the water line, and another phase keeps two waves from rising
        // together.
        Vector2[] crest = [.. Enumerable.Range(0, steps + 1).Select(i => new Vector2(length / 2 - i * length / steps,
            .05f * Sin(i * .75f + phase)))];
        return Cut([new(-length / 2, -high), new(length / 2, -high), .. crest], .06f, .015f).Paint(colour);
    }

    // ---------------------------------------------------------------- 445: the carousel

    /// <summary>How far out its riders are, and how high the poles begin.</summary>
    const float Deck = 1.1f;

    /// <summary>
    /// A carousel on floats, 6 wide and 4.7 high: "1" to "7" are its riders, "8" to "11" swim past it, "12" to "14" stand on its roof, and
    /// "seat" is a seahorse that
    /// swims ahead.
    /// </summary>
    static Toy Carousel()
    {
        // Deck, pillar and roof stand on one another: the deck ends at Deck, the pillar goes from
        // there to 3.3, and the roof begins at 3.3. The two waves are in front, the nearer one
        // lower, so that both can be seen.
        var s = Lathe(44, .03f, (0, Deck - .22f), (1.62f, Deck - .22f), (1.62f, Deck), (0, Deck)).Wood(GreatHouseholdRace.Linen)
            .Add(Band(1.61f, 1.66f, Deck - .18f, Deck - .04f).Paint(Mauve), Lathe(30, .03f, (0, Deck), (.82f, Deck), (.82f, 3.3f), (0,
                3.3f)).Paint("#fff6df"),
            Lathe(36, .04f, (0, 3.3f), (1.7f, 3.3f), (1.74f, 3.42f), (1.2f, 3.72f), (1.15f, 3.78f), (0, 3.78f)).Paint(Linen), Ringlet(1.72f,
                .06f, 44, 8).Turn(0, 90).Move(0, 3.36f, 0).Paint(Mauve),
            Waves(6.6f, .7f, Foam).Move(0, .62f, 2.1f), Waves(6.6f, .7f, Sea, 2).Move(0, .95f, 1.8f),
                GreatHouseholdRace.Number(1).Size(1.7f).Move(0, 3.36f, 1.8f));
        for (int i = 0; i < 12; i++)
        {
            // Angles start at the front and go round in steps of 30 degrees, with .26 (about 15
            // degrees) added so that no lamp is right in front. The first is at x .44, z 1.66. Sin
            // and Cos take radians but Turn takes degrees, hence the division, which makes each
            // strip face outwards from the pillar.
            float a = i * Tau / 12 + .26f;
            s.Add(Ball(.05f, 10).Move(1.72f * Sin(a), 3.3f, 1.72f * Cos(a)).Glow(Lamp), Box(.1f, 1.9f, .04f, .01f).Turn(a / Angles.Degree)
                .Move(.82f * Sin(a), 2.2f, .82f * Cos(a)).Paint("#f0b9a4"));
        }
        // With the plate 1 in the middle, the curtains show the neighbours in a round of seven: 7
        // on the left and 2 on the right.
        s.Add(Curtain(-1, 7), Curtain(1, 2));
        var toy = new Toy().Part("carousel", "", P(0, 0, 0), s);
        // The seven share one place, the axis at deck height; they are not spread round the ring
        // here. Each wreath has its own rider as parent, so "wreath3" goes wherever "3" goes.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "carousel", P(0, Deck, 0), SeaHorse(i % 2 == 0 ? "#58c0b4" : "#ffb93e").Size(1.25f))
            .Part($"wreath{i}", $"{i}", P(.04f, .5f, .02f), Laurel().Size(.82f));
        // Swimmers 8 and 9 are at the line of the front wave and 10 and 11 at that of the back
        // one, each .15 behind its wave, which covers what is below the water. Moving a wave means
        // moving them as well.
        for (int i = 8; i <= 11; i++) toy.Part($"{i}", "carousel", i < 10 ? P(0, .62f, 1.95f) : P(0, .95f, 1.65f));
        // These stand at x -.72, 0 and .72, a little below the roof's top of 3.78.
        for (int i = 12; i <= 14; i++) toy.Part($"{i}", "carousel", P((i - 13) * .72f, 3.76f, .1f));
        // The seahorse and its float are moved down from the part's origin, so the origin is up at
        // the seat and not at the floor as with the riders.
        return toy.Part("seat", "carousel", P(-2.2f, 1.28f, 1.2f), SeaHorse(Mauve).Size(1.15f).Move(-.22f, -.62f, .1f), Egg(.5f, .2f, .3f,
            20).Move(0, -.5f, 0).Paint(Linen));
    }

    /// <summary>The leader's wreath, .9 wide, with a red ribbon, for the neck of whoever is in front.</summary>
    static Solid Laurel()
    {
        var s = Ringlet(.34f, .04f, 30, 6).Paint("#3f7a45");
        for (int i = 0; i < 22; i++)
        {
            // Leaves go clockwise from the top, which is why the angle is negative in Turn. Even
            // ones lie outside the ring at .39 and lean one way by 34 degrees, odd ones inside at
            // .31 and lean the other way. The number of leaves must be even, or two of a kind
            // would meet at the top.
            float a = i * Tau / 22;
            s.Add(Egg(.05f, .12f, .035f, 8).Turn(0, 0, -a / Angles.Degree + (i % 2 == 0 ? 34 : -34))
                .Move((i % 2 == 0 ? .39f : .31f) * Sin(a), (i % 2 == 0 ? .39f : .31f) * Cos(a),
                    .03f).Paint(i % 3 == 0 ? "#a4dc5c" : "#4fb04c"));
        }
        // One loop and one tail are cut on the right and mirrored; the knot comes after Mirror
        // because it sits in the middle. The last Turn tilts the wreath and its bow together.
        return s.Add(Cut([new(0, .03f), new(.2f, .11f), new(.2f, -.09f)], .06f, .015f).Add(Cut([new(.02f, 0), new(.1f, 0), new(.2f, -.28f),
            new(.08f, -.24f)], .04f, .01f)).Mirror().Add(Ball(.06f, 14)).Move(0, -.36f, .08f).Felt("#e0443c", .4f)).Turn(0, 20);
    }

    /// <summary>A striped curtain at one side, 1.2 wide: who isn't in front waits behind it, and a plate says as which.</summary>
    static Solid Curtain(int side, int number)
    {
        // The side must be -1 or 1, as it multiplies each x. The plate's z of 1.58 is just in
        // front of the folds, which reach 1.44 + .115 = 1.555.
        var s = GreatHouseholdRace.Number(number).Size(1.3f).Move(side * 1.46f, 2.5f, 1.58f);
        // Folds are .2 apart but .23 thick, so they overlap and leave no gap to look through.
        for (int i = 0; i < 6; i++)
            s.Add(Limb(P(side * (.86f + i * .2f), Deck, 1.44f), P(side * (.86f + i * .2f), 3.3f, 1.44f), .115f, .115f, 8)
                .Felt(i % 2 == 0 ? "#6f9fc4" : "#fff6df", .6f));
        return s;
    }

    /// <summary>A seahorse, .8 high, that looks to the left and is placed by the floor below it.</summary>
    static Solid SeaHorse(string colour) => Tube(.05f, .13f, 14, .8f, P(.12f, .16f, 0), P(.02f, .1f, 0), P(-.04f, .2f, 0), P(.08f, .34f, 0),
        P(.06f, .56f, 0)).Gloss(colour, .4f)
        .Add(Tube(.13f, .1f, 14, .8f, P(.06f, .5f, 0), P(.02f, .72f, 0), P(-.06f, .8f, 0)).Gloss(colour, .4f), Tube(.07f, .045f, 10, .8f,
            P(-.08f, .8f, 0), P(-.28f, .74f, 0)).Gloss(colour, .4f),
        Egg(.062f, .07f, .035f, 14).Move(-.05f, .86f, .09f).Paint(Snow), Ball(.034f, 10).Move(-.07f, .86f, .115f).Paint(Ink), Egg(.12f, .1f,
            .03f, 12).Move(.2f, .5f, 0).Paint(Linen),
        Limb(P(.03f, 0, 0), P(.03f, .9f, 0), .022f, .022f, 8).Metal(Brass));

    // ---------------------------------------------------------------- 446: the prize-giving

    /// <summary>Where a step has its number: the right one's is not behind the lamp on the pier.</summary>
    static float Plaque(float x) => x > .5f ? x - .48f : x;

    /// <summary>Three steps on a raft, 5.6 wide and 4.6 high: "copper", "silver" and "gold" are for bunches. Above them a trumpet
    /// plays.</summary>
    static Toy Raft()
    {
        var s = Waves(6.6f, .9f, Foam).Move(0, .46f, 1.6f).Add(Waves(6.6f, .8f, Sea, 2).Move(0, .66f, 1.4f));
        // Nine logs lie from front to back, at x -2.5 to 2.54; with .63 between their middles and
        // a thickness of .4 the water shows between them.
        for (int i = 0; i < 9; i++) s.Add(Limb(P(-2.5f + i * .63f, .5f, -.6f), P(-2.5f + i * .63f, .5f, 1.1f), .2f, .2f, 12).Wood(Oak));
        // A step's box is high - .6 tall with its middle at (high + .6) / 2, so it stands at .6
        // whatever its height: gold is 1.25 tall and goes from .6 to 1.85. Plate and number share
        // Plaque's x, which moves the right one from 1.78 to 1.3.
        foreach (var (x, high, metal, place) in Places)
            s.Add(Box(1.66f, high - .6f, 1.1f, .05f).Move(x, (high + .6f) / 2, .3f).Paint(Linen), Box(1.72f, .09f, 1.16f, .03f).Move(x,
                high - .03f, .3f).Metal(metal, .25f),
                Disc(.26f, .05f, .015f, 30).Move(Plaque(x), high - .4f, .87f).Metal(metal, .25f),
                GreatHouseholdRace.Number(place).Size(.85f).Move(Plaque(x), high - .4f, .9f),
                Box(1.5f, .38f, .36f, .03f).Move(x, high + .19f, -.06f).Paint("#ddcfb2"));
        // Three flags go up, and what the trumpet plays can be seen.
        foreach (var (x, top, colour) in new[] { (-2.5f, 3.75f, "#4f86c6"), (2.5f, 3.5f, "#4fa668") })
            s.Add(Limb(P(x, .5f, -.7f), P(x, 4.3f, -.7f), .035f, .03f, 8).Paint(Cream), Ball(.07f, 12).Move(x, 4.34f, -.7f).Metal(Brass),
                Box(.78f, .5f, .03f, .01f).Refine(.12f).Bend(static p => P(p.X, p.Y, p.Z + .05f * Sin(p.X * 9))).Move(x - Sign(x) * .42f,
                    top, -.7f).Felt(colour, .5f),
                Star(.15f, .05f).Move(x - Sign(x) * .42f, top, -.62f).Metal("#f6cf5a", .2f));
        foreach (var (x, y, size, turn) in new[] { (-1.15f, 4.3f, 1.1f, -10), (-1.62f, 3.42f, .9f, 8), (1.2f, 4.42f, 1f, 12), (1.66f, 3.6f,
            1.15f, -8) })
            s.Add(Note().Size(size).Turn(0, 0, turn).Move(x, y, .1f));
        var toy = new Toy().Part("raft", "", P(0, 0, 0), s, Limb(P(0, 1.6f, -.6f), P(0, 3, -.6f), .08f, .06f, 10).Wood(Oak));
        // The places for the bunches use the same High as the steps and lie .02 above it, on the
        // metal cover. A place other than 1 or 2 is called "copper".
        foreach (var (x, high, _, place) in Places) toy.Part(place == 1 ? "gold" : place == 2 ? "silver"
            : "copper", "raft", P(x, high + .02f,
            .3f));
        // The horn is turned on its axis and then laid down by 90 degrees, so its bell opens
        // towards the player. The profile's rim at .1 becomes z .1, where the bright ring goes
        // round it.
        var horn = Lathe(40, .03f, (0, -1), (.12f, -1), (.14f, -.4f), (.3f, -.12f), (.74f, .1f), (.7f, .1f), (.5f, .02f), (0, -.02f))
            .Turn(0,
            90).Metal(Brass, .2f)
            .Add(Ringlet(.73f, .04f, 44, 8).Move(0, 0, .1f).Metal("#f0cf7c", .2f),
            Disc(.52f, .1f, .04f, 36).Move(0, 0, .04f).Paint("#ecd9a4"),
                Eyes(.2f, .13f).Move(0, .14f, .12f),
            Ringlet(.34f, .055f, 34, 8).Size(1.5f, 1, 1).Move(.86f, -.12f, -.4f).Mirror().Metal(Brass, .2f),
            Limb(P(-.8f, .16f, -.4f), P(-.8f, .5f, -.4f), .05f, .05f, 8).Mirror().Metal(Tin),
            Limb(P(-1.05f, .16f, -.4f), P(-1.05f, .42f, -.4f),
                .05f, .05f, 8).Mirror().Metal(Tin));
        // Mouth and cheeks are parts of their own under "trumpet": they go along with it, and yet
        // each can be moved or swollen without the horn.
        toy.Part("trumpet", "raft", P(0, 3.62f, -.4f), horn).Part("mouth", "trumpet", P(0, -.2f, .11f), Ringlet(.08f, .035f, 22,
            8).Paint("#8a5a4a"), Disc(.07f, .02f, .005f, 18).Paint(Ink));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "cheek1" : "cheek2", "trumpet", P(x * .32f, -.14f, .1f), Ball(.17f, 18).Size(1,
            .95f, .7f).Paint("#e9b99b"));
        return toy;
    }

    /// <summary>Two notes under one beam, .4 wide.</summary>
    internal static Solid Note() => Egg(.09f, .07f, .05f, 14).Turn(0, 0, 20).Add(Limb(P(.07f, .02f, 0), P(.07f, .4f, 0), .022f, .022f, 6))
        .Move(.12f, 0, 0)
        .Add(Egg(.09f, .07f, .05f, 14).Turn(0, 0, 20).Add(Limb(P(.07f, .02f, 0), P(.07f, .34f, 0), .022f, .022f, 6)).Move(-.18f, -.04f, 0),
        Box(.34f, .08f, .05f, .01f).Turn(0, 0, 11).Move(.04f, .36f, 0)).Paint("#33406b");

    /// <summary>A wing on a duck's heart, and a medal. They are placed by the duck's foot.</summary>
    static Solid Salute() => Egg(.17f, .085f, .05f, 16).Turn(0, 0, 34).Move(.13f, .37f, .12f).Paint("#ffe9b8")
        .Add(Disc(.075f, .03f, .01f, 18).Move(.3f, .24f, .12f).Metal("#f6c033", .2f), Limb(P(.24f, .42f, .1f), P(.3f, .27f, .12f), .022f,
            .022f, 5).Felt("#e0443c", .4f));

    /// <summary>
    /// Listed from left to right, not by rank. High is the top of a step, and Raft reads it for the
    /// steps and again for the bunches. The steps are 1.66 wide and 1.78 apart, so .12 stays free
    /// between them.
    /// </summary>
    static readonly (float X, float High, string Metal, int Place)[] Places =
        [(-1.78f, 1.4f, "#c9ced3", 2), (0, 1.85f, "#f0c04a", 1), (1.78f,
        1.15f, "#c07a4c", 3)];

    /// <summary>A gull that holds a cup and has a wing at its forehead, 1.6 high. It is placed by its feet.</summary>
    static Toy Gull()
    {
        // The wing at the forehead is made of two feathers that meet at an elbow beside the body:
        // one goes up and out, the other back to the head. The third feather is the arm for the
        // cup.
        var s = Egg(.36f, .48f, .34f, 26).Move(0, .6f, 0).Felt(Snow, .5f).Add(Ball(.3f, 24).Move(0, 1.2f, .04f).Felt(Snow, .5f),
            Lathe(14, .01f, (0, 0), (.08f, 0), (.03f, .2f), (0, .24f)).Turn(0, 90).Move(0, 1.14f, .3f).Gloss("#e8a94a", .4f), Eyes(.11f,
                .08f).Move(0, 1.28f, .28f),
            Egg(.12f, .42f, .06f, 16).Turn(0, 0, 52).Move(-.5f, 1.02f, .04f).Felt("#b9c3cd", .5f), Egg(.09f, .3f, .05f, 16).Turn(0, 0,
                -62).Move(-.42f, 1.36f, .2f).Felt("#b9c3cd", .5f),
            Egg(.12f, .36f, .06f, 16).Turn(0, 0, 40).Move(.4f, .62f, .12f).Felt("#b9c3cd", .5f),
            Limb(P(.1f, .18f, 0), P(.1f, 0, .02f), .025f,
                .025f, 6).Mirror().Paint("#e8a94a"));
        return s.Add(GreatHouseholdRace.Cup().Size(1.2f).Move(.66f, .42f, .3f));
    }

    // ---------------------------------------------------------------- 447: the rowing boat

    /// <summary>How much farther up and back each of the crew sits.</summary>
    const float Up = .4f, Back = .62f;

    /// <summary>
    /// A rowing boat that comes down a wave, 4 wide and 5 high, with a blue face: "1" to "7" sit one behind the other, "8" to "11" swim in
    /// it.
    /// </summary>
    static Toy Boat()
    {
        // The waves belong to "boat" and all the rest to "hull", so the hull can rock with its
        // crew while the water stays where it is.
        var toy = new Toy().Part("boat", "", P(0, 0, 0), Waves(6.6f, .6f, Foam).Move(0, .3f, 1),
            Waves(6.6f, .7f, Sea, 2).Move(0, .55f, .2f));
        var hull = Trunk(.1f, (-.1f, .35f, .2f), (.3f, .8f, .3f), (.8f, 1.16f, .4f), (1.1f, 1.3f, .44f)).Gloss("#9fc3d6", .4f)
            .Add(Tube(.07f, .07f, 10, 1, P(-1.34f, 1.14f, -.2f), P(-.8f, 1.1f, .36f), P(0, 1.08f, .5f), P(.8f, 1.1f, .36f), P(1.34f, 1.14f,
                -.2f)).Wood(Oak),
            Eyes(.34f, .21f).Move(0, .78f, .43f), Ball(.26f, 20).Size(1, .85f, .6f).Move(.56f, .42f, .3f).Mirror().Gloss("#7fa9cc", .4f),
            Ringlet(.09f, .045f, 22, 8).Move(0, .36f, .42f).Paint("#4f7396"), Limb(P(.2f, 1.1f, .4f), P(.46f, 1.02f, .42f), .03f, .03f,
                6).Mirror().Paint("#4f7396"));
        toy.Part("hull", "boat", P(0, 0, 0), hull);
        for (int i = 0; i < 7; i++)
        {
            // Each bench is Up higher and Back farther away than the one before, and as wide as
            // the hull is there: half is 1.24 at the first, 1.42 at the third and .7 at the last.
            // The upright board is .1 taller than a step, so it reaches below the next lower bench
            // and closes the gap.
            float y = 1.14f + i * Up, z = -.3f - i * Back, half = Beam(i);
            toy.On("hull", Box(half * 2, .1f, .2f, .03f).Move(0, y - .02f, z + .26f).Wood(Oak),
                Box(half * 2, Up + .1f, .06f, .02f).Move(0, y - .26f, z + .18f).Gloss("#3f8fc0", .15f));
        }
        // Nine points, from one bench before the crew to one behind it, so that the sides run past
        // both ends. Beam narrows them from its widest at bench 2 to .295 at 7. The rail and the
        // two planks use the same points, each plank moved outwards and down, and therefore keep
        // together along the whole curve.
        Vector3[] side = [.. Enumerable.Range(-1, 9).Select(static i => P(Beam(i) + .05f, 1.2f + i * Up, -.1f - i * Back))];
        toy.On("hull", Tube(.1f, .09f, 12, .8f, side).Mirror().Gloss("#e2574c", .3f),
            Tube(.15f, .13f, 12, .8f, [.. side.Select(static p => p + P(.12f, -.16f, -.05f))]).Mirror().Gloss("#cfe6f0", .3f),
            Tube(.15f, .13f, 12, .8f, [.. side.Select(static p => p + P(.1f, -.38f, -.1f))]).Mirror().Gloss("#9fc3d6", .3f),
                Leak().Move(-.86f, 1.2f, .2f));
        // A seat is .19 lower than the top of its bench and .26 behind it, so the bench hides the
        // lower end of whoever sits there.
        for (int i = 0; i < 7; i++) toy.Part($"{i + 1}", "hull", P(0, .98f + i * Up, -.3f - i * Back));
        for (int i = 8; i <= 11; i++)
        {
            // This spreads the swimmers over rows 0, 2, 3 and 5 for 8, 9, 10 and 11. They are .4
            // nearer to the player than the crew of the same row.
            int row = i == 8 ? 0 : i - 8 + (i == 11 ? 2 : 1);
            toy.Part($"{i}", "hull", P(0, 1.16f + row * Up, .1f - row * Back));
        }
        // This is the place after the seventh bench, at row 7: y 4 and z -4.64. Its board has a
        // width of its own, 1.9, where Beam(7) would give just .59.
        toy.Part("cox", "hull", P(0, 1.2f + 7 * Up, -.3f - 7 * Back), Box(1.9f, .12f, .4f, .03f).Move(0, -.06f, 0).Wood(Oak),
            Box(1.8f, .5f, .06f, .02f).Move(0, -.34f, .06f).Gloss("#86aec4", .4f));
        for (int i = 0; i < 8; i++)
        {
            // Two oars share every second bench: i / 2 * 2 gives 0, 0, 2, 2, 4, 4, 6, 6, and to is
            // -1 for left and 1 for right. So "oar1" is on the left of the first bench and "oar8"
            // on the right of the last.
            int bench = i / 2 * 2, to = i % 2 * 2 - 1;
            toy.Part($"oar{i + 1}", "hull", P(to * Beam(bench), 1.2f + bench * Up, -.2f - bench * Back), Oar(to));
        }
        return toy;
    }

    /// <summary>Half of the boat's width at each bench.</summary>
    static float Beam(int bench) => 1.42f - .045f * (bench - 2) * (bench - 2);

    /// <summary>Water that squirts up through a hole, 1.3 high.</summary>
    static Solid Leak()
    {
        // The jets start at .95, inside this spout, which ends at 1.05, so no gap shows where they
        // part.
        var s = Tube(.07f, .1f, 12, .8f, P(0, 0, 0), P(0, .6f, .02f), P(-.02f, 1.05f, .04f));
        for (int i = 0; i < 5; i++)
        {
            // Jets go to x -.34 to .34. The farther out, the lower they rise and the deeper they
            // fall: the middle one rises to 1.24 and has its drop at .8, the outer ones rise to
            // 1.14 and have theirs at .46.
            float x = (i - 2) * .17f;
            s.Add(Tube(.06f, .03f, 8, .8f, P(0, .95f, .04f), P(x * .7f, 1.24f - Abs(x) * .3f, .06f),
                P(x * 1.5f, .98f - Abs(x) * .5f, .08f)),
                Ball(.045f, 10).Move(x * 1.8f, .8f - Abs(x), .1f));
        }
        return s.Gloss("#d8f3ff", .1f);
    }

    /// <summary>
    /// The origin is where the oar rests on the boat's side, so a turn of the part swings it about
    /// that point: the handle goes .3 inwards and up, the shaft outwards and down. The side must be
    /// -1 or 1; its sign also turns the blade, so that it lies nearly along the shaft.
    /// </summary>
    static Solid Oar(int side) => Limb(P(-side * .3f, .16f, 0), P(side * 1.1f, -.5f, .3f), .05f, .05f, 8).Wood(Oak)
        .Add(Egg(.36f, .16f, .04f, 18).Turn(0, 0, -side * 31).Move(side * 1.28f, -.6f, .34f).Paint("#e2574c"));

    /// <summary>A bucket with a handle, .5 high, and some water in it.</summary>
    static Solid Bucket() => Lathe(22, .01f, (0, 0), (.15f, 0), (.21f, .36f), (.19f, .36f), (.14f, .05f), (0, .05f)).Metal(Tin, .3f)
        .Add(Band(.2f, .225f, .28f, .33f).Paint(Slate), Lid(.185f, .02f, 20).Move(0, .31f, 0).Gloss(Foam, .2f),
        Tube(.06f, .13f, 12, .6f, P(.12f, .33f, .04f), P(.34f, .36f, .1f), P(.46f, .1f, .12f), P(.5f, -.4f, .12f)).Gloss("#5db4e6", .1f),
        Ball(.08f, 10).Move(.62f, -.34f, .12f).Add(Ball(.06f, 10).Move(.68f, -.1f, .12f), Ball(.05f, 10).Move(.36f, -.5f, .14f))
            .Gloss("#a9dcf4", .1f),
        Tube(.012f, .012f, 6, 1, P(-.2f,
            .34f, 0), P(-.12f, .5f, 0), P(.12f, .5f, 0),
        P(.2f, .34f, 0)).Metal(Steel));

    /// <summary>A plug on a chain, .5 wide, for somebody's mouth.</summary>
    static Solid Plug()
    {
        // The plug is turned so that its wide end, .2 against .16, looks at the player, and the
        // ring sits in front of that end.
        var s = Lathe(20, .02f, (0, 0), (.16f, 0), (.2f, .16f), (0, .16f)).Turn(0, 90).Gloss(Slate, .5f)
            .Add(Ringlet(.06f, .02f, 14, 6).Move(0,
            0, .19f).Metal(Tin));
        // The links go down to the right from the ring, about .078 apart and .056 thick, so they
        // stay single beads.
        for (int i = 0; i < 6; i++) s.Add(Ball(.028f, 8).Move(.05f + i * .06f, -.05f * i, .2f).Metal(Tin));
        return s;
    }
}

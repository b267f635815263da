/*
 * Builds the toys of three levels from simple solids hung on named parts, and moves one of them,
 * the drum. Each builder gathers its solids, adds them to a toy part by part, and returns it; a
 * part hung on another goes where that one goes, and numbered parts without solids mark places.
 * Turns poses the drum by the names that Drum gave its parts, so a name has to change in both. The
 * initialiser of gallop reads stops, so stops must stay above it.
 */
using static System.MathF;
using static Models.FilmCompany;

namespace Models;

/// <summary>Levels 325 to 327: a hat before a screen, scenery on two rollers, and a drum with slits.</summary>
public sealed class MeadowFilms : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("open-air-screen", Kind.Thing, Screen) { Finest = .5f },
        new("hat-lady", Kind.Thing, HatLady) { Finest = .5f },
        new("cartoon-cloth", Kind.Thing, static () => Cartoon(House(), Tree(), Stall())) { Finest = .38f },
        new("cartoon-stalls", Kind.Thing, static () => Cartoon(Stall(), Stall(), Stall())) { Finest = .38f },
        new("wonder-drum", Kind.Thing, Drum) { Finest = .45f },
    ];

    /// <summary>
    /// Five stops of 6 seconds make 30. In that time the shell turns five times 72 degrees, the
    /// rings pass their five stops and the wagon makes four trips of 7.5 seconds, so the last pose
    /// equals the first. Another Picture or another stop must keep these sums whole.
    /// </summary>
    public override IEnumerable<Movement> Movements => [new("wonder-drum/turns", Drum, stops.Length * Picture, true,
        static (_, t) => Turns(t))];

    // ---------------------------------------------------------------- 325: the hat

    /// <summary>
    /// A white screen, 24 wide and 20 high, with "1" to "8" on two wheels, "9" to "13" on ledges, "14" to "16" on a "wagon" below it, and a "seat" on its upper edge. It stands on the ground.
    /// </summary>
    static Toy Screen()
    {
        var s = Box(4.9f, 2.8f, .1f, .03f).Move(0, 2.65f, -.06f).Felt("#7c5a63", .4f)
            .Add(Box(4.64f, 2.56f, .04f, .01f).Move(0, 2.65f, 0).Paint("#f8f1df", roughness: .9f),
            Limb(P(2.2f, 1.3f, -.1f), P(2.35f, 0, -.1f), .07f, .07f, 8).Mirror().Wood(Oak),
            Box(4.2f, .03f, .03f, .006f).Move(0, .78f, .46f).Metal(Tin), Box(4.2f, .03f, .03f, .006f).Move(0, .78f, .24f).Metal(Tin),
            Limb(P(2, .76f, .35f), P(2, 0, .35f), .05f, .05f, 8).Mirror().Wood(Oak),
            Box(.7f, .1f, .34f, .03f).Move(1.5f, 4.08f, .02f).Felt("#a8685c", .5f));
        var toy = Wheels.Pair(new Toy().Part("screen", "", P(0, 0, 0), s), "screen", P(0, 2.82f, .3f), .68f, Wheels.Crossing, 4,
            Wheels.Thin(.68f, "#8f7fb0", "#b5a9c9"), Wheels.Thin(.68f, "#5f9a96", "#9cc0bb"));
        // A point is the middle of a ledge's upper face: the board is .05 thick and lowered by
        // half of that, so a thing at the point rests on it. The order gives the names, from "9"
        // to "13" for the low one in the middle.
        Vector2[] ledges = [new(-1.95f, 1.62f), new(-1.95f, 2.75f), new(1.95f, 1.62f), new(1.95f, 2.75f), new(0, 1.5f)];
        foreach (var (i, at) in ledges.Index()) toy.On("screen",
            Box(.5f, .05f, .3f, .015f).Move(at.X, at.Y - .025f, .15f).Felt("#7c5a63", .4f)).Part($"{i + 9}", "screen", P(at.X, at.Y, .17f));
        toy.Part("wagon", "screen", P(0, .8f, .35f), Box(1.7f, .08f, .3f, .02f).Move(0, .1f, 0).Felt(Gold, .4f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 14}", "wagon", P((i - 1) * .56f, .15f, 0));
        return toy.Part("seat", "screen", P(1.5f, 4.13f, .06f));
    }

    /// <summary>
    /// A "lady" from behind, 3.4 high, with a hat as large as a table and a bird on it that looks back. She leans over to her neighbour at the right. She sits on the ground.
    /// </summary>
    static Toy HatLady()
    {
        const string dress = "#7a6aa3", hat = "#b4566a", hair = "#d2a357";
        var bench = Box(3.9f, .12f, .7f, .03f).Move(.85f, .62f, 0).Wood(Plank)
            .Add(Box(3.9f, .26f, .08f, .02f).Move(.85f, 1.05f, .34f).Wood(Plank),
            Limb(P(-.9f, 1, .3f), P(-.9f, 0, .3f), .05f, .05f, 8).Wood(Oak),
            Limb(P(2.6f, 1, .3f), P(2.6f, 0, .3f), .05f, .05f, 8).Wood(Oak));
        // a mole with a bowler
        var mole = Egg(.42f, .5f, .34f, 26).Move(0, .35f, 0).Felt("#5b6a63", .5f).Add(Ball(.29f, 26).Move(0, 1, 0).Felt("#574d58", .6f),
            Egg(.1f, .1f, .06f, 12).Move(.26f, 1.1f, .02f).Mirror().Felt("#8d6f78", .6f), Lathe(28, .02f, (0, 0), (.42f, 0), (.38f, .05f),
            (.27f, .06f), (.25f, .26f), (0, .33f)).Move(0, 1.18f, 0).Felt(Black, .5f),
            Band(.262f, .285f, .06f, .12f).Move(0, 1.18f, 0).Felt(Gold, .5f));
        // He is made smaller before he is moved, so that the distance is not scaled as well: .68
        // is the top of the seat, .62 and half of its .12. As a piece of the bench he stays still
        // when the lady leans.
        bench.Add(mole.Size(.74f).Move(1.95f, .68f, 0));
        var lady = Egg(.62f, .66f, .42f, 34).Move(0, .5f, 0).Felt(dress, .5f)
            .Add(Egg(.5f, .2f, .34f, 24).Move(0, .98f, 0).Felt(dress, .5f),
            Lathe(18, .02f, (0, 1), (.14f, 1), (.12f, 1.4f), (0, 1.4f)).Felt("#ecc09c", .4f),
            Ball(.34f, 30).Move(0, 1.56f, 0).Felt(hair, .7f), Ball(.19f, 22).Move(0, 1.3f, .28f).Felt(hair, .7f),
            Ball(.045f, 10).Move(.33f, 1.42f, .04f).Mirror().Gloss(Snow, .2f));
        for (int i = 0; i < 4; i++) lady.Add(Ball(.045f, 12).Move(0, .35f + i * .17f, .4f - .03f * i).Metal(Brass));
        // the hat leans back, so that all of it is seen
        var brim = Lathe(46, .03f, (0, 0), (.98f, 0), (1.02f, .05f), (.5f, .08f), (0, .08f)).Felt(hat, .5f)
            .Add(Lathe(34, .06f, (0, .05f), (.46f, .05f), (.4f, .42f), (0, .46f)).Felt(hat, .5f),
            Band(.45f, .49f, .08f, .2f).Felt(Gold, .5f), Ringlet(1, .03f, 46, 6).Turn(0, 90).Move(0, .03f, 0).Felt("#d98a96", .5f));
        // Nine steps of .7 radians make 6.3, a hair more than a full turn of 6.28, so the gap from
        // the last flower to the first looks like the others. Nine is also a multiple of three,
        // which keeps the order of the three colours where the ring closes.
        for (int i = 0; i < 9; i++)
        {
            float a = i * .7f;
            brim.Add(Egg(.14f, .1f, .14f, 14).Move(.7f * Sin(a), .12f, .7f * Cos(a)).Felt(i % 3 == 0 ? "#f0d9a4" : i % 3 == 1 ? "#e7a5a0"
                : "#8fae9d", .6f), Ball(.05f, 10).Move(.7f * Sin(a), .22f, .7f * Cos(a)).Felt(Gold, .5f));
        }
        const string plume = "#4f9a98";
        var bird = Egg(.25f, .23f, .3f, 24).Move(0, .22f, -.05f).Felt(plume, .6f)
            .Add(Egg(.16f, .15f, .1f, 18).Move(0, .18f, .18f).Felt("#f0d9a4", .6f), Ball(.2f, 24).Move(0, .52f, .1f).Felt(plume, .6f),
            Eyes(.09f, .085f).Move(0, .56f, .26f),
            Lathe(12, .01f, (0, 0), (.06f, 0), (0, .2f)).Turn(0, 96).Move(0, .46f, .27f).Gloss("#f0a53e"),
            Egg(.05f, .16f, .03f, 10).Turn(0, 0, 16).Move(-.05f, .78f, .06f).Felt("#e0795e", .6f),
            Egg(.05f, .16f, .03f, 10).Turn(0, 0, -16).Move(.06f, .78f, .06f).Felt("#e0795e", .6f),
            Egg(.07f, .15f, .22f, 14).Move(.24f, .24f, -.05f).Mirror().Felt("#3f7f80", .6f));
        // Bird hangs on hat and hat on lady, so a lean of the lady carries both. The tilt of 52
        // degrees is in the hat's solid and not in its part, so the bird is not tilted with it.
        return new Toy().Part("row", "", P(0, 0, 0), bench).Part("lady", "row", P(0, .66f, 0), lady)
            .Part("hat", "lady", P(0, 1.86f, .02f), brim.Turn(0, 52)).Part("bird", "hat", P(0, .2f, .5f), bird.Size(1.15f));
    }

    // ---------------------------------------------------------------- 326: house, tree, stall

    const float Piece = 2.4f;

    /// <summary>
    /// Three pieces of scenery, "piece1" to "piece3", that go round two rollers, and a tin dog who runs on the spot before them. Stalls have a counter, "1" to "3". It stands on the
    /// ground.
    /// </summary>
    static Toy Cartoon(params Solid[] scenery)
    {
        var rollers = new Solid();
        foreach (int x in new[] { -1, 1 })
            rollers.Add(Lathe(26, .02f, (0, .3f), (.2f, .3f), (.2f, 3.1f), (0, 3.1f)).Move(x * 2.56f, 0, .1f).Wood(Plank),
                Lathe(26, .02f, (0, 3.1f), (.27f, 3.1f), (.27f, 3.22f), (0, 3.22f)).Move(x * 2.56f, 0, .1f).Metal(Brass),
                Lathe(26, .02f, (0, 0), (.34f, 0), (.27f, .3f), (0, .3f)).Move(x * 2.56f, 0, .1f).Wood(Oak),
                Limb(P(x * 2.56f, 3.3f, .1f), P(x * 2.3f, 3.3f, .1f), .03f, .03f, 8).Metal(Steel),
                Ball(.06f, 12).Move(x * 2.3f, 3.3f, .1f).Paint("#b4566a"));
        var toy = new Toy().Part("rollers", "", P(0, 0, 0), rollers);
        // Index 2 of scenery is read, so fewer than three solids would throw, and a fourth would
        // be left out. The three pieces are built at the same point, and it takes a shift to set
        // them apart. A counter point hangs on its own piece and goes round with it; its height of
        // 1.32 is the top of the stall's counter.
        for (int i = 0; i < 3; i++)
        {
            var cloth = Box(Piece, 2.3f, .03f, .004f).Move(0, 1.75f, -.1f).Felt("#bcd3d0", .5f)
                .Add(Box(Piece, .09f, .05f, .01f).Move(0, 2.88f, -.09f).Felt("#a8685c", .5f),
                Box(Piece, .09f, .05f, .01f).Move(0, .62f, -.07f).Felt("#a8685c", .5f),
                Box(Piece, .5f, .03f, .004f).Move(0, .85f, -.08f).Felt("#a9b980", .5f),
                Egg(.8f, .3f, .02f, 26).Move(.6f, 1.05f, -.075f).Felt("#b9c78f", .5f),
                Egg(.26f, .1f, .02f, 16).Move(-.9f, 2.6f, -.07f).Felt(Cream, .5f),
                Egg(.18f, .1f, .02f, 16).Move(-.75f, 2.68f, -.065f).Felt(Cream, .5f));
            toy.Part($"piece{i + 1}", "rollers", P(0, 0, 0), cloth, scenery[i]).Part($"{i + 1}", $"piece{i + 1}", P(0, 1.32f, .14f));
        }
        const string tin = "#d0a24c", spot = "#a06a48";
        var dog = Egg(.42f, .23f, .22f, 28).Move(0, .56f, 0).Metal(tin, .3f)
            .Add(Egg(.15f, .13f, .05f, 16).Move(-.12f, .62f, .19f).Metal(spot, .3f), Ball(.25f, 28).Move(.46f, .92f, .04f).Metal(tin, .3f),
            Egg(.17f, .12f, .14f, 20).Move(.68f, .84f, .1f).Metal("#ead3a0", .3f), Ball(.055f, 12).Move(.84f, .88f, .12f).Paint(Ink),
            Eyes(.1f, .075f).Turn(28).Move(.54f, .99f, .2f),
            Egg(.08f, .21f, .05f, 14).Turn(0, 0, 22).Move(.26f, .88f, .16f).Metal(spot, .3f), Tube(.05f, .03f, 8, 1, P(-.4f, .66f, 0),
            P(-.58f, .86f, 0), P(-.52f, 1.06f, 0)).Metal(tin, .3f), Band(.14f, .17f, -.04f, .04f).Turn(0, 0, -40).Move(.3f, .74f,
            0).Paint("#b4566a"),
            Egg(.06f, .03f, .05f, 10).Move(.72f, .73f, .2f).Paint("#d9776b"), Box(1.3f, .08f, .6f, .02f).Move(0, .04f, 0).Felt(Brown, .5f),
            Lathe(20, .01f, (0, -.3f), (.09f, -.3f), (.09f, .3f), (0, .3f)).Turn(0, 90).Move(.6f, .08f, 0).Mirror().Wood(Oak));
        toy.Part("dog", "rollers", P(-.25f, .08f, 1.5f), dog);
        // The origin of a leg is its hip: the limb hangs from 0 down to -.3, so a turn of the part
        // swings it. The two far legs stand .06 further back along the dog than the near ones, or
        // they would be hidden.
        foreach (var (i, x) in new[] { .26f, -.26f, .2f, -.32f }.Index())
            toy.Part($"leg{i + 1}", "dog", P(x, .46f, i < 2 ? .13f : -.1f),
                Limb(P(0, 0, 0), P(0, -.3f, 0), .06f, .05f, 10).Metal(tin, .3f),
                Egg(.08f, .045f, .06f, 12).Move(.03f, -.32f, 0).Metal("#ead3a0", .3f));
        return toy;
    }

    static Solid House()
    {
        var s = Card(Board(-.85f, .75f, .85f, 1.7f), "#e3c6a6")
            .Add(Card([new(-1, 1.66f), new(1, 1.66f), new(.72f, 2.18f), new(-.72f, 2.18f)], "#a8685c", .08f).Move(0, 0, .02f),
            Box(.3f, .5f, .02f, .004f).Move(0, 1.02f, .05f).Felt("#8b6553", .4f));
        foreach (float x in new[] { -.5f, .5f }) s.Add(Box(.34f, .34f, .02f, .004f).Move(x, 1.3f, .05f).Paint("#7fa6a2"),
            Box(.03f, .34f, .03f, .003f).Move(x, 1.3f, .055f).Paint(Cream), Box(.34f, .03f, .03f, .003f).Move(x, 1.3f, .055f).Paint(Cream));
        return s.Add(Box(.16f, .4f, .06f, .01f).Move(.5f, 2.38f, 0).Felt("#a8685c", .4f));
    }

    /// <summary>
    /// The crown is an oval of 40 points, and Cos(a * 8) gives it eight lobes of five points each.
    /// At a = 0 the edge is 1.05 from the middle, so the tree fits the cloth's 2.4. The crown
    /// reaches down to 1.34 and stands .03 forward, which covers the trunk's end at 1.6.
    /// </summary>
    static Solid Tree() => Card([new(-.13f, .72f), new(.13f, .72f), new(.09f, 1.6f), new(-.09f, 1.6f)], "#8b6553").Add(
        Card([.. Enumerable.Range(0, 40).Select(static i => i * Tau / 40)
        .Select(static a => new Vector2((.98f + .07f * Cos(a * 8)) * Cos(a),
        2.02f + (.62f + .06f * Cos(a * 8))
        * Sin(a)))], "#7f9f6a").Move(0, 0, .03f));

    /// <summary>A stall with cakes and a sign with a coin.</summary>
    static Solid Stall()
    {
        var s = Card(Board(-1.05f, .72f, 1.05f, 1.28f), "#d98a7c").Add(Box(2.2f, .06f, .34f, .015f).Move(0, 1.29f, .12f).Felt(Gold, .4f),
            Fittings.Awning(2.2f, .3f, .16f, 10, "#d98a7c", Cream).Move(0, 2.4f, 0),
            Limb(P(1, 1.3f, 0), P(1, 2.36f, 0), .035f, .035f, 8).Mirror().Felt(Brown, .5f));
        s.Add(Disc(.2f, .03f, .01f, 28).Move(0, 1, .06f).Metal(Brass), Star(.11f, .03f).Move(0, 1, .085f).Paint("#f6dc8c"));
        foreach (float x in new[] { -.62f, .62f }) s.Add(Disc(.13f, .03f, .01f, 22).Move(x, 1, .06f).Metal(Brass));
        return s;
    }

    // ---------------------------------------------------------------- 327: wait at a slit

    const int Slits = 10;
    /// <summary>Seconds from one picture to the next, and how long it rests.</summary>
    const float Picture = 6, Rest = 5.2f;
    const float Round = 1.5f;

    /// <summary>Where two rings stand at each rest, one half behind the other: at four slits, or behind the core.</summary>
    static readonly Vector2[] stops = [new(-1.21f, .36f), new(-.46f, 1.08f), new(.46f, 1.08f), new(1.21f, .36f), new(0, -1.15f)];

    /// <summary>The pig's way: it really comes out at the left.</summary>
    static readonly Vector2[] gallop = [.. stops[..4], new(-1.98f, .2f)];

    /// <summary>
    /// A striped drum that turns to the right, and rings "1" to "8" in it that go to the left. "9" to "12" are on its foot, "13" is where a horse should be, "14" to "16" on a "wagon" before
    /// it, and "top" turns with it. A "pig" gallops in it, and comes out at the left. It stands on the ground.
    /// </summary>
    static Toy Drum()
    {
        const string blue = "#5f7f9f", pale = "#ead9b4";
        // The foot takes what must not turn. The small ledge at x -1.98 and z .2 is where gallop
        // ends, with its top at 1.65, just under the pig's 1.66. The dark core, .78 in radius,
        // hides the rings at the last stop.
        var foot = Lathe(50, .04f, (0, 0), (2, 0), (1.95f, .5f), (0, .5f)).Felt("#8b6a7c", .4f)
            .Add(Band(1.9f, 1.99f, .4f, .52f).Felt(Gold, .4f),
            Lathe(40, .04f, (0, .5f), (1.1f, .5f), (.8f, 1.2f), (0, 1.2f)).Felt("#74586a", .4f),
            Lathe(34, .02f, (0, 1.2f), (.78f, 1.2f), (.78f, 2.95f), (0, 2.95f)).Felt("#4d4460", .5f),
            Lathe(44, .05f, (0, 2.94f), (1.16f, 2.94f), (1.06f, 3.36f), (.5f, 3.62f), (0, 3.64f)).Felt(Gold, .4f),
            Eyes(.36f, .25f).Move(0, 3.2f, 1.02f), Egg(.14f, .08f, .05f, 14).Turn(38).Move(.72f, 3.06f, .86f).Mirror().Felt("#dd9a80", .4f),
            Box(.7f, .06f, .4f, .015f).Move(-1.98f, 1.62f, .2f).Felt(Gold, .4f),
            Limb(P(-2.1f, 1.6f, .2f), P(-1.9f, .5f, .2f), .04f, .04f, 8).Wood(Oak),
            Box(3.8f, .03f, .03f, .006f).Move(0, .08f, 2.44f).Metal(Tin), Box(3.8f, .03f, .03f, .006f).Move(0, .08f, 2.22f).Metal(Tin));
        var shell = Band(1.42f, 1.54f, 1.2f, 1.66f).Felt(pale, .4f).Add(Band(1.44f, 1.76f, 1.16f, 1.22f).Felt(Gold, .4f),
            Band(1.42f, 1.56f, 2.84f, 2.98f).Felt(Gold, .4f));
        Vector2[] horse = [new(-.2f, .02f), new(-.13f, .02f), new(-.08f, .13f), new(.06f, .13f), new(.14f, .02f), new(.21f, .03f),
            new(.14f, .2f), new(.2f, .29f), new(.28f, .26f), new(.3f, .31f), new(.2f, .4f), new(.12f, .36f), new(.06f, .26f),
            new(-.12f, .26f), new(-.24f, .32f), new(-.2f, .2f), new(-.15f, .14f)];
        // Panels stand at multiples of 36 degrees and reach from 1.63 to 2.87, into the bands
        // below and above. The horses stand halfway between, under the slits. i = 0 gets none, and
        // "13" fills that gap at 18 degrees; it hangs on the shell, so it keeps its place among
        // the horses.
        for (int i = 0; i < Slits; i++)
        {
            shell.Add(Box(.4f, 1.24f, .05f, .01f).Move(0, 2.25f, Round).Turn(i * 36).Felt(i % 2 == 0 ? blue : pale, .4f));
            if (i > 0) shell.Add(Cut(horse, .02f, .004f).Move(0, 1.23f, Round + .045f).Turn(i * 36 + 18)
                .Paint(i % 2 == 0 ? "#8b5a45" : "#5d5078"));
        }
        // frames that stay where they are: there the rings always show
        foreach (int at in new[] { -54, -18, 18, 54 })
            foot.Add(Box(.07f, 1.3f, .07f, .015f).Move(.31f, 2.24f, 1.66f).Mirror().Add(Box(.69f, .08f, .07f, .015f).Move(0, 2.9f, 1.66f),
                Box(.69f, .08f, .07f, .015f).Move(0, 1.6f, 1.66f)).Glow("#ffc93c").Turn(at),
                Limb(P(0, 1.6f, 1.66f), P(0, .5f, 1.78f), .035f, .035f, 8).Metal(Brass).Turn(at));
        // it turns to the right
        for (int i = 0; i < 7; i++) shell.Add(Tube(.035f, .006f, 6, .4f, [.. Enumerable.Range(0, 7).Select(k => (i * 51.4f - k * 5) * Angles.Degree)
            .Select(a => P(1.6f * Sin(a), 1.42f + .12f * (i % 2), 1.6f * Cos(a)))]).Paint(Snow));
        var toy = new Toy().Part("drum", "", P(0, 0, 0), foot).Part("shell", "drum", P(0, 0, 0), shell)
            .Part("13", "shell", P(Round * 1.08f * Sin(18 * Angles.Degree), 1.22f, Round * 1.08f * Cos(18 * Angles.Degree)))
            .Part("top", "drum", P(0, 3.64f, 0));
        // The rings start on the axis, for Put shifts them by a whole stop measured from there.
        // Another x or z here would move their whole path.
        for (int i = 0; i < 8; i++) toy.Part($"{i + 1}", "drum", P(0, 2.14f, 0));
        // z follows from x on a circle of 1.75, inside the foot's edge. For 1.35 it is the root of
        // 3.06 - 1.82, about 1.11. An x beyond 1.75 would give NaN.
        foreach (var (i, x) in new[] { -1.35f, -.46f, .46f, 1.35f }.Index()) toy.Part($"{i + 9}", "drum", P(x, .5f, Sqrt(1.75f * 1.75f
            - x * x)));
        toy.Part("pig", "drum", P(0, 1.66f, 0))
            .Part("wagon", "drum", P(0, .1f, 2.33f), Box(1.6f, .08f, .3f, .02f).Move(0, .1f, 0).Felt("#a8685c", .4f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 14}", "wagon", P((i - 1) * .54f, .15f, 0));
        return toy;
    }

    /// <summary>
    /// Gives the pose at t seconds, with t not below 0. Within a picture, the ring behind stands
    /// .26 higher until 2.2, is level with the other from 2.6 to 4.7, and is up again by 5.1, just
    /// before the drum moves at 5.2.
    /// </summary>
    static Pose Turns(float t)
    {
        // step stays on a whole number for 5.2 seconds and slides to the next in the last .8. At t
        // = 8 it is 1. Floor gains one at the moment when Soft falls back to 0, so nothing jumps.
        float step = Floor(t / Picture) + Curves.Soft(Rest, Picture, t % Picture);
        // the upper ring sinks before the lower one for two seconds
        float apart = .26f * (1 - Curves.Soft(2.2f, 2.6f, t % Picture) + Curves.Soft(4.7f, 5.1f, t % Picture));
        var pose = new Pose().Turn("shell", step * 72).Turn("top", step * 72);
        // i / 2 makes pairs: "1" and "2" start at stop 0, "7" and "8" at stop 3, with the even
        // name behind. The pig starts at 4, so pairs and pig keep one stop apart.
        for (int i = 0; i < 8; i++) Put($"{i + 1}", i / 2, stops, i % 2);
        Put("pig", 4, gallop, 0);
        // way goes from 0 to 2 in 7.5 seconds, and Abs folds it into there and back: -1.1, then
        // 1.1, then -1.1. The wagon is 1.6 long, so it reaches 1.9 from the middle, just the end
        // of its rails.
        float way = t / 7.5f % 1 * 2;
        return pose.Shift("wagon", 1.1f - 2.2f * Abs(way - 1), 0, 0);

        // The parameter stops hides the field of the same name, which lets the pig have its own
        // way.
        void Put(string who, int from, Vector2[] stops, int behind)
        {
            // step is subtracted, so the rings go left, against the shell. Slits is added because
            // % of a negative number is negative and would give a bad index; 10 is twice the five
            // stops, so the stop stays the same. Ring "1" at step .25 has 9.75 % 5 = 4.75: three
            // quarters of the way from stop 4 to stop 0.
            float at = (from - step + Slits) % stops.Length;
            int k = (int)at;
            var place = Vector2.Lerp(stops[k], stops[(k + 1) % stops.Length], at - k);
            pose.Shift(who, place.X, behind * apart, place.Y - behind * .3f);
        }
    }
}

/*
 * Builds the toys for three levels: a town with roofs to lift, a train with cakes, and a house
 * front that tips over, with a small pair of wheels to go before a house. Models hands each
 * builder over as a method. A builder first gathers what stands still in one solid, then hangs
 * parts on it by name, each with a parent and a pivot measured from that parent. What has to move
 * apart from the rest is a part of its own, and a part without a solid just marks a place.
 * Squirrel and Van are shapes that their builders use twice.
 */
using static System.MathF;
using static Models.FilmCompany;

namespace Models;

/// <summary>Levels 322 to 324: a squirrel who lifts roofs, a train with cakes, and a front that falls over.</summary>
public sealed class StreetFilms : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("nut-squirrel", Kind.Thing, SquirrelTown) { Finest = .45f },
        new("tiny-fair", Kind.Hanging, TinyFair) { Finest = .5f },
        new("cake-train", Kind.Thing, CakeTrain) { Finest = .45f },
        new("falling-front", Kind.Thing, FallingFront) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 322: under which roof?

    static readonly float[] houses = [-2.34f, -1.4f, .46f, 1.4f, 2.34f];
    /// <summary>
    /// The height of the walls, and so the foot of each roof. The houses, the roofs, "1" to "5" and
    /// "little-roof" take it from here and stay in line if it changes.
    /// </summary>
    const float Wall = 1.48f;

    /// <summary>
    /// A cardboard town, 28 wide, and behind it a "squirrel" whose "paws" lift "roof1" to "roof5". "1" to "5" are below them; below the last one a "little" one lifts "little-roof".
    /// "hall" is on top of the town hall, and "tram1" to "tram3" are on a "tram". It stands on the ground.
    /// </summary>
    static Toy SquirrelTown()
    {
        // Both lists are read with the same index as the places of the houses, so the three need
        // five entries each.
        string[] fronts = ["#b9c7b4", "#d9b9a0", "#a9bfc4", "#d8c79a", "#c3b0c4"],
            roofs = ["#a8685c", "#7d8f8a", "#a8685c", "#8b7a96", "#a8685c"];
        var town = new Solid();
        for (int i = 0; i < 5; i++)
        {
            // Each house is built about x = 0 and moved to its place last. The thin box on top
            // reaches from 1.48 to 2.04 at the back, and is what one sees behind when the roof is
            // up.
            var house = Box(.84f, Wall, .5f, .02f).Move(0, Wall / 2, -.02f).Felt(Brown, .5f)
                .Add(Card(Board(-.41f, .02f, .41f, Wall - .03f), fronts[i], .03f).Move(0, 0, .24f),
                Box(.76f, .56f, .02f, .005f).Move(0, Wall + .28f, -.24f).Felt("#66515a", .5f));
            // Pane, bar and sill lie at .265, .27 and .28, each a little nearer than the one
            // before, so that none is hidden in the wall.
            foreach (float x in new[] { -.2f, .2f }) house.Add(Box(.2f, .26f, .02f, .005f).Move(x, 1.06f, .265f).Paint("#fbe7b4"),
                Box(.02f, .26f, .03f, .003f).Move(x, 1.06f, .27f).Paint(Cream),
                Box(.26f, .04f, .06f, .01f).Move(x, .9f, .28f).Felt(Brown, .5f));
            // The door is at -.15 on even houses and at .15 on odd ones.
            town.Add(house.Add(Box(.22f, .46f, .02f, .005f).Move(i % 2 * .3f - .15f, .24f, .265f).Paint("#8b6553")).Move(houses[i], 0, 0));
        }
        // the town hall, with a clock and room on top
        town.Add(Box(.8f, 1.74f, .56f, .02f).Move(-.46f, .87f, 0).Felt(Brown, .5f),
            Card(Board(-.39f, .02f, .39f, 1.72f), "#ecdcb8", .03f).Move(-.46f, 0, .28f),
            Box(.92f, .08f, .68f, .015f).Move(-.46f, 1.74f, 0).Felt(Gold, .4f),
            Disc(.2f, .03f, .008f, 30).Move(-.46f, 1.36f, .31f).Paint(Cream),
            Ringlet(.2f, .025f, 30, 6).Move(-.46f, 1.36f, .32f).Metal(Brass),
            Box(.02f, .14f, .02f, .003f).Move(-.46f, 1.42f, .335f).Paint(Ink),
            Box(.1f, .02f, .02f, .003f).Move(-.42f, 1.36f, .335f).Paint(Ink),
            Box(.3f, .56f, .02f, .005f).Move(-.46f, .29f, .305f).Paint("#8b6553"));
        // The columns stand at -.74 and -.18, on both sides of the hall's middle at -.46.
        foreach (int x in new[] { -1, 1 }) town.Add(Limb(P(-.46f + x * .28f, .05f, .34f), P(-.46f + x * .28f, 1.05f, .34f), .04f, .035f, 10)
            .Paint(Cream));
        // The rails run from -.7 to 2.7, and the 15 sleepers from -.6 to 2.62, so they end just
        // inside.
        town.Add(Box(3.4f, .03f, .03f, .006f).Move(1, .1f, 2.46f).Metal(Tin), Box(3.4f, .03f, .03f, .006f).Move(1, .1f, 2.24f).Metal(Tin));
        for (int i = 0; i < 15; i++) town.Add(Box(.09f, .03f, .42f, .01f).Move(-.6f + i * .23f, .07f, 2.35f).Wood(Walnut));

        var toy = new Toy().Part("town", "", P(0, 0, 0), town).Part("hall", "town", P(-.46f, 1.78f, .05f));
        for (int i = 0; i < 5; i++)
        {
            // The foot of the card is at y = 0, which puts the pivot on the wall. At 1 wide it
            // sticks out by .08 on both sides of a house.
            var roof = Card([new(-.5f, 0), new(.5f, 0), new(.36f, .64f), new(-.36f, .64f)], roofs[i], .1f)
                .Add(Box(.84f, .03f, .5f, .008f).Move(0, .64f, -.2f).Felt(Brown, .5f),
                Box(.13f, .26f, .13f, .02f).Move(.2f, .74f, -.1f).Felt(Brown, .5f));
            // The rows have six, five and four tiles. Taking half of the last index away centres
            // them: the lowest runs from -.375 to .375, the highest from -.225 to .225.
            for (int row = 0; row < 3; row++)
                for (int k = 0; k < 6 - row; k++) roof.Add(Egg(.07f, .05f, .015f, 10)
                    .Move((k - (5 - row) / 2f) * .15f, .1f + row * .19f, .065f).Felt(Cream, .4f));
            // The numbered place hangs on the town and not on the roof, so it stays where it is
            // while the roof is lifted.
            toy.Part($"roof{i + 1}", "town", P(houses[i], Wall, .22f), roof).Part($"{i + 1}", "town", P(houses[i], Wall, -.06f));
        }
        // The arms are a part with a pivot of its own, so they can move while the body stays. She
        // stands at z = -.95, and the paws reach .2 + .94 forward to .19, close to the roofs at
        // .22. Their height is 2.2 - .33 = 1.87, which is within a roof that goes from 1.48 to
        // 2.12.
        toy.Part("squirrel", "town", P(0, 0, -.95f), Squirrel())
            .Part("paws", "squirrel", P(0, 2.2f, .2f), Tube(.15f, .12f, 14, 1, P(.5f, .1f, 0),
            P(.74f, -.16f, .3f), P(.5f, -.3f, .86f)).Mirror().Felt(Fur, .7f), Egg(.1f, .13f, .12f, 16).Move(.47f, -.33f,
            .94f).Mirror().Felt("#7d4a34", .6f));
        // The same squirrel at .235 is about .94 high and nearly flat, so she fits inside the last
        // house. Her head comes to 1.02 + 2.86 * .235 = 1.69, above the wall, and her body stays
        // behind it. Her roof is at .08, between her and the big roof at .22.
        toy.Part("little", "town", P(houses[4], 1.02f, -.2f), Squirrel().Size(.235f, .235f, .1f))
            .Part("little-roof", "town", P(houses[4], Wall, .08f), Card([new(-.24f, 0), new(.24f, 0), new(0, .4f)], "#8b7a96", .03f));
        toy.Part("tram", "town", P(1, .12f, 2.35f), Box(1.66f, .1f, .34f, .02f).Move(0, .14f, 0).Felt("#b06a5c", .4f),
            Box(1.68f, .03f, .36f, .008f).Move(0, .2f, 0).Felt(Gold, .4f));
        // The wheels are .4 deep and the tram .34, so they show on both sides. Their lowest point
        // is the tram's own zero, and at .12 that is just above the rails, which end at .115.
        for (int i = 0; i < 4; i++) toy.On("tram", Disc(.08f, .4f, .01f, 18).Move(-.6f + i * .4f, .08f, 0).Paint(Black));
        // Places at -.56, 0 and .56, on top of the golden edge: .2 and half of its .03.
        for (int i = 0; i < 3; i++) toy.Part($"tram{i + 1}", "tram", P((i - 1) * .56f, .215f, 0));
        return toy;
    }

    /// <summary>
    /// Shared by the body and by the "paws" that SquirrelTown builds, so that the arms match her.
    /// </summary>
    const string Fur = "#b5643a";

    /// <summary>All of her but her arms, 4 high, and she looks down.</summary>
    static Solid Squirrel()
    {
        const string pale = "#f1d9b5";
        // What comes in pairs is made once and mirrored. The tail isn't, and its two tubes overlap
        // between 2.9 and 3 so that no gap shows where it curls.
        var s = Egg(.64f, .98f, .44f, 36).Move(0, 1.5f, 0).Felt(Fur, .7f)
            .Add(Egg(.42f, .74f, .16f, 28).Move(0, 1.5f, .33f).Felt(pale, .7f),
            Ball(.54f, 36).Size(1.08f, .94f, 1).Move(0, 2.86f, .1f).Felt(Fur, .7f),
            Ball(.25f, 24).Move(.2f, 2.66f, .46f).Mirror().Felt(pale, .7f), Egg(.09f, .065f, .06f, 16).Move(0, 2.8f, .72f).Paint(Ink),
            Box(.085f, .13f, .04f, .012f).Move(.046f, 2.47f, .66f).Mirror().Paint(Snow),
            Egg(.17f, .3f, .1f, 20).Turn(0, 0, -14).Move(.36f, 3.36f, .02f).Mirror().Felt(Fur, .7f),
            Egg(.09f, .19f, .05f, 16).Turn(0, 0, -14).Move(.36f, 3.34f, .1f).Mirror().Felt("#e0a58a", .6f),
            Lathe(8, 0, (0, 0), (.07f, 0), (0, .24f)).Turn(0, 0, -14).Move(.42f, 3.58f, .02f).Mirror().Felt("#7d4a34", .7f),
            Tube(.3f, .46f, 22, .8f, P(.4f, .9f, -.4f), P(1.05f, 1.3f, -.5f), P(1.28f, 2.2f, -.5f), P(1.12f, 3, -.5f)).Felt(Fur, .9f),
            Tube(.46f, .2f, 22, .8f, P(1.12f, 2.9f, -.5f), P(1.08f, 3.5f, -.48f), P(1.5f, 3.8f, -.46f)).Felt(Fur, .9f));
        // The eyes are built one by one because the glint sits .03 to the right in both, which a
        // mirror would turn round.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.155f, .19f, .08f, 22).Turn(x * 16).Move(x * .22f, 3.02f, .55f).Paint(Snow),
                Egg(.09f, .11f, .05f, 18).Turn(x * 16).Move(x * .2f, 2.95f, .62f).Paint(Ink),
                Ball(.03f, 8).Move(x * .2f + .03f, 3, .67f).Paint(Snow),
                Limb(P(x * .1f, 3.27f, .56f), P(x * .34f, 3.23f, .5f), .022f, .018f, 6).Paint("#7d4a34"));
        return s;
    }

    /// <summary>Two wheels as on "two-wheels", 8 wide, placed by the middle between them, before a house.</summary>
    static Toy TinyFair()
    {
        // The wheels' middles are r * Wheels.Crossing apart. The stand is worked out from the same
        // two values that Pair gets below, so its legs start at the axles.
        const float r = .47f, half = r * Wheels.Crossing / 2;
        var stand = new Solid();
        // Each axle has two legs that spread by .2 to either side. The toy's zero is at the height
        // of the axles, so the feet are at -1.
        foreach (int x in new[] { -1, 1 }) stand.Add(Limb(P(x * half, 0, -.16f), P(x * (half + .2f), -1, -.2f), .03f, .035f, 8)
            .Felt(Brown, .5f), Limb(P(x * half, 0, -.16f), P(x * (half - .2f), -1, -.2f), .03f, .035f, 8).Felt(Brown, .5f));
        return Wheels.Pair(new Toy().Part("fair", "", P(0, 0, 0), stand), "fair", P(0, 0, 0), r, Wheels.Crossing, 4,
            Wheels.Thin(r, "#7fa6a2", count: 6), Wheels.Thin(r, Gold, count: 6));
    }

    // ---------------------------------------------------------------- 323: as fast as he cranks

    /// <summary>
    /// A "train", 24 wide, that is driven with a crank: whoever turns it stands at "driver", and a "wheel" turns with him. Before and behind him are cakes, "van1" with "1" on top and
    /// "van2" with "2"; "wind" blows past them while he hurries. It stands on the ground.
    /// </summary>
    static Toy CakeTrain()
    {
        // The height of the crank, the radius of the big wheel and its place along the train. The
        // belt uses all three, so it still joins crank and wheel if one changes.
        const float crank = 1.35f, wheel = .32f, hub = .28f;
        // The small wheel is lifted by its own radius, to stand on the ground. The steel bar
        // reaches .95 to both sides, and the vans begin at about .8, so it ends inside them.
        var engine = Box(1.36f, .1f, .84f, .02f).Move(0, .37f, 0).Felt("#a8685c", .5f).Add(Box(1.4f, .05f, .88f, .015f).Move(0, .32f, 0).Felt(Gold, .4f),
            Disc(wheel * .75f, .1f, .02f, 28).Move(-.46f, wheel * .75f, .42f).Felt(Brown, .5f), Box(1.9f, .06f, .1f, .01f).Move(0, .34f, 0).Metal(Steel));
        // a belt from his crank to the wheel
        foreach (int x in new[] { -1, 1 }) engine.Add(Limb(P(hub + x * .08f, crank, .5f), P(hub + x * .22f, wheel, .5f), .04f, .04f, 8).Paint("#e8503f"));
        var spokes = Ringlet(wheel, .06f, 34, 8).Paint("#e8503f").Add(Disc(.1f, .12f, .02f, 20).Metal(Brass));
        // Each bar is as long as the wheel is wide, so three of them, at 0, 60 and 120 degrees,
        // look like six spokes.
        for (int i = 0; i < 3; i++) spokes.Add(Box(.06f, wheel * 2, .05f, .01f).Turn(0, 0, i * 60).Felt(Gold, .4f));
        var wind = new Solid();
        // Three streaks before the driver and three behind him. They thin out from .05 to .01
        // towards the back, and the middle one is .6 long instead of .8.
        foreach (float x in new[] { 1.12f, -2.08f }) for (int i = 0; i < 3; i++)
            wind.Add(Limb(P(x, 1.22f + i * .2f, .2f), P(x - .8f + .2f * (i % 2), 1.22f + i * .2f, .2f), .05f, .01f, 6).Glow("#fffbea"));
        // The wheel's pivot is its axle, so it turns on the spot. The belt belongs to the train
        // and doesn't turn with it.
        var toy = new Toy().Part("train", "", P(0, 0, 0), engine).Part("wheel", "train", P(hub, wheel, .5f), spokes)
            .Part("driver", "train", P(0, .42f, .29f)).Part("wind", "train", P(0, 0, 0), wind);
        // The first van is at 1.6, before the driver, and the second at -1.6. Their places are at
        // 1.56, the top of the upper icing.
        for (int i = 0; i < 2; i++)
            toy.Part($"van{i + 1}", "train", P(1.6f - i * 3.2f, 0, 0), Van(i == 0 ? "#e6b8a8" : "#b7cbb0"))
                .Part($"{i + 1}", $"van{i + 1}", P(0, 1.56f, 0));
        return toy;
    }

    static Solid Van(string icing)
    {
        var s = Box(1.76f, .34f, .8f, .06f).Move(0, .38f, 0).Felt(Brown, .5f)
            .Add(Box(1.8f, .08f, .84f, .02f).Move(0, .55f, 0).Felt(Gold, .4f),
            Lathe(40, .05f, (0, .58f), (.84f, .58f), (.84f, 1.1f), (0, 1.1f)).Size(1, 1, .55f).Felt("#f3e3c3", .4f),
            Lathe(36, .05f, (0, 1.1f), (.5f, 1.1f), (.5f, 1.54f), (0, 1.54f)).Size(1, 1, .6f).Felt("#f3e3c3", .4f),
            Band(.8f, .87f, .98f, 1.12f).Size(1, 1, .56f).Felt(icing, .4f),
            Band(.46f, .53f, 1.44f, 1.56f).Size(1, 1, .62f).Felt(icing, .4f), Eyes(.17f, .1f).Move(.2f, .84f, .47f),
            Smile(.1f, .05f, .016f).Move(.2f, .7f, .47f));
        // Drops of icing along the front of the oval cake, by turns .09 and .14 long. The root
        // brings them back round the side: z is .47 in the middle and about .24 at x = .76. It
        // needs x below .88, because beyond that the root is of a negative number and gives NaN.
        for (int i = 0; i < 9; i++) s.Add(Egg(.07f, .09f + i % 2 * .05f, .05f, 10)
            .Move((i - 4) * .19f, .97f, .47f * Sqrt(1 - Pow((i - 4) * .19f / .88f, 2))).Felt(icing, .4f));
        foreach (int x in new[] { -1, 1 }) s.Add(Disc(.22f, .1f, .02f, 28).Move(x * .56f, .22f, .42f).Felt(Brown, .5f),
            Disc(.1f, .12f, .01f, 20).Move(x * .56f, .22f, .42f).Felt("#a8685c", .4f));
        // The whole van is narrowed at the end, so the numbers above are those before that: 1.8
        // becomes 1.62.
        return s.Size(.9f, 1, 1);
    }

    // ---------------------------------------------------------------- 324: the front falls over

    /// <summary>
    /// The cardboard front of a house, 19 wide and 17 high, on props. It is hinged at its foot. Behind it are two wheels with "1" to "4", a "table" with "5" to "10",
    /// and a wall with a "gutter"; "11" and "12" are on steps beside it. It stands on the ground.
    /// </summary>
    static Toy FallingFront()
    {
        const string paint = "#8fc3cf", roof = "#b9544c", frame = "#f4e7cc";
        // What stays when the front falls: the wall, the post for the wheels, the foot of the
        // table, the steps and the props.
        var back = Box(4.3f, 2.5f, .08f, .02f).Move(0, 1.25f, -2.5f).Felt("#93aaa6", .4f)
            .Add(Box(4.5f, .14f, .2f, .03f).Move(0, 2.56f, -2.42f).Metal(Tin),
            Box(4.4f, .06f, .03f, .01f).Move(0, .5f, -2.45f).Felt("#7c9490", .4f),
            Limb(P(0, 1.98f, -.78f), P(0, 0, -.9f), .06f, .06f, 8).Wood(Oak), Box(1.1f, .08f, .08f, .02f).Move(0, 1.98f, -.78f).Wood(Oak),
            Lathe(20, .03f, (0, 0), (.3f, 0), (.1f, .1f), (.1f, .34f), (0, .34f)).Move(0, 0, -1.5f).Wood(Oak));
        for (int i = 0; i < 6; i++) back.Add(Box(.02f, 2.4f, .03f, .004f).Move(-1.8f + i * .72f, 1.25f, -2.45f).Felt("#7c9490", .4f));
        // Two boxes of .3 and a thin lid end at .625, and "11" and "12" are placed at .63.
        foreach (int x in new[] { -1, 1 })
            back.Add(Box(.62f, .3f, .6f, .03f).Move(x * 2.2f, .15f, .35f).Felt(Brown, .5f),
                Box(.44f, .3f, .44f, .03f).Move(x * 2.2f, .45f, .35f).Felt(Brown, .5f),
                Box(.48f, .05f, .48f, .01f).Move(x * 2.2f, .6f, .35f).Felt(frame, .4f));
        var front = new Solid();
        // Six panels as left, low, right and high. They leave a door .92 wide and 1.42 high, and
        // two windows from .46 to 1.3 and from 1.56 to 2.36. These are real holes: with the front
        // laid flat forwards from its hinge at .35, the windows lie from 1.91 to 2.71.
        foreach (var (left, low, right, high) in new[] { (-1.76f, 0f, -1.3f, 2.6f), (1.3f, 0, 1.76f, 2.6f), (-1.3f, 0, -.46f, 1.56f),
            (.46f, 0, 1.3f, 1.56f), (-1.3f, 2.36f, 1.3f, 2.6f), (-.46f, 1.42f, .46f, 2.36f) })
            front.Add(Box(right - left, high - low, .07f, .004f).Move((left + right) / 2, (low + high) / 2, 0).Felt(Brown, .5f),
            Box(right - left, high - low, .012f, .002f).Move((left + right) / 2, (low + high) / 2, .04f).Felt(paint, .4f));
        front.Add(Card([new(-1.95f, 2.56f), new(1.95f, 2.56f), new(1.35f, 3.36f), new(-1.35f, 3.36f)], roof, .1f).Move(0, 0, .03f));
        // Rows of ten, nine and eight tiles, centred like those in SquirrelTown, follow the roof
        // as it gets narrower. The lowest runs from -1.53 to 1.53.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 10 - row; i++) front.Add(Egg(.14f, .09f, .02f, 12)
                .Move((i - (9 - row) / 2f) * .34f, 2.7f + row * .23f, .09f).Felt(row % 2 == 0 ? "#cb6a60" : "#d67d70", .4f));
        foreach (int x in new[] { -1, 1 })
        {
            foreach (float y in new[] { 1.53f, 2.38f }) front.Add(Box(.98f, .08f, .1f, .015f).Move(x * .88f, y, .06f).Felt(frame, .4f));
            // The uprights at .44 and 1.32 cover the cut edges of the window at .46 and 1.3. They
            // have to move with the panels.
            foreach (float at in new[] { .44f, 1.32f }) front.Add(Box(.08f, .9f, .1f, .015f).Move(x * at, 1.96f, .06f).Felt(frame, .4f));
            // a rim that nobody has painted, and what holds the house up
            front.Add(Box(.15f, 2.6f, .09f, .004f).Move(x * 1.83f, 1.3f, 0).Felt(Brown, .5f));
            // The strips lean 25 degrees to one side and then to the other, which makes a zigzag
            // up the bare edge.
            for (int i = 0; i < 22; i++) front.Add(Box(.13f, .03f, .02f, .003f).Turn(0, 0, i % 2 * 50 - 25)
                .Move(x * 1.83f, .08f + i * .116f, .045f).Felt("#8f6238", .5f));
            // The props belong to the back, so they don't fall with the front.
            back.Add(Limb(P(x * 1.7f, 2.35f, .2f), P(x * 2.75f, 0, -.35f), .06f, .06f, 8).Wood(Oak),
                Egg(.3f, .15f, .2f, 18).Move(x * 2.75f, .13f, -.25f).Felt("#e7dcc2", .6f));
            front.Add(Tube(.07f, .07f, 10, 1, P(0, 1.44f, .07f), P(x * .3f, 1.42f, .07f), P(x * .47f, 1.2f, .07f), P(x * .49f, .04f, .07f))
                .Felt("#b8554a", .4f));
        }
        // This brace belongs to the front and falls with it. At -.06 it lies behind the cardboard,
        // whose back is at -.035.
        front.Add(Limb(P(-1.6f, .1f, -.06f), P(1.6f, 2.5f, -.06f), .04f, .04f, 6).Wood(Oak));
        // The radius .68 is written three times, for the pair and for both wheels, and has to be
        // the same. The height 1.98 is that of the post.
        var toy = Wheels.Pair(new Toy().Part("house", "", P(0, 0, 0), back), "house", P(0, 1.98f, -.6f), .68f, Wheels.Crossing, 2,
            Wheels.Thin(.68f, "#8fae9d", count: 6), Wheels.Thin(.68f, Gold, count: 6));
        // The panels begin at y = 0, so turning "front" about its pivot tips it over its foot. The
        // table's pivot is its middle, and what sits on it goes round with it.
        toy.Part("front", "house", P(0, .04f, .35f), front).Part("table", "house", P(0, .36f, -1.5f), Lid(1.12f, .08f, 40).Felt(Gold, .4f));
        // The wheels have "1" to "4", so the table goes on from "5". That one is nearest to the
        // viewer, and "8" is opposite.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 5}", "table", P(.92f * Sin(i * Tau / 6), .06f, .92f * Cos(i * Tau / 6)));
        return toy.Part("11", "house", P(-2.2f, .63f, .35f)).Part("12", "house", P(2.2f, .63f, .35f))
            .Part("gutter", "house", P(-.8f, 2.63f, -2.42f));
    }
}

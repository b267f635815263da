/*
 * Builds the models for three night scenes: roofs with telescopes, flying crockery and sleepy
 * lamps. Models lists names with recipes that make a shape when called. The small pieces Scope,
 * DeckChair and Arrival return solids that WatchRoofs and the sign put together, while the larger
 * recipes return toys whose named parts hang from one root. Whatever a clip has to turn, wake or
 * open is a part of its own, with its origin at the point about which it moves. Numbered parts are
 * empty marks for things that are set there later.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 238 to 240: what is seen on the roofs above the works while everybody waits, and when the lights go out.</summary>
public sealed class Blackout : Chapter
{
    /// <summary>
    /// All entries but "landing-lamp" ask for Look.Night. The sign counts upwards through Arrival,
    /// from a cup with two saucers to the teapot with five.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("watch-roofs", Kind.Hanging, WatchRoofs) { Finest = .56f, Look = Look.Night },
        new("bushbaby", Kind.Hanging, Bushbaby) { Finest = .56f, Look = Look.Night },
        new("more-sign", Kind.Thing, () => Placards.HeldByHare(1.05f, (Arrival(2), .85f), (Placards.Arrow("#d8402c").Size(.5f, .6f, 1), .4f),
            (Arrival(3), .85f), (Placards.Arrow("#d8402c").Size(.5f, .6f, 1), .4f), (Arrival(4), .85f),
            (Placards.Arrow("#d8402c").Size(.5f, .6f, 1), .4f), (Arrival(5), .95f))) { Finest = .56f, Look = Look.Night },
        new("saucer-fleet", Kind.Hanging, SaucerFleet) { Finest = .56f, Look = Look.Night },
        new("landing-lamp", Kind.Hanging, static () => Lathe(14, .01f, (0, -.1f), (.06f, -.08f), (.1f, 0), (0, 0)).Glow("#ffd98a")
            .Add(Band(.08f, .12f, -.01f, .03f).Metal(Brass))),
        new("tired-lamps", Kind.Hanging, TiredLamps) { Finest = .56f, Look = Look.Night },
        new("nightshirt", Kind.Hanging, Nightshirt) { Look = Look.Night },
        new("night-steps", Kind.Thing, Steps) { Finest = .56f, Look = Look.Night },
    ];

    /// <summary>
    /// "Window" also lights the portholes of the teapot further down, so a change here shows in
    /// both scenes.
    /// </summary>
    const string Wall = "#3a4a7c", Roof = "#28345f", Window = "#ffc877";

    // ---------------------------------------------------------------- 238: everybody looks to the left

    /// <summary>A telescope that points to the left, on a bracket; what it carries covers its lens.</summary>
    static Solid Scope() => Lathe(18, .01f, (0, 0), (.16f, 0), (.16f, .12f), (.12f, .16f), (.12f, .62f), (.085f, .64f),
        (.085f, 1.1f), (0, 1.1f)).Turn(0, 0, -128).Move(.02f, 0,
        -.12f).Metal(Brass).Add(Limb(P(.26f, -.2f, -.12f), P(.26f, -.5f, -.16f), .03f, .03f, 8).Wood(Oak));

    /// <summary>A deck chair that looks to the left.</summary>
    static Solid DeckChair()
    {
        // Two crossed bars make one side of the frame. The long one rises to the right, where the
        // back is, so whoever sits in the chair looks to the left.
        var chair = Limb(P(.3f, .62f, 0), P(-.3f, .04f, 0), .025f, .025f, 8).Wood(Plank)
            .Add(Limb(P(-.12f, .5f, 0), P(.26f, .02f, 0), .025f, .025f, 8).Wood(Plank)).Move(0, 0, .17f);
        // The other side is a copy of the first, taken before the cloth is added. Further down,
        // the copy would double the strips as well.
        chair.Add(chair.Copy().Move(0, 0, -.36f));
        for (int i = 0; i < 5; i++) chair.Add(Tube(.02f, .02f, 6, .5f, P(.29f, .6f, .14f - i * .07f), P(.06f, .24f, .14f - i * .07f),
            P(-.27f, .08f, .14f - i * .07f)).Size(1, 1, 1.8f).Move(0, 0, .02f).Felt(i % 2 == 0 ? "#7f9fcb" : Cream));
        return chair;
    }

    /// <summary>
    /// Dark houses at the left and at the right, and nothing between them. "1" to "4" are deck chairs on their roofs, "5" to "10" telescopes, "11" and "12" chimneys, and "13" is
    /// below a dome at the right that a clip opens. They are placed by their ground, 98 away.
    /// </summary>
    static Toy WatchRoofs()
    {
        // The height of the flat roofs. Chairs, chimneys and dome are set from it and follow a
        // change; the telescopes have heights of their own and don't.
        const float top = .56f;
        var houses = new Solid();
        // Both sides share one set of numbers, mirrored by "side". The front house is top + 1.2
        // high and centred at top / 2 - .6, so it reaches from exactly "top" down to -1.2, below
        // the ground. Of the gables behind, the first is lit only at the right, the second only at
        // the left and the third on both sides, which keeps the halves from looking alike.
        foreach (int side in new[] { -1, 1 })
        {
            houses.Add(Box(2.3f, top + 1.2f, .9f, .04f).Move(side * 2.3f, top / 2 - .6f, -.1f).Paint(Wall),
                Box(2.44f, .1f, 1.1f, .03f).Move(side * 2.3f, top - .04f, -.06f).Paint(Roof));
            // higher roofs behind them, with a light here and there
            foreach (var (x, half, high, lit) in (ReadOnlySpan<(float, float, float, bool)>)[(1.62f, .5f, 1.76f, side > 0),
                (2.6f, .62f, 1.6f, side < 0), (3.5f, .5f, 1.4f, true)])
                houses.Add(Cut([new(-half, -1), new(half, -1), new(half, high - half * .7f), new(0, high),
                new(-half, high - half * .7f)], .1f, .02f).Move(side * x, 0, -1.1f).Paint("#2c3a69"), Limb(P(side * x - half - .05f,
                high - half * .74f, -1.04f), P(side * x, high + .03f, -1.04f), .04f, .04f, 8).Paint(Roof), Limb(P(side * x + half + .05f,
                high - half * .74f, -1.04f), P(side * x, high + .03f, -1.04f), .04f, .04f, 8).Paint(Roof),
                    Box(.17f, .2f, .02f, .005f).Move(side * x, high - half * .72f, -1.04f).Glow(lit ? Window : "#1d2850"));
        }
        // The houses become the root part here, before the loops, because On adds further solids
        // to "roofs" by name and Part hangs the marks on it.
        var toy = new Toy().Part("roofs", "", P(0, 0, 0), houses);
        foreach (var (x, i) in (ReadOnlySpan<(float, int)>)[(-2.84f, 1), (-2.2f, 2), (1.28f, 3), (2.34f, 4)])
            toy.On("roofs", DeckChair().Move(x + .03f, top + .02f, .1f)).Part($"{i}", "roofs", P(x, top + .02f, -.16f));
        // The height picks the depth: telescopes below 1 are mounted in front of the houses at z =
        // .62, the two above 2 stand behind the flat roofs at -.8. The wide end of a telescope is
        // its origin, so a mark .16 further forward lies right before the lens.
        foreach (var (x, y, i) in (ReadOnlySpan<(float, float, int)>)[(-2.8f, .22f, 5), (-1.8f, .16f, 6), (-1.34f, 2.05f, 7),
            (1.5f, .2f, 8), (2.62f, .16f, 9), (1.14f, 2.2f, 10)])
            toy.On("roofs", Scope().Move(x, y, y < 1 ? .62f : -.8f)).Part($"{i}", "roofs", P(x, y, y < 1 ? .78f : -.64f));
        // The mark is at top + .34, a hair above the cap, which is .07 thick and centred at top +
        // .3 and so ends at top + .335.
        foreach (var (x, i) in (ReadOnlySpan<(float, int)>)[(-1.56f, 11), (1.82f, 12)])
            toy.On("roofs", Box(.36f, .3f, .36f, .03f).Move(x, top + .14f, -.02f).Paint("#6a5f86"),
                Box(.44f, .07f, .44f, .02f).Move(x, top + .3f, -.02f).Paint("#8478a0")).Part($"{i}", "roofs", P(x, top + .34f, 0));

        // an observatory that nobody looks at
        toy.On("roofs", Lathe(30, .02f, (0, 0), (.42f, 0), (.42f, .17f), (0, .17f)).Move(2.9f, top - .02f, 0).Paint("#8796c0"),
            Disc(.34f, .03f, .005f, 30).Move(2.9f, top + .44f, -.3f).Glow("#b98c4a")).Part("13", "roofs", P(2.9f, top + .15f, -.06f));
        // Seven rays fan out from -75 to 75 degrees, long and short in turn. They start .62 from
        // their centre, beyond the dome's radius of about .46, and so remain visible round it when
        // it is closed.
        for (int i = 0; i < 7; i++) toy.On("roofs", Limb(P(0, i % 2 == 0 ? 1.1f : .9f, 0), P(0, .62f, 0), .01f, .035f, 6)
            .Turn(0, 0, i * 25 - 75)
            .Move(2.9f, top + .2f, -.34f).Glow("#ffd057"));
        foreach (int x in new[] { -1, 1 })
        {
            // Nine points from 0 to 90 degrees make the outline of a dome, and Keep leaves the
            // half on the side of x. The limit is a little below 0 so that points on the cut
            // itself aren't lost through rounding.
            var shell = Lathe(34, .01f, [.. Enumerable.Range(0, 9).Select(static i => (.45f * Cos(i * PI / 16), .47f * Sin(i * PI / 16)))])
                .Keep(p => p.X * x > -.001f).Paint(x < 0 ? "#a9b6d6" : "#98a7cc");
            // The origin of a half lies .42 outwards, near its lower outer edge, so that it folds
            // open there and doesn't spin about the middle. The shell is moved back by the same
            // .42, and both halves meet at 2.9. A brass rail follows each cut edge.
            toy.Part(x < 0 ? "dome1" : "dome2", "roofs", P(2.9f + x * .42f, top + .15f, .02f), shell.Move(-x * .42f, 0, 0),
                Tube(.02f, .02f, 6, 1, [.. Enumerable.Range(0, 9)
                .Select(i => P(-x * .42f, .47f * Sin(i * PI / 16), .45f * Cos(i * PI / 16)))]).Metal(Brass));
        }
        return toy;
    }

    /// <summary>A small animal with eyes like headlamps, who points to the right. It sits on a chimney pot that goes on below, and is placed by its feet.</summary>
    static Toy Bushbaby()
    {
        const string fur = "#d8813c", pale = "#ffe3bd";
        // The pot's upper face is y = 0, where he sits, and its shaft goes down to -3 so that no
        // lower end shows above a roof.
        var pot = Lathe(26, .02f, (0, -3), (.44f, -3), (.38f, -.2f), (.48f, -.16f), (.48f, 0), (0, 0)).Paint("#6a5f86")
            .Add(Band(.39f, .43f, -.9f, -.78f).Paint("#8478a0"));
        var toy = new Toy().Part("pot", "", P(0, 0, 0), pot, Egg(.36f, .42f, .32f, 28).Move(0, .4f, 0).Felt(fur),
            Egg(.25f, .32f, .14f, 22).Move(0, .38f, .22f).Felt(pale), Egg(.13f, .07f, .17f, 16).Move(.18f, .05f, .24f).Mirror().Felt(pale),
            Tube(.12f, .09f, 12, .8f, P(-.2f, .14f, -.2f), P(-.55f, -.1f, -.1f), P(-.62f, -.6f, .1f), P(-.46f, -1, .24f)).Felt(fur),
            Ball(.13f, 14).Move(-.44f, -1.06f, .26f).Felt("#5f566d"));
        // Snout, nose and mouth are a little right of the middle, which turns his face the way he
        // points.
        var head = Egg(.52f, .42f, .4f, 34).Felt(fur).Add(Egg(.11f, .085f, .09f, 16).Move(.05f, -.14f, .39f).Felt(pale),
            Egg(.045f, .034f, .03f, 12).Move(.07f, -.11f, .475f).Gloss(Ink, .25f),
            Egg(.045f, .055f, .02f, 14).Move(.07f, -.245f, .385f).Paint("#6d3f50"),
            Egg(.09f, .2f, .05f, 18).Move(.02f, .12f, .36f).Felt(pale));
        // Rim, glowing ball, pupil and glint lie one before the other, from z = .3 to .478;
        // without these steps the larger ones would hide the smaller. Pupil and glint are shifted
        // to the right in both eyes. Mirror would shift them in opposite directions, and he would
        // squint.
        foreach (int x in new[] { -1, 1 })
            head.Add(Ball(.25f, 26).Size(1, 1.04f, .5f).Move(x * .245f, .04f, .3f).Felt("#7a3f20"),
                Ball(.215f, 30).Size(1, 1.05f, .56f).Move(x * .245f, .04f, .34f).Glow("#f2b84e"),
                Ball(.12f, 20).Size(.9f, 1.1f, .4f).Move(x * .245f + .075f, .035f, .435f).Paint("#131a33"),
                Ball(.034f, 10).Move(x * .245f + .11f, .1f, .478f).Glow(Cream));
        // The lids' origin is at the upper edge of the eyes, and the egg hangs .235 below it, so
        // lids that are squeezed or turned there open upwards. The egg is slightly larger than the
        // glowing ball, which it has to cover.
        toy.Part("head", "pot", P(0, .98f, .05f), head)
            .Part("lids", "head", P(0, .27f, .33f), Egg(.23f, .245f, .15f, 24).Move(.245f, -.235f, .005f).Mirror().Felt(fur));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .36f, .26f, -.02f),
            Egg(.19f, .29f, .07f, 20).Turn(0, 0, -x * 34).Move(x * .13f, .18f, 0).Felt(fur),
            Egg(.12f, .21f, .03f, 18).Turn(0, 0, -x * 34).Move(x * .13f, .18f, .055f).Felt("#c9a0ab"));
        // The arm's origin is the shoulder, so that it swings from there with hand and finger.
        return toy.Part("arm", "pot", P(.26f, .6f, .1f), Tube(.075f, .055f, 10, .8f, P(0, 0, 0),
            P(.28f, -.02f, .12f), P(.56f, .1f, .14f)).Felt(fur), Ball(.075f, 12).Move(.6f, .12f,
            .14f).Felt(pale), Limb(P(.62f, .13f, .14f), P(.78f, .17f, .14f), .026f, .02f, 8).Felt(pale));
    }

    // ---------------------------------------------------------------- 239: saucers

    /// <summary>On a board: a cup with so many saucers below it, or the teapot with five.</summary>
    static Solid Arrival(int saucers)
    {
        const string china = "#5673b5";
        var s = Egg(.36f, .06f, .05f, 24).Move(0, .14f, 0).Paint(china);
        // Five saucers mean the teapot, fewer mean a cup. Both stand on the same large saucer, and
        // the small ones are counted below it.
        if (saucers < 5) s.Add(Cut([new(-.1f, .15f), new(.1f, .15f), new(.19f, .4f), new(-.19f, .4f)], .08f, .01f, .03f).Paint(china),
            Ringlet(.08f, .022f, 18, 6).Move(.2f, .29f, .01f).Paint(china));
        else s.Add(Egg(.21f, .16f, .06f, 24).Move(0, .29f, 0).Paint("#e2a33a"), Ball(.04f, 12).Move(0, .47f, .02f).Paint("#e2a33a"),
            Placards.Line(.03f, "#e2a33a",
            (.16f, .24f), (.3f, .3f), (.34f, .43f)), Ringlet(.1f, .024f, 18, 6).Move(-.23f, .3f, .01f).Paint("#e2a33a"));
        for (int i = 0; i < saucers; i++)
        {
            // Rows hold three saucers, and "wide" is the number in this row, by which it is
            // centred. With four, the first row stands at -.27, 0 and .27, and the last saucer is
            // alone at x = 0. With five, the second row stands at -.135 and .135.
            int row = i / 3, wide = Math.Min(3, saucers - row * 3);
            s.Add(Placards.Plate("#d8402c").Size(.33f, .33f, 1).Move((i % 3 - (wide - 1) * .5f) * .27f, -.09f - row * .27f, .02f));
        }
        return s;
    }

    /// <summary>
    /// Two flying teacups with their saucers, "cup1" and "cup2", and a teapot with portholes and a "beam", all moved by a clip. What flies with them is on "1", "2" and "3". They
    /// are placed by their middle.
    /// </summary>
    static Toy SaucerFleet()
    {
        const string china = "#e9eef8", blue = "#5673b5";
        var toy = new Toy().Part("sky", "", P(0, 0, 0));
        for (int i = 1; i <= 2; i++)
        {
            // The cups face each other: the left one looks to the right and the right one to the
            // left. The handle is on the side away from the face.
            int look = i == 1 ? 1 : -1;
            // The solid begins as the saucer, and the cup is added to it. The dome of tea is cut
            // with Keep while the ball is still centred on its origin; after the move to .58 it
            // would lie wholly above 0 and nothing would be cut off.
            var cup = Lathe(40, .02f, (0, 0), (.3f, 0), (.86f, .1f), (.98f, .18f), (.94f, .2f), (.36f, .09f), (0, .08f)).Gloss(china, .18f)
                .Add(Band(.9f, .985f, .165f, .2f).Gloss(blue, .2f), Lathe(34, .02f, (0, .08f), (.2f, .08f), (.24f, .13f), (.42f, .34f),
                (.48f, .64f), (.44f, .64f), (0, .5f)).Gloss(china, .18f), Band(.45f, .492f, .56f, .62f).Gloss(blue, .2f),
                Tube(.04f, .04f, 10, 1, P(look * -.44f, .52f, 0), P(look * -.66f, .5f, 0), P(look * -.64f, .28f, 0),
                P(look * -.4f, .28f, 0)).Gloss(china, .18f), Face(.28f, look * .6f).Move(0, .44f, .465f),
                // a dome of tea, with a spoon for an antenna
                Ball(.43f, 30).Keep(static p => p.Y > 0).Size(1, .7f, 1).Move(0, .58f, 0).Gloss("#8fb7d8", .08f),
                    Limb(P(.08f, .84f, 0), P(.2f, 1.16f, 0), .018f, .018f, 6).Metal(Tin),
                    Egg(.07f, .1f, .025f, 14).Turn(0, 0, -20).Move(.23f, 1.24f, 0).Metal(Tin));
            for (int k = 0; k < 8; k++) cup.Add(Detail.Far(.4f, static () => Ball(.05f, 10))
                .Move(.62f * Sin(k * PI / 4), .04f, .62f * Cos(k * PI / 4)).Glow(k % 2 == 0 ? "#ffd98a" : "#9fdcc0"));
            // Lamp and mark hang from the cup and not from the sky, so that they fly with it. The
            // cup must therefore be a part before they name it.
            toy.Part($"cup{i}", "sky", P(i == 1 ? -1.2f : 1.2f, 0, 0), cup).Part($"lamp{i}", $"cup{i}", P(0, .02f, 0),
                Lathe(20, .01f, (0, -.14f), (.1f, -.12f), (.2f, 0), (0, 0)).Glow("#ffe6b0")).Part($"{i}", $"cup{i}", P(0, -.4f, .1f));
        }
        var pot = Lathe(44, .03f, (0, -.5f), (.34f, -.5f), (.4f, -.44f), (.78f, -.18f), (.86f, .12f), (.68f, .46f), (.36f, .62f), (0, .62f))
            .Gloss(china, .18f).Add(Band(.72f, .88f, -.06f, .02f).Gloss(blue, .2f),
            Lathe(30, .02f, (0, .6f), (.4f, .6f), (.34f, .72f), (.1f, .8f), (0, .8f)).Gloss(blue, .2f),
            Ball(.1f, 16).Move(0, .86f, 0).Metal(Brass),
            Tube(.19f, .1f, 14, .4f, P(-.7f, -.12f, 0), P(-1.04f, .02f, 0), P(-1.16f, .34f, 0), P(-1.36f, .46f, 0)).Gloss(china, .18f),
            Tube(.07f, .07f, 10, 1, P(.72f, .36f, 0), P(1.16f, .4f, 0), P(1.2f, -.06f, 0), P(.78f, -.18f, 0)).Gloss(blue, .2f),
            Face(.36f, -.4f).Move(0, .34f, .75f));
        // A porthole is first moved out to the belly, then turned about the pot's axis and lowered
        // last. Turned before the first move, all five would end up in the same place. The rims
        // lie .01 further out than the panes.
        for (int k = -2; k <= 2; k++)
            pot.Add(Disc(.09f, .04f, .01f, 20).Move(0, 0, .82f).Turn(k * 24).Move(0, -.17f, 0).Glow(Window),
                Ringlet(.095f, .022f, 22, 6).Move(0, 0, .83f).Turn(k * 24).Move(0, -.17f, 0).Metal(Brass));
        // The beam starts at the end of the spout, near (-1.36, .46), and widens from .12 to 1 on
        // its way down. Its origin is at the narrow end, so it can grow or turn from the spout.
        return toy.Part("teapot", "sky", P(0, .5f, -.2f), pot)
            .Part("beam", "teapot", P(-1.4f, .46f, 0),
            Cut([new(-.06f, .02f), new(.06f, .02f), new(.5f, -2.6f), new(-.5f, -2.6f)], .02f, .004f).Glow("#b9cfe8")).Part("3", "teapot",
            P(0, -.7f, .2f));
    }

    // ---------------------------------------------------------------- 240: blackout

    /// <summary>A nightshirt and a cap for a board: whoever wears them had not expected light.</summary>
    static Toy Nightshirt()
    {
        var shirt = Cut([new(-.31f, .2f), new(.31f, .2f), new(.2f, .98f), new(.08f, 1.03f),
            new(-.08f, 1.03f), new(-.2f, .98f)], .05f, .015f, .04f).Felt("#f4ecda");
        // The stripes stand .115 apart at the hem and .072 at the shoulders, so they close up as
        // the shirt narrows and the outer ones stay on the cloth. At z = .026 they lie just before
        // its front.
        for (int i = -2; i <= 2; i++) shirt.Add(Cut([new(i * .115f - .02f, .21f), new(i * .115f + .02f, .21f),
            new(i * .072f + .014f, .96f), new(i * .072f - .014f, .96f)], .012f, .003f).Move(0, 0, .026f).Felt("#d9503f"));
        return shirt.Add(Box(.14f, .03f, .012f, .004f).Move(0, 1, .03f).Felt("#d9503f"),
            Cut([new(-.33f, 1.2f), new(.33f, 1.2f), new(.3f, 1.36f), new(.16f, 1.52f), new(.36f, 1.44f), new(.42f, 1.5f), new(.2f, 1.66f),
            new(-.1f, 1.58f), new(-.3f, 1.36f)], .06f, .015f, .03f).Felt("#1f8f8c"),
            Box(.7f, .09f, .08f, .03f).Move(0, 1.23f, 0).Felt(Cream), Ball(.07f, 12).Move(.41f, 1.45f, .02f).Felt(Cream));
    }

    /// <summary>
    /// A curtain of darkness below a beam, and three lamps that would like to sleep: a clip wakes one after the other, "light1" to "light3", and lets the "comet" pass, by whose
    /// light it is "day". It is placed by the beam.
    /// </summary>
    static Toy TiredLamps()
    {
        const string dark = "#0d1534";
        // The order in depth decides what covers what: curtain at -.74, its folds up to -.7, "day"
        // at -.6, the cones of light at -.56, the lamps at -.1 and the comet at .3. Whoever moves
        // a layer must keep this order.
        var curtain = Box(6.5f, 4.1f, .04f, .01f).Move(0, -2.1f, -.74f).Glow(dark)
            .Add(Limb(P(-3.3f, 0, -.7f), P(3.3f, 0, -.7f), .07f, .07f, 12).Wood("#5a4a63"),
            Limb(P(3.2f, .2f, -.7f), P(3.2f, -5, -.7f), .09f, .11f, 12).Mirror().Wood("#5a4a63"));
        // Fourteen folds are centred by i - 6.5. Sin(i) shifts their middles by up to .03,
        // unevenly enough that they don't look ruled.
        for (int i = 0; i < 14; i++) curtain.Add(Tube(.05f, .07f, 8, .5f, P((i - 6.5f) * .48f, -.1f, -.72f),
            P((i - 6.5f) * .48f + .03f * Sin(i), -2, -.71f), P((i - 6.5f) * .49f, -4.1f, -.7f)).Glow(i % 2 == 0 ? "#111b40" : "#0f183a"));
        var toy = new Toy().Part("beam", "", P(0, 0, 0), curtain)
            .Part("day", "beam", P(0, -.05f, -.6f), Box(6.4f, 4, .02f, .004f).Move(0, -2, 0).Glow("#7fa3cf"));
        for (int i = 1; i <= 3; i++)
        {
            // The lamps hang at -1.78, 0 and 1.78. The outer cones begin .76 from the middle at
            // the bottom and the middle one reaches .96, so the light leaves no dark gap there.
            float x = (i - 2) * 1.78f, wide = i == 2 ? .96f : 1.02f;
            toy.Part($"light{i}", "beam", P(x, -.7f, -.56f),
                Cut([new(-.2f, 0), new(.2f, 0), new(wide, -3.3f), new(-wide, -3.3f)], .02f, .004f, .06f).Glow("#6b5a45"));
            // The lamp is built downwards from the beam, its origin, so that it swings from its
            // rod. Bulb and lids are parts below it: they swing along and can still be lit or
            // closed one by one.
            var lamp = Limb(P(0, 0, 0), P(0, -.4f, 0), .02f, .02f, 6).Metal(Brass)
                .Add(Lathe(30, .02f, (.36f, -.86f), (.4f, -.84f), (.26f, -.5f), (.1f, -.38f), (0, -.36f)).Gloss("#4f6aa6", .25f),
                Lid(.37f, .03f, 28).Move(0, -.82f, 0).Paint("#e8d6a8"), Eyes(.12f, .08f).Move(0, -.62f, .31f),
                Tube(.014f, .014f, 6, 1, P(-.06f, -.755f, .37f), P(0, -.74f, .375f), P(.06f, -.755f, .37f)).Paint(Ink),
                Limb(P(.06f, -.72f, .345f), P(.18f, -.74f, .325f), .012f, .012f, 6).Mirror().Paint("#3b5086"));
            toy.Part($"lamp{i}", "beam", P(x, 0, -.1f), lamp).Part($"bulb{i}", $"lamp{i}", P(0, -.86f, 0), Ball(.15f, 20).Glow("#ffe2a0"))
                .Part($"lids{i}", $"lamp{i}", P(0, -.515f, .315f),
                Egg(.09f, .112f, .07f, 18).Move(.12f, -.105f, .004f).Mirror().Gloss("#45609a", .25f));
        }
        var comet = Ball(.34f, 28).Glow("#fff3cf").Add(Eyes(.12f, .085f).Move(0, .08f, .3f), Smile(.1f, .07f, .018f).Move(0, -.08f, .325f),
            Egg(.06f, .04f, .02f, 12).Move(.2f, -.06f, .27f).Mirror().Paint("#eea08c"));
        // The tail streams to the right, so the comet flies to the left. Its five strands spread
        // from .11 to .25 apart, and the odd ones are .5 longer.
        for (int i = 0; i < 5; i++) comet.Add(Tube(.13f, .015f, 8, .6f, P(.14f, (i - 2) * .11f, -.04f), P(1, (i - 2) * .17f + .05f, -.05f),
            P(2 + i % 2 * .5f, (i - 2) * .25f + .16f, -.06f)).Glow(i % 2 == 0 ? "#ffe6a3" : "#cfe3fa"));
        // It waits at x = 5.4, outside the curtain, which ends at 3.25.
        return toy.Part("comet", "beam", P(5.4f, -.4f, .3f), comet);
    }

    /// <summary>Three steps, and a lantern for whoever sits on the second. They stand on the ground.</summary>
    static Toy Steps()
    {
        var steps = new Solid();
        // The depths are 1.1, .76 and .42, and each step is set back by .17, half the difference.
        // The backs are therefore flush at z = -.55, while the fronts at .55, .21 and -.13 leave
        // treads .34 deep.
        for (int i = 0; i < 3; i++) steps.Add(Box(1.7f - i * .1f, .3f, .42f + (2 - i) * .34f, .03f).Move(0, .15f + i * .3f, -.17f * i)
            .Paint(i % 2 == 0 ? "#55659a" : "#61719f"));
        // The lantern stands on the second step, whose upper face is at .6, and its pieces are
        // stacked by hand: plate from .61, glass from .65, hood from .85. A change of the steps'
        // height has to be carried over to all four.
        return steps.Add(Box(.2f, .04f, .2f, .01f).Move(.56f, .63f, .06f).Metal(Brass),
            Lathe(14, .01f, (0, 0), (.08f, 0), (.08f, .2f), (0, .2f)).Move(.56f, .65f, .06f).Glow("#ffd78c"),
            Lathe(14, .01f, (0, 0), (.12f, 0), (.03f, .1f), (0, .1f)).Move(.56f, .85f, .06f).Metal(Brass),
            Ringlet(.05f, .01f, 14, 6).Move(.56f, 1, .06f).Metal(Brass));
    }
}

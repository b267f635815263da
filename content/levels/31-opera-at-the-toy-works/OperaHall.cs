/*
 * Builds the six models of this chapter, with one static method for each: three stages, a costume
 * rail and two small things that hang on somebody. A stage gathers its fixed scenery in one solid,
 * makes that the root part of a Toy, and then hangs named parts on it, whose places are measured
 * from their parent. Add changes the solid it is called on, so loops can drop its result; a piece
 * gets its colour before it joins others. Wagon, Piglet, Soldier and Haste make pieces for the
 * stages. x runs to the right, y upwards and z towards the viewer. Many numbered parts are bare
 * points, so their heights must be kept in step with the boards drawn under them.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 304 to 306: the knight rides through painted scenery, finds wigs for his soldiers, and marches off with them.</summary>
public sealed class OperaHall : Chapter
{
    /// <summary>
    /// The methods are handed over uncalled, so reading this list makes new entries but builds no
    /// toy.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("scene-walls", Kind.Thing, Walls) { Finest = .5f, Look = Look.Assembly },
        new("wig-table", Kind.Thing, WigTable) { Finest = .5f, Look = Look.Assembly },
        new("opera-parade", Kind.Thing, Parade) { Finest = .3f, Look = Look.Assembly },
        new("costume-rail", Kind.Thing, Rail) { Finest = .3f, Look = Look.Assembly },
        new("opera-helmet", Kind.Hanging, Helmet) { Finest = .24f },
        new("opera-breath", Kind.Hanging, Breath) { Finest = .2f },
    ];

    // ---------------------------------------------------------------- 304: the scenery changes

    /// <summary>
    /// A tall ladder with "1" to "6" on its sides, from below, "7" to "10" beside it, and "11" and "12" at the edges. "waves", "forest" and "clouds" hide a third of it each, and come from a
    /// side; whoever stands on "stowaway" comes with the waves. In front, the "rider" crosses the stage. It stands on the ground, 25 wide and 24 high.
    /// </summary>
    static Toy Walls()
    {
        // One side leans inwards, from .34 at the ground to .22 at a height of 4.8, and Mirror
        // adds its twin across x = 0.
        var s = Limb(P(-.34f, 0, 0), P(-.22f, 4.8f, -.1f), .06f, .05f, 10).Mirror().Wood(Oak);
        for (int i = 0; i < 13; i++) s.Add(Limb(P(-.34f, .3f + i * .35f, 0), P(.34f, .3f + i * .35f, 0), .035f, .035f, 8).Wood(Plank));
        // The steps change sides as they climb: even i is left, odd i is right. y is the surface
        // to stand on, so the board, .06 thick and centred on its own place, is moved to y - .03.
        // For i = 2 that is the left side and 1.08 + 2 * .64 = 2.36.
        for (int i = 0; i < 6; i++)
        {
            float x = i % 2 == 0 ? -1 : 1, y = 1.08f + i * .64f;
            s.Add(Box(.5f, .06f, .4f, .02f).Move(x * .58f, y - .03f, .06f).Wood(Plank),
                Limb(P(x * .28f, y - .3f, 0), P(x * .7f, y - .04f, .04f), .03f, .03f, 8).Wood(Oak));
        }
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.6f, .07f, .5f, .02f).Move(x * 2.3f, 2.36f, 0).Wood(Plank),
            Limb(P(x * 2.36f, 2.34f, -.1f), P(x * 2.36f, -.1f, -.1f), .07f, .09f, 10).Wood(Oak));
        var toy = new Toy().Part("ladder", "", P(0, 0, 0), s);
        // Side and height repeat the sums of the loop that makes the boards. Change both together,
        // or whoever stands here floats above the wood or sinks into it.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "ladder", P(i % 2 == 0 ? -.6f : .6f, 1.08f + i * .64f, .06f));
        (float X, float Y)[] air = [(1.4f, 1.66f), (-1.42f, 2.86f), (1.42f, 2.92f), (-1.4f, 4.2f)];
        // These four have no board below them, so their places come from the list and not from a
        // sum.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "ladder", P(air[i].X, air[i].Y, .05f));
        toy.Part("11", "ladder", P(-2.3f, 2.4f, 0)).Part("12", "ladder", P(2.3f, 2.4f, 0));

        // Half the width of the three walls. They end at 1.96, short of "11" and "12" at 2.3,
        // which therefore stay in sight while the walls are in the middle.
        const float half = 1.96f;
        // the sea: three rows of crests, and a surprised one in the middle
        var sea = Cut([new(-half, -.62f), new(half, -.62f),
            .. Enumerable.Range(0, 41).Select(k =>
            new Vector2(half - k * half / 20, .6f + .07f * Sin(k * .94f)))], .07f, .015f).Paint("#5b93bb");
        // Two lower rows before the first, each .05 nearer than the last. The outline runs along
        // the bottom to the right and then back over the crests from right to left, so that it
        // closes without crossing itself. The added row * 2 shifts the sine, or the crests of both
        // rows would lie in line.
        for (int row = 0; row < 2; row++)
            sea.Add(Cut([new(-half, -.62f), new(half, -.62f), .. Enumerable.Range(0, 41).Select(k => new Vector2(half - k * half / 20,
                .14f - row * .4f + .08f * Sin(k * .94f + row
                * 2)))], .05f, .012f).Move(0, 0, .06f + .05f * row).Paint(row == 0 ? "#76aacd" : "#97c2dc"));
        sea.Add(Face(.5f).Move(-.3f, .3f, .1f), Piglet().Move(-1.4f, .34f, .1f));
        // The height 1.5 is given twice, to the part and to Wagon, which takes it off again so
        // that the wheels reach the ground. Both must change together. "stowaway" hangs on
        // "waves", so its -.3 means 1.2 above the ground.
        toy.Part("waves", "ladder", P(0, 1.5f, .92f), sea.Add(Wagon(1.5f, half, -1))).Part("stowaway", "waves", P(1.2f, -.3f, .36f),
            Box(.6f, .05f, .4f, .015f).Move(0, -.025f, 0).Wood(Plank));
        // the forest, painted on canvas
        var wood = Box(half * 2, 1.28f, .05f, .015f).Paint("#d3e0c8")
            .Add(Box(half * 2, .3f, .03f, .01f).Move(0, -.48f, .03f).Paint("#8fae7c"));
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * .53f, tall = .1f * (i % 2);
            wood.Add(Box(.09f, .24f, .02f, .005f).Move(x, -.4f, .05f).Paint("#8a6248"));
            // A tree is three triangles, narrower towards the top. Each is .36 high but starts .2
            // above the last, so they overlap, and the .012 in depth keeps the upper one in front.
            for (int k = 0; k < 3; k++) wood.Add(Cut([new(-.27f + k * .05f, 0), new(.27f - k * .05f, 0), new(0, .36f)], .02f, .005f)
                .Move(x, -.3f + k * .2f + tall, .05f + .012f * k).Paint((i + k) % 2 == 0 ? "#4f8259" : "#659a69"));
        }
        // x is just a sign here and serves both directions: -1 gives the lower and the left board
        // of the frame, 1 the upper and the right one.
        foreach (int x in new[] { -1, 1 }) wood.Add(Box(half * 2 + .06f, .07f, .06f, .012f).Move(0, x * .63f, .05f).Wood(Plank),
            Box(.07f, 1.3f, .06f, .012f).Move(x * half, 0, .05f).Wood(Plank));
        toy.Part("forest", "ladder", P(0, 2.84f, .92f), wood.Add(Piglet().Move(1.62f, -.4f, .1f), Wagon(2.84f, half, 1)));
        // the sky, on two ropes
        var sky = Box(half * 2, .9f, .06f, .015f).Move(0, -.06f, 0).Paint("#c3d3e6");
        // i % 3 / 2f is worked out from the left, so the heights go .3, .35, .4 and start again.
        // With a whole 2 the division would drop the half.
        for (int i = 0; i < 9; i++) sky.Add(Egg(.36f, .3f + .1f * (i % 3 / 2f), .08f, 24)
            .Move((i - 4) * .42f, i % 2 == 0 ? .18f : -.24f, .05f + .02f * (i % 2)).Felt(i % 2 == 0 ? "#f0eff3" : "#dfe3ee", .5f));
        foreach (int x in new[] { -1, 1 }) sky.Add(Limb(P(x * 1.6f, .3f, -.02f), P(x * 1.6f, 6, -.02f), .025f, .025f, 6).Felt("#b59a78"));
        sky.Add(Face(.46f).Move(.2f, .12f, .16f), Piglet().Move(-1.3f, .1f, .15f));
        toy.Part("clouds", "ladder", P(0, 4.16f, .92f), sky);

        // A broom has become a horse.
        var ride = OperaCast.Knight().Add(Limb(P(-.1f, .34f, -.5f), P(-.3f, .62f, .78f), .04f, .04f, 8).Wood(Oak),
            Egg(.15f, .26f, .2f, 20).Turn(0, 24).Move(-.31f, .86f, .8f).Felt("#b98a63", .6f),
            Egg(.12f, .12f, .22f, 18).Move(-.32f, .78f, 1).Felt("#d9b895", .6f), Eyes(.09f, .06f).Move(-.31f, .96f, .96f));
        for (int i = 0; i < 5; i++) ride.Add(Ball(.07f, 12).Move(-.3f, 1.14f - i * .1f, .68f - i * .05f).Felt(Walnut, .7f));
        // The horse has been added before the turn and the scaling, so it stays in his hands. At z
        // 1.9 he passes in front of the walls, which are at .92.
        return toy.Part("rider", "ladder", P(0, 0, 1.9f), ride.Turn(34).Size(.56f));
    }

    /// <summary>What painted walls stand on, "up" above the ground: two posts, a plank on wheels, and a mole who pushes them off to one side.</summary>
    static Solid Wagon(float up, float half, int side)
    {
        // Everything here is built as if the ground were at y = 0, and the last line lowers it by
        // "up". The caller can then add it to a wall whose origin is at the wall's own height.
        var s = Box(half * 2 + .3f, .1f, .4f, .02f).Move(0, .26f, 0).Wood(Oak);
        foreach (int x in new[] { -1, 1 })
        {
            // A post runs from .2 to up - .6, slightly past the lower edge of the wall. With up =
            // 1.5 it ends at .9, and the sea begins at 1.5 - .62 = .88. "up" must be more than .8,
            // or no post is left.
            s.Add(Box(.09f, up - .8f, .07f, .015f).Move(x * half, (up - .4f) / 2, -.05f).Wood(Plank),
                Limb(P(x * half, .74f, 0), P(x * (half - .36f), .3f, 0), .035f, .035f, 8).Wood(Plank));
            foreach (float at in new[] { .7f, 1.7f }) s.Add(Disc(.17f, .07f, .02f, 22).Move(x * at, .17f, .22f).Paint("#b5503f"),
                Disc(.06f, .1f, .01f, 12).Move(x * at, .17f, .22f).Metal(Brass));
        }
        var mole = Egg(.2f, .3f, .19f, 22).Turn(0, 0, -24).Move(0, .4f, 0).Felt("#4d78a8", .5f)
            .Add(Ball(.18f, 22).Move(.18f, .76f, 0).Felt("#77666a", .6f),
            Egg(.12f, .07f, .08f, 14).Move(.34f, .72f, .02f).Felt("#77666a", .6f), Ball(.045f, 12).Move(.46f, .73f, .02f).Paint("#e29a9a"),
            Ball(.03f, 10).Move(.28f, .82f, .14f).Paint(Ink),
            Lathe(18, .02f, (0, .04f), (.18f, .04f), (.15f, .13f), (0, .16f)).Move(.16f, .82f, 0).Felt("#d98f3c", .5f),
            Limb(P(.1f, .54f, .12f), P(.46f, .58f, .08f), .055f, .045f, 8).Felt("#77666a", .6f),
            Limb(P(-.1f, .2f, .06f), P(-.3f, .03f, .08f), .07f, .06f, 8).Felt("#4d78a8", .5f),
            Limb(P(.02f, .18f, -.06f), P(.1f, .03f, -.06f), .07f, .06f, 8).Felt("#4d78a8", .5f));
        // The mole is made facing right. For side = -1, Size flips him first and Move then takes
        // him to x = -1.46; in the other order the flip would carry him back to the right.
        return s.Add(mole.Size(side, 1, 1).Move(side * (half - .5f), 0, .3f)).Move(0, -up, 0);
    }

    /// <summary>A pig that somebody has painted, and not somebody who can.</summary>
    static Solid Piglet() => Egg(.17f, .13f, .015f, 20).Paint("#e6a0aa")
        .Add(Disc(.05f, .015f, .004f, 14).Move(.06f, .01f, .015f).Paint("#d4838f"), Ball(.015f, 8).Move(0, .05f, .015f).Paint(Ink),
        Ball(.015f, 8).Move(.11f, .05f, .015f).Paint(Ink), Box(.03f, .08f, .01f, .003f).Move(.07f, -.14f, 0).Mirror().Paint("#d4838f"));

    // ---------------------------------------------------------------- 305: above the bald one

    /// <summary>
    /// Six wooden heads before a mirror, "head1" to "head6", below dryers, "hood1" to "hood6". "1" to "6" are hidden in those, and bring wigs. "7" to "10" stand on a shelf below, "11" and
    /// "12" at its ends. It stands on the ground, 26 wide and 22 high.
    /// </summary>
    static Toy WigTable()
    {
        var s = Box(5.2f, .1f, 1, .03f).Move(0, 1.7f, 0).Wood(Plank).Add(Box(4.9f, .08f, .5f, .02f).Move(0, .92f, .7f).Wood(Plank),
            Box(5.2f, .2f, .05f, .015f).Move(0, 1.58f, .5f).Paint("#e9d8b4"),
            Box(4.5f, .66f, .04f, .01f).Move(0, 1.26f, .4f).Felt("#6f8796", .5f));
        foreach (float x in new[] { -2.2f, -.8f, .8f, 2.2f }) s.Add(Limb(P(x, 1.7f, -.1f), P(x, -.1f, -.1f), .09f, .07f, 10).Wood(Walnut),
            Limb(P(x, .9f, .66f), P(x, -.1f, .66f), .05f, .05f, 8).Wood(Walnut));
        // The outline goes along the bottom to the right, then over half an ellipse from angle 0
        // to PI. It rises from (2.5, 1.7) to (0, 2.8) and comes down at (-2.5, 1.7), where the
        // left side closes it.
        Vector2[] mirror = [new(-2.5f, 0), new(2.5f, 0),
            .. Enumerable.Range(0, 21).Select(i => new Vector2(2.5f * Cos(i * PI / 20), 1.7f + 1.1f * Sin(i * PI / 20)))];
        // The glass is the same outline at .95 of its size, lifted by .05 and set .06 further
        // forward. That leaves a brass rim of .05 below, .125 at the lower sides and .09 at the
        // top.
        s.Add(Cut(mirror, .08f, .02f).Move(0, 1.76f, -.82f).Metal(Brass),
            Cut([.. mirror.Select(p => p * .95f + new Vector2(0, .05f))], .03f, .005f).Move(0, 1.76f, -.76f).Gloss("#aebfca", .12f));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        string[] skins = ["#f0cfb4", "#e8bf9f", "#f5dcc6", "#dcae8c", "#f5dcc6", "#e3b795"];
        for (int i = 0; i < 6; i++)
        {
            // Six places .84 apart, evenly about the middle, from -2.1 to 2.1. The list of skins
            // needs an entry for each of them.
            float x = (i - 2.5f) * .84f;
            var head = Egg(.27f, .34f, .26f, 28).Move(0, .44f, 0).Add(Egg(.18f, .15f, .18f, 20).Move(0, .2f, .05f),
                Limb(P(0, -.02f, 0), P(0, .18f, 0), .12f, .11f, 14), Egg(.055f, .1f, .05f, 14).Move(.28f, .38f, 0).Mirror(),
                Egg(.05f, .07f, .07f, 14).Move(0, .34f, .27f)).Gloss(skins[i], .35f)
                .Add(Eyes(.11f, .06f).Move(0, .45f, .225f), Egg(.055f, .04f, .025f, 12).Move(.16f, .29f, .2f).Mirror().Paint("#e79c8e"),
                Smile(.08f, .04f, .015f).Move(0, .2f, .235f), Egg(.08f, .035f, .02f, 12).Turn(0, 0, 24).Move(-.11f, .67f, .185f).Paint(Snow));
            // Odd i means "head2", "head4" and "head6": these get a moustache.
            if (i % 2 == 1) head.Add(Egg(.1f, .035f, .035f, 12).Turn(0, 0, -18).Move(.08f, .25f, .25f).Mirror().Felt(Walnut));
            // a collar with brass buttons: they are to be soldiers
            toy.On("table", Lathe(22, .02f, (0, 0), (.3f, 0), (.33f, .05f), (.14f, .14f), (0, .14f)).Move(x, 1.74f, 0).Felt(OperaCast.Cape, .5f),
                Egg(.1f, .045f, .11f, 12).Move(x + .28f, 1.84f, 0).Metal(Brass), Egg(.1f, .045f, .11f, 12).Move(x - .28f, 1.84f, 0).Metal(Brass));
            // The number and its hood share one place, so whoever is there sits inside the hood.
            // Its rim is at 3.02 - .3 = 2.72, and the bald head ends at 1.8 + .78 = 2.58, which
            // leaves .14 between them.
            toy.Part($"head{i + 1}", "table", P(x, 1.8f, .02f), head).Part($"{i + 1}", "table", P(x, 3.02f, .1f))
                .Part($"hood{i + 1}", "table", P(x, 3.02f, .1f), Lathe(28, .02f, (0, -.3f), (.36f, -.3f), (.36f, -.04f), (.27f, .18f), (0, .27f))
                .Size(1, 1, 1.25f).Gloss(i % 2 == 0 ? "#9ccfc6" : "#b9b0dc", .3f).Add(Limb(P(0, .2f, -.1f), P(0, 3, -.1f), .03f, .03f, 8).Metal(Steel)));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "table", P(-1.2f + i * .8f, .96f, .72f));
        return toy.Part("11", "table", P(-2, .96f, .72f)).Part("12", "table", P(2, .96f, .72f));
    }

    // ---------------------------------------------------------------- 306: an army of three

    /// <summary>
    /// A castle wall, and three soldiers, "who1" to "who3", who march past it and run back behind it, with "haste" then. "1" to "3" are on their heads. The wall is 16 wide, and stands on the
    /// ground.
    /// </summary>
    static Toy Parade()
    {
        var s = Box(3.2f, .8f, .1f, .02f).Move(0, .4f, 0).Felt("#d9cfc0", .4f);
        for (int i = 0; i < 6; i++) s.Add(Box(.34f, .26f, .1f, .02f).Move((i - 2.5f) * .57f, .9f, 0).Felt("#d9cfc0", .4f));
        // The middle row is shifted by .14, so that its joints do not lie over those below. Adding
        // the row to i moves the darker stones along as well, and they run aslant over the wall.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6; i++) s.Add(Box(.42f, .17f, .03f, .012f).Move(-1.28f + i * .5f + row % 2 * .14f, .16f + row * .25f, .05f)
                .Felt((i + row) % 3 == 0 ? "#c3b7a6" : "#cec3b2", .4f));
        // the way that they go
        s.Add(Ringlet(1, .07f, 60, 4).Turn(0, 90).Size(2.4f, .2f, 1.3f).Move(0, .02f, -.4f).Paint("#4f9c97"));
        // The arrows are drawn upright and laid flat by the turn of 90, still pointing right. The
        // term with x * x draws the outer two back to .75, along the bend of the painted ring.
        foreach (float x in new[] { -.9f, 0, .9f }) s.Add(Cut([new(-.2f, -.3f), new(.3f, 0), new(-.2f, .3f)], .03f, .008f).Turn(0, 90)
            .Move(x, .03f, .85f - .12f * x * x).Paint("#4f9c97"));
        var toy = new Toy().Part("wall", "", P(0, 0, 0), s);
        // "who" has no shape of its own and carries the other three, so moving it takes body,
        // haste and passenger along. The lid at 1.86 lies just above the hat, which ends at 1.84.
        for (int i = 1; i <= 3; i++) toy.Part($"who{i}", "wall", P((i - 2) * 1.2f, 0, .6f)).Part($"body{i}", $"who{i}", P(0, 0, 0), Soldier())
            .Part($"haste{i}", $"who{i}", P(0, 0, 0), Haste())
            .Part($"{i}", $"who{i}", P(0, 1.86f, 0), Lid(.46f, .05f, 26).Size(1, 1, .7f).Wood(Plank));
        return toy;
    }

    /// <summary>One of them, 1.8 high.</summary>
    static Solid Soldier()
    {
        const string fur = "#b98f6b", coat = "#4f77b3";
        // The profile begins and ends at radius 0, which closes the coat below and above. Limbs,
        // boots and buttons are made once and mirrored; the two straps cross the middle, so they
        // are placed singly, at 34 and -34.
        var s = Lathe(26, .03f, (0, .34f), (.36f, .34f), (.3f, .7f), (.2f, 1.04f), (0, 1.08f)).Felt(coat, .5f)
            .Add(Limb(P(.13f, .4f, 0), P(.13f, .12f, 0), .1f, .09f, 8).Mirror().Paint(Snow), Egg(.13f, .1f, .2f, 10).Move(.13f, .09f, .06f).Mirror().Paint(Ink),
            Box(.07f, .72f, .04f, .01f).Turn(0, 8, 34).Move(0, .72f, .27f).Paint(Snow), Box(.07f, .72f, .04f, .01f).Turn(0, 8, -34).Move(0, .72f, .27f).Paint(Snow),
            Egg(.1f, .04f, .1f, 8).Move(.24f, 1, 0).Mirror().Metal(Brass),
            Tube(.09f, .08f, 8, 1, P(.24f, .94f, 0), P(.42f, .72f, .1f), P(.34f, .62f, .34f)).Mirror().Felt(coat, .5f),
            Ball(.1f, 8).Move(.34f, .62f, .38f).Mirror().Paint(Snow), Ball(.29f, 20).Move(0, 1.32f, 0).Felt(fur, .6f),
            Egg(.15f, .12f, .14f, 10).Move(0, 1.22f, .26f).Felt("#e6cba6", .5f), Egg(.07f, .05f, .05f, 8).Move(0, 1.29f, .39f).Paint(Ink), Eyes(.12f, .065f).Move(0, 1.4f, .24f),
            Disc(.09f, .05f, 0, 10).Move(.26f, 1.52f, 0).Mirror().Felt(fur, .6f));
        return s.Add(Lathe(28, .02f, (0, 1.48f), (.3f, 1.48f), (.28f, 1.62f), (.26f, 1.84f), (0, 1.84f)).Metal(Tin), Band(.28f, .33f, 1.47f, 1.54f).Metal(Brass));
    }

    /// <summary>Drops of sweat and streaks behind somebody who runs to the left.</summary>
    static Solid Haste()
    {
        var s = new Solid();
        foreach (var (x, y, tilt) in new[] { (.4f, 1.72f, -40), (.58f, 1.5f, -64), (-.42f, 1.74f, 40) })
            s.Add(Lathe(5, 0, (0, -.07f), (.07f, -.02f), (0, .17f)).Turn(0, 0, tilt).Move(x, y, .1f).Paint("#58b7ee"));
        // The streaks lie to his right, since he runs to the left, and thin out as they go. Odd
        // ones start later and end sooner, so the lengths are .73 and .55 in turn.
        for (int i = 0; i < 4; i++) s.Add(Limb(P(.52f + .06f * (i % 2), 1.02f + i * .13f, .1f), P(1.25f - .12f * (i % 2), 1.02f + i * .13f, .1f), .028f, .008f, 6).Paint(Snow));
        return s;
    }

    /// <summary>A rail with costumes on wheels, 9 wide and 11 high, and a free place with ticket 471 for one more.</summary>
    static Toy Rail()
    {
        var s = Limb(P(-.9f, 2.2f, 0), P(.9f, 2.2f, 0), .035f, .035f, 10).Metal(Brass)
            .Add(Limb(P(.9f, 2.2f, 0), P(.9f, .1f, 0), .035f, .035f, 10).Mirror().Metal(Brass),
            Limb(P(.9f, .12f, -.3f), P(.9f, .12f, .3f), .03f, .03f, 8).Mirror().Metal(Brass),
            Ball(.06f, 10).Move(.9f, .06f, .3f).Mirror().Paint(Dark), Ball(.06f, 10).Move(.9f, .06f, -.3f).Mirror().Paint(Dark));
        string[] cloth = [OperaCast.Gown, "#8fa8a0", "#c9b07c"];
        // The costumes hang at -.7, -.42 and -.14, which keeps the right half of the bar free for
        // the ticket at .46. The rings just reach the bar at 2.2.
        for (int i = 0; i < 3; i++) s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(.2f, -.3f), new(.26f, -1.3f),
            new(-.26f, -1.3f), new(-.2f, -.3f)], .16f, .03f, .05f).Turn(28).Move(-.7f + i * .28f, 2.06f, 0).Felt(cloth[i], .5f), Ringlet(.05f, .014f, 12, 5).Move(-.7f + i * .28f, 2.14f, 0).Metal(Steel));
        // 4, 7 and 1, of strips of paper
        s.Add(Box(.62f, .36f, .025f, .01f).Move(.46f, 1.62f, .36f).Paint("#f7e9c4"),
            Ringlet(.04f, .012f, 12, 5).Move(.46f, 1.83f, .36f).Metal(Brass),
            Limb(P(.46f, 1.86f, .36f), P(.48f, 2.18f, .1f), .008f, .008f, 5).Felt(Walnut));
        (float X, float Y, float Wide, float Tall)[] strokes = [(-.25f, .06f, .03f, .13f), (-.18f, 0, .16f, .03f), (-.12f, 0, .03f, .25f),
            (0, .11f, .15f, .03f), (.06f, 0, .03f, .25f), (.2f, 0, .035f, .25f)];
        // Places are measured from the middle of the ticket: three strips make the 4, two the 7
        // and one the 1. The ticket's front is at .3725, so strips centred on .378 stand out from
        // it.
        foreach (var (x, y, wide, tall) in strokes) s.Add(Box(wide, tall, .012f, .003f).Move(.46f + x, 1.62f + y, .378f).Paint(Ink));
        return s;
    }

    /// <summary>A tongue and drops of sweat, for whoever has run too far.</summary>
    static Toy Breath()
    {
        var s = Egg(.07f, .13f, .03f, 6).Move(0, -.2f, .3f).Paint("#e8748a");
        // A drop is made with its tip upwards. A tilt of 70 turns it by 110, so the tip points
        // inwards and a little down, and the round end flies outwards. Mirror makes four drops of
        // two.
        foreach (var (x, y, tilt) in new[] { (.66f, .1f, 70), (.54f, .46f, 30) })
            s.Add(Lathe(5, 0, (0, -.07f), (.065f, -.02f), (0, .15f)).Turn(0, 0, 180 - tilt).Move(x, y, .05f).Mirror().Paint("#58b7ee"));
        return s;
    }

    /// <summary>A golden helmet for whoever already wears a wig.</summary>
    static Toy Helmet()
    {
        var s = Lathe(14, 0, (0, 0), (.34f, 0), (.32f, .14f), (.2f, .28f), (0, .32f)).Metal("#f0b93a", .22f)
            .Add(Band(.32f, .37f, 0, .05f).Metal("#f7d372", .22f));
        // Three feathers from front to back, tilted by 40, 0 and -40. The sine lifts them to about
        // .40, .43 and .41, so the middle one stands highest.
        for (int i = 0; i < 3; i++) s.Add(Egg(.045f, .13f, .1f, 6).Turn(0, 40 - i * 40).Move(0, .38f + .05f * Sin(.5f + i), .12f - i * .11f)
            .Felt("#c9584f", .6f));
        return s;
    }
}

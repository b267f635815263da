/*
 * Builds the shapes of a summer parade: a board sign, the parade with its parts, and three
 * standing line-ups of wagons. Each entry of Models pairs a name with a function, and the geometry
 * is made when that function runs. Parade samples one curve and takes from it the floor, the
 * posts, the bunting and the places of wagons and players, so a change to the road moves them all.
 * Cart serves both Parade and Site, while Load, Pirate and Player are for the parade alone. No
 * state is kept between calls: the points of the road are only read.
 */
namespace Models;

/// <summary>Level 200: seven wagons of the summer on a road that winds down from the sun, and how they line up far back before that.</summary>
public sealed class MidsummerParade : Chapter
{
    /// <summary>
    /// The three sites ask for 1, 3 and 7 wagons, the counts that the rows in Site are worked out
    /// for.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bow-sign", Kind.Thing, () => Placards.Held(.95f, (Bows(0).Put(Placards.Cross(), .36f, -.26f, .65f), 1.2f),
            (Bows(-24).Put(Placards.Tick(), .38f, -.26f, .65f), 1.2f))) { Finest = .56f },
        new("midsummer-parade", Kind.Hanging, Parade),
        new("parade-site-1", Kind.Hanging, () => Detail.Far(.45f, () => Site(1))),
        new("parade-site-3", Kind.Hanging, () => Detail.Far(.45f, () => Site(3))),
        new("parade-site-7", Kind.Hanging, () => Detail.Far(.45f, () => Site(7))) { Look = Look.Garage },
    ];

    const string Floor = "#d8cfb6", Copper = "#c48a66", Fur = "#b08a68";

    /// <summary>On a board: a wagon that bows so far, with two things on it.</summary>
    static Solid Bows(float far) => Box(.72f, .16f, .07f, .01f).Move(0, -.12f, 0).Paint("#c4503c")
        .Add(Placards.Plate().Size(.36f, .36f, 1).Move(.2f, .1f, 0).Mirror()).Turn(0, 0, far)
        .Add(Disc(.11f, .09f, .01f, 20).Move(.24f, -.3f, 0).Mirror().Paint(Ink));

    /// <summary>Where the road is, from the gate below the sun to where it leaves the view. The clip of the parade goes the same way.</summary>
    static readonly Vector3[] road =
    [
        P(-2.6f, 2.6f, -8.9f), P(-1.6f, 2.57f, -8.9f), P(0, 2.5f, -8.8f), P(1.7f, 2.4f, -8.4f), P(3.1f, 2.24f, -7.4f), P(3.65f, 2, -5.9f),
        P(3.2f, 1.75f, -4.2f), P(2.1f, 1.5f, -3), P(.9f, 1.32f, -2.4f), P(-.4f, 1.18f, -2.15f),
        P(-1.5f, 1.02f, -2.1f), P(-2.3f, .82f, -1.9f), P(-2.68f, .6f, -1.35f), P(-2.45f, .4f, -.7f), P(-1.8f, .22f, -.25f),
        P(-.9f, .08f, -.05f), P(.2f, 0, 0), P(1.6f, 0, 0), P(3, 0, 0), P(4.6f, 0, 0),
    ];

    /// <summary>
    /// "1" to "7" are wagons, each placed by its floor; the last one is wider and carries a "gift". Three play between them. The whole is
    /// placed by the road in front.
    /// </summary>
    static Toy Parade()
    {
        // Curve turns the 20 points of the road into a denser row of samples. Posts, wagons and
        // players pick their samples by index, so another step than 6, or another number of
        // points, shifts them all along the road.
        var way = Growth.Curve(6, road);
        Ring At(Vector3 at, Vector3 to, float wide, float high, float drop)
        {
            // A quarter turn of the flat step between the two samples: a step along +x gives (0,
            // 0, -1). Height is left out, which keeps the floor level from side to side on a
            // slope. The samples must differ in x or z, or Normalize would divide by zero and give
            // NaN.
            var aside = Vector3.Normalize(new Vector3(to.Z - at.Z, 0, at.X - to.X));
            return new(at - P(0, drop, 0), aside, Vector3.UnitY, wide, high, .35f);
        }
        // A ring needs the sample after it to know its direction, so the last sample gets none and
        // the ribbon ends one sample early.
        Solid Ribbon(float wide, float high, float drop) =>
            Skin([.. way.SkipLast(1).Select((p, i) => At(p, way[i + 1], wide, high, drop))], 8, .1f);
        // The felt is dropped by .004 against .05 for the floor, which keeps it on top of the
        // wood, and its .3 against .5 leaves a bare border at both sides.
        var s = Ribbon(.5f, .05f, .05f).Wood(Floor).Add(Ribbon(.3f, .012f, .004f).Felt("#c7a3a0", .6f));
        // Post adds to s itself, so what it returns is not needed here. All turns of the loop
        // share one i, and the lambda reads it when it runs: Far has to call it before the next
        // turn.
        for (int i = 3; i < way.Length - 2; i += 5) Detail.Far(.5f, () => Post(i));
        Solid Post(int i)
        {
            // .44 is just inside the .5 of the floor, so the posts stand below its edges instead
            // of beside them.
            var aside = At(way[i], way[i + 1], 1, 1, 0).X * .44f;
            foreach (int side in new[] { -1, 1 })
                s.Add(Limb(way[i] + aside * side - P(0, .08f, 0), way[i] + aside * side - P(0, 4, 0), .035f, .045f, 6).Wood(Oak));
            // The last post has no follower to hang bunting to. The same test keeps way[i + 6]
            // below inside the samples.
            if (i + 5 >= way.Length - 2) return s;
            // Bunting along the nearer edge.
            var next = At(way[i + 5], way[i + 6], 1, 1, 0).X * .5f;
            // Stretches the offset from the posts' .44 to the floor's edge at .5, to match the one
            // for the next post.
            aside *= .5f / .44f;
            // The sideways vector swings round with the road, so both ends are turned to +z, the
            // player's side. Without this the bunting could cross the road. On the last straight
            // (0, 0, -.5) becomes (0, 0, .5).
            if (aside.Z < 0) aside = -aside;
            if (next.Z < 0) next = -next;
            // The half step puts the four flags at .125, .375, .625 and .875 of the way, so none
            // hangs right at a post.
            for (int k = 0; k < 4; k++)
            {
                var at = Vector3.Lerp(way[i] + aside, way[i + 5] + next, (k + .5f) / 4) - P(0, .07f, -.02f);
                s.Add(Cut([new(-.08f, 0), new(.08f, 0), new(0, -.17f)], .014f, .003f).Move(at).Felt(k % 2 == 0 ? Shade : Cream));
            }
            return s;
        }
        // The gate below the sun, whose curtain lets them out.
        for (int i = 0; i < 8; i++) s.Add(Lathe(12, .01f, (0, 0), (.1f, 0), (.09f, .95f), (0, .95f)).Move(-3.12f + i * .175f, 2.6f, -8.26f)
            .Felt(i % 2 == 0 ? Pale : Cream, .6f));
        // The beam reaches from -3.35 to -1.65 and so covers both gate posts, at -3.3 and -1.7,
        // with the curtain strips between them.
        s.Add(Box(1.7f, .16f, .5f, .04f).Move(-2.5f, 3.6f, -8.4f).Wood(Plank),
            Limb(P(-1.7f, 2.4f, -8.3f), P(-1.7f, 3.7f, -8.3f), .07f, .06f, 10).Wood(Oak),
            Limb(P(-3.3f, 2.4f, -8.3f), P(-3.3f, 3.7f, -8.3f), .07f, .06f, 10).Wood(Oak));
        var toy = new Toy().Part("road", "", P(0, 0, 0), s);
        var rays = new Solid();
        // Long and short rays take turns, which needs an even number: with 15, two long ones would
        // meet where the circle closes. They begin at 1.02, just outside the sun's radius of 1.
        for (int i = 0; i < 14; i++) rays.Add(Cut([new(-.17f, 1.02f), new(.17f, 1.02f),
            new(0, i % 2 == 0 ? 1.5f : 1.34f)], .08f, .02f, .03f).Turn(0, 0, i * 360f / 14).Felt(i % 2 == 0 ? "#edc56c" : "#e9b08a", .3f));
        // A part of its own, .1 behind the sun and on the same centre, so the rays can turn while
        // the face stays upright.
        toy.Part("rays", "road", P(-2.3f, 4.55f, -8.9f), rays);
        // The mouth is an egg with its upper part cut away. Keep comes before Move, so its .02 is
        // measured from the middle of the egg and not of the sun.
        var sun = Egg(1, 1, .3f, 44).Felt("#f0c868", .3f)
            .Add(Eyes(.33f, .17f).Move(0, .2f, .27f), Egg(.17f, .11f, .05f, 16).Move(.62f, -.14f, .22f).Mirror().Paint("#e79b80"),
            Egg(.12f, .1f, .09f, 16).Move(0, 0, .3f).Felt("#e9b08a", .3f),
            Egg(.3f, .2f, .05f, 24).Keep(static p => p.Y < .02f).Move(0, -.26f, .28f).Paint("#8a4a3f"),
            Tube(.03f, .03f, 8, 1, P(-.4f, -.18f, .26f), P(-.3f, -.25f, .29f), P(0, -.27f, .32f), P(.3f, -.25f, .29f), P(.4f, -.18f, .26f))
            .Paint(Ink));
        toy.Part("sun", "road", P(-2.3f, 4.55f, -8.8f), sun);

        // Wagons stand 14 samples apart, "1" at sample 18 and "7" at 102, so "7" is the foremost.
        // Min holds a wagon at the end of the road if the curve gets shorter.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "road", way[Math.Min(way.Length - 1, 4 + i * 14)],
            Detail.Far(.5f, () => Cart(i == 7 ? 1.95f : 1.36f, i)), Detail.Far(.54f, () => Load(i)));
        // This part gets no solid, only a place on the widest wagon, a little in front of its
        // edge.
        toy.Part("gift", "7", P(0, .45f, .44f));
        // Samples 40, 68 and 96 lie between wagons 2 and 3, 4 and 5, and 6 and 7. There is no Min
        // here, so the curve must keep at least 97 samples.
        for (int i = 1; i <= 3; i++) toy.Part($"player{i}", "road", way[12 + i * 28], Detail.Far(.55f, () => Player(i)));
        return toy;
    }

    /// <summary>A wagon without a load, .36 high: its floor is where it is placed, and two wheels look at the player.</summary>
    static Solid Cart(float wide, int number)
    {
        // Wagon 7 wraps round to the first cloth. Site hands over the same numbers, so a wagon has
        // the same colour there as in the parade.
        string[] cloths = [Pale, "#c9b6c4", "#bfcba6", "#d9b9a0", "#b6c3d6", "#cbbfa0", "#a9c4bd"];
        // The plank is .08 high around .32, so its upper side is at .36. Load and the sheets in
        // Site repeat that number and must follow if it changes.
        var s = Box(wide, .08f, .62f, .02f).Move(0, .32f, 0).Wood(Plank)
            .Add(Box(wide - .06f, .2f, .5f, .03f).Move(0, .2f, 0).Paint(cloths[number % 7]));
        // Rounded down so that the row stays within the plank: 1.36 gives 8 flags, which take 7 *
        // .158 + .15 = 1.256, and 1.95 gives 12, which take 1.888.
        int flags = (int)(wide / .16f);
        for (int i = 0; i < flags; i++) s.Add(Cut([new(-.075f, 0), new(.075f, 0), new(.075f, -.08f),
            new(0, -.15f), new(-.075f, -.08f)], .02f, .005f, .02f).Move((i
            - (flags - 1) / 2f) * .158f, .3f, .31f).Felt(i % 2 == 0 ? Cream : cloths[number % 7]));
        var wheel = Ringlet(.135f, .028f, 26, 8).Wood(Walnut).Add(Disc(.04f, .06f, .01f, 14).Metal(Brass));
        // Each limb goes right through the hub, so three of them at 0, 60 and 120 degrees make six
        // spokes.
        for (int i = 0; i < 3; i++) wheel.Add(Limb(P(-.13f, 0, 0), P(.13f, 0, 0), .014f, .014f, 6).Turn(0, 0, i * 60).Wood(Oak));
        // Only the wheel is mirrored, before it is added. Its distance grows with the width: .33 *
        // 1.36 is about .45 to either side.
        return s.Add(wheel.Move(wide * .33f, .15f, .36f).Mirror());
    }

    /// <summary>The trades of the summer, one on each wagon, with room for a target at either side.</summary>
    static Solid Load(int number)
    {
        const float floor = .36f;
        var s = new Solid();
        // Every load is built up from y 0 and lifted onto the plank once, at the end. A number
        // outside 1 to 6 gets the last load.
        switch (number)
        {
            case 1:         // the kitchen: a pot with a cook's hat
                // The profile is pairs of radius and height. The hat starts at .43, just below the
                // pot's rim at .44, so no gap shows between them.
                s.Add(Lathe(30, .03f, (0, 0), (.2f, 0), (.26f, .08f), (.25f, .38f), (.28f, .4f),
                (.27f, .44f), (0, .44f)).Metal(Copper, .3f), Face(.2f).Move(0, .26f, .25f), Ringlet(.06f, .02f, 16, 6).Move(.3f, .3f,
                0).Mirror().Metal(Brass),
                    Lathe(26, .02f, (0, .43f), (.17f, .43f), (.17f, .56f), (0, .56f)).Felt(Snow, .3f),
                    Egg(.16f, .12f, .14f, 18).Move(.1f, .64f, 0).Mirror().Felt(Snow, .3f),
                    Egg(.15f, .13f, .14f, 18).Move(0, .69f, .03f).Felt(Snow, .3f));
                break;
            case 2:         // the hospital: the bear, still with one leg in plaster
                // The legs are not mirrored, since one is of fur and the other is thicker and
                // white. The bandage is flattened to .88 because the head is less deep than wide.
                s.Add(Egg(.21f, .24f, .18f, 22).Move(0, .2f, 0).Felt(Fur, .7f),
                Egg(.2f, .18f, .17f, 22).Move(0, .52f, .02f).Felt(Fur, .7f), Ball(.07f, 14).Move(.15f, .67f, 0).Mirror().Felt(Fur, .7f),
                Egg(.09f, .07f, .08f, 14).Move(0, .47f, .17f).Felt("#dcc3a2", .5f),
                    Ball(.028f, 10).Move(0, .5f, .25f).Paint(Ink), Eyes(.07f, .038f).Move(0, .57f, .17f),
                    Egg(.08f, .08f, .16f, 14).Move(-.12f, .08f, .2f).Felt(Fur, .7f),
                    Egg(.1f, .1f, .18f, 16).Move(.13f, .09f, .2f).Paint(Snow),
                    Band(.19f, .215f, .6f, .67f).Size(1, 1, .88f).Paint(Snow),
                    Box(.1f, .03f, .02f, .006f).Move(.06f, .635f, .19f).Add(Box(.03f, .1f, .02f, .006f).Move(.06f, .635f, .19f))
                    .Paint("#c98a84"));
                break;
            case 3:         // the removal van, with a lamp on its roof
                // The lampshade's profile stays off the axis, which leaves a thin wall that is
                // open above and below. The last lathe closes the top.
                s.Add(Box(.52f, .36f, .4f, .07f).Move(0, .22f, 0).Paint("#9ab7b9"),
                Box(.44f, .15f, .03f, .02f).Move(0, .3f, .2f).Paint(Snow),
                Ball(.045f, 12).Size(1, 1.2f, .5f).Move(.09f, .3f, .22f).Mirror().Paint(Ink), Smile(.12f, .05f, .014f).Move(0, .16f, .21f),
                    Ball(.035f, 12).Move(.2f, .12f, .2f).Mirror().Glow(Lamp),
                    Limb(P(0, .4f, 0), P(0, .62f, 0), .015f, .015f, 6).Metal(Brass),
                    Lathe(24, .01f, (.17f, .56f), (.09f, .76f), (.08f, .76f), (.16f, .56f)).Felt("#d9b98f"),
                    Lathe(20, .01f, (0, .74f), (.09f, .74f), (0, .77f)).Felt("#d9b98f"));
                break;
            case 4:         // the fire brigade: a mouse below a helmet before her ladder
                s.Add(Limb(P(.13f, 0, -.14f), P(.09f, 1, -.2f), .018f, .018f, 8).Mirror().Wood(Oak),
                Troupe.Mouse("#c3b2a6", "#7b8ea8").Size(1.25f), Lathe(24, .015f, (0, .55f), (.2f, .55f), (.15f, .6f),
                (.13f, .7f), (0, .73f)).Move(0, 0, .02f).Metal(Brass),
                    Ringlet(.13f, .035f, 24, 8).Move(.02f, .17f, .15f).Felt("#c9b58e"));
                // The rails lean from .13 at the foot to .09 at the top. Rungs of one width, .11
                // to either side, still end within the thickness of the rails.
                for (int i = 0; i < 7; i++) s.Add(Limb(P(-.11f, .1f + i * .14f, -.16f), P(.11f, .1f + i * .14f, -.16f), .013f, .013f, 6)
                    .Wood(Plank));
                break;
            case 5:         // the little railway
                // The turn by 90 lays the boiler along z with its upper end to the front. Its .2
                // therefore becomes the depth at which the face sits.
                s.Add(Lathe(32, .03f, (0, -.24f), (.25f, -.24f), (.25f, .16f), (.2f, .2f), (0, .2f)).Turn(0, 90).Move(0, .3f, 0)
                .Paint("#7898a8"), Ringlet(.235f, .025f, 32, 8).Move(0, .3f, .17f).Metal(Brass), Face(.19f).Move(0, .34f, .2f),
                    Lathe(22, .015f, (0, .5f), (.07f, .5f), (.07f, .68f), (.12f, .8f), (0, .8f)).Paint(Dark),
                    Band(.08f, .125f, .76f, .8f).Metal(Brass),
                    Cut([new(-.26f, .06f), new(.26f, .06f), new(.2f, -.03f), new(-.2f, -.03f)], .08f, .02f).Move(0, .02f, .24f)
                    .Paint(Copper));
                break;
            case 6:         // the hotel: the moon in bed
                // The eyes are short tubes that dip from .38 to .36 in the middle, so they look
                // closed.
                s.Add(Cut([new(-.3f, 0), new(.3f, 0), new(.3f, .5f), new(.16f, .62f), new(-.16f, .62f), new(-.3f, .5f)], .07f, .02f, .04f)
                .Move(0, 0, -.2f).Wood(Walnut), Egg(.25f, .13f, .1f, 20).Move(0, .32f, -.1f).Felt(Snow, .4f),
                Egg(.17f, .17f, .1f, 24).Move(0, .36f, .02f).Felt("#f0dc9c", .3f),
                    Tube(.011f, .011f, 6, 1, P(-.1f, .38f, .11f), P(-.065f, .36f, .117f), P(-.03f, .38f, .12f)).Mirror().Paint(Ink),
                    Smile(.05f, .025f, .009f).Move(0, .32f, .118f), Box(.56f, .2f, .3f, .06f).Move(0, .1f, .08f).Felt("#8b9cc4", .6f),
                    Box(.57f, .05f, .31f, .02f).Move(0, .19f, .08f).Felt(Cream, .5f),
                    Tube(.15f, .03f, 14, .5f, P(0, .48f, 0), P(.04f, .6f, 0), P(.16f, .66f, 0), P(.26f, .56f, .02f)).Felt("#8b9cc4", .5f),
                    Ball(.045f, 12).Move(.27f, .52f, .03f).Felt(Snow, .8f));
                break;
            default:        // the building site: a crane, the pirate, and a seat of honour for somebody whose hat is there
                // The jib reaches out to -.8, which would stick out over a wagon of 1.36 but stays
                // within the 1.95 of the last one. The knobs of the chair are mirrored before they
                // move to .28, since Mirror works about x 0.
                s.Add(Pirate().Move(-.24f, 0, -.02f), Limb(P(-.56f, 0, -.18f), P(-.56f, 1.06f, -.18f), .035f, .03f, 8).Metal("#d0a95c"),
                Limb(P(-.8f, .98f, -.18f), P(.5f, 1.1f, -.18f), .028f, .022f, 8).Metal("#d0a95c"),
                Limb(P(.44f, 1.08f, -.18f), P(.44f, .9f, -.18f), .008f, .008f, 5).Paint(Ink),
                    Cut([new(-.17f, 0), new(.17f, 0), new(.17f, .58f), new(.09f, .7f), new(0, .64f),
                    new(-.09f, .7f), new(-.17f, .58f)], .06f, .02f, .02f).Move(.28f, .08f, -.16f).Felt("#c9a26a", .5f), Box(.36f, .34f, .28f, .04f).Move(.28f, .17f, 0).Felt("#c9a26a", .5f), Ball(.035f, 10).Move(.17f, .7f, 0).Mirror().Move(.28f, 0, -.16f).Metal(Brass),
                    Lathe(28, .012f, (0, 0), (.17f, 0), (.175f, .03f), (.1f, .04f), (.095f, .15f),
                    (.115f, .26f), (0, .26f)).Turn(0, 0, -7).Move(.28f, .35f, 0).Felt("#5d4a73"), Band(.095f, .107f, .045f, .085f).Turn(0,
                    0, -7).Move(.28f, .35f, 0).Felt(Plank));
                break;
        }
        return s.Move(0, floor, 0);
    }

    /// <summary>He has found work at last, and has got a medal for it.</summary>
    static Solid Pirate()
    {
        const string skin = "#e8bf98";
        // One eye is white with a pupil, the other a larger dark egg that makes the patch. All
        // measures here are before the final Size of 1.15, which grows from y 0 and so leaves him
        // standing on the floor.
        var s = Trunk(.95f, (0, .14f, .11f), (.2f, .16f, .12f), (.36f, .11f, .09f)).Felt("#5b6a8c", .5f)
            .Add(Box(.1f, .3f, .02f, .006f).Move(0, .19f, .115f).Felt(Cream), Egg(.14f, .15f, .13f, 22).Move(0, .5f, .02f).Paint(skin),
            Ball(.035f, 12).Move(0, .49f, .155f).Paint(Cheek),
            Egg(.034f, .04f, .02f, 12).Move(.055f, .54f, .13f).Paint(Snow), Ball(.02f, 8).Move(.052f, .535f, .148f).Paint(Ink),
            Egg(.042f, .045f, .02f, 12).Move(-.055f, .54f, .135f).Paint(Ink), Smile(.07f, .04f, .012f).Move(0, .45f, .145f),
            Cut([new(-.25f, 0), new(.25f, 0), new(.28f, .1f), new(.14f, .18f), new(0, .25f),
            new(-.14f, .18f), new(-.28f, .1f)], .18f, .04f, .04f).Move(0, .6f, .02f).Felt(Ink), Ball(.04f, 12).Size(1, 1, .5f).Move(0, .72f, .115f).Paint(Snow));
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.05f, .045f, 10, 1, P(x * .13f, .32f, 0),
            P(x * .21f, .2f, .08f), P(x * .1f, .18f, .2f)).Felt("#5b6a8c", .5f), Ball(.045f, 10).Move(x * .08f, .18f, .22f).Paint(skin));
        return s.Add(Cut([new(-.035f, .09f), new(.035f, .09f), new(0, 0)], .014f, .004f).Move(.08f, .24f, .13f).Felt(Copper),
            Disc(.045f, .02f, .006f, 18).Move(.08f, .22f, .14f).Metal(Sun, .2f)).Size(1.15f);
    }

    /// <summary>A mouse of the band: with a drum, a tuba or cymbals.</summary>
    static Solid Player(int which)
    {
        // The hat is added after the mouse has grown by 1.4, so its .66 is a final height. A new
        // Size has to be matched by hand.
        var s = Troupe.Mouse(which == 2 ? "#a9a0a8" : "#cbb59f", which == 1 ? "#8d6f86" : "#6f8fa0").Size(1.4f)
            .Add(Lathe(22, .01f, (0, .66f), (.13f, .66f), (.15f, .8f), (0, .82f)).Move(0, 0, .02f).Felt(Dark),
            Ball(.04f, 10).Move(0, .87f, .02f).Felt(Cream, .8f));
        // The drum is .1 deep to either side of z .28, so its front ring sits at .38.
        if (which == 1) s.Add(Lathe(28, .015f, (0, -.1f), (.22f, -.1f), (.22f, .1f), (0, .1f)).Turn(0, 90).Move(0, .24f, .28f)
            .Paint(Cream), Ringlet(.22f, .025f, 28, 8).Move(0, .24f, .38f).Wood(Walnut));
        else if (which == 2) s.Add(Tube(.05f, .08f, 12, .5f, P(.02f, .44f, .2f), P(.2f, .3f, .24f), P(.3f, .16f, .1f),
            P(.36f, .4f, 0), P(.34f, .74f, 0)).Metal(Brass), Lathe(26, .012f, (.08f, 0), (.12f, .12f), (.26f, .26f), (.25f, .27f),
            (.1f, .13f), (0, .1f)).Move(.34f, .7f, 0).Metal(Brass));
        else s.Add(Disc(.17f, .03f, .01f, 26).Turn(34).Move(.2f, .36f, .2f).Mirror().Metal(Brass),
            Ball(.04f, 10).Move(.23f, .36f, .24f).Mirror().Felt(Dark));
        return s;
    }

    /// <summary>The parade lines up: at first an empty wagon, then all of them below sheets. It is placed by the ground.</summary>
    static Solid Site(int wagons)
    {
        var s = new Solid();
        for (int i = 0; i < wagons; i++)
        {
            // At 1.3 wide and 1.5 apart, neighbours keep a gap of .2.
            var cart = Cart(1.3f, i + 1);
            // A single wagon stays bare. The sheets are flattened to half their depth to fit the
            // wagon, and i varies their waist, height and folds. Eyes look out where i % 3 is 1:
            // the second wagon, and also the fifth of seven.
            if (wagons > 1)
                cart.Add(Lathe(26, .04f, (0, 0), (.64f, 0), (.5f, .2f), (.3f + .06f * (i % 3), .5f), (.2f, .72f + .1f * (i % 2)),
                    (0, .8f + .1f * (i % 2))).Size(1, 1, .5f).Bend(p => P(p.X + .04f * MathF.Sin(p.Y * 9 + i), p.Y,
                    p.Z + .03f * MathF.Sin(p.X * 16 + i))).Move(0, .36f, 0).Felt(i % 2 == 0 ? "#e9dfca" : "#d6dcd8", .5f),
                    i % 3 == 1 ? Eyes(.09f, .06f).Move(0, .8f, .2f) : new Solid());
            // Seven wagons stand as four in front and three behind, other counts in one row of up
            // to four. With seven, i = 5 gives row 1, column 1 of 3, the middle of the back row.
            int row = wagons == 7 && i > 3 ? 1 : 0, column = row == 0 ? i : i - 4, all = row == 1 ? 3 : Math.Min(wagons, 4);
            // Taking off half of the row centres it: four wagons stand at -2.25, -.75, .75 and
            // 2.25.
            s.Add(cart.Move((column - (all - 1) / 2f) * 1.5f, row * .9f, -row * .8f));
        }
        // The step for the back row. Its upper side is at .87, just below the .9 to which those
        // wagons are lifted.
        if (wagons == 7) s.Add(Box(4.6f, .9f, .7f, .03f).Move(0, .42f, -.84f).Paint(Floor));
        // Half the floor's width: .8, 2.4 or 3.2 for 1, 3 or 7 wagons. For seven, the front row
        // ends at 2.25 + .65 = 2.9, so some floor is left over.
        float half = .8f * Math.Min(wagons, 4);
        return s.Add(Box(2 * half, .1f, .9f, .03f).Move(0, -.05f, 0).Wood(Floor),
            Limb(P(half - .15f, -.05f, 0), P(half - .15f, -4, 0), .05f, .06f, 8).Mirror().Wood(Oak));
    }
}

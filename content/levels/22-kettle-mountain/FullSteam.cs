/*
 * Builds the kettle volcano of this level, the steaming cup and the whistle sign. Models pairs
 * each name with the method that makes its shape. Kettle assembles a tree of named parts: ground
 * carries body, body carries spout, lid and sails, and these carry the steam, the parachute and
 * the riders. A part's position is measured from the parent it names, so moving a parent carries
 * its children along, and here a parent is added before its children. The numbered parts hold no
 * shape, as they only mark places to stand. Sails serves both the sign and the mountain.
 */
namespace Models;

/// <summary>Level 220: the mountain is a kettle at last, and whistles.</summary>
public sealed class FullSteam : Chapter
{
    /// <summary>
    /// The builders are handed over as delegates, not as finished shapes. The sign needs a lambda
    /// because it is put together from several small drawings, each paired with its own size.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("full-steam", Kind.Hanging, Kettle) { Finest = .5f, Look = Look.Works },
        new("steam-cup", Kind.Hanging, Cup) { Finest = .56f },
        new("whistle-sign", Kind.Thing, () => Placards.Held(1, (Whistles(), 1.15f), (Placards.Arrow(), .7f),
            (Sails().Size(.95f).Paint("#4f9396").Put(Placards.Plate(), 0, .22f, .6f).Put(Placards.Sight(), 0, .22f, .95f), 1.1f))) {
            Finest = .56f },
    ];

    const string Enamel = "#7fb1b3", Copper = "#c48a66";

    /// <summary>A kettle that whistles, as a mouse paints it.</summary>
    static Solid Whistles()
    {
        // The belly is drawn by its four corners, .66 wide at the bottom and .34 at the top. The
        // spout leans out to the left, up to x -.44, which is where the puffs below have to begin.
        var s = Cut([new(-.26f, -.42f), new(.4f, -.42f), new(.24f, .12f), new(-.1f, .12f)], .06f, .01f, .03f).Paint("#c4643f")
            .Add(Box(.4f, .06f, .08f, .01f).Move(.07f, .15f, 0).Add(Ball(.05f, 12).Move(.07f, .22f, 0),
            Cut([new(-.18f, -.26f), new(-.16f, -.08f), new(-.38f, .1f), new(-.44f, .04f)], .08f, .01f)).Paint("#4f9396"));
        // The puffs rise from the spout's mouth and grow on the way, from .06 to .09 to .11.
        foreach (var (x, y, size) in new[] { (-.42f, .18f, .06f), (-.42f, .29f, .09f), (-.34f, .4f, .11f) })
            s.Add(Disc(size, .07f, .01f, 20).Move(x, y, 0).Paint("#9fb3bd"));
        return s.Add(Placards.Line(.025f, "#d8402c", (-.2f, .2f), (-.1f, .28f)),
            Placards.Line(.025f, "#d8402c", (-.16f, .34f), (-.04f, .4f)));
    }

    /// <summary>Four cloths on a cross.</summary>
    static Solid Sails()
    {
        // The hub sits .05 forward, so that it covers the place where the four arms meet.
        var sails = Disc(.08f, .08f, .02f, 18).Move(0, 0, .05f).Metal(Brass);
        // One cloth and its arm are drawn upright from the centre and then turned by 0, 90, 180
        // and 270 degrees, which works only because the hub is at the origin. The cloth lies
        // wholly to one side of its arm. Opposite cloths share a colour, as k % 2 alternates.
        for (int k = 0; k < 4; k++) sails.Add(Cut([new(.02f, .04f), new(.05f, .48f), new(.24f, .4f), new(.2f, .12f)], .03f, .008f, .03f)
            .Turn(0, 0, k * 90).Felt(k % 2 == 0 ? "#bcd3cf" : Cream),
            Limb(P(0, 0, 0), P(0, .46f, 0), .016f, .016f, 6).Turn(0, 0, k * 90).Wood(Oak));
        return sails;
    }

    /// <summary>
    /// A volcano with a spout, a handle, a lid and a tea cosy that is somebody's hat. "1" to "6" stand in cups, two of them far in front and two behind, "7" to "10" ride on the
    /// sails before it, and two shovel at "11" and "12". It is placed by its foot.
    /// </summary>
    static Toy Kettle()
    {
        // This one hill makes the layers, the papers and the seat of the coal door, so new
        // measures here move all three. The fire, spout and handle have fixed positions and must
        // be moved by hand.
        var hill = new Slopes(2.55f, 3.5f, .82f);
        // The profile is given as pairs of radius and height, and its top ends at about 0, which
        // makes height 0 the foot of the mountain. Depth is then pressed to .64: the rim of 3.15
        // reaches only 2.016 forward, just where the plank in front is centred.
        var s = Lathe(48, .05f, (0, -6), (2.9f, -6), (3.1f, -.4f), (3.15f, -.12f), (2.9f, 0), (0, .02f)).Size(1, 1, .64f)
            .Felt("#a9998b", .7f).Add(Box(6, .1f, .5f, .03f).Move(0, -.02f, 2.02f).Wood(Plank),
            Box(6.02f, .14f, .05f, .015f).Move(0, -.05f, 2.28f).Paint(Shade));
        // Twelve coals run from x -2.6 to 2.57 in a shallow bow: the outer ones lie at z 1.54, the
        // middle two at 1.74.
        for (int i = 0; i < 12; i++) s.Add(Egg(.17f + .04f * (i % 3), .12f, .14f, 12)
            .Move(-2.6f + i * .47f, .08f, 1.76f - .04f * MathF.Abs(i - 5.5f)).Paint(i % 2 == 0 ? "#454b55" : "#565d68"));
        var toy = new Toy().Part("ground", "", P(0, 0, 0), s);

        var body = hill.Layers(11).Add(hill.Papers((-52, 1), (50, 1.1f), (-34, 2.5f), (36, 2.65f), (70, .6f), (-74, .6f)),
            Band(.84f, .95f, 3.36f, 3.54f).Size(1, 1, Slopes.Deep + .05f).Metal(Brass));
        // handle and spout
        body.Add(Tube(.15f, .15f, 14, 1, P(1.5f, 1.3f, 0), P(2.3f, 1.6f, 0), P(2.56f, 2.4f, 0),
            P(2.1f, 3.1f, 0), P(1.02f, 3, 0)).Metal(Brass), Tube(.19f, .19f, 14, 1, P(2.42f, 1.86f, 0), P(2.55f, 2.36f, 0),
            P(2.36f, 2.8f, 0)).Wood(Walnut));
        // Studs on the front of the brass band, from -1 to 1 radian. The depth uses .64 instead of
        // .9, so that they follow the flattened shape instead of a circle.
        for (int i = 0; i < 5; i++) body.Add(Ball(.05f, 10).Move(.9f * MathF.Sin((i - 2) * .5f), 3.45f, .64f * MathF.Cos((i - 2) * .5f))
            .Metal("#e6bd7a", .3f));
        // the door for the coal
        body.Add(hill.On(Lathe(34, .03f, (0, -.05f), (.52f, -.05f), (.55f, .06f),
            (.42f, .1f), (0, .08f)).Turn(0, 90).Metal("#8b5f43", .35f), 0, .52f, .05f));
        // The fire is a part of its own, and its flames are measured from its centre, not from the
        // foot: the first lies at height .56 - .04 = .52 on the body.
        toy.Part("body", "ground", P(0, 0, 0), body)
            .Part("fire", "body", P(0, .56f, 1.52f), Disc(.38f, .05f, .01f, 30).Turn(0, -24).Glow("#ff9d4d"),
            Egg(.1f, .17f, .03f, 12).Move(-.1f, -.04f, .05f).Glow("#ffd27a"),
            Egg(.08f, .13f, .03f, 12).Move(.13f, -.07f, .05f).Glow("#ffd27a"));
        // The tube ends at (-1.2, 1.35, .1). The brass ring and the steam are set at that mouth by
        // numbers of their own, so a new curve needs all three changed.
        toy.Part("spout", "body", P(-1.3f, 1.1f, .1f), Tube(.46f, .17f, 22, .3f, P(.2f, -.3f, 0), P(-.5f, .1f, .05f),
            P(-.86f, .75f, .1f), P(-1.2f, 1.35f, .1f)).Gloss(Enamel, .25f), Ringlet(.19f, .06f, 24, 8).Turn(0, 60).Turn(0, 0,
            22).Move(-1.22f, 1.39f, .1f).Metal(Brass), Ringlet(.42f, .06f, 28, 8).Turn(90).Turn(0, 0, -34).Move(-.12f, -.1f,
            .02f).Metal(Brass));
        // what is heard and seen of its whistle
        var steam = new Solid();
        // The balls grow from .13 to .41 while they rise .21 each, so neighbours overlap into one
        // cloud. The odd ones are pushed back by .07, which makes the column drift left in steps
        // of two: x is -.1, -.1, -.24, -.24 and so on.
        for (int i = 0; i < 9; i++) steam.Add(Ball(.13f + i * .035f, 20)
            .Move(-.1f - .07f * i + .07f * (i % 2), .12f + i * .21f, .05f * (i % 3)));
        toy.Part("steam", "spout", P(-1.22f, 1.4f, .1f), steam.Felt(Snow, .3f));
        // the lid, in somebody's hat
        toy.Part("lid", "body", P(0, 3.56f, 0), KettleMountain.Lid(.94f), Lathe(36, .02f, (0, .16f), (.74f, .16f), (.77f, .22f),
            (.47f, .26f), (.44f, .9f), (.52f, 1.2f), (0, 1.2f)).Size(1, 1, .8f).Felt("#5d4a73"), Lathe(36, .008f, (0, .28f), (.485f, .28f),
            (.47f, .46f), (0, .46f)).Size(1, 1, .8f).Felt(Plank), Limb(P(.28f, .32f, .34f), P(.44f, .98f, .3f), .035f, .035f,
            8).Paint(Plank));
        var chute = new Solid();
        // Each cloth is tipped 114 degrees, past the level, so its outer edge hangs below the
        // middle. Only then is it turned round the upright axis, and eight turns of 45 degrees
        // close the canopy.
        for (int i = 0; i < 8; i++) chute.Add(Cut([new(0, 0), new(.36f, .78f), new(0, .9f), new(-.36f, .78f)], .03f, .006f, .03f)
            .Turn(0, 114).Turn(i * 45).Felt(i % 2 == 0 ? Cream : "#c2b7cf"));
        // Move changes the solid itself. It comes before the cords are added, since their heights
        // already count from the lid and would otherwise be lifted twice.
        chute.Move(0, 2.7f, 0);
        foreach (int x in new[] { -1, 1 }) chute.Add(Limb(P(x * .7f, 2.4f, .1f), P(x * .3f, 1.1f, 0), .012f, .012f, 5).Paint(Cream));
        toy.Part("chute", "lid", P(0, 0, 0), chute);

        // four sails before it
        for (int i = 0; i < 4; i++)
        {
            // Even numbers go left and odd ones right. The first two sails are high at 2.95, the
            // last two low at 1.66 and further forward.
            float x = i % 2 == 0 ? -.64f : .64f, y = i < 2 ? 2.95f : 1.66f, z = i < 2 ? 1.12f : 1.4f;
            toy.On("body", Limb(P(x * .8f, y - .5f, z - .5f), P(x, y, z - .05f), .04f, .035f, 8).Wood(Oak));
            // The rider hangs on the sail and not on the body, so he goes round with it. With i =
            // 2 this makes "sail3" carrying "9".
            toy.Part($"sail{i + 1}", "body", P(x, y, z), Sails().Size(1.2f)).Part($"{i + 7}", $"sail{i + 1}", P(0, .46f, .1f));
        }

        // cups for those who hold their ears
        (float X, float Y, float Z)[] cups = [(-1.72f, .85f, 1.3f), (1.72f, .85f, 1.3f), (-.8f, .3f, 3.9f), (.86f, .34f, 3.8f),
            (-2.95f, 3.1f, -3.6f), (2.95f, 3.35f, -3.6f)];
        for (int i = 0; i < 6; i++)
        {
            var (x, y, z) = cups[i];
            // The front pair is made smaller and the back pair larger. The same choice is written
            // out again for the ears at the end of this loop, and the two must agree.
            float size = i is 2 or 3 ? .66f : i > 3 ? 1.18f : 1;
            // The profile climbs the outside to the rim at .5 and comes down again inside, which
            // leaves the cup hollow.
            var cup = Lathe(30, .02f, (0, -.12f), (.3f, -.12f), (.43f, .14f), (.46f, .5f), (.41f, .5f), (.38f, .16f), (0, .02f))
                .Paint(i % 2 == 0 ? "#d7dfd8" : Cream).Add(Ringlet(.435f, .03f, 30, 6).Turn(0, 90).Move(0, .5f, 0).Metal(Brass),
                Ringlet(.15f, .04f, 22, 8).Move(.5f, .22f, 0).Paint(Cream),
                Lathe(30, .01f, (0, -.16f), (.5f, -.16f), (.62f, -.08f), (0, -.1f)).Paint("#b7cbc6"));
            // The position takes radians and Turn takes degrees: .45 radian is about 26 degrees,
            // so each spot faces outwards from the wall.
            for (int k = -2; k <= 2; k++) cup.Add(Egg(.06f, .08f, .02f, 10).Turn(k * 26)
                .Move(.45f * MathF.Sin(k * .45f), .3f, .45f * MathF.Cos(k * .45f)).Paint(Enamel));
            // Cups from the third on stand on long poles, the first two on shelves with a strut.
            // The standing place scales with the cup: for "3" it is .3 + .36 * .66, about .54. The
            // ears hang on that place and so follow whoever stands there.
            toy.On("ground", cup.Size(size).Move(x, y, z),
                i > 1 ? Limb(P(x, y - .16f * size, z), P(x, -7, z), .09f * size, .11f * size, 8).Wood(Oak) : Box(.9f, .08f, .8f, .02f)
                .Move(x, y - .2f, z).Wood(Plank).Add(Limb(P(x, y - .2f, z + .2f), P(x, -.1f, z + .3f), .05f, .05f, 8).Wood(Oak)))
                .Part($"{i + 1}", "ground", P(x, y + (i > 3 ? .52f : .36f) * size, z))
                .Part($"ears{i + 1}", $"{i + 1}", P(0, 0, .04f), Tube(.03f, .03f, 8, 1, P(.2f, .02f, .06f), P(.3f, .16f, .04f), P(.22f, .3f, .04f))
                .Mirror().Paint(Ink).Add(Egg(.075f, .09f, .06f, 16).Move(.19f, .33f, .05f).Mirror().Felt(Snow, .5f)).Size(i is 2 or 3 ? .66f : i > 3 ? 1.18f : 1));
        }
        return toy.Part("11", "ground", P(-2.4f, .03f, 2.05f)).Part("12", "ground", P(2.6f, .03f, 1.95f));
    }

    /// <summary>What the friend holds out.</summary>
    static Toy Cup() => Lathe(26, .01f, (0, -.08f), (.07f, -.08f), (.12f, 0), (.13f, .12f), (.115f, .12f), (.1f, .01f), (0, -.03f))
        .Paint(Cream).Add(Ringlet(.045f, .014f, 16, 6).Move(.15f, .03f, 0).Paint(Cream), Band(.122f, .136f, .05f, .08f).Paint(Copper));
}

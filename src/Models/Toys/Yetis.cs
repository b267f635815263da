/*
 * Builds two models of one giant: his whole figure, and only his legs from the ground up into the
 * sky, with a footprint beside them. Whole and Feet set up the tree of named parts, and the
 * helpers below return plain solids that are joined into them. Coat lays locks of fur around
 * either kind of leg; Foot and Snowshoe belong to the whole figure, Boot and Strapped to the large
 * legs. Parts without a solid mark places where something else can stand. Fur is laid out by
 * arithmetic on the counters and not by chance, so the same calls give the same locks.
 */
using static System.MathF;

namespace Models;

/// <summary>Somebody who is too big for most pictures, and sorry for every toy that he treads on.</summary>
static class Yetis
{
    public static IEnumerable<Model> All =>
    [
        new("yeti", Kind.Hanging, Whole) { Finest = .5f, Look = Look.Snow },
        new("yeti-feet", Kind.Hanging, Feet) { Finest = .5f, Look = Look.Snow },
    ];

    /// <summary>
    /// Fur colours the smooth limbs as well as many locks; Deep is mixed in among the locks so that
    /// they stand out from what is under them.
    /// </summary>
    const string Fur = "#e3e9f1", Deep = "#bccadb", Skin = "#7d9cc0", Straw = "#c99f68";

    /// <summary>All of him, 4.7 high: "1" and "2" lie in his palms, "top" on his head, and "shoe1" and "shoe2" carry what stands on his snowshoes.</summary>
    static Toy Whole()
    {
        // An empty root on the ground, so that legs and body can move apart from each other.
        var toy = new Toy().Part("yeti", "", P(0, 0, 0));
        // The place on a snowshoe is at z = .7, between the middle toe, which ends at (.8 + .26) *
        // .62 = .66, and the shoe's front at (.3 + 1.12) * .62 = .88. If the size .62 changes, it
        // has to change with it.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "leg1" : "leg2", "yeti", P(x * .62f, 0, 0), Limb(P(0, 1.5f, 0), P(0, .3f, 0), .5f, .42f, 20).Felt(Fur, .8f),
                Coat(.47f, .75f, 1.4f, 2, 11), Foot(.62f), Snowshoe(.62f))
                .Part(x < 0 ? "shoe1" : "shoe2", x < 0 ? "leg1" : "leg2", P(0, .09f, .7f));
        var body = Egg(1.28f, 1.4f, .95f, 40).Felt(Fur, .8f).Add(Egg(.8f, .85f, .3f, 28).Move(0, -.12f, .76f).Felt("#f6f4ee", .7f));
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 16; i++)
            {
                // Odd rows are shifted by half a step, so locks cover the gaps of the row above.
                // 1.96 is the square of the body's half height 1.4, and r is how wide the body
                // still is at height y: at y = .85 it is about .79 of the full width.
                float a = (i + row * .5f) * Tau / 16, y = .85f - row * .42f, r = Sqrt(1 - y * y / 1.96f);
                // Leaves the belly free: below the top row, locks within about 44 degrees of the
                // front are left out. An even row keeps 13 of its 16, an odd one 12.
                if (Cos(a) > .72f && row > 0) continue;
                // 1.26 and .93 are .02 less than the body's half width and depth, so the roots
                // stay hidden in it. The lock is turned before it is moved, or it would swing
                // around the body's middle.
                body.Add(Lock(.2f).Turn(a / Angles.Degree).Move(1.26f * r * Sin(a), y, .93f * r * Cos(a))
                    .Felt(row % 2 == 0 ? Fur : Deep, .8f));
            }
        toy.Part("body", "yeti", P(0, 2.3f, 0), body);
        foreach (int x in new[] { -1, 1 })
        {
            // The arm starts at its shoulder, the origin of the part, and x flips the bends by
            // hand. The place in the palm is at -.68, just under the palm's upper side at -.8 +
            // .13 = -.67, so what lies there seems to rest in it.
            var arm = Tube(.34f, .28f, 18, .8f, P(0, 0, 0), P(x * .5f, -.45f, .1f), P(x * .7f, -.75f, .5f)).Felt(Fur, .8f)
                .Add(Egg(.32f, .13f, .34f, 20).Move(x * .72f, -.8f, .76f).Felt(Skin, .6f));
            // One counter serves two rows: four fingers, which spread from steps of .15 to .19 and
            // rise towards their tips, and four locks that follow the arm downwards and face
            // outwards.
            for (int i = 0; i < 4; i++) arm.Add(Limb(P(x * .72f + (i - 1.5f) * .15f, -.8f, 1),
                P(x * .72f + (i - 1.5f) * .19f, -.74f, 1.2f), .07f, .06f, 10).Felt(Skin,
                .6f), Lock(.17f).Turn(x * 90).Move(x * (.26f + i * .14f), -.2f - i * .14f, .06f + i * .08f).Felt(Deep, .8f));
            toy.Part(x < 0 ? "arm1" : "arm2", "body", P(x * 1.1f, .6f, 0), arm)
                .Part(x < 0 ? "1" : "2", x < 0 ? "arm1" : "arm2", P(x * .72f, -.68f, .84f));
        }
        var head = Egg(.82f, .72f, .66f, 36).Felt(Fur, .8f).Add(Egg(.62f, .5f, .2f, 30).Move(0, -.08f, .52f).Felt(Skin, .6f),
            Egg(.17f, .12f, .1f, 18).Move(0, -.08f, .74f).Felt("#6f839b", .6f),
            Tube(.025f, .025f, 8, 1, P(-.26f, -.3f, .66f), P(-.12f, -.37f, .69f), P(.12f, -.37f, .69f), P(.26f, -.3f, .66f)).Paint(Ink),
            Box(.09f, .09f, .04f, .015f).Move(.1f, -.4f, .7f).Mirror().Paint(Snow));
        // A loop instead of Mirror, since the glint is shifted by +.025 in both eyes. The pupils
        // are part of the head's solid and can't move on their own.
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.14f, .17f, .07f, 22).Move(x * .23f, .1f, .69f).Paint(Snow),
                Egg(.075f, .1f, .04f, 16).Move(x * .21f, .08f, .745f).Paint(Ink),
                Ball(.025f, 8).Move(x * .21f + .025f, .12f, .785f).Paint(Snow),
                Egg(.12f, .08f, .05f, 14).Move(x * .45f, -.14f, .62f).Paint("#d9a6a0"));
        // A lock hangs down as it is built; the pitch of 150 degrees stands it up as a tuft. The
        // nine are spread from one side over the front to the other, and each faces about the way
        // it is placed.
        for (int i = 0; i < 9; i++) head.Add(Lock(.2f).Turn((i - 4) * 24, 150)
            .Move(.5f * Sin((i - 4) * .4f), .62f, .3f * Cos((i - 4) * .4f)).Felt(i % 2 == 0 ? Fur : Deep, .8f));
        // The brows are a part of their own so that they can move on his face. "top" is .02 under
        // the crown at .72, so a load sits in the fur and doesn't float.
        return toy.Part("head", "body", P(0, 1.72f, .14f), head)
            .Part("brows", "head", P(0, .33f, .66f), Egg(.17f, .05f, .07f, 14).Turn(0, 0, -12).Move(.24f, 0, 0).Mirror().Felt(Deep, .8f))
            .Part("top", "head", P(0, .7f, 0));
    }

    /// <summary>
    /// Two legs as thick as trees that go up into the sky, on snowshoes like tables: "1" and "2" are the places on them. Somebody skates in a footprint, "skater". A clip
    /// lets "leg1" and "leg2" walk; they are placed by the ground.
    /// </summary>
    static Toy Feet()
    {
        // The print is made around the origin, with a raised rim, and is moved only when it is
        // hung on the toy. The skater stands at the same x and z, so the two have to be moved
        // together.
        var print = Lid(1, .03f, 40).Size(1.1f, 1, .55f).Felt("#c4d5e8", .6f)
            .Add(Ringlet(1, .07f, 44, 8).Turn(0, 90).Size(1.1f, .8f, .55f).Felt(Snow, .6f));
        // The toe marks lie at -z, so the print leads away from the viewer while his boots point
        // forwards. The outer ones are .2 further back towards the heel, along the rounded edge.
        for (int i = -2; i <= 2; i++) print.Add(Egg(.16f, .03f, .11f, 14).Move(i * .4f, .01f, -.72f + .05f * i * i).Felt("#c4d5e8", .6f));
        var toy = new Toy().Part("snow", "", P(0, 0, 0), print.Move(-1.6f, .02f, 1.9f));
        // a penguin on one leg
        toy.Part("skater", "snow", P(-1.6f, .06f, 1.9f), Egg(.13f, .19f, .12f, 18).Move(0, .24f, 0).Felt("#3f556e", .6f),
            Egg(.09f, .14f, .05f, 14).Move(0, .22f, .09f).Felt(Cream, .5f), Ball(.1f, 16).Move(0, .45f, 0).Felt("#3f556e", .6f),
            Egg(.07f, .07f, .03f, 12).Move(0, .44f, .08f).Felt(Cream, .5f),
            Limb(P(0, .43f, .1f), P(0, .42f, .17f), .025f, .008f, 8).Paint(Brass),
            Ball(.014f, 8).Move(.035f, .47f, .1f).Mirror().Paint(Ink),
            Ringlet(.095f, .03f, 18, 6).Turn(0, 90).Move(0, .37f, 0).Felt("#b5796a", .6f),
            Limb(P(.1f, .32f, 0), P(.28f, .36f, 0), .035f, .02f, 8).Mirror().Felt("#3f556e", .6f),
            Box(.03f, .03f, .2f, .01f).Move(0, .03f, 0).Metal(Tin));
        foreach (int x in new[] { -1, 1 })
        {
            string leg = x < 0 ? "leg1" : "leg2";
            // The leg ends at .5, inside the boot, and goes up to 6.4. Its fur stops near 5.2, so
            // a picture that shows more than that shows a bare leg.
            toy.Part(leg, "snow", P(x * .95f, 0, 0), Limb(P(0, 6.4f, -.1f), P(0, .5f, -.1f), .74f, .6f, 30).Felt(Fur, .8f),
                Coat(.67f, 1.05f, 5.2f, 11, 13).Move(0, 0, -.1f), Boot(), Strapped()).Part(x < 0 ? "1" : "2", leg, P(0, .13f, 1.02f));
        }
        return toy;
    }

    /// <summary>One lock of his coat, which hangs down at the front.</summary>
    static Solid Lock(float length) => Detail.Far(.5f, () => Tube(length * .46f, length * .09f, 12, .9f,
        P(0, length * .45f, -length * .3f), P(0, -length * .05f, -length * .12f), P(length * .08f, -length * .55f, length * .02f),
        P(length * .22f, -length, length * .2f)));

    /// <summary>
    /// Sets rows of locks around an upright leg, from height "from" up to "to". It needs at least
    /// two rows: with one, the height is 0 / 0 and becomes NaN. No rows give an empty solid.
    /// </summary>
    static Solid Coat(float radius, float from, float to, int rows, int around)
    {
        var coat = new Solid();
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < around; i++)
            {
                float a = (i + row * .5f) * Tau / around, y = from + (to - from) * row / (rows - 1);
                // Leaves a third of the circle bare at the back; of 2 rows of 11, 15 locks remain.
                // The remainders vary length, flip, height and colour so that no pattern catches
                // the eye: a lock is .42 to .57 of the radius long and is raised by 0 to .2.
                if (Cos(a) > -.5f) coat.Add(Lock(radius * (.42f + .05f * (i * 5 % 4))).Size(i * 7 % 3 == 0 ? -1 : 1, 1, 1)
                    .Turn(a / Angles.Degree).Move(radius * Sin(a), y + .05f * (i * 3 % 5), radius * Cos(a))
                    .Felt((i * 5 + row * 3) % 7 == 0 ? Deep : Fur, .8f));
            }
        return coat;
    }

    static Solid Foot(float size)
    {
        // Built in its own measure and scaled at the end, so offsets shrink along with the shapes
        // and the ground stays at 0.
        var foot = Egg(.78f, .52f, .8f, 34).Move(0, .42f, .06f).Felt(Fur, .8f);
        // Five toes .29 apart; the square of i sets the outer two back by .2. A claw has the same
        // curve and sits .16 ahead of its toe, so both formulas have to change together.
        for (int i = -2; i <= 2; i++) foot.Add(Egg(.17f, .19f, .26f, 26).Move(i * .29f, .34f, .8f - .05f * i * i).Felt(Skin, .6f),
            Egg(.1f, .05f, .1f, 16).Turn(0, 34).Move(i * .29f, .47f, .96f - .05f * i * i).Gloss("#e3eaf1", .3f));
        return foot.Size(size);
    }

    /// <summary>A snowshoe as red as a sledge, with its tip bent up, a tail, and straps over his toes.</summary>
    static Solid Strapped()
    {
        const string frame = "#c8483d";
        var shoe = Ringlet(1, .075f, 48, 10).Turn(0, 90).Size(1, 1, 1.12f).Move(0, .1f, .3f).Paint(frame)
            .Add(Lid(.95f, .03f, 44).Size(.97f, 1, 1.1f).Move(0, .07f, .3f).Felt("#f3ead6", .8f));
        for (int i = -3; i <= 3; i++)
        {
            // Shortens the bars towards the ends to keep them inside the oval: 1.5 long in the
            // middle, .91 at i = 3. At i = 4 the root would be of 1 - 1.12, below zero, and give
            // NaN, so more bars need a smaller factor.
            float w = Sqrt(1 - i * i * .07f);
            // The two sets cross at right angles. Each is shifted across its own direction, which
            // makes the spacing .2 * √2, about .28.
            shoe.Add(Box(1.5f * w, .02f, .03f, .008f).Turn(45).Move(i * .2f, .1f, .3f + i * .2f).Paint(frame),
                Box(1.5f * w, .02f, .03f, .008f).Turn(-45).Move(i * .2f, .1f, .3f - i * .2f).Paint(frame));
        }
        return shoe.Add(Tube(.07f, .07f, 10, 1, P(-.86f, .1f, .3f), P(-.74f, .5f, .34f), P(-.3f, .8f, .4f), P(.3f, .8f, .4f), P(.74f, .5f,
            .34f),
            P(.86f, .1f, .3f)).Paint(frame));
    }

    /// <summary>A laced boot with his fur bulging over its rim.</summary>
    static Solid Boot()
    {
        const string leather = "#8f4f35", light = "#b9744c";
        // The ring of fur at 1.52 covers the shaft's upper edge at 1.5, where the leg comes out.
        var boot = Egg(.8f, .44f, 1, 36).Move(0, .55f, .24f).Felt(leather, .4f)
            .Add(Lathe(36, .05f, (0, .2f), (.74f, .2f), (.72f, 1.5f), (0, 1.5f)).Move(0, 0, -.08f).Felt(leather, .4f),
            Egg(.62f, .34f, .5f, 30).Move(0, .46f, .84f).Felt(light, .4f), Ringlet(.74f, .14f, 36, 10).Turn(0, 90).Move(0, 1.52f, -.08f)
                .Felt(Fur, .8f));
        // Each lace rises by .12 from one side to the other, and its mirror image makes it a
        // cross. The highest ends at 1.46, just under the rim.
        for (int i = 0; i < 4; i++) boot.Add(Limb(P(-.26f, .86f + i * .16f, .67f), P(.26f, .98f + i * .16f, .67f), .035f, .035f, 6)
            .Mirror().Paint("#f6e3b0"));
        return boot;
    }

    /// <summary>Bent wood and a net, with room for somebody before his toes.</summary>
    static Solid Snowshoe(float size)
    {
        var shoe = Ringlet(1, .055f, 48, 10).Turn(0, 90).Size(.98f, 1, 1.12f).Move(0, .08f, .3f).Wood(Walnut)
            .Add(Lid(.95f, .03f, 44).Size(.97f, 1, 1.1f).Move(0, .07f, .3f).Felt(Straw, .8f));
        for (int i = -4; i <= 4; i++)
        {
            // The same shortening as in Strapped, for bars along and across. The root stays above
            // zero up to i = 4, where w is .45; a fifth bar on each side would give NaN.
            float w = Sqrt(1 - i * i * .05f);
            shoe.Add(Box(1.86f * w, .025f, .035f, .008f).Move(0, .105f, .3f + i * .24f).Wood(Oak),
                Box(.035f, .025f, 2.1f * w, .008f).Move(i * .21f, .105f, .3f).Wood(Oak));
        }
        // The brass clasp sits on the front tip, .3 + 1.12 = 1.42. Size comes last so that it
        // scales the clasp and its distance too.
        return shoe.Add(Box(.3f, .06f, .06f, .02f).Move(0, .12f, 1.42f).Metal(Brass)).Size(size);
    }
}

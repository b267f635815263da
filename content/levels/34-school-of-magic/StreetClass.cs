/*
 * Builds the models for vases, a pair of wagons and hats on carts out of simple shapes that are
 * turned, moved and coloured in chained calls. Models pairs a name with a builder, and nothing is
 * shaped until such a builder is run. Plain things are a single Solid, while those with moving
 * pieces are a Toy whose parts are named, hang from a parent that was added before them, and are
 * placed relative to it. Tulips serves the bunch with and without dashes, and HatCart is the base
 * on which RabbitHat and HatDonkey put the same part names.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 334 to 336: vases that nobody sees, two wagons that change places, and hats with rabbits.</summary>
public sealed class StreetClass : Chapter
{
    /// <summary>
    /// Reading this makes new Model objects each time. NoVase is added to a bunch that its own
    /// lambda has just built, so the dashes don't get into "lone-tulips".
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("lone-tulips", Kind.Hanging, static () => Tulips()) { Finest = .7f },
        new("unseen-vase", Kind.Hanging, static () => Tulips().Add(NoVase())) { Finest = .7f },
        new("lone-hat", Kind.Hanging, static () => Stands.TopHat()) { Finest = .6f },
        new("spell-table", Kind.Thing, SpellTable) { Finest = .6f },
        new("swap-wagon", Kind.Thing, SwapWagon) { Finest = .6f },
        new("wand-magician", Kind.Thing, WandMagician) { Finest = .66f },
        new("lost-helmet", Kind.Hanging, LostHelmet) { Finest = .5f },
        new("rabbit-hat", Kind.Thing, RabbitHat) { Finest = .6f },
        new("hat-donkey", Kind.Thing, HatDonkey) { Finest = .6f },
    ];

    // ---------------------------------------------------------------- 334: flowers without a vase

    /// <summary>A bunch of tulips that stands in a vase, .44 high, which isn't here.</summary>
    static Solid Tulips()
    {
        string[] colours = ["#e6859a", "#f0b94a", "#e9e2f4"];
        var s = new Solid();
        for (int i = 0; i < 7; i++)
        {
            // The angle is in radians: 2.4 is about 137 degrees, so seven stems spread around the
            // middle without lining up. The first stays in the centre, odd ones go .25 out and
            // even ones .2.
            float a = i * 2.4f, out1 = i == 0 ? 0 : .2f + .05f * (i % 2);
            // Blooms further out hang lower, and i % 3 staggers them: the first three are at .98,
            // .955 and 1.02. The bunch is stretched in X and flattened in Z.
            var top = P(out1 * Sin(a) * 1.25f, .98f - .3f * out1 + .05f * (i % 3), out1 * Cos(a) * .8f);
            // A stem starts at .2, within the height of the vase, and has gone only 30% of its way
            // out at .6, so that it bends outwards near the top. The bloom is turned before it is
            // moved, so it leans about its own base, by 60 degrees per unit of X: at .21 it leans
            // about 13 degrees to the right.
            s.Add(Tube(.014f, .012f, 6, 1, P(0, .2f, 0), P(top.X * .3f, .6f, top.Z * .3f), top).Felt(Leaf),
                Lathe(14, .01f, (0, 0), (.07f, .03f), (.085f, .1f), (.06f, .19f), (0, .17f)).Turn(0, 0, -top.X * 60).Move(top)
                .Gloss(colours[i % 3], .4f));
            // Three leaves, for stems 1, 3 and 5, which lean twice as far as their blooms.
            if (i % 2 == 1) s.Add(Egg(.03f, .17f, .012f, 10).Turn(0, 0, -top.X * 120).Move(top.X * .6f, .6f, top.Z * .6f + .03f)
                .Felt("#7fae62"));
        }
        return s;
    }

    /// <summary>Dashes where its outline would be.</summary>
    static Solid NoVase()
    {
        var s = new Solid();
        // Only the right half is listed, from the foot up to the neck, and Mirror adds the left
        // one.
        foreach (var (x0, y0, x1, y1) in new[] { (.09f, .01f, .115f, .05f), (.14f, .09f, .155f, .15f), (.155f, .2f, .14f, .25f),
            (.11f, .29f, .08f, .33f), (.07f, .37f, .085f, .42f) }) s.Add(Placards.Line(.02f, "#3f4378", (x0, y0), (x1, y1)).Mirror());
        // The dashes of the base and the rim cross the middle, so they need no mirroring.
        foreach (float y in new[] { 0, .44f }) s.Add(Placards.Line(.02f, "#3f4378", (-.04f, y), (.04f, y)));
        // Brings the dashes in front of the stems, which stay within about .06 of the middle at
        // this height.
        return s.Move(0, 0, .1f);
    }

    /// <summary>A round table with a cloth, 1.1 wide, placed by its top.</summary>
    static Toy SpellTable()
    {
        // The folds grow from nothing at the top to 7% of the radius at the hem, where -p.Y * 2 is
        // 1. Max keeps the top itself flat. Ten is a whole number of waves, so the folds meet
        // where the angle jumps from π to -π.
        var s = Lathe(36, .02f, (0, -.5f), (.56f, -.5f), (.52f, -.04f), (.5f, 0), (0, 0))
            .Bend(static p => P(p.X * (1 + .07f * Sin(Atan2(p.X, p.Z) * 10) * Max(0, -p.Y * 2)), p.Y,
            p.Z * (1 + .07f * Sin(Atan2(p.X, p.Z) * 10) * Max(0, -p.Y * 2)))).Felt("#8d86ae", .5f);
        // Moved first and turned afterwards, so the stars go round the table in steps of 30
        // degrees. At this height the outermost fold reaches about .565, just inside their .57.
        for (int i = 0; i < 12; i++) s.Add(Star(.05f, .015f).Move(0, -.3f, .57f).Turn(i * 30).Metal(Brass));
        // The leg begins above the hem at -.5, so its upper end is hidden by the cloth.
        return s.Add(Lathe(16, .02f, (0, -6), (.1f, -6), (.09f, -.4f), (0, -.4f)).Wood(Walnut));
    }

    // ---------------------------------------------------------------- 335: two wagons

    /// <summary>A magician's wagon, 2.4 wide, with a porch at .6, room for three shutters at 1.7, and a roof at 2.94. It stands on the ground.</summary>
    static Toy SwapWagon()
    {
        // Wall, porch, roof and posts follow this, but wheels, stars and doorway have X values of
        // their own and must be changed with it.
        const float half = 1.2f;
        // The wall runs from .6, the top of the porch, to 2.84, the underside of the roof.
        var s = Box(2 * half, 2.24f, .12f, .02f).Move(0, 1.72f, -.2f).Paint("#6a6f9a")
            .Add(Box(2 * half + .1f, .1f, 1, .02f).Move(0, .55f, .2f).Wood(Oak),
            Box(2 * half + .3f, .1f, .8f, .03f).Move(0, 2.89f, .02f).Wood(Walnut),
            Box(.1f, 2.3f, .16f, .02f).Move(half, 1.72f, -.12f).Mirror().Paint(Cream),
            Box(2 * half, .1f, .16f, .02f).Move(0, 1.62f, -.08f).Paint(Cream),
            Box(.8f, .9f, .03f, .02f).Move(0, 1.06f, -.13f).Paint("#3d3a55"),
            Box(.05f, .96f, .05f, .01f).Move(.42f, 1.08f, -.12f).Mirror().Metal(Brass),
            Box(.9f, .05f, .05f, .01f).Move(0, 1.54f, -.12f).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Ringlet(.3f, .05f, 30, 8).Move(x * .85f, .32f, .5f).Wood(Oak), Ball(.07f, 12).Move(x * .85f, .32f, .5f).Metal(Brass),
                Star(.14f, .03f).Move(x * .83f, 1.1f, -.12f).Metal(Brass));
            // Each limb spans the whole wheel, so four of them, 45 degrees apart, make eight
            // spokes. They turn about the hub because the move comes last.
            for (int i = 0; i < 4; i++) s.Add(Limb(P(0, -.28f, 0), P(0, .28f, 0), .022f, .022f, 6).Turn(0, 0, i * 45)
                .Move(x * .85f, .32f, .5f).Wood(Oak));
        }
        return s;
    }

    /// <summary>A magician, 2.2 high, with a smoking wand in either hand, "arm1" and "arm2".</summary>
    static Toy WandMagician()
    {
        const string coat = "#4d4a6c", skin = "#ecc7a6";
        var toy = new Toy().Part("magician", "", P(0, 0, 0), Lathe(30, .03f, (0, 0), (.46f, 0), (.36f, .5f), (.27f, 1.1f),
            (.16f, 1.28f), (0, 1.3f)).Size(1, 1, .75f).Felt(coat, .5f),
            Cut([new(-.1f, .5f), new(.1f, .5f), new(.15f, 1.2f), new(-.15f, 1.2f)], .04f, .01f, .02f).Turn(0, -10).Move(0, .02f, .38f)
            .Felt(Cream, .5f), Egg(.08f, .05f, .04f, 12).Turn(0, 0, 14).Move(.08f, 1.19f, .22f).Mirror().Felt("#a2586a", .5f),
            Egg(.12f, .06f, .2f, 14).Move(.17f, .05f, .24f).Mirror().Gloss(Ink, .2f));
        // Hat and ribbon are separate shapes, so both need the same turn and move to stay
        // together.
        toy.Part("head", "magician", P(0, 1.46f, .02f), Egg(.23f, .25f, .22f, 26).Paint(skin), Eyes(.085f, .055f).Move(0, .05f, .18f),
            Ball(.05f, 12).Move(0, -.01f, .23f).Paint("#dfa98a"),
            Tube(.035f, .01f, 10, 1, P(0, -.07f, .21f), P(.12f, -.1f, .2f), P(.24f, -.03f, .14f), P(.28f, .06f, .12f)).Mirror()
            .Gloss(Ink, .3f), Lathe(30, .015f, (0, 0), (.34f, 0), (.34f, .035f), (.2f, .045f), (.23f, .5f), (0, .5f)).Turn(0, 0, -6)
            .Move(0, .19f, 0).Felt(coat, .5f), Band(.19f, .222f, .05f, .13f).Turn(0, 0, -6).Move(0, .19f, 0).Felt("#a2586a", .5f));
        foreach (int x in new[] { -1, 1 })
        {
            string n = x < 0 ? "1" : "2";
            // Offsets count from the shoulder, and x flips only their X. The smoke hangs from the
            // arm, just above the pale tip of the wand, and so follows when the arm moves.
            toy.Part("arm" + n, "magician", P(x * .24f, 1.12f, .04f),
                Limb(P(0, 0, 0), P(x * .42f, .1f, .12f), .1f, .085f, 12).Felt(coat, .5f),
                Ball(.085f, 14).Move(x * .5f, .13f, .14f).Felt(Snow, .5f),
                Limb(P(x * .5f, .08f, .14f), P(x * .7f, .5f, .18f), .022f, .018f, 8).Gloss(Ink, .2f),
                Limb(P(x * .68f, .45f, .18f), P(x * .72f, .54f, .18f), .026f, .024f, 8).Paint(Cream))
                .Part("smoke" + n, "arm" + n, P(x * .74f, .62f, .18f), Ball(.09f, 14).Add(Ball(.12f, 14).Move(x * .06f, .14f, 0),
                Ball(.08f, 14).Move(-x * .03f, .28f, 0)).Felt("#dcd7ea", .8f));
        }
        // two trails of stars, which pass each other above his hat from wagon to wagon
        var stars = new Solid();
        for (int i = 0; i <= 12; i++) foreach (int x in new[] { -1, 1 })
        {
            // Runs from -1 through 0 at the seventh star to 1; the float divisor keeps the
            // fractions.
            float along = i / 6f - 1;
            // One trail runs to the right and the other to the left, with stars that grow from
            // .035 to .143. Both are arcs, .26 apart in height: they pass the middle at 2.75 and
            // 2.49 and end at 2.25 and 1.99.
            stars.Add(Star(.035f + .009f * i, .02f).Turn(0, 0, i * 25).Move(x * along * 1.25f, 2.62f + x * .13f - .5f * along * along, .1f)
                .Glow(x < 0 ? "#ffd45e" : "#ff9fc0"));
        }
        return toy.Part("stars", "magician", P(0, 0, 0), stars);
    }

    /// <summary>The friend's helmet, on a melon.</summary>
    static Toy LostHelmet() => Lathe(24, .012f, (.22f, 0), (.29f, .01f), (.29f, .05f), (.26f, .07f), (.2f, .2f), (.08f, .28f), (0, .29f))
        .Metal(Brass, .25f).Add(Tube(.06f, .03f, 12, 1, P(0, .26f, .02f), P(0, .42f, 0),
        P(0, .44f, -.18f), P(0, .28f, -.34f)).Felt("#b8505a", .5f));

    // ---------------------------------------------------------------- 336: rabbits

    static Solid RabbitEars(float apart, float high) => Egg(.09f, high, .05f, 20).Turn(0, 0, -8).Move(apart, high * .95f, 0).Mirror()
        .Felt(Snow, .6f).Add(Egg(.05f, high * .8f, .03f, 16).Turn(0, 0, -8).Move(apart, high * .95f, .035f).Mirror()
        .Felt(SchoolOfMagic.Rose, .5f));

    /// <summary>A top hat on a cart, 1.5 wide, upside down and with round eyes. It rolls on the ground.</summary>
    static Toy HatCart(string felt, string ribbon)
    {
        // The profile goes up the outside, over the brim and down into a shallow hollow that is
        // closed at 1.2. The hat starts at .34, which is the top of the plank below it.
        var hat = Lathe(34, .02f, (0, .34f), (.5f, .34f), (.56f, 1.3f), (.8f, 1.42f), (.8f, 1.48f), (.52f, 1.42f), (.5f, 1.3f), (0, 1.2f))
            .Felt(felt, .5f).Add(Band(.55f, .59f, 1.08f, 1.24f).Felt(ribbon, .5f), Face(.42f).Move(0, .84f, .55f),
            Box(1.5f, .1f, .8f, .02f).Move(0, .29f, 0).Wood(Oak));
        var toy = new Toy().Part("cart", "", P(0, 0, 0), hat);
        foreach (int x in new[] { -1, 1 })
        {
            // Built around its own hub, so that the part can spin in place.
            var wheel = Ringlet(.17f, .04f, 24, 6).Wood(Walnut).Add(Limb(P(0, -.16f, 0), P(0, .16f, 0), .02f, .02f, 6).Wood(Walnut),
                Limb(P(-.16f, 0, 0), P(.16f, 0, 0), .02f, .02f, 6).Wood(Walnut), Ball(.045f, 10).Metal(Brass));
            toy.Part(x < 0 ? "wheel1" : "wheel2", "cart", P(x * .5f, .2f, .42f), wheel);
        }
        return toy;
    }

    /// <summary>"ears" look over the brim, 1.5 above the ground, and "rabbit" hops out with a tray on them, "1".</summary>
    static Toy RabbitHat()
    {
        var toy = HatCart("#56527a", "#b9a0c4");
        // The ears hang from the cart and not from the rabbit, so moving "rabbit" alone leaves
        // them behind.
        toy.Part("ears", "cart", P(0, 1.3f, 0), RabbitEars(.14f, .36f));
        var rabbit = Egg(.3f, .27f, .25f, 26).Felt(Snow, .6f)
            .Add(Eyes(.12f, .075f).Move(0, .05f, .2f), Egg(.1f, .07f, .08f, 14).Move(0, -.08f, .22f).Felt(SchoolOfMagic.Light, .5f),
            Ball(.035f, 10).Move(0, -.03f, .3f).Gloss(SchoolOfMagic.Rose, .3f),
            Box(.07f, .07f, .02f, .008f).Move(0, -.15f, .27f).Paint(Cream),
            Egg(.3f, .34f, .22f, 22).Move(0, -.46f, 0).Felt(Snow, .6f),
            Limb(P(.24f, -.4f, .05f), P(.56f, -.16f, .1f), .07f, .06f, 10).Mirror().Felt(Snow, .6f));
        // The body reaches down to 1.1, below the brim, so the rabbit seems to sit in the hat. The
        // plank is lowered so that "1" lies on its upper face, 2.3 above the ground at rest.
        return toy.Part("rabbit", "cart", P(0, 1.9f, 0), rabbit)
            .Part("1", "rabbit", P(0, .4f, .05f), Box(1.5f, .05f, .5f, .015f).Move(0, -.03f, 0).Wood(Plank),
            Box(1.54f, .07f, .03f, .01f).Move(0, -.02f, .26f).Metal(Brass));
    }

    /// <summary>A donkey in a hat that is far too small: his ears don't end at all. He moves as a "rabbit", with a tray above his head, "1".</summary>
    static Toy HatDonkey()
    {
        const string grey = "#9a94a0";
        var toy = HatCart("#7a4f68", Cream);
        // They start at about the height of the brim and end near 3.2.
        toy.Part("ears", "cart", P(0, 1.4f, 0), Egg(.12f, .85f, .06f, 22).Turn(0, 0, -12).Move(.3f, .95f, 0).Mirror().Felt(grey, .6f),
            Egg(.07f, .7f, .04f, 18).Turn(0, 0, -12).Move(.3f, .95f, .04f).Mirror().Felt(SchoolOfMagic.Rose, .5f));
        var donkey = Egg(.34f, .36f, .3f, 28).Felt(grey, .6f)
            .Add(Egg(.25f, .2f, .26f, 24).Move(0, -.2f, .24f).Felt(SchoolOfMagic.Light, .6f), Eyes(.15f, .09f).Move(0, .1f, .24f),
            Ball(.035f, 10).Move(.09f, -.14f, .47f).Mirror().Paint(Ink), Smile(.14f, .05f, .016f).Move(0, -.26f, .48f),
            Egg(.36f, .36f, .26f, 22).Move(0, -.56f, 0).Felt(grey, .6f),
            Limb(P(.28f, -.44f, .05f), P(.7f, .34f, .05f), .08f, .07f, 10).Mirror().Felt(grey, .6f),
            Egg(.1f, .1f, .16f, 14).Move(0, .34f, .08f).Felt(Walnut, .6f));
        // Part names match those of RabbitHat, so the same moves fit both. This tray is wider and
        // higher, and the raised hands just reach its underside.
        return toy.Part("rabbit", "cart", P(0, 1.95f, 0), donkey)
            .Part("1", "rabbit", P(0, .46f, .05f), Box(1.9f, .06f, .5f, .015f).Move(0, -.03f, 0).Wood(Plank),
            Box(1.94f, .08f, .03f, .01f).Move(0, -.02f, .26f).Metal(Brass));
    }
}

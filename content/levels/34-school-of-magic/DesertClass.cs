/*
 * Maps model names to the functions that build them. Each builder shapes solids from simple forms,
 * colours them and hangs them on a Toy as named parts: Part opens a part under a parent at an
 * offset, and On adds more shape to a part that is already there. Whatever has to move or carry
 * something gets a part of its own, and the rest is merged into its parent. The builders share
 * only constants and keep nothing between calls. Lunch alone returns loose layers, from which both
 * the whole sandwich and its pieces are made.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 337 to 339: a sphinx who winks, a genie whose moustache is a shelf, and carpets that flap.</summary>
public sealed class DesertClass : Chapter
{
    /// <summary>
    /// Both lunch entries call Lunch afresh, so a change to a layer shows in the whole sandwich and
    /// in its pieces alike.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("winking-sphinx", Kind.Thing, Sphinx) { Finest = .5f },
        new("sphinx-metronome", Kind.Thing, Metronome) { Finest = .6f },
        new("shelf-genie", Kind.Thing, Genie) { Finest = .5f },
        new("genie-lunch", Kind.Hanging, static () => new Solid().Add(Lunch())) { Finest = .6f },
        new("genie-lunch.pieces", Kind.Thing, static () => Drinks.Pieces(Lunch())),
        new("flapping-carpet", Kind.Hanging, Carpet) { Finest = .6f },
    ];

    const string Sand = "#dec59c", Shadow = "#c3a67c", Stripe = "#8fa3b5", Hollow = "#4a3f52";

    // ---------------------------------------------------------------- 337: the sphinx

    /// <summary>
    /// A sphinx, 6 wide and 4 high, with lids over whatever is in her eyes, "1" and "2", her mouth, "3" to "5", and a third eye, "6". Her crown is at 3.94 and her paws at .7. She lies on
    /// the ground.
    /// </summary>
    static Toy Sphinx()
    {
        // The slab is .5 thick around its middle, so moving it back by .35 puts its front at z
        // -.1. The stripes below are centred on that plane and stand out by half.
        var s = Cut([new(-1.35f, 3.7f), new(1.35f, 3.7f), new(1.95f, 3.1f), new(2.5f, 1.5f), new(2.85f, 0), new(-2.85f, 0),
            new(-2.5f, 1.5f), new(-1.95f, 3.1f)], .5f, .1f, .3f).Move(0, 0, -.35f).Paint(Sand, roughness: .8f);
        for (int i = 0; i < 7; i++)
        {
            // Inner ends follow the face: x0 is smallest, 1.1, at i = 4, where y is 2.18 and the
            // face, centred at 2.2, is widest. Outer ends follow the slab, which narrows faster
            // higher up, hence the larger factor above i = 3.
            float y = .3f + i * .47f, x0 = 1.1f + .2f * Abs(i - 4), x1 = 2.78f - .2f * i * (i > 3 ? 1.15f : .7f);
            // Drops a stripe that has no length left. At i = 5 it runs from 1.3 to 1.63 and stays;
            // at i = 6 it would run backwards, from 1.5 to 1.4.
            if (x1 > x0 + .1f) s.Add(Limb(P(x0, y + .1f, -.1f), P(x1, y, -.1f), .09f, .1f, 8).Mirror().Paint(Stripe, roughness: .8f));
        }
        s.Add(Egg(1.5f, 1.62f, .6f, 44).Move(0, 2.2f, 0).Paint(Sand, roughness: .8f),
            Box(2.9f, .34f, .7f, .08f).Move(0, 3.77f, .05f).Paint(Stripe, roughness: .8f),
            Box(2.7f, .08f, .74f, .02f).Move(0, 3.66f, .06f).Metal(Brass),
            Tube(.14f, .17f, 14, 1, P(0, 2.62f, .58f),
            P(0, 2.35f, .72f), P(0, 2.16f, .78f)).Add(Ball(.13f, 14).Move(.13f, 2.13f, .66f).Mirror()).Paint(Shadow,
            roughness: .8f), Egg(.16f, .1f, .06f, 16).Move(1.05f, 2.05f, .42f).Mirror().Paint(Cheek, roughness: .8f));
        // paws
        s.Add(Limb(P(1.85f, .38f, -.1f), P(1.85f, .34f, 1.5f), .36f, .34f, 18).Mirror().Paint(Sand, roughness: .8f),
            Box(.74f, .06f, 1, .02f).Move(1.85f, .69f, 1.1f).Mirror().Paint(Stripe, roughness: .8f));
        // Three toes for each paw, the middle one .04 further forward than its neighbours.
        for (int i = -1; i <= 1; i++) s.Add(Egg(.12f, .16f, .1f, 12).Move(1.85f + i * .2f, .2f, 1.82f - .04f * Abs(i)).Mirror()
            .Paint(Shadow, roughness: .8f));
        var toy = new Toy().Part("sphinx", "", P(0, 0, 0), s);
        // The sides are built one by one instead of mirrored, because each brow and lid needs its
        // own part. Side -1 gets the names ending in 1, which matches the place "1" at x -.66. A
        // lid's origin is at the upper rim of its eye, 2.98 against a centre of 2.62, so turning
        // the part swings the lid from there.
        foreach (int x in new[] { -1, 1 })
            toy.On("sphinx", Egg(.34f, .34f, .07f, 26).Move(x * .66f, 2.62f, .5f).Paint(Hollow),
                Ringlet(.35f, .05f, 30, 8).Move(x * .66f, 2.62f, .52f).Paint(Stripe, roughness: .8f))
                .Part(x < 0 ? "brow1" : "brow2", "sphinx", P(x * .66f, 3.08f, .56f), Tube(.06f, .05f, 8, 1, P(-.34f, -.04f, 0),
                P(0, .05f, .03f), P(.34f, -.04f, 0)).Paint("#7d6a5c", roughness: .8f))
                .Part(x < 0 ? "lid1" : "lid2", "sphinx", P(x * .66f, 2.98f, .5f), Eyelid(.35f, .35f));
        // Hollow and rim go on "sphinx" so that they stay put when the lid moves. The unit ring is
        // squeezed to .8 by .29, just outside the hollow of .78 by .27.
        toy.On("sphinx", Egg(.78f, .27f, .07f, 30).Move(0, 1.62f, .52f).Paint(Hollow),
            Ringlet(1, .05f, 40, 8).Size(.8f, .29f, 1).Move(0, 1.62f, .54f).Paint("#b9897c", roughness: .8f))
            .Part("lid3", "sphinx", P(0, 1.9f, .52f), Eyelid(.79f, .27f))
            .On("sphinx", Egg(.28f, .28f, .07f, 24).Move(0, 3.28f, .4f).Paint(Hollow))
            .Part("lid4", "sphinx", P(0, 3.57f, .4f), Eyelid(.3f, .29f));
        // These parts have no shape and only mark places. Their depth lies between the hollow and
        // the bulge of the closed lid: for the eyes, .68 is in front of .57 and behind 1.0.
        // Something deeper would poke through the lid.
        return toy.Part("1", "sphinx", P(-.66f, 2.42f, .68f)).Part("2", "sphinx", P(.66f, 2.42f, .68f))
            .Part("3", "sphinx", P(-.44f, 1.46f, .68f)).Part("4", "sphinx", P(0, 1.44f, .68f)).Part("5", "sphinx", P(.44f, 1.46f, .68f))
            .Part("6", "sphinx", P(0, 3.12f, .56f));

        // Half a ball that hangs on its upper edge, with lashes below.
        static Solid Eyelid(float wide, float high) => Egg(wide, high, .5f, 30).Keep(static p => p.Z > -.02f).Move(0, -high, 0)
            .Paint(Shadow, roughness: .8f)
            .Add(Tube(.03f, .03f, 8, 1, [.. Enumerable.Range(0, 9).Select(i => (i / 4f - 1) * .85f)
            .Select(x => P(x * wide, -high - high * .45f * Sqrt(1 - x * x), .5f * Sqrt(Max(0, 1 - x * x - .2f * (1 - x * x)))
            + .02f))]).Paint("#5d4a48"));
    }

    /// <summary>A metronome, .8 wide and 1.2 high, whose finger leans to the left. It stands on the ground.</summary>
    static Toy Metronome() => new Toy().Part("box", "", P(0, 0, 0),
        Cut([new(-.42f, 0), new(.42f, 0), new(.22f, 1.1f), new(-.22f, 1.1f)], .4f, .04f, .04f).Wood(Walnut),
        Cut([new(-.31f, .36f), new(.31f, .36f), new(.17f, 1.02f), new(-.17f, 1.02f)], .03f, .01f, .01f).Move(0, 0, .215f).Paint(Cream),
        Face(.24f).Move(0, .2f, .23f))
        .Part("finger", "box", P(0, .38f, .26f), Limb(P(0, 0, 0), P(0, .86f, 0), .022f, .018f, 8).Metal(Brass, .2f),
        Cut([new(-.06f, 0), new(.06f, 0), new(.1f, .16f), new(-.1f, .16f)], .06f, .015f, .02f).Move(0, .52f, 0).Gloss("#a2586a", .3f));

    // ---------------------------------------------------------------- 338: the genie

    /// <summary>A genie who rises out of a lamp. His moustache, 5 wide, is a shelf 1.9 above the ground; the spout of his lamp is at .62, .8 to the left. "genie" is his head.</summary>
    static Toy Genie()
    {
        const string skin = "#7f9fb8", steam = "#9fa3cf", cloud = "#c3c2e4";
        // The right half of the outline, from the middle of the top edge round the curled tip to
        // the middle of the lower edge. The top is flat at y 0 as far as x 2.36, and that is the
        // surface things stand on.
        Vector2[] half = [new(0, 0), new(2.36f, 0), new(2.44f, .2f), new(2.56f, .24f), new(2.58f, .02f), new(2.4f, -.17f),
            new(1.6f, -.26f), new(.8f, -.36f), new(.3f, -.32f), new(0, -.16f)];
        // The left half is the right one with x negated, in reverse order so that the outline
        // keeps running round. The first point is left out since it lies on the straight top edge,
        // and the last is not repeated because both halves share it: 9 + 8 = 17 points.
        var shelf = Cut([.. half.Skip(1), .. half.Skip(1).SkipLast(1).Reverse().Select(static p =>
            new Vector2(-p.X, p.Y))], .62f, .04f, .05f).Felt("#4f4560", .7f);
        for (int i = 0; i < 3; i++) shelf.Add(Tube(.014f, .01f, 6, 1, P(.2f, -.1f - i * .06f, .32f), P(1.1f, -.06f - i * .07f, .32f),
            P(2 - i * .2f, -.04f - i * .05f, .32f)).Mirror().Felt("#73688a", .7f));
        // Only the bowl is flattened to .8 of its depth; spout, handle and face are added after
        // Size and keep their proportions.
        var lamp = Lathe(34, .02f, (0, 0), (.3f, 0), (.2f, .1f), (.56f, .3f), (.5f, .48f), (.3f, .56f), (0, .58f)).Size(1, 1, .8f)
            .Metal(Brass, .2f).Add(Tube(.16f, .08f, 14, 1, P(-.36f, .3f, 0), P(-.58f, .38f, 0),
            P(-.74f, .54f, 0), P(-1, .6f, 0)).Metal(Brass, .2f), Ringlet(.22f, .045f, 24, 8).Move(.68f, .36f, 0).Metal(Brass,
            .2f), Face(.26f).Move(.05f, .36f, .44f));
        // The moustache belongs to "lamp" and not to "genie", so the shelf and what stands on it
        // stay still when the head moves. Its top comes to 1.9.
        var toy = new Toy().Part("lamp", "", P(0, 0, 0), lamp, shelf.Move(0, 1.9f, .06f));
        // Nine puffs widen from .13 to .49 while they rise from .6 to 1.6 and drift back behind
        // the shelf. The sideways sway fades as i grows, so the column ends almost in the middle,
        // below the head.
        for (int i = 0; i < 9; i++) toy.On("lamp", Ball(.13f + i * .045f, 18).Size(1, .8f, .9f).Move(.16f * Sin(i * .9f) * (1 - i / 9f),
            .6f + i * .125f, -.05f - i * .05f).Felt(i % 2 == 0 ? steam : cloud, .8f));
        // This hand, at 1.56, touches the underside of the shelf, which is at about 1.64 there, so
        // he seems to hold it up.
        toy.On("lamp", Tube(.16f, .12f, 12, 1, P(.5f, 1.5f, -.3f), P(1.1f, 1.15f, 0), P(1.62f, 1.3f, .1f), P(1.7f, 1.52f, .12f))
            .Paint(skin), Ball(.17f, 16).Move(1.7f, 1.56f, .14f).Paint(skin),
            Ringlet(.14f, .035f, 18, 6).Turn(0, 90).Move(1.68f, 1.4f, .11f).Metal(Brass));
        // his other hand puts something down from above
        toy.On("lamp", Tube(.19f, .12f, 14, 1, P(-.7f, 2.3f, -.8f), P(-1.3f, 3.15f, -.6f), P(-1.64f, 3.3f, -.1f), P(-1.56f, 2.96f, .24f))
            .Paint(skin), Egg(.18f, .15f, .16f, 18).Move(-1.54f, 2.86f, .26f).Paint(skin),
            Ringlet(.145f, .035f, 18, 6).Turn(0, 90).Move(-1.58f, 3.03f, .2f).Metal(Brass));
        // The fingertips end at about 2.54, which leaves some .64 above the shelf for whatever he
        // puts down.
        for (int i = -1; i <= 1; i++) toy.On("lamp", Limb(P(-1.53f + i * .11f, 2.8f, .3f), P(-1.52f + i * .12f, 2.58f, .32f), .05f, .04f, 10)
            .Paint(skin));
        // Positions here count from the head's own origin. Its front, at z -.33, stays behind the
        // back of the shelf at -.25; only the nose reaches over it, and that is well above 1.9.
        toy.Part("genie", "lamp", P(0, 2.1f, -.95f), Egg(.92f, .98f, .62f, 36).Move(0, .4f, 0).Paint(skin),
            Eyes(.33f, .19f).Move(0, .72f, .46f),
            Tube(.06f, .04f, 8, 1, P(.14f, 1.0f, .56f), P(.36f, 1.1f, .52f), P(.62f, .98f, .42f)).Mirror().Felt("#4f4560", .7f),
            Egg(.2f, .17f, .2f, 20).Move(0, .58f, .64f).Paint("#92b0c6"), Egg(.12f, .2f, .08f, 16).Move(.93f, .5f, 0).Mirror().Paint(skin),
            Ringlet(.1f, .025f, 18, 6).Move(.98f, .24f, .04f).Mirror().Metal(Brass),
            Egg(.84f, .34f, .62f, 32).Move(0, 1.26f, -.02f).Felt(Cream, .5f), Tube(.11f, .11f, 10, 1, P(-.78f, 1.14f, .2f),
            P(-.3f, 1.22f, .6f), P(.3f, 1.38f, .56f), P(.74f, 1.42f, .2f)).Felt("#d9cfe4", .5f), Disc(.13f, .08f, .02f, 20).Move(0, 1.34f,
            .66f).Metal(Brass), Tube(.07f, .02f, 10, 1, P(0, 1.42f, .6f), P(.04f, 1.7f, .5f), P(.16f, 1.84f, .4f)).Felt("#8f84b0", .7f));
        return toy;
    }

    /// <summary>A sandwich, .46 wide and .4 high, with an olive on a stick, by its layers.</summary>
    static Solid[] Lunch()
    {
        Vector2[] slice = [new(-.23f, 0), new(.23f, 0), new(.23f, .26f), new(.15f, .32f), new(-.15f, .32f), new(-.23f, .26f)];
        // The fillings are 2 to 6 percent larger than the bread, so their edges show. Depths are
        // spaced so that no two slices touch: the front bread ends at .065 and the leaf begins at
        // .055.
        return [Layer(1, .05f, .09f).Felt("#f0d29a", .5f), Layer(1, .05f, -.09f).Felt("#f0d29a", .5f), Layer(1.06f, .03f, .04f).Felt(Leaf),
            Layer(1.02f, .04f, 0).Gloss(Coral, .4f), Layer(1.05f, .03f, -.04f).Gloss(Sun, .4f),
            Limb(P(0, .2f, 0), P(0, .48f, 0), .01f, .01f, 6).Wood(Oak).Add(Ball(.05f, 12).Move(0, .44f, 0).Gloss("#7f9a3c", .3f))];

        // Scales the outline from the middle of its base, so all slices stand on y 0 and larger
        // ones grow only sideways and upwards. The thickness is not scaled.
        Solid Layer(float size, float thick, float z) => Cut(slice.Select(p => p * size), thick, .01f, .04f).Move(0, 0, z);
    }

    // ---------------------------------------------------------------- 339: carpets

    /// <summary>Degrees by which carpets lean forward, so that their pattern can be seen.</summary>
    const float Slope = 34;

    /// <summary>A carpet with a drowsy face, 2.9 wide: "wing1" and "wing2" flap and carry stands, "1" and "2", with a second board .34 higher. With its "seal" it is an envelope. It is placed by its middle.</summary>
    static Toy Carpet()
    {
        const string cloth = "#6a6c9c", hem = "#d9c48e", rose = "#9d7f9c";
        // Only the strip of cloth is tilted; the face is added after Turn and hangs upright from
        // its front edge, which the slope brings to about y -.31, z .46. The drowsy lids are cut
        // with Keep before Move, because the test on Y counts from the middle of the egg.
        var middle = Box(.5f, .05f, 1.1f, .02f).Turn(0, Slope).Felt(cloth, .6f)
            .Add(Cut([new(-.5f, .02f), new(.5f, .02f), new(.46f, -.44f), new(.2f, -.56f),
            new(-.2f, -.56f), new(-.46f, -.44f)], .05f, .015f, .05f).Felt(cloth, .6f).Add(
            Tube(.022f, .022f, 6, 1, P(-.45f, -.42f, .03f), P(-.2f, -.52f, .03f), P(.2f, -.52f, .03f), P(.45f, -.42f, .03f)).Felt(hem),
            Egg(.13f, .14f, .05f, 20).Move(.2f, -.18f, .02f).Mirror().Paint(Snow),
            Ball(.06f, 12).Size(1, 1, .5f).Move(.2f, -.23f, .07f).Mirror().Paint(Ink),
            Egg(.145f, .15f, .075f, 20).Keep(static p => p.Y > -.01f).Move(.2f, -.18f, .025f).Mirror().Felt(rose, .6f),
            Smile(.12f, .05f, .014f).Move(0, -.38f, .04f)).Move(0, -.28f, .5f));
        // The fringe is longest in the middle, down to -.94, and .06 shorter at both ends.
        for (int i = 0; i < 7; i++) middle.Add(Limb(P(-.36f + i * .12f, -.78f, .5f),
            P(-.37f + i * .123f, -.94f + .02f * Abs(i - 3), .51f), .018f, .025f, 6).Felt(hem));
        var toy = new Toy().Part("carpet", "", P(0, 0, 0), middle);
        foreach (int x in new[] { -1, 1 })
        {
            // A wing reaches from 0 to 1.2 on its own side, so its origin is the hinge. Each
            // smaller panel is .005 thicker and .002 higher than the one around it, which puts the
            // tops at .0225, .027 and .0315 and keeps the surfaces from coinciding.
            var wing = Box(1.2f, .045f, 1.1f, .018f).Move(x * .6f, 0, 0).Felt(cloth, .6f)
                .Add(Box(1.04f, .05f, .94f, .01f).Move(x * .6f, .002f, 0).Felt(hem, .6f),
                Box(.96f, .055f, .86f, .01f).Move(x * .6f, .004f, 0).Felt(rose, .6f),
                Lid(.32f, .06f, 28).Move(x * .6f, .036f, 0).Felt(cloth, .6f), Lid(.2f, .06f, 24).Move(x * .6f, .042f, 0).Felt(hem, .6f));
            for (int i = 0; i < 6; i++) wing.Add(Limb(P(x * 1.19f, 0, -.45f + i * .18f),
                P(x * 1.33f, -.02f, -.46f + i * .184f), .018f, .026f, 6).Felt(hem));
            // The hinge at .1 lies inside the middle strip, which is .25 to each side, so no gap
            // opens there. The slope is turned into the wing's shape and not into its part, so the
            // stand on it stays level. The stand's origin is the top of its lower board, and the
            // upper one ends at .34. The rod is at the back, out of the way of what is put there.
            toy.Part(x < 0 ? "wing1" : "wing2", "carpet", P(x * .1f, 0, 0), wing.Turn(0, Slope))
                .Part(x < 0 ? "1" : "2", x < 0 ? "wing1" : "wing2", P(x * .55f, .17f, 0),
                Box(.3f, .03f, .3f, .01f).Move(0, -.015f, 0).Wood(Plank), Box(.3f, .03f, .3f, .01f).Move(0, .325f, 0).Wood(Plank),
                Limb(P(0, -.16f, -.12f), P(0, .33f, -.12f), .02f, .02f, 8).Metal(Brass));
        }
        // The envelope is a part of its own in front of the face. The lines of its flap lie at
        // .035, just proud of the paper's front at .03, and the wax, which would otherwise lie
        // flat, is turned by 90 degrees to face forward.
        return toy.Part("seal", "carpet", P(0, .1f, .6f), Box(1.5f, .95f, .06f, .02f).Felt(Cream, .6f).Add(Tube(.014f, .014f, 6, 1,
            P(-.72f, .44f, .035f), P(0, -.04f, .035f), P(.72f, .44f, .035f)).Paint("#a79a86"), Lid(.14f, .05f, 20).Turn(0, 90).Move(0,
            -.04f, .07f).Gloss("#a2586a", .3f)));
    }
}

/*
 * Builds the toys for a dance by the water, a signboard and a great tree that ripens. Models hands
 * the builder methods over without calling them, and they return a Toy whose named parts hang from
 * one another. Numbered parts are places or loads, while named ones such as "fish", "wing" or
 * "red" can be moved, scaled or shown apart from the rest. Small shared shapes come from Farm,
 * Plumage and Placards. Positions are written out as numbers in several places that must agree,
 * such as hip and leg or pipe and stands.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 281 and 282: a puffer fish plays the bagpipes, and a heron leads a waltz. Far back, the great tree ripens.</summary>
public sealed class HarvestDance : Chapter
{
    /// <summary>
    /// The sign needs a lambda because its two boards come from the same method with different
    /// arguments: first the spread wing, then the folded one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("harvest-floor", Kind.Hanging, Floor) { Finest = .5f, Look = Look.Harbour },
        new("puffer-piper", Kind.Hanging, Piper) { Finest = .4f, Look = Look.Harbour },
        new("pig-wreath", Kind.Hanging, Wreath) { Finest = .5f },
        new("pyramid-shelves", Kind.Hanging, Shelves) { Finest = .5f, Look = Look.Harbour },
        new("heron-partner", Kind.Hanging, Heron) { Finest = .5f, Look = Look.Harbour },
        new("wing-sign", Kind.Thing, () => Placards.Held(1.1f, (HeronOnBoard(isOpen: true), 1.1f), (HeronOnBoard(isOpen: false), 1.1f)))
            { Finest = .56f },
        new("harvest-tree", Kind.Thing, GreatTree) { Finest = .36f },
    ];

    /// <summary>A dance floor on posts, 4.6 wide, with "steps" on the garland along its front. It is placed by its top.</summary>
    static Toy Floor()
    {
        const string cloth = "#d8b27e", hem = "#b98a5c";
        var s = new Solid();
        // Eight planks, .15 deep at steps of .155, leave narrow gaps. They are lowered by half
        // their thickness, so the dancing surface is at exactly 0.
        for (int i = 0; i < 8; i++) s.Add(Box(4.6f, .08f, .15f, .015f).Move(0, -.04f, .54f - i * .155f)
            .Wood(i % 3 == 0 ? "#c99660" : Plank));
        s.Add(Box(4.66f, .13f, .05f, .015f).Move(0, -.07f, .66f).Wood(Walnut));
        // Twelve pennants, .38 wide at steps of .382, fill the front from edge to edge. An ear on
        // an even one starts .12 above the cloth's point, so it seems sewn on.
        for (int i = 0; i < 12; i++)
        {
            float x = -2.1f + i * .382f;
            s.Add(Cut([new(-.19f, 0), new(.19f, 0), new(.16f, -.46f), new(0, -.56f), new(-.16f, -.46f)], .03f, .008f, .03f)
                .Move(x, -.12f, .68f).Felt(i % 2 == 0 ? cloth : Cream, .6f));
            if (i % 2 == 0) s.Add(Farm.Ear(.26f, hem).Move(x, -.56f, .71f));
        }
        // the steps, for who forgets them: four leaps to each side
        var steps = new Solid();
        // Multiplying x and turn by side mirrors the row: red to the left, blue to the right.
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
            {
                string colour = side < 0 ? "#d6453c" : "#23809c";
                steps.Add(Egg(.1f, .15f, .02f, 10).Move(0, .05f, 0).Add(Egg(.075f, .07f, .02f, 8).Move(0, -.13f, 0))
                    .Turn(0, 0, side * (i % 2 == 0 ? -10 : -26)).Move(side * (.46f + i * .44f), -.33f, .73f).Paint(colour));
                // An arc covers .86 of a step of .44, which leaves a gap of .06 before the next
                // leap. For i = 0 it runs from .06 to .44. The sine is zero at both ends, so a
                // leap starts and lands at -.14.
                steps.Add(Tube(.022f, .022f, 4, 1, [.. Enumerable.Range(0, 6).Select(k => k / 5f)
                    .Select(t => P(side * (.06f + (i + t * .86f) * .44f), -.14f + .17f * Sin(t * PI), .75f))]).Paint(Snow));
            }
        // Posts run down to -5, far under the floor, so that their ends stay out of the way. The
        // front pair stands wide and the back pair close together.
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * 2.2f, -.1f, .55f), P(x * 2.2f, -5, .55f), .07f, .08f, 10).Wood(Oak),
                Limb(P(x * 1.1f, -.1f, -.45f), P(x * 1.1f, -5, -.45f), .07f, .08f, 10).Wood(Oak),
                Limb(P(x * 2.2f, 0, -.5f), P(x * 2.2f, .62f, -.5f), .035f, .035f, 8).Wood(Walnut),
                Ball(.08f, 14).Move(x * 2.2f, .68f, -.5f).Glow(Lamp));
        // The steps are a part of their own, so they can be handled without touching the floor.
        return new Toy().Part("floor", "", P(0, 0, 0), s).Part("steps", "floor", P(0, 0, 0), steps);
    }

    // ---------------------------------------------------------------- 281: he needs air for every verse

    /// <summary>
    /// A puffer fish who is his own bagpipes. His pipe winds round him and carries "1" to "8", from the outside to his mouth; "9" to "13" are piles before him. "fish" grows
    /// and shrinks. He is placed by the middle of his belly.
    /// </summary>
    static Toy Piper()
    {
        const string back = "#7da3b0", pale = "#f6ead2", fin = "#dc9a5e", pipe = "#7b4d36";
        // Gives a point on the pipe's spiral for an angle in degrees, counted from the right and
        // going up. The radius shrinks steadily: 2.02 at -30 and about 1.41 at 282. Where the sine
        // is negative, below him, the pipe comes forward by up to .5, so that it can reach his
        // mouth from the front. Pipe, bell and stands all use it, so they stay together when it
        // changes.
        Vector3 On(float degrees)
        {
            float a = degrees * Angles.Degree, r = 2.02f - (degrees + 30) * .00195f;
            return P(r * Cos(a), r * .86f * Sin(a), .12f + .5f * Max(0, -Sin(a)));
        }
        // Twenty-eight points go from -42 to about 293 degrees, and three more lead up to the
        // lips. The last one, (.06, -.24, 1.02), lies at the ring of his mouth, whose middle is
        // (0, -.23, .98) when the offsets of the face are added up.
        var s = Tube(.055f, .04f, 10, 1, [.. Enumerable.Range(0, 28).Select(i => On(-42 + i * 12.4f)), P(.42f, -.86f, .86f),
            P(.2f, -.5f, 1.04f), P(.06f, -.24f, 1.02f)]).Metal(Brass);
        // the bell at its far end
        s.Add(Lathe(24, .015f, (0, 0), (.06f, 0), (.08f, .16f), (.2f, .32f), (.15f, .32f), (0, .2f)).Turn(0, 0, 140).Move(On(-42))
            .Metal(Brass));
        // three drones behind his shoulder, with cords
        for (int k = 0; k < 3; k++)
        {
            // A drone's parts are placed by their distance along its direction, so collars and
            // caps fit whatever the tilt. The feet are .12 apart and the tops .32, which makes
            // them fan out. The two ends must differ, since a vector of no length cannot be
            // normalised.
            Vector3 from = P(.16f + k * .12f, .62f, -.3f), to = P(.16f + k * .32f, 1.72f + .1f * (k % 2), -.42f),
                way = Vector3.Normalize(to - from);
            s.Add(Limb(from, to, .055f, .06f, 12).Wood(pipe), Limb(to - way * .14f, to + way * .14f, .1f, .12f, 14).Wood("#95603f"),
                Limb(to - way * .04f, to + way * .02f, .125f, .125f, 14).Paint(Cream),
                Limb(from + way * .4f, from + way * .46f, .085f, .085f, 12).Paint(Cream));
        }
        s.Add(Tube(.022f, .022f, 8, 1, P(.2f, 1.2f, -.28f), P(.36f, 1.06f, -.24f), P(.52f, 1.22f, -.28f),
            P(.64f, 1.08f, -.26f), P(.76f, 1.26f, -.3f)).Felt("#b5603f"));
        // the cask that he sits on
        s.Add(Lathe(36, .03f, (0, -4), (.5f, -4), (.72f, -2.2f), (.62f, -.82f), (0, -.82f)).Wood("#a9764d"));
        // The outer radius follows the cask's bulge: .75 at -2.1 and .67 at -1.05, a little more
        // than the wood at those heights.
        foreach (float y in new[] { -1.05f, -1.5f, -2.1f }) s.Add(Band(.5f, .75f - .08f * Abs(y + 2.1f), y - .05f, y + .05f)
            .Metal("#8d8f96"));
        var toy = new Toy().Part("pier", "", P(0, 0, 0), s);
        // Angles for the places "1" to "8". They must stay between -42 and 293, where the pipe
        // runs, and in rising order, since the numbering goes from the far end to his mouth. The
        // small brass foot bridges the .1 between pipe and lid.
        float[] stands = [-26, 14, 54, 98, 140, 184, 230, 282];
        foreach (var (i, at) in stands.Index()) toy.Part($"{i + 1}", "pier", On(at) + P(0, .1f, .03f), Lid(.19f, .05f, 20).Wood(Plank),
            Limb(P(0, -.12f, -.02f), P(0, -.04f, 0), .03f, .05f, 8).Metal(Brass));
        // sailcloth, before which ducks are seen
        toy.On("pier", Box(4.1f, .46f, .03f, .01f).Move(.03f, -1.32f, 1.78f).Felt("#7596a8", .6f),
            Box(4.14f, .05f, .05f, .015f).Move(.03f, -1.08f, 1.79f).Wood(Oak));
        // These carry on the numbering at 9. Every second one is .12 higher, and all stand at z =
        // 2.08, in front of the sailcloth at 1.78.
        float[] piles = [-1.68f, -.62f, .2f, .7f, 1.74f];
        foreach (var (i, x) in piles.Index())
            toy.Part($"{i + 9}", "pier", P(x, -1.36f + .12f * (i % 2), 2.08f),
                Limb(P(0, -.12f, 0), P(0, -5, 0), .13f, .15f, 14).Wood("#9a7558"), Lid(.2f, .08f, 18).Wood(Oak),
                Ringlet(.15f, .035f, 18, 6).Turn(0, 90).Move(0, -.3f, 0).Felt(Cream));

        // Pipe, drones and places belong to the pier and not to this part, so they keep still
        // while he swells.
        var fish = Egg(1, .92f, .84f, 44).Felt(back, .6f).Add(Egg(.88f, .72f, .6f, 34).Move(0, -.2f, .29f).Felt(pale, .6f));
        for (int i = 0; i < 66; i++)
        {
            // Spreads 66 directions evenly over a ball, with the golden angle in radians from one
            // to the next. The half step keeps y between -.985 and .985, so the root never gets a
            // negative number.
            float y = 1 - (i + .5f) / 33, a = i * 2.39996f, r = Sqrt(1 - y * y);
            var way = P(r * Sin(a), y, r * Cos(a));
            // Leaves the front bare for eyes and mouth: a spine is dropped only if it points
            // forwards, not far down and not far to the side. The others start just inside the
            // skin, so no gap shows at their roots.
            bool isFace = way.Z > .35f && way.Y > -.5f && Abs(way.X) < .75f;
            if (!isFace) fish.Add(Limb(way * P(.96f, .88f, .8f), way * P(1.17f, 1.08f, .99f), .05f, .008f, 6)
                .Felt(way.Y < -.1f ? "#e6cfa4" : "#5f8796", .6f));
        }
        // The same angle, from -72 to 72 degrees, places a spot and turns it, so that it lies flat
        // on his curved back.
        for (int i = 0; i < 7; i++) fish.Add(Egg(.09f, .06f, .03f, 12).Turn(i * 24 - 72, -34)
            .Move(.72f * Sin((i * 24 - 72) * Angles.Degree), .66f, .5f * Cos((i * 24 - 72) * Angles.Degree)).Felt("#5f8796", .6f));
        toy.Part("fish", "pier", P(0, 0, 0), fish);
        toy.Part("face", "fish", P(0, .2f, .78f), Eyes(.36f, .22f),
            Egg(.26f, .08f, .1f, 16).Turn(0, 0, -16).Move(.37f, .3f, .02f).Mirror().Felt("#5f8796", .6f),
            Ringlet(.1f, .065f, 26, 10).Move(0, -.43f, .2f).Gloss("#cf7f74", .4f));
        toy.Part("cheeks", "face", P(0, -.34f, 0), Ball(.29f, 28).Size(1, .9f, .8f).Move(.4f, 0, .02f).Mirror().Felt("#eeb9a2", .6f));
        foreach (int x in new[] { -1, 1 })
        {
            var fan = new Solid();
            // A blade is pushed out by .26 before it is turned, so all five meet at the origin.
            // That is also the pivot of the part, and the fin therefore flaps from its root.
            for (int i = -2; i <= 2; i++) fan.Add(Egg(.27f, .07f, .03f, 14).Move(.26f, 0, 0).Turn(0, 0, i * 19)
                .Felt(i % 2 == 0 ? fin : "#c8834a", .6f));
            // The fan is built for the right side; a scale of -1 in x makes the left one from the
            // same shape.
            toy.Part(x < 0 ? "fin1" : "fin2", "fish", P(x * .96f, -.12f, .3f), x < 0 ? fan.Size(-1, 1, 1) : fan);
        }
        // a tam with a bobble
        return toy.Part("hat", "fish", P(-.26f, .84f, .24f),
            Lathe(34, .06f, (0, 0), (.3f, 0), (.44f, .1f), (.36f, .2f), (0, .24f)).Felt("#94607a", .6f),
            Band(.2f, .33f, -.05f, .05f).Felt("#e0c28c", .6f), Ball(.11f, 18).Move(0, .3f, 0).Felt("#e0c28c", .9f)).On("hat",
            Tube(.02f, .02f, 6, 1, P(.3f, 0, -.1f), P(.42f, -.16f, -.12f), P(.4f, -.32f, -.1f)).Felt("#e0c28c"));
    }

    /// <summary>A wreath of leaves and three flowers, for a round head.</summary>
    static Toy Wreath()
    {
        var s = Ringlet(.23f, .035f, 26, 6).Turn(0, 90).Felt("#6f8f4f", .6f);
        // Place and turn use the same step in two units: .449 radians is 25.7 degrees. Fourteen of
        // them close the ring.
        for (int i = 0; i < 14; i++) s.Add(Egg(.07f, .022f, .03f, 10).Turn(i * 25.7f + 30, 0, 24)
            .Move(.25f * Sin(i * .449f), .03f * (i % 2), .25f * Cos(i * .449f)).Felt(i % 2 == 0 ? "#7fa358" : "#5f7f46", .6f));
        // Here too .8 radians is about 46 degrees, so the flowers look straight outwards, one in
        // front and one to each side.
        for (int i = -1; i <= 1; i++) s.Add(Farm.Flower(.075f, i == 0 ? "#f4d27a" : "#f7f0e0").Turn(i * 46)
            .Move(.27f * Sin(i * .8f), .05f, .27f * Cos(i * .8f)));
        return s;
    }

    // ---------------------------------------------------------------- 282: he leads

    /// <summary>Four boards like a pyramid, with ten places, "1" to "10" from below. It is placed by the lowest board.</summary>
    static Toy Shelves()
    {
        var toy = new Toy().Part("shelves", "", P(0, 0, 0));
        // Counts on through all rows and is not reset: the lowest board gets 1 to 4, the next 5 to
        // 7, then 8 and 9, and the top one 10.
        int place = 1;
        for (int row = 0; row < 4; row++)
        {
            // A board is .58 longer for each place it has, the same .58 that separates the places.
            float half = (4 - row) * .29f + .04f, y = row * .68f;
            // The lowest posts go far down to -5; the others end on the board .68 below. Boards
            // are lowered by half their thickness, so y is where things stand.
            toy.On("shelves", Box(half * 2, .07f, .46f, .02f).Move(0, y - .035f, 0).Wood(Plank),
                Box(half * 2 + .06f, .1f, .04f, .012f).Move(0, y - .05f, .24f).Paint("#a9b98c"), Limb(P(-half + .1f, y - .05f, -.16f),
                P(-half + .1f, row == 0 ? -5 : y - .68f, -.16f), .035f, .04f, 8).Mirror().Wood(Oak));
            // Centres the row. The divisor is a float on purpose: whole numbers would turn 3 / 2
            // into 1 and shift the row. On the lowest board x is -.87, -.29, .29 and .87.
            for (int i = 0; i < 4 - row; i++) toy.Part($"{place++}", "shelves", P((i - (3 - row) / 2f) * .58f, y, .03f));
        }
        return toy;
    }

    /// <summary>
    /// A tall heron in tails. "wing" reaches behind whoever he dances with, at his left; folded, he is as thin as a post. He is placed by
    /// his feet.
    /// </summary>
    static Toy Heron()
    {
        const string grey = "#aab7c4", dark = "#4b5468", white = "#f6f1e6", bill = "#e2a24c", coat = "#3f4a63";
        var toy = new Toy().Part("heron", "", P(0, 0, 0));
        foreach (int x in new[] { -1, 1 })
        {
            // Drawn .9 long from the hip down and then squeezed to .61 of its height, about .55.
            // The hip is at .55, so the toes just meet the ground; change one number and the other
            // must follow.
            var leg = Limb(P(0, 0, 0), P(x * .02f, -.42f, .05f), .06f, .04f, 10).Felt(grey, .6f)
                .Add(Limb(P(x * .02f, -.42f, .05f), P(x * .02f, -.88f, -.02f), .035f, .03f, 8).Gloss("#c99a62"),
                Ball(.05f, 10).Move(x * .02f, -.42f, .05f).Gloss("#c99a62"));
            for (int i = -1; i <= 1; i++) leg.Add(Limb(P(x * .02f, -.88f, -.02f), P(x * .02f + i * .09f, -.9f, .18f), .026f, .018f, 6)
                .Gloss("#c99a62"));
            toy.Part(x < 0 ? "leg1" : "leg2", "heron", P(x * .11f, .55f, 0), leg.Size(1, .61f, 1));
        }
        var body = Egg(.3f, .46f, .3f, 40).Move(0, .3f, 0).Felt(grey, .6f).Add(Egg(.26f, .4f, .2f, 34).Move(0, .32f, .13f).Paint(white),
            Lathe(34, .03f, (0, -.06f), (.24f, -.06f), (.325f, .2f), (.31f, .5f), (.16f, .7f), (0, .72f)).Size(1, 1, .86f).Move(0, 0, -.05f)
            .Felt(coat, .6f),
            Cut([new(0, .02f), new(.1f, .62f), new(-.1f, .62f)], .04f, .01f).Move(0, .03f, .27f).Paint(white));
        for (int i = 0; i < 3; i++) body.Add(Ball(.022f, 10).Move(.13f, .12f + i * .13f, .265f).Mirror().Metal(Brass));
        // the tails of his coat
        foreach (int x in new[] { -1, 1 }) body.Add(Tube(.13f, .05f, 12, .8f, P(x * .13f, .1f, -.2f), P(x * .17f, -.2f, -.3f),
            P(x * .2f, -.52f, -.36f)).Size(1, 1, .8f).Felt(coat, .6f), Cut([new(0, 0), new(.13f, .1f), new(.06f, .3f)], .04f,
            .012f).Size(x, 1, 1).Turn(x * 14).Move(x * .06f, .4f, .26f).Felt(dark, .6f));
        toy.Part("body", "heron", P(0, .56f, 0), body);
        // Body, neck and head form a chain, so bending the neck takes the head along. The offsets
        // .56, .66 and .8 add up to a head 2.02 above the ground.
        toy.Part("neck", "body", P(0, .66f, .04f), Tube(.12f, .075f, 14, 1, P(0, -.06f, 0), P(-.07f, .22f, .1f),
            P(.05f, .48f, .02f), P(0, .74f, .06f)).Felt(white, .6f), Tube(.02f, .014f, 6, 1, P(-.02f, .1f, .19f), P(.03f, .4f, .12f),
            P(.02f, .68f, .15f)).Felt(dark), Band(.08f, .14f, -.05f, .04f).Paint(white));
        var head = Egg(.15f, .13f, .2f, 30).Felt(white, .6f).Add(Egg(.1f, .05f, .22f, 18).Move(0, .11f, -.06f).Felt(dark, .6f),
            Tube(.03f, .008f, 8, 1, P(0, .12f, -.16f), P(.02f, .1f, -.42f), P(.05f, -.04f, -.62f)).Felt(dark),
            Plumage.Beak(.56f, .065f, bill).Turn(26, 16).Move(.03f, -.02f, .14f), Eyes(.095f, .065f).Move(0, .05f, .14f),
            Egg(.08f, .022f, .03f, 12).Turn(0, 0, 14).Move(.1f, .145f, .15f).Mirror().Felt(dark),
            Egg(.045f, .03f, .02f, 10).Move(.12f, -.05f, .13f).Mirror().Paint(Cheek));
        toy.Part("head", "neck", P(0, .8f, .1f), head);
        // his right wing is on his back, as it should be; the other one leads
        toy.Part("arm", "body", P(-.3f, .52f, .02f), Plumage.Wing(.62f, grey, dark, "#8795a6").Size(-1, 1, 1).Turn(0, 0, 52));
        var wing = new Solid();
        for (int i = 0; i < 11; i++)
        {
            // Goes from shoulder to tip in eleven steps. Long dark feathers hang behind, short
            // pale ones .06 in front, and the sine makes both longest in the middle: 1.32 against
            // 1.02 at the ends. The shift of .008 keeps neighbours from lying in one plane and
            // flickering.
            float t = i / 10f;
            wing.Add(Plumage.Feather(1.02f + .3f * Sin(t * PI), .09f, -90, i % 2 == 0 ? dark : "#66738a").Move(.1f + 1 * t, .18f + .1f
                * Sin(t * PI), -.05f + .008f * (i % 2)), Plumage.Feather(.66f + .26f * Sin(t * PI), .085f, -90, i % 2 == 0 ? "#8f9db0"
                : grey).Move(.06f + .98f * t, .2f + .12f * Sin(t * PI), .01f + .008f * (i % 2)));
        }
        wing.Add(Tube(.09f, .05f, 12, 1, P(0, .12f, .03f), P(.4f, .32f, .03f), P(.8f, .32f, .03f), P(1.12f, .18f, .03f)).Felt(grey, .6f));
        // Its pivot is at the shoulder and the feathers spread towards positive x, so turning this
        // part swings the whole curtain.
        toy.Part("wing", "body", P(.24f, .5f, -.18f), wing);
        return toy;
    }

    /// <summary>With a wing like a curtain, or with a bottle that he leaves free.</summary>
    static Solid HeronOnBoard(bool isOpen)
    {
        const string grey = "#7189a3", dark = "#323b54", bill = "#e2822c";
        var s = Disc(.17f, .07f, .01f, 26).Size(.8f, 1.25f, 1).Move(-.33f, -.08f, 0).Paint(grey)
            .Add(Placards.Line(.055f, grey, (-.33f, .06f), (-.38f, .2f), (-.32f, .33f)), Disc(.09f, .09f, .01f, 20).Move(-.31f, .37f, 0)
            .Paint(grey), Placards.Line(.032f, bill, (-.24f, .37f), (-.06f, .32f)),
            Disc(.025f, .11f, .004f, 10).Move(-.28f, .39f, 0).Paint(Snow), Placards.Line(.025f, bill, (-.39f, -.24f), (-.39f, -.46f)),
            Placards.Line(.025f, bill, (-.28f, -.24f), (-.28f, -.46f)));
        s.Put(Placards.Bottle("#d8402c"), .16f, -.02f, 1.2f);
        // The folded wing ends here, with a line of sight and a tick. What follows is only for the
        // open wing, which gets a cross.
        if (!isOpen) return s.Put(Placards.Sight(), .16f, -.06f, 1.1f).Put(Placards.Tick().Move(0, 0, .09f), .38f, -.3f, .65f);
        // Seven feathers from x = -.2 to .4 pass in front of the bottle at .16. The product i * (6
        // - i) arches their tops: .08 at both ends and .188 in the middle.
        for (int i = 0; i < 7; i++) s.Add(Placards.Line(.062f, i % 2 == 0 ? dark : "#4d5b7d", (-.2f + i * .1f, .08f + .012f * i * (6 - i)),
            (-.2f + i * .1f, -.36f + .04f * (i % 2))).Move(0, 0, .06f));
        return s.Put(Placards.Cross().Move(0, 0, .09f), .36f, -.3f, .6f);
    }

    // ---------------------------------------------------------------- 281, 284 and 287: it ripens

    /// <summary>The great tree, far back on its hill, with a drowsy face. "small" and "red" are its fruit, and "props" hold its boughs up.</summary>
    static Toy GreatTree()
    {
        const string bark = "#a58264";
        string[] leaves = ["#8fae6a", "#a3bd74", "#7c9c62"];
        var s = Egg(3, .7f, 1.5f, 34).Move(0, -.2f, 0).Felt("#c9bd84", .6f)
            .Add(Tube(.62f, .4f, 20, .4f, P(0, 0, 0), P(.06f, 1, 0), P(-.04f, 2.2f, 0)).Felt(bark, .7f));
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.3f, .1f, 12, 1, P(x * .1f, 1.7f, 0), P(x * 1.1f, 2.5f, .1f),
            P(x * 2.2f, 2.8f, .2f)).Felt(bark, .7f), Tube(.26f, .1f, 10, 1, P(x * .3f, .3f, .2f), P(x * .9f, .06f, .4f),
            P(x * 1.3f, -.06f, .5f)).Felt(bark, .7f));
        for (int i = 0; i < 15; i++)
        {
            // The square root spreads the fifteen tufts evenly over the crown; without it they
            // would crowd in the middle.
            float a = i * 2.4f, r = 2.3f * Sqrt(i / 15f);
            s.Add(Egg(.95f, .68f, .8f, 18).Move(r * Cos(a), 3.5f + .9f * Sin(a) * Sqrt(i / 15f) + .25f * (i % 2), -.2f + .1f * (i % 3))
                .Felt(leaves[i % 3], .8f));
        }
        s.Add(Eyes(.2f, .12f).Move(0, 1.42f, .44f), Egg(.15f, .07f, .06f, 12).Move(.2f, 1.52f, .49f).Mirror().Felt("#8d6b50", .6f),
            Egg(.1f, .12f, .1f, 14).Move(0, 1.2f, .5f).Felt("#8d6b50", .6f), Smile(.22f, .1f, .03f).Move(0, .92f, .54f));
        var (small, red) = (new Solid(), new Solid());
        for (int i = 0; i < 17; i++)
        {
            float a = i * 2.4f + 1, r = 2.5f * Sqrt((i + 1) / 17f);
            // Both kinds of fruit use this one point. The red ball, with a radius of .27 and .1
            // lower, wholly encloses the small one of .12, so ripe fruit hides the unripe when
            // both are shown.
            var at = P(r * Cos(a), 3.35f + .95f * Sin(a) * Sqrt(i / 17f), .86f);
            small.Add(Ball(.12f, 12).Move(at).Gloss("#d9c06a"));
            red.Add(Ball(.27f, 16).Move(at - P(0, .1f, 0)).Gloss("#c9553f"),
                Limb(at + P(0, .12f, 0), at + P(.02f, .26f, 0), .02f, .02f, 5).Wood(Walnut));
        }
        var props = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            props.Add(Limb(P(x * 2.5f, 0, .9f), P(x * 2.2f, 3, .8f), .07f, .06f, 8).Wood("#e0bd84"),
                Limb(P(x * 2.35f, 2.9f, .8f), P(x * 1.9f, 3.2f, .8f), .07f, .06f, 8).Wood("#e0bd84"));
            foreach (float k in new[] { -.2f, .2f }) props.Add(Limb(P(x * 1.5f + k, -.1f, 1.2f), P(x * 1.1f + k, 3.3f, .95f), .05f, .05f, 8)
                .Wood("#f0d9a4"));
            // The rungs lean with the rails: x goes from 1.46 to 1.11 and z from 1.18 to .97 on
            // the way up. Move the rails and these steps have to be worked out again.
            for (int i = 0; i < 9; i++) props.Add(Limb(P(x * (1.46f - i * .044f) - .2f, .2f + i * .36f, 1.18f - i * .026f),
                P(x * (1.46f - i * .044f) + .2f, .2f + i * .36f, 1.18f - i * .026f), .035f, .035f, 6).Wood("#f0d9a4"));
        }
        // Fruit and props are built in the tree's own coordinates and hang at zero offset, so each
        // can be shown or hidden without being placed again.
        return new Toy().Part("tree", "", P(0, 0, 0), s).Part("small", "tree", P(0, 0, 0), small).Part("red", "tree", P(0, 0, 0), red)
            .Part("props", "tree", P(0, 0, 0), props);
    }
}

/*
 * Makes the beds, clouds and loose pieces for ten nights of dreams. The number of the night runs
 * through everything at the bed: Bed hands it to Candle, which shortens the wax, and to Sleeper,
 * which picks the head, its eyes and the colour of its cap. Night 10 is the morning, with the bed
 * empty, the quilt folded back and the candle smoking, so Sleeper isn't called for it. The clouds
 * share one shape and differ in three colours. Solids grow in place through Add, and a Toy through
 * Part and On, so the "bed" comes first and the sleeper and puffs name it as their parent.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// At night the toy works make dreams. Whoever has ordered one sleeps in the same bed at the lower edge, while a candle burns down from level
/// to level; what he dreams stands before a cloud with a glowing rim.
/// </summary>
public sealed class DreamWorks : Chapter
{
    /// <summary>
    /// Each lambda has its own night, so a bed built later still gets the right number. Mattress is
    /// declared as a Toy and can be named directly, while Wings gives a Solid, which the lambda
    /// lets convert on return.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 10).Select(static night => new Model($"dream-bed-{night}", Kind.Thing, () => Bed(night)) { Finest = .58f }),
        new("dream-cloud", Kind.Hanging, static () => Cloud("#4d4f8f", "#6a6bb0", "#8b89c9")) { Finest = .62f },
        new("dream-cloud-sea", Kind.Hanging, static () => Cloud("#35618c", "#4c82a8", "#74a7c2")) { Finest = .62f },
        new("dream-cloud-dawn", Kind.Hanging, static () => Cloud("#8a6a9e", "#c08aa4", "#eab6a0")) { Finest = .62f },
        new("dream-wings", Kind.Hanging, static () => Wings()) { Finest = .6f },
        new("dream-star", Kind.Hanging, static () => Star(.74f, .06f).Move(0, 0, -.1f).Gloss("#f7c948", .3f)) { Finest = .6f },
        new("dream-mattress", Kind.Hanging, Mattress) { Finest = .6f },
    ];

    /// <summary>
    /// Lilac and Slate have other values here than in TravellingLaboratory; inside this class the
    /// plain names mean these. Moon colours the rim and stars of the clouds and the rings round the
    /// puffs, so they change together.
    /// </summary>
    internal const string Night = "#4d4f8f", Lilac = "#a7a3d6", Linen = "#efe6d2", Slate = "#5c6a8c", Rose = "#e3a7ae", Moon = "#ffe7a6";

    // ---------------------------------------------------------------- the cloud

    /// <summary>A dream: an oval of three colours with little stars, a glowing rim and puffs around it, 6.6 wide and 5.4 high, around its
    /// middle.</summary>
    static Toy Cloud(string dark, string between, string light)
    {
        // Half measures: the largest oval is 5.8 wide and 4.7 high, before the puffs are added.
        const float wide = 2.9f, high = 2.35f;
        // A disc of radius 1 is stretched, so size is a share of the whole cloud. The function can
        // be static because wide and high are constants.
        static Solid Oval(float size, float z) => Disc(1, .05f, .01f, 64).Size(wide * size, high * size, 1).Move(0, 0, z);
        // Each smaller oval lies .03 further forward, or the larger one would hide it. The rim
        // gets the same stretch as the ovals to follow their edge at .99; its own thickness grows
        // with that, and the 2 in depth keeps it from looking flat.
        var s = Oval(1, 0).Paint(dark).Add(Oval(.82f, .03f).Paint(between), Oval(.56f, .06f).Paint(light),
            Ringlet(1, .02f, 72, 6).Size(wide * .99f, high * .99f, 2).Move(0, 0, .06f).Glow(Moon));
        const int puffs = 26;
        for (int i = 0; i < puffs; i++)
        {
            // The angle starts at the top and goes round once in equal steps. The sine jumps about
            // with i and keeps r between .18 and .36, so neighbours differ: the first three are
            // .27, .33 and .18.
            float a = i * Tau / puffs, r = .27f + .09f * Sin(i * 2.4f);
            // The middles lie 6 percent outside the oval, .174 at the sides and .141 at the top.
            // Even the smallest puff, .18 wide and .166 high from its middle, still covers the
            // edge; a smaller one or a larger 1.06 would leave gaps.
            s.Add(Ball(r, 16).Size(1, .92f, .6f).Move(1.06f * wide * Sin(a), 1.06f * high * Cos(a), -.02f)
                .Felt(i % 3 == 0 ? "#dcdcf2" : Snow, .3f));
        }
        for (int i = 0; i < 14; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, scatter the stars without rows. The
            // distance takes the values .66, .795 and .93 in turn, so the stars stay off the light
            // oval of .56, before which the dream stands, and inside the rim.
            float a = i * 2.4f, r = .66f + .27f * (i % 3) / 2;
            s.Add(Star(i % 4 == 0 ? .1f : .055f, .02f).Move(wide * r * Sin(a), high * r * Cos(a), .08f).Glow(Moon));
        }
        // The Solid is turned into the declared Toy by an implicit conversion.
        return s;
    }

    // ---------------------------------------------------------------- the bed

    /// <summary>The bed of that night, 2.6 wide and 2.9 high: who sleeps in it, how far the candle has burnt down, and three puffs of a
    /// dream.</summary>
    static Toy Bed(int night)
    {
        bool isEmpty = night == 10;
        // The head end is at the left, with the taller post and board and the pillow. Posts stand
        // at the front only, at z .44.
        var bed = Box(2, .3f, .9f, .05f).Move(-.1f, .42f, 0).Felt(Linen, .6f)
            .Add(Box(2.1f, .14f, 1, .03f).Move(-.1f, .26f, 0).Wood(Oak),
                Limb(P(-1.14f, 0, .44f), P(-1.14f, 1.2f, .44f), .07f, .06f, 10).Wood(Oak),
            Limb(P(.94f, 0, .44f), P(.94f, .78f, .44f), .07f, .06f, 10).Wood(Oak), Ball(.09f, 12).Move(-1.14f, 1.24f, .44f).Metal(Brass),
            Ball(.09f, 12).Move(.94f, .82f, .44f).Metal(Brass), Box(.1f, .8f, .9f, .04f).Move(-1.14f, .74f, 0).Wood(Plank),
            Box(.1f, .4f, .9f, .04f).Move(.94f, .52f, 0).Wood(Plank),
                Egg(.36f, .16f, .4f, 20).Turn(0, 0, -18).Move(-.82f, .68f, 0).Felt(Snow, .6f));
        // The candle belongs to the "bed" part and moves with it. At 1.32 its stool, .24 from
        // middle to edge, keeps clear of the foot post at .94.
        var toy = new Toy().Part("bed", "", P(0, 0, 0), bed, Candle(night).Move(1.32f, 0, .2f));
        // In the morning there is no "sleeper" and no puff, so whatever looks for these parts must
        // allow for that. The slippers stand at z .8, in front of the bed.
        if (isEmpty) return toy.On("bed", Quilt(.5f).Turn(0, 0, 9).Move(.5f, .1f, 0), Slippers().Move(-.2f, 0, .8f));
        toy.On("bed", Quilt(1));
        // The head is a part of its own, so it can be moved by name while the bed stays still.
        toy.Part("sleeper", "bed", P(-.62f, .86f, .12f), Sleeper(night));
        // The puffs rise to the right and grow: heights 1.66, 2.08 and 2.5, radii .09, .15 and
        // .21. Each ring is a little wider than its ball, or it would vanish inside.
        for (int i = 0; i < 3; i++) toy.Part($"puff{i + 1}", "bed", P(-.28f + i * .34f, 1.66f + i * .42f, .1f),
            Ball(.09f + i * .06f, 16).Size(1.15f, .9f, .8f).Felt(Snow, .3f)
            .Add(Ringlet(.1f + i * .065f, .016f, 24, 6).Size(1.15f, .9f, 1).Glow(Moon)));
        return toy;
    }

    /// <summary>A patchwork quilt over somebody, or folded back.</summary>
    static Solid Quilt(float part)
    {
        string[] patches = [Lilac, Rose, "#8fb5ae", "#f0d79a"];
        var s = new Solid();
        // The comparison is made in floats, so a broken number of columns rounds up: part 1 gives
        // five, and .5 gives i < 2.5, which is three. Patches are slightly wider than their
        // spacing and leave no gaps. The sine makes the quilt swell, and the outer rows hang .06
        // lower. The colour index shifts by two from row to row, so no patch touches its own
        // colour sideways or in front.
        for (int i = 0; i < 5 * part; i++)
            for (int k = 0; k < 3; k++)
                s.Add(Box(.27f, .2f, .34f, .07f).Move(-.24f + i * .25f, .66f + .1f * Sin(i * .8f + .4f) - .06f * Abs(k - 1), (k - 1) * .33f)
                    .Felt(patches[(i + k * 2) % 4], .7f));
        return s;
    }

    /// <summary>A candle on a stool. It is a little shorter each night, and out in the morning.</summary>
    static Solid Candle(int night)
    {
        // Each night takes .085 off: the top is at 1.476 on night 1 and .796 on night 9. On night
        // 10 it is .711, a stub above the dish at .62 from which the wax starts. Nights beyond 10
        // would soon leave no wax.
        float top = .66f + (10.6f - night) * .085f;
        var s = Lid(.24f, .06f, 20).Move(0, .56f, 0).Wood(Plank)
            .Add(Limb(P(.14f, 0, .1f), P(.1f, .54f, .06f), .035f, .035f, 8).Mirror().Wood(Oak),
            Lid(.17f, .05f, 20).Move(0, .62f, 0).Metal(Brass), Limb(P(0, .62f, 0), P(0, top, 0), .085f, .08f, 14).Paint(Cream),
            Limb(P(0, top, 0), P(.01f, top + .1f, 0), .012f, .012f, 6).Paint(Ink));
        // Smoke instead of a flame: it starts just above the wick, sways from side to side and
        // widens as it rises.
        if (night == 10) return s.Add(Tube(.02f, .035f, 8, 1, P(0, top + .12f, 0), P(.06f, top + .3f, 0), P(-.04f, top + .5f, 0),
            P(.06f, top + .72f, 0)).Felt("#d5d8e6", .3f));
        // Both flames hang on top and so sink with the wax. The pale core is moved .03 forward and
        // reaches z .08, past the .06 of the outer flame that would otherwise hide it.
        return s.Add(Egg(.06f, .13f, .06f, 14).Move(0, top + .16f, 0).Glow("#ffc45a"),
            Egg(.03f, .07f, .05f, 10).Move(0, top + .13f, .03f).Glow("#fff2c4"));
    }

    /// <summary>
    /// The second slipper is built separately and not mirrored, so that it can lie askew, as if
    /// just kicked off.
    /// </summary>
    static Solid Slippers() => Egg(.13f, .06f, .2f, 16).Move(0, .05f, 0).Felt(Rose, .6f)
        .Add(Egg(.13f, .06f, .2f, 16).Turn(20).Move(.36f, .05f, .05f).Felt(Rose, .6f), Ball(.05f, 10).Move(0, .12f, .1f).Felt(Snow, .6f),
        Ball(.05f, 10).Move(.4f, .12f, .14f).Felt(Snow, .6f));

    // ---------------------------------------------------------------- who sleeps

    /// <summary>Eyes that are shut, with lashes that hang down.</summary>
    internal static Solid Shut(float apart, float size, string colour = Ink) => Tube(size * .16f, size * .16f, 6, 1,
        P(apart - size, size * .3f, 0),
        P(apart - size * .5f, -size * .15f, size * .12f), P(apart + size * .5f, -size * .15f, size * .12f),
            P(apart + size, size * .3f, 0)).Mirror().Paint(colour);

    /// <summary>A cap with a tassel that hangs to the right, for a head of .34, placed by its rim.</summary>
    internal static Solid Nightcap(string colour = Rose) => Band(.2f, .3f, -.04f, .06f).Felt(Snow, .6f)
        .Add(Tube(.26f, .05f, 14, .6f, P(0, .03f, 0), P(.06f, .26f, 0), P(.28f, .4f, 0), P(.46f, .28f, 0)).Felt(colour, .6f),
        Ball(.08f, 12).Move(.5f, .22f, 0).Felt(Snow, .6f));

    /// <summary>The head of whoever dreams that night, .7 wide, around its middle.</summary>
    static Solid Sleeper(int night)
    {
        // The common head: .714 wide and .306 deep from its middle to the face, on which the usual
        // eye depth of .31 below relies.
        Solid Round(string colour) => Ball(.34f, 24).Size(1.05f, .95f, .9f).Paint(colour);
        // The last case serves night 9, since Bed never asks for a head on night 10; any other
        // number would get it too. Ears and the like that grow from a head repeat its colour, so
        // change both.
        var head = night switch
        {
            1 => Round("#9ec48a").Add(Ball(.24f, 16).Move(.36f, -.12f, 0).Paint("#7fae74")),
            2 => Round("#3d4c66").Add(Egg(.26f, .22f, .12f, 18).Move(0, -.05f, .22f).Paint(Snow),
                Egg(.08f, .05f, .12f, 12).Move(0, -.1f, .36f).Paint("#eaa648")),
            3 => Round("#d8bb92").Add(Tube(.035f, .03f, 8, 1, P(.2f, .2f, .1f), P(.34f, .42f, .14f),
                P(.38f, .5f, .16f)).Mirror().Paint("#d8bb92")),
            4 => Round("#a9693f").Add(Egg(.16f, .13f, .2f, 16).Move(0, -.1f, .32f).Paint("#dca86e"),
                Ball(.06f, 10).Move(0, -.04f, .52f).Paint(Ink),
                Egg(.09f, .28f, .12f, 14).Turn(0, 0, 16).Move(.36f, -.1f, .04f).Mirror().Paint("#7c4a2c")),
            5 => Round("#9fb4c4").Add(Egg(.26f, .3f, .05f, 16).Move(.46f, .02f, -.08f).Mirror().Paint("#9fb4c4"),
                Egg(.18f, .22f, .03f, 14).Move(.46f, .02f, -.04f).Mirror().Paint("#d9b3b3"),
                Tube(.1f, .06f, 12, 1, P(0, -.08f, .3f), P(.04f, -.26f, .44f), P(.16f, -.4f, .5f), P(.3f, -.34f, .52f)).Paint("#9fb4c4")),
            6 => Box(.7f, .58f, .5f, .07f).Gloss("#557f80", .3f).Add(Box(.6f, .36f, .06f, .03f).Move(0, .04f, .24f).Paint(Cream),
                Box(.74f, .07f, .54f, .02f).Move(0, -.22f, 0).Metal(Brass)),
            7 => Box(.68f, .58f, .54f, .09f).Paint("#e6e0cc").Add(Ringlet(.12f, .022f, 20, 6).Move(.16f, .02f, .28f).Mirror().Metal(Brass),
                Disc(.1f, .07f, .02f, 16).Turn(90).Move(.36f, 0, 0).Mirror().Metal(Brass)),
            8 => Round("#4c7390").Add(Box(.07f, .08f, .04f, .01f).Repeat(4, static (t, i) => t.Move(-.12f + i * .08f, -.2f, .26f))
                .Paint(Cream)),
            _ => Disc(.36f, .2f, .05f, 30).Paint(Cream).Add(Ringlet(.36f, .05f, 30, 8).Metal(Brass),
                Ball(.13f, 14).Move(.26f, .36f, 0).Mirror().Metal(Brass)),
        };
        // The eyes must lie just before each face or they sink into it: the panel of night 6 ends
        // at .27, the disc of night 9 at .1, and the white face of night 2 at .22 + .12 = .34. A
        // head of another depth needs its own value here.
        float front = night is 6 or 7 ? .29f : night == 9 ? .13f : night == 2 ? .34f : .31f;
        // Night 8 has pale lashes. The cap sits by its rim at .27 on all heads, so a new one
        // should end a little above that.
        return head.Add(Shut(.15f, .09f, night == 8 ? Snow : Ink).Move(0, .03f, front),
            Nightcap(night % 2 == 0 ? Lilac : Rose).Turn(0, 0, 10).Move(-.05f, .27f, 0));
    }

    // ---------------------------------------------------------------- what dreams need

    /// <summary>Four wings of felt for whoever has none, 1.3 wide, around their middle.</summary>
    internal static Solid Wings() => Egg(.34f, .24f, .03f, 18).Turn(0, 0, 28).Move(.36f, .16f, 0).Mirror().Felt(Pink, .5f)
        .Add(Egg(.24f, .17f, .03f, 16).Turn(0, 0, -30).Move(.28f, -.14f, 0).Mirror().Felt(Sun, .5f),
        Egg(.2f, .13f, .04f, 14).Turn(0, 0, 28).Move(.4f, .18f, 0).Mirror().Felt(Cream, .5f));

    /// <summary>A striped mattress, 1.5 wide and .3 high.</summary>
    static Toy Mattress()
    {
        var s = new Solid();
        // Strips .22 wide stand .2 apart and overlap, so no slit shows. With an odd number of them
        // both ends are linen.
        for (int i = 0; i < 7; i++) s.Add(Box(.22f, .26f, .7f, .07f).Move(-.6f + i * .2f, 0, 0).Felt(i % 2 == 0 ? Linen : Lilac, .6f));
        return s;
    }
}

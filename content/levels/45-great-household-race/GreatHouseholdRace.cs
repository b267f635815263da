/*
 * Builds the models that go with the race as a whole (a snail and its road, a finish that grows
 * from day to day, things to hold) and lends pieces to other chapters. Models pairs names with
 * methods that put a Toy together from simple solids. Number sets the strokes of Digit on a plate,
 * and Checks gives the cloth for road, finish and flag. HarbourRace uses Number, Cup and some of
 * the colours, so a change to them shows there too. Nothing is kept between calls.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// Whatever has legs, wheels or a lid races round the world. In front of it all a snail has a road of its own, ten steps long: one for each
/// level, and it doesn't mind.
/// </summary>
public sealed class GreatHouseholdRace : Chapter
{
    /// <summary>
    /// The names end in the number that is handed to Snail (1 to 4) or Finish (1 to 5), so a range
    /// here and the cases in its method must change together. Cup and Funnel return a Solid and
    /// need a lambda, in which it is converted to a Toy; a method that returns a Toy can be given
    /// by name.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("snail-road", Kind.Thing, Road) { Finest = .6f },
        .. Enumerable.Range(1, 4).Select(static wears => new Model($"race-snail-{wears}", Kind.Thing, () => Snail(wears)) { Finest = .7f }),
        .. Enumerable.Range(1, 5).Select(static day => new Model($"race-finish-{day}", Kind.Thing, () => Finish(day)) { Finest = .5f }),
        new("race-stop", Kind.Hanging, StopSign) { Finest = .6f },
        new("rider-cup", Kind.Hanging, static () => Cup()) { Finest = .6f },
        new("race-funnel", Kind.Hanging, static () => Funnel()) { Finest = .6f },
        new("race-notes", Kind.Hanging, Notes) { Finest = .6f },
        new("race-flag", Kind.Hanging, Flag) { Finest = .6f },
    ];

    internal const string Mint = "#9cc4b2", Fern = "#6f9a86", Linen = "#eadfc6", Clay = "#bf8a74", Mauve = "#9a8fb5", Slate = "#56657c",
        Straw = "#dcbf85", Ice = "#cfe2ea";

    // ---------------------------------------------------------------- what all racers have

    /// <summary>A starting number on a round plate, .5 wide, which looks at the player.</summary>
    internal static Solid Number(int number)
    {
        var plate = Disc(.25f, .04f, .01f, 28).Paint(Cream).Add(Ringlet(.24f, .018f, 28, 6).Move(0, 0, .01f).Paint(Slate));
        string digits = $"{number}";
        // The number must be 0 or more, for Digit has no strokes for a minus sign. The row is
        // centred on the plate: two digits have their middles at -.085 and .085.
        for (int i = 0; i < digits.Length; i++)
            plate.Add(Digit(digits[i] - '0').Size(digits.Length > 1 ? .62f : .8f).Move((i - (digits.Length - 1) / 2f) * .17f, 0, .03f));
        return plate;
    }

    /// <summary>A digit of up to seven strokes, .3 high.</summary>
    static Solid Digit(int digit)
    {
        // The place in the list is the digit, and each letter is a stroke: a top, b upper right, c
        // lower right, d bottom, e lower left, f upper left, g middle. So 4 is "fgbc". The order
        // of the letters doesn't matter.
        string[] strokes = ["abcdef", "bc", "abged", "abgcd", "fgbc", "afgcd", "afgedc", "abc", "abcdefg", "abgfcd"];
        var s = new Solid();
        foreach (char stroke in strokes[digit])
        {
            // Neighbouring strokes share their end points and so join at the corners. A letter
            // other than a to f falls to the last case and draws the middle bar.
            var (from, to) = stroke switch
            {
                'a' => (P(-.08f, .17f, 0), P(.08f, .17f, 0)),
                'b' => (P(.08f, .17f, 0), P(.08f, 0, 0)),
                'c' => (P(.08f, 0, 0), P(.08f, -.17f, 0)),
                'd' => (P(-.08f, -.17f, 0), P(.08f, -.17f, 0)),
                'e' => (P(-.08f, 0, 0), P(-.08f, -.17f, 0)),
                'f' => (P(-.08f, .17f, 0), P(-.08f, 0, 0)),
                _ => (P(-.08f, 0, 0), P(.08f, 0, 0)),
            };
            s.Add(Limb(from, to, .028f, .028f, 6));
        }
        return s.Paint(Ink);
    }

    /// <summary>A checked cloth, which looks at the player and begins at the upper left corner.</summary>
    internal static Solid Checks(int across, int down, float side)
    {
        var s = new Solid();
        // Boxes are placed by their middles, hence the half side, and y is counted downwards. The
        // sine depends on the column alone, so the cloth ripples from side to side.
        for (int x = 0; x < across; x++)
            for (int y = 0; y < down; y++)
                s.Add(Box(side, side, .025f, .004f).Move((x + .5f) * side, -(y + .5f) * side, .03f * Sin(x * 1.1f))
                    .Paint((x + y) % 2 == 0 ? Slate : Cream));
        return s;
    }

    // ---------------------------------------------------------------- the snail

    /// <summary>A tape measure on the ground, 1.9 long, with ten places for the snail, and a ribbon at its end.</summary>
    static Toy Road()
    {
        var s = Box(1.96f, .05f, .42f, .015f).Move(.02f, .025f, 0).Felt(Straw, .6f)
            .Add(Box(1.96f, .02f, .03f, .005f).Move(.02f, .05f, .18f).Paint(Slate));
        // The marks at i = 4 and 9, the fifth and the tenth step, are the long ones.
        for (int i = 0; i < 10; i++)
            s.Add(Box(.018f, .02f, i % 5 == 4 ? .3f : .16f, .004f).Move(Step(i), .05f, i % 5 == 4 ? .05f : .1f).Paint(Slate));
        // The cloth is 4 * .075 = .3 wide and begins at .69, so it ends at .99, by the pole, and
        // flies to the left of it.
        s.Add(Limb(P(.98f, 0, -.22f), P(.98f, .78f, -.22f), .022f, .018f, 8).Wood(Oak), Ball(.035f, 10).Move(.98f, .8f, -.22f).Metal(Brass),
            Checks(4, 3, .075f).Move(.69f, .76f, -.2f));
        var toy = new Toy().Part("road", "", P(0, 0, 0), s);
        // Parts count from 1 and steps from 0: "1" is at Step(0), "10" at Step(9).
        for (int i = 0; i < 10; i++) toy.Part($"{i + 1}", "road", P(Step(i), .05f, .02f));
        return toy;
    }

    /// <summary>
    /// The middle of step i, for i from 0 to 9: -.8 to .82, which stays on the tape (-.96 to 1).
    /// Marks and places both come from here, so they can't drift apart.
    /// </summary>
    static float Step(int i) => -.8f + i * .18f;

    /// <summary>A snail with the number 0, .5 long, that looks to the right. It gets goggles, then a scarf, then a wreath.</summary>
    static Toy Snail(int wears)
    {
        // The path bends up at its right end to (.235, .21), just under the place of the head part
        // at (.25, .27).
        var foot = Tube(.035f, .055f, 14, .8f, P(-.3f, .035f, 0), P(-.1f, .05f, 0), P(.1f, .055f, 0), P(.2f, .1f, 0), P(.235f, .21f, 0))
            .Felt("#c9a887", .6f);
        var shell = Disc(.18f, .15f, .06f, 30).Paint(Mauve);
        // The radius grows from .03 to .169 over about 2.4 turns and so stays inside the shell's
        // .18.
        Vector3[] spiral = [.. Enumerable.Range(0, 30).Select(static i => P((.03f + i * .0048f) * Sin(i * .52f),
            (.03f + i * .0048f) * Cos(i * .52f), .08f))];
        shell.Add(Tube(.012f, .018f, 6, 1, spiral).Paint("#c4bbd6"), Number(0).Size(.34f).Move(0, 0, .1f));
        var head = Ball(.075f, 18).Felt("#d8b896", .6f).Add(Egg(.02f, .014f, .01f, 8).Move(.035f, -.02f, .066f).Paint(Cheek),
            Tube(.006f, .006f, 5, 1, P(.02f, -.035f, .07f), P(.045f, -.042f, .062f), P(.066f, -.03f, .045f)).Paint(Ink));
        // Each eye sits on the tip of its stalk, at x * 1.5 + .01. The pupil is .014 farther
        // right, which turns the look to the right.
        foreach (float x in new[] { -.03f, .055f })
            head.Add(Limb(P(x, .04f, .01f), P(x * 1.5f + .01f, .17f, .02f), .013f, .011f, 6).Felt("#d8b896", .6f),
                Ball(.034f, 12).Move(x * 1.5f + .01f, .19f, .02f).Paint(Snow),
                Ball(.018f, 10).Move(x * 1.5f + .024f, .19f, .045f).Paint(Ink));
        // Goggles are for 2 and 3 and the scarf for 3; 4 has the wreath and neither of them, and 1
        // goes bare.
        if (wears is 2 or 3) head.Add(Tube(.012f, .012f, 6, 1, P(-.08f, .03f, .03f), P(0, .05f, .08f), P(.08f, .04f, .03f))
            .Gloss(Slate, .4f));
        if (wears == 3)
            head.Add(Ringlet(.07f, .026f, 20, 8).Turn(0, 90).Move(0, -.075f, 0).Felt(Clay, .6f),
                Box(.05f, .14f, .02f, .008f).Turn(0, 0, 30).Move(-.1f, -.1f, .06f).Felt(Clay, .6f));
        if (wears == 4)
            for (int i = 0; i < 14; i++)
                head.Add(Egg(.035f, .018f, .012f, 8).Turn(0, 0, i * 26 + 40)
                    .Move(.115f * Sin(i * Tau / 14), -.06f + .09f * Cos(i * Tau / 14), .06f)
                    .Paint(i % 2 == 0 ? Leaf : Pine));
        return new Toy().Part("snail", "", P(0, 0, 0), foot, shell.Move(-.08f, .22f, 0))
            .Part("snail-head", "snail", P(.25f, .27f, 0), head);
    }

    // ---------------------------------------------------------------- far back: the finish

    /// <summary>
    /// Two posts; from the third on an arch, and from the fourth with a clock. Clothes pegs wait beside it, more and more of them.
    /// </summary>
    static Toy Finish(int day)
    {
        // Mirror ends this chain and so doubles the post, its ball and both bands. What is added
        // further down is not doubled.
        var s = Limb(P(1.5f, -1, 0), P(1.5f, 3, 0), .09f, .08f, 10).Paint(Cream).Add(Ball(.14f, 14).Move(1.5f, 3.08f, 0).Metal(Brass),
            Band(.085f, .1f, .7f, 1).Move(1.5f, 0, 0).Paint(Slate), Band(.085f, .1f, 1.7f, 2).Move(1.5f, 0, 0).Paint(Slate)).Mirror();
        // Checks starts at its left corner. The two flags therefore start near their posts and
        // both fly to the right, while 18 * .176 = 3.17 from -1.58 on spans the posts at -1.5 and
        // 1.5.
        if (day < 3) s.Add(Checks(4, 3, .16f).Move(1.55f, 2.9f, 0), Checks(4, 3, .16f).Move(-1.45f, 2.9f, 0));
        else s.Add(Checks(18, 3, .176f).Move(-1.58f, 3.05f, .05f));
        // The clock needs the arch below it: its disc ends at 3.5 - .44 = 3.06, right on the
        // cloth's top at 3.05.
        if (day > 3)
            s.Add(Disc(.44f, .12f, .02f, 32).Move(0, 3.5f, 0).Paint(Cream), Ringlet(.44f, .05f, 32, 8).Move(0, 3.5f, .05f).Metal(Brass),
                Limb(P(0, 3.5f, .08f), P(0, 3.82f, .08f), .025f, .02f, 6).Add(Limb(P(0, 3.5f, .08f), P(.2f, 3.6f, .08f), .03f, .02f, 6))
                .Paint(Ink),
                Tube(.05f, .05f, 8, 1, [.. Enumerable.Range(0, 25).Select(static i => P(-1.5f + i * .17f, 1.5f + .12f * Sin(i * .9f),
                    .12f * Cos(i * 1.3f)))])
                    .Felt(Clay, .6f));
        string[] colours = [Straw, "#c9a287", "#b7b58d", "#a9b7bd", "#c4a9b0"];
        for (int i = 0; i < day * 3; i++)
        {
            // Even pegs go left and odd ones right. Four stand in a line outwards, and the next
            // four are .5 higher and .4 farther back: peg 9 has side 1 and row 4 and comes to (2,
            // .5, -.4). The divisions by 4 must stay whole-number ones, or the lines would become
            // a slope.
            int side = i % 2 * 2 - 1, row = i / 2;
            s.Add(Peg(colours[i % 5]).Move(side * (2 + row % 4 * .44f), row / 4 * .5f, -row / 4 * .4f));
        }
        return s;
    }

    /// <summary>A clothes peg who watches the race, .9 high.</summary>
    internal static Solid Peg(string colour) => Box(.11f, .7f, .16f, .03f).Turn(0, 0, 5).Move(.08f, .35f, 0).Mirror()
        .Add(Ball(.16f, 14).Move(0, .8f, 0)).Wood(colour).Add(Ringlet(.11f, .02f, 14, 6).Turn(0, 90).Size(1.2f, 1, 1).Move(0, .52f, 0)
        .Metal(Steel),
        Eyes(.06f, .045f).Move(0, .83f, .14f));

    // ---------------------------------------------------------------- what the friend holds

    static Toy StopSign() => Limb(P(0, -.3f, 0), P(0, .6f, 0), .022f, .022f, 8).Wood(Oak).Add(Disc(.27f, .035f, .01f, 32).Move(0, .84f,
        0).Paint(Cream),
        Ringlet(.25f, .035f, 32, 8).Move(0, .84f, .01f).Paint(Slate),
        Egg(.09f, .1f, .02f, 14).Add(Limb(P(-.06f, .06f, 0), P(-.07f, .15f, 0), .022f, .02f, 6),
        Limb(P(0, .07f, 0), P(0, .18f, 0), .022f, .02f, 6),
            Limb(P(.06f, .06f, 0), P(.07f, .15f, 0), .022f, .02f, 6), Limb(P(.08f, 0, 0), P(.15f, .06f, 0), .022f, .02f, 6))
            .Move(0, .8f, .03f).Paint(Slate));

    /// <summary>A cup on a foot, .5 high, with two handles.</summary>
    internal static Solid Cup(string colour = Brass) => Lathe(26, .01f, (0, 0), (.14f, 0), (.13f, .05f), (.04f, .1f), (.04f, .17f), (.16f,
        .26f), (.2f, .5f),
        (.17f, .5f), (.13f, .28f), (0, .24f)).Metal(colour, .2f).Add(Tube(.022f, .022f, 8, 1, P(.17f, .44f, 0),
            P(.28f, .44f, 0), P(.28f, .32f, 0),
        P(.15f, .28f, 0)).Mirror().Metal(colour, .2f));

    /// <summary>A kitchen funnel to shout through, .5 long, which opens towards the player.</summary>
    internal static Solid Funnel() => Lathe(26, .01f, (0, 0), (.04f, 0), (.05f, .18f), (.24f, .46f), (.22f, .46f), (.03f, .18f), (0, .16f))
        .Turn(0, 70).Gloss(Mint, .35f).Add(Ringlet(.23f, .018f, 26, 6).Turn(0, -20).Move(0, .157f, .432f).Paint(Cream));

    /// <summary>
    /// All three pieces get the same tilt, which leans the top away from the player. That is why
    /// the clip, high up at .19, sits at z -.06, while the sheet is at .022.
    /// </summary>
    static Toy Notes() => Box(.34f, .44f, .03f, .01f).Turn(0, -25).Wood(Oak).Add(Box(.28f, .36f, .02f, .005f).Turn(0, -25).Move(0, -.01f,
        .022f).Paint(Cream),
        Box(.14f, .05f, .05f, .01f).Turn(0, -25).Move(0, .19f, -.06f).Metal(Steel));

    /// <summary>
    /// The cloth hangs from .94, just under the tip of the pole, and reaches down 4 * .13 = .52 to
    /// .42.
    /// </summary>
    static Toy Flag() => Limb(P(0, -.3f, 0), P(0, .95f, 0), .022f, .018f, 8).Wood(Oak).Add(Checks(5, 4, .13f).Move(0, .94f, 0));
}

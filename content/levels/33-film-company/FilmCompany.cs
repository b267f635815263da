/*
 * Builds the film crew's models: a tapir at his camera, two hanging signs about cranking speed,
 * numbered slates and a poster that fills up in three stages. Models lists them and makes the
 * slates and posters from ranges, with the number both in the name and in the call to Slate or
 * Poster. Slate draws its number as strokes from the table in digits. Card and Board are helpers
 * for flat cardboard scenery, and Board gives an outline in the form that Card takes. Flat
 * pictures are layered by small steps in z, so that one sheet does not sink into the next.
 */
using static System.MathF;

namespace Models;

/// <summary>Who shoots a film a day in levels 321 to 330: a tapir with a camera, ten slates, and the poster of the film that they dream of.</summary>
public sealed class FilmCompany : Chapter
{
    /// <summary>
    /// Each lambda keeps its own day or done, so "film-slate-7" calls Slate(7) whenever it is
    /// built. A longer range of posters would repeat the last picture, since Poster adds nothing
    /// after stage 3.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("film-tapir", Kind.Thing, Tapir) { Finest = .5f },
        new("film-whirl", Kind.Hanging, Whirl) { Finest = .5f },
        new("film-snail", Kind.Hanging, Snail) { Finest = .5f },
        .. Enumerable.Range(1, 10).Select(static day => new Model($"film-slate-{day}", Kind.Thing, () => Slate(day)) { Finest = .5f }),
        .. Enumerable.Range(1, 3).Select(static done => new Model($"film-poster-{done}", Kind.Thing, () => Poster(done)) { Finest = .5f }),
    ];

    /// <summary>
    /// Internal, so that other scenery can match the cardboard and the camera.
    /// </summary>
    internal const string Brown = "#c99a62", Gold = "#d9b25f", Black = "#413c49";

    /// <summary>Painted cardboard: its rim and its back stay brown.</summary>
    internal static Solid Card(Vector2[] outline, string colour, float thickness = .06f)
    {
        // The mean of the corners, not the centre of the area. The painted sheet shrinks towards
        // it by 3.5 percent, so a corner 1 away leaves .035 of brown rim. An outline that bends
        // far inwards may get an uneven rim, and an empty one has no mean.
        var middle = outline.Aggregate(Vector2.Zero, static (a, b) => a + b) / outline.Length;
        // The sheet is centred on the front face, so half of its .012 stands out and covers the
        // brown there. Nothing is laid on the back.
        return Cut(outline, thickness, .008f).Felt(Brown, .5f)
            .Add(Cut(outline.Select(p => middle + (p - middle) * .965f), .012f, .003f).Move(0, 0, thickness / 2).Felt(colour, .3f));
    }

    /// <summary>
    /// Corners run anticlockwise from the lower left, provided left is less than right and low less
    /// than high. That is not checked.
    /// </summary>
    internal static Vector2[] Board(float left, float low, float right, float high) =>
        [new(left, low), new(right, low), new(right, high), new(left, high)];

    // ---------------------------------------------------------------- the cameraman

    /// <summary>A tapir with his cap back to front, 1.7 high, and his camera on three legs. He turns its "crank" with his "arm", and shows his "lids" when he sleeps.</summary>
    static Toy Tapir()
    {
        // The body stands on the ground left of the middle, to leave room for the camera at
        // positive x. Only one arm is part of this solid; the one that cranks is added as a part
        // below.
        const string dark = "#4b4550", pale = "#ece4d8", snout = "#8d7f86";
        var s = Egg(.33f, .42f, .3f, 30).Move(-.55f, .62f, 0).Felt(pale, .6f)
            .Add(Egg(.28f, .2f, .27f, 24).Move(-.53f, .94f, 0).Felt(dark, .6f),
            Egg(.15f, .2f, .17f, 18).Move(-.4f, .16f, .12f).Felt(dark, .6f),
            Egg(.15f, .2f, .17f, 18).Move(-.72f, .16f, .06f).Felt(dark, .6f),
            Tube(.09f, .075f, 10, 1, P(-.78f, .9f, .08f), P(-.92f, .68f, .2f), P(-.78f, .5f, .3f)).Felt(dark, .6f));
        // Modelled looking straight along z, with the cap's peak at z = -.32, behind him. The turn
        // towards the camera comes only when the part is made.
        var head = Egg(.29f, .27f, .28f, 30).Felt(dark, .6f)
            .Add(Tube(.19f, .095f, 16, .8f, P(0, -.06f, .14f), P(0, -.09f, .36f), P(0, -.2f, .5f), P(0, -.34f, .52f)).Felt(dark, .6f),
            Egg(.1f, .06f, .09f, 16).Move(0, -.38f, .525f).Felt(snout, .5f), Eyes(.13f, .085f).Move(0, .07f, .24f),
            Egg(.1f, .12f, .05f, 16).Turn(0, 0, -24).Move(.25f, .24f, -.05f).Mirror().Felt(pale, .6f),
            Lathe(28, .02f, (0, .12f), (.29f, .12f), (.25f, .28f), (.12f, .37f), (0, .38f)).Felt("#c9695a", .5f),
            Egg(.2f, .025f, .2f, 20).Move(0, .14f, -.32f).Felt("#c9695a", .5f), Ball(.035f, 10).Move(0, .385f, 0).Felt(Cream, .5f));
        // the camera looks where the film is made
        var camera = Box(.56f, .44f, .3f, .03f).Wood("#b98655").Add(Box(.6f, .05f, .32f, .012f).Move(0, .2f, 0).Metal(Brass),
            Box(.6f, .05f, .32f, .012f).Move(0, -.2f, 0).Metal(Brass), Along(Lathe(26, .015f, (0, 0), (.1f, 0), (.11f, .2f), (.17f, .3f),
            (.14f, .3f), (0, .24f))).Turn(90).Move(.27f, 0, 0).Metal(Steel),
            Disc(.21f, .12f, .02f, 30).Move(-.17f, .42f, 0).Paint(Black), Disc(.21f, .12f, .02f, 30).Move(.2f, .42f, 0).Paint(Black),
            Disc(.1f, .14f, .01f, 20).Move(-.17f, .42f, 0).Metal(Brass), Disc(.1f, .14f, .01f, 20).Move(.2f, .42f, 0).Metal(Brass));
        // The feet are given in the camera's own space, so the legs must be added before it is
        // moved. At -1.18 they reach the ground exactly when the camera is lifted by 1.18.
        foreach (var foot in new[] { P(-.3f, -1.18f, .26f), P(.34f, -1.18f, .22f),
            P(.04f, -1.18f, -.4f) }) camera.Add(Limb(P(0, -.2f, 0), foot, .035f, .03f, 8).Wood(Oak));
        // The 34 degrees are turned into the shape of the head, not into its part, so the lids
        // need the same turn to lie over the eyes. Change both or neither. The lids also carry the
        // bubble at his snout, which therefore shows and hides with them. The crank's origin is
        // its axle, .03 in front of the camera's side, so it can spin in place.
        return new Toy().Part("tapir", "", P(0, 0, 0), s, camera.Move(.42f, 1.18f, .06f))
            .Part("head", "tapir", P(-.5f, 1.28f, .04f), head.Turn(34))
            .Part("lids", "head", P(0, 0, 0),
            Egg(.1f, .115f, .06f, 18).Move(.13f, .07f, .255f).Mirror().Felt("#6a626e", .6f)
            .Add(Tube(.012f, .012f, 6, 1, P(.05f, .04f, .31f), P(.13f, .01f, .325f), P(.21f, .04f, .3f)).Mirror().Paint(Ink),
            Ball(.17f, 24).Move(.06f, -.5f, .62f).Gloss("#cfe6ea", .1f), Ball(.035f, 10).Move(.12f, -.42f, .77f).Paint(Snow)).Turn(34))
            .Part("crank", "tapir", P(.34f, 1.16f, .24f), Disc(.05f, .06f, .01f, 14).Metal(Brass),
            Limb(P(0, 0, .04f), P(0, .17f, .04f), .02f, .02f, 8).Metal(Steel), Ball(.06f, 14).Move(0, .17f, .09f).Felt(dark, .6f))
            .Part("arm", "tapir", P(-.36f, 1, .2f), Tube(.09f, .065f, 10, 1, P(0, 0, 0),
            P(.24f, -.1f, .14f), P(.62f, .14f, .12f)).Felt(dark, .6f));
    }

    /// <summary>Streaks round a crank.</summary>
    static Toy Whirl()
    {
        var s = new Solid();
        // Four streaks start a quarter turn apart, 1.57 being about half of pi. Each covers 8 *
        // .15 = 1.2 radians and thins from .018 to .004, which leaves a gap before the next.
        for (int i = 0; i < 4; i++)
        {
            // Radii alternate between .15 and .2, so neighbouring streaks do not join into one
            // ring.
            float r = .15f + .05f * (i % 2);
            s.Add(Tube(.018f, .004f, 6, .4f, [.. Enumerable.Range(0, 9).Select(k => i * 1.57f + k * .15f).Select(a => P(r * Sin(a), r * Cos(a), 0))])
                .Glow("#fffbea"));
        }
        return s;
    }

    /// <summary>A snail, 1 wide: whoever cranks like that has all the time in the world.</summary>
    static Toy Snail()
    {
        const string skin = "#a9cf6a", shell = "#f08a3c";
        // Seen from the side, with the head at positive x. The spiral on the shell runs to 24 *
        // .55 = 13.2 radians, about two turns, while its radius falls from .29 to .026. From step
        // 27 on the radius would be negative and the line would cross the middle.
        var s = Tube(.13f, .05f, 14, .7f, P(.34f, .12f, 0), P(0, .1f, 0), P(-.36f, .08f, 0), P(-.56f, .05f, 0)).Felt(skin, .4f)
            .Add(Tube(.13f, .12f, 14, .8f, P(.3f, .12f, 0), P(.42f, .24f, 0), P(.44f, .42f, 0)).Felt(skin, .4f), Ball(.16f, 18).Move(.45f, .46f, 0).Felt(skin, .4f),
            Disc(.34f, .26f, .08f, 30).Move(-.06f, .46f, 0).Paint(shell),
            Tube(.035f, .02f, 6, .4f, [.. Enumerable.Range(0, 25).Select(k => k * .55f).Select(a => P(-.06f + (.29f - a * .02f) * Sin(a), .46f + (.29f - a * .02f) * Cos(a), .14f))])
                .Paint(Cream));
        // The sign sets the stalks apart in depth and also leans them forward and back, so that
        // both eyes can be seen from the side.
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(.46f, .56f, x * .05f), P(.48f + x * .1f, .8f, x * .06f), .025f, .02f, 8).Felt(skin, .4f),
            Ball(.075f, 14).Move(.48f + x * .1f, .84f, x * .06f).Paint(Snow), Ball(.035f, 10).Move(.5f + x * .1f, .84f, x * .06f + .06f).Paint(Ink));
        return s.Add(Smile(.07f, .03f, .014f).Move(.47f, .42f, .155f));
    }

    // ---------------------------------------------------------------- one film a day

    static readonly Vector2[][] digits =
    [
        [.. Enumerable.Range(0, 13).Select(static i => i * Tau / 12).Select(static a => new Vector2(.27f * Sin(a), .5f + .5f * Cos(a)))],
        [new(-.18f, .78f), new(.05f, 1), new(.05f, 0)], [new(-.28f, .76f), new(-.16f, .96f), new(.1f, 1), new(.28f, .8f), new(.2f, .55f),
        new(-.28f, 0), new(.3f, 0)],
        [new(-.27f, .9f), new(0, 1), new(.25f, .84f), new(.2f, .62f), new(-.05f, .53f), new(.23f, .42f), new(.27f, .17f),
        new(.03f, 0), new(-.28f, .1f)], [new(.12f, 0), new(.12f, 1), new(-.3f, .32f), new(.32f, .32f)],
        [new(.26f, 1), new(-.2f, 1), new(-.24f, .56f), new(.05f, .62f), new(.28f, .42f), new(.24f, .14f), new(0, 0), new(-.28f, .1f)],
        [new(.2f, .97f), new(-.1f, .8f), new(-.27f, .4f), new(-.2f, .08f), new(.04f, 0), new(.27f, .16f), new(.23f, .45f),
        new(0, .55f), new(-.25f, .38f)], [new(-.28f, 1), new(.3f, 1), new(-.05f, 0)],
        [new(0, .54f), new(-.23f, .72f), new(-.14f, .97f), new(.14f, .97f), new(.23f, .72f), new(0, .54f), new(-.27f, .28f),
        new(-.16f, .02f), new(.16f, .02f), new(.27f, .28f), new(0, .54f)],
        [new(-.2f, .03f), new(.1f, .2f), new(.27f, .6f), new(.2f, .92f), new(-.04f, 1), new(-.27f, .84f), new(-.23f, .55f),
        new(0, .45f), new(.25f, .62f)],
    ];

    /// <summary>A slate with the number of the film, .8 wide. It stands on the ground.</summary>
    static Solid Slate(int day)
    {
        // The board's lower edge is at .1 and the frame's at .07. The two legs behind reach the
        // ground at z = -.3 and hold it up.
        var s = Box(.8f, .62f, .05f, .015f).Move(0, .41f, 0).Paint(Black).Add(Box(.86f, .68f, .03f, .015f).Move(0, .41f, -.02f).Wood(Oak),
            Limb(P(.2f, .4f, -.05f), P(.26f, 0, -.3f), .025f, .025f, 8).Mirror().Wood(Oak));
        // The value is both the angle and the choice of stick: 0 lies flat on the slate, and 14 is
        // the raised clapper.
        foreach (int up in new[] { 0, 14 })
        {
            // The stick starts at x = 0, so the turn below swings it about its left end, as on a
            // hinge. Only then is it moved to the slate's left edge at -.43.
            var stick = Box(.86f, .11f, .05f, .01f).Move(.43f, .06f, 0).Paint(Black);
            // Stripes are .17 apart and lean by .04. The fifth ends at .85, just inside the
            // stick's .86. They are .06 thick against .05, so they show on both faces.
            for (int i = 0; i < 5; i++) stick.Add(Cut([new(.05f + i * .17f, .01f), new(.13f + i * .17f, .01f), new(.17f + i * .17f, .11f),
                new(.09f + i * .17f, .11f)], .06f, .004f).Paint(Cream));
            s.Add(stick.Turn(0, 0, up).Move(-.43f, up == 0 ? .74f : .87f, 0));
        }
        string number = $"{day}";
        // Works for any count of digits, though more than two soon outgrow the board. A negative
        // day would fail, because its minus sign has no entry in the table.
        for (int i = 0; i < number.Length; i++)
        {
            // The index into digits is the digit itself, and each entry is 1 high with its foot at
            // 0. The middle of the row is subtracted, so the two digits of 10 sit at -.36 and .36
            // before scaling. Dividing by 2f keeps that half; whole numbers would push the pair to
            // the right. Scaled by .44, they stand from .19 to .63.
            Vector3[] line = [.. digits[number[i] - '0']
                .Select(p => P((p.X + (i - (number.Length - 1) / 2f) * .72f) * .44f, .19f + p.Y * .44f, .035f))];
            // Joins each point to the one before, so nothing closes a shape by itself. Closed
            // digits such as 0 and 8 end on the point where they began.
            for (int k = 1; k < line.Length; k++) s.Add(Limb(line[k - 1], line[k], .035f, .035f, 8).Paint(Snow));
        }
        return s;
    }

    // ---------------------------------------------------------------- the film they dream of

    /// <summary>A poster on a stand, 2 wide and 2.9 high. First there is only the sea, then an island, then two men back to back. It stands on the ground.</summary>
    static Solid Poster(int done)
    {
        // The stages build on each other: the sea is there in each, and later calls only add in
        // front of it.
        var s = Box(2, 2.3f, .08f, .02f).Move(0, 1.75f, 0).Wood("#b07c48")
            .Add(Box(1.8f, 2.1f, .04f, .006f).Move(0, 1.75f, .04f).Paint("#f5dfae"),
            Box(1.8f, .72f, .03f, .004f).Move(0, 1.06f, .055f).Paint("#3f8fa8"),
            Disc(.3f, .02f, .004f, 30).Move(.5f, 2.38f, .065f).Paint("#eba552"),
            Limb(P(.7f, 2.6f, -.06f), P(.95f, 0, -.3f), .05f, .05f, 8).Mirror().Wood(Oak));
        // Five waves, .32 apart, on two levels by turns, 1.2 and 1. The last ends at x = .7,
        // inside the paper's edge at .9.
        for (int i = 0; i < 5; i++) s.Add(Tube(.02f, .02f, 6, 1, P(-.78f + i * .32f, 1.2f - i % 2 * .2f, .075f),
            P(-.68f + i * .32f, 1.25f - i % 2 * .2f, .075f), P(-.58f + i * .32f, 1.2f - i % 2 * .2f, .075f)).Paint(Cream));
        if (done < 2) return s;
        // The island's middle is at 1.42, the top edge of the sea, so it straddles the horizon.
        s.Add(Egg(.62f, .17f, .02f, 30).Move(-.05f, 1.42f, .075f).Paint("#e5c078"), Tube(.05f, .035f, 8, 1, P(-.05f, 1.5f, .08f),
            P(-.02f, 1.9f, .08f), P(.06f, 2.25f, .08f)).Paint("#8a6142"));
        // A leaf is moved outwards before it is turned, so it swings about its inner end. Seven
        // steps of 36 degrees from -18 to 198 fan over the crown, which is then set on the tip of
        // the trunk.
        for (int i = 0; i < 7; i++) s.Add(Egg(.24f, .055f, .012f, 14).Move(.22f, 0, 0).Turn(0, 0, i * 36 - 18).Move(.06f, 2.27f, .085f)
            .Paint("#5f9a62"));
        if (done < 3) return s;
        // The sign picks the side and also the colours and the width of the hat. Heads are set
        // further apart than bodies, .2 against .16, so the two lean away from each other. The
        // -.03 shifts the pair off the middle.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.13f, .19f, .02f, 18).Move(x * .16f - .03f, 1.68f, .1f).Paint(x < 0 ? "#8d5747" : "#f2eee2"),
                Ball(.1f, 16).Size(1, 1, .2f).Move(x * .2f - .03f, 1.93f, .1f).Paint("#e0ad88"),
                Egg(x < 0 ? .16f : .1f, .055f, .02f, 14).Move(x * .2f - .03f, 2.02f, .115f).Paint(x < 0 ? Black : "#5a7ca3"));
        return s;
    }
}

/*
 * Builds the harbour's models out of small solids: waves, walking gulls, a bathing hut, a
 * signboard, oysters and a mussel bank. Models pairs each name with a delegate, so a shape is made
 * only when its delegate is run. A method joins its pieces into a Solid and either returns that as
 * it is or hangs it in a Toy as named parts, where a parent is added before the parts that name
 * it. The methods share only constants and the pure function Crest, and their loops rely on Add
 * changing the solid it is called on.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 256 to 258: waves with a moustache, bathing huts whose doors bang, and oysters who clap, one of them shyly.</summary>
public sealed class StormHarbour : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("gentle-wave", Kind.Hanging, Wave) { Finest = .48f },
        new("walking-gulls", Kind.Hanging, Gulls) { Finest = .56f },
        new("bathing-hut", Kind.Hanging, Hut) { Finest = .28f },
        new("row-sign", Kind.Thing, static () => Placards.Held(.95f, (Row(), 2.6f), (Placards.Tick(), .8f))) { Finest = .56f },
        new("clapping-oyster", Kind.Hanging, static () => Oyster(false)) { Finest = .5f },
        new("shy-oyster", Kind.Hanging, static () => Oyster(true)) { Finest = .5f },
        new("mussel-bank", Kind.Hanging, Bank) { Finest = .48f },
    ];

    const string Deep = "#3c86ad", Water = "#5fa9c9", Light = "#8cc8dc", Foam = "#eef7fa";

    // ---------------------------------------------------------------- 256: waves

    static float Crest(float x) => 2.75f * Exp(-x * x * .42f) + .12f * Sin(x * 5);

    /// <summary>
    /// A roller with a fringe of foam and a moustache. Surfboards ride on it, "1" to "3"; "brows" and a golden "crest" come with the larger
    /// ones. It is placed by the water before it.
    /// </summary>
    static Toy Wave()
    {
        // Six sheets stand one before the other, from z -.5 to 1.4. Share scales Crest, which
        // keeps the front ones low: row 2 peaks near 1.16 (.42 × 2.75), under the moustache at
        // 1.56, and leaves the face free.
        var sea = new Solid();
        (string Colour, float Share, float Z)[] rows = [(Deep, 1, -.5f), (Water, .84f, -.2f), (Light, .42f, .1f), (Water, .2f, .45f),
            ("#4d98ba", .1f, .9f), (Deep, .06f, 1.4f)];
        foreach (var (i, (colour, share, z)) in rows.Index())
        {
            // 45 samples, .15 apart, run from -3.3 to 3.3. Adding i * .12 inside Crest shifts each
            // sheet's peak that far to the left, so that the ridges do not line up.
            Vector2[] top = [.. Enumerable.Range(0, 45).Select(k => -3.3f + k * .15f)
                .Select(x => new Vector2(x, Crest(x + i * .12f) * share + .05f * Sin(x * 7 + i * 2)))];
            // The outline goes along the bottom from left to right and has to come back along the
            // top from right to left; without Reverse it would cross itself. Rows 4 and 5 are sunk
            // by .3 and .6.
            sea.Add(Cut([new(-3.3f, -1.6f), new(3.3f, -1.6f), .. top.Reverse()], .34f, .05f).Move(0, -Max(0, i - 3) * .3f, z)
                .Gloss(colour, .12f));
            // These points are the sheet's edge before its move, so the sinking and the z are
            // repeated here; change both together. Row 0 gets no foam, as its edge carries the
            // hair.
            if (i > 0) sea.Add(Tube(.035f, .035f, 8, 1, [.. top.Select(p => P(p.X, p.Y - Max(0, i - 3) * .3f, z + .14f))]).Paint(Foam));
        }
        // his hair
        for (int i = 0; i < 23; i++)
        {
            // The sines make neighbours unequal but the same in every build, and the Exp term adds
            // up to .07 at the middle.
            float x = -2.2f + i * .2f, size = .15f + .05f * Sin(i * 2.1f) + .07f * Exp(-x * x);
            // Crest(x) is the edge of row 0, which has share 1 and no shift, apart from a ripple
            // of .05. If row 0 changes, this height must follow.
            sea.Add(Detail.Far(.5f, static () => Ball(1, 16)).Size(size).Move(x, Crest(x) + .03f, -.42f + .06f * Sin(i * 1.7f))
                .Felt(i % 3 == 0 ? "#d8ebf2" : Foam));
        }
        var face = Eyes(.3f, .2f).Move(0, 2.06f, -.02f).Add(Egg(.16f, .13f, .12f, 18).Move(0, 1.8f, .02f).Gloss(Light, .12f),
            Egg(.14f, .08f, .04f, 14).Move(.62f, 1.7f, -.04f).Mirror().Paint(Cheek));
        foreach (int x in new[] { -1, 1 })
            face.Add(Tube(.1f, .025f, 12, 1, P(0, 1.66f, .06f), P(x * .26f, 1.56f, .1f), P(x * .52f, 1.6f, .06f), P(x * .68f, 1.76f, .04f),
                P(x * .62f, 1.86f, .04f)).Felt(Foam));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea.Add(face));
        toy.Part("brows", "sea", P(0, 2.36f, .04f), Tube(.07f, .03f, 10, 1, P(.1f, -.02f, .02f),
            P(.3f, .08f, .03f), P(.52f, .02f, 0)).Mirror().Felt(Foam));
        // the crest that he takes off like a hat
        var crest = new Solid();
        // Turned before it is moved, each point leans about its own foot: from 27 degrees to the
        // left down to 27 to the right. The square lowers the outer ones, to .04 - .028 * 9 =
        // -.212.
        for (int i = 0; i < 7; i++) crest.Add(Detail.Far(.6f,
            static () => Lathe(18, .02f, (0, -.1f), (.17f, 0), (.14f, .2f), (.02f, .46f), (0, .47f))).Turn(0, 0,
            (3 - i) * 9).Move((i - 3) * .24f, .04f - .028f * (i - 3) * (i - 3), 0).Gloss("#f0b93a", .2f));
        toy.Part("crest", "sea", P(0, 2.84f, -.3f), crest.Add(Box(1.7f, .12f, .3f, .05f).Move(0, -.12f, 0).Gloss("#dca02c", .2f)));
        // who comes after him: a higher one, and the highest with gold on his head
        foreach (var (i, (x, high, colour)) in new[] { (-1.75f, 3.4f, "#2f7298"), (1.75f, 4.05f, "#275f86") }.Index())
        {
            // The same bell shape as Crest, but with its peak at x and its height given by high;
            // 61 samples cover -4.5 to 4.5.
            Vector2[] top = [.. Enumerable.Range(0, 61).Select(k => -4.5f + k * .15f)
                .Select(q => new Vector2(q, high * Exp(-(q - x) * (q - x) * .5f) + .07f * Sin(q * 6)))];
            var next = Cut([new(-4.5f, -1.6f), new(4.5f, -1.6f), .. top.Reverse()], .34f, .05f).Gloss(colour, .12f)
                .Add(Eyes(.26f, .2f).Move(x, high - .62f, .2f), Tube(.05f, .05f, 8, 1, [.. top.Select(static p => P(p.X, p.Y, .1f))])
                    .Paint(Foam));
            // The foam balls follow that bell: they are .22 apart, and .22² * .5 gives the .0242
            // per k². A new spacing needs a new factor.
            for (int k = -4; k <= 4; k++) next.Add(Detail.Far(.5f, static () => Ball(1, 14)).Size(.2f - .012f * Abs(k))
                .Move(x + k * .22f, high * Exp(-k * k * .0242f) + .02f, .1f).Felt(Foam));
            // By now crest also holds its base bar, added above. A copy is enlarged, as the first
            // one belongs to the part "crest".
            if (i == 1) next.Add(crest.Copy().Size(1.25f).Move(x, high + .22f, .24f));
            toy.Part($"next{i + 2}", "sea", P(0, 0, -1.7f - i * 1.6f), next);
        }
        // The places lie at x -1.5, 0 and 1.5, between row 3 (z .45) and row 4 (z .9). The board
        // is built just below its origin, so a rider set at height 0 rests on it.
        for (int i = 1; i <= 3; i++)
            toy.Part($"{i}", "sea", P((i - 2) * 1.5f, .3f, .62f),
                Detail.Far(.7f, static () => Egg(.62f, .05f, .26f, 24).Move(0, -.05f, 0).Gloss(Cream, .25f).Add(Box(1.1f, .02f, .05f, .006f)
                .Move(0, 0, 0).Paint(Shade), Egg(.24f, .1f, .06f, 14).Move(0, -.12f, .16f).Felt(Foam))));
        return toy;
    }

    /// <summary>Three gulls go on foot, "gull1" to "gull3", and lean into the wind. They are placed by the ground.</summary>
    static Toy Gulls()
    {
        var toy = new Toy().Part("pier", "", P(0, 0, 0));
        for (int i = 1; i <= 3; i++)
        {
            bool isHat = i == 2;
            toy.Part($"gull{i}", "pier", P((i - 2) * 1.05f, 0, 0), Detail.Far(.8f, () =>
            {
                // The gull looks towards -x. Its eye and its wing are on the +z side only, so it
                // is meant to be seen from there.
                var gull = Egg(.34f, .22f, .2f, 22).Turn(0, 0, -8).Move(0, .46f, 0).Felt(Snow)
                    .Add(Ball(.17f, 20).Move(-.28f, .74f, 0).Felt(Snow),
                    Limb(P(-.22f, .52f, 0), P(-.28f, .7f, 0), .12f, .11f, 12).Felt(Snow),
                    Along(Lathe(14, .006f, (0, -.1f), (.06f, -.09f), (.02f, .15f), (0, .15f))).Turn(90).Move(-.5f, .71f, 0)
                    .Gloss("#e2a64a", .3f), Egg(.04f, .05f, .02f, 12).Move(-.34f, .79f, .145f).Paint(Ink),
                    Ball(.013f, 6).Move(-.345f, .81f, .165f).Paint(Snow),
                    Egg(.28f, .13f, .05f, 18).Turn(0, 0, -14).Move(.08f, .5f, .18f).Felt("#a3aebc"),
                    Cut([new(.24f, .46f), new(.6f, .3f), new(.56f, .44f), new(.26f, .6f)], .1f, .02f, .02f).Felt("#7d8a99"));
                // z also moves the foot along x, which makes a stride: the leg at -.07 steps to
                // -.05, the one at .07 to .09.
                foreach (float z in new[] { -.07f, .07f }) gull.Add(Limb(P(.02f, .28f, z), P(.02f + z, .02f, z), .018f, .018f, 6)
                    .Paint("#e2a64a"), Egg(.09f, .02f, .05f, 12).Move(-.03f + z, .02f, z).Paint("#e2a64a"));
                return isHat ? gull.Add(Lathe(20, .01f, (0, 0), (.24f, 0), (.25f, .03f), (.13f, .04f), (.12f, .14f), (0, .15f))
                    .Move(-.28f, .86f, 0).Felt("#d5b57c")) : gull.Add(Ringlet(.13f, .05f, 18, 8).Turn(0, 90).Move(-.25f, .6f, 0)
                    .Felt(i == 1 ? Dark : Shade));
            }));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 257: bathing huts

    /// <summary>
    /// A striped hut on stilts, 5 wide and 9 high with its roof, with room for a shutter as its door. It is placed by the sill of that.
    /// </summary>
    static Toy Hut()
    {
        var hut = new Solid();
        // Seven boards of .162 at steps of .16 overlap by .002, so no gap shows. Boards 1, 3 and 5
        // are Cream; the other four keep the tint.
        for (int i = 0; i < 7; i++) hut.Add(Detail.Far(.7f, static () => Box(.162f, 1.34f, .8f, 0)).Move((i - 3) * .16f, .62f, -.44f)
            .Tinted().Where(_ => i % 2 == 1, Cream));
        hut.Add(Cut([new(-.57f, 0), new(.57f, 0), new(0, .5f)], .78f, .02f).Move(0, 1.28f, -.44f).Paint(Cream),
            Box(1.3f, .1f, 1.05f, .03f).Move(0, -.1f, -.36f).Wood(Plank));
        foreach (int x in new[] { -1, 1 })
        {
            // The 41 degrees match the gable, which rises .5 over .57; if one changes, the roof no
            // longer lies on it.
            hut.Add(Box(.86f, .08f, 1, .02f).Turn(0, 0, x * -41).Move(x * .32f, 1.54f, -.4f).Tinted(),
                Limb(P(x * .5f, -.1f, .04f), P(x * .54f, -6, .04f), .045f, .06f, 8).Wood(Oak),
                Limb(P(x * .5f, -.1f, -.7f), P(x * .54f, -6, -.7f), .045f, .06f, 8).Wood(Oak));
        }
        // The brace runs from the left front stilt to the right one, at their z of .04.
        return hut.Add(Limb(P(-.5f, -.3f, .04f), P(.52f, -1.1f, .04f), .025f, .025f, 6).Wood(Oak));
    }

    /// <summary>Three bottles in a row, and one shot through all of them.</summary>
    static Solid Row()
    {
        var s = new Solid();
        foreach (var (i, colour) in new[] { "#d8404a", "#2f9a46", "#2f7fc4" }.Index()) s.Add(Placards.Bottle(colour).Size(1.7f, 1.2f, 1)
            .Move((i - 1) * .58f, 0, 0));
        // The shaft ends at .98, a little inside the arrowhead that begins at .94, so the two join
        // without a gap.
        return s.Add(Placards.Line(.04f, Ink, (-1.2f, -.06f), (.98f, -.06f)), Cut([new(.94f, -.24f), new(1.24f, -.06f), new(.94f, .12f)],
            .12f, .006f).Move(0, 0, .04f).Paint(Ink));
    }

    // ---------------------------------------------------------------- 258: oysters

    /// <summary>
    /// A shell on a pile, with "1" behind its front half, the "lid", which falls open towards us. The ordinary ones have their eyes shut;
    /// the shy one peeps over her rim. She is placed by her hinge, 7 wide and 5 high.
    /// </summary>
    static Toy Oyster(bool isShy)
    {
        string shell = isShy ? "#e7a3a8" : "#7d7f9c", rib = isShy ? "#f6cfcc" : "#a3a5bd";
        const string pearl = "#fbe3dc", blush = "#ef8f92";
        // Polar outline, with a = 0 pointing up, over ±17 * 6.4 = ±108.8 degrees. The Abs(Sin)
        // term makes a scallop about every 32 degrees, and Cos(a * .6f) draws the radius in
        // towards the hinge, to about .4 of size at both ends.
        static Solid Fan(float size, float thick) => Cut([.. Enumerable.Range(-17, 35).Select(static i => i * 6.4f * Angles.Degree)
            .Select(a => size * (.92f + .05f * Abs(Sin(a * 5.6f))) * Cos(a * .6f) * new Vector2(Sin(a), Cos(a)))], thick, .02f);
        var toy = new Toy().Part("shell", "", P(0, 0, 0), Fan(1, .07f).Move(0, .06f, -.24f).Felt(shell),
            Fan(.88f, .05f).Move(0, .08f, -.19f).Gloss(isShy ? pearl : "#d9cfd8", .15f),
            Egg(.46f, .1f, .42f, 24).Move(0, .02f, .08f).Felt(shell), Limb(P(0, -.05f, 0), P(0, -6, 0), .16f, .2f, 14).Wood(Oak),
                Band(.15f, .2f, -.5f, -.36f).Felt(Cream))
            .Part("1", "shell", P(0, .11f, -.02f));
        var lid = Fan(1, .07f).Felt(shell).Add(Fan(.88f, .04f).Move(0, .02f, -.05f).Gloss(isShy ? pearl : "#d9cfd8", .15f));
        for (int i = -3; i <= 3; i++)
        {
            // The ribs use the fan's own taper with .88 in place of at least .92, so their end
            // points stay inside the rim at every angle.
            float a = i * .42f, far = .88f * Cos(a * .6f);
            lid.Add(Limb(P(.1f * Sin(a), .1f * Cos(a), .04f), P(far * Sin(a), far * Cos(a), .04f), .022f, .05f, 8).Felt(rib));
        }
        // The shy one's eyes belong to the shell, at 1.04 over a rim at .98 (.06 + .92), and stay
        // there when the lid falls; her cheeks are behind the lid until then. The shut eyes of the
        // others are drawn on the lid and move with it.
        if (isShy) toy.On("shell", Eyes(.2f, .13f).Move(0, 1.04f, -.18f), Egg(.12f, .08f, .03f, 16).Move(.42f, .5f, -.14f).Mirror()
            .Paint(blush));
        else lid.Add(Tube(.026f, .026f, 6, 1, P(.12f, .5f, .1f), P(.22f, .43f, .1f), P(.32f, .5f, .1f)).Mirror().Paint(Ink));
        // The fan spreads from the lid's origin, so turning this part swings it about the hinge.
        return toy.Part("lid", "shell", P(0, .06f, .44f), lid);
    }

    /// <summary>Three rocks full of mussels, 8 wide, placed by their flat top.</summary>
    static Toy Bank()
    {
        const string rock = "#968a90", wet = "#83777f";
        var bank = new Solid();
        // % binds like * and from the left, so the turns are -12, 1 and -10 degrees. Size comes
        // first and stretches each rock along its own height.
        foreach (var (i, (x, z, tall)) in new[] { (-.48f, 0f, 1.3f), (.02f, .06f, 1.5f), (.5f, -.04f, 1.2f) }.Index())
            bank.Add(Trunk(.7f, (-1.2f, .56f, .62f), (-.3f, .4f, .46f), (-.17f, .33f, .38f)).Size(1, tall, 1).Turn(i * 37 % 24 - 12)
                .Move(x, -.02f * i, z).Felt(i == 1 ? wet : rock, .6f));
        // Centred half its thickness down, the plank has its top at exactly 0, the height by which
        // the model is placed.
        bank.Add(Box(1.6f, .07f, .62f, .025f).Move(0, -.035f, 0).Wood(Plank));
        // i * 7 % 9 runs through nine different rows before it repeats, which scatters the mussels
        // evenly. The same number lowers a mussel and brings it forward, by up to .72 and .112,
        // because the rocks widen downwards.
        for (int i = 0; i < 15; i++)
            bank.Add(Detail.Far(.4f, static () => Egg(.06f, .12f, .05f, 12)).Turn(0, 0, i * 53 % 80 - 40)
                .Move(-.7f + i * .1f, -.42f - i * 7 % 9 * .09f, .5f + i * 7 % 9 * .014f).Gloss(i % 3 == 0 ? "#4f5a78" : "#5f6b8c", .2f));
        for (int i = 0; i < 3; i++) bank.Add(Detail.Far(.4f, static () => Tube(.035f, .012f, 8, 1, P(0, 0, 0),
            P(.05f, -.2f, .06f), P(-.03f, -.42f, .07f))).Move(-.6f + i * .55f, -.1f, .34f).Felt("#7f9a78"));
        return bank;
    }
}

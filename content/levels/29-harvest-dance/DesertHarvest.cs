/*
 * Builds the jointed toys of one chapter out of simple solids. Models pairs a key with a builder
 * method, and a builder returns a Toy: a tree of named parts, where Part takes the name, the
 * parent's name, the offset from that parent and the solids. Shapes that stay still together are
 * joined into one Solid, while whatever must move or carry something gets a part of its own. Those
 * part names are what other code can hold on to, so renaming one breaks its users. The builders
 * share only constants and keep no state; scatter comes from fixed formulas, so a toy looks the
 * same each time.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 286 to 288: llamas who don't like to carry, a palm with ribbons, and whirlwinds with hats.</summary>
public sealed class DesertHarvest : Chapter
{
    /// <summary>
    /// The builders are passed as method references, so listing the models builds no geometry. The
    /// list itself is made anew on each read.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("spitting-llamas", Kind.Hanging, Llamas) { Finest = .42f, Look = Look.Desert },
        new("ribbon-palm", Kind.Hanging, Palm) { Finest = .5f, Look = Look.Desert },
        new("bottle-well", Kind.Hanging, Well) { Finest = .46f, Look = Look.Desert },
        new("farm-fiddle", Kind.Hanging, Fiddle) { Finest = .5f },
        new("whirl-harvest", Kind.Hanging, Whirlwinds) { Finest = .5f, Look = Look.Desert },
    ];

    /// <summary>
    /// Shared by the palm's mound and the patches under the whirlwinds, so a change of tint shows
    /// in both.
    /// </summary>
    const string Sand = "#dfbd88";

    // ---------------------------------------------------------------- 286: none of them was it

    /// <summary>
    /// Three llamas with full cheeks on a bank of sand, from large to small. "1" flies from the first to the second, "2" from there to the
    /// third, "3" all the way back: wads of hay with coins, and with something on them. "trail" is the smallest one's. "head1" to "head3"
    /// turn. They are placed by the ground.
    /// </summary>
    static Toy Llamas()
    {
        // Wool, blanket and row are read with the same index, so they must keep the same length. A
        // fourth llama needs an entry in each, and the loop bounds raised.
        string[] wool = ["#5d74b4", "#7d58a0", "#2f8f9e"], blanket = ["#f0b93a", "#f6e3c0", "#e2573c"];
        (float X, float Size)[] row = [(-2.05f, 1.12f), (.05f, .92f), (1.95f, .7f)];
        // Egg takes half sizes: with its centre at -1 and a half height of 1.2, the crown of the
        // bank comes to .2, and it falls away towards the sides.
        var bank = Egg(3.5f, 1.2f, 1.05f, 44).Move(0, -1, 0).Felt("#8c9358", .7f)
            .Add(Egg(1.9f, .8f, .7f, 30).Move(-1.9f, -1, .7f).Felt("#9aa065", .7f));
        // Blades stand .65 apart, from -2.6 to 2.6. The remainder of i by 3 varies the lean, so
        // tips are .05, .1 or .15 to the side of their roots.
        for (int i = 0; i < 9; i++) bank.Add(Limb(P(-2.6f + i * .65f, -.1f, .62f),
            P(-2.55f + i * .65f + .05f * (i % 3), .2f, .66f), .02f, .008f, 5).Felt("#a9a866"));
        var toy = new Toy().Part("bank", "", P(0, 0, 0), bank);
        for (int i = 0; i < 3; i++)
        {
            var (x, k) = row[i];
            var s = Egg(.56f, .4f, .36f, 38).Move(0, .92f, 0).Felt(wool[i], .9f);
            for (int n = 0; n < 26; n++)
            {
                // Spreads 26 tufts evenly over the body: height falls in equal steps while the
                // angle advances by 2.4 radians, close to the golden angle, so no rows show. For n
                // = 0, up is 1 and r is 0, the very top; for n = 13, up is 0 and r is 1, the
                // widest ring. Max keeps a rounding error from giving Sqrt a negative number,
                // which would yield NaN.
                float a = n * 2.4f, up = 1 - n / 13f, r = Sqrt(Max(0, 1 - up * up));
                s.Add(Ball(.13f, 12).Move(.5f * r * Cos(a), .92f + .34f * up, .32f * r * Sin(a)).Felt(wool[i], .9f));
            }
            foreach (float lx in new[] { -.32f, .3f })
                foreach (float z in new[] { -.16f, .16f }) s.Add(Limb(P(lx, .7f, z), P(lx, .08f, z), .12f, .075f, 12).Felt(wool[i], .8f),
                    Egg(.09f, .06f, .1f, 12).Move(lx, .05f, z + .02f).Gloss("#5f4a40", .5f));
            s.Add(Box(.62f, .06f, .86f, .03f).Move(-.04f, 1.34f, 0).Felt(blanket[i], .6f),
                Box(.6f, .42f, .05f, .02f).Move(-.04f, 1.14f, .42f).Felt(blanket[i], .6f),
                Box(.61f, .06f, .06f, .015f).Move(-.04f, 1.04f, .425f).Felt(Cream, .6f));
            // Six tassels from -.3 to .225, so their middle is close to -.04, where the blanket is
            // centred.
            for (int n = 0; n < 6; n++) s.Add(Limb(P(-.3f + n * .105f, .93f, .43f), P(-.3f + n * .105f, .84f, .44f), .025f, .035f, 6)
                .Felt(Cream, .8f));
            // The neck ends at (.58, 1.74, .06), just under the pivot of the head at (.58, 1.8,
            // .08). Move one and the other must follow, or a gap opens when the head turns.
            s.Add(Tube(.2f, .15f, 16, 1, P(.4f, 1.02f, 0), P(.56f, 1.36f, .03f), P(.58f, 1.74f, .06f)).Felt(wool[i], .9f),
                Ball(.15f, 16).Move(-.56f, 1.08f, 0).Felt(wool[i], .9f));
            // Size scales the solids only, so the offsets of head and cheeks are multiplied by k
            // by hand. For the smallest, k = .7 puts the head 1.26 above the llama's own origin
            // instead of 1.8. The cheeks hang from the head and so turn with it, but remain a part
            // that can be puffed up alone.
            toy.Part($"llama{i + 1}", "bank", P(x, .08f, 0), s.Size(k))
                .Part($"head{i + 1}", $"llama{i + 1}", P(.58f * k, 1.8f * k, .08f * k), LlamaHead(wool[i]).Size(k))
                .Part($"cheeks{i + 1}", $"head{i + 1}", P(0, -.03f * k, .17f * k),
                Ball(.15f, 22).Move(.17f, 0, 0).Mirror().Felt(wool[i], .6f).Size(k));
        }
        // the smallest one's way, from his lips on: it grows with what flies there
        Vector3[] bow = [P(2.08f, 1.44f, .1f), P(1.5f, 2.45f, -.2f), P(.72f, 3.02f, -.3f), P(-.1f, 3.12f, -.3f)];
        var trail = new Solid();
        for (int i = 0; i < 21; i++)
        {
            // Runs over the three stretches between the four points of bow: the whole part of t
            // picks the stretch, the rest is the way along it. The factor is 2.999 and not 3
            // because the last ball would otherwise get k = 3 and read bow[4], past the end. With
            // i = 20, k is 2 and t about .999; with i = 10, k is 1 and t about .5.
            float t = i / 20f * 2.999f; int k = (int)t; t -= k;
            // The sine lifts the middle of a stretch by .1 and is zero at its ends, so the
            // stretches still meet. Radii grow from .055 to .175 along the way.
            trail.Add(Ball(.055f + .006f * i, 12).Move(Vector3.Lerp(bow[k], bow[k + 1], t)
                + P(0, .1f * MathF.Sin(t * PI) + .04f * (i % 2), 0)).Gloss(i % 2 == 0 ? "#2f9fe0" : "#7fd0f5", .1f));
        }
        toy.Part("trail", "bank", P(0, 0, 0), trail);
        // The third wad is golden and worth more: its coin loop starts at -1 and steps by 2, which
        // gives two coins at -.23 and .23. For the others it starts at 0 and stops after one coin
        // in the middle.
        for (int i = 1; i <= 3; i++)
        {
            var wad = Egg(.52f, .13f, .36f, 24).Move(0, -.12f, 0).Felt(i == 3 ? "#f4b92c" : "#8fae4e", .9f);
            for (int n = 0; n < 20; n++) wad.Add(Limb(P(.45f * Cos(n * 2.4f), -.1f, .3f * Sin(n * 2.4f)),
                P(.62f * Cos(n * 2.4f + .3f), -.16f + .09f * (n % 4), .42f * Sin(n * 2.4f + .3f)), .018f, .008f, 4).Felt(i == 3
                ? n % 2 == 0 ? "#ffd75e" : "#e39a1c" : n % 2 == 0 ? "#b9cf6c" : "#75923f"));
            // what it is worth
            for (int n = i == 3 ? -1 : 0; n < 2; n += 2) wad.Add(Disc(.2f, .07f, .015f, 28).Metal("#f5bf2f", .3f)
                .Add(Star(.13f, .09f).Paint("#fff0b0")).Move(n * .23f, -.13f, .4f));
            // The three wads get the same spot, 4 above the bank's origin. No path is stored here,
            // so whoever throws them has to place them.
            toy.Part($"{i}", "bank", P(0, 4, 0), wad);
        }
        return toy;
    }

    /// <summary>A long face with great dignity.</summary>
    internal static Solid LlamaHead(string wool)
    {
        var s = Egg(.21f, .2f, .23f, 32).Felt(wool, .8f).Add(Egg(.14f, .12f, .17f, 24).Move(0, -.05f, .2f).Felt("#f4e8d4", .6f),
            Egg(.05f, .03f, .03f, 12).Move(0, 0, .365f).Felt("#6d5148", .5f), Tube(.014f, .014f, 6, 1, P(-.08f, -.09f, .345f),
            P(0, -.075f, .37f), P(.08f, -.09f, .345f)).Paint("#6d5148"),
            Eyes(.115f, .07f).Move(0, .07f, .19f), Egg(.085f, .055f, .05f, 16).Move(.115f, .115f, .215f).Mirror().Felt(wool, .6f));
        // Five curls form the forelock. Squaring i bends the row into an arch: .19 high in the
        // middle and .15 at both ends.
        for (int i = -2; i <= 2; i++) s.Add(Ball(.085f, 14).Move(i * .065f, .19f - .01f * i * i, .1f).Felt(wool, .9f));
        // Multiplying by x mirrors lean and place together. Turn comes before Move so that an ear
        // leans about its own middle and not about the head's. The pink inner ear reaches z = .035
        // and the outer one only .015, which keeps it visible in front.
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.05f, .17f, .035f, 16).Turn(0, 0, x * -14).Move(x * .13f, .32f, -.02f)
            .Felt(wool, .7f), Egg(.028f, .12f, .02f, 12).Turn(0, 0, x * -14).Move(x * .13f, .32f, .015f).Felt("#dba692", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 287: round and round

    /// <summary>A palm with seven ribbons on its top, 3.6 high: "turn1" to "turn7" go round, "ribbon" leans out and changes its length, and "1" to "7" hang at its end. It is placed by its foot.</summary>
    static Toy Palm()
    {
        const string bark = "#c09a6c", deep = "#a07c52";
        string[] silks = ["#e2557f", "#3f9fd0", "#f4b93a"];
        var s = Egg(1.5f, .26f, .8f, 30).Move(0, -.1f, 0).Felt(Sand, .5f)
            .Add(Tube(.38f, .25f, 24, .5f, P(0, -.1f, 0), P(.06f, 1.2f, 0), P(-.05f, 2.4f, 0), P(0, 3.6f, 0)).Felt(bark, .6f));
        // The rings follow the trunk, which narrows from .38 to .25 and sways sideways. The
        // seventh-tenths of a wave in the sine matches that sway: ring 3, at y = 1.13, is shifted
        // by .049, close to the trunk's .06 at 1.2. Change the trunk's points and this formula
        // must change too.
        for (int i = 0; i < 11; i++) s.Add(Ringlet(.375f - .0115f * i, .028f, 26, 6).Turn(0, 90)
            .Move(.05f * Sin(i * .6f), .2f + i * .31f, 0).Felt(i % 2 == 0 ? deep : "#d3b184", .6f));
        // a few turns are on it already
        for (int k = 0; k < 3; k++)
        {
            // Gives the lambda below a variable of its own round to capture. The offset of 2.1
            // radians is a third of a turn, so the three silks lie side by side. Each winds about
            // 2.6 times while it drops by .59.
            int which = k;
            s.Add(Tube(.055f, .055f, 8, 1, [.. Enumerable.Range(0, 40).Select(i => i * .42f).Select(a =>
                P(.31f * MathF.Sin(a + which * 2.1f), 3.5f - .036f * a - which * .07f, .31f * MathF.Cos(a + which * 2.1f)))])
                    .Felt(silks[which], .6f));
        }
        var toy = new Toy().Part("palm", "", P(0, 0, 0), s);
        var crown = new Solid();
        for (int i = 0; i < 11; i++)
        {
            var leaf = Tube(.035f, .015f, 6, 1, P(0, 0, 0), P(.5f, .2f, 0), P(1.05f, .12f, 0), P(1.5f, -.3f, 0)).Felt("#7f9a54", .6f);
            for (int k = 0; k < 9; k++)
            {
                // Follows the curve of the midrib, so leaflets hang from it and not beside it: at
                // k = 2, x is .47 and y .19, near the rib's point (.5, .2). Dividing by 9.5 ends
                // the row at t = .95, short of the tip.
                float t = (k + 1) / 9.5f, x = 1.5f * t, y = .62f * t * (1 - t) * 1.5f - .3f * t * t * t;
                leaf.Add(Egg(.045f, .22f * (1.15f - .7f * t), .02f, 8).Turn(0, 0, 20).Move(x, y - .14f, .03f)
                    .Felt(k % 2 == 0 ? "#8ba65c" : "#6f8d4c", .6f));
            }
            // Eleven steps of 32.7 degrees make 359.7, a full round without a visible seam.
            crown.Add(leaf.Turn(i * 32.7f + 8));
        }
        for (int i = 0; i < 4; i++) crown.Add(Ball(.15f, 16).Move(.22f * Sin(i * 1.5f - .6f), -.12f, .22f * Cos(i * 1.5f - .6f))
            .Felt("#8d6546", .6f));
        toy.Part("crown", "palm", P(0, 3.62f, 0), crown);
        // it is very dizzy: a spiral in each eye
        var face = new Solid();
        // The spiral opens from a radius of .012 to about .12 in two turns, inside the white of
        // .17 by .19. Its depth of .066 is just beyond the white's .06; any less and the line
        // would sink into the eye.
        foreach (int x in new[] { -1, 1 })
            face.Add(Egg(.17f, .19f, .06f, 26).Move(x * .19f, 0, 0).Paint(Snow),
                Tube(.017f, .017f, 6, 1, [.. Enumerable.Range(0, 22)
                .Select(i => P(x * .19f + (.012f + .0052f * i) * Cos(i * .62f),
                (.012f + .0056f * i) * Sin(i * .62f),
                .066f))]).Paint(Ink), Egg(.15f, .04f, .05f, 14).Turn(0, 0, x * 20).Move(x * .2f, .25f, 0).Felt(deep, .6f));
        face.Add(Egg(.1f, .085f, .12f, 16).Move(0, -.16f, .06f).Felt("#cf9c70", .5f), Tube(.025f, .025f, 8, 1, P(-.2f, -.36f, .02f),
            P(-.1f, -.31f, .06f), P(0, -.37f, .07f), P(.1f, -.31f, .06f), P(.2f, -.36f, .02f)).Paint(Ink), Ball(.08f, 14).Size(1, .7f,
            .4f).Move(.27f, -.2f, -.05f).Mirror().Paint(Cheek));
        toy.Part("face", "palm", P(0, 2.28f, .31f), face);
        // The box is moved down by half its length so that its top is on the pivot and stretching
        // it lengthens only the free end. The numbered part hangs from the turn and not from the
        // ribbon, so stretching does not distort its load. At rest the two do not meet: the ribbon
        // must lean 45 degrees and stretch to about 1.41 to reach (1, -1).
        for (int i = 0; i < 7; i++)
            toy.Part($"turn{i + 1}", "palm", P(0, 3.5f, 0)).Part($"ribbon{i + 1}", $"turn{i + 1}", P(0, 0, 0),
                Box(.055f, 1, .018f, .006f).Move(0, -.5f, 0).Felt(silks[i % 3], .6f)).Part($"{i + 1}", $"turn{i + 1}", P(1, -1, 0));
        return toy;
    }

    /// <summary>A well with a roof and a face of stones, and four places, "1" to "4", on its rim and its beam. It is placed by its rim.</summary>
    static Toy Well()
    {
        string[] stones = ["#cdbb9c", "#bda888", "#d8c7a8", "#c4b08f"];
        // The profile is given as pairs of radius and height. It goes up the outside, over the
        // edge and down to -.5 at a radius of .5, which makes the well hollow.
        var s = Lathe(34, .03f, (0, -1), (.74f, -1), (.74f, -.04f), (.5f, -.04f), (.5f, -.5f), (0, -.5f)).Felt("#a7937a", .5f);
        // A stone is pushed out to the wall first and turned after, so it travels round the axis.
        // Thirteen steps of 27.7 degrees close the circle, and odd rows are shifted by half a
        // stone, as in a real wall.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 13; i++) s.Add(Box(.35f, .21f, .1f, .045f).Move(0, -.15f - row * .235f, .74f)
                .Turn((i + row % 2 * .5f) * 27.7f).Felt(stones[(i * 3 + row) % 4], .5f));
        s.Add(Lathe(34, .02f, (.48f, -.05f), (.84f, -.05f), (.84f, .03f), (.48f, .03f)).Wood(Plank), Eyes(.2f, .1f).Move(0, -.32f, .8f),
            Smile(.2f, .07f, .025f).Move(0, -.58f, .83f), Limb(P(0, -1, 0), P(0, -5, 0), .66f, .7f, 18).Felt("#a7937a", .5f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .66f, 0, -.1f), P(x * .66f, 1.3f, -.1f), .05f, .05f, 10).Wood(Oak));
        s.Add(Box(2, .09f, .32f, .02f).Move(0, 1.32f, -.1f).Wood(Plank),
            Limb(P(-.66f, .95f, -.1f), P(.66f, .95f, -.1f), .06f, .06f, 10).Wood(Walnut),
            Tube(.018f, .018f, 6, 1, P(0, .95f, -.04f), P(0, .6f, -.02f)).Felt(Cream),
            Lathe(20, .015f, (0, 0), (.13f, 0), (.17f, .22f), (.14f, .22f), (0, .06f)).Move(0, .34f, -.02f).Wood(Oak));
        // The places rest on surfaces made above: .03 is the top of the wooden rim, and 1.37 is
        // just over the roof board, whose top is at 1.365. They carry no solid of their own.
        return new Toy().Part("well", "", P(0, 0, 0), s).Part("1", "well", P(-.66f, .03f, .32f)).Part("2", "well", P(.66f, .03f, .32f))
            .Part("3", "well", P(-.62f, 1.37f, -.1f)).Part("4", "well", P(.62f, 1.37f, -.1f));
    }

    /// <summary>A fiddle and its bow, for a hand.</summary>
    static Toy Fiddle() => Lathe(24, .02f, (0, -.05f), (.16f, -.05f), (.16f, .05f), (0, .05f)).Turn(0, 90).Size(1, 1.15f, 1).Wood("#a8643c")
        .Add(Lathe(22, .02f, (0, -.05f), (.125f, -.05f), (.125f, .05f), (0, .05f)).Turn(0, 90).Move(0, .22f, 0).Wood("#a8643c"),
        Box(.045f, .4f, .04f, .01f).Move(0, .48f, .03f).Wood(Ink), Ball(.04f, 10).Move(0, .7f, .02f).Wood(Walnut),
        Box(.014f, .5f, .012f, .003f).Move(0, .28f, .062f).Paint(Cream),
        Limb(P(-.3f, -.02f, .1f), P(.42f, .14f, .1f), .014f, .012f, 6).Wood(Walnut),
        Limb(P(-.29f, -.05f, .1f), P(.42f, .11f, .1f), .006f, .006f, 4).Paint(Cream));

    // ---------------------------------------------------------------- 288: they bring it in on their hats

    /// <summary>
    /// Three whirlwinds with flat hats: "whirl1" is small, "whirl2" tall and "whirl3" between them. "spin" goes round, their faces don't, and "1" to "3" are on the hats, 1.25, 3 and 2.1
    /// high. A snail goes along with the tall one. They are placed by the ground.
    /// </summary>
    static Toy Whirlwinds()
    {
        string[] dusts = ["#7f8fcc", "#6673b4", "#a5b2e0"], small = ["#e2688a", "#c84a70", "#f29ab0"], ribbons = ["#8fa37a", "#a9725a", "#7f93a3"];
        float[] heights = [1.25f, 3, 2.1f];
        var toy = new Toy().Part("ground", "", P(0, 0, 0));
        for (int i = 0; i < 3; i++)
        {
            // Width and number of rings grow with the height. The cast cuts off the fraction:
            // heights of 1.25, 3 and 2.1 give 6, 10 and 8 rings.
            float high = heights[i], wide = .34f + .1f * high;
            int rings = 4 + (int)(high * 2);
            var s = new Solid();
            for (int k = 0; k < rings; k++)
            {
                // Takes t at the middle of ring k, so it never reaches 0 or 1. The radius widens
                // upwards; for the tall one it goes from about .16 to .71.
                float t = (k + .5f) / rings, r = .1f + wide * Pow(t, .8f);
                // A ring is 1.2 times high / rings tall, more than the step to the next one, so
                // neighbours overlap and leave no gaps. For the tall one that is .36 against a
                // step of .28. The tilt alternates between -4 and 4 degrees.
                s.Add(Lathe(26, .03f, (0, -high * .6f / rings), (r * .86f, -high * .6f / rings), (r, 0), (r * .92f, high * .6f / rings),
                    (0, high * .6f / rings)).Turn(0, 0, k % 2 * 8 - 4).Move(.05f * Sin(k * 1.7f), t * (high - .2f) + .05f,
                    .04f * Cos(k * 1.7f)).Felt((i == 0 ? small : dusts)[k % 3], .6f),
                    Egg(.05f, .04f, .03f, 8).Move(r, t * (high - .2f) + .05f, 0).Turn(k * 70).Felt("#a98450"),
                    Egg(.09f, .025f, .02f, 8).Move(r * 1.08f, t * (high - .2f) + .12f, 0).Turn(k * 70 + 160).Felt("#c98a4e"));
            }
            // A pale band climbs three turns round the outside. It repeats the rings' radius
            // formula with .17 in place of .1, which keeps it .07 outside them; change both
            // together.
            s.Add(Tube(.05f, .09f, 8, 1, [.. Enumerable.Range(0, 30).Select(n => n / 29f).Select(t =>
                P((.17f + wide * Pow(t, .8f)) * Sin(t * 19), t * (high - .25f) + .05f, (.17f + wide * Pow(t, .8f)) * Cos(t * 19)))])
                    .Felt("#fff1cf", .6f));
            // Only the rings and the band are in the spin part. Face, hat and trail hang from the
            // whirl itself, so turning the spin leaves the load at rest.
            toy.Part($"whirl{i + 1}", "ground", P((i - 1) * 2, 0, 0), Egg(.55f, .1f, .4f, 20).Felt(Sand, .6f))
                .Part($"spin{i + 1}", $"whirl{i + 1}", P(0, 0, 0), s);
            if (i == 0)
            {
                // the dust that it leaves behind
                var trail = new Solid();
                // Puffs shrink as they trail off, from .34 to .12 across. The height falls by .018
                // each time and would reach zero at n = 15, so the row cannot simply be made much
                // longer.
                for (int n = 0; n < 11; n++) trail.Add(Egg(.34f - .022f * n, .27f - .018f * n, .2f, 16)
                    .Move(.5f + n * .21f, .12f + .1f * (n % 3), .1f * (n % 2)).Felt(n % 2 == 0 ? "#fff0d2" : "#f0d6a6", .8f));
                for (int n = 0; n < 4; n++) trail.Add(Limb(P(.95f + .1f * n, .55f + .24f * n, .1f),
                    P(2.5f - .16f * n, .55f + .24f * n, .1f), .035f, .008f, 8).Paint(Snow));
                toy.Part("trail", "whirl1", P(0, 0, 0), trail);
            }
            float e = .11f + .02f * high;
            toy.Part($"face{i + 1}", $"whirl{i + 1}", P(0, high * .68f, wide * .84f + .08f), Eyes(e * 1.35f, e),
                Egg(e * .5f, e * .6f, e * .35f, 14).Move(0, -e * 1.6f, 0).Paint("#8d5f3e"),
                Egg(e, e * .25f, e * .4f, 12).Turn(0, 0, -12).Move(e * 1.4f, e * 1.6f, 0).Mirror().Felt("#b58a56", .6f));
            // large leaves behind the load, before which it is seen
            var leaves = new Solid();
            // A leaf is lifted before it is turned, so the seven fan out from their lower ends, up
            // to 63 degrees to each side. The outer ones lie slightly further back, which keeps
            // overlapping leaves out of one plane.
            for (int k = -3; k <= 3; k++) leaves.Add(Egg(.15f, .48f - .035f * Abs(k), .025f, 16).Move(0, .42f, 0).Turn(0, 0, k * -21)
                .Move(k * .07f, 0, -.46f - .01f * Abs(k)).Felt(k % 2 == 0 ? "#6f8a62" : "#5f7a58", .6f));
            // The crown is flat at height 0 and the place is .01 above it, so a load stands on the
            // hat.
            toy.Part($"hat{i + 1}", $"whirl{i + 1}", P(0, high, 0), Lathe(36, .02f, (0, -.14f), (.32f, -.14f), (.36f, -.06f),
                (.68f, -.05f), (.7f, 0), (0, 0)).Felt("#edd08c", .7f), Band(.3f, .375f, -.13f, -.07f).Felt(ribbons[i],
                .6f), leaves).Part($"{i + 1}", $"hat{i + 1}", P(0, .01f, 0));
        }
        return toy.Part("snail", "whirl2", P(-.25f, 0, 2), Snail());
    }

    /// <summary>Who is in less of a hurry still.</summary>
    static Solid Snail()
    {
        // The spiral on the shell keeps to z = .15. The shell bulges to .16 in its middle, but the
        // line is still .02 thick there and reaches .17, so it stays in sight.
        const string skin = "#e8b48c";
        return Tube(.1f, .05f, 12, 1, P(-.42f, .05f, 0), P(0, .09f, 0), P(.32f, .1f, 0), P(.44f, .34f, 0)).Felt(skin, .6f)
            .Add(Egg(.3f, .3f, .16f, 26).Move(-.06f, .36f, 0).Gloss("#c9703f", .3f), Tube(.05f, .02f, 7, 1, [.. Enumerable.Range(0, 20)
            .Select(i => P(-.06f + (.24f - .011f * i) * Cos(i * .6f), .36f + (.24f - .011f * i) * Sin(i * .6f), .15f))])
            .Felt("#f2c79a", .6f), Limb(P(.44f, .38f, .04f), P(.54f, .56f, .06f), .02f, .02f, 6).Felt(skin),
            Ball(.05f, 12).Move(.54f, .58f, .06f).Paint(Snow), Ball(.028f, 8).Move(.56f, .58f, .1f).Paint(Ink));
    }
}

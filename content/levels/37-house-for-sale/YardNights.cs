/*
 * Builds three night scenes in code, as solids joined into toys of named parts. The list of models
 * hands over the builder methods uncalled, under the names the models go by. Each builder first
 * gathers what stays still into one solid, makes it the root part, and then hangs the parts that
 * can move from it, a parent before its children, with positions counted from the parent. Numbered
 * parts without a solid are bare mounts for things to be placed on. Depth is set by small steps in
 * z, so shifting one layer can hide another or uncover it.
 */
using static System.MathF;
using static Models.HouseForSale;

namespace Models;

/// <summary>Levels 364 to 366, in the yard at night: portraits that lean out, the moon behind a ridge, and a house that strikes thirteen.</summary>
public sealed class YardNights : Chapter
{
    /// <summary>
    /// The single shape uses the same nose, .16, as the six faces in the frames, so both outlines
    /// must be changed together if they are to match.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("ancestors", Kind.Thing, Ancestors) { Finest = .5f, Look = Look.Night },
        new("ancestor-shape", Kind.Thing, static () => Profile(.16f).Paint(Black, roughness: .8f)) { Look = Look.Night },
        new("moon-ridge", Kind.Thing, MoonRidge) { Finest = .5f, Look = Look.Night },
        new("striking-house", Kind.Thing, Striking) { Finest = .5f, Look = Look.Night },
    ];

    // ---------------------------------------------------------------- 364: beside the nose

    static readonly Vector2[] frames = [new(-1.62f, 3.98f), new(1.62f, 3.98f), new(-1.62f, 2.72f), new(1.62f, 2.72f), new(-1.62f, 1.46f),
        new(1.62f, 1.46f)];

    /// <summary>A head and its shoulders, seen from the side, with a nose to the right. It is placed by its lower edge, .72 high.</summary>
    static Solid Profile(float nose) => Cut([new(-.24f, 0), new(.24f, 0), new(.2f, .14f), new(.07f, .2f), new(.08f, .27f), new(.17f, .28f),
        new(.16f, .36f), new(.17f + nose * .8f, .38f), new(.16f + nose, .44f), new(.15f, .54f),
        new(.14f, .64f), new(.03f, .72f), new(-.1f, .7f), new(-.19f, .58f), new(-.19f, .4f), new(-.1f, .26f),
            new(-.1f, .18f)], .05f, .01f, .025f);

    /// <summary>
    /// A wall with six bright frames round a great-aunt. Whoever is in them leans out to the side of his nose, "1" to "6". Below her the family
    /// clock carries "7" to "10", and lamps are at
    /// "11" to "13". It stands on the ground.
    /// </summary>
    static Toy Ancestors()
    {
        const string paper = "#8f86ad", stripe = "#9c93b8", gold = "#c99a45";
        var wall = Box(5.5f, 4.7f, .1f, .01f).Move(0, 2.35f, -.42f).Paint(paper).Add(Box(5.6f, .14f, .22f, .03f).Move(0, 4.72f,
            -.36f).Wood(Walnut), Box(5.5f, .34f, .16f, .02f).Move(0, .17f, -.38f).Wood(Walnut));
        // Eleven stripes run from x -2.5 to 2.5, inside the wall's edges at 2.75 either way. Each
        // sits at -.37, just where the front of the wall ends, so that half its thickness stands
        // out of the paper.
        for (int i = 0; i < 11; i++) wall.Add(Box(.16f, 4.3f, .02f, .004f).Move((i - 5) * .5f, 2.5f, -.37f).Paint(stripe));
        // behind each frame a light shines on the paper, for whoever leans out
        foreach (var at in frames)
            wall.Add(Oval(.86f, .6f).Move(at.X, at.Y, -.355f).Glow("#f0a850"), Oval(.72f, .53f).Move(at.X, at.Y, -.345f).Glow("#ffc870"),
                Oval(.44f, .54f).Move(at.X, at.Y, .02f).Metal(gold, .3f), Oval(.36f, .46f).Move(at.X, at.Y, .04f).Glow("#ffe09a"),
                Ball(.05f, 10).Move(at.X, at.Y + .56f, .04f).Metal(gold, .3f));
        // The bright oval is smaller than the golden one and lies .02 in front of it, which leaves
        // a golden rim of .11 all round.
        wall.Add(Oval(.78f, .98f).Move(0, 3.48f, .02f).Metal(gold, .3f), Oval(.67f, .87f).Move(0, 3.48f, .04f).Glow("#ffe09a"));
        var toy = new Toy().Part("wall", "", P(0, 0, 0), wall);
        // her bun, her collar and her mighty nose
        toy.Part("aunt", "wall", P(0, 2.82f, .1f), Profile(.2f).Size(1.62f, 1.62f, 1).Paint(Black),
            Ball(.19f, 20).Size(1, 1, .3f).Move(-.2f, 1.2f, 0).Paint(Black),
            Egg(.17f, .13f, .03f, 20).Turn(0, 0, -14).Move(.42f, .66f, 0).Paint(Black),
            Ringlet(.09f, .014f, 20, 6).Move(.14f, .86f, .03f).Metal(gold),
            Egg(.3f, .05f, .04f, 16).Move(0, .16f, .01f).Paint("#4b4560"));
        // The face is fixed in front of its frame, while the mount with the bare number is at
        // -.26, behind the frame but still before the lit paper at about -.35. What is put there
        // is hidden until it shifts sideways. The face starts .4 below the middle and is .72 high,
        // so it reaches from -.4 to .32 and stays within the bright oval of .46.
        foreach (var (i, at) in frames.Index()) toy.Part($"face{i + 1}", "wall", P(at.X, at.Y - .4f, .075f),
            Profile(.16f).Size(.96f, 1, .5f).Paint(Black)).Part($"{i + 1}", "wall", P(at.X, at.Y - .36f, -.26f));
        // the family clock, which nobody can read
        toy.On("wall", Box(.5f, .9f, .2f, .03f).Move(0, .5f, -.02f).Wood(Walnut), Disc(.72f, .1f, .02f, 44).Move(0, 1.5f, 0).Wood(Walnut),
            Disc(.6f, .05f, .01f, 40).Move(0, 1.5f, .045f).Paint("#e9dcb9"), Eyes(.14f, .09f).Move(0, 1.58f, .07f),
            Smile(.12f, .05f, .016f).Move(0, 1.4f, .08f));
        // The two bars are 1.12 long, twice the ring's radius of .56, so they end on the ring. The
        // wheel is a part of its own, and turning it takes "7" to "10" along.
        toy.Part("wheel", "wall", P(0, 1.5f, .14f), Ringlet(.56f, .022f, 40, 6).Metal(gold, .3f),
            Box(1.12f, .03f, .02f, .005f).Metal(gold, .3f),
            Box(.03f, 1.12f, .02f, .005f).Metal(gold, .3f));
        // Sine gives x and cosine gives y, so the numbers go clockwise from the top. The added
        // half puts them between the bars: "7" is at 45 degrees, at (.4, .4), and "10" at 315
        // degrees, at (-.4, .4).
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "wheel", P(.56f * Sin((i + .5f) * Tau / 4),
            .56f * Cos((i + .5f) * Tau / 4), .05f));
        // The order of the array gives the numbers: "11" is on the left, "12" on the right, and
        // "13", the third, is high up in the middle.
        foreach (var (i, x) in new[] { -.86f, .86f, 0f }.Index()) toy.Part($"{i + 11}", "wall", P(x, i == 2 ? 4.62f : 2.28f, .04f));
        return toy;
    }

    /// <summary>
    /// The disc has a radius of 1, so width and height are half of what the oval measures across.
    /// Depth isn't scaled, and ovals of any size stay equally thin.
    /// </summary>
    static Solid Oval(float width, float height) => Disc(1, .02f, .004f, 40).Size(width, height, 1);

    // ---------------------------------------------------------------- 365: black on black

    const float Ridge = 1.5f;

    /// <summary>
    /// A moon behind a ridge, on which "1" to "4" walk, black on black. Rings "5" to "10" are on a weathercock's wheel, "11" to "13" on
    /// chimneys, and a "seat" is on another one. A "cloud"
    /// covers the moon at times. It stands on the ground.
    /// </summary>
    static Toy MoonRidge()
    {
        const string sky = "#161a30", tiles = "#0f1222";
        var s = Box(5.5f, 4.5f, .06f, .01f).Move(0, 2.25f, -.5f).Paint(sky,
            roughness: .9f).Add(Box(5.6f, .1f, .12f, .02f).Move(0, 4.5f, -.5f).Wood(Walnut));
        // The remainders scatter the stars without chance, so the sky is the same at each build.
        // They keep x from -2.6 to 2.6 and y from 1.8 to 4.4, above the ridge. Star 3, for
        // example, has 5.79 % 5.2 = .59, so x is -2.01, and 3.81 % 2.6 = 1.21, so y is 3.01.
        for (int i = 0; i < 22; i++)
            s.Add(Star(.035f + i % 3 * .012f, .01f).Move(i * 1.93f % 5.2f - 2.6f, 1.8f + i * 1.27f % 2.6f, -.46f).Glow("#f4eecb"));
        s.Add(Cut([new(-2.75f, 0), new(2.75f, 0), new(2.75f, Ridge - .08f), new(1.4f, Ridge), new(-1.3f, Ridge),
            new(-2.75f, Ridge - .06f)], .12f,
            .01f).Move(0, 0, .08f).Paint(tiles));
        // Odd rows are moved aside by .16, so that the joints don't line up from one row to the
        // next.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 14; i++) s.Add(Box(.36f, .05f, .03f, .01f).Move((i - 6.5f) * .39f + row % 2 * .16f, 1.25f - row * .3f,
                .16f).Paint("#232843"));
        foreach (float x in new[] { -.9f, .9f }) s.Add(Box(.5f, .5f, .04f, .01f).Move(x, .62f, .17f).Paint("#2b3050"),
            Box(.4f, .4f, .04f, .01f).Move(x, .62f, .18f).Paint("#0b0e1b"));
        // Each chimney is lifted by half its height and so starts at the ground, with its cap
        // centred on its top. The mounts further down repeat these places as plain numbers, and
        // must be moved along with them.
        foreach (var (x, high) in new[] { (-2.42f, 2.3f), (2.36f, 2.7f), (-1.6f, 1.05f), (1.4f, 1.05f) }) s.Add(Box(.5f, high, .36f, .02f)
            .Move(x,
            high / 2, .36f).Paint("#2e2b42"), Box(.6f, .09f, .44f, .02f).Move(x, high, .36f).Paint("#45405c"));
        var toy = new Toy().Part("night", "", P(0, 0, 0), s);
        // From back to front come the sky at -.5, the stars, the moon at -.38, the cloud at -.26,
        // the walkers at -.08 and the ridge at .08. That lets the cloud pass over the moon yet
        // behind the walkers. The disc reaches down to 1.4, a little below the ridge, so no gap
        // shows between them.
        toy.Part("moon", "night", P(0, 2.82f, -.38f), Disc(1.42f, .05f, .02f, 56).Glow("#ffd45e"),
            Ringlet(1.47f, .04f, 56, 6).Glow("#8a6f4a"),
            Egg(.17f, .1f, .02f, 16).Move(.78f, -.2f, .03f).Mirror().Glow("#f2a94e"),
            Tube(.03f, .03f, 6, 1, P(-.2f, -.32f, .04f), P(0, -.41f, .04f), P(.2f, -.32f, .04f)).Paint("#6b4a2c"),
                Egg(.09f, .15f, .02f, 16).Move(0, -.1f, .035f).Glow("#f2a94e"));
        foreach (int x in new[] { -1, 1 }) toy.On("moon", Tube(.034f, .034f, 6, 1, P(x * .48f - .2f, .16f, .04f), P(x * .48f, .05f, .04f),
            P(x * .48f + .2f, .16f, .04f)).Paint("#6b4a2c"));
        // All four start at the same spot in the middle of the ridge, and stand inside each other
        // until they are shifted apart.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "night", P(0, Ridge, -.08f));
        toy.On("night", Limb(P(.8f, Ridge, .1f), P(.8f, 3.15f, .1f), .035f, .03f, 8).Paint("#0b0e1b"));
        var wheel = Ringlet(1.02f, .025f, 48, 6).Paint("#0b0e1b");
        // A spoke is moved up by half its length before it is turned, so that it turns about the
        // hub at its lower end and not about its own middle.
        for (int i = 0; i < 6; i++) wheel.Add(Box(.025f, 1.02f, .02f, .005f).Move(0, .51f, 0).Turn(0, 0, i * 60).Paint("#0b0e1b"));
        toy.Part("cock", "night", P(.8f, 3.15f, .14f), wheel);
        // These are the ends of the six spokes, clockwise from "5" at the top; "6" is at (.88,
        // .51).
        for (int i = 0; i < 6; i++) toy.Part($"{i + 5}", "cock", P(1.02f * Sin(i * Tau / 6), 1.02f * Cos(i * Tau / 6), .06f));
        // These three are .28 above the tops of their chimneys, as in 2.3 + .28 = 2.58 for "11".
        toy.Part("11", "night", P(-2.42f, 2.58f, .36f)).Part("12", "night", P(1.4f, 1.33f, .36f))
            .Part("13", "night", P(-1.6f, 1.33f, .36f));
        toy.Part("seat", "night", P(2.36f, 2.76f, .4f)).Part("cat", "night", P(-1.95f, Ridge, .18f), Cat());
        var cloud = Ball(.5f, 22).Add(Ball(.4f, 20).Move(.52f, -.06f, 0).Mirror(), Ball(.3f, 18).Move(.92f, -.16f, 0).Mirror(),
            Ball(.34f, 18).Move(-.2f, .3f, 0)).Size(1, .9f, .22f).Felt("#3b4260", .6f);
        // The face is added after the cloud has been flattened and coloured, so it keeps its own
        // shape and paint. Flattened, the biggest ball is only .11 deep to the front, which is why
        // the eyes are at .12.
        return toy.Part("cloud", "night", P(0, 2.86f, -.26f), cloud.Add(Holes(.17f, .06f).Move(0, .06f, .12f),
            Egg(.05f, .03f, .02f, 10).Move(0, -.1f, .13f).Paint(Ink)));
    }

    /// <summary>
    /// Body, head, ears and tail are joined first and get one coat together; the eyes come after
    /// it, or they would lose their glow.
    /// </summary>
    static Solid Cat() => Egg(.12f, .17f, .12f, 18).Move(0, .15f, 0).Add(Ball(.11f, 18).Move(0, .38f, .02f),
        Cut([new(-.1f, .42f), new(-.02f, .47f), new(-.09f, .57f)], .05f, .01f).Mirror(),
        Tube(.03f, .02f, 8, 1, P(-.08f, .06f, 0), P(-.24f, .02f, .02f), P(-.32f, .16f, .04f), P(-.26f, .28f, .04f)))
        .Felt("#2a2433", .6f).Add(Egg(.022f, .03f, .015f, 10).Move(.045f, .4f, .12f).Mirror().Glow("#c9e57a"));

    // ---------------------------------------------------------------- 366: thirteen

    internal static Opening[] Hours => [new(-1.5f, .95f, 1.24f, .9f), new(1.5f, .95f, 1.24f, .9f), new(-1.5f, 2.25f, 1, .9f),
        new(1.5f, 2.25f, 1, .9f), new(-.85f, 3.55f, .9f, .8f), new(.85f, 3.55f, .9f, .8f)];

    /// <summary>A house with a "door" for a mouth, "lid1" and "lid2", and six windows out of which "1" to "6" hop, each behind a "blind". It
    /// stands on the ground.</summary>
    static Toy Striking()
    {
        const float half = 2.2f, eaves = 3;
        Opening[] all = [.. Hours, new(0, .92f, 1.1f, 1.84f)];
        // Both blocks of the wall get the whole list of openings, and none crosses the seam at 3:
        // the middle windows end at 2.7 and the upper ones begin at 3.15.
        var wall = Pierced(-half, 0, half, eaves, .1f, all).Add(Pierced(-1.42f, eaves, 1.42f, 4.05f, .1f, all),
            Cut([new(1.42f, eaves), new(half, eaves), new(1.42f, 4)], .1f, .002f).Mirror(),
            Cut([new(-1.42f, 4.05f), new(1.42f, 4.05f), new(.1f, 4.62f)], .1f, .002f)).Paint(Wall);
        // The lit pane is far back at -.55, which leaves room for a hopper at -.28 between it and
        // the blind at -.07.
        foreach (var o in Hours) wall.Add(Frame(o, Beam), Box(o.Width, o.Height, .04f, .004f).Move(o.X, o.Y, -.55f).Glow(Light));
        wall.Add(Limb(P(-2.36f, 2.86f, .06f), P(-1.46f, 4.1f, .06f), .09f, .09f, 8).Paint(Roof),
            Limb(P(-1.46f, 4.1f, .06f), P(.14f, 4.72f, .06f), .09f, .09f, 8).Paint(Roof),
            Limb(P(.14f, 4.72f, .06f), P(1.48f, 4.08f, .06f), .09f, .09f, 8).Paint(Roof),
            Limb(P(1.48f, 4.08f, .06f), P(2.38f, 2.92f, .06f), .09f, .09f, 8).Paint(Roof),
            Box(.12f, 2, .2f, .03f).Move(.6f, 1, .05f).Mirror().Paint("#b4566a"),
                Box(1.34f, .14f, .2f, .04f).Move(0, 1.92f, .05f).Paint("#b4566a"),
                Box(1.06f, 1.8f, .04f, .004f).Move(0, .9f, -.5f).Paint("#3b1f33"),
                Egg(.4f, .16f, .3f, 22).Move(0, .1f, -.1f).Felt("#d9707c", .5f));
        for (int i = 0; i < 4; i++) wall.Add(Box(.2f, .17f, .08f, .04f).Move((i - 1.5f) * .25f, 1.77f, -.02f).Paint(Cream));
        var toy = new Toy().Part("house", "", P(0, 0, 0), wall, Egg(.3f, .33f, .08f, 26).Move(.42f, 2.5f, .06f).Mirror().Paint(Snow),
            Egg(.09f, .055f, .03f, 12).Move(.66f, 2.1f, .06f).Mirror().Paint(Cheek));
        // Both pupils are one part, so they look the same way. The glints aren't mirrored, because
        // each has to be .04 to the right of its own pupil.
        toy.Part("pupils", "house", P(0, 2.46f, .14f), Egg(.14f, .17f, .04f, 18).Move(.42f, 0, 0).Mirror().Paint(Ink),
            Ball(.04f, 8).Move(.46f, .08f, .03f).Paint(Snow), Ball(.04f, 8).Move(-.38f, .08f, .03f).Paint(Snow));
        // A lid's origin is at its upper edge and the lid hangs down from there, so it can be
        // drawn up from that edge. As built it is shut, from 2.15 to 2.85 over an eye from 2.17 to
        // 2.83.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "lid1" : "lid2", "house", P(x * .42f, 2.84f, .12f),
                Egg(.32f, .35f, .08f, 24).Move(0, -.34f, 0).Paint("#857ca6"),
                Tube(.025f, .025f, 6, 1, P(-.26f, -.42f, .075f), P(0, -.52f, .085f), P(.26f, -.42f, .075f)).Paint(Ink));
        // it strikes with its own front door
        toy.Part("door", "house", P(-.55f, .92f, .1f), Box(1.08f, 1.8f, .08f, .02f).Move(.54f, 0, 0).Paint("#8c5a45"),
            Box(.4f, .6f, .1f, .02f).Move(.3f, .4f, 0).Add(Box(.4f, .6f, .1f, .02f).Move(.78f, .4f, 0),
            Box(.4f, .6f, .1f, .02f).Move(.3f, -.4f, 0), Box(.4f, .6f, .1f, .02f).Move(.78f, -.4f, 0)).Paint("#a56f52"),
            Ball(.06f, 14).Move(.98f, 0, .09f).Metal(Brass));
        // The order of the windows gives the numbers. A hopper's mount is on the lower edge of its
        // window and the blind hangs from the upper one: for "1" that is .95 - .45 = .5 and .95 +
        // .45 = 1.4.
        foreach (var (i, o) in Hours.Index()) toy.Part($"{i + 1}", "house", P(o.X, o.Y - o.Height / 2, -.28f))
            .Part($"blind{i + 1}", "house",
            P(o.X, o.Y + o.Height / 2, -.07f), Blind(o.Width, o.Height));
        return toy;
    }
}

/*
 * Builds the boards of painted pictures that stand on two legs before a stunt. Five of them set a
 * wrong picture with a cross beside a right one with a tick, and "story-money" leads from a
 * painted tree by an arrow to coins. Models pairs each picture with its width and hands them to
 * Easel, while a bool tells the picture methods which of the two versions to paint. The pictures
 * are built about their own middle, and the code counts on Add, Put and Move changing the solid
 * itself, since their results are often dropped.
 */
using static Models.FilmCompany;
using static Models.Placards;

namespace Models;

/// <summary>What the director has painted before he shoots: when it is right, and when it isn't. Each board stands on the ground.</summary>
public sealed class Storyboards : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("story-crank", Kind.Thing, static () => Easel((Cranked(isFast: true).Put(Cross(), .5f, .28f, .55f), 1.35f),
            (Cranked(isFast: false).Put(Sight(RedPen), .2f, -.06f, 1.05f).Put(Tick(), .5f, .28f, .6f), 1.35f))) { Finest = .56f },
        new("story-money", Kind.Thing, static () => Easel((PaintedTree(), .9f), (Arrow(), .8f), (Money().Put(Sight(RedPen), 0, -.04f, 1.15f), 1.1f))) {
            Finest = .56f },
        new("story-slow", Kind.Thing, static () => Easel((Diving(isFlying: false).Put(Cross(), .46f, .28f, .55f), 1.25f),
            (Diving(isFlying: true).Put(Sight(RedPen), .28f, -.2f, 1.05f).Put(Tick(), .46f, .28f, .6f), 1.25f))) { Finest = .56f },
        new("story-line", Kind.Thing, static () => Easel((Afloat(isHigh: false).Put(Cross(), .46f, .3f, .5f), 1.25f),
            (Afloat(isHigh: true).Put(Tick(), .46f, .3f, .55f), 1.25f))) { Finest = .56f },
        new("story-reel", Kind.Thing, static () => Easel((Reel(isFull: false).Put(Cross(), .44f, .28f, .65f), 1.25f),
            (Reel(isFull: true).Put(Tick(), .44f, .28f, .7f), 1.25f))) { Finest = .56f },
        new("story-roof", Kind.Thing, static () => Easel((Roof(isLifted: false).Put(Cross(), .44f, .28f, .65f), 1.25f),
            (Roof(isLifted: true).Put(Tick(), .44f, .28f, .7f), 1.25f))) { Finest = .56f },
    ];

    static Solid Easel(params ReadOnlySpan<(Solid Picture, float Wide)> pictures)
    {
        // The board is measured after it is built and before the legs join it, so that they stay
        // .2 inside its edge however wide the pictures are.
        var s = Board(.95f, pictures).Move(0, .64f, 0);
        float leg = s.Bounds().High.X - .2f;
        return s.Add(Limb(P(leg, .7f, -.06f), P(leg + .06f, 0, -.14f), .04f, .04f, 8).Mirror().Wood(Oak));
    }

    /// <summary>A crank, and a cake on wheels that drives as fast as it turns.</summary>
    static Solid Cranked(bool isFast)
    {
        // The crank's disc, its arm and the middle of the streaks below share the point (-.4,
        // .14), so they have to move together.
        var s = Disc(.13f, .07f, .01f, 20).Move(-.4f, .14f, 0).Paint("#e0a020").Add(Line(.05f, Ink, (-.4f, .14f), (-.27f, .31f)),
            Disc(.075f, .14f, .01f, 14).Move(-.26f, .33f, 0).Paint(RedPen),
            Cut([new(-.14f, -.26f), new(.54f, -.26f), new(.54f, 0), new(-.14f, 0)], .07f, .01f).Paint("#ee8f90"),
            Cut([new(.02f, 0), new(.38f, 0), new(.38f, .2f), new(.02f, .2f)], .07f, .01f).Paint("#f0b860"),
            Disc(.1f, .09f, .01f, 18).Move(.02f, -.33f, 0).Paint(Black), Disc(.1f, .09f, .01f, 18).Move(.38f, -.33f, 0).Paint(Black));
        if (!isFast) return s;
        for (int i = 0; i < 3; i++)
        {
            // Streaks behind the cake, whose back is at -.14. The middle one is shorter: it runs
            // from -.28 to -.5, the others from -.22 to -.62.
            s.Add(Line(.035f, Ink, (-.22f - i % 2 * .06f, -.36f + i * .13f), (-.62f + i % 2 * .12f, -.36f + i * .13f)));
            float turned = i * 2.1f + .9f;
            // Each arc has six points .28 apart, so it covers 1.4 of the 2.1 radians to the next
            // one and leaves a gap. Sine for x and cosine for y make the angle start at the top
            // and grow clockwise.
            s.Add(Line(.03f, RedPen, [.. Enumerable.Range(0, 6).Select(k => turned + k * .28f)
                .Select(static a => (-.4f + .3f * MathF.Sin(a), .14f + .3f * MathF.Cos(a)))]));
        }
        return s;
    }

    static Solid PaintedTree() => Cut([new(-.08f, -.42f), new(.08f, -.42f), new(.06f, 0), new(-.06f, 0)], .06f, .01f).Paint("#8b6553")
        .Add(Disc(.3f, .08f, .01f, 30).Move(0, .12f, 0).Paint("#58a04a"));

    static Solid Money()
    {
        var s = new Solid();
        // Rows of three, two and one, each shifted by half a coin's step of .26, make a heap.
        foreach (var (x, y) in new[] { (-.26f, -.26f), (0, -.26f), (.26f, -.26f), (-.13f, -.04f), (.13f, -.04f), (0, .18f) })
            s.Add(Coin().Move(x, y, 0));
        return s;
    }

    /// <summary>A walrus on his board while a ring races past, or in the air.</summary>
    static Solid Diving(bool isFlying)
    {
        var walrus = Disc(.2f, .06f, .01f, 26).Paint("#3f6f9f").Add(Box(.38f, .06f, .08f, .004f).Move(0, .05f, 0).Paint(Snow),
            Box(.34f, .06f, .08f, .004f).Move(0, -.09f, 0).Paint(Snow), Disc(.15f, .1f, .01f, 24).Move(0, .28f, 0).Paint("#9b6f74"),
            Disc(.03f, .12f, .004f, 10).Move(.06f, .34f, 0).Mirror().Paint(Ink), Box(.035f, .15f, .13f, .004f).Move(.05f, .17f, 0).Mirror().Paint(Cream));
        // The ring is sized before the lines are added, so their places and thickness aren't
        // scaled with it.
        var s = Plate().Size(.66f, .66f, 1).Move(.28f, -.2f, 0).Add(Line(.04f, Ink, (-.6f, -.2f), (-.2f, -.2f)), Line(.035f, Ink, (-.52f, -.2f), (-.52f, -.42f)));
        if (!isFlying)
        {
            for (int i = -1; i <= 1; i++) s.Add(Line(.035f, Ink, (.02f, -.2f + i * .14f), (-.16f + Math.Abs(i) * .06f, -.2f + i * .14f)));
            return s.Add(walrus.Move(-.38f, .02f, 0));
        }
        // Dots from (-.46, -.08) to (-.25, .16) show the way from the board up to the walrus.
        for (int i = 0; i < 4; i++) s.Add(Disc(.032f, .08f, .004f, 10).Move(-.46f + i * .07f, -.08f + i * .08f, 0).Paint(Ink));
        // He is turned before he is moved, so he tilts about his own middle and still ends up at
        // (-.1, .26).
        return s.Add(walrus.Turn(0, 0, -60).Move(-.1f, .26f, 0));
    }

    /// <summary>A shot at two bottles: on a crest they are in line.</summary>
    static Solid Afloat(bool isHigh)
    {
        // The outline goes along the bottom to the right and comes back over 13 points from .6 to
        // -.6, so it doesn't cross itself. The crest rises from -.34 to -.18 in the middle; the
        // other sea slopes from -.24 on the right to about -.34 on the left.
        var sea = Cut([new(-.6f, -.46f), new(.6f, -.46f), .. Enumerable.Range(0, 13).Select(i => new Vector2(.6f - i * .1f,
            -.34f + (isHigh ? .16f * MathF.Sin(i * MathF.PI / 12) : .1f - i * .008f)))], .05f, .01f).Paint("#3fa0dc");
        sea.Add(Bottle("#3f9f5c").Size(.72f, .72f, 1).Move(-.14f, isHigh ? .06f : -.06f, 0),
            Bottle("#e0a020").Size(.72f, isHigh ? .72f : .4f, 1).Move(.26f, isHigh ? .06f : -.12f, 0));
        // The shot flies at .1. On the crest it goes on to .56, past the second bottle at .26;
        // otherwise it ends at the first one, at -.14, and there is no second bang.
        sea.Add(Line(.03f, RedPen, (-.46f, .1f), (isHigh ? .56f : -.14f, .1f)), Cut([new(-.6f, .04f), new(-.46f, .04f), new(-.38f, .1f), new(-.46f, .16f), new(-.6f, .16f)], .1f, .01f).Paint("#b07a20"))
            .Put(Bang(), -.14f, .1f, .32f);
        return isHigh ? sea.Put(Bang(), .26f, .1f, .32f) : sea;
    }

    /// <summary>An empty reel whirls, and a full one hardly turns.</summary>
    static Solid Reel(bool isFull)
    {
        var s = Disc(.36f, .05f, .01f, 40).Paint(isFull ? "#8a4a2c" : "#c9cdd6").Add(Disc(.09f, .09f, .01f, 20).Paint("#f0b82c")).Move(-.12f, -.06f, 0);
        // Steps of 2.1 radians are close to a third of a turn. The middle (-.12, -.06) is repeated
        // here because the reel has already been moved there.
        foreach (int i in new[] { 0, 1, 2 }) s.Put(Plate(), -.12f + .23f * MathF.Sin(i * 2.1f), -.06f + .23f * MathF.Cos(i * 2.1f), .3f);
        return isFull ? s : s.Put(Again(), -.12f, -.06f, 1.4f);
    }

    /// <summary>A house with its roof on, or off, and what is in it.</summary>
    static Solid Roof(bool isLifted)
    {
        var roof = Cut([new(-.36f, 0), new(.36f, 0), new(0, .26f)], .1f, .01f).Paint("#d8402c");
        var s = Cut([new(-.28f, -.46f), new(.28f, -.46f), new(.28f, -.08f), new(-.28f, -.08f)], .08f, .01f).Paint("#f0cf8a").Add(Box(.12f, .2f, .11f, .01f).Move(0, -.35f, 0).Paint("#7a4a2c"));
        // The walls move before anything is put on them, so the places below are those of the
        // finished picture.
        s.Move(-.12f, 0, 0);
        // The closed roof has its foot at -.09, just under the top of the walls at -.08, so no gap
        // shows. The lifted one is tilted about its foot, and the plate fits in between.
        return isLifted ? s.Put(Plate(), -.12f, .02f, .5f).Put(roof.Turn(0, 0, 24), -.2f, .24f, .8f) : s.Put(roof, -.12f, -.09f);
    }
}

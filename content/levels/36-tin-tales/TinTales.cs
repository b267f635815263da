/*
 * Builds a bookworm on its book for each tale, and a castle in eight states of light. When a
 * bookworm is built, Pages decides its form: with pictures, OpenBook sets them upright on a board;
 * without, Bookworm lays the book flat and winds the worm on top. Both make 5 + tale rings and
 * leave the head to WormHead, so the worm grows steadily whichever form is shown. The pictures
 * come from TinGarden and TinStage, and TinStage in turn borrows ShutEyes.
 */
using static System.MathF;

namespace Models;

/// <summary>Fairy tales, played by tin robots and rogues. A bookworm has eaten half of each; and in a castle far away the lights go
/// out.</summary>
public sealed class TinTales : Chapter
{
    /// <summary>
    /// Hide colours the worm's head and every second ring, so head and body match.
    /// </summary>
    internal const string Fur = "#7f8b9c", Light = "#b9c3ce", Night = "#4d5674", Stone = "#aaa6bd", Roof = "#7c7796", Cloth = "#b9aecb",
        Hide = "#93a58c",
        Hollow = "#463f52";

    /// <summary>
    /// Also the number of the tale after which the worm sleeps. Bookworm takes .055 off the book
    /// for each tale, so at 12 no thickness would be left.
    /// </summary>
    const int Tales = 10;

    /// <summary>
    /// Tales 3, 5, 6 and 7 have pages and get the open book. The second list holds the numbers of
    /// lit windows that exist as models; 9, 6 and 3 are not among them.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, Tales).Select(static tale => new Model($"bookworm-{tale}", Kind.Thing,
            () => Pages(tale) is { Length: > 0 } pages ? OpenBook(tale, pages) : Bookworm(tale)) { Finest = .6f }),
        .. new[] { 10, 8, 7, 5, 4, 2, 1,
        0 }.Select(static lit => new Model($"tale-castle-{lit}", Kind.Thing, () => Castle(lit)) { Finest = .5f }),
    ];

    /// <summary>Eyes that are shut, around a place on a front.</summary>
    internal static Solid ShutEyes(float apart, float wide) =>
        Tube(wide * .16f, wide * .16f, 8, 1, P(apart - wide, 0, 0), P(apart - wide * .5f, -wide * .45f, .01f),
            P(apart + wide * .5f, -wide * .45f, .01f),
            P(apart + wide, 0, 0)).Mirror().Paint(Ink);

    /// <summary>A row of rivets along a line.</summary>
    internal static Solid Rivets(int count, Vector3 from, Vector3 to, float size = .03f) =>
        new Solid().Add([.. Enumerable.Range(0, count).Select(i => Ball(size, 8).Move(Vector3.Lerp(from, to, i / (count - 1f))))])
            .Metal(Brass, .25f);

    // ---------------------------------------------------------------- the bookworm

    /// <summary>A book, 1 wide, that gets thinner with each tale, and the worm on it, who gets longer. After the last one it
    /// sleeps.</summary>
    static Toy Bookworm(int tale)
    {
        // From .605 at the first tale down to .11 at the tenth.
        float thick = .66f - .055f * tale;
        bool sleeps = tale == Tales;
        var book = Box(1.06f, .05f, .78f, .015f).Move(0, .025f, 0).Felt("#86667c", .5f)
            .Add(Box(.98f, thick, .7f, .01f).Move(0, .05f + thick / 2, 0).Paint(Cream, roughness: .9f));
        // Thin sheets that stand out .01 around the paper and look like page edges. Their number
        // follows the thickness: nine at the first tale, a single one at the tenth.
        for (float y = .09f; y < thick; y += .06f) book.Add(Box(1, .012f, .72f, .003f).Move(0, y, 0).Paint("#cdbd9c", roughness: .9f));
        // The upper cover is tilted by 3 degrees, as if the book did not quite close.
        book.Add(Box(1.06f, .05f, .78f, .015f).Turn(0, 0, -3).Move(0, .08f + thick, 0).Felt("#86667c", .5f),
            Star(.12f, .03f).Move(.28f, .07f + thick / 2, .36f).Metal(Brass));
        var toy = new Toy().Part("book", "", P(0, 0, 0), book);
        int length = 5 + tale;
        // The worm gets fatter as well as longer, and top follows the shrinking book so that the
        // worm keeps lying on it.
        float fat = .1f + .007f * tale, top = .1f + thick;
        for (int i = 0; i < length; i++)
        {
            // A spiral with nearly nine rings to a turn, whose radius shrinks from .3 towards half
            // of that. The product with .5f comes first, so the division is not one of whole
            // numbers.
            float a = i * .72f, r = .3f * (1 - .5f * i / length);
            // Each ring lies .035 higher than the last, so the coils climb, and z is pressed to .8
            // because the book is less deep than wide.
            toy.On("book", Ball(fat, 16).Move(r * Sin(a) - .06f, top + fat * .7f + i * .035f, r * Cos(a) * .8f - .05f)
                .Felt(i % 2 == 0 ? Hide : "#b3c2a3", .5f));
        }
        // The head's height counts the same .035 for each ring, which keeps it above the last coil
        // at any length.
        return toy.Part("worm", "book", P(-.04f, top + fat + length * .035f + .05f, .02f), WormHead(sleeps));
    }

    /// <summary>What the worm shows of some tales.</summary>
    static (Solid Picture, float Wide)[] Pages(int tale) => tale switch
    {
        3 => [(TinGarden.Pull(false), 1.15f), (TinGarden.Pull(false), 1.15f),
            (TinGarden.Pull(true).Put(Placards.Sight(), 0, -.08f, 1.2f), 1.1f)],
        5 => [(TinStage.Bed(), 1.75f)],
        6 => [(TinStage.Apron(false).Put(Placards.Cross(), .4f, -.28f, .65f), 1.25f),
            (TinStage.Apron(true).Put(Placards.Tick(), .44f, -.28f, .7f), 1.35f)],
        7 => [(TinStage.Monster(true).Put(Placards.Cross(), .5f, .24f, .7f), 1.4f),
            (TinStage.Monster(false).Put(Placards.Tick(), .62f, -.1f, .75f), 1.6f)],
        _ => [],
    };

    /// <summary>The book stands open, and the worm lies on its upper edge. It stands on the ground.</summary>
    static Toy OpenBook(int tale, (Solid Picture, float Wide)[] pages)
    {
        // The cover's upper edge is at high + .16; top is a little more, and the rings, .13 in
        // radius, still sink slightly into the edge.
        const float high = .95f, top = high + .2f;
        var s = Placards.Board(high, pages).Move(0, high / 2 + .1f, .1f);
        // The board's width depends on its pages, so it is measured, and before the cover joins s.
        // Doubling the right edge is correct only while the board is centred on x = 0.
        float wide = s.Bounds().High.X * 2;
        s.Add(Box(wide + .14f, high + .14f, .12f, .03f).Move(0, high / 2 + .09f, 0).Felt("#86667c", .5f));
        int length = 5 + tale;
        // Rings .13 in radius at a step of .13 overlap by half, and every second one is .04
        // higher, for a crawling look.
        for (int i = 0; i < length; i++)
            s.Add(Ball(.13f, 14).Move(.2f + i * .13f, top + .07f + .04f * (i % 2), -.02f).Felt(i % 2 == 0 ? Hide : "#b3c2a3", .5f));
        // The worm is awake here, since the tale at which it sleeps has no pages.
        return new Toy().Part("book", "", P(0, 0, 0), s).Part("worm", "book", P(.1f, top + .08f, .02f), WormHead(false));
    }

    static Solid WormHead(bool sleeps)
    {
        // Head and smile are common to both moods. Asleep, it gets shut eyes and a nightcap with a
        // bobble; awake, open eyes behind brass rims, and feelers.
        var head = Egg(.21f, .2f, .19f, 24).Move(0, .12f, .04f).Felt(Hide, .5f).Add(Smile(.08f, .035f, .012f).Move(0, .06f, .225f));
        if (sleeps)
            return head.Add(ShutEyes(.085f, .055f).Move(0, .15f, .225f),
                Tube(.19f, .03f, 16, .5f, P(0, .24f, 0), P(.1f, .42f, 0), P(.3f, .42f, .06f), P(.38f, .26f, .1f))
                .Felt("#a9748a", .5f), Ball(.05f, 12).Move(.385f, .22f, .1f).Felt(Cream, .6f));
        return head.Add(Eyes(.085f, .06f).Move(0, .16f, .2f),
            Ringlet(.085f, .013f, 24, 6).Move(.088f, .16f, .25f).Mirror().Metal(Brass, .2f),
            Limb(P(.08f, .28f, 0), P(.15f, .42f, .02f), .014f, .01f, 6).Mirror().Felt(Hide, .5f),
            Ball(.03f, 10).Move(.15f, .43f, .02f).Mirror().Metal(Brass, .2f));
    }

    // ---------------------------------------------------------------- the castle

    /// <summary>A castle on a hill of its own, 2.2 wide and 2.9 high, with ten windows, of which so many are lit.</summary>
    static Solid Castle(int lit)
    {
        // The hill reaches down to y -6, far below the castle's foot at 0, and is flattened in
        // depth to .6.
        var s = Box(1.5f, 1, .5f, .03f).Move(0, .5f, 0).Paint(Stone, roughness: .8f)
            .Add(Lathe(26, .2f, (0, -6), (3.4f, -6), (2.2f, -2.5f), (1.35f, 0), (0, .05f)).Size(1, 1, .6f).Felt(Snow, .9f));
        // Here wide is a radius. The roof starts where the wall ends, at high, and adds .76, so
        // the middle tower gives the full height of 2.86.
        foreach (var (x, high, wide) in new[] { (-.85f, 1.6f, .27f), (.85f, 1.45f, .27f), (0, 2.1f, .33f) })
            s.Add(Lathe(18, .02f, (0, 0), (wide, 0), (wide, high - .12f), (wide * 1.2f, high), (0, high)).Paint(Stone, roughness: .8f),
                Lathe(18, .02f, (0, high), (wide * 1.3f, high), (.02f, high + .75f), (0, high + .76f)).Paint(Roof, roughness: .7f));
        // Battlements whose lower side is at y 1, the top of the wall.
        for (int i = 0; i < 7; i++) s.Add(Box(.12f, .14f, .5f, .01f).Move(-.6f + i * .2f, 1.07f, 0).Paint(Stone, roughness: .8f));
        (float X, float Y, float Z)[] windows =
            [(0, 1.75f, .34f), (-.45f, .7f, .26f), (.85f, 1.15f, .28f), (0, 1.25f, .34f), (-.85f, .6f, .28f), (.45f, .7f, .26f),
                (0, .75f, .34f), (-.85f, 1.2f, .28f),
            (.85f, .55f, .28f), (-.45f, .28f, .26f)];
        // The order of the windows is the order of light: the first lit of them glow. With 1 only
        // the top of the middle tower is lit, with 0 none, and a smaller number only puts lights
        // out. Each z is .01 before its wall: .34 for the middle tower, .28 for the side towers,
        // .26 for the front.
        for (int i = 0; i < windows.Length; i++)
        {
            // The disc's radius is half the pane's width and its centre is on the upper edge,
            // which makes a round arch.
            var pane = Box(.17f, .28f, .05f, .01f)
                .Add(Disc(.085f, .05f, .005f, 16).Move(0, .14f, 0)).Move(windows[i].X, windows[i].Y, windows[i].Z);
            s.Add(i < lit ? pane.Glow(Lamp) : pane.Paint("#4b4a63"));
        }
        return s;
    }
}

/*
 * Draws three boards, each of which sets two small pictures side by side through HeldChoice. One
 * method with a flag draws both pictures of a pair: it starts with what they have in common,
 * returns early for false and adds the rest for true. Pieces are placed by hand in the picture's
 * own flat coordinates, so numbers that meet must be changed together.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards that say what the weather is good for.</summary>
public sealed class StormSigns : Chapter
{
    /// <summary>
    /// Each pair gives the false picture first and the true one second; keep that order in a new
    /// entry.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("shutters-sign", Kind.Thing, static () => HeldChoice(Window(isOpen: false), Window(isOpen: true))) { Finest = .56f },
        new("tail-length-sign", Kind.Thing, static () => HeldChoice(Kite(isCalm: false), Kite(isCalm: true))) { Finest = .56f },
        new("shower-sign", Kind.Thing, static () => HeldChoice(Tub(isWashing: false), Tub(isWashing: true))) { Finest = .56f },
    ];

    /// <summary>Beside whoever comes out, the shutters are open.</summary>
    static Solid Window(bool isOpen)
    {
        const string blue = "#3f8fc0";
        // The same panel serves as closed shutter in blue and as dark opening.
        var s = Cut([new(-.1f, -.42f), new(.36f, -.42f), new(.36f, .16f), new(-.1f, .16f)], .05f, .01f).Paint(isOpen ? "#33304a" : blue);
        if (!isOpen)
        {
            // Slats at -.34 to .1, inside the panel's -.42 to .16.
            for (int i = 0; i < 5; i++) s.Add(Line(.025f, "#1f5f8a", (-.06f, -.34f + i * .11f), (.32f, -.34f + i * .11f)));
            return s;
        }
        // The open shutters are as high as the panel (.58) and leave .02 free on either side of
        // it.
        return s.Add(Box(.1f, .58f, .07f, .01f).Move(-.17f, -.13f, 0).Paint(blue), Box(.1f, .58f, .07f, .01f).Move(.43f, -.13f, 0).Paint(blue),
            Disc(.16f, .1f, .01f, 26).Move(.13f, -.2f, 0).Paint("#58b04a"), Line(.03f, "#5a3a20", (.13f, -.06f), (.17f, .04f)),
            // he has come out with his umbrella
            Egg(.1f, .17f, .05f, 18).Move(-.48f, -.3f, 0).Paint("#2b4a7c"), Disc(.075f, .08f, .01f, 18).Move(-.48f, -.08f, 0).Paint("#e8bf98"),
            Cut([new(-.2f, 0), new(.2f, 0), new(.13f, .1f), new(0, .14f), new(-.13f, .1f)], .1f, .01f).Move(-.46f, .02f, .02f).Paint(RedPen));
    }

    /// <summary>A short tail, and it whirls; a long one, and it hangs there with all that it carries.</summary>
    static Solid Kite(bool isCalm)
    {
        var s = Cut([new(0, -.3f), new(.2f, .04f), new(0, .24f), new(-.2f, .04f)], .07f, .01f).Paint(isCalm ? "#2f7fc4" : "#e0662c")
            .Add(Line(.018f, Ink, (0, -.28f), (0, .22f)));
        // Turned before it is moved, the kite spins about its own middle, and the mark is put on
        // that same point.
        if (!isCalm) return s.Turn(0, 0, 38).Move(.14f, .02f, 0).Put(Again(), .14f, .02f, 1.25f);
        // The move brings the kite's lower tip from (0, -.3) to (.02, -.1), where the tail begins.
        return s.Move(.02f, .2f, 0).Add(Line(.035f, "#6a3fa8", (.02f, -.1f), (.12f, -.24f), (.3f, -.3f), (.48f, -.22f), (.62f, -.3f)))
            .Put(Plate(), .16f, -.34f, .38f).Put(Plate(), .5f, -.32f, .38f).Put(Plate(), -.16f, -.3f, .38f);
    }

    static Solid Tub(bool isWashing)
    {
        var s = Cut([new(-.26f, -.36f), new(.38f, -.36f), new(.5f, -.08f), new(-.38f, -.08f)], .09f, .01f, .04f).Paint("#e9b23c")
            .Add(Disc(.07f, .1f, .01f, 16).Move(-.16f, -.4f, 0).Paint(Ink), Disc(.07f, .1f, .01f, 16).Move(.28f, -.4f, 0).Paint(Ink));
        s.Add(Plate().Size(.6f, .6f, .7f).Move(-.12f, .04f, 0), Plate("#2f7fc4").Size(.6f, .6f, .7f).Move(.22f, .04f, 0));
        // The tub makes room on its left, where the other sign goes.
        if (!isWashing) return s.Move(.14f, 0, 0).Put(Haste(), -.44f, -.22f, .9f);
        s.Add(Line(.05f, "#6d7178", (.62f, -.46f), (.62f, .42f), (.1f, .42f)), Cut([new(-.08f, .34f), new(.24f, .34f), new(.16f, .42f), new(0, .42f)], .09f, .01f).Paint("#6d7178"));
        // The drops start below the shower head's edge at .34 and spread slightly: the first falls
        // from -.1 to -.12, the last from .26 to .27.
        for (int i = 0; i < 4; i++) s.Add(Line(.025f, "#2f9be0", (-.1f + i * .12f, .3f), (-.12f + i * .13f, .18f)));
        return s;
    }
}

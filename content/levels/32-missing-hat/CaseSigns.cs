/*
 * Draws four signs, each with two pictures of one scene: the wrong or early moment and the other
 * one. Loot, Reader, Nose and Net each take a bool, turn it into an offset or a choice of pieces,
 * and return a fresh flat Solid. Models calls each of them twice, with false first and true
 * second, and HeldChoice puts the pair on a board. Dog is a piece that Loot places.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards with what a good detective waits for.</summary>
public sealed class CaseSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("burglar-sign", Kind.Thing, static () => HeldChoice(Loot(meets: false), Loot(meets: true))) { Finest = .56f },
        new("paper-sign", Kind.Thing, static () => HeldChoice(Reader(isOut: false), Reader(isOut: true), 1.25f)) { Finest = .56f },
        new("scent-sign", Kind.Thing, static () => HeldChoice(Nose(hasFound: false), Nose(hasFound: true))) { Finest = .56f },
        new("net-sign", Kind.Thing, static () => HeldChoice(Net(isUp: false), Net(isUp: true))) { Finest = .56f },
    ];

    /// <summary>
    /// Mirror is called on the ear before it is added, so the ear alone is doubled. The eyes are
    /// short flat lines, which makes him sleep.
    /// </summary>
    static Solid Dog() => Disc(.17f, .06f, .01f, 26).Paint("#c98a4a").Add(Egg(.07f, .15f, .05f, 16).Move(.17f, -.04f, 0).Mirror().Paint("#7a4a2c"),
        Disc(.05f, .1f, .01f, 16).Move(0, -.05f, 0).Paint(Ink), Line(.02f, Ink, (-.11f, .05f), (-.04f, .05f)), Line(.02f, Ink, (.04f, .05f), (.11f, .05f)));

    /// <summary>Two trays above a sleeping dog, apart or together.</summary>
    static Solid Loot(bool meets)
    {
        var s = Dog().Move(.08f, -.3f, 0);
        foreach (int x in new[] { -1, 1 })
        {
            // The trays spread evenly around the dog's middle at .08: together they are at -.07
            // and .23, apart at -.38 and .54.
            float at = .08f + x * (meets ? .15f : .46f);
            s.Add(Line(.018f, Ink, (at, .48f), (at, .26f))).Put(Vase(x < 0 ? "#2f7fc4" : "#e0402c"), at, meets ? .1f : .02f, .5f);
        }
        return s;
    }

    /// <summary>A gentleman behind his newspaper, or above it.</summary>
    static Solid Reader(bool isOut)
    {
        // The paper's upper edge is .24 above this value. At -.08 it reaches .16 and covers the
        // eyes, which end at .12; at -.28 it stops at -.04 and leaves them free. The printed lines
        // are counted from the same value and go along.
        float paper = isOut ? -.28f : -.08f;
        var s = Disc(.19f, .05f, .01f, 28).Move(.1f, .08f, 0).Paint("#e8bf98").Add(Cut([new(-.26f, .2f), new(.26f, .2f), new(.16f, .25f), new(.15f, .44f), new(-.15f, .44f), new(-.16f, .25f)],
            .07f, .01f).Move(.1f, 0, 0).Paint("#3c4668"), Disc(.03f, .08f, .004f, 12).Move(.03f, .09f, 0).Paint(Ink), Disc(.03f, .08f, .004f, 12).Move(.17f, .09f, 0).Paint(Ink),
            Cut([new(-.38f, -.2f), new(.38f, -.2f), new(.38f, .24f), new(-.38f, .24f)], .11f, .01f).Move(.1f, paper, 0).Paint("#d8cfae"));
        for (int i = 0; i < 3; i++) s.Add(Line(.02f, "#6d7178", (-.2f, paper - .1f + i * .11f), (.4f, paper - .1f + i * .11f)).Move(0, 0, .03f));
        return s;
    }

    /// <summary>Where his nose stops, balloons come up.</summary>
    static Solid Nose(bool hasFound)
    {
        const string fur = "#a5642c";
        var s = Egg(.34f, .11f, .05f, 24).Move(-.12f, -.14f, 0).Add(Line(.05f, fur, (-.36f, -.2f), (-.36f, -.42f)), Line(.05f, fur, (.06f, -.2f), (.06f, -.42f)),
            Egg(.17f, .1f, .06f, 20).Turn(0, 0, -40).Move(.3f, -.24f, 0)).Paint(fur).Add(Disc(.045f, .14f, .01f, 14).Move(.43f, -.36f, 0).Paint(Ink));
        // The order matters in the second case: the dog moves .14 to the right first, and the
        // haste marks, put in afterwards, stay at -.48 behind him.
        return hasFound ? s.Put(Balloon("#e0402c"), .42f, .1f, .6f).Put(Balloon("#f6b52e"), .2f, .16f, .6f) : s.Move(.14f, 0, 0).Put(Haste(), -.48f, -.28f, .7f);
    }

    /// <summary>A net under water, or lifted with all that is in it.</summary>
    static Solid Net(bool isUp)
    {
        // The net reaches .16 above and below this. At -.3 its bottom is at -.46, inside the water
        // that goes down to -.48; at .06 its bottom is at -.1, well clear of the water's top at
        // -.38.
        float y = isUp ? .06f : -.3f;
        var s = new Solid();
        if (!isUp) s.Add(Cut([new(-.62f, -.48f), new(.62f, -.48f), new(.62f, -.2f), new(-.62f, -.2f)], .05f, .01f).Paint("#3fa0dc"));
        else s.Add(Cut([new(-.62f, -.48f), new(.62f, -.48f), new(.62f, -.38f), new(-.62f, -.38f)], .05f, .01f).Paint("#3fa0dc"));
        s.Add(Line(.03f, "#c8862c", (-.3f, y + .16f), (-.2f, y - .08f), (.1f, y - .16f), (.4f, y - .08f), (.5f, y + .16f)),
            Line(.016f, "#c8862c", (-.24f, y + .04f), (.44f, y + .04f)), Line(.016f, "#c8862c", (0, y - .12f), (0, y + .1f)), Line(.016f, "#c8862c", (.2f, y - .12f), (.2f, y + .1f)));
        // These two ducks float at a fixed height by the water's top at -.2. The three in the
        // lifted net are counted from y and rise with it.
        if (!isUp) return s.Put(Duck(), -.12f, -.1f, .95f).Put(Duck(), .42f, -.1f, .95f);
        return s.Put(Duck(), -.08f, y + .08f, 1.05f).Put(Duck(), .12f, y + .02f, 1.05f).Put(Duck(), .3f, y + .1f, 1.05f);
    }
}

/*
 * Builds signs as models, each from a factory that draws its pictures only when it is called. The
 * factory takes one or two flat pictures from the helpers below, pins crosses, ticks, sights or
 * digits on them, and passes each with a number to Placards.Held or Placards.HeldByHare. Where a
 * sign compares two states of one scene, a single helper draws both and takes the value that
 * differs as its parameter. Add changes a solid in place, which is why the loops can drop its
 * result.
 */
namespace Models;

/// <summary>What mice hold up in the museum: not this, but that.</summary>
public sealed class MuseumBoards : Chapter
{
    /// <summary>
    /// The ticked picture has no fixed side: in "auction-sign" it comes first. "boots-sign" numbers
    /// its pictures 1 and 2 instead of judging them, and "rib-sign" marks its first one through
    /// Not.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("drums-sign", Kind.Thing, static () => Placards.Held(1, (Explosive().Put(Placards.Cross(), .34f, -.32f, .5f), 1.1f),
            (Stacked().Put(Placards.Tick(), .34f, -.3f, .6f), 1))) { Finest = .56f },
        new("stripes-sign", Kind.Thing, static () => Placards.Held(1.05f, (Column(0).Put(Placards.Cross(), .24f, -.28f, .55f), .85f),
            (Column(2).Put(Placards.Sight(), 0, .3f, .6f).Put(Placards.Tick(), .34f, -.3f, .6f), 1))) { Finest = .56f },
        new("boots-sign", Kind.Thing, static () => Placards.Held(1, (Runner(.44f, 2).Put(Placards.Digit(1), -.3f, .26f, .6f), 1),
            (Runner(.84f, 6).Put(Placards.Digit(2), 0, .16f, .6f), 1.05f))) { Finest = .56f },
        new("squint-sign", Kind.Thing, static () => Placards.Held(1, (Look(.23f).Put(Placards.Cross(), 0, -.2f, .6f), 1),
            (Look(.09f).Put(Placards.Sight("#d8402c"), 0, -.16f, .75f).Put(Placards.Tick(), .36f, -.32f, .5f), 1))) { Finest = .56f },
        new("auction-sign", Kind.Thing, static () => Placards.Held(1, (Knocked(2).Put(Placards.Sight(Placards.RedPen), 0, -.16f, .95f).Put(Placards.Tick(), .44f, -.12f, .55f), 1.2f),
            (Knocked(3).Put(Placards.Cross(), 0, -.16f, .7f), 1.2f))) { Finest = .56f },
        new("rib-sign", Kind.Thing, static () => Placards.Held(1, (Bones(0).Not(), 1), (Bones(.17f).Put(Placards.Sight(Placards.RedPen), 0, -.08f, .8f).Put(Placards.Tick(), .36f, .34f, .55f), 1))) { Finest = .56f },
        new("frieze-sign", Kind.Thing, static () => Placards.HeldByHare(1, (Frieze(), 1.7f))) { Finest = .56f },
    ];

    /// <summary>
    /// Bang and drum share the offset (-.06, .08), so they stay centred on each other and leave the
    /// lower right corner to the cross that the sign adds.
    /// </summary>
    static Solid Explosive() => Placards.Bang().Size(.85f, .85f, 1).Move(-.06f, .08f, 0).Put(Placards.Drum(), -.06f, .08f, .7f);

    /// <summary>Plates high above each other, and the sight on the topmost.</summary>
    static Solid Stacked() => Placards.Plate("#2f7fc4").Size(.42f, .42f, 1).Move(0, .24f, 0).Put(Placards.Sight(), 0, .24f, .6f)
        .Put(Placards.Plate(), -.22f, -.1f, .34f).Put(Placards.Plate(), .1f, -.1f, .34f)
        .Put(Placards.Arrow(Placards.GreenPen).Turn(0, 0, 90), -.36f, .24f, .6f);

    /// <summary>A vase on a column of earth with so many stripes.</summary>
    static Solid Column(int stripes)
    {
        var s = Box(.5f, .58f, .05f, .01f).Move(0, -.19f, 0).Paint("#b9a088").Put(Placards.Vase("#2f8f9c"), 0, .28f, .5f);
        // One colour for each stripe, so stripes may be 0 to 2; a third would index past the end
        // of this array.
        string[] colours = ["#e88a1c", "#7a3fb0"];
        // Stripes go down from the top, at y -.06 and -.27. They are a little wider and deeper
        // than the column, so they show around its edges.
        for (int i = 0; i < stripes; i++) s.Add(Box(.52f, .13f, .08f, .01f).Move(0, -.06f - i * .21f, 0).Paint(colours[i]));
        return s;
    }

    /// <summary>A golden frame that runs on so many boots. On two it leaves streaks behind.</summary>
    static Solid Runner(float wide, int boots)
    {
        // The number of boots decides the whole pose: exactly two means the fast frame, which is
        // lower, shifted right and has streaks.
        bool fast = boots == 2;
        // Frames of both heights share the bottom edge low, where the boots begin. The centre is
        // low + high / 2, so the fast one reaches from -.2 to .16 and the slow one to .32.
        float x = fast ? .16f : 0, high = fast ? .36f : .52f, low = -.2f;
        var s = Box(wide, high, .04f, .01f).Move(x, low + high / 2, 0).Paint("#d99a24")
            .Add(Box(wide - .12f, high - .12f, .06f, .01f).Move(x, low + high / 2, 0).Paint("#bfe2f2"));
        for (int i = 0; i < boots; i++)
        {
            // Centres the row of boots under the frame: two stand at .16 ± .12, so at .04 and .28,
            // and six run from -.3625 to .3625. The 2f keeps the half step that integer division
            // would lose.
            float at = x + (i - (boots - 1) / 2f) * (fast ? .24f : .145f);
            s.Add(Placards.Line(.035f, "#7d4a2a", (at, low), (at, -.38f), (at + .07f, -.39f)));
        }
        // The condition on fast skips this loop for a slow frame. The streaks end at x -.12, just
        // short of the fast frame's left edge at -.06.
        for (int i = 0; fast && i < 3; i++) s.Add(Placards.Line(.025f, "#2f7fc4", (-.46f + i % 2 * .08f, -.12f + i * -.1f), (-.12f,
            -.12f + i * -.1f)));
        return s;
    }

    /// <summary>Two eyes and two boards, so far from the middle: when it squints, one board covers the other.</summary>
    static Solid Look(float apart)
    {
        var s = new Solid();
        // White and pupil are each deeper than the disc behind, so they show in front of it. Below
        // the limit of .1 the pupils move inward: they sit at ±.09 in eyes centred on ±.17,
        // otherwise at ±.23, looking outward.
        foreach (int x in new[] { -1, 1 })
            s.Add(Disc(.15f, .05f, .01f, 26).Move(x * .17f, .3f, 0).Paint(Ink),
                Disc(.13f, .07f, .01f, 26).Move(x * .17f, .3f, 0).Paint(Snow),
                Disc(.055f, .1f, .006f, 16).Move(x * (apart > .1f ? .23f : .09f), .3f, 0).Paint(Ink));
        // Height follows distance as well: at .23 the boards are at y -.068 and -.252, at .09 they
        // close up to -.124 and -.196.
        return s.Put(Placards.Plate("#2f7fc4"), -apart, -.16f + apart * .4f, .5f)
            .Put(Placards.Plate("#2f7fc4"), apart, -.16f - apart * .4f, .5f);
    }

    /// <summary>A hammer that has fallen so many times, and a tray: after the third there is nothing left on it.</summary>
    static Solid Knocked(int times)
    {
        var s = Box(.8f, .05f, .07f, .01f).Move(0, -.34f, 0).Paint("#a5784a")
            .Put(Box(.36f, .2f, .08f, .02f).Paint("#7d4a2a").Add(Placards.Line(.05f, "#b9814f", (0, -.08f), (.3f, -.2f))).Turn(0, 0, 20), -.2f, .3f, .9f)
            .Put(Placards.Digit(times), .22f, .3f, .5f);
        // Only the value 3 empties the tray; any other count leaves three ducks on it.
        return times == 3 ? s : s.Put(Placards.Duck(), -.2f, -.22f, 1.2f).Put(Placards.Duck(), .14f, -.22f, 1.2f).Put(Placards.Duck(), -.03f, .0f, 1.2f);
    }

    /// <summary>A golden plate behind a rib, or between two.</summary>
    static Solid Bones(float beside)
    {
        var s = Box(.94f, .72f, .03f, .01f).Move(0, -.08f, 0).Paint("#2f3f66").Put(Placards.Plate("#e0a020"), 0, -.08f, .55f);
        // With beside 0 there are three ribs, at -.17, 0 and .17, and the middle one crosses the
        // plate. Otherwise the middle one is left out: .17 gives ribs at ±.34 with the plate
        // between them. The test for exactly 0 works because callers pass the literal.
        for (int i = -1; i <= 1; i++)
            if (beside == 0 || i != 0) s.Add(Placards.Line(.05f, "#f3ead4", (i * (beside + .17f), .3f), (i * (beside + .17f) + .02f, -.1f), (i * (beside + .17f), -.46f)).Move(0, 0, .05f));
        return s.Add(Placards.Line(.06f, "#f3ead4", (-.46f, .3f), (.46f, .3f)));
    }

    /// <summary>What the frieze shows next is in the glass case that opens next.</summary>
    static Solid Frieze() => Box(1.6f, .3f, .04f, .01f).Move(0, .3f, 0).Paint("#d8c8a8").Put(Placards.Plate("#2f7fc4"), -.56f, .3f, .34f).Put(Placards.Bottle("#3f9f5c"), 0, .3f, .38f)
        .Put(Placards.Butterfly(), .56f, .3f, .55f).Put(Placards.Arrow(), -.28f, .3f, .26f).Put(Placards.Arrow(), .28f, .3f, .26f)
        .Put(Placards.Arrow(Placards.GreenPen).Turn(0, 0, -90), -.56f, .02f, .4f)
        .Add(Box(.44f, .36f, .03f, .01f).Move(-.56f, -.28f, 0).Paint("#c98a2a"), Box(.36f, .28f, .05f, .01f).Move(-.56f, -.28f, 0).Paint("#4a3a6a"))
        .Put(Placards.Plate("#2f7fc4"), -.56f, -.28f, .34f).Put(Placards.Sight(Placards.RedPen), -.56f, -.28f, .72f).Put(Placards.Tick(), -.14f, -.26f, .6f);
}

/*
 * Builds small flat pictures that show a rule without words, each mounted by Held or HeldByHare.
 * Most signs call one picture method twice with opposite flags: the wrong case comes first, marked
 * with Not or Cross, and the right case second, marked with Now or Tick. The picture methods share
 * no state and draw around their own origin, so the list alone decides scale, marks and order.
 */
using static Models.Placards;

namespace Models;

/// <summary>What the patent office paints for those who don't read.</summary>
public sealed class PatentSigns : Chapter
{
    /// <summary>
    /// Names don't follow position, since 8 stands before 6, so never work one out from an index.
    /// Each lambda builds its solids only when it is called.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("patent-sign-1", Kind.Thing, () => Held(1, (Gentleman(isFull: false).Not(), 1), (Gentleman(isFull: true).Now(0, -.1f), 1))) { Finest = .56f },
        new("patent-sign-2", Kind.Thing, () => HeldByHare(1, (Flight(isUp: true).Put(Cross(), 0, -.3f, .6f), 1.25f), (Flight(isUp: false).Put(Sight(RedPen), -.33f, .22f, .75f).Put(Tick(), .42f, -.2f, .6f), 1.25f))) { Finest = .56f },
        new("patent-sign-3", Kind.Thing, () => Held(1, (Herald(), 1.9f))) { Finest = .56f },
        new("patent-sign-8", Kind.Thing, () => HeldByHare(1, (Boat().Size(.6f, .6f, 1).Put(Digit(1), -.3f, .3f, .4f).Not(), 1), (Boat().Size(1.2f, 1.2f, 1).Put(Digit(2), -.34f, .3f, .4f).Now(0, -.08f), 1))) { Finest = .56f },
        new("patent-sign-6", Kind.Thing, () => Held(1, (Ducks(hasToast: false).Put(Cross(), 0, .06f, .6f), 1.15f), (Ducks(hasToast: true).Put(Sight(RedPen), 0, -.08f, 1.1f).Put(Tick(), .42f, .34f, .55f), 1.15f))) { Finest = .56f },
    ];

    /// <summary>One of rubber: limp, with his hat on the ground, or full of air and with his hat up.</summary>
    static Solid Gentleman(bool isFull)
    {
        const string rubber = "#d8452f", skin = "#e8bf98";
        // Hat and face are built around their own origins, so that either pose can turn and place
        // them. Add changes the solid it is called on, which does no harm here because only one
        // return runs per call.
        var hat = Box(.44f, .06f, .12f, .01f).Add(Box(.27f, .18f, .12f, .01f).Move(0, .1f, 0)).Paint(Ink);
        var face = Disc(.16f, .1f, .01f, 26).Paint(skin);
        if (isFull) return Egg(.34f, .28f, .06f, 32).Move(0, -.16f, 0).Paint(rubber).Add(face.Add(Disc(.026f, .13f, .004f, 12).Move(.06f, .03f, 0).Mirror().Paint(Ink),
            Smile(.08f, .04f, .014f).Move(0, -.05f, .07f)).Move(0, .18f, 0), hat.Move(0, .36f, 0),
            Line(.07f, rubber, (.28f, -.08f), (.46f, .06f)).Mirror(), Line(.07f, "#34528c", (.13f, -.38f), (.14f, -.47f)).Mirror());
        // he hangs over a step
        return Box(.5f, .5f, .05f, .01f).Move(-.2f, -.23f, 0).Wood(Plank).Add(Line(.075f, rubber, (-.3f, .06f), (0, .1f), (.12f, -.02f), (.13f, -.16f)),
            Line(.05f, "#34528c", (-.3f, .06f), (-.46f, .05f)), Line(.04f, rubber, (.05f, .06f), (.02f, -.2f)),
            face.Add(Line(.016f, Ink, (.03f, .02f), (.09f, .04f)).Add(Line(.016f, Ink, (-.09f, .04f), (-.03f, .02f)), Line(.014f, Ink, (-.05f, -.07f), (0, -.05f), (.05f, -.07f))).Move(0, 0, .04f))
            .Size(.9f, .9f, 1).Turn(0, 0, 160).Move(.15f, -.24f, .02f), hat.Size(.8f, .8f, 1).Turn(0, 0, 170).Move(.26f, -.4f, .02f));
    }

    /// <summary>A heavy man on two butterflies, who flutter, or have put him down.</summary>
    static Solid Flight(bool isUp)
    {
        // The height of his body's middle. When he is down, -.26 less the radius of .15 gives
        // -.41, just above the ground line at -.46.
        float y = isUp ? .1f : -.26f;
        var s = Line(.04f, Ink, (-.56f, -.46f), (.56f, -.46f)).Add(Disc(.15f, .08f, .01f, 26).Move(0, y, 0).Paint("#3f7fc4"),
            Disc(.095f, .1f, .01f, 20).Move(0, y + .19f, 0).Paint("#e8bf98"), Box(.13f, .035f, .13f, .01f).Move(0, y + .16f, 0).Paint("#7d4a2a"));
        foreach (int x in new[] { -1, 1 })
        {
            // The butterflies keep their height in both pictures and only the string's lower end
            // follows y: it starts at .18 when he is up and at -.18 when he is down. The result is
            // dropped, so this relies on Add and Put changing s itself.
            s.Add(Line(.014f, Ink, (x * .08f, y + .08f), (x * .33f, .2f))).Put(Butterfly(), x * .33f, .22f, .72f);
            if (isUp) s.Add(Line(.025f, Ink, (x * .53f, .1f), (x * .56f, .22f), (x * .53f, .34f)));
            else s.Add(Line(.03f, RedPen, (x * .2f, -.4f), (x * .3f, -.3f)));
        }
        return s;
    }

    /// <summary>He points to one side, and they come from the other.</summary>
    static Solid Herald() => Disc(.15f, .08f, .01f, 26).Move(0, .16f, 0).Paint("#e0b040")
        .Add(Cut([new(-.16f, -.46f), new(.16f, -.46f), new(.1f, .02f), new(-.1f, .02f)], .07f, .01f).Paint("#e0b040"),
            Line(.05f, "#e0b040", (-.08f, -.06f), (-.34f, -.02f)), Arrow("#c8342c").Turn(0, 0, 180).Size(.5f, .5f, 1).Move(-.42f, -.02f, .04f))
        .Put(Cross(), -.76f, 0, .6f).Put(Plate("#3f7fc4"), .44f, .14f, .42f).Put(Plate(), .72f, .14f, .42f).Put(Plate("#7a55b8"), .58f, -.14f, .42f)
        .Put(Sight(RedPen), .58f, .02f, 1.05f).Put(Tick(), .34f, -.3f, .45f);

    /// <summary>
    /// Sized in x and y only, so the small and the large boat stay equally thick. The digits are
    /// put on after sizing and keep one size.
    /// </summary>
    static Solid Boat() => Line(.075f, "#2f9a7c", (-.32f, .14f), (-.14f, -.08f), (.14f, -.08f), (.32f, .14f)).Add(Line(.03f, "#c8553f", (0, -.04f), (0, .26f)));

    /// <summary>Ducks far apart, or round a slice of toast.</summary>
    static Solid Ducks(bool hasToast)
    {
        var s = Line(.03f, "#3fa0dc", (-.52f, -.42f), (.52f, -.42f));
        // The crumb is smaller than the crust but deeper, .07 against .05, so it stands out in
        // front instead of vanishing inside.
        if (hasToast) s.Add(Box(.34f, .34f, .05f, .05f).Move(0, -.06f, 0).Paint("#9a5a24"), Box(.25f, .25f, .07f, .03f).Move(0, -.06f, 0).Paint("#f2c46a"));
        // The factor -x flips the ducks on one side, so that the two sides face opposite ways.
        // Toast draws them in from about .4 to .24.
        foreach (int x in new[] { -1, 1 })
            s.Add(Duck().Size(-x * 1.2f, 1.2f, 1).Move(x * (hasToast ? .24f : .4f), hasToast ? -.26f : -.28f, .04f), Duck().Size(-x * 1.2f, 1.2f, 1).Move(x * (hasToast ? .25f : .42f), hasToast ? .06f : .24f, .04f));
        return s;
    }
}

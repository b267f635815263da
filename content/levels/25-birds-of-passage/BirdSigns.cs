/*
 * Builds four signs that each show two pictures of one target, one for either value of a flag. The
 * chapter's list hands HeldChoice both pictures, the false one first, so each picture method takes
 * that flag and returns a complete Solid. Bird is shared by the swallow and the nest, and the
 * small common pieces come from Placards. A picture depends on nothing but its arguments.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards that say when birds are worth a shot.</summary>
public sealed class BirdSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("luggage-sign", Kind.Thing, static () => HeldChoice(Swallow(isBack: false), Swallow(isBack: true))) { Finest = .56f },
        new("nest-sign", Kind.Thing, static () => HeldChoice(Nest(isFed: false), Nest(isFed: true))) { Finest = .56f },
        new("sandbag-sign", Kind.Thing, static () => HeldChoice(Pulley(isUp: false), Pulley(isUp: true), 1.25f)) { Finest = .56f },
        new("egg-sign", Kind.Thing, static () => HeldChoice(Shell(isOpen: false), Shell(isOpen: true), 1.2f)) { Finest = .56f },
    ];

    /// <summary>
    /// Paint(colour) is called before the bill and the eye are added, so these two keep colours of
    /// their own. A new piece of plumage belongs before that call.
    /// </summary>
    static Solid Bird(string colour, string bill) => Egg(.25f, .12f, .03f, 22).Add(Disc(.1f, .06f, .01f, 20).Move(.24f, .07f, 0),
        Cut([new(-.14f, .02f), new(.1f, .02f), new(-.12f, .32f)], .07f, .01f), Cut([new(-.2f, .04f), new(-.2f, -.04f), new(-.42f, .06f)], .05f, .01f)).Paint(colour)
        .Add(Cut([new(.32f, .11f), new(.32f, .03f), new(.46f, .06f)], .08f, .004f).Paint(bill), Disc(.022f, .12f, .004f, 10).Move(.26f, .1f, 0).Paint(Ink));

    /// <summary>She flies past and her plate swings, or she holds her suitcase and it hangs still.</summary>
    static Solid Swallow(bool isBack)
    {
        var s = Bird("#2f6fb0", "#f0a030").Move(isBack ? -.02f : .2f, .12f, 0);
        // The cord tells the two states apart: in flight it trails .2 to the left over a drop of
        // .22, at rest it hangs straight down at x = -.1.
        if (!isBack) return s.Put(Haste(), -.36f, .02f, .8f).Add(Line(.02f, Ink, (.18f, .02f), (-.02f, -.2f))).Put(Plate(), -.08f, -.28f, .55f);
        return s.Add(Cut([new(.3f, -.46f), new(.68f, -.46f), new(.68f, -.06f), new(.3f, -.06f)], .08f, .01f, .04f).Paint("#e0662c"),
            Line(.035f, "#7a3a20", (.4f, -.06f), (.4f, .1f), (.58f, .1f), (.58f, -.06f)), Line(.02f, Ink, (-.1f, .02f), (-.1f, -.16f))).Put(Plate(), -.1f, -.27f, .62f);
    }

    /// <summary>Hungry beaks, which stretch up to their mother.</summary>
    static Solid Nest(bool isFed)
    {
        var s = Cut([new(-.34f, -.48f), new(.42f, -.48f), new(.56f, -.24f), new(-.48f, -.24f)], .1f, .01f, .05f).Paint("#9b6a3c");
        foreach (float x in new[] { -.26f, .04f, .34f })
        {
            // Neck, head and beak all follow top, so they rise together: heads are centred at .06
            // when fed and at -.16 when not. Necks start at -.3, below the rim at -.24.
            float top = isFed ? .08f : -.14f;
            s.Add(Line(.06f, "#e8dcc0", (x, -.3f), (x, top - .06f)), Disc(.085f, .07f, .01f, 18).Move(x, top - .02f, 0).Paint("#e8dcc0"));
            s.Add(isFed ? Cut([new(-.07f, 0), new(0, .03f), new(.07f, 0), new(.09f, .13f), new(0, .05f), new(-.09f, .13f)], .1f, .004f).Move(x, top + .03f, .01f).Paint("#f08a2c")
                : Cut([new(.04f, -.04f), new(.04f, .04f), new(.17f, 0)], .1f, .004f).Move(x, top - .02f, .01f).Paint("#f08a2c"));
        }
        return isFed ? s.Put(Bird("#5c6f8c", "#e0402c"), .22f, .3f, .85f) : s;
    }

    /// <summary>A bird on one end of a rope, and a sandbag on the other.</summary>
    static Solid Pulley(bool isUp)
    {
        // One end has to sink as the other rises, so the two heights are chosen together. The
        // wheel's centre .12 and radius .2 put the ropes at x = -.08 and .32.
        float bird = isUp ? .02f : -.28f, bag = isUp ? -.3f : .02f;
        return Ringlet(.2f, .03f, 28, 8).Move(.12f, .3f, 0).Paint("#a5643a").Add(Line(.022f, Ink, (-.08f, .3f), (-.08f, bird)), Line(.022f, Ink, (.32f, .3f), (.32f, bag)),
            Egg(.16f, .17f, .05f, 20).Move(.4f, bag - .02f, 0).Paint("#2f6fc0")).Put(Plate(), -.12f, bird - .06f, .62f);
    }

    /// <summary>A shell, or what is in it.</summary>
    static Solid Shell(bool isOpen)
    {
        const string yellow = "#e0b04a";
        if (!isOpen) return Disc(.27f, .06f, .01f, 34).Size(1, 1.25f, 1).Move(.12f, -.12f, 0).Paint(yellow);
        // The jagged edge reaches .27 to either side, the radius of the closed disc, so both
        // pictures have the same width.
        return Cut([new(-.27f, -.02f), new(-.18f, .08f), new(-.09f, -.02f), new(0, .08f), new(.09f, -.02f), new(.18f, .08f), new(.27f, -.02f), new(.2f, -.24f), new(0, -.32f), new(-.2f, -.24f)], .12f, .01f)
            .Move(.12f, -.14f, 0).Paint(yellow).Add(Vase("#e0402c").Move(.12f, .08f, 0));
    }
}

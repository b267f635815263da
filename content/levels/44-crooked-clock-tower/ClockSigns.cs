/*
 * Draws signs out of flat shapes, with wrong and right ways of dealing with clocks set side by
 * side. Models composes a sign by handing Held or HeldByHare a few drawings, each with a number
 * beside it; the private methods draw one scene, and most take an argument that chooses its
 * variant. The marks laid over a scene come from Placards. The drawing methods share no state and
 * start a new solid on each call, so one can be used twice in a sign.
 */
using static Models.Placards;

namespace Models;

/// <summary>What the clockmakers paint when time goes wrong.</summary>
public sealed class ClockSigns : Chapter
{
    /// <summary>
    /// The lambdas put off the drawing until a sign is called for. The number in a name is part of
    /// the name and not a position: 6 comes last and some are skipped.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("clock-sign-1", Kind.Thing, () => Held(1, (Bells(hasFallen: false).Put(Sight(RedPen), 0, .12f, .75f), 1.1f), (Arrow(), .7f), (Bells(hasFallen: true), 1.1f))) { Finest = .56f },
        new("clock-sign-3", Kind.Thing, () => HeldByHare(1, (Plates(2).Not(), 1), (Plates(5).Now(0, -.04f, 1.1f), 1))) { Finest = .56f },
        new("clock-sign-5", Kind.Thing, () => Held(1, (Digit(1).Size(.8f, .8f, 1).Not(), .8f), (Again(), .8f), (Digit(2).Size(.8f, .8f, 1).Now(), .8f))) { Finest = .56f },
        new("clock-sign-8", Kind.Thing, () => HeldByHare(1, (Ringer(hangs: false).Not(), 1.05f), (Ringer(hangs: true).Put(Sight(RedPen), 0, -.3f, .75f).Put(Tick(), .36f, -.08f, .55f), 1.05f))) { Finest = .56f },
        new("clock-sign-9", Kind.Thing, () => Held(1, (Carriers(aim: -.36f).Not(1.3f), 1.3f), (Carriers(aim: 0).Put(Tick(), .5f, .36f, .5f), 1.3f))) { Finest = .56f },
        new("clock-sign-6", Kind.Thing, () => Held(1, (Lemonade(isOpen: false).Put(Digit(1), -.34f, .1f, .7f).Not(), 1), (Lemonade(isOpen: true).Put(Ringlet(.13f, .03f, 28, 6).Size(.75f, 1, 1).Paint(Ink), -.36f, .1f, 1.4f).Put(Sight(RedPen), .02f, .3f, .7f).Put(Tick(), .4f, .3f, .5f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>Three bells on one rope: they hang, or have all come down.</summary>
    static Solid Bells(bool hasFallen)
    {
        // The rope sags to .34 in the middle while it bears the bells and is straight at .42 once
        // they are down.
        var s = Line(.025f, "#c8342c", (-.5f, .42f), (0, hasFallen ? .42f : .34f), (.5f, .42f));
        for (int i = -1; i <= 1; i++)
        {
            float y = hasFallen ? -.3f : .1f;
            // Turn comes before Move so that a bell tips about itself and not about the middle of
            // the sign. Fallen bells lie at -10, 14 and 38 degrees.
            s.Add(Cut([new(-.13f, -.12f), new(.13f, -.12f), new(.09f, -.04f), new(.08f, .1f), new(0, .16f), new(-.08f, .1f), new(-.09f, -.04f)], .07f, .008f, .02f)
                .Turn(0, 0, hasFallen ? 24 * i + 14 : 0).Move(i * .33f, y, 0).Paint("#e0a020"));
            // A hanging bell's cord spans .24 to .38, from the bell's tip at .26 up to the rope. A
            // fallen one keeps a loose piece above it.
            s.Add(hasFallen ? Line(.022f, Ink, (i * .33f, -.04f), (i * .33f, .2f)) : Line(.016f, Ink, (i * .33f, .24f), (i * .33f, .38f)));
        }
        return s;
    }

    static Solid Plates(int count)
    {
        // Two gives a pair side by side; any other count gives the five scattered places.
        var s = new Solid();
        (float X, float Y)[] places = count == 2 ? [(-.19f, 0), (.19f, 0)] : [(-.26f, .2f), (.22f, .22f), (-.02f, -.02f), (-.26f, -.26f), (.24f, -.24f)];
        foreach (var (x, y) in places) s.Put(Plate("#3f7fc4"), x, y, .44f);
        return s;
    }

    /// <summary>He stands before the fruit and pulls, or the bell has pulled him up.</summary>
    static Solid Ringer(bool hangs)
    {
        // y is the height of the ringer's body, and the rest of him is placed from it. The rope
        // ends there too, so it is .74 long when he stands and .32 when he is pulled up.
        float y = hangs ? .18f : -.24f;
        return new Solid().Put(Placards.Melon(), -.2f, -.3f, .42f).Put(Placards.Melon(), .2f, -.3f, .42f).Put(Placards.Plate(), 0, -.3f, .42f)
            .Add(Line(.022f, "#c9a050", (0, .5f), (0, y)))
            .Add(Egg(.3f, .24f, .05f, 28).Move(0, y, .08f).Paint("#b04a5c"), Egg(.17f, .16f, .04f, 22).Move(0, y - .02f, .11f).Paint(Cream),
            Disc(.1f, .09f, .01f, 22).Move(0, y + .2f, .1f).Paint("#d8a890"), Disc(.055f, .08f, .01f, 16).Move(.1f, y + .28f, .09f).Mirror().Paint("#d8a890"),
            Disc(.016f, .13f, .002f, 8).Move(.035f, y + .21f, .1f).Mirror().Paint(Ink));
    }

    /// <summary>Three carry the hand of a clock, and one aims at one of them.</summary>
    static Solid Carriers(float aim)
    {
        // The bearers stand at -.36, 0 and .36, so an aim of -.36 lands on the left one and 0 on
        // the middle one.
        var s = Cut([new(-.56f, .12f), new(.36f, .06f), new(.36f, 0), new(.6f, .18f), new(.36f, .34f), new(.36f, .28f), new(-.56f, .22f)], .05f, .008f).Paint("#e0a020");
        for (int i = -1; i <= 1; i++) s.Put(Somebody("#6a4f9a", hair: "#3f8f3f"), i * .36f, -.18f, .62f);
        return s.Put(Sight(RedPen), aim, -.14f, .85f);
    }

    /// <summary>A bottle before midnight, and at nought.</summary>
    static Solid Lemonade(bool isOpen)
    {
        // The closed bottle returns early with its cork; the open one gets three balloons at its
        // mouth instead.
        var s = new Solid().Put(Bottle("#6fae3a").Size(1.7f, 1, 1), .02f, -.18f, .8f);
        if (!isOpen) return s.Add(Box(.1f, .1f, .09f, .01f).Move(.02f, .12f, 0).Paint("#a5703c"));
        return s.Put(Balloon(RedPen), .02f, .3f, .36f).Put(Balloon(), -.14f, .34f, .32f).Put(Balloon("#3f7fc4"), .18f, .34f, .32f);
    }
}

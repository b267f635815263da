/*
 * Builds four picture signs for a haunted house. Each entry hands one or more small solids, with a
 * number beside each, to a holder inside a lambda, so a sign is built only when that lambda is
 * called. The last two signs show one figure in two states: a bool picks the state, and the pair
 * is marked with Not and Now.
 */
using static Models.Placards;

namespace Models;

/// <summary>What the ghosts of the house would rather keep to themselves.</summary>
public sealed class HauntSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("haunt-sign-4", Kind.Thing, () => Held(1, (Profile(), 1.5f))) { Finest = .56f },
        new("haunt-sign-6", Kind.Thing, () => HeldByHare(1, (Slam(), .9f), (Arrow(), .7f), (Window(), 1))) { Finest = .56f },
        new("haunt-sign-8", Kind.Thing, () => Held(1, (Sheet(hasFeet: false).Not(), .95f), (Sheet(hasFeet: true).Now(0, .02f), .95f))) { Finest = .56f },
        new("haunt-sign-9", Kind.Thing, () => HeldByHare(1, (Ghost(lifts: false).Not(), 1), (Ghost(lifts: true).Now(0, -.26f, .8f), 1))) { Finest = .56f },
    ];

    /// <summary>A black profile in its frame, and a plate where his nose points.</summary>
    static Solid Profile() => Egg(.3f, .42f, .03f, 30).Move(-.3f, 0, 0).Paint("#ffdf9a").Add(Disc(.17f, .06f, .01f, 28).Move(-.3f, .06f, .02f).Paint(Ink),
        Cut([new(-.16f, .1f), new(.04f, 0), new(-.18f, -.04f)], .08f, .006f).Move(0, 0, .02f).Paint(Ink), Cut([new(-.5f, -.32f), new(-.1f, -.32f), new(-.22f, -.08f), new(-.38f, -.08f)], .06f, .01f).Move(0, 0, .02f).Paint(Ink))
        .Put(Plate(), .38f, .02f, .55f).Put(Sight(RedPen), .38f, .02f, .95f).Put(Tick(), .6f, .36f, .4f);

    /// <summary>A door that bangs.</summary>
    static Solid Slam() => Box(.46f, .78f, .05f, .01f).Move(.04f, -.06f, 0).Paint("#8d4a5c").Add(Disc(.035f, .09f, .004f, 12).Move(.18f, -.06f, 0).Paint(Sun)).Put(Bang(), -.2f, .2f, .62f);

    /// <summary>
    /// The pane is .01 thicker than the frame and set .01 forward, so its front lies at .035
    /// against .02; without that it would sink into the frame.
    /// </summary>
    static Solid Window() => Box(.8f, .7f, .04f, .01f).Paint("#4a4a8c").Add(Box(.66f, .56f, .05f, .01f).Move(0, 0, .01f).Paint("#ffdf9a"))
        .Put(Plate(), -.15f, .08f, .42f).Put(Plate("#3f7fc4"), .15f, .08f, .42f).Put(Plate("#7a55b8"), 0, -.14f, .42f).Put(Sight(RedPen), 0, 0, 1.05f);

    /// <summary>Washing on the line. Below some of it somebody has feet.</summary>
    static Solid Sheet(bool hasFeet)
    {
        var s = Line(.025f, Ink, (-.48f, .36f), (.48f, .36f)).Add(Cut([new(-.3f, -.2f), new(.3f, -.2f), new(.3f, .36f), new(-.3f, .36f)], .05f, .01f).Paint("#7fa9c6"));
        // Both pictures share the same cloth, so the feet are the one difference. The legs begin
        // at -.22, just under the hem at -.2.
        return hasFeet ? s.Add(Line(.05f, "#6a4f9a", (.1f, -.22f), (.1f, -.4f)).Mirror(), Egg(.09f, .05f, .05f, 14).Move(.13f, -.42f, .02f).Mirror().Paint(Ink)) : s;
    }

    /// <summary>His hem on the ground, or lifted above who carries him.</summary>
    static Solid Ghost(bool lifts)
    {
        // Only the hem differs: shoulders and head keep their heights, so the sheet shrinks from
        // .84 to .5 tall and leaves room beneath for its carrier.
        float hem = lifts ? -.08f : -.42f;
        var s = Cut([new(-.36f, hem), new(.36f, hem), new(.26f, .24f), new(.12f, .42f), new(-.12f, .42f), new(-.26f, .24f)], .05f, .01f, .05f).Paint("#7fa9c6")
            .Add(Disc(.045f, .1f, .004f, 14).Move(.09f, .22f, 0).Mirror().Paint(Ink));
        return lifts ? s.Put(Somebody("#c8342c"), 0, -.28f, .42f).Put(Arrow(GreenPen).Turn(0, 0, 90), -.42f, -.16f, .32f) : s;
    }
}

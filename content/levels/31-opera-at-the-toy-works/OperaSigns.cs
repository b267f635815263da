/*
 * Draws three signs as flat little scenes around the origin, with pieces from Placards. Scenery
 * and Fairy take a bool and draw one of two situations, and Models sets both side by side through
 * HeldChoice. Dragon shows its two situations in one picture, with a tick and a cross, and goes
 * through Held instead. What tells the situations apart is mostly one offset that the other
 * positions are counted from.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards that say when to shoot while the stage machines work.</summary>
public sealed class OperaSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("scenery-sign", Kind.Thing, static () => HeldChoice(Scenery(hides: true), Scenery(hides: false))) { Finest = .56f },
        new("lifted-sign", Kind.Thing, static () => Held(1.05f, (Dragon(), 2.8f))) { Finest = .56f },
        new("stuck-sign", Kind.Thing, static () => HeldChoice(Fairy(isStuck: false), Fairy(isStuck: true))) { Finest = .56f },
    ];

    /// <summary>A plate behind a painted forest, or beside it.</summary>
    static Solid Scenery(bool hides)
    {
        // The board is .6 wide, so at .34 its left edge is at .04 and leaves room for the plate at
        // -.26. At .18 the plate shares the board's middle and looks out above it.
        float at = hides ? .18f : .34f;
        var s = Cut([new(-.3f, -.46f), new(.3f, -.46f), new(.3f, .0f), new(-.3f, .0f)], .09f, .01f).Move(at, 0, 0).Paint("#cfe3b0");
        foreach (float x in new[] { -.16f, .14f }) s.Add(Cut([new(-.15f, -.36f), new(.15f, -.36f), new(0, .06f)], .12f, .01f).Move(at + x, 0, 0).Paint("#2f7d4a"));
        return hides ? s.Add(Plate().Size(.8f, .8f, .6f).Move(at, .08f, 0)) : s.Put(Plate(), -.26f, -.22f, .8f);
    }

    /// <summary>A paper dragon on its poles, with a drone where its back is lifted, and one where it hangs low.</summary>
    static Solid Dragon()
    {
        const string green = "#3f9a3c";
        var s = Egg(.25f, .2f, .05f, 26).Move(-1.1f, -.02f, .02f).Add(Disc(.1f, .06f, .01f, 18).Move(-1.18f, .2f, .02f), Disc(.1f, .06f, .01f, 18).Move(-.98f, .2f, .02f),
            Cut([new(.98f, -.3f), new(.98f, -.1f), new(1.34f, .06f)], .06f, .01f)).Paint(green)
            .Add(Line(.035f, RedPen, (-1.26f, -.1f), (-1.1f, -.14f), (-.94f, -.08f)), Disc(.05f, .14f, .004f, 14).Move(-1.18f, .22f, .02f).Add(Disc(.05f, .14f, .004f, 14)
            .Move(-.98f, .22f, .02f)).Paint(Snow), Disc(.025f, .16f, .004f, 10).Move(-1.18f, .22f, .02f).Add(Disc(.025f, .16f, .004f, 10).Move(-.98f, .22f, .02f)).Paint(Ink));
        float[] heights = [-.16f, .02f, -.1f, -.26f, -.26f, -.22f];
        for (int i = 0; i < heights.Length; i++)
        {
            // The discs stand at -.76, -.42, -.08, .26, .6 and .94. The second is the lifted one:
            // its top is at .22, and the first drone is .12 above that at .34. The other drone
            // hovers between the fourth and fifth, again .12 above their tops at -.06. Changed
            // heights need the drones moved too.
            float x = -.76f + i * .34f, y = heights[i];
            // Discs .4 across at steps of .34 overlap, so odd ones come .01 forward to keep two
            // faces out of one plane.
            s.Add(Line(.03f, "#a5643a", (x, -.48f), (x, y)).Move(0, 0, -.06f), Disc(.2f, .06f, .01f, 26).Move(x, y, i % 2 * .01f).Paint(i % 2 == 0 ? green : "#5cb052"));
        }
        return s.Put(Drone(), -.42f, .34f, .55f).Put(Tick(), -.08f, .32f, .8f).Put(Drone(), .43f, .06f, .55f).Put(Cross(), .8f, .12f, .75f);
    }

    /// <summary>Somebody on a cloud that sinks, or that has got stuck beside a drone.</summary>
    static Solid Fairy(bool isStuck)
    {
        // Stuck, the cloud's lowest edge is -.22 - .1 - .12 = -.44, just on the ink line drawn
        // below. The drone is also .16 lower than in the sinking picture, so both have come down
        // equally far.
        float y = isStuck ? -.22f : -.06f;
        var s = Disc(.12f, .07f, .01f, 22).Add(Disc(.12f, .07f, .01f, 22).Move(.17f, .04f, 0), Disc(.12f, .07f, .01f, 22).Move(.34f, 0, 0)).Move(-.2f, y - .1f, 0).Paint("#8fb8e8")
            .Add(Cut([new(-.14f, 0), new(.14f, 0), new(0, .26f)], .09f, .01f).Move(-.03f, y - .04f, .01f).Paint("#d06fc0"), Disc(.085f, .1f, .01f, 18).Move(-.03f, y + .24f, 0).Paint("#9a6038"));
        return isStuck ? s.Add(Line(.05f, Ink, (-.4f, -.44f), (.34f, -.44f))).Put(Drone(), .46f, -.06f, .7f)
            : s.Put(Arrow().Turn(0, 0, -90), -.02f, -.34f, .55f).Put(Drone(), .46f, .1f, .6f).Put(Arrow().Turn(0, 0, -90), .46f, -.26f, .55f);
    }
}

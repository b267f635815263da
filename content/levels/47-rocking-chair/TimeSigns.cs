/*
 * Draws signs that teach a rule by showing one state of a thing and then the next. Models chooses
 * the state through an argument such as isLifted or thinks and hands the pictures to Held or
 * HeldByHare. Signs 1 and 4 set an arrow between two pictures, and the others pass the first state
 * through Not. The marks that Models lays over a picture use coordinates that repeat where the
 * drawing method put its plate or vase, so the two have to be changed together.
 */
using static Models.Placards;

namespace Models;

/// <summary>What comes after what.</summary>
public sealed class TimeSigns : Chapter
{
    /// <summary>
    /// The marks follow positions worked out below. On the lifted ship the upper left sail ends at
    /// x .26 * cos 135° = -.18 and y .26 + .18 = .44, hence -.18 and .44 - .02. On Cactus(.56f) the
    /// plate is at -.22 + .56 = .34 and the mark at .3.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("time-sign-1", Kind.Thing, () => Held(1, (Vase("#4a3f3a").Size(1.2f, 1.2f, .5f).Put(Plate(), 0, -.1f, .62f).Put(Sight(RedPen), 0, -.1f, .9f), .95f), (Arrow(), .7f), (Vase(), .8f))) { Finest = .56f },
        new("time-sign-4", Kind.Thing, () => HeldByHare(1, (Cactus(.16f).Put(Sight(RedPen), 0, -.1f, .62f), .8f), (Arrow(), .7f), (Cactus(.56f).Put(Sight(RedPen), 0, .3f, .62f), .8f))) { Finest = .56f },
        new("time-sign-9", Kind.Thing, () => Held(1, (Ship(isLifted: false).Not(1.1f), 1.1f), (Ship(isLifted: true).Put(Sight(RedPen), -.18f, .44f - .02f, .6f).Put(Tick(), .44f, .3f, .5f), 1.1f))) { Finest = .56f },
        new("time-sign-10", Kind.Thing, () => HeldByHare(1, (Rocks(leans: 0).Not(1.2f), 1.2f), (Rocks(leans: 32).Now(.3f, -.08f, .75f, 1.2f), 1.2f))) { Finest = .56f },
        new("time-sign-2", Kind.Thing, () => HeldByHare(1, (Cradle(thinks: false).Not(1.1f), 1.1f), (Cradle(thinks: true).Put(Sight(RedPen), 0, -.22f, .8f).Put(Tick(), .42f, -.1f, .55f), 1.1f))) { Finest = .56f },
        new("time-sign-5", Kind.Thing, () => Held(1, (Square(lies: false).Not(1.1f), 1.1f), (Square(lies: true).Put(Sight(RedPen), -.22f, .1f, .65f).Put(Tick(), .42f, .34f, .55f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>A cactus so high, with a plate on top.</summary>
    static Solid Cactus(float high) => Cut([new(-.2f, -.48f), new(.2f, -.48f), new(.26f, -.3f), new(-.26f, -.3f)], .08f, .01f).Paint("#c0603c")
        .Add(Cut([new(-.1f, -.3f), new(.1f, -.3f), new(.1f, -.32f + high), new(-.1f, -.32f + high)], .06f, .01f, .05f).Paint("#3f9f5c")).Put(Plate(), 0, -.22f + high, .4f);

    /// <summary>A ship with a mill for a mast: its sails turn, or a wave has lifted it and they stand.</summary>
    static Solid Ship(bool isLifted)
    {
        float y = isLifted ? .1f : -.04f;
        // The outline takes the two bottom corners and then walks the water's surface from right
        // to left, so it does not cross itself. The sine is 0 at both ends and lifts the middle
        // from -.3 to about -.12.
        var s = Cut([new(-.55f, -.48f), new(.55f, -.48f), .. Enumerable.Range(0, 12).Select(i => new Vector2(.55f - i * .1f, -.3f + (isLifted ? .18f * MathF.Sin(i * MathF.PI / 11) : 0)))], .05f, .01f)
            .Paint("#3fa0dc").Add(Cut([new(-.18f, y - .3f), new(.18f, y - .3f), new(.3f, y - .14f), new(-.3f, y - .14f)], .07f, .01f).Paint("#9a6b48"),
            Line(.025f, Ink, (0, y - .14f), (0, y + .14f)));
        for (int i = 0; i < 4; i++)
        {
            // The sails are a quarter turn apart. Standing, they make an even cross at 45 degrees;
            // turning, they are caught at a slant of .3 radians.
            float a = i * MathF.PI / 2 + (isLifted ? MathF.PI / 4 : .3f);
            s.Add(Line(.03f, "#6b4a34", (0, y + .16f), (.26f * MathF.Cos(a), y + .16f + .26f * MathF.Sin(a)))).Put(Plate(), .26f * MathF.Cos(a), y + .16f + .26f * MathF.Sin(a), .24f);
            // The stroke of movement runs from .4 to 1 radian past its sail, and the next sail
            // comes at 1.57, so it touches neither.
            if (!isLifted) s.Add(Line(.022f, Ink, [.. Enumerable.Range(2, 4).Select(k => a + k * .2f).Select(b => (.26f * MathF.Cos(b), y + .16f + .26f * MathF.Sin(b)))]));
        }
        return s;
    }

    /// <summary>A rocking chair, and a plate beside it that moves until somebody leans back.</summary>
    static Solid Rocks(float leans)
    {
        var chair = Line(.035f, "#7a55b8", (.16f, .34f), (.1f, -.1f), (-.2f, -.1f), (-.22f, -.34f)).Add(Line(.035f, "#7a55b8", (.1f, -.1f), (.14f, -.34f)),
            Line(.035f, "#7a55b8", (-.36f, -.28f), (-.16f, -.38f), (.12f, -.38f), (.32f, -.28f)), Disc(.1f, .08f, .01f, 20).Move(-.02f, .16f, 0).Paint("#e8bf98"),
            Line(.06f, "#3f7fc4", (0, .04f), (-.02f, -.06f), (-.2f, -.06f)));
        // The chair turns about its own origin before it is moved, or it would swing away from its
        // place. The plate is put on afterwards and stays at (.3, -.08) at any lean, where sign 10
        // expects it.
        var s = chair.Turn(0, 0, -leans).Size(.8f, .8f, 1).Move(-.26f, -.02f, 0).Put(Plate(), .3f, -.08f, .5f);
        // Only a lean of exactly 0 gives the plate its strokes of movement, three below and three
        // above.
        if (leans == 0) for (int i = -1; i <= 1; i++) s.Add(Line(.025f, Ink, (.3f + i * .12f, -.34f), (.3f + i * .12f, -.46f)), Line(.025f, Ink, (.3f + i * .12f, .16f), (.3f + i * .12f, .27f)));
        return s;
    }

    /// <summary>A vase on a string that is pulled to and fro, or on one that waits for a thought.</summary>
    static Solid Cradle(bool thinks)
    {
        var s = Line(.03f, "#c98a2a", (-.52f, -.3f), (0, -.4f), (.52f, -.3f)).Put(Vase(), 0, -.2f, .55f);
        // The left arrow is turned half round, so the two point in opposite directions.
        if (!thinks) return s.Put(Arrow().Turn(0, 0, 180), -.34f, -.08f, .5f).Put(Arrow(), .34f, -.08f, .5f);
        return s.Add(Egg(.32f, .14f, .04f, 28).Move(-.04f, .3f, 0).Paint("#a9cdea"), Disc(.04f, .09f, .004f, 14).Move(-.04f, .3f, 0)
            .Add(Disc(.04f, .09f, .004f, 14).Move(-.18f, .3f, 0), Disc(.04f, .09f, .004f, 14).Move(.1f, .3f, 0)).Paint("#6a4f9a"));
    }

    /// <summary>A square wheel with plates on its corners, which tumbles, or lies.</summary>
    static Solid Square(bool lies)
    {
        var s = Box(.46f, .46f, .06f, .03f).Paint("#b7a08c");
        foreach (int x in new[] { -1, 1 }) s.Put(Plate(), x * .22f, .22f, .34f).Put(Plate(), x * .22f, -.22f, .34f);
        var ground = Line(.04f, Ink, (-.52f, -.46f), (.52f, -.46f));
        // The plates were put on the wheel first, so they tumble with it. Lying, the wheel is
        // lowered by .12, which brings its upper plates to .22 - .12 = .1, the height of the mark
        // in sign 5.
        return lies ? ground.Put(s, 0, -.12f) : ground.Put(s.Turn(0, 0, 38), -.06f, -.04f, .9f).Put(Again("#2f7f8a").Size(-1, 1, 1), -.02f, .02f, .55f);
    }
}

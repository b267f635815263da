/*
 * Builds a rocking chair with ten different guests, the empty chair, and a fair in three stages.
 * Guest puts Chair at the root and picks by age a figure made from a body, an egg or a bird, and
 * loose things such as glasses or a scarf. Those things are modelled at the height where the bird
 * wears them, so they need few moves of their own. Fair keeps adding to the same solid, and a
 * later year only goes further through the method. Some colours and pieces are internal because
 * TimeDesert uses them too.
 */
using static System.MathF;

namespace Models;

/// <summary>The toymaker's rocking chair is a time machine. In levels 461 to 470 somebody in a small one gets older from picture to
/// picture, and is an egg again in the last. Far back the Fair of Fairs is being built.</summary>
public sealed class RockingChair : Chapter
{
    /// <summary>
    /// Ages 1 to 10 and years 1 to 3 go both into the model's name and into the call that builds
    /// it. The inner lambdas capture them, so they can't be static.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 10).Select(static age => new Model($"time-chair-{age}", Kind.Thing, () => Guest(age)) { Finest = .6f }),
        new("time-big-chair", Kind.Thing,
            static () => new Toy().Part("chair", "", P(0, 0, 0), Chair()).Part("seat", "chair", P(0, .56f, .05f)))
            { Finest = .6f },
        .. Enumerable.Range(1, 3).Select(static year => new Model($"time-fair-{year}", Kind.Thing, () => Fair(year)) { Finest = .5f }),
    ];

    internal const string Frame = "#7f6f9c", Seat = "#c9b7d6", Yolk = "#f2c860", Feathers = "#f4e7cf", Grey = "#d6d3dc", Shell = "#f3e6cf";

    // ---------------------------------------------------------------- the chair

    /// <summary>A rocking chair, .9 wide and 1.5 high, that looks a little to the right.</summary>
    internal static Solid Chair()
    {
        // The seat's top is at .52 + .04 = .56, the height where the guests and the empty "seat"
        // part are placed. The runner is a parabola through nine points: y is .06 in the middle
        // and .22 at both ends, which makes the chair able to rock.
        var s = Box(.84f, .08f, .66f, .03f).Move(0, .52f, 0).Wood(Seat)
            .Add(Limb(P(.36f, .12f, .26f), P(.36f, .8f, .26f), .035f, .035f, 10).Mirror().Wood(Frame),
            Limb(P(.36f, .14f, -.28f), P(.39f, 1.46f, -.46f), .04f, .035f, 10).Mirror().Wood(Frame),
            Tube(.05f, .05f, 10, 1, [.. Enumerable.Range(0, 9).Select(static i => i / 4f - 1).Select(static z =>
            P(.36f, .06f + .16f * z * z, z * .74f - .04f))])
                .Mirror().Wood(Frame),
            Box(.1f, .05f, .7f, .02f).Move(.38f, .82f, -.04f).Mirror().Wood(Frame),
            Box(.84f, .26f, .06f, .03f).Move(0, 1.38f, -.45f).Wood(Frame), Star(.1f, .05f).Move(0, 1.38f, -.4f).Metal(Brass));
        for (int i = -2; i <= 2; i++) s.Add(Limb(P(i * .14f, .56f, -.3f), P(i * .15f, 1.3f, -.43f), .024f, .024f, 8).Wood(Seat));
        // Only the chair's solid is turned. The guest is a part of its own and keeps facing
        // forward.
        return s.Turn(22);
    }

    /// <summary>The small chair, and who sits in it at that age: an egg, a chick, a hen, and so on.</summary>
    static Toy Guest(int age) => new Toy().Part("chair", "", P(0, 0, 0), Chair())
        .Part("guest", "chair", P(0, .56f, .04f), age switch
        {
            1 => Unhatched(),
            2 => Hatching(),
            3 => Bird(.74f, Yolk, 0).Add(Cap().Move(0, .58f, .03f)),
            4 => Bird(.84f, Yolk, 1).Add(Umbrella()),
            5 => Bird(.94f, "#eebb74", 3).Add(Bone().Move(0, .42f, .24f)),
            6 => Bird(1.02f, Feathers, 2).Add(Pearls()),
            7 => Bird(1.02f, Feathers, 2).Add(Knitting()),
            8 => Bird(1.02f, Grey, 2).Add(Glasses(), Scarf("#b2606c")),
            9 => Bird(.96f, Snow, 1).Add(Glasses(), Scarf("#8f7fae"), Stick()),
            _ => Unhatched().Add(Glasses().Move(0, -.14f, .06f), Hat()),
        });

    /// <summary>
    /// Serves for the first age and again for the tenth, where Guest adds glasses and a hat.
    /// </summary>
    static Solid Unhatched()
    {
        var egg = Lathe(30, .06f, (0, 0), (.2f, .03f), (.32f, .24f), (.29f, .48f), (.15f, .68f), (0, .74f)).Paint(Shell, roughness: .6f);
        // Each spot is an angle, a height and a distance from the axis. It is moved out first and
        // then turned around the axis; the distance shrinks with the egg, down to .24 at height
        // .54.
        foreach (var (a, y, r) in new[] { (-30, .3f, .33f), (14, .46f, .3f), (34, .2f, .3f), (-8, .14f, .3f), (-20, .54f, .24f) })
            egg.Add(Egg(.045f, .04f, .015f, 10).Move(0, y, r).Turn(a).Paint("#c98f9b"));
        return egg.Add(Band(.3f, .345f, .02f, .13f).Felt("#8f7fae", .5f));
    }

    static Solid Hatching()
    {
        // The bowl ends at y .34 and the lid starts at .6, so the chick's eyes at .45 look out
        // through the gap.
        var s = Lathe(26, .02f, (0, 0), (.2f, .03f), (.32f, .24f), (.32f, .34f), (.28f, .34f), (0, .3f)).Paint(Shell, roughness: .6f)
            .Add(Ball(.26f, 20).Move(0, .42f, 0).Felt(Yolk, .4f), Eyes(.1f, .075f).Move(0, .45f, .23f),
            Lathe(26, .02f, (0, .6f), (.28f, .6f), (.16f, .82f), (0, .88f)).Turn(0, 0, -12).Move(-.1f, 0, 0).Paint(Shell, roughness: .6f));
        // Nine teeth, 40 degrees apart, close the circle. They are moved to the rim before they
        // are turned, so each one faces outward.
        for (int i = 0; i < 9; i++)
            s.Add(Cut([new(-.08f, 0), new(.08f, 0), new(0, .1f)], .03f, .004f).Move(0, .32f, .3f).Turn(i * 40)
                .Paint(Shell, roughness: .6f));
        return s;
    }

    /// <summary>A hen of any age, .8 high, with so many feathers on her head.</summary>
    internal static Solid Bird(float size, string feather, int comb)
    {
        // The wings get a darker yellow only if feather equals Yolk; every other colour gets the
        // same brownish wing.
        var s = Egg(.28f, .3f, .27f, 24).Move(0, .28f, 0).Add(Ball(.2f, 22).Move(0, .62f, .05f)).Felt(feather, .4f)
            .Add(Egg(.07f, .17f, .14f, 16).Turn(0, 0, 14).Move(.27f, .3f, .02f).Mirror().Felt(feather == Yolk ? "#e0ab45" : "#c9b49a", .4f),
            Eyes(.085f, .06f).Move(0, .66f, .22f), Egg(.05f, .035f, .08f, 12).Move(0, .58f, .26f).Paint("#e3924a"),
            Limb(P(.1f, .04f, .16f), P(.12f, .02f, .34f), .03f, .035f, 8).Mirror().Paint("#e3924a"));
        // Centres the feathers: three stand at -.09, 0 and .09, two at ±.045, and 0 draws none.
        // The 2f avoids integer division, which would shift an even number to one side.
        for (int i = 0; i < comb; i++) s.Add(Egg(.05f, .1f, .05f, 12).Move((i - (comb - 1) / 2f) * .09f, .85f, .04f).Paint("#a8505e"));
        // The bird is scaled before Guest adds anything, so glasses and scarf keep their size. At
        // 1.02 the eyes rise from .66 to .673, close to the glasses at .67.
        return s.Size(size);
    }

    /// <summary>
    /// The profile ends on the axis at .2, under the top at .24, which leaves the cap hollow below.
    /// </summary>
    internal static Solid Cap() => Lathe(22, .015f, (.2f, 0), (.23f, 0), (.19f, .16f), (0, .24f), (0, .2f)).Turn(0, 0, 10).Paint(Shell,
        roughness: .6f);

    internal static Solid Bone() => Limb(P(-.12f, 0, 0), P(.12f, 0, 0), .03f, .03f, 8)
        .Add(Ball(.045f, 10).Move(.13f, .03f, 0).Mirror(), Ball(.045f, 10).Move(.13f, -.03f, 0).Mirror()).Paint(Cream);

    static Solid Umbrella() => Limb(P(.3f, .2f, .2f), P(.2f, 1.1f, .12f), .016f, .016f, 8).Wood(Walnut)
        .Add(Lathe(8, .01f, (.42f, .94f), (.44f, .94f), (.3f, 1.12f), (0, 1.2f), (0, 1.17f)).Move(.2f, 0, .12f).Felt("#8f7fae", .5f));

    static Solid Pearls()
    {
        var s = new Solid();
        // The string hangs as a parabola: the outer pearls are at y .47 and z .24, the middle one
        // at about .374 and .288, in front of the breast.
        for (int i = -4; i <= 4; i++) s.Add(Ball(.034f, 10).Move(i * .045f, .47f - .012f * (16 - i * i) * .5f,
            .24f + .003f * (16 - i * i)).Gloss(Snow));
        return s.Add(Star(.06f, .03f).Move(0, .33f, .32f).Metal(Brass));
    }

    /// <summary>
    /// The needle runs across the middle, from x -.2 to .06, so its mirror image crosses it.
    /// </summary>
    static Solid Knitting() => Box(.3f, .26f, .03f, .01f).Turn(0, -18).Move(0, .2f, .34f).Felt("#b2606c", .9f)
        .Add(Limb(P(-.2f, .5f, .3f), P(.06f, .3f, .36f), .014f, .01f, 6).Mirror().Metal(Brass),
        Ball(.11f, 14).Move(.28f, .1f, .32f).Felt("#b2606c", .9f));

    static Solid Glasses() => Ringlet(.08f, .014f, 22, 6).Move(.09f, .67f, .28f).Mirror().Metal(Brass)
        .Add(Limb(P(-.02f, .68f, .29f), P(.02f, .68f, .29f), .012f, .012f, 6).Metal(Brass));

    static Solid Scarf(string colour) => Band(.17f, .24f, .4f, .5f).Felt(colour, .9f)
        .Add(Box(.1f, .26f, .04f, .015f).Move(.1f, .3f, .27f).Felt(colour, .9f));

    /// <summary>
    /// It starts at y -.4 because the guest's origin is on the seat: .56 - .4 leaves the foot .16
    /// above the chair's ground.
    /// </summary>
    static Solid Stick() => Tube(.024f, .024f, 8, 1, P(.42f, -.4f, .34f), P(.4f, .4f, .3f), P(.36f, .5f, .3f), P(.28f, .46f, .3f))
        .Wood(Walnut);

    static Solid Hat() => Lathe(20, .01f, (0, .7f), (.16f, .68f), (.01f, 1.02f), (0, 1.02f)).Paint("#b2606c")
        .Add(Ball(.05f, 12).Move(0, 1.03f, 0).Felt(Yolk, .5f));

    // ---------------------------------------------------------------- the fair, far back

    /// <summary>What will be the Fair of Fairs: a tent on its field, then with a wheel, then all in lights. 3 wide and up to 3 high.</summary>
    static Toy Fair(int year)
    {
        var s = Lathe(26, .2f, (0, -4), (2.6f, -4), (1.9f, -.6f), (1.2f, 0), (0, .08f)).Size(1.2f, 1, .6f).Felt("#93a98c", .9f)
            .Add(Tent(year == 3).Move(-.35f, 0, .2f));
        // The years build on each other: 1 stops with the tent, 2 adds a dark wheel, and 3 lights
        // both and adds two small tents.
        if (year == 1) return s;
        s.Add(Wheel(year == 3).Move(.75f, 1.5f, -.2f));
        return year == 2 ? s : s.Add(Tent(true).Size(.6f).Move(-1.25f, -.1f, .3f), Tent(true).Size(.55f).Move(1.35f, -.15f, .4f));
    }

    static Solid Tent(bool lit)
    {
        var s = Lathe(12, .01f, (0, 0), (.62f, 0), (.62f, .5f), (0, .5f)).Paint(lit ? "#f3dcb0" : Cream)
            .Add(Lathe(12, .02f, (0, .48f), (.76f, .48f), (.3f, .85f), (.03f, 1.2f), (0, 1.2f)).Paint("#a78fb5"),
            Cut([new(0, 0), new(.3f, .08f), new(0, .17f)], .02f, .004f).Move(0, 1.2f, 0).Paint("#b2606c"),
            Cut([new(-.13f, 0), new(.13f, 0), new(0, .42f)], .02f, .004f).Move(0, 0, .63f).Paint(Ink));
        // Twelve lamps, 30 degrees apart, at the edge of the roof, whose radius is also .76.
        for (int i = 0; i < 12; i++)
        {
            var one = lit ? Ball(.045f, 8).Glow(Lamp) : Ball(.04f, 8).Paint("#8f7fae");
            s.Add(one.Move(0, .46f, .76f).Turn(i * 30));
        }
        return s;
    }

    static Solid Wheel(bool lit)
    {
        // The wheel is built around its hub. Its legs go down to -1.6, so lifted by 1.5 in Fair
        // they end at -.1, just inside the hill.
        var s = Ringlet(1.1f, .035f, 40, 6).Add(Ringlet(.94f, .02f, 40, 6),
            Limb(P(0, 0, -.06f), P(.5f, -1.6f, -.1f), .05f, .06f, 8).Mirror()).Metal("#9aa6c0", .4f);
        for (int i = 0; i < 10; i++)
        {
            // Sine for x and cosine for y start at the top and go to the right in steps of 36
            // degrees. Spoke and cabin use the same point, so they always meet.
            float a = i * Tau / 10;
            s.Add(Limb(P(0, 0, 0), P(1.1f * Sin(a), 1.1f * Cos(a), 0), .014f, .014f, 6).Metal("#9aa6c0", .4f),
                (lit ? Ball(.1f, 10).Glow(Lamp) : Box(.16f, .14f, .12f, .03f).Paint("#a78fb5")).Move(1.1f * Sin(a), 1.1f * Cos(a), .04f));
        }
        return s;
    }
}

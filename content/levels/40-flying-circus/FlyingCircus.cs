/*
 * Builds the models of an evening circus: a tortoise with a tower on its nose, a wagon, round
 * stages, a lantern and a trapeze flyer. Models pairs each name with the builder that makes it.
 * Builders either return one plain Solid or a Toy, whose named parts each hang from a parent and
 * are placed relative to it, so moving a part takes along what hangs from it. They share no state
 * beyond the constant colours, and so can run in any order.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// The last summer evenings of a circus that has sold its tent: flyers on trapezes below drones, a board that tells how they fly, the ring, the wagons, and a tortoise who
/// practises.
/// </summary>
public sealed class FlyingCircus : Chapter
{
    /// <summary>
    /// Ring serves twice: "circus-ring" is 1.72 in radius but squeezed to about .72 in depth, while
    /// "circus-drum" is .86 by about .62, so it looks rounder.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("circus-tortoise", Kind.Thing, Tortoise) { Finest = .6f },
        new("circus-wagon", Kind.Thing, Wagon) { Finest = .5f },
        new("circus-ring", Kind.Hanging, static () => Ring(1.72f, .42f)) { Finest = .5f },
        new("circus-drum", Kind.Hanging, static () => Ring(.86f, .72f)) { Finest = .5f },
        new("circus-lantern", Kind.Hanging, static () => Lantern()) { Finest = .5f },
        new("trapeze-flyer", Kind.Hanging, Flyer) { Finest = .6f },
    ];

    internal const string Night = "#4a4f78", Canvas = "#efe3cb", Rose = "#c98f93", Sage = "#9db3a2", Dusk = "#8f9dbd", Straw = "#d9bd84";

    // ---------------------------------------------------------------- who practises

    /// <summary>A tortoise, .6 high, who balances "thing1" to "thing10" on its nose: each of them carries the next one.</summary>
    static Toy Tortoise()
    {
        const string skin = "#9aae7c", shell = "#8a7a5e", rim = "#b5a377";
        // Keep works before Move, so the shell is cut at -.08 and its flat underside ends up at
        // .16. The rim, from .1 to .24 and wider than the cut, hides that edge.
        var s = Egg(.5f, .36f, .42f, 30).Keep(static p => p.Y > -.08f).Move(0, .24f, 0).Felt(shell, .5f).Add(
            Lathe(30, .02f, (0, .1f), (.46f, .1f), (.54f, .17f), (.5f, .24f), (0, .24f)).Size(1, 1, .84f).Felt(rim, .5f));
        // Each z does two jobs: it is the place of a plate towards the front and, times 90, its
        // tilt in degrees. At .14 a plate tilts by 12.6, at .36 by 32.4, which follows the curve
        // of the shell.
        foreach (var (x, y, z) in new[] { (0f, .57f, .14f), (-.26f, .47f, .2f), (.26f, .47f, .2f), (-.12f, .4f, .36f), (.14f, .4f, .36f) })
            s.Add(Egg(.1f, .045f, .09f, 12).Turn(0, z * 90).Move(x, y, z).Felt(rim, .5f));
        s.Add(Limb(P(.3f, .16f, .24f), P(.4f, .04f, .36f), .1f, .09f, 12).Mirror().Felt(skin, .5f),
            Limb(P(.3f, .16f, -.2f), P(.4f, .04f, -.3f), .1f, .09f, 12).Mirror().Felt(skin, .5f));
        // its head looks up at the tower on its nose
        s.Add(Tube(.12f, .1f, 14, 1, P(0, .24f, .36f), P(.02f, .4f, .56f), P(0, .56f, .6f)).Felt(skin, .5f),
            Egg(.19f, .17f, .19f, 24).Move(0, .68f, .6f).Felt(skin, .5f),
            Eyes(.1f, .075f).Move(0, .7f, .75f), Smile(.09f, .05f, .016f).Move(0, .59f, .78f),
            Egg(.04f, .028f, .02f, 10).Move(.14f, .61f, .73f).Mirror().Paint(Cheek));
        var toy = new Toy().Part("tortoise", "", P(0, 0, 0), s);
        string[] colours = [Rose, Dusk, Straw, Sage];
        // The top of the head: its centre at .68 plus its half height of .17. Change it together
        // with the head, or the first thing floats or sinks in.
        float up = .85f;
        for (int i = 1; i <= 10; i++)
        {
            // The things shrink upwards, from .149 for the first to .101 for the ninth; the tenth,
            // a hat, has fixed measures.
            float r = .155f - .006f * i;
            string colour = colours[i % 4];
            // Each case gives a solid that stands on its own zero, and the height at which the
            // next one rests. Things 1, 4 and 7 are balls, 2, 5 and 8 bowls, 3, 6 and 9 boxes. A
            // bowl reports 1.24 r, less than its wall of 1.3 r, so the next thing sits a little
            // inside it.
            var (thing, high) = i == 10 ? (Lathe(24, .01f, (0, 0), (.17f, 0), (.17f, .02f), (.1f, .03f),
                (.115f, .24f), (0, .24f)).Felt(Night, .5f), .2f)
                : (i % 3) switch
                {
                    1 => (Ball(r, 20).Move(0, r, 0).Gloss(colour, .3f).Add(Band(r * .9f, r * 1.02f, -.03f, .03f).Turn(0, 0, 90)
                        .Move(0, r, 0).Gloss(Canvas, .3f)), 2 * r),
                    2 => (Lathe(22, .01f, (0, 0), (r * .6f, 0), (r, r * 1.3f), (r * .92f, r * 1.3f), (0, r * 1.1f)).Gloss(colour, .3f), r
                        * 1.24f),
                    _ => (Box(r * 1.7f, r * 1.5f, r * 1.7f, .02f).Turn(20).Move(0, r * .75f, 0).Paint(colour), r * 1.5f),
                };
            // Here "up" still holds the height of the thing below, so it may only be replaced
            // afterwards. Even things shift by -.025 and odd ones by .025 from their parent; these
            // cancel in pairs, so the tower sways without drifting away.
            toy.Part($"thing{i}", i == 1 ? "tortoise" : $"thing{i - 1}", i == 1 ? P(0, up, .6f) : P(i % 2 * .05f - .025f, up, 0), thing);
            up = high;
        }
        return toy;
    }

    // ---------------------------------------------------------------- the wagons

    /// <summary>A living wagon, 2.4 wide and 2 high, which stands on "blocks", "wheels" or "runners". It is for far back, and stands on the ground.</summary>
    static Toy Wagon()
    {
        // The roof is a drum laid along x by Turn and only then flattened by Size; the other way
        // round, its length would shrink instead. Its centre lies at the top edge of the body,
        // 1.6, so only the upper half shows, up to about 1.92.
        var s = Box(2.2f, 1.1f, 1, .05f).Move(0, 1.05f, 0).Paint(Rose).Add(Box(2.3f, .12f, 1.1f, .03f).Move(0, .46f, 0).Wood(Walnut),
            Lathe(28, .02f, (0, -1.25f), (.62f, -1.25f), (.62f, 1.25f), (0, 1.25f)).Turn(0, 0, 90).Size(1, .52f, 1).Move(0, 1.6f, 0)
            .Paint(Canvas),
            Box(.46f, .42f, .05f, .02f).Move(-.55f, 1.15f, .51f).Glow("#ffd890"),
            Box(.46f, .42f, .05f, .02f).Move(.1f, 1.15f, .51f).Glow("#ffd890"),
            Box(.4f, .8f, .05f, .02f).Move(.75f, .95f, .51f).Paint(Canvas),
            Limb(P(-.8f, 1.8f, -.2f), P(-.8f, 2.2f, -.2f), .06f, .06f, 8).Paint(Night),
            Limb(P(-.55f, .94f, .55f), P(-.55f, 1.36f, .55f), .02f, .02f, 5).Paint(Canvas),
            Limb(P(.1f, .94f, .55f), P(.1f, 1.36f, .55f), .02f, .02f, 5).Paint(Canvas));
        // Three undercarriages in the same place, kept apart from the body so that each can be
        // handled by its name.
        var (wheels, runners, blocks) = (new Solid(), new Solid(), new Solid());
        foreach (int x in new[] { -1, 1 })
        {
            wheels.Add(Wheel(.36f).Move(x * .72f, .36f, .56f));
            runners.Add(Limb(P(x * .72f, .42f, .4f), P(x * .72f, .08f, .5f), .04f, .04f, 6).Wood(Walnut));
            // A block reaches from the ground to .4, just the underside of the walnut frame.
            blocks.Add(Box(.5f, .4f, .6f, .03f).Move(x * .7f, .2f, .1f).Wood(Oak));
        }
        // One runner joins both legs, so it is added after the loop; it curls up at the right end.
        runners.Add(Tube(.05f, .04f, 8, 1, P(-1.2f, .06f, .5f), P(1, .06f, .5f), P(1.35f, .2f, .5f), P(1.4f, .4f, .5f)).Wood(Oak));
        return new Toy().Part("wagon", "", P(0, 0, 0), s).Part("wheels", "wagon", P(0, 0, 0), wheels)
            .Part("runners", "wagon", P(0, 0, 0), runners).Part("blocks", "wagon", P(0, 0, 0), blocks);
    }

    internal static Solid Wheel(float r)
    {
        // Ring radius and thickness add up to r, so a wheel moved up by r touches the ground, as
        // the wagon's do.
        var s = Ringlet(r * .88f, r * .12f, 26, 6).Wood(Straw).Add(Ball(r * .2f, 12).Wood(Walnut));
        // Each limb is a whole diameter, so four of them, 45 degrees apart, make eight spokes.
        for (int i = 0; i < 4; i++) s.Add(Limb(P(0, -r * .85f, 0), P(0, r * .85f, 0), r * .06f, r * .06f, 5).Turn(0, 0, i * 45)
            .Wood(Straw));
        return s;
    }

    // ---------------------------------------------------------------- the ring

    /// <summary>A round stage with a garland of lamps, so wide, and placed by its top.</summary>
    static Solid Ring(float r, float flat)
    {
        // Size comes first, so the tests for colour see squeezed points: dividing z by flat makes
        // the ellipse a circle again. The sandy floor ends at about .92 r, inside the raised lip
        // at .95 r.
        var s = Lathe(44, .02f, (0, -5), (r * .93f, -5), (r * .93f, -.26f), (r, -.24f), (r, 0), (r * .95f, .03f), (r * .9f, 0), (0, 0))
            .Size(1, 1, flat).Paint(Dusk)
            .Where(p => p.Y > -.01f && p.X * p.X + p.Z * p.Z / flat / flat < r * r * .84f, "#c9b48c")
                .Where(static p => p.Y is < 0 and > -.25f, Canvas);
        // Rounded down: 8 stars for a radius of 1.72, 4 for .86. At least two are needed, as the
        // spacing divides by stars - 1, so r must not fall below about .385.
        int stars = (int)(r * 5.2f);
        for (int i = 0; i < stars; i++)
        {
            // The angle counts from the front and runs from -1.35 to 1.35 radians, about 77
            // degrees to either side, so the back stays bare. With 4 stars the step is .9.
            float a = -1.35f + 2.7f * i / (stars - 1), x = Sin(a), z = Cos(a) * flat;
            // Turn takes degrees, hence the division; each star then faces outwards. The factor
            // 1.005 lifts it just off the rim.
            s.Add(Star(.1f, .03f).Turn(a / Angles.Degree).Move(x * r * 1.005f, -.12f, z * r * 1.005f).Paint(Rose),
                Ball(.045f, 8).Move(x * r * .96f, -.36f, z * r * .97f).Glow(Lamp));
        }
        return s;
    }

    /// <summary>A paper lantern that hangs on a short cord.</summary>
    static Solid Lantern() => Egg(.26f, .24f, .26f, 18).Move(0, -.36f, 0).Glow("#f6d18c")
        .Add(Lid(.12f, .05f, 14).Move(0, -.12f, 0).Wood(Walnut), Lid(.12f, .05f, 14).Move(0, -.6f, 0).Wood(Walnut),
        Limb(P(0, -.12f, 0), P(0, .1f, 0), .012f, .012f, 5).Paint(Canvas));

    // ---------------------------------------------------------------- the flyers

    /// <summary>
    /// A trapeze below a drone, and a rogue in a striped leotard who hangs from it by his hands: "flyer" turns about his belt, and then he hangs by his feet. It is placed by the drone.
    /// </summary>
    static Toy Flyer()
    {
        const string skin = "#f3c493", suit = "#e5563f";
        var ropes = Limb(P(.22f, 0, 0), P(.44f, -1, 0), .022f, .022f, 6).Mirror().Paint(Cream)
            .Add(Limb(P(-.56f, -1, 0), P(.56f, -1, 0), .035f, .035f, 8).Wood(Oak), Ball(.06f, 10).Move(.56f, -1, 0).Mirror().Paint(Sun));
        // The body is built around its belt, the stripe about zero, because the part turns about
        // its own origin.
        var body = Lathe(20, .03f, (0, -.28f), (.17f, -.26f), (.2f, -.1f), (.25f, .16f), (.14f, .27f), (0, .28f)).Size(1, 1, .8f)
            .Paint(suit).Where(static p => p.Y is > -.06f and < .04f || p.Y is > .13f and < .2f, Cream).Add(
            Star(.075f, .03f).Move(0, -.14f, .165f).Paint(Sun), Ball(.185f, 20).Move(0, .44f, .04f).Paint(skin),
            Band(.15f, .197f, .44f, .53f).Move(0, 0, .04f).Paint(Ink), Ball(.045f, 10).Move(0, .41f, .23f).Paint(Coral),
            Eyes(.065f, .04f).Move(0, .485f, .225f), Tube(.03f, .008f, 8, 1, P(0, .36f, .215f),
            P(.08f, .345f, .2f), P(.15f, .39f, .17f)).Mirror().Paint(Ink), Egg(.17f, .08f, .17f, 16).Move(0, .6f,
            .03f).Paint(Navy), Band(.13f, .19f, .55f, .6f).Move(0, 0, .03f).Paint(Sun));
        body.Add(Limb(P(.2f, .2f, 0), P(.42f, .66f, 0), .065f, .05f, 10).Mirror().Paint(suit),
            Ball(.075f, 10).Move(.43f, .7f, 0).Mirror().Paint(Snow),
            Limb(P(.1f, -.22f, 0), P(.15f, -.58f, 0), .09f, .065f, 10).Mirror().Paint(Cream),
            Egg(.08f, .1f, .12f, 10).Move(.16f, -.67f, .03f).Mirror().Paint(suit));
        // The hands are .7 above the belt, so at -1.7 they meet the bar at -1. The feet are .67
        // below it, so half a turn brings them to the bar as well. Changing the length of arms,
        // legs or ropes means changing this height.
        return new Toy().Part("trapeze", "", P(0, 0, 0), ropes).Part("flyer", "trapeze", P(0, -1.7f, 0), body);
    }
}

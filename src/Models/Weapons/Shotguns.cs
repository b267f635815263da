/*
 * Dresses up the plain shotgun: a method here adds its shapes to Shotgun.Barrels and gives the lot
 * to Shotgun.Make with a paint and a wood. Shapes are placed as the closed gun lies, with the
 * bores side by side at y = 0 and forward along -Z; Make then shifts them onto the hinge. Whatever
 * is added therefore swings down with the barrels when the gun opens. The number given to Barrels
 * is how far forward they end, and the shapes around them are measured to suit it.
 */
using static Models.Shotgun;

namespace Models;

/// <summary>All shotguns break open in the same way. What is around their barrels tells them apart.</summary>
static class Shotguns
{
    const string Gold = "#f0b93a", Ice = "#bfe3f2";

    /// <summary>A ring along the barrels: (radius, distance forward).</summary>
    static Solid Turned(params ReadOnlySpan<(float, float)> profile) => Along(Lathe(32, .004f, [.. profile]));

    /// <summary>Things in a circle about the bores, the first one on top.</summary>
    static Solid Around(int count, Func<int, Solid> one)
    {
        // The piece is made standing on top, at some height above the axis, and the turn about Z
        // carries it around. The division is in floats, so 7 pieces stand 51.4 degrees apart. A
        // count of zero gives an empty solid.
        var s = new Solid();
        for (int i = 0; i < count; i++) s.Add(one(i).Turn(0, 0, i * 360f / count));
        return s;
    }

    /// <summary>The barrels stick out of a striped box, full to the brim.</summary>
    public static Toy Popcorn()
    {
        // Stripes go by the distance from the middle, with "and" binding before "or": red from
        // .014 to .040, and again beyond .060. That outer stripe shows only towards the front,
        // where the box grows wider than .060.
        var s = Loft(2, (-.15f, -.012f, .052f, .046f, .35f), (-.26f, -.014f, .060f, .054f, .35f), (-.38f, -.016f, .070f, .064f, .35f))
            .Paint(Cream, roughness: .3f)
            .Where(at => MathF.Abs(at.X) is > .014f and < .040f or > .060f, Red);
        // Remainders are taken before the products, so the depth steps through 0, .009 and .018
        // while the height alternates. The heap is lowered by .012 after it is spread, since the
        // box's centre lies below the bores.
        s.Add(Around(18, i => Ball(.0145f, 10).Move(0, i % 2 == 0 ? .052f : .043f, -.385f - i % 3 * .009f)
            .Gloss(i % 3 == 0 ? "#ffe08a" : "#fff3d0", .7f)).Move(0, -.012f, 0));
        return Make(Red, "#b5723a", Barrels().Add(s));
    }

    /// <summary>A drum with its cords, and two sticks on top.</summary>
    public static Toy DrumRoll()
    {
        // Each of the twelve cords is a V that opens forward. Its ends are .0215 to the side,
        // which is .080 * tan 15 degrees, so they meet those of the neighbours and make a zigzag.
        // Another count needs another width.
        var drum = Turned((0, .20f), (.080f, .20f), (.080f, .36f), (0, .36f)).Paint(Navy)
            .Add(Turned((0, .188f), (.086f, .188f), (.086f, .208f), (0, .208f)).Paint(Red),
            Turned((0, .352f), (.086f, .352f), (.086f, .372f), (0, .372f)).Paint(Red),
            Turned((0, .370f), (.078f, .370f), (.078f, .374f), (0, .374f)).Paint(Cream),
                Around(12, i => Limb(P(0, .083f, -.21f), P(.0215f, .080f, -.35f), .0028f, .0028f, 6)
                .Add(Limb(P(0, .083f, -.21f), P(-.0215f, .080f, -.35f), .0028f, .0028f, 6)).Felt(Cream, 1)));
        // The stick slants from right to left, so its mirror image crosses it. At .094 it clears
        // the hoops, which reach .086.
        var stick = Limb(P(.022f, .094f, -.14f), P(-.020f, .096f, -.42f), .0055f, .0045f, 8)
            .Add(Ball(.010f, 10).Move(-.021f, .096f, -.43f)).Wood(Oak);
        return Make(Navy, Oak, Barrels(.56f).Add(drum, stick.Mirror()));
    }

    /// <summary>One wide paper cone, dotted.</summary>
    public static Toy Confetti()
    {
        // The profile goes out along the outside and comes back along the inside, so the cone is
        // hollow and one sees into it.
        var cone = Turned((.030f, .14f), (.052f, .14f), (.118f, .56f), (.110f, .56f), (.050f, .18f)).Paint("#f08fa0", roughness: .5f)
            .Add(Turned((.108f, .548f), (.123f, .548f), (.123f, .568f), (.108f, .568f)).Paint(Sun));
        string[] colours = [Teal, Sun, Cream, Plum];
        for (int ring = 0; ring < 4; ring++)
        {
            // Follows the cone's outside: it widens by .066 over .42, or .157 for each unit
            // forward. For ring 0, at .22, that gives .052 + .08 * .157 = .0646. If the cone
            // changes, this must too.
            float at = .22f + ring * .085f, radius = .052f + (at - .14f) * .157f;
            // Wider rings get one more dot, and the turn by 17 degrees a ring keeps the dots from
            // standing in rows.
            cone.Add(Around(7 + ring, i => Disc(.012f, .003f).Turn(0, -90).Move(0, radius + .001f, -at).Paint(colours[(i + ring) % 4]))
                .Turn(0, 0, ring * 17));
        }
        return Make(Teal, "#d9a86a", Barrels(.42f).Add(cone));
    }

    /// <summary>Round, striped, with wings and a sting.</summary>
    public static Toy Bumblebee()
    {
        // The stripes measure from the egg's middle, so the .31 in the test must match the move
        // before it. Black lies .028 to .066 to either side, and beyond .110 at both ends.
        var body = Egg(.088f, .082f, .150f, 26).Move(0, 0, -.31f).Felt(Sun, 1)
            .Where(at => MathF.Abs(at.Z + .31f) is > .028f and < .066f or > .110f, Ink);
        // The turn lays the wing forward until it rises by 28 degrees. Its root at .074 is on the
        // egg's surface there.
        var wing = Cut([new(0, 0), new(.05f, .05f), new(.15f, .075f), (new(.17f, .03f)), new(.10f, -.01f)], .004f, .001f, .02f)
            .Turn(0, -62, 0).Move(.03f, .074f, -.27f).Gloss("#dff3fb", .1f);
        var sting = Along(Lathe(16, .003f, (0, .60f), (.018f, .60f), (0, .70f))).Gloss(Ink, .2f);
        return Make(Ink, "#c98d3a", Barrels(.60f).Add(body, wing.Mirror(), sting));
    }

    /// <summary>Two tins with their lids up, and a bolt of lightning on each side.</summary>
    public static Toy ThunderTin()
    {
        // Made about the axis and then moved out by .047, a little more than its radius of .046,
        // so that it and its mirror image stand side by side.
        var tin = Turned((.020f, .42f), (.046f, .42f), (.046f, .60f), (.042f, .60f), (.042f, .44f)).Metal(Tin, .2f)
            .Add(Turned((.044f, .45f), (.0475f, .45f), (.0475f, .57f), (.044f, .57f)).Paint(Plum),
            Disc(.042f, .004f).Turn(0, -62).Move(0, .062f, -.60f).Metal(Tin, .2f)).Move(.047f, 0, 0);
        // After the turn the outline's negative X lies behind the origin. The size of -1 along Z
        // flips it to the front, to between .24 and .42 forward.
        var bolt = Cut([new(-.24f, .01f), new(-.34f, .055f), new(-.32f, .015f), new(-.42f, .03f), new(-.30f, -.05f), new(-.325f, -.008f)],
            .012f, .003f).Turn(90).Size(1, 1, -1).Move(.062f, 0, 0).Paint(Sun);
        return Make(Plum, Walnut, Barrels(.50f).Add(tin.Mirror(), bolt.Mirror()));
    }

    /// <summary>Two horns with valves and a loop of tube.</summary>
    public static Toy BrassBand()
    {
        var horn = Turned((.020f, .36f), (.026f, .36f), (.030f, .50f), (.044f, .58f), (.078f, .635f), (.074f, .637f), (.040f, .59f),
            (.022f, .50f)).Metal(Brass, .14f).Move(.052f, 0, 0);
        var s = Barrels(.48f).Add(horn.Mirror());
        // These are not laid along the barrels but stand upright through them. The thin stem from
        // .058 to .078 sets the button apart from the valve.
        for (int i = 0; i < 3; i++) s.Add(Lathe(18, .002f, (0, -.045f), (.015f, -.045f), (.015f, .058f), (.006f, .058f), (.006f, .078f),
            (.013f, .078f), (.013f, .086f), (0, .086f)).Move(0, 0, -.24f - i * .044f).Metal(i == 1 ? Tin : Brass, .14f));
        // Both ends of the loop sink into the barrel's side, so no open end shows.
        return Make(Red, Walnut, s.Add(Tube(.009f, .009f, 10, 1, P(.03f, -.02f, -.18f), P(.06f, -.07f, -.20f), P(.06f, -.085f, -.34f),
            P(.05f, -.06f, -.42f), P(.03f, -.02f, -.43f)).Metal(Brass, .14f).Mirror()));
    }

    /// <summary>A merry-go-round's roof with a pennant.</summary>
    public static Toy Carnival()
    {
        // The angle about the upright axis is cut into twelve sectors of 30 degrees, and those
        // with an even number turn red. Straight back the angle is 0, which gives 12 and so red.
        // The number of sectors must be even, or two alike would meet. The test comes before the
        // discs and the mast are added, so it colours the roof alone.
        var roof = Lathe(32, .003f, (.102f, 0), (.108f, .004f), (.016f, .085f), (0, .088f)).Paint(Cream)
            .Where(at => (int)MathF.Floor((MathF.Atan2(at.X, at.Z) / MathF.Tau + 1) * 12) % 2 == 0, Red);
        for (int i = 0; i < 12; i++) roof.Add(Disc(.014f, .008f).Move(0, -.004f, .104f).Turn(i * 30).Paint(i % 2 == 0 ? Sun : Teal));
        roof.Add(Limb(P(0, .08f, 0), P(0, .14f, 0), .003f, .003f, 6).Metal(Brass),
            Cut([new(0, .14f), new(.05f, .125f), new(0, .108f)], .004f, .001f).Turn(90).Paint(Teal));
        var s = Barrels(.62f).Add(roof.Move(0, .035f, -.32f));
        // Six poles join the floor at -.028 to the roof's rim at .035, and the barrels pass
        // between the two.
        for (int i = 0; i < 6; i++) s.Add(Limb(P(0, -.03f, .085f), P(0, .040f, .085f), .004f, .004f, 6).Turn(i * 60).Move(0, 0, -.32f)
            .Metal(Brass));
        return Make(Teal, Oak, s.Add(Lid(.10f, .014f).Move(0, -.028f, -.32f).Paint(Red)));
    }

    /// <summary>A wheel with cabins turns about the barrels.</summary>
    public static Toy BigWheel()
    {
        string[] colours = [Red, Sun, Teal, Sky];
        // The rings are painted before the rest is added, so that spokes and cabins keep their own
        // colours. Cabins hang at .025, midway between the two rings, and with four colours for
        // eight cabins those opposite each other match.
        var wheel = Ringlet(.118f, .006f, 40).Add(Ringlet(.118f, .006f, 40).Move(0, 0, .05f)).Paint(Cream).Add(
            Around(8, i => Limb(P(0, .03f, .025f), P(0, .118f, 0), .003f, .003f, 6).Metal(Tin)
                .Add(Solid.Box(.036f, .032f, .040f, .008f).Move(0, .132f, .025f).Paint(colours[i % 4]))));
        return Make(Sky, Oak, Barrels(.62f).Add(wheel.Move(0, 0, -.36f)));
    }

    /// <summary>A party cracker that wears a crown.</summary>
    public static Toy CrownCracker()
    {
        var paper = Turned((.030f, .15f), (.070f, .15f), (.040f, .20f), (.064f, .23f), (.064f, .42f), (.040f, .45f), (.074f, .50f),
            (.030f, .50f)).Paint(Plum, roughness: .5f)
            .Add(Turned((.060f, .29f), (.0665f, .29f), (.0665f, .36f), (.060f, .36f)).Paint(Sun));
        // The turn by -90 points the prongs forward, so their tips come to z = -.66, where the
        // balls sit. Balls are added after the metal and keep their gloss.
        var crown = Turned((.050f, .58f), (.057f, .58f), (.057f, .61f), (.050f, .61f)).Metal(Gold, .18f)
            .Add(Around(7, i => Cut([new(-.022f, 0), new(.022f, 0), new(0, .055f)], .006f, .001f).Turn(0, -90).Move(0, .053f, -.605f)
                .Metal(Gold, .18f).Add(Ball(.008f, 10).Move(0, .053f, -.665f).Gloss(i % 2 == 0 ? Red : Teal, .1f))));
        return Make(Plum, "#b5723a", Barrels(.60f).Add(paper, crown));
    }

    /// <summary>Four barrels, and icicles below.</summary>
    public static Toy Hailstorm()
    {
        // The second pair is raised by .044, about the distance between the two bores, which makes
        // a square. The box is centred on it at .022.
        var s = Barrels(.60f).Add(Barrels(.60f).Move(0, .044f, 0), Loft(2, (-.15f, .022f, .056f, .056f, .4f),
            (-.34f, .022f, .060f, .060f, .4f)).Paint(Ice, roughness: .15f));
        // i * 3 % 4 goes 0, 3, 2, 1 and round again, so the lengths jump from .045 to .099, .081
        // and .063. Sideways they alternate between the left and the right bore.
        for (int i = 0; i < 7; i++) s.Add(Lathe(8, .001f, (0, -.045f - i * 3 % 4 * .018f), (.013f, 0), (0, .004f))
            .Move(i % 2 * .044f - .022f, -.030f, -.17f - i * .048f).Gloss(Ice, .06f));
        return Make("#3f78b5", Ice, s.Add(Ball(.032f, 18).Move(0, .085f, -.24f).Felt(Snow, 1),
            Ball(.024f, 16).Move(.012f, .080f, -.29f).Felt(Snow, 1)));
    }

    /// <summary>Every rocket at once.</summary>
    public static Toy GrandFinale()
    {
        string[] colours = [Red, Sun, Teal, Sky, Plum, Coral];
        // Every other rocket is .05 longer, and its cone starts where its body ends. At .062 from
        // the axis neighbours are .062 apart, more than their width of .052.
        var s = Barrels(.46f).Add(Around(6, i => Turned((0, .20f), (.026f, .20f), (.026f, .52f + i % 2 * .05f), (0, .52f + i % 2 * .05f))
            .Paint(colours[i]).Add(
            Along(Lathe(18, .002f, (0, .52f + i % 2 * .05f), (.034f, .52f + i % 2 * .05f), (0, .60f + i % 2 * .05f)))
                .Paint(colours[(i + 2) % 6])).Move(0, .062f, 0)));
        // The band's outside at .092 is just over the rockets' reach of .088, so it holds the
        // bundle in sight.
        return Make(Red, "#5a3d7a", s.Add(Turned((.060f, .26f), (.092f, .26f), (.092f, .29f), (.060f, .29f)).Metal(Gold, .2f),
            Star(.060f, .016f).Move(0, 0, -.64f).Metal(Gold, .18f)));
    }
}

/*
 * Builds a rifle with a clock on its barrel, and six parts that go with it: a winding key, wheels,
 * a house, a scope, a pendulum and birds on springs. First makes the bare weapon; the other stage
 * builders each return one part, already moved to its place on the gun, and don't call one
 * another. Growth takes them all in a list. They share one frame: the muzzle points to negative z,
 * x goes to the sides, and shapes are built near the origin before they are moved.
 */
using static Models.Growth;

namespace Models;

/// <summary>A clock that stands still. It is wound up, its wheels turn, it gets a house, and at the full hour the cuckoos call.</summary>
static class Clockmaker
{
    const string Gold = "#f0b93a";
    /// <summary>
    /// The clock in First, the pendulum and the sun rays are built around zero and moved here, so
    /// they travel together if it changes. House and birds have z numbers of their own and stay
    /// behind.
    /// </summary>
    const float Clock = -.462f;             // where it sits on the barrel

    public static Growth Growth { get; } = new("gun-clockmaker", First,
        ("stock", Key), ("body", Wheels), ("barrel", House), ("rifle", Loupes), ("barrel", Pendulum), ("barrel", Cuckoos));

    static Toy First()
    {
        var face = Disc(.0545f, .004f, .001f).Paint(Cream).Add(
            Box(.0052f, .034f, .003f, .001f).Move(0, .014f, .003f).Paint(Ink),
            Box(.026f, .0052f, .003f, .001f).Move(.010f, 0, .003f).Paint(Ink),
            Disc(.005f, .006f, .001f, 12).Move(0, 0, .003f).Metal(Brass),
            Around(12, i => Box(i % 3 == 0 ? .0052f : .003f, .009f, .002f, .0008f).Move(0, .045f, .0025f).Paint(i % 3 == 0 ? Red : Ink)));
        // The case is .050 thick, so its side lies at .025, and the dial at .0260 stands just
        // outside it. Mirror gives the other side its dial too.
        var clock = Disc(.0625f, .050f, .007f).Turn(90).Metal(Brass, .2f).Add(face.Turn(90).Move(.0260f, 0, 0).Mirror());
        return Rifle.Make("#7a5a34", Walnut, Rifle.Barrel(Brass).Add(clock.Move(0, -.004f, Clock)),
            Turned((.010f, -.05f), (.0185f, -.05f), (.0212f, -.035f), (.0212f, .035f), (.0180f, .052f), (.011f, .052f), (.010f, -.01f))
                .Metal(Brass, .22f), Rifle.Scope("#4a3522"));
    }

    /// <summary>To wind it up: as large as a hand.</summary>
    static Solid Key()
    {
        var wing = Ringlet(.041f, .0105f, 32, 10).Metal(Gold, .14f).Add(
            Disc(.034f, .008f, .002f, 28).Paint(Coral, roughness: .2f), Egg(.0085f, .0085f, .011f, 14).Metal(Gold, .14f)).Turn(90);
        // The second number of Turned runs against z: -.585 ends up at z .585, where the ball at
        // .590 closes the shaft and the wings at .596 take hold.
        var shaft = Turned((0, -.585f), (.011f, -.585f), (.011f, -.480f), (.019f, -.478f), (.019f, -.462f), (.030f, -.460f),
            (.030f, -.445f), (0, -.445f)).Add(Ball(.016f, 16).Move(0, 0, .590f)).Metal(Gold, .16f);
        // Move changes the solid it is called on. Without Copy both wings would be one solid,
        // moved up and then down again.
        return shaft.Add(wing.Copy().Move(0, .050f, .596f), wing.Move(0, -.050f, .596f)).Move(0, -.084f, 0);
    }

    /// <summary>A wheel with teeth and four spokes, which looks at the player.</summary>
    static Solid Cog(float radius, int teeth, string colour, string jewel)
    {
        // The rim ends at .84 of the radius. The teeth are .24 high around .90, so they reach from
        // .78 to 1.02 and their roots sink into the rim.
        float rim = radius * .84f;
        var s = Lathe(36, .001f, (rim * .74f, -.004f), (rim, -.004f), (rim, .004f), (rim * .74f, .004f), (rim * .74f, -.004f)).Turn(0, 90);
        // At .90 of the radius the way around is about 5.65 radii long, and all teeth together
        // take 2.9 of them, so tooth and gap are nearly equal whatever the count.
        s.Add(Around(teeth, _ => Box(radius * 2.9f / teeth, radius * .24f, .0075f, .0012f).Move(0, radius * .90f, 0)),
            Around(4, _ => Box(radius * .16f, rim * .80f, .0055f, .001f).Move(0, rim * .40f, 0)).Turn(0, 0, 20));
        return s.Add(Disc(radius * .26f, .011f, .002f, 18)).Metal(colour, .18f)
            .Add(Ball(radius * .15f, 12).Size(1, 1, .6f).Move(0, 0, .006f).Glow(jewel));
    }

    /// <summary>Three that turn each other, on both sides.</summary>
    static Solid Wheels() => Cog(.046f, 14, Gold, "#ff6a5a").Move(0, .004f, 0).Add(
        Cog(.029f, 9, "#2fa7a2", Lamp).Turn(0, 0, 12).Move(.062f, .024f, .004f), Cog(.022f, 7, "#d9573f", Lamp).Move(-.048f, .040f, .006f),
        Box(.100f, .016f, .006f, .002f).Move(.012f, .010f, -.007f).Metal(Steel, .3f)).Size(1.08f).Turn(90).Move(.0415f, 0, -.108f).Mirror();

    /// <summary>Red roof, green walls, a light in each window. The muzzle looks out below the gable.</summary>
    static Solid House()
    {
        const float Front = -.846f, Back = -.752f, Middle = (Front + Back) / 2, Deep = Back - Front;
        Vector2[] wall = [new(-.046f, -.108f), new(.046f, -.108f), new(.046f, -.013f), new(0, .025f), new(-.046f, -.013f)];
        var s = Cut(wall, Deep, .002f).Move(0, 0, Middle).Paint(Pine, roughness: .4f);
        var roof = Box(.086f, .008f, Deep + .034f, .002f).Move(.036f, 0, 0).Paint(Red, roughness: .3f);
        for (int i = 0; i < 3; i++) roof.Add(Box(.080f, .004f, .006f, .001f).Move(.038f, .0045f, -.042f + i * .042f).Paint("#a32b20"));
        for (int i = 0; i < 5; i++)
            roof.Add(Ball(.0085f, 12).Size(1, 1, .5f).Move(.010f + i * .0160f, -.003f, -Deep / 2 - .017f).Paint(Cream));
        Solid Bar(float high, float wide) => Box(.004f, high, wide, .0005f).Move(.0055f, 0, 0).Wood(Walnut, .4f);
        Solid Shutter(float z) => Box(.006f, .048f, .018f, .002f).Move(.001f, 0, z).Paint(Cream);
        var window = Box(.008f, .048f, .038f, .002f).Wood(Walnut, .4f).Add(
            Box(.004f, .036f, .027f, .001f).Move(.004f, 0, 0).Glow("#ffb94f"),
            Bar(.036f, .0035f), Bar(.0035f, .027f), Shutter(.029f), Shutter(-.029f));
        var door = Disc(.021f, .006f, .001f, 24).Paint(Cream).Add(Disc(.017f, .004f, .001f, 24).Move(0, 0, -.003f).Paint(Ink));
        Solid Flower(float x, string colour) => Ball(.0065f, 10).Move(x, -.100f, Front - .006f).Gloss(colour, .2f);
        // Changes the roof in place, so the result needs no name. The gable falls .038 over .046,
        // close to 40 degrees, and the slab follows it. Window and flowers must be added after
        // this, or they would tilt as well.
        roof.Turn(0, 0, -40).Move(0, .033f, Middle);
        // What is made for one side goes through Mirror together. Door, ring and floor lie across
        // the middle and stay outside it, or they would be there twice.
        return s.Add(roof.Add(window.Move(.046f, -.060f, Middle), Flower(.036f, Red), Flower(.022f, Sun)).Mirror(),
            door.Move(0, -.066f, Front), Ringlet(.0235f, .0040f, 28).Move(0, -.001f, Front - .001f).Paint(Cream),
            Box(.104f, .012f, Deep + .030f, .003f).Move(0, -.112f, Middle).Wood(Walnut, .4f));
    }

    /// <summary>In place of the first scope: each glass is larger than the one before, and a red one waits beside them.</summary>
    static Solid Loupes()
    {
        var s = Scopes.Tube((.0225f, .118f), (.031f, .122f), (.031f, .168f), (.038f, .172f), (.038f, .222f), (.046f, .226f), (.046f, .290f),
            (.041f, .294f), (.040f, .270f), (0, .270f)).Paint("#f3e3c0", roughness: .2f);
        // Three hoops stand .0025 above the step they sit on: .0335 on .031, .0405 on .038, .0485
        // on .046. If a step changes, its hoop has to follow.
        var gold = Scopes.Hoop(-.128f, .0402f, .030f).Add(Scopes.Hoop(-.046f, .0268f, .014f), Scopes.Hoop(.150f, .0335f, .018f),
            Scopes.Hoop(.204f, .0405f, .018f), Scopes.Hoop(.270f, .0485f, .022f),
            Lathe(20, .003f, (0, .015f), (.019f, .015f), (.019f, .038f), (.013f, .040f), (.013f, .052f), (0, .052f)).Move(0, 0, -.045f),
            Limb(P(.044f, .004f, -.256f), P(.060f, .006f, -.262f), .0045f, .0045f, 8),
            Ringlet(.024f, .0048f, 28).Turn(34).Move(.080f, .008f, -.266f));
        return s.Add(Scopes.Lenses(.040f, .280f), Scopes.Feet(), gold.Metal(Gold, .15f),
            Ball(.011f, 14).Move(0, .056f, -.045f).Gloss(Red, .06f),
            Disc(.0225f, .005f, .002f, 24).Turn(34).Move(.080f, .008f, -.266f).Gloss("#e5486a", .04f)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>It hangs from the clock, with two fir cones for weights.</summary>
    static Solid Pendulum()
    {
        var s = Limb(P(0, -.058f, 0), P(0, -.180f, 0), .0042f, .0042f, 8).Metal(Gold, .16f).Add(
            Disc(.036f, .014f, .005f, 36).Turn(90).Move(0, -.205f, 0).Metal(Gold, .12f),
            Disc(.022f, .018f, .004f, 28).Turn(90).Move(0, -.205f, 0).Paint(Red, roughness: .2f));
        foreach (int side in new[] { 1, -1 })
        {
            float end = side > 0 ? -.120f : -.146f;
            s.Add(Limb(P(0, -.040f, side * .038f), P(0, end, side * .050f), .0022f, .0022f, 6).Metal(Brass, .2f));
            for (int i = 0; i < 5; i++)
            {
                // A piece of a sine wave gives the cone its belly: the five rows are about .0127,
                // .0159, .0163, .0138 and .0093 wide.
                float wide = .0085f + MathF.Sin((i + .9f) * .62f) * .008f;
                // Nine sides are 40 degrees apart, so a turn of 20 per row sets the corners of one
                // between those of the next. Rows are .020 high but .0095 apart, and so they
                // overlap like scales.
                s.Add(Lathe(9, .001f, (0, -.012f), (wide, -.002f), (.006f, .008f), (0, .008f)).Turn(i * 20)
                    .Move(0, end - .006f - i * .0095f, side * .050f).Wood(i % 2 == 0 ? "#a8622f" : "#8a4b24", .5f));
            }
        }
        return s.Move(0, 0, Clock);
    }

    /// <summary>The full hour: two leap out of the windows on their springs, and the clock shines like the sun.</summary>
    static Solid Cuckoos()
    {
        const string Violet = "#7a55cf", Pale = "#a78bea";
        Solid Beak(float wide, float length, float pitch, float up) =>
            Along(Lathe(12, .001f, (0, 0), (wide, 0), (0, length))).Turn(180, pitch).Move(0, up, .0365f).Gloss(Sun, .3f);
        var bird = Egg(.027f, .025f, .034f, 20).Felt(Violet, 1).Add(Egg(.0205f, .0195f, .022f, 16).Move(0, -.006f, .015f).Felt(Cream, 1),
            Ball(.0225f, 20).Move(0, .030f, .018f).Felt(Violet, 1), Beak(.0085f, .028f, 14, .033f), Beak(.0075f, .021f, -24, .022f),
            Ball(.0066f, 12).Move(.0130f, .037f, .0320f).Gloss(Cream, .2f).Mirror(),
            Ball(.0043f, 10).Move(.0145f, .0375f, .0362f).Gloss(Ink, .05f).Mirror(),
            Cut([new(0, .012f), new(.046f, .024f), new(.042f, -.002f), new(0, -.012f)], .008f, .002f, .006f).Turn(-60)
                .Move(.020f, .006f, .006f).Felt(Pale, 1).Mirror(),
            Box(.022f, .007f, .046f, .002f).Turn(0, 24).Move(0, .012f, -.044f).Felt(Pale, 1));
        for (int i = -1; i <= 1; i++)
            bird.Add(Egg(.0048f, .014f, .0055f, 10).Move(0, .012f, 0).Turn(0, i * 30).Move(0, .048f, .014f).Felt(Sun, 1));
        // 41 points make 40 steps of 40.5 degrees, which is 4.5 turns, over a length of 40 * .0019
        // = .076.
        var spring = new Vector3[41];
        for (int i = 0; i < spring.Length; i++)
        {
            var (x, y) = MathF.SinCos(i / 40f * MathF.Tau * 4.5f);
            spring[i] = P(.0125f * y, .0125f * x, i * .0019f);
        }
        var rays = Around(16, i =>
        {
            float high = (i % 2 == 0 ? .047f : .030f) * (i is 0 or 1 or 15 ? .62f : 1);        // one looks over the upper ones
            var ray = Cut([new(-.0115f, -.006f), new(.0115f, -.006f), new(0, high)], .012f, .002f, .002f).Move(0, .061f, .012f)
                .Metal(i % 2 == 0 ? Gold : "#e5793a", .14f);
            // The rays are 22.5 degrees apart, so a lamp turned by 11.25 sits in the gap beside
            // its ray. Only even rays bring one, which makes eight.
            return i % 2 == 0 ? ray.Add(Ball(.0058f, 12).Move(0, .0625f, .0205f).Turn(0, 0, 11.25f).Glow(Lamp)) : ray;
        });
        var s = rays.Turn(90).Move(0, -.004f, Clock).Mirror();
        foreach (var (side, yaw, looks) in new[] { (1, 100, 48), (-1, -136, 20) })
        {
            // The direction in which the spring points. At .089 the bird's middle is a little past
            // the spring's end at .076, so the end hides in its body. For yaw 100 that is .088 to
            // the side and .015 forward. The bird's own turn is a separate number.
            var (x, z) = MathF.SinCos(yaw * Angles.Degree);
            s.Add(Tube(.0028f, .0028f, 6, 1, spring).Metal(Tin, .16f).Turn(yaw).Move(side * .050f, -.060f, -.806f),
                bird.Copy().Size(1.1f).Turn(looks).Move(side * .050f + x * .089f, -.062f, -.806f + z * .089f));
        }
        return s;
    }
}

/*
 * Builds a room and a separate turntable that share one floor height. Make returns the
 * surroundings as one solid, while Turntable returns a Toy of two parts: a foot, and a plate
 * joined to it that also carries the cradles. Shown is the pose of the weapon, and Turntable sends
 * two points through it to find where the cradles stand.
 */
namespace Models;

/// <summary>The workshop: a warm room around one lit turntable, on which a weapon is shown.</summary>
static class Workshop
{
    const float Floor = -.30f;

    public static Toy Make()
    {
        var s = Box(5, .08f, 3.4f, .02f).Move(0, Floor - .04f, .4f).Wood("#a9683a").Add(
            Box(5, 4.4f, .04f).Move(0, 1.2f, -1.3f).Paint("#1f5f6b"),
            Box(.95f, .05f, .3f, .015f).Move(-.95f, .66f, -1.08f).Wood(Oak).Mirror());
        for (int i = 0; i < 16; i++) s.Add(Box(.29f, 4.4f, .06f, .015f).Move((i - 7.5f) * .3f, 1.2f, -1.25f)
            .Paint(i % 2 == 0 ? "#2c7f8c" : "#338d98", roughness: .5f));
        (float X, Solid Thing)[] shelf =
        [
            (-1.02f, Drinks.Bottle()), (-.72f, Drinks.Can().Size(1.2f)), (.66f, Creatures.Duck().Posed().Size(.8f)),
                (.92f, Drinks.Can().Size(1.2f)), (1.15f, Drinks.Bottle(Teal)),
        ];
        // Scaling comes before the move, so it leaves the position alone; .685 is the shelf's top,
        // .66 + .025.
        foreach (var (x, thing) in shelf) s.Add(thing.Size(.52f).Move(x, .685f, -1.05f));
        return s;
    }

    /// <summary>Lamps around its rim, and two brass cradles that hold the weapon; everything but the foot turns.</summary>
    public static Toy Turntable()
    {
        var lamps = new Solid();
        for (int i = 0; i < 28; i++) lamps.Add(Ball(.019f, 8)
            .Move(.805f * MathF.Sin(i * MathF.Tau / 28), -.25f, .805f * MathF.Cos(i * MathF.Tau / 28)));
        var toy = new Toy()
            .Part("foot", "", P(0, 0, 0), Lathe(48, .02f, (0, Floor), (.80f, Floor), (.80f, -.2f), (0, -.2f)).Paint(Red), lamps.Glow(Lamp))
            .Part("plate", "foot", P(0, 0, 0),
                Lathe(48, .015f, (0, -.2f), (.74f, -.2f), (.74f, -.165f), (0, -.165f)).Paint(Cream),
                Lathe(48, .004f, (.70f, -.17f), (.72f, -.17f), (.72f, -.155f), (.70f, -.155f)).Metal(Brass, .2f));
        foreach (float along in new[] { -.36f, .25f })
        {
            // The point is given in the weapon's own coordinates, so the cradles follow when Shown
            // changes. Its tilt makes them unequal, at heights of about .29 and .12. The pad's
            // turn of -60 below repeats the angle in Shown and must change with it.
            var hold = Vector3.Transform(P(0, along < 0 ? -.066f : -.118f, along), Shown);
            toy.On("plate",
                Limb(P(hold.X, -.17f, hold.Z), hold - P(0, .02f, 0), .016f, .013f).Metal(Brass, .2f),
                Lathe(24, .008f, (0, -.17f), (.07f, -.17f), (.05f, -.14f), (0, -.14f)).Move(hold.X, 0, hold.Z).Metal(Brass, .2f),
                Box(.05f, .02f, .10f, .008f).Turn(-60).Move(hold - P(0, .006f, 0)).Paint(Red));
        }
        return toy;
    }

    /// <summary>How a weapon lies in the cradles.</summary>
    static Matrix4x4 Shown =>
        Matrix4x4.CreateTranslation(0, 0, .2f) * Matrix4x4.CreateScale(1.08f) * Matrix4x4.CreateRotationY(-60 * Angles.Degree)
        * Matrix4x4.CreateRotationZ(11 * Angles.Degree) * Matrix4x4.CreateTranslation(.03f, .33f, 0);
}

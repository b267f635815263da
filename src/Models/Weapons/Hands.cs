/*
 * Builds the two hands that hold a rifle, as one toy with two movable parts. Make passes the
 * sleeve colour to Left and Right, which model each hand where it lies on the rifle, and then
 * shifts each result so that its joint falls on the origin. Both hands take the same steps:
 * fingers from Finger, a palm from Skin, a ball at the wrist and a forearm from Sleeve. They share
 * no state, but the joint positions in Make have to agree with the balls placed in Left and Right.
 */
namespace Models;

/// <summary>The player's hands around the rifle: wooden and jointed, like every figure here. Their joints are the wrists.</summary>
static class Hands
{
    const string Maple = "#e3b27a";

    public static Toy Make(string sleeve = Teal)
    {
        Vector3 left = P(-.035f, -.115f, -.165f), right = P(.052f, -.165f, .172f);
        return new Toy()
            .Part("handL", "", left, Left(sleeve).Move(-left))
            .Part("handR", "", right, Right(sleeve).Move(-right));
    }

    /// <summary>Short capsules with gaps between them read as jointed fingers.</summary>
    static Solid Finger(float radius, params ReadOnlySpan<Vector3> joints)
    {
        var s = new Solid();
        for (int i = 0; i + 1 < joints.Length; i++)
        {
            // Each limb stops .55 of a radius short of either joint, so a radius of .0125 leaves
            // .0069 free at both ends. Two equal joints would give NaN, for their direction has no
            // length.
            var gap = Vector3.Normalize(joints[i + 1] - joints[i]) * radius * .55f;
            s.Add(Limb(joints[i] + gap, joints[i + 1] - gap, radius, radius * .94f, 9));
        }
        return s;
    }

    static Solid Sleeve(Vector3 wrist, Vector3 elbow, float from, float to, string colour)
    {
        var way = Vector3.Normalize(elbow - wrist);
        // The cuff starts .006 before the wrist and is .007 thicker, so it covers the edge of the
        // sleeve.
        return Limb(wrist, elbow, from, to, 18).Felt(colour, 1)
            .Add(Limb(wrist - way * .006f, wrist + way * .02f, from + .007f, from + .007f, 18).Felt(Cream, 1));
    }

    /// <summary>Holds the fore-end from below.</summary>
    static Solid Left(string sleeve)
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++)
        {
            float z = -.245f - i * .027f;
            s.Add(Finger(.0125f, P(.005f, -.088f, z + .01f), P(.040f, -.080f, z), P(.050f, -.046f, z - .004f),
                P(.040f, -.018f, z - .005f)));
        }
        s.Add(Finger(.0145f, P(-.030f, -.085f, -.225f), P(-.052f, -.052f, -.245f), P(-.046f, -.012f, -.268f)), Skin(
        [
            new(P(-.022f, -.105f, -.20f), Vector3.UnitX, Vector3.UnitY, .036f, .020f, .8f),
            new(P(-.008f, -.094f, -.28f), Vector3.UnitX, Vector3.UnitY, .044f, .020f, .8f),
            new(P(-.002f, -.09f, -.33f), Vector3.UnitX, Vector3.UnitY, .038f, .017f, .8f),
        ], 16, .8f));
        // Wood colours what has been gathered so far; the ball and the sleeve are added after it
        // and keep their own look.
        return s.Wood(Maple, .4f).Add(Ball(.030f, 16).Move(-.035f, -.115f, -.165f).Metal(Brass, .3f),
            Sleeve(P(-.050f, -.130f, -.125f), P(-.24f, -.30f, .20f), .036f, .070f, sleeve));
    }

    /// <summary>Around the grip, one finger at the trigger.</summary>
    static Solid Right(string sleeve)
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float y = -.088f - i * .027f, z = .07f + i * .011f;
            s.Add(Finger(.0125f, P(.030f, y, z + .035f), P(.034f, y, z - .012f), P(.002f, y - .002f, z - .036f),
                P(-.033f, y - .002f, z - .018f), P(-.034f, y, z + .012f)));
        }
        s.Add(Finger(.0118f, P(.034f, -.068f, .075f), P(.040f, -.076f, .035f), P(.014f, -.085f, .002f)),
            Finger(.0145f, P(.034f, -.052f, .135f), P(.012f, -.010f, .118f), P(-.028f, -.022f, .088f)), Skin(
        [
            new(P(.040f, -.155f, .145f), Vector3.UnitX, Vector3.UnitZ, .018f, .036f, .8f),
            new(P(.040f, -.10f, .125f), Vector3.UnitX, Vector3.UnitZ, .020f, .042f, .8f),
            new(P(.037f, -.055f, .115f), Vector3.UnitX, Vector3.UnitZ, .018f, .034f, .8f),
        ], 16, .8f));
        return s.Wood(Maple, .4f).Add(Ball(.031f, 16).Move(.052f, -.165f, .172f).Metal(Brass, .3f),
            Sleeve(P(.066f, -.185f, .20f), P(.20f, -.36f, .46f), .046f, .075f, sleeve));
    }
}

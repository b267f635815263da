/*
 * Builds a court of named parts and works out its pose from the time alone, with no state kept
 * between calls. Court makes the tree: king, bottles and crown hang from the swing, while jesters
 * and fly are children of the court. CourtAt turns and shifts these parts by the same names, so a
 * part renamed in one must be renamed in the other. It takes the fly's place from FlyAt and
 * everybody's progress from Awake, whose clock stands still while the fly sits on that nose.
 * Lengths used for both building and landing are shared constants.
 */
using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Level 375: a fly sits down on somebody's nose, and he doesn't dare to move.</summary>
public sealed class HeldBreath : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("held-breath", Kind.Thing, Court) { Finest = .55f, Look = Look.Revue },
    ];

    /// <summary>
    /// A round lasts 4 * 4.6 = 18.4 seconds. CourtAt has to give the same pose at both ends of it,
    /// or the figures jump when it starts again.
    /// </summary>
    public override IEnumerable<Movement> Movements => [new("held-breath/buzzes", Court, Visits * Visit, true,
        static (_, t) => CourtAt(t))];

    /// <summary>Seconds from one nose to the next, how long the fly sits there, and how many places there are: left, king, right, and the middle of the air.</summary>
    const float Visit = 4.6f, Sits = 3.5f;
    /// <summary>
    /// Visits - 1 is also the number of the last place, the air, in Awake and in Nose.
    /// </summary>
    const int Visits = 4;
    /// <summary>
    /// Height of the swing's pivot, height of the seat, how far the jesters stand from the middle,
    /// and the king's scale. Nose reckons with them too, so the fly follows when they change.
    /// </summary>
    const float Beam = 4.5f, Seat = 2.15f, Jesters = 1.82f, Large = 1.4f;

    /// <summary>
    /// A king on a swing with six bottles below it, "1" to "6"; two jesters with a pinwheel in each hand, "7" to "10"; balloons on their caps, "11" and "12", and on the crown, "13".
    /// It stands on the ground.
    /// </summary>
    static Toy Court()
    {
        var frame = Limb(P(1.5f, Beam + .06f, -.3f), P(1.62f, 0, -.7f), .07f, .08f, 10).Mirror().Wood(Oak)
            .Add(Limb(P(-1.66f, Beam, -.3f), P(1.66f, Beam, -.3f), .08f, .08f, 10).Wood(Walnut));
        var toy = new Toy().Part("court", "", P(0, 0, 0), frame);
        var bench = Box(1.9f, .1f, .5f, .03f).Wood(Plank).Add(Box(1.96f, .04f, .54f, .01f).Move(0, .05f, 0).Felt(Robe, .5f),
            Limb(P(.92f, 0, 0), P(.04f, Beam - Seat, 0), .022f, .022f, 6).Mirror().Paint(Cream));
        // The part's origin is the beam, so that turning it swings all below. Bench and king are
        // therefore moved down by Seat - Beam = -2.35, the king after his scaling, which would
        // otherwise stretch that distance as well.
        toy.Part("swing", "court", P(0, Beam, -.3f), bench.Move(0, Seat - Beam, 0), SquintingKing().Size(Large).Move(0, Seat - Beam + .04f, .06f))
            .Part("13", "swing", P(0, Seat - Beam + 1.34f * Large, .36f));
        // Hung from the underside of the bench, half its thickness of .1 down. Strings are .2 and
        // .36 long in turn, so neighbours hang at different heights.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "swing", P((i - 2.5f) * .33f, Seat - Beam - .05f, .08f),
            Limb(P(0, 0, 0), P(0, -.2f - .16f * (i % 2), 0), .014f, .014f, 6).Paint(Ink));
        foreach (int side in new[] { -1, 1 })
        {
            string name = side < 0 ? "left" : "right";
            // The nose gets -side, so both jesters' noses point to the middle.
            toy.Part(name, "court", P(side * Jesters, 0, .1f), Jester(side < 0 ? Shade : Robe).Add(Nose(-side, 1.6f, P(-side * .4f, 1.72f, .42f))))
                .Part(side < 0 ? "11" : "12", name, P(0, 2.56f, .05f));
            // Pupils are separate parts because CourtAt shifts them after the fly.
            foreach (int eye in new[] { -1, 1 }) toy.Part($"{name}-eye{eye}", name, P(eye * .115f, 1.73f, .31f), Egg(.042f, .05f, .02f, 12).Paint(Ink));
            for (int hand = 0; hand < 2; hand++)
            {
                var wheel = Disc(.06f, .06f, .015f, 14).Paint(Oak);
                for (int i = 0; i < 4; i++) wheel.Add(Shows.OneSail(i % 2 == 0 ? Pale : Cream).Size(.36f).Turn(0, 0, i * 90));
                // The hubs lie at the upper ends of the sticks in Jester, at 2.1 and 1.2; move
                // both together. The number hangs on the wheel, .34 from its hub, and so goes
                // round with it.
                toy.Part($"{name}-wheel{hand}", name, P(hand == 0 ? -.5f : .5f, hand == 0 ? 2.1f : 1.2f, .42f), wheel)
                    .Part($"{(side < 0 ? 7 : 9) + hand}", $"{name}-wheel{hand}", P(0, .34f, .06f));
            }
        }
        // Placed at the origin, so that the shift in CourtAt is the fly's position in the court.
        return toy.Part("fly", "court", P(0, 0, 0), Fly())
            .Part("wings", "fly", P(.04f, .12f, 0),
                Egg(.11f, .27f, .015f, 20).Move(0, .25f, 0).Turn(0, 0, -18).Gloss("#cdeef8", .2f), Egg(.11f, .27f, .015f, 20).Move(0, .25f, -.04f).Turn(0, 0, -58).Gloss("#a9d9ea", .2f));
    }

    /// <summary>He sees nothing but the tip of his nose, which is a long one.</summary>
    static Solid SquintingKing()
    {
        var s = King().Add(Nose(1, .9f, P(Tip, .98f, .42f)));
        // Both pupils are moved the same way, .045 to the right and a little down, since the tip
        // lies to the right of both eyes.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.095f, .12f, .05f, 18).Move(x * .1f, 1.04f, .27f).Paint(Snow), Egg(.04f, .05f, .02f, 12).Move(x * .1f + .045f, 1.02f, .31f).Paint(Ink));
        return s;
    }

    /// <summary>
    /// How far the king's nose reaches sideways, before scaling. The tip's other two numbers, .98
    /// and .42, are repeated in the Nose that finds the fly's seat.
    /// </summary>
    const float Tip = .56f;

    static Solid Nose(int side, float high, Vector3 tip) => Tube(.085f, .055f, 12, 1, P(0, high, .26f), P(side * .16f, high, .42f), tip).Felt("#e59a86", .4f);

    /// <summary>Somebody in two colours with his arms out, 2.3 high. His pupils are parts of their own, and he holds his breath.</summary>
    static Solid Jester(string colour)
    {
        var s = Egg(.34f, .46f, .28f, 24).Move(0, .94f, 0).Felt(colour, .5f)
            .Add(Egg(.17f, .4f, .2f, 18).Move(.17f, .94f, .12f).Felt(Cream, .5f),
            Limb(P(.14f, .6f, 0), P(.17f, .1f, 0), .11f, .08f, 10).Felt(Cream, .5f),
            Limb(P(-.14f, .6f, 0), P(-.17f, .1f, 0), .11f, .08f, 10).Felt(colour, .5f),
            Egg(.1f, .06f, .2f, 12).Move(.17f, .06f, .08f).Mirror().Felt(Steel, .5f), Ball(.27f, 24).Move(0, 1.62f, .04f).Felt(Peach, .4f),
            Egg(.04f, .05f, .02f, 12).Move(0, 1.48f, .3f).Paint(Ink));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Egg(.1f, .12f, .05f, 16).Move(x * .115f, 1.73f, .26f).Paint(Snow));
            s.Add(Tube(.15f, .05f, 12, 1, P(x * .08f, 1.84f, 0), P(x * .3f, 2.1f, 0),
                P(x * .52f, 1.98f, 0), P(x * .58f, 1.78f, 0)).Felt(x < 0 ? colour : Cream, .5f), Ball(.06f, 10).Move(x * .58f, 1.72f,
                0).Metal(Brass));
        }
        s.Add(Tube(.1f, .07f, 10, 1, P(-.26f, 1.2f, 0), P(-.5f, 1.36f, .14f), P(-.5f, 1.66f, .3f)).Felt(colour, .5f),
            Tube(.1f, .07f, 10, 1, P(.26f, 1.2f, 0), P(.48f, 1, .12f), P(.5f, .94f, .3f)).Felt(Cream, .5f));
        return s.Add(Limb(P(-.5f, 1.6f, .34f), P(-.5f, 2.1f, .36f), .022f, .022f, 6).Wood(Walnut),
            Limb(P(.5f, .86f, .34f), P(.5f, 1.2f, .36f), .022f, .022f, 6).Wood(Walnut));
    }

    /// <summary>As large as a teapot, and proud of it. It looks to the left.</summary>
    static Solid Fly()
    {
        var s = Egg(.24f, .15f, .15f, 22).Turn(0, 0, 8).Move(.1f, 0, 0).Metal("#3f9a74", .2f)
            .Add(Ball(.13f, 18).Move(-.18f, .03f, 0).Metal("#3d4d66", .2f), Ball(.09f, 16).Move(-.22f, .08f, .08f).Gloss("#d8473c", .2f),
            Ball(.028f, 8).Move(-.24f, .12f, .155f).Paint(Snow), Limb(P(-.28f, -.04f, .03f), P(-.34f, -.15f, .03f), .02f, .028f, 8).Paint(Ink));
        // The ring further back is smaller, as the body tapers there.
        foreach (float x in new[] { .06f, .18f }) s.Add(Ringlet(x < .1f ? .145f : .13f, .022f, 20, 6).Turn(90).Move(x, 0, 0).Metal(Brass));
        for (int i = 0; i < 3; i++) s.Add(Limb(P(-.08f + .11f * i, -.1f, .08f), P(-.14f + .15f * i, -.26f, .12f), .016f, .012f, 6).Paint(Ink));
        return s;
    }

    /// <summary>Seconds that somebody has been awake until then: all but the visits on his nose, and the one when nobody breathes.</summary>
    static float Awake(float t, int place)
    {
        // Place 1 is visited from 4.6 to 8.1: at 6.6 two seconds are taken off, at 8.1 all 3.5, so
        // the result stays at 4.6 throughout. Afterwards it runs on from there without a jump.
        float asleep = 0;
        foreach (int visit in new[] { place, Visits - 1 }) asleep += Math.Clamp(t - visit * Visit, 0, Sits);
        return t - asleep;
    }

    /// <summary>
    /// Each sleeper misses two visits, his own and the last: 18.4 - 7 = 11.4. Awake divided by this
    /// runs from 0 to 1 in a round, and whole numbers of swings or turns then close the loop.
    /// </summary>
    const float AllAwake = Visits * Visit - 2 * Sits;

    static Pose CourtAt(float t)
    {
        // Must come first, as all below expects a time within the round. The first in a level
        // begins at 4.1, with the fly between the left nose and the king's.
        t = Staged(t, Visits * Visit, 4.1f);
        float king = Awake(t, 1) / AllAwake;
        float swing = 9 * Sin(king * 4 * Tau);
        var pose = new Pose().Turn("swing", 0, 0, swing);
        // Turns back .4 of the swing, so the bottles hang nearer to plumb, and adds a sway twice
        // as quick, which i puts out of step.
        for (int i = 1; i <= 6; i++) pose.Turn($"{i}", 0, 0, -.4f * swing + 9 * Sin(king * 8 * Tau + i));
        for (int side = 0; side < 2; side++)
        {
            string name = side == 0 ? "left" : "right";
            // side * 2 gives places 0 and 2, because the king is 1.
            float awake = Awake(t, side * 2) / AllAwake;
            pose.Turn(name, 0, 0, 5 * Sin(awake * 6 * Tau)).Shift(name, 0, .1f * Abs(Sin(awake * 6 * Tau)), 0);
            for (int hand = 0; hand < 2; hand++) pose.Turn($"{name}-wheel{hand}", 0, 0, (hand == 0 ? -1 : 1) * awake * 4 * 360);
        }
        var at = FlyAt(t);
        foreach (int side in new[] { -1, 1 })
            foreach (int eye in new[] { -1, 1 })
            {
                // Only the direction counts: divided by its length, it moves a pupil at most .05
                // across and .06 up or down. The fly stays in front of z = .1, so the length isn't
                // zero.
                var look = at - P(side * Jesters + eye * .115f, 1.73f, .1f);
                pose.Shift($"{(side < 0 ? "left" : "right")}-eye{eye}", .05f * look.X / look.Length(), .06f * look.Y / look.Length(), 0);
            }
        return pose.Shift("fly", at.X, at.Y, at.Z).Turn("wings", 0, 0, 0).Size("wings", 1, 1, .8f + .4f * Abs(Sin(t * 15 * PI)));
    }

    /// <summary>It sits on a nose, or flies on in a bow.</summary>
    static Vector3 FlyAt(float t)
    {
        // The limit matters if rounding brings t / Visit to 4: the fly then ends its last flight
        // on the left nose, not back in the air.
        int visit = Math.Min((int)(t / Visit), Visits - 1);
        float into = t - visit * Visit, on = Curves.Soft(Sits, Visit, into);
        // Both noses are taken at the present moment, so the fly keeps up with a king who still
        // swings as it comes. The remainder leads from the air back to place 0.
        var way = Vector3.Lerp(Nose(visit, t), Nose((visit + 1) % Visits, t), on);
        // The bow is zero at both ends of the flight and doesn't disturb the landing.
        return way + P(0, .5f * Sin(on * PI), .5f * Sin(on * PI));
    }

    static Vector3 Nose(int place, float t)
    {
        // The same 9 degrees and 4 swings as in CourtAt, here in radians; change both or the fly
        // leaves the nose. Down and tip are where the nose ends, seen from the beam: .938 below
        // and .784 to the side.
        float king = 9 * Sin(Awake(t, 1) / AllAwake * 4 * Tau) * Angles.Degree, down = Beam - Seat - .04f - .98f * Large, tip = Tip * Large;
        return place switch
        {
            0 => P(.4f - Jesters, 1.94f, .52f),
            1 => P(down * Sin(king) + tip * Cos(king), Beam - down * Cos(king) + tip * Sin(king) + .17f, .42f * Large - .24f),
            2 => P(Jesters - .4f, 1.94f, .52f),
            _ => P(1, 3.3f + .06f * Sin(t * 9), .8f),
        };
    }
}

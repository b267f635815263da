/*
 * Plays two falls and two ways of getting up from four keyed takes, each read at a time t by its
 * own short method. A key names a time and changes only some numbers of the pose handed to it; the
 * others carry over, so a change in an early key reaches later ones until they set that number
 * themselves. Each way up is built on the End of its fall, so Back belongs before GetUp and Front
 * before GetUpFront. Static fields are filled in written order, so a fall must stay above the take
 * that starts from it.
 */
namespace Models;

/// <summary>How the friend falls, and how she gets up again.</summary>
static class Falls
{
    /// <summary>
    /// Y counts in hip heights, so -1 at .74 brings the hips down to the floor. The feet hold their
    /// places until Plant = 0 at .52 hands the legs over to Swing and Knee, and nothing plants them
    /// again here. The right leg drops from 72 to 4, bounces to 9 and settles at 2, while the left
    /// stays bent with its knee at 68. Lids = 1 is never taken back, so she ends with her eyes shut
    /// and the way up has to open them.
    /// </summary>
    static readonly Take back = new Take(People.Stand)
        .Key(.09f, d => d with
        {
            Pitch = -8, ChestPitch = -15, HeadPitch = 15, Z = -.06f, Mouth = .9f, Brows = 1,
            R = d.R with { Lift = 40, Elbow = 40 }, L = d.L with { Lift = 52, Elbow = 40 },
        })
        .Key(.30f, d => d with
        {
            Z = -.30f, Y = -.12f, Pitch = -26, ChestPitch = 2, FeetTip = -24, HeadPitch = 22, Tail = 20,
            R = d.R with { Lift = 130, Out = 30, Elbow = 15 }, L = d.L with { Lift = 104, Out = 30, Elbow = 15 },
        })
        .Key(.52f, d => d with
        {
            Z = -.62f, Y = -.80f, Pitch = -40, ChestPitch = 16,
            RightLeg = d.RightLeg with { Plant = 0, Swing = 52, Knee = 28 }, LeftLeg = d.LeftLeg with { Plant = 0, Swing = 60, Knee = 34 },
            R = d.R with { Lift = 70, Out = 42 }, L = d.L with { Lift = 64, Out = 42 },
        })
        .Key(.74f, d => d with
        {
            Z = -.74f, Y = -1, Pitch = -88, ChestPitch = 4, HeadPitch = 30, Lids = 1, Tail = -25,
            RightLeg = d.RightLeg with { Swing = 88, Knee = 20 }, LeftLeg = d.LeftLeg with { Swing = 74, Knee = 46 },
            R = d.R with { Lift = 24, Out = 74 }, L = d.L with { Lift = 34, Out = 74 },
        })
        .Key(.90f, d => d with
        {
            Pitch = -82, Tail = 8, RightLeg = d.RightLeg with { Swing = 72 }, LeftLeg = d.LeftLeg with { Swing = 52 },
            R = d.R with { Lift = 6 }, L = d.L with { Lift = 2 },
        })
        .Key(1.10f, d => d with
        {
            Pitch = -90, ArmsLift = -4, Mouth = .3f, Brows = .3f,
            RightLeg = d.RightLeg with { Swing = 4, Knee = 6, Out = 10, Ankle = 24 },
                LeftLeg = d.LeftLeg with { Swing = 36, Knee = 68, Out = 8, Ankle = 22 },
        })
        .Key(1.22f, d => d with { RightLeg = d.RightLeg with { Swing = 9 }, LeftLeg = d.LeftLeg with { Swing = 40 } })
        .Key(1.36f, d => d with { RightLeg = d.RightLeg with { Swing = 2 }, LeftLeg = d.LeftLeg with { Swing = 36 }, HeadRoll = 9,
            Mouth = 0 })
        .Key(1.6f, d => d with { HeadRoll = 12 });

    /// <summary>Onto the seat, then the back; the legs fly up and drop one after the other.</summary>
    public static Doll Back(float t) => back.At(t);

    /// <summary>
    /// Swing, Knee and Ankle are already set at .50, while the feet are still planted, so the legs
    /// have bent angles to blend to when Plant goes to 0 at .70. The hips sink in steps, -.16,
    /// -.44, -1, as the arms reach ahead from 70 to 150 degrees on the right. Left and right differ
    /// by a few degrees to keep the fall from looking stiff, until LegsKnee = 3 evens out both
    /// knees at 1.32. The eyes stay shut at the end here too.
    /// </summary>
    static readonly Take front = new Take(People.Stand)
        .Key(.10f, d => d with
        {
            Pitch = 8, ChestPitch = -12, HeadPitch = -16, Z = .07f, Mouth = .9f, Brows = 1, FeetTip = 10,
            R = d.R with { Lift = -38, Out = 30 }, L = d.L with { Lift = -30, Out = 30 },
        })
        .Key(.30f, d => d with
        {
            Z = .32f, Y = -.16f, Pitch = 26, ChestPitch = 10, HeadPitch = -20, FeetTip = 48, Tail = -20,
            R = d.R with { Lift = 70, Out = 16 }, L = d.L with { Lift = 88, Out = 16 },
        })
        .Key(.50f, d => d with
        {
            Z = .50f, Y = -.44f, Pitch = 42, ChestPitch = 14,
            RightLeg = d.RightLeg with { Tip = 74, Swing = 38, Knee = 78, Ankle = 30 },
                LeftLeg = d.LeftLeg with { Tip = 74, Swing = 46, Knee = 88, Ankle = 30 },
            R = d.R with { Lift = 112, Elbow = 12 }, L = d.L with { Lift = 122, Elbow = 12 },
        })
        .Key(.70f, d => d with
        {
            Z = .72f, Y = -1, Pitch = 86, ChestPitch = -2, HeadPitch = -30, Lids = 1, Tail = 25,
            RightLeg = d.RightLeg with { Plant = 0, Swing = 0, Knee = 34, Ankle = 40 },
                LeftLeg = d.LeftLeg with { Plant = 0, Swing = -4, Knee = 62, Ankle = 40 },
            R = d.R with { Lift = 150, Out = 34, Elbow = 34 }, L = d.L with { Lift = 158, Out = 34, Elbow = 34 },
        })
        .Key(.84f, d => d with { RightLeg = d.RightLeg with { Knee = 62 }, LeftLeg = d.LeftLeg with { Knee = 84 }, ChestPitch = -7,
            Tail = -8 })
        .Key(1.06f, d => d with
        {
            Pitch = 89, ChestPitch = -1, Tail = 0, R = d.R with { Lift = 160 },
            RightLeg = d.RightLeg with { Knee = 4 }, LeftLeg = d.LeftLeg with { Knee = 22 },
        })
        .Key(1.18f, d => d with { RightLeg = d.RightLeg with { Knee = 11 }, LeftLeg = d.LeftLeg with { Knee = 8 } })
        .Key(1.32f, d => d with { LegsKnee = 3, Mouth = 0, Brows = 0, HeadRoll = 10 })
        .Key(1.5f, d => d with { HeadRoll = 14 });

    /// <summary>Arms back for balance, knees first, then hands and chest; the heels flick up last.</summary>
    public static Doll Front(float t) => front.At(t);

    /// <summary>
    /// The fall never touched X, Y or Z of the legs, so FeetPlant = 1 at .95 sets the soles down in
    /// their standing places; the hips, still behind them at Z = -.16, then move over them to 0 by
    /// 1.28. The key at 1.5 ignores the pose it is given and starts anew from People.Stand, which
    /// drops leftover angles. The head then shakes in shrinking swings, 16, -15, 8, with the eyes
    /// shut until 1.95, and the last key is plain Stand.
    /// </summary>
    static readonly Take up = new Take(back.End)
        .Key(.16f, d => d with
        {
            HeadPitch = 38, HeadRoll = 0, Lids = .3f, ArmsOut = 40, ArmsLift = -12,
            RightLeg = d.RightLeg with { Swing = 30, Knee = 50 }, LeftLeg = d.LeftLeg with { Swing = 48, Knee = 80 },
        })
        .Key(.48f, d => d with
        {
            Pitch = -24, ChestPitch = 20, HeadPitch = 6, Z = -.60f, Y = -.86f, Lids = 0,
            LegsSwing = 84, LegsKnee = 84, LegsOut = 10, LegsAnkle = 0, ArmsLift = -46, ArmsOut = 20, ArmsElbow = 4,
        })
        .Key(.66f, d => d with { HeadYaw = 14, HeadRoll = -6 })
        .Key(.95f, d => d with
        {
            Pitch = 26, ChestPitch = 24, HeadPitch = -22, HeadYaw = 0, HeadRoll = 0, Z = -.16f, Y = -.56f,
            FeetPlant = 1, FeetTip = 12, ArmsLift = 58, ArmsElbow = 20,
        })
        .Key(1.28f, d => d with { Pitch = 14, ChestPitch = 10, HeadPitch = -6, Z = 0, Y = -.10f, FeetTip = 0, ArmsLift = 12, Tail = 16 })
        .Key(1.5f, _ => People.Stand with { ChestPitch = -6, HeadPitch = -5, Tail = -12, Brows = .5f })
        .Key(1.68f, d => d with { HeadYaw = 16, HeadRoll = 5, Lids = 1, Tail = 8 })
        .Key(1.82f, d => d with { HeadYaw = -15, HeadRoll = -5 })
        .Key(1.95f, d => d with { HeadYaw = 8, Lids = 0 })
        .Key(2.15f, _ => People.Stand);

    /// <summary>
    /// Sits up on her hands, rolls onto the feet, pushes up, shakes her head clear. Starts where <see cref="Back"/> ends.
    /// </summary>
    public static Doll GetUp(float t) => up.At(t);

    /// <summary>
    /// The hips rise to -.44 at .58 with knees bent and arms nearly straight, before FeetPlant = 1
    /// at 1.02 puts the feet under her. Unlike the other way up, nothing resets the pose until the
    /// last key, so Swing = 72 and Knee = 92 are still carried while she pats herself; lowering
    /// Plant in those keys would bring them back into view. For the patting the arms trade places:
    /// right Lift goes 26, 10, 28 while the left goes 8, 28, 10.
    /// </summary>
    static readonly Take upFront = new Take(front.End)
        .Key(.20f, d => d with
        {
            Pitch = 82, ChestPitch = -24, HeadPitch = -26, HeadRoll = 0, Lids = .3f, ArmsLift = 52, ArmsOut = 26, ArmsElbow = 92,
            LegsKnee = 8,
        })
        .Key(.58f, d => d with
        {
            Pitch = 72, ChestPitch = 2, HeadPitch = -34, Z = .34f, Y = -.44f, Lids = 0, ArmsLift = 84, ArmsOut = 14, ArmsElbow = 8,
            LegsSwing = 72, LegsKnee = 92, LegsAnkle = 48, Brows = .4f,
        })
        .Key(.74f, d => d with { HeadYaw = 16, HeadRoll = 8 })
        .Key(1.02f, d => d with
        {
            Pitch = 30, ChestPitch = 22, HeadPitch = -22, HeadYaw = 0, HeadRoll = 0, Z = -.12f, Y = -.56f,
            FeetPlant = 1, FeetTip = 16, ArmsLift = 50, ArmsElbow = 24,
        })
        .Key(1.34f, d => d with { Pitch = 14, ChestPitch = 12, HeadPitch = 6, Z = 0, Y = -.10f, FeetTip = 0, ArmsLift = 14, Tail = 16 })
        .Key(1.56f, d => d with
        {
            Pitch = 8, ChestPitch = 24, HeadPitch = 18, Y = -.07f, Tail = -10, Brows = -.3f,
            R = d.R with { Lift = 26, Elbow = 30, Out = 4 }, L = d.L with { Lift = 8, Elbow = 10, Out = 16 },
        })
        .Key(1.70f, d => d with { R = d.R with { Lift = 10, Out = 18 }, L = d.L with { Lift = 28, Elbow = 32, Out = 4 } })
        .Key(1.84f, d => d with { R = d.R with { Lift = 28, Out = 4 }, L = d.L with { Lift = 10, Elbow = 12, Out = 18 } })
        .Key(2.2f, _ => People.Stand);

    /// <summary>
    /// Pushes herself up on hands and knees, comes to her feet, and pats the dust off. Starts where <see cref="Front"/> ends.
    /// </summary>
    public static Doll GetUpFront(float t) => upFront.At(t);
}

namespace Models;

/// <summary>
/// The skeleton that friend, walker and robot share: movements need only its names. Everybody looks towards +Z; L is their own
/// left side (+X).
/// </summary>
static class Person
{
    public static readonly (string Side, int Sign)[] Sides = [("R", -1), ("L", 1)];

    /// <summary>Heights, lengths and half widths in metres.</summary>
    public readonly record struct Measures(float Hip, float LegX, float Thigh, float Shin, float Chest, float Neck, float ArmX, float ArmY,
        float Upper, float Fore, float Head);

    public static Toy Skeleton(Measures m)
    {
        var p = new Toy().Part("hips", "", P(0, m.Hip, 0)).Part("chest", "hips", P(0, m.Chest, 0)).Part("head", "chest", P(0, m.Neck, 0));
        foreach (var (side, s) in Sides)
        {
            p.Part("arm" + side, "chest", P(s * m.ArmX, m.ArmY, 0)).Part("fore" + side, "arm" + side, P(0, -m.Upper, 0))
                .Part("hand" + side, "fore" + side, P(0, -m.Fore, 0));
            p.Part("thigh" + side, "hips", P(s * m.LegX, -m.Hip * .045f, 0)).Part("shin" + side, "thigh" + side, P(0, -m.Thigh, 0))
                .Part("foot" + side, "shin" + side, P(0, -m.Shin, 0));
        }
        float sole = m.Hip * .955f - m.Thigh - m.Shin;
        foreach (var (side, _) in Sides)
        {
            p.Rests("foot" + side, 0, P(0, -sole, sole * Rig.Toe), P(0, -sole, -sole * Rig.Heel), P(0, -sole * .5f, -sole * 1.1f))
                .Rests("shin" + side, m.Shin * .2f, P(0, 0, 0)).Rests("hand" + side, m.Fore * .3f, P(0, -m.Fore * .3f, 0))
                .Rests("fore" + side, m.Fore * .24f, P(0, 0, 0));
        }
        return p.Rests("hips", m.LegX * 1.25f, P(0, 0, -m.LegX * .2f)).Rests("head", m.Head, P(0, m.Head, 0))
            .Rests("chest", m.ArmX * .62f, P(0, m.ArmY * .7f, 0));
    }

    /// <summary>Limbs away from the body, for baking.</summary>
    public static Pose Open(Toy person)
    {
        var away = new Arm { Out = 48, Elbow = 20 };
        return Rig.Solve(person, People.Stand with { R = away, L = away, Lids = .5f, Mouth = .5f });
    }

    public static Solid Pin(float radius) => Ball(radius, 10).Metal(Brass, .3f);

    /// <summary>A shoe around its ankle, which is <paramref name="down"/> above the floor.</summary>
    public static Solid Shoe(float length, float width, float height, float down) => Skin(
    [
        new(P(0, -down + height, -length * .22f), Vector3.UnitX, Vector3.UnitY, width * .8f, height),
        new(P(0, -down + height * .95f, length * .2f), Vector3.UnitX, Vector3.UnitY, width, height * .95f),
        new(P(0, -down + height * .8f, length * .55f), Vector3.UnitX, Vector3.UnitY, width * .95f, height * .8f),
    ], 12, .8f);

    /// <summary>A palm with three fingers and a thumb on the inner side.</summary>
    public static Solid Hand(int sign, float size, float spread) => Egg(.058f, .075f, .045f, 10).Move(0, -.05f, 0)
        .Add(
            Limb(P(0, 0, 0), P(0, -.09f, .012f), .021f, .017f, 6)
                .Repeat(3, (f, i) => f.Turn(0, 0, (i - 1) * spread).Move((i - 1) * .034f, -.09f, 0)),
            Limb(P(0, 0, 0), P(-sign * .05f, -.045f, .02f), .021f, .017f, 6).Move(-sign * .04f, -.04f, .01f))
        .Size(size);
}

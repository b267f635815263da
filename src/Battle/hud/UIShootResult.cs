using System.Numerics;
using Engine;

/// <summary>What a shot has brought, in large letters for a moment. Then the points fly to the others.</summary>
public sealed class UIShootResult : Component
{
    const float Read = .85f, ReadPraise = 1.25f, Goes = .3f;

    static readonly Color Won = new(1, .88f, .4f), Missed = new(.86f, .92f, 1);

    public ClipPlayer animCtrl = null!;
    public Label points = null!, comboCount = null!, achievement = null!;
    public Node total = null!;                  // where points fly to

    Vector2? home;                              // of the points

    /// <summary>Shows points, and praise for more than one target. Tells for how long.</summary>
    public float ShowRingNum(int num, int countOfHit, bool isMakeAchievement, Global.WeaponType type)
    {
        if (num < 0) return 0;
        (points.Text, points.Colour) = ($"+{num}", Won);
        achievement.Text = !isMakeAchievement ? "" : Words.Of(countOfHit switch { 2 => "GREAT!", 3 => "WONDERFUL!", _ => "PERFECT!" });
        comboCount.Text = isMakeAchievement && type != Global.WeaponType.Shotgun ? $"x {countOfHit}" : "";
        float length = Play(isMakeAchievement ? "ShootResult_achievement" : "ShootResult_Show");
        Tween.After(isMakeAchievement ? ReadPraise : Read, () => points.Node.FlyTo(total), points.Node);
        return length;
    }

    public float showMiss()
    {
        (points.Text, points.Colour, comboCount.Text, achievement.Text) = (Words.Of("MISS"), Missed, "", "");
        float length = Play("ShootResult_Show");
        Tween.After(Read, () => points.Get<Group>()!.FadeTo(0, Goes), points.Node);
        return length;
    }

    /// <summary>Makes room for the next aim.</summary>
    public void Clear() => points.Text = comboCount.Text = achievement.Text = "";

    float Play(string clip)
    {
        Tween.CancelAll(points.Node);           // those of the last shot may still be on their way
        (points.Rect.At, points.Get<Group>()!.Alpha) = (home ??= points.Rect.At, 1);
        points.Node.Pop();
        animCtrl.Stop();
        return animCtrl.Play(clip);
    }
}

using Engine;

/// <summary>What a shot has brought, in large letters for a moment.</summary>
public sealed class UIShootResult : Component
{
    static readonly Color Won = new(1, .88f, .4f), Missed = new(.86f, .92f, 1);

    public ClipPlayer animCtrl = null!;
    public Label points = null!, comboCount = null!, achievement = null!;

    /// <summary>Shows points, and praise for more than one target. Tells for how long.</summary>
    public float ShowRingNum(int num, int countOfHit, bool isMakeAchievement, Global.WeaponType type)
    {
        if (num < 0) return 0;
        (points.Text, points.Colour) = ($"+{num}", Won);
        achievement.Text = !isMakeAchievement ? "" : countOfHit switch { 2 => "GREAT!", 3 => "WONDERFUL!", _ => "PERFECT!" };
        comboCount.Text = isMakeAchievement && type != Global.WeaponType.Shotgun ? $"x {countOfHit}" : "";
        return Play(isMakeAchievement ? "ShootResult_achievement" : "ShootResult_Show");
    }

    public float showMiss()
    {
        (points.Text, points.Colour, comboCount.Text, achievement.Text) = ("MISS", Missed, "", "");
        return Play("ShootResult_Show");
    }

    /// <summary>Makes room for the next aim.</summary>
    public void Clear() => points.Text = comboCount.Text = achievement.Text = "";

    float Play(string clip)
    {
        animCtrl.Stop();
        return animCtrl.Play(clip);
    }
}

using Engine;

/// <summary>What a shot has brought, in large letters for a moment.</summary>
public sealed class UIShootResult : Component
{
    const float Stays = .9f, Comes = .15f, Goes = .25f;

    static readonly Color Points = new(1, .88f, .4f), Missed = new(.9f, .93f, 1);

    public Label txt_Result_Common = null!, achievement = null!;

    Tween? end;

    /// <summary>Shows points, and praise for more than one target. Tells for how long.</summary>
    public float ShowRingNum(int num, int countOfHit, bool isMakeAchievement, Global.WeaponType type)
    {
        if (num < 0) return 0;
        achievement.Text = !isMakeAchievement ? "" : countOfHit switch { 2 => "GREAT!", 3 => "WONDERFUL!", _ => "PERFECT!" };
        return Show($"+{num}", Points);
    }

    public float showMiss()
    {
        achievement.Text = "";
        return Show("MISS", Missed);
    }

    float Show(string text, Color colour)
    {
        end?.Cancel();
        (txt_Result_Common.Text, txt_Result_Common.Colour, Node.Shown) = (text, colour, true);
        Node.LocalScale = new(.4f);
        Node.ScaleTo(1, Comes).With(Easing.OutBack);
        end = Tween.After(Stays, () => Node.ScaleTo(0, Goes).Then(() => Node.Shown = false), Node);
        return Stays + Goes;
    }
}

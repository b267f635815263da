/*
 * Shows the picture that fits the award's type, hides the other two, and writes the amount in that
 * type's unit.
 */
using Engine;

/// <summary>An award as a coin.</summary>
public sealed class AwardToken : Component
{
    public Node award_time = null!, award_bullet = null!, award_range = null!;
    public Label amount = null!;

    public void Show(Enum_RewardItemType type, int award)
    {
        (award_time.Shown, award_bullet.Shown, award_range.Shown) =
            (type == Enum_RewardItemType.Time, type == Enum_RewardItemType.Bullet, type == Enum_RewardItemType.AttackRange);
        // Whatever is neither time nor bullets counts as a percentage, as Awards.SetAwardType
        // stores it: 2 × 50 puts 100 before the percent sign.
        amount.Text = type switch
        {
            Enum_RewardItemType.Time => $"+{award} s",
            Enum_RewardItemType.Bullet => $"+{award}",
            _ => Words.Of("+{0}%", award),
        };
    }
}

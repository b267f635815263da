using Engine;
using vettle;

/// <summary>One thing on the strip of the machine: coins, or a weapon with its power. Where weapons don't grow, that is its grade.</summary>
public sealed class RewardItemRollCtrl : Component
{
    public Image rewardIcon = null!;
    public Label grade = null!, weaponPower = null!, goldNum = null!;
    public Node gold = null!;

    public void SetReward(int id)
    {
        bool isCoins = RewardRandomInfo.IsCoins(id), hasPower = !isCoins && ContrastTest.IsWeaponLevelUp;
        (gold.Shown, rewardIcon.Node.Shown, weaponPower.Node.Shown, grade.Node.Shown) = (isCoins, !isCoins, hasPower, !isCoins && !hasPower);
        if (isCoins) goldNum.Text = id == RewardRandomInfo.Twice ? "x2" : "x3";
        else if (TableData.Now.GetWeaponByid(id) is { } weapon)
        {
            rewardIcon.Sprite = weapon.Picture;
            grade.ShowGrade(weapon);
            weaponPower.Text = $"+{RewardRandomInfo.PowerOf(id)}";
        }
    }
}

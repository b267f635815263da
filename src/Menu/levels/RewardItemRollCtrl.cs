using Engine;
using vettle;

/// <summary>One thing on the strip of the machine: a weapon with its power, or coins.</summary>
public sealed class RewardItemRollCtrl : Component
{
    public Image rewardIcon = null!;
    public Label grade = null!, weaponPower = null!, goldNum = null!;
    public Node gold = null!;

    public void SetReward(int id, LevelDefine level)
    {
        bool isCoins = RewardRandomInfo.IsCoins(id);
        (gold.Shown, rewardIcon.Node.Shown, grade.Node.Shown, weaponPower.Node.Shown) = (isCoins, !isCoins, !isCoins, !isCoins);
        if (isCoins) goldNum.Text = id == RewardRandomInfo.Twice ? "x2" : "x3";
        else if (TableData.Now.GetWeaponByid(id) is { } weapon)
        {
            rewardIcon.Sprite = weapon.Picture;
            grade.ShowGrade(weapon);
            weaponPower.Text = $"{RewardRandomInfo.PointsAtStart(weapon, level.ID)}";
        }
    }
}

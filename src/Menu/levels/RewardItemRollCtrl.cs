using Engine;
using vettle;

/// <summary>One thing on the strip of the machine: a weapon and how many points it adds to those of the player's own, or coins.</summary>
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
            int own = TableData.Now.GetWeaponByid(WeaponAttributeData.InUseFor(weapon)) is { } mine ? RewardRandomInfo.PointsAtStart(mine, level.ID) : 0;
            int more = RewardRandomInfo.PointsAtStart(weapon, level.ID) - own;
            (weaponPower.Text, weaponPower.Node.Shown) = ($"+{more}", more > 0);
        }
    }
}

using vettle;

// What a hit costs those who fight back.
public sealed partial class ArmController
{
    const float QuickestRefill = .5f, MostCrit = 60;

    public int currHitDamage;
    public float currCritRate;                          // percent of the hits that cost twice as much
    public float accuracyRate;                          // so many percent fewer hits are dodged

    float fireSpeed = 1;

    /// <summary>Takes the strength of a machine gun from its row.</summary>
    public void InitWeaponInfo(WeaponDefine weapon)
    {
        ReplaceAttackVal(weapon.attack);
        ReplaceReloadSpeed(weapon.reload);
        if (weapon.speed > 0) FireQuicker(weapon.speed);
    }

    /// <summary>Lets it fire so many times as often. Hands keep up with a quick gun, and a slow one knocks as hard as ever.</summary>
    public void FireQuicker(float times)
    {
        shootingDelay /= times;
        armView?.SetFireSpeed(MathF.Max(fireSpeed *= times, 1));
    }

    public void AddAttackVal(int number) => ReplaceAttackVal(currHitDamage + number);
    public void ReplaceAttackVal(int number) => currHitDamage = Math.Max(number, 0);
    public void AddAttackPercent(float percent) => AddAttackVal(Share(percent));
    public void ReplaceAttackPercent(float percent) => ReplaceAttackVal(Share(percent));

    int Share(float percent) => (int)MathF.Ceiling(currHitDamage * percent * .01f);

    /// <summary>Fills it quicker by so many percent.</summary>
    public void AddReloadSpeed(float percent) => ReplaceReloadSpeed(changeMagazineSpeed * (1 - percent * .01f));
    public void ReplaceReloadSpeed(float number) => changeMagazineSpeed = MathF.Max(number, QuickestRefill);

    // Chance and accuracy only ever rise, or are given anew.
    public void AddCurrentCrit(float number) => ReplaceCurrentCrit(number > 0 ? currCritRate + number : 0);
    public void ReplaceCurrentCrit(float number) => currCritRate = Math.Clamp(number > 0 ? number : currCritRate, 0, MostCrit);
    public void AddCurrentAccuracy(float number) => ReplaceCurrentAccuracy(number > 0 ? accuracyRate + number : 0);
    public void ReplaceCurrentAccuracy(float number) => accuracyRate = MathF.Max(number > 0 ? number : accuracyRate, 0);
}

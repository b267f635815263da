using Engine;
using vettle;

/// <summary>How every new weapon is shown: it grows where it hangs, and confetti flies from the left and then from the right.</summary>
static class NewWeapon
{
    const float Grows = .3f, SecondPopper = 1;

    public static void Show(WeaponDefine weapon, Node place, Node left, Node right)
    {
        if (Resources.Load<Node>($"Weapon/RewardWeapon/{weapon.id}")?.Instantiate(place) is { } model)
        {
            var size = model.LocalScale;
            model.LocalScale = default;
            model.ScaleTo(size, Grows).With(Easing.OutBack);
        }
        left.Burst();
        Tween.After(SecondPopper, right.Burst, right);
    }
}

using Engine;
using vettle;

/// <summary>How every new weapon is shown: it comes up, and confetti flies from the left and then from the right.</summary>
static class NewWeapon
{
    const float Rises = .2f, Depth = 3, SecondPopper = 1;

    public static void Show(WeaponDefine weapon, Node place, Node left, Node right)
    {
        if (Resources.Load<Node>($"Weapon/RewardWeapon/{weapon.id}")?.Instantiate(place) is { } model)
        {
            var at = model.LocalPosition;
            model.LocalPosition = at with { Y = at.Y - Depth };
            model.MoveLocalTo(at, Rises).With(Easing.OutBack);
        }
        left.Burst();
        Tween.After(SecondPopper, right.Burst, right);
    }
}

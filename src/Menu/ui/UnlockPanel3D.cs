using Engine;

/// <summary>Weapons on a strip, a page each. The one that is seen turns, and all others wait for that.</summary>
public sealed class UnlockPanel3D : Component
{
    public ScrollView3DUtil scrollView3D = null!;
    public string path = "Weapon/RewardWeapon";         // of their models

    TouchHelp?[] models = [];

    protected override void Created() => scrollView3D.OnPageChange += SetWeaponRotate;

    /// <summary>Puts weapons there in place of those before, and shows one of them.</summary>
    public void BatchActive(IReadOnlyList<int> weapons, int first = 0)
    {
        foreach (var old in scrollView3D.transContent.Children) old.Destroy();
        models = [.. weapons.Select(Stand)];
        scrollView3D.SetMaxIndex(weapons.Count);
        scrollView3D.SetIndex(first);
    }

    TouchHelp? Stand(int weapon, int page)
    {
        if (Resources.Load<Node>($"{path}/{weapon}")?.Instantiate(scrollView3D.transContent) is not { } model)
        {
            Log.Once($"Weapon {weapon} has no model for the stage.");
            return null;
        }
        model.LocalPosition = new(page * scrollView3D.SingleItemWidth, 0, 0);
        return model.Add<TouchHelp>();
    }

    void SetWeaponRotate(int page)
    {
        for (int i = 0; i < models.Length; i++)
        {
            if (models[i] is not { } model) continue;
            model.canRotate = i == page;
            if (i != page) model.Node.LocalAngles = default;
        }
    }
}

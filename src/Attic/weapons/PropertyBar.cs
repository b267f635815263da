using Engine;
using vettle;

/// <summary>Compares weapons in one respect by small lights in a row: as many are lit as the weapon deserves.</summary>
public sealed class PropertyBar : Component
{
    public Node light = null!;                  // is copied for each
    public int count = 8;

    readonly List<Node> lights = [];

    protected override void Created()
    {
        float wide = light.Rect!.Width + 3;
        for (int i = 0; i < count; i++)
        {
            var copy = light.Instantiate(Node);
            copy.Rect!.At += new System.Numerics.Vector2(wide * i, 0);
            copy.Shown = true;
            lights.Add(copy.Find("lit")!);
        }
        light.Shown = false;
    }

    public void SetPropertyVaule(int value)
    {
        for (int i = 0; i < lights.Count; i++) lights[i].Shown = i < value;
    }

    /// <summary>Counts in steps from the weakest weapon of a type to the best. An arrow is slower than any bullet.</summary>
    public void Compare(WeaponDefine weapon) => SetPropertyVaule(Node.Parent!.Name switch
    {
        "loaded" => weapon.displayBulletSpeed - 1,
        "ready" => (int)MathF.Round(24 - 50 * weapon.displayPrepareSpeed),
        "speed" => Math.Max((weapon.displayBulletSpeed - 130) / 20, 1),
        _ => 1 + weapon.displayScopeFOV / 7,
    });
}

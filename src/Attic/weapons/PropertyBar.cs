using Engine;
using vettle;

/// <summary>Compares weapons by small lights in a row: as many are lit as the weapon deserves.</summary>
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

    // Steps from the weakest weapon to the best, in the order in which the fair has hung them up.
    public static int PrepareSpeed(WeaponDefine weapon) => (int)MathF.Floor((2.5f / weapon.displayPrepareSpeed - 1) / .12f + 1);
    public static int BulletSpeed(WeaponDefine weapon) => (weapon.displayBulletSpeed - 432) / 64;
    public static int Magnification(WeaponDefine weapon) => (int)MathF.Round((weapon.displayScopeFOV / 100f + .15f) / .14f);
    public static int AttackRange(WeaponDefine weapon) => Wide(weapon.displayScopeFOV);
    public static int CartridgeCapacity(WeaponDefine weapon) => Wide(weapon.displayBulletSpeed);
    static int Wide(int value) => (int)MathF.Round((value + 1.3f) / 1.35f - 1);
}

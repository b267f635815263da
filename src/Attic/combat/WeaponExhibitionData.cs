using System.Numerics;
using Engine;

/// <summary>How a gun of the night shift is shown in another lobby: in a row, or alone when it has been bought. Ours has layouts for that.</summary>
public static class WeaponExhibitionData
{
    public enum ExhibitionModelType { MainPanelExhibition, MainPanelBuy }

    public readonly record struct ModelData(Vector3 postion, Vector3 rotation, Vector3 scale);

    public static ModelData GetModelData(int weaponId, ExhibitionModelType type)
    {
        if (weaponId is 35 or >= 40 and <= 49) return type == ExhibitionModelType.MainPanelExhibition
            ? new(Vector3.One, default, Vector3.One) : new(new(320, 568, 98), default, new(weaponId == 41 ? .9f : 1));
        Log.Error($"Model data error:weaponId:{weaponId}::{type}");
        return default;
    }
}

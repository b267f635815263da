using System.Numerics;
using Engine;

/// <summary>The parts that a player carries besides the weapon.</summary>
public enum EquipType { Arm, Bow, Arrow, Crosshair }

/// <summary>Brings a part of the player's equipment by its name.</summary>
public class EquipPrefabLoader
{
    static readonly string[] folders = ["Prefabs/Arm", "Prefabs/Bow", "Prefabs/Arrow", "Prefabs/Crosshairs"];

    public string mPrefabName = "", mPrefabPath = "";
    public EquipType mEquipType;

    /// <summary>The template of a part.</summary>
    public static string PathOf(string name, EquipType kind) => $"{folders[(int)kind]}/{name}";

    /// <summary>Says what comes next; what is on its way already still arrives.</summary>
    public void init(string asset_name, DetectHardware hardwareConfig, EquipType equip) =>
        (mPrefabName, mEquipType, mPrefabPath) = (asset_name, equip, PathOf(asset_name, equip));

    /// <summary>Loads it over several steps, hangs it under a root, and hands it over; none when it is missing.</summary>
    public virtual void LoadAsync(Node? root, Action<Node?>? OnLoaded)
    {
        if (mPrefabPath != "") Routine.Start(Load(mPrefabPath, root, OnLoaded));
    }

    static IEnumerator<Wait> Load(string path, Node? root, Action<Node?>? done)
    {
        var loading = Resources.LoadLater<Node>(path);
        yield return Wait.For(loading);
        if (loading.Result == null) Log.Error($"There is no equipment {path}.");
        var made = loading.Result?.Instantiate();
        if (made != null) Hang(made, root);
        done?.Invoke(made);
    }

    static void Hang(Node part, Node? root)
    {
        part.LocalPosition = Vector3.Zero;
        if (!root.Exists()) return;
        part.SetParent(root, keepWorld: false);
        part.SetLayer(root.Layer);
    }
}

using Engine;

/// <summary>Brings a piece of equipment in another skin.</summary>
public interface IEquipLoader
{
    void init(string asset_name, string skin_name, EquipType equip);
    void loadAsync(Node? root, Action<Node?>? OnLoaded);
    Node? loadSync(Node? root);
}

/// <summary>Its skin is a material that lies beside it. Without one it looks as it was made.</summary>
public sealed class EquipLoader : IEquipLoader
{
    string part = "", skin = "";
    EquipType kind;

    public void init(string asset_name, string skin_name, EquipType equip) => (part, skin, kind) = (asset_name, skin_name, equip);

    /// <summary>Reads it beside the game first.</summary>
    public void loadAsync(Node? root, Action<Node?>? OnLoaded)
    {
        if (part != "") Routine.Start(Load(root, OnLoaded));
    }

    IEnumerator<Wait> Load(Node? root, Action<Node?>? OnLoaded)
    {
        yield return Wait.For(Resources.LoadLater<Node>(EquipPrefabLoader.PathOf(part, kind)));
        OnLoaded?.Invoke(loadSync(root));
    }

    public Node? loadSync(Node? root)
    {
        var made = part == "" ? null : EquipPrefabLoader.Make(part, kind, root);
        if (made != null) loadSkin(made);
        return made;
    }

    public void loadSkin(Node Obj)
    {
        if (skin == "" || Resources.Load<Material>(EquipPrefabLoader.PathOf(skin, kind)) is not { } material) return;
        foreach (var mesh in Obj.GetAll<Mesh>()) mesh.Material = material;
    }
}

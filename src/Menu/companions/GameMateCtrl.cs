using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>A friend on her stage. What she doesn't have yet is bare wood; it takes its colour when it is whole.</summary>
public sealed class GameMateCtrl : Component
{
    /// <summary>Seconds until a new piece has all its colour.</summary>
    public const float Colours = .7f;

    static readonly Material matStandard = new();

    public Material matCartoon = new();               // of what is missing

    GameMateDefine? curGameMate;
    List<Mesh> goEquipments = [];               // in the order of the table; none when it has others than the model
    Node? rising;

    protected override void Created() => Messenger.AddListener(MsgType.SET_MATE_EQUIPMENT, SetMateEquipmentInfo);
    protected override void Destroyed() => Messenger.RemoveListener(MsgType.SET_MATE_EQUIPMENT, SetMateEquipmentInfo);

    public void OnInit(GameMateDefine mate)
    {
        curGameMate = mate;
        if (Player.instance.MateState(mate.ID) == MateState.MateOwn) return;
        var pieces = Node.Children.Select(static n => n.Get<Mesh>()).OfType<Mesh>().ToList();
        if (pieces.Count != mate.equipments.Count)
        {
            Log.Once($"Companion {mate.ID} has {mate.equipments.Count} pieces, and her model {pieces.Count}.");
            return;
        }
        goEquipments = pieces;
        for (int i = 0; i < pieces.Count; i++) if (!Player.instance.IsSeenWhole(mate.equipments[i])) pieces[i].Material = matCartoon;
    }

    void SetMateEquipmentInfo(int id, bool complete)
    {
        if (curGameMate?.equipments.IndexOf(id) is not { } at || at < 0 || at >= goEquipments.Count) return;
        var piece = goEquipments[at];
        if (!complete) piece.Material = matCartoon;
        else if (piece.Material == matCartoon) Colour(piece);
    }

    /// <summary>The colour rises from her feet, and she looks at what she has got.</summary>
    void Colour(Mesh piece)
    {
        var paint = piece.Material = matCartoon.Copy();
        Tween.Number(0, 1, Colours, share => paint.Values["_Amount"] = new(share), Node).Then(() => piece.Material = matStandard);
        if (rising.Exists()) return;            // several pieces are whole at once
        rising = Show("Painted");
        Do("look", "colour_rises");
    }

    public void Greet() => Do("greet", $"friend_{curGameMate!.name.ToLowerInvariant()}");
    public void ComeAlong() => Do("along", "friend_along");

    /// <summary>She has everything.</summary>
    public void Feast()
    {
        Show("Feast");
        Do("feast", "feast");
    }

    void Do(string trigger, string sound)
    {
        Get<Machine>()?.Trigger(trigger);
        Core.Sound.Play(sound);
    }

    /// <summary>At her feet.</summary>
    Node? Show(string effect)
    {
        var node = Resources.Load<Node>("Prefabs/GameMate/" + effect)?.Instantiate(Node.Parent);
        node?.Destroy(node.EffectLength());
        return node;
    }
}

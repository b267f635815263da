using System.Numerics;
using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>A friend on her stage. What she doesn't have yet are pyjamas; it takes its colour when it is whole.</summary>
public sealed class GameMateCtrl : Component
{
    /// <summary>Seconds until a new piece has all its colour.</summary>
    public const float Colours = .7f;

    const int Many = 5;                         // clicks until she can't hold herself any more
    const float Row = 1;                        // seconds between two of them
    const float Fade = .1f;

    static readonly Vector2 face = new(.5f, .68f), farthest = new(-60, 40);         // where her head is on the screen, and how far it turns from edge to edge

    /// <summary>What she does when she is clicked, one after another, and what is heard, her own voice if nothing else. The first is the one of her number.</summary>
    static readonly (string Does, string? Says)[] answers =
        [("hop", "friend_laugh"), ("cheer", "friend_cheer"), ("duck", "ouch_wood"), ("sulk", "call_oh_no"), ("bow", null), ("gasp", "friend_gasp")];

    static readonly Material matStandard = new();

    public Material matCartoon = new();               // of what is missing

    GameMateDefine? curGameMate;
    List<Mesh> goEquipments = [];               // in the order of the table; none when it has others than the model
    Node? rising, head;
    int answered, clicks;
    float clickedAt;
    Vector2 looks;                              // where she looks, in degrees
    Quaternion posed, turned;                   // her head, as she moves it, and with that

    protected override void Created() => Messenger.AddListener(MsgType.SET_MATE_EQUIPMENT, SetMateEquipmentInfo);
    protected override void Destroyed() => Messenger.RemoveListener(MsgType.SET_MATE_EQUIPMENT, SetMateEquipmentInfo);

    public void OnInit(GameMateDefine mate)
    {
        (curGameMate, answered, head) = (mate, mate.ID, Node.FindDeep("head"));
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

    string Voice => $"friend_{curGameMate!.name.ToLowerInvariant()}";

    public void Greet() => Do("greet", Voice);
    public void ComeAlong() => Do("along", "friend_along");

    /// <summary>She has everything.</summary>
    public void Feast(string sound = "feast")
    {
        Show("Feast");
        Do("feast", sound);
    }

    /// <summary>She was clicked, and does something else each time. Who can't stop makes her leap for joy, and nothing breaks that off.</summary>
    public void Answer()
    {
        clicks = Time.Now - clickedAt < Row ? clicks + 1 : 1;
        clickedAt = Time.Now;
        Node.Parent!.Bump(1.06f);
        if (Get<Machine>()?.State == "feast")
        {
            clicks = 0;
            Show("Painted");
            Core.Sound.Play("friend_laugh");
        }
        else if (clicks >= Many) Feast("friend_cheer");
        else
        {
            var (does, says) = answers[answered++ % answers.Length];
            Do(does, says ?? Voice);
        }
    }

    void Do(string state, string sound)
    {
        Get<Machine>()?.Play(state, over: Fade);
        Core.Sound.Play(sound);
    }

    /// <summary>While she has nothing else to do, her head turns to the pointer.</summary>
    protected override void LateUpdate()
    {
        if (head == null) return;
        var at = Get<Machine>()?.State == "idle" ? QV.Util.InputHelper.MousePos01.AsVector2() - face : default;
        looks += (Vector2.Clamp(at, new(-.5f), new(.5f)) * farthest - looks) * .1f;
        if (head.LocalRotation != turned) posed = head.LocalRotation;
        head.LocalRotation = Angles.Turn(looks.Y, looks.X) * posed;
        turned = head.LocalRotation;
    }

    /// <summary>At her feet.</summary>
    Node? Show(string effect)
    {
        var node = Resources.Load<Node>("Prefabs/GameMate/" + effect)?.Instantiate(Node.Parent);
        node?.Destroy(node.EffectLength());
        return node;
    }
}

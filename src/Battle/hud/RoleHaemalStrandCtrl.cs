using Engine;

/// <summary>Shows over the head of somebody with several lives how many hits are left before the last one.</summary>
public sealed class RoleHaemalStrandCtrl : Component
{
    const float Above = 3.4f;                   // the joint is the neck

    public Node? bonePoint;                     // over which it floats; none: the head

    HaemalStrandInfo? haemalStrandInfo;

    public void Init(int life)
    {
        haemalStrandInfo = Resources.Load<Node>("UnPack/HaemalStrand")?.Instantiate(Node).Get<HaemalStrandInfo>();
        haemalStrandInfo?.OnInit(life);
        bonePoint ??= Node.FindDeep("head");
    }

    public void OnBeingHit(int life) => haemalStrandInfo?.OnBeingHit(life);

    protected override void LateUpdate()
    {
        if (haemalStrandInfo is not { Node: { IsShown: true } bar } || bonePoint == null || Camera.Main is not { } eye) return;
        var at = bonePoint.Position;
        (bar.Position, bar.Rotation) = (at with { Y = at.Y + Above }, eye.Node.Rotation);
    }
}

/// <summary>A row of cells, one for each hit that somebody bears. It comes into view with a hit, and breaks with the last cell.</summary>
public sealed class HaemalStrandInfo : Component
{
    const float Waits = .5f, Drains = .2f;

    public Rect mContentBG = null!;             // grows with the cells
    public Node row = null!, cell = null!;      // cell is a template
    public Node? goFX;                          // flies off when nothing is left
    public float spacing = 47;

    readonly List<Slider> cells = [];

    public void OnInit(int life)
    {
        for (int i = 1; i < life; i++) cells.Add(cell.Instantiate(row).Get<Slider>()!);
        mContentBG.Width += spacing * cells.Count;
        Node.Shown = false;
    }

    /// <summary>Empties a cell.</summary>
    /// <param name="mCurrHp">Lives that are left.</param>
    public void OnBeingHit(int mCurrHp)
    {
        if (mCurrHp <= 0 || mCurrHp > cells.Count) return;
        Node.Shown = true;
        var hit = cells[mCurrHp - 1];
        Tween.After(Waits, () => Tween.To(hit, static c => c.Value, static (c, v) => c.Value = v, 0, Drains).Then(() =>
        {
            if (mCurrHp == 1) Break();
        }), Node);
    }

    void Break()
    {
        if (goFX?.Instantiate() is { } effect)
        {
            effect.Position = Node.Position;
            effect.Destroy(effect.EffectLength());
        }
        Tween.After(Waits, () => Node.Shown = false, Node);
    }
}

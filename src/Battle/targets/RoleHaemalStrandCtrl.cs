using Engine;

/// <summary>Shows over the head of somebody with several lives how many hits are left before the last one.</summary>
public sealed class RoleHaemalStrandCtrl : Component
{
    const float Above = 3.1f;                   // the joint is the neck
    const float High = .8f, Free = .89f;        // half a heart; the part of the screen below the score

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
        if (haemalStrandInfo is not { Node: { IsShown: true } bar } || bonePoint == null || Camera.Seeing is not { } eye) return;
        var at = bonePoint.Position;
        at.Y += Above;
        var seen = eye.ToScreen(at);
        float hidden = eye.ToScreen(at + eye.Node.Up * High).Y - Free * Camera.ScreenHeight;
        if (hidden > 0 && seen.Z > 0) at = eye.FromScreen(seen with { Y = seen.Y - hidden });
        (bar.Position, bar.Rotation) = (at, eye.Node.Rotation);
    }
}

/// <summary>
/// A heart for each hit that somebody bears before the last one. They come into view with a hit: one breaks, and the last one beats. A boss has one
/// for the last hit, too, and his are there from the start, until all are broken.
/// </summary>
public sealed class HaemalStrandInfo : Component
{
    const float Beats = .35f, Stays = 1.5f;
    const int AllBeats = 3;

    public Node row = null!, cell = null!;      // cell is a template: a whole heart and a broken one
    public bool ofBoss;

    readonly List<Node> cells = [];

    public void OnInit(int life)
    {
        for (int i = 0; i < HeartsOf(life); i++) cells.Add(cell.Instantiate(row));
        Node.Shown = ofBoss;
    }

    int HeartsOf(int life) => ofBoss ? life : life - 1;

    /// <summary>Breaks a heart, or several if a blast has cost them.</summary>
    /// <param name="mCurrHp">Lives that are left.</param>
    public void OnBeingHit(int mCurrHp)
    {
        int left = HeartsOf(mCurrHp);
        if (left < 0 || left >= cells.Count) return;
        Node.Shown = true;
        for (int i = left; i < cells.Count && cells[i].Children[0] is { Shown: true } whole; i++)
        {
            var broken = cells[i].Children[1];
            (whole.Shown, broken.Shown) = (false, true);
            broken.Bump(1.5f);
        }
        if (left == 1) for (int i = 1; i <= AllBeats; i++) Tween.After(i * Beats, () => cells[0].Bump(1.4f), Node);
        if (left == 0) Tween.After(Stays, () => Node.Shown = false, Node);
    }
}

using Engine;

/// <summary>A gun sinks as long as somebody stands behind it in the picture: whoever is closest must be seen. The aim stays where it is.</summary>
public sealed class GivesWay : Component
{
    const float Left = .38f, Right = .92f, Top = .42f;      // shares of the picture that a gun hides
    const float Deep = .13f, Speed = .5f;                   // units, and units a second

    float high, sunk;

    protected override void Started() => high = Node.LocalPosition.Y;

    protected override void Update()
    {
        float to = HidesSomebody() ? Deep : 0;
        if (sunk == to) return;
        sunk += Math.Clamp(to - sunk, -Speed * Time.Delta, Speed * Time.Delta);
        Node.LocalPosition = Node.LocalPosition with { Y = high - sunk };
    }

    static bool HidesSomebody()
    {
        if (Camera.Main is not { } eye || TargetManager.Instance(null) is not { Battle.CurPlayer: { } player } targets) return false;
        foreach (var target in targets.GetRoundTargets(player.curRound))
            if (target is { IsDead: false, m_objShape.IsShown: true } && eye.ToViewport(target.transCenter.Position) is { Z: > 0, X: > Left and < Right, Y: > 0 and < Top }) return true;
        return false;
    }
}

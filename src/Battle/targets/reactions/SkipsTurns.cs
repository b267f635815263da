using System.Globalization;
using Engine;
using vettle;

/// <summary>
/// Lets a machine that serves one place after the other do nothing for nobody: "call 3.6 SkipWithout 12 13: 7.2" goes on at 7.2 when nobody is left at these places.
/// </summary>
public sealed class SkipsTurns : Component
{
    public void SkipWithout(string text)
    {
        if (text.Split(':') is not [var places, var next] || Get<ClipPlayer>()?.States.FirstOrDefault(static s => s.IsPlaying) is not { } movement) return;
        if (Array.Exists(places.Split(' '), IsTaken)) return;
        Get<SoundSource>()?.Stop();
        movement.Time = float.Parse(next, CultureInfo.InvariantCulture);
    }

    bool IsTaken(string place) => Node.FindDeep(place) is { } node &&
        TargetManager.Instance(null)?.GetAllTargets().Exists(t => !t.IsDead && t.m_objShape.Parent == node) == true;
}

using System.Globalization;
using Engine;
using vettle;

/// <summary>
/// Lets a machine that serves one place after the other do nothing for nobody: "call 3.6 SkipWithout 12 13: 7.2" goes on at 7.2 when nobody is left at these places.
/// Machines that keep step, as two doors and a bear who looks at them, only go on when all of them agree.
/// </summary>
public sealed class SkipsTurns : Component
{
    const float Glides = .2f;                       // seconds from the pose in which it is

    float agreed = -1;                              // when it last had nobody to serve

    ClipState? Movement => Get<ClipPlayer>()?.States.FirstOrDefault(static s => s.IsPlaying);

    public void SkipWithout(string text)
    {
        if (text.Split(':') is not [var places, var next] || Array.Exists(places.Split(' '), IsTaken)) return;
        agreed = Time.Now;
        SkipsTurns[] all = [.. Others().Where(KeepsStep), this];
        if (Array.TrueForAll(all, o => o.agreed == agreed)) foreach (var one in all) one.GoOnAt(float.Parse(next, CultureInfo.InvariantCulture));
    }

    void GoOnAt(float time)
    {
        if (Movement is not { } movement) return;
        Get<SoundSource>()?.Stop();
        var player = Get<ClipPlayer>()!;
        player.Stop();
        movement.Time = time;
        player.Play(movement.Name, Glides);
    }

    IEnumerable<SkipsTurns> Others() => All.Select(static t => t.m_aniEventCtrl?.Get<SkipsTurns>()).OfType<SkipsTurns>().Where(o => o != this);

    bool KeepsStep(SkipsTurns other) => Movement is { } own && other.Movement is { } its && its.Length == own.Length && MathF.Abs(its.Time - own.Time) < 2 * Time.Step;

    bool IsTaken(string place) => Node.FindDeep(place) is { } node && All.Any(t => !t.IsDead && t.m_objShape.Parent == node);

    static IEnumerable<TargetObject> All => TargetManager.Instance(null)?.GetAllTargets() ?? [];
}

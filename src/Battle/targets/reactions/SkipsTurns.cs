using System.Globalization;
using Engine;
using vettle;

/// <summary>
/// Lets a machine that serves one place after the other do nothing for nobody: "call 3.6 SkipWithout 12 13: 7.2" goes on at 7.2 when nobody is left at these places.
/// Machines that keep step, as two doors and a bear who looks at them, go on together, when all of them have said so. With nobody left on any of them there is no hurry.
/// </summary>
public sealed class SkipsTurns : Component
{
    const float Glides = .2f;                       // seconds from the pose in which it is

    float free = -1;                                // when it last had nobody to serve

    ClipState? Movement => Get<ClipPlayer>()?.States.FirstOrDefault(static s => s.IsPlaying);

    static IEnumerable<TargetObject> Targets => TargetManager.Instance(null)?.GetAllTargets() ?? [];

    public void SkipWithout(string text)
    {
        if (text.Split(':') is not [var places, var next] || Movement is not { } own || Array.Exists(places.Split(' '), IsTaken)) return;
        free = Time.Now;
        SkipsTurns[] all = [.. Targets.Select(static t => t.m_aniEventCtrl.Exists() ? t.m_aniEventCtrl.Get<SkipsTurns>() : null).OfType<SkipsTurns>().Where(o => o.KeepsStepWith(own))];
        if (Array.TrueForAll(all, o => o.free == free) && Array.Exists(all, static o => o.IsNeeded)) Array.ForEach(all, o => o.GoOnAt(float.Parse(next, CultureInfo.InvariantCulture)));
    }

    bool IsTaken(string place) => Node.FindDeep(place) is { } node && Targets.Any(t => !t.IsDead && t.m_objShape.Parent == node);

    bool IsNeeded => Targets.Any(t => t is { IsDead: false, IsFriend: false } && t.m_objShape.IsBelow(Node));

    bool KeepsStepWith(ClipState other) => Movement is { } own && own.Length == other.Length && MathF.Abs(own.Time - other.Time) < 2 * Time.Step;

    void GoOnAt(float time)
    {
        var (player, movement) = (Get<ClipPlayer>()!, Movement!);
        Get<SoundSource>()?.Stop();
        player.Stop();
        movement.Time = time;
        player.Play(movement.Name, Glides);
    }
}

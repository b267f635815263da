using Engine;

/// <summary>Turns the wheel of a gun, and what works before it, for as long as it fires. Then both run out.</summary>
public sealed class Crank : Component
{
    const float Holds = .1f, RunsOut = .25f;

    readonly List<ClipState> moving = [];
    float left, speed;

    public SoundSource? rattle;

    protected override void Started()
    {
        foreach (var player in Node.GetAll<ClipPlayer>())
            foreach (string name in (ReadOnlySpan<string>)["turns", "works"])
            {
                if (player[name] is not { } state) continue;
                state.Speed = 0;
                player.Play(name);
                moving.Add(state);
            }
    }

    /// <summary>It is being turned in this step.</summary>
    public void Turn() => left = Holds;

    protected override void Update()
    {
        if (left <= 0 && speed == 0) return;
        left -= Time.Delta;
        speed = left > 0 ? 1 : MathF.Max(speed - Time.Delta / RunsOut, 0);
        foreach (var state in moving) state.Speed = speed;
        if (rattle == null) return;
        rattle.Pitch = MathF.Max(speed, .3f);
        if (speed > 0 && !rattle.IsPlaying) rattle.Play();
        else if (speed == 0) rattle.Stop();
    }
}

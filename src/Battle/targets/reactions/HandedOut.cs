using Engine;

/// <summary>Whoever takes a fallen one's place may be handed out: hands that stand in the same field open, and then go on with their work.</summary>
public sealed class HandedOut : Component
{
    public string By = "";              // the node of the hands, whose clip ends with "gives"

    protected override void Enabled()
    {
        if (World.Find(By)?.Get<ClipPlayer>() is not { } hands) return;
        foreach (var clip in hands.States)
            if (clip.Name.EndsWith("gives", StringComparison.Ordinal)) hands.Play(clip.Name);
    }
}

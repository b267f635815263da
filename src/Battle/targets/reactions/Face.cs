using System.Numerics;
using Engine;

/// <summary>
/// Whoever carries targets and has a face feels a shot that was meant for them. It brings nothing, but he ducks for a moment, and says so as
/// one does who is of wood, felt or tin.
/// </summary>
public sealed class Face : Component
{
    const float Ducks = .5f, Deep = .1f;

    SoundSource? voice;
    Tween? ducks;

    protected override void Created()
    {
        foreach (string of in (string[])["wood", "cloth", "metal"]) Resources.Load<SoundClip>("Sound/ouch_" + of);          // nobody waits for them later
    }

    public void Feel(EnvMaterials skin)
    {
        voice ??= (SoundSource)Node.Add(new SoundSource { Placed = true });
        voice.Clip = Resources.Load<SoundClip>("Sound/ouch_" + skin switch { EnvMaterials.wood => "wood", EnvMaterials.metal => "metal", _ => "cloth" });
        voice.Play();
        ducks?.Cancel();
        ducks = Tween.Number(0, 1, Ducks, k =>
        {
            float flat = Deep * MathF.Exp(-4 * k) * MathF.Sin(3 * MathF.PI * k);
            Node.LocalScale = new(1 + flat / 2, 1 - flat, 1 + flat / 2);
        }, Node);
    }
}

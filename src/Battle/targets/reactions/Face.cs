using System.Numerics;
using Engine;

/// <summary>
/// Whoever carries targets and has a face feels a shot that was meant for them. It brings nothing, but he ducks for a moment, and says so as
/// one does who is of wood, felt or tin. What falls from his hands he minds: he looks up, and shakes his head.
/// </summary>
public sealed class Face : Component
{
    const float Ducks = .5f, Deep = .1f;
    const float Minds = 2.8f, Up = 16, Aside = 24, Shakes = 4;     // seconds, degrees; most of it when the camera is back

    public string Head = "";            // the part of his model that can be shaken, with nothing on it

    SoundSource? voice;
    Tween? ducks, minds;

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

    /// <summary>Something that he carries was hit.</summary>
    public void Mind()
    {
        if (Head == "" || Node.FindDeep(Head) is not { } head) return;
        minds?.Cancel();
        minds = Tween.Number(0, 1, Minds, k =>
        {
            float most = MathF.Sin(MathF.PI * k);
            head.LocalAngles = new(Up * most, Aside * most * MathF.Sin(Shakes * MathF.Tau * k), 0);
        }, head);
    }
}

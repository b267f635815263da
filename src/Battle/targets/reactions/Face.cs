using System.Numerics;
using Engine;

/// <summary>
/// Whoever carries targets and has a face feels a shot that was meant for them. It brings nothing, but he ducks for a moment, and says so as
/// one does who is of wood, felt or tin. Who has a clip "felt" beside this plays it instead, and then goes on with what he does all the time.
/// What falls from his hands he minds: he looks up, and shakes his head.
/// </summary>
public sealed class Face : Component
{
    const float Ducks = .5f, Deep = .1f, Turns = .1f;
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
        if (Answer() is { } answer)
        {
            ducks = answer;
            return;
        }
        ducks = Tween.Number(0, 1, Ducks, k =>
        {
            float flat = Deep * MathF.Exp(-4 * k) * MathF.Sin(3 * MathF.PI * k);
            Node.LocalScale = new(1 + flat / 2, 1 - flat, 1 + flat / 2);
        }, Node);
    }

    /// <summary>His own way to take it, from its start however often he is hit.</summary>
    Tween? Answer()
    {
        if (Node.Get<ClipPlayer>() is not { } player || player["felt"] == null) return null;
        player.Rewind();
        player.Stop("felt");
        return Tween.After(player.Play("felt", Turns), GoOn, Node);

        void GoOn()
        {
            if (player.IsPlaying) return;               // something else has happened to him
            player.Rewind();
            player.Play();
        }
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

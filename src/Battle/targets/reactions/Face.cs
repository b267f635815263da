using System.Numerics;
using Engine;

/// <summary>
/// Whoever carries targets and has a face feels a shot that was meant for them. It brings nothing, but he ducks for a moment, and says so as
/// one does who is of wood, felt or tin. Who has a clip "felt" beside this plays it instead, and then goes on with what he does all the time.
/// What falls from his hands he minds: he looks up and shakes his head, and plays a clip "minds" if he has one. When all is over, he takes it
/// with humour.
/// </summary>
public sealed class Face : Component
{
    const float Ducks = .5f, Deep = .1f, Turns = .1f;
    const float Seen = 3;            // a longer answer would be cut short by the result
    const float Minds = 2.8f, Up = 16, Aside = 24, Shakes = 4;     // seconds, degrees; most of it when the camera is back

    public string Head = "";            // the part of his model that can be shaken, with nothing on it

    SoundSource? voice;
    Tween? ducks, minds;

    protected override void Created()
    {
        foreach (string of in (string[])["wood", "cloth", "metal"]) Resources.Load<SoundClip>("Sound/ouch_" + of);          // nobody waits for them later
    }

    /// <summary>He still answers.</summary>
    public bool IsBusy => ducks is { IsDone: false } || minds is { IsDone: false };

    public void Feel(EnvMaterials skin)
    {
        voice ??= (SoundSource)Node.Add(new SoundSource { Placed = true });
        voice.Clip = Resources.Load<SoundClip>("Sound/ouch_" + skin switch { EnvMaterials.wood => "wood", EnvMaterials.metal => "metal", _ => "cloth" });
        voice.Play();
        if (!Answers("felt")) Duck();
    }

    /// <summary>His last word, without a sound of pain.</summary>
    public void Laugh()
    {
        if (Node.Get<ClipPlayer>()?["felt"] is { } answer)
        {
            if (answer.Length < Seen) Answers("felt");
        }
        else if (Node.LocalScale == Vector3.One) Duck();            // others are hidden, or busy
    }

    void Duck()
    {
        ducks?.Cancel();
        ducks = Tween.Number(0, 1, Ducks, k =>
        {
            float flat = Deep * MathF.Exp(-4 * k) * MathF.Sin(3 * MathF.PI * k);
            Node.LocalScale = new(1 + flat / 2, 1 - flat, 1 + flat / 2);
        }, Node);
    }

    /// <summary>His own way to take it, from its start however often he is hit.</summary>
    bool Answers(string clip)
    {
        if (Node.Get<ClipPlayer>() is not { } player || player[clip] == null) return false;
        ducks?.Cancel();
        player.Rewind();
        player.Stop(clip);
        ducks = Tween.After(player.Play(clip, Turns), GoOn, Node);
        return true;

        void GoOn()
        {
            if (player.IsPlaying || player.States[0].Name == "felt") return;        // something else has happened to him, or he does nothing else
            player.Rewind();
            player.Play();
        }
    }

    /// <summary>Something that he carries was hit.</summary>
    public void Mind()
    {
        Answers("minds");
        if (Head == "" || Node.FindDeep(Head) is not { } head) return;
        minds?.Cancel();
        minds = Tween.Number(0, 1, Minds, k =>
        {
            float most = MathF.Sin(MathF.PI * k);
            head.LocalAngles = new(Up * most, Aside * most * MathF.Sin(Shakes * MathF.Tau * k), 0);
        }, head);
    }
}

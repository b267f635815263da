using System.Numerics;
using Engine;

/// <summary>
/// Whoever carries targets and has a face feels a shot that was meant for them. It brings nothing, but he ducks for a moment, and says so as
/// one does who is of wood, felt or tin. Who has a clip "felt" beside this plays it instead, and then goes on with what he does all the time.
/// What falls from his hands he minds: he looks up and shakes his head, and plays a clip "minds" if he has one. When all is over, he takes it
/// with humour. His eyes tell all of that, too, if his model can close them: nothing that he carries moves with them.
/// </summary>
public sealed class Face : Component
{
    const float Ducks = .5f, Deep = .1f, Turns = .1f;
    const float Seen = 3;            // a longer answer would be cut short by the result
    const float Minds = 2.8f, Up = 16, Turn = 24, Shakes = 4;     // seconds, degrees; most of it when the camera is back

    const float Aside = .16f;                   // how far eyes go to one side, in shares of half their width

    const float Shut = .6f;                     // from there on, only the lids of his model are left

    /// <summary>How far eyes are open, by seconds: they are shut tight, open wide, and laugh.</summary>
    static readonly (float At, float Open)[] giggle =
        [(0, 1), (.06f, .1f), (.42f, .1f), (.52f, 1.15f), (.72f, 1.1f), (.8f, .1f), (1.7f, .1f), (1.8f, 1)];

    /// <summary>The same for whoever looks after something: he blinks twice, most likely when the player is back to see it.</summary>
    static readonly (float At, float Open)[] wonder =
        [(0, 1), (.06f, .1f), (.2f, .1f), (.32f, 1.2f), (1.2f, 1.2f), (1.27f, .1f), (1.34f, 1.1f), (1.5f, 1.1f), (1.57f, .1f), (1.66f, 1), (2.2f, 1)];

    public string Head = "";            // the part of his model that can be shaken, with nothing on it

    SoundSource? voice;
    Tween? ducks, minds, looks;
    (Node Node, Vector3 Home, float Wide)[]? eyes;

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
        Look(giggle);
        if (!Answers("felt")) Duck();
    }

    /// <summary>Pairs of eyes that his model can close, his own and those of whoever belongs to him.</summary>
    (Node Node, Vector3 Home, float Wide)[] Eyes()
    {
        if (Node.GetAbove<Mesh>() is not { Data: { } data } mesh) return [];
        return [.. mesh.Parts.Index().Where(p => p.Item.Name.StartsWith("eyes-", StringComparison.Ordinal) && p.Item.IsBelow(Node))
            .Select(p => (p.Item, p.Item.LocalPosition, data.Parts[p.Index].High.X - data.Parts[p.Index].Low.X))];
    }

    void Look((float At, float Open)[] how, Vector3? after = null)
    {
        eyes ??= Eyes();
        if (eyes.Length == 0) return;
        looks?.Cancel();
        float lasts = how[^1].At;
        looks = Tween.Number(0, lasts, lasts, now =>
        {
            int next = 1;
            while (next < how.Length - 1 && how[next].At < now) next++;
            var (from, to) = (how[next - 1], how[next]);
            float open = float.Lerp(from.Open, to.Open, Math.Clamp((now - from.At) / (to.At - from.At), 0, 1));
            float aside = after == null || now >= lasts ? 0 : Aside * MathF.Min(1, 4 * MathF.Sin(MathF.PI * now / lasts));
            foreach (var (node, home, wide) in eyes)
            {
                node.LocalScale = new(1, open, 1);
                node.Shown = open > Shut;
                var way = after is { } goal ? node.Parent!.ToLocal(goal) - home : default;
                float far = new Vector2(way.X, way.Y).Length();
                node.LocalPosition = far > wide / 8 ? home + new Vector3(way.X, way.Y, 0) * (aside * wide / 2 / far) : home;
            }
        }, Node);
    }

    /// <summary>His last word, without a sound of pain.</summary>
    public void Laugh()
    {
        Look(giggle);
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

    /// <summary>Something that he carries was hit, and he looks where it was.</summary>
    public void Mind(Vector3 place)
    {
        Look(wonder, place);
        Answers("minds");
        if (Head == "" || Node.FindDeep(Head) is not { } head) return;
        minds?.Cancel();
        minds = Tween.Number(0, 1, Minds, k =>
        {
            float most = MathF.Sin(MathF.PI * k);
            head.LocalAngles = new(Up * most, Turn * most * MathF.Sin(Shakes * MathF.Tau * k), 0);
        }, head);
    }
}

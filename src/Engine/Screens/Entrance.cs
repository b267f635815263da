using System.Numerics;

namespace Engine;

/// <summary>
/// Moves a screen as the kit wants it whenever it is shown: what lies behind grows soft, panels spring up, their titles drop
/// onto them, and buttons pop one after another, those first that lead on and back. The main button stirs now and then. All of it runs in real time.
/// </summary>
public sealed class Entrance : Component
{
    enum Kind { Veil, Panel, Title, Button }

    readonly record struct Part(Kind Kind, Node Node, float Start, Vector2 At, Vector3 Scale);

    const float Leaving = .14f, Pause = 2.4f;

    /// <summary>Seconds in which a player sees what has come. Who counts them with <see cref="Component.Later"/> can't be hurried, and so no prize is taken unseen.</summary>
    public const float Seen = .5f;

    public Node? Main, Back;                    // the buttons that lead on and back
    public bool Asks;                           // it comes by itself and wants to know something: no answer counts that was given unread

    readonly List<Part> parts = [];
    float time, left;
    Action? then;

    protected internal override void Enabled()
    {
        time = left = 0;
        then = null;
        if (parts.Count == 0) Gather(Node, inPanel: false);
        Place();
    }

    protected internal override void Disabled()
    {
        time = 10;                              // whoever shows single parts of it later finds them in their places
        left = 0;
        Place();
    }

    internal bool IsLeaving => left > 0;

    /// <summary>Who was busy with something else has hardly seen it.</summary>
    internal bool IsNew => time < Seen;

    void Gather(Node node, bool inPanel)
    {
        Kind? kind = node.Get<Skin>() switch
        {
            { Piece: KitPiece.Panel } when !inPanel => Kind.Panel,
            { Piece: KitPiece.Ribbon } => Kind.Title,
            { Piece: KitPiece.Button } when node.Get<Button>() != null => Kind.Button,
            _ => node.Get<Veil>() != null ? Kind.Veil : null,
        };
        if (kind is { } k)
        {
            float start = k == Kind.Title ? .08f : k == Kind.Button && node != Main && node != Back ? .12f + .05f * parts.Count(p => p.Kind == Kind.Button) : 0;
            parts.Add(new(k, node, start, node.Rect!.At, node.LocalScale));
        }
        foreach (var child in node.Children) Gather(child, inPanel || kind == Kind.Panel);
    }

    /// <summary>Fades and hides the node, and calls back then.</summary>
    public void Leave(Action? after = null)
    {
        if (IsLeaving) return;
        left = Time.Step;
        then = after;
    }

    /// <summary>The same for a panel that doesn't come back: the node is destroyed first.</summary>
    public void Close(Action? after = null) => Leave(() =>
    {
        Node.Destroy();
        after?.Invoke();
    });

    protected internal override void Update()
    {
        time += Time.Step;
        if (left > 0 && (left += Time.Step) > Leaving)
        {
            var call = then;
            Node.Shown = false;
            call?.Invoke();
        }
        else if (left > 0 || time < 1.5f) Place();
        else if (Main.Exists()) Stir(Main, (time - 1.5f) % Pause);
    }

    void Place()
    {
        float gone = left / Leaving;
        Node.GetOrAdd<Group>().Alpha = 1 - gone * gone;
        foreach (var part in parts)
        {
            if (!part.Node.Exists()) continue;
            float at = time - part.Start;
            switch (part.Kind)
            {
                case Kind.Veil: part.Node.Get<Veil>()!.Colour = Color.White.WithAlpha(Math.Clamp(at / .15f, 0, 1)); break;
                case Kind.Panel: part.Node.LocalScale = part.Scale * (float.Lerp(.8f, 1, Spring(at / .28f, 1.7f)) - .1f * gone * gone); break;
                case Kind.Title: part.Node.Rect!.At = part.At + new Vector2(0, 40 * (1 - Spring(at / .2f, 1))); break;
                case Kind.Button: part.Node.LocalScale = part.Scale * MathF.Max(Spring(at / .2f, 1.7f), .01f); break;
            }
        }
    }

    void Stir(Node button, float at)
    {
        if (at > .4f + Time.Step) return;
        var rest = Vector3.One;
        foreach (var part in parts) if (part.Node == button) rest = part.Scale;
        button.LocalScale = rest * (1 + .04f * MathF.Sin(MathF.PI * Math.Clamp(at / .4f, 0, 1)));
    }

    /// <summary>From 0 to 1, a little too far, and back.</summary>
    static float Spring(float k, float swing)
    {
        k = Math.Clamp(k, 0, 1) - 1;
        return 1 + k * k * ((swing + 1) * k + swing);
    }
}

using System.Numerics;
using Engine;

namespace vettle;

/// <summary>Ducks that swim by until he has hit them all, the last ones faster. For a script, which only looks, they dive one by one.</summary>
public sealed class SpotDucks : Component, IPress
{
    const float Speed = 200, Hurries = 60, Apart = 192, Falls = .3f;       // each one that is gone makes the others faster
    const float Tires = 1.45f;                  // seconds until the next one dives for a script
    const string Known = "DUCKS_HIT";

    public Node sight = null!;                  // follows the pointer
    public Node hand = null!;                   // points at a duck until he has hit one, once and for all

    float since;

    /// <summary>Ducks that still swim.</summary>
    public int Left { get; private set; }

    /// <summary>The share that he has hit: 1 when none is left.</summary>
    public float Done => 1 - (float)Left / Node.Children.Count;

    protected override void Created()
    {
        Left = Node.Children.Count;
        hand.Shown = !Settings.Has(Known);
    }

    protected override void Update()
    {
        int all = Node.Children.Count;
        float round = Apart * all, way = (Speed + Hurries * (all - Left)) * Time.Delta;
        Node? first = null;
        for (int i = 0; i < all; i++)
        {
            var duck = Node.Children[i];
            float x = duck.LocalPosition.X + way;
            duck.LocalPosition = duck.LocalPosition with { X = x < round / 2 ? x : x - round };
            if (Swims(duck) && (first == null || MathF.Abs(duck.LocalPosition.X) < MathF.Abs(first.LocalPosition.X))) first = duck;
        }
        sight.Position = new(Input.Pointer, 0);
        if (first == null) return;
        if (hand.Shown) hand.Position = first.Position;
        if (World.IsDriven && (since += Time.Delta) >= Tires) Dive(first);
    }

    public void OnPress(in PointerEvent e)
    {
        if (!Swims(e.Target)) return;
        QVCore.Core.Sound.Play("shot_light");
        QVCore.Core.Sound.Play("hit_plate");
        Settings.Set(Known, 1);
        hand.Shown = false;
        Dive(e.Target);
    }

    public void OnRelease(in PointerEvent e) { }

    static bool Swims(Node duck) => duck.Get<Image>() is { Touch: true };

    void Dive(Node duck)
    {
        since = 0;
        duck.Get<Image>()!.Touch = false;
        duck.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI), Falls);
        duck.ScaleTo(0, Falls).With(Easing.InBack).Then(() => Left--);
    }
}

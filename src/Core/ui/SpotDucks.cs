using System.Numerics;
using Engine;

namespace vettle;

/// <summary>Ducks that swim by below a little show, so that he who waits has something to shoot at.</summary>
public sealed class SpotDucks : Component, IPress
{
    const float Speed = 120, Apart = 132, Falls = .3f;

    /// <summary>One has been hit, and lies down.</summary>
    public Action? Hit { get; set; }

    protected override void Update()
    {
        float round = Apart * Node.Children.Count;
        for (int i = 0; i < Node.Children.Count; i++)
        {
            var duck = Node.Children[i];
            float x = duck.LocalPosition.X + Speed * Time.Delta;
            duck.LocalPosition = duck.LocalPosition with { X = x < round / 2 ? x : x - round };
        }
    }

    public void OnPress(in PointerEvent e)
    {
        QVCore.Core.Sound.Play("shot_light");
        if (e.Target.Parent != Node || e.Target.Get<Image>() is not { Touch: true } duck) return;
        duck.Touch = false;
        QVCore.Core.Sound.Play("hit_plate");
        duck.Node.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI), Falls);
        duck.Node.ScaleTo(0, Falls).With(Easing.InBack).Then(() => Hit?.Invoke());
    }

    public void OnRelease(in PointerEvent e) { }
}

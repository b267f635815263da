using System.Numerics;
using Engine;

namespace Showroom;

public enum Way { Stay, Slide, Swing, Bob, Roll, Pop, Hop, Circle, Flutter }

/// <summary>A target that moves in one of eight ways, and is whole again some time after a hit.</summary>
public sealed class Toy : Component
{
    const float MendsAfter = 3;

    public Way Way;
    public float Reach = 2, Seconds = 3;    // how far it goes, and how long it takes to be back
    public Node? Effect;                    // flies off where it was hit

    Vector3 home;
    float phase;

    /// <summary>Number of hits since the showroom was opened.</summary>
    public int Hits { get; private set; }

    protected override void Started()
    {
        home = Node.LocalPosition;
        phase = home.X * .13f;
    }

    protected override void Update()
    {
        float turn = (Time.Now / Seconds + phase) % 1, angle = turn * MathF.Tau, wave = MathF.Sin(angle);
        switch (Way)
        {
            case Way.Slide: Node.LocalPosition = home + new Vector3(Reach * wave, 0, 0); break;
            case Way.Swing: Node.LocalAngles = new(0, 0, Reach * 10 * wave); break;
            case Way.Bob: Node.LocalPosition = home + new Vector3(.3f * MathF.Cos(angle), Reach * wave, 0); break;
            case Way.Roll:
                Node.LocalPosition = home + new Vector3(Reach * wave, 0, 0);
                Node.LocalAngles = new(0, 0, -Reach * wave * 50);
                break;
            case Way.Pop: Node.LocalPosition = home + new Vector3(0, Reach * Math.Clamp(wave * 4, -1, 0), 0); break;
            case Way.Hop: Node.LocalPosition = home + new Vector3(Reach * wave, Reach * MathF.Abs(MathF.Sin(angle * 3)) / 2, 0); break;
            case Way.Circle:
                Node.LocalPosition = home + Reach * new Vector3(wave, 0, MathF.Cos(angle));
                Node.LocalAngles = new(0, turn * 360 + 90, 0);
                break;
            case Way.Flutter: Node.LocalPosition = home + Reach * new Vector3(wave, MathF.Sin(angle * 2) / 2, MathF.Cos(angle)); break;
        }
    }

    public void Hit(Vector3 point, Vector3 back)
    {
        Hits++;
        Get<SoundSource>()?.Play();
        if (Effect?.Instantiate() is { } effect)
        {
            (effect.Position, effect.Rotation) = (point, Angles.Look(back));
            effect.Destroy(MendsAfter);
        }
        if (Get<Breakable>() is { } whole) Later(MendsAfter, whole.Mend);
    }
}

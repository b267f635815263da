using System.Numerics;
using Engine;

/// <summary>
/// A cross where a shot has passed the target that it came closest to. It goes along with that one, and a line leads there, so for as long as it is seen it tells
/// whom he has missed by how much. A spread is meant for a place, and there its cross stays.
/// </summary>
public sealed class MissMark : Component
{
    const float Stays = 3, Goes = .25f;
    const float Gap = 24;                       // pixels between the middle of the cross and the line
    const float Near = 5;                       // farther away it has nothing to do with anybody, and stands still

    public FightFloatingWordContrl words = null!;           // make room for it
    public Group group = null!;
    public Node line = null!;

    BaseShootView view = null!;
    Node? target;
    Vector3 at, beside;                         // the target's middle
    float left;                                 // seconds

    protected override void Created() => view = Node.GetAbove<BaseShootView>()!;

    public void Show(ShootResult passed, Node? goesAlong)
    {
        (at, beside, left) = (passed.hitRealPos, passed.hitRelPos, Stays);
        target = beside.Length() < Near ? goesAlong : null;
        Node.Pop();
        LateUpdate();
        words.MakeRoomFor(Node, Stays);
    }

    /// <summary>Things stand elsewhere in a scope than in the field, so it waits until the weapon sinks.</summary>
    bool IsBehindGlass => ArmController.hasScope && view.shooter is { eyeCamera.On: true, Status: not Shooter.Shoot_Status.Idle };

    protected override void LateUpdate()
    {
        if (target.Exists()) at = target.Position + beside;
        if (IsBehindGlass || Camera.Seeing?.ToScreen(at) is not { Z: > 0 } place)
        {
            group.Alpha = 0;
            return;
        }
        Node.Position = place with { Z = 0 };
        Lead(target.Exists() ? Camera.Seeing.ToScreen(target.Position) - place : default);
        left -= Time.Delta;
        group.Alpha = Math.Clamp(left / Goes, 0, 1);
        if (left <= 0) Node.Shown = false;
    }

    void Lead(Vector3 way)
    {
        float length = new Vector2(way.X, way.Y).Length();
        line.Shown = length > Gap;
        if (!line.Shown) return;
        (line.Rect!.Width, line.LocalPosition) = (length - Gap, way with { Z = 0 } * ((1 + Gap / length) / 2));
        line.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) / Angles.Degree);
    }
}

using System.Numerics;
using Engine;

/// <summary>
/// Lies in a crosshair while the wind blows, points to where it blows, and has a mark for each whole number of it. A target that
/// is held at the wind's number is hit: how far a shot is turned depends on nothing else. It never shows the place itself, except for
/// pellets: their ring is there.
/// </summary>
public sealed class WindArrow : Component
{
    public const float MarkEvery = 100;         // of its own units

    const float Calm = .01f;
    const float Usual = 45;                     // units to a target; at half and at twice of it, a strong wind is a tenth of a mark off

    public Node arrow = null!, head = null!;    // the head stands behind the last mark that the wind needs
    public List<Node> parts = [];               // each leads to a mark
    public List<Label> numbers = [];            // stay upright, whatever way it blows
    public Rect? glass;                         // of the scope whose picture it lies in; none: it lies in the field
    public Node? drifts;                        // to where a shot goes, in place of the arrow

    protected override void Update()
    {
        var wind = WindManager.Instance;
        float force = wind.getActivatedWindWithBuff.Length();
        var shooter = Node.GetAbove<Shooter>();
        bool isBlown = force > Calm && shooter != null && ArmController.hasScope == (glass != null);
        arrow.Shown = isBlown && drifts == null;
        if (!isBlown)
        {
            drifts?.LocalPosition = default;
            return;
        }

        // Where a shot would meet that target, as the eye sees it: so much to the right and up for each unit of distance.
        var way = Vector3.Transform(wind.WindWithRotation(shooter!.Node.Parent!), Quaternion.Inverse(shooter.aimCtrl.m_aimTrans.Rotation));
        float crosshairAt = shooter.m_transCrosshairPos.LocalPosition.Z, flies = Usual / crosshairAt - 1;
        var aside = flies * new Vector2(way.X, way.Y) / (Usual + flies * way.Z);
        float unit = glass == null ? crosshairAt / Vector3.TransformNormal(Vector3.UnitX, Node.ToWorld).Length()
            : glass.Width / 2 / MathF.Tan(shooter.scopeCam.Fov / 2 * Angles.Degree);
        arrow.LocalScale = new(aside.Length() * unit / force / MarkEvery);
        arrow.LocalAngles = new(0, 0, MathF.Atan2(aside.Y, aside.X) / Angles.Degree);

        if (drifts != null)
        {
            drifts.Position = arrow.ToWorldPoint(new(force * MarkEvery, 0, 0));
            return;
        }
        int last = Math.Min((int)MathF.Ceiling(force), parts.Count);
        head.LocalPosition = new(last * MarkEvery, 0, 0);
        for (int i = 0; i < parts.Count; i++)
        {
            parts[i].Shown = i < last;
            numbers[i].Node.LocalAngles = -arrow.LocalAngles;
        }
    }
}

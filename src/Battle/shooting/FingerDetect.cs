using System.Numerics;
using Engine;
using QV.Util;

public enum PolygonStatus { None, Enter_Small, Enter_Big }

/// <summary>
/// The zones around a crosshair in which a hand is in the way. It has to come into the small one first, and may then roam in the
/// large one. A left hand has them mirrored.
/// </summary>
public sealed class AimPolygon(float crosshair_radius, Hand handLike)
{
    const float Small = 1.6f, Large = 2.6f;

    // in sizes of the crosshair
    static readonly Polygon2D inner = new(
        new(1, 0), new(0, 2), new(-1.3f, 2.1f), new(-1.8f, 1.8f), new(-2.1f, 1), new(-1.3f, 0), new(-.4f, -.5f), new(0, -.6f));
    static readonly Polygon2D outer = new(
        new(2, 0), new(1.5f, 1.5f), new(0, 2), new(-1.3f, 2.1f), new(-1.8f, 1.8f), new(-2.1f, 1),
        new(-2, 0), new(-2.1f, -1), new(-1.8f, -1.8f), new(-1.3f, -2.1f), new(0, -2), new(1.5f, -1.5f));

    public PolygonStatus status { get; private set; }

    public void OnHandLikeChanged(Hand hand) => handLike = hand;

    public void Reset() => status = PolygonStatus.None;

    /// <summary>Takes the next place of the hand, as seen from the crosshair.</summary>
    public PolygonStatus inPolygon(Vector2 pos)
    {
        pos /= crosshair_radius;
        if (handLike == Hand.LeftHand) pos.X = -pos.X;
        bool isNew = status == PolygonStatus.None;
        bool isIn = isNew ? inner.PointInPolygon(pos / Small) : outer.PointInPolygon(pos / Large);
        return status = !isIn ? PolygonStatus.None : isNew ? PolygonStatus.Enter_Small : PolygonStatus.Enter_Big;
    }
}

/// <summary>Tells when a hand, or the arrow of a mouse, hides a target that is aimed at.</summary>
public sealed class FingerDetect(Camera eyeCamera, Hand handLike)
{
    const float NearFactor = 3.5f;

    public AimPolygon polygonDetect { get; } = new(MagicNum.CrossHair_Radius, handLike);

    /// <param name="trans_Crosshair">The middle of the crosshair.</param>
    /// <param name="screenTouchPos">The hand, in pixels of the screen.</param>
    /// <param name="aimRadio">How far the line of sight passes the nearest target, in the target's sizes.</param>
    public bool detect(Node trans_Crosshair, Vector2 screenTouchPos, float aimRadio)
    {
        var crosshair = trans_Crosshair.Position;
        var beside = eyeCamera.FromScreen(new(screenTouchPos, eyeCamera.ToViewport(crosshair).Z)) - crosshair;
        return polygonDetect.inPolygon(new(beside.X, beside.Y)) != PolygonStatus.None && aimRadio < NearFactor;
    }
}

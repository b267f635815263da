// A shotgun hits whatever its ring touches, and nothing beside it, in the wind, too.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
float[] beside = [.8f, 1.25f, .8f, 1.25f];          // from a plate's edge to the middle of the ring, in its radius
var (shooter, targets) = Fight("1&2&3&4", [.. beside.Select((_, i) => Put(i + 1, "plate_1", i * 7 - 10, 12, i % 2 == 0 ? 30 : 60))]);
var (eye, view) = (shooter.eyeCamera, World.FindAny<ShootView>()!);
for (int i = 0; i < beside.Length; i++)
{
    if (i == 2)
    {
        WindManager.Instance.Init(5);
        WindManager.Instance.CalcWind(20, 20);
    }
    Until(() => view is { readyForRoundStart: false } && shooter is { isFillingBullet: false, bulletFlying: false } && QV.Util.DragProcessor.IsActivated, 8);
    Step(.5);
    var plate = targets.targets[i].m_objShape.GetBelow<Collider>()!.Bounds;
    Aim(targets.targets[i].m_objShape, within: .03f);
    Step(.5);
    var ring = shooter.Go_Crosshair!.Find("sign/lines/ring")!;
    float radius = Vector2.Distance(Seen(ring.Position), Seen(ring.ToWorldPoint(new(ring.Rect!.Width / 2 - SpreadRing.Line / 2, 0, 0))));
    float unit = Vector2.Distance(Seen(plate.Centre), Seen(plate.Centre + Vector3.UnitX));
    var drift = (Seen(ring.Position) - Seen(shooter.m_transScopePos!.Position)) / unit;
    Expect(drift.Length() * unit > radius == i >= 2, "the wind blows the ring, and nothing else does");
    var mark = new Node("mark") { Position = plate.Centre - new Vector3(plate.Size.X / 2 + beside[i] * radius / unit + drift.X, drift.Y, 0) };
    Aim(mark, within: .03f);
    Shot($"ring-{i}");
    int before = shooter.mCurPlayer!.curArrow;
    Release();
    Until(() => shooter.mCurPlayer.curArrow > before, 5);
    Expect(shooter.mCurPlayer.curShoot!.getHited == beside[i] < 1, $"shot {i}, {beside[i]} of the ring's radius beside its target");
}

Vector2 Seen(Vector3 point) => eye.ToScreen(point).AsVector2();

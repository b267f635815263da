// The picture tells the truth: with every weapon, as it came and improved to the end, at every distance and angle of view, a shot without wind ends in the middle of what the player aims by, and one in the wind at its number on the arrow.
using System.Numerics;
using QVCore;
using vettle;

const int Wind = 24;                // no level has a stronger one
const float Allowed = 3;            // pixels of the screen
const float AllowedInWind = .12f;   // marks
const float AllowedRing = 10;       // pixels, in the strongest wind: half of the smallest ring

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() != null, 8);
Step(.2);
var shooter = World.FindAny<Shooter>()!;
shooter.mCurPlayer ??= new();

// A wall across the field, as far away as is asked for.
var wall = new Node("wall");
wall.Add(new BoxCollider { Size = new(900, 900, .1f) });
float worst = 0, worstInWind = 0;
var eye = shooter.eyeCamera;
var before = eye.Node.Position;

foreach (var row in DataManager.Instance.csvData!.Weapon.Where(w => w.id != 91))
    foreach (var (fov, steps) in from fov in new[] { 50, 80 } from steps in row.properties.Count > 0 ? new[] { 0, 6 } : [0] select (fov, steps))
    {
        eye.Fov = fov;
        if (row.properties.Count > 0) Player.instance.SetWeaponInfo(row.id, row.id, steps);
        bool isOver = false;
        Routine.Start(StaticObjectManager.SwapWeapon(row.id, swapped => isOver = swapped));
        Until(() => isOver, 2);
        var arm = shooter.armCtrl;
        if (row.properties.Count > 0 && ArmController.hasScope)
        {
            Expect(arm.oldScope!.Shown == (steps == 0) && arm.parts.Find(p => p.partType == ArmController.WeaponPartType.Scope)!.weaponPart!.Shown == (steps > 0),
                $"{row.name} with {steps} steps has one scope");
            Expect(arm.m_scopeTexture != null && arm.scopeCrosshair!.Get<Image>()!.Sprite == arm.m_scopeTexture == steps > 0, $"{row.name} with {steps} steps has the reticle of its scope");
        }
        arm.armView!.Ready(null, null);
        Step(.5);
        arm.OnAim();
        shooter.gunCamera.Fov = arm.eyeCamFOV;
        WindManager.Instance.Init(5);
        WindManager.Instance.CalcWind(Wind, Wind);
        shooter.UpdateScopeCam();
        Step(.5);
        foreach (var aim in new[] { new Vector2(0, 0), new(1.4f, -1.3f), new(-1.5f, 1.5f) })
            foreach (float depth in new[] { 30f, 70, 130 })
            {
                wall.Position = new(0, 0, depth);
                shooter.aimCtrl.m_aimTrans.LocalAngles = new(aim, 0);
                shooter.aimCtrl.m_parentTrans.LocalAngles = shooter.aimCtrl.m_3dCamera!.LocalAngles = new(aim * 8, 0);
                Step();
                var scope = shooter.m_transScopePos!.Position;
                Expect(MathF.Abs(Vector3.Distance(scope, eye.Node.Position) - 2) < .001f, $"{row.name}: the crosshair stands two units before the eye");
                var sight = shooter.roughlyGetTarget(scope, scope - eye.Node.Position);
                var end = sight.result_nowind;
                Vector3 blown;
                float off;
                if (ArmController.hasScope)
                {
                    // the middle of the scope's picture, in pixels of the glass as it appears on the screen, and the reticle on the glass
                    var glass = arm.scopeScreen!.Node;
                    float radius = Vector3.Distance(shooter.gunCamera.ToScreen(glass.Position), shooter.gunCamera.ToScreen(glass.ToWorldPoint(new(.5f, 0, 0))));
                    var seen = shooter.scopeCam.ToViewport(end) - new Vector3(.5f, .5f, 0);
                    off = new Vector2(seen.X, seen.Y).Length() * 2 * radius;
                    var reticle = shooter.gunCamera.ToScreen(arm.scopeCrosshair!.Position) - shooter.gunCamera.ToScreen(glass.Position);
                    off += new Vector2(reticle.X, reticle.Y).Length();
                    blown = shooter.gunCamera.ToScreen(glass.ToWorldPoint((shooter.scopeCam.ToViewport(sight.result_wind) - new Vector3(.5f)) with { Z = 0 }));
                    Expect(Vector3.Distance(shooter.gunCamera.ToScreen(glass.Position) with { Z = 0 }, blown with { Z = 0 }) < radius * .8f, $"{row.name}: a target that is held into the wind can be seen");
                }
                else
                {
                    var seen = eye.ToScreen(end) - eye.ToScreen(scope);
                    off = new Vector2(seen.X, seen.Y).Length();
                    blown = eye.ToScreen(sight.result_wind);
                }
                worst = MathF.Max(worst, off);
                Expect(off < Allowed, $"{row.name} with {steps} steps at {fov} degrees: a shot at {depth} ends {off:0.0} pixels off");
                if (row.weaponType == (int)Global.WeaponType.Machinegun) continue;          // no wind blows where they are used
                if (row.weaponType == (int)Global.WeaponType.Shotgun)
                {
                    off = Vector2.Distance(eye.ToScreen(shooter.Go_Crosshair!.Find("sign")!.Position).AsVector2(), blown.AsVector2());
                    Expect(off < AllowedRing, $"{row.name} at {fov} degrees: a shot at {depth} in the wind ends {off:0.0} pixels beside the middle of its ring");
                    continue;
                }
                var arrow = (ArmController.hasScope ? arm.scopeCrosshair! : shooter.Go_Crosshair!).GetBelow<WindArrow>()!.arrow;
                var camera = ArmController.hasScope ? shooter.gunCamera : eye;
                Vector2 Mark(float force) => camera.ToScreen(arrow.ToWorldPoint(new(force * WindArrow.MarkEvery, 0, 0))).AsVector2();
                off = Vector2.Distance(Mark(Wind / 10f), blown.AsVector2()) / Vector2.Distance(Mark(0), Mark(1));
                worstInWind = MathF.Max(worstInWind, off);
                Expect(off < AllowedInWind, $"{row.name} with {steps} steps at {fov} degrees: a shot at {depth} in the wind ends {off:0.00} marks off");
            }
        if (fov == 50) Shot($"aimed-{row.id}-{steps}");
    }
Print($"the worst shot ends {worst:0.00} pixels off, and in the wind {worstInWind:0.00} marks");

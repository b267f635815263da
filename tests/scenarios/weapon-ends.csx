// The flash of a shot leaves the end of the weapon, the new end too, and wherever the weapon points.
using System.Numerics;
using QVCore;
using vettle;

const float Allowed = .02f;         // metres

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (var row in DataManager.Instance.csvData!.Weapon.Where(w => w.properties.Count > 0 && !Arsenal.IsBow(w.id)))
    foreach (int steps in new[] { 0, 3 })
    {
        Player.instance.SetWeaponInfo(row.id, row.id, steps);
        var weapon = Resources.Load<Node>(ArmController.GetWeaponSrc(row.id))!.Instantiate();
        weapon.LocalAngles = new(20, 70, 0);
        var arm = weapon.Get<ArmController>()!;
        arm.InitWeaponParts(row.id);
        arm.LoadMuzzleEffect(row.id);
        Step();
        var gun = weapon.FindDeep("gun")!;
        float Front(Mesh mesh) => mesh.Data!.Vertices.Max(v => Along((mesh.Parts.Length > 0 ? mesh.Parts[v.Part] : mesh.Node).ToWorldPoint(v.Position)));
        float Along(Vector3 at) => Vector3.Dot(at - gun.Position, gun.Forward);
        float end = Front(gun.Get<Mesh>()!);
        if (steps == 3) end = MathF.Max(end, Front(arm.parts.Find(p => p.partType == ArmController.WeaponPartType.Muzzle)!.weaponPart!.Get<Mesh>()!));
        arm.OnShootGo(new() { fireDirectDestPos = gun.ToWorldPoint(new(0, 0, 50)) }, null!);
        var flash = arm.muzzleEffect!.Position;
        float off = Along(flash) - end, aside = Vector3.Distance(flash - gun.Position, gun.Forward * Along(flash));
        Expect(MathF.Abs(off) < Allowed && aside < Allowed, $"{row.name} with {steps} steps: the flash is {off:0.00} before the end, {aside:0.00} beside it");
        weapon.DestroyNow();
    }

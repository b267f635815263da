// Makes two sheets of all weapons that grow, bare, half-way and complete: on the stand with the next part as a promise, shots/weapons-stand.jpg,
// and in the hands, at rest and at the turn of the show, shots/weapons-hands.jpg: ./drive docs/weapons.csx --window --out shots
// Numbers choose weapons by their id.
using QVCore;
using SkiaSharp;
using vettle;

const int Wide = 300, Gap = 6, Across = 3;          // weapons in a row

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var weapons = DataManager.Instance.csvData!.Weapon.Where(w => w.properties.Count > 0 && (Numbers.Count == 0 || Numbers.Contains(w.id))).ToArray();
(string, int)[] Forms(WeaponDefine weapon)
{
    int steps = DataManager.Instance.csvData!.WeaponPart.Count(p => p.weaponID == weapon.id);
    return [("bare", 0), ("half", steps / 2), ("complete", steps)];
}

// ---------------------------------------------------------------- on the stand

foreach (var root in World.Roots.ToList()) if (root.Get<Global>() == null) root.Destroy();         // the title
var stand = Resources.Load<Node>("Prefabs/WeaponUpdate/Room")!.Instantiate().Get<WeaponStand>()!;
foreach (var weapon in weapons)
    foreach (var (name, steps) in Forms(weapon))
    {
        Player.instance.SetWeaponInfo(weapon.id, weapon.id, steps);
        if (name == "half") Player.instance.SetWeaponOwn(weapon.id);            // only his own promise more
        stand.ShowWeaponMode(weapon);
        Step(.1);
        Shot($"stand-{weapon.id}-{name}");
    }
stand.Node.DestroyNow();
Sheet("weapons-stand", ["stand"], SKRect.Create(0, 190, 640, 400));

// ---------------------------------------------------------------- in the hands

Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() != null, 8);
Step(.2);
var shooter = World.FindAny<Shooter>()!;
shooter.mCurPlayer ??= new();
foreach (var root in World.Roots) if (root.Get<Canvas>() is { InScene: false }) root.Shown = false;         // nothing lies over them
foreach (var weapon in weapons)
    foreach (var (name, steps) in Forms(weapon))
    {
        Player.instance.SetWeaponInfo(weapon.id, weapon.id, steps);
        bool isOver = false;
        Routine.Start(StaticObjectManager.SwapWeapon(weapon.id, swapped => isOver = swapped));
        Until(() => isOver, 2);
        shooter.armCtrl.OnIdle(null);
        Step(1.2);
        Shot($"rest-{weapon.id}-{name}");
        shooter.armCtrl.PlayShowPartAnim(null);
        Until(() => shooter.armCtrl._anim!["ShootingShow"]!.Speed < 0, 2);
        Shot($"show-{weapon.id}-{name}");
        Step(1);
    }
Sheet("weapons-hands", ["rest", "show"], SKRect.Create(0, 200, 640, 936));

// ---------------------------------------------------------------- sheets

// Puts the same part of all pictures side by side: three forms of a weapon, and below them the next pose.
void Sheet(string name, string[] poses, SKRect part)
{
    int high = (int)(Wide * part.Height / part.Width), wide = 3 * Wide + Gap * 2;
    var sheet = new SKBitmap(Across * (wide + 3 * Gap), (weapons.Length + Across - 1) / Across * (poses.Length * high + 3 * Gap));
    using var canvas = new SKCanvas(sheet);
    canvas.Clear(SKColors.White);
    for (int i = 0; i < weapons.Length; i++)
        foreach (var (row, pose) in poses.Index())
            foreach (var (column, form) in new[] { "bare", "half", "complete" }.Index())
            {
                using var picture = SKImage.FromEncodedData(Path.Combine("shots", $"{pose}-{weapons[i].id}-{form}.png"));
                var place = SKRect.Create(i % Across * (wide + 3 * Gap) + column * Wide, i / Across * (poses.Length * high + 3 * Gap) + row * high, Wide, high);
                canvas.DrawImage(picture, part, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            }
    using var made = File.Create(Path.Combine(Content.Root, $"shots/{name}.jpg"));
    sheet.Encode(made, SKEncodedImageFormat.Jpeg, 84);
}

// In the midst of a battle the player takes one weapon after the other, each in the middle of its clip. What he reads and sees is right at
// once, and the next shot hits.
#load "../showroom/battle.csx"
using QV.Util;
using QVCore;
using vettle;

int[] rifles = [1, 7, 11, 16, 17, 21, 22, 30, 31, 32, 33, 34, 39], shotguns = [2, 23, 24, 25, 26, 29, 36, 38];
var save = Player.instance;
ABTestSelect.GetAllWeapon();
var can = Put(1, "can_1", 0, 9, 55);
can.Life = 99;
var (shooter, targets) = Fight("1", can);
Expect(Find("weapon/tap") != null, "a hand points at the way to another weapon");
Aim(targets.targets[0].m_objShape);
Release();
Until(() => Find<Button>("hud(Clone)/weapon")!.Usable && shooter.mCurPlayer!.curArrow == 1, 8);
Expect(Find("weapon/tap") != null, "until he goes it");
ChangeThrough(rifles);
Expect(Find("weapon/tap") == null, "and never again once he has gone it");

Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
Core.Player.create(1, 100, 100, 100, Stage, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 20);
(shooter, targets) = (World.FindAny<Shooter>()!, TargetManager.Instance(null)!);
ChangeThrough(shotguns);

void ChangeThrough(int[] weapons)
{
    var player = shooter.mCurPlayer!;
    var way = Find<Button>("hud(Clone)/weapon")!;
    Shoot();
    int score = player.curScore, shots = player.curArrow, inHand = player.weapon!.id;
    foreach (int id in weapons.Where(w => w != inHand).Append(inHand))
    {
        Until(() => way.Usable, 5);
        int before = player.bulletsInClip;
        Tap(way.Node);
        Step(.6);
        var bar = World.FindAny<WeaponSysBattle>()!;
        Step(player.curArrow == 1 ? 1 : 0);
        if (player.curArrow == 1) Expect(Heap.BytesOf(60) == 0, "an open bar allocates nothing");
        Expect(Cell(player.weapon!.id) is { Node.Position.Y: > 60 and < 750 }, $"weapon {player.weapon.id} is in view when the bar comes");
        int row = Array.IndexOf(weapons, id);
        for (int pulls = 0; pulls < 20 && Cell(id) is not { Node.Position.Y: > 80 and < 730 }; pulls++)
        {
            bar.scroll.Roll(row < Array.IndexOf(weapons, player.weapon.id) ? 1 : -1);
            Step(.3);
        }
        Expect(Cell(id)!.weaponName.Text == tables.GetWeaponByid(id)!.name, "it has its name");
        Expect(World.FindAny<WeaponSysBattle>()!.Node.GetAll<DynamicWeaponItem>().TrueForAll(static c => c is { bulletCounts.Node.IsShown: true, weaponLevel.Icon: not null }),
            "each tells its grade and its bullets");
        if (player.curArrow == 1 && Cell(player.weapon.id) is { } inUse)
        {
            Tap(inUse.Node);
            Step(.5);
            Expect(bar.Exists() && !bar.IsMoving, "a click on the one in use changes nothing");
        }
        Tap(Cell(id)!.Node);
        Step(1);
        var row2 = tables.GetWeaponByid(id)!;
        int clip = Math.Min(row2.clipCapcity, row2.weaponType == 0 ? player.ShotsLeft : before);
        Expect(player.weapon == row2 && player.bulletsInClip == clip, $"{row2.name} has {clip} in its clip, not {player.bulletsInClip}");
        Expect(Find<Label>("clip/count")!.Text == (row2.weaponType == 0 ? $"{player.ShotsLeft}" : $"{clip}/{player.ShotsLeft - clip}"), "the shots left are right");
        Expect(save.GetWeaponInUse((Global.WeaponType)row2.weaponType) == id, "it is chosen");
        Expect(bar.Exists() && Cell(id)!.tick.IsShown && Shooter.Trigger.Has(Hold.Pause), "the bar shows what he has now, and the battle waits");
        Tap(bar.bg.Node);
        Until(() => World.FindAny<WeaponSysBattle>() == null && Shooter.Trigger.Held == Hold.None, 1);
        Shoot();
        Expect(player.curShoot!.getHited, $"{row2.name} hits what it is aimed at");
    }
    Expect(player.curArrow == shots + weapons.Length, "changing costs no shot");

    void Shoot()
    {
        Until(() => way.Usable, 8);
        int before = player.curArrow;
        Aim(targets.GetRoundTargets(0)[0].m_objShape);
        Release();
        Until(() => player.curArrow > before, 5);
    }
}

DynamicWeaponItem? Cell(int id) =>
    World.FindAny<WeaponSysBattle>()!.Node.GetAll<DynamicWeaponItem>().Find(c => c.weaponIcon.Sprite == tables.GetWeaponByid(id)!.Picture);

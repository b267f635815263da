// A shotgun stays up from one wave to the next, and hits what stops its shots in each of them. Who cancels a shot looks where he looked before.
#load "../showroom/battle.csx"
using vettle;

tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
TargetDataDefine[] rows = [Put(1, "plate_1", 0, 12, 30), Put(2, "plate_1", 1, 12, 30), Put(3, "plate_1", -1, 12, 30)];
foreach (var row in rows) row.Attrib = 2;
var (shooter, targets) = Fight("1|2|3", rows);
var (player, signs) = (shooter.mCurPlayer!, World.FindAny<TargetStateContrlUI>()!);
for (int round = 0; round < 3; round++)
{
    Until(() => !World.FindAny<ShootView>()!.readyForRoundStart && !shooter.isFillingBullet, 8);
    Step(.5);
    Expect(!signs.slider.IsShown, "nobody leaves or moves, so there is no track");
    if (round == 1) Cancel();
    Aim(targets.targets[round].m_objShape);
    Release();
    Until(() => targets.targets[round].IsDead, 3);
    if (round == 2) break;
    Until(() => signs.wave.Text == $"WAVE {round + 2}", 4);
    Step(.1);
    Expect(signs.targetCount.Text == "1/1", $"who is announced still stands: {signs.targetCount.Text}");
}

void Cancel()
{
    var before = View();
    int shots = player.curArrow;
    Press(320, 420);
    Step(.3);
    Move(400, 500, .2);
    var button = Pointer.MiddleOf(Find("hud(Clone)/cancel")!)!.Value;
    Move(button.X, button.Y, .3);
    Step(.1);
    Expect(View() != before, "the way to the button turns the view");
    Release();
    Step(1);
    Expect(View() == before && player.curArrow == shots, $"it goes back without a shot: {before}, {View()}");
}

(System.Numerics.Vector3, System.Numerics.Vector3) View() => (shooter.aimCtrl.m_aimTrans.LocalAngles, shooter.aimCtrl.m_parentTrans.LocalAngles);

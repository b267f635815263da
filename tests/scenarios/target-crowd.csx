// Forty targets move, and whoever the crosshair lies on in the last picture is hit.
#load "../showroom/battle.csx"
using vettle;

string[] models = ["plate_1", "bottle1", "Vase_1", "fruit_apple", "balloon_red"], ways = ["slide", "drift", "bob", "float", "slide"];
var rows = Enumerable.Range(0, 40).Select(i =>
{
    var row = Put(200 + i, models[i % 5], (i / 5 - 3.5f) * 4.4f, 1 + i % 5 * 6, 52 + i % 5 * 4);
    (row.CtrlAniFileName, row.CtrlAniSpeed) = (ways[i % 5], 1 + i % 3 * .6f);
    if (ways[i % 5] == "slide") row.CtrlAniSpeed = 1 + i % 5 * .2f;        // side by side, they must keep their distance
    return row;
});
var (shooter, targets) = Fight(string.Join('&', Enumerable.Range(200, 40)), [.. rows]);
var all = targets.GetRoundTargets(0);
Shot("crowd");
int moved = 0;
foreach (var target in all)
{
    Aim(target.m_objShape);
    var before = target.transCenter.Position;
    Step();
    if (Vector3.Distance(before, target.transCenter.Position) > .002f) moved++;
    Release();
    var shot = shooter.mCurPlayer!.curShoot;
    Until(() => shooter.mCurPlayer.curShoot != shot, 2);
    var hit = shooter.mCurPlayer.curShoot!.listResults;
    var who = hit.Count == 1 ? targets.FindObject(0, hit[0].id) : null;
    Expect(who == target, $"a shot at {target.m_targetData.ID} hits {who?.m_targetData.ID}");
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle || World.FindAny<FailPanel>() != null, 8);
}
Print($"{moved} of {all.Count} were on the move");

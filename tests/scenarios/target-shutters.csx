// Four shutters open one after the other: only what is behind an open one can be hit, and each stays open long enough for a shot.
#load "../showroom/battle.csx"
using vettle;

const int Places = 12;
var cupboard = Put(100, "shelf_shutters", 0, 4, 52);
(cupboard.Attrib, cupboard.Child) = (0, string.Join('#', Enumerable.Range(201, Places)));
cupboard.cNode = string.Join('#', Enumerable.Range(1, Places));
var (shooter, targets) = Fight("100", [cupboard, .. Enumerable.Range(201, Places).Select(id => Put(id, "Vase_1", 0, EyeHeight, 0))]);
var vases = targets.GetRoundTargets(0).Where(t => t.isRealTarget).ToArray();
Expect(vases.Length == Places, "there are twelve vases");
targets.roundCollision(0, true);

var open = new int[Places];
for (int step = 0; step < 12 * 60; step++)
{
    Step();
    var eye = shooter.eyeCamera.Node.Position;
    for (int i = 0; i < Places; i++)
        if (Physics.Ray(eye, vases[i].transCenter.Position - eye, 200, out var hit) && vases[i].FindCollider(hit.Collider)) open[i]++;
}
for (int i = 0; i < Places; i++) Expect(open[i] is > 130 and < 210, $"place {i + 1} is open for {open[i] / 60f:0.0} s of twelve");
Shot("shutters");

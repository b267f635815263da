// Painted rogues who take turns: one stands, the others lie on their backs, and after every shot it is another one's turn.
#load "../showroom/battle.csx"
using vettle;

string[] models = ["dummy_1", "dummy_2", "dummy_3", "dummy_4", "dummy"];
TargetDataDefine[] rows = [.. models.Select((model, i) => Put(i + 1, model, (i - 2) * 4.5f, 3, 50))];
foreach (var row in rows) row.Attrib = (int)TargetAttribs.ShowRandomOne;
var (shooter, targets) = Fight("1&2&3&4&5", rows);
bool Stands(TargetObject target) => target.m_objShape.FindDeep("toy")!.Up.Y > .9f;
var seen = new List<TargetObject>();
for (int shot = 0; shot < 5; shot++)
{
    Step(.6);
    TargetObject[] standing = [.. targets.targets.Where(Stands)];
    Expect(standing.Length == 1, $"{standing.Length} of them stand");
    var up = standing[0];
    seen.Add(up);
    Shot($"turn{shot}");
    Aim(up.transCenter);
    Release();
    Step(.3);
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
    Expect(!up.IsDead, "nobody is hurt");
}
Expect(seen.Distinct().Count() == 5, "everybody has had a turn");
Expect(shooter.mCurPlayer!.curScore == 50, $"each hit pays: {shooter.mCurPlayer!.curScore}");

// Those of the night shift among ordinary targets: a shot costs them as much as its gun is strong, limbs come off, and they leave coins behind.
#load "../showroom/battle.csx"

const int Damage = 25, Life = 100;
(string Name, string Body, string Limb, string Part, int LimbHits, float Stays)[] all =
[
    ("night_walker", "trunk", "sleeveR", "armR", 1, .8f), ("showman", "trunk", "sleeveR", "armR", 4, .8f), ("night_robot", "box", "", "", 0, 2),
    ("nutcracker", "trunk", "", "", 0, 5), ("night_crate", "body", "", "", 0, 2), ("night_barrel", "body", "", "", 0, 2),
];
var rows = all.Select((one, i) => Put(i + 1, one.Name, i * 5 - 12, 0, 42 + i % 2 * 14)).ToList();
foreach (var row in rows) row.Life = Life;
var (shooter, targets) = Fight("1&2&3&4&5&6&7", [.. rows, Put(7, "plate_1", 0, 14, 40)]);
Shot("stand");

TargetObject Of(int i) => targets.targets.First(t => t.m_targetData.ID == i + 1);

void Strike(TargetObject target, string part, int damage)
{
    var collider = target.m_objShape.FindDeep(part)!.Get<Collider>()!;
    var (eye, at) = (Camera.Main!.Node.Position, collider.Bounds.Centre);
    var shot = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, target.round, eye, at, at, at, 0);
    (shot.hitDamage, shot.baseDamage) = (damage, damage);
    shot.listResults.Add(ShootResult.GetData(target.ID, System.Numerics.Vector3.Normalize(at - eye), at, 0, -1, target.targetCtrl!.GetScore(collider), collider));
    target.MultiOnCollider(shot, shot.listResults[0], 0);
}

foreach (var (i, one) in all.Index())
{
    var target = Of(i);
    Strike(target, one.Body, 0);
    Expect(target.m_life == Life, $"a rifle can't hurt {one.Name}");
    Strike(target, one.Body, Damage);
    Expect(target.m_life == Life - Damage, $"{one.Name} has {target.m_life} left after {Damage}");
    if (target.m_objShape.FindDeep("face") != null && one.Name != "night_robot")
    {
        Strike(target, "face", Damage);
        Expect(target.m_life == Life - Damage - 38, $"a hit at the head costs {one.Name} half as much again");
    }
    target.m_life = Life * 2;
    for (int hit = 1; hit <= one.LimbHits; hit++)
    {
        var part = target.aniPlayer!.Get<LooseParts>()![one.Part]!;
        Expect(!target.aniPlayer!.Get<LooseParts>()!.IsOff(part), $"the arm of {one.Name} holds before hit {hit}");
        Strike(target, one.Limb, 1);
        Expect(target.aniPlayer!.Get<LooseParts>()!.IsOff(part) == (hit == one.LimbHits), $"the arm of {one.Name} after hit {hit}");
    }
}
Step(.1);
Shot("hit");
foreach (var (i, one) in all.Index()) Strike(Of(i), one.Body, 500);
Expect(all.Select((_, i) => Of(i)).All(t => t.IsDead), "all of them fall");
Step(.3);
Shot("burst");
float time = .3f;
foreach (var (i, one) in all.Index().OrderBy(x => x.Item.Stays))
{
    Step(MathF.Max(one.Stays - .1f - time, 0));
    time = MathF.Max(time, one.Stays - .1f);
    Expect(Of(i).m_objShape.Shown, $"{one.Name} is still seen after {time} s");
}
Step(.3);
Expect(all.Select((_, i) => Of(i)).All(t => !t.m_objShape.Shown), "and then nothing of them");
Expect(!Of(6).IsDead, "the plate stands");

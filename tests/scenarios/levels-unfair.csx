// A level that breaks its promise in any of these ways is named, with its file and a figure.
#load "../fair.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Breaks(69, "promises average size 1.6, and has 3", t => t.Scale *= 2);
Breaks(72, "promises speed 2.6, and has", t => t.CtrlAniSpeed *= 3);
Breaks(64, "promises window 2.5, and has", t => t.CtrlAniSpeed *= .4f);
Breaks(68, "promises to be gone after 11, and has 0", t => t.LeavesAfter = 0);
Breaks(65, "promises nothing farther than 58, and has", t => t.PosZ *= 1.3f);
Breaks(61, "promises degrees around the friend 2.1, and has", t => { if (t.ResourceName.StartsWith("Woman")) (t.PosX, t.PosY, t.PosZ) = (-5.8f, -4.4f, 42); });
Breaks(75, "promises pixels in a small window 8, and has", t => t.Scale *= .4f);
Breaks(67, "promises no Vase_1 in Vase_1 for seconds: 0, and has", t => { if (t.ResourceName == "Vase_1") t.PosX = 0; });
Breaks(84, "promises hidden from shots, too 1, and has 0.0 (Vase_1)", t => { if (t.ResourceName == "Vase_1") t.PosZ -= .6f; });
Tables().GetChallengeDataByID(22)!.Condition[0] = 999;
Explode(22);
Named("after its drum", 22);

void Breaks(int level, string complaint, Action<TargetDataDefine> how)
{
    foreach (var target in Tables().TargetData.Where(t => t.ID / 10000 == level)) how(target);
    Measure(level, 0, PromiseOf(level));
    Named(complaint, level);
}

void Named(string complaint, int level)
{
    Expect(broken.Exists(b => b.StartsWith($"{FileOf(level)}: ") && b.Contains(complaint)),
        $"{complaint} is told of level {level}, not {string.Join(" | ", broken)}");
    broken.Clear();
}

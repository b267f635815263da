// Level 6: a balloon that bursts takes the cord along on which it carried the hedgehog, and no other one.
#load "../levels.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(6);
var balloon = TargetManager.Instance(null)!.foundRealTarget(0).Find(static t => t.m_objShape.Parent?.Name == "cord1")!;
Aim(balloon.m_objShape.FindDeep("body")!);
Release();
Until(() => balloon.IsDead, 5);
Step(.1);
Expect(Find("cord1") == null && Find("cord2") != null && Find("cord8") != null, "its cord is gone, and the others hold");
Expect(balloon.m_objShape.IsShown, "what flies off is still seen");

// The friend bears a hit: a bar over her head says so. The second one brings her down, and costs the crown.
#load "../showroom/battle.csx"
using vettle;

var friend = Put(1, "Woman_Warrior#none#0", 0, 0, 45);
friend.Life = 3;
var (shooter, targets) = Fight("1&2", friend, Put(2, "bottle1", 6, 0, 45));
var her = targets.targets.Find(t => t.m_targetData.ID == 1)!;
var bar = her.m_objShape.GetBelow<HaemalStrandInfo>(hidden: true)!;
Expect(her.m_objShape.Name == "Woman_Warrior(Clone)", "while no friend is chosen, the one that the level names stands there");
Expect(!bar.Node.IsShown, "nothing is shown before she is hit");
for (int lives = 2; lives >= 0; lives--)
{
    Aim(her.m_objShape);
    Release();
    Until(() => her.Life == lives, 4);
    Expect(her.IsDead == (lives == 0), $"{lives} lives are left");
    if (lives > 0) Expect(bar.Node.IsShown, "the bar is there");
    Step(.3);
    Shot($"friend-hit{lives}");
    Step(.6);
    Shot($"friend-hit{lives}b");
    if (lives == 1) Until(() => !bar.Node.IsShown, 2);
    if (lives > 0) Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
}
Until(() => targets.mediator.isBelleDie, 5);

// In a running level a script hangs texts on a plate and drops items, which turn, fly to the player, and work.
#load "../showroom/battle.csx"
using vettle;

Attic.Open();
var (shooter, targets) = Fight("1&2", Put(1, "plate_1", -5, 4, 45), Put(2, "plate_1", 6, 0, 45));
var view = World.FindAny<ShootView>()!;
var plate = targets.foundRealTarget(0)[0];

ItemTips.ShowItemTips(ItemTips.TipsType.Gold, 25, plate);
ItemTips.ShowItemTips(ItemTips.TipsType.Heart, 1, plate);
ItemTips.ShowItemTipsInUI(ItemTips.TipsType.Heart, 2, new(0, -300), view.floatingWordContrl.Node);
Step(.5);
Shot("texts");
var texts = World.Roots.SelectMany(static r => r.GetAll<ItemTips>()).ToList();
Expect(texts.Count == 3 && MathF.Abs(texts[0].Node.Position.Y - texts[1].Node.Position.Y) > 40, "three texts, and none covers another");
Step(1);
Expect(World.FindAny<ItemTips>() == null, "they are gone");

// What a hit has cost; one of them counts twice.
foreach (bool isCrit in new[] { false, true })
{
    var number = Resources.Load<Node>("UnPack/Dungeon/DamageText")!.Instantiate().Get<FloatDamageText>()!;
    number.Init(new(), new() { hitDamage = isCrit ? 36 : 18, isCrit = isCrit }, isCrit ? plate.m_objShape : targets.foundRealTarget(0)[1].m_objShape);
    Expect(number.critImg!.Node.Shown == isCrit, "only what counts twice bursts out");
}
Step(.25);
Shot("critical");
Step(1);
Expect(World.FindAny<FloatDamageText>() == null, "both numbers are gone");

// Two items lie there. One is picked up, the other one comes by itself.
const int Hourglass = 901, MoreShots = 902;
var got = new List<int>();
Messenger.AddListener(AutoRotation.ADD_PLAYER_BUFF, item =>
{
    got.Add(item);
    view.UseItem(item, level: 2);
});
var shots = AutoRotation.Drop(MoreShots, plate.transCenter.Position + new System.Numerics.Vector3(5, -3, 0))!;
AutoRotation.Drop(Hourglass, plate.transCenter.Position + new System.Numerics.Vector3(1, -3, -4));
Expect(AutoRotation.Drop(4711, default) == null, "what doesn't exist is left out");
for (int i = 0; i < 4; i++)
{
    Step(.7);
    Shot($"drop-{i}");
}
int before = shooter.mCurPlayer!.initedArrowCnt;
shots.PickUp();
shots.PickUp();
Step(.7);
Shot("picked-up");
Until(() => shooter.mCurPlayer.initedArrowCnt == before + 3, 3);
Until(() => got.Count == 2, 4);
Expect(got.SequenceEqual([MoreShots, Hourglass]), "each of them has come once");
Step(1.5);
Shot("at-work");
Tap(World.FindAny<ItemBuffController>()!.itemBtn.Node);
Step(.6);
Shot("explained");
Expect(view.pauseCtrl.Pause, "the battle waits");
Key("Escape");
Step(.5);
Expect(!view.pauseCtrl.Pause && World.FindAny<ItemTipsController>() == null, "and goes on");

// Who goes on to another place takes along what lies there. A bonus that no level offers makes everybody slower.
foreach (float x in new[] { -2f, 2f }) AutoRotation.Drop(MoreShots, plate.transCenter.Position + new System.Numerics.Vector3(x, -3, 0));
Step(.5);
targets.PickUpItem();
Until(() => got.Count == 4, 3);
view.rewardCtrl.OnReceiveRewardSpeedCut();
Expect(new[] { 0, 1 }.SelectMany(targets.GetRoundTargets).All(t => t.animSpeedRatio == .7f), "all rounds are slower");

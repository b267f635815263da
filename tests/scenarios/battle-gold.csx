// Gold ends a level at once, whatever could still be won there: the pig's key, and the crown of a shotgun, come before it or not at all.
#load "../levels.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Pig = 237, OtherPig = 327;            // they hardly ever hide
const int Bunches = 8;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 4);
var (tables, save) = (DataManager.Instance.csvData!, Player.instance);
var row = tables.GetLevelByID(Bunches)!;
Shooter shooter = null!;
ShootMediator battle = null!;
int Coins() => save.dollars + UIManager.TempCoins;
Node? Seen(bool isPig) => Standing(shooter).Where(t => t.IsKey == isPig).SelectMany(static t => t.targetCtrl!.colliders).FirstOrDefault(p => IsFree(shooter, p.collider))?.collider.Node;

void Start(int level, int gold)
{
    if (Scenes.Current.Name != "Game") Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Core.Player.levelMedalHelper.Clear();
    tables.GetLevelByID(level)!.AttributeValueData.Clear();
    (tables.GetChallengeDataByID(level)!.Condition, tables.GetChallengeDataByID(level)!.ConstraintValue) = ([1, 2, gold], 8);
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (0, 0);
    shooter = BeginLevel(level);
    battle = TargetManager.Instance(null)!.mediator;
}

void Fire(Func<Node?> goal)
{
    Until(() => shooter is { MayFire: true, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated && goal() != null, 9);
    Aim(Upwind(shooter, goal()!), within: .1f);
    int before = shooter.mCurPlayer!.curArrow;
    Release();
    Until(() => shooter.mCurPlayer.curArrow > before, 9);
    Step(.1);
}

int coins = Coins();
Start(Pig, gold: 3);
Fire(() => Seen(isPig: false));
Expect(Shooter.Trigger.Has(Hold.Over) && Seen(isPig: true) != null && Seen(isPig: false) != null, "it ends though the pig and others still stand");
Until(() => battle.isMatchEnd, 4);
Expect((Core.Player.getMedal(Pig), save.Keys, Coins() - coins) == (ShootPhase.Crown, 0, tables.GetLevelByID(Pig)!.AllCoins), "he has the crown and its coins, and no key");

Start(OtherPig, gold: 500);
Fire(() => Seen(isPig: true));
Expect(battle.CurPlayer.dropKey && !Shooter.Trigger.Has(Hold.Over), "who takes the pig first goes on");
battle.AddPoints(499);
Fire(() => Seen(isPig: false));
Until(() => battle.isMatchEnd, 4);
Expect(save.Keys == 1 && save.IsGetKey(OtherPig), "and has its key");

// With a shotgun: bunches of three, one of which is worth gold.
(row.fittedWeapon, row.roundTargetIds) = ((int)Global.WeaponType.Shotgun, "1&2&3&4&5&6|7&8&9");
tables.TargetGroup.RemoveAll(static member => member.GroupID == Bunches);
for (int i = 0; i < 9; i++)
{
    tables.TargetGroup.Add(new() { ID = i + 1, GroupID = Bunches, TargetID = i + 1 });
    tables.TargetData.Add(new()
    {
        ID = i + 1, ResourceName = "balloon_red", Life = 1, Attrib = (int)TargetAttribs.IsPenetrative, Scale = 1, CtrlAniSpeed = 1,
        PosX = -7 + i / 3 * 7 + i % 3 * .9f, PosY = 3 + i % 2 * .9f, PosZ = 34 + i % 3,
    });
}
tables.Index();
Node Bunch(int round) => TargetManager.Instance(null)!.foundRealTarget(round)[1].transCenter;
foreach (var (crown, medal) in new[] { (1, ShootPhase.Crown), (2, ShootPhase.Gold) })
{
    row.crownPower = crown;
    Start(Bunches, gold: 15);
    Fire(() => Bunch(0));
    Until(() => battle.isMatchEnd, 4);
    Expect((Core.Player.getMedal(Bunches), battle.CurPlayer.combo) == (medal, 1), $"where the crown takes {crown}, one shot wins {medal}");
}

// Only who clears a wave with that shot sees the next one, and the shot after it ends the level, whatever it hits.
Start(Bunches, gold: 45);
Fire(() => Bunch(0));
battle.AddPoints(15);
Fire(() => Bunch(0));
Expect(battle.CurPlayer is { curScore: >= 45, curRound: 1 } && !battle.isMatchEnd, "the next wave comes");
Fire(() => new Node("nothing") { LocalPosition = new(-20, 13, 60) });
Until(() => battle.isMatchEnd, 4);
Expect(Core.Player.getMedal(Bunches) == ShootPhase.Crown, "it is over, and he has had two doubles");

// It does so, too, if some of them had to fall first.
row.roundTargetIds = "10&11|12";
tables.TargetGroup.RemoveAll(static member => member.GroupID == Bunches);
for (int i = 10; i < 13; i++)
{
    tables.TargetGroup.Add(new() { ID = i, GroupID = Bunches, TargetID = i });
    tables.TargetData.Add(new() { ID = i, ResourceName = "Hangingtarget", Life = 1, Attrib = (int)TargetAttribs.IsPenetrative, Scale = 1, CtrlAniSpeed = 1, PosX = (i - 11) * 9, PosY = 3, PosZ = 34 });
}
tables.Index();
Start(Bunches, gold: 15);
Fire(() => TargetManager.Instance(null)!.foundRealTarget(0)[0].transCenter);
Step(4);
Expect(battle.CurPlayer is { curScore: >= 15, curRound: 1 } && !battle.isMatchEnd, "what has fallen in one wave doesn't end the next one");

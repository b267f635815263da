// Plays levels from the menu: each is lost first, then won with gold and without harming the friend.
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
int level = Number;
Bridge(level);
Core.Player.maxlevel = level - 1;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
int coins = Player.instance.dollars;
int power = DataManager.Instance.csvData!.GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
foreach (var property in DataManager.Instance.csvData.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
Step(1);
Enter(level);
var shooter = Begin();
if (!shooter.mCurPlayer!.IsTimed)           // a payday comes once
{
    Lose(shooter, level);
    Expect(Player.instance.dollars == coins && Core.Player.maxlevel == level - 1, $"a lost level {level} brings nothing");
    Tap("again");
    Until(() => World.FindAny<FailPanel>() == null, 5);
    shooter = Begin();
}
Shot($"level{level}");
if (shooter.mCurPlayer!.IsTimed)
{
    var targets = TargetManager.Instance(null)!;
    var wrong = from target in targets.targets
                let price = target.m_objShape.FindDeep("price")
                where price?.GetAbove<TargetData>() == target.m_shape && targets.Prices.TryGetValue(target.m_targetData.ID, out var pays)
                    && price.GetBelow<Label>(hidden: true)!.Text != $"{pays.value}"
                select target.m_targetData.ResourceName;
    Expect(!wrong.Any(), $"a number over somebody is what he pays: {string.Join(", ", wrong)}");
}
Win(shooter, level);
Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
Step(3);
if (World.FindAny<CountdownSettlement>() != null) Tap("front/on");             // a medal leads on by itself
Home();
var medal = Core.Player.getMedal(level);
Print($"level {level}: {medal} with {shooter.mCurPlayer!.curArrow} shots, {Player.instance.dollars - coins} coins");
Expect(Core.Player.maxlevel == level && Player.instance.dollars > coins, $"level {level} counts and pays");
Expect(medal >= ShootPhase.Gold, $"level {level} can be won with gold");

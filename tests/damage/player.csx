// Somebody who has reached something: twelve levels or as many as a number says, coins of some of them, clothes for a friend, and no music.
// Everything is as a proper end leaves it.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
for (int level = 1; level <= (Numbers.Count > 0 ? Numbers[0] : 12); level++)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
    ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
}
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Player.instance.AddEquipmentFragments(DataManager.Instance.csvData!.MateEquipment[0].ID, 1);
Core.Player.MuteType = 1;
Settings.Set("NAME", "Ada");

// Starts with what is there, goes to the menu, and says what a player would find: one line for whoever has damaged it.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null || Find("RoomIsFullRoot(Clone)") != null, 5);
if (Find("splash/enter") == null)
{
    Print("told: no room");
    return;
}
Step(.5);
bool isTold = Find("LostNotice(Clone)") != null;
if (isTold) Tap("panel/goOn");
string found = $"level {Core.Player.maxlevel}, {Core.Player.levelMedalHelper.Count} medals, {Player.instance.dollars} coins, " +
    $"{Player.instance.weapons.Values.Count(w => w == vettle.data.WeaponState.Own)} weapons, " +
    $"{DataManager.Instance.csvData!.MateEquipment.Sum(e => Player.instance.GetEquipmentFragments(e.ID))} pieces of clothes, music {Core.Player.MuteType}, {Settings.GetText("NAME")}";
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
Player.instance.SetKeys(Player.instance.Keys + 1);
Step(.1);
Expect(!Storage.IsOwing, "what comes now is saved");
Print((isTold ? "told: " : "found: ") + found);

// A level whose place or crosshair is missing brings the player back to the menu, from where the others begin as ever; and so does a battle that is
// lost when there is no panel to say so.
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var field = tables.GetFieldDataByID(1)!;
var shape = tables.GetFieldShapeDataByID(field.FieldShapeID)!;
var (shapeId, place) = (field.FieldShapeID, shape.ResourceName);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);

var rifle = tables.GetWeaponByid(Player.instance.GetWeaponInUse(Global.WeaponType.Riflt))!;
string source = rifle.srcName, weapons = Directory.CreateDirectory(Path.Combine(Storage.Folder, "blind", "Prefabs")).FullName;
File.WriteAllText(Path.Combine(weapons, "Blind.xml"), $"<node use=\"Prefabs/{source}\"><ArmController crosshairName=\"Nowhere\"/></node>");
Resources.AddFolder(Path.GetDirectoryName(weapons)!);

foreach (var (id, name, weapon) in new[] { (999, place, source), (shapeId, "Bake_Nowhere", source), (shapeId, place, "Blind") })
{
    (field.FieldShapeID, shape.ResourceName, rifle.srcName) = (id, name, weapon);
    Step(.5);
    Enter(1);
    Until(() => Find("AlertTips(Clone)") != null, 15);
    Until(() => Find("LoadingRoot(Clone)/screen") == null, 5);
    Step(.5);
    Expect(Scenes.Current.Name == "Game" && Sound.Channels[0].IsPlaying, "the menu is back, and its music");
}
(field.FieldShapeID, shape.ResourceName, rifle.srcName) = (shapeId, place, source);
Step(1);
Enter(1);
Until(() => World.FindAny<Shooter>() != null, 12);

string folder = Directory.CreateDirectory(Path.Combine(Storage.Folder, "broken", "UnPack")).FullName;
File.WriteAllText(Path.Combine(folder, "FailPanel.xml"), "no panel");
Resources.AddFolder(Path.GetDirectoryName(folder)!);
World.FindAny<ShootView>()!.mMediator.MatchEnd();
Until(() => Scenes.Current.Name == "Game", 5);
Expect(Core.Player.maxlevel == 0, "nothing is won");

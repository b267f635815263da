// A save that was damaged meanwhile is replaced by its spare.
using vettle;

string save = System.IO.Path.Combine(DeviceInfo.PersistRootPath, "player.bin");
System.IO.File.WriteAllText(save, "");
bool isReady = false;
Routine.Start(DataManager.Instance.GetTableData(() => isReady = true));
Until(() => isReady, 1);
Expect(Player.instance.dollars == 7 && !Player.instance.IsLost, "the spare is the last save");
Expect(System.IO.File.Exists(save + ".damaged1"), "the damaged one is kept");

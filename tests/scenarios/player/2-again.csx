// After the crash everything is there, and a proper end leaves a spare of the last change.
using QV.Data;
using vettle;

bool isReady = false;
Routine.Start(CopyOnInstall.ApplicationOn(() => Routine.Start(DataManager.Instance.GetTableData(() => isReady = true)), () => Expect(false, "installed")));
Until(() => isReady, 1);
Expect((Player.instance.dollars, Player.instance.GetWeaponAttributeSumLevel(1)) == (400, 2), "the save survived");
Expect(DataCore.Instance.getNetworkProxy<PlayerProxy>()!.maxlevel == 2, "the record survived");
Player.instance.SetDollars(7, "last words");

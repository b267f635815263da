// A first start installs the tables and makes a player, whose every change survives a crash.
using System.Diagnostics;
using QV.Data;
using vettle;

bool isReady = false;
Routine.Start(CopyOnInstall.ApplicationOn(() => Routine.Start(DataManager.Instance.GetTableData(() => isReady = true)), () => Expect(false, "installed")));
Until(() => isReady, 1);
var tables = DataManager.Instance.csvData!;
Expect(tables.Level.Count >= 3 && Player.instance.IsWeaponOwn(1), "there are levels, and a weapon to begin with");

var watch = Stopwatch.StartNew();
vettle.TableData.Read(System.IO.File.ReadAllBytes(System.IO.Path.Combine(DataManager.DefaultPath, "TableData.bin")));
Print($"the tables are read in {watch.Elapsed.TotalMilliseconds:0.0} ms");

GamePredata.Instance.InitData();
Player.instance.SetDollars(400, "gift");
Player.instance.SetWeaponInfo(1, 1, 2);
Expect((CacheDataClass.GetWeiLi(10), CacheDataClass.GetScaling_ShotgunRangeRatio()) == (20, 1f), "each upgrade is five more power");
Expect((WeaponAttributeData.GetWeiLi(), CacheDataClass.GetWeiLi(10, Global.WeaponType.Riflt)) == (10, 20), "which can be asked for each kind of weapon");
var model = DataCore.Instance.getNetworkProxy<PlayerProxy>()!;
model.maxlevel = 2;
model.asyncSave();
Kill();

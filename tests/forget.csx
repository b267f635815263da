// Somebody else sits down and plays from the start.
using System.Reflection;
using QV.Util;
using QVCore;
using vettle;

const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

void Forget(string name)
{
    typeof(Player).GetField("_instance", Hidden)!.SetValue(null, new Player(Path.Combine(DeviceInfo.PersistRootPath, $"{name}.bin")));
    ((System.Collections.IDictionary)typeof(Settings).GetField("values", Hidden)!.GetValue(null)!).Clear();
    Core.Player.maxlevel = Core.Player.maxLevelPractice = 0;
    Core.Player.levelMedalHelper.Clear();
}

// Each pig has its key again.
void ForgetKeys() => ((vettle.data.PlayerInfo)typeof(Player).GetField("_info", Hidden)!.GetValue(Player.instance)!).LevelKeys.Clear();

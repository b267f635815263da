// Somebody else sits down and plays from the start.
using System.Reflection;
using QV.Util;
using QVCore;
using vettle;

void Forget(string name)
{
    const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Static;
    typeof(Player).GetField("_instance", Hidden)!.SetValue(null, new Player(Path.Combine(DeviceInfo.PersistRootPath, $"{name}.bin")));
    ((System.Collections.IDictionary)typeof(Settings).GetField("values", Hidden)!.GetValue(null)!).Clear();
    Core.Player.maxlevel = Core.Player.maxLevelPractice = 0;
    Core.Player.levelMedalHelper.Clear();
}

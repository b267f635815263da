// Photographs later moments of levels, as level, wave (0 is the first) and tenths of a second: ./drive docs/later.csx 61 0 35 70 2 10 --window --out shots
#load "../tests/levels.csx"
using QVCore;
using vettle;

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (int[] moment in Numbers.Chunk(3))
{
    if (moment is not [var level, var wave, var tenths]) throw new Exception("Say level, wave and tenths of a second");
    BeginLevel(level);
    var targets = TargetManager.Instance(null)!;
    UntilSeen(targets, 0);
    for (int next = 1; next <= wave; next++)
    {
        Clear(targets, next - 1);
        UntilSeen(targets, next);
    }
    Step(tenths / 10f);
    Shot($"{level}-{wave}-{tenths}");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}

void UntilSeen(TargetManager targets, int wave) => Until(() => targets.foundRealTarget(wave).Exists(t => t.m_objShape.IsShown), 9);

// Somebody with very slow hands, who has never won a night, sees half of his first one or more. ./drive tests/scenarios/shift-first.csx 8 plays so
// many of them, and as many later ones beside them.
#load "../shift.csx"
using QVCore;
using vettle;

int nights = Numbers.Count > 0 ? Numbers[0] : 3;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
CSAdManager.useReliveAD = true;             // nobody gets up again
habit = slow;
int first = HowFar(0);
if (Numbers.Count > 0) HowFar(1);
Expect(first >= 50, $"he sees {first}% of his first night");

// The lent gun fires at nobody, too; the others spare their shots.
foreach (int gun in new[] { Arsenal.PepperMill, 35, 40, 41 })
{
    if (gun != Arsenal.PepperMill) Player.instance.SetWeaponInUse(gun);
    Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
    var player = BeginNight().mCurPlayer!;
    Press(Middle, Height);
    Step(.1);
    bool hasFired = player.bulletsInClip < player.currClipCapcity;
    Expect(player.weapon!.id == gun && hasFired == (gun == Arsenal.PepperMill), $"gun {gun} {(hasFired ? "fires" : "doesn't fire")} at nobody");
    Release();
    Tap("btn_Pause");
    Step(1);
    Tap("leave");
    Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 8);
    Step(1);
}

/// How much of a night he mostly sees, in percent of those who come.
int HowFar(int won)
{
    var seen = new List<int>();
    for (int seed = 1; seed <= nights; seed++)
    {
        Core.Player.maxLevelPractice = won;
        Chance.Seed(seed);
        Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
        var shooter = BeginNight();
        int all = Left();
        Fight(shooter);
        seen.Add(100 - 100 * Left() / all);
        Step(2);
        Tap(shooter.mCurPlayer!.curHp > 0 ? "btnGet" : "btn_next_fail");
        Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 5);
        Step(1);
    }
    seen.Sort();
    Print($"{won} nights won: he sees {string.Join(", ", seen)}%");
    return seen[nights / 2];
}

int Left() => TargetManager.Instance(null)!.targets.Count(static t => t is { IsDead: false, EnemyCtrl.navMeshAgent: not null });

// An ordinary, trembling hand wins a night with each gun, and mostly keeps some of its life, but not all of it.
#load "../shift.csx"
using QVCore;
using vettle;

const int Least = 20, Most = 70, Nights = 3;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
foreach (int gun in new[] { Arsenal.PepperMill, 35, 40, 41 })
{
    if (gun != Arsenal.PepperMill) Player.instance.SetWeaponInUse(gun);
    var left = new List<int>();
    for (int night = 1; night <= Nights; night++) left.Add(Win(gun, night));
    left.Sort();
    Print($"gun {gun}: {string.Join(", ", left)} left");
    Expect(left[Nights / 2] is >= Least and <= Most, $"with gun {gun} he mostly keeps {left[Nights / 2]} of 100");
}

int Win(int gun, int seed)
{
    int nights = Core.Player.maxLevelPractice, coins = Player.instance.dollars;
    Chance.Seed(seed);
    Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
    var shooter = BeginNight();
    Expect(shooter.mCurPlayer!.weapon!.id == gun, $"he holds gun {gun}");
    Fight(shooter);
    Expect(shooter.mCurPlayer.curHp > 0, $"gun {gun} wins night {seed}");
    Expect(Core.Player.maxLevelPractice == nights + 1 && Player.instance.dollars == coins + NightShift.Gold, "the night is noted and paid");
    Step(2);
    Expect(Find<Label>("goldText")!.Text == $"{NightShift.Gold}", "the box shows what it pays");
    Tap("btnGet");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
    Expect(Player.instance.dollars == coins + NightShift.Gold, "it pays once");
    return shooter.mCurPlayer.curHp;
}

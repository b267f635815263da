// Two hands win nights with each gun, and keep some of their life, but not all of it: an ordinary one, which trembles, and a calm one, which goes
// for hats. ./drive tests/scenarios/shift-won.csx 12 plays so many nights with each.
#load "../shift.csx"
using QVCore;
using vettle;

const int Least = 20, Most = 80;            // of a few nights; of twelve it is 45 to 79
int nights = Numbers.Count > 0 ? Numbers[0] : 3;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
CSAdManager.useReliveAD = true;             // nobody gets up again
foreach (int gun in new[] { Arsenal.PepperMill, 35, 40, 41 })
{
    if (gun != Arsenal.PepperMill) Player.instance.SetWeaponInUse(gun);
    foreach (var whose in new[] { ordinary, calm })
    {
        habit = whose;
        var left = Enumerable.Range(1, nights).Select(night => Work(gun, night)).Order().ToList();
        int median = (left[(nights - 1) / 2] + left[nights / 2]) / 2;
        Print($"gun {gun}, {(whose == calm ? "calm" : "ordinary")} hand: {median} left of {string.Join(", ", left)}");
        Expect(median is >= Least and <= Most, $"with gun {gun} he mostly keeps {median} of 100");
    }
}

/// A whole night, each time another one; tells what is left of him. The very first is kinder: shift-first.csx
int Work(int gun, int seed)
{
    int won = Core.Player.maxLevelPractice = seed, coins = Player.instance.dollars;
    Chance.Seed(seed);
    Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
    var shooter = BeginNight();
    Expect(shooter.mCurPlayer!.weapon!.id == gun, $"he holds gun {gun}");
    int wave = 0;
    Fight(shooter, each: () =>
    {
        var player = shooter.mCurPlayer;
        if (wave == player.curRound) return;
        wave = player.curRound;
        Expect(wave % 2 == 1 || player.bulletsInClip == player.currClipCapcity, "he enters each room with a full gun");
    });
    int left = Math.Max(0, shooter.mCurPlayer.curHp), pays = (left > 0 ? NightShift.Gold : (int)shooter.mCurPlayer.halls * NightShift.PerHall) + shooter.mCurPlayer.headShot * NightShift.PerHat;
    Expect(Core.Player.maxLevelPractice == won + (left > 0 ? 1 : 0) && Player.instance.dollars == coins + pays, "the night is noted and paid");
    Step(2);
    int lie = World.Roots.Count(static r => r.Shown && r.Get<Body>() != null);
    Expect(lie == 0, $"whatever broke is gone, and not {lie} pieces of it there");
    Expect(left == 0 || Find<Label>("goldText")!.Text == $"{pays}", "the box shows what it pays");
    bool doubles = left > 0 && seed == 1;
    if (doubles)
    {
        Ad("earned");
        Tap("btnDouble");
        pays *= NightShift.WithSpot;
    }
    else Tap(left > 0 ? "btnGet" : "btn_next_fail");
    if (left > 0) Until(() => Find<Label>("purse/coins")!.Text == Global.CurrencyScaleConversion(coins + pays), doubles ? 11 : 2);
    Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 5);
    Step(1);
    Expect(Player.instance.dollars == coins + pays, "it pays once");
    return left;
}

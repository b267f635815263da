// An ordinary, trembling hand wins a night with each gun, and keeps some of its life, but not all of it.
#load "../shift.csx"
using QVCore;
using vettle;

const int Least = 20, Most = 70;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
foreach (int gun in new[] { Arsenal.PepperMill, 35, 40, 41 })
{
    if (gun != Arsenal.PepperMill) Player.instance.SetWeaponInUse(gun);
    int nights = Core.Player.maxLevelPractice, coins = Player.instance.dollars;
    Chance.Seed(1);
    hand = new(1);
    Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
    var shooter = BeginNight();
    Expect(shooter.mCurPlayer!.weapon!.id == gun, $"he holds gun {gun}");
    Fight(shooter);
    int life = shooter.mCurPlayer.curHp;
    Print($"gun {gun}: {life} left, {shooter.mCurPlayer.kill} beaten");
    Expect(life is >= Least and <= Most, $"with gun {gun} he keeps {life} of 100");
    Expect(Core.Player.maxLevelPractice == nights + 1 && Player.instance.dollars == coins + NightShift.Gold, "the night is noted and paid");
    Step(2);
    Expect(Find<Label>("goldText")!.Text == $"{NightShift.Gold}", "the box shows what it pays");
    Tap("btnGet");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
    Expect(Player.instance.dollars == coins + NightShift.Gold, "it pays once");
}

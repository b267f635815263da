// A hurried hand in a battle with a bar, a purchase, a bonus and companions: taps, drags and Escape for two minutes. It never gets two of a thing, a battle
// that stands still without a panel, or an error.
#load "../showroom/battle.csx"
using QV.Util;
using QVCore;
using vettle;

var save = Player.instance;
int[] rifles = [7, 11, 16, 17, 21];
foreach (int id in rifles) save.SetWeaponOwn(id);
save.SetDollars(300000, "test");
Core.Player.maxlevel = Openings.Friends;
tables.GameMate.Add(new() { ID = 5, mateSkillType = (int)Global.MateSkillType.RemoveWindNextRound });
var level = tables.GetLevelByID(Stage)!;
(level.windMin, level.windMax, level.windChange) = (10, 30, -1);
var can = Put(1, "can_1", 0, 9, 55);
can.Life = 9999;
var (shooter, targets) = Fight("1", can);
var player = shooter.mCurPlayer!;
player.initedArrowCnt = 9999;
var view = World.FindAny<ShootView>()!;
view.rewardCtrl.rewardLevel = 1;
var random = new Random(11);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
int bars = 0, purchases = 0, bonuses = 0, lists = 0, shots = 0;
var help = World.FindAny<MateSkillContrl>()!;
var weapons = new HashSet<int>();
(int X, int Y)[] places = [(558, 59), (558, 59), (523, 96), (523, 216), (523, 336), (523, 456), (313, 45), (320, 270), (320, 300), (447, 47), (593, 919)];
for (float start = Time.Now; Time.Now - start < 120;)
{
    if (random.Next(4) == 0) save.SetWeaponBulletCount(rifles[random.Next(rifles.Length)], 0);
    var (x, y) = World.FindAny<WeaponSysBattle>() != null && random.Next(3) > 1 ? places[random.Next(2, 6)]         // he tries one after the other
        : random.Next(3) > 0 ? places[random.Next(places.Length)] : (random.Next(640), random.Next(1136));
    if (Find("ShootQuit") != null) Key("Escape");       // he would leave
    else switch (random.Next(8))
    {
        case 0: Key("Escape"); break;
        case 1 or 2:
            Press(x, y);
            Move(random.Next(640), random.Next(1136), random.NextDouble());
            Release();
            break;
        default:
            for (int taps = random.Next(1, 4); taps > 0; taps--)
            {
                Press(x, y);
                Release();
            }
            break;
    }
    Step(random.NextDouble() * .5);
    int Open<T>() where T : Component => World.Roots.Count(r => r.Get<T>() != null);
    Expect(Open<WeaponSysBattle>() <= 1 && Open<BuyBulletsPanel>() <= 1 && Open<BonusPanel>() <= 1, "there is one of each at most");
    Expect(!view.pauseCtrl.Pause || Open<WeaponSysBattle>() + Open<BonusPanel>() > 0 || help.mTransPoint.IsShown, "a battle that stands still has a panel");
    (bars, purchases, bonuses) = (bars + Open<WeaponSysBattle>(), purchases + Open<BuyBulletsPanel>(), bonuses + Open<BonusPanel>());
    if (help.mTransPoint.IsShown) lists++;
    Expect(!help.mTransPoint.IsShown || view.pauseCtrl.Pause, "nor does it go on behind the list");
    weapons.Add(player.weapon!.id);
}
Expect(errors.Count == 0, string.Join('\n', errors));
string all = $"{bars} looks at a bar, {purchases} at a purchase, {bonuses} at a bonus, {lists} at companions, {weapons.Count} weapons, {player.curArrow} shots";
Print(all);
Expect(bars > 5 && purchases > 0 && bonuses > 0 && lists > 5 && weapons.Count > 2, $"the hand got somewhere: {all}");
for (int i = 0; i < 8 && !view.MayChangeWeapon; i++) { Key("Escape"); Step(1.5); }
shots = player.curArrow;
Until(() => view.MayChangeWeapon, 5);
Aim(targets.GetRoundTargets(0)[0].m_objShape);
Release();
Until(() => player.curArrow > shots, 5);

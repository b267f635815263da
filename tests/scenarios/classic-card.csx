// The cards with a box, and without things to take along, by mouse. Each kind of award comes into its battle once; who hurries, has no heart
// left or plays another level first neither doubles one nor loses one unseen.
#load "../attic.csx"
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int Locked = 5, Rifle = 7, Spin = 13, Shotgun = 23, Payday = 26, Strong = 42;
OpenMap("classic", Locked - 1);

RewardRandomInfo.SetRewardID_stage(Locked, RewardRandomInfo.Thrice);
Expect(RewardRandomInfo.GetRewardItemID_stage(Locked) == RewardRandomInfo.Thrice && RewardRandomInfo.CheckReward(Locked) == LotteryResults.RewardNone, "the prize of a stage is none of the level with its number");
RewardRandomInfo.Reset_stage(Locked);
Expect(RewardRandomInfo.GetRewardItemID_stage(Locked) == 0, "until it is reset");

// Closed boxes stay closed, and the way in and out is as ever.
Card(Locked);
Tap("goUnlock");
Step(.5);
Shot("locked");
Expect(Find<EnterView>("card(Clone)") != null && Find("btnAD") == null && Find("btnPlay") != null && Global.awardDic.Count == 0, "it opens later");
Tap("btnClose");
Step(.5);

// Free, and a double click opens it once. Who leaves and comes back finds it open.
Card(Rifle);
Twice("btnAD");
int award = Open();
Shot("won");
Tap("btnClose");
Step(.5);
Card(Rifle);
Expect(World.FindAny<AwardBox>()!.Won == award && Find("btnAD") == null, "it is his already");

// Without a heart he stays on the map, and keeps what he has.
while (PhysicalContrl.Lose()) { }
Tap("btnPlay");
Step(.7);
Expect(World.FindAny<StrengthGainPanel>() != null && Global.awardDic[Rifle] == award, "no heart, no level");
Key("Escape");
Step(.7);
PhysicalContrl.Refill();
Card(Rifle);
Twice("btnPlay");
Play(Rifle, award, shooter => shooter.mCurPlayer!.initedArrowCnt);

// Another level takes it away, and then its card has a closed box again.
Card(Shotgun);
award = Open();
LevelEntry.Enter(Locked);
Begin();
Expect(World.FindAny<AwardInfo>() == null, "another level has no use for it");
Card(Shotgun);
Expect(World.FindAny<AwardBox>()!.Won == 0 && Find("btnAD") != null, "the box is closed");
award = Open();
Tap("btnPlay");
Play(Shotgun, award, _ => (int)(100 * Player.instance.shotgunRangeRatio));

// PLAY waits until the box is open.
Card(Payday);
Ad("earned");
Tap("btnAD");
Until(() => World.FindAny<AwardBox>()!.IsRunning, 12);
Step(.1);
Expect(!Find<Button>("btnPlay")!.Usable, "it opens first");
award = Open();
Shot("payday");
Tap("btnPlay");
Play(Payday, award, shooter => shooter.mCurPlayer!.initedSecord);

// Who is too weak is led to the workshop, though the map has no bar.
Card(Strong);
Tap("btnPlay");
Step(.7);
Tap("m_updateButton");
Step(1);
Expect(World.FindAny<WeaponLarge>() != null && World.FindAny<LeveLEnterInfo_Pop>() == null, "he can make it stronger");

// The machine without things to take along: what it has brought waits for the level.
ContrastTest.Turn(ContrastTest.OPEN_CLASSIC, false);
Card(Spin);
Twice("btnAD");
Until(() => World.FindAny<RandomRewardExhibition>() is { Node.IsShown: true }, 9);
Step(.5);
Shot("exhibition");
Tap("btn_close");
Step(.5);
Card(Spin);
Shot("still-there");
Expect(World.FindAny<RandomDrawManager>()!.Won == 30 && Find("m_stateNoImage") == null, "it is strong enough with what was won");
Tap("btnPlay");
Expect(Begin().mCurPlayer!.weapon!.id == 30 && RewardRandomInfo.GetRewardItemID(Spin) == 0, "it is in his hands, and used up");
Expect(File.ReadAllText(Path.Combine(Storage.Folder, "events.log")).Contains($"LogClickNoUpStartButton_{Spin}"), "the plain card is noted as such");

void Card(int level)
{
    Core.Player.maxlevel = level - 1;
    if (World.FindAny<MapView>()?.CellOf(level) == null || Global.currLevel != level) EnterMap();
    Tap(CellOf(level).Node);
    Step(.7);
    if (World.FindAny<ToEvaluate>() == null) return;
    Tap("btn_later");
    Step(1);
}

int Open()
{
    var box = World.FindAny<AwardBox>()!;
    if (!box.IsRunning && box.Won == 0)
    {
        Ad("earned");
        Tap("btnAD");
    }
    Until(() => box.Won > 0, 12);
    Step(.5);
    Expect(Global.awardDic.Count == 1, "there is one award");
    return box.Won;
}

void Twice(string button)
{
    var at = Find(button)!.Position;
    for (int click = 0; click < 2; click++)
    {
        Press(at.X, at.Y);
        Release();
    }
}

// It flies in once, and the level counts.
void Play(int level, int award, Func<Shooter, int> amount)
{
    bool IsThere() => World.FindAny<AwardInfo>() is { goBall.Node.Shown: true };
    Until(() => IsThere() || Find("front/all") != null, 20);
    if (!IsThere())
    {
        Step(1);
        Tap("front/all");
        Until(IsThere, 5);
    }
    Shot($"flies{level}");
    var shooter = World.FindAny<Shooter>()!;
    int before = amount(shooter);
    Until(() => World.FindAny<AwardInfo>() == null, 5);
    Expect(amount(shooter) == before + award && Global.awardDic.Count == 0, $"level {level} has {award} more than {before}");
    Win(Begin(), level);
    Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
    Step(3);
    Tap(Find("tally/on") != null ? "tally/on" : "front/on");
    Home();
    Expect(Core.Player.maxlevel == level, $"level {level} counts");
}

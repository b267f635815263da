// Goes into levels from the map, as a player does.

/// Back from a battle: after a won one the path comes first, with all that it brings.
void Home()
{
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.1);
    while (World.FindAny<ResultPanel>() != null)
    {
        WaitForWayOn();
        if (World.FindAny<ResultPanel>() == null) return;         // it was on its way out
        Tap(WayOn()!.Node);
        Step(.2);
    }
}

/// The next level's, which comes by itself after the path.
void WaitForCard()
{
    Until(() => World.FindAny<LevelCard>() != null, 3);
    Step(.5);
}

/// By Escape. Who sees the tower for the first time closes what explains it before that.
void LeaveScreen()
{
    Key("Escape");
    Step(.6);
    for (int covers = 2; covers > 0 && World.FindAny<DungonController>() != null; covers--)       // what the tower tells, and his weapons
    {
        Key("Escape");
        Step(.6);
    }
}

/// Until the topmost screen can be left, or the path is gone.
void WaitForWayOn()
{
    static bool IsThere() => World.FindAny<ResultPanel>() == null || WayOn() is { Usable: true } on && Pointer.Obstacle(on.Node) == null;
    do
    {
        Until(IsThere, 30);
        Step(.3);
    }
    while (!IsThere());
}

// The topmost screen's.
static Button? WayOn()
{
    if (World.FindAny<RewardWeaponPanel>() is { } weapon) return weapon.btnGet.Node.IsShown ? weapon.btnGet : weapon.btn;
    if (World.FindAny<RewardBoxViwe>() is { } box) return box.BtnNext;
    if (World.FindAny<SlotMachineReward>() is { } prizes) return prizes.BtnGet;
    if (World.FindAny<SlotMachineView>() is { } machine) return machine.BtnClose.Node.IsShown ? machine.BtnClose : machine.BtnDraw;
    return World.FindAny<ResultPanel>() is { BtnChallenge.Node.IsShown: true } payday ? payday.BtnChallenge : World.FindAny<ResultPanel>()?.BtnNext;
}

/// By the card that opens after a level that was won, or by tapping the level's cell.
void Enter(int level)
{
    Until(() => World.FindAny<LevelMap>() != null, 5);
    Home();
    SeePrizes();
    Step(.1);
    if (World.FindAny<LevelCard>() == null && World.FindAny<ToEvaluate>() == null) Tap(CellOf(level).Node);
    Step(.5);
    if (World.FindAny<ToEvaluate>() != null) Tap("btn_later");
    Until(() => World.FindAny<LevelCard>() != null, 3);
    Step(.5);
    if (Find("btnPlay") == null)                    // a prize that comes with the card is seen first
    {
        Tap("btnAD");
        Until(() => Find("btnPlay") != null, 6);
    }
    Tap("btnPlay");
    if (World.FindAny<LeveLEnterInfo_Pop>() == null) return;
    Step(.5);
    Tap("m_enterButton");                           // he is too weak, and plays anyway
}

/// What was won comes first, and a new friend waits until he has read what she does.
void SeePrizes()
{
    if (World.FindAny<vettle.UIGetTips>() is { go.Node.IsShown: true } meeting) Tap(meeting.go.Node);
    Until(() => World.FindAny<vettle.UIGetTips>() == null, 5);
}

/// Pulls the map until the level can be tapped.
ChallengeItem CellOf(int level)
{
    for (int pulls = 0; pulls < 100; pulls++)
    {
        var map = World.FindAny<LevelMap>()!;
        if (map.CellOf(level) is { Node.Position.Y: > 180 and < 1000 } cell) return cell;
        float seen = map.CellOf(level)?.Node.Position.Y ?? (level > QVCore.Core.Player.maxlevel ? 2000 : -1000);
        float way = Math.Clamp(560 - seen, -400, 400);
        Press(40, 600 - way / 2);
        Move(40, 600 + way / 2, .2);
        Step(.2);                                   // held still, so that the map doesn't run on
        Release();
        Step(.1);
    }
    throw new Exception($"level {level} is nowhere on the map");
}

/// A rifle in three boxes that medals open, before anything else comes.
void MedalsComeFirst()
{
    var rifle = vettle.TableData.Now.TreasureBox.Find(static t => t.gunID == 31)!;
    (rifle.orderIndex, rifle.exchangeCount1) = (0, 15);
}

// What companions do in a battle, seen or not. The list there names everybody whose clothes are whole. Of two with the same skill the first one
// helps. Who comes along says it at the start, and at the button.
#load "../levels.csx"
using QVCore;
using vettle;

const int Ordinary = 4, Payday = 26;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (tables, player) = (DataManager.Instance.csvData!, Player.instance);
tables.GetChallengeDataByID(Payday)!.ConstraintValue = 5;
int usual = tables.GetChallengeDataByID(Ordinary)!.ConstraintValue;

Play(Ordinary);
Expect(Find("companions/BtnSkillInfo") == null && player.MateState(0) == 0, "nobody knows companions yet");
Leave();

Core.Player.maxlevel = Openings.Friends;
foreach (var (whole, shots, percent, says) in new (string, int, int, string)[]
{
    ("", 0, 0, "Nora: crown"),
    ("Bunny", 1, 0, "+1: crown, times Times+1"),
    ("Police", 0, 10, "+10%: crown, gold +10%"),
    ("Punk", 0, 25, "+25%: crown, gold +25%"),
    ("Sport", 0, 50, "+50%: crown, gold +50%"),
    ("Police Punk", 0, 25, "+25%: crown, gold +25%, gold +10%"),
    ("Bunny Sport Punk Police", 1, 50, "+1: crown, times Times+1, gold +50%, gold +25%, gold +10%"),
})
{
    foreach (var mate in tables.GameMate)
        for (int i = 0; i < mate.equipments.Count; i++)     // the others lack a single fragment
        {
            var piece = tables.GetMateEquipmentByID(mate.equipments[i])!;
            player.AddEquipmentFragments(piece.ID, piece.maxFragmentCount);
            if (i == 0 && !whole.Contains(mate.name)) player.AddEquipmentFragments(piece.ID, -1);
        }
    player.SetCurMateSelect(whole.Contains("Bunny") ? 1 : 0);
    Play(Ordinary);
    Expect(World.FindAny<Shooter>()!.mCurPlayer!.initedArrowCnt == usual + shots, $"{whole}: {shots} more shots");
    Step(.3);
    string? along = whole == "Bunny" ? "Mimi helps you" : null;
    Expect(Find("along")?.GetBelow<MateSkillInfo>()?.givenName.Text == along, $"{whole}: who comes along for the first time says what she brings");
    Step(3.5);
    Expect(Find("along") == null, "and leaves the field free");
    Expect(List() is var list && list == says, $"{whole}: the list says {list}");
    Leave();

    var shooter = Play(Payday);
    Step(.3);
    Expect(Find("along") == null, "nobody speaks who has nothing to do with a payday");
    Until(() => Best(shooter) != null && World.FindAny<ShootView>()!.MayChangeWeapon, 9);
    Expect(List() is var pays && pays == says, $"{whole}: on a payday the list says {pays}");
    Aim(Bunch(shooter));
    Release();
    Until(() => World.FindAny<CountdownSettlement>() != null, 20);
    int earned = World.FindAny<ShootView>()!.mMediator.acquireCurrency.Sum(c => c.value);
    Expect(earned > 0 && UIManager.TempCoins == earned + (int)Math.Ceiling(earned * percent / 100f), $"{whole}: {earned} coins are {UIManager.TempCoins}");
    var added = World.FindAny<CountdownSettlement>()!.friend!;
    Expect((added.Node.IsShown ? added.Text : "") == (percent > 0 ? $"+{percent}%" : ""), $"{whole}: and the sum says what she has added");
    UIManager.TempCoins = 0;
    Core.Player.maxlevel = Openings.Friends;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
Expect(player.MateState(0) == vettle.data.MateState.MateOwn && player.MateState(1) == 0, "the first companion is the player's, and the others wait to be visited");

Shooter Play(int level)
{
    LevelEntry.Enter(level);
    Until(() => Scenes.Current.Name != "Game", 5);
    return Begin();
}

void Leave()
{
    Key("Escape");
    Step(.6);
    Tap("ShootQuit/panel/leave");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.2);
}

// Reads the button and what it says under the pointer, opens the list, reads it, and closes it by Escape: that is not yet the way out of the battle.
string List()
{
    var help = World.FindAny<MateSkillContrl>()!;
    if (Find("companions/BtnSkillInfo") is not { } button) return "";
    Move(447, 47, .1);
    Step(.1);
    Expect(Find("along") != null, "her button says it again");
    Tap("companions/BtnSkillInfo");
    Step(.5);
    Shot($"help-{help.content.Children.Count - 1}");
    Expect(World.FindAny<PauseCtrl>()!.Pause && help.mTransPoint.IsShown, "the battle waits");
    string text = $"{button.Find("amount")!.Get<Label>()!.Text}: " + string.Join(", ", help.content.GetAll<MateSkillInfo>().Select(entry =>
        $"{entry.icon.Sprite!.Name.Split('/')[^1]} {(entry.textInfo.Node.IsShown ? entry.textInfo.Text : "")}".TrimEnd()));
    Key("Escape");
    Step(.5);
    Expect(!help.mTransPoint.IsShown && !World.FindAny<PauseCtrl>()!.Pause && Find("ShootQuit") == null, "Escape closes the list first");
    return text;
}

// The ways to the friends and away from them: whoever goes there, back or on lands where he meant to, and Escape closes what is open first.
#load "../won.csx"
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);

// The first friend is met after level 3. A hand points at her until he has been there.
foreach (bool isNew in new[] { true, false })
{
    Core.Player.maxlevel = Openings.Friends;
    Won(Openings.Friends);
    Home();
    Step(2.5);
    Expect(World.FindAny<EnterViewPanelForUseItem>() != null, "the next level is offered");
    Expect(Find("BtnMate/hand") != null == isNew, $"a hand {(isNew ? "points at her" : "has pointed at her before")}");
    if (!isNew) continue;
    Key("Escape");
    Step(.5);
    Tap("BtnMate");
    Step(1);
    Expect(Find<Label>("givenName")!.Text == "Nora", "he sees her who comes along");
    Tap(Find("buttonPoint")!.Children[2]);
    Step(1);
    Expect(Find<Label>("next/counted")!.Text == "Boxes after level 10" && Find<Label>("next/what")!.Text == "Her clothes are inside", "and where her clothes are");
    Tap(Find("buttonPoint")!.Children[1]);
    Step(1);
    Expect(Find<Label>("givenName")!.Text == "Nora" && Find<Label>("coming/counted")!.Text == "Boxes after level 10", "nothing is promised on a map without boxes");
}
Player.instance.SetDollars(0, "test");
UIManager.TempCoins = 0;

Core.Player.maxlevel = 5;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);

// From the map and from the workshop; on to any tab, back by the button and by Escape.
UIManager.TempCoins = 70;
(string From, string To)[] ways = [("BtnTargetPractice", "BtnWeapon"), ("BtnWeapon", "BtnTargetPractice"), ("BtnTargetPractice", "btnBack"), ("BtnWeapon", "btnBack"), ("BtnWeapon", "Escape")];
foreach (var (from, to) in ways)
{
    if (!IsAt(from)) Tap(from);
    Step(.6);
    Expect(IsAt(from), $"he is at {from}");
    var tab = Pointer.MiddleOf(Find("BtnMate")!)!.Value;
    for (int taps = 0; taps < 2; taps++)                    // a double click
    {
        Press(tab.X, tab.Y);
        Release();
    }
    Step(.3);
    Expect(World.FindAny<GameMatePanel>() != null && Player.instance.dollars == 70, "the friends are there, and his coins came along");
    if (to == "Escape")
    {
        Tap(Find("buttonPoint")!.Children[2]);
        Step(.3);
        Tap("goEquipment(Clone)");
        Step(.3);
        Expect(Find("EquipmentOriginInfo") != null, "a tap tells where a piece is found");
        Key("Escape");
        Step(.3);
        Expect(Find("EquipmentOriginInfo") == null && World.FindAny<GameMatePanel>() != null, "Escape closes that first");
        Key("Escape");
    }
    else Tap(to);
    Step(.3);
    Expect(IsAt(to), $"from {from} over the friends to {to}");
    Expect(World.FindAny<QuitView>() is { screen.IsShown: false }, "nobody asks whether he wants to leave the game");
}

// Who leaves before the feast is led back to it.
ABTestSelect.UnLockMate(1);
Tap("BtnMate");
Step(.5);
Tap(Find("buttonPoint")!.Children[2]);
Until(() => Player.instance.GetTempEquipmentFragments(804) == 0, 3);
Tap("btnBack");
Step(.5);
Expect(Find("BtnMate/icon/new") != null, "somebody waits for him");
Tap("BtnMate");
Step(.5);
Expect(Find("buttonPoint")!.Children[2].Find("new")!.IsShown, "it is the Bunny");
Tap(Find("buttonPoint")!.Children[2]);
Until(() => Find("btnEquip") != null, 2);
Tap("btnBack");
Step(.5);

// After a battle the path and the map come, whatever he has visited before it.
Tap("BtnMate");
Step(.3);
Tap("btnBack");
Step(.3);
Won(6);
Home();
Expect(IsAt("BtnTargetPractice"), "he is back on the map");

static bool IsAt(string tab) => tab == "BtnWeapon" ? World.FindAny<WeaponLarge_DataInjection>() != null : World.FindAny<GameView>() != null;

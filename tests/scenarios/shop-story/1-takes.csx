// Level 45 has brought a second bag. The player refuses the first one, takes the other, and then both are his; on the map and in the next card he has all of it.
#load "../../shop.csx"
using QVCore;
using vettle;

Shop(44);
Expect(World.Roots.Sum(static r => r.GetAll<GiftBagView>().Count()) == 1, "one bag at level 44");
Back();
Core.Player.maxlevel = 45;
Enter();
var save = Player.instance;
Expect((save.dollars, Items()) == (0, ""), "he has nothing yet");

Ask(0);
Tap("leave");
Step(.2);
Expect((save.dollars, Items()) == (0, "") && World.Cover == null, "he says no, and nothing happens");
Ask(1);
var at = Pointer.MiddleOf(Find("take")!)!.Value;
for (int taps = 0; taps < 3; taps++)                        // in a hurry
{
    Press(at.X, at.Y);
    Release();
}
Step(1.5);
Expect((save.dollars, Items()) == (1110, "901 x3, 904 x3, 905 x3"), $"the sailor's bag: {save.dollars}, {Items()}");
Ask(0);
Tap("take");
Step(1.5);
Expect((save.dollars, Items()) == (1920, "901 x6, 902 x3, 903 x3, 904 x3, 905 x3"), $"and the explorer's: {save.dollars}, {Items()}");
Expect(Find("none/next") != null && Find<Label>("m_coinText/amount")!.Text == "1920", "more will come");
Back();
Expect(World.FindAny<GameBGView>() is { btnInPurchase.Node.Shown: false, dollarTxt.currency.Text: "1920" }, "the map knows it, and has no button for an empty shelf");
Keep("items", Items());

void Ask(int bag)
{
    Tap(World.FindAny<AdBlockPanel>()!.m_contentTransform.Node.GetAll<GiftBagView>().ElementAt(bag).m_IAPButton.Node);
    Step(.4);
}

void Back()
{
    Tap("m_btn_Back");
    Step(1.5);
    Expect(World.FindAny<GameView>() != null && World.FindAny<AdBlockPanel>() == null && World.FindAny<UIBookMarkPanel>() != null, "the map is back");
}

string Items() => string.Join(", ", DataManager.Instance.csvData!.LevelItem.Where(i => save.GetLevelItemCountByID(i.ID) > 0).Select(i => $"{i.ID} x{save.GetLevelItemCountByID(i.ID)}"));

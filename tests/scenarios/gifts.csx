// Presents on the way to levels 7, 25 and 38, and what is offered after a level, by mouse.
#load "../attic.csx"
#load "../map.csx"
using QVCore;
using vettle;

OpenMap("gifts", 6, 100);
var save = Player.instance;
GoTo(7);
Shot("gift");
Tap("btn");
Until(() => Find("front/on") != null, 8);
Step(.6);
Shot("gift-coins");
Expect(save.dollars == 1100, $"a thousand coins, and there are {save.dollars}");
Tap("front/on");
OnCard(7);
GoTo(7, isGift: false);

foreach (var (level, weapon) in new[] { (25, 16), (38, 2) })
{
    Core.Player.maxlevel = level - 1;
    EnterMap();
    GoTo(level);
    Tap("btn");
    Until(() => Find("btnGet") != null, 8);
    Step(1);
    Shot($"gift-{weapon}");
    Tap("btnGet");
    Expect(save.IsWeaponOwn(weapon) && save.IsWeaponInUse(weapon), $"weapon {weapon} is his, and in use");
    OnCard(level);
    GoTo(level, isGift: false);
}

// The dearest weapon that he can pay is offered, each once a run, and none that a box has just shown.
const int Lighthouse = 22, Comet = 34;
save.SetWeaponInStock(Lighthouse);
save.SetWeaponInStock(Comet);
save.SetDollars(100_000, "a script");
Key("Escape");
Step(1);
World.FindAny<GameView>()!.Uncover(false);      // as after a level
RewardWeaponPanel.Open(static panel => panel.OnInit(Comet, static () => { }));
Answer("btnLater");
bool isPaid = false;
SuggestToBuyInfo.ExhibitionPurchasable(() => isPaid = true);
Expect(World.FindAny<RewardWeaponPanel>()!.card.weaponName.Text == "Lighthouse", "the other one is offered");
Answer("btn");
Answer("btnGet");
Expect(isPaid && save.IsWeaponOwn(Lighthouse) && save.dollars == 100_000 - TableData.Now.GetWeaponByid(Lighthouse)!.price, "he has paid it, and the path can show his purse");
SuggestToBuyInfo.ExhibitionPurchasable(static () => { });
Expect(World.FindAny<RewardWeaponPanel>() == null, "nobody is asked twice");

void Answer(string button)
{
    Until(() => Find(button) != null, 5);
    Step(2.5);
    Shot($"offer-{button}");
    Tap(button);
    Step(.8);
}

void GoTo(int level, bool isGift = true)
{
    if (World.FindAny<EnterViewPanelForUseItem>() is { } card) { Key("Escape"); Step(1); }
    Tap(CellOf(level).Node);
    Step(1);
    Expect(World.FindAny<GivingWeaponsPanel>() != null == isGift, $"{(isGift ? "a" : "no second")} present before {level}");
}

void OnCard(int level)
{
    Until(() => World.FindAny<EnterViewPanelForUseItem>() != null || World.FindAny<ToEvaluate>() != null, 4);
    Step(.6);
    if (World.FindAny<ToEvaluate>() != null) Tap("btn_later");
    Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 4);
    Step(.4);
}

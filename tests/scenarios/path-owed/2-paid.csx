// The next start has paid the first card of the box, once; the others were never his.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Step(.5);
int coins = Player.instance.dollars;
bool isShown = World.FindAny<UIGetTips>() != null;
Expect(isShown != coins > Kept<int>("coins"), "a thing is shown on the map, money is in the purse");
Prizes.PayOwed();
Expect(UIManager.UIGetItems.Count == 0 && Player.instance.dollars == coins, "and nothing comes twice");

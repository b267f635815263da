// What a box has brought is shown once, and then the card of the next level comes. What the player has got besides is shown on the map before that.
#load "../map.csx"
#load "../won.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 12;
UIManager.UIGetItems.Clear();
Won(13);
Until(() => World.FindAny<RewardBoxViwe>() is { BtnNext.Node.IsShown: true }, 9);
Step(.3);
Expect(UIManager.UIGetItems.Count == 0, "he has seen his prize");
Tap("BtnNext");
Step(1);
Expect(World.FindAny<UIGetTips>() == null, "nothing else is shown");
WaitForCard();

Core.Player.maxlevel = 12;
Won(13);
Until(() => World.FindAny<RewardBoxViwe>() != null, 5);
UIManager.AddGetItem(1, 901, (int)GetItemType.AddLevelItem);
Home();
Until(() => World.FindAny<UIGetTips>() != null, 2);
Expect(World.FindAny<EnterViewPanelForUseItem>() == null, "no card opens over what was won");
Until(() => World.FindAny<UIGetTips>() == null, 3);
Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, .2, "then it comes");

// What a box has brought is shown on the map first. When it has flown to its place, the card of the next level comes at once.
#load "../map.csx"
#load "../won.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 12;
Won(13);
Until(() => World.FindAny<RewardBoxViwe>() != null, 5);
UIManager.AddGetItem(1, 901, (int)GetItemType.AddLevelItem);          // whatever was in it
Home();
Until(() => World.FindAny<UIGetTips>() != null, 2);
Expect(World.FindAny<EnterViewPanelForUseItem>() == null, "no card opens over what was won");
Until(() => World.FindAny<UIGetTips>() == null, 3);
Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, .2, "then the next card comes");

// Level 13 brings a box. The program dies while its card flies.
#load "../../map.csx"
#load "../../won.csx"
using QVCore;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 12;
Won(13);
Until(() => World.FindAny<RewardBoxViwe>() != null, 5);
Keep("coins", vettle.Player.instance.dollars + UIManager.TempCoins);
Step(.5);
Kill();

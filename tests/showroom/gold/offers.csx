// The buttons at the map's right edge: on the first visit, from level 14 on, with presents, and when the weapon is earned.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
World.FindAny<GameView>()!.Node.Shown = false;
var canvas = new Node("canvas");
canvas.Add(new Canvas { Order = 3 });
string[] all = ["btnAdGold", "btnAdReward", "btnInPurchase"];
(string Name, string Shown)[] states = [("first-visit", "btnAdReward"), ("level-14", "btnAdGold btnAdReward"), ("presents", "btnAdGold btnAdReward btnInPurchase"), ("weapon-earned", "btnAdGold btnInPurchase")];
var offers = Resources.Load<Node>("Map/offers")!.Instantiate(canvas);
foreach (var (name, shown) in states)
{
    foreach (string button in all) offers.Find(button)!.Shown = shown.Split(' ').Contains(button);
    Step(.3);
    Shot("offers-" + name);
}
Press(595, 1136 - 120);
Step(.2);
Shot("offers-pressed");

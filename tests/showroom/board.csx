// A board over the map whose buttons open questions and sheets that no other screen opens.
#load "../attic.csx"
#load "../map.csx"
using QVCore;
using vettle;

Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
OpenMap("gifts", 12);
Resources.Load<Node>("Screens/Prompts")!.Instantiate();
void On(string button, Action opens) => Find<Button>(button)!.Clicked += opens;
On("askStars", () => Resources.Load<Node>("UnPack/EvaluationPanel")!.Instantiate().Get<EvaluationPanel>()!.item = CellOf(13));
On("askTower", static () => EvaluateController.DoEvaluate(static () => AlertTips.ShowTips("Yes"), static () => AlertTips.ShowTips("Later")));
On("countDown", static () => Resources.Load<Node>("UnPack/ReplenishBullet")!.Instantiate().Get<ReplenishBullet>()!.DataInjection(5, static () => AlertTips.ShowTips("Seen"), static () => AlertTips.ShowTips("Closed")));
On("quitWhole", World.FindAny<QuitView>()!.showQuitView);

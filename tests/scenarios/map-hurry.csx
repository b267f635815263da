// A hurried hand on the map: taps, drags, the wheel and Escape for two minutes. It never gets two cards, two battles or a dead screen.
#load "../map.csx"
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 14;
UIManager.TempCoins = 300;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
var random = new Random(11);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
int battles = 0, cards = 0;
for (float start = Time.Now; Time.Now - start < 120;)
{
    var (x, y) = random.Next(3) == 0 && Find("btnPlay") is { } play ? (play.Position.X, play.Position.Y) : (random.Next(640), random.Next(1136));
    switch (random.Next(8))
    {
        case 0: Key("Escape"); break;
        case 1: Input.Roll(random.Next(-3, 4)); break;
        case 2 or 3:
            Press(x, y);
            Move(random.Next(640), random.Next(1136), random.NextDouble() * .3);
            Release();
            break;
        default:
            for (int taps = random.Next(1, 4); taps > 0; taps--)
            {
                Press(x, y);
                Release();
            }
            break;
    }
    Step(random.NextDouble() * .4);
    int open = World.Roots.Count(r => r.Get<EnterViewPanelForUseItem>() != null);
    Expect(open <= 1 && World.Roots.Count(r => r.Get<ToEvaluate>() != null) <= 1, "there is one card at most");
    Expect(World.Roots.Count(r => r.Get<GameView>() != null) <= 1 && World.Roots.Count(r => r.Get<UIBookMarkPanel>() != null) <= 1, "and one menu");
    cards += open;
    if (!LoadingView.IsCovering) continue;
    battles++;
    Until(() => World.FindAny<Shooter>() != null, 12);
    Expect(World.Roots.Count(r => r.Get<Shoot>() != null) == 1, "one battle begins");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
Expect(errors.Count == 0, string.Join('\n', errors));
Expect(cards > 10 && battles > 0, $"the hand got somewhere: {cards} looks at a card, {battles} battles");
for (int i = 0; i < 3 && Find("GameQuit") != null; i++) { Key("Escape"); Step(1); }
if (World.FindAny<EnterViewPanelForUseItem>() != null) { Key("Escape"); Step(1); }
if (World.FindAny<LevelMap>() == null) Tap("BtnTargetPractice");            // he has strayed to another tab
Enter(15);
Until(() => World.FindAny<Shooter>() != null, 12);

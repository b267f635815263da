// A hurried hand on the tower and at the wheel of talents: taps, drags, the wheel and Escape for two minutes. It never gets two panels, a dead
// disc or a prize twice.
#load "../tower.csx"
using QVCore;
using vettle;
using static vettle.DungonManager;

const int Points = 300;
ContrastTest.Open("dungeon");
Core.Player.maxlevel = 52;
EnterTower();
var player = Player.instance;
player.SetTalentPoint(Points);
var random = new Random(7);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
int battles = 0, boxes = 0;

for (float start = Time.Now; Time.Now - start < 120;)
{
    // every second tap goes for what can be pressed
    Button[] shown = [.. World.Roots.SelectMany(r => r.GetAll<Button>()).Where(b => b.IsReady && b.Node.IsShown && b.Node.GetAbove<UIBookMarkPanel>() == null && Pointer.Obstacle(b.Node) == null)];
    var at = random.Next(2) > 0 || shown.Length == 0 ? new(random.Next(640), random.Next(1136)) : Pointer.MiddleOf(shown[random.Next(shown.Length)].Node)!.Value;
    var (x, y) = (at.X, at.Y);
    switch (random.Next(10))
    {
        case 0: Key("Escape"); break;
        case 1: Input.Roll(random.Next(-3, 4)); break;
        case 2:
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
    int Count<T>() where T : Component => World.Roots.Count(r => r.Get<T>() != null);
    Expect(Count<DungonLevelEnterPanel>() + Count<DungonWeaponPanel>() + Count<DungonBulletsPanel>() <= 1, "there is one panel at most");
    Expect(Count<DungonController>() + Count<UIBookMarkPanel>() <= 1, "there is one menu");
    if (World.FindAny<DungonController>() == null && (World.FindAny<TalentController>() == null || random.Next(20) == 0) && !LoadingView.IsCovering && Scenes.Current.Name == "Game") Back();
    if (Scenes.Current.Name == "Game_Mate") Core.ResLoader.LoadSceneAsync("Game");
    if (!LoadingView.IsCovering) continue;

    // every battle is won, and its prize comes once
    Until(() => World.FindAny<Shooter>() != null, 12);
    var param = Core.Player.param;
    Expect(param.IsDungeon, "only the tower's battles begin");
    bool isBoss = DungonManager.Instance.CellOf(param.cellIndex)!.IsBoss;
    DungonManager.Win(param.choosenFieldID, param.cellIndex);
    (battles, boxes) = (battles + 1, boxes + (isBoss ? 1 : 0));
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
int draws = player.GetDrawTalentCount(), spent = 50 * Math.Min(draws, 5) + 100 * Math.Clamp(draws - 5, 0, 5) + 200 * Math.Max(draws - 10, 0), won = player.GetTalentPoint() + spent - Points;
Print($"{battles} battles, {boxes} boxes, {draws} draws, {won} points won, disc {player.GetDungonStandInfoID()}");
Expect(errors.Count == 0, string.Join('\n', errors));
Expect(battles > 2 && draws > 2, "the hand got somewhere");
Expect(won >= 10 * battles && won <= 10 * battles + 20 * boxes, "each battle has paid, and no prize came twice");

// He went to other screens; this is the way back.
void Back()
{
    if (World.FindAny<UIBookMarkPanel>() is not { } tabs) Core.ResLoader.LoadSceneAsync("Game");
    else if (World.FindAny<TalentController>() == null && random.Next(3) == 0) tabs.OnInitByType(UIBtnType.BtnTalent);
    else tabs.LeaveFor("Prefabs/UI/DungonCanvas");
}

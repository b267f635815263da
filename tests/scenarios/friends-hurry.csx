// A hurried hand at the friends': two minutes of taps on heads, arrows, tiles, tabs, Back and Escape, while new fragments come. There is one
// scene and one friend on the stage, and no fragment is lost.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
Core.Player.maxlevel = 12;
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
var random = new Random(24);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
string[] places = ["button(Clone)", "button(Clone)", "button(Clone)", "Btn_left", "Btn_right", "goEquipment(Clone)", "btnClose", "btnEquip", "goLocked", "goEquiped",
    "btnBack", "friend", "friend", "BtnMate", "BtnMate", "BtnTargetPractice", "BtnWeapon"];
int[] given = new int[1000];
int visits = 0, popups = 0;
var seen = new HashSet<string>();
for (float start = Time.Now; Time.Now - start < 120;)
{
    if (random.Next(4) == 0)
    {
        var piece = tables.MateEquipment[random.Next(tables.MateEquipment.Count)];
        int count = random.Next(1, 6);
        Prizes.Give(new(RewardItemType.MateFragments, count, piece.ID));
        given[piece.ID] = Math.Min(given[piece.ID] + count, piece.maxFragmentCount);
    }
    string place = places[random.Next(places.Length)];
    var all = World.Roots.SelectMany(r => r.GetAll<Button>()).Where(b => b.Node.Name == place && b.Node.IsShown).ToList();
    var at = all.Count > 0 && Pointer.MiddleOf(all[random.Next(all.Count)].Node) is { } middle ? middle : new(random.Next(640), random.Next(1136));
    if (random.Next(Find("GameQuit") != null ? 2 : 14) == 0) Key("Escape");
    for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        Release();
    }
    Step(random.NextDouble() * (random.Next(5) == 0 ? 3 : .4));
    Until(static () => !Scenes.IsChanging, 12);
    foreach (var piece in tables.MateEquipment)
        Expect(save.GetEquipmentFragments(piece.ID) == given[piece.ID], $"{given[piece.ID]} fragments of {piece.ID}, not {save.GetEquipmentFragments(piece.ID)}");
    int rooms = World.Roots.Count(r => r.Get<GameMatePanel>() != null), maps = World.Roots.Count(r => r.Get<GameView>() != null),
        shops = World.Roots.Count(r => r.Get<WeaponLarge_DataInjection>() != null);
    Expect(rooms + maps + shops <= 1 && World.Roots.Count(r => r.Get<UIBookMarkPanel>() != null) <= 1, $"{rooms} rooms, {maps} maps and {shops} workshops");
    if (rooms == 1)
    {
        visits++;
        var mates = Find("room/mount")!.Children.Where(static n => n.Get<GameMateCtrl>() != null).ToList();
        Expect(mates.Count == 1, $"{mates.Count} friends are on the stage");
        seen.Add(mates[0].Name);
        if (Find("EquipmentOriginInfo") != null) popups++;
    }
    else if (Scenes.Current.Name == "Game")
    {
        if (random.Next(3) == 0) World.FindAny<UIBookMarkPanel>()?.OnClickBtnMate();
    }
    else
    {
        Until(() => !LoadingView.IsCovering, 12);           // the way out leads to levels; this is about the friends
        Core.ResLoader.LoadSceneAsync("Game");
        Until(() => World.FindAny<GameView>() != null && !LoadingView.IsUp, 12);
    }
}
Expect(errors.Count == 0, string.Join('\n', errors));
Print($"{visits} looks at {string.Join(", ", seen)}, {popups} at a popup, {given.Sum()} fragments");
Expect(visits > 100 && popups > 0 && seen.Count == 5, "the hand got everywhere");

// What the dungeon's own code will do one day: fills its screens for the pictures.
using System.Numerics;
using QVCore;
using vettle;

void Begin()
{
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 5);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.3);
}

Node Open(string layout) => Resources.Load<Node>(layout)!.Instantiate();
void Say(Node at, string path, string text) => (at.Find(path) ?? throw new Exception(path)).Get<Label>()!.Text = text;

const float Block = 560;            // from one gate to the next
DungonInfoDefine Info(int id) => DataManager.Instance.csvData!.GetDungonInfoByID(id)!;

// What a map holds: r, s battles, f factory, b bullets; by block.
string[] blocks = ["rbs rfr", "srf rbs", "frr sbr", "brs rfs", "rsb sfr"];
int Kind(int id)
{
    if (id == 1) return -1;
    int block = (id - 2) / 7, i = (id - 2) % 7;
    return i == 6 ? 4 + block : "rsfb".IndexOf(blocks[block].Replace(" ", "")[i]);
}

// The tower with his pin on a cell: those behind are passed or broken, those that it leads to can be taken.
Node Tower(int stand, int mood = 1, params int[] broken)
{
    foreach (var c in World.Roots.SelectMany(r => r.GetAll<Camera>()).ToList()) c.On = false;          // the map rests
    foreach (var c in World.Roots.SelectMany(r => r.GetAll<Canvas>()).ToList()) c.Node.Shown = false;
    var tower = Open("Prefabs/UI/DungonCanvas");
    for (int i = 1; i <= 4; i++) tower.Find($"sky/mood{i}")!.Shown = i == mood;
    tower.Find("front/cloudTrans")!.Get<Image>()!.Paint = Color.Parse(new[] { "#fffaf2", "#fff6dc", "#ffd0c4", "#8ea6dc" }[mood - 1]);
    var parent = tower.Find("map/cellParent")!;
    var next = Info(stand).openNumber;
    for (int id = 36; id >= 1; id--)
    {
        if (broken.Contains(id)) continue;
        var cell = Resources.Load<Node>("Dungeon/cell")!.Instantiate(parent);
        cell.Name = $"cell{id}";
        cell.Rect!.Anchors = (new(.5f, 0), new(.5f, 0));
        cell.Rect.At = new(Info(id).posX, Info(id).posY);
        int kind = Kind(id);
        if (kind > 3) cell.LocalScale = new(1.2f);
        bool isStand = id == stand, isNext = next.Contains(id), isPassed = id < stand && !isStand;
        cell.Find("floorBg/floor_cur")!.Shown = isStand || isPassed;
        cell.Find("floorBg/floor_next")!.Shown = isNext;
        cell.Find("floorBg/floor_after")!.Shown = !isStand && !isNext && !isPassed;
        cell.Find("selectEffect")!.Shown = isNext;
        cell.Find("standEffect")!.Shown = isStand;
        if (kind >= 0 && !isStand && !isPassed)
        {
            cell.Find($"kindIcons/{kind}")!.Shown = kind < 4 || isNext;
            cell.Find($"kindIcons_gray/{kind}")!.Shown = !isNext;
            if (kind > 3) cell.Find($"goFxStar/{kind - 4}")!.Shown = isNext;
        }
    }
    int section = (stand - 1) / 7;
    parent.Rect!.At = new(0, -(section * Block + 100));
    return tower;
}

// Fills the friends' stage as the game will: #load "stage.csx"
using System.Numerics;
using QVCore;
// In the order of the table: name, skill sign, sentence, pieces in the order of her model.
(string Name, string Sign, string Skill, string[] Pieces)[] Friends =
[
    ("Warrior", "crown", "Cheers for every good shot", []),
    ("Bunny", "times", "One more shot in every level", ["ears", "overall", "paws", "slippers"]),
    ("Sport", "gold", "Paydays pay 50 % more", ["headband", "jersey", "skirt", "wristbands", "socks"]),
    ("Punk", "gold", "Paydays pay 25 % more", ["wig", "jacket", "bracelet", "trousers", "boots"]),
    ("Police", "gold", "Paydays pay 10 % more", ["cap", "coat", "gloves", "boots"]),
];
Resources.AddFolder(System.IO.Path.Combine(Content.Root, "tests", "showroom"));
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Scenes.Load("Game_Mate");
Step(.1);
Resources.Load<Node>("Screens/TabsFriends")!.Instantiate();
var panel = Find("GameMatePanel")!;
var mount = Find("room/mount")!;
var bare = Resources.Load<Material>("Prefabs/GameMate/unpainted")!;
Node mate = null!;
List<Node> heads = [], slots = [];
Node S(string path) => panel.Find(path) ?? throw new Exception(path);
void Say(Node at, string text) => at.Get<Label>()!.Text = text;
Sprite Picture(string name) => Resources.Load<Sprite>(name) ?? throw new Exception(name);

foreach (var f in Friends)
{
    var head = S("buttonPoint/button").Instantiate(S("buttonPoint"));
    head.Find("grey")!.Get<Label>()!.Icon = Picture($"mate/{f.Name.ToLower()}Gray");
    head.Find("coloured")!.Get<Label>()!.Icon = Picture($"mate/{f.Name.ToLower()}");
    heads.Add(head);
}
S("buttonPoint/button").Shown = false;
for (int i = 0; i < 8; i++) slots.Add(S("content/goEquipment").Instantiate(S("content")));

// The left column takes the odd one; both stand around the same middle. Four in a column are a little smaller.
void Place(Node tile, int slot, int count)
{
    int left = (count + 1) / 2, inColumn = slot < left ? left : count - left, row = slot < left ? slot : slot - left;
    tile.LocalPosition = new(slot < left ? -250 : 250, ((inColumn - 1) / 2f - row) * (left > 3 ? 118 : 146), 0);
    tile.LocalScale = new(left > 3 ? .86f : 1);
}

void Show(string name, int[] have, string state = "locked", string? skill = null)
{
    int who = Array.FindIndex(Friends, f => f.Name == name);
    var friend = Friends[who];
    mate?.DestroyNow();
    mate = Resources.Load<Node>("Prefabs/GameMate/" + name)!.Instantiate(mount);
    for (int i = 0; i < heads.Count; i++) (heads[i].Find("grey")!.Shown, heads[i].Find("coloured")!.Shown) = (i != who, i == who);
    int whole = 0, count = friend.Pieces.Length;
    for (int i = 0; i < slots.Count; i++)
    {
        slots[i].Shown = i < count;
        if (i >= count) continue;
        bool complete = have[i] == 16;
        if (complete) whole++;
        Place(slots[i], i, count);
        slots[i].Find("icon")!.Get<Image>()!.Sprite = Picture($"mate/{name.ToLower()}-{friend.Pieces[i]}");
        slots[i].Find("imgCollectComplete")!.Shown = complete;
        slots[i].Find("mSlider")!.Shown = slots[i].Find("textTrans")!.Shown = !complete;
        slots[i].Find("mSlider")!.Get<Slider>()!.Value = have[i] / 16f;
        Say(slots[i].Find("textTrans/textCur")!, $"{have[i]}");
        Say(slots[i].Find("textTrans/textAll")!, "/16");
        mate.Find(friend.Pieces[i])!.Get<Mesh>()!.Material = complete ? Material(who, i) : bare;
    }
    S("skill/sign").Get<Image>()!.Sprite = Picture("skill/" + friend.Sign);
    var text = S("skill/textCount").Get<Label>()!;
    text.Text = (count == 0 ? "" : $"({whole}/{count}) ") + (skill ?? friend.Skill);
    text.Colour = state == "locked" ? Color.Parse("#afafaf") : Color.Parse("#4eff78");
    S("goLocked").Shown = state == "locked";
    S("btnEquip").Shown = state == "own";
    S("goEquiped").Shown = state == "along";
    S("Btn_left").Get<Button>()!.Usable = who > 0;
    S("Btn_right").Get<Button>()!.Usable = who < heads.Count - 1;
}
Material Material(int who, int piece) => new();

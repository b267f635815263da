// The panels over the tower, one after the other.
#load "lib.csx"
Begin();
var tower = Tower(3, 1, 2, 4);
Step(.5);

void Show(string name, Node panel, double wait = 1.2)
{
    Step(wait);
    Shot(name);
    panel.DestroyNow();
    Step(.1);
}
Node Reward(Node into, string icon, string count)
{
    var line = Resources.Load<Node>("Dungeon/reward")!.Instantiate(into);
    line.Find("icon")!.Get<Image>()!.Sprite = Resources.Load<Sprite>(icon);
    Say(line, "count", count);
    return line;
}
void Rewards(Node panel, string path)
{
    var row = panel.Find(path)!;
    row.Find("goRewardItem")!.Shown = false;
    Reward(row, "coin", "200");
    Reward(row, "talent-point", "10");
}
void Fit(Node node, string photo, float wide, float high)
{
    var image = node.Get<Image>()!;
    image.Sprite = Resources.Load<Sprite>("photos/" + photo);
    image.Rect.Size = image.Sprite!.Size * MathF.Min(wide / image.Sprite.Size.X, high / image.Sprite.Size.Y);
}

// a battle's card
var card = Open("Prefabs/UI/DungonLeveLEnter");
Rewards(card, "panel/rewards");
Show("entry", card);
card = Open("Prefabs/UI/DungonLeveLEnter");
card.Find("panel/weaponShow")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("tower/shotgun");
Say(card, "panel/title", "SHOTGUN BATTLE");
Say(card, "panel/goal/textTargetScore", "Score 110 to win");
Rewards(card, "panel/rewards");
Show("entry-shotgun", card);

// how it ended
var end = Open("Prefabs/UI/DungonSettlePanel");
end.Find("transWin")!.Shown = end.Find("fx")!.Shown = true;
Rewards(end, "transWin/words/panel/rewards");
Show("won", end, 1.6);
end = Open("Prefabs/UI/DungonSettlePanel");
end.Find("tranFail")!.Shown = true;
end.Find("back/rays")!.Shown = false;
Show("lost", end);

// a factory
Node Factory(params (string Photo, string Name)[] guns)
{
    var panel = Open("Prefabs/UI/DungonWeaponPanel");
    var row = panel.Find("panel/mTransContent")!;
    int chosen = guns.Length > 1 ? 1 : -1;
    for (int i = 0; i < guns.Length; i++)
    {
        var item = Resources.Load<Node>("Dungeon/offer")!.Instantiate(row);
        item.Rect!.Anchors = (new(.5f), new(.5f));
        item.Rect.At = new(130 * i - 65 * (guns.Length - 1) + (chosen < 0 || i == chosen ? 0 : i < chosen ? -13.6f : 13.6f), 0);
        Fit(item.Find("gunIcon")!, guns[i].Photo, 98, 56);
        Say(item, "gunName", guns[i].Name);
        if (i != chosen) continue;
        item.LocalScale = new(1.2f);
        (item.Find("normalBg")!.Shown, item.Find("selectBg")!.Shown, item.Find("ok")!.Shown) = (false, true, true);
    }
    return panel;
}
Show("factory", Factory(("gun-31", "Stargazer"), ("gun-16", "Red Fox"), ("gun-38", "Crown Cracker"), ("gun-25", "Brass Band")));
Show("factory-one", Factory(("gun-7", "Copper Wren")));

// ten shots, in two forms
Show("bullets-box", Open("Prefabs/UI/DungonBulletsPanel"));
var film = Open("Prefabs/UI/DungonBulletsPanel");
film.Find("panel/scene/box")!.Shown = film.Find("panel/btnGet/take")!.Shown = false;
film.Find("panel/scene/weapon")!.Shown = film.Find("panel/btnGet/film")!.Shown = true;
Fit(film.Find("panel/scene/weapon")!, "gun-16", 270, 120);
Say(film, "panel/textTitle", "Watch an advertisement to refill your bullets.");
Show("bullets-film", film);

// the rules
tower.Find("tips")!.Shown = true;
Step(1.2);
Shot("rules");
tower.Find("tips")!.Shown = false;

// the strip of weapons
tower.Find("front/gunContent")!.Shown = true;
var strip = tower.Find("front/gunContent/list/gunParent")!;
(string Photo, string Name, string Grade, int Left, bool Shotgun)[] guns =
    [("gun-16", "Red Fox", "A", 10, false), ("gun-25", "Brass Band", "A", 4, true), ("gun-7", "Copper Wren", "B", 0, false), ("gun-38", "Crown Cracker", "A", 7, true), ("gun-11", "Tin Whistler", "C", 10, false)];
foreach (var g in guns)
{
    var item = Resources.Load<Node>("Prefabs/UI/DungonOwnWeaponItem")!.Instantiate(strip);
    Fit(item.Find("weaponIcon")!, g.Photo, 114, 48);
    Say(item, "weaponName", g.Name);
    Say(item, "bulletCount", g.Left == 0 ? "<color=#FF0000>0</color>" : $"{g.Left}");
    item.Find("weaponLevel")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("grade/" + g.Grade);
    item.Find("adSprite")!.Shown = g.Left == 0;
    item.Find("bulletSniper")!.Shown = !g.Shotgun;
    item.Find("bulletShootgun")!.Shown = g.Shotgun;
}
Step(.6);
Shot("weapons");
tower.Find("front/gunContent")!.Shown = false;

// a chest with four cards, and with two
void Chest(string name, string paint, params (string Kind, string Picture, string Name, string More, string Grade, int Have, int Of)[] cards)
{
    var box = tower.Find("boxCanvas")!;
    var into = box.Find("front/awardParent")!;
    foreach (var old in into.Children.ToArray()) old.DestroyNow();
    box.Shown = true;
    foreach (var m in box.Find("chest")!.GetAll<Mesh>(hidden: true)) m.Paint = Color.Parse("#" + paint);
    for (int i = 0; i < cards.Length; i++)
    {
        var c = cards[i];
        var item = Resources.Load<Node>("Prefabs/UI/DungonBossAwardItem")!.Instantiate(into);
        item.Rect!.Anchors = (new(.5f), new(.5f));
        item.Rect.At = new(150 * i - 75 * (cards.Length - 1), 0);
        var face = item.Find("card")!;
        face.Get<Skin>()!.Paint = c.Kind == "weapon" ? Kit.Blue : c.Kind == "piece" ? Kit.Green : Kit.Violet;
        var image = face.Find("picture")!.Get<Image>()!;
        image.Sprite = Resources.Load<Sprite>(c.Picture);
        var room = c.Kind == "weapon" ? new Vector2(112, 78) : new Vector2(68, 68);
        image.Rect.Size = image.Sprite!.Size * MathF.Min(room.X / image.Sprite.Size.X, room.Y / image.Sprite.Size.Y);
        Say(face, "grade", c.Grade); Say(face, "more", c.More); Say(face, "name", c.Name);
        face.Find("bar")!.Shown = face.Find("have")!.Shown = c.Of > 0;
        if (c.Of == 0) continue;
        face.Find("bar")!.Get<Slider>()!.Value = (float)c.Have / c.Of;
        Say(face, "have", $"{c.Have}/{c.Of}");
    }
    Step(2.4);
    Shot(name);
    box.Shown = false;
}
Chest("chest", "2f8fd6", ("points", "talent-point", "Talent points", "20", "", 0, 0), ("coins", "coin", "Coins", "250", "", 0, 0),
    ("weapon", "photos/gun-31", "Stargazer", "+3", "A", 21, 45), ("piece", "scarf", "Knitted scarf", "+3", "", 9, 16));
Chest("chest-plain", "ffb01f", ("points", "talent-point", "Talent points", "40", "", 0, 0), ("coins", "coin", "Coins", "1650", "", 0, 0));

// the map is done
foreach (var c in tower.Find("map/cellParent")!.Children.Where(c => c.Name.StartsWith("cell")).ToArray()) c.DestroyNow();
tower.Find("map/cellParent")!.Rect!.At = new(0, -2340);
tower.Find("passLvPanel")!.Shown = true;
foreach (var hidden in new[] { "expiredTime", "btnGun", "btnTalent", "backBtn", "openTipsBtn" }) tower.Find("front/" + hidden)!.Shown = false;
Step(1.5);
Shot("done");

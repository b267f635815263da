// The screens of the night shift, each in the states that matter.
#load "stage.csx"
Node Figure(string model, string clip, float time, float x, float z, float yaw = 0) {
    var n = new Node("figure") { LocalPosition = new(x, 0, z), LocalAngles = new(0, yaw, 0) };
    n.Add(new Mesh { Model = model });
    var p = new ClipPlayer { Clips = [clip] }; n.Add(p);
    p.States[0].Speed = 0; p.States[0].Time = time; p.Play(p.States[0].Name);
    return n;
}
void Hold(Node node, float time, int clip = 0) { var p = node.Get<ClipPlayer>()!; var s = p.States[clip]; s.Speed = 0; s.Time = time; p.Stop(); s.Time = time; p.Play(s.Name); }
string only = Environment.GetEnvironmentVariable("ONLY") ?? "";
var fight = new Node("fight");
var eye = new Node("eye", fight) { Tag = "MainCamera", LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0) };
eye.Add(new Camera { Mask = ~Layers.Mask(["Weapon"]) });
new Node("gun camera", eye).Add(new Camera { Mask = Layers.Mask(["Weapon"]), Order = 1, Backdrop = Backdrop.Depth, Near = .2f, Far = 30 });
var place = Made("Places/shift-evening", fight);
foreach (var n in new[] { Figure("walker", "walker/limp", .4f, -7, 50, -6), Figure("nutcracker", "nutcracker/shoot", .5f, 9, 47, 10), Figure("nutcracker", "nutcracker/march", .2f, 2, 66),
    Figure("robot", "robot/throw", .95f, -13, 62), Figure("pie", "pie/flies", .1f, -4, 34) }) n.SetParent(fight);
World.Roots.SelectMany(r => r.GetAll<Mesh>()).First(m => m.Model == "pie").Node.LocalPosition = new(-4.5f, 13.4f, 30);
Hold(place.FindDeep("doorLeft")!, .7f);
var gun = Made("Prefabs/Weapons/barrel-organ", eye); (gun.LocalPosition, gun.LocalScale) = (new(0, -8.5f, 1.6f), new(5));
var cross = Made("Prefabs/Crosshairs/Crosshair_SubmachineGun", eye); cross.LocalPosition = new(0, 0, 2);
Step(.2);
if (only is "" or "hud") {
    var hud = Made("UnPack/Dungeon/PracticeShootRoot");
    Step(.1);
    hud.FindDeep("playerHpSlider")!.Get<Slider>()!.Value = .65f; hud.FindDeep("interiorSlider")!.Get<Slider>()!.Value = .8f;
    hud.FindDeep("magazineClipImg")!.Get<Image>()!.Amount = 27 / 40f; hud.FindDeep("remainBullets")!.Get<Label>()!.Text = "27";
    hud.FindDeep("point")!.Shown = true;
    Step(.1);
    Shot("hud-fight");
    hud.FindDeep("point")!.Shown = false;
    var struck = hud.FindDeep("attackedAni")!;
    hud.FindDeep("playerHpSlider")!.Get<Slider>()!.Value = .35f; hud.FindDeep("interiorSlider")!.Get<Slider>()!.Value = .45f;
    struck.Find("pawPrint")!.Shown = true; Hold(struck, .16f); Hold(place.FindDeep("fence")!, .06f);
    var near = Figure("walker", "walker/swipe", .76f, -3, 25); near.SetParent(fight);
    Step(.05);
    Shot("hud-hand");
    struck.Find("pawPrint")!.Shown = false; struck.Find("cream")!.Shown = true; near.DestroyNow();
    Step(.05);
    Shot("hud-pie");
    struck.Find("cream")!.Shown = false; struck.Get<ClipPlayer>()!.Stop(); struck.Find("edge")!.Get<Group>()!.Alpha = 0;
    cross.Shown = false; Hold(hud.FindDeep("clipAnimation")!, .8f);
    hud.FindDeep("magazineClipImg")!.Get<Image>()!.Amount = .6f; hud.FindDeep("remainBullets")!.Get<Label>()!.Text = "24";
    var m = gun.Get<Machine>()!; m.Trigger("Ready"); Step(.1); m.Trigger("Aim"); Step(.3); m.Trigger("Fill"); Step(.72);
    Shot("hud-reload");
    hud.DestroyNow();
}
if (only is "" or "defeat") { var p = Made("UnPack/Dungeon/BattleResultPanelVertical"); Step(.6); Shot("defeat"); p.DestroyNow(); }
if (only is "" or "gold") { var p = Made("UnPack/Dungeon/SettlementPanelPractice"); Step(.6); Shot("gold-box"); p.DestroyNow(); }
if (only is "" or "revive") { var p = Made("UnPack/Dungeon/RelivePanel"); Step(.6); Shot("revive"); p.DestroyNow(); }
if (only is "" or "lobby") {
    fight.Shown = false;
    var lobby = Made("UnPack/Dungeon/PracticeMainPanelVertical");
    var point = Made("UnPack/Dungeon/WeaponPoint"); point.LocalPosition += new Vector3(0, .128f, 0);        // as the lobby does
    Node? shown = null;
    Node L(string name) => lobby.FindDeep(name) ?? throw new Exception(name);
    void Show(string photo, string gun, string state, string coins, string night, string price, params (string Value, float Share)[] rows) {
        shown?.DestroyNow();
        shown = Made("Weapon/DungeonWeapon/" + gun.Split('|')[0], point);
        L("weaponName").Get<Label>()!.Text = gun.Split('|')[^1]; L("coins").Get<Label>()!.Text = coins; L("curLevel").Get<Label>()!.Text = night; L("curWepaonPrice").Get<Label>()!.Text = price;
        L("goProperty").Shown = L("topRight").Shown = state == "use"; L("btnLock").Shown = state == "locked"; L("btnPurchase").Shown = state == "sale"; L("btnEquip").Shown = state == "own";
        for (int i = 0; i < rows.Length; i++) { var row = L("pointTrans").Find(new[] { "first", "second", "third", "fourth" }[i])!; row.Find("value")!.Get<Label>()!.Text = rows[i].Value; row.Find("bar")!.Get<Slider>()!.Value = rows[i].Share; }
        Step(.3);
        Shot(photo);
    }
    Show("lobby-first", "Barrel Organ", "sale", "3450", "1", "3000");
    Show("lobby-in-use", "Sewing Machine", "use", "1.25M", "7", "9000", ("34", .5f), ("9.5/s", .8f), ("60", .6f), ("1.3s", .55f));
    Show("lobby-locked", "Fire Pump", "locked", "120", "3", "20000");
    Show("lobby-words", "Sewing Machine|Tretnähmaschine mit Rad", "use", "912.40K", "17", "9000", ("34", .5f), ("9.5/s", .8f), ("60", .6f), ("1.3s", .55f));
    shown!.DestroyNow(); point.Shown = false;
    var daily = Made("UnPack/Dungeon/DailyGoldPanel", L("dailyParent"));
    for (int i = 0; i < 5; i++) {
        var item = daily.FindDeep($"item{i + 1}")!;
        item.Find("ok")!.Shown = i < 2; item.Find("indexNumber")!.Shown = i >= 2; item.Find("curItemBg")!.Shown = item.Find("curIndexBg")!.Shown = i == 2;
    }
    Step(.4); Shot("daily-gold"); daily.DestroyNow();
    var bought = Made("UnPack/Dungeon/OnPurchaseSuccess");
    Made("Weapon/DungeonWeapon/Barrel Organ", bought.Find("goWeapon")!);
    bought.Find("goFx")!.Shown = true;
    Step(.7);
    Shot("bought");
}

// The weapon for films in its states.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
World.FindAny<GameView>()!.Node.Shown = false;
var panel = Resources.Load<Node>("UnPack/AdRewardPanel")!.Instantiate();
var strip = panel.Find("room/stage/strip")!;
Node S(string path) => panel.Find("mCanvas/" + path) ?? throw new Exception(path);
void State(string name, int weapon, string title, string grade, int seen, int of, string button = "btnAd", int page = -1, bool isLocked = false, bool tip = false, float turn = 0)
{
    foreach (var old in strip.Children.ToArray()) old.DestroyNow();
    Resources.Load<Node>("Weapon/WeaponPrefabUnlock/" + weapon)!.Instantiate(strip).LocalAngles = new(0, turn, 0);
    S("weaponName").Get<Label>()!.Text = title;
    S("weaponLevel").Get<Image>()!.Sprite = Resources.Load<Sprite>("grade/" + grade);
    S("panel/prgsText").Get<Label>()!.Text = $"{seen}/{of}";
    S("panel/bar").Get<Slider>()!.Value = (float)seen / of;
    foreach (string b in new[] { "btnAd", "btnAdLoad", "btnAdCountDown", "btnCountDown" }) S(b).Shown = b == button;
    S("btnLock").Shown = isLocked;
    S("weaponTip").Shown = tip;
    bool isShotgun = weapon is 36 or 38;
    (S("weaponTip/rifle").Shown, S("weaponTip/shotgun").Shown) = (!isShotgun, isShotgun);
    S("btnLeft").Shown = S("btnRight").Shown = S("pgrsContainer").Shown = page >= 0;
    for (int i = 0; i < 4; i++)
    {
        var dot = S($"pgrsContainer/dot{i + 1}");
        (dot.Find("other")!.Shown, dot.Find("seen")!.Shown) = (i != page, i == page);
        if (i == 3) dot.Find("other/way")!.Shown = dot.Find("seen/way")!.Shown = false;
    }
    if (page >= 0) (S("btnLeft").Get<Button>()!.Usable, S("btnRight").Get<Button>()!.Usable) = (page > 0, page < 3);
    Step(1.6);
    Shot("weapon-" + name);
}
State("start", 31, "Stargazer", "A", 0, 5);
State("two-of-five", 31, "Stargazer", "A", 2, 5, tip: true, turn: -35);
State("asks", 31, "Stargazer", "A", 2, 5, "btnAdLoad");
State("short-pause", 31, "Stargazer", "A", 3, 5, "btnAdCountDown");
State("several", 17, "Bell Ringer", "A", 3, 8, page: 0);
State("several-locked", 36, "Big Wheel", "S", 0, 10, "btnAd", page: 1, isLocked: true, tip: true);
State("long-pause", 38, "Crown Cracker", "A", 0, 15, "btnCountDown", page: 3);

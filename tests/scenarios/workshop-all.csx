// All steps are bought with the mouse. After each one, card, stand, hands and the points that a battle begins with say the same.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
Core.Player.maxlevel = 470;
ABTestSelect.GetAllWeapon();
var left = tables.Weapon.Where(w => w.isCommon == 1 && save.IsWeaponOwn(w.id))
    .ToDictionary(w => w, w => tables.GetWeaponPropertyByID(w.id)!.maxLevel);
save.SetDollars(left.Sum(w => w.Key.price * w.Value), "gift");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Tap("BtnWeapon");
Step(.3);
int steps = 0;
foreach (string tab in new[] { "m_btn_rifle", "m_btn_shotGun" })
{
    if (tab != "m_btn_rifle") Tap(tab);
    Step(.1);
    while (Find("m_leftArrow_Button") != null) Tap("m_leftArrow_Button");
    for (; ; Tap("m_rightArrow_Button"))
    {
        Step(.4);
        Agree();
        for (; Find("m_updateAttribute") != null; Agree())
        {
            Tap("m_updateAttribute");
            steps++;
            Step(.6);
        }
        if (Find("m_rightArrow_Button") == null) break;
    }
}
Expect(steps == left.Values.Sum() && steps > 100 && save.dollars == 0, $"{steps} steps, and {save.dollars} coins are left");
Shot("workshop-all");

void Agree()
{
    var card = World.FindAny<WeaponLarge>()!;
    var weapon = card.CurrentData!;
    int level = save.GetWeaponAttributeSumLevel(weapon.id), power = WeaponAttributeData.GetWeaponAttributeValue(weapon.id, 6);
    int lit = card.progressList.Children.Count(c => c.Get<propertyProgressCellCtrl>()!.icon.Node.IsShown);
    Expect(card.attributeValue.Text.Split('<')[0].Trim() == $"{power}" && lit == level, $"{weapon.name} {level}: the card says {card.attributeValue.Text} and {lit} parts");
    var hands = Resources.Load<Node>(ArmController.GetWeaponSrc(weapon.id))!.Instantiate();
    hands.Get<ArmController>()!.InitWeaponParts(weapon.id);
    var stand = World.FindAny<WeaponPartShow>()!.Node;
    string held = Parts(hands), shown = Parts(stand);
    Expect(held.Count(c => c == '1') == level && held == shown, $"{weapon.name} {level}: the hands have {held}, the stand {shown}");
    hands.DestroyNow();
}

// 1 for each part that is there; a hologram is none.
string Parts(Node weapon) => string.Concat(Enumerable.Range(1, 6).Select(i => weapon.FindDeep($"part{i}") is { IsShown: true } p && p.Get<Mesh>() is not { Material.Shader: "Hologram" } ? 1 : 0));

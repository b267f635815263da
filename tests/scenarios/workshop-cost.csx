// The workshop opens at once, pages at once, and costs nothing while nobody touches it.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 470;
UIManager.GiveEarnedWeapons(470);
foreach (var weapon in DataManager.Instance.csvData!.Weapon) if (weapon.properties is [var power]) Player.instance.SetWeaponInfo(weapon.id, power, 5);
Scenes.Load("Game");
Step(1.5);
var opens = Cost(() => World.FindAny<UIBookMarkPanel>()!.OnClickBtnWeapon());
Step(2);
long bytes = Heap.BytesOf(120);
while (Find("m_leftArrow_Button") != null) Tap("m_leftArrow_Button");
Step(1);
var pages = new List<double>();
int most = 0;
foreach (string tab in new[] { "m_btn_rifle", "m_btn_shotGun" })
{
    if (tab != "m_btn_rifle") Tap(tab);
    while (Find("m_leftArrow_Button") != null) Tap("m_leftArrow_Button");
    for (; Find("m_rightArrow_Button") is { } right; Step(.5))
    {
        pages.Add(Cost(() => right.Get<Button>()!.Fire()));
        most = Math.Max(most, World.Roots.SelectMany(static r => r.GetAll<Mesh>()).Sum(static m => m.Data?.Indices.Length / 3 ?? 0));
    }
}
Print($"it opens within {opens:F0} ms of processor time, pages within {pages.Average():F0} and at most {pages.Max():F0}, shows {most} triangles, and allocates {bytes} bytes");
Expect(bytes == 0, $"a workshop that rests allocates nothing, not {bytes} bytes");
Expect(opens < 100 && pages.Max() < 100, "that is quick");
Expect(most < 200_000, $"{most} triangles are not too many");

static double Cost(Action action) => Effort.Of(() =>
{
    action();
    World.Step(draw: false);
});

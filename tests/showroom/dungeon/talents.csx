// The wheel of talents: at rest, while the light runs, what it brought, and with too few points.
#load "lib.csx"
Begin();
foreach (var c in World.Roots.SelectMany(r => r.GetAll<Canvas>()).ToList()) c.Node.Shown = false;
int[] levels = [3, 1, 0, 2, 0];
Node Talents(int light = -1)
{
    var panel = Open("Prefabs/UI/TalentCanvas");
    for (int i = 0; i < 5; i++)
    {
        var cell = panel.Find($"skills/{i}")!;
        bool isLearnt = levels[i] > 0;
        cell.Find("unlearnt")!.Shown = !isLearnt;
        cell.Find("amount")!.Shown = isLearnt;
        Say(cell, "amount", $"{10 * levels[i]}%");
        cell.Find("icon")!.Get<Image>()!.Colour = isLearnt ? Color.White : new(1, 1, 1, .5f);
        cell.Find("selectEffect")!.Shown = i == light;
        if (i == light) cell.Order = 4;
    }
    return panel;
}
void Show(string name, Node panel)
{
    Step(1.3);
    Shot(name);
    panel.DestroyNow();
}
Show("talents", Talents());
var runs = Talents(light: 1);
runs.Find("drawBtn/busy")!.Shown = true;
Show("talents-run", runs);
var won = Talents();
Step(1);
won.Find("resultPanel")!.Shown = true;
Step(1);
Show("talents-won", won);
var few = Talents();
foreach (var n in new[] { "cashIcon", "costPoint" }) few.Find("drawBtn/" + n)!.Shown = false;
foreach (var n in new[] { "noCashTips", "drawBtn/btnArrow", "drawBtn/moreCash" }) few.Find(n)!.Shown = true;
few.Find("drawBtn")!.Rect!.At += new Vector2(0, 20);
Say(few, "havePonit/amount", "14");
Show("talents-few", few);

// What a hit brings is read when it is hit, and not before: whoever he aims at, a toy, its edge, a friend or nobody, he sees the same things.
#load "../showroom/battle.csx"
using System.Numerics;
using QV.Util;
using QVCore;
using vettle;

(string Model, bool IsEdge, string Brings)[] shots = [("bottle1", false, "15"), ("bottle1", true, "10"), ("stand_circle", false, "15"), ("Woman_Warrior#none#0", false, ""), ("dummy_1", false, "")];
foreach (var weapon in new[] { Global.WeaponType.Riflt, Global.WeaponType.Shotgun })
{
    tables.GetLevelByID(Stage)!.fittedWeapon = (int)weapon;
    int first = 10 * (int)weapon + 1;
    var (shooter, manager) = Fight(string.Join('&', shots.Select((_, i) => first + i)), [.. shots.Select((s, i) => Put(first + i, s.Model, i * 7 - 12, 6 + i % 3 * 3, 50))]);
    var (view, player) = (World.FindAny<ShootView>()!, shooter.mCurPlayer!);
    string[]? usual = null;
    for (int i = -1; i < 4; i++)                // the last one is there so that it goes on
    {
        Until(() => shooter is { isFillingBullet: false, bulletFlying: false } && !view.ringUI.said.Shown && DragProcessor.IsActivated, 12);
        Step(1);
        var mark = new Node("mark") { Position = shooter.eyeCamera.Node.Position + new Vector3(0, 3, 50) };
        if (i >= 0)
        {
            var parts = manager.targets.Find(t => t.m_targetData.ID == first + i)!.targetCtrl!.colliders.OrderBy(static p => p.score);
            var part = (shots[i].IsEdge ? parts.First() : parts.Last()).collider.Bounds;
            mark.Position = part.Centre + new Vector3(shots[i].IsEdge ? .42f * part.Size.X : 0, 0, 0);
        }
        Aim(mark);
        Step(.5);
        string[] seen = [.. view.Node.GetAll<Graphic>().Where(static g => g.Node.IsShown && g is not Label { Text: "" }).Select(static g => g.Node.Name)];
        string more = string.Join(" ", seen.Except(usual ??= seen));
        Expect(more == "", $"with {weapon}, aiming at {shots[Math.Max(i, 0)]} shows {more}");
        if (i < 0 || weapon == Global.WeaponType.Shotgun)
        {
            Input.Cancel();
            continue;
        }
        int before = player.curArrow;
        Release();
        Until(() => player.curArrow > before || view.ringUI.said.Shown, 8);
        if (shots[i].Brings != "") Expect(view.ringUI.points.Text == shots[i].Brings, $"{shots[i]} has brought {view.ringUI.points.Text}");
    }
    Core.Player.maxlevel = Stage;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null, 5);
}

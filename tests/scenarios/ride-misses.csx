// Who misses rides along as well, wherever he has shot: past somebody, far from everybody or into the sky. He sees how close it was, reads MISS and
// nothing else, and may shoot again as soon as after a hit.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

var (shooter, targets) = Fight("1&2", Put(1, "plate_1", 0, 9, 45), Put(2, "plate_1", 3, 7, 30));
var (view, player, camera) = (World.FindAny<ShootView>()!, shooter.mCurPlayer!, shooter.camTrack);
var plate = targets.targets[0].transCenter.Position;
foreach (var (where, at) in new[] { ("past a plate", plate + new Vector3(-2, 0, 0)), ("far from all", plate + new Vector3(-14, 2, 0)), ("into the sky", plate + new Vector3(-4, 6, 0)) })
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false }, 9);
    Aim(new Node("mark") { Position = at });
    Step(.3);
    var before = Seen();
    int shots = player.curArrow;
    Release();
    float start = Time.Real;
    bool rides = false, sees = false;
    HashSet<string> words = [];
    while (player.curArrow == shots)
    {
        Step();
        Expect(Time.Real - start < 2, $"{where}: the next shot follows soon");
        foreach (string word in Seen().Except(before)) words.Add(word);
        if (!camera.m_camera.On) continue;
        if (!rides && Time.Real - start > .5f) Shot(where.Replace(' ', '-'));
        rides |= Time.Real - start > .5f;
        sees = Camera.Seeing!.ToScreen(camera.Goal) is { Z: > 0 } goal && goal.X > 0 && goal.X < Camera.ScreenWidth && goal.Y > 0 && goal.Y < Camera.ScreenHeight;
    }
    Expect(rides && sees, $"{where}: he rides along ({rides}), and sees where it goes by ({sees})");
    Expect(words.SetEquals(["MISS"]), $"{where}: he reads {string.Join(", ", words)}");
}

// What is written in the field, and the signs that lie there.
HashSet<string> Seen() => [.. view.Node.GetAll<Graphic>().Where(g => g.Node.IsShown && g.Node.Position.Y is > 250 and < 830 && g is not Label { Text: "" })
    .Select(static g => g is Label label ? label.Text : g.Node.Name)];

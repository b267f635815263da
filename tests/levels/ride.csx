// The camera rides along with shots at several targets of each wave, and the end of no ride is a picture of one colour, as from the inside of
// something. Needs --window, and takes some seconds a level. Bad pictures stay in the folder that --out names.
#load "../levels.csx"
using SkiaSharp;
using QV.Util;
using QVCore;
using vettle;

const int Most = 9, EachWave = 4;               // rides in a level, and in a wave
const float Same = .88f;                        // so much of a picture in one colour tells nothing
const int Like = 26;                            // of 255, in each of red, green and blue

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var flat = new List<string>();
foreach (int level in Numbers)
{
    if (DataManager.Instance.csvData!.GetLevelByID(level)!.fittedWeapon != (int)Global.WeaponType.Riflt) continue;
    var shooter = BeginLevel(level);
    var targets = TargetManager.Instance(null)!;
    int rides = 0, last = targets.mediator.MaxRound;
    for (int wave = 0; wave <= last; wave++)
    {
        Until(() => targets.foundRealTarget(wave).Exists(t => t.m_objShape.IsShown), 12);
        foreach (var target in Spread(targets.foundRealTarget(wave), Math.Clamp(Most / (last + 1), 1, EachWave)))
            if (Ride(shooter, target, $"ride{level}-{++rides}") is { } share)
                flat.Add($"{FileOf(level)}: ride {rides}, wave {wave + 1}, at {target.m_targetData.ResourceName}: {share:0%} of one colour");
        if (wave < last) Clear(targets, wave);
    }
    Print($"{FileOf(level)}: {rides} rides");
    if (InputHelper.IsPress) Input.Cancel();
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
Expect(flat.Count == 0, string.Join("\n", flat));

static TargetObject[] Spread(List<TargetObject> all, int count)
{
    count = Math.Min(count, all.Count);
    return [.. Enumerable.Range(0, count).Select(i => all[i * all.Count / count])];
}

// Shoots at a target that never falls, and tells how much of the last picture has one colour, if that is too much.
float? Ride(Shooter shooter, TargetObject target, string name)
{
    var (player, camera) = (shooter.mCurPlayer!, shooter.camTrack);
    target.Life = 99;
    (player.curArrow, player.curScore) = (0, 0);
    try
    {
        Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, isStopShoot: false, bulletFlying: false } && DragProcessor.IsActivated, 8);
        Until(() => target.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider)) && IsInView(target), 8);
        Aim(Upwind(shooter, target.targetCtrl!.colliders.OrderByDescending(p => p.score).First(p => IsFree(shooter, p.collider)).collider.Node), within: .1f, letsGo: true);
    }
    catch (Drive.Failure)                       // it hides, or the wave is over
    {
        Input.Cancel();
        Step();
        return null;
    }
    bool isOver = false;
    var then = camera.CameraTrackFinished;
    camera.CameraTrackFinished = () => isOver = true;
    Release();
    Until(() => isOver, 9);
    camera.CameraTrackFinished = then;
    float? share = null;
    if (camera.m_camera.On && Shot(name) is { } file)
    {
        share = OfOneColour(file) is >= Same and var much ? much : null;
        if (share == null) File.Delete(file);
    }
    then?.Invoke();
    return share;
}

// Below the bar and above the buttons, and without the words in the middle of it.
static float OfOneColour(string file)
{
    const int Across = 40, Down = 50;
    using var picture = SKBitmap.Decode(file);
    var all = new List<SKColor>();
    for (int x = 0; x < Across; x++)
        for (int y = 0; y < Down; y++) all.Add(picture.GetPixel(picture.Width * (2 * x + 1) / (2 * Across), (int)(picture.Height * (.13f + .72f * y / Down))));
    byte Middle(Func<SKColor, byte> part) => all.Select(part).Order().ElementAt(all.Count / 2);
    var (r, g, b) = (Middle(c => c.Red), Middle(c => c.Green), Middle(c => c.Blue));
    return all.Count(c => Math.Abs(c.Red - r) < Like && Math.Abs(c.Green - g) < Like && Math.Abs(c.Blue - b) < Like) / (float)all.Count;
}

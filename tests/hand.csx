// An ordinary hand, which trembles and is a little late.
#load "levels.csx"
using System.Numerics;
using QV.Util;
using vettle;

const float Tremble = .45f, Snap = 1.6f;         // degrees, and of a shotgun that many times as much
const float Calm = .03f, Steady = .12f;         // degrees within which a rifle and a shotgun follow their targets
const float Late = .08f;                        // seconds
const float Looks = .4f;                        // seconds in which one sees what fell

var random = new Random(1);
float allows = 0;                               // so much of the wind

/// From here on everything comes out the same, whatever was played before.
void Repeat(int seed)
{
    random = new(seed);
    Chance.Seed(seed);
    NetRandom.Instance.Reinitialise(seed);      // the wind's
}

// The key's bearer as soon as he is seen, for gold ends the level; else what pays best, whichever that is.
TargetObject? Next(Shooter shooter) => Standing(shooter)
    .Where(t => t.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider)))
    .OrderByDescending(static t => t.IsKey).ThenByDescending(t => t.targetCtrl!.colliders.Max(p => p.score)).ThenBy(_ => random.Next()).FirstOrDefault();

// Goes for its middle, or for that of a bunch, and lets go beside and behind it, unless it has hidden meanwhile.
void Shoot(Shooter shooter, TargetObject target)
{
    bool isShotgun = shooter.mCurPlayer!.weaponType == Global.WeaponType.Shotgun;
    var middle = isShotgun ? Bunch(shooter) : target.transCenter;
    float calm = isShotgun ? Steady : Calm;     // bunches waver
    if (!Follow(middle, calm))
    {
        Input.Cancel();                         // a new wave wants a new touch
        return;
    }
    var before = middle.Position;
    Step();
    var speed = (middle.Position - before) / Time.Step;
    float off = Tremble * (isShotgun ? Snap : 1) * Angles.Degree * middle.Position.Z * MathF.Sqrt(-2 * MathF.Log(1 - random.NextSingle()));
    float way = random.NextSingle() * MathF.Tau;
    var mark = new Node("mark", middle);
    mark.Position = middle.Position + new Vector3(MathF.Sin(way), MathF.Cos(way), 0) * off - speed * Late - Wind(shooter, middle.Position) * allows;
    Follow(mark, calm);                         // beyond the edge the weapon turns no further
    if (isShotgun || target.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider))) Release();
    else if (Input.Pointer is var at && (MathF.Min(at.X, at.Y) < 0 || at.X > Camera.ScreenWidth || at.Y > Camera.ScreenHeight)) Input.Cancel();      // he begins anew
    mark.Destroy();
    if (isShotgun) Step(Looks);
}

// False when the target has left, or the battle has taken the weapon away meanwhile.
bool Follow(Node node, float within)
{
    try { Aim(node, within: within, letsGo: true); }
    catch (Drive.Failure) when (DragProcessor.IsActivated || World.FindAny<ShootView>()?.timerEnable == false) { }
    return DragProcessor.IsActivated && node.IsShown;
}

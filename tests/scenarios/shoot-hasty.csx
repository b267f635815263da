// Somebody in a hurry presses while his weapon is loaded, drags in one jerk and lets go at once. His shot leaves in that very step, and goes where the
// crosshair stands then, a hundred times out of a hundred, with a rifle, a bow and a lent pistol. It keeps up with his hand, so he hardly ever misses.
#load "../showroom/battle.csx"
using System.Numerics;
using QVCore;
using vettle;

const int Shots = 100, Bow = 30, Pistol = 908;
const int Hits = 95;                            // of them
const float Still = .1f, Aside = .02f;          // degrees a step, and from the line of sight

var hand = new Random(3);
var ducks = Enumerable.Range(1, 7).Select(i =>
{
    var duck = Put(i, "dummy_rail", i * 3 % 7 * 4 - 12, 6 + i % 3 * 4, 55);
    duck.Life = 9999;
    return duck;
}).ToArray();
var (shooter, manager) = Fight(string.Join('&', ducks.Select(d => d.ID)), ducks);
var player = shooter.mCurPlayer!;
(player.initedArrowCnt, tables.GetChallengeDataByID(Stage)!.Condition) = (9999, [900000, 900001, 900002]);
var targets = manager.foundRealTarget(0);
var target = targets[0];

Hurry("rifle");
Take(Bow);
Hurry("bow");
Take(tables.GetLevelItemByID(Pistol)!.itemParam1);
(player.tempWeaponType, player.useItemCurShootCount) = (Constants.TemporaryWeaponType.Pistol, 9999);
Hurry("pistol");

void Take(int weapon)
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, bulletFlying: false, isFillingBullet: false }, 12);
    bool isTaken = false;
    Routine.Start(StaticObjectManager.SwapWeapon(weapon, _ => isTaken = true));
    Until(() => isTaken, 3);
    Step(1);
}

void Hurry(string weapon)
{
    int hits = 0;
    for (int shot = 1; shot <= Shots; shot++)
    {
        target = targets.Where(t => t != target).ElementAt(hand.Next(targets.Count - 1));
        if (shot % 3 == 0) player.bulletsInClip = 1;
        Step(hand.NextDouble() * 1.5);
        Press(320, 420);
        Step(hand.NextDouble() * .5);
        for (var before = new Vector2(99); !shooter.eyeCamera.On || Vector2.Distance(before, Seen(Crosshair)) > Still; Step()) before = Seen(Crosshair);
        var to = Input.Pointer + AimController.WayOf(Seen(target.transCenter.Position) - Seen(Crosshair));
        Move(to.X, to.Y, .1 + hand.NextDouble() * .2);
        Until(() => shooter.Status == Shooter.Shoot_Status.Aiming, 5);
        var last = player.curShoot;
        Release();
        var sight = Seen(Crosshair);
        Step();
        Expect(shooter.bulletFlying, $"shot {shot} with the {weapon} leaves at once");
        Until(() => player.curShoot != last, .2);
        var off = Seen(player.curShoot!.fireDestPos) - sight;
        Expect(off.Length() < Aside, $"shot {shot} with the {weapon} goes where the crosshair was, not {off} beside it");
        if (player.curShoot!.getFinalHitTarget()?.id == target.ID) hits++;
    }
    Print($"{weapon}: {hits} of {Shots} hit what was dragged to");
    Expect(hits >= Hits, "the crosshair keeps up with a quick hand");
}

Vector3 Crosshair => shooter.m_transScopePos!.Position;

Vector2 Seen(Vector3 place)
{
    var way = place - shooter.eyeCamera.Node.Position;
    return new Vector2(MathF.Atan2(way.X, way.Z), MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())) / Angles.Degree;
}

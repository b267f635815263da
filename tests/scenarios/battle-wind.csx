// The wind turns every two shots, blows to both sides, and bends each shot as the arrow on the screen says.
using System.Numerics;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var level = DataManager.Instance.csvData!.GetLevelByID(1)!;
(level.windMin, level.windMax, level.windChange) = (30, 30, 2);
var rules = DataManager.Instance.csvData!.GetChallengeDataByID(1)!;
rules.ConstraintValue = 12;
Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var shooter = World.FindAny<Shooter>()!;
var player = shooter.mCurPlayer!;
var sides = new HashSet<int>();
Vector3 before = default;
for (int shot = 0; shot < 11; shot++)
{
    var wind = WindManager.Instance.realWind;
    Expect(MathF.Abs(wind.Length() - .15f) < .001f, "the wind has the level's force");
    Expect(Find<Label>("wind/force")!.Text == "3.0", "the player reads it");
    Expect(shot == 0 || (wind != before) == (shot % 2 == 0), "it turns every two shots");
    before = wind;
    sides.Add(MathF.Sign(wind.X));
    if (shot == 0) Shot("wind");

    Press(320, 300);
    Move(320, 330, .2);                     // up into the sky between the targets
    Until(() => shooter is { Status: Shooter.Shoot_Status.Aiming, aimStatus: Shooter.Aiming_Status.Aim_End }, 6);
    var way = shooter.m_transScopePos!.Position - shooter.eyeCamera.Node.Position;
    Release();
    Until(() => player.curArrow > shot, 6);
    var flown = player.curShoot!.fireDestPos - player.curShoot.firePos;
    float bent = flown.X / flown.Z - way.X / way.Z;
    Expect(MathF.Sign(bent) == MathF.Sign(wind.X) && MathF.Abs(bent) > .03f, $"the shot is bent by {bent}, the wind is {wind}");
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 6);
}
Expect(sides.Count == 2, "it has blown to both sides");

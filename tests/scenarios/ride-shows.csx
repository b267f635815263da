// In the fifth scene of level 473 two discs stand behind each other. The shot through both ends at the wall behind them; and if that were paper,
// so that the shot flew on into the next scene, no ride would end behind it.
#load "../levels.csx"
using QV.Util;
using QVCore;
using vettle;

const int Level = 473;
const float Room = .8f;                         // around what is looked at

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (bool isPaper in (bool[])[false, true])
{
    var shooter = BeginLevel(Level);
    var targets = TargetManager.Instance(null)!;
    var (front, rear) = (On("10"), On("11"));
    var stage = front.m_objShape.Parent!.Parent!;
    if (isPaper) foreach (var wall in stage.GetAll<Collider>()) wall.On &= wall.Node.Tag != "wood";
    var camera = shooter.camTrack;
    for (int shot = 0; shot < (isPaper ? 1 : 3); shot++)            // the plate in the next scene breaks
    {
        foreach (var target in targets.foundRealTarget(0)) target.Life = 9;
        Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false }, 9);
        Until(() => !AreTogether(), 30);
        Until(AreTogether, 30);
        Aim(Upwind(shooter, front.transCenter), within: .1f);
        Release();
        bool isOver = false;
        var then = camera.CameraTrackFinished;
        camera.CameraTrackFinished = () => isOver = true;
        Until(() => isOver, 9);
        camera.CameraTrackFinished = then;
        int hits = shooter.mCurPlayer!.curShoot!.listResults.Count;
        Expect(hits == (isPaper ? 3 : 2), $"{hits} are hit, with a wall of {(isPaper ? "paper" : "wood")} behind them");
        var (eye, goal) = (camera.Node.Position, camera.Goal);
        if (camera.m_camera.On) Expect(!stage.GetAbove<Mesh>()!.IsBetween(eye, goal + Vector3.Normalize(eye - goal) * Room), $"{eye} sees {goal}");
        then!();
    }
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);

    bool AreTogether() => front.transCenter.Position is { Z: < 69 } at && MathF.Abs(at.X - rear.transCenter.Position.X) < 2.8f;
    TargetObject On(string place) => targets.foundRealTarget(0).First(t => t.m_objShape.Parent!.Name == place);
}

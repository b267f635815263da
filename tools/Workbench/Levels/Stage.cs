using System.Numerics;
using Engine;
using vettle;

namespace Workbench;

/// <summary>Puts up a wave of a level before its player's eye. Nobody plays.</summary>
public static class Stage
{
    const string Battle = "UnPack/ShootScene";

    /// <summary>How a player looks at what stands before him.</summary>
    public static Vector3 Glance => Resources.Load<Node>(Battle)!.Find("view")!.LocalAngles;

    /// <param name="hasSigns">The distance signs stand beside the field, as in a battle.</param>
    public static TargetManager Open(int number, int wave, bool hasSigns = false)
    {
        var tables = TableData.Now;
        var (level, field) = (tables.GetLevelByID(number)!, tables.GetFieldDataByID(number)!);
        Scenes.Load(tables.GetFieldShapeDataByID(field.FieldShapeID)!.ResourceName);
        StaticObjectManager.goField = World.Find("GoField");
        var eye = new Node("eye")
        {
            LocalPosition = new(level.posX, level.posY, level.posZ), Tag = "MainCamera",
            LocalAngles = new Vector3(level.rotX, level.rotY, level.rotZ) + Glance,
        };
        eye.Add(new Camera { Fov = level.fov });
        var mediator = new ShootMediator(eye)
        {
            challenge = tables.GetChallengeDataByID(number)!, CurPlayer = new() { choosenFieldID = number },
            baseView = new() { transTarget = new(TargetManager.GroupName) { LocalPosition = eye.LocalPosition, LocalAngles = eye.LocalAngles - Glance } },
        };
        var targets = TargetManager.Instance(mediator)!;
        mediator.baseView.targetMgr = targets;
        targets.load(number, hasSigns ? field.Mark : "", null, 0);
        targets.showRoundTarget(wave);
        targets.roundCollision(wave, true);
        return targets;
    }
}

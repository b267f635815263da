using System.Numerics;
using Engine;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>A spent shell: it leaves the weapon, rattles and is gone. The next one is the same again.</summary>
public sealed class GunShellController : Component
{
    const float shelloutForce = 25, Lives = .5f, RattlesAfter = .2f;

    public Body? shellRigi;

    /// <summary>Throws one out, forwards, or to the side by chance.</summary>
    public static void SpawnFromWeapon(Node shellOuter, Node? shellObj, bool isDisorderly)
    {
        if (shellObj == null) return;
        var shell = ObjectPools.GetObject(shellObj).GetOrAdd<GunShellController>();
        (shell.Node.Position, shell.Node.Rotation) = (shellOuter.Position, Angles.Turn(Chance.Between(0, 360), Chance.Between(0, 360)));
        float push = Chance.Between(.75f, 1.25f) * shelloutForce / 45;
        shell.Configure(isDisorderly ? new(push, 0, Chance.Between(-5, 35) / 45) : shellOuter.Forward * push);
        shell.RemoveShell();
    }

    /// <summary>It rattles, and is gone soon.</summary>
    public void RemoveShell()
    {
        Later(Lives, ReturnObjToPool);
        if (!SoundManager.IsPlaying("casing_45mm")) Delay.Call(RattlesAfter, static () => Core.Sound.Play("casing_45mm"));
    }

    public void ReturnObjToPool() => ObjectPools.Destroy(Node);

    public void Configure(Vector3 outForce)
    {
        if (shellRigi == null) return;
        (shellRigi.Node.LocalPosition, shellRigi.Node.LocalRotation) = (default, Quaternion.Identity);
        Node.Jump();
        (shellRigi.Gravity, shellRigi.Kinematic, shellRigi.MaxSpin) = (true, false, Chance.Between(26, 38));
        shellRigi.Velocity = shellRigi.Spin = new(0, 2.5f, 0);
        shellRigi.AddImpulse(outForce);
        AddTorque(Chance.Between(-40, 60));
    }

    /// <summary>Spins it, about whatever axis.</summary>
    public void AddTorque(float value) => shellRigi?.AddOwnTorque(Chance.Direction() * value);
}

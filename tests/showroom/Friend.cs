using Engine;

namespace Showroom;

/// <summary>Stands by, cheers when something else was hit, and gets up again after a fall.</summary>
public sealed class Friend : Component
{
    protected override void Started() => Get<Ragdoll>()!.OnReturn = () => Get<Machine>()!.Play("Up");

    public void Cheer() => Get<Machine>()!.Trigger("Cheer");
}

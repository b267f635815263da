using Engine;

/// <summary>Space and Enter press the button beside it, as long as nothing lies over it.</summary>
public sealed class GoKey : Component
{
    protected override void Update()
    {
        if ((Input.WasPressed(Key.Space) || Input.WasPressed(Key.Enter)) && Get<Button>() is { IsReady: true } button && Pointer.Obstacle(Node) == null) button.Fire();
    }
}

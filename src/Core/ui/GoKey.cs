using Engine;

/// <summary>Space and Enter press the button beside it, as long as nothing lies over it.</summary>
public sealed class GoKey : Component
{
    public static bool IsPressed => Input.WasPressed(Key.Space) || Input.WasPressed(Key.Enter);

    protected override void Update()
    {
        if (IsPressed && Get<Button>() is { IsReady: true } button && Pointer.Obstacle(Node) == null) button.Fire();
    }
}

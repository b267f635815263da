using Engine;

/// <summary>Whoever presses it or runs into it finds something else in its place.</summary>
public sealed class PressDestroyer : Component, ITouched
{
    const float Sight = 1000;

    public bool OnCollision = true, OnMouseClick = true;
    public Node? DestroyedPrefab;

    void ITouched.Touched(Collider own, Collider other)
    {
        if (OnCollision) ToDestroy();
    }

    protected override void Update()
    {
        if (!OnMouseClick || Camera.Main is not { } eye) return;
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began && eye.Ray(touch.Position) is var (from, way) && Physics.Ray(from, way, Sight, out var hit) && hit.Collider.Node.IsBelow(Node))
                ToDestroy();
    }

    public void ToDestroy()
    {
        if (Node.Shown && DestroyedPrefab?.Instantiate() is { } rest)
            (rest.Position, rest.Rotation, rest.LocalScale) = (Node.Position, Node.Rotation, Node.LocalScale);
        Node.Shown = false;                     // until it is gone, nothing meets it again
        Node.Destroy();
    }
}

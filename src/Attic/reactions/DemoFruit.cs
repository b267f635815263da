using System.Numerics;
using Engine;

/// <summary>Shows a fruit from all sides. When it has burst, it is whole again after a while.</summary>
public sealed class DemoFruit : Component
{
    public enum State { ShowingFruit, ExplodingFruit }

    const float MendsAfter = 4, Slowest = 200, Fastest = 300;       // seconds; degrees a second

    Vector3 axis;
    float speed;

    public State state { get; private set; }

    protected override void Created()
    {
        float height = Chance.Between(-1, 1), round = Chance.Between(0, MathF.Tau), wide = MathF.Sqrt(1 - height * height);
        (axis, speed) = (new(wide * MathF.Cos(round), height, wide * MathF.Sin(round)), Chance.Between(Slowest, Fastest));
    }

    protected override void Update()
    {
        if (state == State.ShowingFruit) Node.Rotation = Quaternion.CreateFromAxisAngle(axis, speed * Angles.Degree * Time.Delta) * Node.Rotation;
    }

    /// <param name="push">Velocity that all pieces share.</param>
    public void Explode(Vector3? push = null)
    {
        if (state != State.ShowingFruit) return;
        state = State.ExplodingFruit;
        Get<ExplodingFruit>()?.Explode(push);
        Later(MendsAfter, Reset);
    }

    public void Reset()
    {
        Get<ExplodingFruit>()?.Reset();
        state = State.ShowingFruit;
    }
}

/// <summary>Fruit that bursts without a shot.</summary>
public static class LooseFruit
{
    extension(ExplodingFruit fruit)
    {
        public void Explode(Vector3? push = null) => fruit.Get<Breakable>()?.Break(fruit.Node.Position, push ?? default);
        public void Reset() => fruit.Get<Breakable>()?.Mend();

        /// <summary>Lets go of what has held it.</summary>
        public void FallDown() => fruit.Get<Body>()?.Kinematic = false;
    }
}

using System.Numerics;

namespace Engine;

/// <summary>Moves particles and trails on, and handles whole effects: all systems on and below a node.</summary>
public static class Effects
{
    static Random random = new(1);      // of their own, so that they never change what the game draws

    internal static float Chance() => random.NextSingle();

    /// <summary>Any direction, each as likely as the others.</summary>
    internal static Vector3 Direction()
    {
        float up = Chance() * 2 - 1, around = Chance() * MathF.Tau, flat = MathF.Sqrt(1 - up * up);
        return new(flat * MathF.Cos(around), up, flat * MathF.Sin(around));
    }

    internal static void Step()
    {
        if (Time.Delta == 0) return;
        foreach (var p in Picture.Particles) if (!World.IsFrozen(p.Node)) p.Step(Time.Delta);
        foreach (var t in Picture.Trails) if (!World.IsFrozen(t.Node)) t.Step();
    }

    internal static void Reset() => random = new(1);

    /// <summary>Plays all systems on and below a node from their start.</summary>
    public static void PlayEffects(this Node node)
    {
        foreach (var c in node.Components) (c as Particles)?.Play();
        foreach (var child in node.Children) child.PlayEffects();
    }

    /// <summary>Lets them bring forth no more.</summary>
    public static void StopEffects(this Node node)
    {
        foreach (var c in node.Components) (c as Particles)?.Stop();
        foreach (var child in node.Children) child.StopEffects();
    }

    /// <summary>Seconds until the longest of them is over; 0 when there is none.</summary>
    public static float EffectLength(this Node node)
    {
        float longest = 0;
        foreach (var c in node.Components) if (c is Particles p) longest = MathF.Max(longest, p.Length);
        foreach (var child in node.Children) longest = MathF.Max(longest, child.EffectLength());
        return longest;
    }
}

using Engine;

/// <summary>Plays clips that may be missing.</summary>
public static class EngineAnimUtility
{
    /// <summary>Plays the clip of a name, or else the default one, and tells how long it lasts: 0 when there is nothing to play.</summary>
    public static float SafePlay(ClipPlayer? anim, string ani_name) =>
        !anim.Exists() ? 0 : anim[ani_name] != null ? anim.Play(ani_name) : anim.Play();

    /// <summary>Plays a clip from its start, whose pose is taken at once.</summary>
    public static void ResetPlay(ClipPlayer? anim, string ani_name)
    {
        if (!anim.Exists() || anim[ani_name] == null) return;
        anim.Stop();
        anim.Play(ani_name);
        anim.Sample();
    }
}

/// <summary>Distances go by the camera's angle of view.</summary>
public static class CameraMoveController
{
    /// <summary>How much farther away things stand for an angle of view than for the ordinary one of 50 degrees.</summary>
    public static float GetAspectFromFov(int destFov) => destFov == 0 ? 1 : 9.326154f / (MathF.Tan(destFov * MathF.PI / 360) * 20);
}

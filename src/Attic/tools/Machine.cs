using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>More that the pointer, the machine and the player's group can tell.</summary>
public static class MachineTools
{
    static Vector3 Share(Vector3 pixels) => pixels / new Vector3(Camera.ScreenWidth, Camera.ScreenHeight, 1);

    extension(InputHelper)
    {
        public static Vector3 MousePos => new(Input.Pointer, 0);
        public static Vector3 TouchPos01 => Share(InputHelper.TouchPos);
        public static Vector3[] TouchPosArray => [.. Input.Touches.Select(static t => new Vector3(t.Position, 0))];
        public static Vector3 tilt => Input.Acceleration;
        public static float TouchDeltaTime => Time.Step;
        public static bool IsPressedBackButton => Input.WasPressed(Key.Space);
    }

    extension(DetectHardware hardware)
    {
        public Hardware gpu => Hardware.Desktop(0, 0);

        /// <summary>Of so many levels of quality, counted from 0, the one that suits it.</summary>
        public int quality(int levels) => hardware.performance switch { End_Device.HighEnd => Math.Max(0, levels - 1), End_Device.MiddleEnd => levels / 2, _ => 0 };

        /// <summary>It can do more than the least.</summary>
        public bool l_feature => hardware.performance > End_Device.LowEnd;
        public bool f_feature => hardware.l_feature;
    }

    extension(ContrastTest)
    {
        public static int testGroupCount => ContrastTest._testGroupItems.Length;
        public static int[] testGroupIds => [.. ContrastTest._testGroupItems.Select(static g => g.id)];
        public static string[] testGroupNames => [.. ContrastTest._testGroupItems.Select(static g => g.name)];
        public static string? GetGroupName(int contrastGroupId) => Array.Find(ContrastTest._testGroupItems, g => g.id == contrastGroupId)?.name;
    }

    extension(NetRandom)
    {
        /// <summary>A seed that nobody else has drawn.</summary>
        public static int GetSeed() => Chance.Below(int.MaxValue);
    }
}

/// <summary>Lets parts of a menu slide to the middle of what they hang on.</summary>
public sealed class GameMainMenu : Component
{
    const float Slides = .3f;

    public Node[] ani_Rect = [];

    protected override void Started()
    {
        foreach (var part in ani_Rect) part.Rect?.SlideTo(default, Slides);
    }
}

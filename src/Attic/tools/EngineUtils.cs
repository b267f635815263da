using System.Globalization;
using System.Numerics;
using Engine;
using QV.FSM;
using QV.Util;

/// <summary>Searches trees, screens and paths. What is missing is never found.</summary>
public static class EngineUtils
{
    // ---------------------------------------------------------------- nodes

    public static Node? FindChild(Node? trans, string name) => name == "" || trans == null ? null : trans.Name == name ? trans : trans.FindDeep(name);

    /// <summary>All that a test finds, from the top. What lies below one of them isn't looked at.</summary>
    static void Find(Node node, Func<Node, bool> fits, List<Node> children)
    {
        if (fits(node)) children.Add(node);
        else foreach (var child in node.Children) Find(child, fits, children);
    }

    public static void FindChilds(Node trans, string name, List<Node> children)
    {
        if (name != "") Find(trans, n => n.Name == name, children);
    }

    public static void FindChildren(Node go, int layer, List<Node> children) => Find(go, n => n.Layer == layer, children);

    public static void DeleteChild(Node trans, string name)
    {
        List<Node> found = [];
        FindChilds(trans, name, found);
        foreach (var child in found) child.Destroy();
    }

    public static void SafeDestroy(Node? go) => go?.Destroy();

    /// <summary>Hangs a node on another one, just as it was on its own parent.</summary>
    public static void AddChild(Node? child, Node? parent, bool inheritLayer = true)
    {
        if (child == null || parent == null) return;
        child.SetParent(parent, keepWorld: false);
        if (inheritLayer) child.SetLayer(parent.Layer);
    }

    /// <summary>The highest of a kind on every branch.</summary>
    public static void GetCompDeepTop<T>(Node trans, List<T> container) where T : class
    {
        foreach (var child in trans.Children)
            if (child.Get<T>() is { } found) container.Add(found);
            else GetCompDeepTop(child, container);
    }

    /// <summary>All of a kind in the same tree, but for its root.</summary>
    public static List<T> GetCompNoRoot<T>(Node obj) where T : class => [.. obj.Root.Children.SelectMany(static c => c.GetAll<T>())];

    // ---------------------------------------------------------------- screens

    static bool IsOver(Func<Node, bool> fits) => Pointer.Under(Input.Pointer).Any(g => fits(g.Node));

    public static bool IsPointerOverUIObject(string? exceptTag) => IsOver(n => string.IsNullOrEmpty(exceptTag) || n.Tag != exceptTag);
    public static bool IsPointerOverUIObject(Canvas canvas, Vector2 screenPosition) => Pointer.Under(screenPosition, canvas).Count > 0;
    public static bool IsTouchTaggedUI(string Tag) => Tag != "" && IsOver(n => n.Tag == Tag);
    public static bool IsTouchNameedUI(string name) => name != "" && IsOver(n => n.Name == name);

    public static void Set_Size(Node? target, float width, float height) => target?.Rect?.Size = new(width, height);
    public static void Set_Width(Node? target, float width) => target?.Rect?.Width = width;
    public static void Set_Height(Node? target, float height) => target?.Rect?.Height = height;

    // ---------------------------------------------------------------- texts

    /// <summary>The last name of a path, without the ending of bundles.</summary>
    public static string getAssetName(string part_path) => part_path[(part_path.LastIndexOf('/') + 1)..].Replace(".ab", "");

    public static bool isNullOrEmprty(string? s) => string.IsNullOrEmpty(s) || s.Equals("none", StringComparison.OrdinalIgnoreCase);

    /// <summary>"1.5,2": what is missing or no number is 0.</summary>
    public static Vector3 toVec3(string? strVec3)
    {
        float[] at = new float[3];
        foreach (var (i, part) in (strVec3 ?? "").Split(',').Take(3).Index()) float.TryParse(part, CultureInfo.InvariantCulture, out at[i]);
        return new(at);
    }

    /// <summary>What stands before and behind the only sign of its kind in a text.</summary>
    public static string? findDefaultHandle(string s, char charSp) => s.Split(charSp) is [var first, _] ? first : null;
    public static string? findAssetName(string s, char charSp) => s.Split(charSp) is [_, var second] ? second : null;

    // ---------------------------------------------------------------- scenes

    /// <summary>Tells everybody who goes by the scene that it is another one.</summary>
    public static void JumpToScene(GamePlayFSM? gameplay, string cur, string target)
    {
        if (target != "") gameplay?.handleStateChg(new() { obj = new LevelChanged(cur, target) }, GameState.LevelChanged);
    }
}

/// <summary>More of <see cref="EngineAnimUtility"/>: clips that may be missing.</summary>
public static class ClipTools
{
    static readonly Dictionary<string, float> Status = [];      // speeds of what was paused, by the names of the clips

    static ClipState[] StatesOf(ClipPlayer? anim) => anim.Exists() ? [.. anim.States] : [];

    extension(EngineAnimUtility)
    {
        public static bool HasClip(ClipPlayer? anim, string ani_name) => anim.Exists() && anim[ani_name] != null;
        public static string? SafeFirst(ClipPlayer? anim) => StatesOf(anim).FirstOrDefault()?.Name;
        public static void SafeStop(ClipPlayer? anim) => anim?.Stop();

        public static void SetWrapMode(ClipPlayer? anim, string ani_name, Wrap mode)
        {
            if (anim.Exists() && anim[ani_name] is { } state) state.Wrap = mode;
        }

        public static void SetSpeed(ClipPlayer? anim, string anim_name, float speed)
        {
            if (anim.Exists() && anim[anim_name] is { } state) state.Speed = speed;
        }

        public static void SafePause(ClipPlayer? anim)
        {
            foreach (var state in StatesOf(anim)) (Status[state.Name], state.Speed) = (state.Speed, 0);
        }

        public static void SafeResume(ClipPlayer? anim) => EngineAnimUtility.SafeResumeWithRemain(anim);

        /// <summary>Answers what is left of the last one.</summary>
        public static float SafeResumeWithRemain(ClipPlayer? anim)
        {
            float left = 0;
            foreach (var state in StatesOf(anim))
                if (Status.TryGetValue(state.Name, out float speed)) (state.Speed, left) = (speed, state.Length - state.Time);
            return left;
        }

        /// <summary>Leaves everything as it is at the start of a clip.</summary>
        public static void Reset(ClipPlayer? anim, string ani_name)
        {
            EngineAnimUtility.ResetPlay(anim, ani_name);
            anim?.Stop();
        }

        public static void Reset(ClipPlayer? anim)
        {
            foreach (var state in StatesOf(anim)) EngineAnimUtility.Reset(anim, state.Name);
        }
    }
}

namespace QV.Util
{
    /// <summary>A shape as a mirror shows it, for the other hand.</summary>
    public static class Inverse_Polygon2D
    {
        public static Polygon2D create(params Vector2[] vertices) => new([.. vertices.Select(static v => v with { X = -v.X })]);
    }
}

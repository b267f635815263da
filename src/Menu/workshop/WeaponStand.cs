using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The turntable: it shows one weapon at a time, as large as the room allows, and keeps those that were shown.</summary>
public sealed class WeaponStand : Component
{
    const string m_loadWeaponPath = "Weapon/WeaponPrefabBackpack";
    const float Wide = 604, Highest = 204, Joint = 490;         // of the screen, from above; the ball joint stays where it is
    const float Turns = .35f, ShowsItself = 2, Aside = 50, Outside = 6, Breathes = .8f;
    const int Sample = 17;                                      // of so many points of a model, one is measured

    public Node turn = null!, m_mountRoot = null!, tag = null!, padlock = null!;
    public Camera eye = null!;
    public Material hologramMat = null!;
    public Node levelUpEffectPrefab = null!;
    public Node leftPopper = null!, rightPopper = null!;

    readonly Dictionary<int, (WeaponPartShow? Model, float Scale, float At)> m_weaponModeDic = [];
    readonly List<Vector3> points = [];
    int m_currentWeaponID;
    float rest;                                                 // how "turn" stands, and where
    Vector3 middle;
    Node left = null!;                                          // a copy of "turn" that carries the weapon before away
    Node? leaving;

    WeaponPartShow? Current => m_weaponModeDic.GetValueOrDefault(m_currentWeaponID).Model;

    protected override void Created()
    {
        (rest, middle) = (turn.LocalAngles.Y, turn.LocalPosition);
        left = turn.Instantiate(Node);
        left.Shown = false;
        var colour = hologramMat.Values["_Color"];
        Tween.Number(.7f, 1, Breathes, light => hologramMat.Values["_Color"] = colour with { W = light }, Node).PingPong();
    }

    /// <summary>Shows a weapon as it is now. Another one than before turns in from the side that the player pages to.</summary>
    public void ShowWeaponMode(WeaponDefine weapon, int side = 0)
    {
        (padlock.Shown, tag.Shown) = (false, false);
        if (m_currentWeaponID != weapon.id)
        {
            SendAway(side);
            Tween.CancelAll(turn);
            (turn.LocalAngles, turn.LocalPosition, m_mountRoot.Shown) = (new(0, rest, 0), middle, true);
            if (!m_weaponModeDic.TryGetValue(weapon.id, out var place)) m_weaponModeDic[weapon.id] = place = Load(weapon.id);
            m_currentWeaponID = weapon.id;
            if (place.Model != null) place.Model.Node.Shown = true;
            Stand(place.Scale, place.At);
            if (side != 0)
            {
                (turn.LocalAngles, turn.LocalPosition) = (new(0, rest + Aside * side, 0), middle + new Vector3(Outside * side, 0, 0));
                turn.TurnBy(new(0, -Aside * side, 0), Turns).With(Easing.OutBack);
                turn.MoveLocalTo(middle, Turns).With(Easing.OutCubic);
            }
        }
        Current?.Show(weapon.id);
    }

    /// <summary>The weapon before leaves on the other side as the new one comes.</summary>
    void SendAway(int side)
    {
        Return();
        if (Current is not { Node: var before }) return;
        before.Shown = false;
        if (side == 0) return;
        var mount = left.FindDeep("m_mountRoot")!;
        (mount.LocalScale, mount.LocalPosition, left.LocalAngles, left.LocalPosition) = (m_mountRoot.LocalScale, m_mountRoot.LocalPosition, turn.LocalAngles, turn.LocalPosition);
        (leaving = before).SetParent(mount, keepWorld: false);
        leaving.Shown = mount.Shown = left.Shown = true;
        left.TurnBy(new(0, -Aside * side, 0), Turns);
        left.MoveLocalTo(middle - new Vector3(Outside * side, 0, 0), Turns).With(Easing.OutCubic).Then(Return);
    }

    void Return()
    {
        if (leaving == null) return;
        Tween.CancelAll(left);
        leaving.SetParent(m_mountRoot, keepWorld: false);
        leaving.Shown = left.Shown = false;
        leaving = null;
    }

    /// <summary>The weapon with its new part, and sparks from all of it.</summary>
    public void Celebrate(WeaponDefine weapon)
    {
        Core.Sound.Play("part_on");
        ShowWeaponMode(weapon);
        Current?.Snap(Player.instance.GetWeaponAttributeSumLevel(weapon.id));
        levelUpEffectPrefab.Instantiate(m_mountRoot).Destroy(2);
        if (Player.instance.CanImprove(weapon.id)) return;
        Core.Sound.Play("feast");               // nothing is missing any more: it shows itself from all sides
        leftPopper.Burst();
        rightPopper.Burst();
        turn.TurnBy(new(0, 360, 0), ShowsItself).With(Easing.InOutCubic);
    }

    (WeaponPartShow?, float, float) Load(int id)
    {
        if (Resources.Load<Node>($"{m_loadWeaponPath}/{id}")?.Instantiate(m_mountRoot) is not { } node || node.Get<WeaponPartShow>() is not { } model)
        {
            Log.Once($"Weapon {id} has no model for the stand.");
            return (null, 5, -.15f);
        }
        node.LocalPosition = Vector3.Zero;
        node.SetLayer(m_mountRoot.Layer);
        model.hologramMat = hologramMat;
        return Fit(model);
    }

    /// <summary>Measured with all its parts, so that nothing moves when it grows.</summary>
    (WeaponPartShow, float, float) Fit(WeaponPartShow model)
    {
        points.Clear();
        Matrix4x4.Invert(m_mountRoot.ToWorld, out var back);
        foreach (var mesh in model.Node.GetAll<Mesh>())
            for (int i = 0; i < mesh.Data?.Vertices.Length; i += Sample)
            {
                ref var corner = ref mesh.Data.Vertices[i];
                var carrier = mesh.Parts.Length > 0 ? mesh.Parts[corner.Part] : mesh.Node;
                points.Add(Vector3.Transform(carrier.ToWorldPoint(corner.Position), back));
            }
        float scale = 5, at = -.15f;
        for (int i = 0; i < 10 && points.Count > 0; i++)
        {
            Stand(scale, at);
            var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (var point in points)
            {
                var seen = eye.ToScreen(m_mountRoot.ToWorldPoint(point));
                (low, high) = (Vector2.Min(low, new(seen.X, seen.Y)), Vector2.Max(high, new(seen.X, seen.Y)));
            }
            scale *= MathF.Min(Wide / (high.X - low.X), (Joint - Highest) / (Joint - (Camera.ScreenHeight - high.Y)));
            at -= ((low.X + high.X) / 2 / Camera.ScreenWidth - .5f) * .9f;
        }
        return (model, scale, at);
    }

    /// <summary>The joint holds the bar at a place of its length.</summary>
    void Stand(float scale, float at) => (m_mountRoot.LocalScale, m_mountRoot.LocalPosition) = (new(scale), new Vector3(0, .225f, at) * scale);
}

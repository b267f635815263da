using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>How far the night has come: the moon wanders to the morning by a step for everybody who falls, and by a third of its way in each hall.</summary>
public sealed class NightClock : Component
{
    const float Wanders = .6f;

    public Slider bar = null!;
    public Rect moon = null!;

    /// <summary>So many halls are cleared, with the part of the one where he is.</summary>
    public void GoTo(float halls) => Tween.Number(bar.Value, halls / NightShift.Halls, Wanders, Show, Node);

    void Show(float part)
    {
        bar.Value = part;
        moon.Anchors = (new(part, .5f), new(part, .5f));
    }
}

/// <summary>
/// Points to those who are outside the picture. Its sign is red as soon as one of them is on his last steps, and large and jumping while he can
/// strike. Most guns fire only at somebody: whoever presses beside him sees an arrow at the next one. A pie has a word on it until he has hit one.
/// </summary>
public sealed class BesideSigns : Component
{
    const float Jumps = 4.5f, Far = .10f;       // a second; how much it grows
    const float Large = 1.3f;                   // a sign of somebody who can strike
    const float Rim = .02f;                     // share of the picture in which he is seen too little to count
    const float Word = .24f;                    // half of the word on a pie, in widths of the picture
    const float Waits = .2f;                    // seconds without a shot

    public Node left = null!, right = null!, arrow = null!, pie = null!;
    public Image leftSign = null!, rightSign = null!;
    public Color Comes = Color.White, Strikes = Color.White;

    float still;

    Shooter? Shooter => field ??= Node.GetAbove<PracticeShootView>()?.shooter;

    /// <summary>What is known of one side: nothing, that somebody comes, that he is about to strike, or that he can.</summary>
    enum Danger { None, Comes, Nears, Strikes }

    protected override void Update()
    {
        var (onLeft, onRight) = (Danger.None, Danger.None);
        Vector3? next = null, flies = null;
        if (TargetManager.Instance(null) is { } targets && Camera.Main is { } eye)
        {
            still = Shooter?.IsSparing == true ? still + Time.Delta : 0;
            foreach (var target in targets.GetRoundTargets(targets.Battle.CurPlayer.curRound))
            {
                if (target is not { IsDead: false, m_objShape.IsShown: true } || Of(target) is var danger && danger == Danger.None) continue;
                var at = eye.ToViewport(target.transCenter.Position);
                if (at.Z > 0 && at.X is > Rim and < 1 - Rim)
                {
                    if (target.aniPlayer is SkillBulletController { IsFlying: true }) flies = at;
                    if (next == null || at.Z < next.Value.Z) next = at;
                    continue;
                }
                if (at.X < .5f == at.Z > 0) onLeft = danger > onLeft ? danger : onLeft;
                else onRight = danger > onRight ? danger : onRight;
            }
        }
        arrow.Shown = still > Waits && next != null;
        if (arrow.Shown) Lead(next!.Value);
        pie.Shown = flies != null && !NightShift.HasHitPie;
        if (flies is { } there) Put(pie, there with { X = Math.Clamp(there.X, Word, 1 - Word) });
        Show(left, leftSign, onLeft);
        Show(right, rightSign, onRight);
    }

    /// <summary>The arrow ends at a place in the picture, as seen from the crosshair. It lies there even where the gun hides it.</summary>
    void Lead(Vector3 place)
    {
        var from = Camera.Main!.ToViewport(Shooter!.m_transScopePos!.Position);
        var way = new Vector2(place.X - from.X, place.Y - from.Y) * Node.Rect!.Size;
        Put(arrow, place);
        arrow.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
        arrow.LocalScale = new(1 + Far * MathF.Abs(MathF.Sin(Time.Now * Jumps)));
    }

    static void Put(Node sign, Vector3 place) => sign.Rect!.Anchors = (new(place.X, place.Y), new(place.X, place.Y));

    static Danger Of(TargetObject target) =>
        target.aniPlayer is SkillBulletController ? Danger.Strikes
        : target.EnemyCtrl is not { navMeshAgent: not null } who ? Danger.None
        : who.IsThere ? Danger.Strikes : who.IsNear ? Danger.Nears : Danger.Comes;

    void Show(Node sign, Image image, Danger danger)
    {
        sign.Shown = danger != Danger.None;
        if (danger == Danger.None) return;
        image.Paint = danger == Danger.Comes ? Comes : Strikes;
        sign.LocalScale = new(danger == Danger.Strikes ? Large + Far * MathF.Abs(MathF.Sin(Time.Now * Jumps)) : 1);
    }
}

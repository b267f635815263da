using Engine;

namespace vettle.UI;

/// <summary>The life of somebody of the night shift, over his head.</summary>
public sealed class HpManager : Component
{
    const float Follows = .5f;                  // seconds until the second bar has caught up

    public Slider hpTop = null!, hpMiddle = null!;

    Node? over;
    float fromValue, started = float.NegativeInfinity;
    int originalLife;

    public void Init(TargetObject target, Node hpBarPos) => (originalLife, over) = (target.MaxLife, hpBarPos);

    public void OnAttacked(int life)
    {
        if (life <= 0) return;
        (started, fromValue) = (Time.Now, hpMiddle.Value);
        hpTop.Value = (float)life / originalLife;
    }

    protected override void Update()
    {
        if (over.Exists()) Node.Position = over.Position;
        hpMiddle.Value = float.Lerp(fromValue, hpTop.Value, Math.Clamp((Time.Now - started) / Follows, 0, 1));
    }

    public void OnDie() => Node.Destroy();
}

using System.Numerics;
using Engine;
using QV.Data;
using QVCore;

/// <summary>The medals of a level come from three sides and join. What has become of them flies on, and the shots that were left fly after it.</summary>
public sealed class SettleAniCtrl : Component
{
    const int Most = 5;                         // shots that somebody likes to count
    const float BulletFlies = .15f;

    public Node pos = null!;                    // places that ways begin at, bend towards and lead to
    public Node go_Copper = null!, go_Sliver = null!, go_Gold = null!, bullet = null!;
    public float aniTime = .3f;

    Node goal = null!;

    /// <summary>The goal may move meanwhile. Calls back when the medal is there.</summary>
    public void PlayStarAni(PlayerShootParam param, Node goal, Action landed)
    {
        this.goal = goal;
        Node[] medals = [go_Copper, go_Sliver, go_Gold];
        medals = medals[..Math.Clamp((int)param.phase - 1, 1, medals.Length)];
        foreach (var medal in medals)
        {
            (medal.Shown, medal.LocalScale) = (true, new(.3f));
            medal.ScaleTo(1, aniTime).With(Easing.OutBack);
        }
        Follow(go_Copper, Place(2), Place(3), Place(4), Place(9));
        if (medals.Length > 1) Follow(go_Sliver, Place(5), Place(6), Place(7), Place(9));
        if (medals.Length > 2) Follow(go_Gold, Place(8), Place(8), Place(9), Place(9));
        Tween.After(aniTime, () =>
        {
            var best = medals[^1];
            foreach (var medal in medals) medal.Shown = medal == best;
            Core.Sound.Play("SE_SCORE_SHOW");
            best.ScaleTo(.45f, aniTime);
            Follow(best, Place(9), Place(10), Place(11), null).Then(() =>
            {
                best.Shown = false;
                landed();
                BulletAni(param.residueBullets == int.MaxValue ? 0 : Math.Min(param.residueBullets, Most));
            });
        }, Node);
    }

    /// <summary>One after the other.</summary>
    public void BulletAni(int count)
    {
        bullet.Shown = count > 0;
        if (count <= 0) return;
        Core.Sound.Play("SE_SCORE_SHOW");
        Follow(bullet, Place(0), Place(1), Place(7), null).Then(() => BulletAni(count - 1));
    }

    Vector3 Place(int index) => pos.Children[index].Position;

    /// <summary>Along a curve; without an end to the goal.</summary>
    Tween Follow(Node thing, Vector3 from, Vector3 first, Vector3 second, Vector3? end) =>
        Tween.Number(0, 1, thing == bullet ? BulletFlies : aniTime, k =>
        {
            float left = 1 - k;
            thing.Position = from * (left * left * left) + first * (3 * left * left * k) + second * (3 * left * k * k) + (end ?? goal.Position) * (k * k * k);
        }, thing);
}

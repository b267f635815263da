using System.Numerics;
using Engine;
using QVCore;

/// <summary>A handful of coins that bursts in a disc and flies to where it counts.</summary>
public sealed class UIFlyCurrency : FlyingHandful
{
    public float boomRange;

    protected override Vector3 Away(Random chance)
    {
        float far = boomRange * MathF.Sqrt(chance.NextSingle()), around = chance.NextSingle() * MathF.Tau;
        return far * new Vector3(MathF.Cos(around), MathF.Sin(around), 0);
    }
}

/// <summary>The same in a box, for what comes out of something wide.</summary>
public sealed class UIFlyCurrencyImprove : FlyingHandful
{
    public Vector3 boomRange;                   // from the middle to the sides

    protected override Vector3 Away(Random chance) => boomRange * (2 * new Vector3(chance.NextSingle(), chance.NextSingle(), chance.NextSingle()) - Vector3.One);
}

/// <summary>Icons that burst and fly to where they count, one after the other. They only show: nothing is paid here.</summary>
public abstract class FlyingHandful : Component
{
    public Node flyIcon = null!;                // is copied
    public int minNum = 1, maxNum = 1;
    public float timeToBoom, timeToWait, timeToFly;

    readonly Random chance = new(7);            // what is only seen decides nothing
    Node? mParentOfCurrency;
    Routine? cor;

    public bool isPlaying => cor != null;

    /// <summary>How far the next icon bursts from here.</summary>
    protected abstract Vector3 Away(Random chance);

    protected override void Created() => flyIcon.Shown = false;
    protected override void Destroyed() => StopCor();

    /// <summary>Flies to a point of the world and calls back when the last one is there; nothing of it while others are on their way.</summary>
    public void FlyCurrency(Vector3 to, Action? callback = null)
    {
        if (!isPlaying) cor = Start(BoombAndCollectCurrency(to, callback));
    }

    /// <summary>All of them are gone at once, and nobody is called back.</summary>
    public void StopCor()
    {
        cor?.Stop();
        cor = null;
        mParentOfCurrency?.DestroyNow();
        mParentOfCurrency = null;
    }

    IEnumerator<Wait> BoombAndCollectCurrency(Vector3 to, Action? callback)
    {
        mParentOfCurrency = new Node("parentOfCurrency");
        mParentOfCurrency.SetParent(Node, keepWorld: false);
        var icons = new Node[chance.Next(minNum, maxNum + 1)];
        for (int i = 0; i < icons.Length; i++)
        {
            var icon = icons[i] = flyIcon.Instantiate(mParentOfCurrency);
            (icon.Shown, icon.Position) = (true, Node.Position);
            icon.MoveTo(Node.Position + Away(chance), timeToBoom).With(Easing.OutCubic);
        }
        yield return Wait.Seconds(timeToBoom);
        for (int i = 1; i <= icons.Length; i++)
        {
            var icon = icons[i % icons.Length];
            Tween.After(timeToWait * i, () => icon.MoveTo(to, timeToFly).With(Easing.InBack).Then(static () => Core.Sound.Play("SE_GETCURRENCY")), icon);
        }
        yield return Wait.Seconds(timeToWait * icons.Length + timeToFly + .05f);
        cor = null;
        StopCor();
        callback?.Invoke();
    }
}

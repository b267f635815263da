/*
 * Runs three pieces of the reward display step by step: coins flying to a counter, a burst of
 * icons and the counter's own text. The pieces hang on nodes in the world, so nothing moves until
 * Pass steps it, at 60 steps to the second. The callbacks raise landed and others, which tell how
 * often each was called.
 */
using Engine;
using Xunit;

namespace Unit;

/// <summary>Coins that fly to a counter, and the counter.</summary>
public sealed class FlightTests : FreshWorld
{
    readonly UIFlyCurrency flight;
    int landed, others;

    public FlightTests()
    {
        Content.Open();
        var node = new Node("flight");
        node.Add<Canvas>();
        var icon = new Node("icon");
        icon.SetParent(node, keepWorld: false);
        // Burst, wait and flight add up to .6 s, the moment between the two checks of the first
        // test.
        flight = (UIFlyCurrency)node.Add(new UIFlyCurrency { flyIcon = icon, timeToBoom = .2f, timeToWait = .1f, timeToFly = .3f });
    }

    static void Pass(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) World.Step();
    }

    [Fact]
    public void AFlightCallsBackOnceWhenTheLastCoinIsThere()
    {
        flight.FlyCurrency(new(100, 0, 0), () => landed++);
        flight.FlyCurrency(new(200, 0, 0), () => others++);      // nothing of it while the first are on their way
        Pass(.55f);
        Assert.True(flight.isPlaying && landed == 0);
        Pass(.3f);
        Assert.Equal((false, 1, 0), (flight.isPlaying, landed, others));
        Assert.Null(World.Find("parentOfCurrency"));
        // Once the first flight is over a new one is accepted, so the earlier call was dropped and
        // not queued.
        flight.FlyCurrency(new(200, 0, 0), () => others++);
        Pass(1);
        Assert.Equal(1, others);
    }

    [Fact]
    public void WhoGoesTakesHisCoinsAlongAndCallsNobody()
    {
        flight.FlyCurrency(new(100, 0, 0), () => landed++);
        Pass(.3f);
        // Destroyed halfway, the flight must not report coins that never arrived.
        flight.Node.Destroy();
        Pass(1);
        Assert.Equal(0, landed);
    }

    [Fact]
    public void EachIconOfABurstIsToldOfAndTheirEndOnce()
    {
        var all = new Node("burst");
        Node Mark(float x)
        {
            var mark = new Node("mark") { LocalPosition = new(x, 0, 0) };
            mark.SetParent(all, keepWorld: false);
            return mark;
        }
        // A count of 2.5 yields three icons, so the two plays that overlap make six calls but
        // share one end.
        var burst = (FlyIconAnim)all.Add(new FlyIconAnim { Count = 2.5f, ImgClone = Mark(0), Container = all, LocalPosStart = Mark(0), LocalPosEnd = Mark(600) });
        (burst.ItemCall, burst.Complete) = (() => landed++, () => others++);
        burst.Play();
        Pass(.1f);
        burst.Play();                           // joins the first
        Pass(2);
        Assert.Equal((6, 1), (landed, others));
        burst.Play();
        Pass(.1f);
        all.Destroy();
        Pass(1);
        // Unlike the flight, a burst cut short still reports its end, though none of its icons.
        Assert.Equal((6, 2), (landed, others));
    }

    [Fact]
    public void ACounterCountsFromWhatItLastShowedAtOnce()
    {
        var node = new Node("counter");
        var counter = (UICurrencyTextChange)node.Add(new UICurrencyTextChange { currency = node.Add<Label>(), isChangeScale = true });
        counter.RefreshCurrency(999_999);
        Assert.Equal("999999", counter.currency.Text);
        // The new value is past a million and is shortened to thousands, while 999999 was written
        // out in full.
        counter.RefreshCurrencyWithAnim(1_500_000);
        Pass(.2f);
        Assert.NotEqual("1500K", counter.currency.Text);
        Pass(.5f);
        Assert.Equal("1500K", counter.currency.Text);
    }
}

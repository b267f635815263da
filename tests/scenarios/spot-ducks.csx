// Below a little show ducks swim by. Who hits them has his prize at once, and who only looks has it after five seconds.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
double slow = SecondsOf(hits: 0), quick = SecondsOf(hits: 3);
Expect(slow is > 4.9 and < 8, $"it comes to him who looks: after {slow:0.0} s");
Expect(quick < slow - 2.5, $"and sooner to him who hits three: after {quick:0.0} s");

double SecondsOf(int hits)
{
    bool? isEarned = null;
    AdManager.instance.LoadAndShowRewardedAd(earned => isEarned = earned, 3);
    Until(() => World.FindAny<Spot>() != null, 1);
    double begin = Time.Real;
    Step(.5);
    foreach (var duck in World.FindAny<SpotDucks>()!.Node.Children.Where(static d => Pointer.MiddleOf(d)!.Value.X is > 70 and < 520).Take(hits).ToList()) Tap(duck);
    Shot($"after-{hits}");
    Until(() => isEarned != null, 9);
    Expect(isEarned == true, "the prize is his");
    return Time.Real - begin;
}

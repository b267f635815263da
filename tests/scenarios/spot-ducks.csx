// Whoever hits the ducks has his prize at once. A script that only looks has it when they have dived.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
double slow = SecondsOf(isShooting: false), quick = SecondsOf(isShooting: true);
Expect(slow is > 6 and < 8, $"it comes to a script that looks: after {slow:0.0} s");
Expect(quick < 5, $"and sooner to who shoots: after {quick:0.0} s");

double SecondsOf(bool isShooting)
{
    bool? isEarned = null;
    AdManager.instance.LoadAndShowRewardedAd(earned => isEarned = earned, 3);
    Until(() => World.FindAny<Spot>() != null, 1);
    double begin = Time.Real;
    Expect(Find("hand") != null, "a hand shows him what to hit");
    while (isShooting && World.FindAny<SpotDucks>() is { Left: > 0 } ducks)
    {
        if (ducks.Node.Children.FirstOrDefault(static d => d.Get<Image>()!.Touch && Pointer.MiddleOf(d)!.Value.X is > 130 and < 510) is { } duck) Tap(duck);
        Step(.2);
    }
    Until(() => isEarned != null, 15);
    Expect(isEarned == true, "the prize is his");
    return Time.Real - begin;
}

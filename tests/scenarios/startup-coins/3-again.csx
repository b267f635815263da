// That happens once.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect((Player.instance.dollars, Payment.PaidFor(1)) == (2550, 3600), $"{Player.instance.dollars} coins, and {Payment.PaidFor(1)} for steps");

// A save from the time when everything paid and cost a third: what he has, and what he is owed.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Player.instance.SetMoneySystem(0);
Settings.Set("MONETARY_SYSTEM_REAPLACE", 1);
Player.instance.SetDollars(700, "test");
UIManager.TempCoins = 50;
Prizes.Owe([new(RewardItemType.Dollars, 100, 1000), new(RewardItemType.LevelItem, 2, 901)]);

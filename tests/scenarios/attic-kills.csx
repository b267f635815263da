// The game is killed while the player buys weapons and takes a present: price and goods are both there, or neither. A number says how many kills there are.
#load "../kills.csx"

int most = 0;
Kill("purchases", Numbers.Count > 0 ? Numbers[0] : 12, (kill, off, bought) =>
{
    Expect(off == 0, $"after kill {kill} the player has {off} coins too much");
    most = Math.Max(most, bought);
});
Expect(most > 0, "weapons were bought");

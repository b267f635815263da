// The game is killed while the player draws: he has paid and won, or neither. A number says how many kills there are.
#load "../kills.csx"

int drawn = 0;
Kill("draws", Numbers.Count > 0 ? Numbers[0] : 12, (kill, off, paid) =>
{
    Expect(off == 0, $"after kill {kill} the player has {off} pieces more than he has paid for");
    drawn = Math.Max(drawn, paid);
});
Expect(drawn > 0, "cards were drawn");

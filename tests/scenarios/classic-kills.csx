// The game is killed between the last shot and the map, with the older result over it: the player has what the path would have brought, once.
// Numbers say how many kills there are, and with a 0 behind them the path itself is tried.
#load "../kills.csx"

KillOften("results.csx", Numbers.Count > 0 ? Numbers[0] : 20, kind: Numbers.Count > 1 ? Numbers[1] : 1, within: 800);

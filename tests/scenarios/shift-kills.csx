// The game is killed while nights are won, a gun is bought and little shows are paid: each has happened whole, or not at all.
// ./drive tests/scenarios/shift-kills.csx 100 kills it that often in each.
#load "../kills.csx"

for (int kind = 0; kind < 3; kind++) KillOften("nights.csx", Numbers.Count > 0 ? Numbers[0] : 9, startsAnew: true, kind);

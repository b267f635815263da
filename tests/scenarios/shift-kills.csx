// The game is killed while nights are won, guns bought and little shows paid: each has happened whole, or not at all.
// ./drive tests/scenarios/shift-kills.csx 300 kills it that often.
#load "../kills.csx"

KillOften("nights.csx", Numbers.Count > 0 ? Numbers[0] : 24, startsAnew: true);

// The game is killed in the middle of the race: a first visit, a win, the last win, a new start, a new round and its prize have each happened
// whole, or not at all. ./drive tests/scenarios/race-kills.csx 500 kills it that often.
#load "../kills.csx"

KillOften("races.csx", Numbers.Count > 0 ? Numbers[0] : 24);

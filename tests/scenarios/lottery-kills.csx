// The game is killed while the player draws: he has paid and won, or neither. ./drive tests/scenarios/lottery-kills.csx 100 kills it that often.
#load "../kills.csx"

KillOften("draws.csx", Numbers.Count > 0 ? Numbers[0] : 12);

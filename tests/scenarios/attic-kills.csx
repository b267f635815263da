// The game is killed while the player buys weapons and takes a present: price and goods are both there, or neither. A number says how many kills there are.
#load "../kills.csx"

KillOften("purchases.csx", Numbers.Count > 0 ? Numbers[0] : 12);

#load "../hand.csx"
TryRifleLevels(41, 50);

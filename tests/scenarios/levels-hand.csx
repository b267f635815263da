#load "../hand.csx"
TryRifleLevels(1, 30);

#load "../hand.csx"
TryRifleLevels(51, 60);

#load "../levels.csx"
PlayLevels(1, 10);

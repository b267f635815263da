#load "../levels.csx"
PlayLevels(31, 35);

#load "../levels.csx"
PlayLevels(11, 20);

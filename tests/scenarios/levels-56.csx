#load "../levels.csx"
PlayLevels(56, 60);

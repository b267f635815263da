#load "../levels.csx"
PlayLevels(36, 40);

#load "../levels.csx"
PlayLevels(22, 30);

#load "../levels.csx"
PlayLevels(51, 55);

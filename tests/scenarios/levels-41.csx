#load "../levels.csx"
PlayLevels(41, 45);

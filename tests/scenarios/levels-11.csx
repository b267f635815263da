#load "../levels.csx"
PlayLevels(11, 21);

#load "../levels.csx"
PlayLevels(46, 50);

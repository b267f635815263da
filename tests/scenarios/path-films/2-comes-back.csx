#load "../../story.csx"
ComesBack();

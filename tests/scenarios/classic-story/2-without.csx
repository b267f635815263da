// Without the word he has all of it, and nothing comes a second time.
#load "../../story.csx"
ComesBack();

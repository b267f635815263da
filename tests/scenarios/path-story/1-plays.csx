// Who watches no film gets a card of each box and one play of the machine.
#load "../../story.csx"
Story(film: false);

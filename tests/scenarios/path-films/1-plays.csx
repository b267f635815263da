// Who watches all films empties the boxes, and plays twice.
#load "../../story.csx"
Story(film: true);

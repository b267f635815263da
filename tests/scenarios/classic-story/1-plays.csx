// With the older result over the map, too, the player gets what the path would have brought.
#load "../../story.csx"
using vettle;

ContrastTest.Open("classic");
Attic.Open();
Story(film: true);

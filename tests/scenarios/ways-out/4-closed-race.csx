// The window was closed in the midst of a battle in the race.
#load "../../ways-out.csx"

ComeBackFrom(ways[2]);
CloseIn(ways[3]);

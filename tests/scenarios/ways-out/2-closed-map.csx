// The window was closed in the midst of a battle of the map.
#load "../../ways-out.csx"

ComeBackFrom(ways[0]);
CloseIn(ways[1]);

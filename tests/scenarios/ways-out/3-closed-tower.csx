// The window was closed in the midst of a battle on the tower.
#load "../../ways-out.csx"

ComeBackFrom(ways[1]);
CloseIn(ways[2]);

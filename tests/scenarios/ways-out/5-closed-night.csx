// The window was closed in the midst of a battle at night.
#load "../../ways-out.csx"

ComeBackFrom(ways[3]);

// The window was closed between the end of a payday and its result.
#load "../../ways-out.csx"
using QVCore;

Arrive();
Expect(Core.Player.maxlevel == Kept<int>("payday"), $"level {Kept<int>("payday")} is won, not {Core.Player.maxlevel}");

// Without the menu's bar, a hand at the map's corner calls who has just won his first friend, and leads to her.
#load "../attic.csx"
using vettle;

OpenMap("classic", Openings.Friends);
var corner = World.FindAny<StabClose>()!.m_btnMate;
Expect(UIManager.IsMateNew && corner.Node.Find("hand")!.IsShown, "a hand points at her");
Expect(!World.FindAny<StabClose>()!.m_btnWeapon.Node.Find("hand")!.IsShown, "and at nothing else");
Tap(corner.Node);
Until(() => Scenes.Current.Name == "Game_Mate", 6);

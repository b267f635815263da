// Who has a rifle behind the one in use is led to that by the hand in the workshop, and not to the next step of the one before.
#load "../map.csx"
using System.Numerics;
using QVCore;
using vettle;

const int Whistler = 11, Stargazer = 31;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
var old = TableData.Now.GetWeaponByid(Whistler)!;
Core.Player.maxlevel = Openings.BoxShows;
player.SetWeaponOwn(Whistler);
player.SetWeaponInUse(Whistler);
player.SetWeaponOwn(Stargazer);
player.SetDollars(old.price, "gift");
Scenes.Load("Game");
Step(1);
Tap("BtnWeapon");
Step(1);
var card = World.FindAny<WeaponLarge>()!;
Expect(card.CurrentData!.id == Whistler && Nearest() == card.m_rightArrow_Button, "the hand leads to the other one");
Tap(card.m_rightArrow_Button.Node);
Step(1);
Expect(card.CurrentData!.id == Stargazer && Nearest() == card.m_equipmentButton, "and into his hands");
Tap(card.m_equipmentButton.Node);
Step(1);
Expect(player.IsWeaponInUse(Stargazer) && player.dollars == old.price, "which costs and brings nothing");

Button Nearest() => new[] { card.m_leftArrow_Button, card.m_rightArrow_Button, card.m_equipmentButton, card.m_updateAttribute }
    .Where(static b => b.Node.IsShown).MinBy(b => Vector3.Distance(b.Node.Position, card.m_guideHand.Position))!;

// Who has kept an old rifle though he was given a better one is led to that by the hand in the workshop, and not to the next step of the old one.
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
player.SetDollars(old.price, "gift");
Payment.Improve(old);
player.SetWeaponOwn(Stargazer);
Scenes.Load("Game");
Step(1);
Tap("BtnWeapon");
Step(1);
var card = World.FindAny<WeaponLarge>()!;
Expect(card.CurrentData!.id == Whistler && Nearest() == card.m_leftArrow_Button, "the hand leads to the better one");
Tap(card.m_leftArrow_Button.Node);
Step(1);
Expect(card.CurrentData!.id == Stargazer && Nearest() == card.m_equipmentButton, "and into his hands");

Button Nearest() => new[] { card.m_leftArrow_Button, card.m_rightArrow_Button, card.m_equipmentButton, card.m_updateAttribute }
    .Where(static b => b.Node.IsShown).MinBy(b => Vector3.Distance(b.Node.Position, card.m_guideHand.Position))!;

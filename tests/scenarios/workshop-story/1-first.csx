// A new player wins levels until he can pay the first step for his rifle. He sees it on the stand, and takes it into a battle.
#load "../../levels.csx"
using QVCore;
using vettle;

const int Pea = 1;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
int level = 1, price = DataManager.Instance.csvData!.GetWeaponByid(Pea)!.price;
for (; ; level++)
{
    Win(Begin(), level);
    Step(2);
    Tap("tally/on");
    Home();
    SeePrizes();
    Step(2);
    if (Player.instance.dollars >= price) break;
    Enter(level + 1);
}
Step(1);
if (World.FindAny<EnterViewPanelForUseItem>() != null) Tap("btnClose");         // the next level can wait
Step(1);
int coins = Player.instance.dollars;
Tap("BtnWeapon");
Step(.5);
var part = World.FindAny<WeaponPartShow>()!.Node.FindDeep("part1")!;
Expect(part is { IsShown: true } && part.Get<Mesh>()!.Material.Shader == "Hologram", "the first part is a promise");
Shot("workshop-first");
Tap("m_updateAttribute");
Step(1.5);
Expect(part is { IsShown: true } && part.Get<Mesh>()!.Material.Shader == "", "now it is there");
Expect(Player.instance.GetWeaponAttributeSumLevel(Pea) == 1 && Player.instance.dollars == coins - price, $"one step for {price} coins");
Shot("workshop-first-step");
Tap("BtnTargetPractice");
Step(1);
Enter(level + 1);
var shooter = Begin();
Expect(shooter.armCtrl.parts.Find(p => p.partType == ArmController.WeaponPartType.gunstock)!.weaponPart!.IsShown, "he holds it");
Until(() => shooter.mCurPlayer!.curScore == Player.instance.GetAttributeInfo(Pea, 1).value, 5);
Keep("coins", coins - price);

// The window is closed in the midst of the next battle.

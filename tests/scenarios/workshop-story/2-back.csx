// The step is still there after a restart. Another one is paid, and the program dies in that very moment.
using QVCore;
using vettle;

const int Pea = 1;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect(Player.instance.GetWeaponAttributeSumLevel(Pea) == 1 && Player.instance.dollars == Kept<int>("coins"), "the step is there, and the money is what it was");
int price = DataManager.Instance.csvData!.GetWeaponByid(Pea)!.price;
Player.instance.SetDollars(price + 1, "gift");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Tap("BtnWeapon");
Step(.5);
Expect(World.FindAny<WeaponPartShow>()!.Node.FindDeep("part1")!.Get<Mesh>()!.Material.Shader == "", "it stands on the turntable");
var at = Pointer.MiddleOf(Find("m_updateAttribute")!)!.Value;
Press(at.X, at.Y);
Release();
Kill();

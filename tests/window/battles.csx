// Six battles on two fields: the graphics card holds no more textures and frame buffers after the last one than after the first two.
#load "../levels.csx"
using System.Runtime.InteropServices;
using QVCore;
using vettle;

[DllImport("libGL.so.1")] static extern byte glIsTexture(uint name);
[DllImport("libGL.so.1")] static extern byte glIsFramebuffer(uint name);

const uint Names = 20_000;              // more than the driver has ever given away
int[] levels = [2, 27];

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var held = new List<(int Textures, int Buffers)>();
for (int battle = 0; battle < 6; battle++)
{
    int level = levels[battle % levels.Length];
    var shooter = BeginLevel(level);
    Aim(Best(shooter)!.Node);
    Shot("held-aiming");                // with the picture in the scope
    Release();
    Step(.5);
    Shot("held-broken");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.5);
    Shot("held-map");
    held.Add((Count(glIsTexture), Count(glIsFramebuffer)));
    Print($"battle {battle + 1}: {held[^1].Textures} textures, {held[^1].Buffers} frame buffers");
}
Expect(held[0].Textures > 0 && held[0].Buffers > 0, "the card is asked");
Expect(held[^1] == held[1], "no battle leaves anything on the card");

static int Count(Func<uint, byte> isThere)
{
    int count = 0;
    for (uint name = 1; name < Names; name++) count += isThere(name);
    return count;
}

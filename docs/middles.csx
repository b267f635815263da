// Shows each material hit at its edge and in its middle, side by side, a picture for each twentieth of a second: shots/middles.jpg
// ./drive docs/middles.csx --window --out shots
#load "../tests/levels.csx"
using System.Numerics;
using SkiaSharp;
using QV.Util;
using QVCore;
using vettle;

const int Columns = 7, Side = 200, Gap = 4;
const float Apart = .05f;
string[] toys = ["stand_circle", "bottle1", "Vase_1", "can_1", "fruit_apple", "fruit_watermelon", "parachute", "balloon_red"];

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
BeginLevel(2);
Step(.5);
var sheet = new SKBitmap((2 * Columns + 1) * (Side + Gap), toys.Length * (Side + Gap));
var canvas = new SKCanvas(sheet);
for (int row = 0; row < toys.Length; row++)
    for (int half = 0; half < 2; half++) Strip(toys[row], row, isMiddle: half == 1);
using (var made = File.Create(Path.Combine("shots", "middles.jpg"))) sheet.Encode(made, SKEncodedImageFormat.Jpeg, 88);

void Strip(string name, int row, bool isMiddle)
{
    var eye = Camera.Main!.Node;
    var ahead = Vector3.Transform(Vector3.UnitZ, eye.Rotation);
    var root = Resources.Load<Node>("Prefabs/Targets/" + name)!.Instantiate();
    var toy = root.GetBelow<ToyTarget>()!;
    var zones = root.GetBelow<TargetController>()!.colliders;
    var zone = isMiddle ? zones.MaxBy(static c => c.score)! : zones.MinBy(static c => c.score)!;
    root.Position = eye.Position + ahead * 22 - new Vector3(0, zone.collider!.Bounds.Centre.Y - root.Position.Y, 0);
    toy.idle();
    Step(.1);
    var (centre, size) = (zone.collider.Bounds.Centre, zone.collider.Bounds.Size);
    var at = centre + new Vector3(isMiddle ? 0 : size.X * .42f, 0, -size.Z / 2);
    var seen = Camera.Main.ToScreen(centre);
    toy.death(ShootResult.GetData(0, ahead, at, 0, 0, zone.score, zone.collider), null);
    for (int i = 0; i < Columns; i++)
    {
        Step(Apart);
        string file = Shot("middles-one")!;
        using (var picture = SKImage.FromEncodedData(file))
        {
            float size1 = picture.Width / 640f;
            var part = SKRect.Create((seen.X - 150) * size1, picture.Height - (seen.Y + 150) * size1, 300 * size1, 300 * size1);
            canvas.DrawImage(picture, part, SKRect.Create((i + (isMiddle ? Columns + 1 : 0)) * (Side + Gap), row * (Side + Gap), Side, Side), new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
        File.Delete(file);
    }
    root.Destroy();
    Step(1.2);
}

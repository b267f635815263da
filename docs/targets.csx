// Makes a sheet of all targets, whole and hit, shots/targets.jpg: ./drive docs/targets.csx --window --out shots
#load "../tests/scenarios/targets-kinds.csx"
using SkiaSharp;

const int Wide = 300, Gap = 6;
var part = SKRect.Create(0, 110, 640, 950);         // without the empty sky
int high = (int)(Wide * part.Height / part.Width), pages = (kinds.Length + Page - 1) / Page;
var sheet = new SKBitmap(pages * (Wide + Gap) - Gap, 2 * (high + Gap) - Gap);
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
for (int i = 0; i < pages * 2; i++)
{
    using var picture = SKImage.FromEncodedData(Path.Combine("shots", $"kinds{i % pages}{(i < pages ? "" : "-hit")}.png"));
    var place = SKRect.Create(i % pages * (Wide + Gap), i / pages * (high + Gap), Wide, high);
    canvas.DrawImage(picture, part, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
var made = File.Create(Path.Combine(Content.Root, "shots/targets.jpg"));
sheet.Encode(made, SKEncodedImageFormat.Jpeg, 84);
made.Close();

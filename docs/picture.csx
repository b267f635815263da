// Makes the picture of the README: ./drive docs/picture.csx --window --out docs
using SkiaSharp;

const int Width = 420, Height = 746, Gap = 12;
string[] scenes = ["Map", "Battle", "Scope"];

Hall.Open();
var sheet = new SKBitmap(scenes.Length * (Width + Gap) - Gap, Height);
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
for (int i = 0; i < scenes.Length; i++)
{
    Scenes.Load(scenes[i]);
    Step(1.5);
    string file = Shot(scenes[i])!;
    var picture = SKImage.FromEncodedData(file);
    canvas.DrawImage(picture, SKRect.Create(i * (Width + Gap), 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    File.Delete(file);
}
var made = File.Create(Path.Combine(Content.Root, "docs/plinkfield.jpg"));
sheet.Encode(made, SKEncodedImageFormat.Jpeg, 88);
made.Close();

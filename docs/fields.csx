// Makes a sheet of all fields, shots/fields.jpg: ./drive docs/fields.csx --window --out shots
using SkiaSharp;
using vettle;

const int Width = 360, Height = 640, Gap = 10, Row = 5;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var fields = DataManager.Instance.csvData!.FieldShapeData;
var sheet = new SKBitmap(Row * (Width + Gap) - Gap, (fields.Count + Row - 1) / Row * (Height + Gap) - Gap);
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
for (int i = 0; i < fields.Count; i++)
{
    Scenes.Load(fields[i].ResourceName);
    StaticObjectManager.goField = Find("GoField");
    new Node("eye") { LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0), Tag = "MainCamera" }.Add<Camera>().Fov = 50;
    new FieldManager().LoadBG(new(), fields[i], 0);
    Step(2);
    string shot = Shot(fields[i].ResourceName)!;
    using var picture = SKImage.FromEncodedData(shot);
    canvas.DrawImage(picture, SKRect.Create(i % Row * (Width + Gap), i / Row * (Height + Gap), Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    File.Delete(shot);
}
var made = File.Create(Path.Combine(Content.Root, "shots/fields.jpg"));
sheet.Encode(made, SKEncodedImageFormat.Jpeg, 84);
made.Close();

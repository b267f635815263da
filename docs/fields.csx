// Makes a sheet of all fields and seasons, shots/fields.jpg: ./drive docs/fields.csx --window --out shots
// Only some of them: add their numbers in FieldShapeData.csv.
using SkiaSharp;
using vettle;

const int Width = 300, Height = 532, Gap = 8, Head = 30;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var rows = DataManager.Instance.csvData!.FieldShapeData.FindAll(f => Numbers.Count == 0 || Numbers.Contains(f.ID));
string[] fields = [.. rows.Select(f => f.ResourceName).Distinct()], seasons = [.. rows.Select(f => f.Season).Distinct()];
var sheet = new SKBitmap(fields.Length * (Width + Gap) - Gap, seasons.Length * (Height + Head));
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
var font = new SKFont(Fonts.For('a', FontWeight.Bold)!.Typeface, 20);
var ink = new SKPaint { IsAntialias = true };
foreach (var row in rows)
{
    Scenes.Load(row.ResourceName);
    StaticObjectManager.goField = Find("GoField");
    new Node("eye") { LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0), Tag = "MainCamera" }.Add<Camera>().Fov = 50;
    new FieldManager().LoadBG(new(), row, 0);
    Step(2);
    string shot = Shot($"field-{row.ID}")!;
    var (x, y) = (Array.IndexOf(fields, row.ResourceName) * (Width + Gap), Array.IndexOf(seasons, row.Season) * (Height + Head));
    using var picture = SKImage.FromEncodedData(shot);
    canvas.DrawText($"{row.ResourceName["Bake_".Length..]} {row.Season}", x + 4, y + 21, font, ink);
    canvas.DrawImage(picture, SKRect.Create(x, y + Head, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    if (Numbers.Count == 0) File.Delete(shot);
}
var made = File.Create(Path.Combine(Content.Root, "shots/fields.jpg"));
sheet.Encode(made, SKEncodedImageFormat.Jpeg, 88);
made.Close();

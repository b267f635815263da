// What a player reads, from the title to a little show: LANG=fr_FR ./drive tests/showroom/speaks.csx --window
#load "../attic.csx"
#load "../levels.csx"
using QVCore;
using SkiaSharp;
using vettle;

const int Across = 2;
var files = new List<string>();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
OnlyShots();
Step(1.5);
Take("title");
Core.Player.maxlevel = 16;
Player.instance.SetDollars(12_450, "a script");
EnterMap();
Step(1);
Take("map");
Tap("BtnWeapon");
Step(2.5);
Take("workshop");
Tap("BtnMate");
Step(3);
Take("friends");
Tap("BtnTargetPractice");
Step(2);
Tap("btnAdReward");
Step(2);
Tap("btnAd");
Step(2.5);
Take("show");
Until(() => World.FindAny<Spot>() == null, 9);
Step(1);
Key("Escape");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Tap(CellOf(17).Node);
Step(1.5);
Take("card");
BeginLevel(17);
Take("battle");
Win(World.FindAny<Shooter>()!, 17);
Step(3);
Take("won");

var sheet = new SKBitmap(640 * Across, 1136 * Across);
for (int page = 0; page * Across * Across < files.Count; page++)
{
    var canvas = new SKCanvas(sheet);
    for (int i = 0; i < Across * Across; i++)
    {
        using var picture = SKBitmap.Decode(files[page * Across * Across + i]);
        canvas.DrawBitmap(picture, SKRect.Create(i % Across * 640, i / Across * 1136, 640, 1136));
    }
    using var file = File.Create(Path.Combine(Path.GetDirectoryName(files[0])!, $"speaks-{App.Language}-{page + 1}.png"));
    sheet.Encode(file, SKEncodedImageFormat.Png, 90);
}
files.ForEach(File.Delete);

void Take(string name)
{
    if (Shot($"{App.Language}-{name}") is { } file) files.Add(file);
}

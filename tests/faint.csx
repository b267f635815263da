// Names targets that hardly stand out in the smallest window.
#load "levels.csx"
using System.Numerics;
using SkiaSharp;
using vettle;

const int SmallWide = 270, SmallHigh = 480;
const float Scale = SmallWide / 640f;
const int Least = 50;                           // of 255, by which a target's colours must differ from what is behind it
var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);

// Compares a shot of this moment with one that lacks the targets.
List<string> Faint(int level, string file, Shooter shooter)
{
    var there = Standing(shooter).Where(t => t.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider))).ToArray();
    foreach (var target in there) target.m_objShape.Shown = false;
    string without = Shot($"{level}-without")!;
    foreach (var target in there) target.m_objShape.Shown = true;
    var (a, b) = (Small(file), Small(without));
    File.Delete(without);
    var faint = new List<string>();
    foreach (var target in there)
    {
        var parts = target.targetCtrl!.colliders.ConvertAll(p => p.collider.Bounds);
        var from = Camera.Main!.ToScreen(parts.Select(p => p.Low).Aggregate(Vector3.Min));
        var to = Camera.Main.ToScreen(parts.Select(p => p.High).Aggregate(Vector3.Max));
        var place = SKRectI.Create(0, 0, SmallWide, SmallHigh);
        place.Intersect(SKRectI.Ceiling(new(from.X * Scale, (1136 - to.Y) * Scale, to.X * Scale, (1136 - from.Y) * Scale)));
        double apart = (from x in Enumerable.Range(place.Left, place.Width)
                        from y in Enumerable.Range(place.Top, place.Height)
                        select Apart(a.GetPixel(x, y), b.GetPixel(x, y))).DefaultIfEmpty(255).Average();
        if (apart < Least) faint.Add($"{FileOf(level)}: {target.m_targetData.ResourceName} at {from.X:0} {1136 - to.Y:0} differs by {apart:0} from what is behind it");
    }
    return faint;
}

static int Apart(SKColor a, SKColor b) =>
    Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));

SKBitmap Small(string file)
{
    using var picture = SKBitmap.Decode(file);
    return picture.Resize(new SKImageInfo(SmallWide, SmallHigh), smooth);
}

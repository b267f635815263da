// Makes the picture of the README: ./drive docs/picture.csx --window --out docs
using SkiaSharp;
using vettle;

const int Width = 420, Height = 746, Gap = 12;
var shots = new List<string>();

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(1.5);
shots.Add(Shot("title")!);
Tap("splash/enter");
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
Step(1);
var shooter = World.FindAny<Shooter>()!;
Aim(TargetManager.Instance(null)!.foundRealTarget(0).Find(t => t.m_objShape.IsShown)!.m_objShape);
shots.Add(Shot("aim")!);
Release();
while (World.FindAny<GameWinSettle>() == null)
{
    if (shooter.Status == Shooter.Shoot_Status.Idle && TargetManager.Instance(null)!.foundRealTarget(shooter.mCurPlayer!.curRound).Find(t => t.m_objShape.IsShown) is { } target)
    {
        Aim(target.m_objShape);
        Release();
    }
    Step(.2);
}
Step(2.5);
shots.Add(Shot("won")!);

var sheet = new SKBitmap(shots.Count * (Width + Gap) - Gap, Height);
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
for (int i = 0; i < shots.Count; i++)
{
    using var picture = SKImage.FromEncodedData(shots[i]);
    canvas.DrawImage(picture, SKRect.Create(i * (Width + Gap), 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    File.Delete(shots[i]);
}
var made = File.Create(Path.Combine(Content.Root, "docs/plinkfield.jpg"));
sheet.Encode(made, SKEncodedImageFormat.Jpeg, 88);
made.Close();

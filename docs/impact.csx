// Shows what a hit looks like, a picture for each twentieth of a second after the release: shots/impact-*.jpg
// ./drive docs/impact.csx --window --out shots        ONLY=ring,miss picks some of them
#load "../tests/levels.csx"
using SkiaSharp;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Columns = 8, Rows = 3, Wide = 320, High = 568, Gap = 4;
const float Apart = .05f;

string[] only = Environment.GetEnvironmentVariable("ONLY")?.Split(',') ?? [];
Picture.Quality = Environment.GetEnvironmentVariable("FINE") == null ? 0 : Picture.Quality;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Strip("bottle", 2, "bottle1");
Strip("ring", 3, "toy_greedy_hamster", part: 15);
Strip("rim", 3, "toy_greedy_hamster", part: 5);
Strip("drone", 15, "quadcopter_circle");
Strip("hung", 20, "target_circle");
Strip("friend", 4, "Woman_Warrior");
Strip("bunch", 23, "");
Strip("payday", 26, "");
Strip("miss", 2, null);
Strip("last", 2, null, shots: 1);
Strip("hurry", 3, "toy_greedy_hamster", part: 10, isHurried: true);

// Shoots at a part of a target that brings so many points, at a bunch of them, or past everything. Who is hurried presses while it flies.
void Strip(string name, int level, string? model, int part = 0, int shots = 0, bool isHurried = false)
{
    if (only.Length > 0 && !only.Contains(name)) return;
    var shooter = BeginLevel(level);
    var player = shooter.mCurPlayer!;
    if (shots > 0) player.curArrow = player.initedArrowCnt - shots;
    Until(() => Standing(shooter).Any(), 9);
    Step(.5);
    Node? mark = null;
    Until(() => (mark = Mark(shooter, model, part)) != null, 20);
    Aim(mark!, within: .1f);
    using var sheet = new SKBitmap(Columns * (Wide + Gap) - Gap, Rows * (High + Gap) - Gap);
    using var canvas = new SKCanvas(sheet);
    Release();
    for (int i = 0; i < Columns * Rows; i++)
    {
        string file = Shot("impact")!;
        using (var picture = SKImage.FromEncodedData(file))
            canvas.DrawImage(picture, SKRect.Create(i % Columns * (Wide + Gap), i / Columns * (High + Gap), Wide, High),
                new SKSamplingOptions(SKCubicResampler.Mitchell));
        File.Delete(file);
        if (isHurried && i == 3) Press(320, 420);
        Step(Apart);
    }
    if (isHurried) Release();
    using (var made = File.Create(Path.Combine("shots", $"impact-{name}.jpg"))) sheet.Encode(made, SKEncodedImageFormat.Jpeg, 88);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}

Node? Mark(Shooter shooter, string? model, int part)
{
    if (model == null) return new Node("nothing") { LocalPosition = new(-27, 13, 60) };
    if (shooter.mCurPlayer!.weaponType == Global.WeaponType.Shotgun) return Bunch(shooter);
    var zone = TargetManager.Instance(null)!.GetRoundTargets(shooter.mCurPlayer.curRound)
        .Where(t => t.m_objShape is { IsShown: true } shape && shape.Name.StartsWith(model) && IsInView(t))
        .SelectMany(t => t.targetCtrl!.colliders).FirstOrDefault(c => part == 0 || c.score == part)?.collider;
    if (zone == null || part is 0 or 15) return zone != null && IsFree(shooter, zone) ? zone.Node : null;
    var edge = new Node("edge", zone.Node);             // the better parts lie in the middle of the others
    edge.Position = zone.Bounds.Centre + new System.Numerics.Vector3(zone.Bounds.Size.X * (part == 5 ? .46f : .3f), 0, 0);
    return edge;
}

// Somebody opens a level in a window and writes in his editor: it stands there within 2 s of the start, and 0.5 s after each save. Neither a target in
// his hand nor ten thousand messages a second stop the pictures.
#load "../desk.csx"
using System.Diagnostics;
using System.Numerics;
using vettle;
using Workbench;

var copying = Stopwatch.StartNew();
string file = Path.Combine(CopyOfContent(), "levels/07-rush-hour/069.txt");
var start = Process.GetCurrentProcess().StartTime + copying.Elapsed;
Desk.Open(Desk.For(file), until: c => Until(c, 5));
var maker = new Maker { File = file, Start = start };
var node = new Node("maker");
node.Keep();
node.Add(maker);
Play();
double share = Math.Max(1, double.Parse(File.ReadAllText("/proc/loadavg").Split(' ')[0], System.Globalization.CultureInfo.InvariantCulture) / Environment.ProcessorCount);
Print($"there after {maker.There:0.00} s, read again after {maker.Again:0.00} s; {maker.Calm:0} pictures a second, {maker.Dragging:0} while one drags, {maker.Talking:0} among messages; load {share:0.0}");
Expect(maker.There < 2 * share, "a level is there at once");
Expect(maker.Again < .5 * share, "so is what was saved");
Expect(maker.Dragging > .8 * maker.Calm && maker.Talking > .4 * maker.Calm, "the pictures go on");

/// Does one thing after the other, each for two seconds.
public sealed class Maker : Component
{
    const int Many = 10000;

    public string File = "";
    public DateTime Start;
    public double There, Again, Calm, Dragging, Talking;
    readonly Stopwatch watch = new();
    int pictures, stage;

    protected override void Update()
    {
        if (TargetManager.Instance(null) is not { } targets) return;
        pictures++;
        switch (stage)
        {
            case 0:
                There = (DateTime.Now - Start).TotalSeconds;
                Next();
                break;
            case 1 when watch.Elapsed.TotalSeconds > 2:
                Calm = Rate();
                System.IO.File.WriteAllText(File, System.IO.File.ReadAllText(File).Replace("7.2 11.4 46", "7.2 11.4 44"));
                Next();
                break;
            case 2 when targets.targets.Exists(static t => t.m_objShape.Position.Z is > 43.9f and < 44.1f):
                Again = watch.Elapsed.TotalSeconds;
                var vase = Camera.Main!.ToScreen(targets.targets.Find(static t => t.m_targetData.ResourceName == "Vase_1")!.transCenter.Position);
                Input.Press(new Vector2(vase.X, vase.Y));
                Next();
                break;
            case 3:
                Input.Move(Input.Pointer + new Vector2(pictures % 2 == 0 ? 3 : -3, 0));
                if (watch.Elapsed.TotalSeconds < 2) break;
                Dragging = Rate();
                Input.Release();
                World.Find("messages(Clone)/fold")!.Get<Button>()!.Fire();
                Next();
                break;
            case 4:
                for (int i = 0; i < Many * Time.Step; i++) Log.Info($"message {i} of picture {pictures}");
                if (watch.Elapsed.TotalSeconds < 2) break;
                Talking = Rate();
                App.Quit();
                Next();
                break;
        }
    }

    double Rate() => pictures / watch.Elapsed.TotalSeconds;

    void Next()
    {
        stage++;
        pictures = 0;
        watch.Restart();
    }
}

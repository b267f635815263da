// The parts of a place: a click takes one away or brings it back, and the line above tells what the picture takes:
// ./drive tests/showroom/parts.csx 1 --live. The number is that of a field in FieldShapeData.csv.
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
var row = DataManager.Instance.csvData!.FieldShapeData.Find(f => f.ID == (Numbers.Count > 0 ? Numbers[0] : 1))!;
Scenes.Load(row.ResourceName);
StaticObjectManager.goField = Find("GoField");
new Node("eye") { LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0), Tag = "MainCamera" }.Add<Camera>().Fov = 50;
new FieldManager().LoadBG(new(), row, 0);
Step(.5);
var panel = new StatuimProfilerTest { root = StaticObjectManager.goField!, Weigh = Weigh };
new Node("switches").Add(panel);
Step(.5);
Shot("parts");
var (all, first) = (panel.Triangles, panel.Toggles.MaxBy(static t => t.Part.GetAll<Mesh>().Sum(static m => m.Data?.Indices.Length ?? 0)));
Tap(first.Toggle);
Step(.2);
Shot("parts-without-one");
Expect(!first.Part.Shown && panel.Triangles <= all, "what is gone takes nothing");
Tap(first.Toggle);
Step(.2);
Expect(first.Part.Shown && panel.Triangles == all, "and it comes back");

public sealed class StatuimProfilerTest : Component
{
    public required Node root;
    public required Func<(int Draws, int Triangles)> Weigh;

    Label told = null!;

    public List<(Node Toggle, Node Part)> Toggles { get; } = [];
    public int Triangles { get; private set; }

    protected override void Created()
    {
        var screen = Resources.Load<Node>("Screens/Switches")!.Instantiate(Node);
        told = screen.Find("told")!.Get<Label>()!;
        var goToggle = screen.FindDeep("goToggle")!;
        foreach (var part in root.Children)
        {
            var toggle = goToggle.Instantiate(goToggle.Parent!);
            toggle.Get<Label>()!.Text = part.Name;
            toggle.Get<Button>()!.Clicked = () => onToggleValueChanged(toggle, part);
            toggle.Shown = true;
            Toggles.Add((toggle, part));
        }
        Tell();
    }

    void onToggleValueChanged(Node toggle, Node part)
    {
        part.Shown = !part.Shown;
        toggle.Get<Skin>()!.Paint = part.Shown ? Kit.Blue : Kit.Grey;
        Tell();
    }

    void Tell()
    {
        (int draws, Triangles) = Weigh();
        told.Text = $"{draws} draws, {Triangles} triangles";
    }
}

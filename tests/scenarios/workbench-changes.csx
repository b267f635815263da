// Somebody has a level in his editor and in the window at once: what is in the hand stays there, what is put on a post comes and goes with it, and no
// key asks whether he wants to leave the game.
#load "../desk.csx"
using System.Numerics;
using Workbench;

const string Post = "post              at   2.8 10.4 42   size .8\n+ vase               size 1.06\n";

string file = Path.Combine(CopyOfContent(), "levels/08-cable-car/071.txt"), before = File.ReadAllText(file);
Desk.Open(Desk.For(file), until: c => Until(c, 5));
Step(.5);

// a target comes above the post in the hand, and the wheel still moves that post
Choose(new(2.8f, 10.4f, 42));
string more = before.Replace("[round]\n", "[round]\nplate at -9 16 50\n");
File.WriteAllText(file, more);
Step(.5);
Input.Roll(1);
Step(.2);
string moved = Post.Replace("2.8 10.4 42", "2.9 10.4 43");          // away from his eye
Saves(more.Replace(Post, moved), "the post has moved, and nothing else");

// a kind that is clicked onto it stands there, comes along, and goes with it
Tap("search/write");
foreach (char letter in "AMPHO") Input.Type(letter);
Step();
Key("Escape");
Step(.1);
Expect(Find("panel") != null && World.FindAny<RowList>()!.Count == 1, "a few letters leave one kind, and the key that ends them folds nothing");
Tap(World.FindAny<RowList>()!.Node.GetAll<Label>().Find(l => l.Text == "amphora")!.Node);
Until(() => Standing().Any(t => t.m_targetData.ResourceName == "Vase"), 2);
var amphora = Standing().First(t => t.m_targetData.ResourceName == "Vase");
Expect(Vector3.Distance(amphora.m_objShape.Position, new(2.9f, 10.4f, 43)) < .1f, $"it stands on the post, not at {amphora.m_objShape.Position}");
Saves(more.Replace(Post, moved + "+ amphora at 0 0 0\n"), "it has a line below the post");
Choose(new(2.9f, 10.4f, 43));
Key("Delete");
Step(.5);
Saves(more.Replace(Post, ""), "all that stands on it goes, too");
Input.Press(Engine.Key.LeftControl);
Key("Z");
Key("Z");
Input.Release(Engine.Key.LeftControl);
Step(.5);
Saves(more.Replace(Post, moved), "two changes are taken back");

// Escape folds the panel, also while all stands still
foreach (string still in new[] { "W", "Q" })
{
    Key(still);
    Key("Escape");
    Step(.5);
    Expect(Find("panel") == null && !World.FindAny<QuitView>()!.screen.Shown, "the panel is folded, and nobody asks");
    Key("Escape");
    Expect(Find("panel") != null, "and comes back");
}

void Choose(Vector3 place)
{
    var post = Standing().MinBy(t => Vector3.Distance(t.m_objShape.Position, place))!;
    var at = Camera.Main!.ToScreen(post.m_objShape.Position - new Vector3(0, 1, 0));
    Press(at.X, at.Y);
    Release();
}

void Saves(string text, string what)
{
    World.FindAny<LevelDesk>()!.Save();
    Expect(File.ReadAllText(file) == text, $"{what}, not {string.Join('\n', File.ReadLines(file).Except(text.Split('\n')))}");
}

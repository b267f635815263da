using Engine;

namespace Workbench;

/// <summary>Shows a layout over the map, with the texts and pictures that it brings, and reads it again whenever its file changes.</summary>
sealed class Preview(string file) : Component
{
    const int Front = 500, Rows = 12;
    const string Number = "1250", Sentence = "Five more points, and it would be gold";
    const int Letters = 9;                      // where so many have room, a sentence will stand

    readonly Watch watch = new(file);
    readonly string room = Content.Rooms(Path.Combine(Content.Root, "content")).FirstOrDefault(room => file.StartsWith(room + Path.DirectorySeparatorChar, StringComparison.Ordinal))
        ?? throw new InvalidDataException("A layout lies in a room of content.");
    Node? shown;

    protected override void Created() => Scenes.Load("Game");

    protected override void Update()
    {
        if (!watch.IsNew()) return;
        Resources.AddFolder(room);              // forgets what was read before
        if (Resources.Load<Node>(Path.ChangeExtension(Path.GetRelativePath(room, file), null)) is not { } layout) return;      // the log tells why
        shown?.DestroyNow();
        shown = new Node("preview", Node);
        if (layout.Get<Canvas>() == null) shown.Add(new Canvas { Order = Front });      // a piece of a screen
        layout.Instantiate(shown).Shown = true;
        shown.Add(new AnimationTest());
        foreach (var label in shown.GetAll<Label>(hidden: true))        // what the game fills in
            if (label is { Text: "", Icon: null } && label.Node.Get<Skin>() == null) label.Text = label.Rect.Width > label.Size * Letters ? Sentence : Number;
        foreach (var list in shown.GetAll<RowList>()) list.Count = Math.Max(list.Count, Rows);
    }
}

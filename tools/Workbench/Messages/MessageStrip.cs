/*
 * Shows the frame rate, facts about the device and a list of log messages that can be filtered by
 * kind. Open builds the strip from a resource and hands it the log and the frame counter, and
 * Started wires the buttons. LateUpdate then polls: it samples the rate, and redraws counts and
 * rows when the log's change number differs from the one last shown. The buttons make these two
 * differ, so a later poll redraws.
 */
using Engine;
using QVCore;
using vettle;

namespace Workbench;

/// <summary>Tells whoever plays a developer's window how quick it is, as which machine and in which group he plays, and what the game has to say.</summary>
public sealed class MessageStrip : Component
{
    const int ShownEvery = 6;                   // steps: more often, nobody could read it

    /// <summary>
    /// Indexed by MessageKind, so the order must stay info, warning, error; the length also sizes
    /// isHidden.
    /// </summary>
    static readonly Color[] colours = [Color.White, new(1, .92156863f, .015686275f), new(1, .25f, .2f)];

    [Filled] Label facts = null!;
    [Filled] Node list = null!;
    [Filled] RowList window = null!;
    [Filled] Button fold = null!, clear = null!;
    [Filled] List<Node> kinds = [];

    readonly bool[] isHidden = new bool[colours.Length];
    MessageLog log = null!;
    Func<int> pictures = null!;
    /// <summary>
    /// The value of log.Changes that is on screen. Changes starts at 0 and rises, so -1 forces a
    /// redraw.
    /// </summary>
    int known = -1;

    /// <summary>Shows it over everything that comes, once.</summary>
    /// <param name="pictures">Counts those that the window has drawn.</param>
    public static void Open(MessageLog log, Func<int> pictures)
    {
        if (World.FindAny<MessageStrip>() != null) return;
        var node = Resources.Load<Node>("Messages/MessageStrip")!.Instantiate();
        node.Keep();
        var strip = node.Get<MessageStrip>()!;
        (strip.log, strip.pictures) = (log, pictures);
    }

    protected override void Started()
    {
        fold.Clicked = Fold;
        clear.Clicked = () => log.Clear();
        foreach (var (kind, node) in kinds.Index())
            node.Get<Button>()!.Clicked = () =>
            {
                isHidden[kind] = !isHidden[kind];
                known = -1;
            };
        Count(0);
    }

    void Fold()
    {
        list.Shown = !list.Shown;
        fold.Get<Label>()!.Text = list.Shown ? "fold" : "open";
        known = -1;
    }

    protected override void LateUpdate()
    {
        if (ShootFps.Instance.Sample(pictures())) Count(ShootFps.Instance.m_CurrentFps);
        if (Time.Frame % ShownEvery == 0 && log.Changes != known) Show();
    }

    void Count(int rate) => facts.Text = $"{rate} fps    {(End_Device)Core.hardware.performance}    group {Settings.GetInt(ContrastTest.CONTRAST_TEST_KEY, -1)}";

    void Show()
    {
        // Taken before the counts and lines are read: a message that another thread adds in
        // between makes Changes differ again and is drawn next time.
        known = log.Changes;
        foreach (var (kind, node) in kinds.Index())
        {
            var label = node.Get<Label>()!;
            int count = log.CountOf((MessageKind)kind);
            (label.Text, label.Colour) = ($"{(isHidden[kind] ? "-" : "")}{count}", colours[kind] with { A = isHidden[kind] || count == 0 ? .5f : 1 });
        }
        // While folded, only the counts are renewed. Fold resets known, so the rows are filled
        // after opening.
        if (!list.Shown) return;
        var lines = log.Lines(kind => !isHidden[(int)kind]);
        window.Fill = (row, node) => (node.Get<Label>()!.Text, node.Get<Label>()!.Colour) = (lines[row].Text, colours[(int)lines[row].Kind]);
        window.Count = lines.Count;
    }
}

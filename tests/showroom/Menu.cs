using Engine;

namespace Showroom;

/// <summary>The showroom's screen: a sheet with a list of two hundred rows, a strip of chips, and one sentence in many scripts.</summary>
public sealed class Menu : Component
{
    public Node Sheet = null!;
    public RowList Rows = null!;
    public Label Told = null!;
    public List<string> Greetings = [];

    /// <summary>Number of taps on the rows' buttons.</summary>
    public int Taps { get; private set; }

    protected override void Started()
    {
        Rows.Fill = (row, node) =>
        {
            node.Name = $"row{row}";
            node.GetBelow<Label>(hidden: true)!.Text = $"{row + 1}  {Greetings[row % Greetings.Count]}";
        };
        Rows.Count = 200;
    }

    public void Toggle() => Sheet.Shown = !Sheet.Shown;

    public void Greet(string who)
    {
        Taps++;
        Told.Text = who;
    }
}

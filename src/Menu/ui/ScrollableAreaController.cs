using System.Collections;
using Engine;
using vettle;

/// <summary>One cell of a <see cref="ScrollableAreaController"/>. It is filled anew whenever it takes another place.</summary>
public abstract class ScrollableCell : Component
{
    public bool deactivateIfNull = true;        // hidden where there is no data

    public ScrollableAreaController controller { get; private set; } = null!;
    public object? DataObject { get; set; }
    public int DataIndex { get; private set; }

    public virtual void Init(ScrollableAreaController controller, object? data, int index)
    {
        (this.controller, DataObject, DataIndex) = (controller, data, index);
        if (deactivateIfNull) Node.Shown = data != null;
    }

    /// <summary>Shows the data.</summary>
    public virtual void ConfigureCellData() { }
}

/// <summary>
/// A list of any length with cells only for the rows that can be seen, and one more. Rows run downwards, upwards from the lower edge, or to the
/// right where the list scrolls across.
/// </summary>
public class ScrollableAreaController : Component
{
    public Scroll rect = null!;
    public ScrollableCell cellPrefab = null!;   // is copied, and hidden itself
    public int NUMBER_OF_COLUMNS = 1;
    public bool Reverse;
    public float cellWidth = 30, cellHeight = 25;
    public System.Numerics.Vector2 cellOffset;

    readonly List<ScrollableCell> cells = [];
    int[] rows = [];                            // that stand in the pool now
    IList? allCellsData;
    int visibleCellsRowCount, initialIndex;

    /// <summary>What starts a level. The list only keeps it for its cells.</summary>
    public Action<StageWrapperData>? itemworker { get; set; }

    Rect Window => rect.View ?? rect.Node.Rect!;

    /// <summary>How far a row goes in the direction in which the list scrolls.</summary>
    float RowLength => rect.Horizontal ? cellWidth : cellHeight;

    /// <summary>Makes the cells, once.</summary>
    public void Init()
    {
        if (cells.Count > 0) return;
        visibleCellsRowCount = (int)MathF.Ceiling((rect.Horizontal ? Window.Width : Window.Height) / RowLength);
        rows = new int[visibleCellsRowCount + 1];
        cellPrefab.Node.Shown = false;
        for (int i = 0; i < rows.Length * NUMBER_OF_COLUMNS; i++)
            cells.Add(cellPrefab.Node.Instantiate(rect.Content.Node).Get<ScrollableCell>()!);
    }

    /// <summary>Shows other data. The list stays where it is.</summary>
    public void InitializeWithData(IList list)
    {
        allCellsData = list;
        float length = Count * RowLength;
        SetContentSize(rect.Horizontal ? length : rect.Content.Width, rect.Horizontal ? rect.Content.Height : length);
        Array.Fill(rows, int.MinValue);
        initialIndex = int.MinValue;
        Follow();
    }

    public System.Numerics.Vector2 GetContentSize() => rect.Content.Size;
    public void SetContentSize(float x, float y) => rect.Content.SizeFrom(new(0, Reverse ? 0 : 1), new(x, y));
    public System.Numerics.Vector2 getContentAnchoredPosition() => rect.Content.At;

    public void setContentAnchoredPosition(float x, float y)
    {
        rect.Stop();
        rect.Content.At = new(x, y);
        Follow();
    }

    protected int Count => (allCellsData!.Count + NUMBER_OF_COLUMNS - 1) / NUMBER_OF_COLUMNS;

    protected override void LateUpdate() => Follow();

    /// <summary>Fills the cells of rows that have come into view.</summary>
    void Follow()
    {
        if (allCellsData == null) return;
        float gone = rect.Horizontal ? -rect.Content.At.X : Reverse ? -rect.Content.At.Y : rect.Content.At.Y;
        int first = Math.Max(0, Math.Min((int)MathF.Floor(gone / RowLength), Count - rows.Length));
        if (first == initialIndex) return;
        initialIndex = first;
        for (int row = first; row < first + rows.Length; row++)
        {
            int place = row % rows.Length;
            if (rows[place] == row) continue;
            rows[place] = row;
            for (int column = 0; column < NUMBER_OF_COLUMNS; column++)
                Fill(cells[place * NUMBER_OF_COLUMNS + column], row, column);
        }
    }

    void Fill(ScrollableCell cell, int row, int column)
    {
        int index = row * NUMBER_OF_COLUMNS + column;
        cell.Node.Rect!.At = cellOffset + (rect.Horizontal ? new(cellWidth * row, -cellHeight * column) : new System.Numerics.Vector2(cellWidth * column, Reverse ? cellHeight * row : -cellHeight * row));
        cell.Init(this, index < allCellsData!.Count ? allCellsData[index] : null, index);
        cell.ConfigureCellData();
    }
}

using Engine;
using vettle;

/// <summary>
/// A level item. Before a level a tap takes it along, or brings one for a spot; in the battle it shows what is at work, and for how long.
/// </summary>
public sealed class EnterLevelSelectItemCellCtrl : Component, IHover
{
    const float Seen = .6f, Goes = .3f;

    static readonly string[] numbers = [.. Enumerable.Range(0, 100).Select(static i => $"{i}")];      // nothing is made while it counts

    public Button bgBtn = null!;
    public Node selectBg = null!, taken = null!, addIcon = null!, itemCountBg = null!;
    public Label itemCount = null!, itemIcon = null!, powerIcon = null!;
    public Label itemName = null!;              // below it, as long as he chooses
    public Skin face = null!;
    public Ring countDownBorder = null!;

    Tween? countDown;

    /// <summary>The item that is to come along; 0 while it isn't chosen.</summary>
    public int selectItemID { get; private set; }

    // ---------------------------------------------------------------- before a level

    /// <summary>Hears of the item that the pointer rests on, and of none when it has gone.</summary>
    public Action<LevelItemDefine?>? Pointed { get; set; }

    /// <summary>Hears that the player wants an item that he hasn't got.</summary>
    public Action<EnterLevelSelectItemCellCtrl>? Wanted { get; set; }

    public LevelItemDefine Item { get; private set; } = null!;

    /// <summary>Hears that the player has made up his mind.</summary>
    public Action? Chosen { get; set; }

    void IHover.OnEnter(in PointerEvent e) => Pointed?.Invoke(Item);
    void IHover.OnExit(in PointerEvent e) => Pointed?.Invoke(null);

    public void InitData(LevelItemDefine item)
    {
        Item = item;
        itemIcon.Icon = Resources.Load<Sprite>(item.itemIcon);
        (itemName.Text, itemName.Node.Shown) = (Global.GetLanguage(item.itemName), true);
        bgBtn.Clicked += OnTap;
        Count();
    }

    void Count()
    {
        int owned = Player.instance.GetLevelItemCountByID(Item.ID);
        (addIcon.Shown, itemCountBg.Shown, itemCount.Text) = (owned <= 0, owned > 0, $"{owned}");
        face.Paint = Kit.Blue;                  // green once it is chosen
    }

    void OnTap()
    {
        if (addIcon.Shown) Wanted?.Invoke(this);
        else Select(selectItemID == 0);
    }

    void Select(bool isSelected)
    {
        selectItemID = isSelected ? Item.ID : 0;
        selectBg.Shown = taken.Shown = isSelected;
        face.Paint = isSelected ? Kit.Green : Kit.Blue;
        Node.Bump(1.1f);
        Chosen?.Invoke();
    }

    /// <summary>A little show has brought the item, and it comes along.</summary>
    public void Take()
    {
        UIManager.GiveItem(Item);
        Count();
        Select(true);
    }

    // ---------------------------------------------------------------- in a battle

    /// <summary>Shows an item for a moment, and then lets it work.</summary>
    public void InitDataInBattle(LevelItemDefine item, Action<LevelItemDefine> use)
    {
        Item = item;
        itemIcon.Icon = Resources.Load<Sprite>(item.itemIcon);
        face.Paint = Kit.Violet;
        bgBtn.On = false;
        Node.Pop();
        Tween.After(Seen, () => use(item), Node);
    }

    /// <summary>The cell of an item stays, and says how much that multiplies.</summary>
    public void ShowPower(int factor)
    {
        powerIcon.Text = $"x{factor}";
        powerIcon.Node.Pop();
    }

    public bool IsCounting => countDownBorder.Node.Shown;

    /// <summary>The cell stays for its item's seconds, says how many are left, and then goes.</summary>
    public void CountDown(Action cb)
    {
        int seconds = Item.itemParam1, left = 0;
        countDownBorder.Node.Shown = powerIcon.Node.Shown = true;
        Tick(0);
        countDown = Tween.Number(0, seconds, seconds, Tick, Node).Then(() =>
        {
            Node.ScaleTo(0, Goes).Then(() => Node.Shown = false);
            cb();
        });

        void Tick(float passed)
        {
            int now = Math.Max(seconds - (int)passed, 1);
            if (now == left) return;
            left = now;
            countDownBorder.Value = (left - 1f) / seconds;
            powerIcon.Text = numbers[Math.Min(left, numbers.Length - 1)];
        }
    }

    /// <summary>Holds the countdown, if one is running.</summary>
    public void OnPause(bool isPause)
    {
        if (isPause) countDown?.Pause();
        else countDown?.Resume();
    }
}

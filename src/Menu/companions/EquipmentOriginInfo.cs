using Engine;
using QVCore;
using vettle;

/// <summary>Tells what a piece of a friend's clothes is called, how much of it there is, and where the rest is to be found.</summary>
public sealed class EquipmentOriginInfo : Component
{
    public Label equipmentName = null!, text_cur = null!, text_all = null!, descriptionText = null!;
    public Label counted = null!;               // what it takes until it is whole
    public Image icon = null!;
    public Slider mSlider = null!;
    public Node whole = null!;                  // the tick of a piece that needs no more
    public Button btnClose = null!, beside = null!;        // both close it

    protected override void Created()
    {
        Messenger.AddListener(MsgType.SHOW_EQUIP_ORIGIN, OnInit);
        btnClose.Clicked += Leave;
        beside.Clicked += Leave;
    }

    void Leave()
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Leave();
    }

    protected override void Started() => Node.Shown = false;

    void OnInit(int id)
    {
        if (TableData.Now.GetMateEquipmentByID(id) is not { } piece) return;
        int count = Player.instance.GetEquipmentFragments(id);
        Core.Sound.Play("UI_TURN_OUT");
        equipmentName.Text = Global.GetLanguage(piece.name);
        (text_cur.Text, text_all.Text) = ($"{count}", $"/{piece.maxFragmentCount}");
        mSlider.Value = (float)count / piece.maxFragmentCount;
        descriptionText.Text = Global.GetLanguage(piece.originDescription);
        whole.Shown = count >= piece.maxFragmentCount;
        var next = counted.Node.Parent!;
        next.Shown = !whole.Shown && counted.ShowNextFor([id]);
        descriptionText.Node.Shown = !whole.Shown;
        next.Find("piece")!.Get<Image>()!.Sprite = icon.Sprite = Things.PictureOf(piece.iconName);
        Node.Shown = true;
    }
}

/*
 * Shows one piece of clothing as an icon, a count and a slider. OnInit has to come first: it sets
 * mateEquipment and curCount, which the button, OnReceiveFragment and ShowCount rely on.
 * OnReceiveFragment adds the fragments that wait with the player and runs the slider up; a piece
 * that is full by then goes through ShowCount again, which hides the count and gives the icon its
 * full colour.
 */
using Engine;
using vettle;
using vettle.data;

/// <summary>A piece of a friend's clothes: how many of its fragments have arrived, and where the others are to be found.</summary>
public sealed class MateEquipmentItem : Component
{
    const float Runs = .3f;

    static readonly Color missing = new(1, 1, 1, .4f);

    public Image icon = null!;
    public Node textTrans = null!, imgCollectComplete = null!;
    public Label textCur = null!, textAll = null!;
    public Slider mSlider = null!;

    MateEquipmentDefine mateEquipment = null!;
    int curCount;
    Tween? tween;

    static Player Player => Player.instance;

    protected override void Created() => Get<Button>()!.Clicked += () => Messenger.Broadcast(MsgType.SHOW_EQUIP_ORIGIN, mateEquipment.ID);

    /// <summary>Shows a piece with the fragments that the player has seen.</summary>
    public void OnInit(MateEquipmentDefine piece, int equipedCount, GameMateDefine mate)
    {
        tween?.Cancel();
        Tween.CancelAll(Node);
        (mateEquipment, curCount, Node.LocalScale, Node.Shown) = (piece, equipedCount, new(1), true);
        icon.Sprite = Things.PictureOf(piece.iconName);
        mSlider.Value = (float)curCount / piece.maxFragmentCount;
        // A friend whom he owns counts as complete whatever the number: 2 of 5 then hides the
        // count, though the slider stays at .4.
        ShowCount(Player.MateState(mate.ID) == MateState.MateOwn || curCount >= piece.maxFragmentCount);
    }

    /// <summary>Its new fragments have arrived.</summary>
    public void OnReceiveFragment()
    {
        int all = mateEquipment.maxFragmentCount;
        // Read before the release below, and capped: 3 of 5 with 4 more waiting gives 5.
        curCount = Math.Min(curCount + Player.GetTempEquipmentFragments(mateEquipment.ID), all);
        Player.ReleaseTempFragments(mateEquipment.ID);
        textCur.Text = $"{curCount}";
        tween?.Cancel();
        // Starts from where the slider stands, so a cancelled run goes on without a jump. The
        // count is new at once, but the piece turns complete when the slider arrives.
        tween = Tween.To(mSlider, static s => s.Value, static (s, value) => s.Value = value, (float)curCount / all, Runs).Then(() =>
        {
            if (curCount < all) return;
            ShowCount(isComplete: true);
            Messenger.Broadcast(MsgType.SET_GAMEMATE_INFO);
        });
    }

    void ShowCount(bool isComplete)
    {
        (textCur.Text, textAll.Text) = ($"{curCount}", $"/{mateEquipment.maxFragmentCount}");
        imgCollectComplete.Shown = isComplete;
        icon.Colour = isComplete ? Color.White : missing;
        textTrans.Shown = !isComplete;
        Messenger.Broadcast(MsgType.SET_MATE_EQUIPMENT, mateEquipment.ID, isComplete);
    }
}

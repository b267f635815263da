using Engine;
using QVCore;

namespace vettle;

/// <summary>Stands where others take money: it says that nothing is charged, and asks whether the player wants the thing.</summary>
public sealed class StoreSheet : Component
{
    public Button take = null!, leave = null!, close = null!;
    public Label product = null!;

    Action<bool>? told;

    /// <summary>Offers something by its name. True when it is taken; the answer comes when the sheet is gone.</summary>
    public static void Offer(string name, Action<bool> told)
    {
        var sheet = Resources.Load<Node>("UnPack/StoreSheet")!.Instantiate().Get<StoreSheet>()!;
        sheet.product.Text = name;
        sheet.told = told;
        sheet.take.Clicked += () => sheet.Leave(true);
        sheet.leave.Clicked += () => sheet.Leave(false);
        sheet.close.Clicked += () => sheet.Leave(false);
    }

    protected override void Update()
    {
        if (Input.WasPressed(Key.Escape)) Leave(false);
    }

    void Leave(bool isTaken)
    {
        if (told is not { } tell) return;
        told = null;
        Core.Sound.Play(isTaken ? "UI_BUTTON" : "UI_SETTINGMISS");
        Node.Destroy();
        Delay.Call(0, () => tell(isTaken));
    }
}

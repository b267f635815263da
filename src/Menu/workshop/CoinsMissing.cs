using Engine;
using QVCore;
using vettle;

/// <summary>Tells who is short of money how far his coins go, and where there are more. He stays in the workshop unless he wants to go there.</summary>
public sealed class CoinsMissing : Component
{
    public Slider share = null!;                // of the price that he has
    public Label words = null!;
    public Button btnPlay = null!, btnClose = null!;

    /// <summary>Opens over the workshop, and calls back when he wants to play the level that pays.</summary>
    public static void Open(WeaponDefine weapon, int level, Action play)
    {
        if (Resources.Load<Node>("UnPack/CoinsMissing")?.Instantiate().Get<CoinsMissing>() is not { } panel) return;
        int coins = Player.instance.dollars;
        Core.Sound.Play("refuse");
        panel.share.Value = (float)coins / weapon.price;
        panel.words.Text = Words.Of("Coins missing: {0}. The next level brings some.", Global.CurrencyScaleConversion(weapon.price - coins));
        panel.btnPlay.Get<Label>()!.Text = Words.Of("PLAY {0}", level);
        panel.btnPlay.Clicked += () => panel.Get<Entrance>()!.Close(play);
        panel.btnClose.Clicked += () => panel.Get<Entrance>()!.Close();
    }
}

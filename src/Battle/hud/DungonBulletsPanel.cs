using Engine;
using QVCore;
using vettle;

/// <summary>Ten bullets: for all weapons from a box on the tower, or for one after a little show.</summary>
public sealed class DungonBulletsPanel : Component
{
    const float NextShot = .04f, Rests = .35f;

    public Button btnGet = null!, btnClose = null!;
    public SpotButton btnFilm = null!;
    public Label explains = null!;
    public Node box = null!, weapon = null!, shots = null!;

    Action bring = null!, OnComplete = null!, OnGiveup = null!;

    /// <summary>A box on the tower: calls back when he has emptied it.</summary>
    public static Node? OnInitBySupply(Action taken) => Open(static () => { }, taken, static () => { })?.Node;

    /// <summary>Fills an empty weapon after a little show; one of the two follows. The bullets fly to its place. Whoever gives up goes on with another one, if it has any.</summary>
    public static void OnInitGetByAD(WeaponDefine row, Node endPos, Action filled, Action givenUp, bool hasOther = false)
    {
        if (Open(() => DungonManager.Fill(row.id), filled, givenUp) is not { } panel) return;
        panel.btnGet.Node.Shown = panel.box.Shown = false;
        panel.btnFilm.Node.Shown = panel.weapon.Shown = true;
        panel.btnFilm.goal = endPos;
        panel.weapon.Get<Image>()!.Fit(row.Picture, panel.weapon.Rect!.Size);
        panel.explains.Text = hasOther ? Words.Of("It's empty. Fill it, or close this for another one.") : Global.GetLanguage(30007);
    }

    static DungonBulletsPanel? Open(Action bring, Action complete, Action giveUp)
    {
        if (Resources.Load<Node>("Prefabs/UI/DungonBulletsPanel")?.Instantiate().Get<DungonBulletsPanel>() is not { } panel)
        {
            giveUp();
            return null;
        }
        (panel.bring, panel.OnComplete, panel.OnGiveup) = (bring, complete, giveUp);
        return panel;
    }

    protected override void Started()
    {
        btnGet.Clicked += Take;
        btnFilm.Earned += Take;
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            btnFilm.Cancel();
            Get<Entrance>()!.Close(OnGiveup);
        };
        Core.Sound.Play("UI_TURN_OUT");
    }

    /// <summary>The bullets drop into their row, and then the panel goes.</summary>
    void Take()
    {
        btnGet.Usable = btnClose.Usable = false;
        bring();
        Core.Sound.Play("shots_fill");
        for (int i = 0; i < shots.Children.Count; i++)
        {
            shots.Children[i].LocalScale = default;
            Later(i * NextShot, shots.Children[i].Pop);
        }
        Later(shots.Children.Count * NextShot + Rests, () => Get<Entrance>()!.Close(OnComplete));
    }
}

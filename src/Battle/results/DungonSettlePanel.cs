/*
 * Shows how a tower battle ended, as a win or as a loss, and hands control back through one stored
 * action. Settle keeps that action, ties both buttons to Leave and picks the branch. A win is
 * shown at once and sets a timer that calls Leave too; a loss comes up a moment later and stays
 * until a button is pressed. Whichever caller reaches Leave first uses the action up.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>How a battle of the tower ended. What it pays is the player's already, and a win leads on by itself.</summary>
public sealed class DungonSettlePanel : Component, IModeResult
{
    const float PinFrom = 420, PinFalls = .3f, Dips = .25f, Deep = .14f, Counts = .6f, FirstPrize = .9f, NextPrize = .1f, Read = 2, LossComes = .2f;

    static readonly Color won = Color.Parse("#62b83f");

    public Node transWin = null!, tranFail = null!, disc = null!, pin = null!, fx = null!, rays = null!, goRewardItem = null!;
    public Label title = null!;                 // of a win
    public Label score = null!;
    public Button mButton = null!, btnFailQuit = null!;
    public Image sign = null!;
    public Node reached = null!;                // how close he was

    Action? doJob;

    public void Settle(PlayerInfo player, bool isWin, Action leave)
    {
        doJob = leave;
        mButton.Clicked += Leave;
        btnFailQuit.Clicked += Leave;
        if (isWin) ShowWin(player);
        else Tween.After(LossComes, () => ShowLoss(player), Node);
        // Reported right away, while the loss itself is still waiting for its delay; a loss sends
        // this and the general result below.
        if (!isWin)
            GMSExt.OnFailDungeonLevel(Player.instance.GetDungonRound(), QVCore.Core.Player.param.cellIndex, player.choosenFieldID,
                DungonManager.BulletsLeft(Global.WeaponType.Riflt), DungonManager.BulletsLeft(Global.WeaponType.Shotgun));
        GMSExt.OnResultDungeonLevel(player.choosenFieldID, isWin ? Global.DUNGON_WIN : Global.DUNGON_FAIL, player.curArrow);
    }

    void ShowWin(PlayerInfo player)
    {
        Core.Sound.PlaySoundfx(QV.Sound.SoundEnum.SE_CLASSIC_RESULT_WIN);
        transWin.Shown = fx.Shown = true;
        // Both resting heights are read before anything moves, since the pin must land, and the
        // disc come back, exactly there.
        float ground = pin.Rect!.At.Y, height = disc.LocalPosition.Y;
        pin.Rect.At += new System.Numerics.Vector2(0, PinFrom);
        pin.Rect.SlideY(ground, PinFalls).With(Easing.InQuad).Then(() =>
        {
            Core.Sound.Play("pin_lands");
            disc.Get<Mesh>()!.Paint = won;
            // The sine goes 0, 1, 0 as k runs from 0 to 1, so the disc is .14 down halfway and
            // ends at its old height.
            Tween.Number(0, 1, Dips, k => disc.LocalPosition = disc.LocalPosition with { Y = height - Deep * MathF.Sin(k * MathF.PI) }, disc);
        });
        if (TargetManager.Instance(null)?.GetAllTargets().Exists(static t => t is { IsBoss: true, IsDead: true }) == true)
            (title.Text, title.Get<Skin>()!.Paint) = (Words.Of("BOSS BEATEN!"), Kit.Violet);
        score.CountTo(0, player.curScore, Counts);
        var prizes = goRewardItem.ShowAll(DungonManager.RewardsOf(player.choosenFieldID));
        for (int i = 0; i < prizes.Length; i++)
        {
            prizes[i].LocalScale = default;
            Tween.After(FirstPrize + i * NextPrize, prizes[i].Pop, Node);
        }
        // Counted from the same start as the prizes: three of them pop at .9, 1 and 1.1 seconds,
        // and the panel leaves at 3.2.
        Tween.After(FirstPrize + prizes.Length * NextPrize + Read, Leave, Node);
    }

    void ShowLoss(PlayerInfo player)
    {
        rays.Shown = false;
        tranFail.Shown = true;
        int goal = TableData.Now.GetLevelByID(player.choosenFieldID)!.dungonCondition;
        if (player.weaponType == Global.WeaponType.Shotgun) sign.Sprite = Resources.Load<Sprite>("tower/shotgun-later");
        // The cast keeps the fraction: 30 of 40 gives .75, where whole numbers would give 0.
        reached.Get<Slider>()!.Value = (float)player.curScore / goal;
        reached.Find("text")!.Get<Label>()!.Text = $"{player.curScore}/{goal}";
        Core.Sound.Play("fanfare_fail");
    }

    /// <summary>Goes on, once.</summary>
    void Leave()
    {
        // Emptied before the call, so a press after the timer, or a second press, finds null and
        // does nothing.
        var then = doJob;
        doJob = null;
        then?.Invoke();
    }
}

/*
 * Shows one level on the map and starts it when pressed. ConfigureCellData works out the level's
 * state from the player's highest level, and Dress turns state and medal into one of three looks,
 * of which one at a time is shown. A level just reached is first dressed as a later one and lit up
 * after a delay by LightUp. A press goes from OnClick through ToEvaluate.Before, which is handed
 * the cell as an ILevelCell, to OnLevelEnter, which opens the card.
 */
using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>A level on the map: its number, what it is played with, the best medal, and whether it was passed, comes next or later.</summary>
public sealed class ChallengeItem : Component, ILevelCell
{
    enum State { Passed, Current, Later }

    /// <summary>What one of the three looks consists of.</summary>
    [Entry]
    public sealed class Look
    {
        public Node Node = null!;
        public Label Number = null!;
        public Label Weapon = null!;
        public Skin Badge = null!;
        public Image Ring = null!, Top = null!, Bells = null!, Medal = null!;
    }

    const float Current = 1.2f, PopsUp = .25f;
    public const float Opens = .78f;            // when the walk has come here, and the sign lands
    const int Number = 33, LargeNumber = 38;

    static readonly Color paleTop = Color.Parse("#93a3c4"), pale = Color.Parse("#d5dce8"), paleNumber = Color.Parse("#e8edf6"),
        darkBadge = Color.Parse("#4f5f86"), badge = Color.Parse("#fff0cf"), faded = Color.Parse("#ffffff99"), payday = Color.Parse("#e8932c");

    public Look go_Common = new(), go_Time = new(), go_Crown = new();
    public Button btn = null!;
    public ClipPlayer ani = null!;
    public Node body = null!;
    public Node startPos = null!;               // where its coins leap out

    /// <summary>
    /// The pending LightUp, kept so that ConfigureCellData can cancel it.
    /// </summary>
    Tween? opening;
    bool mayPlay;                               // it can be pressed anyway: a button that does nothing looks broken

    public StageWrapperData wrapperData { get; private set; } = null!;
    public int id { get; private set; }
    public Action<StageWrapperData>? itemworker { get; set; }

    protected override void Created() => btn.Clicked += OnClick;

    /// <summary>
    /// Can run again on the same cell, so it first undoes what an earlier run left going. Without
    /// challenge data only wrapperData changes.
    /// </summary>
    public void ConfigureCellData(StageWrapperData wData)
    {
        wrapperData = wData;
        if (wData.challengeData is not { } challenge) return;
        id = challenge.ID;
        int highest = Core.Player.maxlevel;
        var medal = Core.Player.getMedal(id);
        // With a highest level of 7, level 7 is passed, 8 is current and 9 comes later.
        var state = id <= highest ? State.Passed : id == highest + 1 ? State.Current : State.Later;
        mayPlay = state != State.Later && !wData.IsSpent;

        // A LightUp still pending would dress the cell as current even if it now holds another
        // level.
        opening?.Cancel();
        Rest();
        bool isNew = state == State.Current && Global.currLevel == id && Global.isLevelNew;
        Dress(isNew ? State.Later : state, medal);
        // The && binds before the ||. With a highest level of 7, cell 8 plays its clip when
        // currLevel is 0; when currLevel is 8, cell 7 plays, as the level just won.
        if (isNew) opening = Tween.After(Opens, LightUp, Node);
        else if (state == State.Current && Global.currLevel == 0 || id == highest && Global.currLevel == highest + 1)
            ani.Play(medal == ShootPhase.Crown ? "CrownAni" : "ButtonUnlockAni");
    }

    /// <summary>Ends a clip, wherever it is.</summary>
    void Rest()
    {
        ani.Stop();
        (body.LocalScale, go_Common.Medal.Node.LocalScale) = (Vector3.One, Vector3.One);
    }

    void LightUp()
    {
        Dress(State.Current, Core.Player.getMedal(id));
        ani.Play("ButtonUnlockAni");
    }

    void Dress(State state, ShootPhase medal)
    {
        var challenge = wrapperData.challengeData!;
        bool isTimed = challenge.IsTimed, isCrowned = medal == ShootPhase.Crown;
        // A crown outranks the clock: a timed level with a crown gets the crown look.
        var look = isCrowned ? go_Crown : isTimed ? go_Time : go_Common;
        (go_Common.Node.Shown, go_Time.Node.Shown, go_Crown.Node.Shown) = (look == go_Common, look == go_Time, look == go_Crown);
        look.Number.Text = wrapperData.Number;
        look.Number.Size = state == State.Current ? LargeNumber : Number;
        look.Number.Colour = state == State.Later ? paleNumber : Color.White;
        look.Top.Paint = isCrowned ? Kit.Violet : state switch { State.Later => paleTop, State.Current => Kit.Red, _ => isTimed ? payday : Kit.Green };
        look.Ring.Paint = isCrowned ? Kit.Gold : state == State.Later ? pale : null;
        look.Bells.Paint = state == State.Later ? pale : null;
        // Only the common look shows a medal, so the gold that the next switch falls back to stays
        // hidden when there is none.
        look.Medal.Node.Shown = !isCrowned && !isTimed && medal >= ShootPhase.Copper;
        look.Medal.Paint = medal switch { ShootPhase.Copper => Kit.Copper, ShootPhase.Silver => Kit.Silver, _ => Kit.Gold };
        SetLevelType(look, challenge, state == State.Later);
        // The size goes on Node, not on body, because Rest and Enter set the scale of body.
        Node.LocalScale = new(state == State.Current ? Current : 1);
    }

    static void SetLevelType(Look look, ChallengeDataDefine challenge, bool isLater)
    {
        if (challenge.IsTimed) look.Weapon.Icon = Resources.Load<Sprite>("clock");
        else if (DataManager.Instance.csvData?.GetLevelByID(challenge.ID) is { } level)
            look.Weapon.Icon = Resources.Load<Sprite>(level.IsForShotgun ? "shotgun" : "rifle");
        look.Badge.Paint = isLater ? darkBadge : badge;
        look.Weapon.Colour = isLater ? faded : Color.White;
    }

    /// <summary>Pops up after a while.</summary>
    public void Enter(float after)
    {
        Rest();
        // Shrunk to nothing at once, so that the cell is unseen until its turn; LevelMap.Enter
        // spaces the delays by .03 per level.
        body.LocalScale = default;
        Tween.After(after, () => body.ScaleTo(1, PopsUp).With(Easing.OutBack), Node);
    }

    void OnClick()
    {
        if (!mayPlay) return;
        // GameMediator.GoOn may have left a delayed offer of the next level in UIManager.cor.
        UIManager.CancelCurrCoroutine();
        ToEvaluate.Before(id, this);
    }

    /// <summary>Opens the card of this level.</summary>
    public void OnLevelEnter()
    {
        // Before the first level is passed, currLevel stays as it is.
        if (Core.Player.maxlevel > 0) Global.currLevel = id;
        LevelCard.Open(wrapperData, itemworker!);
    }
}

using Engine;
using QVCore;
using vettle;

/// <summary>
/// Three keys wake it. A light runs round its prizes, brakes, and stops three times; where it stops was drawn before, and what lies there is the
/// player's from the moment the keys are gone, so he may stop it sooner. For a puppet show it runs once more.
/// </summary>
public sealed class SlotMachineView : Component
{
    enum LotteryType { Key, Ad, Over }
    enum LotteryStatus { None, Accelerate, UniformSpeed, SlowDown, FindTarget }

    const int MaxPlayCount = RewardPath.KeysForPlay;        // a stop for each key
    const int StrFrame = 30, MaxFrame = 2, ChkFrame = 30, MinFrame = 40;        // steps from one cell to the next
    const float AccelerateDT = 1.5f, UniformSpeedDT = .5f, SlowDownDT = .5f, FindTargetDT = 10;
    const float Pulled = 1.1f, NextKey = .2f, KeyFlies = .5f, Rests = 1.5f, Shows = 1, Blinks = .4f;

    const float Slow = .85f, Quick = 1.25f;     // how the lamps sound

    static readonly Color lit = Color.Parse("#ffe27a"), dark = Color.Parse("#c9483a");

    public Node Items = null!, bulbs = null!, strip = null!;
    public Button BtnDraw = null!, BtnRocker = null!, BtnClose = null!, field = null!;
    public SpotButton again = null!;
    public Node BtnStateDrawEN = null!, BtnStateClose = null!, busy = null!;
    public Node KeyImg = null!, spent = null!, KeyAnimEndPos = null!;
    public Label KeyCountTxt = null!;
    public SoundSource ticks = null!;           // up to 20 a second: channels that others use would lose some

    SlotMachineItem[] cells = [];
    Skin[] lamps = [];
    List<int> ResList = [];                     // where it will stop: three times for keys, three times for a show
    Action closed = null!;
    LotteryType BtnStatus;
    LotteryStatus LtyStatus;
    int CurrId, PlayCount;
    float phase, SumFrame, DisFrame, blinkedAt;
    bool isBusy, isEven;
    Tween? rest;                                // between two stops, and after the last one
    Action? afterRest;

    int Target => ResList[BtnStatus == LotteryType.Key ? PlayCount : PlayCount + MaxPlayCount];

    /// <summary>False when there is no such screen.</summary>
    public static bool Open(Action closed)
    {
        if (Resources.Load<Node>("UnPack/SlotMachine")?.Instantiate().Get<SlotMachineView>() is not { } machine) return false;
        machine.closed = closed;
        return true;
    }

    protected override void Started()
    {
        GMSExt.LogSlotMachineOpen();
        cells = [.. Items.Children.Select(static n => n.Get<SlotMachineItem>()!)];
        lamps = [.. bulbs.Children.Select(static n => n.Get<Skin>()!)];
        var prizes = LuckyDraw.FillRing(Core.Player.param.choosenFieldID, cells.Length);
        for (int i = 0; i < cells.Length; i++) cells[i].InitState(prizes[i]);
        var places = Enumerable.Range(0, cells.Length).ToList();
        Utils.RandomSortList(places);
        ResList = places[..(2 * MaxPlayCount)];
        cells[0].UpdateSelect(true);
        ShowKeys(Player.instance.Keys);
        ShowButton(LotteryType.Key);
        BtnDraw.Clicked += OnDrawClick;
        BtnRocker.Clicked += OnDrawClick;
        BtnClose.Clicked += OnClose;
        field.Clicked += () =>
        {
            if (isBusy) Hurry();
        };
        again.Earned += PlayAgain;
        again.Asked += GMSExt.LogSlotMachineAdRequest;
        BtnClose.Node.Shown = false;
        Core.Sound.Play("SE_RESULT_TROPHY");
        Get<ClipPlayer>()!.Play("SlotMachineStandby");
    }

    void ShowKeys(int count)
    {
        KeyCountTxt.Text = $"x {count}";
        (KeyImg.Shown, spent.Shown) = (count > 0, count == 0);
    }

    void ShowButton(LotteryType status)
    {
        BtnStatus = status;
        BtnStateDrawEN.Shown = status == LotteryType.Key;
        again.Node.Shown = status == LotteryType.Ad;
        BtnStateClose.Shown = status == LotteryType.Over;
    }

    void SetBusy(bool isBusy) => this.isBusy = busy.Shown = isBusy;

    /// <summary>The lever and the button are the same.</summary>
    public void OnDrawClick()
    {
        if (isBusy) Hurry();
        else if (BtnStatus == LotteryType.Ad) again.Get<Button>()!.Fire();
        else if (BtnStatus == LotteryType.Over) OnClose();
        else
        {
            SetBusy(true);
            Pull();
            Tween.After(Pulled, () =>
            {
                RewardPath.PutKeysIn(Won(0));
                ShowKeys(Player.instance.Keys);
                PlayMachine();
            }, Node);
        }
    }

    /// <summary>The show was seen: it brings three keys, which are put in at once.</summary>
    void PlayAgain()
    {
        SetBusy(true);
        BtnClose.Node.Shown = false;
        for (int i = 1; i <= MaxPlayCount; i++) strip.Find($"stop{i}/lit")!.Shown = false;
        Prizes.Owe(Won(MaxPlayCount));
        for (int i = 1; i <= MaxPlayCount; i++)
        {
            int keys = Player.instance.Keys + i;
            Tween.After((i - 1) * KeyFlies / 2, () =>
            {
                ShowKeys(keys);
                KeyCountTxt.Node.Bump();
                Core.Sound.Play("SE_GETCURRENCY");
            }, Node);
        }
        Tween.After(Shows, () =>
        {
            Pull();
            Tween.After(Pulled, () =>
            {
                ShowKeys(Player.instance.Keys);
                PlayMachine();
            }, Node);
        }, Node);
    }

    /// <summary>The lever falls, and three keys fly into the machine.</summary>
    void Pull()
    {
        Core.Sound.Play("SE_CHANGEWEAPON");
        Core.Sound.Play("slot_lever");
        Get<ClipPlayer>()!.Play("SlotMachineRoker");
        for (int i = 1; i <= MaxPlayCount; i++) Tween.After(i * NextKey, () =>
        {
            Core.Sound.Play("UI_STAGE_INFO");
            var key = Resources.Load<Node>("UnPack/SlotMachineKey")!.Instantiate(KeyAnimEndPos);
            key.Position = KeyCountTxt.Node.Position;
            key.MoveTo(KeyAnimEndPos, KeyFlies).With(Easing.InBack).Then(() =>
            {
                Core.Sound.Play("SE_GETCURRENCY");
                key.Destroy();
            });
        }, Node);
    }

    List<RewardItemData> Won(int first) => ResList[first..(first + MaxPlayCount)].ConvertAll(stop => cells[stop].Data);

    // ---------------------------------------------------------------- the light

    void PlayMachine()
    {
        (SumFrame, DisFrame) = (0, 0);
        Begin(LotteryStatus.Accelerate);
    }

    void Begin(LotteryStatus status) => (LtyStatus, phase) = (status, 0);

    /// <summary>Steps from one cell to the next, right now.</summary>
    float SpeedNum => LtyStatus switch
    {
        LotteryStatus.Accelerate => float.Lerp(StrFrame, MaxFrame, Easing.OutCubic.At(phase / AccelerateDT)),
        LotteryStatus.UniformSpeed => MaxFrame,
        LotteryStatus.SlowDown => float.Lerp(MaxFrame, ChkFrame, Easing.InQuint.At(phase / SlowDownDT)),
        _ => float.Lerp(ChkFrame, MinFrame, Easing.InCubic.At(MathF.Min(phase / FindTargetDT, 1))),
    };

    protected override void Update()
    {
        if (LtyStatus == LotteryStatus.None)
        {
            if (Time.Now - blinkedAt > Blinks) Blink();
            return;
        }
        if (++SumFrame > DisFrame) SelectNext();
        phase += Time.Delta;
        switch (LtyStatus)
        {
            case LotteryStatus.Accelerate when phase >= AccelerateDT: Begin(LotteryStatus.UniformSpeed); break;
            case LotteryStatus.UniformSpeed when phase >= UniformSpeedDT: Begin(LotteryStatus.SlowDown); break;
            case LotteryStatus.SlowDown when phase >= SlowDownDT: Begin(LotteryStatus.FindTarget); break;
            case LotteryStatus.FindTarget when CurrId == Target: SelectOver(); break;
        }
    }

    void SelectNext()
    {
        float speed = SpeedNum;
        DisFrame = SumFrame + speed;
        ticks.Pitch = float.Lerp(Quick, Slow, speed / MinFrame);
        ticks.Play();
        Light((CurrId + 1) % cells.Length);
        Blink();
    }

    void Light(int cell)
    {
        cells[CurrId].UpdateSelect(false);
        cells[CurrId = cell].UpdateSelect(true);
        cells[cell].Node.Order = cells.Length - 1;          // its light lies over its neighbours
    }

    void Blink()
    {
        (blinkedAt, isEven) = (Time.Now, !isEven);
        for (int i = 0; i < lamps.Length; i++) lamps[i].Paint = i % 2 == 0 == isEven ? lit : dark;
    }

    void SelectOver()
    {
        LtyStatus = LotteryStatus.None;
        cells[CurrId].UpdateComplete();
        var lamp = strip.Find($"stop{PlayCount + 1}/lit")!;
        lamp.Pop();
        Core.Sound.Play("slot_stop");
        PlayCount++;
        afterRest = PlayCount < MaxPlayCount ? PlayMachine : TipOfReward;
        rest = Tween.After(PlayCount < MaxPlayCount ? Rests : Shows, EndRest, Node);
    }

    void EndRest()
    {
        rest!.Cancel();
        var then = afterRest!;
        afterRest = null;
        then();
    }

    /// <summary>Who can't wait has the next stop at once, and after the last one what they have brought.</summary>
    void Hurry()
    {
        if (afterRest != null) EndRest();
        else if (LtyStatus == LotteryStatus.None) AlertTips.ShowTips(Words.Of("Good luck!"));
        if (LtyStatus == LotteryStatus.None) return;
        Light(Target);
        SelectOver();
    }

    /// <summary>Shows what has been won. After that the machine can be left, or run once more.</summary>
    void TipOfReward()
    {
        Core.Sound.Play("SE_MISSION_BRONZE");
        if (!SlotMachineReward.Open(Won(BtnStatus == LotteryType.Key ? 0 : MaxPlayCount), GoOn)) GoOn();
    }

    void GoOn()
    {
        PlayCount = 0;
        SetBusy(false);
        ShowButton(BtnStatus + 1);
        BtnClose.Node.Pop();
    }

    void OnClose()
    {
        SetBusy(true);
        Get<Entrance>()!.Close(closed);
    }
}

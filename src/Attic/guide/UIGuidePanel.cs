using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

/// <summary>
/// The friend explains something: her words come letter by letter, and a button when she is done. The heart behind the last text flies to the
/// place where the battle shows it.
/// </summary>
public sealed class UIGuidePanel : Component
{
    /// <summary>What she says.</summary>
    [Entry]
    public sealed class Speech
    {
        [Spoken] public string Text = "";
    }

    public const int Greets = 1, Aims = 2, Begs = 3;

    const string Typing = "SE_TYPEWRITEING", Entry = "Guide_Animation";
    const float Leaves = .2f, Gap = 34;
    const float Swells = .3f, Waits = .2f, Lands = .2f;

    public float Speed = 20;                    // letters a second
    public Label words = null!;
    public Button btnClose = null!, btnAll = null!;         // leads on; the whole screen, for who doesn't want to wait
    public Node goFingerGuide = null!, heart = null!, stage = null!;
    public Entrance front = null!, behind = null!;
    public ClipPlayer mAni = null!;
    public List<Speech> speeches = [];

    ShootView view = null!;
    int wordOrder;
    Action done = null!;
    string MWords = "";                         // in its lines, so that each letter comes where it stays
    float timer;
    bool isTyping;

    /// <summary>Its letters change with their neighbours, so they can't come one by one.</summary>
    static bool IsArabic => App.Language == Language.Arabic;

    /// <summary>Says one of her texts. Nobody aims meanwhile.</summary>
    public void OnInit(int wordOrder, ShootView view, Action callback)
    {
        (this.wordOrder, this.view, done) = (wordOrder, view, callback);
        Shooter.Trigger.Take(Hold.Panel);
        view.wholeScreen.Alpha = 0;
        if (Resources.Load<Node>("Prefabs/Obstacle/Woman_Warrior 1")?.Instantiate(stage) is { } figure)
        {
            figure.SetLayer(Layers.Number("Cue"));
            figure.Get<GuideModelCtrl>()?.SetModelState(wordOrder);
        }
        MWords = InLines(speeches[wordOrder - 1].Text);
        btnClose.Clicked += OnClose;
        Later(EngineAnimUtility.SafePlay(mAni, Entry), Begin);
    }

    /// <summary>Clips call it.</summary>
    public void AnimationEvent(int soundEnum) => Core.Sound.PlaySoundfx((SoundEnum)soundEnum);

    // ---------------------------------------------------------------- her words

    void Begin()
    {
        if (IsArabic)
        {
            ShowAll();
            return;
        }
        btnAll.Clicked += ShowAll;
        isTyping = true;
        Core.Sound.Play(Typing, loop: true);
    }

    protected override void Update()
    {
        if (!isTyping) return;
        timer += Time.Delta;
        int shown = (int)(Speed * timer);
        if (shown >= MWords.Length) ShowAll();
        else words.Text = MWords[..shown];
    }

    string InLines(string text)
    {
        words.Text = text;
        var (block, lines) = (words.Block, text);
        for (int i = block.Lines.Length - 1; i > 0; i--) lines = lines.Insert(block.Lines[i].Start, "\n");
        (words.Size, words.Text) = (block.Size, "");
        return lines;
    }

    void ShowAll()
    {
        (isTyping, btnAll.Clicked) = (false, null);
        SoundManager.Stop(Typing);
        words.Text = MWords;
        btnClose.Node.Pop();
        goFingerGuide.Shown = true;
        if (wordOrder != Begs) return;
        heart.Position = GetPosAtText(words, MWords.Length - 1);
        heart.Pop();
    }

    /// <summary>Behind a letter of a text.</summary>
    static Vector3 GetPosAtText(Label text, int charIndex) =>
        text.BoxOf(charIndex) is var (low, high) ? text.Node.ToWorldPoint(new(high.X + Gap, (low.Y + high.Y) / 2, 0)) : text.Node.Position;

    // ---------------------------------------------------------------- on to the battle

    void OnClose()
    {
        btnClose.Clicked = null;
        if (wordOrder != Greets) Player.instance.SetGuideInfo(view.proChallengData.ID);
        front.Leave();
        behind.Leave();
        stage.ScaleTo(0, Leaves).With(Easing.InQuad);
        view.wholeScreen.FadeTo(1, Leaves);
        var goal = view.scoreView.crownAccessInfo.go_heart_red;
        if (wordOrder != Begs || !goal.IsShown)
        {
            Later(Leaves, Complete);
            return;
        }
        Core.Sound.Play("SE_RESULT_TROPHY");
        heart.LocalScale = default;
        heart.ScaleTo(1.3f, Swells).With(Easing.OutBack);
        Later(Swells + Waits, () => heart.FlyTo(goal, () =>
        {
            Core.Sound.Play("SE_BINGOBOARD");
            Later(Lands, Complete);
        }));
    }

    void Complete()
    {
        Node.Destroy();
        Shooter.Trigger.Free(Hold.Panel);
        done();
    }
}

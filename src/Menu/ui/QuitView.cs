using Engine;
using QVCore;
using vettle;

/// <summary>
/// Asks before the game ends, and pauses a battle. Over a battle it is a cover: nothing outside it moves on, and so everything
/// that runs here belongs to its own nodes.
/// </summary>
public sealed class QuitView : Component
{
    enum QuitStatus { Closed, Opening, Open, Closing }

    const string Chosen = "UI_BUTTON", Away = "UI_SETTINGMISS";

    public Button btnClose = null!, btnContinue = null!, btnHome = null!;       // of a battle
    public Button btnCancel = null!, btnQuit = null!;                           // of the menu
    public Node screen = null!;
    public ClipPlayer ShootQuit = null!, GameQuit = null!, animCtrl = null!;    // each face's panel, and the whole of it

    QuitStatus status;
    bool isBattle, isWhole;
    PausePanelManager? night;                   // the face of the night shift, from the first time on

    static PlayerInfo? Fighting => World.FindAny<Shooter>()?.mCurPlayer;

    /// <summary>No shot counts any more, and the result comes: whoever began the battle again now would win it twice, or play without a heart.</summary>
    static bool IsDecided => World.FindAny<BaseShootView>() is { mMediator.IsDecided: true };

    ClipPlayer BattleFace => Core.Player.param.IsCombat && night != null ? night.mAnimation : ShootQuit;
    ClipPlayer Face => isWhole ? animCtrl : isBattle ? BattleFace : GameQuit;

    protected override void Created()
    {
        btnCancel.Clicked += Cancel;
        btnQuit.Clicked += Quit;
        Bind(btnClose, btnContinue, btnHome);
    }

    /// <summary>The ways on and out of a battle.</summary>
    void Bind(Button on, Button again, Button home)
    {
        on.Clicked += Cancel;
        home.Clicked += Quit;
        again.Clicked += () => Close(Chosen, static () =>
        {
            if (!IsDecided) World.FindAny<BaseShootView>()?.mMediator.OnReplay(LevelEntry.Again());
        });
    }

    protected override void Update()
    {
        if (!Input.WasPressed(Key.Escape) || LoadingView.IsCovering || Scenes.IsChanging) return;
        if (status == QuitStatus.Open) Cancel();
        else if (status != QuitStatus.Closed || !BackKey.Press()) Open();
    }

    /// <summary>Shows the face that suits the scene; nothing while it is shown or on its way, or while a scene is.</summary>
    public void Open() => Open(asWhole: false);

    /// <summary>The same, but the whole dialog comes and goes in one piece; when it is open it goes.</summary>
    public void showQuitView()
    {
        if (status == QuitStatus.Open) Cancel();
        else Open(asWhole: true);
    }

    /// <summary>Ends the game, or the battle.</summary>
    public void Quit()
    {
        if (isBattle) Close(Chosen, static () => EngineFacade.Instance.SendNotification(Notices.Free));
        else App.Quit();
    }

    /// <summary>Nothing has happened.</summary>
    public void Cancel() => Close(Away);

    void Open(bool asWhole)
    {
        if (status != QuitStatus.Closed || LoadingView.IsCovering || Scenes.IsChanging) return;
        UIManager.CancelCurrCoroutine();
        isWhole = asWhole;
        isBattle = SceneName.isShootingScene(Core.GameFSM.CurScene);
        var player = isBattle ? Fighting : null;
        if (player is { isDie: true }) return;                  // who has fallen can't pause
        if (isBattle && Core.Player.param.IsCombat) PrepareNight();
        if (isBattle && btnHome.Get<Label>() is { } leaves) leaves.Text = Words.Of(WayToPlay.Now.HasRivals ? "Leave the stage" : "Leave the level");
        (ShootQuit.Node.Shown, GameQuit.Node.Shown, screen.Shown) = (isBattle && BattleFace == ShootQuit, !isBattle, true);
        if (night != null) night.Node.Shown = isBattle && BattleFace != ShootQuit;
        Node.IsCover = Sound.UnderPanel = isBattle;
        AlertTips.Clear();
        Core.Sound.Play(Chosen);
        status = QuitStatus.Opening;
        Later(Face.Play(isWhole ? "Quit_FadeIn" : isBattle ? "ShootQuitFadeIn" : "GameQuitFadeIn"), () => status = QuitStatus.Open);
    }

    void PrepareNight()
    {
        if (night == null && Resources.Load<Node>("UnPack/PausePanelCS")?.Instantiate(screen).Get<PausePanelManager>() is { } made)
        {
            night = made;
            Bind(made.btnClose, made.btnReplay, made.btnMain);
        }
        night?.OnPause();
    }

    void Close(string sound, Action? then = null)
    {
        if (status != QuitStatus.Open) return;
        Core.Sound.Play(sound);
        status = QuitStatus.Closing;
        Later(Face.Play(isWhole ? "Quit_FadeOut" : isBattle ? "ShootQuitOut" : "GameQuitFadeOut"), () =>
        {
            status = QuitStatus.Closed;
            screen.Shown = Node.IsCover = Sound.UnderPanel = false;
            then?.Invoke();
        });
    }
}

/// <summary>Opens the dialog for whoever asks.</summary>
public sealed class QuitMediator(Node view) : Mediator("QuitMediator", view)
{
    public override string[] ListNotificationInterests() => [Notices.Quit];
    public override void HandleNotification(Notification notification) => View.Get<QuitView>()!.Open();
}

/// <summary>Makes the button beside it open that dialog.</summary>
public sealed class PauseManager : Component
{
    protected override void Started() => Get<Button>()!.Clicked += static () => EngineFacade.Instance.SendNotification(Notices.Quit);
}

using Engine;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>
/// The title. Its button comes when everything is ready, and leads a new player straight into the first level. Who clicks in its place
/// before that need not click again.
/// </summary>
public sealed class SplashView : Component
{
    const float ButtonAfter = 1;

    public Button btn = null!;
    public Node enter = null!;                  // what pulses when the button comes
    public Button loading = null!;              // stands in its place until then
    public Node? FX;                            // what flies behind the title

    bool isReady, isEager;

    protected override void Created()
    {
        btn.Node.Shown = false;
        loading.Clicked += () =>
        {
            isEager = true;
            if (isReady) ShowButton();
        };
        btn.Clicked += Enter;
        FX?.Instantiate();
    }

    /// <summary>Everything is ready: brings the button, and the screens that stay for the whole run.</summary>
    public void showLogin()
    {
        foreach (string root in (ReadOnlySpan<string>)["UnPack/QuitRootPaneNew", "UnPack/LoadingRoot"])
            Resources.Load<Node>(root)?.Instantiate().Keep();
        isReady = true;
        if (isEager) ShowButton();
        else Later(ButtonAfter, ShowButton);
    }

    void ShowButton()
    {
        if (btn.Node.Shown) return;
        loading.Node.Shown = false;
        btn.Node.Shown = true;
        enter.ScaleTo(1.3f, .25f).Then(() => enter.ScaleTo(1, .1f));
        if (!LostNotice.Open() && isEager) Enter();
    }

    void Enter()
    {
        btn.Usable = false;
        var player = Player.instance;
        bool isNew = player.IsFirstLogin && Core.Player.maxlevel == 0;
        Storage.Together(() => OldSaves.Mend(player));
        if (!isNew || !Messenger.HasListener(MsgType.ENTER_LEVEL.Name))        // without anybody to start a level, the menu is better than nothing
        {
            Core.ResLoader.LoadSceneAsync(SceneName.GameScene);
            return;
        }
        player.OnFirstLogin();
        player.SaveInfo();
        GMSExt.LogFirstLogin();
        Messenger.Broadcast(MsgType.ENTER_LEVEL, 1);
    }
}

/// <summary>Waits for the word that the player may begin.</summary>
public sealed class SplashMediator(Node view) : Mediator("SplashMediator", view)
{
    public override string[] ListNotificationInterests() => [Notices.Startup, Notices.Cred];

    public override void HandleNotification(Notification notification)
    {
        if (notification.Name == Notices.Startup)
        {
            Storage.Together(static () =>       // before anybody reads or spends it
            {
                OldSaves.MendMoney(Player.instance);
                OldSaves.PayBackSteps(Player.instance);
            });
            return;
        }
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        Core.Sound.PlaySoundfx(SoundEnum.SE_TITLE);
        View.Get<SplashView>()!.showLogin();
        VersionUpgradeAdapter.CheckWeapons();
    }
}

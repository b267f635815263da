using Engine;
using QV.Command;
using QV.Data;
using QV.FSM;
using QVCore;
using vettle;

/// <summary>Starts the game: it sits beside <see cref="Global"/> on the first node of the first scene, and installs and reads the tables.</summary>
public sealed class Installer : Component
{
    protected override void Created()
    {
        ChooseGroup();
        if (!Settings.Has(Global.physicalVaule)) Settings.Set(Global.physicalVaule, Global.physicalStandard);
        EngineFacade.Instance.RegisterCommand(Notices.Startup, static () => new StartupCommand());
        if (Get<BGMusic>() is { } music) Core.GameFSM.registerStateReceiver(music);
        App.Paused += static isPaused => Core.DevFSM.handleStateChg(isPaused ? DeviceState.GamePaused : DeviceState.GameResume);
        App.Quitting += static () => Core.DevFSM.handleStateChg(DeviceState.GameQuit);
        Install();
    }

    /// <summary>The group stays for as long as the version does.</summary>
    static void ChooseGroup()
    {
        int group = Settings.GetInt(ContrastTest.CONTRAST_TEST_KEY, -1);
        if (ContrastTest.ValidateGroupId(group)) Settings.Delete(ContrastTest.CONTRAST_NEW);
        else
        {
            group = ContrastTest.RandomGroupId();
            Settings.Set(ContrastTest.CONTRAST_TEST_KEY, group);
            Settings.Set(ContrastTest.CONTRAST_NEW, 1);
        }
        ContrastTest.Apply(group);
    }

    /// <summary>Brings the tables into the player's folder, if they have to be brought, and reads them. A notice begins it again.</summary>
    public void Install()
    {
        bool isWhole = true;
        Start(CopyOnInstall.ApplicationOn(() => Start(DataManager.Instance.GetTableData(() =>
        {
            if (isWhole && DataManager.Instance.csvData != null) Begin();
            else Resources.Load<Node>("UnPack/RoomIsFullRoot")?.Instantiate();
        })), () => isWhole = false));
    }

    static void Begin()
    {
        GamePredata.Instance.InitData();
        EngineFacade.Instance.SendNotification(Notices.Startup);
        Global.hasStartup = true;
        ContrastTest.noSistance = ContrastTest.Has(ContrastTest.NO_RESISTANCE);
        AdManager.AdEnable = ContrastTest.Has(ContrastTest.AD);
        Messenger.MarkAsPermanent(MsgType.TIPS_OF_NOAD.Name);
        if (!Messenger.HasListener(MsgType.TIPS_OF_NOAD.Name)) Messenger.AddListener(MsgType.TIPS_OF_NOAD, PurchaseTip.TipsOfNoAd);
        World.FindAny<Global>()?.Node.GetOrAdd<PhysicalContrl>();
    }
}

/// <summary>Says that the game can't be installed, and offers to try again. Unless a small file meets another reason, the disk is full.</summary>
public sealed class RoomIsFull : Component
{
    public Label title = null!, words = null!;
    public Button again = null!, quit = null!;

    protected override void Created()
    {
        try
        {
            Directory.CreateDirectory(DataManager.DefaultPath);
            Storage.Write(Path.Combine(DataManager.DefaultPath, "try"), []);
            File.Delete(Path.Combine(DataManager.DefaultPath, "try"));
        }
        catch (UnauthorizedAccessException) { Say(Words.Of("Plinkfield has no right to write into its own folder. Please give it that right, then try again.")); }
        catch (PathTooLongException) { Say(Words.Of("The path of Plinkfield's folder is too long. Please choose a shorter one.")); }
        catch (IOException) { }
        again.Clicked += () =>
        {
            Node.Destroy();
            World.FindAny<Installer>()?.Install();
        };
        quit.Clicked += App.Quit;

        void Say(string text) => (title.Text, words.Text) = (Words.Of("NOTHING IS SAVED"), text);
    }
}

/*
 * Checks the two ways in which parts of a game talk: Messenger, which calls listeners by name and
 * argument type, and Facade, which passes a notification to its command and then to the mediators
 * that list it. The small nested classes write what reaches them into one shared list, and each
 * test compares that list as a whole, so order counts as much as content.
 */
using Engine;
using Xunit;

namespace Unit;

public sealed class MessageTests : FreshWorld
{
    /// <summary>
    /// Static, because commands and components are made by factories and scene files that can't be
    /// handed a list. The constructor empties it before each test.
    /// </summary>
    static readonly List<string> heard = [];

    public MessageTests()
    {
        heard.Clear();
    }

    sealed class Ear : Component
    {
        protected override void Created() => Messenger.AddListener<int>("hit", a => heard.Add($"{Node.Name} {a}"));
    }

    sealed class Screen(string name, params string[] interests) : Mediator(name, new Node(name))
    {
        public Action<Notification>? Then;
        public override string[] ListNotificationInterests() => interests;
        public override void OnRegister() => heard.Add($"+{Name}");
        public override void OnRemove() => heard.Add($"-{Name}");
        /// <summary>
        /// Notes the notification before calling Then, so whatever Then registers or removes
        /// appears after it in the list.
        /// </summary>
        public override void HandleNotification(Notification n)
        {
            heard.Add($"{Name} {n.Name}");
            Then?.Invoke(n);
        }
    }

    sealed class Part(string text) : Command
    {
        public override void Execute(Notification n) => heard.Add($"{text} {n.Name}");
    }

    sealed class Startup : MacroCommand
    {
        protected override void InitializeMacroCommand()
        {
            AddSubCommand(() => new Part("first"));
            AddSubCommand(() => new Part("second"));
        }
    }

    /// <summary>
    /// Once changes the list of listeners while it is being called: the one it adds hears the next
    /// broadcast, not this one. The listener that throws stands before the ear, so "ear 1" shows
    /// that a failure doesn't stop those behind it. It accounts for two of the four faults, one in
    /// each broadcast.
    /// </summary>
    [Fact]
    public void ABroadcastReachesWhoeverListensNow()
    {
        void Once(int a)
        {
            heard.Add($"once {a}");
            Messenger.RemoveListener<int>("hit", Once);
            Messenger.AddListener<int>("hit", b => heard.Add($"new {b}"));
        }
        Messenger.AddListener<int>("hit", Once);
        Messenger.AddListener<int>("hit", _ => throw new InvalidOperationException("on purpose"));
        var ear = new Node("ear").Add<Ear>();
        Messenger.AddListener("hit", () => heard.Add("never: it takes no argument"));
        Messenger.Broadcast("hit", 1);
        ear.DestroyNow();                       // who is gone hears nothing, even if it forgot to leave
        Messenger.Broadcast("hit", 2);
        Assert.Equal(["once 1", "ear 1", "new 2"], heard);
        Assert.Equal(4, Log.Faults);
    }

    /// <summary>
    /// Loading with add keeps old listeners; loading without it drops them, and the Ear of the
    /// first Bus too, so "new 2" comes once and not twice. The Ear of the second Bus signs up
    /// during that very load and has to survive it.
    /// </summary>
    [Fact]
    public void OnlyPermanentNamesSurviveAChangeOfScenes()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(folder + "/Scenes");
        File.WriteAllText(folder + "/Scenes/Bus.scene", "<scene><node name='new'><Ear/></node></scene>");
        Fields.Know(typeof(Ear).Assembly);
        Resources.AddFolder(folder);
        Messenger.MarkAsPermanent("kept");
        Messenger.AddListener<int>("kept", a => heard.Add($"kept {a}"));
        Messenger.AddListener<int>("hit", a => heard.Add($"old {a}"));
        Scenes.Load("Bus", add: true);
        Messenger.Broadcast("hit", 1);
        Scenes.Load("Bus");                     // what its own nodes listen to stays
        Messenger.Broadcast("hit", 2);
        Messenger.Broadcast("kept", 3);
        Assert.Equal(["old 1", "new 1", "new 2", "kept 3"], heard);
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Mediators hear in the order of their registration, after both parts of the command, and c
    /// hears nothing because it lists another name.
    /// </summary>
    [Fact]
    public void NotificationsRunTheirCommandThenTheMediatorsThatListThem()
    {
        var facade = new Facade();
        facade.RegisterCommand("startup", () => new Startup());
        Screen a = new("a", "startup", "quit"), b = new("b", "startup"), c = new("c", "ready");
        foreach (var screen in (Screen[])[a, b, c]) facade.RegisterMediator(screen);
        facade.SendNotification("startup");
        facade.SendNotification("startup");     // the commands are fresh: two parts again, not four
        string[] round = ["first startup", "second startup", "a startup", "b startup"];
        Assert.Equal(["+a", "+b", "+c", .. round, .. round], heard);
    }

    /// <summary>
    /// The change happens inside the handler of a: late joins too late for the running
    /// notification, while b, though registered when it was sent, is passed over once removed.
    /// </summary>
    [Fact]
    public void MediatorsMayComeAndGoWhileANotificationRuns()
    {
        var facade = new Facade();
        Screen a = new("a", "go"), b = new("b", "go"), late = new("late", "go"), twin = new("a", "go");
        a.Then = _ =>
        {
            facade.RegisterMediator(late);
            facade.RemoveMediator(b);
        };
        facade.RegisterMediator(a);
        facade.RegisterMediator(b);
        facade.SendNotification("go");
        Assert.Equal(["+a", "+b", "a go", "+late", "-b"], heard);
        heard.Clear();
        facade.RegisterMediator(twin);          // the new screen stands before the old one goes
        // The twin has already pushed out the screen of the same name, hence "-a" before "+a".
        // Removing the old one must therefore go by the object and not by its name, or the twin
        // would be lost here.
        facade.RemoveMediator(a);
        facade.SendNotification("go");
        Assert.Equal(["-a", "+a", "late go", "a go"], heard);
    }
}

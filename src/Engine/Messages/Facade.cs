namespace Engine;

/// <summary>What one part of the game tells the others, mostly by its name alone.</summary>
public sealed record Notification(string Name, object? Body = null, string? Type = null);

/// <summary>Speaks for one screen: hears the notifications it lists, from its registration to its removal.</summary>
public abstract class Mediator(string name, Node view)
{
    internal string[] Interests = [];

    public string Name { get; } = name;
    public Node View { get; } = view;

    /// <summary>The names it wants to hear, asked for once when it is registered.</summary>
    public virtual string[] ListNotificationInterests() => [];
    public virtual void HandleNotification(Notification notification) { }
    public virtual void OnRegister() { }
    public virtual void OnRemove() { }
}

/// <summary>Something the game does on a notification; a fresh one is made every time.</summary>
public abstract class Command
{
    public abstract void Execute(Notification notification);
}

/// <summary>Runs other commands one after the other, each on the same notification.</summary>
public abstract class MacroCommand : Command
{
    readonly List<Func<Command>> parts = [];

    /// <summary>The place to add the parts.</summary>
    protected abstract void InitializeMacroCommand();
    protected void AddSubCommand(Func<Command> make) => parts.Add(make);

    public sealed override void Execute(Notification notification)
    {
        InitializeMacroCommand();
        foreach (var make in parts) make().Execute(notification);
    }
}

/// <summary>Where notifications are sent: to the command of that name, then to the mediators that wait for it.</summary>
public class Facade
{
    readonly Dictionary<string, Func<Command>> commands = [];
    readonly List<Mediator> mediators = [];

    public void RegisterCommand(string name, Func<Command> make) => commands[name] = make;

    /// <summary>Takes the place of the mediator that had the same name.</summary>
    public void RegisterMediator(Mediator mediator)
    {
        if (mediators.Find(m => m.Name == mediator.Name) is { } old) RemoveMediator(old);
        mediator.Interests = mediator.ListNotificationInterests();
        mediators.Add(mediator);
        mediator.OnRegister();
    }

    /// <summary>Harmless when it is not registered any more.</summary>
    public void RemoveMediator(Mediator mediator)
    {
        if (mediators.Remove(mediator)) mediator.OnRemove();
    }

    /// <summary>Returns when everybody has heard it. Who registers meanwhile doesn't hear it any more, and neither does who was removed.</summary>
    public void SendNotification(string name, object? body = null, string? type = null)
    {
        var notification = new Notification(name, body, type);
        if (commands.TryGetValue(name, out var make)) Try(() => make().Execute(notification));
        foreach (var mediator in mediators.FindAll(m => m.Interests.Contains(name)))
            if (mediators.Contains(mediator)) Try(() => mediator.HandleNotification(notification));

        void Try(Action call)
        {
            try { call(); }
            catch (Exception e) { Log.Fault($"Notification {name}", e); }
        }
    }
}

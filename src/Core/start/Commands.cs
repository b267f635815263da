using Engine;
using QV.FSM;
using QVCore;

namespace QV.Command;

/// <summary>What happens once the tables are there.</summary>
public sealed class StartupCommand : MacroCommand
{
    protected override void InitializeMacroCommand()
    {
        AddSubCommand(static () => new ReadCfgCommand());
        AddSubCommand(static () => new DeviceStateCommand());
    }
}

/// <summary>Lets the player begin, in the next step.</summary>
public sealed class ReadCfgCommand : Engine.Command
{
    public override void Execute(Notification notification) => Delay.Call(0, static () =>
    {
        Core.DCore.DataReady = true;
        EngineFacade.Instance.SendNotification(Notices.Cred);
    });
}

/// <summary>Saves the record whenever the program rests or ends.</summary>
public sealed class DeviceStateCommand : Engine.Command, IDeviceState
{
    public override void Execute(Notification notification) => Core.DevFSM.registerStateReceiver(this);

    public void OnGameLaunched(StateParam<DeviceState> param) { }
    public void OnResume(StateParam<DeviceState> param) { }
    public void OnPaused(StateParam<DeviceState> param) => Core.Player.asyncSave();
    public void OnQuit(StateParam<DeviceState> param) => Core.Player.asyncSave();
}

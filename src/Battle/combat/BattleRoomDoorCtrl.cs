using Engine;
using QVCore;

/// <summary>A door of a room. It shuts by itself when the last of a wave has come through.</summary>
public sealed class BattleRoomDoorCtrl : Component
{
    public enum DoorState { Closed, Opened, Playing }

    public string Sound = "doors_open";

    float mCloseDoorTimeDelta, mDoorOpenDuring;

    public DoorState mDoorState { get; private set; }

    /// <summary>It is falling shut, and can be opened when it has.</summary>
    public bool IsShutting { get; private set; }

    /// <summary>Opens it, unless it moves or is open already, and tells how long that takes. In a round below 0 it stays open for good.</summary>
    public float OnOpenTheDoor(int round)
    {
        if (mDoorState != DoorState.Closed) return 0;
        float length = Play(isOpening: true);
        if (round >= 0) Later(length, () => (mDoorState, mDoorOpenDuring) = (DoorState.Opened, BattleRoomManager.Instance.GetDoorDuring(round, Node.Id)));
        return length;
    }

    /// <summary>Somebody is about to come through, and takes so many seconds.</summary>
    public void KeepOpen(float seconds) => mDoorOpenDuring = Math.Max(mDoorOpenDuring, mCloseDoorTimeDelta + seconds);

    public void OnCloseTheDoor()
    {
        if (mDoorState == DoorState.Opened) Later(Play(isOpening: false), () => (mDoorState, IsShutting) = (DoorState.Closed, false));
    }

    float Play(bool isOpening)
    {
        (mDoorState, IsShutting) = (DoorState.Playing, !isOpening);
        Core.Sound.Play(Sound);
        if (Get<ClipPlayer>() is not { States: [var clip, ..] } player) return 0;
        player.Stop();
        (clip.Speed, clip.Time) = isOpening ? (1, 0) : (-1, clip.Length);
        player.Play(clip.Name);
        return clip.Length;
    }

    protected override void Update()
    {
        if (mDoorState != DoorState.Opened || (mCloseDoorTimeDelta += Time.Delta) <= mDoorOpenDuring) return;
        mCloseDoorTimeDelta = 0;
        OnCloseTheDoor();
    }
}

/// <summary>The fence before the player, which takes blows with him.</summary>
public sealed class FenceObstacleContrl : Component
{
    public void OnAttacked()
    {
        if (Get<ClipPlayer>() is not { IsPlaying: false } player) return;
        Core.Sound.Play("gate_hit");
        player.Play("Door_Hit");
    }

    public void OnDie()
    {
        Core.Sound.Play("gate_breaks");
        Get<ClipPlayer>()?.Play("Door_Die");
    }
}

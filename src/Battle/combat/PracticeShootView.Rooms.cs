using System.Numerics;
using Engine;
using QV.Util;
using QVCore;

// From wave to wave, and from room to room.
public sealed partial class PracticeShootView
{
    const float Breath = 1.2f;                  // between two waves
    const float Step = .36f, Bob = .5f;         // seconds that a step takes, and how much it lifts him
    const float Walks = 30, Deep = 62;          // units a second, and how far he is seen to walk

    bool isCleared;                             // the room is cleared, and he goes on as soon as his hands are free
    bool isWalking;
    Tween? next;                                // the wave that is about to come

    int comeHere;                               // who walk into this room, in all its waves

    /// <summary>Those of them who haven't fallen yet.</summary>
    int StillToFall()
    {
        int count = 0;
        for (int wave = 0; wave <= Rooms.GetMaxRound(); wave++)
            foreach (var target in targetMgr.GetRoundTargets(wave)) if (target is { IsDead: false, EnemyCtrl.navMeshAgent: not null }) count++;
        return count;
    }

    /// <summary>Somebody is down. Perhaps it was the last one.</summary>
    void OnSomebodyDown()
    {
        CurPlayer.halls = Rooms.curRoomIndex + 1 - (float)StillToFall() / Math.Max(comeHere, 1);
        clock.GoTo(CurPlayer.halls);
        if (IsDown || isCleared || isWalking || next is { IsDone: false } || mMediator.isMatchEnd || !targetMgr.CheckAllMonsterAndBullets(CurPlayer.curRound)) return;
        if (CurPlayer.curRound < Rooms.GetMaxRound()) next = Tween.After(Breath, NextWave, Node);
        else Messenger.Broadcast(MsgType.End_AwardRoom);
    }

    void NextWave()
    {
        next = null;
        if (IsDown) return;
        targetMgr.ResetRoundTargets(++CurPlayer.curRound);
        RoundStart();
        OnSomebodyDown();                       // there may be nobody in it
    }

    void OnRoomCleared() => isCleared = true;

    protected override void Update()
    {
        if (!isCleared || IsDown || !shooter.MayFire) return;
        isCleared = false;
        if (Rooms.roomList.Count == 0 || Rooms.isFinishAllRoom())
        {
            Rooms.roomInfo?.bossDoorNode?.OnOpenTheDoor(-1);
            Rooms.roomInfo?.Node.GetBelow<Nightfall>()?.Dawn();
            Resources.Load<Node>("Effects/night-won")?.Instantiate();
            End("SE_CLASSIC_RESULT_WIN");
            shooter.aimCtrl.OnReset(isSeen: true);
        }
        else
        {
            isWalking = true;
            Start(WalkOn());
        }
    }

    /// <summary>He fills his gun while the gate goes up, walks through it, it gets dark, and the next room stands there.</summary>
    IEnumerator<Wait> WalkOn()
    {
        shooter.ForgetTouch();
        Shooter.Trigger.Take(Hold.Changing);
        btn_Pause.Usable = false;
        ShowCrosshair(false);
        Refill();
        if (Rooms.roomInfo?.bossDoorNode is { } gate)
        {
            while (gate.IsShutting) yield return Wait.Step;
            gate.KeepOpen(float.PositiveInfinity);
            yield return Wait.Seconds(gate.OnOpenTheDoor(-1));
        }
        var walker = mTransShooter.Root;
        var (from, to) = (walker.Position, walker.Position + new Vector3(0, 0, Deep));
        shooter.aimCtrl.OnReset(isSeen: true);
        shooter.armCtrl.OnPlayerMove();
        float time = Deep / Walks;
        int steps = 0;
        Tween.Number(0, 1, time, part =>
        {
            float pace = part * time / Step;
            walker.Position = Vector3.Lerp(from, to, part) + new Vector3(0, MathF.Abs(MathF.Sin(pace * MathF.PI)) * Bob, 0);
            if (pace < steps) return;
            steps++;
            Core.Sound.Play("zombie_step", volume: .6f);
        }, Node);
        yield return Wait.Seconds(time / 1.5f);
        Darken(isBlack: true);
        yield return Wait.Seconds(Fade);

        targetMgr.Clear(CurPlayer.curRound);
        Rooms.ChangeRoom();
        Rooms.MatchPathForEnemy(targetMgr);
        comeHere = StillToFall();
        walker.Position = from;
        walker.Jump();
        shooter.armCtrl.OnMoveOver();
        Darken(isBlack: false);
        (isWalking, btn_Pause.Usable) = (false, true);
        ShowCrosshair(true);
        Shooter.Trigger.Free(Hold.Changing);
        NextWave();
    }

    void Darken(bool isBlack)
    {
        mask.Touch = isBlack;
        Tween.To(mask, static m => m.Colour, static (m, c) => m.Colour = c, new Color(0, 0, 0, isBlack ? 1 : 0), isBlack ? Fade : Fade / 2);
    }
}

using System.Numerics;
using Engine;
using QV.Util;
using QVCore;

// From wave to wave, and from room to room.
public sealed partial class PracticeShootView
{
    const float Breath = 1.2f;                  // between two waves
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
        if (CurPlayer.isDie || isCleared || isWalking || next is { IsDone: false } || mMediator.isMatchEnd || !targetMgr.CheckAllMonsterAndBullets(CurPlayer.curRound)) return;
        if (CurPlayer.curRound < Rooms.GetMaxRound()) next = Tween.After(Breath, NextWave, Node);
        else Messenger.Broadcast(MsgType.End_AwardRoom);
    }

    void NextWave()
    {
        next = null;
        if (CurPlayer.isDie) return;
        targetMgr.ResetRoundTargets(++CurPlayer.curRound);
        RoundStart();
        OnSomebodyDown();                       // there may be nobody in it
    }

    void OnRoomCleared() => isCleared = true;

    protected override void Update()
    {
        if (!isCleared || CurPlayer.isDie || !shooter.MayFire) return;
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
        shooter.aimCtrl.OnReset(isSeen: true);
        bool isDeep = false;
        mShoot.WalkToTheEndOfRoom(mShoot.Node.Position + new Vector3(0, 0, Deep), Walks, () => isDeep = true);
        while (!isDeep) yield return Wait.Step;
        Darken(isBlack: true);
        yield return Wait.Seconds(Fade);

        targetMgr.Clear(CurPlayer.curRound);
        Rooms.ChangeRoom();
        Rooms.MatchPathForEnemy(targetMgr);
        comeHere = StillToFall();
        mShoot.OnMoveOver();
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

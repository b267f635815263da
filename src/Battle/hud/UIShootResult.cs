using System.Numerics;
using Engine;
using QVCore;

/// <summary>What a shot has brought, in large letters beside what it has hit. It goes where it stands: the sum tells by itself that it has grown.</summary>
public sealed class UIShootResult : Component
{
    const float Read = .6f, ReadPraise = .8f, Goes = .25f;
    const float Apart = 90;                     // from the middle to where it says how many there were
    const int Rim = 5;                          // points for the worst hit
    const float Swells = 1.2f;                  // so much wider is a word of praise for a moment

    static readonly Color Won = new(1, .88f, .4f), Poor = new(.96f, .92f, .8f), Missed = new(.86f, .92f, 1);

    public ClipPlayer animCtrl = null!;
    public Label points = null!, comboCount = null!, achievement = null!;
    public Node said = null!;                   // all of them
    public FightFloatingWordContrl? words;      // find a place in the field

    Vector2? home;                              // of the points
    Tween? waits;                               // until they have been read

    /// <summary>What the shot has met; none: the result stands where its layout puts it.</summary>
    public Vector3? Place { get; set; }

    /// <summary>Shows points, with praise for more than one target. Tells for how long.</summary>
    public float ShowRingNum(int num, int countOfHit, bool isMakeAchievement, Global.WeaponType type)
    {
        if (num < 0 && WayToPlay.Now.FriendCosts == 0) return 0;
        bool isPoor = !isMakeAchievement && num <= Rim;
        (points.Text, points.Colour) = (Words.Number(num), num < 0 ? Missed : isPoor ? Poor : Won);
        achievement.Text = !isMakeAchievement ? "" : Words.Of(countOfHit switch { 2 => "GREAT!", 3 => "WONDERFUL!", _ => "PERFECT!" });
        comboCount.Text = isMakeAchievement && !WeaponKind.Of(type).Spreads ? $"x {countOfHit}" : "";
        return Play(isMakeAchievement ? "ShootResult_achievement" : "ShootResult_Show", isPoor ? .9f : 1.15f, isMakeAchievement ? ReadPraise : Read);
    }

    public float showMiss()
    {
        (points.Text, points.Colour, comboCount.Text, achievement.Text) = (Words.Of("MISS"), Missed, "", "");
        return Play("ShootResult_Show", 1, Read, hasMissed: true);
    }

    /// <summary>Makes room for the next aim, and for another view of the field.</summary>
    public void Clear()
    {
        comboCount.Text = achievement.Text = "";
        if (waits == null) return;
        waits.Cancel();
        Leave();
    }

    void Leave()
    {
        waits = null;
        points.Get<Group>()!.FadeTo(0, Goes);
    }

    float Play(string clip, float size, float read, bool hasMissed = false)
    {
        Tween.CancelAll(points.Node);           // those of the last shot may still be there
        Tween.CancelAll(Node);
        (points.Rect.At, points.Get<Group>()!.Alpha) = (home ??= points.Rect.At, 1);
        points.Node.Pop(size);
        if (Place is { } place) words?.Follow(Node, place, hasMissed ? FightFloatingWordContrl.Above : FightFloatingWordContrl.Beside, Needs(size), read + Goes);
        waits = Tween.After(read, Leave, points.Node);
        animCtrl.Stop();
        float shows = animCtrl.Play(clip);
        if (Camera.Seeing is { } eye) Tween.Number(0, 1, shows, _ =>
        {
            if (Camera.Seeing == eye || !said.Shown) return;
            animCtrl.Stop();
            said.Shown = false;                 // it was seen from there
        }, Node);
        return shows;
    }

    /// <summary>The room that the words take, with points of that size.</summary>
    Vector2 Needs(float size) => achievement.Text == "" ? points.Needs * size
        : new(Math.Max(Math.Max(achievement.Needs.X * Swells, points.Needs.X * size), comboCount.Text == "" ? 0 : 2 * (Apart + comboCount.Needs.X)),
            2 * achievement.Needs.Y);
}

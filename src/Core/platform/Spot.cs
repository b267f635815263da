using Engine;
using QVCore;

namespace vettle;

/// <summary>Five seconds of a little show with one piece of advice. The game stands still under it.</summary>
public sealed class Spot : Component
{
    /// <summary>A show, and the level in which a player meets what it is about.</summary>
    [Entry]
    public sealed class Show
    {
        public int Level;
        public Node? View;
    }

    const float Seconds = 5, DismissedAfter = 1;

    static int turn = -1;

    public Button close = null!;
    public Ring ring = null!;
    public Label count = null!, reward = null!;
    public Node stage = null!;                  // where the show is put
    public List<Show> shows = [];               // they take turns

    Action<bool>? told;
    float left = Seconds;
    SpotEnd end;

    /// <summary>Says whether it was seen to its end, when it is gone.</summary>
    public void Play(string promise, SpotEnd how, Action<bool> result)
    {
        (end, told) = (how, result);
        reward.Text = promise != "" ? promise : Words.Of("Your prize is on the way");
        bool isInLevel = SceneName.isShootingScene(Core.GameFSM.CurScene);
        int seen = Math.Max(1, Core.Player.maxlevel + (isInLevel ? 1 : 0));
        do turn = (turn + 1) % shows.Count; while (shows[turn].Level > seen);
        shows[turn].View!.Instantiate(stage);
        close.Clicked += () => Leave(false);
        Sound.UnderPanel = true;
        Core.Sound.Play("SE_OPEN_BOX");
    }

    protected override void Update()
    {
        left -= Time.Delta;
        ring.Value = left / Seconds;
        count.Text = $"{MathF.Ceiling(left)}";
        if (left <= 0) Leave(true);
        else if (Input.WasPressed(Key.Escape) || end == SpotEnd.Dismissed && Seconds - left > DismissedAfter) Leave(false);
    }

    /// <summary>The result comes in the next step, when everything moves again.</summary>
    void Leave(bool isEarned)
    {
        if (told is not { } tell) return;
        told = null;
        Sound.UnderPanel = false;
        Node.Destroy();
        Delay.Call(0, () => tell(isEarned));
    }
}

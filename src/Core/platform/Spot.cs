using Engine;
using QVCore;

namespace vettle;

/// <summary>Five seconds of a little show with one piece of advice. The game stands still under it.</summary>
public sealed class Spot : Component
{
    /// <summary>A show, the level in which a player meets what it is about, and what it helps with.</summary>
    [Entry]
    public sealed class Show
    {
        public int Level;
        public Node? View;
        public List<string> Helps = [];         // targets, by how their names begin; "shotgun"; "power" for who lacks it
    }

    const string Last = "LITTLE_SHOW";          // the place of the one that was seen last
    const float Seconds = 5, DismissedAfter = 1;
    const int Fresh = 6;                        // of the shows that he has met, the last ones take turns: who has come so far knows how to aim
    const int Second = 3;                       // after his first level a player knows only one show: the next one comes early, so that they take turns
    const int TargetsOfLevel = 10_000;          // a target's number begins with its level's

    public Button close = null!;
    public Ring ring = null!;
    public Label count = null!, reward = null!;
    public Node stage = null!;                  // where the show is put
    public List<Show> shows = [];               // they take turns

    Action<bool>? told;
    float left = Seconds;
    int second;                                 // that is shown
    SpotEnd end;

    /// <summary>Says whether it was seen to its end, when it is gone.</summary>
    public void Play(Promise promise, SpotEnd how, Action<bool> result)
    {
        (end, told) = (how, result);
        reward.Text = promise.Words is null or "" ? Words.Of("Your prize is on the way") : promise.Words;
        reward.Icon = promise.Picture ?? reward.Icon;
        int next = Next(Math.Clamp(Settings.GetInt(Last, -1), -1, shows.Count - 1));
        Settings.Set(Last, next);
        shows[next].View?.Instantiate(stage);
        close.Clicked += () => Leave(false);
        Sound.UnderPanel = true;
        Core.Sound.Play("curtain_parts");
    }

    /// <summary>After a lost level the one that would have helped there; else the next one whose matter the player has met.</summary>
    int Next(int last)
    {
        bool isInLevel = SceneName.isShootingScene(Core.GameFSM.CurScene);
        int highest = Core.Player.maxlevel, met = highest == 0 ? 1 : Math.Max(Second, highest + (isInLevel ? 1 : 0));
        int id = Core.Player.LostLevel;
        Core.Player.LostLevel = 0;
        if (id > 0 && DataManager.Instance.csvData?.GetLevelByID(id) is { } lost)
        {
            int help = shows.FindLastIndex(s => s.Level <= met && s != shows.ElementAtOrDefault(last) && s.Helps.Exists(thing => Has(lost, thing)));
            if (help >= 0) return help;
        }
        int count = shows.Count(s => s.Level <= met), first = Math.Max(0, count - Fresh);
        return last < first || last + 1 >= count ? first : last + 1;
    }

    static bool Has(LevelDefine level, string thing) => thing switch
    {
        "shotgun" => level.fittedWeapon == (int)Global.WeaponType.Shotgun,
        "power" => WeaponAttributeData.IsTooWeakFor(level),
        _ => DataManager.Instance.csvData!.TargetData.Exists(t => t.ID / TargetsOfLevel == level.ID && t.ResourceName.StartsWith(thing)),
    };

    protected override void Update()
    {
        left -= Time.Delta;
        ring.Value = left / Seconds;
        if ((int)MathF.Ceiling(left) is var now && now != second) count.Text = $"{second = now}";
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

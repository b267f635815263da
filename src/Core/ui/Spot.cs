using Engine;
using QVCore;

namespace vettle;

/// <summary>Some ducks to hit, and a little show below them. The game stands still under it.</summary>
public sealed class Spot : Component, ISpot
{
    /// <summary>A show, the level in which a player meets what it is about, and what it helps with.</summary>
    [Entry]
    public sealed class Show
    {
        public int Level;
        public bool Stays;                      // a story that nobody grows out of
        public bool OfHearts;                   // only for who sees on the map that he lacks one
        public Node? View;
        public List<string> Helps = [];         // targets, by how their names begin; "shotgun"; "power" for who lacks it
    }

    const string Seen = "LITTLE_SHOWS";         // the places of those that were seen, the last one at the end
    const float DismissedAfter = 1;
    const int Fresh = 6;                        // of the shows that he has met, the last ones take turns: who has come so far knows how to aim
    const int Second = 3;                       // after his first level a player knows only one show: the next one comes early

    public Button close = null!;
    public Slider bar = null!;                  // fills with each duck until the prize is his
    public Label reward = null!;
    public Label left = null!;                  // ducks until then
    public Node stage = null!;                  // where the show is put
    public SpotDucks ducks = null!;
    public List<Show> shows = [];               // they take turns

    Action<bool>? told;
    float played;
    int counted;
    SpotEnd end;

    /// <summary>The player has met a little show.</summary>
    public static bool IsKnown => Settings.Has(Seen);

    public void Play(Promise promise, SpotEnd how, Action<bool> result)
    {
        (end, told) = (how, result);
        reward.Text = promise.Words is null or "" ? Words.Of("Your prize is on the way") : promise.Words;
        reward.Icon = promise.Picture ?? reward.Icon;
        Next().View?.Instantiate(stage);
        close.Clicked += Leave;
        Sound.UnderPanel = true;
        Core.Sound.Play("curtain_parts");
    }

    /// <summary>After a lost level the one that would have helped there; else one that he hasn't seen yet, or not for the longest time.</summary>
    Show Next()
    {
        bool isInLevel = SceneName.isShootingScene(Core.GameFSM.CurScene);
        int highest = Core.Player.maxlevel, level = highest == 0 ? 1 : Math.Max(Second, highest + (isInLevel ? 1 : 0));
        var met = shows.FindAll(s => s.Level <= level && !(s.OfHearts && !PhysicalContrl.IsShown));
        var fresh = met.Where(static s => !s.Stays).TakeLast(Fresh).ToHashSet();
        var seen = Settings.GetText(Seen).Split(' ', StringSplitOptions.RemoveEmptyEntries).ToList();
        var next = Helping(met.FindAll(s => Place(s) != seen.LastOrDefault())) ?? met.Where(s => s.Stays || fresh.Contains(s)).MinBy(s => seen.IndexOf(Place(s)))!;
        seen.Remove(Place(next));
        Settings.Set(Seen, string.Join(' ', seen.Append(Place(next)).TakeLast(shows.Count)));
        return next;
    }

    string Place(Show show) => $"{shows.IndexOf(show)}";

    static Show? Helping(List<Show> met)
    {
        int id = Core.Player.LostLevel;
        Core.Player.LostLevel = 0;
        return id > 0 && DataManager.Instance.csvData?.GetLevelByID(id) is { } lost ? met.FindLast(s => s.Helps.Exists(thing => Has(lost, thing))) : null;
    }

    static bool Has(LevelDefine level, string thing) => thing switch
    {
        "shotgun" => level.IsForShotgun,
        "power" => WeaponAttributeData.IsTooWeakFor(level),
        _ => TableData.Now.TargetData.Exists(t => t.Level == level.ID && t.ResourceName.StartsWith(thing)),
    };

    protected override void Update()
    {
        played += Time.Delta;
        if (counted != ducks.Left)
        {
            left.Text = $"{counted = ducks.Left}";
            left.Node.Pop();
            bar.Value = ducks.Done;
        }
        if (counted == 0 || Input.WasPressed(Key.Escape) || end == SpotEnd.Dismissed && played > DismissedAfter) Leave();
    }

    /// <summary>The result comes in the next step, when everything moves again.</summary>
    void Leave()
    {
        if (told is not { } tell) return;
        bool isEarned = ducks.Left == 0;
        (told, AdManager.WasLeft) = (null, !isEarned && end == SpotEnd.Earned);
        Sound.UnderPanel = false;
        Node.Destroy();
        Delay.Call(0, () => tell(isEarned));
    }
}

/*
 * Edits the tower in memory and writes its tables only on Save. Buttons, clicks on discs and the
 * keys read in Update lead to methods that change the rows of draft, from which Show lays the
 * panel out anew. What these methods share is index, chosen and isClimbing. Changing maps, saving,
 * adding, choosing and climbing call Take first and stop when it answers false, so a form that
 * makes no sense stays open to be corrected. Close and Delete drop what was typed.
 */
using System.Numerics;
using Engine;
using QVCore;
using vettle;
using static vettle.DungonManager;

namespace Workbench;

/// <summary>
/// The maps of the tower on the desk. A disc is dragged to its place; a click opens its form, with what it is and where it leads. Both tables are
/// saved at once, and a map can be climbed on the spot.
/// </summary>
public sealed class TowerDesk(string file) : Component
{
    const string Scene = "Desk";

    readonly TowerDraft draft = new(file);
    TowerPanel panel = null!;
    DungonInfoDefine? chosen;                   // its form is open
    int index;
    bool isClimbing;

    DungonMapDefine Map => draft.Maps.ElementAtOrDefault(index) ?? new();

    protected override void Created()
    {
        Scenes.Load(Scene);
        panel = TowerPanel.Open(Node, turn: by => Open(index + by), Add, Climb, Save, close: Close, Delete, take: () => Take(), [.. draft.Kinds.Select(static k => $"{k.ID}")], NameOf);
        Open(0);
        Tell("Drag a disc, or click it. 1-0 map, P climb and come back, Ctrl S save");
    }

    /// <summary>Says what the build would complain of, or else something better.</summary>
    void Tell(string text)
    {
        string? wrong = draft.Sentences.FirstOrDefault();
        panel.Say(wrong ?? text, wrong != null);
    }

    protected override void Update()
    {
        // HasChanged reads the tables anew as it answers, during a climb as well; ComeBack shows
        // them then. chosen must be null before Open, or Take would write the old form into the
        // new tables.
        if (draft.HasChanged() && !isClimbing)
        {
            chosen = null;                      // of what has been
            panel.Close();
            Open(index);
            Tell("Somebody has saved the tower: this is how it is now.");
        }
        if (Pointer.IsWriting) return;
        if (Input.WasPressed(Key.P))
        {
            if (isClimbing) ComeBack();
            else Climb();
        }
        if (isClimbing) return;
        if (Input.IsHeld(Key.LeftControl) && Input.WasPressed(Key.S)) Save();
        // Key.D3 - Key.D1 is 2, the index of the third map. The loop counts on D0 coming after D9.
        for (var key = Key.D1; key <= Key.D0; key++) if (Input.WasPressed(key)) Open(key - Key.D1);
    }

    // ---------------------------------------------------------------- maps

    void Open(int map)
    {
        // Take writes the kind into Map, so it has to run before index moves on.
        if (!Take()) return;
        bool isNew = map != index;
        // With 12 maps, 12 becomes 11. With none, the inner Max keeps the upper bound at 0, since
        // Clamp throws when it is below the lower one.
        index = Math.Clamp(map, 0, Math.Max(0, draft.Maps.Count - 1));
        Show();
        if (isNew) panel.GoTo(0);
    }

    void Show()
    {
        panel.LayOut(Map, draft.Places, draft.Kinds, Choose, Move);
        panel.Show($"Map {Map.ID} of {draft.Maps.Count}", draft.IsSaved);
    }

    public void Save()
    {
        if (!Take()) return;
        draft.Save();
        // draft.Save writes nothing while the build complains, and Tell then shows the complaint
        // instead of this.
        Tell("Saved.");
        panel.Show($"Map {Map.ID} of {draft.Maps.Count}", draft.IsSaved);
    }

    // ---------------------------------------------------------------- discs

    void Move(int disc, Vector2 at)
    {
        var place = draft.PlaceOf(disc);
        (place.posX, place.posY) = (MathF.Round(at.X), MathF.Round(at.Y));
        Show();
        // LayOut leaves every disc without a ring, so an open form gets its ring back here; what
        // is typed in it stays.
        panel.Mark(chosen);
        panel.Say($"Disc {disc} floats at {place.posX} {place.posY} in {MapsWith(disc)}.");
    }

    void Add()
    {
        if (!Take()) return;
        int disc = draft.Add(Map);
        // Laid out first: GoTo needs the new height, and the form looks up the view of its disc.
        Show();
        panel.GoTo(draft.PlaceOf(disc).posY);
        Choose(disc);
    }

    void Choose(int disc)
    {
        if (!Take()) return;
        chosen = draft.PlaceOf(disc);
        // Discs count from 1, mapContent from 0: the kind of disc 5 is at 4. A 0 leaves the field
        // empty, which Take reads as 0 again.
        int kind = Map.mapContent[disc - 1];
        panel.Open(disc, new(kind > 0 ? $"{kind}" : "", Text(chosen.openNumber), Text(chosen.brokenNumber), Text(chosen.seeNumber)), NameOf($"{kind}"),
            $"Its kind counts in map {Map.ID} alone, place and lists in {MapsWith(disc)}.");
        panel.Mark(chosen);
    }

    /// <summary>
    /// For IDs in rising order: 2 3 4 has 4 - 2 == 3 - 1 and becomes "maps 2 to 4", while 2 4 5 is
    /// listed one by one.
    /// </summary>
    string MapsWith(int disc) => draft.MapsWith(disc).ToArray() switch
    {
        [] => "no map yet",
        [var one] => $"map {one}",
        [var first, .., var last] and { Length: var count } when last - first == count - 1 => $"maps {first} to {last}",
        var all => $"maps {string.Join(' ', all)}",
    };

    /// <summary>What stands on a disc of a kind, in words.</summary>
    string NameOf(string text) => draft.Kinds.Find(k => $"{k.ID}" == text.Trim()) is not { } kind ? text.Trim() is "" or "0" ? "no disc" : "There is no such kind." : (DungonType)kind.dungonType switch
    {
        DungonType.Sniper => "rifle",
        DungonType.Shotgun => "shotgun",
        DungonType.GunFactory => "lends a weapon",
        DungonType.Bullet => "fills all weapons",
        DungonType.BossSniper => $"gate {kind.bossBox}, rifle",
        DungonType.BossShootgun => $"gate {kind.bossBox}, shotgun",
        _ => "the start",
    } + (kind.dungonLevels.Count > 0 ? $", level {string.Join(" to ", kind.dungonLevels.Where((_, i) => i == 0 || i == kind.dungonLevels.Count - 1))}" : "");

    static string Text(List<int> discs) => string.Join(' ', discs);

    /// <summary>Takes over what the open form says. Where that makes no sense, it says so, stays open and answers false.</summary>
    bool Take()
    {
        if (chosen == null) return true;
        var written = panel.Written;
        if (!int.TryParse(written.Kind == "" ? "0" : written.Kind, out int kind) || kind != 0 && !draft.Kinds.Exists(k => k.ID == kind))
        {
            panel.Say($"There is no kind \"{written.Kind}\".", isWrong: true);
            return false;
        }
        // All three lists are read before anything is written, so a wrong word changes nothing.
        // The kind then goes to this map alone, the lists to the place that all maps share.
        if (Discs(written.Opens) is not { } opens || Discs(written.Breaks) is not { } breaks || Discs(written.Sees) is not { } sees) return false;
        Map.mapContent[chosen.ID - 1] = kind;
        (chosen.openNumber, chosen.brokenNumber, chosen.seeNumber) = (opens, breaks, sees);
        panel.Say($"Disc {chosen.ID}: {NameOf($"{kind}")}");
        Close();
        return true;
    }

    /// <summary>
    /// Numbers from 1 to the count of places, in the order written. Empty text gives an empty list;
    /// null means that a word was refused and the panel has said which.
    /// </summary>
    List<int>? Discs(string text)
    {
        var discs = new List<int>();
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!int.TryParse(word, out int disc) || disc < 1 || disc > draft.Places.Count)
            {
                panel.Say($"There is no disc \"{word}\".", isWrong: true);
                return null;
            }
            discs.Add(disc);
        }
        return discs;
    }

    /// <summary>
    /// Needs an open form. The 0 keeps the numbers of the discs after it, and the shared place
    /// stays for other maps.
    /// </summary>
    void Delete()
    {
        Map.mapContent[chosen!.ID - 1] = 0;
        panel.Say($"Disc {chosen.ID} is gone from map {Map.ID}. A kind brings it back.");
        Close();
    }

    void Close()
    {
        chosen = null;
        panel.Close();
        Show();
    }

    // ---------------------------------------------------------------- climbing

    /// <summary>Begins a round of the map as it is now, saved or not.</summary>
    void Climb()
    {
        if (!Take()) return;
        isClimbing = true;
        panel.Node.Shown = false;
        // The game plays from the draft's tables, which is how unsaved changes get into the climb.
        DataManager.Instance.csvData = draft.Tables;
        ContrastTest.Open("dungeon");
        Core.Player.maxlevel = Math.Max(Core.Player.maxlevel, Openings.Tower);
        DungonManager.Instance.RefreshDungon();
        Player.instance.SetDungonMapID(Map.ID);
        Player.instance.SetDungonRound(Map.ID);
        Player.instance.SetLastDungonLevelCellInfoID(0);
        Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 1);        // as if he came from a disc
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene);
    }

    void ComeBack()
    {
        // isClimbing is still true here, so P can be pressed again once the scene is there.
        if (Scenes.IsChanging) return;
        isClimbing = false;
        Scenes.Load(Scene);
        panel.Node.Shown = true;
        Show();
    }
}

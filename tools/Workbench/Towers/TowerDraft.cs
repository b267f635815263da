using Engine;
using Tables;
using vettle;

namespace Workbench;

/// <summary>The maps of the tower and the places of their discs, as the two tables have them. A disc that a map doesn't have is a 0 there, so that all others keep their number.</summary>
sealed class TowerDraft
{
    const int Above = 246;                      // from the highest disc to where a map ends

    readonly string folder, maps, places;
    readonly Watch[] watches;
    TableText mapText = null!, placeText = null!;
    Sources sources = null!;

    public TowerDraft(string file)
    {
        folder = Path.GetDirectoryName(Path.GetDirectoryName(file))!;
        (maps, places) = (file, Path.Combine(Path.GetDirectoryName(file)!, "DungonInfo.csv"));
        watches = [new(maps), new(places)];
        HasChanged();
    }

    /// <summary>All tables, with the changes.</summary>
    public TableData Tables => sources.Tables;

    public List<DungonMapDefine> Maps => sources.Tables.DungonMap;
    public List<DungonInfoDefine> Places => sources.Tables.DungonInfo;
    public List<DungonKindsDefine> Kinds => sources.Tables.DungonKinds;

    /// <summary>Where a disc floats. A line that can't be read has none, and then nothing is saved.</summary>
    public DungonInfoDefine PlaceOf(int disc) => Places.Find(p => p.ID == disc) ?? new() { ID = disc };

    public bool IsSaved => mapText.With(Maps) == mapText.Text && placeText.With(Places) == placeText.Text;

    /// <summary>Reads both tables again when somebody else has saved one of them.</summary>
    public bool HasChanged()
    {
        if (!watches.Aggregate(false, static (isNew, w) => w.IsNew() | isNew) || mapText?.Text == File.ReadAllText(maps) && placeText.Text == File.ReadAllText(places)) return false;
        if (mapText != null && !IsSaved) Log.Warning("The tower was saved by somebody else: what was changed here since the last save is gone.");
        (mapText, placeText, sources) = (new(maps), new(places), new(folder));
        return true;
    }

    /// <summary>What the build would say to both tables as they are now.</summary>
    public IEnumerable<string> Sentences => sources.Check().Where(c => c.StartsWith(Sources.Place(maps, 0)[..^2]) || c.StartsWith(Sources.Place(places, 0)[..^2]))
        .Select(static c => c[(c.IndexOf("tables/") + "tables/".Length)..].Replace(" error:", ""));

    /// <summary>Saves both, unless the build wouldn't take them. The places go first: a map never names a disc that has none.</summary>
    public void Save()
    {
        if (Sentences.Any()) return;
        foreach (var map in Maps) map.backgroundHeight = Math.Max(map.backgroundHeight, (int)map.mapContent.Select((kind, i) => kind > 0 ? PlaceOf(i + 1).posY : 0).Max() + Above);
        placeText.Save(Places);
        mapText.Save(Maps);
    }

    /// <summary>The maps that have a disc: all of them share its place and its lists.</summary>
    public IEnumerable<int> MapsWith(int disc) => Maps.Where(m => m.mapContent.ElementAtOrDefault(disc - 1) > 0).Select(static m => m.ID);

    /// <summary>Adds a disc above all others of a map and answers its number. It has no kind yet, and its place is new only when no other map has gone so far.</summary>
    public int Add(DungonMapDefine map)
    {
        map.mapContent.Add(0);
        int disc = map.mapContent.Count;
        if (disc <= Places.Count) return disc;
        var last = Places[^1];
        Places.Add(new() { ID = disc, posY = last.posY + 186, rowNum = last.rowNum + 1 });
        sources.Tables.Index();
        return disc;
    }
}

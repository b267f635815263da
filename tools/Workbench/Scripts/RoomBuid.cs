using System.Numerics;

namespace brosk;

public abstract class CSVDataBase;

/// <summary>What stands in a room, as a row of a table: numbers of its targets, models, and where those stand.</summary>
public sealed class RoomBuid : CSVDataBase
{
    [CSVInfo(Description = "id")] public int id { get; set; }
    [CSVInfo(Description = "number of the shape")] public int templateNum { get; set; }
    [CSVInfo(Description = "how complex the shape is")] public string complexName { get; set; } = "";
    [CSVInfo(Description = "room")] public int roomID { get; set; }
    [CSVInfo(Description = "targets")] public int[] monsterIDs { get; set; } = [];
    [CSVInfo(Description = "models")] public string[] modelNames { get; set; } = [];
    [CSVInfo(Description = "places")] public Vector3[]? modelPos { get; set; }
    [CSVInfo(Description = "sizes")] public Vector3[]? modelScales { get; set; }
    [CSVInfo(Description = "angles")] public Vector3[]? modelRotations { get; set; }
    [CSVInfo(Description = "remark", IsExport = false)] public string block { get; set; } = "";
}

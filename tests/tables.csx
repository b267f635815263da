// Writes all tables as JSON into artifacts/tables.json, for whoever wants to reckon with them.
using System.Text.Json;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
var rows = tables.GetType().GetProperties()
    .Where(static p => p.PropertyType is { IsGenericType: true } kind && kind.GetGenericArguments()[0].Name.EndsWith("Define"))
    .ToDictionary(static p => p.Name, p => p.GetValue(tables));
const string file = "artifacts/tables.json";
File.WriteAllText(file, JsonSerializer.Serialize(rows, new JsonSerializerOptions { IncludeFields = true }));
Print($"{file}: {rows.Count} tables");

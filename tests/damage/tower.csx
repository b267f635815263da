// Saves the last map of the tower again and again, each time with another height, until somebody kills it: it is told where by the player's folder.
using vettle;
using Workbench;

string file = Path.Combine(Storage.Folder, "DungonMap.csv");
var text = new TableText(file);
var map = new DungonMapDefine();
Tables.Csv.Read(file).Last().Fill(map);
Print(Environment.ProcessId);
for (int i = 0; ; i++)
{
    map.backgroundHeight = i % 2 == 0 ? 9999 : 3476;
    text.Save(new[] { map });
}

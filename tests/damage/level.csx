// Saves a level again and again, each time with another place in line 31, until somebody kills it: damage/level.csx, told where by the player's folder.
using System.Numerics;
using Workbench;

string file = Path.Combine(Storage.Folder, "069.txt");
var text = new LevelText(file);
Print(Environment.ProcessId);
for (int i = 0; ; i++)
{
    text.Move(31, new Vector3(i % 2 == 0 ? 100 : -100, 0, 0));
    text.Save();
}

// Each friend greets in her own way.
#load "stage.csx"
foreach (var f in Friends)
{
    Show(f.Name, [16, 16, 16, 16, 16], f.Name == "Warrior" ? "along" : "own");
    Step(.4);
    mate.Get<Machine>()!.Trigger("greet");
    for (int i = 1; i < 4; i++) { Step(.42); Shot($"greet-{f.Name.ToLower()}-{i}"); }
}

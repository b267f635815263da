// What is stored is there after a crash.
Expect(!Settings.Has("coins"), "a new player has nothing stored");
Settings.Set("coins", 12);
Settings.Set("name", "Ada");
Keep("told", new[] { 1, 2, 3 });
Step(.5);
Kill();

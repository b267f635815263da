Expect(Settings.GetInt("coins") == 12 && Settings.GetText("name") == "Ada", "the settings survived the crash");
Expect(Kept<int[]>("told") is [1, 2, 3], "the row hands values on");
Expect(Time.Frame == 0, "every script is a new run");
App.Quitting += () => Settings.Set("end", 1);

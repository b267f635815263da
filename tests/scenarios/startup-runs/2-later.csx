// The same player comes back, finds the menu, and wants no music any more.
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 2);
Expect(!Settings.Has("CONTRAST_NEW"), "the group is no new one");
Expect(Sound.Channels[0].IsPlaying, "the music goes on");
Tap("btnSetting");
Step(.5);
Tap("btnMusic");
Expect(!Sound.Channels[0].IsPlaying, "the music ends at once");
Tap("btnQuit");
Step(.5);
Expect(!Find<Toggle>("GameQuit/panel/music")!.Value && Find<Toggle>("GameQuit/panel/sound")!.Value, "every panel shows the same switches");
Key("Escape");
Step(.5);
Expect(Find("GameQuit") == null, "Escape closes what it opened");

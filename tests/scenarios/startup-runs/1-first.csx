// A new player comes to the title and goes straight into the first level.
int entered = 0;
vettle.Game.Begin();
Messenger.AddListener<int>("ENTER_LEVEL", level => entered = level);
Expect(Find("splash/enter") == null, "the button waits until everything is ready");
Until(() => Find("splash/enter") != null, 2);
Step(.5);
Expect(SoundHeard("BGM_LOBBY"), "the lobby's music plays");
Tap("splash/enter");
Expect(entered == 1 && Scenes.Current.Name == "Splash", "the first level is asked for");
entered = 0;
Tap("splash/enter");
Expect(entered == 0, "the button acts once");
Expect(Settings.GetInt("PHYSICALVAULE") == 5 && Settings.GetInt("CONTRAST_NEW") == 1, "a new player has full stamina and a fresh group");

bool SoundHeard(string name) => Sound.Channels[0] is { IsPlaying: true, Clip: { } clip } && clip.Name == name;

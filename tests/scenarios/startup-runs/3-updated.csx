// Another version installs its own tables, and what the player chose stays.
string tables = Path.Combine(Storage.Folder, "ReadWritePath", "Config", "TableData.bin");
Settings.Set("APP_VERSION", "0.0.1");
Settings.Delete(vettle.ContrastTest.CONTRAST_TEST_KEY);
File.Delete(tables);
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Expect(File.Exists(tables) && Settings.GetText("APP_VERSION") == App.Version, "the tables were installed anew");
Expect(Settings.GetInt("CONTRAST_NEW") == 1, "a new version draws a new group");
Expect(!Sound.Channels[0].IsPlaying, "the music is still off");

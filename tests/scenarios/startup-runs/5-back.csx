// The next start makes up for it. Then something spoils the table file.
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
File.WriteAllText(Path.Combine(Storage.Folder, "ReadWritePath", "Config", "TableData.bin"), "no tables");

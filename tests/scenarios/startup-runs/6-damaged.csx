// A damaged table file is replaced without a word to the player.
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Expect(Find("RoomIsFullRoot(Clone)") == null && DataManager.Instance.csvData != null, "the tables are there again");
File.WriteAllBytes(Path.Combine(DataManager.DefaultPath, "TableData.bin"), new vettle.TableData().Write());

// Where nothing can be written, the game says so, and goes on as soon as it can.
string folder = Path.Combine(Storage.Folder, "ReadWritePath");
File.WriteAllText(folder, "in the way");
vettle.Game.Begin();
Until(() => Find("RoomIsFullRoot(Clone)/panel") != null, 2);
Step(1);
Shot("no-room");
Expect(Find("splash/enter") == null, "nobody begins without tables");
File.Delete(folder);
Tap("panel/again");
Until(() => Find("splash/enter") != null, 2);
Expect(Find("RoomIsFullRoot(Clone)") == null, "the notice is gone");

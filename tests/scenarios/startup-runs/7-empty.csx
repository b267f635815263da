// So is one that is whole, and has nothing in it.
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Expect(DataManager.Instance.csvData!.Level.Count > 0, "there are levels again");

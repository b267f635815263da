/*
 * Checks in which order one scene replaces another and at which step a delayed load is finished.
 * The constructor writes two small scenes, Menu and Field, each with a Witness that reports into
 * the static list Witness.Heard. World.IsDriven is static too, so Dispose turns it off again
 * before the folder goes.
 */
using Engine;
using Xunit;

namespace Unit;

public sealed class SceneTests : FreshWorld
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public SceneTests()
    {
        World.IsDriven = true;          // what loads beside the main thread is there at the end of the step
        Directory.CreateDirectory(folder + "/Scenes");
        foreach (string name in (string[])["Menu", "Field"])
            File.WriteAllText($"{folder}/Scenes/{name}.scene", $"<scene><node name='{name}'><Witness text='{name} '/></node></scene>");
        Fields.Know(typeof(Witness).Assembly);
        Resources.AddFolder(folder);
        Witness.Heard.Clear();
    }

    public override void Dispose()
    {
        World.IsDriven = false;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void TheOldSceneIsGoneBeforeItsEndIsTold()
    {
        Scenes.Load("Menu");
        Scenes.Unloaded += s => Witness.Heard.Add($"unloaded {s.Name}");
        Scenes.Changed += (a, b) => Witness.Heard.Add($"{a.Name} to {b.Name}");
        Scenes.Loaded += s => Witness.Heard.Add($"loaded {s.Name}");
        // Forgets what loading Menu has reported, so that the list below holds the change to Field
        // alone.
        Witness.Heard.Clear();
        Scenes.Load("Field");
        // No step is run here: the whole change, from the old scene's end to Loaded, happens
        // inside Load.
        Assert.Equal(["Menu d", "Menu -", "unloaded Menu", "Field +", "Field e", "Menu to Field", "loaded Field"], Witness.Heard);
        Assert.Equal("Field", Scenes.Current.Name);
    }

    [Fact]
    public void AFinishedSceneCanBeHeldBack()
    {
        Scenes.Load("Menu");
        bool isTold = false;
        var loading = Scenes.LoadLater("Field", then: () => isTold = true);
        loading.MayStart = false;
        for (int i = 0; i < 5; i++) World.Step();
        // While MayStart is false the load stops at .9: it is ready, but Menu stays current and
        // the callback waits. One step after the release is enough to finish it.
        Assert.Equal((true, false, .9f, "Menu", false), (loading.IsReady, loading.IsDone, loading.Progress, Scenes.Current.Name, isTold));
        loading.MayStart = true;
        World.Step();
        Assert.Equal((true, 1f, "Field", true), (loading.IsDone, loading.Progress, Scenes.Current.Name, isTold));
    }

    [Theory]
    [InlineData("Field", "Field")]
    [InlineData("Nowhere", "Menu")]     // it ends all the same, or a loading screen would wait for ever
    public void ASceneOnItsWayArrivesByItself(string name, string current)
    {
        Scenes.Load("Menu");
        // Only Menu and Field were written, so Nowhere fails to load; its load must still be done,
        // with Menu left in place.
        var loading = Scenes.LoadLater(name);
        World.Step();
        World.Step();
        Assert.Equal((true, current), (loading.IsDone, Scenes.Current.Name));
    }

    [Fact]
    public void AQuickMachineLoadsInTheSameStepsAsASlowOne()
    {
        Models.Know();
        World.IsDriven = true;
        try
        {
            var first = Resources.LoadLater<MeshData>("cup");
            Resources.Load<MeshData>("cup");            // already there
            // The cup is in memory by now, yet this request waits for the step like the first one.
            // Only a request made after that step is done at once.
            var second = Resources.LoadLater<MeshData>("cup");
            Assert.False(first.IsDone || second.IsDone);
            World.Step();
            Assert.True(first.IsDone && second.IsDone && Resources.LoadLater<MeshData>("cup").IsDone);
        }
        finally { World.IsDriven = false; }
    }
}

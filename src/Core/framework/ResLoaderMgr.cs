using Engine;
using QV.FSM;

namespace QV.Loader;

/// <summary>Changes between the menu's scenes, and tells everybody who goes by the scene.</summary>
public sealed class ResLoaderMgr : Singleton<ResLoaderMgr>
{
    /// <summary>Loads a scene over several steps in place of the current one, and calls back when it is there.</summary>
    public SceneLoading LoadSceneAsync(string name, Action? jobdone = null)
    {
        string old = Scenes.Current.Name;
        return Scenes.LoadLater(name, then: () =>
        {
            if (Scenes.Current.Name != name) return;        // there is none, as the log says
            GamePlayFSM.Instance.handleStateChg(new() { obj = new LevelChanged(old, name) }, GameState.LevelChanged);
            jobdone?.Invoke();
        });
    }
}

using Engine;

/// <summary>Asks for a rating in the tower. Whoever asks says what follows each answer.</summary>
public sealed class EvaluateController : Component
{
    public Button btn_go = null!, btn_later = null!;

    /// <summary>False when there is nothing to ask with.</summary>
    public static bool DoEvaluate(Action cbYes, Action cbNo)
    {
        if (Resources.Load<Node>("UnPack/Dungeon/EvaluationOfPrompt")?.Instantiate().Get<EvaluateController>() is not { } prompt) return false;
        prompt.btn_go.Clicked += () => prompt.Get<Entrance>()!.Close(cbYes);
        prompt.btn_later.Clicked += () => prompt.Get<Entrance>()!.Close(cbNo);
        return true;
    }
}

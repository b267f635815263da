using Engine;

/// <summary>The gestures of the figure that explains.</summary>
public sealed class GuideModelCtrl : Component
{
    /// <summary>Plays the one that belongs to a text.</summary>
    public void SetModelState(int order) => Get<Machine>()!.Trigger($"Guide_{order}");
}

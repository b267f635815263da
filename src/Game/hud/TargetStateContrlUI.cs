/*
 * Keeps the IDs of a round's standing targets in a set that SetTargetCount fills and OnTargetDie
 * empties, so the number shown is the size of that set; the word for the round runs apart from it,
 * on a tween that can be paused.
 */
using Engine;

/// <summary>Says which round comes, and how many targets of it still stand.</summary>
public sealed class TargetStateContrlUI : Component
{
    public Label word = null!, count = null!;

    readonly HashSet<int> standing = [];
    Tween? end;

    /// <summary>Seconds from the word to the targets.</summary>
    public float ReadyTime => 1.2f;

    public void SetTargetCount(TargetManager targets, int round)
    {
        standing.Clear();
        foreach (var target in targets.foundRealTarget(round)) standing.Add(target.ID);
        count.Text = $"{standing.Count}";
    }

    public void OnTargetDie(TargetObject target)
    {
        // Remove succeeds once per ID, so a death reported twice, or a target that was not
        // counted, leaves the number alone.
        if (target.IsDead && standing.Remove(target.ID)) count.Text = $"{standing.Count}";
    }

    public void PlayReadyAni(int round)
    {
        (word.Text, word.Node.Shown, word.Node.LocalScale) = ($"ROUND {round + 1}", true, new(.4f));
        word.Node.ScaleTo(1, .25f).With(Easing.OutBack);
        end = Tween.After(ReadyTime, () => word.Node.Shown = false, Node);
    }

    public void PauseReadyAni(bool isPause)
    {
        if (isPause) end?.Pause();
        else end?.Resume();
    }
}

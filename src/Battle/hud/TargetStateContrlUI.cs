using Engine;

/// <summary>
/// Says which round comes and how many of its targets still stand. A sign for each of them runs along a track as far as its movement
/// has come, and a marker at the edge of the screen points to it until it comes into view.
/// </summary>
public sealed class TargetStateContrlUI : Component
{
    public Label word = null!, wave = null!, targetCount = null!;
    public Node slider = null!, edge = null!;           // carry the signs and the markers
    public Rect startPos = null!, endPos = null!;       // of the track

    readonly List<TargetItemUI> items = [];
    int currRoundTargetCount, residueTargetCount;
    Tween? end;

    /// <summary>Seconds from the word to the targets.</summary>
    public float ReadyTime => 1.2f;

    // ---------------------------------------------------------------- a round comes

    public void SetTargetCount(TargetManager targets, int round)
    {
        OnGameOver();
        wave.Text = Words.Of("WAVE {0}", round + 1);
        currRoundTargetCount = targets.foundRealTarget(round).Count;
        Count(currRoundTargetCount);
    }

    public void PlayReadyAni(int round)
    {
        (word.Text, word.Node.Shown, word.Node.LocalScale) = (Words.Of("WAVE {0}", round + 1), true, new(.4f));
        word.Node.ScaleTo(1, .25f).With(Easing.OutBack);
        end = Tween.After(ReadyTime, () => word.Node.Shown = false, Node);
    }

    public void PauseReadyAni(bool isPause)
    {
        if (isPause) end?.Pause();
        else end?.Resume();
    }

    /// <summary>The targets of a round have come: each gets its sign and its marker.</summary>
    public void OnWaveInit(TargetManager targets, int round)
    {
        SetTargetCount(targets, round);
        var (marker, sign) = (Resources.Load<Node>("Unpack/EnterArrow"), Resources.Load<Node>("Unpack/targetSign"));
        if (marker == null || sign == null) return;
        foreach (var target in targets.foundRealTarget(round))
        {
            var item = marker.Instantiate(edge).Get<TargetItemUI>()!;
            item.Begin(target, items.Count + 1, sign.Instantiate(slider));
            items.Add(item);
        }
    }

    /// <summary>Nothing of the round is shown any more.</summary>
    public void OnGameOver()
    {
        foreach (var item in items) item.End();
        items.Clear();
    }

    // ---------------------------------------------------------------- and goes by

    protected override void Update()
    {
        if (items.Count == 0) return;
        int left = 0;
        foreach (var item in items) if (item.Follow(startPos.At.X, endPos.At.X)) left++;
        if (left != residueTargetCount) Count(left);
    }

    void Count(int left)
    {
        residueTargetCount = left;
        targetCount.Text = $"{left}/{currRoundTargetCount}";
    }
}

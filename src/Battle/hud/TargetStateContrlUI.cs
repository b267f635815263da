using Engine;

/// <summary>
/// Says which round comes and how many of its targets still stand. A sign for each of them runs along a track as far as its movement
/// has come, and a marker at the edge of the screen points to it until it comes into view.
/// </summary>
public sealed class TargetStateContrlUI : Component
{
    const float SignWidth = 27, Readable = 25;          // pixels between two signs; in a larger crowd they shrink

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
        foreach (var item in items) if (item.Follow()) left++;
        if (left != residueTargetCount) Count(left);
        PlaceSigns(startPos.At.X, endPos.At.X);
    }

    // Each stands as far along the track as its target has come, but those who come together stand side by side.
    void PlaceSigns(float from, float to)
    {
        int moving = 0;
        for (int i = 0; i < items.Count; i++)           // who rests goes to the end of the list
        {
            if (items[i].Way != null) moving++;
            for (int at = i; at > 0 && (items[at - 1].Way ?? 2) > (items[at].Way ?? 2); at--) (items[at], items[at - 1]) = (items[at - 1], items[at]);
        }
        float apart = Math.Min(SignWidth, (to - from) / Math.Max(1, moving - 1));
        for (int i = 0; i < moving; i++)
        {
            float own = float.Lerp(from, to, items[i].Way!.Value);
            items[i].Place = i == 0 ? own : Math.Max(own, items[i - 1].Place + apart);
            items[i].Size = Math.Min(1, apart / Readable);
        }
        for (int i = moving - 1; i >= 0; i--, to -= apart) items[i].Place = to = Math.Min(items[i].Place, to);
    }

    void Count(int left)
    {
        residueTargetCount = left;
        targetCount.Text = $"{left}/{currRoundTargetCount}";
    }
}

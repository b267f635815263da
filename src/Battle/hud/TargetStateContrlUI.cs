using System.Numerics;
using Engine;

/// <summary>
/// Says which round comes and how many of its targets still stand. A sign for each of them runs along a track as far as its movement
/// has come, and a marker at the edge of the screen points to it until it comes into view. Where targets leave by themselves,
/// the track runs out with their time.
/// </summary>
public sealed class TargetStateContrlUI : Component
{
    const float SignWidth = 27, Readable = 25;          // pixels between two signs; in a larger crowd they shrink
    const float Hurry = 3;                              // seconds: who leaves so soon blinks
    const float Low = 42, High = 58;                    // of the panel without and with the track

    public Label word = null!, wave = null!, targetCount = null!;
    public Node slider = null!, edge = null!;           // carry the signs and the markers
    public Rect startPos = null!, endPos = null!;       // of the track
    public Slider time = null!;                         // until the last one leaves
    public Node clock = null!;                          // says that it is time
    public Rect panel = null!;

    readonly List<TargetItemUI> items = [];
    int currRoundTargetCount, residueTargetCount;
    float stay;                                         // seconds that the last one to leave had at first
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
        (stay, clock.Shown) = (0, false);
        ShowTrack(false);
    }

    /// <summary>An empty one would only ask what it is for.</summary>
    void ShowTrack(bool isUsed)
    {
        slider.Shown = isUsed;
        panel.SizeFrom(Vector2.UnitY, new(panel.Width, isUsed ? High : Low));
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
        float last = 0;
        bool moves = false;
        foreach (var item in items)
        {
            if (item.Follow()) left++;
            last = MathF.Max(last, item.Leaves);
            moves |= item.Way != null;
        }
        if (left != residueTargetCount) Count(left);
        if (slider.Shown != (moves || last > 0)) ShowTrack(!slider.Shown);
        RunOut(last);
        PlaceSigns(startPos.At.X, endPos.At.X);
    }

    /// <summary>So many seconds are left until nobody stands there who leaves.</summary>
    void RunOut(float left)
    {
        if (clock.Shown != left > 0) clock.Shown = !clock.Shown;
        bool isLate = time.Value * stay > Hurry && left <= Hurry && left > 0;
        stay = MathF.Max(stay, left);
        (time.Value, time.Paint) = (stay > 0 ? left / stay : 0, left > Hurry ? Kit.Gold : Kit.Red);
        if (!isLate) return;
        clock.Bump(1.5f);
        foreach (var item in items) if (item.Leaves > 0) item.Blink();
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

using Engine;

/// <summary>Shows pictures one after the other, as long as it should, and comes to rest on the first one.</summary>
public sealed class SequenceOfFramesAni : Component
{
    public Image mImage = null!;
    public List<Sprite> mSequenceSprite = [];
    public float intervals = .05f;
    public bool AutoPlay = true;
    public int loopTimes = -1;                  // passes; below 0 without end

    float timer;
    int left, curIndex;

    public bool isPlay { get; private set; }

    protected override void Started()
    {
        if (AutoPlay) Play();
    }

    public void Play() => (isPlay, left) = (mSequenceSprite.Count > 0, loopTimes);

    /// <summary>It ends its pass.</summary>
    public void Stop() => left = 1;

    protected override void PhysicsStep()
    {
        if (!isPlay || (timer += Time.Step) < intervals) return;
        timer = 0;
        curIndex = (curIndex + 1) % mSequenceSprite.Count;
        mImage.Sprite = mSequenceSprite[curIndex];
        if (curIndex == 0 && left > 0) isPlay = --left > 0;
    }
}

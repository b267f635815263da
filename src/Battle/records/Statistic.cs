/// <summary>All shots of a battle.</summary>
public sealed class Statistic
{
    const int Ten = 10;

    readonly List<ShootData> roundShootResult = [];

    /// <summary>Some shot has hit more than one target.</summary>
    public bool multiTarget { get; private set; }

    /// <summary>How many single hits in a row brought ten points or more. Nobody counts any more once a shot has hit several.</summary>
    public int x10Combo { get; private set; }

    public void addRound(ShootData sd)
    {
        roundShootResult.Add(sd);
        if (multiTarget) return;
        multiTarget = sd.listResults.Count > 1;
        if (!multiTarget) x10Combo = sd.listResults is [{ hitScore: >= Ten }] ? x10Combo + 1 : 0;
    }

    /// <summary>The shots of a wave, in their order.</summary>
    public List<ShootData> GetShootDataList(int round) => roundShootResult.FindAll(shot => shot.round == round);

    public ShootData? getCurRound() => roundShootResult.Count > 0 ? roundShootResult[^1] : null;
}

using Engine;
using QV.Sound;
using QVCore;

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

    public ShootData? getCurRound() => roundShootResult.Count > 0 ? roundShootResult[^1] : null;
}

/// <summary>What is said to a shot that has brought points.</summary>
public static class ShootResultSound
{
    public static void PlayScoreSounds(int score)
    {
        if (score > 0) Core.Sound.PlaySoundfx(score switch
        {
            1 => Chance.Below(2) == 0 ? SoundEnum.VO_1 : SoundEnum.VO_1POINT,
            2 => SoundEnum.VO_X10POINT_00,
            3 => SoundEnum.VO_X10POINT_02,
            _ => SoundEnum.VO_X10POINT_01,
        });
    }

    /// <summary>After the last shot of a lent pistol: the points of all of them.</summary>
    public static void PlayScoreSoundsWithPistol(int score) => Core.Sound.PlaySoundfx(score switch
    {
        > 20 => SoundEnum.VO_X10POINT_02,
        > 10 => SoundEnum.VO_X10POINT_01,
        _ => SoundEnum.VO_X10POINT_00,
    });
}

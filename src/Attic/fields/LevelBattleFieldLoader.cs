using Engine;

namespace vettle;

/// <summary>Signs of distance without a battle, for whoever looks at a field.</summary>
public static class LevelBattleFieldLoader
{
    const int First = 30, Step = 20, Last = 130;

    /// <summary>One for each distance up to the given one, the nearest first.</summary>
    public static List<Node> LoadDistanceSigns(int km)
    {
        List<Node> signs = [];
        for (int distance = First; distance <= Math.Min(km, Last); distance += Step)
            if (Resources.Load<Node>($"Prefabs/Targets/cmsdistancesign@{distance}")?.Instantiate() is { } sign) signs.Add(sign);
        return signs;
    }
}

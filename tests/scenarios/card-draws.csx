// Ten thousand draws for each count and pool bring what they promise, when the player has none of the weapons, and the strip stops there.
using vettle;

const int Draws = 10000;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
var (rifle, shotgun) = (tables.Level.First(l => l.fittedWeapon == 0), tables.Level.First(l => l.fittedWeapon == 2));
(rifle.AttributeTypeData, rifle.AttributeValueData, shotgun.AttributeTypeData, shotgun.AttributeValueData) = ([], [], [], []);

// Of 101 chances: high weapons, middle weapons, coins twice and three times.
int[][] shares = [[101, 0, 0, 0], [21, 63, 15, 2], [44, 40, 15, 2], [39, 40, 20, 2], [38, 36, 25, 2]];
foreach (var (level, high, middle) in new (LevelDefine, int[], int[])[] { (rifle, [30, 32, 34], [33]), (shotgun, [26], [29, 38]) })
    for (int count = 1; count <= 5; count++)
    {
        RewardRandomInfo.RandomCount = count;
        var won = new Dictionary<int, int>();
        for (int i = 0; i < Draws; i++)
        {
            var draw = RewardRandomInfo.Prepare(level);
            won[draw.Reward] = won.GetValueOrDefault(draw.Reward) + 1;
            if (draw.Strip[3] != draw.Reward || draw.Display == draw.Reward && !RewardRandomInfo.IsCoins(draw.Reward)) throw new Exception($"the strip shows {string.Join(" ", draw.Strip)} for {draw}");
        }
        float Share(params int[] ids) => 100f * ids.Sum(id => won.GetValueOrDefault(id)) / Draws;
        float[] found = [Share(high), Share(middle), Share(100), Share(200)];
        Print($"draw {count} of weapon type {level.fittedWeapon}: {string.Join("  ", found.Select(f => $"{f:F1}"))}");
        for (int kind = 0; kind < 4; kind++)
            Expect(MathF.Abs(found[kind] - shares[count - 1][kind] / 1.01f) < 1.5f, $"draw {count} brings {found[kind]:F1} of a hundred, not {shares[count - 1][kind] / 1.01f:F1}");
        if (count == 1 && level == rifle) Expect(won.Count == 1 && won.ContainsKey(30), "the first rifle is the bow");
    }

using Engine;
using vettle;

// What the machine before a level draws from.
public static partial class RewardRandomInfo
{
    /// <summary>A prepared draw: what the player wins, and what the machine shows beside it.</summary>
    public readonly record struct Draw(int Display, int Reward)
    {
        /// <summary>Seven things in a row; the fourth is the prize.</summary>
        public int[] Strip
        {
            get
            {
                var (d, r, other) = (Display, Reward, Reward == Thrice ? Twice : Thrice);
                return IsCoins(d) ? IsCoins(r) ? [d, r, d, r, d, r, d] : [Twice, r, Thrice, r, Twice, r, Thrice]
                    : IsCoins(r) ? [d, other, d, r, d, other, d] : [Twice, d, Thrice, r, Twice, d, Thrice];
            }
        }
    }

    public const int Twice = 100, Thrice = 200;
    const string lotteryNumber = "LotteryNumber";
    const int maxCount = 5;

    /// <summary>Weapons of each kind, for rifle levels and for shotgun levels. The first rifle is always the same one.</summary>
    static readonly int[][] rifles = [[30, 32, 34], [33], []], shotguns = [[26], [29, 38], []];
    static readonly int[] firstRifle = [30];

    /// <summary>How often of a hundred the first draws, and all later ones, bring each kind of weapon, and then the better coins.</summary>
    static readonly int[][] shares = [[100, 0, 0, 0], [20, 63, 0, 2], [43, 40, 0, 2], [38, 40, 0, 2], [37, 36, 0, 2]];

    /// <summary>Weapons that were too weak for a level stay out until the game is closed.</summary>
    static readonly HashSet<int> tooWeak = [];

    /// <summary>Which draw the next one is; all from the fifth on are alike.</summary>
    public static int RandomCount
    {
        get => Math.Clamp(Settings.GetInt(lotteryNumber, 1), 1, maxCount);
        set => Settings.Set(lotteryNumber, value);
    }

    public static bool IsCoins(int id) => id >= Twice;

    /// <summary>The machine has stopped: its prize waits for the level, and the next draw is another one.</summary>
    public static void Keep(Draw draw, int level) => Storage.Together(() =>
    {
        SetRewardID(level, draw.Reward);
        RandomCount++;
    });

    /// <summary>Draws for a level. Nothing is won before <see cref="Keep"/>.</summary>
    public static Draw Prepare(LevelDefine level)
    {
        int count = RandomCount, excluded = 0;
        var pool = level.IsForShotgun ? shotguns : rifles;
        if (level.AttributeValueData is [var wanted, ..])
            foreach (int id in pool.SelectMany(static p => p)) if (PowerOf(id) is { } power && power < wanted) tooWeak.Add(id);

        int display = Select(0), chance = Chance.Below(101), limit = 0;
        for (int kind = 0; kind < pool.Length; kind++)
        {
            if (chance > (limit += shares[count - 1][kind])) continue;
            if (IsCoins(display)) return new(display, display == Twice ? Thrice : Twice);
            int reward = excluded = Select(kind);
            return new(reward == display ? Select(kind) : display, reward);
        }
        return new(display, chance <= limit + shares[count - 1][pool.Length] ? Thrice : Twice);

        // One that the player lacks, of this kind or a lesser one; coins when he has them all.
        int Select(int kind)
        {
            for (; kind < pool.Length; kind++)
            {
                var all = count == 1 && kind == 0 && pool == rifles ? firstRifle : pool[kind];
                int[] open = [.. all.Where(id => id != excluded && !tooWeak.Contains(id) && !Player.instance.IsWeaponOwn(id))];
                if (open.Length > 0) return open[Chance.Below(open.Length)];
            }
            return Chance.Below(2) == 0 ? Thrice : Twice;
        }
    }

    /// <summary>The points with which a level begins: the power of the weapon, be it the player's own or lent. None wins before the first shot.</summary>
    public static int PointsAtStart(WeaponDefine weapon, int levelId)
    {
        const float MostOfGold = .8f;
        var tables = TableData.Now;
        var level = tables.GetLevelByID(levelId);
        if (level is { dungonCondition: > 0 }) return PointsInTower(weapon);
        if (level is { rankTargetScore: > 0 } || weapon.properties is not [var first, ..]) return 0;           // hands decide a race
        int points = Player.instance.GetAttributeInfo(first, Player.instance.GetAttributeUpdateInfo(weapon.id, first)).value;
        int gold = tables.GetChallengeDataByID(levelId) is { Condition: [_, _, var top] } ? top : 0;
        return gold > 0 && gold <= points ? (int)MathF.Ceiling(MostOfGold * gold) : points;
    }

    /// <summary>
    /// What the tower lends begins with more than the player's best weapon of that kind: the later it would come in the shop, the more. Each weapon
    /// brings the same on all discs, none a third of what wins the first ones, and all count in fives, as hits do.
    /// </summary>
    public static int PointsInTower(WeaponDefine weapon)
    {
        const int Better = 2, Most = 15, Step = 5;
        bool isOwn = Player.instance.IsWeaponOwn(weapon.id);
        int power = isOwn ? WeaponAttributeData.PowerOf(weapon.id) : WeaponAttributeData.BestPower(weapon.weaponType);
        int beyond = Math.Max(0, power - WeaponAttributeData.AskedOf((Global.WeaponType)weapon.weaponType)), own = Math.Min(Fives(beyond), Most - Step);
        return isOwn ? own : Math.Clamp(Fives(beyond + Better * TableData.Now.Weapon.Count(IsBefore)), own + Step, Most);

        bool IsBefore(WeaponDefine w) => w.isCommon > 0 && w.weaponType == weapon.weaponType && w.orderNum < weapon.orderNum;
        static int Fives(int points) => (points + Step - 1) / Step * Step;
    }

    /// <summary>What a weapon's first attribute is worth before any upgrade; none when it has none.</summary>
    public static int? PowerOf(int weapon) =>
        DataManager.Instance.csvData?.GetWeaponByid(weapon)?.properties is [var first, ..] && DataManager.Instance.csvData.GetWeaponPropertyByID(first) is { } row
            ? (int)CacheDataClass.CalculationTalentValue(row, 0) : null;
}

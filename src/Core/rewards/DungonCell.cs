using System.Numerics;
using Engine;

namespace vettle;

/// <summary>A disc of the tower as this round has left it.</summary>
public sealed class DungonCell(DungonInfoDefine info, DungonKindsDefine kind)
{
    public int infoID => info.ID;
    public int rowNum => info.rowNum;
    public Vector3 pos => new(info.posX, info.posY, info.posZ);

    /// <summary>The number of the prize box behind a gate.</summary>
    public int boxIndex => kind.bossBox;

    public List<int> linkCellIndex => info.openNumber;
    public List<int> brokenCellIndex => info.brokenNumber;
    public List<int> seeCellIndex => info.seeNumber;

    public DungonManager.DungonCellState state = DungonManager.DungonCellState.Other;

    /// <summary>The battle that was drawn for it, or 0.</summary>
    public int levelID { get; private set; }

    /// <summary>A factory that has nothing to lend fills weapons instead.</summary>
    public DungonManager.DungonType dungonType => (DungonManager.DungonType)kind.dungonType switch
    {
        DungonManager.DungonType.GunFactory when !DungonManager.HasOffer(infoID) => DungonManager.DungonType.Bullet,
        var type => type,
    };

    public bool IsBoss => dungonType is DungonManager.DungonType.BossSniper or DungonManager.DungonType.BossShootgun;
    public bool IsBattle => IsBoss || dungonType is DungonManager.DungonType.Sniper or DungonManager.DungonType.Shotgun;

    public bool IsForShotgun => dungonType is DungonManager.DungonType.Shotgun or DungonManager.DungonType.BossShootgun;

    /// <summary>The picture that says which weapon a battle asks for, on discs and wherever one is chosen.</summary>
    public string WeaponSign => SignOf(IsForShotgun);
    public static string SignOf(bool isShotgun) => isShotgun ? "tower/shotgun" : "tower/rifle";

    /// <summary>Draws one of the battles that its kind knows, of those that he has met the least.</summary>
    public void RandomLevel(IReadOnlyCollection<int> met)
    {
        int[] levels = LevelsOf(kind).GroupBy(l => met.Count(m => m == l)).MinBy(static g => g.Key)?.ToArray() ?? [];
        if (levels.Length > 0) levelID = levels[levels.Length == 1 ? 0 : Chance.Below(levels.Length)];
    }

    /// <summary>What is missing in the tables can't be played.</summary>
    public static IEnumerable<int> LevelsOf(DungonKindsDefine kind) => kind.dungonLevels.Where(static l => TableData.Now.GetLevelByID(l) != null);
}

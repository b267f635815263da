/*
 * Holds the game's configuration as typed tables and turns it from the bytes of one file into rows
 * and back. The static Read checks the header, lets two passes over the same body fill different
 * tables, and then indexes them, as lookups by id find nothing before that. Write makes a body of
 * tagged, length-prefixed rows and puts the header with its checksum in front, in the layout that
 * Read expects. Both directions take a table's number from its place in one array, so that order
 * is part of the file format. The Rows lists and the Get lookups hand out the same row objects.
 */
using System.Collections;
using System.Text;
using tablefile;

namespace vettle;

/// <summary>All configuration of the game: 28 tables, read once and shared by everyone. A change to a row is seen by all.</summary>
public sealed class TableData
{
    /// <summary>
    /// The high half of a row's tag; the table number is or-ed into the low half. Row is 10, so
    /// this is 0xA0000, and a row of table 1 (countryData) carries 0xA0001.
    /// </summary>
    const int TopTag = (int)FieldType.Row << 16;

    /// <summary>The tables of this run, for all that happens after the start. Who may be there earlier asks the <see cref="DataManager"/>.</summary>
    public static TableData Now => DataManager.Instance.csvData ?? throw new InvalidOperationException("The tables aren't read yet.");

    /// <summary>What the file's header must name.</summary>
    public const string BuildID = "d41d8cd98f00b204e9800998ecf8427e";

    // in the order of the file's table numbers
    readonly Table<ChallengeDataDefine> challengeData = new();
    readonly Table<CountryDataDefine> countryData = new();
    readonly Table<DungonInfoDefine> dungonInfo = new();
    readonly Table<DungonKindsDefine> dungonKinds = new();
    readonly Table<DungonMapDefine> dungonMap = new();
    readonly Table<FieldDataDefine> fieldData = new();
    readonly Table<FieldShapeDataDefine> fieldShapeData = new();
    readonly Table<GameConfigDefine> gameConfig = new();
    readonly Table<GameMateDefine> gameMate = new();
    readonly Table<LanguageDefine> language = new();
    readonly Table<LevelDefine> level = new();
    readonly Table<LevelItemDefine> levelItem = new();
    readonly Table<MateEquipmentDefine> mateEquipment = new();
    readonly Table<PurchaseGoodsDefine> purchaseGoods = new();
    readonly Table<RankingDataDefine> rankingData = new();
    readonly Table<RankRobotDefine> rankRobot = new();
    readonly Table<RankRoundDefine> rankRound = new();
    readonly Table<RewardDatasDefine> rewardDatas = new();
    readonly Table<RoundTargetDefine> roundTarget = new();
    readonly Table<SoundDefine> sound = new();
    readonly Table<TalentDefine> talent = new();
    readonly Table<TalentNumDefine> talentNum = new();
    readonly Table<TargetDataDefine> targetData = new();
    readonly Table<TargetGroupDefine> targetGroup = new();
    readonly Table<TreasureBoxDefine> treasureBox = new();
    readonly Table<WeaponDefine> weapon = new();
    readonly Table<WeaponPartDefine> weaponPart = new();
    readonly Table<WeaponPropertyDefine> weaponProperty = new();

    /// <summary>
    /// The place in this array is the table number in the file: challengeData is 0, targetData 22,
    /// weaponProperty 27. It is this order that counts, not that of the fields above. A table put
    /// in the middle shifts the numbers behind it, and rows of older files would then be read into
    /// the wrong tables; one added at the end leaves the others as they are.
    /// </summary>
    readonly ITable[] all;

    public TableData() => all =
    [
        challengeData, countryData, dungonInfo, dungonKinds, dungonMap, fieldData, fieldShapeData, gameConfig, gameMate, language,
        level, levelItem, mateEquipment, purchaseGoods, rankingData, rankRobot, rankRound, rewardDatas, roundTarget, sound, talent,
        talentNum, targetData, targetGroup, treasureBox, weapon, weaponPart, weaponProperty,
    ];

    /// <summary>
    /// These are the tables' own lists, not copies. A row added here is written by Write at once,
    /// but the lookup by id misses it until Index has run; the same goes for a row whose id was
    /// changed.
    /// </summary>
    public List<ChallengeDataDefine> ChallengeData => challengeData.Rows;
    public List<CountryDataDefine> CountryData => countryData.Rows;
    public List<DungonInfoDefine> DungonInfo => dungonInfo.Rows;
    public List<DungonKindsDefine> DungonKinds => dungonKinds.Rows;
    public List<DungonMapDefine> DungonMap => dungonMap.Rows;
    public List<FieldDataDefine> FieldData => fieldData.Rows;
    public List<FieldShapeDataDefine> FieldShapeData => fieldShapeData.Rows;
    public List<GameConfigDefine> GameConfig => gameConfig.Rows;
    public List<GameMateDefine> GameMate => gameMate.Rows;
    public List<LanguageDefine> Language => language.Rows;
    public List<LevelDefine> Level => level.Rows;
    public List<LevelItemDefine> LevelItem => levelItem.Rows;
    public List<MateEquipmentDefine> MateEquipment => mateEquipment.Rows;
    public List<PurchaseGoodsDefine> PurchaseGoods => purchaseGoods.Rows;
    public List<RankingDataDefine> RankingData => rankingData.Rows;
    public List<RankRobotDefine> RankRobot => rankRobot.Rows;
    public List<RankRoundDefine> RankRound => rankRound.Rows;
    public List<RewardDatasDefine> RewardDatas => rewardDatas.Rows;
    public List<RoundTargetDefine> RoundTarget => roundTarget.Rows;
    public List<SoundDefine> Sound => sound.Rows;
    public List<TalentDefine> Talent => talent.Rows;
    public List<TalentNumDefine> TalentNum => talentNum.Rows;
    public List<TargetDataDefine> TargetData => targetData.Rows;
    public List<TargetGroupDefine> TargetGroup => targetGroup.Rows;
    public List<TreasureBoxDefine> TreasureBox => treasureBox.Rows;
    public List<WeaponDefine> Weapon => weapon.Rows;
    public List<WeaponPartDefine> WeaponPart => weaponPart.Rows;
    public List<WeaponPropertyDefine> WeaponProperty => weaponProperty.Rows;

    // a lookup that misses answers the row given for that case, or none
    public ChallengeDataDefine? GetChallengeDataByID(int ID, ChallengeDataDefine? otherwise = null) => challengeData.Find(ID, otherwise);
    /// <summary>
    /// Find gets the name of the calling method from the compiler and logs its last two letters as
    /// the name of the key, so these methods must end in ID or id. A miss is logged only when no
    /// other row was given: GetCountryDataByid(7) then says "GetCountryDataByid failed, id: 7".
    /// </summary>
    public CountryDataDefine? GetCountryDataByid(int id, CountryDataDefine? otherwise = null) => countryData.Find(id, otherwise);
    public DungonInfoDefine? GetDungonInfoByID(int ID, DungonInfoDefine? otherwise = null) => dungonInfo.Find(ID, otherwise);
    public DungonKindsDefine? GetDungonKindsByID(int ID, DungonKindsDefine? otherwise = null) => dungonKinds.Find(ID, otherwise);
    public DungonMapDefine? GetDungonMapByID(int ID, DungonMapDefine? otherwise = null) => dungonMap.Find(ID, otherwise);
    public FieldDataDefine? GetFieldDataByID(int ID, FieldDataDefine? otherwise = null) => fieldData.Find(ID, otherwise);
    public FieldShapeDataDefine? GetFieldShapeDataByID(int ID, FieldShapeDataDefine? otherwise = null) => fieldShapeData.Find(ID, otherwise);
    public GameConfigDefine? GetGameConfigByid(int id, GameConfigDefine? otherwise = null) => gameConfig.Find(id, otherwise);
    public GameMateDefine? GetGameMateByID(int ID, GameMateDefine? otherwise = null) => gameMate.Find(ID, otherwise);
    public LanguageDefine? GetLanguageByid(int id, LanguageDefine? otherwise = null) => language.Find(id, otherwise);
    public LevelDefine? GetLevelByID(int ID, LevelDefine? otherwise = null) => level.Find(ID, otherwise);
    public LevelItemDefine? GetLevelItemByID(int ID, LevelItemDefine? otherwise = null) => levelItem.Find(ID, otherwise);
    public MateEquipmentDefine? GetMateEquipmentByID(int ID, MateEquipmentDefine? otherwise = null) => mateEquipment.Find(ID, otherwise);
    public PurchaseGoodsDefine? GetPurchaseGoodsByID(int ID, PurchaseGoodsDefine? otherwise = null) => purchaseGoods.Find(ID, otherwise);
    public RankingDataDefine? GetRankingDataByID(int ID, RankingDataDefine? otherwise = null) => rankingData.Find(ID, otherwise);
    public RankRobotDefine? GetRankRobotByid(int id, RankRobotDefine? otherwise = null) => rankRobot.Find(id, otherwise);
    public RankRoundDefine? GetRankRoundByid(int id, RankRoundDefine? otherwise = null) => rankRound.Find(id, otherwise);
    public RewardDatasDefine? GetRewardDatasByID(int ID, RewardDatasDefine? otherwise = null) => rewardDatas.Find(ID, otherwise);
    public RoundTargetDefine? GetRoundTargetByID(int ID, RoundTargetDefine? otherwise = null) => roundTarget.Find(ID, otherwise);
    public SoundDefine? GetSoundByID(int ID, SoundDefine? otherwise = null) => sound.Find(ID, otherwise);
    public TalentDefine? GetTalentByID(int ID, TalentDefine? otherwise = null) => talent.Find(ID, otherwise);
    public TalentNumDefine? GetTalentNumByID(int ID, TalentNumDefine? otherwise = null) => talentNum.Find(ID, otherwise);
    public TargetDataDefine? GetTargetDataByID(int ID, TargetDataDefine? otherwise = null) => targetData.Find(ID, otherwise);
    public TargetGroupDefine? GetTargetGroupByID(int ID, TargetGroupDefine? otherwise = null) => targetGroup.Find(ID, otherwise);
    public TreasureBoxDefine? GetTreasureBoxByid(int id, TreasureBoxDefine? otherwise = null) => treasureBox.Find(id, otherwise);
    public WeaponDefine? GetWeaponByid(int id, WeaponDefine? otherwise = null) => weapon.Find(id, otherwise);
    public WeaponPartDefine? GetWeaponPartByid(int id, WeaponPartDefine? otherwise = null) => weaponPart.Find(id, otherwise);
    public WeaponPropertyDefine? GetWeaponPropertyByID(int ID, WeaponPropertyDefine? otherwise = null) => weaponProperty.Find(ID, otherwise);

    /// <summary>Comes by itself when its level is won, while others must be collected.</summary>
    public bool IsGift(WeaponDefine weapon) => weapon.isCommon == 1 && !TreasureBox.Exists(b => b.gunID == weapon.id);

    /// <summary>All tables by the class of their rows, for tools.</summary>
    public IEnumerable<(Type Row, IList Rows)> All => all.Select(t => (t.RowType, t.Rows));

    /// <summary>Reads a whole file. Throws <see cref="InvalidDataException"/> when it is damaged or two rows of a table share an id.</summary>
    public static TableData Read(byte[] file)
    {
        var reader = new DataReader(file);
        // The header has to be read first: its checksum is compared with that of all bytes behind
        // it, and the reader then stands at the first row. A header that is cut short throws the
        // same type of exception from within the reader.
        if (reader.ReadHeader(BuildID) is var state && state != FileState.OK) throw new InvalidDataException($"combine file crack! ({state})");
        var data = new TableData();
        // Kept as a number because a lambda can't capture the reader, which is a ref struct. For
        // the same reason each pass makes its own span from the array.
        int body = reader.At;
        // Both passes walk the whole body, but each adds rows only to tables that the other skips,
        // so they need no lock.
        var targets = Task.Run(() => data.Read(file.AsSpan(body), targets: true));         // more than all others together, so two read at once
        data.Read(file.AsSpan(body), targets: false);
        // Must come before Index, as the task may still be adding rows. Unlike Wait, this rethrows
        // the task's own exception and not an AggregateException, so callers get the promised
        // InvalidDataException.
        targets.GetAwaiter().GetResult();
        data.Index();
        return data;
    }

    /// <summary>Takes the targets out of a file, or everything else.</summary>
    void Read(ReadOnlySpan<byte> rows, bool targets)
    {
        var reader = new DataReader(rows);
        // One set for each pass, since a HashSet must not be changed by two threads at once. Equal
        // texts are thus one object within a pass, but not across the two.
        var texts = new HashSet<string>(StringComparer.Ordinal);
        // The comparison reads as (table == targetData) == targets: tag 0xA0016 is table 22, the
        // targets, and is read when the flag is true and skipped when it is false; for other
        // tables it is the other way round. The bound is checked before the array is used, so a
        // table number of 28 or more is skipped by its length.
        for (int tag = reader.ReadTag(); tag != -1; tag = reader.ReadTag())
            if (tag >> 16 == (int)FieldType.Row && (tag & 0xFFFF) < all.Length && all[tag & 0xFFFF] == targetData == targets) all[tag & 0xFFFF].Read(ref reader, texts);
            else reader.Skip(tag);
    }

    /// <summary>Makes rows findable that a tool has added.</summary>
    public void Index()
    {
        // Each table clears its index first, so this may run again after any change. When an id
        // comes twice the exception names the row class; the tables behind that one are then not
        // indexed anew.
        foreach (var table in all)
            try { table.Index(); }
            catch (ArgumentException e) { throw new InvalidDataException($"{table.RowType.Name}: {e.Message}", e); }
    }

    /// <summary>The file that reads back as these tables.</summary>
    public byte[] Write()
    {
        // The body is made first because the header in front of it contains its checksum.
        var body = new MemoryStream();
        var to = new BinaryWriter(body);
        for (int i = 0; i < all.Length; i++)
            foreach (var row in all[i].Rows)
            {
                to.Write(TopTag | i);
                // Holds the place of the row's length, which is known only after its fields are
                // written, as those with default values are left out.
                to.Write(0);
                long start = body.Position;
                all[i].Write(row, to);
                long end = body.Position;
                // Goes back to the four bytes before the row. If the first row has only an id, its
                // tag is at 0, its length at 4, start is 8 and end 16: 8 is written at 4, and the
                // position returns to 16. Without that return the next row would overwrite this
                // one.
                body.Position = start - 4;
                to.Write((int)(end - start));
                body.Position = end;
            }
        var file = new MemoryStream();
        var head = new BinaryWriter(file);
        // Writes the length and then the letters, as ReadString expects. The reader counts bytes,
        // which equals text.Length only because ASCII gives one byte for each character.
        void Text(string text)
        {
            head.Write(text.Length);
            head.Write(Encoding.ASCII.GetBytes(text));
        }
        // Magic, version, build id, checksum: ReadHeader takes them in just this order, so a
        // change here needs the same change there.
        Text(DataReader.Magic);
        head.Write(DataReader.CombineFileVersion);
        Text(BuildID);
        Text(DataReader.Checksum(body.ToArray()));
        body.WriteTo(file);
        return file.ToArray();
    }
}

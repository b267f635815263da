/*
 * Checks the binary table files of TableData down to the byte. File builds a whole file around a
 * body of hexadecimal digits, with a header that fits unless a test spoils one part of it, so the
 * reader can be fed rows spelled out by hand. Numbered pins the order of tables and columns,
 * because the numbers in a file are places in that order. The last test goes the other way and
 * sends large tables through Write and Read.
 */
using System.Text;
using tablefile;
using vettle;
using Xunit;

namespace Unit;

public sealed class TableTests
{
    /// <summary>A file around a body given in hexadecimal.</summary>
    static byte[] File(string body, string magic = "TT", int version = 4, string id = TableData.BuildID, string? sum = null)
    {
        // Spaces in a body serve the eye; FromHexString would refuse them.
        var bytes = Convert.FromHexString(body.Replace(" ", ""));
        var stream = new MemoryStream();
        var w = new BinaryWriter(stream);
        // A text is its length as four bytes, lowest first, then its ASCII characters.
        // BinaryWriter's own Write(string) would put a packed length in front and the bytes would
        // no longer match.
        void Text(string text)
        {
            w.Write(text.Length);
            w.Write(Encoding.ASCII.GetBytes(text));
        }
        Text(magic);
        w.Write(version);
        Text(id);
        // The sum covers the body, not the header. Without a given sum the right one is computed,
        // so even a damaged body gets through the header and reaches the row reader.
        Text(sum ?? Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(bytes)));
        w.Write(bytes);
        return stream.ToArray();
    }

    /// <summary>
    /// One row of Sound. The low half of 13000A00 is 0x13, 19, the place of Sound in Numbered
    /// counted from 0; 19000000 says that 25 bytes follow. A column starts with its number and a
    /// kind, two bytes each, the kind being 1 beside whole numbers and 6 beside texts. Column 0
    /// holds 3, column 1 a text of length 1, column 2 holds 0x50, 80: 8 + 9 + 8 = 25 bytes.
    /// </summary>
    const string Bell = "13000A00 19000000 00000100 03000000 01000600 01000000 61 02000100 50000000";

    [Fact]
    public void ASoundIsWrittenByteForByte()
    {
        var data = new TableData();
        data.Sound.Add(new() { ID = 3, name = "a", vol = 80 });
        var file = data.Write();
        // An empty body leaves the header: 4 + 2 for the tag, 4 for the version, twice 4 + 32 for
        // id and sum.
        Assert.Equal(82, File("").Length);
        Assert.Equal(File(Bell), file);
        var back = TableData.Read(file).GetSoundByID(3)!;
        Assert.Equal((3, "a", 80), (back.ID, back.name, back.vol));
    }

    /// <summary>Tables and columns by their numbers, which files of all versions share: ' is a text, ~ a number with a point. New columns come last.</summary>
    const string Numbered = """
        ChallengeData: ID FieldID DecStaminaCnt ConstraintType ConstraintValue Condition Reward_ID_1
        CountryData: id 'CountryCode 'CountyName
        DungonInfo: ID openNumber brokenNumber seeNumber ~posX ~posY ~posZ rowNum
        DungonKinds: ID dungonType bossBox dungonLevels 'gunAwards 'equipAwards talentAward fixedGoldAward
        DungonMap: ID mapContent backgroundHeight
        FieldData: ID RoundFactorGroupID FieldShapeID DefaultPlayerPos 'Mark
        FieldShapeData: ID 'ResourceName 'EnvSoundName 'EnvParticleName 'AttendAnim LoadMethod 'Season
        GameConfig: id ~CrosshairPosition ~CrosshairRotation ~CrosshairScale ~CameraHorizontalFreeRange ~CameraVerticalFreeRange ~HumanHorizontalFreeArea
            ~HumanVerticalFreeArea ~EyeCamReadyFOV ~EyeCamReadyPosZ ~HumanRotRatio ~BulletFlyRatio ~ShootingPreparationSpeed ~ShootingFocusDelay
            ~ShootingFocusDuration ShotgunShrapnels ~ShotgunRange ~ShotgunSensitivity ~CsGunSensitivity
        GameMate: ID 'name orderNum mateSkillType ~skillResult 'iconName equipments 'skillDescription 'resourceName 'givenName
        Language: id 'cnzh 'en 'ar 'pl 'de 'cntw 'ru 'kr 'jp 'fr 'fil 'fi 'nl 'ro 'my 'no 'br 'pt 'se 'sk 'th 'tr 'es 'hu 'it 'idn 'vi
        Level: ID coinsStar1 coinsStar2 coinsStar3 coinsBullet coinsCombo fittedWeapon 'roundTargetIds 'timeTargetPrice 'rewardedItems crownPower ~posX ~posY
            ~posZ ~rotX ~rotY ~rotZ gameType realID ~offsetX ~offsetY ~offsetZ 'attendAnims fov ~shadowPlane ~windMin ~windMax windChange dungonCondition
            'dungonBattleRewards rankTargetScore AttributeTypeData AttributeValueData requireItems 'DropItemFixed 'DropItemRandom 'tip roomWaves fastShooting
        LevelItem: ID itemName itemDesc 'itemIcon itemType itemParam1 ~itemParam2 'PurchaseUIIcon
        MateEquipment: ID 'equipMatName maxFragmentCount 'iconName 'name orderNum rewardFragmentCount 'originDescription
        PurchaseGoods: ID 'ItemList MoneyNumber IsIgnoreAD IsOnlyOne ~PresentPrice ~OriginalPrice Name BuyType PackPos BagType Addition 'Icon 'ProductId
            UnlockLevel
        RankingData: ID LeaderboardLevels
        RankRobot: id 'robotName 'robotSerNum 'robotCountry robotstep stepCount periodNum baseTime
        RankRound: id roundMin roundMax rankTimeLimit1 rankTimeLimit2 rankTimeLimit3 rankTimeLimit4 rankTimeLimit5 rankTimeLimit6
        RewardDatas: ID RewardID 'Name RewardType RewardCount 'RewardIcon RewardWeights
        RoundTarget: ID 'targetIds
        Sound: ID 'name vol
        Talent: ID 'talentName 'talentInfo talentType increaseParam maxLevel
        TalentNum: ID drawMinCount drawMaxCount costPoint 'skillRates
        TargetData: ID 'ResourceName Life ~PosX ~PosY ~PosZ 'CtrlAniFileName Attrib ~CtrlAniStartDelay 'Child 'cNode Material 'Hit 'Death ~CtrlAniSpeed ~Scale
            DieRule ReID ~LeavesAfter monsterPathType
        TargetGroup: ID GroupID TargetID
        TreasureBox: id exchangeType exchangeCount1 exchangeCount2 exchangeCount3 oldexchanageCount fragmentCount1 fragmentCount2 fragmentCount3 gunID
            orderIndex treasureDropType
        Weapon: id originalId 'name price 'srcName 'skin ~shootingPreparationRatio ~bulletFlySpeed ~eyeCamReadyFOV ~eyeCamReadyPosZ ~scopeFOV isCommon grade
            unlockLevel ~displayPrepareSpeed displayBulletSpeed displayScopeFOV weaponType currentcyType clipCapcity orderNum rewardFragmentCount
            maxFragmentCount properties attack ~speed clip ~reload bulletLimit ~restoreSpeed
        WeaponPart: id weaponID partType ~muzzlePos equipLevel 'gameObjectName
        WeaponProperty: ID 'propertyName 'propertyInfo propertyType baseValue ratioType increaseParam cost costRatioType costRatio costMoneyType maxLevel
            AwardWeaponID attributeType
        """;

    /// <summary>
    /// Rebuilds Numbered from the row types by reflection and compares word by word, so a column
    /// that is renamed, moved or inserted fails. A new column goes last in its class and last in
    /// its table above.
    /// </summary>
    [Fact]
    public void NoColumnEverMoves()
    {
        // A generic list counts as what it holds, so a list of int has no sign, like a plain int.
        // What is neither int nor float gets the sign of a text.
        static string Sign(Type type) => type.IsGenericType ? Sign(type.GenericTypeArguments[0]) : type == typeof(int) ? "" : type == typeof(float) ? "~" : "'";
        var found = new List<string>();
        foreach (var (row, _) in new TableData().All)
        {
            found.Add(row.Name.Replace("Define", ":"));
            // GetFields promises no order, so the metadata token, which follows the declarations,
            // supplies it.
            found.AddRange(row.GetFields().Where(static f => !f.IsStatic).OrderBy(static f => f.MetadataToken).Select(static f => Sign(f.FieldType) + f.Name));
        }
        // Splitting at null means at white space, so line breaks and indents in Numbered don't
        // matter.
        Assert.Equal(Numbered.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries), found);
    }

    /// <summary>
    /// The rows before the last spoil one part of the header each and leave the rest right, so the
    /// state has to name that very part.
    /// </summary>
    [Theory]
    [InlineData("TX", 4, TableData.BuildID, null, FileState.InvalidTag)]
    [InlineData("TT", 3, TableData.BuildID, null, FileState.InvalidVersion)]
    [InlineData("TT", 4, "00000000000000000000000000000000", null, FileState.InvalidType)]
    [InlineData("TT", 4, TableData.BuildID, "D41D8CD98F00B204E9800998ECF8427E", FileState.InvalidData)]
    [InlineData("TT", 4, TableData.BuildID, null, FileState.OK)]
    public void TheHeaderTellsWhatIsWrong(string magic, int version, string id, string? sum, FileState state) =>
        Assert.Equal(state, new DataReader(File("", magic, version, id, sum)).ReadHeader(TableData.BuildID));

    /// <summary>
    /// In the second row 0x10 is 16 bytes, two values for column 0; the two bytes left over are too
    /// few for another row head of 8. In the third, Sound has no column 7, and its 4 + 4 + 1 bytes
    /// must be skipped exactly for the id behind it to be found. In the fourth, table 0x63, 99, is
    /// stepped over by its length, 2. A missing name is an empty text, not null.
    /// </summary>
    [Theory]
    [InlineData("13000A00 00000000", 0, "")]                                                        // a row without columns keeps its defaults
    [InlineData("13000A00 10000000 00000100 05000000 00000100 06000000 0000", 6, "")]               // the last value counts; crumbs at the end don't
    [InlineData("13000A00 19000000 07000600 01000000 78 00000100 05000000 01000600 00000000", 5, "")]     // a column of later versions
    [InlineData("63000A00 02000000 FFFF 13000A00 08000000 00000100 05000000", 5, "")]               // a table of later versions
    [InlineData("13000A00 0B000000 01000600 03000000 615C6E", 0, "a\\n")]                           // stays two characters
    public void OddRowsAreRead(string body, int id, string name)
    {
        var row = Assert.Single(TableData.Read(File(body)).Sound);
        Assert.Equal((id, name), (row.ID, row.name));
    }

    /// <summary>
    /// The sums fit here, so it is the rows that must be refused. The first has 6 bytes: 4 for the
    /// column head and 2 of the 4 its number needs. Throws wants this very exception type, so an
    /// index error from reading too far would fail the test.
    /// </summary>
    [Theory]
    [InlineData("13000A00 06000000 00000100 0500")]         // a number beyond the end of its row
    [InlineData("13000A00 FFFFFF00 00000100 05000000")]     // a row beyond the end of the file
    [InlineData("13000A00 08000000 01000600 FFFFFFFF")]     // a text of negative length
    [InlineData(Bell + Bell)]                               // two rows of one id
    public void DamagedFilesAreRefused(string body) => Assert.Throws<InvalidDataException>(() => TableData.Read(File(body)));

    [Fact]
    public void AFullSetReadsBackAndFindsItsRows()
    {
        var data = new TableData();
        for (int i = 1; i <= 8000; i++)
            data.TargetData.Add(new() { ID = i, ResourceName = "bottle", PosX = i * .5f, Child = "1#2", CtrlAniFileName = "slide", Scale = 1 });
        for (int i = 1; i <= 473; i++)
            data.Level.Add(new() { ID = i, roundTargetIds = "1&2|3", DropItemRandom = ["1#2", "2#1"], requireItems = [4, 5, 6], windMax = 2.5f });
        var file = data.Write();
        var back = TableData.Read(file);
        // Equal bytes stand for equal rows, which saves comparing field by field. Writing data a
        // second time also shows that Write leaves it intact.
        Assert.Equal(data.Write(), back.Write());
        Assert.Equal([4, 5, 6], back.GetLevelByID(473)!.requireItems);
        // No weapon was added: an id that is missing gives null, or the very object handed in as a
        // fallback.
        Assert.Null(back.GetWeaponByid(1));
        var other = new WeaponDefine();
        Assert.Same(other, back.GetWeaponByid(1, other));
    }
}

/*
 * Checks the rules that Sources applies to the game's content of levels and tables. The
 * constructor copies part of the real content into a temporary folder; a test then edits files
 * there, builds a new Sources on the folder and looks at its Complaints, or at the Tables when the
 * content should be accepted. Edits must therefore come before Sources is constructed. The
 * original content is only read, and Dispose deletes the copy. Most complaints are compared with
 * file name and line number, so moving a line in a sample level changes what a test must expect.
 */
using System.Text.RegularExpressions;
using Engine;
using Tables;
using vettle;
using Xunit;

namespace Unit;

/// <summary>Breaks real content in one place at a time, and hears where and why: a few chapters stand for all.</summary>
public sealed class RuleTests : IDisposable
{
    static readonly string content = Path.Combine(Content.Root, "content");

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public RuleTests()
    {
        // Prefixes of the relative paths to copy. Tests may only edit what these let through: for
        // instance 061.txt to 070.txt come with the chapter levels/07-, and 599.txt is written
        // into the tower folder.
        string[] parts = ["tables/", "levels/kinds.csv", "levels/01-", "levels/02-", "levels/07-", "levels/tower/", "targets/Prefabs/AnimationClips/"];
        foreach (string file in Directory.GetFiles(content, "*", SearchOption.AllDirectories))
        {
            string name = Path.GetRelativePath(content, file), copy = Path.Combine(folder, name);
            if (!parts.Any(p => name.StartsWith(p))) continue;
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>The file of this name, in whatever folder.</summary>
    string Find(string name) => Assert.Single(Directory.GetFiles(folder, name, SearchOption.AllDirectories));

    [Fact]
    public void TheContentIsSoundAndReadsBack()
    {
        // This reads the whole original content, not the copy, so a mistake in any chapter appears
        // here. Writing the tables and reading them back also covers the binary format before
        // single values are checked.
        var sources = new Sources(content);
        Assert.Empty(sources.Complaints);
        var tables = TableData.Read(sources.Tables.Write());
        Assert.True(GamePredata.IsUsable(tables.GetGameConfigByid(1)));
        var power = tables.GetWeaponPropertyByID(23)!;
        Assert.Equal((5, 5, 6), (power.baseValue, power.increaseParam, power.maxLevel));
        Assert.Equal([1, 2, 3, 4], tables.WeaponPart.Where(p => p.weaponID == 1).Select(p => p.equipLevel));
        Assert.Equal(tables.GetLanguageByid(50001)!.en, tables.GetLanguageByid(50001)!.vi);
    }

    [Fact]
    public void ASeasonMayBeginInTheMiddleOfAnIsland()
    {
        string level = Find("061.txt");
        // The edit depends on the exact spacing and line end in 061.txt, because Replace leaves
        // the text as it is when it finds no match.
        File.WriteAllText(level, File.ReadAllText(level).Replace("season  spring\n", ""));
        Assert.Empty(new Sources(folder).Complaints);
    }

    [Fact]
    public void AWeaponComesWithTheLevelThatItsRowNames()
    {
        string path = Find("Weapon.csv");
        // Moves the weapon's level from 70 to 90. In the expected list below, the seventh entry is
        // 0 and the ninth is 16.
        File.WriteAllText(path, File.ReadAllText(path).Replace("red-fox,1,70,", "red-fox,1,90,"));
        // Apply and UIManager take no tables as arguments, so the edited ones go into the shared
        // DataManager, and the earlier ones are put back at the end.
        var before = DataManager.Instance.csvData;
        DataManager.Instance.csvData = new Sources(folder).Tables;
        ContrastTest.Apply(108);
        Assert.Equal([11, 7, 0, 0, 0, 2, 0, 0, 16, 25], UIManager.rewardWeaponList.Take(10));
        Assert.True(UIManager.IsNewSettleWeapon(39) && !UIManager.IsNewSettleWeapon(31));
        DataManager.Instance.csvData = before;
    }

    [Fact]
    public void ATargetStandsWhereItsLineSays()
    {
        // Targets are numbered in the order of their lines, from 10001 for level 1: drone 10001,
        // bottle 10002, plate 10003, vase 10004, plate 10005, fence 10006. A line with + becomes a
        // child on the named node, and one with > becomes the ReID of the target above it.
        File.WriteAllText(Find("001.txt"), """
            field Bake_Military2
            weapon rifle
            shots 7
            scores 10 20 30
            coins 1 2 3
            first coins 500
            fov 35
            signs 70
            promise size 2
            [round]
            drone  at 4 20.75 60   size 2   speed .5 after 3   alone
            + hook bottle at 0 -2 0
            + tail plate  at 1 0 0
            > vase at 0 0 10
            plate at 0 12.75 10 life 2
            fence at 0 0 50
            """);
        var sources = new Sources(folder);
        Assert.Empty(sources.Complaints);
        var drone = sources.Tables.GetTargetDataByID(10001)!;
        // The height in the file is 20.75 and the stored one 8, so 12.75 is taken off; the depth
        // is divided by 1.479, which is why it is compared with a tolerance.
        Assert.Equal((4, 8, 2, 64), (drone.PosX, drone.PosY, drone.Scale, drone.Attrib));
        Assert.Equal((.5f, 3), (drone.CtrlAniSpeed, drone.CtrlAniStartDelay));
        Assert.Equal(60 / 1.479f, drone.PosZ, .05f);
        Assert.Equal(("10002#10003", "hook#tail", 2, 10004), (drone.Child, drone.cNode, drone.DieRule, drone.ReID));
        // Only the three targets that stand by themselves belong to the round; children and the
        // ReID target are reached through the drone.
        Assert.Equal(("10001&10005&10006", "1:1:500"), (sources.Tables.Level[0].roundTargetIds, sources.Tables.Level[0].rewardedItems));
        Assert.Equal([10001, 10005, 10006], sources.Tables.TargetGroup.Where(g => g.GroupID == 1).Select(g => g.TargetID));
        Assert.Equal("30|50|70", sources.Tables.FieldData[0].Mark);
    }

    [Theory]
    [InlineData("plate at 0 0 30", 20_000, "001.txt(10003): error: a level has 9999 targets at most")]
    [InlineData("signs 2000000000", 1, "001.txt(4): error: signs stand from 30 to 200")]
    public void MoreTargetsThanALevelCanHaveAreRefusedAtOnce(string line, int times, string complaint)
    {
        File.WriteAllLines(Find("001.txt"), ["field Bake_Military2", "weapon rifle", .. times == 1 ? ["promise size 2"] : (string[])["[round]"], .. Enumerable.Repeat(line, times)]);
        Assert.EndsWith(complaint, Assert.Single(new Sources(folder).Complaints));
    }

    [Fact]
    public void ATableHasRows()
    {
        foreach (string file in Directory.GetFiles(folder + "/tables"))
        {
            string text = File.ReadAllText(file);
            File.WriteAllLines(file, text.Split('\n').SkipWhile(static l => l.StartsWith('#')).Take(1));
            Assert.Contains(new Sources(folder).Complaints, c => c.EndsWith($"{Path.GetFileName(file)}(1): error: the table has no rows"));
            File.WriteAllText(file, text);
        }
    }

    [Theory]
    [InlineData("promise", false, "")]
    [InlineData("#", false, "498.txt(19): error: the line promise is missing")]
    [InlineData("promise", true, "498.txt(1): error: level 490 has the same field and stands")]
    public void ALevelMayComeBeforeThoseBelowItButNotLookLikeThem(string promise, bool hasTwin, string complaint)
    {
        string text = File.ReadAllText(Find("005.txt"));
        // Replacing the word with # turns the promise line into a comment. In the other cases the
        // word is replaced by itself and the text stays that of level 5.
        File.WriteAllText(folder + "/levels/07-rush-hour/498.txt", text.Replace("promise", promise));            // the map will end before
        if (hasTwin) File.WriteAllText(folder + "/levels/07-rush-hour/490.txt", text);
        var complaints = new Sources(folder).Complaints;
        // The empty complaint needs its own branch: Single would fail on an empty list, and every
        // text ends with an empty string.
        if (complaint == "") Assert.Empty(complaints);
        else Assert.EndsWith(complaint, Assert.Single(complaints));
    }

    [Fact]
    public void ALevelHasOneFile()
    {
        // Find runs before the copy is made; afterwards it would meet two files of this name and
        // fail. The complaint falls on the tower file and names the other one as the earlier
        // holder of the number.
        File.Copy(Find("062.txt"), folder + "/levels/tower/062.txt");
        Assert.Matches("levels/tower/062.txt\\(1\\): error: .*levels/07-rush-hour/062.txt\\(1\\) is level 62, too", Assert.Single(new Sources(folder).Complaints));
    }

    /// <summary>
    /// The first case gives all friends the same name, the second keeps each name through $1 but
    /// replaces the rest of the line with one place, and the third names a target that does not
    /// exist. The first two can only be judged over the whole chapter and are reported at its last
    /// level, 70.
    /// </summary>
    [Theory]
    [InlineData(@"friend-[\w-]+", "friend-waving", "levels/07-rush-hour/070.txt(1): error: the friend does the same thing in all ten levels")]
    [InlineData(@"(friend-\S+).*", "$1 at 0 0 50", "levels/07-rush-hour/070.txt(1): error: the friend stands where she stood in 61 and")]
    [InlineData(@"friend-[\w-]+", "friend-juggling", "070.txt(28): error: there is no target friend-juggling")]
    public void TheFriendIsNoStatue(string what, string instead, string complaint)
    {
        foreach (string file in Enumerable.Range(61, 10).Select(n => Find($"{n:000}.txt")))
            File.WriteAllText(file, Regex.Replace(File.ReadAllText(file), what, instead));
        Assert.Contains(new Sources(folder).Complaints, c => c.Contains(complaint));
    }

    [Theory]
    [InlineData("mode dungeon\ngoal 40\npays 200 10", "")]
    [InlineData("mode ranking\ngoal 40", "")]
    [InlineData("mode dungeon\npays 200 10", "it needs a goal")]
    [InlineData("mode ranking\ngoal 40\npays 200 10", "pays coins and talent points")]
    [InlineData("mode ranking\ngoal 50", "gold takes 50, but ordinary hits bring 40 and weapons 0")]
    [InlineData("goal 40", "only a level of the modes")]
    public void ALevelBesideTheMapHasOneGoal(string words, string complaint)
    {
        // Four plates bring 40 points, ten each. A goal of 40 is therefore just within reach,
        // while the case with 50 is refused.
        File.WriteAllText(folder + "/levels/tower/599.txt", $"{words}\nfield Bake_Harbour\nweapon rifle\nshots 10\n[round]\n" +
            string.Concat(Enumerable.Range(0, 4).Select(i => $"plate at {i * 4} 9 30\n")));
        var sources = new Sources(folder);
        if (complaint != "") Assert.Contains(sources.Complaints, c => c.Contains(complaint));
        else
        {
            Assert.Empty(sources.Complaints);
            var (level, rules) = (sources.Tables.GetLevelByID(599)!, sources.Tables.GetChallengeDataByID(599)!);
            // A dungeon keeps its goal in dungonCondition and a ranking level in rankTargetScore;
            // the other stays 0, so the sum is 40 for both. Only the dungeon has rewards, built
            // from the two numbers after pays.
            Assert.Equal((2, 40, 40), (level.gameType, level.dungonCondition + level.rankTargetScore, rules.Condition[2]));
            Assert.Equal(level.dungonCondition > 0 ? ["0:0:200", "0:3:10"] : [], level.dungonBattleRewards);
        }
    }

    // A level of each kind, in the place of the first three.
    const string Plates = """
        # The first shot.
        field   Bake_Military2
        weapon  rifle
        shots   5
        scores  10 20 30
        coins   80 50 70
        promise size 5

        [round]
        post    at -3.6 9.5 22
        + plate size .66
        post    at 0.3 11.1 25
        + plate size .75
        post    at 3.9 9 22
        + plate size .66
        """;

    /// <summary>
    /// The second sample has two rounds and a crown, for the cases on empty rounds and combos. It
    /// shares its field with the other two samples, because the three levels of an island must
    /// agree on it.
    /// </summary>
    const string Waves = """
        field   Bake_Military2
        weapon  shotgun
        shots   9
        scores  20 30 40
        coins   80 50 75
        crown   2
        promise size 2
        [round]
        plate   at 0 2 40
        vase    at 5 2 40
        [round]
        bottle  at 0 2 40
        bottle  at 5 2 40
        """;

    const string Payday = """
        field   Bake_Military2
        weapon  shotgun
        seconds 25
        scores  5 10 15
        coins   85 50 75
        crown   1
        promise size 2
        [round]
        vase    at -8.7 2.1 42.6   pays 20
        duck    at -1 14.5 113.5   pays 60   move bob
        """;

    /// <summary>
    /// Each case gives a file, the text to look for, its replacement and a part of the complaint.
    /// Example: three plates of ten points make the 30 for gold in 001.txt, so 31 is out of reach
    /// and two shots are too few. In Weapon.csv, "100 10 6" means 100 plus six steps of 10, the 160
    /// that the complaint compares with 445. A leading line break in the search text ties it to the
    /// start of a row.
    /// </summary>
    [Theory]
    [InlineData("001.txt", "+ plate", "+ plte", "levels/01-little-wheel/001.txt(11): error: there is no target plte")]
    [InlineData("001.txt", "size .66", "size x", "levels/01-little-wheel/001.txt(11): error: x is no number")]
    [InlineData("001.txt", "size .66", "size 6,6", "levels/01-little-wheel/001.txt(11): error: 6,6 is no number")]
    [InlineData("001.txt", "size .66", "size NaN", "levels/01-little-wheel/001.txt(11): error: NaN is no number")]
    [InlineData("001.txt", "size .66", "size 660", "levels/01-little-wheel/001.txt(11): error: 660 is not from 0 to 200")]
    [InlineData("001.txt", "[round]", "[round]\nplate", "levels/01-little-wheel/001.txt(10): error: plate needs a place")]
    [InlineData("001.txt", "shots   5", "shots   2", "levels/01-little-wheel/001.txt(1): error: gold takes 3 shots, and there are 2")]
    [InlineData("001.txt", "10 20 30", "10 20 31", "levels/01-little-wheel/001.txt(1): error: gold takes 31, but ordinary hits bring 30 and weapons 0")]
    [InlineData("001.txt", "10 20 30", "10 30 30", "its three scores must rise")]
    [InlineData("001.txt", "[round]", "power 15\n[round]", "recommended power alone wins a medal")]
    [InlineData("001.txt", "[round]", "[round]\nkey at 0 0 50", "have one key, and no others")]
    [InlineData("001.txt", "[round]", "items 901 777\n[round]", "there is no item 777")]
    [InlineData("001.txt", "[round]", "first weapon 777\n[round]", "the first win brings coins or a weapon that there is")]
    [InlineData("001.txt", "[round]", "[round]\nplate at 0 0 50\n[round]", "only shotgun levels")]
    [InlineData("001.txt", "promise size", "promise sise", "a level promises no sise")]
    [InlineData("001.txt", "weapon", "season flood\nweapon", "levels/01-little-wheel/001.txt(3): error: there is no flood in Bake_Military2")]
    [InlineData("001.txt", "size .66", "size .66 leaves 5", "not the time of those who leave")]
    [InlineData("002.txt", "[round]", "[round]\n[round]", "an empty round")]
    [InlineData("002.txt", "crown   2", "", "a combo of 1 to 6")]
    [InlineData("002.txt", "Bake_Military2", "Bake_Harbour", "levels/01-little-wheel/002.txt(1): error: the three levels of an island")]
    [InlineData("001.txt", "[round]", "[round]\nfriend at -3.6 9.5 22", "levels/01-little-wheel/001.txt(10): error: the friend stands too close")]
    [InlineData("003.txt", "pays 20", "pays 2.5", "levels/01-little-wheel/003.txt(9): error: 2.5 is no Int32")]
    [InlineData("003.txt", "pays 20", "gives some", "levels/01-little-wheel/003.txt(9): error: some is no Int32")]
    [InlineData("003.txt", "weapon  shotgun", "weapon  rifle", "a timed level is one for the shotgun")]
    [InlineData("003.txt", "seconds 25", "shots 25", "targets pay on timed levels, and only there")]
    [InlineData("003.txt", "move bob", "move away", "there is no movement away")]
    [InlineData("Weapon.csv", "Tin Whistler", "Pea Rifle", "tables/Weapon.csv(4): error: the name is a key")]
    [InlineData("Weapon.csv", "\n11,11,", "\n5,5,", "old saves know this number")]
    [InlineData("Weapon.csv", "\n11,11,", "\n23,11,", "Weapon")]
    [InlineData("Weapon.csv", "455 10 6", "100 10 6", "improved to the end it has 160, and an earlier one 445")]
    [InlineData("Weapon.csv", "455 10 6", "455 10 7", "at most six steps")]
    [InlineData("Weapon.csv", "tin-whistler,1,10,", "tin-whistler,1,20,", "one at a time")]
    [InlineData("Weapon.csv", "price", "prize", "there is no column prize")]
    [InlineData("LevelItem.csv", "\n901,", "\n801,", "share one row of numbers")]
    [InlineData("LevelItem.csv", "hourglass,4", "hourglass,2", "does nothing")]
    [InlineData("TreasureBox.csv", "2,2,2,805", "2,2,1,805", "the three boxes must hold the whole of 805")]
    [InlineData("PurchaseGoods.csv", "902,3", "999,3", "tables/PurchaseGoods.csv(3): error: it holds three of each item")]
    [InlineData("PurchaseGoods.csv", ",810,", ",8100,", "no more than a level with gold")]
    [InlineData("Language.csv", "50102,", "59102,", "there is no text 50102")]
    [InlineData("DungonInfo.csv", "\n7,", "\n99,", "tables/DungonInfo.csv(9): error: discs are numbered in a row, so this is 7")]
    [InlineData("DungonInfo.csv", "\n7,8", "\n7,88", "tables/DungonInfo.csv(9): error: there is no disc 88")]
    [InlineData("GameConfig.csv", "0.5 0.5 0.5", "0.5 0.5", "GameConfig needs a row 1")]
    [InlineData("Sound.csv", "BGM_LOBBY,1", "BGM_LOBBY,80", "tables/Sound.csv(4): error: vol is 1")]
    public void ABrokenRuleIsToldWithItsPlace(string file, string old, string broken, string complaint)
    {
        // All three samples are written before the edit, so the line numbers in the cases refer to
        // them and not to the real levels.
        File.WriteAllText(Find("001.txt"), Plates);
        File.WriteAllText(Find("002.txt"), Waves);
        File.WriteAllText(Find("003.txt"), Payday);
        string path = Find(file), text = File.ReadAllText(path);
        int at = text.IndexOf(old, StringComparison.Ordinal);
        File.WriteAllText(path, text[..at] + broken + text[(at + old.Length)..]);
        // Contains, not Single, because one broken value can violate several rules at once.
        Assert.Contains(new Sources(folder).Complaints, c => c.Contains(complaint));
    }
}

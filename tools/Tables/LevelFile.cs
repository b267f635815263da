using System.Numerics;
using Engine;
using vettle;

namespace Tables;

/// <summary>A kind of target, as levels name it.</summary>
public sealed class TargetKind
{
    public string name = "", model = "";
    public int life = 1;
    public EnvMaterials material;
    /// <summary>Points at its edge, for an ordinary hit, and in its best zone; none for what no medal needs.</summary>
    public int[] pays = [];
    public bool isFriend;
}

/// <summary>
/// Reads a level. Its number is the name of the file. First come the rules, then the rounds with a line for each target:
/// <code>
/// field   Bake_Military2
/// weapon  rifle
/// shots   7
/// scores  20 35 50
///
/// [round]
/// plate   at 4 9 60   move swing   speed 1.5
/// + bottle at 2 0 0
/// + hook  bottle   at 0 -2 0
/// &gt; drone at 0 20 70
/// </code>
/// Places are in the field, where the player stands at 0: right, height, distance. An "eye" elsewhere, or one that "looks" to a side, takes them along. What begins with "+" stands on the
/// target above, or hangs on a node of it; what begins with ">" takes its place when it falls. In the night shift, "+" is
/// somebody who comes only as long as the one above stands, and falls with him, and ">" is what he leaves behind.
/// </summary>
sealed class LevelFile
{
    /// <summary>The node of every target that its movement moves: what stands on it hangs there.</summary>
    public const string Moved = "way";

    /// <summary>No number of a target is larger: the farthest stand at 150.</summary>
    const float Far = 200;

    const int FirstSign = 30, SignStep = 20;
    const int Most = 9999;                  // targets: their numbers follow that of the level

    readonly Sources sources;
    readonly string file;
    readonly LevelDefine level = new() { fov = 50, posY = Sources.Eye };
    readonly ChallengeDataDefine rules = new();
    readonly FieldDataDefine field = new() { DefaultPlayerPos = [0, 0, 0] };
    readonly List<string> rounds = [], prices = [];
    readonly int number;
    string mode = "";
    int targets, line;
    bool isPromised;
    TargetDataDefine? last;

    public LevelFile(Sources sources, string file)
    {
        (this.sources, this.file) = (sources, file);
        if (!int.TryParse(Path.GetFileNameWithoutExtension(file), out number)) throw Wrong("the file must be named by the level's number");
        level.ID = rules.ID = rules.FieldID = field.ID = field.RoundFactorGroupID = number;
    }

    ContentException Wrong(string text) => new(file, line, text);

    public void Read()
    {
        if (sources.Tables.Level is [.., var before] && before.ID == number) throw new ContentException(file, 1, $"{sources.PlaceOf(before)} is level {number}, too");
        foreach (string raw in sources.LinesOf(file))
        {
            line++;
            string text = $" {raw}".Split(" #")[0].Trim();      // a # inside a word is part of it
            if (text != "") sources.Try(() => ReadLine(text));  // what is wrong with it takes nothing from the others
            if (targets > Most) throw Wrong($"a level has {Most} targets at most");
        }
        level.roundTargetIds = string.Join('|', rounds);
        level.timeTargetPrice = string.Join('|', prices);
        var tables = sources.Tables;
        sources.Add(tables.Level, level, Sources.Place(file, 1));
        sources.Add(tables.ChallengeData, rules, Sources.Place(file, 1));
        sources.Add(tables.FieldData, field, Sources.Place(file, 1));
        if (mode is "dungeon" or "ranking" && rules.Condition.Count == 0) throw Wrong("it needs a goal");
        if (mode == "" && !isPromised) throw Wrong("the line promise is missing");
    }

    void ReadLine(string text)
    {
        if (text == "[room]")
        {
            if (mode != "combat") throw Wrong("only the night shift has rooms");
            level.roomWaves.Add(0);
        }
        else if (text == "[round]")
        {
            rounds.Add("");
            if (level.roomWaves.Count > 0) level.roomWaves[^1]++;
        }
        else if (rounds.Count == 0 && level.roomWaves.Count == 0) ReadRule(text.Split(' ', 2, StringSplitOptions.TrimEntries));
        else ReadTarget(new(text.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
    }

    T Value<T>(string text)
    {
        try { return (T)Fields.Parse(text, typeof(T))!; }
        catch (FormatException e) { throw Wrong(e.Message); }
    }

    void ReadRule(string[] words)
    {
        if (words is not [var word, var text]) throw Wrong($"{words[0]} needs a value");
        switch (word)
        {
            case "field":
                var shape = sources.Tables.FieldShapeData.Find(f => f.ResourceName == text && f.Season == "") ?? throw Wrong($"there is no field {text}");
                field.FieldShapeID = shape.ID;
                break;
            case "season":
                string place = sources.Tables.FieldShapeData.Find(f => f.ID == field.FieldShapeID)?.ResourceName ?? throw Wrong("a season comes after its field");
                field.FieldShapeID = sources.Tables.FieldShapeData.Find(f => f.ResourceName == place && f.Season == text)?.ID
                    ?? throw Wrong($"there is no {text} in {place}");
                break;
            case "weapon":
                level.fittedWeapon = (int)(text switch
                {
                    "rifle" => Global.WeaponType.Riflt,
                    "shotgun" => Global.WeaponType.Shotgun,
                    "crank" when mode == "combat" => Global.WeaponType.Machinegun,
                    _ => throw Wrong("the weapon is a rifle or a shotgun"),
                });
                break;
            case "shots" or "seconds":
                rules.ConstraintType = (int)(word == "shots" ? Global.Enum_ConstraintType.Count : Global.Enum_ConstraintType.Time);
                rules.ConstraintValue = Value<int>(text);
                break;
            case "scores": rules.Condition = Value<List<int>>(text); break;
            case "coins":
                if (Value<int[]>(text) is not [var copper, var silver, var gold]) throw Wrong("coins are three numbers");
                (level.coinsStar1, level.coinsStar2, level.coinsStar3) = (copper, silver, gold);
                break;
            case "mode":
                if (text is not ("dungeon" or "ranking" or "combat")) throw Wrong($"there is no mode {text}");
                mode = text;
                level.gameType = (int)Global.GameType.DungeonExpedition;    // keeps it off the map
                break;
            case "goal":
                int goal = Value<int>(text);
                rules.Condition = [goal / 3, goal * 2 / 3, goal];
                if (mode == "dungeon") level.dungonCondition = goal;
                else if (mode == "ranking") level.rankTargetScore = goal;
                else throw Wrong("only a level of the modes dungeon and ranking has one goal");
                break;
            case "pays":
                if (mode != "dungeon" || Value<int[]>(text) is not [var dollars, var points]) throw Wrong("a level of the dungeon pays coins and talent points");
                level.dungonBattleRewards = [$"0:{(int)Global.DungonRewardType.Gold}:{dollars}", $"0:{(int)Global.DungonRewardType.TalentPoint}:{points}"];
                break;
            case "first":
                level.rewardedItems = text.Split(' ') switch
                {
                    ["coins", var coins] => $"{(int)Global.RewardedItemType.CurrencyItem}:{(int)Global.CurrencyType.Dollar}:{Value<int>(coins)}",
                    ["weapon", var id] when sources.Tables.Weapon.Exists(w => w.id == Value<int>(id)) => $"{(int)Global.RewardedItemType.WeaponItem}:{id}:1",
                    _ => throw Wrong("the first win brings coins or a weapon that there is"),
                };
                break;
            case "crown": level.crownPower = Value<int>(text); break;
            case "power": (level.AttributeTypeData, level.AttributeValueData) = ([6], [Value<int>(text)]); break;
            case "fov": level.fov = Value<int>(text); break;
            case "eye":
                var at = Value<Vector3>(text);
                (level.posX, level.posY, level.posZ) = (at.X, at.Y, at.Z);
                break;
            case "looks":
                var angles = Value<Vector3>(text);
                (level.rotX, level.rotY, level.rotZ) = (angles.X, angles.Y, angles.Z);
                break;
            case "shadow": level.shadowPlane = Value<float>(text); break;
            case "wind":
                if (Value<int[]>(text) is not [var weakest, var strongest, var every]) throw Wrong("wind is from, to, and after how many shots it turns");
                (level.windMin, level.windMax, level.windChange) = (weakest, strongest, every);
                break;
            case "rides":
                if (text != "last") throw Wrong("one rides along with the last shot, or with all of them");
                level.fastShooting = 1;
                break;
            case "signs":
                int farthest = Value<int>(text), count = (farthest - FirstSign) / SignStep + 1;
                if (farthest is < FirstSign or > (int)Far) throw Wrong($"signs stand from {FirstSign} to {Far}");
                field.Mark = string.Join('|', Enumerable.Range(0, count).Select(i => FirstSign + i * SignStep));
                break;
            case "items": level.requireItems = Value<List<int>>(text); break;
            case "boxes": level.DropItemRandom = Value<List<string>>(text); break;
            case "tip": level.tip = text; break;
            case "opens": level.attendAnims = Value<List<string>>(text); break;
            case "promise":                                 // what players see; tests/levels/fair.csx measures it
                isPromised = true;
                foreach (string[] pair in text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Chunk(2))
                    if (pair is not ["size" or "speed" or "window" or "near" or "far" or "guard" or "misses", var value] || Value<float>(value) < 0)
                        throw Wrong($"a level promises no {string.Join(' ', pair)}");
                break;
            default: throw Wrong($"a level has no {word}");
        }
    }

    // ---------------------------------------------------------------- targets

    void ReadTarget(Queue<string> words)
    {
        string first = words.Dequeue();
        string Next(string what) => words.TryDequeue(out string? word) ? word : throw Wrong($"{what} is missing");
        string? node = first == "+" ? Moved : null;
        if (first is "+" or ">") first = Next("the target");
        else last = null;
        if (node != null && words.TryPeek(out string? next) && sources.Kinds.ContainsKey(next)) (node, first) = (first, words.Dequeue());
        if (!sources.Kinds.TryGetValue(first, out var kind)) throw Wrong($"there is no target {first}");

        var target = new TargetDataDefine
        {
            ID = number * 10000 + ++targets, ResourceName = kind.model, Material = (int)kind.material,
            Life = kind.isFriend && number >= Openings.FriendFalls && mode == "" ? 1 : kind.life,
            Attrib = level.IsForShotgun ? 4 : 2, Scale = 1, CtrlAniSpeed = 1,
        };
        bool isPlaced = node != null;
        while (words.TryDequeue(out string? word))
            switch (word)
            {
                case "at":
                    isPlaced = true;
                    Put(target, new(Number(-Far), Number(-Far), Number(node == null ? 0 : -Far)), node != null);
                    break;
                case "size": target.Scale = Number(); break;
                case "move":
                    target.CtrlAniFileName = Next("the movement");
                    if (!sources.Movements.Contains(target.CtrlAniFileName))
                        throw Wrong($"there is no movement {target.CtrlAniFileName}");
                    break;
                case "speed": target.CtrlAniSpeed = Number(); break;
                case "after": target.CtrlAniStartDelay = Number(); break;
                case "leaves": target.LeavesAfter = Number(); break;
                case "way":
                    isPlaced = true;
                    target.monsterPathType = (int)Number();
                    break;
                case "life": target.Life = (int)Number(); break;
                case "pays": Pay(Global.CurrencyType.Dollar); break;
                case "gives": Pay(Global.CurrencyType.Diamond); break;          // diamonds, in place of coins
                case "stays": target.Attrib = 0; break;         // hits don't hurt it
                case "through": target.Attrib = 4; break;       // a shot goes on behind it
                case "alone": target.Attrib = 64; break;        // one such target shows itself at a time
                default: throw Wrong($"a target has no {word}");
            }
        if (!isPlaced) throw Wrong($"{first} needs a place: at, and three numbers");

        void Pay(Global.CurrencyType kind) => prices.Add($"{target.ID}:{(int)kind}:{Value<int>(Next("a number"))}");

        float Number(float least = 0)
        {
            float number = Value<float>(Next("a number"));
            return number >= least && number <= Far ? number : throw Wrong($"{number} is not from {least} to {Far}");
        }

        sources.Add(sources.Tables.TargetData, target, Sources.Place(file, line));
        if (node != null) Hang(target, node);
        else if (last != null) (last.DieRule, last.ReID) = (mode == "combat" ? 0 : 2, target.ID);
        else
        {
            rounds[^1] += (rounds[^1] == "" ? "" : "&") + target.ID;
            var member = new TargetGroupDefine { ID = target.ID, GroupID = number, TargetID = target.ID };
            sources.Add(sources.Tables.TargetGroup, member, Sources.Place(file, line));
        }
        if (node == null) last = target;
    }

    /// <summary>Tables measure from the eye, and distances for the ordinary angle of view; children from their node.</summary>
    void Put(TargetDataDefine target, Vector3 at, bool isChild) =>
        (target.PosX, target.PosY, target.PosZ) = (at.X, at.Y - (isChild ? 0 : Sources.Eye), at.Z / Depth(level.fov));

    /// <summary>How much farther away things stand for an angle of view than for the ordinary one.</summary>
    public static float Depth(int fov) => 9.326154f / (MathF.Tan(fov * MathF.PI / 360) * 20);

    void Hang(TargetDataDefine child, string node)
    {
        if (last == null) throw Wrong("there is no target above to hang it on");
        if (child.LeavesAfter == 0) child.LeavesAfter = last.LeavesAfter;
        bool isFirst = last.Child == "";
        last.Child += (isFirst ? "" : "#") + child.ID;
        if (mode == "combat") return;                       // he has a way of his own
        last.cNode += (isFirst ? "" : "#") + node;
    }
}

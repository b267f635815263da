/*
 * Checks the filled tables for levels that can't be won, look too much alike or break a rule of
 * play, and hands each condition to Must with the row it is about. Check is the way in: first the
 * targets, then each level with its rules and its field, and last the levels of the map against
 * one another. Roots gives the targets a level starts with; from there Family follows children and
 * replacements to all that can be hit, and Standing only those children whose place can be
 * reckoned.
 */
using System.Numerics;
using vettle;

namespace Tables;

/// <summary>The rules of levels and their targets.</summary>
sealed class LevelRules(Sources sources, Action<object, bool, string> Must)
{
    /// <summary>
    /// The one attribute type that Rewards accepts; the line "power" of a level file writes the
    /// same 6.
    /// </summary>
    const int Power = 6;
    const int FewSteps = 4;                     // that everybody has paid before the next gift
    const string Jug = "Hangingtarget";     // one hit brings down all that hang
    const int Glass = 4;                    // lets a shot through to what stands behind it
    const float Heart = 3.7f;               // height of the friend's
    /// <summary>
    /// Kinds that Stands passes over: one of them more or less doesn't make two levels different.
    /// </summary>
    static readonly string[] guests = ["drum", "hive", "key", "key-flying"];
    const float FriendsDistance = .7f;      // in degrees: closer by, good shots harm her

    readonly TableData tables = sources.Tables;
    /// <summary>
    /// Filled at construction, so the targets must be in the table by then. Two with the same ID
    /// throw here, and an ID that is missing throws where it is looked up.
    /// </summary>
    readonly Dictionary<int, TargetDataDefine> targets = sources.Tables.TargetData.ToDictionary(t => t.ID);

    public void Check()
    {
        foreach (var target in tables.TargetData)
        {
            Must(target, target is { Life: >= 1, Scale: > 0, CtrlAniSpeed: > 0 }, "life, size and speed are above 0");
            Must(target, target.Attrib is 0 or 1 or 2 or 4 or 8 or 16 or 32 or 48 or 64 or 128, "Attrib is one value, never a sum");
        }
        for (int i = 0; i < tables.Level.Count; i++)
        {
            // The three tables are read by one index: the rows of a level must have the same
            // position in each.
            var (level, rules, field) = (tables.Level[i], tables.ChallengeData[i], tables.FieldData[i]);
            if (IsMode(level)) Must(level, field.FieldShapeID > 0, "it needs a field");
            if (IsMode(level) && rules.Condition.Count == 0) continue;          // a fight without points has rules of its own
            // Levels 1 to 3 give 0 here, 4 to 6 give 1. Each is compared with the first field of
            // its three, by the name of the place, which the seasons share.
            if (!IsMode(level)) Must(level, field.FieldShapeID > 0 && PlaceOf(field) == PlaceOf(tables.FieldData.Find(f => (f.ID - 1) / 3 == (level.ID - 1) / 3)!),
                "the three levels of an island share one field, in whatever season");
            // A sign's distance is also the ID of a target: "30|50" needs targets 30 and 50. No
            // signs at all leave one empty text, which passes.
            Must(level, field.Mark.Split('|').All(m => m == "" || targets.ContainsKey(int.Parse(m))), "a sign of this distance is missing");
            Rounds(level, rules);
            Rewards(level, rules);
            Items(level);
        }
        LevelDefine[] chapters = [.. tables.Level.Where(static l => !IsMode(l))];
        foreach (var chapter in chapters.GroupBy(static l => (l.ID - 1) / 10)) Company([.. chapter]);
        var stands = tables.Level.ToDictionary(static l => l.ID, Stands);
        // Looks back over the 59 numbers before: for level 100 these are 41 to 99. Levels of the
        // modes are among those compared with, but only one of the map is reported.
        foreach (var level in chapters)
            if (tables.Level.Find(l => l.ID < level.ID && l.ID > level.ID - 60 && stands[l.ID] == stands[level.ID]) is { } same)
                Must(level, false, $"level {same.ID} has the same field and stands");
    }

    /// <summary>Within ten levels the friend turns up all over the picture, and does something else each time.</summary>
    void Company(LevelDefine[] chapter)
    {
        // Projects the friend's heart onto a picture of 640 by 1136, with y counted downwards, and
        // finds its ninth. Straight ahead at the height of the eye gives x = 320 and y = 383, so
        // column 1 and row 1, the middle. PosZ is already converted for the angle of view, so the
        // same factors serve for all levels.
        var friends = (from level in chapter
                       from id in Roots(level)
                       from one in Standing(targets[id], default, 1)
                       where sources.KindOf(one.Target).isFriend
                       let x = 320 + 1218 * one.At.X / one.At.Z
                       let y = 383 - 1233 * (one.At.Y + Heart * one.Target.Scale) / one.At.Z
                       select (Level: level, Pose: one.Target.ResourceName, Ninth: ((int)(x * 3 / 640), (int)(y * 3 / 1136)))).ToArray();
        // Two in the same ninth may pass; from the third on, the last is reported and the others
        // are named.
        foreach (var place in friends.GroupBy(static f => f.Ninth).Where(static p => p.Count() > 2))
            Must(place.Last().Level, false, $"the friend stands where she stood in {string.Join(" and ", place.SkipLast(1).Select(static p => p.Level.ID))}");
        if (friends.Length >= 6)
            Must(friends[^1].Level, friends.DistinctBy(static f => f.Pose).Count() >= 3, "the friend does the same thing in all ten levels");
    }

    /// <summary>The place and the furniture of a level: two with the same look alike.</summary>
    string Stands(LevelDefine level)
    {
        // Only what pays nothing and isn't the friend counts. Names are sorted and taken once, so
        // number, order and places of the pieces make no difference.
        var furniture = from id in Roots(level)
                        from target in Family(id)
                        let kind = sources.KindOf(target)
                        where kind is { pays: [], isFriend: false } && !guests.Contains(kind.name)
                        orderby kind.name
                        select kind.name;
        return string.Join(' ', furniture.Distinct().Prepend(PlaceOf(tables.FieldData.Find(f => f.ID == level.ID)!)));
    }

    string? PlaceOf(FieldDataDefine field) => tables.FieldShapeData.Find(s => s.ID == field.FieldShapeID)?.ResourceName;

    /// <summary>A level beside the map: it has one goal, and neither medals nor a key.</summary>
    static bool IsMode(LevelDefine level) => level.gameType == (int)Global.GameType.DungeonExpedition;

    static bool IsRifle(LevelDefine level) => level.fittedWeapon == (int)Global.WeaponType.Riflt;
    static bool IsTimed(ChallengeDataDefine rules) => rules.ConstraintType == (int)Global.Enum_ConstraintType.Time;

    /// <summary>What a level lets come, in all its rounds.</summary>
    static IEnumerable<int> Roots(LevelDefine level) => level.roundTargetIds.Split(['|', '&'], StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    /// <summary>A target, everything that hangs on it, and everything that takes its place.</summary>
    IEnumerable<TargetDataDefine> Family(int id)
    {
        var target = targets[id];
        var others = target.Child.Split('#', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
        // A target comes before its family. With Child "10002#10003" and ReID 10004, target 10001
        // gives all four, and what belongs to them. The links must never lead back, or this
        // doesn't end.
        return [target, .. others.Concat(target.ReID > 0 ? [target.ReID] : []).SelectMany(Family)];
    }

    void Rounds(LevelDefine level, ChallengeDataDefine rules)
    {
        string[] rounds = level.roundTargetIds.Split('|');
        // A level without any round is caught as well, since splitting an empty text gives one
        // empty part.
        Must(level, !rounds.Contains(""), "an empty round is a round, too, and never ends");
        Must(level, !IsRifle(level) || rounds.Length == 1, "only shotgun levels start a second round");
        Must(level, !IsRifle(level) || !IsTimed(rules), "a timed level is one for the shotgun");
        Must(level, IsTimed(rules) == (level.timeTargetPrice != ""), "targets pay on timed levels, and only there");
        Must(level, rules.ConstraintValue > 0, "it needs shots or seconds");
        Must(level, level.fov is 35 or 50 or 80, "the angle of view is 35, 50 or 80");

        int[] roots = [.. Roots(level)];
        TargetDataDefine[] all = [.. roots.SelectMany(Family)];
        Must(level, !IsRifle(level) || all.All(static t => t.LeavesAfter == 0), "a rifle's shots stop movements, but not the time of those who leave");
        // Zero is demanded as strictly as one: a key in a mode, before the opening or on another
        // step is reported, too.
        int keys = !IsMode(level) && level.ID >= Openings.Keys && RewardPath.IsForKey(level.ID) ? 1 : 0;
        Must(level, all.Count(t => t.ResourceName.Contains("RollDroid")) == keys,
            $"from {Openings.Keys} on, levels on whose step a key lies have one key, and no others");
        Must(level, !IsRifle(level) || level.ID < Openings.Crowns || IsMode(level) || all.Any(t => sources.KindOf(t).isFriend),
            "without the friend gold would always be a crown");
        // Replacements are not in here, so the friend's distance is measured only to what stands
        // there from the start.
        var standing = roots.SelectMany(id => Standing(targets[id], default, 1)).ToArray();
        foreach (var (friend, at) in standing.Where(s => sources.KindOf(s.Target).isFriend))
            Must(friend, standing.All(s => sources.KindOf(s.Target).pays.Length == 0 || Angle(at, s.At, level.fov) >= FriendsDistance),
                "the friend stands too close to a target");
        if (!IsTimed(rules) && rules.Condition.Count == 3) Points(level, rules, [.. all.Where(t => sources.KindOf(t).pays.Length > 0)]);
    }

    /// <summary>A target and what stands on it, each with its place. What hangs on its other nodes moves about.</summary>
    IEnumerable<(TargetDataDefine Target, Vector3 At)> Standing(TargetDataDefine target, Vector3 below, float size)
    {
        // The size is that of all below, without the target's own: on a parent of scale 2 at 0 0
        // 10, a child at 1 3 0 stands at 2 6 10.
        var at = below + new Vector3(target.PosX, target.PosY, target.PosZ) * size;
        // Child and cNode run in parallel, so the nth node belongs to the nth child. Combat levels
        // leave cNode empty, and their children drop out here.
        var others = target.Child.Split('#', StringSplitOptions.RemoveEmptyEntries).Zip(target.cNode.Split('#'));
        return [(target, at), .. others.Where(o => o.Second == LevelFile.Moved)
            .SelectMany(o => Standing(targets[int.Parse(o.First)], at, size * target.Scale))];
    }

    /// <summary>Between two places, as the player sees them.</summary>
    static float Angle(Vector3 a, Vector3 b, int fov)
    {
        // Tables hold the distance divided by Depth; multiplying undoes that, or the angle would
        // be wrong for any but the ordinary view.
        Vector3 To(Vector3 at) => Vector3.Normalize(at with { Z = at.Z * LevelFile.Depth(fov) });
        // Rounding can lift the product of two unit vectors above 1, where Acos gives NaN.
        return MathF.Acos(Math.Min(1, Vector3.Dot(To(a), To(b)))) * 180 / MathF.PI;
    }

    /// <summary>Gold is within reach of ordinary hits and the recommended weapon, a gift with a few steps at most, and who clears the field has at least copper, however poor the hits.</summary>
    void Points(LevelDefine level, ChallengeDataDefine rules, TargetDataDefine[] all)
    {
        // A map level that gets here needs at least one such weapon from before it, since Max
        // throws on an empty row of numbers.
        var gifts = tables.Weapon.Where(w => tables.IsGift(w) && w.weaponType == level.fittedWeapon && w.unlockLevel < level.ID).Select(w => tables.WeaponProperty.Find(p => p.ID == w.id)!);
        // Recommending more than a gift can reach doesn't help: with 20 recommended, base 5 and 2
        // for each step, it is 5 + 4 * 2 = 13.
        int power = IsMode(level) ? 0 : Math.Min(level.AttributeValueData.FirstOrDefault(), gifts.Max(p => p.baseValue + FewSteps * p.increaseParam));
        // One entry for each life, the best first: a target of 2 lives that pays 5 and one of 1
        // life that pays 8 give 8, 5, 5.
        int[] Hits(int zone) => [.. all.SelectMany(t => Enumerable.Repeat(sources.KindOf(t).pays[zone], t.Life)).OrderDescending()];

        bool stays = all.Any(t => t.Attrib == 0);       // a board that counts every hit
        // Where one shot can bring several hits, the number of hits says nothing about the shots
        // needed.
        bool isOneEach = IsRifle(level) && level.dungonCondition == 0 &&       // on the tower there is another weapon
             !all.Any(t => t.ResourceName.StartsWith(Jug) || t.Attrib == Glass);
        int gold = rules.Condition[2], shots = rules.ConstraintValue, needed = 0, points = power;
        // The board never falls, so the best ordinary hit is repeated, gold times being enough
        // once it pays 1. With power 2, hits of 8 and gold at 50, the loop stops at 6.
        int[] hits = stays ? [.. Enumerable.Repeat(Hits(1)[0], gold)] : Hits(1);
        while (points < gold && needed < hits.Length) points += hits[needed++];
        Must(level, points >= gold, $"gold takes {gold}, but ordinary hits bring {points - power} and weapons {power}");
        // When gold is out of reach, the line above has said so, and shots are not counted.
        Must(level, points < gold || needed <= shots || !stays && !isOneEach, $"gold takes {needed} shots, and there are {shots}");
        // Counts hits at the edge, the poorest, against copper.
        Must(level, stays || IsMode(level) || Hits(0).Sum() + power >= rules.Condition[0], "a cleared field can still fail");
    }

    void Rewards(LevelDefine level, ChallengeDataDefine rules)
    {
        Must(level, rules.Condition is [> 0 and var copper, var silver, var gold] && copper < silver && silver < gold,
            "its three scores must rise");
        if (IsMode(level)) return;
        Must(level, level is { coinsStar1: > 0 and < 9000, coinsStar2: > 0 and < 9000, coinsStar3: > 0 and < 9000 }, "all three coins are above 0 and below 9000: other gifts go by them");
        Must(level, IsRifle(level) ? level.crownPower == 0 : level.crownPower is >= 1 and <= 6,
            "a crown takes a combo of 1 to 6 with the shotgun, and none with the rifle");
        if (level.AttributeTypeData.Count == 0) return;
        // Power counts before the first hit: with scores 20 35 50, a power of 20 would already be
        // copper.
        Must(level, level.AttributeTypeData[0] == Power && level.AttributeValueData[0] < rules.Condition[0],
            "recommended power alone wins a medal");
        Must(level, IsRifle(level) || level.ID >= Openings.ShotgunPower, "nothing can be recommended before the shotgun can be improved");
    }

    void Items(LevelDefine level)
    {
        foreach (string prize in level.DropItemRandom) Must(level, prize.Split('#').Length == 2, $"{prize} in a box doesn't say how many");
        // The part before "#" must be a number, or Parse throws; the count behind it isn't looked
        // at.
        foreach (int item in level.requireItems.Concat(level.DropItemRandom.Select(d => int.Parse(d.Split('#')[0]))))
            Must(level, tables.LevelItem.Exists(i => i.ID == item), $"there is no item {item}");
        Must(level, level.requireItems.Count is 0 or 2 or 3 or 4, "two to four items fit into their row");
        Must(level, level.ID != Openings.Items || level.requireItems.Count > 0, "items are explained here, so it needs some");
    }
}

using vettle.data;

namespace vettle;

/// <summary>Companions, the pieces they need, and the player's talents.</summary>
public sealed partial class Player
{
    // ---------------------------------------------------------------- companions

    /// <summary>Who comes along. A companion that no table knows is the first one.</summary>
    public GameMateDefine? Companion => Tables.GetGameMateByID(_info.CurMateSelect) ?? Tables.GetGameMateByID(0);
    public int CurMateSelect => Companion?.ID ?? 0;
    public void SetCurMateSelect(int mateId) { _info.CurMateSelect = mateId; SaveInfo(); }
    public MateState MateState(int mateId) => _info.MateStates.GetValueOrDefault(mateId);
    public void SetMateState(int mateId, MateState state) { _info.MateStates[mateId] = state; SaveInfo(); }

    public int GetEquipmentFragments(int equipmentId) => _info.FragmentCollected.GetValueOrDefault(equipmentId);

    /// <summary>Fragments that the player has not seen yet; they are among the collected ones.</summary>
    public int GetTempEquipmentFragments(int equipmentId) => _info.TempFragments.GetValueOrDefault(equipmentId);

    /// <summary>Adds fragments or, below 0, takes some; never more than the piece has, and only those that fit are new.</summary>
    public void AddEquipmentFragments(int equipmentId, int addCount)
    {
        if (Tables.GetMateEquipmentByID(equipmentId) is not { } piece) return;
        int before = GetEquipmentFragments(equipmentId), after = Math.Clamp(before + addCount, 0, piece.maxFragmentCount);
        _info.FragmentCollected[equipmentId] = after;
        _info.TempFragments[equipmentId] = Math.Clamp(GetTempEquipmentFragments(equipmentId) + after - before, 0, after);
        SaveInfo();
    }

    /// <summary>The player has seen the new fragments.</summary>
    public void ReleaseTempFragments(int equipmentId)
    {
        if (_info.TempFragments.Remove(equipmentId)) SaveInfo();
    }

    /// <summary>The companion that a piece of clothes belongs to.</summary>
    public GameMateDefine? WearerOf(int equipmentId) => Tables.GameMate.Find(m => m.equipments.Contains(equipmentId));

    /// <summary>The same, if she has all of them by now; else -1.</summary>
    public int CollectAllEquipment(int equipmentId) => WearerOf(equipmentId) is { } mate && IsComplete(mate) ? mate.ID : -1;

    /// <summary>A companion has all her things, seen or not: from now on her skill counts.</summary>
    public bool IsComplete(GameMateDefine mate) => mate.equipments.TrueForAll(IsWhole);

    /// <summary>She has got fragments that the player hasn't seen yet.</summary>
    public bool HasNews(GameMateDefine mate) => mate.equipments.Exists(id => GetTempEquipmentFragments(id) > 0);

    /// <summary>She is complete, but the player has left before the feast, or hasn't been there.</summary>
    public bool IsWaiting(GameMateDefine mate) => MateState(mate.ID) != data.MateState.MateOwn && IsComplete(mate);

    /// <summary>All fragments of a piece are there. One that no table knows is missed by nobody.</summary>
    public bool IsWhole(int equipmentId) =>
        Tables.GetMateEquipmentByID(equipmentId) is not { } piece || GetEquipmentFragments(equipmentId) >= piece.maxFragmentCount;

    /// <summary>The same, and the player has seen all of them arrive.</summary>
    public bool IsSeenWhole(int equipmentId) => IsWhole(equipmentId) && GetTempEquipmentFragments(equipmentId) == 0;

    // ---------------------------------------------------------------- talents

    public int GetTalentPoint() => _info.TalentPoint;

    public void SetTalentPoint(int points)
    {
        _info.TalentPoint = points;
        SaveInfo();
        if (_info.DrawTalentCount == 0 && Tables.GetTalentNumByID(1) is { } first && points >= first.costPoint) GMSExt.OnFirstOpenTalentEnoughPoint();
    }

    public int GetDrawTalentCount() => _info.DrawTalentCount;
    public void AddDrawTalentCount() { _info.DrawTalentCount++; SaveInfo(); }
    public int GetTalentSkills(int talentId) => _info.TalentSkills.GetValueOrDefault(talentId);
    public void AddTalentSkills(int talentId) { _info.TalentSkills[talentId] = GetTalentSkills(talentId) + 1; SaveInfo(); }
}

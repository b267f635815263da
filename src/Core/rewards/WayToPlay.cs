using Engine;
using QV.Data;
using vettle;

/// <summary>
/// What differs between the levels of the map and the battles beside it. A battle asks its way and never which one it is, so a new way to play
/// is a class here, a screen and a result.
/// </summary>
public abstract class WayToPlay
{
    static readonly WayToPlay map = new OnTheMap(), tower = new OnTheTower(), race = new InTheRace(), night = new AtNight();

    static Player Player => Player.instance;

    public static WayToPlay Of(in PlayerParameter battle) => battle.IsCombat ? night : battle.IsDungeon ? tower : battle.isRankLv ? race : map;

    /// <summary>Of the battle that is played, or was played last.</summary>
    public static WayToPlay Now => Of(QVCore.Core.Player.param);

    /// <summary>The layout of the battle's screen, and of what closes it.</summary>
    public abstract string Screen { get; }
    public virtual string Result => "";

    /// <summary>What the loading screen calls it.</summary>
    public abstract string NameOf(int level);

    /// <summary>The number under which its levels are counted.</summary>
    public virtual int CountedAs(int level) => level;

    /// <summary>There are three medals, not just one goal.</summary>
    public virtual bool HasMedals => false;

    /// <summary>Each weapon has bullets of its own, and a battle lasts as long as there are any.</summary>
    public virtual bool HasOwnBullets => false;

    /// <summary>The level says how many shots there are.</summary>
    public virtual bool CountsShots => true;

    /// <summary>The shots of a level, with those that a friend brings.</summary>
    public static int ShotsOf(ChallengeDataDefine rules) => rules.ConstraintValue + ShotsOfFriend;

    public static int ShotsOfFriend => (int)(UIManager.GetGameMateBySkillType(Global.MateSkillType.AddShootTimes)?.skillResult ?? 0);

    /// <summary>Whoever comes strikes back, and they come from all sides.</summary>
    public virtual bool StrikesBack => false;

    /// <summary>Others play the same at the same time.</summary>
    public virtual bool HasRivals => false;

    /// <summary>Points that are lost with the first friend who is hit.</summary>
    public virtual int FriendCosts => 0;

    /// <summary>What there is to do where points don't count.</summary>
    public virtual string? Task => null;

    /// <summary>What is heard wherever it is played; none: the music of the place.</summary>
    public virtual string? Music => null;

    public virtual int WeaponFor(Global.WeaponType type) => Player.GetWeaponInUse(type);

    public virtual bool IsWon(int score, int goal, int life) => score >= goal;

    /// <summary>Saves what a win brings, as soon as it is decided. Hats are those that somebody has lost in it.</summary>
    public virtual void Win(int level, in PlayerParameter battle, int hats) { }

    /// <summary>What he keeps of a battle that was lost, or left, after so many cleared halls.</summary>
    public virtual void Lose(int hats, int halls) { }

    sealed class OnTheMap : WayToPlay
    {
        public override string Screen => "UnPack/ShootRootPanelCompared";
        public override string NameOf(int level) => level > 0 ? Words.Of("LEVEL {0}", level) : "";
        public override bool HasMedals => true;
    }

    sealed class OnTheTower : WayToPlay
    {
        public override string Screen => "Prefabs/UI/DungonShootRootPanel";
        public override string Result => "Prefabs/UI/DungonSettlePanel";
        public override string NameOf(int level) => Words.Of("THE TOWER");
        public override bool HasOwnBullets => true;
        public override bool CountsShots => false;
        public override int FriendCosts => 10;
        public override int WeaponFor(Global.WeaponType type) => DungonManager.WeaponInUse(type);
        public override void Win(int level, in PlayerParameter battle, int hats) => DungonManager.Win(level, battle.cellIndex);
    }

    sealed class InTheRace : WayToPlay
    {
        public override string Screen => "Prefabs/UI/RankingShootRootPanel";
        public override string Result => "Prefabs/UI/RankingSettlePanel";
        public override string NameOf(int level) => $"{Words.Of("THE RACE")} {Math.Min(Player.instance.RankingLv + 1, RankingManager.Stages)}/{RankingManager.Stages}";
        public override string Music => "music_race";
        public override bool HasRivals => true;
        public override void Win(int level, in PlayerParameter battle, int hats) => RankingManager.Instance.WinStage();
    }

    sealed class AtNight : WayToPlay
    {
        public override string Screen => "UnPack/Dungeon/PracticeShootRoot";
        public override string NameOf(int level) => Words.Of("THE NIGHT SHIFT");
        public override string Task => Words.Of("Let nobody over the fence");
        public override int CountedAs(int level) => GMSExt.BeforeNights + level;
        public override bool CountsShots => false;
        public override bool StrikesBack => true;
        public override int WeaponFor(Global.WeaponType type) => Player.CombatGun;
        public override bool IsWon(int score, int goal, int life) => life > 0;
        public override void Win(int level, in PlayerParameter battle, int hats) => NightShift.Win(hats);
        public override void Lose(int hats, int halls) => NightShift.Lose(hats, halls);
    }
}

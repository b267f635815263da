using QV.Data;
using vettle;

/// <summary>The player in one battle.</summary>
public sealed class PlayerInfo
{
    const int Endless = int.MaxValue;

    public int arm_id, bow_id, crosshair_id, arrow_id;
    public int choosenFieldID;          // the level
    public GameType gameType;
    public GameMode mode;
    public Hand curHand = Hand.RightHand;
    public List<int>? levelItemIDList;

    public Global.Enum_ConstraintType ConstraintType;
    public int initedArrowCnt;          // shots that the level allows
    public int initedSecord;            // or seconds

    public int curRound, maxRoundIndex;
    public int curArrow;                // shots fired
    public int shotsOfFriend;           // come before his own bullets, where these are all that he has
    public int curScore;
    public int combo;                   // shots that hit more than one target
    public int bulletsInClip, currClipCapcity;
    public float ArrowSpeedFactor;

    public int keyTargetId = -1;        // who dropped the level's key
    public bool dropKey;

    public WayToPlay way = WayToPlay.Now;

    public int curHp = 100, MaxHp = 100;        // of the night shift, which strikes back
    public Blow LastBlow;               // after a defeat the advice is about it
    public int headShot, kill;
    public float halls;                 // that he has cleared, with the part of the one where he is

    public Constants.TemporaryWeaponType tempWeaponType;
    public int useItemCurShootCount;    // uses left of that weapon
    public Dictionary<int, ShootData> curShootDataDict = [];       // the bullets of a pistol's last volley
    public int bulletsInFlight;         // of that volley, which is over with the last of them

    public Statistic roundRecorder = new();

    WeaponDefine? _weapon;

    public WeaponDefine? weapon
    {
        get => _weapon;
        set
        {
            _weapon = value;
            OnWeaponChanged();
        }
    }

    public Global.WeaponType weaponType => (Global.WeaponType)(_weapon?.weaponType ?? 0);
    /// <summary>An item has lent him what he holds: it costs no shots of the level.</summary>
    public bool IsLent => tempWeaponType != Constants.TemporaryWeaponType.None;
    public bool HasPistol => tempWeaponType == Constants.TemporaryWeaponType.Pistol;

    public WeaponKind Kind => WeaponKind.Of(weaponType);

    /// <summary>The sprite that stands for one of his shots.</summary>
    public string Cartridge => Arsenal.IsBow(_weapon?.id ?? 0) ? "dart" : Kind.Cartridge;

    /// <summary>His shots follow each other quickly: a rifle is up at once, and nobody rides along but with the shot that decides.</summary>
    public bool ShootsFast { get; set; }

    public bool IsTimed => ConstraintType == Global.Enum_ConstraintType.Time;

    /// <summary>The last shot. Setting it notes one more.</summary>
    public ShootData? curShoot
    {
        get => roundRecorder.getCurRound();
        set { if (value != null) roundRecorder.addRound(value); }
    }

    public float ArrowSpeed => ArrowSpeedFactor;

    /// <summary>The last level of a chapter.</summary>
    public bool IsOnPeak => way.HasMedals && choosenFieldID % 10 == 0;

    /// <summary>Of those that a friend has brought along, where a weapon has bullets of its own.</summary>
    public int FriendsShotsLeft => Math.Max(shotsOfFriend - curArrow, 0);

    /// <summary>Shots that are left.</summary>
    public int ShotsLeft => way.HasOwnBullets ? DungonManager.BulletsOf(_weapon?.id ?? 0) + FriendsShotsLeft : IsTimed || initedArrowCnt == Endless ? Endless : Math.Max(initedArrowCnt - curArrow, 0);

    /// <summary>The player with his weapon for a level, as he enters it.</summary>
    public static PlayerInfo CreateSimulate(PlayerParameter param, ChallengeDataDefine challenge, GameType gameType, List<int>? itemIDList)
    {
        var tables = TableData.Now;
        var way = WayToPlay.Of(param);
        var level = tables.GetLevelByID(challenge.ID);
        var type = (Global.WeaponType)(level?.fittedWeapon ?? 0);
        var weapon = tables.GetWeaponByid(way.WeaponFor(type));
        int capacity = weapon?.clipCapcity ?? 0;
        int bullets = way.HasOwnBullets ? DungonManager.BulletsOf(weapon?.id ?? 0) : way.CountsShots ? challenge.ConstraintValue : Endless;
        bool isTimed = challenge.IsTimed;
        return new()
        {
            arm_id = param.arm_id, bow_id = param.bow_id, crosshair_id = param.crosshair_id, arrow_id = param.arrow_id,
            choosenFieldID = param.choosenFieldID, curHand = param.hand, mode = param.mode, gameType = gameType, levelItemIDList = itemIDList,
            ConstraintType = (Global.Enum_ConstraintType)challenge.ConstraintType,
            way = way, ShootsFast = ContrastTest.fastShooting || level?.fastShooting > 0,
            initedArrowCnt = isTimed ? 0 : way.CountsShots ? WayToPlay.ShotsOf(challenge) : Endless,
            initedSecord = isTimed ? challenge.ConstraintValue : 0,
            shotsOfFriend = way.HasOwnBullets ? WayToPlay.ShotsOfFriend : 0,
            _weapon = weapon, currClipCapcity = capacity,
            bulletsInClip = capacity <= 0 ? Endless : isTimed ? capacity : Math.Min(bullets, capacity),
        };
    }

    /// <summary>Another weapon has a clip of its own: a rifle's is full, a shotgun's takes over what there is room for.</summary>
    public void OnWeaponChanged()
    {
        int before = bulletsInClip;
        currClipCapcity = _weapon?.clipCapcity ?? 0;
        ResetBulletsClip();
        if (Kind.StaysUp && !way.HasOwnBullets) bulletsInClip = Math.Min(bulletsInClip, before);
    }

    public void ResetBulletsClip() => bulletsInClip = currClipCapcity <= 0 ? Endless : Math.Min(currClipCapcity, ShotsLeft);

    /// <summary>Another clip, and it is full.</summary>
    public void ModifyBulletsClip(int number) => bulletsInClip = currClipCapcity = number;

    /// <summary>One that holds so many percent more.</summary>
    public void AddBulletsClip(float percent) => ModifyBulletsClip(currClipCapcity + (int)MathF.Ceiling(currClipCapcity * percent * .01f));

    /// <summary>A night has brought him down.</summary>
    public bool isDie => curHp <= 0;

    /// <summary>Heals him by so many percent of all that he can have. Answers how much that is.</summary>
    public int AddHpPercent(float rate)
    {
        int number = (int)MathF.Ceiling(rate * MaxHp / 100);
        AddHpValue(number);
        return number;
    }

    public void AddHpValue(int number)
    {
        if (number > 0) curHp = Math.Min(Math.Max(curHp, 0) + number, MaxHp);
    }

    public void CostBullet()
    {
        if (way.HasOwnBullets && _weapon != null && curArrow >= shotsOfFriend) DungonManager.Spend(_weapon);
        curArrow++;
        bulletsInClip--;
    }
}

/// <summary>What strikes the player of a night shift.</summary>
public enum Blow { Hand, Pie, Cork }

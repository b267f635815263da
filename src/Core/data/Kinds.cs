// What the numbers in tables and saves stand for.

public partial class Global
{
    public enum WeaponType { Riflt, Sniper, Shotgun, Machinegun, Bow = 20000, Crossbow = 30000 }
    public enum WeaponGrade { C, B, A, S, SS, SSS }
    public enum CurrencyType { Coin, Dollar, Diamond, RewardAdView }
    public enum GameType { Common, CS, DungeonExpedition }
    public enum Enum_ConstraintType { Time = 1, Count }
    public enum RewardedItemType { WeaponItem, CurrencyItem }
    public enum MonsterType
    {
        Enemy, Lock, Boss, Box, Blast, DeathPlayAni, WeaponBox, ItemBox, Hornet, AttackFly, Normal, N2, Zombie, ZombieBoss,
    }
    public enum DungonRewardType { Gold, MateFragment, WeaponFragment, TalentPoint }
    public enum LotteryRewardType { WeaponFragment, MateFragment }
    public enum TreasureExchangeType { Star, Crown }
    public enum TreasureDropType { WeaponFragment, MateFragment }
    public enum MateSkillType { UnlockCrownPlay, AddGoldsOutput, AddWindResistance, AddShootTimes, RemoveWindNextRound }
}

public static class Constants
{
    /// <summary>A weapon that a level item lends for a moment.</summary>
    public enum TemporaryWeaponType { None, Grenade, Pistol }
    public enum LevelItemType { None, GunClip, ScoreBag, DoubleGold, SlowDown, TargetDoubleScore, ShotgunFireRange, Grenade, Pistol }
}

public enum Hand { LeftHand, RightHand }
public enum GameMode { Watch, Play }
public enum GameType { TargetPractice, ActualCombat }

/// <summary>What a surface is made of; tags of colliders say it by these names.</summary>
public enum EnvMaterials { None, grass, rock, wood, wood_big, metal, concrete, sand, cloth, brick, miss, Zombie_Fire, Max }

/// <summary>What was hit; layers say it by these names.</summary>
public enum HitObjectType { None, Ground, Wall, Target, Max }

/// <summary>How another target takes the place of one that has fallen. For the first two it is there from the start, and for the last it is made then.</summary>
public enum TargetDieAttribs { Do_Nothing, ImmediatelyReborn, NextRoundReborn, OtherReborn = 4 }

/// <summary>What the machine before a level can lend, the best first.</summary>
public enum RewardType { None, HighWeapon, MiddleWeapon, LowWeapon, HighCurrency, LowCurrency }

namespace QV.Sound
{
    /// <summary>What the player wants to be silent.</summary>
    [Flags]
    public enum MuteType { None, BG, SoundEff, ALL }
}

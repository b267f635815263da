using vettle;

/// <summary>
/// What differs between weapons. Whoever has to do with one asks its kind and never which one it is, so a new kind is a class here.
/// </summary>
public abstract class WeaponKind
{
    static readonly WeaponKind rifle = new Rifle(), lent = new Lent(), shotgun = new Shotgun(), crankGun = new CrankGun();

    public static WeaponKind Of(Global.WeaponType type) => type switch
    {
        Global.WeaponType.Shotgun => shotgun,
        Global.WeaponType.Machinegun => crankGun,
        Global.WeaponType.Sniper => lent,
        _ => rifle,
    };

    /// <summary>The kind that a level is played with.</summary>
    public static WeaponKind Of(LevelDefine level) => Of((Global.WeaponType)level.fittedWeapon);

    /// <summary>How far it carries, and in how many pieces its way is searched for targets.</summary>
    public virtual float Reach => 500;
    public virtual int Pieces => 50;

    /// <summary>It hits all that lies within its pattern.</summary>
    public virtual bool Spreads => false;

    /// <summary>Dust flies up in several places where it ends.</summary>
    public virtual bool Scatters => false;

    /// <summary>Its bullet is watched: one sees it fly, an eye rides along, and targets stand still until it is there.</summary>
    public virtual bool IsWatched => false;

    /// <summary>It stays up between two shots.</summary>
    public virtual bool StaysUp => false;

    /// <summary>It fires for as long as the finger is down.</summary>
    public virtual bool FiresOn => false;

    /// <summary>It turns as the finger does; others have weight.</summary>
    public virtual bool IsLight => false;

    /// <summary>So much farther than with others the player can turn.</summary>
    public virtual float Swings => 1;

    /// <summary>What a crown takes: a friend who comes to no harm, or shots that hit several targets.</summary>
    public virtual bool CrownTakesFriend => false;
    public virtual bool CrownTakesDoubles => false;

    /// <summary>The sprite that stands for a shot.</summary>
    public virtual string Cartridge => "bullet";

    /// <summary>The crosshair that goes with it, unless the weapon brings its own.</summary>
    public virtual string CrosshairOf(string own) => own == "" ? "Crosshair" : own;

    sealed class Rifle : WeaponKind
    {
        public override bool IsWatched => true;
        public override bool CrownTakesFriend => true;
    }

    sealed class Shotgun : WeaponKind
    {
        public override float Reach => 1000;
        public override int Pieces => 10;
        public override bool Spreads => true;
        public override bool Scatters => true;
        public override bool StaysUp => true;
        public override bool IsLight => true;
        public override float Swings => 1.2f;
        public override bool CrownTakesDoubles => true;
        public override string Cartridge => "shell";
        public override string CrosshairOf(string own) => "CrosshairShotgun";
    }

    /// <summary>It has a crank.</summary>
    sealed class CrankGun : WeaponKind
    {
        public override int Pieces => 10;
        public override bool FiresOn => true;
        public override bool IsLight => true;
        public override string CrosshairOf(string own) => "Crosshair_SubmachineGun";
    }

    /// <summary>What an item lends for some shots: a pistol, or something to throw.</summary>
    sealed class Lent : WeaponKind
    {
        public override bool Scatters => true;
    }
}

/*
 * Replaces the rifle grip's single shot with a volley or a throw. PistolGrip starts PistolFire,
 * which plans the bullets over several game steps, stores their records by index in the player's
 * curShootDataDict and then calls ShowVolley. That starts FlyVolley, which launches the stored
 * records one after another. FirecrackerGrip goes round this path and leaves the throw to the arm
 * controller.
 */
using System.Numerics;
using Engine;
using QV.Util;
using vettle;

// What an item lends for some shots. A pistol shoots volleys: the first bullet goes where it is aimed, the others close by.
public sealed partial class Shooter
{
    const float Spread = .017455066f;           // the tangent of one degree

    /// <summary>Decides all bullets of a volley, one after the other, before the first of them leaves.</summary>
    public IEnumerator<Wait> PistolFire(Vector3 fireStartPos, Global.WeaponType weaponType, Action postFire)
    {
        Trigger.Take(Hold.Shot);
        var player = mCurPlayer!;
        player.ArrowSpeedFactor = armCtrl.bulletSpeed;
        var volley = player.curShootDataDict;
        volley.Clear();

        // All sight rays, the one in EndOfSight too, are cast between the two LetThrough calls,
        // and no yield stands between them.
        bool interactive = LetThrough(true);
        var aim = EndOfSight();
        // At a distance of 100 the radius is about 1.75.
        float radius = Vector3.Distance(fireStartPos, aim) * Spread;
        var sights = new ShootResult_Raycast[armCtrl.bulletsInOneShoot];
        for (int i = 0; i < sights.Length; i++)
        {
            // X and Y are drawn separately, so the points fill a square across the world axes,
            // with corners 1.41 times the radius away.
            var beside = i == 0 ? Vector3.Zero : new(Chance.Between(-radius, radius), Chance.Between(-radius, radius), 0);
            sights[i] = roughlyGetTarget(fireStartPos, aim + beside - fireStartPos);
        }
        LetThrough(false);

        for (int i = 0; i < sights.Length; i++)
        {
            var data = Plan(sights[i], interactive, weaponType);
            // Search rests at most twice for a bullet, so three bullets can take six steps before
            // postFire.
            for (var search = Search(data, null); search.MoveNext();) yield return search.Current;
            volley[i] = data;
            if (i == 0) player.curShoot = data;
        }
        postFire();
    }

    /// <summary>Where the line of sight ends.</summary>
    public Vector3 EndOfSight()
    {
        var from = m_transScopePos!.Position;
        return roughlyGetTarget(from, from - eyeCamera.Node.Position).result_nowind;
    }

    void ShowVolley()
    {
        targetMgr!.PauseRoundAnim(mCurPlayer!.curRound);
        Start(FlyVolley());
    }

    IEnumerator<Wait> FlyVolley()
    {
        var player = mCurPlayer!;
        // Copied, because the dictionary could change during the waits below.
        ShootData[] volley = [.. player.curShootDataDict.Values];
        player.bulletsInFlight = volley.Length;
        PlayBowAnimation(volley.Any(static shot => shot.getHited) ? Bow_Anim.hit : Bow_Anim.shoot);
        for (int i = 0; i < volley.Length; i++)
        {
            // Launch takes whatever arrowObj holds, so each bullet after the first needs a new
            // arrow.
            if (i > 0) getNewArrow();
            armCtrl.PlayFireSound();
            armCtrl.OnShootGo(volley[i], aimCtrl);
            armCtrl.SpawnBullet();
            Launch(bowCtrl!.arrowObj!, volley[i]);
            yield return Wait.Seconds(armCtrl.oneBulletShootDelay);
        }
    }

    sealed class PistolGrip(Shooter who) : RifleGrip(who)
    {
        /// <summary>
        /// The muzzle only moves the start of the flight; the aim still comes from the scope.
        /// </summary>
        protected override void Fire(Vector3 from) =>
            shooter.Start(shooter.PistolFire(shooter.armCtrl.fireStartPos?.Position ?? from, shooter.mCurPlayer!.weaponType, shooter.ShowVolley));
    }

    /// <summary>What is thrown finds its targets itself.</summary>
    sealed class FirecrackerGrip(Shooter who) : RifleGrip(who)
    {
        protected override void Fire(Vector3 from)
        {
            Trigger.Take(Hold.Shot);
            shooter.mCurPlayer!.ArrowSpeedFactor = shooter.armCtrl.bulletSpeed;
            shooter.targetMgr!.PauseRoundAnim(shooter.mCurPlayer.curRound);
            shooter.armCtrl.PlayFireSound();
            shooter.armCtrl.GrenadeShootGo();
        }

        public override void GiveUp()
        {
            Messenger.Broadcast(MsgType.GRENADE_SHOW_EFFECT);
            base.GiveUp();
        }
    }
}

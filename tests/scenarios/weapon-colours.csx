// Each step of a weapon gives its shots a colour more, and makes nothing quicker: the next shot may follow as soon as before.
#load "../showroom/battle.csx"
using QV.Util;
using QVCore;
using vettle;

const float Luck = .06f;                        // no ride is exactly as long as another

var save = Player.instance;
var can = Put(1, "can_1", 0, 9, 55);
can.Life = 99;
foreach (int weapon in new[] { Arsenal.FirstRifle, Arsenal.FirstShotgun })
{
    tables.GetLevelByID(Stage)!.fittedWeapon = tables.GetWeaponByid(weapon)!.weaponType;
    save.SetWeaponOwn(weapon);
    save.SetWeaponInUse(weapon);
    var (shooter, targets) = weapon == Arsenal.FirstRifle ? Fight("1", can) : Fight("1");
    float first = Round();
    while (save.CanImprove(weapon))
    {
        save.Improve(weapon);
        shooter.armCtrl.InitWeaponParts(weapon);
        float now = Round();
        Expect(MathF.Abs(now / first - 1) < Luck, $"step {save.GetWeaponAttributeSumLevel(weapon)} of weapon {weapon} makes {now:0.00} s of {first:0.00} s");
    }
    Core.Player.maxlevel = 1;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null, 5);

    int Colours() => weapon == Arsenal.FirstRifle ? Picture.Trails.Count(static trail => !trail.Glow)
        : shooter.armCtrl.muzzleBulletEffect!.Children.Count(static colour => colour.IsShown);

    // The seconds from letting go to the next aim, through a whole clip and its refill.
    float Round()
    {
        float waited = 0;
        for (int shot = 0; shot < shooter.mCurPlayer!.currClipCapcity; shot++)
        {
            Aim(targets.GetRoundTargets(0)[0].m_objShape);
            Release();
            float since = Time.Now;
            Until(() => Shooter.Trigger.Has(Hold.Shot), 1);
            Until(() => Colours() == save.GetWeaponAttributeSumLevel(weapon), 1);
            Until(() => Shooter.Trigger.Held == Hold.None, 4);
            waited += Time.Now - since;
            Step(1);
        }
        return waited;
    }
}

// Where weapons have no upgrades, they bring their points all the same: the battle gives them, and no card recommends any.
#load "../attic.csx"
#load "../map.csx"
using QVCore;
using vettle;

const int Level = 205;
OpenMap("backpack", Level - 1);
var tables = DataManager.Instance.csvData!;
var best = tables.Weapon.Where(static w => w is { isCommon: 1, weaponType: 0, unlockLevel: < Level }).MaxBy(static w => WeaponAttributeData.PowerOf(w.id))!;

Player.instance.SetWeaponOwn(best.id);
Player.instance.SetWeaponInUse(best.id);
LevelCard.Open(StageWrapperData.All().Find(static l => l.challengeData!.ID == Level)!, StageWrapperData.Enter);
Step(1);
Expect(!World.FindAny<LevelCard>()!.recommandPanel.Shown, "nothing can be upgraded, so nobody is asked to");
int points = WeaponAttributeData.PowerOf(best.id);
Tap(World.FindAny<LevelCard>()!.btnPlay.Node);
Until(() => World.FindAny<Shooter>()?.mCurPlayer != null, 20);
Expect(World.FindAny<LeveLEnterInfo_Pop>() == null, "nobody warned him");
var player = World.FindAny<Shooter>()!.mCurPlayer!;
for (int i = 0; i < 40 && player.curScore == 0; i++)
{
    Step(.5);
    if (World.FindAny<ObstacleInfo>() != null) Key("Space");        // somebody is introduced first
}
Expect(player.curScore == points, $"he begins with {player.curScore}, not with {points}");

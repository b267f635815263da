// Where weapons have no upgrades, they bring their points all the same: the card tells how many, asks for no more, and the battle gives them.
#load "../attic.csx"
#load "../map.csx"
using QVCore;
using vettle;

const int Level = 205;
OpenMap("backpack", Level - 1);
var tables = DataManager.Instance.csvData!;
var best = tables.Weapon.Where(static w => w is { isCommon: 1, weaponType: 0, unlockLevel: < Level }).MaxBy(static w => WeaponAttributeData.PowerOf(w.id))!;

foreach (int weapon in new[] { Arsenal.FirstRifle, best.id })
{
    Player.instance.SetWeaponOwn(weapon);
    Player.instance.SetWeaponInUse(weapon);
    LevelCard.Open(StageWrapperData.All().Find(static l => l.challengeData!.ID == Level)!, StageWrapperData.Enter);
    Step(1);
    var card = World.FindAny<LevelCard>()!;
    Expect(!card.m_stateNoImage.Node.Shown, "nothing can be upgraded, so nobody is asked to");
    Expect(card.recommandPanel.Shown == (weapon == best.id), "the card tells what a weapon brings, if it is anything");
    if (weapon == best.id) break;
    card.CloseSelf();
    Step(.5);
}
int points = int.Parse(World.FindAny<LevelCard>()!.ownVal.Text);
Expect(points == WeaponAttributeData.PowerOf(best.id), "it is the weapon's power");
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

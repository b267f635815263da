// Praise climbs from hit to hit. What brings no points ends that: a miss, and a hit that is worth nothing.
#load "../showroom/battle.csx"
using QV.Util;

var (shooter, targets) = Fight("1&2&3&4&5&6&7", Put(1, "plate_1", -6, 9, 45), Put(2, "plate_1", -3, 9, 45), Put(3, "plate_1", 0, 9, 45),
    Put(4, "plate_1", 3, 9, 45), Put(5, "plate_1", 6, 9, 45), Put(6, "bee_hive", 0, 0, 45), Put(7, "plate_1", 9, 9, 45));
var nothing = new Node("nothing") { LocalPosition = new(-27, 13, 60) };
int lastId = 0;

// How high a shot is praised; 0 when it isn't.
float Praise(Node at)
{
    var player = shooter.mCurPlayer!;
    int shots = player.curArrow;
    Aim(at);
    Release();
    float height = 0;
    Until(() =>
    {
        foreach (ref readonly var voice in Sound.Heard)
            if (voice.Clip.Name == "VO_X10POINT_01" && voice.Id > lastId) (lastId, height) = (voice.Id, voice.Speed);
        return player.curArrow > shots && DragProcessor.IsActivated && shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false };
    }, 8);
    return height;
}

float Hit(int id) => Praise(targets.targets.Find(t => t.m_targetData.ID == id)!.m_objShape);

float[] heard = [Hit(1), Hit(2), Hit(6), Hit(3), Hit(4), Praise(nothing), Hit(5)];
Expect(heard is [1, 9 / 8f, 0, 1, 9 / 8f, 0, 1], $"praise begins anew after a hive and after a miss: {string.Join(" ", heard)}");

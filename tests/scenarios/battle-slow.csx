// Time is slow for as long as there is something to shoot at: no heart beats over what the level has brought.
#load "../showroom/battle.csx"
using vettle;

const int Hourglass = 901;
UIManager.ChosenItems.Add(Hourglass);
var (_, targets) = Fight("1", Put(1, "plate_1", 0, 8, 60));
bool IsSlow() => QV.Sound.SoundManager.IsPlaying("heartbeat_fast");
Until(IsSlow, 5);
Aim(targets.GetRoundTargets(0)[0].m_objShape);
Expect(World.FindAny<EnterLevelSelectItemCellCtrl>()!.Get<Group>()!.Alpha == 1, "who aims sees how much of it is left");
Release();
Until(() => World.FindAny<FailPanel>() != null, 8);
Expect(!IsSlow(), "the heart is silent when the level is over");

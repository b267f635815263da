// The two days end at any moment: on the open tower, under a card, in a battle, and over a prize box, which waits for him.
#load "../tower.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon");
Core.Player.maxlevel = 52;
EnterTower();
var player = Player.instance;
DateTime now = new(2026, 3, 1, 10, 0, 0);
int begun = player.GetDungonRefreshTime();
void DaysPass()
{
    now = now.AddDays(2).AddMinutes(5);
    Clock($"{now:s}");
    Step(1.5);
}
bool IsNew()
{
    bool isNew = player.GetDungonRefreshTime() > begun;
    begun = player.GetDungonRefreshTime();
    return isNew;
}

// on the tower
Rest();
WinBattle(Fight(2));
Rest();
Expect(player.GetDungonStandInfoID() == 2, "he stands higher");
DaysPass();
Expect(IsNew() && player.GetDungonStandInfoID() == 1 && player.GetDungonMapID() == 1, "the tower begins anew before his eyes, with the same map");
Rest();

// under a card
Tap("cell4/openBtn");
Step(.6);
DaysPass();
Expect(IsNew() && World.FindAny<DungonLevelEnterPanel>() == null, "the card of the old tower is gone");

// in a battle: it pays, but its disc is gone
int coins = player.dollars;
var shooter = Fight(2);
DaysPass();
WinBattle(shooter);
Step(2);
Rest();
Expect(IsNew() && player.dollars == coins + 2400 && player.GetDungonStandInfoID() == 1 && player.GetLastDungonLevelCellInfoID() == 0, "it has paid, and he stands at the foot of the tower");

// over the box of the last boss
foreach (int cell in new[] { 2, 6, 8, 9, 13, 15, 16, 20 }) DungonManager.Instance.FinishBulletCell(cell);
DungonManager.Win(510, 22);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Find("openAwardBoxBtn") != null, 9);
DaysPass();
Expect(!IsNew() && Find("openAwardBoxBtn") != null, "the box waits");
coins = player.dollars;
OpenBox();
Step(3);
Rest();
Expect(player.dollars >= coins + 8000 && IsNew() && player.GetDungonMapID() == 2, "he has what was in it, and the second map is there");

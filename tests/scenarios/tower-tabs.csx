#load "../tower.csx"
// Each screen that stands above the bar leads back to the map, by its tab and by Escape; on the map Escape asks before the game ends.
using QVCore;
using vettle;

ContrastTest.Open("dungeon,ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 60;
TableData.Now.GetLanguageByid(40002)!.en = "Shed";
Player.instance.SetTalentPoint(1);              // the map counts them from the first one on
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Expect(Find("BtnWeapon/name")!.Get<Label>()!.Text == "Shed", "a tab's caption comes from the table");
foreach (string way in new[] { "talents", "btnRanking", "BtnWeapon" })
{
    LeaveBy(way, () => Tap("BtnTargetPractice"));
    LeaveBy(way, () => Key("Escape"));
}

// A screen of its own gives back the tab from which it was opened.
Tap("BtnWeapon");
Step(1);
UIBookMarkPanel.Current!.LeaveFor("UnPack/AdRewardPanel");
Step(1);
Key("Escape");
Step(1);
Expect(World.FindAny<GameView>() == null && UIBookMarkPanel.Last == UIBtnType.BtnWeapon, "who came to the shows from the workshop is there again");
Tap("BtnTargetPractice");
Step(1);

// Who came to the wheel from the tower is there again, too.
Tap("btnDungon/btn");
Step(1);
Rest();
Expect(Find("btnTalent") == null, "one point is no spin yet");
Player.instance.SetTalentPoint(Talents.Cost);
Step();
Expect(Find("btnTalent") != null, "with the points for a spin the tower shows the way to the wheel");
Tap(World.FindAny<DungonController>()!.textTalentPoint.Node.Parent!);
Step(1);
Expect(World.FindAny<TalentController>() != null && World.FindAny<DungonController>() == null, "his points lead to the wheel");
Key("Escape");
Step(1);
Expect(World.FindAny<DungonController>() != null && World.FindAny<GameView>() == null, "and from there he comes back to the tower");
Rest();
Key("Escape");
Step(1);

Key("Escape");
Step(.6);
Expect(World.FindAny<QuitView>()!.screen.Shown, "on the map Escape asks");

void LeaveBy(string way, Action back)
{
    Tap(way);
    Step(1);
    Expect(World.FindAny<GameView>() == null, $"{way} leads away from the map");
    back();
    Step(1);
    Expect(World.FindAny<GameView>() != null && !World.FindAny<QuitView>()!.screen.Shown, $"and from there he comes back ({way})");
}

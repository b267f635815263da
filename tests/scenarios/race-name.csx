// A number stands for the player until he has a name. He reads it without its "ID:" where he changes it, and so it stays when he confirms it. No
// rival's time changes while he looks from the course to the list.
#load "../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Openings.Race;
Scenes.Load("Game");
Step(1);
OpenRace();
Step(1);
string Name() => Find<Label>("playerID")!.Text;
string number = Name();
Expect(number.StartsWith(RankingManager.Number) && number.Length == 11 && number[3] != '0' && number[3..].All(char.IsAsciiDigit), $"he is {number}");
Confirm(null);
Expect(Name() == number[3..], $"he has chosen a flag, and is {Name()}");
int[] times = Times();
Tap("btnLeaderboard");
Step(1);
Expect(times.SequenceEqual(Times()), "times stay while he looks");
Tap("closeBtn");
Step(1);
Confirm("Tilly");
Expect(Name() == "Tilly", $"he has chosen a name, and is {Name()}");

int[] Times() => [.. Player.instance.RankDatas.Select(static rival => rival.ConsumeTime)];

void Confirm(string? name)
{
    Tap("btnUserInfo");
    Step(1);
    if (name != null) World.FindAny<UserRankInfoPanel>()!.mInputField.Text = name;
    Tap("btnConfirm");
    Step(1);
}

// Whoever races under no name of his own reads "You", whatever he confirms, and no rival's time changes while he looks from the course to the list.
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
Expect(Name() == "You", $"he is {Name()}");
Confirm(null);
Expect(Name() == "You", $"he has chosen a flag, and is {Name()}");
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

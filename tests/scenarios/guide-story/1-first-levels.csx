// A newcomer and the friend who explains, from the title on with the mouse: her words, the stars around the sight, and the heart that flies to
// its place. One level he loses, and nothing is told twice.
#load "../../levels.csx"
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

const int Lost = 2, Last = 4;
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
if (Numbers.Count > 0) App.Language = Language.German;
ContrastTest.Open("guide");
Attic.Open();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
var save = Player.instance;

for (int level = 1; level <= Last; level++)
{
    if (level == 1)
    {
        Hear("hello");
        Expect(save.guideLVs.Count == 0, "she has more to say about this level");
        Until(() => World.FindAny<UIGuidePanel>() == null, 1);
        Step(1.5);
        Shot("guide-field");
        HearAtOnce("aim");
    }
    if (level == 2) Look();
    if (level == Last)
    {
        Hurry("spare");
        Expect(World.FindAny<Shooter>()!.Status == Shooter.Shoot_Status.Disable, "the heart comes first");
        Step(.7);
        Shot("guide-heart");
        Until(() => World.FindAny<UIGuidePanel>() == null, 2);
    }
    var shooter = Begin();
    Expect(World.FindAny<ObstacleInfo>() == null, "who has introduced herself is no stranger");
    Expect(save.guideLVs.Contains(level) == (level != 3), $"what was told about level {level} is noted");
    if (level < Last) TryStars(shooter);
    else Expect(World.FindAny<UIProgressTip>() == null, "he knows by now how long it takes");
    if (level == Lost)
    {
        Lose(shooter, level);
        Tap("panel/again");
        Until(() => World.FindAny<FailPanel>() == null, 5);
        shooter = Begin();
    }
    Win(shooter, level);
    Step(.5);
    Tap("tally/on");
    Home();
    Expect(Core.Player.maxlevel == level, $"level {level} is won");
    Step(2);
    if (level < Last) Enter(level + 1);
}
Expect(errors.Count == 0, string.Join("; ", errors));

// To her last letter.
void Hear(string name)
{
    Until(() => World.FindAny<UIGuidePanel>() != null, 20);
    var panel = World.FindAny<UIGuidePanel>()!;
    Until(() => panel.words.Text.Length == 12, 2);
    Expect(Find("panel/on") == null && SoundManager.IsPlaying("SE_TYPEWRITEING"), "she is still speaking");
    Shot($"guide-{name}-begins");
    Until(() => Find("panel/on") != null, 5);
    Step(.5);
    Expect(!SoundManager.IsPlaying("SE_TYPEWRITEING"), "she has finished");
    Shot($"guide-{name}");
    Tap("panel/on");
}

// Letters that hang together don't come one by one.
void HearAtOnce(string name)
{
    var before = App.Language;
    App.Language = Language.Arabic;
    Until(() => World.FindAny<UIGuidePanel>() != null, 3);
    Step(.55);
    Expect(Find("panel/on") != null, "all of it is there");
    Step(.5);
    Shot($"guide-{name}");
    App.Language = before;
    Key("Escape");
    Until(() => World.FindAny<UIGuidePanel>() == null, 1);
}

// He doesn't wait for her: a click, and all of it is there.
void Hurry(string name)
{
    Until(() => World.FindAny<UIGuidePanel>() != null, 20);
    Step(.8);
    Press(320, 500);
    Release();
    Expect(Find("panel/on") != null, "a click shows all of it");
    Step(.5);
    Shot($"guide-{name}");
    Tap("panel/on");
}

void Look()
{
    Until(() => World.FindAny<NewGuidance>() != null, 20);
    Step(2.2);
    Shot("guide-card");
    Tap("panel/close");
}

// They fill while he holds, and go when he thinks better of it.
void TryStars(Shooter shooter)
{
    int Lit() => Find("ring")?.Children.Count(static p => p.Shown) ?? 0;
    Press(320, 500);
    Step(.15);
    Expect(Lit() is > 2 and < 9, $"some stars shine, and {Lit()} do");
    Shot("guide-stars");
    Release();
    Step(.2);
    Expect(Lit() == 0, "the rifle sinks, and they go out");
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 2);
    Step(1);
    Press(320, 500);
    Until(() => Lit() == 12, .5);
    Shot("guide-all-stars");
    Until(() => Lit() == 0, .5);
    Input.Cancel();
    Step(.5);
}

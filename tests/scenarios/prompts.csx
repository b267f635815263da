// The questions and sheets of the showroom's board open by a click, do what they say, and close again.
#load "../showroom/board.csx"
using QVCore;
using vettle;

const int Never = -1;

// Five stars: without one a finger shows where they are, and closing it then means no.
T? Any<T>() where T : Component => World.FindAny<T>();
EvaluationPanel Ask(int milestone)
{
    Global.assessmentLevel = milestone;
    Tap("askStars");
    Step(1);
    return Any<EvaluationPanel>()!;
}
void Gone<T>(int milestone) where T : Component
{
    Step(.5);
    Expect(Any<T>() == null, $"{typeof(T).Name} is gone");
    if (typeof(T) == typeof(EvaluationPanel))
    {
        Until(() => Any<EnterViewPanelForUseItem>() != null, 2);        // the card of his level comes next
        Step(1);
        Key("Escape");
        Step(1);
    }
    Expect(Global.assessmentLevel == milestone, $"he is asked again at {milestone}, and it is {Global.assessmentLevel}");
}

var rating = Ask(7);
Shot("stars");
Tap("btn_rate");
Step(.7);
Shot("stars-hint");
Expect(Find("hint") != null && Find("feedBack") == null, "a finger shows the stars");
Tap("node_star_btn/4");
Step(.5);
Tap("node_star_btn/2");
Step(.5);
Shot("stars-three");
Expect(rating.imgStarList.Count(static s => s.Shown) == 3 && Find("hint") == null, "three stars shine");
Tap("btn_rate");
Step(.6);
Shot("stars-thanks");
Tap("btn_RateOnStore");
Gone<EvaluationPanel>(Never);

foreach (var (stars, button, next) in new[] { (5, "btn_RateOnStore", Never), (5, null, 25), (1, null, Never), (0, null, Never) })
{
    Ask(7);
    if (stars > 0) Tap($"node_star_btn/{stars - 1}");
    if (button != null)
    {
        Tap("btn_rate");
        Step(.6);
        Shot("stars-five");
        Tap(button);
    }
    else Key("Escape");
    Gone<EvaluationPanel>(next);
}

// The tower's question leaves the milestone alone.
Global.assessmentLevel = 25;
foreach (string answer in new[] { "btn_go", "btn_later" })
{
    Tap("askTower");
    Step(1);
    Shot("tower");
    Tap(answer);
    Until(() => AlertTips.IsShown, 1);
    Gone<EvaluateController>(25);
    Step(1);
}

// Both sheets switch the same music.
Tap("openDrawer");
Step(.5);
Shot("drawer");
Tap("drawer/voice/music");
Step(.2);
Expect(Core.Sound.Muted == QV.Sound.MuteType.BG && Find("drawer") != null, "no music, and the drawer stays open");
Press(320, 1000);
Release();
Step(.5);
Expect(Find("drawer") == null, "a press beside the drawer closes it");

Tap("openBoard");
Step(.8);
Shot("board");
Tap("board/panel/music");
Expect(Core.Sound.Muted == QV.Sound.MuteType.None, "music again");
Tap("btn_evaluate");
Step(1);
Key("Escape");
Step(.5);
Tap("board/panel/btnQuit");
Step(.5);
Tap("GameQuit/panel/stay");
Step(.5);
Key("Escape");
Step(.5);
Expect(Find("btn_evaluate") == null, "Escape has closed one after the other");

// A show is announced for three seconds. It comes only where one may interrupt, and not to who closes it before.
Settings.Set("CURR_MAX_LEVEL", 12);
foreach (var (ends, isClosed) in new[] { ("", false), ("earned", true), ("earned", false) })
{
    vettle.AdManager.Next = null;
    if (ends != "") Ad(ends);
    Tap("countDown");
    Step(1.5);
    Expect(Any<ReplenishBullet>()!.m_tipText!.Text == "Little show in 2", "he reads how long he can think about it");
    Shot("counts");
    if (isClosed) Key("Escape");
    Step(2);
    Expect(Any<ReplenishBullet>() == null && World.FindAny<Spot>() != null == (ends != "" && !isClosed), $"after {ends} and {isClosed} a show comes or not");
}
Until(() => World.FindAny<Spot>() == null, 8);
Step(2);

// The quit dialog in one piece.
Tap("quitWhole");
Step(.15);
Shot("whole-comes");
Step(.4);
Shot("whole");
Tap("GameQuit/panel/stay");
Step(.4);
Expect(Find("GameQuit") == null, "he stays");
Key("Escape");
Step(.5);
Shot("quit");
Tap("GameQuit/panel/stay");

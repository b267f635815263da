/*
 * Loads the widgets of the battle display, feeds them values and reads back their texts, bars and
 * shown nodes. The constructor puts tables with a single level in place, and Make hangs a layout
 * under a canvas and hands out its component. Bars and animations move with the steps of the
 * world, so a test calls a widget, lets Steps run and only then looks at where things came to
 * rest. Dispose gives the earlier tables back before the base class resets the world.
 */
using Engine;
using vettle;
using Xunit;

namespace Unit;

/// <summary>What the player reads in a battle, on the game's own layouts.</summary>
public sealed class HudTests : FreshWorld
{
    const int Level = 5, Spring = 60;           // steps that a number or a mark takes to get there

    /// <summary>
    /// Field initialisers run before the constructor's body, so this is still the set that the
    /// constructor then replaces.
    /// </summary>
    readonly TableData? before = DataManager.Instance.csvData;
    /// <summary>
    /// The same object lies in the tables, so a test can set the level's weapon or crown power here
    /// and the widgets will find it.
    /// </summary>
    readonly LevelDefine level = new() { ID = Level };

    public HudTests()
    {
        Fields.Know(typeof(SplashView).Assembly);
        Content.Open();
        var tables = new TableData();
        tables.Level.Add(level);
        tables.Index();
        DataManager.Instance.csvData = tables;
    }

    public override void Dispose()
    {
        DataManager.Instance.csvData = before;
        base.Dispose();
    }

    /// <summary>
    /// Each call builds a screen of its own, so two widgets in one test share no parent. A missing
    /// layout or component ends the test with a null reference.
    /// </summary>
    static T Make<T>(string layout) where T : Component
    {
        var screen = new Node("screen");
        screen.Add<Canvas>();
        return Resources.Load<Node>(layout)!.Instantiate(screen).Get<T>()!;
    }

    // ---------------------------------------------------------------- score

    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(10, 1 / 6f, "")]
    [InlineData(20, 1 / 3f, "copper")]
    [InlineData(50, 2 / 3f, "copper silver")]
    [InlineData(60, 5 / 6f, "copper silver")]
    [InlineData(70, 1, "copper silver gold")]
    [InlineData(200, 1, "copper silver gold")]
    public void TheBarFillsInThirdsBetweenTheMedals(int points, float share, string lit)
    {
        // Each medal closes a third of the bar, whatever its distance in points. With medals at
        // 20, 50 and 70, 10 points are half of the first third, 1/6, and 60 points are half way
        // through the last, 2/3 + 1/6 = 5/6. 200 points stay at 1.
        var score = Make<ScoreInfo>("Hud/Score");
        score.Init(0, 70, 20, 50, 70, Level, hasCrown: false);
        score.showCurrentScore(new() { curScore = points }, false);
        Steps(Spring);
        Assert.Equal(share, score.mSlider.Value, 3);
        Assert.Equal($"{points}/70", score.Score.Text);
        Node[] medals = [score.copper, score.silver, score.gold];
        Assert.Equal(["20", "50", "70"], medals.Select(static m => m.Find("takes")!.Get<Label>()!.Text));
        // The first child is the lit medal and "takes" is the number still needed; exactly one of
        // them may be shown.
        Assert.All(medals, static m => Assert.NotEqual(m.Children[0].Shown, m.Find("takes")!.Shown));           // what he has needs no number
        Assert.Equal(lit, string.Join(' ', medals.Where(m => m.Children[0].Shown).Select(m => m.Name)));
    }

    [Fact]
    public void WithOneGoalTheBarFillsEvenly()
    {
        var score = Make<ScoreInfo>("Hud/Goal");
        score.Init(0, 60, 20, 40, 60, Level, hasCrown: false);
        score.showCurrentScore(new() { curScore = 45 }, false);
        Steps(Spring);
        // The pattern wants exactly .75, which is 45 of 60, so the bar must have come to rest.
        Assert.True(score is { mSlider.Value: .75f, Score.Text: "45/60" } && !score.goal!.Children[0].Shown);
        score.showCurrentScore(new() { curScore = 60 }, false);
        Steps(Spring);
        Assert.True(score.mSlider.Value == 1 && score.goal!.Children[0].Shown);
    }

    [Fact]
    public void NeitherFewerPointsNorStrangeThresholdsHarmTheBar()
    {
        var score = Make<ScoreInfo>("Hud/Score");
        // Silver and gold both lie at 50, so the last third spans no points at all and must not
        // end in a division by zero.
        score.Init(0, 50, 20, 50, 50, Level, hasCrown: false);
        score.showCurrentScore(new() { curScore = 50 }, false);
        Steps(Spring);
        Assert.Equal(1, score.mSlider.Value);
        score.showCurrentScore(new() { curScore = 10 }, false);
        Steps(Spring);
        // The text follows the points down to 10, while the bar and the gold medal keep what was
        // reached.
        Assert.True(score is { mSlider.Value: 1, Score.Text: "10/50" } && score.gold.Children[0].Shown);
    }

    [Fact]
    public void ThreeDoublesLightThreeCells()
    {
        (level.fittedWeapon, level.crownPower) = ((int)Global.WeaponType.Shotgun, 3);
        var crown = Make<ScoreInfo>("Hud/Score").crownAccessInfo;
        // Takes the level by its id, so weapon and power are set on the row before this call.
        crown.Init(Level);
        // Writes one digit for each visible cell, so "000" also proves that a power of 3 shows
        // three cells. They light up from the last to the first.
        string Lit() => string.Concat(crown.energyParent.Children.Where(c => c.Shown).Select(c => c.Find("on")!.Shown ? '1' : '0'));
        Assert.Equal("000", Lit());
        foreach (string lit in new[] { "001", "011", "111" })
        {
            crown.OnGetEnergon();
            Steps(2);
            Assert.Equal(lit, Lit());
        }
        // The animation does not start along with the third cell but some steps later, within the
        // next 30.
        Assert.False(crown.ani.IsPlaying);
        Steps(Spring / 2);
        Assert.True(crown.ani.IsPlaying);
    }

    [Fact]
    public void TheFriendBearsOneHitAndTheCrownIsLostOnce()
    {
        var score = Make<ScoreInfo>("Hud/Score");
        score.Init(0, 50, 20, 30, 50, Level, hasCrown: true);
        var crown = score.crownAccessInfo;
        Assert.True(crown.go_heart_red.Shown && !crown.cross.Shown && !crown.go_heart_gray.Shown);
        crown.Warn();
        Steps(Spring);
        Assert.True(crown.cross.IsShown && !crown.go_heart_gray.Shown, "a hit that she bears stays to be seen");
        score.showCurrentScore(new(), isBelleDie: true);
        Steps(Spring);
        Assert.True(!crown.go_heart_red.Shown && crown.go_heart_gray.Shown);
        // The first loss has had 60 steps to play out, so an animation running now could only come
        // from this second report.
        score.showCurrentScore(new(), isBelleDie: true);
        Assert.False(crown.ani.IsPlaying);
    }

    // ---------------------------------------------------------------- shots

    [Theory]
    [InlineData(Global.WeaponType.Riflt, false, 10, 5, 0, "10", "13")]
    [InlineData(Global.WeaponType.Riflt, false, 10, 5, 1, "9", "12")]
    [InlineData(Global.WeaponType.Shotgun, false, 12, 5, 0, "5/7", "5/10")]
    [InlineData(Global.WeaponType.Shotgun, false, 12, 5, 2, "3/7", "3/10")]
    [InlineData(Global.WeaponType.Shotgun, false, 3, 5, 0, "3/0", "3/3")]
    [InlineData(Global.WeaponType.Shotgun, true, 0, 5, 1, "4/∞", "4/∞")]
    [InlineData(Global.WeaponType.Riflt, true, 0, 5, 1, "∞", "∞")]
    public void AShotgunTellsItsClipAndTheRestAndARifleAllShotsThatAreLeft(Global.WeaponType type, bool isTimed, int allowed, int clip, int fired, string text, string withThreeMore)
    {
        // A shotgun shows what is loaded and what is left besides: 12 shots with a clip of 5 give
        // 5/7, two fired give 3/7, and three more go to the reserve, 3/10. A rifle shows the sum,
        // 10 - 1 = 9. With only 3 shots the clip is not full, hence 3/0. In a timed level the clip
        // starts full although no shots are counted out.
        var player = new PlayerInfo
        {
            weapon = new() { weaponType = (int)type }, currClipCapcity = clip, initedArrowCnt = allowed,
            bulletsInClip = isTimed ? clip : Math.Min(clip, allowed),
            ConstraintType = isTimed ? Global.Enum_ConstraintType.Time : Global.Enum_ConstraintType.Count,
        };
        var magazine = Make<MagazineClipController>("Hud/Magazine");
        magazine.OnInit(player);
        for (int i = 0; i < fired; i++) player.CostBullet();
        // The shots are taken from the player and not from the widget, which has to be told to
        // show them.
        magazine.ShowCurrBullets();
        Assert.Equal(text, magazine.count.Text);
        Assert.True(magazine.caption.Node.Shown);
        Assert.Equal(text.Contains('/') ? "Loaded / in reserve" : "Shots left", magazine.caption.Text);
        magazine.OnRewardBulltes(3);
        Assert.Equal(withThreeMore, magazine.count.Text);
    }

    // ---------------------------------------------------------------- time

    [Fact]
    public void TheClockTurnsYellowAndRedAndWarnsOnce()
    {
        var clock = Make<GameCountDown>("Hud/Clock");
        // The colour goes by the share of time left, not by the seconds: .33 is still gold and .32
        // is red.
        foreach (var (left, share, text, colour) in new[] { (65, .66f, "01:05", Kit.Blue), (33, .33f, "00:33", Kit.Gold), (32, .32f, "00:32", Kit.Red) })
        {
            clock.OnCountDown(left, share);
            Assert.Equal((text, colour), (clock.countDown.Text, clock.mSlider.Paint));
        }
        Assert.False(clock.sliaderAni.IsPlaying);
        clock.OnCountDown(5, .05f);
        Assert.True(clock.sliaderAni.IsPlaying);
        // 300 steps are five seconds, enough for the warning to end by itself.
        Steps(5 * Spring);
        Assert.False(clock.sliaderAni.IsPlaying);
        clock.OnCountDown(3, .03f);                 // somebody has given more time meanwhile
        Assert.False(clock.sliaderAni.IsPlaying);
    }

    [Fact]
    public void AHeldCountdownGoesOnWhereItStood()
    {
        var count = Make<CountDownStart>("Hud/Start");
        count.PlayCountDownAni(0);
        Steps(Spring);
        var clip = count.ani["CountDownStartAni"]!;
        float at = clip.Time;
        count.PauseAni(true);
        Steps(Spring);
        // Held for 60 steps, the clip must not have moved at all.
        Assert.Equal(at, clip.Time);
        count.PauseAni(false);
        // What is left of the clip in seconds, at 60 steps each. The cast cuts off a fraction, so
        // two steps are added: 2.51 seconds give 150 + 2.
        Steps((int)((count.GetAniLength() - at) * 60) + 2);
        Assert.False(clip.IsPlaying);
    }

    // ---------------------------------------------------------------- results

    [Theory]
    [InlineData(10, 0, false, Global.WeaponType.Riflt, "10", "", "")]
    [InlineData(20, 2, true, Global.WeaponType.Riflt, "20", "GREAT!", "x 2")]
    [InlineData(30, 3, true, Global.WeaponType.Shotgun, "30", "WONDERFUL!", "")]
    [InlineData(50, 5, true, Global.WeaponType.Shotgun, "50", "PERFECT!", "")]
    public void SeveralAtOnceArePraised(int points, int hits, bool isMany, Global.WeaponType type, string text, string praise, string times)
    {
        var result = Make<UIShootResult>("Hud/Result");
        // Negative points give 0 and start no animation, so a caller has nothing to wait for.
        Assert.Equal(0, result.ShowRingNum(-5, 0, false, type));
        Assert.False(result.animCtrl.IsPlaying);
        Assert.True(result.ShowRingNum(points, hits, isMany, type) > 1);
        // The praise grows with the hits, but only the rifle also tells their number.
        Assert.Equal((text, praise, times), (result.points.Text, result.achievement.Text, result.comboCount.Text));
    }

    // ---------------------------------------------------------------- lives

    [Theory]
    [InlineData("UnPack/HaemalStrand", 3, "2 1 0 0")]                // a friend has none for the last hit
    [InlineData("UnPack/HaemalStrand", 1, "0 0")]
    [InlineData("Hud/Boss", 3, "3 2 1 0")]
    public void HeartsBreakWithTheHits(string layout, int lives, string whole)
    {
        var hearts = Make<HaemalStrandInfo>(layout);
        hearts.OnInit(lives);
        // The first count is taken before any hit, so three lives give four numbers. A friend's
        // row has one heart fewer than lives: 2, then 1, 0 and 0.
        List<int> seen = [Whole()];
        // A boss shows his hearts from the start, a friend only once hit.
        Assert.Equal(hearts.ofBoss, hearts.Node.Shown);
        for (int left = lives - 1; left >= 0; left--)
        {
            hearts.OnBeingHit(left);
            seen.Add(Whole());
            // With a single life there is no heart to show, so the row stays hidden even when hit.
            Assert.Equal(lives > 1, hearts.Node.Shown);
        }
        Assert.Equal(whole, string.Join(' ', seen));
        Steps(2 * Spring);
        Assert.False(hearts.Node.Shown);

        // The first child of a heart is its whole form, hidden once it is broken.
        int Whole() => hearts.row.Children.Count(static heart => heart.Children[0].Shown);
    }

    // ---------------------------------------------------------------- what comes and goes

    [Fact]
    public void WordsThatAreUnderWayWhenTheBattleEndsAreDropped()
    {
        // The count runs on through all tests, so only its growth matters.
        int faults = Log.Faults;
        new Node("eye") { Tag = "MainCamera" }.Add<Camera>();
        var (first, second) = (Make<FightFloatingWordContrl>("Hud/Words"), Make<FightFloatingWordContrl>("Hud/Words"));
        var counter = Make<ScoreInfo>("Hud/Score").Node;
        foreach (var words in new[] { first, second }) words.FloatingPoints(5, new(0, 0, 30), counter);
        Steps(Spring / 2);
        Assert.True(first.points.Shown && second.points.Shown);
        // Half way through the flight. What was still moving there must end without a fault, and
        // the other widget's word must arrive all the same.
        first.Node.Destroy();
        Steps(2 * Spring);
        Assert.Equal(faults, Log.Faults);
        Assert.False(second.points.Shown);
        second.FloatingPoints(5, new(0, 0, 30), counter);
        Assert.True(second.points.Shown);           // the word that has arrived serves again
    }

    [Fact]
    public void AStrangerWithoutAFigureDoesNotStopTheBattle()
    {
        int calls = 0;
        var cue = Resources.Load<Node>("UnPack/ObstacleCue")!.Instantiate().Get<ObstacleInfo>()!;
        cue.ShowObstacleCue("nobody", new(), new ShootView { wholeScreen = new() }, () => calls++);
        Steps(2);
        // The callback has to come exactly once even though no figure is found, and the cue
        // removes itself.
        Assert.True(calls == 1 && !cue.Exists());
    }
}

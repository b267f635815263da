// A lost battle, one that is left and one that is begun again lead where their way to play is at home, and leave the same. One that is won isn't begun again.
#load "../../ways-out.csx"
using QV.Util;
using QVCore;
using vettle;

Arrive();
foreach (var way in ways)
    foreach (string how in (string[])["lost", "left", "again"])
    {
        string before = Purse;
        int coins = Player.instance.dollars, events = Quits();
        var shooter = Enter(way);
        if (how == "lost")
        {
            shooter.mCurPlayer!.curHp = 0;
            World.FindAny<BaseShootView>()!.mMediator.MatchEnd();
            Until(() => Find<Button>(way.On) is { IsReady: true }, 9);
            Step(.3);
            Tap(way.On);
        }
        else
        {
            Key("Escape");
            Step(1);
            Tap(how == "left" ? "leave" : "again");
        }
        Until(() => Scenes.Current.Name == "Game", 9);
        if (how == "again")
        {
            var last = Core.Player.param;
            Expect(Begin().mCurPlayer!.curScore == 0 && Core.Player.param.Equals(last with { levelItemIDList = Core.Player.param.levelItemIDList }), $"{way.Name}: the same battle begins anew");
            Key("Escape");
            Step(1);
            Tap("leave");
            Until(() => Scenes.Current.Name == "Game", 9);
        }
        Step(1);
        Expect(World.Roots.Any(r => r.GetAll<Component>().Any(c => way.Place.IsInstanceOfType(c))), $"{way.Name}, {how}: he is back where he came from");
        Expect(Player.instance.dollars == coins + way.Coins, $"{way.Name}, {how}: {before} became {Purse}");
        Expect(Quits() - events == (way.Name != "tower" ? 0 : how switch { "lost" => 0, "left" => 1, _ => 2 }), $"{way.Name}, {how}: each try on the tower that is broken off is noted");
    }

// Who has won and wants to begin again sees his result first, so that he doesn't win it twice.
foreach (var way in ways)
    foreach (bool isNoted in (bool[])[false, true])
    {
        Enter(way).mCurPlayer!.curScore = 99999;
        var rules = World.FindAny<BaseShootView>()!.mMediator;
        Shooter.Trigger.Take(Hold.Over);        // a drum may still burn
        if (isNoted) rules.MatchEnd();
        Key("Escape");
        Step(1);
        Tap("again");
        Step(2);
        Expect(World.FindAny<BaseShootView>()?.mMediator == rules, $"{way.Name}: a battle that is won isn't begun again");
        rules.OnGameOver();
        Until(() => Scenes.Current.Name == "Game", 9);
        Step(1);
    }
CloseIn(ways[0]);

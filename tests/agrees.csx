// What a screen says of purse, hearts, points and places is what the save holds, as soon as nothing flies there any more.
using QVCore;
using vettle;

void Agrees(string when)
{
    const double Flies = 3;
    var player = Player.instance;
    string Coins() => Global.CurrencyScaleConversion(player.dollars);
    string Points() => $"{player.GetTalentPoint()}";
    void Says(Label label, Func<string> held)
    {
        for (double end = Time.Now + Flies; label.Node.IsShown && label.Text != held() && Time.Now < end;) Step();
        if (label.Node.IsShown) Expect(label.Text == held(), $"{when} {label.Node} says {label.Text}, and the save {held()}");
    }
    if (World.FindAny<ResultPanel>() is { } path) Says(path.TxtDollar, Coins);
    else if (World.FindAny<GameBGView>() is { } map)
    {
        Says(map.dollarTxt.currency, Coins);
        Says(map.talentPointTxt, Points);
    }
    if (World.FindAny<RankingPanel>() is { } race)
    {
        Says(race.textGolds, Coins);
        Says(race.textTalentPoint, Points);
        Says(race.hearts, () => PhysicalContrl.SecondsLeft > 0 ? $"{player.hp}  {Words.Of("+1 in {0}", PhysicalContrl.countDown_text)}" : $"{player.hp}");
        Says(race.textTimeConsuming, static () => RankingManager.ParseTimeSeconds(RankingManager.TrialSeconds, hasSec: true));
        int won = race.content.Children.Count(static stage => stage.Get<RankingLvItem>() is { goBefore.IsShown: true });
        Expect(won == player.RankingLv, $"{when} {won} stages look won, and {player.RankingLv} are");
        if (RankingManager.IsFinished) Says(race.placeNumber, () => $"{player.RankingOrder}");
    }
    if (World.FindAny<DungonController>() is { } tower)
    {
        Says(tower.textGolds, Coins);
        Says(tower.textTalentPoint, Points);
    }
    if (World.FindAny<PracticeMainPanel>() is { } lobby)
    {
        Says(lobby.coins, Coins);
        Says(lobby.curLevel, static () => $"{Core.Player.maxLevelPractice + 1}");
    }
    if (World.FindAny<WeaponLarge_DataInjection>() is { } workshop) Says(workshop.m_goldText, () => Global.GoldNumShow(player.dollars));
    if (World.FindAny<GameMatePanel>() is { } friends)
    {
        Says(friends.textGolds, Coins);
        Says(friends.textTalentPoint, Points);
    }
}

// Goes into levels from the map, as a player does.

/// By the card that opens after a level that was won, or by tapping the level's cell.
void Enter(int level)
{
    Until(() => World.FindAny<MapView>() != null, 5);
    if (World.FindAny<EnterViewPanelForUseItem>() == null && World.FindAny<ToEvaluate>() == null) Tap(CellOf(level).Node);
    Step(.5);
    if (World.FindAny<ToEvaluate>() != null) Tap("btn_later");
    Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 3);
    Step(.5);
    Tap("btnPlay");
}

/// Pulls the map until the level can be tapped.
ChallengeItem CellOf(int level)
{
    for (int pulls = 0; pulls < 100; pulls++)
    {
        var map = World.FindAny<MapView>()!;
        if (map.CellOf(level) is { Node.Position.Y: > 180 and < 1000 } cell) return cell;
        bool isAbove = (map.CellOf(level)?.Node.Position.Y ?? (level > QVCore.Core.Player.maxlevel ? 2000 : 0)) > 500;
        Press(40, isAbove ? 900 : 300);
        Move(40, isAbove ? 400 : 800, .15);
        Release();
        Step(.3);
    }
    throw new Exception($"level {level} is nowhere on the map");
}

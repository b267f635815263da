using System.Numerics;
using Engine;
using vettle;

/// <summary>The one just before the player and the one just behind him, as they run: in words, and on the course.</summary>
public sealed class RivalsNearby : Component
{
    const float Apart = .8f, InSight = 4, Edge = .55f;     // stages: nobody hides the sign of the player's own, runs out of sight or off the island

    public RaceRival before = null!, behind = null!;
    public Node places = null!, flagBefore = null!, flagBehind = null!;        // the stages, and who runs over them

    (Neighbour?, Neighbour?) shown;

    protected override void Started() => Show(RankingManager.Beside());

    protected override void Update()
    {
        var now = RankingManager.Beside();
        if (now != shown) Show(now);
    }

    void Show((Neighbour? Before, Neighbour? Behind) now)
    {
        shown = now;
        before.Show(now.Before);
        behind.Show(now.Behind);
        Run(flagBefore, now.Before, 1);
        Run(flagBehind, now.Behind, -1);
    }

    void Run(Node runner, Neighbour? rival, int side)
    {
        runner.Shown = rival != null && !RankingManager.IsFinished;
        if (!runner.Shown) return;
        runner.Find("flag")!.Get<Image>()!.Sprite = RankingManager.FlagOf(rival!.Value.Who.Country);
        float stage = Player.instance.RankingLv + side * Math.Clamp(side * rival.Value.Stages, Apart, InSight);
        stage = Math.Clamp(stage, -Edge, RankingManager.Stages - 1 + Edge);
        int from = Math.Clamp((int)MathF.Floor(stage), 0, RankingManager.Stages - 2);
        runner.Position = Vector3.Lerp(places.Children[from].Position, places.Children[from + 1].Position, stage - from);
    }
}

/// <summary>Somebody who runs next to the player: his flag, his name, and where he is.</summary>
public sealed class RaceRival : Component
{
    public Image flag = null!;
    public Label name = null!, place = null!;

    /// <summary>Where nobody is, there is nothing to see.</summary>
    public void Show(Neighbour? rival)
    {
        Node.Shown = rival != null;
        if (rival is not { } near) return;
        flag.Sprite = RankingManager.FlagOf(near.Who.Country);
        (name.Text, place.Text) = (near.Name, near.Place);
    }
}

using Engine;
using QVCore;
using vettle;

/// <summary>
/// The way from the menu into the next level: the player's coins and hearts, the level that comes, and the button that starts it.
/// Whoever comes back from a battle is paid here, and his medal is noted.
/// </summary>
public sealed class LevelView : Component
{
    public Label coins = null!, hearts = null!, medals = null!, title = null!, goal = null!;
    public Button play = null!;

    int next;

    protected override void Created()
    {
        var player = Core.Player;
        player.changeParam(player.param.gameType);
        UIManager.HandleTempCurrency();

        var tables = DataManager.Instance.csvData;
        next = player.maxlevel + 1;
        if (tables?.GetLevelByID(next, new()) is not { ID: > 0 }) next = Math.Max(player.maxlevel, 1);      // the last one again
        coins.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
        medals.Text = $"{player.levelMedalHelper.Values.Sum(static m => Math.Clamp((int)m.Medal - 1, 0, 3))}";
        title.Text = $"{Global.GetLanguage(50001, "Stage")} {next}";
        if (tables?.GetChallengeDataByID(next) is { Condition: [_, _, var gold, ..] } challenge)
            goal.Text = challenge.ConstraintType == (int)Global.Enum_ConstraintType.Time ? $"{challenge.ConstraintValue} seconds" : $"Gold at {gold} points";
        play.Clicked += () =>
        {
            play.Usable = false;
            Messenger.Broadcast("ENTER_LEVEL", next);
        };
    }

    protected override void Update()
    {
        string text = $"{PhysicalContrl.physicalVaule}";
        if (hearts.Text != text) hearts.Text = text;
    }
}

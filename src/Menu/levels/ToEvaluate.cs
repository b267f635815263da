using Engine;
using QVCore;
using vettle;

/// <summary>
/// Asks now and then how the player likes the game, if there is a page where he can say so. Whatever he answers, the card of his level comes next.
/// </summary>
public sealed class ToEvaluate : Component
{
    /// <summary>The setting with the address of that page.</summary>
    public const string Page = "RATING_PAGE";

    const int Never = -1;

    static readonly int[] popUplevels = [7, 25, 50, 100];

    public Button btn_go = null!, btn_later = null!;

    public ILevelCell? item { get; set; }

    /// <summary>Somebody may give a present on the way to a level: true when he does, and then he goes on himself.</summary>
    public static Func<int, Action, bool>? Present { get; set; }

    /// <summary>Opens the card of a level, and asks first when it is time and there is something to ask with.</summary>
    public static void Before(int level, ILevelCell cell)
    {
        if (Present?.Invoke(level, () => Ask(level, cell)) != true) Ask(level, cell);
    }

    static void Ask(int level, ILevelCell cell)
    {
        if (level == Global.assessmentLevel && Address != null && Resources.Load<Node>("UnPack/EvaluationOfPromptNew")?.Instantiate().Get<ToEvaluate>() is { } prompt) prompt.item = cell;
        else cell.OnLevelEnter();
    }

    /// <summary>None but a safe one.</summary>
    static string? Address => Uri.TryCreate(Settings.GetText(Page), UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps ? page.AbsoluteUri : null;

    protected override void Created()
    {
        btn_go.Clicked += OnClickGo;
        btn_later.Clicked += OnClickLater;
    }

    public void OnClickGo()
    {
        if (Address is { } page) App.Browse(page);
        AlertTips.ShowTips(Words.Of("Thank you!"));
        GoOn(isRated: true, isLater: false);
    }

    public void OnClickLater() => GoOn(isRated: false, isLater: true);

    void GoOn(bool isRated, bool isLater)
    {
        Note(isRated, isLater);
        Get<Entrance>()!.Close(() => item?.OnLevelEnter());
    }

    /// <summary>Whoever has answered is never asked again. Later means the next of the levels, and after the last one never, too.</summary>
    public static void Note(bool isRated, bool isLater)
    {
        if (!isLater) Global.assessmentLevel = Never;
        else if (Array.IndexOf(popUplevels, Global.assessmentLevel) is >= 0 and int at)
            Global.assessmentLevel = popUplevels.ElementAtOrDefault(at + 1) is > 0 and var next ? next : Never;
        GMSExt.LogReview(Global.currLevel, isRated);
    }
}

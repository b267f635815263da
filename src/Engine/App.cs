using System.Diagnostics;

namespace Engine;

/// <summary>The languages that a player's system may speak, as far as the game cares.</summary>
public enum Language
{
    Other, English, Arabic, Chinese, ChineseSimplified, ChineseTraditional, Dutch, Finnish, French, German, Hungarian, Indonesian, Italian,
    Japanese, Korean, Norwegian, Polish, Portuguese, Romanian, Russian, Slovak, Spanish, Swedish, Thai, Turkish, Vietnamese,
}

/// <summary>The program around the game: when it rests, when it ends, and what the machine says of itself.</summary>
public static class App
{
    static bool isPaused;

    /// <summary>Tells true when the window is minimised or loses the focus, and false when it is back. No steps pass between.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The last call. Work begun here beside the main thread is waited for.</summary>
    public static event Action? Quitting;

    public static bool IsPaused
    {
        get => isPaused;
        set
        {
            if (isPaused == value) return;
            isPaused = value;
            Paused?.Invoke(value);
        }
    }

    /// <summary>Somebody has asked for the game's end. Only who plays several games in one program takes that back.</summary>
    public static bool IsOver { get; set; }

    /// <summary>Ends the program after this step.</summary>
    public static void Quit() => IsOver = true;

    /// <summary>What whoever runs the game calls last: returns when everything is saved.</summary>
    public static void End()
    {
        IsOver = true;
        Quitting?.Invoke();
        World.Settle();
        Storage.Close();
    }

    // ---------------------------------------------------------------- the machine

    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>What draws the pictures, as soon as there is a window.</summary>
    public static string Card { get; set; } = "no card";

    /// <summary>What the player reads. It begins as the variables say; where systems have none for it, Desktop asks them.</summary>
    public static Language Language { get; set; } = LanguageOf(Locale());

    /// <summary>The first language that the game knows of those that somebody prefers, the dearest first.</summary>
    public static Language LanguageOf(IEnumerable<string> locales) => locales.Select(LanguageOf).FirstOrDefault(static l => l != Language.Other);

    /// <summary>The language of a name like "pt_BR.UTF-8" or "zh-Hant-TW".</summary>
    public static Language LanguageOf(string locale)
    {
        string[] parts = locale.Split('_', '-', '.', '@');
        return parts[0].ToLowerInvariant() switch
        {
            "en" => Language.English,
            "ar" => Language.Arabic,
            "zh" when parts.Contains("Hans") => Language.ChineseSimplified,             // wherever he lives
            "zh" when parts.Any(p => p is "Hant" or "TW" or "HK" or "MO") => Language.ChineseTraditional,
            "zh" when parts.Any(p => p is "CN" or "SG") => Language.ChineseSimplified,
            "zh" => Language.Chinese,
            "nl" => Language.Dutch,
            "fi" => Language.Finnish,
            "fr" => Language.French,
            "de" => Language.German,
            "hu" => Language.Hungarian,
            "id" => Language.Indonesian,
            "it" => Language.Italian,
            "ja" => Language.Japanese,
            "ko" => Language.Korean,
            "no" or "nb" or "nn" => Language.Norwegian,
            "pl" => Language.Polish,
            "pt" => Language.Portuguese,
            "ro" => Language.Romanian,
            "ru" => Language.Russian,
            "sk" => Language.Slovak,
            "es" => Language.Spanish,
            "sv" => Language.Swedish,
            "th" => Language.Thai,
            "tr" => Language.Turkish,
            "vi" => Language.Vietnamese,
            _ => Language.Other,
        };
    }

    static string Locale()
    {
        foreach (var name in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale) return locale;
        return "";
    }

    /// <summary>Shows an address in the player's browser. A driven game only says so.</summary>
    public static void Browse(string address)
    {
        Log.Info($"The game opens {address}");
        if (World.IsDriven) return;
        try { Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e) { Log.Warning($"{address} can't be shown: {e.Message}"); }
    }
}

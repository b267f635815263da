using System.Runtime.CompilerServices;
using Engine;
using vettle;

namespace Desktop;

/// <summary>What "--on" opens for one run.</summary>
public static class Ways
{
    /// <summary>One sentence for whoever says a word that doesn't exist; none when all of them do.</summary>
    public static string? Choose(string names) =>
        ContrastTest.Open(names) is { } unknown ? $"What is {unknown}? There is {string.Join(", ", ContrastTest.Words)}." : null;

    /// <summary>Opens the content, and the attic only for who asked for something there.</summary>
    public static void OpenContent()
    {
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        if (ContrastTest.IsAtticWanted) OpenAttic();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]          // naming it loads it
    static void OpenAttic() => Attic.Open();
}

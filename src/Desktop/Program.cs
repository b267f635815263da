// plinkfield [--data DIR] [--on WORD,...]: the game, where it keeps what the player has reached, and what is open beside the levels.
using System.Diagnostics;
using Desktop;
using Engine;
using vettle;

string? folder = null;
foreach (string[] option in args.Chunk(2))
{
    if (option is ["--data", var place])
    {
        folder = place;
        continue;
    }
    string? wrong = option is ["--on", var words] ? Ways.Choose(words) : $"What is {string.Join(' ', option)}? plinkfield [--data DIR] [--on WORD,...]";
    if (wrong == null) continue;
    Console.Error.WriteLine(wrong);
    return 2;
}

var lost = Task.Run(static () => Content.FindLost(Content.Root));       // thousands of files, while the others are opened
try
{
    if (!OperatingSystem.IsLinux()) App.Language = App.LanguageOf(Window.PreferredLocales());         // there, no variables tell it
    Storage.Open(folder ?? Storage.UserFolder("Plinkfield"), SavedGame.Judge);
    if (Fonts.Missing(Words.Of("PLAY")) != null) App.Language = Language.English;        // this machine has no letters for the player's own
    Ways.OpenContent();
    if (lost.Result is { } file) throw Content.Lost($"{file} is missing or damaged.");
    using var window = new Window();
    using var speakers = new Speakers();
    vettle.Game.Begin();
    Loop.Run(window);
    window.Hide();
    App.End();
    _ = Task.Delay(5000).ContinueWith(static _ => Process.GetCurrentProcess().Kill());      // all is saved, and no driver that hangs keeps the program
    return 0;
}
catch (Exception e) when (e is IOException or InvalidDataException)
{
    Notice.Show(e.Message);
    return 1;
}
catch (Exception e)
{
    Log.Fault("The program", e);
    Notice.Tell(Words.Of("Plinkfield has to stop: {0}", e));
    return 1;
}

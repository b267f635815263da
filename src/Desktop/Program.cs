// plinkfield [--data DIR] [--on MODE,...]: the game, where it keeps what the player has reached, and what is open beside the levels.
using Desktop;
using Engine;

string? folder = null;
foreach (string[] option in args.Chunk(2))
    if (option is ["--data", var place]) folder = place;
    else if (option is not ["--on", var modes] || !vettle.ContrastTest.Open(modes))
    {
        Console.Error.WriteLine($"What is {string.Join(' ', option)}? plinkfield [--data DIR] [--on dungeon,ranking,combat]");
        return 2;
    }

try
{
    Storage.Open(folder ?? Storage.UserFolder("Plinkfield"));
    Content.Open();
    Fields.Know(typeof(SplashView).Assembly);
    using var window = new Window();
    using var speakers = new Speakers();
    vettle.Game.Begin();
    Loop.Run(window);
    window.Hide();
    App.End();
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

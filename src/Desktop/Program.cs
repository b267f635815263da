// plinkfield [--data DIR]: the game, and where it keeps what the player has reached.
using Desktop;
using Engine;

try
{
    Storage.Open(args is ["--data", var folder] ? folder : Storage.UserFolder("Plinkfield"));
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
    Notice.Tell(Words.Of("Plinkfield has to stop: {0}", e));
    return 1;
}

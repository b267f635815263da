// The program dies while it installs its tables.
Settings.Delete("APP_VERSION");
vettle.Game.Begin();
Kill();

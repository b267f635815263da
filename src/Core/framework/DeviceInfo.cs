using Engine;

/// <summary>The folders that every file of the game lives under.</summary>
public static class DeviceInfo
{
    /// <summary>The player's folder, which the program opened at its start.</summary>
    public static string PersistRootPath => Storage.Folder;

    /// <summary>The files that came with the program; never written to.</summary>
    public static string StreamingPath { get; set; } = Content.Packs;

    /// <summary>A file of the player's folder. Names that lead out of it are refused.</summary>
    public static string PersisitFullPath(string name) =>
        Storage.PathIn(PersistRootPath, name) ?? throw new ArgumentException($"{name} is not in the player's folder.");
}

/// <summary>How much the machine can do, as the loaders and fields ask for it.</summary>
public enum End_Device { LowEnd, MiddleEnd, HighEnd }

/// <summary>The names of the scenes.</summary>
public static class SceneName
{
    public const string SplashScene = "Splash", TwoGamesScene = "TwoGames", GameScene = "Game", Game_MateScene = "Game_Mate", ShootScene = "Shoot", RecScene = "Rec";

    public const string Bake_Military = "Bake_Military", Bake_Garage = "Bake_Garage", Bake_Harbour = "Bake_Harbour",
        Bake_OutFactory_Day = "Bake_OutFactory_Daylight", Bake_OutFactory_Night = "Bake_OutFactory_night", Bake_Factory_Drop = "Bake_Factory_Drop",
        Bake_Military2 = "Bake_Military2", Bake_Garage_Variety = "Bake_Garage_Variety", Bake_Cangku = "Bake_Cangku", Bake_Desert = "Bake_Desert", Bake_NightShift = "Bake_NightShift";

    public static readonly string[] ShootFields =
    [
        Bake_Garage, Bake_Harbour, Bake_Military, Bake_OutFactory_Day, Bake_OutFactory_Night, Bake_Factory_Drop, Bake_Military2, Bake_Garage_Variety,
        Bake_Cangku, Bake_Desert, Bake_NightShift,
    ];

    public static bool isShootingScene(string cur) => ShootFields.Contains(cur);
}

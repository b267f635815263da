using Engine;

namespace Sounds;

/// <summary>How a sound is made. Its versions are unlike each other, so that nothing is heard twice running.</summary>
public sealed record Recipe(string Name, SoundKind Kind, int Versions, Func<Dice, Wave[]> Play)
{
    /// <summary>Makes a version (from 1), at its loudness. The same seed gives the same samples, bit for bit.</summary>
    public Wave[] Make(int version, int seed = 1)
    {
        int mix = seed * 7919 + version * 104729;
        foreach (char c in Name) mix = unchecked(mix * 31 + c);
        Wave[] channels = [.. Play(new Dice(mix & int.MaxValue)).Select(s => s.High(20).Trim())];
        Level.Set(channels, Catalogue.Loudness(Kind));
        return channels;
    }
}

/// <summary>Every sound of the game: its name, its kind, how many versions it has, and its recipe.</summary>
public static class Catalogue
{
    /// <summary>How loud a kind is, in LUFS: of its loudest 0.2 s, for rings of the whole.</summary>
    public static double Loudness(SoundKind kind) => kind switch
    {
        SoundKind.Blast => -11,
        SoundKind.Shot => -13,
        SoundKind.Fanfare => -16,
        SoundKind.Hit => -17,
        SoundKind.Figure or SoundKind.Call or SoundKind.Crowd or SoundKind.Prize => -20,
        SoundKind.Alarm or SoundKind.Lobby => -22,
        SoundKind.Pulse => -23,
        SoundKind.Button => -24,
        SoundKind.Handling or SoundKind.Step => -25,
        SoundKind.Battle => -27,
        SoundKind.Machine => -29,
        SoundKind.Place => -35,
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    /// <summary>All sounds; music is read from the scores (*.txt) of a folder.</summary>
    public static IReadOnlyList<Recipe> All(string scores) =>
    [
        .. Of(SoundKind.Shot, 4, ("shot_light", Weapons.LightRifle), ("shot_heavy", Weapons.HeavyRifle), ("shot_shotgun", Weapons.Shotgun),
            ("shot_pistol", Weapons.Pistol)),
        .. Of(SoundKind.Blast, 3, ("explosion", Bangs.Explosion)),
        .. Of(SoundKind.Blast, 2, ("bomb_bang", Bangs.Bomb)),
        .. Of(SoundKind.Hit, 5, ("hit_plate", Hits.Plate), ("hit_bottle", Hits.Bottle), ("hit_tin", Hits.Tin), ("hit_board", Hits.Board)),
        .. Of(SoundKind.Hit, 4, ("shot_bow", Weapons.Bow), ("hit_vase", Hits.Vase), ("hit_fruit", Hits.Fruit), ("hit_balloon", Hits.Balloon),
            ("hit_metal", Hits.Metal), ("hit_rock", Hits.Rock), ("hit_brick", Hits.Brick), ("hit_sand", Hits.Sand), ("hit_cloth", Hits.Cloth),
            ("hit_water", Hits.Water), ("hit_felt", Hits.Felt)),
        .. Of(SoundKind.Handling, 4, ("miss", Weapons.Miss)),
        .. Of(SoundKind.Step, 4, ("zombie_step", People.Step)),
        .. Of(SoundKind.Handling, 3, ("bolt", Weapons.Bolt), ("shells_in", Weapons.ShellsIn)),
        .. Of(SoundKind.Handling, 2, ("hinge_open", Weapons.HingeOpen), ("hinge_close", Weapons.HingeClose), ("ready", Weapons.Ready)),
        .. Of(SoundKind.Pulse, 2, ("breath", Weapons.HeldBreath)),
        .. Of(SoundKind.Pulse, 1, ("heartbeat", Screens.Heartbeat)),
        .. Of(SoundKind.Machine, 1, ("bees_loop", Bangs.Bees), ("bomb_tick_loop", Bangs.BombTick), ("reel_loop", Screens.ReelRolling)),
        .. Of(SoundKind.Figure, 5, ("zombie_groan", People.Groan)),
        .. Of(SoundKind.Figure, 4, ("ricochet", Weapons.Ricochet)),
        .. Of(SoundKind.Call, 4, ("friend_cheer", People.Cheer), ("friend_laugh", People.Laugh)),
        .. Of(SoundKind.Call, 3, ("friend_gasp", People.Gasp), ("call_good", People.Good), ("call_great", People.Great)),
        .. Of(SoundKind.Call, 2, ("call_perfect", People.Perfect), ("call_oh_no", People.OhNo)),
        .. Of(SoundKind.Crowd, 4, ("firework", Bangs.Firework)),
        .. Of(SoundKind.Crowd, 2, ("clap_small", People.ClapSmall), ("clap_middle", People.ClapMiddle), ("clap_big", People.ClapBig)),
        .. Of(SoundKind.Alarm, 1, ("count", Screens.Count), ("warning", Screens.Warning)),
        .. Of(SoundKind.Button, 4, ("coin", Screens.Coin)),
        .. Of(SoundKind.Button, 3, ("click", Screens.Click)),
        .. Of(SoundKind.Button, 2, ("back", Screens.Back), ("panel_in", Screens.PanelIn), ("panel_out", Screens.PanelOut), ("coins", Screens.Coins)),
        .. Of(SoundKind.Button, 1, ("refuse", Screens.Refuse), ("key", Screens.Key), ("reel_stop", Screens.ReelStop)),
        .. Of(SoundKind.Prize, 1, ("buy", Screens.Buy), ("level_up", Screens.LevelUp), ("star_1", Screens.Star1), ("star_2", Screens.Star2),
            ("star_3", Screens.Star3), ("box_opening", Screens.BoxOpening), ("go", Screens.Go)),
        .. Of(SoundKind.Fanfare, 1, ("fanfare_copper", Fanfares.Copper), ("fanfare_silver", Fanfares.Silver), ("fanfare_gold", Fanfares.Gold),
            ("fanfare_crown", Fanfares.Crown), ("fanfare_fail", Fanfares.Fail)),
        new("place_meadow", SoundKind.Place, 1, Places.Meadow),
        new("place_harbour", SoundKind.Place, 1, Places.Harbour),
        new("place_garage", SoundKind.Place, 1, Places.Garage),
        new("place_snow", SoundKind.Place, 1, Places.Snow),
        new("place_warehouse", SoundKind.Place, 1, Places.Warehouse),
        new("place_factory", SoundKind.Place, 1, Places.Factory),
        new("music_lobby", SoundKind.Lobby, 1, Played(scores, "lobby")),
        new("music_battle", SoundKind.Battle, 1, Played(scores, "battle")),
    ];

    static IEnumerable<Recipe> Of(SoundKind kind, int versions, params (string Name, Func<Dice, Wave> Recipe)[] sounds) =>
        sounds.Select(s => new Recipe(s.Name, kind, versions, r => [s.Recipe(r)]));

    static Func<Dice, Wave[]> Played(string scores, string title) =>
        r => new Score(File.ReadAllText(Path.Combine(scores, title + ".txt"))).Play(r.Whole(0, 999));
}

/*
 * Lists the game's sounds as data and turns an entry into finished samples. Catalogue.All holds
 * the recipes, built by the two Of helpers for mono and stereo or directly for the themes of
 * places, and nothing is played before Make is called. Make derives a Dice from seed, version and
 * name, runs the recipe with it, filters the channels, and lets Level change them in place, using
 * the loudness and lowest pitch that Catalogue keeps for the kind. Music recipes read their score
 * from the assembly while they play. Names is a separate table, read from disk again whenever it
 * is enumerated.
 */
using Engine;

namespace Sounds;

/// <summary>How a sound is made. Its versions are unlike each other, so that nothing is heard twice running.</summary>
public sealed record Recipe(string Name, SoundKind Kind, int Versions, Func<Dice, Wave[]> Play)
{
    /// <summary>
    /// Level.Even cuts the samples into this many equal spans and measures each one by itself, so a
    /// theme's first version must consist of six phrases of the same length. With another count the
    /// spans would straddle the phrases, and the gain would glide in the middle of the music.
    /// </summary>
    const int Phrases = 6;              // of a battle's theme

    /// <summary>Makes a version (from 1), at its loudness. The same seed gives the same samples, bit for bit.</summary>
    public Wave[] Make(int version, int seed = 1)
    {
        // Seed and version get different factors, so that raising one is not the same as raising
        // the other: seed 1 gives 112648 for version 1 and 217377 for version 2.
        int mix = seed * 7919 + version * 104729;
        // The name goes in as well, or all recipes would share their chance at the same seed and
        // version. It is folded by hand because string.GetHashCode differs from one run of the
        // program to the next. Renaming a recipe therefore changes its samples. Long names
        // overflow and wrap: "pin" takes 112648 to 3492200, then 108258305, then -938959731.
        foreach (char c in Name) mix = unchecked(mix * 31 + c);
        // The mask drops the sign bit, so -938959731 becomes 1208523917; Random takes the absolute
        // value of a negative seed, which would let two different mixes fall together. The recipe
        // is handed nothing but these dice, so Version is its way to learn which version it makes.
        // Dice.Turn counts from Version - 1, and a version of 0 would index before the start of
        // its list.
        var dice = new Dice(mix & int.MaxValue) { Version = version };
        // The list is built at once, because the steps below write into these very waves; a lazy
        // query would play the recipe again at each pass. Filtering and trimming come before any
        // measuring, so that loudness is judged on what is kept. Level takes its length from the
        // first channel: a shorter second one would run out of range, and the tail of a longer one
        // would get no gain, so stereo channels must still be equally long here.
        Wave[] channels = [.. Play(dice).Select(s => s.High(20).Trim())];
        // Neighbouring versions get frequencies far apart: 400 for the first, 3600 for the second,
        // 900 for the third. The list has seven entries, so version 8 is back at 400. Turn draws
        // no random number, so this leaves the chance of the recipe alone. One-version recipes and
        // stereo ones are passed over. It stands before the levelling, so that Level.Set measures
        // the sound as it is afterwards.
        if (Versions > 1 && channels is [var mono]) mono.Lift(dice.Turn(400, 3600, 900, 6500, 1800, 560, 5000), 1.4);
        // Must run before Level.Set, as taking lows away changes the loudness. Carry compares the
        // sound with its own part above 400 Hz: at -20 against -25 it takes lows away in steps
        // until the gap is 2 dB or its limit is reached. Only a difference counts, so it does not
        // matter that the sound is not yet at its level.
        if (Kind is SoundKind.Shot or SoundKind.Blast or SoundKind.Hit) Level.Carry(channels);
        // Each phrase is raised or lowered to the loudness of the whole: one at -33 in a theme of
        // -30 gets 3 dB more. The last phrase glides to the gain of the first, so the ring closes
        // without a jump. The lowest pitch has to be the one used for the final level, or the
        // phrases would be even by another measure than the one that counts.
        if (Kind == SoundKind.Battle && version == 1) Level.Even(channels, Phrases, Catalogue.Lowest(Kind));
        // Comes last, since each step above can shift loudness or peaks. The target may be missed
        // on purpose: a shot measured at -25.5 needs 10 dB, a factor of 3.16, but with a peak of
        // .8 the gain stops at about 1.98, 5 dB over the ceiling before pressing. Channels share
        // one gain and one press, which keeps the stereo balance. A kind without an entry in
        // Loudness throws here, after the recipe has played.
        Level.Set(channels, Catalogue.Loudness(Kind), Catalogue.Lowest(Kind));
        return channels;
    }
}

/// <summary>Every sound of the game: its name, its kind, how many versions it has, and its recipe.</summary>
public static class Catalogue
{
    /// <summary>How loud a kind is, in LUFS: of its loudest 0.2 s, for rings of the whole.</summary>
    public static double Loudness(SoundKind kind) => kind switch
    {
        SoundKind.Blast => -13.5,
        SoundKind.Shot => -15.5,
        SoundKind.Fanfare => -16,
        SoundKind.Hit => -19,
        SoundKind.Figure or SoundKind.Call or SoundKind.Praise or SoundKind.Crowd or SoundKind.Prize => -20,
        SoundKind.Alarm or SoundKind.Pulse or SoundKind.Lobby => -22,
        SoundKind.Button or SoundKind.Coin => -24,
        SoundKind.Handling or SoundKind.Step => -25,
        SoundKind.Battle => -28.7,
        SoundKind.Machine or SoundKind.Breath => -29,
        SoundKind.Spent => -34,
        SoundKind.Place => -35,
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    /// <summary>
    /// Hertz from which on loudness counts. A battle's theme is measured as a phone gives it back: whatever its bass does, it stands
    /// as far behind the hits as any other.
    /// </summary>
    public static double Lowest(SoundKind kind) => kind is SoundKind.Battle or SoundKind.Shot or SoundKind.Blast or SoundKind.Hit ? 400 : 0;

    /// <summary>
    /// Entries hold functions, not samples, so building the list is cheap and a missing score shows
    /// up only when its music is made. A name is more than a label: it feeds the dice, and for the
    /// themes of places the part after "music_" is also the title of the score. A kind may appear
    /// in several groups, and the number before the sounds holds for the whole group.
    /// </summary>
    public static readonly IReadOnlyList<Recipe> All =
    [
        .. Of(SoundKind.Shot, 4, ("shot_light", Weapons.LightRifle), ("shot_heavy", Weapons.HeavyRifle),
            ("shot_shotgun", Weapons.Shotgun), ("shot_pistol", Weapons.Pistol), ("shot_bow", Weapons.Bow)),
        .. Of(SoundKind.Blast, 3, ("explosion", Bangs.Explosion)),
        .. Of(SoundKind.Blast, 2, ("bomb_bang", Bangs.Bomb)),

        .. Of(SoundKind.Hit, 5, ("hit_plate", Hits.Plate), ("hit_bottle", Hits.Bottle), ("hit_tin", Hits.Tin), ("hit_board", Hits.Board)),
        .. Of(SoundKind.Hit, 4, ("hit_vase", Hits.Vase), ("hit_fruit", Hits.Fruit), ("hit_balloon", Hits.Balloon),
            ("hit_metal", Hits.Metal), ("hit_grass", Hits.Grass), ("hit_cloth", Hits.Cloth), ("hit_felt", Hits.Felt),
            ("hit_robot", Toys.Robot), ("hit_crate", Crashes.Crate), ("hit_carton", Crashes.Carton), ("hit_ice", Crashes.Ice),
            ("hit_straw", Crashes.Straw), ("hit_clock", Crashes.Clock), ("hit_wings", Crashes.Wings), ("hit_spider", Crashes.Spider),
            ("plink", People.Plink)),
        .. Of(SoundKind.Hit, 2, ("pig_burst", Toys.PigBurst), ("hive_burst", Crashes.Hive)),

        .. Of(SoundKind.Spent, 4, ("spent_wood", Hits.SpentWood), ("spent_stone", Hits.SpentStone), ("spent_grass", Hits.SpentGrass),
            ("spent_cloth", Hits.SpentCloth), ("spent_metal", Hits.SpentMetal)),
        .. Of(SoundKind.Spent, 3, ("casing", Weapons.Casing)),
        .. Of(SoundKind.Handling, 3, ("bolt", Weapons.Bolt), ("shell_in", Weapons.ShellIn)),
        .. Of(SoundKind.Handling, 2, ("hinge_open", Weapons.HingeOpen), ("hinge_close", Weapons.HingeClose),
            ("slide_back", Weapons.SlideBack), ("slide_front", Weapons.SlideFront), ("pin", Weapons.Pin), ("ready", Weapons.Ready),
            ("aim_raise", Weapons.Raise), ("aim_steady", Weapons.Steady), ("wind_change", Screens.Wind)),
        .. Of(SoundKind.Breath, 2, ("breath", Weapons.HeldBreath)),
        .. Of(SoundKind.Pulse, 1, ("heartbeat_loop", Screens.HeartbeatFast)),

        .. Of(SoundKind.Machine, 1, ("bees_loop", Bangs.Bees), ("bomb_tick_loop", Bangs.BombTick), ("clock_loop", Toys.Clock),
            ("drone_loop", Toys.Drone), ("pig_roll_loop", Toys.PigRoll), ("reel_loop", Screens.ReelRolling),
            ("reel_slow_loop", Screens.ReelSlow), ("typing_loop", Screens.Typing)),

        .. Of(SoundKind.Step, 4, ("zombie_step", People.Step)),
        .. Of(SoundKind.Figure, 5, ("zombie_groan", People.Groan), ("zombie_hit", People.Grunt)),
        .. Of(SoundKind.Figure, 4, ("zombie_attack", People.Attack)),
        .. Of(SoundKind.Figure, 3, ("zombie_fall", People.Collapse), ("pig_squeal", Toys.PigSqueal), ("fall", Toys.Fall)),
        .. Of(SoundKind.Figure, 2, ("jack", Toys.Jack)),
        .. Of(SoundKind.Praise, 10, ("call_hit", People.Hit)),
        .. Of(SoundKind.Praise, 3, ("hit_middle", Hits.Middle)),
        .. Of(SoundKind.Call, 5, ("call_one", People.One)),
        .. Of(SoundKind.Call, 4, ("friend_cheer", People.Cheer), ("friend_laugh", People.Laugh)),
        .. Of(SoundKind.Call, 3, ("friend_gasp", People.Gasp), ("call_good", People.Good)),
        .. Of(SoundKind.Call, 2, ("call_perfect", People.Perfect), ("call_oh_no", People.OhNo)),
        .. Of(SoundKind.Crowd, 4, ("firework", Bangs.Firework)),
        .. Of(SoundKind.Crowd, 1, ("curtain", Fanfares.Curtain)),

        .. Of(SoundKind.Alarm, 1, ("count", Screens.Count), ("warning", Screens.Warning), ("time_up", Screens.TimeUp),
            ("heart_broken", Screens.HeartBroken)),
        .. Of(SoundKind.Coin, 4, ("coin", Screens.Coin)),
        .. Of(SoundKind.Button, 7, ("click", Screens.Click)),
        .. Of(SoundKind.Button, 3, ("fly", Screens.Fly)),
        .. Of(SoundKind.Button, 2, ("back", Screens.Back), ("panel_in", Screens.PanelIn),
            ("switch", Screens.Switch), ("appear", Screens.Appear), ("coins", Screens.Coins)),
        .. Of(SoundKind.Button, 1, ("refuse", Screens.Refuse), ("key", Screens.Key)),
        .. Of(SoundKind.Prize, 1, ("buy", Screens.Buy), ("bonus", Screens.Bonus), ("award", Screens.Award), ("charged", Screens.Charged),
            ("shine", Screens.Shine), ("level_up", Screens.LevelUp), ("star_1", Screens.Star1), ("star_2", Screens.Star2),
            ("star_3", Screens.Star3), ("go", Screens.Go)),
        .. Of(SoundKind.Prize, 3, ("box_opening", Screens.BoxOpening)),
        .. Of(SoundKind.Fanfare, 1, ("fanfare_title", Fanfares.Title), ("fanfare_copper", Fanfares.Copper),
            ("fanfare_silver", Fanfares.Silver), ("fanfare_gold", Fanfares.Gold), ("fanfare_crown", Fanfares.Crown),
            ("fanfare_fail", Fanfares.Fail)),

        // the large toys that carry targets
        .. Of(SoundKind.Step, 3, ("plank_rests", Rides.Plank), ("dance_step", Rides.DanceStep), ("dance_clap", Rides.DanceClap), ("bottles_meet", Rides.Bottles)),
        .. Of(SoundKind.Figure, 3, ("ouch_wood", Rides.OuchWood), ("ouch_cloth", Rides.OuchCloth), ("ouch_metal", Rides.OuchMetal)),
        .. Of(SoundKind.Step, 2, ("brakes", Rides.Brakes), ("cars_start", Rides.CarsStart), ("signal", Rides.Signal),
            ("catapult", Rides.Catapult), ("shutter_up", Rides.ShutterUp), ("shutter_down", Rides.ShutterDown),
            ("carousel_turns", Rides.Carousel), ("cabins_stop", Rides.Cabins), ("steam", Rides.Steam), ("buffers", Rides.Buffers),
            ("spout", Rides.Spout), ("tray_turns", Rides.Tray), ("shop_bell", Rides.ShopBell),
            ("engine_whistle", Rides.EngineWhistle)),
        .. Of(SoundKind.Step, 1, ("ram_calls", Rides.RamCalls), ("hills_answer", Rides.HillsAnswer)),

        // the booths between two levels
        .. Of(SoundKind.Handling, 1, ("booth_crank", Booths.Crank), ("parachute", Booths.Parachute)),
        .. Of(SoundKind.Button, 1, ("booth_opens", Booths.Opens), ("boards", Booths.Boards), ("sign_drops", Booths.Sign),
            ("clouds_part", Booths.Clouds), ("fills", Booths.Fills), ("shots_fill", Booths.ShotsFill), ("slot_lever", Booths.Lever), ("lid", Booths.Lid),
            ("scales", Booths.Scales), ("curtain_parts", Booths.CurtainParts), ("heart_leaps", Booths.HeartLeaps),
            ("switch_rifle", Booths.RifleTurns), ("switch_shotgun", Booths.ShotgunTurns), ("switch_bow", Booths.BowTurns),
            ("switch_crank", Booths.CrankTurns)),
        .. Of(SoundKind.Button, 3, ("stamp", Booths.Stamp), ("card_turns", Booths.CardTurns), ("card_lands", Booths.CardLands),
            ("pin_leaps", Booths.PinLeaps), ("pin_lands", Booths.PinLands), ("box_lands", Booths.BoxLands)),
        .. Of(SoundKind.Button, 5, ("lamp", Booths.Lamp)),
        .. Of(SoundKind.Coin, 1, ("pop", Booths.Pop), ("path_step", Booths.PathStep), ("slot_stop", Booths.SlotStop),
            ("disc_glows", Tower.DiscGlows)),
        .. Of(SoundKind.Prize, 1, ("part_on", Booths.PartOn),
            ("stopwatch", Booths.Stopwatch)),

        // the friends on their stage
        .. Of(SoundKind.Call, 3, ("friend_warrior", Friends.Warrior), ("friend_bunny", Friends.Bunny), ("friend_police", Friends.Police),
            ("friend_punk", Friends.Punk), ("friend_sport", Friends.Sport)),
        .. Of(SoundKind.Button, 3, ("fragment_flies", Friends.Fragment)),
        .. Of(SoundKind.Prize, 1, ("colour_rises", Friends.Colour), ("feast", Friends.Feast), ("friend_along", Friends.Along)),
        .. Of(SoundKind.Handling, 1, ("wind_calms", Friends.Calm)),

        // the tower and the race
        .. Of(SoundKind.Battle, ("music_race", r => Score("race").Play(r))),
        .. Of(SoundKind.Figure, 3, ("disc_breaks", Tower.DiscBreaks)),
        .. Of(SoundKind.Button, 1, ("factory_deals", Tower.Factory), ("stage_won", Tower.StageWon)),
        .. Of(SoundKind.Prize, 1, ("crown_drops", Tower.Crown), ("light_stays", Tower.LightStays)),
        .. Of(SoundKind.Fanfare, 1, ("fanfare_stage", Tower.Won)),

        // the night shift
        .. Of(SoundKind.Battle, ("music_shift", r => Score("shift").Play(r))),
        .. Of(SoundKind.Machine, 1, ("crank_loop", Shift.Crank)),
        .. Of(SoundKind.Figure, 4, ("shot_pepper_mill", Shift.PepperMill), ("shot_sewing_machine", Shift.SewingMachine),
            ("shot_fire_pump", Shift.FirePump)),
        .. Of(SoundKind.Figure, 8, ("shot_barrel_organ", Shift.BarrelOrgan)),
        .. Of(SoundKind.Handling, 1, ("crank_refill", Shift.Refill)),
        .. Of(SoundKind.Step, 4, ("nutcracker_jaw", Shift.Jaw)),
        .. Of(SoundKind.Hit, 3, ("hit_drum", Shift.Drum), ("pie_bursts", Shift.PieBursts), ("siphon_bursts", Shift.Siphon),
            ("gate_hit", Shift.GateHit)),
        .. Of(SoundKind.Figure, 3, ("nutcracker_shot", Shift.CorkShot), ("nutcracker_falls", Shift.NutcrackerFalls),
            ("pie_flies", Shift.PieFlies)),
        .. Of(SoundKind.Figure, 1, ("showman_cane", Shift.Cane), ("showman_falls", Shift.LastBow), ("gate_opens", Shift.GateOpens),
            ("doors_open", Shift.DoorsOpen), ("gate_breaks", Shift.GateBreaks)),
        .. Of(SoundKind.Alarm, 2, ("pie_splat", Shift.PieSplat), ("hand_slaps", Shift.Hand)),
        .. Of(SoundKind.Prize, 1, ("head_hit", Shift.HeadHit), ("gold_box", Shift.GoldBox)),

        .. Of(SoundKind.Place, ("place_meadow", Places.Meadow), ("place_harbour", Places.Harbour), ("place_garage", Places.Garage),
            ("place_snow", Places.Snow), ("place_desert", Places.Desert), ("place_revue", Places.Revue),
            ("place_warehouse", Places.Warehouse), ("place_factory", Places.Factory), ("place_night", Places.Night),
            ("season_rain", Places.Rain), ("season_rain_roof", Places.RainOnRoof), ("season_heat", Places.Heat),
            ("season_lanterns", Places.Lanterns), ("season_harvest", Places.Harvest), ("season_fog", Places.Fog),
            ("season_winter", Places.Winter), ("season_festival", Places.Festival)),
        .. Of(SoundKind.Lobby, ("music_lobby", r => Score("lobby").Play(r))),
        .. from place in (string[])["meadow", "harbour", "garage", "desert", "factory", "night", "revue", "feast", "far"]
           select new Recipe("music_" + place, SoundKind.Battle, place is "far" or "feast" ? 1 : 2, r => Score(place).Play(r)),
    ];

    /// <summary>The names by which the game asks for sounds, and the recipe that each one means.</summary>
    public static IEnumerable<(string Name, string Recipe)> Names =>
        from line in File.ReadLines(Path.Combine(Content.Root, "content", "sounds.csv")).Skip(1)
        let cell = line.Trim().Split(',')
        where cell.Length > 1
        select (cell[0], cell[1]);

    /// <summary>
    /// Reads and parses the text on every call, so each version of a theme starts from a fresh
    /// Score. The title is the resource name without its ending: "race" asks for "race.txt".
    /// </summary>
    public static Score Score(string title) => new(Text(title + ".txt"));

    // Scores travel inside the program, so a changed note is a changed program, and all sounds are made anew.
    static string Text(string file)
    {
        // The lookup wants the exact name, capitals included, and gives null when there is none.
        // Scores must therefore be embedded under their bare file name, without the namespace and
        // folders that the build would put in front by default.
        using var stream = typeof(Catalogue).Assembly.GetManifestResourceStream(file) ?? throw new ArgumentException($"there is no {file}");
        // Everything is read into the string before the using closes the stream. The text is taken
        // as UTF-8 unless a byte order mark says otherwise.
        return new StreamReader(stream).ReadToEnd();
    }

    /// <summary>
    /// For mono recipes: the one wave is wrapped in an array of one, which is the shape that Make
    /// looks for before it calls Lift.
    /// </summary>
    static IEnumerable<Recipe> Of(SoundKind kind, int versions, params (string Name, Func<Dice, Wave> Play)[] sounds) =>
        sounds.Select(s => new Recipe(s.Name, kind, versions, r => [s.Play(r)]));

    /// <summary>
    /// For recipes that return their channels themselves. Without a number after the kind the call
    /// lands here, and the version count is fixed at 1, so Make skips Lift. Music with two versions
    /// needs a Recipe built directly, as the themes of places are.
    /// </summary>
    static IEnumerable<Recipe> Of(SoundKind kind, params (string Name, Func<Dice, Wave[]> Play)[] stereo) =>
        stereo.Select(s => new Recipe(s.Name, kind, 1, s.Play));
}

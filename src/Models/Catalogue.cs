namespace Models;

/// <summary>What a model is for. It decides its size in the game and how its light is baked.</summary>
public enum Kind
{
    Scenery,        // a whole place, baked by itself and cut into blocks
    Thing,          // stands on the ground
    Hanging,        // has air around it
    Held,           // weapons and hands: close to the eye, in metres
    Outline,        // glows; no light needed
}

/// <summary>One model of the game: its name in the packs, what it is for, and its recipe.</summary>
public sealed record Model(string Name, Kind Kind, Func<Toy> Recipe)
{
    /// <summary>Raise it when the same recipe is to come out differently.</summary>
    const int Version = 6;

    static readonly float[] details = [1, .62f, .36f];

    /// <summary>The place whose sun and sky light it.</summary>
    public Look Look { get; init; } = Look.Fair;

    /// <summary>Where scenery is seen from; none when it is small and seen from all around.</summary>
    public Vector3? Eye { get; init; } = P(0, Site.Eye, 0);

    /// <summary>An open attitude for baking, so that shade belongs to a part and not to one pose.</summary>
    public Func<Toy, Pose>? Open { get; init; }

    /// <summary>
    /// Only this piece of a figure's clothes; 0 is herself without them. The light is that of the whole figure, so all pieces together are
    /// the same as she is.
    /// </summary>
    public int? Piece { get; init; }

    /// <summary>Where a part sits in the whole that it belongs to.</summary>
    public Vector3 At { get; init; }

    /// <summary>How finely its forms are built, the best one first.</summary>
    public IReadOnlyList<float> Forms => Piece == null && Kind is Kind.Thing or Kind.Hanging ? details : [1];

    /// <summary>The name of one of its forms in the packs.</summary>
    public string NameOf(int form) => form == 0 ? Name : $"{Name}~{form}";

    /// <summary>The model without its light. Equal ones need not be baked again.</summary>
    public Unbaked Make(int form) => new(this, Detail.Begin(Forms[form], Recipe));

    internal BakeSettings Settings => Kind switch
    {
        Kind.Scenery when Eye == null => new(Look, 4, .01f, Coarsest: 1, Finest: .07f),
        Kind.Scenery => new(Look, 9, .012f, Coarsest: .9f, Finest: .15f, Eye),
        Kind.Held => new(Look, 1, .0016f),
        _ => new(Look, 5, .03f),
    };

    internal float Size => Kind is Kind.Held or Kind.Outline ? 1 : 5;
    internal int BlockTriangles => Kind == Kind.Scenery ? 5000 : 21_000;
    internal string Traits => $"{Version} {Kind} {Settings}{Piece}";
}

/// <summary>Every model of the game.</summary>
public static class Catalogue
{
    public static IReadOnlyList<Model> Models { get; } =
    [
        new("bottle", Kind.Thing, () => Drinks.Bottle()),
        new("bottle.pieces", Kind.Thing, Drinks.BottlePieces),
        new("can", Kind.Thing, Drinks.LooseCan),
        new("vase", Kind.Thing, () => Drinks.Vase()),
        new("vase.pieces", Kind.Thing, Drinks.VasePieces),
        new("jug", Kind.Hanging, () => Jugs.Jug()),
        new("jug.pieces", Kind.Hanging, Jugs.JugPieces),
        new("windmill", Kind.Hanging, Shows.Windmill),
        new("toy-ship", Kind.Hanging, Shows.Ship),
        new("shutters", Kind.Hanging, Shows.Shutters),
        new("revolving-stage", Kind.Hanging, Shows.Stage),
        new("parachute", Kind.Hanging, () => Chutes.Parachute()),
        new("rope", Kind.Hanging, () => Jugs.Rope()),
        new("amphora", Kind.Thing, () => Crockery.Amphora()),
        new("amphora.pieces", Kind.Thing, Crockery.AmphoraPieces),
        new("jar", Kind.Thing, () => Crockery.Jar()),
        new("jar.pieces", Kind.Thing, Crockery.JarPieces),
        new("plate-scalloped", Kind.Thing, () => Crockery.Scalloped()),
        new("plate-scalloped.pieces", Kind.Thing, Crockery.ScallopedPieces),
        new("plate-sunny", Kind.Thing, () => Crockery.Sunny()),
        new("plate-sunny.pieces", Kind.Thing, Crockery.SunnyPieces),
        new("crate-small", Kind.Thing, () => Crates.Wooden()),
        new("crate-small.pieces", Kind.Thing, Crates.WoodenPieces),
        new("ice-block", Kind.Thing, () => Crates.Frozen()),
        new("ice-block.pieces", Kind.Thing, Crates.FrozenPieces),
        new("melon", Kind.Thing, () => Fruit.Melon()),
        new("melon.pieces", Kind.Thing, Fruit.MelonPieces),
        new("pumpkin", Kind.Thing, () => Fruit.Pumpkin()),
        new("pumpkin.pieces", Kind.Thing, Fruit.PumpkinPieces),
        new("apple", Kind.Thing, () => Fruit.Apple()),
        new("apple.pieces", Kind.Thing, Fruit.ApplePieces),
        new("carambola", Kind.Thing, () => Fruit.Carambola()),
        new("carambola.pieces", Kind.Thing, Fruit.CarambolaPieces),
        new("dragon-fruit", Kind.Thing, () => Fruit.Dragon()),
        new("dragon-fruit.pieces", Kind.Thing, Fruit.DragonPieces),
        new("bullseye", Kind.Thing, () => Boards.Bullseye()),
        new("bullseye-small", Kind.Thing, () => Boards.Small()),
        new("distance-sign", Kind.Thing, () => Boards.Sign()),
        new("rings-hanging", Kind.Hanging, Boards.HangingRings),
        new("plate", Kind.Hanging, () => Boards.Plate()),
        new("plate-hanging", Kind.Hanging, Boards.HangingPlate),
        new("plate-standing", Kind.Thing, () => Boards.StandingPlate()),
        new("plate.pieces", Kind.Hanging, Boards.PlatePieces),
        new("plate-standing.pieces", Kind.Thing, Boards.StandingPieces),
        new("pane", Kind.Thing, () => Panes.Glass()),
        new("pane.pieces", Kind.Thing, Panes.Pieces),
        new("pane-frame", Kind.Thing, () => Panes.Frame()),
        new("rogue", Kind.Thing, () => Rogues.Robber()),
        new("rogue-sailor", Kind.Thing, () => Rogues.Sailor()),
        new("rogue-pirate", Kind.Thing, () => Rogues.Pirate()),
        new("rogue-magician", Kind.Thing, () => Rogues.Magician()),
        new("shadow", Kind.Thing, () => Rogues.Shadow(Rogues.Robber())) { Look = Look.Night },
        new("shadow-sailor", Kind.Thing, () => Rogues.Shadow(Rogues.Sailor())) { Look = Look.Night },
        new("shadow-pirate", Kind.Thing, () => Rogues.Shadow(Rogues.Pirate())) { Look = Look.Night },
        new("shadow-magician", Kind.Thing, () => Rogues.Shadow(Rogues.Magician())) { Look = Look.Night },
        new("rings", Kind.Hanging, Boards.MountedRings),
        new("disc", Kind.Hanging, () => Boards.Rings(.15f, Red, Cream, Sun)),
        new("post", Kind.Hanging, () => Stands.Post()),
        new("table", Kind.Hanging, () => Stands.Table()),
        new("table-steps", Kind.Hanging, () => Stands.Steps()),
        new("shelf", Kind.Thing, () => Stands.Shelf()),
        new("gallows", Kind.Hanging, Stands.Gallows),
        new("board-wall", Kind.Thing, () => Stands.Wall()),
        new("little-wheel", Kind.Hanging, Rides.LittleWheel),
        new("podium", Kind.Thing, () => Stands.Podium()),
        new("duck-rail", Kind.Hanging, Rides.DuckRail),
        new("duck-waves", Kind.Hanging, Rides.Waves),
        new("rink", Kind.Hanging, Rides.Rink) { Look = Look.Snow },
        new("snow-blocks", Kind.Hanging, () => Stands.SnowWall()) { Look = Look.Snow },
        new("carton-wall", Kind.Hanging, () => Stands.CartonWall()) { Look = Look.Warehouse },
        new("toy-road", Kind.Hanging, Rides.Road),
        new("lift", Kind.Thing, Rides.Lift),
        new("hoist", Kind.Hanging, () => Machinery.Hoist()),
        new("cog", Kind.Hanging, Machinery.Cog),
        new("saloon", Kind.Thing, () => Facades.Saloon()),
        new("castle", Kind.Thing, () => Facades.Castle()),
        new("gallery", Kind.Thing, Facades.Gallery) { Look = Look.Night },
        new("packing-belt", Kind.Hanging, Lines.Belt) { Look = Look.Warehouse },
        new("sledge-run", Kind.Hanging, Lines.SledgeRun) { Look = Look.Snow },
        new("hook-line", Kind.Hanging, Lines.Hooks),
        new("keyhole", Kind.Hanging, () => Stands.Keyhole()),
        new("cactus", Kind.Thing, () => Desert.Cactus(3)),
        new("market-cart", Kind.Hanging, () => Carts.Market()),
        new("mine", Kind.Hanging, Carts.Mine),
        new("swing-boats", Kind.Hanging, Carts.SwingBoats),
        new("balloon", Kind.Hanging, () => Balloons.Balloon()),
        new("balloon-carrier", Kind.Hanging, Balloons.Carrier),
        new("barrel", Kind.Thing, () => Balloons.Barrel()),
        new("barrel.pieces", Kind.Thing, Balloons.BarrelPieces),
        new("oil-drum", Kind.Thing, () => Explosives.Drum()),
        new("oil-drum.pieces", Kind.Thing, Explosives.DrumPieces),
        new("time-bomb", Kind.Thing, () => Explosives.Bomb()),
        new("time-bomb.pieces", Kind.Thing, Explosives.BombPieces),
        new("puff-smoke", Kind.Hanging, () => Explosives.Puff(false)),
        new("puff-fire", Kind.Hanging, () => Explosives.Puff(true)),
        new("coin-heap", Kind.Thing, () => Prizes.Heap()),
        new("medal-copper", Kind.Hanging, () => Prizes.Copper()),
        new("medal-silver", Kind.Hanging, () => Prizes.Silver()),
        new("medal-gold", Kind.Hanging, () => Prizes.Golden()),
        new("crown", Kind.Hanging, () => Prizes.Crown()),
        new("heart", Kind.Hanging, () => Prizes.Heart()),
        new("chest-brown", Kind.Thing, () => Treasure.Chest("#c07a3e", "#ffc04a", raw: true)) { Open = Treasure.Open },
        new("chest-blue", Kind.Thing, () => Treasure.Chest("#2f8fd6", "#dfe5ec")) { Open = Treasure.Open },
        new("chest-red", Kind.Thing, () => Treasure.Chest("#e2402f", "#ffc04a")) { Open = Treasure.Open },
        new("chest", Kind.Thing, () => Treasure.Chest("#8a4fc4", "#ffc04a", tinted: true)) { Open = Treasure.Open },
        new("chest-shut", Kind.Thing, () => Treasure.ShutChest("#8a4fc4", "#ffc04a")),
        new("chest-later", Kind.Thing, () => Tower.Later(Treasure.ShutChest("#8a4fc4", "#ffc04a"))),
        new("tower-disc", Kind.Hanging, Tower.Disc),
        new("tower-disc-later", Kind.Hanging, () => Tower.Later(Tower.Disc())),
        new("tower-gate", Kind.Thing, () => Tower.Gate()),
        new("tower-gate-later", Kind.Thing, () => Tower.Later(Tower.Gate())),
        new("key", Kind.Hanging, () => Treasure.Key()),
        new("coin-pile", Kind.Thing, () => Treasure.Pile()),
        new("race-watch", Kind.Hanging, Race.Watch),
        new("race-cup", Kind.Thing, Race.Cup),
        new("prize-stage", Kind.Thing, () => Treasure.Stage()),
        new("gold-small", Kind.Thing, () => Treasure.Mound(15, .4f, .17f)),
        new("gold-large", Kind.Thing, () => Treasure.Mound(60, .54f, .76f)),
        new("gold-scales", Kind.Thing, Treasure.Scales),
        new("show-floor", Kind.Thing, () => Theatre.Floor()),
        new("show-rays", Kind.Hanging, () => Theatre.Rays()),
        new("duck", Kind.Thing, Creatures.Duck),
        new("duck-skating", Kind.Thing, Creatures.SkatingDuck),
        new("butterfly", Kind.Hanging, Creatures.Butterfly),
        new("spider", Kind.Hanging, Creatures.Spider),
        new("hive", Kind.Thing, Creatures.Hive),
        new("bees", Kind.Hanging, Creatures.Swarm),
        new("drone", Kind.Hanging, Creatures.Drone),
        new("drone-disc", Kind.Hanging, Creatures.RingDrone),
        new("coin", Kind.Hanging, () => Pig.Coin()),
        new("pig", Kind.Thing, Pig.Rolling),
        new("pig-flying", Kind.Hanging, Pig.Flying),
        new("alarm-clock", Kind.Thing, Clocks.Make),
        new("clown", Kind.Thing, Clown.Make),
        new("dummy", Kind.Thing, Dummy.Make),
        new("robot", Kind.Thing, Robot.Make) { Open = Person.Open },
        new("walker", Kind.Thing, Walker.Make) { Open = Person.Open },
        new("nutcracker", Kind.Thing, Nutcracker.Make) { Open = Person.Open },
        new("showman", Kind.Thing, Showman.Make) { Open = Person.Open },
        new("pie", Kind.Hanging, Pies.Pie),
        new("siphon", Kind.Thing, Pies.Siphon),
        new("friend-warrior", Kind.Thing, Friend.Warrior) { Open = Person.Open },
        new("friend-bunny", Kind.Thing, Friend.Bunny) { Open = Person.Open },
        new("friend-police", Kind.Thing, Friend.Police) { Open = Person.Open },
        new("friend-punk", Kind.Thing, Friend.Punk) { Open = Person.Open },
        new("friend-sport", Kind.Thing, Friend.Sport) { Open = Person.Open },
        .. InPieces("friend-bunny", Friend.Bunny, 4),
        .. InPieces("friend-police", Friend.Police, 4),
        .. InPieces("friend-punk", Friend.Punk, 5),
        .. InPieces("friend-sport", Friend.Sport, 5),
        new("rifle", Kind.Held, () => Rifle.Make()),
        new("rifle.outline", Kind.Outline, Rifle.Outline),
        new("eyepiece", Kind.Outline, () => Disc(.5f, .01f)),
        new("hands", Kind.Held, () => Hands.Make()),
        new("cartridge", Kind.Held, () => Rifle.Cartridge()),
        new("cartridge-case", Kind.Held, () => Rifle.Case()),
        new("bullet", Kind.Held, () => Shots.Bullet()),
        new("dart", Kind.Thing, () => Shots.Dart()),
        .. PeaRifle.Growth.Models,
        .. TinWhistler.Growth.Models,
        new("gun-old-corker", Kind.Held, OldCorker.Make),
        .. CopperWren.Growth.Models,
        .. Stargazer.Growth.Models,
        .. RedFox.Growth.Models,
        .. BellRinger.Growth.Models,
        .. Lighthouse.Growth.Models,
        .. NorthWind.Growth.Models,
        .. Clockmaker.Growth.Models,
        .. SilverHeron.Growth.Models,
        .. Comet.Growth.Models,
        .. WillowBow.Growth.Models,
        .. GoldenArrow.Growth.Models,
        .. Popcorn.Growth.Models,
        new("gun-drum-roll", Kind.Held, Shotguns.DrumRoll),
        .. Confetti.Growth.Models,
        new("gun-bumblebee", Kind.Held, Shotguns.Bumblebee),
        new("gun-thunder-tin", Kind.Held, Shotguns.ThunderTin),
        .. BrassBand.Growth.Models,
        .. Carnival.Growth.Models,
        .. BigWheel.Growth.Models,
        .. CrownCracker.Growth.Models,
        .. Hailstorm.Growth.Models,
        .. GrandFinale.Growth.Models,
        new("shell-case", Kind.Held, () => Shotgun.Shell()),
        new("part-cheek", Kind.Held, () => Parts.Cheek()),
        new("part-drum", Kind.Held, () => Parts.Drum()),
        new("part-muzzle", Kind.Held, () => Parts.Muzzle()),
        new("part-hood", Kind.Held, () => Parts.Hood()),
        new("part-pennant", Kind.Held, () => Parts.Pennant()),
        new("gun-pocket-pistol", Kind.Held, Pocket.Pistol),
        new("gun-firecracker", Kind.Held, Pocket.Firecracker),

        new("gun-pepper-mill", Kind.Held, Cranks.PepperMill),
        new("gun-barrel-organ", Kind.Held, Cranks.BarrelOrgan),
        new("gun-sewing-machine", Kind.Held, Cranks.SewingMachine),
        new("gun-fire-pump", Kind.Held, Cranks.FirePump),
        new("hands-turning", Kind.Held, () => Hands.Turning()),
        new("peppercorn", Kind.Held, () => Cranks.Peppercorn()),
        new("note", Kind.Held, () => Cranks.Note()),
        new("button", Kind.Held, () => Cranks.Button()),
        new("bottle-cap", Kind.Held, () => Cranks.Cap()),

        new("fairground", Kind.Scenery, Fairground.Make),
        new("harbour", Kind.Scenery, Harbour.Make) { Look = Look.Harbour },
        new("street", Kind.Scenery, Street.Make) { Look = Look.Garage },
        new("village", Kind.Scenery, Village.Make) { Look = Look.Snow },
        new("desert", Kind.Scenery, Desert.Make) { Look = Look.Desert },
        new("works", Kind.Scenery, () => Works.Make(night: false)) { Look = Look.Works },
        new("works-night", Kind.Scenery, () => Works.Make(night: true)) { Look = Look.Night },
        new("works-gears", Kind.Hanging, Works.Gears),
        new("revue", Kind.Scenery, Revue.Make) { Look = Look.Revue },
        new("revue-bulbs", Kind.Hanging, Revue.Bulbs),
        new("assembly", Kind.Scenery, Assembly.Make) { Look = Look.Assembly },
        new("shift-noon", Kind.Scenery, Shift.Noon) { Look = Look.ShiftNoon },
        new("shift-evening", Kind.Scenery, Shift.Evening) { Look = Look.Assembly },
        new("shift-night", Kind.Scenery, Shift.Night) { Look = Look.ShiftNight },
        new("shift-gate", Kind.Thing, Shift.Gate),
        new("shift-door", Kind.Thing, Shift.Door),
        new("shift-fence", Kind.Thing, Shift.Fence),
        new("warehouse", Kind.Scenery, Warehouse.Make) { Look = Look.Warehouse },
        new("big-wheel", Kind.Thing, Fair.BigWheel),
        new("crate", Kind.Thing, () => Fair.Crate(1, .55f, .6f)),
        new("carton", Kind.Thing, () => Warehouse.Carton(.62f, .55f, .5f)),
        new("carton.pieces", Kind.Thing, Crates.CartonPieces),
        new("tyres", Kind.Thing, () => Street.Tyres(3)),
        new("car", Kind.Thing, () => Street.Car("#4f8f96")),
        new("pump", Kind.Thing, () => Street.Pump(Teal)),
        new("forklift", Kind.Thing, () => Warehouse.Forklift("#d9a740")),
        new("rack", Kind.Thing, () => Warehouse.Rack(2.5f, 3)),
        new("belt", Kind.Thing, () => Warehouse.Belt(5.2f)),
        new("snow-wall", Kind.Thing, () => Village.Wall(1.9f, 1)),
        new("sledge", Kind.Thing, () => Village.Sledge()),
        new("snowman", Kind.Thing, () => Village.Snowman()),
        new("crane", Kind.Thing, () => Harbour.Crane(5.5f, 4.5f, "#e9b653")),
        new("bollard", Kind.Thing, () => Harbour.Bollard()),
        new("buoy", Kind.Thing, () => Harbour.Buoy("#4a9a62")),
        new("boat", Kind.Thing, () => Harbour.Boat(Red, Coral)),
        new("cloud", Kind.Hanging, () => Garden.Cloud(4, 3)),
        new("waves", Kind.Hanging, () => Fair.Waves(8, 1.2f, "#4f9fc4")),
        new("sea-waves", Kind.Hanging, () => Fair.Waves(17, 1, "#4f9fc4")),
        new("frame", Kind.Thing, Fair.Frame),
        new("prizes", Kind.Thing, Fair.Prizes),
        new("sailing-boat", Kind.Thing, () => Harbour.Boat("#3f7fa6", "#a9cfdd")),
        new("wind-pump", Kind.Thing, Desert.Pump),
        new("guests", Kind.Thing, () => Life.Onlookers(5, 7, ["#8fa9c4", "#d8bfae", "#a9bf9a", "#cdb6cf", "#e3d2ae"])),
        new("guests-winter", Kind.Thing, () => Life.Onlookers(5, 7, ["#7c8fb8", "#c7b3c9", "#6f9aa3", "#d8c3a5"], winter: true)),
        new("gull", Kind.Hanging, Life.Gull),
        new("mill", Kind.Thing, Life.Mill),

        new("workshop", Kind.Scenery, Workshop.Make) { Look = Look.Workshop, Eye = null },
        new("turntable", Kind.Thing, Workshop.Turntable) { Look = Look.Workshop },
        new("workshop-stage", Kind.Thing, Workshop.Stage) { Look = Look.Workshop },
        new("workshop-padlock", Kind.Thing, () => Workshop.Padlock()) { Look = Look.Workshop },
        new("gun-rest", Kind.Held, () => Workshop.Rest()),
        new("gun-tag", Kind.Held, () => Workshop.Tag()),
        new("playhouse", Kind.Scenery, Playhouse.Make) { Look = Look.Workshop, Eye = null },
        new("playhouse-stage", Kind.Thing, Playhouse.Stage) { Look = Look.Workshop },
        new("map-sea", Kind.Scenery, Map.Sea) { Look = Look.Map, Eye = null },
        new("map-fair", Kind.Scenery, Map.Fair) { Look = Look.Map, Eye = null },
        new("map-harbour", Kind.Scenery, Map.Harbour) { Look = Look.Map, Eye = null },
        new("map-snow", Kind.Scenery, Map.Snow) { Look = Look.Map, Eye = null },
        new("map-street", Kind.Scenery, Map.Street) { Look = Look.Map, Eye = null },
        new("map-warehouse", Kind.Scenery, Map.Warehouse) { Look = Look.Map, Eye = null },
        new("map-desert", Kind.Scenery, Map.Desert) { Look = Look.Map, Eye = null },
        new("map-works", Kind.Scenery, Map.Works) { Look = Look.Map, Eye = null },
        new("map-night", Kind.Scenery, Map.Night) { Look = Look.Map, Eye = null },
        new("map-revue", Kind.Scenery, Map.Revue) { Look = Look.Map, Eye = null },
        new("map-assembly", Kind.Scenery, Map.Assembly) { Look = Look.Map, Eye = null },
        new("map-race", Kind.Scenery, Map.Race) { Look = Look.Map, Eye = null },
        new("map-gears", Kind.Hanging, Map.Gears) { Look = Look.Map },
        new("map-star", Kind.Hanging, Map.TopStar) { Look = Look.Map },
        new("map-moon", Kind.Hanging, Map.Moon) { Look = Look.Map },
        new("map-chute", Kind.Hanging, Map.Chute) { Look = Look.Map },
        new("map-button", Kind.Thing, Map.Button) { Look = Look.Map },
        new("map-board", Kind.Thing, Map.Board) { Look = Look.Map },
    ];

    /// <summary>"friend-bunny.0", herself, and ".1" to ".4", her clothes: worn together they are "friend-bunny".</summary>
    static IEnumerable<Model> InPieces(string name, Func<Toy> whole, int pieces) =>
        Enumerable.Range(0, pieces + 1).Select(i => new Model($"{name}.{i}", Kind.Thing, whole) { Open = Person.Open, Piece = i });
}

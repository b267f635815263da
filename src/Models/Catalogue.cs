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
    const int Version = 1;

    static readonly float[] details = [1, .62f, .36f];

    /// <summary>The place whose sun and sky light it.</summary>
    public Look Look { get; init; } = Look.Fair;

    /// <summary>An open attitude for baking, so that shade belongs to a part and not to one pose.</summary>
    public Func<Toy, Pose>? Open { get; init; }

    /// <summary>How finely its forms are built, the best one first.</summary>
    public IReadOnlyList<float> Forms => Kind is Kind.Thing or Kind.Hanging ? details : [1];

    /// <summary>The name of one of its forms in the packs.</summary>
    public string NameOf(int form) => form == 0 ? Name : $"{Name}~{form}";

    /// <summary>The model without its light. Equal ones need not be baked again.</summary>
    public Unbaked Make(int form) => new(this, Detail.Begin(Forms[form], Recipe));

    internal BakeSettings Settings => Kind switch
    {
        Kind.Scenery => new(Look, 9, .012f, Coarsest: 1.4f, Finest: .12f, Eye: P(0, 2.55f, 0)),
        Kind.Held => new(Look, 1, .0016f),
        _ => new(Look, 5, .03f),
    };

    internal float Size => Kind is Kind.Held or Kind.Outline ? 1 : 5;
    internal int BlockTriangles => Kind == Kind.Scenery ? 5000 : 21_000;
    internal string Traits => $"{Version} {Kind} {Settings}";
}

/// <summary>Every model of the game.</summary>
public static class Catalogue
{
    public static IReadOnlyList<Model> Models { get; } =
    [
        new("bottle", Kind.Thing, () => Drinks.Bottle()),
        new("bottle.pieces", Kind.Thing, Drinks.BottlePieces),
        new("can", Kind.Thing, () => Drinks.Can()),
        new("vase", Kind.Thing, () => Drinks.Vase()),
        new("vase.pieces", Kind.Thing, Drinks.VasePieces),
        new("melon", Kind.Thing, () => Fruit.Melon()),
        new("melon.pieces", Kind.Thing, Fruit.MelonPieces),
        new("pumpkin", Kind.Thing, () => Fruit.Pumpkin()),
        new("pumpkin.pieces", Kind.Thing, Fruit.PumpkinPieces),
        new("apple", Kind.Thing, () => Fruit.Apple()),
        new("apple.pieces", Kind.Thing, Fruit.ApplePieces),
        new("bullseye", Kind.Thing, () => Boards.Bullseye()),
        new("bullseye-small", Kind.Thing, () => Boards.Small()),
        new("rings-hanging", Kind.Hanging, () => Boards.HangingRings()),
        new("plate", Kind.Hanging, () => Boards.Plate()),
        new("plate-hanging", Kind.Hanging, () => Boards.HangingPlate()),
        new("plate-standing", Kind.Thing, () => Boards.StandingPlate()),
        new("plate.pieces", Kind.Hanging, Boards.PlatePieces),
        new("rogue", Kind.Thing, () => Boards.Rogue()),
        new("balloon", Kind.Hanging, () => Balloons.Balloon()),
        new("barrel", Kind.Thing, () => Balloons.Barrel()),
        new("barrel.pieces", Kind.Thing, Balloons.BarrelPieces),
        new("duck", Kind.Thing, Creatures.Duck),
        new("duck-skating", Kind.Thing, Creatures.SkatingDuck),
        new("butterfly", Kind.Hanging, Creatures.Butterfly),
        new("hive", Kind.Thing, Creatures.Hive),
        new("drone", Kind.Hanging, Creatures.Drone),
        new("pig", Kind.Thing, Pig.Rolling),
        new("pig-flying", Kind.Hanging, Pig.Flying),
        new("clown", Kind.Thing, Clown.Make),
        new("dummy", Kind.Thing, Dummy.Make),
        new("robot", Kind.Thing, Robot.Make) { Open = Person.Open },
        new("walker", Kind.Thing, Walker.Make) { Open = Person.Open },
        new("friend-warrior", Kind.Thing, Friend.Warrior) { Open = Person.Open },
        new("friend-bunny", Kind.Thing, Friend.Bunny) { Open = Person.Open },
        new("friend-police", Kind.Thing, Friend.Police) { Open = Person.Open },
        new("friend-punk", Kind.Thing, Friend.Punk) { Open = Person.Open },
        new("friend-sport", Kind.Thing, Friend.Sport) { Open = Person.Open },
        new("rifle", Kind.Held, () => Rifle.Make()),
        new("rifle.outline", Kind.Outline, Rifle.Outline),
        new("hands", Kind.Held, () => Hands.Make()),
        new("cartridge", Kind.Held, () => Rifle.Cartridge()),
        new("cartridge-case", Kind.Held, () => Rifle.Case()),
        new("fairground", Kind.Scenery, Fairground.Make),
        new("big-wheel", Kind.Thing, Fair.BigWheel),
    ];
}

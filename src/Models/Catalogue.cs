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

    /// <summary>The chapter of levels that brings it along; none when it is there for all.</summary>
    public string? Chapter { get; init; }

    /// <summary>Where a part sits in the whole that it belongs to.</summary>
    public Vector3 At { get; init; }

    /// <summary>
    /// How finely its best form is built. Large machines need no more than .6, and have one form less; a round belly that fills a scope
    /// needs more than 1.
    /// </summary>
    public float Finest { get; init; } = 1;

    /// <summary>How finely its forms are built, the best one first.</summary>
    public IReadOnlyList<float> Forms => Piece == null && Kind is Kind.Thing or Kind.Hanging ? [.. details.Select((d, i) => i == 0 ? Finest : MathF.Min(d, Finest))
        .Distinct()] : [1];

    /// <summary>The name of one of its forms in the packs.</summary>
    public string NameOf(int form) => form == 0 ? Name : $"{Name}~{form}";

    /// <summary>The model without its light. Equal ones need not be baked again.</summary>
    public Unbaked Make(int form) => new(this, Detail.Begin(Forms[form], Recipe).FreeEyes());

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

/// <summary>Every model of the game. Recipes list their own; what is new here is a new file of recipes, or a <see cref="Chapter"/>.</summary>
public static class Catalogue
{
    public static IReadOnlyList<Model> Models { get; } =
    [
        .. Balloons.All, .. Boards.All, .. Bridges.All, .. Cables.All, .. Carts.All, .. Chutes.All, .. Clocks.All, .. Clouds.All,
        .. Crates.All,
        .. Crockery.All, .. Drinks.All, .. Evenings.All, .. Explosives.All, .. Facades.All, .. Fittings.All, .. Fruit.All, .. Gloves.All,
        .. Hotel.All,
        .. Jugs.All, .. Lanes.All, .. Lottery.All, .. Lines.All, .. Machinery.All, .. Panes.All, .. Pies.All, .. Prizes.All, .. Race.All, .. Rides.All,
        .. Rogues.All, .. Shadows.All, .. Shows.All, .. Stands.All, .. Theatre.All, .. Backdrops.All, .. Tower.All, .. Treasure.All,
        .. Wards.All, .. Wheels.All, .. Yetis.All,

        .. Clown.All, .. Creatures.All, .. Dummy.All, .. Friend.All, .. Nutcracker.All, .. Pig.All, .. Robot.All,
        .. Showman.All, .. Toymaker.All, .. Walker.All,

        .. BellRinger.Growth.Models, .. BigWheel.Growth.Models, .. BrassBand.Growth.Models, .. Carnival.Growth.Models,
        .. Clockmaker.Growth.Models, .. Comet.Growth.Models, .. Confetti.Growth.Models, .. CopperWren.Growth.Models, .. Cranks.All,
        .. CrownCracker.Growth.Models, .. GoldenArrow.Growth.Models, .. GrandFinale.Growth.Models, .. Hailstorm.Growth.Models,
        .. Hands.All, .. Lighthouse.Growth.Models, .. NorthWind.Growth.Models, .. OldCorker.All, .. Parts.All,
        .. PeaRifle.Growth.Models, .. Pocket.All, .. Popcorn.Growth.Models, .. RedFox.Growth.Models, .. Rifle.All,
        .. Shotgun.All, .. Shotguns.All, .. Shots.All, .. SilverHeron.Growth.Models, .. Stargazer.Growth.Models,
        .. TinWhistler.Growth.Models, .. WillowBow.Growth.Models,

        .. Assembly.All, .. Desert.All, .. Fair.All, .. Fairground.All, .. Feast.All, .. Garden.All, .. Harbour.All,
        .. Harvest.All, .. Heat.All, .. Lanterns.All, .. Life.All, .. Map.All, .. Mist.All, .. Playhouse.All, .. Rain.All,
        .. Revue.All, .. Shift.All, .. Sleepers.All, .. Spring.All, .. Street.All, .. Village.All, .. Warehouse.All, .. Winter.All,
        .. Works.All, .. Workshop.All,

        .. Chapter.All.SelectMany(static c => c.Models.Select(m => m with { Chapter = c.GetType().Name })),
    ];
}

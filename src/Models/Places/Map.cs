/*
 * Builds the sea, five islands and the small pieces of the level map from code. An island method
 * first calls Island for the layered ground, then places its props through a local Put, which
 * passes them on to Stand. Stand changes the island it is given, so the ground has to exist before
 * the first prop. The sea, buttons and boards are built apart from the islands, and no state is
 * kept between calls.
 */
namespace Models;

/// <summary>
/// The map of levels: toy islands on a lacquered sea, one for each kind of field. Every island has its own middle at the origin; level
/// buttons, boardwalk and whatever moves are placed on it one by one.
/// </summary>
static class Map
{
    /// <summary>Height of the ground on an island.</summary>
    const float Top = .53f;

    /// <summary>
    /// Both the side of the square and the length over which its waves repeat, so x and z run from
    /// -12 to 12.
    /// </summary>
    const float SeaSize = 24;

    /// <summary>A square of sea; its waves fit to those of the next one.</summary>
    public static Toy Sea()
    {
        // With this factor the whole numbers 6, 4, 11 and 3 below give full turns across the
        // square: 24 * 6 * wave is six turns. Opposite edges therefore have equal heights; a
        // fraction such as 6.5 would open a step between neighbouring squares.
        const float wave = MathF.Tau / SeaSize, cell = SeaSize / 60;
        return Grid(60, 60, (i, j) =>
        {
            float x = (i - 30) * cell, z = (30 - j) * cell;
            return (P(x, .05f * MathF.Sin((x * 6 + z * 4) * wave) + .04f * MathF.Sin((z * 11 - x * 3) * wave), z), new(x, z));
        }).Smooth().Gloss("#2b9fc9", .22f);
    }

    public static Toy Fair()
    {
        var isle = Island(3.15f, 1.9f, "#7fae48", "#c08a52", 1);
        // Binds the island and lets yaw default to 0, so that each line below gives only size,
        // place and turn.
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        // The prefix is needed, since plain Fair means this method here. The tent ends up at
        // (-1.35, .53, -.85).
        Put(() => Models.Fair.Tent(Red, Cream, 2.6f, 2.2f), .27f, -1.35f, .85f);
        Put(() => Models.Fair.Tent(Sun, Cream, 1.7f, 1.5f), .25f, -2.45f, .3f);
        Put(() => Models.Fair.Stall(Red, Cream), .26f, 1, -1.05f, -12);
        Put(() => Garden.Bush(Pine, .5f, 1), .5f, 2.7f, -.5f);
        Put(() => Garden.Tree(Pine, 1.6f), .55f, 2.75f, .8f);
        Put(() => Garden.Tree(Leaf, 1.6f), .45f, 1.8f, 1.45f);
        return isle;
    }

    public static Toy Harbour()
    {
        var isle = Island(3, 1.85f, "#ecc987", "#b97f4b", 4);
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        Put(() => Models.Harbour.Lighthouse(), .85f, .85f, 1);
        Put(() => Town.Hut(Sky, Red), .75f, -1.05f, 1.5f, 14);
        Put(() => Town.Hut(Cream, Teal), .7f, 2.2f, .4f, -16);
        Put(() => Balloons.Barrel(Red), .5f, -1.4f, -1.05f);
        Put(() => Balloons.Barrel(Teal), .5f, -1.1f, -1.25f);
        Put(() => Models.Fair.Crate(.8f, .5f, .5f, Oak), .6f, .55f, -1.45f, 20);
        Put(() => Garden.Tree(Leaf, 1.6f), .5f, -2.5f, -.6f);
        Put(() => Garden.Tree(Pine, 1.6f), .55f, 1.7f, 1.3f);
        return isle;
    }

    public static Toy Snow()
    {
        var isle = Island(3.2f, 2.2f, "#dfe9f3", "#8fa9c4", 6);
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        Put(() => Town.Hut(Red, "#ffffff"), .85f, -.6f, .8f, 12);
        Put(() => Town.Hut(Sun, "#ffffff"), .8f, .65f, 1.2f, -8);
        Put(Village.Snowman, .85f, .85f, -1.6f, 10);
        // These are ordered x, away, size, while Put takes the size first.
        foreach (var (x, away, size) in new[] { (-2.8f, -.2f, .8f), (-2.2f, .6f, .95f), (-1.5f, 1.4f, .8f), (2.8f, -.2f, .7f),
            (2.5f, -1.2f, .6f), (1.6f, 1.8f, .7f), (-.7f, -1.9f, .5f) })
            Put(SnowyTree, size, x, away);
        return isle;
    }

    public static Toy Street()
    {
        var isle = Island(3.1f, 1.9f, "#b9a79c", "#8a7488", 9);
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        // Yaw falls from 14 to -6 as x rises, so the three shops stand in a shallow bend.
        Put(() => Town.Shop("#8f6f8e", "#a35a6d", Cream, "#e8c48a", Models.Solid.Star(.22f, .06f).Paint("#a35a6d")), .3f, -1.5f, 1.25f, 14);
        Put(() => Town.Shop("#5f8f95", "#c9785a", Cream, Cream, Models.Solid.Star(.22f, .06f).Paint(Steel)), .3f, -.45f, 1.45f, 4);
        Put(() => Town.Shop("#d89a6f", "#5f8f95", Cream, Cream, Models.Solid.Star(.22f, .06f).Paint(Red)), .3f, .6f, 1.4f, -6);
        Put(() => Models.Street.Car("#4f8f96"), .5f, 2, .2f, -30);
        Put(() => Models.Street.Car("#d8b07a"), .5f, -2.2f, -.4f, 60);
        Put(() => Models.Street.Tyres(3), .5f, 1.5f, -1.3f);
        Put(() => Models.Street.Pump(Teal), .45f, 2.4f, .9f, -20);
        Put(() => Town.StreetLamp(2.4f, Navy), .4f, -2.5f, .7f);
        return isle;
    }

    public static Toy Warehouse()
    {
        var isle = Island(3.1f, 2, "#a9b89c", "#6f8a86", 12);
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        Put(Hall, .55f, -.6f, 1.1f, 6);
        Put(() => Models.Warehouse.Forklift("#d9a740"), .5f, 1.6f, .1f, -40);
        Put(() => Models.Warehouse.Carton(.6f, .5f, .5f).Add(Models.Warehouse.Carton(.4f, .35f, .4f).Turn(14).Move(.05f, .5f, 0)),
            .7f, 2.3f, .7f, 12);
        Put(() => Models.Fair.Crate(.9f, .5f, .6f), .55f, -2.3f, -.2f, 24);
        Put(() => Garden.Tree(Leaf, 1.6f), .5f, -2.5f, .9f);
        Put(() => Garden.Tree(Pine, 1.6f), .5f, 2, 1.5f);
        return isle;
    }

    /// <summary>
    /// Stands on y = 0, as Stand expects: the box is 1.5 high and raised by half of that. The front
    /// wall lies at z = .9, so door light, shutter and windows reach slightly beyond it to be seen.
    /// </summary>
    static Solid Hall() => Box(3.4f, 1.5f, 1.8f, .04f).Move(0, .75f, 0).Paint("#a6bfae").Add(
        Cut([new(-1.95f, -.05f), new(1.95f, -.05f), new(1.85f, .12f), new(0, .8f), new(-1.85f, .12f)], 2, .06f, .05f).Move(0, 1.5f, 0)
            .Paint("#5d7f86"),
        Box(1.3f, 1.1f, .1f, .02f).Move(0, .55f, .88f).Glow("#ffe6ad"),
        Models.Warehouse.Shutter(1.4f, 1.2f, .6f, "#8fa7a8").Move(0, 0, .95f),
        Box(.5f, .4f, .08f, .02f).Move(1.2f, .9f, .9f).Glow("#ffe6ad").Mirror());

    static Solid SnowyTree()
    {
        // Tree and snow share this height. The snow's profile is given in parts of it and has to
        // keep fitting the outline of Garden.Tree; its tip is at 1.06 * 1.6, about 1.7.
        const float h = 1.6f;
        return Garden.Tree("#7fb2a6", h)
            .Add(Lathe(20, .05f, (h * .335f, h * .50f), (h * .305f, h * .59f), (h * .205f, h * .63f), (h * .245f, h * .67f),
            (h * .125f, h * 1.01f), (0, h * 1.06f)).Felt("#ffffff"));
    }

    /// <summary>A button of the map; its top takes the colour of its state.</summary>
    public static Toy Button() => Lathe(36, .05f, (0, 0), (.52f, 0), (.52f, .14f), (0, .14f)).Paint(Cream)
        .Add(Lathe(36, .05f, (0, .1f), (.42f, .1f), (.42f, .27f), (0, .27f)).Gloss(Leaf, .2f).Tinted());

    /// <summary>A board of the walk between two buttons.</summary>
    public static Toy Board() => Box(.44f, .07f, .15f, .02f).Wood("#e6b069").Tinted();

    /// <summary>
    /// Size and turn come before the move, so they act around the prop's own origin and leave x and
    /// away in island units. A positive away goes towards negative z. Nothing checks the spot
    /// against the coast, so callers must choose one on land.
    /// </summary>
    static void Stand(Solid isle, Func<Solid> make, float size, float x, float away, float yaw) =>
        isle.Add(Detail.Far(.6f, make).Size(size).Turn(yaw).Move(x, Top, -away));

    static Solid Island(float width, float depth, string top, string side, int seed)
    {
        IEnumerable<Vector2> Coast(float wider) => Enumerable.Range(0, 44).Select(i =>
        {
            // Whole multiples of the angle let the coast close without a jump. The factor stays
            // between .88 and 1.12, so a width of 3 reaches 2.64 to 3.36 before wider is added.
            // The seed only shifts the waves: the same seed gives the same coast.
            float a = i * MathF.Tau / 44, r = 1 + .07f * MathF.Sin(a * 3 + seed) + .05f * MathF.Sin(a * 5 + seed * 2.3f);
            return new Vector2(MathF.Cos(a) * (width * r + wider), MathF.Sin(a) * (depth * r + wider));
        });
        // Three slabs from one coast, each narrower and higher than the last: pale rim, side,
        // ground. They are laid flat before being raised, so that the move is a height. Top has to
        // follow if the height or thickness of the ground slab changes.
        return Cut(Coast(.32f), .16f, .07f).Turn(0, -90).Move(0, .04f, 0).Gloss("#8fdcea", .3f).Add(
            Cut(Coast(.05f), .42f, .1f).Turn(0, -90).Move(0, .2f, 0).Paint(side, roughness: .5f),
            Cut(Coast(0), .2f, .08f).Turn(0, -90).Move(0, .44f, 0).Felt(top));
    }
}

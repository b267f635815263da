/*
 * Builds the models for three levels from simple solids, each made by its own static method that
 * Models lists under a name. A builder shapes and colours Solids, then hangs them on a Toy as
 * named parts, each with a parent and a position relative to that parent. Names such as "1",
 * "robot1" or "sleeper" are how a part is found later, so they matter as much as the shapes.
 * Crown, PenguinBody, Blanket and Lamp are shared between builders, and shut eyes, a night cap and
 * animals come from TinTales and TinStage. Nothing here changes after loading, so the builders can
 * run in any order.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 358 to 360: a mitten that is full, an emperor in long underwear, and a night in which all of them sleep.</summary>
public sealed class TinSnow : Chapter
{
    /// <summary>
    /// The builder methods themselves are handed over here, not their results, so listing the
    /// models builds no shapes. The list is made anew at each reading.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("full-mitten", Kind.Thing, Mitten) { Finest = .5f, Look = Look.Snow },
        new("bare-emperor", Kind.Thing, Emperor) { Finest = .5f, Look = Look.Snow },
        new("honest-penguin", Kind.Thing, Penguin) { Finest = .6f, Look = Look.Snow },
        new("emperor-trumpet", Kind.Thing, Trumpet) { Finest = .6f, Look = Look.Snow },
        new("far-light", Kind.Hanging, FarLight) { Finest = .6f },
        new("sleeping-wolf", Kind.Thing, SleepingWolf) { Finest = .5f, Look = Look.Snow },
        new("sleeping-emperor", Kind.Thing, SleepingEmperor) { Finest = .5f, Look = Look.Snow },
        new("sleeping-turnip", Kind.Thing, SleepingTurnip) { Finest = .5f, Look = Look.Snow },
        new("sleeping-band", Kind.Thing, SleepingBand) { Finest = .5f, Look = Look.Snow },
        new("sleepers-bank", Kind.Thing, SleepersBank) { Finest = .5f, Look = Look.Snow },
        new("bedside-lamp", Kind.Thing, BedsideLamp) { Finest = .6f, Look = Look.Snow },
        new("first-lamp", Kind.Hanging, FirstLamp) { Finest = .6f, Look = Look.Snow },
    ];

    /// <summary>
    /// Skin is shared by the emperor awake, the emperor asleep and both pages, so a change here
    /// shows on all of them.
    /// </summary>
    const string Wool = "#b2545a", Rib = "#c97f80", Skin = "#e8c7ab", Underwear = "#d8565c";

    // ---------------------------------------------------------------- 358: the mitten

    /// <summary>The fingers, from the left: where their tips are and how they lean.</summary>
    static readonly (float X, float Y, float Lean)[] fingers = [(-.55f, 3.35f, 8), (.25f, 3.75f, 2), (1.05f, 3.7f, -4), (1.85f, 3.3f, -10)];

    /// <summary>
    /// A red mitten, 4 wide and 3.9 high, with a strained face. "robot1" to "robot4" squeeze in at the lower left, and "1" to "4" are
    /// squeezed out of its fingers. "seam1" to "seam3" are on it.
    /// </summary>
    static Toy Mitten()
    {
        // The hand's middle is at x = .65, not 0, which leaves room for the thumb and the way in
        // at the left. Cuff, face and seams are centred on the same .65 and must move with it.
        var hand = Trunk(.7f, (.95f, 1.25f, .42f), (1.4f, 1.4f, .5f), (2.1f, 1.5f, .52f), (2.75f, 1.42f, .44f)).Move(.65f, 0, 0)
            .Felt(Wool, .9f);
        // Fifteen ribs, .196 apart and .2 thick, so that neighbours just overlap and no gap shows.
        // They run from x = -.72 to 2.02, and as the count is odd, both ends are cream.
        for (int i = 0; i < 15; i++)
            hand.Add(Limb(P(-.72f + i * .196f, .52f, .42f), P(-.72f + i * .196f, 1.05f, .46f), .1f, .1f, 8)
            .Felt(i % 2 == 0 ? Cream : Rib, .9f));
        // Mirror doubles a shape about x = 0, so the brows are mirrored first and only then moved
        // to the middle of the hand. The other way round, the second brow would land far to the
        // left of the face.
        hand.Add(Box(3, .5f, .5f, .1f).Move(.65f, .78f, .1f).Felt(Cream, .9f), Eyes(.42f, .22f).Move(.65f, 2.15f, .52f),
            Limb(P(.2f, 2.4f, .62f), P(.66f, 2.56f, .56f), .07f, .05f, 10).Mirror().Move(.65f, 0, 0).Felt("#7f3a45", .6f),
            Egg(.16f, .1f, .06f, 16).Move(.8f, 1.8f, .46f).Mirror().Move(.0f, 0, 0).Paint(Cheek),
            Tube(.045f, .045f, 8, 1, P(.28f, 1.62f, .53f), P(.42f, 1.72f, .54f), P(.56f, 1.6f, .54f), P(.72f, 1.72f, .54f),
            P(.88f, 1.6f, .54f), P(1.02f, 1.7f, .53f)).Paint(Ink));
        var toy = new Toy().Part("mitten", "", P(0, 0, 0), hand);
        // Each finger gets three parts: its front, the place of whoever is squeezed out, and the
        // rays of the pop. They hang side by side on "mitten", so turning a finger in a clip
        // doesn't carry the other two along.
        for (int i = 0; i < 4; i++)
        {
            // A finger starts at y = 2.5, so y - 2.5 is its length.
            var (x, y, lean) = fingers[i];
            // The finger turns by half its lean, in degrees, and .0087 is half a degree in
            // radians, so length * lean * .0087 is how far the tip shifts sideways. For the first
            // finger that is .85 * 8 * .0087 = .06, which puts "1" at x = -.61. If the factor .5
            // changes, .0087 must change with it, here and for the pop. The place lies at z =
            // -.12, behind the finger's front.
            toy.Part($"finger{i + 1}", "mitten", P(x, 2.5f, 0), Finger(y - 2.5f).Turn(0, 0, lean * .5f))
                .Part($"{i + 1}", "mitten", P(x - (y - 2.5f) * lean * .0087f, y - .05f, -.12f));
            var pop = new Solid();
            // Four short rays at 158, 124, 56 and 22 degrees. The one for k = 0 would point
            // straight up, where somebody comes out, so it is left away.
            for (int k = -2; k <= 2; k++)
                if (k != 0) pop.Add(Limb(P(.36f, 0, 0), P(.62f, 0, 0), .03f, .03f, 8).Turn(0, 0, 90 - k * 34));
            toy.Part($"pop{i + 1}", "mitten", P(x - (y - 2.5f) * lean * .0087f, y + .12f, .1f), pop.Glow("#fff0bd"));
        }
        // The thumb is a part of its own, with its origin at its root, so it can turn there
        // without the hand.
        toy.Part("thumb", "mitten", P(-.6f, 1.6f, .05f),
            Tube(.36f, .3f, 20, .9f, P(.2f, 0, 0), P(-.35f, .3f, .05f), P(-.72f, .75f, .08f)).Felt(Wool, .9f),
            Band(.24f, .31f, 0, .12f).Turn(0, 0, 35).Move(-.6f, .56f, .07f).Felt(Rib, .9f));
        // the way in, a hole at the cuff's end
        toy.On("mitten", Egg(.2f, .36f, .34f, 24).Move(-.86f, .92f, .12f).Paint("#4a2430"),
            Ringlet(.36f, .07f, 28, 8).Turn(90, 0).Move(-.94f, .92f, .12f).Felt(Cream, .9f));
        // At x = -.15, .65 and 1.45, evenly about the hand's middle, just above the cuff.
        for (int i = 0; i < 3; i++) toy.Part($"seam{i + 1}", "mitten", P(-.15f + i * .8f, 1.28f, .62f));
        // They queue to the left, .42 apart, with "robot1" next to the hole. Their y of .62 is the
        // top of the snow ledge below (.55 + .14 / 2), so the two must change together.
        for (int i = 0; i < 4; i++) toy.Part($"robot{i + 1}", "mitten", P(-1.2f - i * .42f, .62f, .3f));
        return toy.On("mitten", Box(2, .14f, .9f, .04f).Move(-1.75f, .55f, .3f).Felt(Snow, .8f),
            Box(1.9f, .5f, .8f, .05f).Move(-1.75f, .25f, .3f).Felt("#d3dde9", .8f));
    }

    /// <summary>The front of a finger with an open tip; somebody can hide behind it.</summary>
    static Solid Finger(float high) =>
        Tube(.36f, .35f, 20, .5f, P(0, -.2f, .02f), P(0, high - .1f, .02f)).Felt(Wool, .9f)
        .Add(Band(.27f, .4f, high - .12f, high + .06f).Move(0, 0, .02f).Felt(Cream, .9f),
        Band(.3f, .375f, high * .4f, high * .4f + .12f).Move(0, 0, .02f).Felt(Rib, .9f));

    // ---------------------------------------------------------------- 359: the emperor

    /// <summary>
    /// An emperor in long underwear, 3.6 high, who strides to the right, and two pages behind him, with a train between their hands that
    /// nobody can see: "1" to "4" lie on it, 1.5 high.
    /// </summary>
    static Toy Emperor()
    {
        // An empty root, so that the emperor and his pages can each move without the others.
        var toy = new Toy().Part("court", "", P(0, 0, 0));
        // What follows is relative to the emperor's own place at x = 1.75. His left shoulder at
        // -.6 is therefore at 1.15 in the court, close to where the hem of the train begins.
        toy.Part("emperor", "court", P(1.75f, 0, 0), Egg(.7f, .74f, .56f, 34).Move(0, 1.38f, 0).Felt(Underwear, .7f),
            Egg(.38f, .36f, .34f, 28).Move(.05f, 2.4f, .04f).Paint(Skin, roughness: .4f), Eyes(.13f, .085f).Move(.1f, 2.48f, .34f),
            Egg(.08f, .07f, .08f, 14).Move(.12f, 2.34f, .4f).Paint("#6f9fd8"),
            Tube(.07f, .015f, 10, 1, P(.12f, 2.24f, .38f), P(.3f, 2.2f, .36f), P(.48f, 2.34f, .28f)).Felt("#8a7566", .7f),
            Tube(.07f, .015f, 10, 1, P(.1f, 2.24f, .38f), P(-.1f, 2.2f, .36f), P(-.26f, 2.34f, .28f)).Felt("#8a7566", .7f),
            Crown().Move(.04f, 2.68f, .02f));
        // The buttons follow the curve of the belly: the middle one is furthest out at z = .55,
        // the outer ones are at .45. The middle one also has another colour.
        for (int i = 0; i < 5; i++)
            toy.On("emperor", Ball(.045f, 10).Move(.04f, .95f + i * .22f, .55f - .05f * Abs(i - 2)).Paint(i == 2 ? "#b9767f" : Brass));
        toy.On("emperor", Box(.42f, .3f, .05f, .02f).Turn(0, 0, 8).Move(-.3f, .98f, .5f).Felt("#f0e2d4", .7f),
            Tube(.15f, .11f, 12, 1, P(.62f, 1.72f, .1f), P(.78f, 1.36f, .42f), P(.3f, 1.46f, .68f)).Felt("#c4484f", .7f),
            Ball(.12f, 14).Move(.2f, 1.48f, .7f).Paint(Skin),
            Tube(.15f, .11f, 12, 1, P(-.6f, 1.72f, .1f), P(-.74f, 1.4f, .4f), P(-.28f, 1.66f, .64f)).Felt("#c4484f", .7f),
            Ball(.12f, 14).Move(-.18f, 1.7f, .66f).Paint(Skin));
        // he shivers: icicles on his moustache, and the air trembles beside him
        for (int i = 0; i < 5; i++)
            toy.On("emperor", Lathe(8, .004f, (0, 0), (.032f, 0), (0, -.17f + .03f * (i % 2))).Move(-.12f + i * .12f, 2.2f, .38f - .02f * i).Gloss("#cfeaf8", .1f));
        // Two zigzags on each side. k % 2 * 2 - 1 is -1 or 1 in turn, which throws the points .045
        // to either side. The outer line starts higher and has shorter steps, so it runs from 1.2
        // to 2.04, the inner one from 1.1 to 2.14.
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 2; i++)
                toy.On("emperor", Tube(.022f, .022f, 6, 1, [.. Enumerable.Range(0, 9).Select(k =>
                    P(x * (.92f + i * .17f) + .045f * (k % 2 * 2 - 1), 1.1f + i * .1f + k * (.13f - i * .025f), .2f))]).Paint(Snow));
        // Each leg has its origin at the hip, .8 high, so that it swings from there when he
        // strides. The foot reaches down to -.79, just above the ground.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "leg1" : "leg2", "emperor", P(x * .28f, .8f, 0),
                Limb(P(0, 0, 0), P(0, -.62f, 0), .22f, .15f, 16).Felt(Underwear, .7f),
                Egg(.13f, .08f, .22f, 16).Move(.05f, -.71f, .08f).Paint(Skin), Band(.12f, .18f, -.62f, -.52f).Felt("#c9b5a4", .7f));
        // what nobody can see: it hangs from his shoulders and lies in his pages' hands
        Vector3[] hem = [P(1.12f, 1.85f, -.1f), P(.4f, 1.42f, 0), P(-.02f, 1.34f, .1f), P(-.95f, 1.3f, .1f), P(-1.84f, 1.34f, .1f),
            P(-2, .9f, .1f), P(-1.9f, .5f, .1f), P(-1, .42f, .1f), P(0, .5f, .1f), P(1.1f, .7f, -.1f)];
        // The hem is an open line, and each round draws the stretch from the point before to this
        // one, hence the start at 1.
        for (int i = 1; i < hem.Length; i++)
        {
            // "| 1" makes the count odd, so that each stretch begins and ends with a dash and the
            // corners are closed. It also keeps the count from being 0, by which the next lines
            // divide. From (-2, .9) to (-1.9, .5) the length is .41, which gives 2 and then 3: a
            // dash, a gap and a dash.
            int dashes = (int)((hem[i] - hem[i - 1]).Length() / .15f) | 1;
            for (int k = 0; k < dashes; k += 2) toy.On("court", Limb(Vector3.Lerp(hem[i - 1], hem[i], (float)k / dashes),
                Vector3.Lerp(hem[i - 1], hem[i], (k + 1f) / dashes), .028f, .028f, 6).Glow("#ffe9a0"));
        }
        // The pages' places fit the hem: the inner hand is .36 from a page's middle, so the hands
        // are at x = -.01 and -1.84, where the hem has its points at 1.34 high. Whoever moves a
        // page must move those points too.
        AddPage(toy, 1, .35f);
        AddPage(toy, 2, -2.2f);
        // The places run from x = -1.58 to -.26, between the two hands, and lie a little above the
        // sagging upper edge of the train.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "court", P(-1.58f + i * .44f, 1.38f, .05f));
        return toy;
    }

    static Solid Crown()
    {
        var s = Band(.26f, .31f, 0, .14f).Metal(Brass, .2f);
        // Each point is moved out to the ring first and turned afterwards, which carries it around
        // the middle in steps of 45 degrees. Turned first, all eight would stand in one spot. The
        // distance .285 is the middle of the band's wall.
        for (int i = 0; i < 8; i++)
            s.Add(Lathe(8, .005f, (0, 0), (.07f, 0), (0, .2f)).Move(0, .12f, .285f).Turn(i * 45).Metal(Brass, .2f),
            Ball(.03f, 8).Move(0, .33f, .285f).Turn(i * 45).Gloss("#b9525f"));
        return s;
    }

    /// <summary>A page, 1.9 high, who holds the end of something with great care.</summary>
    static void AddPage(Toy toy, int number, float x)
    {
        // The side on which the train is: left for page 1, right for page 2. Face, arm and hand
        // all follow it, so the pages look at each other across the train.
        int inside = number == 1 ? -1 : 1;
        toy.Part($"page{number}", "court", P(x, 0, 0), Lathe(22, .03f, (0, .3f), (.3f, .3f), (.2f, 1), (0, 1.06f)).Metal("#8d9bb8", .35f),
            Limb(P(.1f, .3f, 0), P(.12f, .04f, .05f), .05f, .07f, 10).Mirror().Metal(Tin),
            Egg(.22f, .21f, .2f, 22).Move(0, 1.25f, .02f).Paint(Skin, roughness: .4f),
            Eyes(.08f, .055f).Move(inside * .04f, 1.29f, .2f), Smile(.05f, .02f, .011f).Move(inside * .04f, 1.16f, .21f),
            Egg(.25f, .1f, .22f, 20).Move(0, 1.43f, 0).Felt("#7d6f96", .6f),
            Tube(.03f, .015f, 8, 1, P(-.1f, 1.48f, 0), P(-.24f, 1.72f, 0), P(-.42f, 1.66f, 0)).Felt(Cream, .6f),
            Limb(P(inside * .16f, .92f, .08f), P(inside * .34f, 1.3f, .2f), .05f, .045f, 10).Metal("#8d9bb8", .35f),
            Ball(.065f, 12).Move(inside * .36f, 1.34f, .21f).Paint(Skin));
    }

    /// <summary>
    /// The left wing is a part of its own, so that it can move while the body stands still.
    /// </summary>
    static Toy Penguin() => new Toy().Part("penguin", "", P(0, 0, 0), PenguinBody())
        .Part("wing", "penguin", P(-.24f, .6f, .05f), Limb(P(0, 0, 0), P(-.36f, .12f, .05f), .07f, .04f, 10).Felt("#3f556e", .6f));

    /// <summary>
    /// Has only the right wing, as Penguin adds the left one. SleepingBand lays this body down on
    /// its wingless side.
    /// </summary>
    static Solid PenguinBody() => Egg(.3f, .42f, .26f, 24).Move(0, .45f, 0).Felt("#3f556e", .6f)
        .Add(Egg(.22f, .32f, .1f, 20).Move(0, .4f, .19f).Felt(Cream, .5f), Ball(.22f, 22).Move(0, .98f, .02f).Felt("#3f556e", .6f),
        Egg(.16f, .13f, .06f, 16).Move(0, .97f, .18f).Felt(Cream, .5f),
        Eyes(.07f, .045f).Move(0, 1.02f, .22f), Lathe(10, .01f, (0, 0), (.05f, 0), (0, .13f)).Turn(0, 90).Move(0, .93f, .23f).Paint(Brass),
        Egg(.11f, .04f, .16f, 12).Move(.12f, .04f, .08f).Mirror().Paint(Brass),
        Limb(P(.24f, .6f, .05f), P(.34f, .36f, .08f), .07f, .04f, 10).Felt("#3f556e", .6f));

    /// <summary>A trumpet on a stand, 2 wide. While it sounds the emperor strides.</summary>
    static Toy Trumpet() => new Toy()
        .Part("stand", "", P(0, 0, 0), Limb(P(0, 0, 0), P(0, 1.2f, 0), .05f, .05f, 10).Wood(Oak),
        Lid(.3f, .06f, 22).Move(0, .06f, 0).Wood(Oak))
        .Part("horn", "stand", P(0, 1.3f, 0), Limb(P(-.7f, 0, 0), P(.5f, 0, 0), .05f, .06f, 12).Metal(Brass, .2f),
            Lathe(26, .02f, (0, 0), (.07f, 0), (.13f, .25f), (.38f, .5f), (.34f, .5f), (0, .3f)).Turn(0, 0, -90).Move(.45f, 0, 0)
            .Metal(Brass, .2f),
            Ringlet(.16f, .04f, 22, 8).Size(1.6f, 1, 1).Move(-.2f, -.14f, 0).Metal(Brass, .2f),
            Box(.6f, .5f, .03f, .01f).Move(-.15f, -.4f, .02f).Felt("#9d8bb3", .6f), Star(.16f, .03f).Move(-.15f, -.4f, .05f).Metal(Brass));

    // ---------------------------------------------------------------- 360: silent night

    /// <summary>A lantern for the far hill: a bright disc, .5 wide, in a dark frame.</summary>
    static Toy FarLight() => new Toy()
        .Part("light", "", P(0, 0, 0), Disc(.26f, .05f, .01f, 28).Glow("#fff0bd"), Ringlet(.27f, .045f, 32, 8).Gloss(Ink, .3f),
        Disc(.1f, .07f, .01f, 20).Glow("#ff9a5e"),
        Limb(P(0, -.28f, -.04f), P(0, -1.4f, -.04f), .025f, .03f, 8).Gloss(Ink, .3f)).Grow(.45f);

    static Solid Blanket(float wide, float high, string colour)
    {
        // Keeps only what is above the ground, which makes a dome with a flat underside out of the
        // egg.
        var s = Egg(wide, high, .7f, 34).Keep(static p => p.Y > -.02f).Felt(colour, .8f);
        // The stars follow an arch: .115 is about .34 squared, so the root is the height of an
        // ellipse at that x. For the wolf's blanket, i = 2 gives x = .82 and y = .28, against .38
        // in the middle. With i = 3 the root would be of a negative number, so more stars need a
        // smaller step.
        for (int i = -2; i <= 2; i++)
            s.Add(Star(.12f, .03f).Turn(0, -30).Move(i * wide * .34f, high * .62f * Sqrt(1 - i * i * .115f), .56f).Felt(Cream, .6f));
        return s;
    }

    /// <summary>A wolf, 3.4 wide and 1.1 high, asleep between two kids.</summary>
    static Toy SleepingWolf()
    {
        var s = Blanket(1.2f, .62f, "#7f7399").Move(.45f, 0, 0)
            .Add(Egg(.44f, .34f, .36f, 26).Move(-.95f, .42f, .2f).Metal(TinTales.Fur, .4f),
            Box(.5f, .2f, .36f, .07f).Move(-1.22f, .28f, .4f).Metal(TinTales.Light, .4f), Ball(.09f, 12).Move(-1.44f, .38f, .5f).Gloss(Ink),
            Lathe(10, .01f, (0, 0), (.13f, 0), (0, .32f)).Turn(0, 0, 20).Move(-1.15f, .66f, .15f).Metal(TinTales.Fur, .4f),
            Lathe(10, .01f, (0, 0), (.13f, 0), (0, .32f)).Turn(0, 0, -24).Move(-.74f, .68f, .15f).Metal(TinTales.Fur, .4f),
            TinTales.ShutEyes(.14f, .08f).Move(-.98f, .5f, .55f));
        // The kids lie before the blanket's middle. Their eyes and noses are set from z, .165 and
        // .175 further out, at the front of a head .17 deep.
        foreach (var (x, z) in new[] { (-.42f, .52f), (.1f, .66f) })
            s.Add(Egg(.19f, .18f, .17f, 20).Move(x, .36f, z).Felt(Cream, .7f), TinTales.ShutEyes(.07f, .045f).Move(x, .38f, z + .165f),
                Tube(.03f, .012f, 8, 1, P(.05f, 0, 0), P(.08f, .1f, 0), P(.16f, .13f, 0)).Mirror().Move(x, .52f, z).Wood(Plank),
                Ball(.025f, 8).Move(x, .3f, z + .175f).Paint("#c98f94"));
        // The sleeping models all name their one part "sleeper", so one name reaches whichever of
        // them is shown.
        return new Toy().Part("sleeper", "", P(0, 0, 0), s);
    }

    static Toy SleepingEmperor() =>
        new Toy().Part("sleeper", "", P(0, 0, 0), Blanket(1.1f, .72f, "#9d5f69").Move(-.35f, 0, 0)
        .Add(Egg(.42f, .2f, .36f, 22).Move(.92f, .2f, .1f).Felt(Snow, .7f),
        Ball(.32f, 26).Move(.82f, .5f, .24f).Paint(Skin, roughness: .4f), TinTales.ShutEyes(.11f, .07f).Move(.82f, .54f, .55f),
        Crown().Turn(0, 0, -24).Move(.98f, .72f, .22f), Ball(.07f, 12).Move(.82f, .46f, .57f).Paint("#d99a86"),
        Tube(.05f, .012f, 8, 1, P(0, 0, 0), P(.14f, -.03f, 0), P(.26f, .06f, -.03f)).Mirror().Move(.82f, .38f, .55f).Felt("#8a7566", .7f)));

    /// <summary>
    /// The cap starts at .86, below the turnip's top at 1, so that it encloses the tip.
    /// </summary>
    static Toy SleepingTurnip() => new Toy()
        .Part("sleeper", "", P(0, 0, 0),
        Lathe(32, .05f, (0, 0), (.5f, .1f), (.72f, .5f), (.4f, .95f), (0, 1)).Paint("#e9dfe6", roughness: .5f)
        .Add(TinTales.ShutEyes(.2f, .12f).Move(0, .6f, .68f), Smile(.1f, .04f, .02f).Move(0, .42f, .71f),
        TinStage.NightCap().Size(1.7f).Move(0, .86f, 0), Egg(.1f, .06f, .04f, 12).Move(.36f, .46f, .6f).Mirror().Paint(Cheek)));

    /// <summary>A dog, a cat and a cock, 2.2 wide, on one heap. The penguin has the lowest place.</summary>
    static Toy SleepingBand() => new Toy()
        .Part("sleeper", "", P(0, 0, 0), PenguinBody().Turn(0, 0, 78).Move(.95f, .25f, .1f),
        TinStage.Dog().Size(1.3f).Turn(0, 0, 4).Move(-.1f, -.2f, .1f),
        TinStage.Cat().Size(1.3f).Turn(0, 0, -8).Move(.25f, .3f, 0), TinStage.Cock().Size(1.2f).Turn(0, 0, 70).Move(-.2f, 1, .05f));

    /// <summary>A bank of snow with two steps, 5.2 wide; they are 1 and 1.5 high. A dark lamp waits beside each sleeper.</summary>
    static Toy SleepersBank()
    {
        // Makes the lamps about .26 high, as Lamp is .75 high at full size.
        const float small = .34f;
        var s = Box(5.2f, 1, 1.1f, .12f).Move(0, .5f, 0).Felt(Snow, .8f)
            .Add(Box(4.6f, 1.5f, 1, .12f).Move(0, .75f, -.9f).Felt("#dfe9f5", .8f));
        // The heaps hide the foot of the bank. Their heights go .3, .38, .46 and round again, so
        // the row looks uneven but is the same each time.
        for (int i = 0; i < 9; i++) s.Add(Egg(.42f, .3f + i % 3 * .08f, .4f, 18).Move(-2.5f + i * .62f, .1f, .5f).Felt(Snow, .8f));
        // Nine lamps stand on the lower step and seven on the upper one; y is the top of the step
        // in both rows and must follow the boxes above.
        foreach (float x in new[] { -1.84f, -1.38f, -.92f, -.52f, -.12f, .32f, .78f, 1.24f, 1.68f })
            s.Add(Lamp(false).Size(small).Move(x, 1, .48f));
        foreach (float x in new[] { -1.72f, -1.28f, -.48f, .44f, .92f, 1.36f, 1.72f }) s.Add(Lamp(false).Size(small).Move(x, 1.5f, -.4f));
        return s;
    }

    /// <summary>
    /// Lit and dark lamps differ only in the shade's finish, so one can take the other's place
    /// without a jump.
    /// </summary>
    static Solid Lamp(bool isLit)
    {
        var shade = Lathe(22, .01f, (0, .36f), (.28f, .36f), (.15f, .74f), (0, .75f));
        // The stem ends at .42, inside the shade, which begins at .36, so the two hold together
        // without a gap.
        return Lathe(18, .01f, (0, 0), (.17f, 0), (.05f, .08f), (.04f, .4f), (0, .42f)).Metal(Brass, .25f)
            .Add(isLit ? shade.Glow("#ffd27a") : shade.Paint("#4a5270"));
    }

    /// <summary>The one that burns already, and the way that its light has come: from a disc on the last hill, which is dark now.</summary>
    static Toy FirstLamp()
    {
        // as the player sees it, the trail ends at the disc, but it passes before all who sleep
        Vector3 eye = P(.48f, 2.54f, 8.8f), disc = P(.04f, 1.34f, -11.2f), from = P(0, .62f, 0), to = Vector3.Lerp(eye, disc, .57f);
        // The disc has the measures of the one in FarLight, but is painted dark instead of
        // glowing. It is 11.2 behind the lamp, while the trail's end lies on the straight line
        // from the eye to it, at about (.23, 1.86, -2.6). From that eye point the two coincide;
        // from elsewhere they drift apart, so eye must match where the player looks from.
        var s = Lamp(true).Size(.62f).Add(Disc(.26f, .05f, .01f, 28).Move(disc).Paint("#3a4260"),
            Ringlet(.27f, .045f, 32, 8).Move(disc).Gloss(Ink, .3f),
            Limb(disc - P(0, .26f, 0), disc - P(0, 1.6f, 0), .025f, .03f, 8).Gloss(Ink, .3f));
        for (int i = 0; i < 12; i++)
        {
            // Dividing by 11.5 keeps the last ball, at t = .96, just short of the end, so it
            // doesn't cover the disc's middle.
            float t = i / 11.5f;
            // The term in x bows the trail to the left: nothing at the start, .125 at half way,
            // and nearly nothing at the end. The first ball hovers at .62, above the lamp, whose
            // top is at .47.
            s.Add(Ball(.05f, 10).Move(Vector3.Lerp(from, to, t) - P(.5f * t * (1 - t), 0, 0)).Glow("#ffd27a"));
        }
        return s;
    }

    /// <summary>A little lamp with a parcel beside it, .8 high.</summary>
    static Toy BedsideLamp() => new Toy()
        .Part("lamp", "", P(0, 0, 0), Lamp(true),
        Box(.32f, .24f, .28f, .02f).Move(.42f, .12f, .08f).Felt("#a9748a", .5f),
        Box(.06f, .25f, .29f, .01f).Move(.42f, .122f, .08f).Felt(Cream, .4f),
        Ball(.05f, 10).Size(1.5f, .8f, 1).Move(.47f, .27f, .08f).Mirror().Move(0, 0, 0).Keep(static p => p.X > 0).Felt(Cream, .4f));
}

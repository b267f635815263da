/*
 * Builds a tin couple, a snail with something on its shell and the wedding gear, and lists the
 * finished models by name. AddMan and AddLady hang a figure on a toy that the caller has begun, so
 * a figure can stand alone or be part of a larger scene, and later parts find its joints by name.
 * Snail takes its load from outside in the same way, for the letter, the rings and the picture
 * board. StreetInLove uses several of the internal members, so their measures and joint names
 * can't be changed for this chapter alone.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// A tin man plays the tuba and a tin woman the piccolo, and for nine levels something comes between them. A snail carries his letter to her, a little
/// farther each day.
/// </summary>
public sealed class TubaAndPiccolo : Chapter
{
    /// <summary>
    /// Planks is built anew for each entry that needs it. Add changes the solid it is called on, as
    /// the loops below rely on, so one shared stack would end up with lanterns in both models.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("tuba-man", Kind.Thing, static () => AddMan(new Toy().Part("ground", "", P(0, 0, 0)), "ground", P(0, 0, 0))) { Finest = .62f },
        new("piccolo-lady", Kind.Thing, static () => AddLady(new Toy().Part("ground", "", P(0, 0, 0)), "ground", P(0, 0, 0))) {
            Finest = .62f },
        new("letter-snail", Kind.Thing, WithLetter) { Finest = .66f },
        new("ring-snail", Kind.Thing, WithRings) { Finest = .66f },
        new("wedding-planks", Kind.Thing, static () => Planks()) { Finest = .5f },
        new("wedding-lanterns", Kind.Thing, static () => Planks().Add(Lanterns())) { Finest = .5f },
        new("wedding-scaffold", Kind.Thing, static () => Scaffold()) { Finest = .5f },
    ];

    internal const string His = "#93a9bd", Hers = "#d6a9ab", Coat = "#56647f", Rose = "#b4606c", Stone = "#c3b8a6", Gold = "#dcae55",
        Lace = "#f3ece0";

    // ---------------------------------------------------------------- the two

    /// <summary>He is 2 high, with a funnel for a hat. His joints are "man", "man-head" and "tuba"; without that his hands are free, and have to be given.</summary>
    internal static Toy AddMan(Toy toy, string parent, Vector3 at, float size = 1, bool plays = true, bool back = false)
    {
        // The yaw turns the shapes, not the joint offsets. The head's joint lies on the upright
        // axis, so it is right for both directions.
        float yaw = back ? 180 : 0;
        toy.Part("man", parent, at, Legs().Add(Barrel()).Turn(yaw).Size(size));
        // An offset has to be scaled along with the shapes: at size 2 the head belongs at 2.5.
        // Only "at" is left alone, because it is measured in the parent.
        toy.Part("man-head", "man", P(0, 1.25f, 0) * size, ManHead().Turn(yaw).Size(size));
        if (!plays) return toy;
        // Both hands are meant for the big coil of the tuba. Measured from its joint they are at
        // (.34, -.1) and (-.32, .12), each about .35 out, and the coil's radius is .34.
        toy.On("man", Arm(P(.36f, 1.08f, .05f), P(.42f, .8f, .42f)).Turn(yaw).Size(size));
        toy.On("man", Arm(P(-.36f, 1.08f, .05f), P(-.24f, 1.02f, .5f)).Turn(yaw).Size(size));
        return toy.Part("tuba", "man", P(.08f, .9f, .42f) * size, Tuba().Size(size));
    }

    /// <summary>
    /// The legs end at .56 and the barrel begins at .5, so the joint between them is hidden inside.
    /// </summary>
    static Solid Legs() => Limb(P(.15f, .08f, 0), P(.15f, .56f, 0), .075f, .085f, 10).Mirror().Metal(Steel)
        .Add(Egg(.13f, .08f, .21f, 16).Move(.16f, .075f, .06f).Mirror().Gloss("#5b4a58", .3f));

    static Solid Barrel()
    {
        var s = Lathe(32, .03f, (0, .5f), (.27f, .5f), (.39f, .62f), (.39f, 1.1f), (.28f, 1.24f), (0, 1.26f)).Metal(His, .3f);
        // The bands begin at .385, just under the barrel's wall at .39, so no gap shows. Both lie
        // between .62 and 1.1, where the wall is straight; higher or lower they would stand off
        // it.
        s.Add(Band(.385f, .405f, .66f, .72f).Metal(Steel), Band(.385f, .405f, 1.02f, 1.08f).Metal(Steel));
        Vector2[] tie = [new(-.15f, .08f), new(-.15f, -.08f), new(0, -.03f), new(.15f, -.08f), new(.15f, .08f), new(0, .03f)];
        return s.Add(Cut(tie, .06f, .015f, .02f).Move(0, 1.17f, .33f).Felt(Rose, .5f), Ball(.035f, 10).Repeat(2, static (b, i) => b.Move(0,
            .8f + i * .13f, .4f)).Metal(Gold));
    }

    static Solid Arm(Vector3 shoulder, Vector3 hand) => Limb(shoulder, hand, .08f, .065f, 10).Metal(Steel)
        .Add(Ball(.1f, 14).Move(hand).Felt(Snow,
        .5f));

    internal static Solid ManHead()
    {
        // The origin is the bottom of the head, so it can be set straight on the joint at 1.25.
        // The funnel's brim starts at .37, below the crown at .42, and hides the top of the head.
        var head = Lathe(28, .03f, (0, 0), (.2f, 0), (.23f, .05f), (.23f, .34f), (.17f, .41f), (0, .42f)).Metal(His, .3f);
        var moustache = Egg(.15f, .05f, .06f, 16).Turn(0, 0, 18).Move(.11f, .12f, .23f).Mirror().Felt(Walnut, .6f);
        var funnel = Lathe(26, .012f, (0, .37f), (.29f, .37f), (.29f, .41f), (.085f, .62f), (.05f, .82f), (0, .82f)).Metal(Steel, .25f);
        return head.Add(moustache, funnel, Eyes(.1f, .072f).Move(0, .27f, .2f),
            Ball(.05f, 12).Move(0, .19f, .25f).Paint(Cheek), Egg(.05f, .03f,
            .02f, 10).Move(.17f, .17f, .16f).Mirror().Paint(Cheek));
    }

    /// <summary>A coil before his belly, and a bell that is larger than his head.</summary>
    internal static Solid Tuba()
    {
        // The profile goes up the outside and back down the inside to the axis, which makes the
        // bell hollow. Its open lower end is .38 from the centre of the big coil and so disappears
        // in that tube, which spans .265 to .415.
        var bell = Lathe(34, .014f, (.05f, 0), (.09f, .3f), (.17f, .62f), (.44f, .9f), (.47f, .93f), (.4f, .9f), (.14f, .62f), (0, .5f));
        var s = Ringlet(.34f, .075f, 34, 10).Add(Ringlet(.21f, .05f, 26, 8).Move(0, -.02f, .07f), bell.Turn(0, 0, -16).Move(.36f, .12f, 0));
        for (int i = 0; i < 3; i++) s.Add(Lathe(12, .008f, (0, 0), (.04f, 0), (.04f, .17f), (.055f, .18f), (0, .2f))
            .Move(-.12f + i * .11f, .02f,
            .12f));
        // The pipe's last point, moved by the tuba's joint, is at (-.02, 1.4, .32) on the man,
        // right before his moustache. The metal comes last, so it covers all the pieces at once.
        return s.Add(Tube(.035f, .03f, 8, 1, P(-.3f, .16f, 0), P(-.28f, .4f, -.02f), P(-.1f, .5f, -.1f))).Metal(Gold, .2f);
    }

    /// <summary>She is 1.9 high, with a lid for a hat. Her joints are "lady", "lady-head" and "piccolo"; without that her hands have to be given.</summary>
    internal static Toy AddLady(Toy toy, string parent, Vector3 at, float size = 1, bool plays = true)
    {
        var skirt = Lathe(34, .025f, (0, .16f), (.5f, .16f), (.52f, .22f), (.31f, .7f), (.19f, .88f), (.25f, 1.1f), (.15f, 1.2f), (0,
            1.2f)).Metal(Hers, .3f);
        // The buttons step back .085 for every .14 they rise, because the skirt narrows. The last
        // is centred at .29 where the wall is at .31, and its radius of .045 still brings it out.
        skirt.Add(Band(.47f, .51f, .28f, .33f).Metal(Gold), Ball(.045f, 10).Repeat(3, static (b, i) => b.Move(0, .42f + i * .14f,
            .46f - i * .085f)).Metal(Gold));
        skirt.Add(Limb(P(.12f, .05f, 0), P(.12f, .2f, 0), .05f, .05f, 8).Mirror().Metal(Steel), Egg(.08f, .055f, .15f, 12).Move(.13f, .05f,
            .05f).Mirror().Gloss(Rose, .3f));
        toy.Part("lady", parent, at, skirt.Size(size)).Part("lady-head", "lady", P(0, 1.2f, 0) * size, LadyHead().Size(size));
        if (!plays) return toy;
        // Both hands are on her left side under the pipe, so the right arm crosses before her.
        toy.On("lady", Arm(P(-.22f, 1.05f, .04f), P(-.42f, 1.3f, .3f)).Size(size),
            Arm(P(.22f, 1.05f, .04f), P(-.14f, 1.22f, .38f)).Size(size));
        var pipe = Limb(P(0, 0, 0), P(-.62f, .03f, 0), .036f, .03f, 12).Gloss("#3f4564", .2f).Add(Ball(.03f, 8).Repeat(4, static (b,
            i) => b.Move(-.2f - i * .09f, .05f, 0)).Metal(Tin));
        // The piccolo hangs on the head, unlike the tuba, which hangs on the body: it follows when
        // she turns her head, and her hands do not.
        return toy.Part("piccolo", "lady-head", P(.03f, .13f, .28f) * size, pipe.Size(size));
    }

    internal static Solid LadyHead()
    {
        var head = Lathe(28, .03f, (0, 0), (.17f, 0), (.21f, .06f), (.2f, .33f), (.14f, .4f), (0, .41f)).Metal(Hers, .3f);
        var lid = Lathe(26, .015f, (0, .35f), (.27f, .35f), (.27f, .39f), (.16f, .47f), (0, .5f)).Add(Ball(.06f, 12).Move(0, .54f, 0))
            .Metal(Steel,
            .25f);
        // The outer ends are spaced wider than the roots, .035 against .02, so the lashes fan out.
        for (int i = 0; i < 3; i++) head.Add(Limb(P(.14f + i * .02f, .3f, .2f), P(.17f + i * .035f, .35f, .22f), .008f, .006f,
            5).Mirror().Paint(Ink));
        return head.Add(lid, Eyes(.09f, .068f).Move(0, .25f, .18f), Egg(.05f, .03f, .02f, 10).Move(.14f, .16f, .15f).Mirror().Paint(Cheek),
            Egg(.04f, .025f, .03f, 10).Move(.02f, .11f, .2f).Paint(Rose));
    }

    /// <summary>
    /// The 24 points start at the notch, go down the right side to the tip at i = 12 and back up
    /// the left. The size is half the width; the tip is 17/16 of it below the origin, so the heart
    /// is not centred in height. The first point is not repeated at the end, and WeddingHeart
    /// counts on that for its roses.
    /// </summary>
    internal static Vector2[] HeartShape(float size) =>
        [.. Enumerable.Range(0, 24).Select(i => i * Tau / 24).Select(a => new Vector2(Pow(Sin(a), 3),
            (13 * Cos(a) - 5 * Cos(2 * a) - 2 * Cos(3 * a) - Cos(4 * a)) / 16) * size)];

    // ---------------------------------------------------------------- the snail

    /// <summary>A snail on its way to the right, .8 long, with a load on its shell.</summary>
    static Toy Snail(Solid load, Vector3 at)
    {
        const string skin = "#b9b27e", shell = "#b9825e";
        var body = Tube(.09f, .1f, 12, 1, P(-.46f, .05f, 0), P(-.2f, .09f, 0), P(.16f, .1f, 0), P(.34f, .2f, .02f), P(.36f, .34f, .03f))
            .Felt(skin,
            .5f);
        body.Add(Egg(.13f, .12f, .12f, 18).Move(.38f, .38f, .03f).Felt(skin, .5f), Smile(.05f, .03f, .01f).Move(.41f, .35f, .145f));
        body.Add(Disc(.24f, .2f, .07f, 28).Move(-.08f, .33f, 0).Gloss(shell, .4f));
        // Each ring is .066 smaller and a little farther left than the one before, so three plain
        // rings pass for a spiral. At z = .1 they lie on the front face of the shell, which is .2
        // thick.
        for (int i = 0; i < 3; i++) body.Add(Ringlet(.2f - i * .066f, .022f, 24, 6).Move(-.08f - i * .012f, .33f, .1f)
            .Gloss("#8d5a3f", .4f));
        var toy = new Toy().Part("snail", "", P(0, 0, 0), body).Part("stalks", "snail", P(.38f, .46f, .03f));
        // The stalks are mirrored by x, but the pupils are both shifted by +.02, so the two eyes
        // look ahead, the way it goes.
        foreach (int x in new[] { -1, 1 })
            toy.On("stalks", Limb(P(x * .04f, 0, 0), P(x * .1f, .17f, .03f), .018f, .014f, 6).Felt(skin, .5f),
                Ball(.055f, 14).Move(x * .1f, .2f,
                .03f).Paint(Snow), Ball(.03f, 10).Move(x * .1f + .02f, .2f, .07f).Paint(Ink));
        // The joint is called "letter" whatever the load is, rings and picture board included.
        return toy.Part("letter", "snail", at, load);
    }

    /// <summary>
    /// The turn comes after the fold and the seal are added, so they tilt with the paper. Its lower
    /// edge, near .54, sinks into the shell, whose top is at .57.
    /// </summary>
    static Toy WithLetter() => Snail(Box(.5f, .32f, .035f, .01f).Paint(Lace).Add(Limb(P(-.23f, .14f, .02f), P(0, -.01f, .02f), .008f, .008f,
        5).Mirror().Paint("#a99a88"), Cut(HeartShape(.085f), .03f, .01f).Move(0, -.01f, .025f).Gloss(Rose, .3f)).Turn(0, -8, 6),
        P(-.1f, .7f, .02f));

    static Toy WithRings() => Snail(Box(.5f, .13f, .36f, .06f).Felt(Rose, .5f)
        .Add(Ringlet(.09f, .022f, 22, 8).Move(.08f, .14f, .05f).Mirror().Metal(Gold, .15f)), P(-.08f, .62f, 0));

    /// <summary>The letter is for the player, and as large as the snail: it tells when to shoot.</summary>
    internal static Toy WithPicture(Solid first, Solid then) => Snail(Placards.Board(.9f, (first, 1.05f), (then, 1.05f)),
        P(-.66f, .5f, .3f));

    // ---------------------------------------------------------------- far back: what becomes of the wedding

    /// <summary>Planks on trestles, 4 wide and .9 high.</summary>
    static Solid Planks()
    {
        var s = new Solid();
        // Every plank is .3 shorter than the one below and turned 1.5 degrees more. They rise by
        // .08 and are .07 thick, so they never cut into each other.
        for (int i = 0; i < 4; i++) s.Add(Box(4 - i * .3f, .07f, .2f, .015f).Turn(i * 1.5f).Move(i * .06f, .72f + i * .08f,
            -.1f + i * .06f).Wood(i % 2 == 0 ? Oak : Plank));
        foreach (float x in new[] { -1.4f, 1.4f }) s.Add(Limb(P(x - .2f, 0, .2f), P(x, .7f, 0), .04f, .04f, 6).Wood(Walnut), Limb(P(x
            + .2f, 0,
            .2f), P(x, .7f, 0), .04f, .04f, 6).Wood(Walnut));
        return s;
    }

    /// <summary>Six lanterns on a string between two poles, 2.6 high.</summary>
    static Solid Lanterns()
    {
        var s = Limb(P(2, 0, 0), P(2, 2.6f, 0), .05f, .04f, 8).Mirror().Wood(Walnut);
        // The cord hangs in a parabola: 2.55 at the poles, i = 0 and 8, and 2.05 in the middle.
        // The 16f matters, since a whole number there would round the fraction to 0 everywhere but
        // at the ends.
        Vector3[] cord = [.. Enumerable.Range(0, 9).Select(static i => P(-2 + i * .5f, 2.55f - .5f * (1 - (i - 4) * (i - 4) / 16f), 0))];
        s.Add(Tube(.012f, .012f, 5, 1, cord).Paint(Ink));
        // The loop leaves out the first and last point, where the cord meets the poles.
        for (int i = 1; i < 8; i++) s.Add(Egg(.15f, .18f, .15f, 14).Move(cord[i] - P(0, .22f, 0)).Felt(i % 2 == 0 ? Hers : "#e8cf92", .5f));
        return s;
    }

    /// <summary>A cake of three tiers among poles and planks, 3 wide and 3.6 high. Somebody still works on it.</summary>
    static Solid Scaffold()
    {
        // A tier starts where the one below ends: .8, then .8 + .7 = 1.5. Change a height and the
        // tiers above must be moved too.
        var s = Tier(1.2f, .8f, 0).Add(Tier(.85f, .7f, .8f), Tier(.5f, .55f, 1.5f));
        foreach (float x in new[] { -1.45f, 0, 1.45f }) s.Add(Limb(P(x, 0, 1.3f), P(x, 3.2f, 1.3f), .035f, .035f, 6).Wood(Walnut));
        for (int i = 0; i < 3; i++) s.Add(Box(3.2f, .05f, .3f, .01f).Move(0, .8f + i * .8f, 1.3f).Wood(Plank));
        return s.Add(Limb(P(-1.45f, 0, 1.34f), P(0, 1.6f, 1.34f), .025f, .025f, 5).Wood(Oak),
            Limb(P(1.45f, .8f, 1.34f), P(0, 2.4f, 1.34f), .025f,
            .025f, 5).Wood(Oak));
    }

    /// <summary>A tier of a cake with icing that runs down its side.</summary>
    internal static Solid Tier(float radius, float high, float at)
    {
        var s = Lathe(36, .04f, (0, 0), (radius, 0), (radius, high), (0, high)).Felt(Lace, .5f).Add(Band(radius - .02f, radius + .04f, 0,
            .07f).Felt(Hers, .5f));
        // The fraction is cut off: radius 1.2 gives 19 drops, .85 gives 13 and .5 gives 8. A
        // radius below 1/16 gives none, and then the division by drops is never reached.
        int drops = (int)(radius * 16);
        for (int i = 0; i < drops; i++)
        {
            // The drops cover only the front half, evenly about the middle. With 8 they run from
            // -3.5 * 22.5 = -78.75 degrees to 78.75; 2f keeps the half that an even count needs.
            float a = (i - (drops - 1) / 2f) * PI / drops;
            s.Add(Detail.Far(.6f, () => Egg(.08f, .13f + .05f * Sin(i * 2.3f), .05f, 12)).Move(radius * Sin(a), high - .06f,
                radius * Cos(a)).Felt(Hers, .5f));
        }
        return s.Move(0, at, 0);
    }
}

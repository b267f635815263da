/*
 * Builds the toymaker in two versions that share one body: one with a face, one seen from behind
 * with a ticket on his coat. The private Make lays out the skeleton; then Coat, the loop over the
 * sides, Head and, if asked, Face hang their solids on the same toy by joint name. The hat comes
 * last, its place summed from the skeleton's joints. HatRests, Hat and some colours are public, so
 * that other code can match them.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// The toymaker, whom nobody sees before the last levels: the hat, the coat with paint on it and the ticket are those that he has left
/// lying everywhere. A small round man with a large head; his hat is a joint of its own, so that he can take it off.
/// </summary>
static class Toymaker
{
    public static IEnumerable<Model> All =>
    [
        new("toymaker", Kind.Thing, Make) { Open = Person.Open, Finest = .8f },
        new("toymaker-ticket", Kind.Thing, WithTicket) { Open = Person.Open, Finest = .42f },
    ];

    public const string Cloth = "#8a5d4c", Fold = "#6d4638", Skin = "#f2c4a0", Crease = "#dda17f", White = "#f7f3ea";
    const string Nose = "#ea9c86", Cheek = "#f0a093", Trousers = "#5c6274", Boot = "#7b5136";

    /// <summary>Where the hat sits, from the neck.</summary>
    public static readonly Vector3 HatRests = P(0, .365f, -.015f);

    public static Toy Make() => Make(hasFace: true);

    /// <summary>
    /// Face also adds lids, brows and mouth as parts of their own, so a toy made without it lacks
    /// what Face adds; code that moves them must allow for that.
    /// </summary>
    static Toy Make(bool hasFace)
    {
        var m = Person.Skeleton(new(.50f, .085f, .2f, .2f, .05f, .345f, .205f, .25f, .18f, .165f, .24f));
        Coat(m);
        foreach (var (side, s) in Person.Sides)
        {
            // Balls of cloth fill the joints. At elbow and knee they have the radius with which
            // the limb starts, .057 and .064, so a bent arm or leg stays round there.
            m.On("arm" + side, Ball(.072f, 14).Felt(Cloth), Limb(P(0, -.02f, 0), P(0, -.15f, 0), .07f, .058f, 12).Felt(Cloth));
            m.On("fore" + side, Ball(.057f, 12).Felt(Cloth), Limb(P(0, -.02f, 0), P(0, -.12f, 0), .057f, .056f, 12).Felt(Cloth),
                Band(.03f, .068f, -.15f, -.095f).Felt(Fold));
            m.On("hand" + side, Person.Hand(s, .92f, 13).Gloss(Skin, .4f));
            m.On("thigh" + side, Limb(P(0, -.03f, 0), P(0, -.17f, 0), .076f, .066f, 12).Felt(Trousers));
            m.On("shin" + side, Ball(.064f, 12).Felt(Trousers), Limb(P(0, -.03f, 0), P(0, -.13f, 0), .064f, .062f, 12).Felt(Trousers),
                Band(.04f, .07f, -.17f, -.12f).Felt("#4d5262"));
            m.On("foot" + side, Person.Shoe(.21f, .068f, .045f, .0775f).Gloss(Boot, .5f), Person.Pin(.045f),
                Egg(.03f, .012f, .03f, 10).Move(s * .01f, .012f, .08f).Gloss("#94694a", .5f));
        }
        Head(m);
        if (hasFace) Face(m);
        // Each joint's At counts from the one that carries it, so the three offsets add up to the
        // neck, and HatRests goes on top. Only places are added, no turns: the sum holds for the
        // pose in which the skeleton is built.
        return m.Part("hat", "", m["hips"].At + m["chest"].At + m["head"].At + HatRests, Hat());
    }

    /// <summary>The same man from behind: his cloakroom ticket still hangs on his coat.</summary>
    static Toy WithTicket() => Make(hasFace: false).On("chest", Ticket().Turn(180, 0, 5).Move(0, .15f, -.188f));

    /// <summary>Where the hat belongs while it is on his head.</summary>
    public static Solid Hat() => Stands.TopHat().Turn(0, 0, 9).Size(.94f);

    /// <summary>A label on a string, .3 wide: 471.</summary>
    static Solid Ticket()
    {
        var s = Box(.31f, .19f, .012f, .005f).Paint("#f6e7bd").Add(Box(.28f, .16f, .014f, .004f).Paint("#fff6da"),
            Tube(.006f, .006f, 5, 1, P(-.1f, .09f, 0), P(0, .2f, .01f), P(.1f, .09f, 0)).Felt("#c9a15e"));
        (float X, float Y)[][] digits = [[(.03f, -.05f), (.03f, .05f), (-.035f, -.015f), (.045f, -.015f)],
            [(-.035f, .05f), (.035f, .05f), (-.01f, -.05f)], [(-.02f, .028f), (.01f, .05f), (.01f, -.05f)]];
        // Each digit is one stroke around its own middle, set at x -.09, 0 and .09. Add changes s
        // itself, which is why its result can be dropped.
        for (int i = 0; i < 3; i++) s.Add(Placards.Line(.012f, Ink, digits[i]).Size(1, 1, .2f).Move(-.09f + i * .09f, 0, 0));
        return s;
    }

    static void Coat(Toy m)
    {
        // The skirt of the coat hangs on the hips and the upper half on the chest, so the two can
        // move apart at the waist. The pockets are mirrored; the pot and the stick in it are
        // separate solids and stay on one side.
        m.On("hips", Trunk(.9f, (-.25f, .245f, .205f), (-.12f, .222f, .19f), (.06f, .195f, .165f)).Felt(Cloth),
            Box(.03f, .27f, .02f, .008f).Turn(0, -4).Move(0, -.1f, .197f).Felt(Fold),
            Box(.13f, .12f, .035f, .012f).Turn(26).Move(.125f, -.09f, .175f).Mirror().Felt(Fold),
            Lathe(16, .006f, (0, 0), (.04f, 0), (.042f, .09f), (0, .09f)).Move(.13f, -.06f, .2f).Paint(Cream),
            Limb(P(.13f, .02f, .2f), P(.17f, .15f, .21f), .009f, .008f, 6).Wood(Oak));
        // The z of each spot is set by hand to lie just on the cloth: a wider trunk buries them, a
        // narrower one leaves them floating.
        foreach (var (x, y, z, colour) in new[] { (-.06f, -.19f, .213f, Teal), (.05f, -.2f, .214f, Pink),
            (-.2f, -.12f, .12f, Sun) }) m.On("hips", Egg(.02f, .016f, .008f, 10).Move(x, y, z).Paint(colour));
        // The tilt of -9 follows the chest, whose depth falls from .178 at height .09 to .115 at
        // .3. The neck hangs here and not on the head, so it stays put when the head turns.
        m.On("chest", Trunk(.88f, (-.01f, .192f, .165f), (.09f, .205f, .178f), (.2f, .2f, .165f), (.3f, .135f, .115f)).Felt(Cloth),
            Cut([new(-.085f, .3f), new(.085f, .3f), new(.075f, .2f), new(0, .06f), new(-.075f, .2f)], .03f, .01f, .02f).Turn(0, -9)
            .Move(0, .005f, .155f).Paint(Cream),
            Cut([new(.03f, .34f), new(.12f, .31f), new(.15f, .2f), new(.02f, .02f), new(.005f, .06f), new(.075f, .21f)], .03f, .01f, .015f)
            .Turn(0, -9).Move(0, 0, .168f).Mirror().Felt(Fold),
            Egg(.05f, .03f, .02f, 14).Turn(0, 0, 14).Move(.05f, .285f, .165f).Mirror()
            .Add(Egg(.02f, .022f, .022f, 10).Move(0, .285f, .175f)).Felt("#5d4a73"),
            Limb(P(0, .28f, 0), P(0, .37f, 0), .07f, .07f, 12).Gloss(Skin, .4f),
            Disc(.016f, .02f, .004f, 12).Move(.02f, .02f, .19f).Metal(Brass),
            Egg(.02f, .016f, .008f, 10).Move(-.13f, .12f, .155f).Paint(Coral),
            Egg(.018f, .014f, .008f, 10).Move(.15f, .08f, .145f).Paint(Sky),
            // a seam and a strap at the back
            Box(.012f, .28f, .012f, .004f).Move(0, .12f, -.176f).Felt(Fold), Box(.2f, .045f, .02f, .008f).Move(0, -.01f, -.17f).Felt(Fold),
                Ball(.014f, 8).Move(.08f, -.01f, -.182f).Mirror().Metal(Brass));
    }

    // ---------------------------------------------------------------- the face

    /// <summary>Features lie around the head: the further aside, the more they turn.</summary>
    static Solid Around(Solid s, float x, float y, float z) => s.Turn(x * 230).Move(x, y, z);

    /// <summary>White hair from ear to ear, and three hairs that stand up.</summary>
    static void Head(Toy m)
    {
        m.On("head", Egg(.222f, .228f, .205f, 30).Move(0, .225f, 0).Gloss(Skin, .4f),
            Egg(.175f, .12f, .15f, 24).Move(0, .11f, .035f).Gloss(Skin, .4f),
            Egg(.034f, .056f, .026f, 14).Move(.222f, .2f, -.005f).Mirror().Gloss(Nose, .45f));
        for (int i = 0; i < 13; i++)
        {
            // 13 tufts, 17.5 degrees apart, cover 210 degrees around the back. i = 6 gives PI,
            // straight behind, with z -.197; i = 0 gives 75 degrees, x .198 and z .036, and i = 12
            // the same at x -.198. The forehead stays bare. Odd tufts sit .045 higher, which makes
            // the row uneven.
            float a = (i - 6) * 17.5f * Angles.Degree + PI;
            m.On("head", Egg(.058f, .062f, .05f, 12).Move(.205f * Sin(a), .2f + .045f * (i % 2), .185f * Cos(a) - .012f).Felt(White, .8f));
        }
        m.On("head", Egg(.03f, .06f, .035f, 12).Move(.212f, .15f, .045f).Mirror().Felt(White, .8f),
            Egg(.035f, .04f, .04f, 12).Move(.2f, .27f, .02f).Mirror().Felt(White, .8f));
        for (int i = -1; i <= 1; i++) m.On("head", Tube(.006f, .004f, 5, 1, P(i * .02f, .445f, -.02f), P(i * .035f, .49f, -.02f),
            P(i * .07f, .51f, -.01f)).Felt(White));
    }

    /// <summary>Old, kind and a little shy: brows that rise in the middle, low lids, a moustache that smiles before he does.</summary>
    static void Face(Toy m)
    {
        foreach (int s in new[] { -1, 1 })
        {
            // Each layer of the eye lies further forward, z .178, .194, .201, .207, or the one
            // before would hide it. The glint adds .01 without s, so it sits to the same side in
            // both eyes, as from one lamp.
            m.On("head", Around(Egg(.044f, .05f, .02f).Gloss("#fffaf0", .12f), s * .08f, .235f, .178f),
                Around(Egg(.03f, .036f, .012f).Gloss("#4f86a8", .1f), s * .076f, .23f, .194f),
                Around(Egg(.019f, .025f, .009f, 10).Gloss(Ink, .1f), s * .075f, .23f, .201f),
                Around(Egg(.01f, .011f, .006f, 8).Glow("#ffffff"), s * .076f + .01f, .245f, .207f),
                Around(Egg(.052f, .04f, .016f, 14).Gloss(Cheek, .5f), s * .142f, .15f, .146f),
                // laughter lines, and a bag below each eye
                Around(Tube(.004f, .003f, 5, 1, P(0, 0, 0), P(s * .02f, .01f, -.008f), P(s * .034f, .024f, -.02f)).Paint(Crease),
                    s * .142f, .245f, .162f), Around(Tube(.004f, .003f, 5, 1, P(0, 0, 0), P(s * .02f, -.002f, -.008f),
                    P(s * .036f, -.002f, -.022f)).Paint(Crease), s * .144f, .225f, .162f),
                Around(Tube(.004f, .004f, 5, 1, P(-.03f, .008f, -.002f), P(0, 0, .004f), P(.03f, .008f, -.002f)).Paint(Crease),
                s * .084f, .172f, .196f),
                Around(Ringlet(.06f, .0075f, 28, 6).Metal(Brass, .2f), s * .083f, .222f, .216f),
                Limb(P(s * .14f, .23f, .19f), P(s * .222f, .235f, .02f), .006f, .006f, 5).Metal(Brass, .2f),
                Tube(.036f, .012f, 12, 1, P(s * .014f, .134f, .222f), P(s * .06f, .116f, .218f), P(s * .11f, .114f, .196f),
                P(s * .152f, .138f, .168f), P(s * .17f, .17f, .152f)).Felt(White, .8f));
        }
        // Seven points from x -.051 to .051. The squares grow towards the ends: there the line is
        // 9 * .051 * .051 = .023 higher and .005 further back, so it curls up and follows the
        // round face.
        var smile = Enumerable.Range(0, 7).Select(static i => (i - 3) * .017f)
            .Select(static x => P(x, .052f + x * x * 9, .186f - x * x * 2));
        m.On("head", Tube(.007f, .007f, 5, 1, P(-.022f, .226f, .226f), P(0, .234f, .23f), P(.022f, .226f, .226f)).Metal(Brass, .2f),
            Egg(.046f, .042f, .05f, 18).Move(0, .178f, .232f).Gloss(Nose, .4f),
            Egg(.012f, .01f, .006f, 8).Move(-.012f, .196f, .278f).Glow("#ffe9df"),
            Tube(.008f, .008f, 6, 1, [.. smile]).Paint("#b0503f"), Tube(.004f, .004f, 5, 1, P(-.07f, .352f, .172f),
            P(0, .36f, .186f), P(.07f, .352f, .172f)).Paint(Crease), Tube(.004f, .004f, 5, 1, P(-.05f, .382f, .146f), P(0, .388f, .157f),
            P(.05f, .382f, .146f)).Paint(Crease));
        // The parts come first, since the loop below hangs solids on lids and brows by name.
        // Rig.Inside is taken off the z of lids and mouth; it must be added again to bring the
        // lids level with the eyes at .178.
        m.Part("lids", "head", P(0, .293f, -Rig.Inside)).Part("brows", "head", P(0, .3f, 0))
            .Part("mouth", "head", P(0, .058f, .176f - Rig.Inside), Egg(.036f, .03f, .014f).Gloss("#8c3b33", .3f),
            Egg(.022f, .012f, .008f, 10).Move(0, -.014f, .009f).Paint("#ee8c84"));
        // The lid's -.058 counts from its joint at .293 and gives .235, the height of the eye. Its
        // radii, .05 by .058, exceed the eye's .044 by .05, so it can cover the eye. Whoever moves
        // the eyes must move these too.
        foreach (int s in new[] { -1, 1 })
            m.On("lids", Around(Egg(.05f, .058f, .028f).Gloss("#ecb793", .4f), s * .08f, -.058f, .178f))
                .On("brows", Tube(.015f, .011f, 10, 1, P(s * .03f, .03f, .196f), P(s * .075f, .022f, .19f), P(s * .125f, -.006f, .16f),
                P(s * .145f, -.022f, .145f)).Felt(White, .8f));
    }
}

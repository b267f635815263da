/*
 * Builds a yard in which a big steel crane holds a hanger in her beak while two young ones carry
 * numbered places on arms, and a sign with three jugs on a hanger. Cranes puts the scene together
 * from Girder, Plates, Head and the Metal helper. Part starts a named part below a parent, whereas
 * On adds shape to one that is there already, so the order of calls matters. "yard", "body",
 * "neck", "head" and "beak" form a chain, each made before the next one names it.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 250: three cranes of steel dance.</summary>
public sealed class CraneYard : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("crane-yard", Kind.Hanging, Cranes) { Finest = .5f, Look = Look.Assembly },
        new("beakful-sign", Kind.Thing, () => Placards.Held(.95f, (Beakful().Put(Placards.Sight(), -.42f, -.13f, .8f), 1.5f),
            (Placards.Arrow().Size(.75f, .75f, 1), .65f), (Placards.Shards("#2f7fc4"), 1))) { Finest = .56f },
    ];

    const string Grey = "#b3c3c8", Deep = "#6f838d", Crown = "#c96a52", Bill = "#d9a653";

    /// <summary>Four rods with crosses between them.</summary>
    static Solid Girder(Vector3 a, Vector3 b, float wide, string colour, float end = 1)
    {
        var s = new Solid();
        // The two ends must differ, as a zero vector cannot be normalized and would fill all the
        // corners with NaN.
        var way = Vector3.Normalize(b - a);
        // The cross product vanishes when both vectors are parallel, so a girder that runs mostly
        // along Z is crossed with Y instead.
        var side = Vector3.Normalize(Vector3.Cross(way, Abs(way.Z) > .8f ? Vector3.UnitY : Vector3.UnitZ));
        var up = Vector3.Cross(side, way);
        // Corners 0 to 3 go round the square in order, so k + 1 and k + 3, modulo 4, are the
        // neighbours of k. The width shrinks evenly from wide at a to wide * end at b.
        Vector3 Corner(float t, int k) => Vector3.Lerp(a, b, t) + (side * (k is 0 or 3 ? 1 : -1) + up * (k < 2 ? 1 : -1))
            * (wide / 2 * float.Lerp(1, end, t));
        // Bays are about 1.3 times as long as the girder is wide. A young one's leg is .81 long
        // and .12 wide, which gives 5.19 and so 5 bays; a very short girder still gets one.
        int bays = Math.Max(1, (int)Round((b - a).Length() / wide / 1.3f));
        for (int k = 0; k < 4; k++)
        {
            s.Add(Limb(Corner(0, k), Corner(1, k), wide * .13f, wide * .13f * end, 6));
            // Even bays lead to the next corner and odd ones back to the one before, so the braces
            // zigzag along each side. The casts to float keep i / bays from being cut to 0.
            for (int i = 0; i < bays; i++) s.Add(Limb(Corner(i / (float)bays, k), Corner((i + 1f) / bays, (k + (i % 2 == 0 ? 1 : 3)) % 4),
                wide * .07f, wide * .07f, 5));
        }
        return s.Metal(colour, .4f);
    }

    /// <summary>
    /// Changes only surface and roughness, so feathers of several colours keep them; the Metal
    /// method of a Solid takes one colour for the whole.
    /// </summary>
    static Solid Metal(Solid feathers) => feathers.Each((ref q) => (q.Surface, q.Roughness) = (Surface.Metal, .4f));

    static Solid Plates(Vector3 at, float wide, float tall)
    {
        var s = new Solid();
        // Seven rows from .4 down to -.32 of the height, each .02 further forward than the one
        // above, so that they overlap like shingles.
        for (int i = 0; i < 7; i++) s.Add(Plumage.Feather(wide * .62f, tall * .13f, 196 - i * 5, i % 2 == 0 ? Grey : "#98acb3")
            .Metal(i % 2 == 0 ? Grey : "#98acb3", .4f).Move(at.X + wide * .2f, at.Y + tall * (.4f - i * .12f), at.Z + .02f * i));
        return s;
    }

    /// <summary>A head that looks to the right: a lamp for an eye, a crown, and the lower half of a beak.</summary>
    static Solid Head(float size) => Egg(.42f, .36f, .34f, 34).Metal("#4f5d68", .4f)
        .Add(Egg(.3f, .16f, .28f, 24).Move(-.04f, .27f, 0).Metal(Crown, .4f),
        Ringlet(.17f, .045f, 26, 8).Move(.08f, .07f, .33f).Metal(Brass), Ball(.15f, 22).Size(1, 1, .5f).Move(.08f, .07f, .33f).Glow(Lamp),
        Ball(.06f, 12).Move(.1f, .05f, .41f).Paint(Ink),
        Egg(.2f, .05f, .08f, 14).Turn(0, 0, 14).Move(.06f, .28f, .32f).Metal("#3d4954", .4f)).Size(size);

    /// <summary>Three jugs on one hanger.</summary>
    static Solid Beakful()
    {
        var s = Placards.Line(.03f, Ink, (0, .46f), (-.5f, .26f)).Add(Placards.Line(.03f, Ink, (0, .46f), (.5f, .26f)),
            Placards.Line(.035f, Ink, (-.6f, .26f), (.6f, .26f)));
        for (int i = -1; i <= 1; i++) s.Add(Placards.Line(.018f, Ink, (i * .42f, .26f), (i * .42f, .06f)),
            Placards.Jug("#2f7fc4").Size(.82f, .82f, 1).Move(i * .42f, -.16f, 0));
        return s;
    }

    /// <summary>
    /// A big crane stands in the midst, with a hanger for four below her long beak, 2.4 apart. Two young ones turn on one leg, and "1" to
    /// "4" and "5" to "7" go round with them. "seat" is on her back. They are placed by their feet.
    /// </summary>
    static Toy Cranes()
    {
        // The floor's centre is half its thickness below zero, so its top is at y = 0, where the
        // feet stand.
        var s = Box(6.2f, .14f, 1.6f, .04f).Move(0, -.07f, 0).Paint("#8b979b");
        for (int i = 0; i < 14; i++) s.Add(Box(.22f, .03f, .1f, .006f).Turn(0, 0, 0).Move(-2.9f + i * .446f, .01f, .74f)
            .Paint(i % 2 == 0 ? "#d9b15c" : Dark));
        // her legs
        foreach (int x in new[] { -1, 1 })
            s.Add(Girder(P(-.7f + x * .28f, 1.75f, x * .12f), P(-.72f + x * .36f, .85f, x * .2f), .17f, Deep),
                Ball(.13f, 14).Move(-.72f + x * .36f, .85f, x * .2f).Metal(Brass), Girder(P(-.72f + x * .36f, .85f, x * .2f),
                P(-.7f + x * .4f, .04f, x * .24f), .15f, Deep), Egg(.36f, .07f, .2f, 18).Move(-.62f + x * .4f, .05f,
                x * .24f + .06f).Metal(Brass));
        // Boards .54 wide stand .5 apart and overlap by .04. Every other one is .05 further
        // forward, so the overlaps do not share a plane.
        for (int i = 0; i < 15; i++) s.Add(Box(.54f, 4.2f, .1f, .04f).Move(-3.5f + i * .5f, 1.9f, -1.5f + i % 2 * .05f)
            .Felt(i % 2 == 0 ? "#2c6478" : "#326e82", .5f));
        var toy = new Toy().Part("yard", "", P(0, 0, 0), s);
        var body = Egg(.86f, .5f, .46f, 38).Turn(0, 0, 8).Metal(Grey, .4f).Add(Plates(P(-.3f, 0, .44f), 1.4f, .8f));
        for (int i = 0; i < 6; i++) body.Add(Tube(.08f, .03f, 8, 1, P(-.7f, .12f - i * .05f, .12f * (i % 3 - 1)),
            P(-1.1f, .2f - i * .12f, .14f * (i % 3 - 1)), P(-1.35f, -.04f - i * .15f, .14f * (i % 3 - 1))).Metal(i % 2 == 0 ? "#4f5d68"
            : Deep, .4f));
        // a rib cage of steel, and a keel
        for (int i = 0; i < 6; i++)
        {
            // r follows the outline of the body, so the ribs get smaller towards its ends. The
            // root needs x below about .9: here it ends at .63, but an i of 7 would give 1.13 and
            // NaN.
            float x = -.62f + i * .25f, r = Sqrt(1 - x * x / .82f);
            // Scales of .53 and .49 are a little more than the body's .5 and .46, so the ribs
            // stand out. The lift x * .14 matches the body's turn, as .14 is the tangent of 8
            // degrees.
            body.Add(Ringlet(1, .05f, 34, 6).Turn(90).Size(1, .53f * r, .49f * r).Move(x, x * .14f, 0)
                .Metal(i % 2 == 0 ? "#d9b15c" : Deep, .4f));
        }
        toy.Part("body", "yard", P(-.75f, 2.1f, 0), body).Part("seat", "body", P(-.25f, .34f, .12f))
            .Part("wing", "body", P(-.2f, .3f, -.3f), Metal(Plumage.Wing(1.5f, Grey, Deep, "#8ea3ad").Size(-1, 1, 1).Turn(0, 0, -62)));
        // The lower girder narrows to .32 * .85, about .27, which is the width at which the upper
        // one starts; the ball covers the joint.
        toy.Part("neck", "body", P(.62f, .2f, 0), Girder(P(0, 0, 0), P(.3f, .55f, 0), .32f, "#4f5d68", .85f),
            Ball(.17f, 14).Move(.3f, .55f, 0).Metal(Brass), Girder(P(.3f, .55f, 0), P(-.1f, 1.2f, 0), .27f, Grey, .8f),
            Ball(.14f, 14).Move(-.1f, 1.2f, 0).Metal(Brass));
        // Her beak holds whatever hangs below it; only its upper half opens.
        toy.Part("head", "neck", P(0, 1.42f, 0), Head(1.05f), Limb(P(.36f, -.12f, .04f), P(2.6f, -.14f, .04f), .13f, .05f, 10)
            .Metal(Bill, .4f));
        // all four hang on one hook in it
        toy.On("head", Ringlet(.15f, .05f, 30, 8).Move(1.5f, -.3f, .12f).Metal("#ffc52e", .25f),
            Limb(P(1.5f, -.44f, .1f), P(.75f, -.7f, .1f), .03f, .03f, 6)
            .Add(Limb(P(1.5f, -.44f, .1f), P(2.25f, -.7f, .1f), .03f, .03f, 6), Limb(P(.6f, -.7f, .1f), P(2.4f, -.7f, .1f), .045f, .045f,
                8)).Metal("#ffc52e", .25f));
        // The profile is drawn upwards and laid over to the right, with its wide end at the part's
        // origin, so a turn of "beak" opens it at the root. The hanger was added to "head" and
        // stays still meanwhile.
        toy.Part("beak", "head", P(.34f, .02f, .04f),
            Lathe(18, .01f, (0, 0), (.15f, 0), (.11f, 1), (.025f, 2.2f), (0, 2.22f)).Turn(0, 0, -90).Size(1, .7f, 1).Metal(Bill, .4f));

        // the young ones
        foreach (int x in new[] { -1, 1 })
        {
            string name = x < 0 ? "left" : "right";
            var at = x < 0 ? P(-1.35f, 0, 1.6f) : P(2.5f, 0, 1.1f);
            // The post is 2 high around -1.1, so it ends at -.1, where the pedestal begins. Both
            // belong to the yard and do not turn with the crane.
            toy.On("yard", Lathe(26, .02f, (0, -.1f), (.42f, -.1f), (.36f, .05f), (0, .07f)).Move(at).Paint(Dark),
                Box(.5f, 2, .4f, .05f).Move(at.X, -1.1f, at.Z).Wood(Oak));
            // The standing leg is on x = 0 and z = 0, so the part's upright axis runs through it
            // and the crane can turn on that leg.
            var young = Girder(P(0, .05f, 0), P(0, .86f, 0), .12f, Deep).Add(Ball(.08f, 12).Move(0, .5f, 0).Metal(Brass),
                Tube(.04f, .04f, 8, 1, P(.1f, .85f, .06f), P(.36f, .68f, .08f), P(.14f, .5f, .08f)).Metal(Deep, .4f),
                Egg(.4f, .28f, .28f, 28).Turn(0, 0, 8).Move(0, 1.04f, 0).Metal("#d3c9ad", .4f),
                Girder(P(.26f, 1.12f, 0), P(.34f, 1.7f, 0), .15f, "#b7a682", .8f), Head(.62f).Move(.36f, 1.84f, 0),
                Lathe(14, .01f, (0, 0), (.07f, 0), (.012f, .6f), (0, .6f)).Turn(0, 0, -84).Move(.58f, 1.84f, 0).Metal(Bill, .4f));
            toy.Part(name, "yard", at, young);
            int count = x < 0 ? 4 : 3;
            for (int i = 0; i < count; i++)
            {
                // Places are spread evenly over a full circle: quarters for the left crane's four,
                // thirds for the right one's three.
                float a = i * 6.283f / count;
                float y = i % 2 == 0 ? 1.6f : 1;         // so that they pass above and below each other
                toy.On(name, Limb(P(0, 1.14f, 0), P(.86f * Cos(a), y, .86f * Sin(a)), .035f, .025f, 8).Metal(Brass));
                // The left crane counts from 1 and the right from 5, so a fifth place at the left
                // would take a name that is in use. Places lie .04 beyond the tip of their arm
                // and, as children of the crane, go round with it.
                toy.Part($"{(x < 0 ? 1 : 5) + i}", name, P(.9f * Cos(a), y, .9f * Sin(a)));
            }
        }
        return toy;
    }
}

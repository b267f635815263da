/*
 * Builds the solids of a toy rifle that turns into a heron step by step. Growth holds First, which
 * makes the young toy through Rifle.Make, and an ordered list of pairs, each a slot name and the
 * method that makes the part for that step. The part methods take nothing, share no changing state
 * and build a new Solid per call. Slice, Pad and Blade shape pieces for them. The later parts
 * place themselves on the gun, where -Z is forward, while the profiles given to Turned count the
 * distance forward as a positive number.
 */
using static Models.Growth;

namespace Models;

/// <summary>A young heron. It finds reeds and a carp, grows up, puts up with a frog, and when all is still it spreads its wings.</summary>
static class SilverHeron
{
    const string Silver = "#dfe6ee", Reed = "#5f9a3c";

    /// <summary>
    /// The methods are handed over uncalled, so no solid is built here. The slot "barrel" comes
    /// three times, so a slot name alone does not tell one step from another.
    /// </summary>
    public static Growth Growth { get; } = new("gun-silver-heron", First,
        ("stock", Reeds), ("body", Carp), ("barrel", Head), ("rifle", FrogsSeat), ("barrel", Lilies), ("barrel", Wings));

    /// <summary>The barrel is its neck.</summary>
    static Toy First()
    {
        // The brass ring starts at radius .010, below the neck's .0155 or so at that place, so no
        // gap shows between them.
        var neck = Turned((0, .18f), (.026f, .18f), (.016f, .32f), (.0145f, .80f), (0, .80f)).Metal(Silver, .16f)
            .Add(Turned((.010f, .495f), (.019f, .495f), (.019f, .515f), (.010f, .515f)).Metal(Brass, .2f));
        // The beak starts .04 ahead and the skin ends .045 ahead, so its root is hidden in the
        // head. Mirror acts on the eye only, because it is called inside Add.
        var head = Skin([Slice(.050f, 0, .0175f, .0185f), Slice(.005f, .003f, .0270f, .0290f), Slice(-.045f, 0, .0165f, .0165f)], 20, .6f)
            .Metal(Silver, .16f).Add(Along(Lathe(14, .002f, (0, .04f), (.0145f, .04f), (0, .135f))).Paint(Sun),
                Ball(.0065f, 12).Move(.0245f, .010f, -.006f).Gloss(Ink, .05f).Mirror());
        return Rifle.Make("#8fa6bd", "#e8edf2", neck, head.Size(1.18f), Rifle.Scope(Navy));
    }

    /// <summary>
    /// One cross-section for Skin, upright and centred on x = 0. The sizes are half widths and half
    /// heights, and z is the real coordinate, so a negative one lies further forward.
    /// </summary>
    static Ring Slice(float z, float y, float wide, float high) => new(P(0, y, z), Vector3.UnitX, Vector3.UnitY, wide, high);

    /// <summary>A round leaf with a notch, as water lilies have it.</summary>
    static Solid Pad(float radius)
    {
        // The outline starts in the middle of the leaf; the two straight edges from there to the
        // rim make the notch.
        var line = new List<Vector2> { new(0, 0) };
        for (int i = 0; i <= 24; i++)
        {
            // SinCos gives the sine first, so the angle counts from +Y. It runs from 17 to 343
            // degrees, which leaves 34 open around +Y; i = 12 gives 180 degrees, the point
            // opposite the notch.
            var (x, y) = MathF.SinCos((17 + i * 326f / 24) * Angles.Degree);
            line.Add(radius * new Vector2(x, y));
        }
        return Cut(line, .006f, .002f).Paint("#2f8a4c", roughness: .3f);
    }

    /// <summary>A leaf or a feather: flat, pointed, along a way.</summary>
    static Solid Blade(float wide, Vector3 across, params Vector3[] keys)
    {
        // The curve must have at least two points, or the share t below becomes 0 / 0.
        var way = Curve(4, keys);
        var rings = new Ring[way.Length];
        for (int i = 0; i < way.Length; i++)
        {
            float t = i / (way.Length - 1f);
            // The direction comes from the neighbours on both sides, and at the ends from the one
            // that exists. Neighbours at the same place would give NaN.
            var ahead = Vector3.Normalize(way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]);
            // Takes out of across the part that runs along the way, so each ring stands square to
            // it. A way parallel to across would leave nothing to normalize.
            var x = Vector3.Normalize(across - ahead * Vector3.Dot(across, ahead));
            // The half width is .25 of wide at the root, about .67 at t = .4 and .075 at the tip.
            // The first key is therefore the root and the last one the point.
            rings[i] = new(way[i], x, Vector3.Cross(ahead, x), wide * (.25f + 2.1f * t * (1 - t)) * (1 - t * t * .7f), .0022f);
        }
        return Skin(rings, 8, .3f);
    }

    /// <summary>With bulrushes, tied to the stock with a cord.</summary>
    static Solid Reeds()
    {
        var s = new Solid();
        // Each cord is .012 long and they follow at .013, so .001 stays free between them. The
        // second number falls as the fourth rises: their sum stays at -.0068, which keeps the
        // upper edge level while the cords grow downwards.
        for (int i = 0; i < 3; i++) s.Add(Loft(1, (.336f + i * .013f, -.0780f - i * .001f, .0325f, .0712f + i * .001f, .75f),
            (.324f + i * .013f, -.0770f - i * .001f, .0325f, .0702f + i * .001f, .75f)).Felt("#d9a86a", 1));
        Solid Rush(Vector3 foot, Vector3 top, float size)
        {
            // Head and tip are measured along this direction, so they stay on a slanting stalk.
            // Size changes only them: at 1.25 the brown head runs from .0825 to .015 below the
            // top.
            var up = Vector3.Normalize(top - foot);
            return Limb(foot, top, .0042f, .0036f, 8).Paint(Reed, roughness: .5f).Add(
                Limb(top - up * .066f * size, top - up * .012f * size, .0145f * size, .0145f * size, 16).Felt("#8a4b24", 1),
                Limb(top, top + up * .024f * size, .0034f, .0014f, 8).Wood(Oak, .5f));
        }
        // Set one by one and not mirrored, so the two sides differ.
        s.Add(Rush(P(.039f, -.104f, .316f), P(.040f, .110f, .560f), 1.25f), Rush(P(.041f, -.074f, .312f), P(.050f, .040f, .640f), 1.1f),
            Rush(P(-.039f, -.094f, .316f), P(-.036f, .150f, .500f), 1.1f), Rush(P(-.041f, -.074f, .312f), P(-.050f, .070f, .600f), 1));
        // The factors on x spread a leaf outwards for either sign. The first leaf below has its
        // second key at y -.044, z .3855, and its tip .020 below and .060 behind the highest key.
        Solid Leaf(float x, float low, float high, float far, float wide, string colour) => Blade(wide, P(0, 1, -.5f), P(x, low, .300f),
            P(x * 1.05f, low + (high - low) * .35f, .300f + (far - .300f) * .45f), P(x * 1.1f, high, far),
                P(x * 1.2f, high - .020f, far + .060f)).Paint(colour, roughness: .5f);
        return s.Add(Leaf(.038f, -.100f, .060f, .490f, .018f, "#7fb23e"), Leaf(.043f, -.080f, -.020f, .600f, .017f, Reed),
            Leaf(.040f, -.125f, -.090f, .580f, .016f, "#7fb23e"),
            Leaf(-.038f, -.100f, .090f, .460f, .018f, Reed), Leaf(-.043f, -.090f, .010f, .580f, .017f, "#7fb23e"));
    }

    /// <summary>Orange and white, one on either side. The heron never quite catches them.</summary>
    static Solid Carp()
    {
        const string White = "#fff4e2";
        // Turn(90) takes the outline's x to forward: the tail's -.094 ends up at z = .094, behind
        // the body.
        Solid Fin(params Vector2[] outline) => Cut(outline, .006f, .0018f, .005f).Turn(90).Gloss("#ffb04a", .3f);
        // Eye and white patches sit on the +x side only, the one that faces away from the gun; the
        // last Mirror makes the second fish with its own outer side. A patch shows just where its
        // egg stands out of the body.
        return Skin([Slice(.062f, .012f, .005f, .010f), Slice(.040f, .006f, .010f, .016f), Slice(.012f, 0, .0165f, .0265f),
            Slice(-.020f, -.001f, .0185f, .0290f), Slice(-.048f, .002f, .0155f, .0225f), Slice(-.066f, .005f, .0095f, .0125f)], 22, .7f)
            .Gloss("#f2702a", .25f).Add(Egg(.0150f, .0155f, .0210f, 16).Move(.0052f, .0130f, .010f).Gloss(White, .25f),
                Egg(.0130f, .0130f, .0140f, 16).Move(.0052f, .010f, -.042f).Gloss(White, .25f),
                Ball(.0056f, 12).Move(.0118f, .009f, -.0545f).Gloss(Ink, .05f), Ball(.0019f, 8).Move(.0160f, .0115f, -.0570f).Glow(Snow),
                Fin(new(-.056f, .008f), new(-.060f, .020f), new(-.094f, .048f), new(-.084f, .014f), new(-.092f, -.022f),
                    new(-.062f, .002f)),
                Fin(new(.026f, .020f), new(.004f, .046f), new(-.034f, .036f), new(-.026f, .014f)),
                Fin(new(.016f, 0), new(.002f, -.030f), new(-.022f, -.034f), new(-.008f, 0)).Turn(0, 0, 40).Move(.014f, -.010f, -.012f))
            .Move(.0455f, .010f, -.128f).Mirror();
    }

    /// <summary>A grown one, over the young one's: white cheeks, a dark brow with long plumes, and twice the beak.</summary>
    static Solid Head()
    {
        // The profile holds distances on the finished gun, from .860 to end. Size comes before
        // Move, so it narrows the beak about its own axis.
        Solid Beak(float wide, float end, float y, string colour) =>
            Along(Lathe(18, .002f, (0, .860f), (wide, .865f), (wide * .82f, .930f), (0, end))).Size(.9f, 1, 1).Move(0, y, 0)
                .Paint(colour, roughness: .25f);
        // Keys go from the brow backwards, because Blade thins towards its last key.
        var plumes = Blade(.0170f, Vector3.UnitY, P(.022f, .014f, -.862f), P(.0385f, .020f, -.815f), P(.040f, .022f, -.760f),
            P(.046f, .024f, -.690f), P(.062f, .012f, -.620f), P(.068f, -.012f, -.560f)).Add(Blade(.0125f, Vector3.UnitY,
                P(.036f, .010f, -.790f), P(.042f, .006f, -.720f), P(.054f, -.008f, -.640f), P(.058f, -.040f, -.580f)));
        // The front slice reaches .885 ahead and covers the beak's root at .860. The eye is three
        // balls, each a little further out than the one before: they reach x .0440, .0459 and
        // .0469.
        return Skin([Slice(-.700f, -.004f, .0200f, .0200f), Slice(-.750f, -.004f, .0330f, .0330f), Slice(-.805f, -.002f, .0400f, .0400f),
            Slice(-.855f, -.004f, .0285f, .0280f), Slice(-.885f, -.006f, .0200f, .0190f)], 26, .6f).Paint("#f6f9fc", roughness: .4f).Add(
                Beak(.0200f, 1.085f, -.004f, "#f59a23"), Beak(.0165f, 1.050f, -.012f, "#d9701a"),
                plumes.Paint(Navy, roughness: .3f).Mirror(),
                Ball(.0120f, 16).Move(.0320f, .003f, -.828f).Gloss(Sun, .1f).Mirror(),
                Ball(.0082f, 14).Move(.0377f, .004f, -.8310f).Gloss(Ink, .05f).Mirror(),
                Ball(.0027f, 8).Move(.0442f, .0080f, -.8345f).Glow(Snow).Mirror());
    }

    /// <summary>In place of the first scope: a tube the colour of the pond below a lily pad, where a frog feels safe.</summary>
    static Solid FrogsSeat()
    {
        const string Frog = "#8fce3a", Leg = "#6fae2c";
        var tube = Scopes.Tube((.030f, .145f), (.040f, .195f), (.043f, .290f), (.038f, .296f), (.038f, .270f), (0, .270f));
        // The last piece is an upright post under the leaf, kept with the hoops to share their
        // metal. Leaf and frog must follow it if its z of -.072 changes.
        var rings = Scopes.Hoop(-.128f, .0402f, .030f).Add(Scopes.Hoop(-.046f, .0268f, .014f), Scopes.Hoop(.196f, .0424f, .012f),
            Scopes.Hoop(.226f, .0430f, .012f), Scopes.Hoop(.262f, .0452f, .030f),
            Lathe(18, .003f, (0, .015f), (.014f, .015f), (.014f, .032f), (0, .032f)).Move(0, 0, -.072f));
        // Built around its own feet, looking towards +Z, so that Mirror can make the second half
        // before the frog is turned.
        var frog = Egg(.0220f, .0175f, .0260f, 20).Turn(0, -24).Move(0, .018f, 0).Gloss(Frog, .25f).Add(
            Egg(.0195f, .0135f, .0180f, 18).Move(0, .0300f, .0150f).Gloss(Frog, .25f),
            Egg(.0170f, .0120f, .0190f, 16).Move(0, .0150f, .0100f).Gloss("#f3efb0", .3f),
            Ball(.0082f, 14).Move(.0118f, .0430f, .0140f).Gloss(Frog, .25f).Mirror(),
            Ball(.0066f, 14).Move(.0128f, .0440f, .0172f).Gloss(Sun, .1f).Mirror(),
            Ball(.0043f, 12).Move(.0134f, .0445f, .0205f).Gloss(Ink, .05f).Mirror(),
            Egg(.0090f, .0110f, .0180f, 14).Turn(24).Move(.0200f, .0100f, -.0080f).Gloss(Leg, .25f).Mirror(),
            Limb(P(.0135f, .018f, .012f), P(.0175f, .002f, .022f), .0046f, .0040f, 8).Gloss(Leg, .25f).Mirror(),
            Egg(.0075f, .0028f, .0085f, 10).Move(.0185f, .0020f, .0260f).Gloss(Leg, .25f).Mirror(),
            Tube(.0012f, .0012f, 6, 1, P(-.0140f, .0290f, .0280f), P(0, .0262f, .0332f), P(.0140f, .0290f, .0280f)).Paint(Ink));
        // The leaf is first laid flat, then turned about the upright axis. Everything is set out
        // around the scope's own axis, so the lift by ScopeY comes last and moves it together.
        return tube.Paint("#167f8f", roughness: .12f).Add(Scopes.Lenses(.038f, .282f), Scopes.Feet(), rings.Metal(Silver, .12f),
            Pad(.040f).Turn(0, -90).Turn(200).Move(0, .034f, -.072f), frog.Turn(140).Move(0, .0365f, -.072f)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>One on either side, before the hand, on its leaf.</summary>
    static Solid Lilies()
    {
        // Each petal is moved up by half its height first, so that Turn swings it about its foot.
        // A larger open stands it up more.
        Solid Petals(int count, float size, float open, string colour) => Around(count, _ => Egg(.0125f, .0225f, .0045f, 12).Size(size)
            .Move(0, .0225f * size, 0).Turn(0, open).Move(0, .004f, 0).Felt(colour, 1));
        // The second ring is turned by 22 degrees, about half of the 45 between petals, and so
        // fills the gaps of the first.
        var lily = Pad(.056f).Turn(0, 0, 160).Add(Petals(8, 1.08f, 18, "#f07fa8").Move(0, 0, .005f),
            Petals(8, .90f, 40, "#fba9c4").Turn(0, 0, 22).Move(0, 0, .008f), Petals(6, .68f, 62, "#ffe0ea").Move(0, 0, .010f),
            Ball(.0095f, 14).Move(0, 0, .014f).Glow("#ffd873"));
        var band = Loft(1, (-.408f, -.0295f, .0312f, .0295f, .7f), (-.442f, -.0275f, .0290f, .0275f, .72f)).Paint(Pine);
        // The band is added after Mirror because it already goes around both sides.
        return lily.Turn(90).Move(.0330f, -.032f, -.425f).Mirror().Add(band);
    }

    /// <summary>They rise beside the view, which stays free.</summary>
    static Solid Wings()
    {
        const string White = "#f6f9fc", Gold = "#f0b93a";
        // The upper edge of a feather, as shares of its length and width.
        Solid Vane(float length, float wide, string colour, params Vector2[] edge)
        {
            // The points must run from root to tip: the lower edge is the same list reversed with
            // y negated, which closes the outline without crossing. So wide is a half width.
            var upper = edge.Select(p => p * new Vector2(length, wide));
            return Cut([.. upper, .. upper.Reverse().Select(p => p * new Vector2(1, -1))], .0052f, .0016f, .003f)
                .Paint(colour, roughness: .25f);
        }
        Solid Feather(float length, float wide, string colour) =>
            Vane(length, wide, colour, new(0, .45f), new(.5f, 1.05f), new(.93f, .70f), new(.99f, .25f));
        var s = new Solid();
        // From the first to the last feather the length falls from .226 to .156 and the angle from
        // 47 to -2 degrees. Each lies .0016 behind the one before, so their faces do not share a
        // plane.
        for (int i = 0; i < 8; i++)
        {
            float length = .226f - i * .010f;
            // The pale part ends at .74 of the length and the dark tip starts at .72, so no slit
            // opens between them.
            s.Add(Vane(length, .0168f, i % 2 == 0 ? White : Silver, new(0, .45f), new(.37f, 1.05f), new(.74f, 1))
                .Add(Vane(length, .0168f, Navy, new(.72f, 1), new(.86f, 1.05f), new(.94f, .70f), new(.99f, .25f)))
                .Turn(0, 0, 47 - i * 7).Move(.004f + i * .010f, .030f - i * .004f, -i * .0016f));
        }
        // This shorter row lies in front of the long one and covers its roots; the next row does
        // the same to this one.
        for (int i = 0; i < 6; i++) s.Add(Feather(.142f - i * .007f, .0160f, i % 2 == 0 ? Sky : "#7cc0e6").Turn(0, 0, 54 - i * 10.5f)
            .Move(.002f + i * .009f, .026f - i * .004f, .0075f - i * .0012f));
        for (int i = 0; i < 4; i++) s.Add(Feather(.085f, .0150f, White).Turn(0, 0, 54 - i * 17)
            .Move(i * .008f, .022f - i * .004f, .0135f - i * .0010f));
        s.Add(Egg(.017f, .017f, .012f, 18).Move(.004f, .014f, .012f).Metal(Gold, .14f),
            Ball(.0085f, 14).Move(.004f, .014f, .022f).Glow("#bfefff"));
        // The wing is made flat, facing +Z. The first turn points the feathers back, the negative
        // size flips the face outwards, and the last two turns lean it away from the view. The
        // order matters. The ring is added after Mirror, as it goes round the barrel once.
        return s.Turn(-90).Size(-1, 1, 1).Turn(0, 0, -20).Turn(13).Move(.024f, -.002f, -.505f).Mirror()
            .Add(Turned((.010f, .490f), (.0215f, .490f), (.0215f, .520f), (.010f, .520f)).Metal(Gold, .14f));
    }
}

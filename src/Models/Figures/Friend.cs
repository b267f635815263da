/*
 * Builds the doll in all her outfits from one body and a table of colours. A Wear goes to Body,
 * which sets up the skeleton, covers it place by place and adds the face; hair follows where the
 * outfit shows it, and Outfits adds the rest. Covers carry the number of the piece of clothing
 * they belong to, and the models in pieces use the same whole toy with a piece number. Colour and
 * piece are looked up by the same place, so both must keep one order from chest to shoe.
 */
namespace Models;

/// <summary>
/// The third worked example, and the heart of the game: the friend, a big-headed maple doll. Each outfit changes her colours and one
/// large thing that changes her outline.
/// </summary>
static class Friend
{
    public static IEnumerable<Model> All =>
    [
        new("friend-warrior", Kind.Thing, Warrior) { Open = Person.Open },
        new("friend-bunny", Kind.Thing, Bunny) { Open = Person.Open },
        new("friend-police", Kind.Thing, Police) { Open = Person.Open },
        new("friend-punk", Kind.Thing, Punk) { Open = Person.Open },
        new("friend-sport", Kind.Thing, Sport) { Open = Person.Open },
        new("friend-second", Kind.Thing, Second) { Open = Person.Open },
        .. InPieces("friend-bunny", Bunny, 4),
        .. InPieces("friend-police", Police, 4),
        .. InPieces("friend-punk", Punk, 5),
        .. InPieces("friend-sport", Sport, 5),
    ];

    /// <summary>"friend-bunny.0", herself, and ".1" to ".4", her clothes: worn together they are "friend-bunny".</summary>
    static IEnumerable<Model> InPieces(string name, Func<Toy> whole, int pieces) =>
        Enumerable.Range(0, pieces + 1).Select(i => new Model($"{name}.{i}", Kind.Thing, whole) { Open = Person.Open, Piece = i });

    /// <summary>
    /// Also a mark in Wear: Cover takes this very colour to mean bare wood and paints the doll's
    /// own timber instead, so no cloth can have it.
    /// </summary>
    public const string Maple = "#f7c699";

    /// <summary>What a face is made of: bare wood, its lids, its nose and its cheeks.</summary>
    readonly record struct Timber(string Wood, string Lid, string Nose, string Cheek);

    /// <summary>
    /// Must stay above the outfits: static fields are set in the order of the text, and an outfit
    /// made earlier would get a Timber whose colours are null.
    /// </summary>
    static readonly Timber maple = new(Maple, "#efb98a", "#f0ad80", "#f4a096"), chestnut = new("#a8683f", "#985a35", "#b87549", "#d4775c");

    /// <summary>
    /// Colours from neck to shoe; maple means bare wood. "Pieces" tells for the same places which piece of clothing covers them (0: none).
    /// </summary>
    readonly record struct Wear(string Hair, string Top, Surface Cloth, string Sleeve, string Fore, string Hand, string Hip, string Thigh,
        string Shin, string Shoe, string Pieces = "00000000")
    {
        public Timber Timber { get; init; } = maple;

        /// <summary>
        /// Places are 0 chest, 1 sleeve, 2 forearm, 3 hand, 4 hip, 5 thigh, 6 shin and 7 shoe. With
        /// "22004455" the hand gives 0, so it is bare, and the shoe gives 5. Pieces needs eight
        /// digits.
        /// </summary>
        public int Piece(int place) => Pieces[place] - '0';
    }

    static readonly Wear
        warrior = new("#d2692c", "#8ea0ae", Surface.Metal, Teal, Maple, Maple, Teal, Maple, Walnut, Walnut),
        bunny = new("#a8674a", "#f7b9c4", Surface.Felt, "#f7b9c4", "#f7b9c4", Cream, "#f7b9c4", "#f7b9c4", "#f7b9c4", Cream, "22232224"),
        police = new("#6a3b26", "#2f5596", Surface.Felt, "#2f5596", "#2f5596", Cream, "#2f5596", "#2f5596", Ink, Ink, "22232244"),
        punk = new("#4a3550", "#2b3147", Surface.Rubber, "#2b3147", Maple, Maple, Red, Red, Ink, Ink, "22004455"),
        sport = new("#8a4a28", Cream, Surface.Felt, Cream, Maple, Maple, Teal, Maple, Cream, Coral, "22003055"),
        second = new("#35241f", Cream, Surface.Felt, Cream, Maple, Maple, Navy, Maple, Cream, Walnut) { Timber = chestnut };

    public static Toy Warrior() => Outfits.Warrior(Hair(Body(warrior, hem: true), warrior.Hair));
    /// <summary>
    /// No hair is added here, but the hair colour still matters: Face paints the brows with it.
    /// </summary>
    public static Toy Bunny() => Outfits.Bunny(Body(bunny, hem: false));
    public static Toy Police() => Outfits.Police(Hair(Body(police, hem: true), police.Hair));
    public static Toy Punk() => Outfits.Punk(Body(punk, hem: false)
        .On("head", Egg(.196f, .19f, .185f, 18).Move(0, .205f, -.03f).Felt(punk.Hair, .8f)));
    public static Toy Sport() => Outfits.Sport(Fringe(Body(sport, hem: true), sport.Hair), sport.Hair);

    /// <summary>Another friend, of chestnut: she is herself, whatever the first one wears.</summary>
    public static Toy Second() =>
        Outfits.Midsummer(Body(second, hem: true).On("head", Cap().Paint(second.Hair, Surface.Felt, .8f)), second.Hair);

    static Toy Body(Wear w, bool hem)
    {
        // Chooses the material by colour, then marks the piece. Maple becomes the doll's own wood,
        // so on the chestnut friend it turns to "#a8683f"; Walnut is shown as wood; other colours
        // take the cloth. Metal is replaced by felt, so the warrior has a metal chest, which does
        // not come through here, but soft teal sleeves.
        Solid Cover(Solid s, string colour, int place) => (colour switch
        {
            Maple => s.Gloss(w.Timber.Wood, .34f),
            Walnut => s.Wood(colour, .4f),
            _ => s.Paint(colour, w.Cloth == Surface.Metal ? Surface.Felt : w.Cloth, w.Cloth == Surface.Rubber ? .3f : .5f),
        }).Piece(w.Piece(place));
        var f = Person.Skeleton(new(.60f, .078f, .25f, .243f, .05f, .315f, .165f, .25f, .165f, .15f, .19f));
        f.On("hips", Cover(Trunk(.9f, (-.06f, .115f, .095f), (.0f, .128f, .10f), (.05f, .108f, .088f)), w.Hip, 4));
        f.On("chest",
            Trunk(.88f, (.02f, .104f, .085f), (.10f, .112f, .09f), (.20f, .128f, .095f), (.27f, .10f, .075f))
                .Paint(w.Top, w.Cloth, .3f).Piece(w.Piece(0)),
            Limb(P(0, .27f, 0), P(0, .36f, 0), .056f, .056f, 10).Gloss(w.Timber.Wood),
            Band(.05f, .072f, .29f, .315f).Metal(Brass, .3f));
        // Limbs are drawn downwards from their joints, hence the negative heights. The pins stay
        // outside Cover, so they get neither the cloth nor its piece number.
        foreach (var (side, s) in Person.Sides)
        {
            f.On("arm" + side, Person.Pin(.05f), Cover(Limb(P(0, -.035f, 0), P(0, -.125f, 0), .05f, .043f, 10), w.Sleeve, 1));
            f.On("fore" + side, Person.Pin(.038f), Cover(Limb(P(0, -.035f, 0), P(0, -.11f, 0), .04f, .033f, 10), w.Fore, 2));
            f.On("hand" + side, Cover(Palm(s), w.Hand, 3));
            f.On("thigh" + side, Person.Pin(.058f), Cover(Limb(P(0, -.04f, 0), P(0, -.19f, 0), .066f, .056f, 10), w.Thigh, 5));
            f.On("shin" + side, Person.Pin(.05f), Cover(Limb(P(0, -.045f, 0), P(0, -.18f, 0), .05f, .046f, 10), w.Shin, 6));
            f.On("foot" + side, Cover(Person.Shoe(.18f, .058f, .04f, .08f), w.Shoe, 7), Person.Pin(.04f));
        }
        if (hem) f.Rests("hips", 0, P(0, -.09f, .14f), P(0, -.09f, -.14f));
        return Face(f, w.Hair, w.Timber);
    }

    /// <summary>
    /// s just chooses the side of the thumb, which points towards the body.
    /// </summary>
    static Solid Palm(int s) => Egg(.04f, .048f, .028f, 10).Move(0, -.045f, 0).Add(
        Limb(P(0, 0, 0), P(0, -.035f, 0), .0155f, .013f, 6)
            .Repeat(3, (q, i) => q.Turn(0, 0, (i - 1) * 14).Move((i - 1) * .022f, -.072f, 0)),
        Limb(P(0, 0, 0), P(-s * .022f, -.028f, .01f), .016f, .013f, 6).Move(-s * .03f, -.03f, .01f));

    /// <summary>
    /// Everything is big, soft and set low. The eyes are what a player reads at thirty metres; lids, brows and mouth are joints.
    /// </summary>
    static Toy Face(Toy f, string brow, Timber timber)
    {
        // Features lie around the head: the further aside, the more they turn.
        static Solid Around(Solid s, float x, float y, float z) => s.Turn(x * 260).Move(x, y, z);
        f.On("head", Lathe(24, 0, (0, 0), (.075f, .006f), (.135f, .04f), (.177f, .10f), (.193f, .17f), (.185f, .24f), (.145f, .31f),
            (.08f, .35f), (0, .362f))
            .Smooth(80).Gloss(timber.Wood, .34f));
        foreach (int s in new[] { -1, 1 })
        {
            // The layers of an eye lie one before the other, from .166 to .194, or the white would
            // hide the iris. The glint's .011 is not multiplied by s, so it falls to the same side
            // in both eyes, as from one light.
            f.On("head",
                Around(Egg(.045f, .058f, .02f).Gloss(Cream, .12f), s * .075f, .178f, .166f),
                Around(Drop(.033f, .045f, .013f).Gloss("#2a7c86", .1f), s * .070f, .174f, .181f),
                Around(Drop(.021f, .031f, .009f).Gloss(Ink, .1f), s * .069f, .174f, .188f),
                Around(Drop(.0105f, .012f, .006f, 14).Glow("#ffffff"), s * .070f + .011f, .192f, .194f),
                Around(Egg(.031f, .02f, .008f, 10).Gloss(timber.Cheek, .5f), s * .112f, .102f, .144f));
        }
        // Seven points from x = -.0405 to .0405 on a parabola: the corners lie about .015 higher
        // than the middle and .003 further back, to follow the curve of the head.
        var smile = Enumerable.Range(0, 7).Select(i => (i - 3) * .0135f).Select(x => P(x, .078f + x * x * 9, .180f - x * x * 2));
        f.On("head", Egg(.018f, .015f, .016f, 10).Move(0, .128f, .194f).Gloss(timber.Nose, .34f),
            Tube(.0075f, .0075f, 6, 1, [.. smile]).Paint("#b0402f"));
        // Lids and mouth rest set back by Rig.Inside. Without that offset a lid would lie right on
        // its eye, at .238 - .060 = .178 high and .166 forward, and cover it, being larger: .051
        // by .064 against .045 by .058. Move an eye and its lid together.
        f.Part("lids", "head", P(0, .238f, -Rig.Inside)).Part("brows", "head", P(0, .254f, 0));
        f.Part("mouth", "head", P(0, .084f, .174f - Rig.Inside), Egg(.036f, .036f, .014f).Gloss("#8c2b2b", .3f),
            Egg(.022f, .014f, .008f, 10).Move(0, -.016f, .009f).Paint("#ee8c84"));
        foreach (int s in new[] { -1, 1 })
        {
            var lashes = Tube(.0065f, .0065f, 6, 1, P(-.045f, .0f, .015f), P(0, -.012f, .029f), P(.045f, .0f, .015f)).Paint(Ink);
            f.On("lids", Around(Egg(.051f, .064f, .029f).Gloss(timber.Lid, .34f), s * .075f, -.060f, .166f),
                Around(lashes, s * .075f, -.064f, .168f));
            f.On("brows", Around(Tube(.009f, .009f, 6, 1, P(-.03f, -.004f, 0), P(0, .006f, .003f), P(.03f, -.002f, 0)).Paint(brow),
                s * .078f, 0, .165f));
        }
        return f;
    }

    /// <summary>
    /// Left without colour for the callers to paint. It is set back by .045, so its front ends at
    /// .145 and leaves the face free, which reaches about .19.
    /// </summary>
    static Solid Cap() => Egg(.206f, .20f, .19f, 20).Move(0, .215f, -.045f);

    /// <summary>Long strands at both sides of the face.</summary>
    static Toy Hair(Toy f, string colour) => f.On("head", Cap().Add(
        Tube(.04f, .022f, 10, 1, P(.170f, .25f, .05f), P(.200f, .16f, .035f), P(.198f, .06f, .03f), P(.165f, -.02f, .045f)).Mirror())
            .Paint(colour, roughness: .4f));

    /// <summary>A parted fringe, carved in two sweeps.</summary>
    static Toy Fringe(Toy f, string colour)
    {
        var hair = Cap();
        foreach (int s in new[] { -1, 1 })
        {
            // Both sweeps start near x = -.02, so the parting lies a little off the middle. Bend
            // stretches heights by a quarter about .30: the low end at .225 drops to about .206,
            // while .325 rises to .331.
            hair.Add(Tube(.03f, .03f, 10, 1, P(s * .005f - .02f, .325f, .125f), P(s * .06f - .01f, .318f, .142f),
                P(s * .115f, .285f, .130f), P(s * .165f, .225f, .085f))
                .Bend(p => P(p.X, p.Y + (p.Y - .30f) * .25f, p.Z)));
        }
        return f.On("head", hair.Paint(colour, roughness: .4f));
    }
}

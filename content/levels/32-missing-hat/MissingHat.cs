/*
 * Builds the gull who wears the hat, the bloodhound who seeks it, and two small props. Models
 * names four builders, which join simple shapes into a Solid or into a Toy of named parts. A
 * part's position counts from its parent, so a head carries what is hung on it. Hat and Wanted
 * both draw on the outline in flap, so a change there alters the worn hat and the sign together.
 * Chained calls act in the order written: size, turn, then move.
 */
using static System.MathF;

namespace Models;

/// <summary>The admiral's hat is gone, and an old bloodhound looks for it. The gull who took it has it on, and looks on in every level.</summary>
public sealed class MissingHat : Chapter
{
    /// <summary>
    /// Builders are passed on as delegates and not called here. The names are the keys by which the
    /// models are told apart.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("hat-gull", Kind.Thing, HatGull) { Finest = .45f },
        new("bloodhound", Kind.Thing, Bloodhound) { Finest = .66f },
        new("case-lens", Kind.Hanging, CaseLens) { Finest = .5f },
        new("case-notes", Kind.Hanging, CaseNotes) { Finest = .5f },
    ];

    /// <summary>
    /// Shared by the hound's builders, so that his ears, chops and tweed match across parts that
    /// are made separately.
    /// </summary>
    internal const string Fur = "#a8734a", Chops = "#e6c99f", Ear = "#74482f", Tweed = "#bda674", Check = "#7b6547", Cloth = "#2b4676";

    /// <summary>
    /// The order of the points matters. 0 to 4 run along the lower edge from the left tip to the
    /// right, and 5 to 9 come back over the top. Hat relies on 4 and 0 being the tips.
    /// </summary>
    static readonly Vector2[] flap =
    [
        new(-.62f, .05f), new(-.36f, -.04f), new(0, -.02f), new(.36f, -.04f), new(.62f, .05f), new(.44f, .3f), new(.2f, .47f),
            new(0, .52f), new(-.2f, .47f),
        new(-.44f, .3f),
    ];

    /// <summary>A hat with two corners, lace and feathers, 1.24 wide and placed by its brim.</summary>
    internal static Solid Hat()
    {
        var s = Egg(.42f, .34f, .16f, 20).Move(0, .1f, 0).Felt(Cloth, .5f);
        // Two flaps stand in front and behind with the crown between them. The lace takes points 4
        // to 9 and then 0, so it runs over the top from tip to tip and leaves the lower edge bare.
        // At .15 it sits further out than the flap's middle at .13 and shows on its face.
        foreach (int z in new[] { -1, 1 })
            s.Add(Cut(flap, .05f, .02f, .06f).Move(0, 0, z * .13f).Felt(Cloth, .5f),
                Tube(.03f, .03f, 8, 1, [.. flap.Skip(4).Append(flap[0]).Select(p => P(p.X, p.Y, z * .15f))]).Metal(Brass));
        // The square bends the row of feathers to the top edge of the flaps: .53 high in the
        // middle and .53 - .012 * 16 = .338 at x = .4, where the edge is at about .33.
        for (int i = -4; i <= 4; i++) s.Add(Egg(.09f, .08f, .15f, 12).Move(i * .1f, .53f - .012f * i * i, 0).Felt(Snow, .8f));
        return s.Add(Disc(.11f, .04f, .012f, 20).Move(0, .2f, .17f).Metal(Brass), Star(.075f, .03f).Move(0, .2f, .2f).Paint(Cream));
    }

    /// <summary>What is known about it: its shape, and a question mark. It is 1 wide and flat.</summary>
    internal static Solid Wanted(string shape, string ink) => Cut(flap.Select(static p => p * .8f), .014f, .003f, .04f).Paint(shape).Add(
        Tube(.04f, .04f, 12, 1, [.. Enumerable.Range(0, 13).Select(static i =>
        P(-.13f * Cos(i * .33f), .33f + .13f * Sin(i * .33f), .015f)), P(.02f, .17f, .015f), P(0, .08f, .015f)])
            .Add(Ball(.045f, 10).Move(0, -.02f, .015f)).Size(1, 1, .5f).Paint(ink));

    /// <summary>The pirate, for a board.</summary>
    internal static Solid Suspect() => Placards.Somebody("#c8342c")
        .Add(Cut([new(-.3f, .16f), new(.3f, .16f), new(.2f, .34f), new(0, .42f), new(-.2f, .34f)], .16f, .01f, .04f).Paint(Ink));

    // ---------------------------------------------------------------- the gull

    internal static Solid GullBody()
    {
        // Wings, legs and feet are modelled at positive x only. Mirror comes after Move, because
        // it needs the final distance from the middle to put the other one in its place.
        const string wing = "#93a4b5", legs = "#e0914f";
        return Egg(.25f, .23f, .36f, 24).Turn(0, -14).Move(0, .44f, 0).Felt(Snow, .5f).Add(
            Egg(.06f, .15f, .34f, 18).Turn(0, -14).Move(.235f, .46f, -.07f).Mirror().Felt(wing, .5f),
            Egg(.12f, .04f, .2f, 14).Move(0, .4f, -.42f).Felt("#4f5a68", .5f),
            Tube(.16f, .13f, 14, .8f, P(0, .55f, .14f), P(0, .84f, .22f)).Felt(Snow, .5f),
            Limb(P(.09f, .28f, .02f), P(.1f, .02f, .04f), .026f, .022f, 8).Mirror().Gloss(legs),
            Egg(.07f, .02f, .1f, 10).Move(.1f, .02f, .08f).Mirror().Gloss(legs));
    }

    /// <summary>
    /// Built round its own centre, which HatGull sets at the neck. The beak is turned on an upright
    /// axis, so 96 degrees tip it forward and a little past level.
    /// </summary>
    internal static Solid GullHead() => Egg(.21f, .19f, .2f, 24).Felt(Snow, .5f).Add(
        Lathe(14, .01f, (0, 0), (.07f, 0), (.045f, .18f), (0, .26f)).Turn(0, 96).Move(0, -.05f, .15f).Gloss("#f0b23e"),
        Eyes(.1f, .065f).Move(0, .05f, .14f));

    /// <summary>
    /// The hat belongs to the head part and so follows each nod. It is shrunk to .86 before it is
    /// tilted and lifted, so the lift of .13 is not scaled.
    /// </summary>
    static Toy HatGull() => new Toy().Part("gull", "", P(0, 0, 0), GullBody()).Part("head", "gull", P(0, .92f, .24f), GullHead(),
        Hat().Size(.86f).Turn(0, 0, -5).Move(0, .13f, 0));

    // ---------------------------------------------------------------- the bloodhound

    /// <summary>Turned from tweed, with bands along and across.</summary>
    static Solid Tweeds(int along, params (float Radius, float Height)[] profile)
    {
        // The first and last heights are repeated at radius 0, which closes the shape below and
        // above. The profile needs two points or more: none fails here, and a single one fails at
        // the slice below.
        var s = Lathe(36, .03f, [(0, profile[0].Height), .. profile, (0, profile[^1].Height)]).Felt(Tweed, .6f);
        // One band follows the profile at x = 0 and is then turned round the axis. With 10 bands
        // they stand 36 degrees apart.
        for (int i = 0; i < along; i++) s.Add(Tube(.017f, .017f, 6, .5f, [.. profile.Select(static p => P(0, p.Height, p.Radius))])
            .Turn(i * 360f / along).Felt(Check, .6f));
        // Rings go on the inner points only, so five points give three rings and both rims stay
        // plain.
        foreach (var (radius, height) in profile[1..^1]) s.Add(Ringlet(radius, .018f, 36, 6).Turn(0, 90).Move(0, height, 0)
            .Felt(Check, .6f));
        return s;
    }

    /// <summary>A checked cap with two peaks, and flaps that are tied over its top.</summary>
    internal static Solid Cap()
    {
        var s = Tweeds(10, (.43f, 0), (.42f, .12f), (.34f, .24f), (.2f, .32f), (.05f, .35f));
        // The sign serves twice: it puts the peaks at front and back along z, and the two loops of
        // the bow at left and right along x.
        foreach (int z in new[] { -1, 1 }) s.Add(Egg(.32f, .035f, .24f, 22).Turn(0, z * 14).Move(0, .01f, z * .44f).Felt(Tweed, .6f),
            Egg(.08f, .035f, .05f, 10).Turn(0, 0, z * 20).Move(z * .09f, .38f, 0).Felt(Check, .6f));
        return s.Add(Egg(.05f, .17f, .16f, 16).Turn(0, 0, 24).Move(.37f, .2f, 0).Mirror().Felt(Check, .6f));
    }

    /// <summary>His head without its ears, around its middle.</summary>
    internal static Solid Head()
    {
        var s = Egg(.42f, .4f, .38f, 32).Felt(Fur, .7f).Add(Egg(.25f, .2f, .3f, 24).Move(0, -.14f, .34f).Felt(Chops, .7f),
            Egg(.17f, .25f, .2f, 22).Move(.15f, -.3f, .34f).Mirror().Felt(Chops, .7f),
            Egg(.14f, .11f, .1f, 18).Move(0, -.03f, .62f).Gloss(Ink, .2f),
            Eyes(.17f, .11f).Move(0, .1f, .32f), Egg(.13f, .075f, .1f, 16).Turn(0, 0, -16).Move(.18f, .21f, .32f).Mirror().Felt(Fur, .7f),
            Tube(.02f, .02f, 6, 1, P(.07f, -.01f, .38f), P(.17f, -.05f, .4f), P(.28f, -.01f, .35f)).Mirror().Paint("#c9837a"));
        // Whisker spots at x = .14, .19 and .24. The middle one is .05 higher, and each lies .012
        // further back to follow the curve of the chops.
        for (int i = 0; i < 3; i++) s.Add(Ball(.016f, 8).Move(.14f + i * .05f, -.26f + i % 2 * .05f, .535f - .012f * i).Mirror()
            .Paint(Ear));
        return s.Add(Cap().Move(0, .22f, -.02f));
    }

    /// <summary>
    /// The origin is near the root, with the egg hung .34 below it, so the ear swings from its top
    /// when the part turns.
    /// </summary>
    internal static Solid HoundEar(int side) => Egg(.17f, .44f, .09f, 22).Turn(0, 0, side * 8).Move(side * .08f, -.34f, 0).Felt(Ear, .7f);

    /// <summary>
    /// The middle of the ring is the origin, so whatever is placed near zero appears in the glass.
    /// The handle reaches down to -.72.
    /// </summary>
    internal static Solid Lens() => Ringlet(.3f, .045f, 36, 8).Metal(Brass, .2f)
        .Add(Limb(P(0, -.32f, 0), P(0, -.72f, 0), .05f, .06f, 10).Wood(Walnut));

    /// <summary>He stands, 1.95 high, with a cape, and one eye is huge behind his lens. "arm" holds it.</summary>
    static Toy Bloodhound()
    {
        // The cape is pressed to .8 of its depth, and the buttons depend on that. At height .72
        // its radius of about .58 becomes .46, just behind the button at .49.
        var body = Egg(.45f, .6f, .4f, 30).Move(0, .62f, 0).Felt(Fur, .7f)
            .Add(Tweeds(12, (.66f, .5f), (.6f, .68f), (.47f, .92f), (.3f, 1.12f), (.2f, 1.18f)).Size(1, 1, .8f),
            Egg(.21f, .13f, .3f, 18).Move(.24f, .1f, .14f).Mirror().Felt(Chops, .7f),
            Disc(.055f, .04f, .01f, 14).Move(0, .94f, .4f).Metal(Brass), Disc(.055f, .04f, .01f, 14).Move(0, .72f, .49f).Metal(Brass));
        var toy = new Toy().Part("hound", "", P(0, 0, 0), body)
            .Part("tail", "hound", P(.3f, .3f, -.3f), Tube(.07f, .03f, 12, 1, P(0, 0, 0), P(.3f, .08f, -.05f),
            P(.5f, .34f, -.05f), P(.52f, .6f, -.05f)).Felt(Fur, .7f))
            .Part("head", "hound", P(0, 1.42f, .1f), Head());
        // Places count from the middle of the head. "ear1" is the one at negative x.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .4f, .16f, 0), HoundEar(x));
        // The lens hangs on the arm, so both move together. From the hound's origin its middle is
        // at x = .44 - .24 = .2 and y = .96 + .6 = 1.56, in front of the eye at .17 and 1.52.
        // Moving the arm or the head alone breaks that line.
        return toy.Part("arm", "hound", P(.44f, .96f, .2f), Tube(.13f, .11f, 14, 1, P(0, 0, 0),
            P(.2f, -.16f, .3f), P(-.08f, -.06f, .64f)).Felt(Tweed, .6f), Egg(.12f, .11f, .12f, 16).Move(-.16f, -.02f,
            .68f).Felt(Chops, .7f))
            .Part("lens", "arm", P(-.24f, .6f, .7f), Lens(), Egg(.25f, .27f, .05f, 26).Paint(Snow),
            Egg(.14f, .16f, .05f, 22).Move(-.02f, -.02f, .03f).Paint("#7a5230"),
            Egg(.08f, .1f, .04f, 18).Move(-.02f, -.02f, .06f).Paint(Ink), Ball(.03f, 10).Move(.04f, .05f, .09f).Paint(Snow));
    }

    /// <summary>A lens for somebody's hand.</summary>
    static Toy CaseLens() => Lens().Size(.42f).Turn(0, 0, 180).Move(0, -.12f, .05f);

    /// <summary>A notebook and a pencil.</summary>
    static Toy CaseNotes() => Box(.2f, .27f, .03f, .01f).Turn(0, -30).Move(0, -.06f, .1f).Paint("#a25f55")
        .Add(Box(.17f, .24f, .036f, .004f).Turn(0, -30).Move(0, -.055f, .105f).Paint(Cream),
        Limb(P(.1f, -.1f, .1f), P(.16f, .1f, .16f), .012f, .012f, 6).Paint(Sun));
}

/*
 * Builds a sleeping machine as a tree of named parts and poses it for a moment in time. Make hangs
 * the head on the body, and lids, cap and bubble on the head, so what moves a parent carries its
 * children. Sleeps addresses these parts by name, so a name changed in Make has to change there
 * too. The constant Eye sizes eyeball, lid and lash line together, which keeps them fitted.
 */
using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>
/// A press of the toy works, as tall as the hall allows, asleep after its day: in a nightcap, with a bubble at its nose that grows and shrinks.
/// Now and then it opens one eye, to see who makes that noise.
/// </summary>
static class Sleepers
{
    public static IEnumerable<Model> All =>
    [
        new("sleeper", Kind.Thing, static () => Detail.Far(.7f, Make)),        // nobody comes close to it
    ];

    const float Eye = .27f, Apart = .40f;

    public static Toy Make()
    {
        var arm = Tube(.17f, .14f, 10, .6f, P(.84f, 2.45f, 0), P(1.16f, 2.05f, .12f), P(.98f, 1.42f, .52f), P(.34f, 1.3f, .74f))
            .Paint(Steel)
            .Add(Ball(.22f, 14).Move(.30f, 1.3f, .76f).Paint(Cream), Ball(.25f, 14).Move(.86f, 2.45f, 0).Metal(Brass));
        var t = new Toy()
            .Part("body", "", P(0, 0, 0), Box(2, .42f, 1.5f, .08f).Move(0, .21f, 0).Paint("#46566e"),
                Box(1.66f, 2.6f, 1.16f, .2f).Move(0, 1.68f, 0).Paint("#7fa8a4").Tinted(), arm.Mirror(),
                Box(1.7f, .16f, 1.2f, .05f).Move(0, .72f, 0).Paint(Cream),
                Disc(.36f, .1f, .03f).Move(0, 2.2f, .6f).Metal(Brass), Disc(.29f, .11f, .01f).Move(0, 2.2f, .61f).Glow("#ffd890"),
                Box(.05f, .22f, .02f, .005f).Turn(0, 0, 40).Move(.06f, 2.26f, .68f).Paint(Red))
            .Part("head", "body", P(0, 2.95f, 0), Box(1.86f, 1.36f, 1.3f, .3f).Move(0, .72f, 0).Paint("#a9c9c0").Tinted(),
                Egg(.17f, .11f, .05f).Move(.66f, .4f, .64f).Paint(Pink).Mirror(),
                Limb(P(.9f, .74f, 0), P(1.1f, .74f, 0), .17f, .12f, 14).Metal(Brass).Mirror(),
                Ringlet(.1f, .035f, 20).Move(0, .28f, .66f).Paint("#46566e"),
                Ball(Eye - .03f, 18).Size(1, 1, .7f).Move(Apart, .78f, .58f).Paint(Snow)
                .Add(Ball(.1f, 12).Size(1, 1, .5f).Move(Apart, .74f, .73f).Paint(Ink)).Mirror());
        // Lids are parts of their own so that a pose can move one alone. The pupil reaches z = .78
        // and the shut lid .79, so a bigger pupil or a flatter lid would let it poke through.
        foreach (var (side, s) in Person.Sides)
            t.Part("lid" + side, "head", P(s * Apart, .78f, .58f), Ball(Eye, 20).Size(1, 1, .78f).Paint("#8fb3aa").Tinted(),
                Tube(.035f, .035f, 8, .6f, [.. Enumerable.Range(0, 11).Select(static i => PI * i / 10).Select(static a => Lash(a))])
                .Paint(Ink));
        return t.Part("cap", "head", P(0, 1.3f, 0),
            Lathe(26, .04f, (0, 0), (.74f, 0), (.76f, .2f), (.66f, .22f), (0, .22f)).Size(1, 1, .84f).Paint(Cream),
                Lathe(26, .03f, (0, .1f), (.66f, .1f), (.6f, .42f), (.4f, .68f), (0, .74f)).Size(1, 1, .84f).Paint(Coral))
            .Part("tip", "cap", P(.1f, .52f, 0), Tube(.36f, .09f, 12, .4f, P(0, 0, 0), P(.34f, .2f, .04f),
            P(.74f, .06f, .12f), P(.94f, -.36f, .2f)).Paint(Coral),
                Ball(.17f, 12).Move(.95f, -.46f, .2f).Felt(Cream))
            .Part("bubble", "head", P(.08f, .3f, .68f), Ball(.2f, 16).Move(0, 0, .17f).Gloss("#cfeaf2", .05f));
    }

    /// <summary>A point of the line at which a lid is shut.</summary>
    static Vector3 Lash(float a)
    {
        float x = -.2f * Cos(a), y = -.03f - .1f * Sin(a);
        // The .78 repeats the flattening of the lid's ball, so the line follows that surface, .012
        // outside it: a = PI / 2 gives .78 * sqrt(.0729 - .0169) + .012, about .197.
        return P(x, y, .78f * Sqrt(Max(0, Eye * Eye - x * x - y * y)) + .012f);
    }

    /// <summary>
    /// Three breaths of 4 fill it exactly, so the breathing ends where it began.
    /// </summary>
    public const float Length = 12;
    const float Breath = 4;

    public static Pose Sleeps(float t)
    {
        // One peek lies between 8.1 and 9.85; t is not wrapped here, so it does not come again as
        // the sines do. At t = 9 the bubble's size would be .25 + .55 - .9, below zero, and Max
        // holds it at .05.
        float w = t / Breath * Tau, full = .5f - .5f * Cos(w), peeks = Soft(8.1f, 8.5f, t) * (1 - Soft(9.7f, 9.85f, t));
        var pose = new Pose().Size("body", 1 + .012f * full, 1 + .016f * full, 1 + .03f * full)
            .Turn("head", 3 * Sin(t / Length * Tau), 5 - 4 * full, 2.5f + 2 * Sin(w - .6f))
            .Turn("tip", 0, 0, 7 * Sin(w - 1.4f)).Size("bubble", Max(.05f, .25f + 1.1f * full - .9f * peeks));
        // A full peek squashes the lid's half height from .27 to about .12 and lifts it by .15, so
        // the top stays put while the lower edge rises from -.27 to about .03.
        return pose.Size("lidR", 1.01f, 1 - .55f * peeks, 1.01f).Shift("lidR", 0, .15f * peeks, 0);
    }
}

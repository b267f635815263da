/*
 * Builds two small hand-held things as trees of named joints, and lists them with their names. The
 * list holds the building methods themselves, so reading it does not yet shape anything. Solids
 * are made about an axis, moved and turned into place, given a surface and then hung on their
 * joints.
 */
namespace Models;

/// <summary>What level items put into the hand for a moment. The grip is where rifles have it.</summary>
static class Pocket
{
    public static IEnumerable<Model> All =>
    [
        new("gun-pocket-pistol", Kind.Held, Pistol),
        new("gun-firecracker", Kind.Held, Firecracker),
    ];

    /// <summary>Small, round and brass, with a cork for each of its six barrels.</summary>
    public static Toy Pistol()
    {
        var grip = Skin(
        [
            new(P(0, -.050f, .075f), Vector3.UnitX, P(0, .35f, .93f), .022f, .034f, .8f),
            new(P(0, -.11f, .104f), Vector3.UnitX, P(0, .3f, .95f), .024f, .032f, .8f),
            new(P(0, -.17f, .130f), Vector3.UnitX, P(0, .3f, .95f), .028f, .038f, .8f),
        ], 20, .5f).Wood(Walnut, .28f);
        // A short drum carries the six barrels. Each is moved .021 off the axis before it is
        // turned, so the turn by i * 60 carries it around the drum. The profile folds back from
        // .21 to .18, which leaves a mouth .03 deep.
        var barrels = Along(Lathe(24, .003f, (0, .02f), (.034f, .02f), (.034f, .06f), (0, .06f))).Paint(Teal);
        for (int i = 0; i < 6; i++)
            barrels.Add(Along(Lathe(14, .002f, (0, .05f), (.0125f, .05f), (.0125f, .21f), (.0085f, .21f), (.0085f, .18f), (0, .18f)))
                .Move(0, .021f, 0).Turn(0, 0, i * 60).Metal(i % 2 == 0 ? Brass : Tin, .2f));
        // The red bead belongs to the body, so it stays on top when the barrels turn. Its
        // underside is at .034, just above the top barrel at .0335.
        var body = Loft(3, (.09f, -.020f, .022f, .030f, .7f), (.02f, -.006f, .032f, .038f, .6f), (-.03f, -.002f, .034f, .036f, .8f))
            .Paint(Teal, roughness: .2f)
            .Add(Tube(.006f, .006f, 8, 1, P(0, -.045f, -.03f), P(0, -.09f, -.035f), P(0, -.108f, .01f), P(0, -.10f, .05f),
                P(0, -.08f, .065f)).Metal(Brass, .25f),
                Tube(.009f, .006f, 8, 1, P(0, .02f, .06f), P(0, .046f, .075f), P(0, .052f, .095f)).Metal(Brass, .2f),
                    Ball(.006f, 12).Move(0, .040f, -.19f).Gloss(Red, .1f));
        // The barrels' joint lies on their own axis, so a turn about Z spins them in place.
        return new Toy().Part("pistol", "", P(0, 0, 0), grip, body).Part("barrels", "pistol", P(0, 0, 0), barrels);
    }

    /// <summary>A ball of paper with a fuse and a ring to pull.</summary>
    public static Toy Firecracker() => new Toy()
        .Part("cracker", "", P(0, 0, 0), Ball(.058f, 26).Paint(Red, roughness: .5f)
            .Where(at => (int)MathF.Floor((MathF.Atan2(at.X, at.Z) / MathF.Tau + 1) * 8) % 2 == 0, Cream),
            Lathe(20, .003f, (0, .048f), (.022f, .048f), (.022f, .066f), (0, .066f)).Metal(Brass, .2f),
                Star(.026f, .008f).Move(0, 0, .058f).Metal(Brass, .2f),
            Tube(.004f, .003f, 6, 1, P(0, .066f, 0), P(.006f, .09f, 0), P(-.004f, .115f, .006f)).Felt(Cream, 1))
        .Part("ring", "cracker", P(.022f, .058f, 0), Ringlet(.018f, .0035f, 20).Move(.018f, 0, 0).Metal(Tin, .15f));
}

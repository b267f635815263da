/*
 * Builds a sad cloud from overlapping eggs, as a toy whose face and hands can move. The body is
 * one joint; pupils, brows, two hands and the rain hang on it as others, so each can be shifted
 * without the body. Their depths are fitted to the front of the body, so a change to its size
 * means moving them too.
 */
namespace Models;

/// <summary>Weather that is small enough to have a conscience.</summary>
static class Clouds
{
    public static IEnumerable<Model> All =>
    [
        new("grey-cloud", Kind.Hanging, Grey),
    ];

    /// <summary>A cloud that can't help raining, and wrings its hands. It is placed by its middle.</summary>
    static Toy Grey()
    {
        const string grey = "#98a4b3", pale = "#b3bdc9", deep = "#7f8c9d";
        var cloud = Egg(.62f, .42f, .42f, 28).Felt(pale).Add(Egg(.36f, .3f, .32f, 22).Move(-.5f, -.07f, .02f).Felt(grey),
            Egg(.38f, .29f, .32f, 22).Move(.5f, -.08f, .02f).Felt(grey),
            Egg(.36f, .32f, .32f, 22).Move(-.2f, .3f, -.04f).Felt(pale), Egg(.29f, .27f, .28f, 20).Move(.24f, .26f, -.04f).Felt(grey),
            Egg(.58f, .16f, .34f, 22).Move(0, -.28f, 0).Felt(deep),
            Tube(.05f, .015f, 8, 1, P(-.1f, .58f, 0), P(-.06f, .7f, .02f), P(.04f, .72f, .03f), P(.05f, .64f, .04f)).Felt(pale));
        // Whites of the eyes and cheeks, one pair a side; the pupils are left out here because
        // they have their own joint.
        foreach (int x in new[] { -1, 1 })
            cloud.Add(Egg(.125f, .15f, .06f, 22).Move(x * .175f, .05f, .39f).Paint(Snow),
                Egg(.1f, .065f, .04f, 16).Move(x * .36f, -.11f, .345f).Paint("#e9a99b"));
        cloud.Add(Tube(.02f, .02f, 8, 1, P(-.1f, -.19f, .385f), P(-.05f, -.155f, .4f), P(.01f, -.18f, .4f),
            P(.06f, -.15f, .4f), P(.11f, -.18f, .385f)).Paint(Ink));
        // The glints are placed singly and not mirrored: both sit .02 to the right of their pupil,
        // as if lit from one side.
        var toy = new Toy().Part("cloud", "", P(0, 0, 0), cloud)
            .Part("pupils", "cloud", P(0, .05f, .435f), Egg(.065f, .08f, .03f, 14).Move(.175f, 0, 0).Mirror().Paint(Ink),
            Ball(.022f, 8).Move(.195f, .03f, .025f).Paint(Snow), Ball(.022f, 8).Move(-.155f, .03f, .025f).Paint(Snow))
            .Part("brows", "cloud", P(0, .26f, .37f),
            Limb(P(.08f, .05f, .02f), P(.29f, -.04f, -.02f), .028f, .022f, 8).Mirror().Felt("#5d6a7a"));
        // The hands lie close together below the cloud. The minus sign turns each thumb towards
        // the other hand.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "hand1" : "hand2", "cloud", P(x * .085f, -.35f, .4f), Egg(.1f, .085f, .08f, 16).Felt(pale),
                Egg(.03f, .05f, .03f, 10).Move(-x * .05f, .075f, .02f).Felt(pale));

        // all of it falls by one step and begins again, so it never ends
        var rain = new Solid();
        // Eight columns of four drops. A column starts lower by the fraction of i * .37, so that
        // the drops don't form rows: column 3 has 1.11, thus .11 of a step. The last term spreads
        // columns over three depths, -.14, 0 and .14.
        for (int i = 0; i < 8; i++)
            for (int k = 0; k < 4; k++)
                rain.Add(Detail.Far(.3f, () => Tube(.008f, .026f, 6, 1, P(0, .1f, 0), P(0, 0, 0)))
                    .Move(-.56f + i * .16f, -.42f - (k + i * .37f % 1) * Step, (i * 5 % 3 - 1) * .14f).Gloss("#8fc4e6", .2f));
        return toy.Part("rain", "cloud", P(0, 0, 0), rain);
    }

    /// <summary>
    /// The distance between drops in a column. Moved down by just this much, a drop lands where the
    /// next one was; by any other amount the repeat would show as a jump.
    /// </summary>
    const float Step = .46f;
}

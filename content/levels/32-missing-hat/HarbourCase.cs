/*
 * Builds the police scene, with two cops on buoys who hold a net, and the loose helmet that goes
 * with it. PoliceNet makes the buoys the root part and hangs cops, arms, net, rafts and gull on it
 * by name. Helmet serves the cops and the loose model alike, and Knot gives ropes and floats one
 * common surface to follow.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 319: the police with a net.</summary>
public sealed class HarbourCase : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("police-net", Kind.Hanging, PoliceNet) { Finest = .5f, Look = Look.Harbour },
        new("police-helmet", Kind.Hanging, () => Helmet().Size(.5f)) { Finest = .5f },
    ];

    /// <summary>
    /// A profile of radius and height, turned about the vertical axis. The dark band has radius .29
    /// where the felt has .28, so it stands out by .01; a slimmer one would vanish inside the felt.
    /// </summary>
    static Solid Helmet() => Lathe(26, .02f, (0, 0), (.34f, 0), (.28f, .05f), (.26f, .24f), (.15f, .42f), (0, .46f)).Felt("#34507f", .5f)
        .Add(Ball(.05f, 12).Move(0, .48f, 0).Metal(Brass), Star(.1f, .03f).Move(0, .18f, .27f).Metal(Brass),
        Lathe(26, .01f, (0, .05f), (.29f, .05f), (.285f, .1f), (0, .1f)).Paint(Ink));

    /// <summary>
    /// Two tin policemen on buoys with a "net" between them, and above it three who dash about, "1" to "3". "gull" has the hat. It is placed by the top of the buoys.
    /// </summary>
    static Toy PoliceNet()
    {
        const string coat = "#4a6a9e", rope = "#f0cf86";
        var buoys = new Solid();
        // Five rings are stacked downwards from 0. Ring i begins with the radius at which the one
        // above it ended, .62 + .06 * i, so the sides have no steps: .62 at the top, .92 at the
        // bottom, 1.8 below.
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 5; i++) buoys.Add(Lathe(30, .03f, (0, -.36f * (i + 1)), (.62f + .06f * (i + 1), -.36f * (i + 1)),
                (.62f + .06f * i, -.36f * i), (0, -.36f * i)).Move(x * 2, 0, 0).Paint(i % 2 == 0 ? "#d98a72" : Cream));
        // over these they pull it up
        foreach (int x in new[] { -1, 1 }) buoys.Add(Limb(P(x * 1.5f, -1.6f, -.1f), P(x * 1.5f, 3.3f, -.1f), .06f, .05f, 10).Wood(Oak), Disc(.12f, .1f, .02f, 20).Move(x * 1.5f, 3.24f, 0).Metal(Brass),
            Limb(P(x * 1.56f, 3.24f, 0), P(x * 1.9f, 1.7f, .1f), .018f, .018f, 6).Felt(rope, .5f));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), buoys);
        foreach (int x in new[] { -1, 1 })
        {
            // The rafts take the plain names "1" to "3", so the cops' parts put "cop" or "arms"
            // before the number.
            string name = x < 0 ? "1" : "2";
            var body = Egg(.5f, .6f, .42f, 30).Move(0, .66f, 0).Metal(coat, .3f)
                .Add(Limb(P(.2f, .3f, .05f), P(.22f, .06f, .08f), .13f, .12f, 12).Mirror().Metal("#34507f", .3f),
                Egg(.15f, .07f, .22f, 14).Move(.22f, .05f, .16f).Mirror().Paint(Ink),
                Lathe(34, .02f, (0, .5f), (.515f, .5f), (.515f, .6f), (0, .6f)).Size(1, 1, .85f).Paint(Ink),
                Box(.16f, .13f, .05f, .015f).Move(0, .55f, .45f).Metal(Brass),
                Egg(.27f, .25f, .24f, 26).Move(0, 1.34f, .04f).Felt("#e6b795", .4f), Eyes(.1f, .06f).Move(0, 1.4f, .24f),
                Egg(.07f, .06f, .07f, 14).Move(0, 1.32f, .29f).Felt("#d58f78", .4f), Tube(.06f, .015f, 8, 1, P(.01f, 1.25f, .27f),
                P(.13f, 1.24f, .24f), P(.23f, 1.31f, .16f)).Mirror().Felt("#8a5a3c", .6f), Helmet().Move(0, 1.48f, .02f));
            for (int i = 0; i < 3; i++) body.Add(Ball(.035f, 10).Move(0, .72f + i * .14f, .42f - .03f * i).Metal(Brass));
            // The signs of x mirror the pose: one arm goes up on the side of the net, and the
            // other reaches across the chest towards it.
            toy.Part("cop" + name, "sea", P(x * 2, 0, 0), body)
                .Part("arms" + name, "cop" + name, P(0, 1, .1f), Tube(.11f, .09f, 12, .8f, P(-x * .34f, 0, 0), P(-x * .5f, .26f, .14f),
                P(-x * .52f, .56f, .1f)).Metal(coat, .3f), Ball(.1f, 14).Move(-x * .52f, .62f, .1f).Felt(Cream, .5f), Tube(.11f, .09f, 12,
                .8f, P(x * .36f, 0, 0), P(x * .42f, .24f, .2f), P(-x * .2f, .5f, .3f)).Metal(coat, .3f));
        }
        var net = new Solid();
        // Ropes from side to side, the thicker first one being the upper edge. The f in 8f and 6f
        // matters: whole-number division would throw nearly all knots together at 0.
        for (int i = 0; i < 7; i++) net.Add(Tube(i == 0 ? .04f : .02f, i == 0 ? .04f : .02f, 6, .5f, [.. Enumerable.Range(0, 9)
            .Select(k => Knot(k / 8f, i / 6f))]).Felt(rope, .5f));
        for (int i = 0; i < 15; i++) net.Add(Tube(.016f, .016f, 5, .5f, [.. Enumerable.Range(0, 4).Select(k => Knot(i / 14f, k / 3f))])
            .Felt(rope, .5f));
        for (int i = 0; i < 7; i++) net.Add(Ball(.07f, 12).Move(Knot(i / 6f, 0)).Paint(i % 2 == 0 ? "#d98a72" : Cream));
        toy.Part("net", "sea", P(0, 1.5f, .1f), net);
        // rafts with wings
        for (int i = 0; i < 3; i++)
            toy.Part($"{i + 1}", "sea", P((i - 1) * 1.5f, 2.5f, 0), Box(1, .05f, .4f, .02f).Move(0, -.025f, 0).Wood(Plank),
                Cut([new(0, 0), new(.34f, .16f), new(.3f, .04f), new(.4f, -.02f), new(.05f, -.07f)], .03f, .01f, .02f).Move(.48f, -.02f, 0)
                .Mirror().Felt(Snow, .5f));
        return toy.Part("gull", "sea", P(0, 3.5f, .3f), MissingHat.GullBody().Move(0, -.4f, 0))
            .Part("wings", "gull", P(0, .1f, 0),
            Cut([new(.1f, -.06f), new(.5f, .02f), new(1.05f, -.12f), new(.6f, .16f), new(.1f, .14f)], .04f, .012f, .04f).Mirror()
            .Felt("#dfe6ec", .5f))
            .Part("head", "gull", P(0, .52f, .24f), MissingHat.GullHead(), MissingHat.Hat().Size(.86f).Turn(0, 0, -5).Move(0, .13f, 0));

        // Turns 0 to 1 across and 0 to 1 down into a point of the net. The parabola is 0 at both
        // ends and 1 in the middle, so the upper edge runs from height 0 at -1.45 through -.3 at
        // the centre and back to 0. The sine only ripples the depth.
        static Vector3 Knot(float x, float y) => P((x - .5f) * 2.9f, -y * 1.3f - .3f * (1 - (2 * x - 1) * (2 * x - 1)),
            .05f * Sin(x * 9 + y * 4));
    }
}

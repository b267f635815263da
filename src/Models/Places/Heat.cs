/*
 * Makes summer props that give shade or a seat, and a paper sun to hang up. The cloths are thin
 * surfaces, so each is joined with a flipped copy of itself to be seen from both sides. Add
 * changes the solid it is called on, which is why colours are given before parts of another
 * material join.
 */
namespace Models;

/// <summary>What makes the hottest weeks bearable.</summary>
static class Heat
{
    public static IEnumerable<Model> All =>
    [
        new("parasol", Kind.Thing, Parasol),
        new("deck-chair", Kind.Thing, DeckChair),
        new("paper-sun", Kind.Hanging, Sun),
        new("sun-sails", Kind.Hanging, Sails),
    ];

    /// <summary>A parasol on a stone, with a table around its pole.</summary>
    static Toy Parasol()
    {
        const float top = 2.3f;
        (float, float)[] roof = [(1.16f, top - .62f), (1.15f, top - .46f), (.6f, top - .17f), (.02f, top)];
        var cloth = Fair.Gores(8, roof, "#e6cf9d", Cream);
        // The copy is taken before Add runs, so the underside doubles the cloth only and not the
        // pole. The glasses stand at .8, the height of the table.
        return cloth.Add(cloth.Copy().Flip()).Add(Limb(P(0, 0, 0), P(0, top + .1f, 0), .035f, .03f, 8).Wood(Oak),
            Ball(.05f, 8).Move(0, top + .1f, 0).Wood(Oak),
            Lathe(14, .03f, (0, 0), (.26f, 0), (.24f, .12f), (0, .14f)).Felt("#c9c2b2"), Lid(.42f, .05f, 20).Move(0, .8f, 0).Paint(Cream),
            Lathe(10, .01f, (0, 0), (.045f, 0), (.055f, .15f), (0, .15f))
            .Repeat(2, static (q, i) => q.Move(.2f - i * .42f, .8f, .14f + i * .06f)).Gloss("#f0d9a0", .1f));
    }

    /// <summary>Sawn from a board, for a stage.</summary>
    static Toy Sun() => Cut(Outline.Star(16, 1.5f, 1.05f), .1f, .02f).Felt("#f0c264").Add(Disc(.9f, .16f, .02f, 32).Glow("#f2c566"));

    /// <summary>Ten metres of cloths that give shade, middle at the origin. They reach inwards from their rope.</summary>
    static Toy Sails()
    {
        string[] cloths = [Cream, "#f3e6c4", "#f6edd6", "#efdcb0"];
        var s = Limb(P(-5, 0, 0), P(5, 0, 0), .016f, .016f, 5).Paint(Oak);
        for (int i = 0; i < 4; i++)
        {
            var cloth = Grid(6, 6, static (i, j) =>
            {
                // The cloth narrows from 2.4 at the rope to about .19 at its tip, 2.1 further in.
                // The second term of the height is the sag: halfway it adds .125 to the straight
                // drop of .25.
                float t = i / 6f - .5f, off = j / 6f;
                return (P(t * 2.4f * (1 - off * .92f), -.5f * off - .5f * off * (1 - off), off * 2.1f), new(t, off));
            }).Smooth(80);
            // Sway grows with the distance from the rope, which itself stays still. Centres are
            // 2.5 apart for cloths 2.4 wide, so four fill the ten metres with gaps of .1.
            s.Add(cloth.Add(cloth.Copy().Flip()).Sways(static p => p.Z * .05f).Move((i - 1.5f) * 2.5f, 0, 0).Felt(cloths[i]));
        }
        return s;
    }

    /// <summary>A frame of laths with cloth in it.</summary>
    static Toy DeckChair()
    {
        Vector3 foot = P(0, .3f, .42f), seat = P(0, .22f, .02f), head = P(0, .98f, -.5f);
        var cloth = Grid(2, 10, (i, j) =>
        {
            float t = j / 10f;
            // The first .45 of the length runs from foot to seat, the rest up to the head. At t =
            // .4 a point is 8/9 of the way to the seat.
            var p = t < .45f ? Vector3.Lerp(foot, seat, t / .45f) : Vector3.Lerp(seat, head, (t - .45f) / .55f);
            return (p + P((i - 1) * .24f, 0, 0), new(i * .24f, t));
        }).Smooth(80);
        cloth.Add(cloth.Copy().Flip()).Felt("#d8c9a4");
        // Mirror comes before the two cross laths, which already span both sides. Those repeat the
        // height and depth of head and foot, where the cloth hangs, so change them together.
        var laths = Limb(P(.27f, 0, .5f), P(.27f, 1, -.52f), .022f, .022f, 6).Add(Limb(P(.3f, 0, -.42f), P(.3f, .5f, .3f), .022f, .022f, 6))
            .Mirror()
            .Add(Limb(P(-.29f, .98f, -.5f), P(.29f, .98f, -.5f), .022f, .022f, 6),
            Limb(P(-.3f, .3f, .42f), P(.3f, .3f, .42f), .022f, .022f, 6));
        return cloth.Add(laths.Wood(Oak));
    }
}

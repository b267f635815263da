/*
 * Builds two toys from simple solids, a dragon on wheels and a set of soap bubbles, and lists them
 * with the methods that make them. Dragon gathers what stays fixed in one solid, then hangs named
 * parts on it, and the place of a part counts from its parent. Back gives the line of the body;
 * scales and sticks take their height from it, while the boards on the humps have theirs as plain
 * numbers that must be kept in step.
 */
namespace Models;

/// <summary>Level 9: a dragon that leads the parade.</summary>
public sealed class DragonParade : Chapter
{
    public override IEnumerable<Model> Models => [new("parade-dragon", Kind.Thing, Dragon), new("soap-bubbles", Kind.Hanging, Bubbles)];

    /// <summary>How its back runs, from its neck to its tail: two humps, for a board each.</summary>
    static Vector3 Back(float x) => P(x, 1.26f + .32f * MathF.Cos((x + .45f) * MathF.Tau / 1.3f), 0);

    /// <summary>
    /// A dragon for parades, on wheels. "1" and "2" are boards on its humps, for two bottles each, "3" to "5" march on its canopy, "6" is between its
    /// horns and "7" on its tail. It stands on the ground, and has room for a medal below its chin, at -7.5 8 -3.
    /// </summary>
    static Toy Dragon()
    {
        const string hide = "#3f9a94", light = "#f2e6c6", fin = "#e4b04e", dark = "#34607c";
        // Two points for the neck, twenty samples of Back from x = -1.1 to 1.37, and the root of
        // the tail, which has to match the place of the part "tail". Back rises to 1.58 at x =
        // -.45 and .85 and sinks to .94 at .2.
        Vector3[] back = [P(-1.5f, 1.9f, .1f), P(-1.36f, 1.3f, .05f),
            .. Enumerable.Range(0, 20).Select(static i => Back(-1.1f + i * .13f)), P(1.56f, 1.1f, 0)];
        var s = Tube(.34f, .22f, 24, .8f, Growth.Curve(3, back)).Paint(hide);
        for (int i = 0; i < 19; i++)
        {
            var at = Back(-1.02f + i * .135f);
            s.Add(Egg(.07f, .1f, .025f, 12).Move(at + P(0, -.05f, .31f - .005f * i)).Paint(i % 2 == 0 ? light : fin));
        }
        // The wheels have their middle at .2 and a radius of .2, so they just touch the ground at
        // 0.
        foreach (float x in new[] { -1.1f, -.45f, .2f, .85f, 1.5f })           // on sticks with wheels, as dragons go
            s.Add(Limb(Back(x), P(x, .2f, 0), .045f, .045f, 10).Wood(Oak), Disc(.2f, .1f, .02f, 28).Move(x, .2f, .1f).Paint(dark),
                Disc(.11f, .13f, .02f, 20).Move(x, .2f, .11f).Paint(light));
        // These are the crests of Back. A plank .06 thick around 1.93 ends at 1.96, the height at
        // which "1" and "2" are placed.
        foreach (float x in new[] { -.45f, .85f })
            s.Add(Box(.92f, .06f, .42f, .02f).Move(x, 1.93f, .06f).Wood(Plank),
                Box(.95f, .13f, .04f, .015f).Move(x, 1.9f, .28f).Paint(fin),
                Cut([new(-.34f, 0), new(.34f, 0), new(.34f, -.34f), new(0, -.58f), new(-.34f, -.34f)], .04f, .012f, .04f).Move(x, 1.9f, .3f)
                .Felt(dark), Star(.13f, .03f).Move(x, 1.66f, .33f).Paint(fin),
                Cut([new(-.46f, 0), new(.46f, 0), new(.46f, .66f), new(.3f, .84f), new(0, .92f),
                new(-.3f, .84f), new(-.46f, .66f)], .05f, .015f, .06f).Move(x, 1.92f, -.16f).Paint(dark));

        // A canopy, on which ducks march.
        const float floor = 3.05f;
        // The plank's middle lies half its thickness below floor, so that its top is at floor,
        // where "3" to "5" stand.
        s.Add(Limb(P(-1.02f, 1, -.3f), P(-1.02f, floor, -.3f), .035f, .035f, 10).Wood(Oak),
            Limb(P(1.38f, 1, -.3f), P(1.38f, floor, -.3f), .035f, .035f, 10).Wood(Oak),
            Box(2.76f, .07f, .46f, .02f).Move(.18f, floor - .035f, -.2f).Wood(Plank));
        List<Vector2> board = [new(-1.36f, 0), new(1.36f, 0)];
        // Runs from right to left, so that the outline ends above its first point. The sine is 0
        // at each fourth i, which makes six arches between .5 and .6.
        for (int i = 0; i <= 24; i++) board.Add(new(1.36f - i * 2.72f / 24, .5f + .1f * MathF.Abs(MathF.Sin(i * MathF.PI / 4))));
        s.Add(Cut(board, .05f, .015f).Move(.18f, floor, -.44f).Paint(dark));
        // Twelve pennants, .23 wide and .23 apart, touch each other and are centred on .18, as the
        // canopy is.
        for (int i = 0; i < 12; i++)
            s.Add(Cut([new(-.115f, 0), new(.115f, 0), new(.115f, -.13f), new(0, -.22f), new(-.115f, -.13f)], .03f, .008f, .03f)
                .Move(-1.085f + i * .23f, floor, .04f).Felt(i % 2 == 0 ? fin : light));
        var toy = new Toy().Part("dragon", "", P(0, 0, 0), s).Part("1", "dragon", P(-.45f, 1.96f, .06f))
            .Part("2", "dragon", P(.85f, 1.96f, .06f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 3}", "dragon", P(-.5f + i * .68f, floor, -.2f));

        var head = Egg(.44f, .4f, .38f, 32).Paint(hide).Add(Egg(.37f, .24f, .34f, 30).Move(0, -.2f, .2f).Paint(light),
            Egg(.045f, .06f, .03f, 12).Move(.14f, -.08f, .5f).Mirror().Paint(dark),
            Egg(.15f, .17f, .12f, 18).Move(.19f, .2f, .2f).Mirror().Paint(hide), Eyes(.19f, .115f).Move(0, .22f, .3f),
            Egg(.085f, .055f, .03f, 12).Move(.34f, -.12f, .37f).Mirror().Paint(Cheek), Smile(.27f, .1f, .02f).Move(0, -.24f, .545f),
            Tube(.07f, .025f, 12, 1, Growth.Curve(3, P(.22f, .32f, -.04f), P(.36f, .52f, -.06f), P(.36f, .76f, -.06f))).Mirror().Paint(fin),
            Tube(.016f, .01f, 6, 1, Growth.Curve(3, P(.25f, -.14f, .46f), P(.5f, -.2f, .44f), P(.62f, -.06f, .4f))).Mirror().Paint(fin));
        for (int i = 0; i < 13; i++)                 // a ruff
        {
            // From -147 to 147 degrees with 0 at the top, which leaves a gap of 66 below the chin.
            float a = (i - 6) * 24.5f;
            head.Add(Egg(.115f, .23f, .03f, 16).Move(0, .5f, 0).Turn(0, 0, a).Move(0, -.04f, -.16f).Felt(i % 2 == 0 ? fin : light));
        }
        var blower = new Solid();                    // as at parties; it is rolled up in its mouth
        for (int i = 0; i < 8; i++) blower.Add(Disc(.06f, .015f, .001f, 16).Move(0, 0, i * .015f).Paint(i % 2 == 0 ? Red : light));
        // "6" counts from the head, so on the dragon it is at -1.5 3.04 .18; "7" counts from the
        // root of the tail and sits .1 above its tip.
        return toy.Part("head", "dragon", P(-1.5f, 2.2f, .2f), head).Part("6", "head", P(0, .84f, -.02f))
            .Part("blower", "head", P(0, -.27f, .3f), blower)
            .Part("tail", "dragon", P(1.56f, 1.1f, 0), Tube(.22f, .05f, 16, 1, Growth.Curve(4, P(0, 0, 0), P(.24f, .12f, 0),
            P(.34f, .5f, 0), P(.24f, .9f, 0), P(.22f, 1.2f, 0))).Paint(hide))
            .Part("7", "tail", P(.22f, 1.3f, .06f));
    }

    /// <summary>Soap bubbles, five in one.</summary>
    static Toy Bubbles()
    {
        string[] sheen = ["#a9d8ea", "#d3c0ea", "#b4e2cf", "#f0c6d6", "#a9d8ea"];
        var toy = new Toy().Part("bubbles", "", P(0, 0, 0));
        // The five share one place and differ in size: .12, .15, .18, .12, .15. sheen needs a
        // colour for each, or the index runs past its end.
        for (int i = 0; i < 5; i++) toy.Part($"bubble{i + 1}", "bubbles", P(0, 0, 0),
            Ball(.12f + .03f * (i % 3), 20).Gloss(sheen[i], .08f),
            Egg(.035f, .025f, .02f, 10).Turn(0, 0, 40).Move(-.05f, .07f, .11f).Paint(Snow));
        return toy;
    }
}

/*
 * Builds the figures of four models out of simple solids. Models pairs a name and a Kind with a
 * builder method; the builder joins and paints solids and, in three of the four, hangs them in a
 * Toy as named parts, each with a parent and a position measured from that parent. In Giant, the
 * parts that have numbers for names carry no solid: they are bare positions that go along with the
 * part they hang on. The builders share only constants and helpers, so each can be changed without
 * touching the others.
 */
namespace Models;

/// <summary>Levels 31 to 40, up to the Grand Revue: helpers that hold up what is to be hit.</summary>
public sealed class GrandRevue : Chapter
{
    /// <summary>
    /// Builders are passed as delegates, not as finished shapes, so Model decides when one runs.
    /// Mole is the one that returns a bare Solid, which has no named parts that could be addressed
    /// one by one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("giant-robot", Kind.Hanging, Giant),
        new("coughing-chimney", Kind.Thing, Chimney),
        new("gold-mole", Kind.Thing, () => Mole()),
        new("revue-star", Kind.Hanging, RevueStar),
    ];

    /// <summary>
    /// Used for the lump in the mole's paws. Till in LamplightGallery writes the same colour out
    /// for its shelf, so a change here does not reach it.
    /// </summary>
    const string Gold = "#f9bd2e";

    // ---------------------------------------------------------------- the giant

    /// <summary>
    /// A giant of tin with places for others: "1" on his head, "2" and "3" on his shoulders, "4" and "5" on his hands. He is placed by his
    /// shoulders.
    /// </summary>
    static Toy Giant()
    {
        const string tin = "#e6e0cc", trim = "#7fb9b2";
        var body = Box(1.5f, 1.5f, .7f, .12f).Move(0, -.79f, 0).Paint(tin)
            .Add(Box(1.04f, .56f, .06f, .03f).Move(0, -.74f, .35f).Paint(trim),
            Limb(P(.36f, -1.5f, 0), P(.4f, -4.2f, 0), .2f, .24f, 16).Mirror().Paint(trim),
            Limb(P(0, -.1f, 0), P(0, .12f, 0), .16f, .16f, 14).Paint(Dark),
            Lid(.27f, .06f, 26).Move(.72f, .03f, 0).Mirror().Paint(trim));
        for (int i = 0; i < 3; i++) body.Add(Disc(.085f, .06f, .015f, 20).Move((i - 1) * .3f, -.66f, .39f).Paint(i == 1 ? Cream : Pale),
            Box(.7f, .03f, .03f, .01f).Move(0, -.86f - i * .05f, .38f).Paint(Dark));
        foreach (float x in new[] { .66f, -.66f }) foreach (float y in new[] { -.16f, -1.42f }) body.Add(Ball(.035f, 10).Move(x, y, .35f)
            .Metal(Brass));
        var head = Box(.74f, .62f, .6f, .1f).Move(0, .4f, 0).Paint(tin)
            .Add(Eyes(.17f, .1f).Move(0, .47f, .29f), Ringlet(.135f, .022f, 26, 8).Move(.17f, .47f, .3f).Mirror().Metal(Brass),
            Smile(.17f, .075f, .018f).Move(0, .27f, .32f), Disc(.11f, .07f, .02f, 20).Turn(90).Move(.4f, .42f, 0).Mirror().Metal(Brass),
            Lid(.27f, .05f, 26).Move(0, .745f, 0).Paint(trim));
        // The head shares the body's origin at shoulder height, so its solids are drawn with
        // heights counted from the shoulders; "1" at .75 lies just above the lid at .745.
        var toy = new Toy().Part("body", "", P(0, 0, 0), body).Part("head", "body", P(0, 0, 0), head).Part("1", "head", P(0, .75f, 0))
            .Part("2", "body", P(-.72f, .03f, 0)).Part("3", "body", P(.72f, .03f, 0));
        for (int i = 0; i < 2; i++)
        {
            // Gives -1 for i = 0 and 1 for i = 1, so "arm1" with place "4" is on the negative x
            // side and "arm2" with "5" on the positive one.
            float side = i * 2 - 1;
            // Both points are in the body's coordinates and for the positive side only; the
            // mirroring comes later. The two hands differ in height, -.98 against -.7.
            Vector3 elbow = P(1.1f, -1.14f, .12f), hand = P(1.56f, i == 0 ? -.98f : -.7f, .3f);
            // Taking away the shoulder P(.8f, -.3f, 0) turns body coordinates into arm
            // coordinates. Size mirrors only the solid, so the place is multiplied by side as
            // well: for i = 0 the hand is (.76, -.68, .3), mirrored to (-.76, -.68, .3), and with
            // the shoulder at (-.8, -.3, 0) it ends at (-1.56, -.98, .3). A new shoulder must be
            // entered in each of these terms.
            toy.Part($"arm{i + 1}", "body", P(.8f * side, -.3f, 0), Limb(P(0, 0, 0), elbow - P(.8f, -.3f, 0), .13f, .11f, 14).Paint(trim)
                .Add(Ball(.17f, 18).Paint(tin), Ball(.14f, 16).Move(elbow - P(.8f, -.3f, 0)).Metal(Brass),
                    Limb(elbow - P(.8f, -.3f, 0), hand - P(.8f, -.2f, 0), .1f, .09f, 14).Paint(tin),
                    Lid(.27f, .07f, 28).Move(hand - P(.8f, -.3f, 0)).Paint(trim)).Size(side, 1, 1))
                .Part($"{i + 4}", $"arm{i + 1}", (hand - P(.8f, -.3f, 0)) * P(side, 1, 1));
        }
        return toy;
    }

    // ---------------------------------------------------------------- the chimney

    /// <summary>A chimney that has to cough: what flies out comes down on parachutes. It stands on the ground.</summary>
    static Toy Chimney()
    {
        const string brick = "#a9c3bd", joint = "#86a8a4";
        var s = Lathe(30, .02f, (0, -.4f), (.62f, -.4f), (.44f, 3.2f), (.54f, 3.28f), (.54f, 3.5f), (.4f, 3.5f), (.38f, 3.3f), (0, 3.3f))
            .Paint(brick);
        // The wall narrows by .18 over 3.6 of height, which is .02 for each row of .4. The bands
        // shrink by the same step and so stand out about .01 from the wall at every row.
        for (int row = 0; row < 8; row++) s.Add(Band(.56f - row * .02f, .605f - row * .02f, .1f + row * .4f, .13f + row * .4f)
            .Paint(joint));
        s.Add(Band(.5f, .56f, 3.36f, 3.42f).Paint(Cream), Eyes(.18f, .13f).Move(0, 2.76f, .44f),
            Egg(.1f, .12f, .04f, 16).Move(0, 2.38f, .49f).Paint(Ink),
            Tube(.03f, .02f, 8, 1, P(.08f, 2.99f, .44f), P(.2f, 3.05f, .42f), P(.3f, 3.01f, .36f)).Mirror().Paint(Dark),
            Egg(.08f, .05f, .02f, 12).Move(.28f, 2.52f, .41f).Mirror().Paint("#e3a69c"));
        var smoke = new Solid();
        foreach (var (x, y, size) in new[] { (0f, .1f, .3f), (-.26f, .22f, .24f),
            (.27f, .26f, .26f), (.02f, .42f, .28f) }) smoke.Add(Ball(size, 18).Move(x, y, 0));
        // The smoke is a part of its own with its origin at the chimney's mouth, 3.5 up, so it can
        // be moved or scaled from there without the bricks.
        return new Toy().Part("chimney", "", P(0, 0, 0), s).Part("smoke", "chimney", P(0, 3.5f, 0), smoke.Felt("#f3f1ea", .2f));
    }

    // ---------------------------------------------------------------- the mole

    /// <summary>A mole with a lamp on his helmet looks out of his hill, with a lump of gold in his paws.</summary>
    static Solid Mole()
    {
        const string fur = "#6d6479", earth = "#b98a5f", paw = "#e6b0a4";
        var s = Lathe(34, .06f, (0, -.3f), (1.5f, -.3f), (1.2f, .2f), (.8f, .46f), (0, .5f)).Felt(earth, .9f);
        foreach (var (x, z, size) in new[] { (-1.1f, .5f, .2f), (1.2f, .4f, .17f),
            (-.6f, .95f, .15f), (.75f, .85f, .19f) }) s.Add(Egg(size, size * .7f, size, 10).Move(x, .12f, z).Felt("#a2764f", .9f));
        s.Add(Egg(.62f, .78f, .5f, 30).Move(0, .92f, 0).Felt(fur, .25f),
            Egg(.3f, .2f, .24f, 20).Move(0, 1.06f, .46f).Felt("#8b8197", .25f), Ball(.1f, 16).Move(0, 1.12f, .7f).Paint("#e88f93"),
            Eyes(.2f, .1f).Move(0, 1.32f, .4f), Box(.07f, .1f, .03f, .01f).Move(.04f, .9f, .63f).Mirror().Paint(Snow),
            Lathe(30, .02f, (.0f, 1.44f), (.62f, 1.44f), (.6f, 1.5f), (.5f, 1.52f), (.42f, 1.78f),
            (.2f, 1.9f), (0, 1.9f)).Size(1, 1, .9f).Gloss("#e9b94e"), Disc(.13f, .1f, .02f, 20).Move(0, 1.68f, .42f).Paint(Dark), Disc(.1f,
            .04f, .01f, 18).Move(0, 1.68f, .48f).Glow(Lamp));
        // The low count of 7 leaves the ball coarse, which makes it a lump rather than a sphere.
        return s.Add(Ball(.26f, 7).Size(1.15f, .85f, 1).Move(0, .62f, .66f).Gloss(Gold),
            Egg(.17f, .11f, .14f, 14).Move(.3f, .62f, .62f).Mirror().Paint(paw));
    }

    // ---------------------------------------------------------------- the star

    /// <summary>The star of the Grand Revue, in a top hat and a wreath of lamps. It is placed by its middle.</summary>
    static Toy RevueStar()
    {
        // Kept in a variable because the body is cut from it and the lamps follow it; a new star
        // shape changes both together.
        var outline = Outline.Star(5, 1.3f, .74f);
        var s = Cut(outline, .22f, .05f, .16f).Gloss("#f3cd72", .5f)
            .Add(Eyes(.24f, .16f).Move(0, .14f, .1f), Smile(.26f, .14f, .03f).Move(0, -.08f, .14f),
            Egg(.1f, .06f, .02f, 14).Move(.46f, -.06f, .11f).Mirror().Paint("#e9937f"),
            Lathe(26, .02f, (0, 1), (.44f, 1), (.44f, 1.05f), (.28f, 1.07f), (.33f, 1.5f), (0, 1.5f)).Turn(0, 0, -8).Paint(Ink),
            Band(.285f, .31f, 1.08f, 1.17f).Turn(0, 0, -8).Paint(Plum));
        var lamps = new Solid();
        // Three lamps go on each edge at 0, 1/3 and 2/3 of its length. The far corner is left out
        // because the next edge starts there, and a lamp at 1 would double it.
        for (int i = 0; i < outline.Count; i++)
            for (int k = 0; k < 3; k++)
            {
                // The remainder joins the last corner to the first, so the wreath closes. The
                // factor 1.1 pushes it outside the body: a corner 1.3 from the middle has its lamp
                // at 1.43.
                var at = Vector2.Lerp(outline[i], outline[(i + 1) % outline.Count], k / 3f) * 1.1f;
                lamps.Add(Ball(.05f, 8).Move(at.X, at.Y, 0).Glow(Lamp));
            }
        return new Toy().Part("star", "", P(0, 0, 0), s).Part("lamps", "star", P(0, 0, .02f), lamps);
    }
}

/*
 * Builds a cream pie that faces the player and a soda siphon that stands on the ground. The pie is
 * a chain of parts, tin, cream and cherry, each placed relative to the one before; the siphon is a
 * single solid.
 */
namespace Models;

/// <summary>What flies and fizzes at night. The pie shows its cream to the player.</summary>
static class Pies
{
    public static IEnumerable<Model> All =>
    [
        new("pie", Kind.Hanging, Pie),
        new("siphon", Kind.Thing, Siphon),
    ];

    const string Whipped = "#fff4dc";

    public static Toy Pie()
    {
        var p = new Toy().Part("pie", "", P(0, 0, 0),
            Lathe(28, .008f, (0, -.055f), (.15f, -.055f), (.205f, .02f), (.222f, .026f), (.222f, .038f), (.19f, .034f), (0, .02f))
                .Metal(Tin, .22f).Turn(0, 90));
        p.On("pie", Ringlet(.192f, .030f, 40, 6).Bend(at =>
        {
            // Only points further out than .19 are moved, so the crust gets sixteen waves outside
            // and stays round inside. At .222 a wave reaches .222 * 1.055 = .234.
            float r = MathF.Sqrt(at.X * at.X + at.Y * at.Y), more = 1 + .055f * MathF.Sin(MathF.Atan2(at.X,
                at.Y) * 16) * (r > .19f ? 1 : 0);
            return P(at.X * more, at.Y * more, at.Z);
        }).Smooth(80).Move(0, 0, .045f).Paint("#d8914a", roughness: .5f));
        var cream = Lathe(30, 0, (0, .02f), (.176f, .02f), (.184f, .065f), (.15f, .10f), (.132f, .10f), (.138f, .135f), (.10f, .165f),
            (.085f, .165f), (.088f, .19f),
            (.045f, .225f), (0, .24f)).Bend(at =>
        {
            // Five lobes run round the cream, and the term with at.Y shifts them with the height,
            // which twists them. This works about the y axis, so it has to come before the turn.
            float a = MathF.Atan2(at.X, at.Z), r = MathF.Sqrt(at.X * at.X + at.Z * at.Z), more = 1 + .075f * MathF.Sin(a * 5 + at.Y * 30);
            // Points on the axis have no useful angle, so the tip keeps its height.
            return P(at.X * more, at.Y, at.Z * more) + P(0, r > .01f ? .006f * MathF.Sin(a * 5) : 0, 0);
        });
        // Moving back by .02 cancels the joint's own offset.
        p.Part("cream", "pie", P(0, 0, .02f), cream.Smooth(88).Turn(0, 90).Move(0, 0, -.02f).Paint(Whipped, roughness: .6f));
        return p.Part("cherry", "cream", P(0, 0, .20f), Ball(.048f, 16).Move(0, 0, .045f).Gloss(Red, .08f),
            Tube(.006f, .004f, 5, 1, P(0, .01f, .085f), P(.012f, .03f, .115f), P(.04f, .045f, .13f)).Paint(Pine));
    }

    /// <summary>Soda water under pressure: a hit makes it a cloud.</summary>
    public static Toy Siphon()
    {
        var s = Lathe(26, .012f, (0, 0), (.125f, 0), (.135f, .03f), (.135f, .30f), (.12f, .38f), (.06f, .46f), (.055f, .52f), (0, .52f))
            .Gloss("#58bcd6", .06f)
            .Add(Band(.12f, .142f, .02f, .055f).Metal(Brass, .25f), Band(.12f, .142f, .285f, .315f).Metal(Brass, .25f),
                Lathe(20, .008f, (0, .50f), (.07f, .50f), (.072f, .56f), (.05f, .60f), (.05f, .66f), (0, .675f)).Metal(Tin, .15f),
                Tube(.024f, .016f, 10, 1, P(0, .60f, .03f), P(0, .625f, .12f), P(0, .60f, .18f), P(0, .53f, .20f)).Metal(Tin, .15f),
                Tube(.016f, .02f, 8, 1, P(0, .665f, 0), P(0, .70f, -.05f), P(0, .66f, -.14f)).Paint(Red),
                Box(.15f, .15f, .012f, .004f).Wrap(.137f).Move(0, .17f, 0).Paint(Cream), Star(.055f, .012f).Move(0, .17f, .146f)
                    .Paint(Red));
        // The heights are scattered without chance: i * 37 % 19 gives 0, 18, 17 and so on down to
        // 8, thus .10 to .28. The angles run from 70 to 290 degrees and leave the label in front
        // free.
        for (int i = 0; i < 12; i++) s.Add(Ball(.011f + i % 3 * .004f, 8).Move(0, .10f + i * 37 % 19 * .01f, .134f).Turn(70 + i * 20)
            .Glow("#dff6ff"));
        return s;
    }
}

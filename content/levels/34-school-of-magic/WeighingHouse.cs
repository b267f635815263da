using static System.MathF;

namespace Models;

/// <summary>Level 340: an examination with eight scales, and one for the friend.</summary>
public sealed class WeighingHouse : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("weighing-house", Kind.Thing, House) { Finest = .5f },
        new("ninth-scale", Kind.Thing, NinthScale) { Finest = .6f },
    ];

    /// <summary>Height of a row, of the board before it, and half the distance between two riders, and of a column from the middle.</summary>
    const float Row = 1.04f, Board = .55f, Beam = .74f, Column = 1.42f;

    const string Wall = "#e6dac0", Iron = "#46507e";

    /// <summary>
    /// A cabinet, 5.8 wide and 4.5 high, with eight scales: "beam1" carries "1" and "2", "beam2" carries "3" and "4", from the upper left one on. Who is down is behind a board, before which are a beam, its pans and a clock. The
    /// headmistress sits on its top, with a gavel, beside a "bell". It stands on the floor.
    /// </summary>
    static Toy House()
    {
        var s = Box(5.7f, 4.4f, .08f, .02f).Move(0, 2.3f, -.5f).Paint(Wall)
            .Add(Box(.14f, 4.5f, 1, .03f).Move(2.86f, 2.25f, -.05f).Mirror().Wood(Walnut),
            Box(.12f, 4.3f, .95f, .02f).Move(0, 2.25f, -.05f).Wood(Walnut), Box(6.1f, .2f, 1.15f, .03f).Move(0, 4.48f, -.02f).Wood(Walnut),
            Box(5.9f, .26f, 1.1f, .03f).Move(0, .13f, 0).Wood(Walnut), Box(5.6f, .7f, .9f, .03f).Move(0, -.3f, 0).Paint("#8d86a4"));
        for (int i = 0; i < 8; i++)
        {
            float x = i % 2 == 0 ? -Column : Column, y = .26f + (3 - i / 2) * Row;
            s.Add(Box(2.74f, Board, .06f, .015f).Move(x, y + Board / 2, .46f).Paint(Wall),
                Box(2.7f, .06f, .9f, .01f).Move(x, y, -.04f).Wood(Oak),
                Cut([new(-.34f, 0), new(.34f, 0), new(.14f, .2f), new(-.14f, .2f)], .1f, .015f).Move(x, y + .02f, .6f).Paint(Iron),
                Disc(.24f, .06f, .015f, 32).Move(x, y + .31f, .7f).Paint(Iron),
                Disc(.2f, .07f, .01f, 30).Move(x, y + .31f, .71f).Paint(Snow),
                Placards.Line(.022f, Ink, (0, .14f), (0, 0), (.1f, 0)).Turn(0, 0, i * 47).Move(x, y + .31f, .72f));
        }
        var toy = new Toy().Part("house", "", P(0, 0, 0), s);
        for (int i = 0; i < 8; i++)
        {
            string beam = $"beam{i + 1}";
            toy.Part(beam, "house", P(i % 2 == 0 ? -Column : Column, .26f + (3 - i / 2) * Row + .26f, 0),
                Limb(P(-Beam, -.04f, -.1f), P(Beam, -.04f, -.1f), .03f, .03f, 8).Metal(Brass, .2f),
                Limb(P(-Beam, -.08f, .6f), P(Beam, -.08f, .6f), .05f, .05f, 8).Paint(Iron));
            foreach (int x in new[] { -1, 1 }) toy.Part($"{i * 2 + (x < 0 ? 1 : 2)}", beam, P(x * Beam, 0, 0),
                Lid(.24f, .04f, 20).Metal(Brass, .2f), Lathe(24, .01f, (0, -.14f), (.16f, -.12f),
                (.32f, .02f), (.3f, .03f), (0, 0)).Size(1, 1, .4f).Move(0, 0, .62f).Gloss("#e0a02e", .3f));
        }
        toy.Part("bell", "house", P(1.5f, 5.2f, .1f), Lathe(26, .02f, (.3f, -.42f), (.34f, -.42f), (.22f, -.1f), (.1f, 0), (0, .02f),
            (0, -.04f), (.2f, -.14f), (.3f, -.42f)).Metal(Brass, .2f), Ball(.07f, 12).Move(0, -.4f, 0).Metal(Steel));
        toy.On("house", Limb(P(1.5f, 5.3f, .1f), P(1.05f, 4.5f, .1f), .04f, .05f, 8).Wood(Walnut),
            Limb(P(1.5f, 5.3f, .1f), P(1.95f, 4.5f, .1f), .04f, .05f, 8).Wood(Walnut));
        SchoolOfMagic.AddOwl(toy, "house", P(0, 4.56f, .1f), .8f, pointer: false);
        return toy.On("owl-wing1", Limb(P(-.06f, -.5f, .16f), P(-.5f, -.1f, .26f), .03f, .03f, 8).Wood(Oak),
            Limb(P(-.64f, -.2f, .28f), P(-.4f, .03f, .26f), .09f, .09f, 14).Wood(Walnut));
    }

    /// <summary>A pair of scales with a feather on the right, which is heavier than whoever sits on the left, .9 above the floor.</summary>
    static Toy NinthScale()
    {
        const float tilt = .16f;
        var s = Lathe(24, .02f, (0, 0), (.36f, 0), (.3f, .1f), (.08f, .18f), (.06f, 2), (0, 2.06f)).Metal(Brass, .2f)
            .Add(Limb(P(-.86f, 1.9f + tilt, 0), P(.86f, 1.9f - tilt, 0), .045f, .045f, 10).Metal(Brass, .2f),
            Ball(.1f, 14).Move(0, 1.96f, 0).Metal(Brass, .2f));
        foreach (int x in new[] { -1, 1 })
        {
            float top = 1.9f - x * tilt, y = x < 0 ? .9f : .5f;
            s.Add(Lathe(28, .015f, (0, -.06f), (.3f, -.05f), (.42f, .02f), (.4f, .03f), (.28f, -.01f), (0, -.02f)).Move(x * .86f, y, 0)
                .Metal(Brass, .2f));
            foreach (int side in new[] { -1, 1 }) s.Add(Limb(P(x * .86f, top, 0), P(x * .86f + side * .4f, y, 0), .01f, .01f, 5)
                .Paint(Cream));
        }
        return s.Add(Egg(.06f, .34f, .02f, 16).Turn(0, 0, -62).Move(.86f, .6f, .05f).Felt(Snow, .6f),
            Tube(.012f, .008f, 6, 1, P(.5f, .5f, .08f), P(.86f, .6f, .08f), P(1.18f, .78f, .08f)).Paint("#b7c2d4"));
    }
}

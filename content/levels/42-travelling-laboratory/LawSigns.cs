using static Models.Placards;

namespace Models;

/// <summary>The hedgehog's blackboard has no room left, so mice and hares hold his laws.</summary>
public sealed class LawSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("law-sign-2", Kind.Thing, () => Held(1, (Light(isHidden: false).Not(), 1), (Light(isHidden: true).Put(Sight(RedPen).Move(0, 0, .16f), 0, -.02f, .9f).Put(Tick(), .34f, .34f, .55f), 1))) { Finest = .56f },
        new("law-sign-5", Kind.Thing, () => HeldByHare(1, (Hung("#d8c8a8").Not(), .9f), (Hung(Ink).Now(0, -.1f), .9f))) { Finest = .56f },
        new("law-sign-7", Kind.Thing, () => Held(1, (Swings(.26f).Not(), 1), (Swings(.04f).Now(0, -.14f), 1))) { Finest = .56f },
        new("law-sign-10", Kind.Thing, () => HeldByHare(1, (Tea(0).Not(), 1), (Tea(34).Now(.26f, 0, .6f), 1))) { Finest = .56f },
        new("law-sign-8", Kind.Thing, () => HeldByHare(1, (Rubbed(isNear: false).Not(1.1f), 1.1f), (Rubbed(isNear: true).Put(Sight(RedPen), .16f, .04f, .85f).Put(Tick(), .42f, .34f, .55f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>A lamp beside bottles, or hidden by a row of them.</summary>
    static Solid Light(bool isHidden)
    {
        var s = Disc(.28f, .04f, .01f, 32).Paint(isHidden ? "#a89a78" : "#ffd23c");
        if (isHidden) return s.Put(Bottle("#c8342c"), .18f, .1f, .8f).Put(Bottle("#3f9f5c").Move(0, 0, .08f), .06f, .03f, .9f).Put(Bottle().Move(0, 0, .16f), -.08f, -.05f);
        for (int i = 0; i < 8; i++)
            if (i != 1) s.Add(Line(.025f, "#e0a020", (.34f * MathF.Cos(i * .785f), .34f * MathF.Sin(i * .785f)), (.46f * MathF.Cos(i * .785f), .46f * MathF.Sin(i * .785f))));
        return s.Put(Bottle("#c8342c"), -.34f, -.12f, .62f).Put(Bottle("#3f9f5c"), -.02f, -.16f, .62f).Put(Bottle(), .3f, -.12f, .62f);
    }

    static Solid Hung(string cord) => Line(.035f, cord, (0, .5f), (0, .1f)).Put(Hive(), 0, -.22f, .8f);

    /// <summary>Three bottles on long and short strings, apart by so much.</summary>
    static Solid Swings(float apart)
    {
        string[] paints = ["#c8342c", "#3f9f5c", "#2f7fc4"];
        var s = Line(.04f, "#8b6553", (-.44f, .44f), (.44f, .44f));
        for (int i = -1; i <= 1; i++)
        {
            float x = i * apart, y = apart > .1f ? -.16f + i * .1f : -.14f;
            s.Add(Line(.016f, Ink, (0, .44f), (x, y + .2f))).Put(Bottle(paints[i + 1]), x, y, .62f);
        }
        return s;
    }

    /// <summary>Somebody before a round target, upright or leaning aside by so many degrees.</summary>
    static Solid Tea(float leans) => Disc(.44f, .03f, .01f, 40).Paint("#c49a68").Put(Plate(), -.28f, 0, .34f).Put(Plate(), .28f, 0, .34f)
        .Put(Friend().Turn(0, 0, leans), leans > 0 ? -.16f : 0, -.06f, .95f);

    /// <summary>A vase on a string: it swings, or leans over to a balloon that has been rubbed.</summary>
    static Solid Rubbed(bool isNear)
    {
        var s = Line(.04f, "#8b6553", (-.46f, .44f), (.3f, .44f));
        if (!isNear) return s.Add(Line(.018f, Ink, (-.1f, .44f), (-.1f, .12f)), Line(.028f, Ink, (-.42f, .08f), (-.46f, -.08f), (-.4f, -.22f)), Line(.028f, Ink, (.22f, .08f), (.26f, -.08f), (.2f, -.22f)))
            .Put(Vase(), -.1f, -.1f, .65f);
        s.Add(Line(.018f, Ink, (-.1f, .44f), (.08f, .2f))).Put(Vase().Turn(0, 0, 34), .16f, .04f, .65f).Put(Balloon("#e88aa8"), .24f, -.34f, .62f);
        foreach (int i in new[] { -1, 1 }) s.Add(Line(.022f, "#e0a020", (.24f + i * .22f, -.32f), (.24f + i * .28f, -.26f), (.24f + i * .25f, -.2f), (.24f + i * .32f, -.13f)));
        return s;
    }
}

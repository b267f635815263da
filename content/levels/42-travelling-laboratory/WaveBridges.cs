using static System.MathF;

namespace Models;

/// <summary>Levels 411 and 418: a hedgehog shakes one bridge, and rubs a balloon below another one.</summary>
public sealed class WaveBridges : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("wave-bridge", Kind.Thing, Shaken) { Finest = .6f },
        new("wave-board", Kind.Thing, static () => Blackboard()) { Finest = .7f },
        new("static-stage", Kind.Thing, Rubbed) { Finest = .6f },
        new("static-hair", Kind.Hanging, static () => Hair()) { Finest = .7f },
        new("static-hat", Kind.Hanging, FloatingHat) { Finest = .7f },
    ];

    const string Line = "#e8d2a4", Knot = "#b98a55";

    /// <summary>
    /// Planks "1" to as many as there are, and from each to the next "rope0" and so on, which clips turn and stretch. It is built straight, and placed by the middle between its ends.
    /// </summary>
    static Toy AddBridge(Toy toy, string parent, Vector3 at, int planks, float half)
    {
        float gap = 2 * half / (planks + 1);
        toy.Part("span", parent, at, Limb(P(half, -.02f, -.28f), P(half, -.02f, .28f), .05f, .05f, 10).Mirror().Wood(Oak));
        for (int i = 0; i <= planks; i++)
            toy.Part($"rope{i}", "span", P(i * gap - half, 0, 0),
                Limb(P(0, -.03f, .22f), P(gap, -.03f, .22f), .024f, .024f, 6).Paint(Line),
                Limb(P(0, -.03f, -.22f), P(gap, -.03f, -.22f), .024f, .024f, 6).Paint(Line),
                Limb(P(0, .4f, -.24f), P(gap, .4f, -.24f), .016f, .016f, 6).Paint(Line));
        for (int i = 1; i <= planks; i++)
            toy.Part($"{i}", "span", P(i * gap - half, 0, 0), Box(gap * .82f, .06f, .56f, .018f).Move(0, -.03f, 0).Wood(i % 2 == 0 ? Oak
                : Plank), Ball(.035f, 8).Move(0, -.01f, .25f).Paint(Knot),
                Limb(P(0, 0, -.24f), P(0, .42f, -.24f), .014f, .014f, 6).Paint(Knot));
        return toy;
    }

    // ---------------------------------------------------------------- 411: standing waves

    /// <summary>
    /// The professor stands at the left end of a bridge of nine planks, 3 wide, and shakes it. Five test tubes on his spines have trays, "b1" to "b5". It is placed by the middle between the bridge's ends, and its towers go on below the ground.
    /// </summary>
    static Toy Shaken()
    {
        const float half = 1.5f;
        var tower = Box(1.1f, 4, .8f, .03f).Move(0, -2.6f, 0).Paint(Pale).Add(Box(1.24f, .1f, .94f, .03f).Move(0, -.58f, 0).Wood(Oak));
        for (int i = 0; i < 4; i++) tower.Add(Box(1.14f, .05f, .84f, .01f).Move(0, -1 - i * .5f, 0).Paint(Shade));
        var toy = new Toy().Part("site", "", P(0, 0, 0), tower.Copy().Move(-2.15f, 0, 0), tower.Move(2.1f, 0, 0),
            Limb(P(half + .1f, -.5f, -.2f), P(half + .1f, .6f, -.2f), .05f, .05f, 10).Wood(Walnut));
        AddBridge(toy, "site", P(0, 0, 0), 9, half);
        TravellingLaboratory.AddProfessor(toy, "site", P(-2.15f, -.53f, 0), .92f, P(.42f, -.12f, .36f), P(.38f, -.18f, .1f));
        for (int i = 0; i < 5; i++)
        {
            float a = (i - 2) * 21 * Tau / 360;
            var at = P(Sin(a) * .92f, Cos(a) * .92f, -.12f) * .92f;
            toy.Part($"b{i + 1}", "prof-head", at, Lid(.13f, .03f, 18).Wood(Oak));
        }
        return toy;
    }

    /// <summary>A blackboard, 3.5 wide and 1.3 high above its placing: a wave, and rings round the two places that never move. They are as far apart as on the bridge.</summary>
    static Solid Blackboard()
    {
        var s = Box(3.6f, 1.3f, .08f, .02f).Move(0, .65f, 0).Paint(TravellingLaboratory.Slate, roughness: .9f)
            .Add(Box(3.76f, .1f, .14f, .02f).Move(0, 0, .02f).Wood(Oak), Box(3.76f, .1f, .14f, .02f).Move(0, 1.32f, .02f).Wood(Oak),
            Box(.1f, 1.4f, .14f, .02f).Move(1.84f, .66f, .02f).Mirror().Wood(Oak),
            Limb(P(1.5f, 0, -.1f), P(1.6f, -5, -.1f), .06f, .06f, 8).Mirror().Wood(Walnut));
        for (int way = -1; way <= 1; way += 2)
        {
            Vector3[] path = [.. Enumerable.Range(0, 49)
                .Select(i => P(i / 48f * 3.24f - 1.62f, .66f + way * .4f * Shape(i / 48f * 10), .055f))];
            if (way > 0) s.Add(Tube(.028f, .028f, 6, 1, path).Paint(TravellingLaboratory.Chalk));
            else for (int i = 0; i < 48; i += 2) s.Add(Limb(path[i], path[i + 1], .014f, .014f, 5).Paint(TravellingLaboratory.Chalk));
        }
        foreach (int x in new[] { -1, 1 })
            s.Add(Ringlet(.2f, .035f, 28, 8).Move(x * .648f, .66f, .07f).Paint(Sun),
                Limb(P(x * .648f, .4f, .07f), P(x * .648f, -.2f, .1f), .025f, .025f, 6).Paint(Sun),
                Cut([new(-.09f, .12f), new(.09f, .12f), new(0, 0)], .03f, .004f).Size(1.5f).Move(x * .648f, -.34f, .1f).Paint(Sun));
        return s;

        // A bow, one the other way between the third and the seventh plank, and another bow.
        static float Shape(float at) => at < 3 ? Sin(at / 3 * PI) : at < 7 ? -Sin((at - 3) / 4 * PI) : Sin((at - 7) / 3 * PI);
    }

    // ---------------------------------------------------------------- 418: a balloon that has been rubbed

    /// <summary>
    /// A bridge of seven planks, 4.6 wide, between two posts, and threads "t1" to "t4" above it. The professor carries a "balloon" below it. It stands on the stage, and the bridge's ends are at 2.9.
    /// </summary>
    static Toy Rubbed()
    {
        const float half = 2.3f;
        var toy = new Toy().Part("site", "", P(0, 0, 0), Limb(P(half, 0, 0), P(half, 4.1f, 0), .07f, .06f, 10).Mirror().Wood(Walnut),
            Limb(P(-half - .1f, 4.05f, -.3f), P(half + .1f, 4.05f, -.3f), .05f, .05f, 10).Wood(Walnut),
            Ball(.09f, 12).Move(half, 4.14f, 0).Mirror().Metal(Brass));
        AddBridge(toy, "site", P(0, 2.9f, 0), 7, half);
        for (int i = 0; i < 4; i++) toy.Part($"t{i + 1}", "site", P((i - 1.5f) * 1.12f, 4.05f, -.3f),
            Limb(P(0, 0, 0), P(0, -.3f, 0), .012f, .012f, 5).Paint(Line));
        TravellingLaboratory.AddProfessor(toy, "site", P(0, .16f, .4f), .86f, P(-.2f, .5f, .3f), P(.2f, .5f, .3f));
        // on tiptoe, with one foot lifted
        toy.On("prof", Limb(P(-.12f, .14f, 0), P(-.12f, -.02f, .02f), .07f, .06f, 10).Add(Limb(P(.12f, .16f, .1f),
            P(.14f, .06f, .42f), .07f, .06f, 10)).Felt("#5f7f9e", .4f),
            Egg(.08f, .13f, .09f, 16).Turn(0, 20).Move(-.12f, -.07f, .06f).Add(Egg(.09f, .07f, .17f, 16).Turn(0, -28)
                .Move(.14f, .08f, .54f)).Gloss(Ink, .3f));
        var balloon = Egg(.6f, .68f, .56f, 32).Gloss("#c8b6d8", .15f)
            .Add(Eyes(.2f, .13f).Move(0, .1f, .5f), Tube(.022f, .022f, 6, 1, P(-.14f, -.2f, .53f), P(-.07f, -.15f, .54f),
            P(0, -.21f, .54f), P(.07f, -.15f, .54f), P(.14f, -.2f, .53f)).Paint(Ink),
            Limb(P(.1f, .36f, .48f), P(.28f, .3f, .47f), .02f, .02f, 6).Mirror().Paint(Ink),
            Lathe(10, .01f, (0, -.78f), (.08f, -.78f), (.03f, -.66f), (0, -.66f)).Gloss("#b09cc4", .2f));
        for (int i = 0; i < 7; i++)             // whatever is rubbed, crackles
        {
            float a = (i - 3) * .42f;
            Vector3 At(float far, float aside) => P(Sin(a + aside) * far, Cos(a + aside) * far * 1.08f, .1f);
            balloon.Add(Tube(.016f, .008f, 5, 1, At(.7f, 0), At(.8f, .07f), At(.84f, -.05f), At(.98f, .02f)).Glow("#fff2b0"));
        }
        return toy.Part("balloon", "prof", P(0, 2.02f, .3f) * .86f, balloon);
    }

    /// <summary>Hair that stands on end, .8 wide, for a head around its middle.</summary>
    static Solid Hair()
    {
        var s = new Solid();
        for (int i = 0; i < 17; i++)
        {
            float a = (i - 8) * .2f, z = i % 3 * .06f - .06f;
            s.Add(Tube(.016f, .006f, 5, 1, P(Sin(a) * .16f, Cos(a) * .16f, z), P(Sin(a) * .3f, Cos(a) * .32f, z),
                P(Sin(a + .08f) * (.42f + i % 2 * .08f), Cos(a + .08f) * (.44f + i % 2 * .08f), z)).Felt("#b5713c", .3f));
        }
        return s;
    }

    /// <summary>The toymaker's hat, a hand above the hook on which it should hang. It is placed by the hook.</summary>
    static Toy FloatingHat() => new Toy().Part("hook", "", P(0, 0, 0), Limb(P(0, 0, 0), P(0, -3.4f, 0), .045f, .06f, 8).Wood(Oak),
        Tube(.025f, .025f, 8, 1, P(0, -.1f, 0), P(.14f, -.12f, 0), P(.2f, 0, 0)).Metal(Brass))
        .Part("hat", "hook", P(0, .34f, 0), Stands.TopHat());
}

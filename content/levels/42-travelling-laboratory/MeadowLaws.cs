using static System.MathF;

namespace Models;

/// <summary>Levels 415 to 417: gravity has the day off, a bath tub runs over, and pendulums meet.</summary>
public sealed class MeadowLaws : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("weightless", Kind.Thing, Weightless) { Finest = .6f },
        new("straw-basket", Kind.Thing, static () => Straw(new Solid(), 0)) { Finest = .7f },
        new("hive-floating", Kind.Thing, Hive) { Finest = .7f },
        new("brim-tub", Kind.Thing, Tub) { Finest = .5f },
        new("flamingo-pendulum", Kind.Thing, Flamingos) { Finest = .5f },
    ];

    const string Hide = "#9fb4c4", Inside = "#d9b3b3", Feather = "#e3b4b0", Wing = "#d29a9a";

    // ---------------------------------------------------------------- 415: gravity has the day off

    /// <summary>Where things float, in metres, and the peg on the ground where each one's string begins. The eighth has the black one.</summary>
    static readonly (float X, float Y, float Z, float Peg)[] strings =
    [
        (-1.1f, 2.2f, 0, -.7f), (-1.45f, 3, .1f, -1.7f), (-.42f, 2.3f, 0, -1.3f), (-.2f, 3.1f, .1f, .9f), (.5f, 2.35f, 0, -.3f),
            (1.05f, 3.05f, .1f, .4f), (1.6f, 2.25f, 0, 1.9f),
        (0, 1.55f, 0, 1.4f),
        (-1.3f, 3.85f, .3f, -1), (-.6f, 3.75f, .3f, -.1f), (1.3f, 3.75f, .3f, 1.1f), (.35f, 3.9f, .3f, 1.65f), (-1.25f, 1.4f, -.2f, -1.5f),
            (.68f, 1.5f, -.2f, -.35f),
    ];

    /// <summary>
    /// Fourteen strings, "1" to "14", each with something at its upper end: "8" has the black one. The professor clings to a chair, "chair", with his feet up. It stands on the ground, 5 wide and 4 high.
    /// </summary>
    static Toy Weightless()
    {
        var toy = new Toy().Part("meadow", "", P(0, 0, 0));
        for (int i = 0; i < strings.Length; i++)
        {
            var (x, y, z, peg) = strings[i];
            bool isBlack = i == 7;
            var down = P(peg - x, -y, .25f - z);
            toy.On("meadow", Limb(P(peg, -.1f, .25f), P(peg, .16f, .25f), .045f, .05f, 8).Wood(isBlack ? "#3a3440" : Oak),
                Ball(.055f, 10).Move(peg, .17f, .25f).Paint(isBlack ? Ink : Shade));
            // It goes on below the ground, because all of them sink at times.
            float thick = isBlack ? .045f : .015f;
            toy.Part($"{i + 1}", "meadow", P(x, y, z), Tube(thick, thick, 6, 1, [.. Enumerable.Range(0, 21).Select(static k => k / 20f)
                .Select(t => down * (1.15f * t) + P(Sin(t * 12 + i) * .08f * Min(1, t * 4), 0, 0))]).Paint(isBlack ? Ink : Cream));
            if (!isBlack) continue;
            // whose string that is: honey stands at its end
            toy.On("meadow", Lathe(24, .03f, (0, 0), (.2f, 0), (.27f, .12f), (.25f, .3f), (.19f, .36f), (.22f, .42f), (0, .42f))
                .Move(peg + .05f, 0, .5f).Gloss("#b9673a", .25f),
                Egg(.21f, .05f, .21f, 18).Move(peg + .05f, .42f, .5f).Gloss("#ffbe2e", .1f),
                Egg(.06f, .13f, .03f, 10).Move(peg + .12f, .32f, .73f).Gloss("#ffbe2e", .1f));
            for (int k = 0; k < 7; k++)         // they are angry
                toy.On($"{i + 1}", Creatures.Bee().Size(1.5f).Turn(k * 50, k % 3 * 20 - 20)
                    .Move(.42f * Sin(k * .9f), .25f + .38f * Cos(k * .9f), .2f));
        }
        var chair = Box(.5f, .06f, .46f, .02f).Wood(Oak).Add(Box(.5f, .62f, .05f, .02f).Move(0, .3f, -.22f).Wood(Oak));
        foreach (float z in new[] { -.19f, .19f }) chair.Add(Limb(P(.21f, 0, z), P(.22f, -.5f, z), .03f, .025f, 8).Mirror().Wood(Oak));
        toy.Part("chair", "meadow", P(-2.05f, 1.25f, .2f), chair, Limb(P(0, 0, 0), P(0, -1.7f, 0), .02f, .02f, 6).Paint(Cream));
        return TravellingLaboratory.AddProfessor(toy, "chair", P(0, 1.95f, .05f), .8f, P(-.04f, .5f, .16f), P(.04f, .5f, .16f));
    }

    /// <summary>Rings of straw, .55 high, as a hive has them.</summary>
    static Solid Straw(Solid s, float at)
    {
        float[] straw = [.20f, .255f, .27f, .245f, .18f, .09f];
        for (int i = 0; i < straw.Length; i++) s.Add(Ringed(straw[i], i).Move(0, at + .05f + i * .088f, 0));
        return s.Add(Disc(.062f, .04f, .01f, 16).Move(0, at + .188f, .262f).Paint(Ink),
            Ringlet(.068f, .018f, 16, 6).Move(0, at + .188f, .27f).Paint(Walnut));
    }

    static Solid Ringed(float radius, int ring) => Lathe(20, .038f, (0, -.05f), (radius, -.05f), (radius, .05f), (0, .05f))
        .Felt(ring % 2 == 0 ? "#e8b04a" : "#dca03c");

    /// <summary>A hive without its bough, placed by its lowest ring. Its joints are those of any hive.</summary>
    static Toy Hive()
    {
        float[] straw = [.20f, .255f, .27f, .245f, .18f, .09f];
        var hive = new Toy().Part("post", "", P(0, 0, 0)).Part("hive", "post", P(0, .72f, 0));
        for (int i = 0; i < straw.Length; i++) hive.Part("ring" + i, "hive", P(0, -.67f + i * .088f, 0), Ringed(straw[i], i));
        return hive.On("ring1", Disc(.062f, .04f, .01f, 16).Move(0, .05f, .262f).Paint(Ink),
            Ringlet(.068f, .018f, 16, 6).Move(0, .05f, .27f).Paint(Walnut));
    }

    // ---------------------------------------------------------------- 416: a full bath tub

    /// <summary>
    /// A tub on lion's feet, 2.2 wide, on a podium. "frog", "cow" and "elephant" get into it, and what runs over lifts "1" and "3" over its left side and "2" and "4" over its right one. The professor watches from a ladder. It stands on the ground, and its brim is at 1.9.
    /// </summary>
    static Toy Tub()
    {
        var s = Lathe(36, .03f, (0, .55f), (.7f, .6f), (1, 1), (1.1f, 1.8f), (1.18f, 1.86f), (1.16f, 1.94f), (1.04f, 1.9f),
            (.95f, 1.7f), (0, 1.7f)).Size(1, 1, .6f).Gloss("#e9e6da", .2f).Add(
            Lathe(34, .02f, (0, 1.7f), (1.02f, 1.7f), (1.02f, 1.86f), (0, 1.88f)).Size(1, 1, .58f).Gloss("#9fcbd6", .1f),
            Ringlet(1.14f, .05f, 44, 8).Turn(0, 90).Size(1, 1, .6f).Move(0, 1.92f, 0).Metal(Brass, .2f),
            Egg(.16f, .12f, .2f, 14).Move(.62f, .34f, .3f).Mirror().Metal(Brass, .2f),
            Limb(P(.6f, .4f, .26f), P(.7f, .76f, .2f), .09f, .12f, 10).Mirror().Metal(Brass, .2f), Eyes(.26f, .14f).Move(0, 1.34f, .62f),
            Smile(.2f, .09f, .03f).Move(0, 1.1f, .6f),
            Egg(.1f, .06f, .04f, 12).Move(.5f, 1.14f, .54f).Mirror().Paint(Cheek),
            Lathe(36, .03f, (0, -.6f), (1.5f, -.6f), (1.4f, .22f), (0, .24f)).Size(1, 1, .6f).Paint(Pale));
        for (int i = -1; i <= 1; i += 2) s.Add(Limb(P(1.5f + i * .16f, 0, -.35f), P(1.5f + i * .16f, 2.1f, -.5f), .04f, .04f, 8).Wood(Oak));
        for (int i = 0; i < 6; i++) s.Add(Limb(P(1.34f, .3f + i * .33f, -.38f - i * .02f),
            P(1.66f, .3f + i * .33f, -.38f - i * .02f), .03f, .03f, 6).Wood(Plank));
        var toy = new Toy().Part("tub", "", P(0, 0, 0), s);
        TravellingLaboratory.AddProfessor(toy, "tub", P(1.85f, .05f, .5f), .82f, P(-.3f, .4f, .2f), P(.3f, -.3f, .16f));
        toy.Part("frog", "tub", P(0, 1.9f, 0), Frog()).Part("cow", "tub", P(-1.85f, 0, -1), Cow())
            .Part("elephant", "tub", P(-.25f, .45f, -2), Elephant());
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "tub", P(i % 2 == 0 ? 1.2f : -1.2f, 1.9f, .2f), Foam());
        return toy;
    }

    /// <summary>What runs over, 1.3 wide. It carries things at 0.</summary>
    static Solid Foam()
    {
        var s = new Solid();
        foreach (var (x, y, r) in new[] { (-.5f, -.12f, .15f), (-.24f, -.17f, .2f), (.08f, -.16f, .19f), (.36f, -.15f, .19f),
            (.58f, -.1f, .12f), (-.1f, -.32f, .14f), (.2f, -.34f, .12f) }) s.Add(Ball(r, 10).Move(x, y, 0).Gloss("#dcedf0", .15f));
        return s;
    }

    static Solid Frog() => Egg(.3f, .3f, .26f, 24).Move(0, .18f, 0).Gloss("#a9c48f", .3f)
        .Add(Ball(.11f, 14).Move(.15f, .46f, .06f).Mirror().Gloss("#a9c48f", .3f), Eyes(.15f, .085f).Move(0, .48f, .13f),
        Smile(.17f, .06f, .018f).Move(0, .24f, .25f), Egg(.2f, .18f, .06f, 16).Move(0, .1f, .22f).Paint("#dfe3bd"),
        Limb(P(.24f, .2f, .1f), P(.5f, .42f, .12f), .05f, .045f, 8).Mirror().Gloss("#a9c48f", .3f),
        Egg(.24f, .06f, .2f, 18).Move(0, .58f, .02f).Paint("#d6c4d8"));

    /// <summary>A cow in a bathing cap, 1.8 high.</summary>
    static Solid Cow()
    {
        var s = Egg(.48f, .54f, .38f, 28).Move(0, .62f, 0).Felt(Cream, .4f)
            .Add(Egg(.34f, .3f, .28f, 24).Move(0, 1.34f, .1f).Felt(Cream, .4f),
            Egg(.25f, .16f, .14f, 20).Move(0, 1.2f, .34f).Felt(Inside, .4f), Ball(.03f, 8).Move(.09f, 1.22f, .46f).Mirror().Paint(Walnut),
            Eyes(.13f, .08f).Move(0, 1.44f, .34f), Limb(P(.26f, .3f, .06f), P(.28f, 0, .1f), .12f, .11f, 10).Mirror().Felt(Cream, .4f),
            Egg(.13f, .07f, .15f, 12).Move(.28f, .05f, .13f).Mirror().Paint(Walnut),
            Limb(P(.42f, .86f, .08f), P(.62f, .56f, .24f), .09f, .08f, 10).Mirror().Felt(Cream, .4f),
            Egg(.15f, .07f, .05f, 12).Turn(0, 0, -20).Move(.42f, 1.38f, .02f).Mirror().Felt("#a08878", .4f),
            Egg(.33f, .18f, .28f, 24).Move(0, 1.56f, .04f).Gloss("#c9b3cf", .3f),
            Band(.28f, .33f, 1.47f, 1.53f).Size(1, 1, .86f).Move(0, 0, .05f).Paint(Coat));
        foreach (var (x, y, r) in new[] { (-.3f, .8f, .16f), (.22f, .52f, .19f), (-.16f, .36f, .12f) }) s.Add(Egg(r, r * .8f, .06f, 14)
            .Move(x, y, .33f - Abs(x) * .24f).Felt("#a08878", .4f));
        return s;
    }

    const string Coat = TravellingLaboratory.Coat;

    /// <summary>An elephant with a bath towel, who holds his nose, 2.6 high.</summary>
    static Solid Elephant()
    {
        var s = Egg(.86f, .9f, .64f, 34).Move(0, 1, 0).Felt(Hide, .4f).Add(Egg(.6f, .6f, .2f, 24).Move(0, .92f, .5f).Felt("#b9cad6", .4f),
            Egg(.52f, .48f, .44f, 30).Move(0, 2.08f, .14f).Felt(Hide, .4f), Eyes(.2f, .12f).Move(0, 2.2f, .52f),
            Lathe(20, .03f, (0, 0), (.27f, 0), (.23f, .5f), (0, .52f)).Move(.42f, 0, .1f).Mirror().Felt(Hide, .4f),
            Egg(.44f, .48f, .06f, 24).Move(.74f, 2.06f, -.04f).Mirror().Felt(Hide, .4f),
            Egg(.32f, .36f, .05f, 20).Move(.74f, 2.05f, .01f).Mirror().Felt(Inside, .4f),
            Tube(.16f, .08f, 14, 1, P(0, 2, .5f), P(0, 1.7f, .74f), P(.02f, 1.36f, .8f), P(.16f, 1.22f, .86f)).Felt(Hide, .4f),
            Tube(.14f, .12f, 12, 1, P(.74f, 1.46f, .16f), P(.66f, 1.2f, .6f), P(.2f, 1.4f, .86f)).Felt(Hide, .4f),
            Tube(.14f, .12f, 12, 1, P(-.74f, 1.46f, .16f), P(-.98f, 1.1f, .3f), P(-.9f, .8f, .5f)).Felt(Hide, .4f),
            Egg(.1f, .06f, .04f, 12).Move(.32f, 1.96f, .5f).Mirror().Paint(Cheek),
            Egg(.42f, .2f, .36f, 24).Move(0, 2.5f, .08f).Gloss("#d8cfa6", .3f),
            Band(.68f, .72f, .5f, .9f).Size(1.2f, 1, .92f).Felt(Coat, .5f));
        for (int i = -1; i <= 1; i++) s.Add(Ball(.06f, 10).Move(.42f + i * .13f, .07f, .33f - .03f * Abs(i)).Mirror().Paint(Cream));
        return s;
    }

    // ---------------------------------------------------------------- 417: pendulums

    /// <summary>
    /// Two flamingos hold a yoke in their beaks, 4.6 wide. Eleven strings hang from it in three rows that lead away from the player, "p1" to "p4", "p5" to "p8" and "p9" to "p11", and all end at the height of his eyes. "back1" and "back2" are places on the birds, and "foot1" and "foot2" their
    /// second legs. It stands on the ground.
    /// </summary>
    static Toy Flamingos()
    {
        var yoke = Limb(P(-1.75f, 4.06f, .2f), P(1.75f, 4.06f, .2f), .05f, .05f, 10).Wood(Oak);
        var toy = new Toy().Part("yoke", "", P(0, 0, 0), yoke);
        int number = 0;
        for (int row = 0; row < 3; row++)
        {
            // The rail rises with its distance, and so each string is longer than the one before it.
            float side = row - 1, depth = (row == 2 ? 3 : 4) * .34f;
            Vector3 At(float back) => P(side * .95f * (1 + back / 10), 3.86f + back * .36f, .3f - back);
            toy.On("yoke", Limb(At(-.12f), At(depth - .2f), .045f, .045f, 8).Wood(Plank), Ball(.07f, 10).Move(At(-.14f)).Metal(Brass));
            for (int i = 0; i < (row == 2 ? 3 : 4); i++)
            {
                float length = Height(i) - 2.9f;
                toy.Part($"p{++number}", "yoke", At(i * .34f), Limb(P(0, 0, 0), P(0, -length, 0), .012f, .012f, 5).Paint(Ink));
            }
        }
        foreach (int x in new[] { -1, 1 }) AddFlamingo(toy, x);
        return toy;

        static float Height(int i) => 3.86f + i * .34f * .36f;
    }

    /// <summary>A flamingo that stands on one leg outside and looks in, with the yoke in its beak.</summary>
    static void AddFlamingo(Toy toy, int side)
    {
        string number = side < 0 ? "1" : "2";
        var s = Egg(.5f, .34f, .38f, 28).Move(0, 1.9f, 0).Felt(Feather, .5f)
            .Add(Egg(.3f, .22f, .1f, 20).Turn(0, 0, side * 14).Move(side * .1f, 1.9f, .32f).Felt(Wing, .5f),
            Egg(.2f, .14f, .14f, 16).Turn(0, 0, side * 30).Move(side * .52f, 2.02f, 0).Felt(Wing, .5f),
            Limb(P(.04f * side, 1.66f, 0), P(.04f * side, .9f, .04f), .045f, .04f, 8)
            .Add(Limb(P(.04f * side, .9f, .04f), P(.04f * side, -.6f, 0), .04f, .04f, 8), Ball(.06f, 10).Move(.04f * side, .9f, .04f))
            .Gloss(Wing, .3f),
            Tube(.13f, .09f, 12, 1, Growth.Curve(4, P(-.36f * side, 2, .06f), P(-.62f * side, 2.4f, .1f), P(-.3f * side, 3, .12f),
            P(-.02f * side, 3.5f, .14f), P(-.16f * side, 3.98f, .16f))).Felt(Feather, .5f),
            Egg(.23f, .2f, .19f, 22).Move(-.2f * side, 4.06f, .18f).Felt(Feather, .5f), Tube(.1f, .05f, 10, 1, P(-.36f * side, 4.04f, .2f),
            P(-.54f * side, 4.06f, .2f), P(-.66f * side, 3.94f, .2f)).Paint(Cream), Ball(.055f, 10).Move(-.66f * side, 3.93f,
            .2f).Paint(Ink),
            Eyes(.001f, .085f).Move(-.24f * side, 4.12f, .35f), Lid(.56f, .04f, 26).Size(1, 1, .6f).Move(0, 2.25f, 0).Felt(Coat, .4f));
        string bird = "bird" + number;
        toy.Part(bird, "yoke", P(side * 2.02f, 0, 0), s).Part("back" + number, bird, P(0, 2.26f, 0));
        toy.Part("foot" + number, bird, P(-.14f * side, 1.66f, .1f), Limb(P(0, 0, 0), P(0, -.8f, .03f), .045f, .04f, 8).Gloss(Wing, .3f),
            Ball(.06f, 10).Move(0, -.8f, .03f).Gloss(Wing, .3f))
            .Part("shin" + number, "foot" + number, P(0, -.8f, .03f), Limb(P(0, 0, 0), P(0, -.82f, 0), .04f, .035f, 8).Gloss(Wing, .3f),
            Egg(.13f, .03f, .15f, 10).Move(0, -.84f, .06f).Gloss(Wing, .3f));
    }
}

using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Levels 371 and 372: mills that wave bottles, and a straw knight at whom robots ride.</summary>
public sealed class MillYard : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("angry-mill", Kind.Thing, AngryMill) { Finest = .55f, Look = Look.Works },
        new("joust-toothpick", Kind.Hanging, static () => Limb(P(0, 0, 0), P(-1.1f, .05f, .12f), .03f, .012f, 8).Wood(Cream)) {
            Finest = .5f },
        new("straw-knight", Kind.Thing, StrawKnight) { Finest = .55f, Look = Look.Works },
    ];

    public override IEnumerable<Movement> Movements =>
    [
        .. new[] { 5.1f, .85f, 15.3f }.Select(static (begins, i) =>
            new Movement($"angry-mill/stops-{i + 1}", AngryMill, MillRound, true, (_, t) => MillAt(t, begins))),
        new("straw-knight/spins", StrawKnight, Blows * Blow, true, static (_, t) => KnightAt(t)),
    ];

    // ---------------------------------------------------------------- 371: what is fixed stops, what hangs swings on

    const float Hub = 2.3f, Arm = 1.22f, String = .38f;
    /// <summary>How much wider than by nature the bottles swing.</summary>
    const float Wild = 1.8f;
    /// <summary>Seconds of a round, and how long the sails turn of it.</summary>
    const float MillRound = 17, Turning = 6.1f;

    /// <summary>A mill with a temper. Discs sit on its sails, "1" and "2", and on its hub, "3"; bottles hang from two other tips, "4" and "5". It stands on the ground.</summary>
    static Toy AngryMill()
    {
        var tower = Lathe(12, .03f, (0, 0), (.84f, 0), (.56f, 2.5f), (0, 2.5f)).Paint("#e6dcc8")
            .Add(Lathe(12, .03f, (0, 2.46f), (.7f, 2.46f), (.42f, 2.9f), (.05f, 3.2f), (0, 3.2f)).Paint(Shade),
            Band(.5f, .835f, .05f, .3f).Paint(Mortar), Limb(P(0, Hub, .3f), P(0, Hub, .92f), .07f, .07f, 10).Wood(Walnut),
                Face(.44f).Move(0, 1.34f, .77f), Limb(P(.07f, 1.56f, .84f), P(.42f, 1.74f, .76f), .045f, .035f, 8).Mirror().Paint(Walnut));
        var toy = new Toy().Part("tower", "", P(0, 0, 0), tower)
            .Part("sails", "tower", P(0, Hub, .95f), Disc(.13f, .12f, .03f, 18).Paint(Oak));
        for (int i = 0; i < 4; i++) toy.On("sails", Shows.OneSail(i % 2 == 0 ? Pale : Cream).Size(.92f).Turn(0, 0, 45 + 90 * i));
        float lean = Sqrt(.5f);
        toy.Part("1", "sails", P(.9f * lean, .9f * lean, .08f)).Part("2", "sails", P(-.9f * lean, .9f * lean, .08f))
            .Part("3", "sails", P(0, 0, .12f));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "4" : "5", "sails", P(x * Arm * lean, -Arm * lean, .14f),
            Limb(P(0, 0, 0), P(0, -String, 0), .014f, .014f, 6).Paint(Ink));
        return toy;
    }

    /// <summary>The share of a whole turn: off gently, and an abrupt end.</summary>
    static float Turned(float t)
    {
        const float start = .8f, brake = .25f, pace = 1 / (Turning - (start + brake) / 2);
        if (t < start) return pace * t * t / (2 * start);
        if (t < Turning - brake) return pace * (t - start / 2);
        float left = Max(0, Turning - t);
        return 1 - pace * left * left / (2 * brake);
    }

    static readonly float[][] strings = [.. new[] { 225, 315 }.Select(static at =>
        Pendulum.Swings(t => Tip(at, t), MillRound, String + .28f))];

    static Vector2 Tip(float at, float t)
    {
        float a = (at + 360 * Turned(t)) * Angles.Degree;
        return new Vector2(Cos(a), Sin(a)) * Arm;
    }

    /// <summary>It begins while the sails still turn, and then they stop.</summary>
    static Pose MillAt(float t, float begins)
    {
        t = Staged(t, MillRound, begins);
        float turned = 360 * Turned(t);
        return new Pose().Turn("sails", 0, 0, turned)
            .Turn("4", 0, 0, Wild * Pendulum.At(strings[0], t, MillRound) - turned)
            .Turn("5", 0, 0, Wild * Pendulum.At(strings[1], t, MillRound) - turned);
    }

    // ---------------------------------------------------------------- 372: a quarter for the small one, a half for the tall one

    /// <summary>Seconds from one blow to the next, when it falls, and how many there are until he stands as before.</summary>
    const float Blow = 4.4f, Falls = 3.3f;
    const int Blows = 6;
    /// <summary>Quarters for the tall rider, for the small one, and for both at once.</summary>
    static readonly int[] quarters = [2, 1, 3];

    /// <summary>
    /// A straw knight on a post with four niches that turn: bottles hang in two of them, "1" to "3" and "4" to "6", and sails with discs are in the others, "7" and "8", "9" and "10".
    /// On hobby-horses there is room for a small and a tall robot, "small" and "tall". He stands on the ground.
    /// </summary>
    static Toy StrawKnight()
    {
        var toy = new Toy().Part("post", "", P(0, 0, 0), Lathe(20, .03f, (0, 0), (.9f, 0), (.8f, .16f),
            (.16f, .22f), (.13f, 1), (0, 1)).Wood(Oak));
        toy.Part("knight", "post", P(0, .92f, 0), Niches(), StrawHead().Move(0, 1.5f, 0));
        for (int side = 0; side < 4; side++)
        {
            toy.Part($"side{side + 1}", "knight", P(0, 0, 0));
            if (side % 2 == 0)
                for (int i = 0; i < 3; i++) toy.Part($"{side / 2 * 3 + i + 1}", $"side{side + 1}", P((i - 1) * .36f, 1.24f, .7f),
                    Limb(P(0, .06f, 0), P(0, -.24f, 0), .014f, .014f, 6).Paint(Ink));
            else
            {
                toy.Part($"cross{side}", $"side{side + 1}", P(0, .68f, .66f),
                    Shows.OneSail(Pale).Size(.5f).Add(Shows.OneSail(Cream).Size(.5f).Turn(0, 0, 180),
                    Disc(.07f, .08f, .02f, 14).Paint(Oak)));
                for (int i = 0; i < 2; i++) toy.Part($"{side / 2 * 2 + i + 7}", $"cross{side}", P(0, i == 0 ? .4f : -.4f, .08f));
            }
        }
        return Rider(Rider(toy, "small", -1, .42f), "tall", 1, 1.2f);
    }

    /// <summary>Two walls of straw that cross, with a floor and a lid.</summary>
    static Solid Niches()
    {
        var s = Lid(1.2f, .1f, 30).Move(0, .06f, 0).Wood(Plank).Add(Lid(1.2f, .1f, 30).Move(0, 1.44f, 0).Wood(Plank));
        foreach (int turn in new[] { 45, -45 })
        {
            s.Add(Box(2.3f, 1.34f, .16f, .04f).Move(0, .7f, 0).Turn(turn).Felt(Straw, .8f));
            foreach (float y in new[] { .36f, 1.02f }) s.Add(Box(2.34f, .08f, .2f, .02f).Move(0, y, 0).Turn(turn).Felt(Robe, .5f));
        }
        return s;
    }

    /// <summary>He is offended. From behind he has a plait, so that one sees where he looks.</summary>
    static Solid StrawHead()
    {
        var s = Egg(.44f, .42f, .4f, 26).Move(0, .4f, 0).Felt(Straw, .8f)
            .Add(Face(.34f).Move(0, .44f, .38f), Limb(P(.05f, .6f, .42f), P(.3f, .7f, .36f), .035f, .03f, 8).Mirror().Paint(Walnut),
            Lathe(24, .02f, (0, .62f), (.46f, .62f), (.4f, .82f), (.12f, .98f), (0, 1)).Metal(Armour),
            Ringlet(.45f, .035f, 26, 6).Turn(0, 90).Move(0, .64f, 0).Metal(Brass));
        for (int i = 0; i < 9; i++) s.Add(Tube(.04f, .015f, 6, 1, P(0, .98f, 0), P((i - 4) * .05f, 1.16f, 0),
            P((i - 4) * .12f, 1.24f - .02f * Abs(i - 4), 0)).Felt(i % 2 == 0 ? Hay : Straw, .8f));
        for (int i = 0; i < 7; i++) s.Add(Limb(P((i - 3) * .1f, .06f, .34f - .03f * Abs(i - 3)),
            P((i - 3) * .13f, -.05f, .42f - .03f * Abs(i - 3)), .03f, .015f, 6).Felt(Hay, .8f));
        return s;
    }

    /// <summary>A hobby-horse with a lance. The small one has to be lifted.</summary>
    static Toy Rider(Toy toy, string name, int side, float size)
    {
        bool isSmall = side < 0;
        var s = HorseHead(isSmall ? "#d7b48d" : "#9a7a68", Cream).Size(size * .8f).Move(.36f * size, .55f * size, .2f);
        s.Add(Limb(P(.36f * size, .6f * size, .2f), P(-.5f * size, .14f, .2f), .035f, .035f, 8).Wood(Oak),
            Disc(.1f, .05f, .01f, 18).Move(-.5f * size, .1f, .2f).Wood(Walnut),
            Lance(.4f + .7f * size, isSmall ? Shade : Robe).Turn(0, 0, 20).Move(.04f, .66f * size, .34f));
        if (side > 0) s.Size(-1, 1, 1);
        // how far he turns him
        s.Add(Around(isSmall ? 90 : 180).Size(isSmall ? .8f : 1.3f).Move(isSmall ? 0 : -.1f, isSmall ? .95f : 1.62f, .3f));
        if (isSmall) s.Move(0, Cart, 0).Add(Box(.8f, .1f, .5f, .02f).Move(0, Cart - .05f, .1f).Wood(Plank),
            Disc(.11f, .06f, .015f, 18).Move(.26f, .2f, .36f).Mirror().Wood(Walnut));
        return toy.Part(name + "-horse", "post", P(side * Start + (isSmall ? .5f : .45f), 0, .62f), s).Part(name, name + "-horse", P(0, isSmall ? Cart : .02f, .02f));
    }

    const float Start = 1.95f, Cart = .36f;

    static Pose KnightAt(float t)
    {
        t = Staged(t, Blows * Blow, 1.77f);
        int blow = Math.Min((int)(t / Blow), Blows - 1);
        float into = t - blow * Blow, quarter = quarters[blow % 3];
        float turned = Enumerable.Range(0, blow)
            .Sum(static i => quarters[i % 3]) + quarter * Soft(Falls, Falls + .5f + .2f * quarter, into);
        var pose = new Pose().Turn("knight", 90 * turned, 0, 4 * Curves.Ring(into - Falls, 1.6f, 2.4f) * (1 - Soft(3.9f, Blow, into)));
        for (int side = 0; side < 4; side++) pose.Turn($"side{side + 1}", 90 * side);
        for (int i = 1; i <= 6; i++) pose.Turn($"{i}", 0, 0, 9 * Sin(t / Blow * 2 * Tau + i * .5f));
        foreach (int side in new[] { 1, 3 }) pose.Turn($"cross{side}", 0, 0, -t / Blow * 180);
        return Rides(Rides(pose, "small", -1, blow % 3 != 0, into), "tall", 1, blow % 3 != 1, into);
    }

    /// <summary>Back to the start at a trot, and on to the knight if it is his turn.</summary>
    static Pose Rides(Pose pose, string name, int side, bool isHis, float into)
    {
        float way = isHis ? (side < 0 ? .45f : .4f) * Curves.Keys(into, 0, 0, 2.3f, -.3f, Falls, 1, 3.8f, .8f, Blow, 0) : .12f * Sin(into / Blow * 2 * Tau);
        return pose.Shift(name + "-horse", -side * way, .05f * Abs(Sin(into / Blow * 8 * PI)), 0);
    }

    static float Soft(float from, float to, float t) => Curves.Soft(from, to, t);
}

using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Level 378: a mouse gnaws at the rope of a lamp.</summary>
public sealed class GnawedLamp : Chapter
{
    public override IEnumerable<Model> Models => [new("gnawed-lamp", Kind.Hanging, Lamp) { Finest = .55f, Look = Look.Assembly },
        new("gnawed-table", Kind.Thing, Table) { Finest = .55f, Look = Look.Assembly }];

    public override IEnumerable<Movement> Movements => [new("gnawed-lamp/drops", Lamp, Round, true, static (_, t) => LampAt(t))];

    /// <summary>Seconds until the rope breaks, until somebody winds the lamp up again, and of a whole round.</summary>
    const float Breaks = 14, Winds = 28.6f, Round = 30;
    /// <summary>How far the wheel hangs below its beam, and how far it falls down and to the player.</summary>
    const float High = .84f, Falls = 1.45f, Near = 3.1f;
    const float Rim = 1.3f, Hub = .62f;

    /// <summary>A cartwheel with candles: discs hang round its rim, "1" to "7", bottles round its hub, "8" to "11". Above it is a mouse. It is placed by the beam, 4.2 above the wheel.</summary>
    static Toy Lamp()
    {
        var beam = Box(7, .26f, .3f, .03f).Move(0, .13f, 0).Wood(Walnut)
            .Add(Ringlet(.2f, .045f, 20, 6).Turn(90).Move(0, .13f, 0).Paint(Cream));
        var toy = new Toy().Part("beam", "", P(0, 0, 0), beam).Part("mouse", "beam", P(-.5f, .26f, .04f), Mouse().Size(.85f));
        var wheel = Ringlet(Rim, .07f, 44, 8).Turn(0, 90).Wood(Oak).Add(Ringlet(Hub, .045f, 30, 6).Turn(0, 90).Wood(Oak),
            Ball(.16f, 14).Wood(Walnut));
        for (int i = 0; i < 4; i++) wheel.Add(Limb(P(-Rim, 0, 0), P(Rim, 0, 0), .04f, .04f, 8).Turn(i * 45).Wood(Oak));
        for (int i = 0; i < 8; i++) wheel.Add(Limb(P(0, .05f, Rim), P(0, .32f, Rim), .05f, .05f, 10).Turn(i * 45).Paint(Cream),
            Egg(.045f, .1f, .045f, 10).Move(0, .46f, Rim).Turn(i * 45).Glow(Glowing));
        for (int i = 0; i < 3; i++) wheel.Add(Limb(P(0, 0, Rim), P(0, High - .2f, 0), .018f, .018f, 6).Turn(i * 120 + 60).Paint(Cream));
        toy.Part("lamp", "beam", P(0, -High, 0), wheel, Limb(P(0, High - .22f, 0), P(0, High, 0), .035f, .035f, 8).Paint(Cream));
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "lamp", P(0, -.34f, 0),
            Limb(P(0, .1f, 0), P(0, .34f, 0), .016f, .016f, 6).Paint(Ink));
        for (int i = 8; i <= 11; i++) toy.Part($"{i}", "lamp", P(0, 0, 0), Limb(P(0, 0, 0), P(0, -.66f, 0), .016f, .016f, 6).Paint(Ink));
        return toy;
    }

    const string Glowing = Palette.Lamp;

    /// <summary>Full cheeks and a piece of rope.</summary>
    static Solid Mouse()
    {
        const string grey = "#a7a1ae";
        return Egg(.32f, .3f, .28f, 24).Move(-.1f, .28f, 0).Felt(grey, .6f).Add(Ball(.24f, 24).Move(.14f, .5f, .08f).Felt(grey, .6f),
            Egg(.13f, .12f, .12f, 16).Move(.16f, .43f, .26f).Felt(Belly, .6f),
            Egg(.13f, .12f, .12f, 16).Move(.3f, .42f, .2f).Felt(Belly, .6f), Ball(.035f, 10).Move(.25f, .5f, .35f).Paint(Rose),
            Eyes(.075f, .055f).Move(.18f, .6f, .27f), Egg(.17f, .18f, .04f, 18).Move(-.02f, .78f, .02f).Felt(grey, .6f),
            Egg(.11f, .12f, .04f, 14).Move(-.02f, .78f, .045f).Felt(Rose, .6f),
            Egg(.17f, .18f, .04f, 18).Move(.33f, .76f, -.02f).Felt(grey, .6f),
            Egg(.11f, .12f, .04f, 14).Move(.33f, .76f, .005f).Felt(Rose, .6f),
            Box(.05f, .09f, .03f, .01f).Move(.23f, .36f, .34f).Paint(Snow), Tube(.045f, .045f, 8, .5f, P(.28f, .36f, .32f),
            P(.44f, .3f, .26f), P(.5f, .12f, .14f), P(.56f, -.06f, .05f)).Paint(Cream), Tube(.03f, .015f, 8, 1, P(-.38f, .16f, 0),
            P(-.66f, .1f, .1f), P(-.78f, .26f, .1f), P(-.9f, .2f, .1f)).Felt(Rose, .6f));
    }

    /// <summary>The share of its fall, after some seconds: quicker and quicker, until the spare rope catches it.</summary>
    static float Fallen(float t)
    {
        const float falls = .6f, brakes = .2f, pace = 2 / (falls + brakes);
        if (t < falls) return pace * Max(0, t) * Max(0, t) / (2 * falls);
        float left = Max(0, falls + brakes - t);
        return 1 - pace * left * left / (2 * brakes);
    }

    static Pose LampAt(float t)
    {
        t = Staged(t, Round, .4f);
        // down with a jerk, and a while of bouncing; then somebody winds
        float wound = Curves.Soft(Winds, Round, t), down = Fallen(t - Breaks) * (1 - wound);
        float bounce = -.4f * Curves.Ring(t - Breaks - .7f, 1.1f, 1.4f) * (1 - wound);
        var pose = new Pose().Shift("lamp", 0, -Falls * down - bounce, Near * down).Turn("lamp", 0, 0, 3 * Sin(t / Round * 9 * Tau));
        for (int i = 0; i < 7; i++)
        {
            float a = t / Round * 3 * Tau + i * Tau / 7;
            pose.Shift($"{i + 1}", Rim * Sin(a), 0, Rim * Cos(a));
        }
        for (int i = 0; i < 4; i++)
        {
            float a = t / Round * 3 * Tau + i * PI / 2 + .4f;
            pose.Shift($"{i + 8}", Hub * Sin(a), -.1f * (i % 2), Hub * Cos(a)).Turn($"{i + 8}", 0, 0, 13 * Sin(t / Round * 14 * Tau + i));
        }
        return pose.Turn("mouse", 0, 0, t < Breaks ? 4 * Sin(t / Round * 75 * Tau) : 0)
            .Shift("mouse", 0, t < Breaks ? .02f * Sin(t / Round * 150 * Tau) : .3f * Max(0, Sin((t - Breaks) * 5))
            * (1 - Curves.Soft(Breaks, Breaks + 3, t)), 0);
    }

    /// <summary>A banquet for those who aren't here: "1" to "3" stand on the cloth. It is 5.2 high, and stands on the ground.</summary>
    static Toy Table()
    {
        var s = Box(4.4f, .08f, .7f, .02f).Move(0, 1, 0).Wood(Oak).Add(Box(3.6f, .09f, .74f, .02f).Move(0, 1.005f, 0).Felt(Cream, .6f),
            Cut([new(-1.8f, .7f), new(-1.2f, .56f), new(-.6f, .7f), new(0, .56f), new(.6f, .7f), new(1.2f, .56f), new(1.8f, .7f),
            new(1.8f, 1.04f), new(-1.8f, 1.04f)], .03f, .008f, .05f).Move(0, 0, .38f).Felt(Cream, .6f),
            Limb(P(2, .96f, 0), P(2.06f, 0, 0), .08f, .07f, 10).Mirror().Wood(Walnut));
        foreach (float x in new[] { -.7f, .7f }) s.Add(Lathe(22, .01f, (0, 1.05f), (.12f, 1.05f), (.3f, 1.12f),
            (.32f, 1.14f), (0, 1.12f)).Move(x, 0, .1f).Metal(Brass), Egg(.2f, .15f, .16f, 16).Move(x, 1.22f, .1f).Felt("#c58d5f", .5f));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "table", P((i - 1) * 1.4f, 1.05f, .1f));
        return toy;
    }
}

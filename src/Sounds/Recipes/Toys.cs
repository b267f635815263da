namespace Sounds;

/// <summary>What the larger toys of the range say when they run, and when they are hit.</summary>
static class Toys
{
    /// <summary>A spring that was let go: it swings fast at first.</summary>
    internal static Wave Spring(Dice r, double hz, double seconds)
    {
        double Swing(double t) => Math.Exp(-3 * t / seconds) * Math.Sin(2 * Math.PI * (17 - 6 * t / seconds) * t);
        return Make.Tone(seconds, t => hz * (1 + .3 * Swing(t)), 1, .6, .45, .25, .15)
            .Decay(.004, seconds)
            .Add(Body.Steel.Strike(r, hz * 5.3, .9, .2), 0, -12);
    }

    /// <summary>A wave that starts over after some seconds: its end fades out over its own beginning.</summary>
    static Wave Ring(Wave wave, double seconds)
    {
        double over = wave.Seconds - seconds;
        return new Wave(seconds, ring: true).Mix(wave.Shape(t => Math.Sqrt(Math.Clamp(Math.Min(t, wave.Seconds - t) / over, 0, 1))));
    }

    // ---------------------------------------------------------------- the tin pig

    public static Wave PigSqueal(Dice r) => Make.Row(r.Whole(2, 3), .16, i =>
    {
        double hz = r.Near(620 + 90 * i, .06);
        return Make.Buzz(.15, Curve.Line(1, (0, hz), (.05, hz * 1.7), (.15, hz * 1.1)), .35)
            .Band(r.Turn(1600, 2300, 1150), 1.6)
            .Low(3000)
            .Decay(.012, .3)
            .Fade(0, .07);
    });

    /// <summary>Clockwork and small tin wheels.</summary>
    public static Wave PigRoll(Dice r)
    {
        var wave = new Wave(1, ring: true);
        for (int i = 0; i < 20; i++)
            wave.Mix(Body.Tin.Strike(r, i % 5 == 0 ? 1250 : 1600, .9, .12).Add(Make.Grain(r, 3000, .005), 0, -4), i / 20.0, r.Near(1, .25));
        return wave.Add(Make.Hiss(r, 1, Noise.Pink, ring: true).Band(420, 1.5), 0, -14);
    }

    /// <summary>It bursts: shells of tin, a spring, and all its savings.</summary>
    public static Wave PigBurst(Dice r) => new Wave()
        .Add(Make.Hiss(r, .06).Low(7000).Decay(.0003, .04))
        .Add(Body.Tin.Strike(r, r.Near(430, .08), 1, 1.5, .04))
        .Add(Spring(r, r.Near(170), .5), .02, -8)
        .Add(Make.Scatter(r, 5, .55, 1.6, _ => Body.Tin.Strike(r, r.Range(500, 950), .95, .9)), .08, -4)
        .Add(Screens.Coins(r), .1, -4);

    // ---------------------------------------------------------------- robots, clowns, clocks

    public static Wave Robot(Dice r) => new Wave()
        .Add(Body.Tin.Strike(r, r.Turn(380, 520, 300, 440), 1, r.Turn(1.5, 1, 2, 1.2), .04))
        .Add(Make.Grain(r, 2400, .015), 0, -4)
        .Add(Hits.Thud(r, 140, .06), 0, -6)
        .Add(Spring(r, r.Turn(210, 300, 160, 250), r.Turn(.35, .25, .6, .45)), .02, -9)
        .Add(Make.Buzz(.35, Curve.Glide(r.Turn(330, 480, 240, 560), r.Turn(90, 160, 420, 110), .3), .3)
            .Band(r.Turn(1400, 2000, 1000, 1700), 2)
            .Low(3000)
            .Fade(.02, .2), r.Turn(.12, .2, .08, .16), -8);

    /// <summary>The lid claps, the spring swings, the clown has a horn.</summary>
    public static Wave Jack(Dice r) => Body.Wood.Strike(r, 420, .9)
        .Add(Spring(r, r.Near(150), .9), .03, 1)
        .Add(Make.Row(2, .2, i => Make.Buzz(.16, Curve.Line(1, (0, 230), (.03, 262 + 40 * i), (.16, 240 + 40 * i)), .4)
            .Band(900, 1.2)
            .Low(3500)
            .Fade(.012, .05)), .42, -4);

    /// <summary>Two small bells, a hammer between them, and the tin that they stand on: bells alone would prick the ear.</summary>
    public static Wave Clock(Dice r)
    {
        var wave = new Wave(1, ring: true);
        for (int i = 0; i < 18; i++)
        {
            var stroke = Body.Brass.Strike(r, i % 2 == 0 ? 2093 : 2349, 1, .35, .003);
            wave.Mix(stroke.Add(Body.Tin.Strike(r, 640, .7, .3), 0, 4), i / 18.0, r.Near(1, .1));
        }
        return wave;
    }

    // ---------------------------------------------------------------- what flies, turns and falls

    /// <summary>Four small propellers, never quite agreed.</summary>
    public static Wave Drone(Dice r)
    {
        const double length = 2.5, over = .5;
        var wave = new Wave(length, ring: true);
        for (int i = 0; i < 4; i++)
        {
            double hz = r.Range(195, 225);
            var load = Curve.Drift(r, length, .97, 1.04, 5);
            wave.Mix(Ring(Make.Buzz(length + over, t => hz * load(t), .2), length), r.Range(0, length));
        }
        return wave.Low(2200).Add(Make.Hiss(r, length, Noise.Pink, ring: true).Band(1500), 0, -17);
    }

    /// <summary>A slide whistle, for whatever drops from its hook.</summary>
    public static Wave Fall(Dice r)
    {
        double top = r.Turn(1500, 1150, 1900), length = r.Turn(.48, .56, .4);
        double Hz(double t) => top * Math.Pow(.36, t / length) * (1 + .012 * Math.Sin(40 * t));
        return Make.Tone(length, Hz, 1, .06, .02).Mix(Make.Hiss(r, length).Band(Hz, 12), 0, .25).Decay(.02, 2.5).Fade(0, .1);
    }
}

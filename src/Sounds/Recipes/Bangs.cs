/*
 * Builds bangs, a ticking bomb and a swarm by layering noise, tones and struck bodies from Make,
 * Body and Players.Drum. The bangs share one plan: noise under a falling low-pass and a drum go
 * through Drive together, and debris or glitter is added afterwards, so it stays undistorted.
 * BombTick and Bees return rings, meant to repeat without a seam.
 */
namespace Sounds;

/// <summary>Everything that burns, ticks or swarms.</summary>
static class Bangs
{
    /// <summary>A barrel, or a crate of rockets; planks and tin come down.</summary>
    public static Wave Explosion(Dice r)
    {
        var blast = Make.Hiss(r, 1.8, Noise.Pink)
            .Low(Curve.Glide(9000, 190, .5))
            .Decay(.001, 1.25)
            .Add(Players.Drum(r, 130, 36, .9, .02))
            .Drive(3);
        // Wood is listed twice to come up more often than tin.
        return blast.Add(Make.Scatter(r, 24, 1, 1.2, _ =>
            r.Pick(Body.Wood, Body.Wood, Body.Tin).Strike(r, r.Range(300, 1500), .9, .8)), .3, -17);
    }

    /// <summary>The toy bomb goes off, with a spring in it.</summary>
    public static Wave Bomb(Dice r) => new Wave()
        .Add(Make.Hiss(r, .7, Noise.Pink)
            .Low(Curve.Glide(11000, 400, .15))
            .Decay(.0005, .45)
            .Add(Players.Drum(r, 210, 60, .35, .01))
            .Drive(3))
        .Add(Make.Tone(.7, t => 190 * (1 + .35 * Math.Exp(-3 * t) * Math.Sin(2 * Math.PI * 13 * t)), 1, .5, .4, .2)
            .Decay(.01, .7), .09, -14)
        .Add(Make.Scatter(r, 40, .8, 1.2, _ => Make.Grain(r, r.Range(1800, 5000), .012, 1)), .12, -18);

    /// <summary>
    /// Two strikes half a second apart in a ring of one second keep the pace even across the seam;
    /// the second is lower.
    /// </summary>
    public static Wave BombTick(Dice r) => new Wave(1, ring: true)
        .Mix(Make.Row(2, .5, i => Body.Wood.Strike(r, 1150 - 250 * i, .9).Add(Body.Brass.Strike(r, 2350 - 450 * i, 1, .05), 0, -4)));

    /// <summary>A whistle, a pop, glitter.</summary>
    public static Wave Firework(Dice r)
    {
        // Drawn once and used for both tone and hiss, so they climb to the same top.
        var climb = Curve.Line(.7, (0, 700), (.75, r.Near(2300)));
        var pop = Make.Hiss(r, .9, Noise.Pink)
            .Low(Curve.Glide(8000, 400, .2))
            .Decay(.001, .6)
            .Add(Players.Drum(r, 150, 60, .3, .01), 0, -1)
            .Drive(2);
        // The climb ends at .75 s, the pop follows a short silence at .85, and the glitter starts
        // at 1.02.
        return new Wave()
            .Add(Make.Tone(.75, t => climb(t) * (1 + .02 * Math.Sin(130 * t)), 1, .2)
                .Mix(Make.Hiss(r, .75).Band(climb, 6), 0, .8)
                .Fade(.1, .05), 0, -19)
            .Add(pop.Echo(.17, -15, 900, 2), .85)
            .Add(Make.Scatter(r, 130, 1.2, 1.1, _ => Make.Grain(r, r.Range(2500, 8000), r.Range(.004, .012), 1.2)), 1.02, -11);
    }

    /// <summary>Ten bees that come near and leave again.</summary>
    public static Wave Bees(Dice r)
    {
        const double length = 4, over = .8;         // each one fades in while its own end fades out
        // The root keeps the power level where the ends overlap: .4 s in and .4 s before the end,
        // Cross is .707, and the two squares add up to 1.
        double Cross(double t) => Math.Sqrt(Math.Clamp(Math.Min(t, length + over - t) / over, 0, 1));
        var swarm = new Wave(length, ring: true);
        for (int i = 0; i < 10; i++)
        {
            double hz = r.Range(185, 250);
            var wander = Curve.Drift(r, length, .92, 1.1, 9);
            var near = Curve.Drift(r, length, .02, 1, 6);
            // Each bee lasts .8 s longer than the ring, so its tail lies over its own beginning;
            // the random start spreads these joins around the loop.
            swarm.Mix(Make.Buzz(length + over, t => hz * wander(t), .25).Shape(near).Shape(Cross), r.Range(0, length));
        }
        return swarm.Low(3600).High(150);
    }
}

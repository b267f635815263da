/*
 * Plays packed sounds through the game's mixer and measures the result. Every test starts sounds
 * with Play and lets time pass with Listen, which steps the world and appends the mixed samples to
 * left and right. Parts of these lists are then measured for loudness and peaks. Since places in
 * the recording are found by time alone, the order and length of the Listen calls matter.
 */
using System.Numerics;
using Engine;
using Sounds;
using Xunit;

namespace Unit;

/// <summary>
/// A short battle for the ears: the real sounds through the real mix. With a file in the environment variable RECORD the
/// whole is written there, to be listened to and looked at.
/// </summary>
public sealed class BattleMixTests : FreshWorld
{
    /// <summary>
    /// Samples per channel in one step of the world. The division is whole, so the rate has to be a
    /// multiple of 60 for the recording to keep time.
    /// </summary>
    const int Frames = Wave.Rate / 60;

    readonly Pack pack = new(Path.Combine(AppContext.BaseDirectory, "../../../packs/sounds.pack"));
    readonly List<double> left = [], right = [];
    readonly float[] buffer = new float[2 * Frames];
    readonly SoundStream stream = new(Wave.Rate);
    int channel;

    public BattleMixTests()
    {
        SoundClip.Open(pack);
        Sound.Output = stream;
    }

    /// <summary>
    /// The output is shared by the whole program and must be let go; the pack is closed last, after
    /// the world that plays from it.
    /// </summary>
    public override void Dispose()
    {
        Sound.Output = null;
        base.Dispose();
        pack.Dispose();
    }

    /// <summary>
    /// Goes round channels 1 to 7 and leaves 0 to the themes: 0 leads to 1, 6 to 7 and 7 back to 1.
    /// An eighth sound therefore takes the channel of the first.
    /// </summary>
    void Play(string name) => Play(Sound.Channels[channel = channel % 7 + 1], name);

    static void Play(SoundSource source, string name, bool loop = false)
    {
        (source.Clip, source.Loop) = (Resources.Load<SoundClip>("Sound/" + name), loop);
        source.Play();
    }

    /// <summary>
    /// A metre is five units, so At(2, 12) stands at x 10 and z 60.
    /// </summary>
    static SoundSource At(float x, float metres) =>
        (SoundSource)new Node("target") { Position = new Vector3(5 * x, 0, 5 * metres) }.Add(new SoundSource { Placed = true });

    void Listen(double seconds)
    {
        // A part of a step is dropped; .05 seconds are 3 steps.
        for (int steps = (int)(60 * seconds); steps > 0; steps--)
        {
            World.Step(draw: false);
            stream.Fill(buffer);
            // The stream writes left and right in turn.
            for (int i = 0; i < buffer.Length; i += 2)
            {
                left.Add(buffer[i]);
                right.Add(buffer[i + 1]);
            }
        }
    }

    Wave[] Part(double from, double to)
    {
        // The length is the difference of two rounded places, so parts that adjoin neither overlap
        // nor leave a gap.
        int start = (int)(from * Wave.Rate), length = (int)(to * Wave.Rate) - start;
        return [new([.. left.GetRange(start, length)], ring: true), new([.. right.GetRange(start, length)], ring: true)];
    }

    /// <summary>The loudest 0.2 s of what begins now, in LUFS.</summary>
    double Loudest(Action begins)
    {
        // Half a second lets the sound before fade, and the measurement starts behind it.
        Listen(.5);
        int start = left.Count;
        begins();
        Listen(.8);
        return Level.Measure([new([.. left[start..]], ring: false), new([.. right[start..]], ring: false)]);
    }

    [Fact]
    public void AVolleyOfMissesIsSofterThanTheWorstHit()
    {
        new Node("eye") { Tag = "MainCamera" };
        string[] spent = ["wood", "stone", "grass", "cloth", "metal"];
        double miss = spent.Max(s => Loudest(() =>
        {
            // Seven at once fill all the channels for short sounds.
            for (int i = 0; i < 7; i++) Play("spent_" + s);
        }));
        var hits = Catalogue.All.Where(static r => r.Kind == SoundKind.Hit && r.Name.StartsWith("hit_"));
        // Each hit is played as many times as it has versions, and the mean has to lie at least 6
        // above the loudest volley. The query plays its sounds while it is being read, so reading
        // rims twice would play them all again.
        string soft = string.Join(", ", from hit in hits
                                        let rims = Enumerable.Range(0, hit.Versions).Select(_ => Loudest(() =>
                                        {
                                            var target = At(0, 15);
                                            (target.Volume, target.Pitch) = (.8f, .76f);
                                            Play(target, hit.Name);
                                        }))
                                        let least = rims.Average() - miss
                                        where least < 6
                                        select $"{hit.Name} {least:0.0}");
        Assert.True(soft == "", $"misses {miss:0.0} LUFS; above them lie {soft}");
    }

    [Fact]
    public void ABattleSoundsAsItShould()
    {
        new Node("eye") { Tag = "MainCamera" };
        Play(Sound.Channels[0], "BGM_LOBBY", loop: true);
        Listen(4);

        Play(Sound.Channels[0], "AMB_HARBOR", loop: true);
        var place = At(0, 0);
        place.Placed = false;
        Play(place, "place_harbour", loop: true);
        Listen(3);
        Play("go");
        Play("SE_READY");
        Listen(2);

        string[] things = ["hit_plate", "hit_bottle", "hit_tin", "hit_board", "hit_balloon", "hit_vase"];
        for (int i = 0; i < things.Length; i++)
        {
            Sound.InScope = true;
            Play("SE_READYBREATH");
            // The first shot falls at 4 + 3 + 2 + 1.2 = 10.2 seconds, where its loudness is
            // measured below.
            Listen(1.2);
            Play("shot_light");
            Play(At(i - 3, 6 + 3 * i), things[i]);
            Listen(.3);
            Sound.InScope = false;
            Play(i % 3 == 2 ? "VO_X10POINT_00" : "VO_1");
            Listen(.4);
            Play("bolt");
            Listen(.8);
        }
        Play("shot_heavy");
        Play(At(2, 12), "explosion");
        for (int i = 0; i < 5; i++)
        {
            Play(At(i - 2, 10), things[i]);
            Listen(.1);
        }
        Listen(2);
        for (int i = 0; i < 4; i++)
        {
            Play("SE_WARNING");
            Listen(1);
        }
        Play("SE_GAMEOVER");
        Listen(1.5);

        place.Stop();
        Play("SE_SETTLE_START");
        Play("SE_RESULT_WIN");
        for (int i = 1; i <= 3; i++)
        {
            Listen(.5);
            Play("star_" + i);
        }
        Play(Sound.Channels[0], "BGM_LOBBY", loop: true);
        // At .05 seconds apart, the eighth coin cuts off the first after .35 seconds.
        for (int i = 0; i < 12; i++)
        {
            Play("SE_GETCURRENCY");
            Listen(.05);
        }
        // Long enough that the last three seconds hold the theme without the coins.
        Listen(9);

        Wave[] all = Part(0, left.Count / (double)Wave.Rate);
        // Saved before the checks, so that a mix that fails can be heard too.
        if (Environment.GetEnvironmentVariable("RECORD") is { Length: > 0 } file) WaveFile.Save(file, all);
        Assert.InRange(all.Max(c => c.Peak), .5, Level.Ceiling + 1e-4);
        Assert.InRange(Level.Measure(all), -23, -16);
        // These times follow from the calls above: the lobby runs until 4, and the harbour is
        // alone until 7. Whoever changes a Listen before the first shot must move them too.
        double lobby = Level.Measure(Part(1, 4)), battle = Level.Measure(Part(6, 7)), shot = Level.Measure(Part(10.2, 10.4));
        Assert.InRange(lobby, -26, -20);          // both themes begin with their tune
        Assert.InRange(battle, -29, -23);
        Assert.InRange(shot, -14, -9);
        // The 3.0 is a tolerance, not a number of decimals.
        Assert.Equal(lobby, Level.Measure(Part(all[0].Seconds - 3, all[0].Seconds)), 3.0);      // the theme is back
    }
}

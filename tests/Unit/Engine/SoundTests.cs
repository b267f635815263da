/*
 * Checks the engine's sound from the call of Play to the samples that come out, with clips of
 * known pitch and length which the constructor writes into a temporary pack. A test starts a
 * SoundSource, lets World.Step move the game on, then looks either at Sound.Heard, the voices with
 * their gains and delays, or at the samples that stream.Fill delivers. Listen does both, one step
 * and one buffer in turn, so times are counted in steps of a sixtieth of a second. Sound.Output is
 * static, so the constructor sets it for each test and Dispose clears it.
 */
using System.Numerics;
using System.Text;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

/// <summary>Sounds made of plain tones, played by the steps and listened to at the output.</summary>
public sealed class SoundTests : FreshWorld
{
    /// <summary>
    /// One step of the world is a sixtieth of a second, which makes 48000 / 60 = 800 frames.
    /// </summary>
    const int Rate = 48000, Frames = Rate / 60;

    readonly string file = Path.GetTempFileName();
    readonly Pack pack;
    readonly SoundStream stream = new(Rate);

    public SoundTests()
    {
        // What follows a slash numbers the versions of one clip, so "tock" has three, of .3, .5
        // and .4 seconds. "UI_TOCK" holds only the name of another clip, and "lost" names one that
        // the pack doesn't have. The tests count on these lengths and pitches: a change here
        // shifts their step counts.
        Pack.Write(file,
        [
            Tone("tock/1", SoundKind.Button, .3, 600), Tone("tock/2", SoundKind.Button, .5, 600), Tone("tock/3", SoundKind.Button, .4, 600),
            Tone("penny/1", SoundKind.Coin, .2, 700), Tone("pat/1", SoundKind.Spent, .5, 200),
            ("UI_TOCK", Encoding.UTF8.GetBytes("tock")), ("lost", Encoding.UTF8.GetBytes("nothing")),
            Tone("bang/1", SoundKind.Shot, .5, 100), Tone("crack/1", SoundKind.Hit, .5, 900), Tone("bell/1", SoundKind.Alarm, .5, 800),
            Tone("tune/1", SoundKind.Lobby, 2, 441, isRing: true), Tone("march/1", SoundKind.Battle, 2, 300, isRing: true),
            .. Enumerable.Range(0, 10).Select(i => Tone($"long{i}/1", SoundKind.Handling, 2, 200 + 10 * i)),
            Tone("hooray/1", SoundKind.Fanfare, 2, 500), Tone("tada/1", SoundKind.Fanfare, 2, 600),
            Tone("wind/1", SoundKind.Place, 1, 300, isRing: true), Tone("drone/1", SoundKind.Machine, 1, 300, isRing: true),
        ]);
        pack = new(file);
        SoundClip.Open(pack);
        Sound.Output = stream;
    }

    public override void Dispose()
    {
        // The output goes first, so that nothing plays on while the world and then the pack are
        // taken down. The file can go only after the pack that reads it.
        Sound.Output = null;
        base.Dispose();
        pack.Dispose();
        File.Delete(file);
    }

    static (string, byte[]) Tone(string name, SoundKind kind, double seconds, double hz, bool isRing = false)
    {
        // The peak of 16384 is half of what a short can hold, so a tone at gain 1 comes out with a
        // peak of .5.
        var samples = new short[(int)(seconds * SoundData.FullRate)];
        for (int i = 0; i < samples.Length; i++) samples[i] = (short)(16384 * Math.Sin(2 * Math.PI * hz * i / SoundData.FullRate));
        return (name, SoundData.ToBytes(kind, isRing, [samples]));
    }

    /// <summary>
    /// The result is null for a name that isn't found, in spite of the exclamation mark;
    /// ClipsAreFoundWhateverTheLetterCase relies on that.
    /// </summary>
    static SoundClip Clip(string name) => Resources.Load<SoundClip>("Sound/" + name)!;

    /// <summary>
    /// Each call makes a node of its own, so two calls with one clip give two independent sources.
    /// </summary>
    static SoundSource Source(string clip, bool loop = false) =>
        (SoundSource)new Node(clip).Add(new SoundSource { Clip = Clip(clip), Loop = loop });

    /// <summary>Lets steps pass and gives back what was heard in them, left only.</summary>
    float[] Listen(int steps)
    {
        var heard = new float[steps * Frames];
        var buffer = new float[2 * Frames];
        for (int i = 0; i < heard.Length; i++)
        {
            // A step comes before each new buffer, so what a test has just started or stopped is
            // already in the first 800 frames. The buffer holds left and right in turn, hence the
            // index times 2.
            if (i % Frames == 0)
            {
                World.Step(draw: false);
                stream.Fill(buffer);
            }
            heard[i] = buffer[i % Frames * 2];
        }
        return heard;
    }

    /// <summary>
    /// Steps the world until the source has ended, without fetching any samples. The limit of 1000
    /// keeps a source that doesn't end from hanging the test.
    /// </summary>
    static int StepsOf(SoundSource source)
    {
        int steps = 0;
        for (; source.IsPlaying && steps < 1000; steps++) World.Step(draw: false);
        return steps;
    }

    /// <summary>
    /// Gives the left gain of the first voice with this clip. A result of 0 means either a silent
    /// voice or none at all.
    /// </summary>
    static float Gain(string clip)
    {
        foreach (var v in Sound.Heard) if (v.Clip.Name == clip) return v.Left;
        return 0;
    }

    /// <summary>
    /// Leaves out voices whose gain is 0, so one that has faded out doesn't count even if it is
    /// still listed.
    /// </summary>
    static int Count(string clip)
    {
        int count = 0;
        foreach (var v in Sound.Heard) if (v.Clip.Name == clip && v.Left > 0) count++;
        return count;
    }

    /// <summary>
    /// Gain 1 is 0 dB and gain .5 about -6 dB. A gain of 0 gives minus infinity, which no range in
    /// these tests accepts.
    /// </summary>
    static float Decibels(float gain) => 20 * MathF.Log10(gain);

    // ---------------------------------------------------------------- what the game can ask

    [Fact]
    public void ClipsAreFoundWhateverTheLetterCase()
    {
        Assert.Equal("tock", Clip("TOCK").Name, ignoreCase: true);      // as it was first asked for
        // The three versions last .3, .5 and .4 seconds, and the clip reports the longest.
        Assert.Equal(.5f, Clip("tock").Seconds);
        Assert.Equal("UI_TOCK", Clip("UI_TOCK").Name, ignoreCase: true);
        Assert.Same(Clip("ui_tock"), Clip("UI_TOCK"));
        // A version's own name is no clip, nor is an entry that points to a missing one.
        foreach (string missing in (string[])["none", "tock/1", "lost", ""]) Assert.Null(Clip(missing));
        Assert.Null(Resources.Load<SoundClip>("tock"));
    }

    /// <summary>
    /// The tone lasts .5 seconds, which is 30 steps. A delay of .5 adds 30 more, and pitch 2 halves
    /// them to 15.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 30)]
    [InlineData(.5, 1, 60)]             // while it waits it counts as playing
    [InlineData(0, 2, 15)]
    public void PlayingIsCountedInSteps(float delay, float pitch, int steps)
    {
        // The count must be the same without any output, so the end of a sound may not depend on
        // samples being fetched.
        foreach (var output in (SoundStream?[])[stream, null])
        {
            Sound.Output = output;
            var source = Source("bang");
            source.Pitch = pitch;
            source.Play(delay);
            Assert.Equal(steps, StepsOf(source));
        }
    }

    [Fact]
    public void AVoiceThatHasEndedServesAgain()
    {
        // Sixty steps are a second, longer than any version of the tone, so each sound is over
        // before the next. A voice that wasn't given back would run the mixer dry well before 120,
        // as it holds 24.
        for (int i = 1; i <= 120; i++)
        {
            Source("tock").Play();
            Assert.True(Listen(60).Max() > .1f, $"sound {i} is heard");
        }
    }

    [Fact]
    public void HiddenAndDestroyedNodesAreSilent()
    {
        var source = Source("tune", loop: true);
        source.Play();
        // The clip lasts 120 steps, so after 200 only the loop keeps it playing.
        Listen(200);
        Assert.True(source.IsPlaying);
        source.Node.Shown = false;
        Assert.False(source.IsPlaying);
        // Play on a hidden node must leave nothing behind that would start once the node is shown
        // again.
        source.Play();
        source.Node.Shown = true;
        Assert.False(source.IsPlaying);
        // The voice gets five steps to fade out; after that the output must be exactly 0.
        Listen(5);
        Assert.Equal(0, Listen(1).Max());
        source.Play();
        source.Node.DestroyNow();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ChannelsOutliveScenes()
    {
        var music = Sound.Channels[0];
        Assert.Equal(Sound.ChannelCount, Sound.Channels.Count);
        music.Clip = Clip("tune");
        music.Loop = true;
        music.Play();
        Assert.False(Scenes.Load("none"));
        // 200 steps are more than the 120 of the clip, so the loop is tested as well.
        Listen(200);
        Assert.True(music.IsPlaying && music == Sound.Channels[0]);
    }

    // ---------------------------------------------------------------- the mix

    [Fact]
    public void NoVersionSpeaksTwiceRunning()
    {
        var source = Source("tock");
        var versions = new List<int>();
        for (int i = 0; i < 60; i++)
        {
            source.Play();
            Listen(20);
            versions.Add(Sound.Heard[^1].Version);
        }
        // Pairs each version with the one after it, so a repeat shows up as a pair of equals. The
        // count of three below rules out a mere swing between two versions.
        Assert.DoesNotContain(versions.Zip(versions.Skip(1)), pair => pair.First == pair.Second);
        Assert.Equal(3, versions.Distinct().Count());
    }

    [Fact]
    public void TooManyVoicesGiveWayButNeverAnAlarm()
    {
        Source("bell").Play();
        for (int i = 0; i < 5; i++)
        {
            Source("long0").Play();
            Listen(3);
        }
        // One clip gets at most four voices, so the fifth start costs an earlier one its place.
        Assert.Equal(4, Count("long0"));
        // Ten different clips get round the limit for a single clip and fill all 24 voices. The
        // bell lasts 30 steps and only 15 + 10 = 25 have passed, so it must still be among them.
        for (int i = 0; i < 30; i++) Source("long" + i % 10).Play();
        Listen(10);
        Assert.Equal((24, 1), (Sound.Heard.Length, Count("bell")));
    }

    [Fact]
    public void StartsOfOneSoundLieApart()
    {
        for (int i = 0; i < 3; i++) Source("tock").Play();
        World.Step();
        // Three starts within one step are moved to 0, 30 and 60 milliseconds.
        Assert.Equal([0, 30, 60], Sound.Heard.ToArray().Select(v => (int)MathF.Round(1000 * v.Delay)));
    }

    [Fact]
    public void EachOfManyThatHumIsHeardButTheyAreHardlyLouderThanOne()
    {
        Source("drone", loop: true).Play();
        Listen(20);
        float one = Decibels(Gain("drone"));
        for (int i = 0; i < 6; i++) Source("drone", loop: true).Play();
        Listen(20);
        Assert.Equal(7, Count("drone"));
        // Seven equal voices that add up by power are 10 * log10(7) = 8.5 dB louder than one of
        // them. The sum may be only 1 to 3 dB above a single drone, so each voice has to step back
        // by 5.5 to 7.5 dB.
        Assert.InRange(Decibels(Gain("drone")) + 10 * MathF.Log10(7) - one, 1, 3);
    }

    [Fact]
    public void OfHitsInQuickSuccessionTheFirstIsLoudest()
    {
        float Hit()
        {
            // Each hit takes a source of its own, and the newest voice is the last in Heard.
            Source("crack").Play();
            World.Step();
            return Decibels(Sound.Heard[^1].Left);
        }
        float first = Hit();
        Listen(6);
        float second = Hit();
        Listen(6);
        float third = Hit();
        Assert.InRange(first - second, 2, 5);
        Assert.InRange(second - third, 1, 5);
        // Two seconds without a hit bring back the full loudness.
        Listen(120);
        Assert.Equal(first, Hit(), .3f);
    }

    [Fact]
    public void ManyMissesAreNoHit()
    {
        for (int i = 0; i < 4; i++) Source("pat").Play();
        World.Step();
        float power = 0;
        foreach (var v in Sound.Heard) power += v.Left * v.Left;
        // Gains are squared because power is what adds up. Four voices at gain 1 would make 6 dB;
        // together they may reach 2 at most.
        Assert.InRange(10 * MathF.Log10(power), 0, 2);
    }

    [Fact]
    public void ARowOfCoinsClimbs()
    {
        var speeds = new List<float>();
        // The speeds rise by a whole tone, a fourth and a fifth over the first coin as long as the
        // pauses are 12 steps. The pause of 60 ends the row, so the fifth coin starts at 1 again.
        foreach (int pause in (int[])[12, 12, 12, 60, 1])
        {
            Source("penny").Play();
            World.Step();
            speeds.Add(Sound.Heard[^1].Speed);
            Listen(pause);
        }
        Assert.Equal([1, 9 / 8f, 4 / 3f, 3 / 2f, 1], speeds);
    }

    [Fact]
    public void AHitIsHeardAfterItsShotAndFarAwayItIsSofterAndDull()
    {
        var ear = new Node("eye") { Tag = "MainCamera", Position = new Vector3(0, 5, 0) };
        foreach (float metres in (float[])[4, 32])
        {
            var hit = Source("crack");
            hit.Placed = true;
            // Five units of the world make one metre here.
            hit.Node.Position = ear.Position + new Vector3(0, 0, 5 * metres);
            hit.Play();
            Source("bang").Play();
            World.Step();
            var heard = Sound.Heard.ToArray().Last(v => v.Clip.Name == "crack");
            // The delay is 3 milliseconds a metre: 12 for the hit at 4 metres and 96 for the one
            // at 32.
            Assert.Equal(.003f * metres, heard.Delay, 1e-3f);
            Assert.Equal(metres < 8 ? 0 : -10, Decibels(heard.Left), .1f);
            Assert.InRange(heard.Dull, metres < 8 ? 12000 : 4000, metres < 8 ? 20000 : 6000);
            // Without this wait the second hit would be softened for following the first, as in
            // OfHitsInQuickSuccessionTheFirstIsLoudest.
            Listen(120);
        }
    }

    [Fact]
    public void MusicStepsBackForAShot()
    {
        Source("tune", loop: true).Play();
        Listen(10);
        Assert.Equal(1, Gain("tune"), 1e-3f);
        Source("bang").Play();
        World.Step();
        // The music drops by 5 dB in the very step of the shot, then climbs back: about halfway
        // after 13 steps, and fully after 28.
        Assert.Equal(-5, Decibels(Gain("tune")), .1f);
        Listen(12);
        Assert.InRange(Decibels(Gain("tune")), -3, -2);
        Listen(15);
        Assert.Equal(1, Gain("tune"), 1e-3f);
    }

    [Fact]
    public void MusicCrossesOverAndBeginsAnewAfterAFanfare()
    {
        var music = Sound.Channels[0];
        (music.Clip, music.Loop) = (Clip("tune"), true);
        music.Play();
        Listen(30);
        music.Clip = Clip("march");
        music.Play();
        Listen(36);
        // Halfway through, both gains are near .7, so their powers add up to about 1 and the music
        // keeps its loudness.
        Assert.InRange(Gain("tune"), .6f, .8f);
        Assert.InRange(Gain("march"), .6f, .8f);
        Listen(40);
        Assert.Equal((0, 1), (Gain("tune"), MathF.Round(Gain("march"), 3)));

        // The Id tells a new voice from the old one turned up again.
        int theme = Sound.Heard[0].Id;
        Source("hooray").Play();
        Listen(30);
        Assert.Equal(0, Gain("march"));
        // The fanfare lasts 120 steps. After 150 the theme is back at full gain, while the source
        // has counted as playing all along.
        Listen(120);
        var heard = Sound.Heard.ToArray().Single(v => v.Clip.Name == "march");
        Assert.NotEqual(theme, heard.Id);
        Assert.Equal(1, heard.Left, 1e-3f);
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void AThemeGoesOnWithThePhraseAtWhichItWasLeft()
    {
        var music = Source("march", loop: true);            // six phrases of a third of a second
        // The first run lasts 51 steps, or .85 seconds, and so ends within the third phrase. The
        // second run begins at part 12 and the third at 0 again.
        foreach (int part in (int[])[0, 12, 0])
        {
            music.Play();
            World.Step();
            Assert.Equal(part, Sound.Heard[^1].Part);
            Listen(50);
            music.Stop();
            Listen(5);
        }
    }

    [Fact]
    public void AFanfareGivesWayToTheNext()
    {
        Source("hooray").Play();
        Listen(30);
        Source("tada").Play();
        // Only 90 of the first fanfare's 120 steps have passed, so it is silent because of the
        // second and not because it is over.
        Listen(60);
        Assert.Equal((0, 1), (Count("hooray"), Count("tada")));
    }

    [Fact]
    public void AThemeAskedForWithAFanfareWaitsForItsEnd()
    {
        Source("tune", loop: true).Play();
        Source("hooray").Play();
        World.Step();
        Assert.Equal(0, Gain("tune"));
        // After 101 steps the theme is still silent, and after 111 it is at full gain, shortly
        // before the fanfare's 120 steps are over.
        Listen(100);
        Assert.Equal(0, Gain("tune"));
        Listen(10);
        Assert.Equal(1, Gain("tune"), 1e-3f);
    }

    [Fact]
    public void APanelOverTheBattleSilencesThePlace()
    {
        Source("wind", loop: true).Play();
        Source("tune", loop: true).Play();
        Sound.InScope = true;
        Listen(100);                    // a place comes up slowly
        Assert.Equal(-6, Decibels(Gain("wind")), .1f);
        // The wind was started first and is therefore the voice at index 0.
        Assert.InRange(Sound.Heard[0].Dull, 1000, 1300);
        (Sound.InScope, Sound.UnderPanel) = (false, true);
        Listen(20);
        Assert.Equal((0, -8), (Gain("wind"), (int)MathF.Round(Decibels(Gain("tune")))));
    }

    // ---------------------------------------------------------------- what comes out

    [Fact]
    public void ARingPlaysWithoutASeamAtItsOwnPitch()
    {
        var source = Source("tune", loop: true);
        source.Play();
        float[] heard = Listen(300);
        // A tone of 441 Hz changes its sign 882 times a second. The first second is left out, so
        // four remain, with 3528 changes, and the ring's seam at 2 and 4 seconds lies among them.
        Assert.Equal(2 * 441 * 4, Enumerable.Range(Rate, heard.Length - Rate - 1).Count(i => heard[i] < 0 != heard[i + 1] < 0), 1.0);
        Assert.Equal(.5f, heard.Max(), .01f);
        Assert.InRange(Roughness(heard.AsSpan(1000)), 0, .003f);
        source.Volume = .3f;
        float[] after = Listen(20);
        source.Stop();
        // The last ten samples from before the change of volume are put in front, so that a jump
        // at the border would be seen too.
        Assert.InRange(Roughness([.. heard[^10..], .. after, .. Listen(20)]), 0, .004f);    // neither a fade nor the end clicks
        Assert.Equal(0, Listen(1).Max());
    }

    /// <summary>The largest jump that a smooth tone would not make.</summary>
    static float Roughness(ReadOnlySpan<float> heard)
    {
        // Takes the second difference of neighbouring samples. For a sine it is at most the peak
        // times the square of the angle per sample: .5 * .0577² = .0017 for 441 Hz. A click is far
        // above that.
        float most = 0;
        for (int i = 2; i < heard.Length; i++) most = Math.Max(most, Math.Abs(heard[i] - 2 * heard[i - 1] + heard[i - 2]));
        return most;
    }

    [Fact]
    public void TheSumStaysBelowItsCeiling()
    {
        foreach (string clip in (string[])["tune", "wind", "hooray", "bang", "bang", "crack", "crack", "bell", "bell"]) Source(clip).Play();
        float[] heard = Listen(40);
        // The lower bound matters as well: a mix turned down too far would also stay under the
        // ceiling.
        Assert.InRange(heard.Max(Math.Abs), .7f, .8901f);
    }

    [Fact]
    public void ABusyBattleAllocatesNothing()
    {
        SoundSource[] sources = [.. Enumerable.Range(0, 12).Select(i => Source(i % 3 == 0 ? "bang" : i % 3 == 1 ? "crack" : "tock"))];
        // Listen would allocate its arrays within the measured part, so this test steps and fills
        // with one buffer of its own.
        var buffer = new float[2 * Frames];
        void Play(int steps)
        {
            for (int i = 0; i < steps; i++)
            {
                sources[i % sources.Length].Play(i % 5 * .01f);
                World.Step(draw: false);
                stream.Fill(buffer);
            }
        }
        // A first run gets everything out of the way that is allocated only once, such as by
        // compiling the methods. Only the second run is measured.
        Play(600);
        Assert.Equal(0, Heap.BytesOf(() => Play(600)));
    }
}

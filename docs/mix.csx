// Tells how far the music of battles lies behind everything else that is heard, above 400 Hz: 8 to 11 LU are wanted.
// ./drive docs/mix.csx 1 2 3        plays these levels as somebody who thinks for 1.5 s before each shot
#load "../tests/levels.csx"
using QVCore;
using Sounds;
using vettle;

const int Rate = Wave.Rate;
const double Lowest = 400;

var ear = (Ear)new Node("ear").Add(new Ear());
ear.Node.Keep();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (int level in Numbers)
{
    Core.Player.maxlevel = level - 1;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
    Enter(level);
    var shooter = Begin();
    ear.Listen(shooter);
    Win(shooter, level, thinks: 1.5);
    double music = ear.Music.Loudness(), rest = ear.Rest.Loudness();
    Print($"level {level}: {ear.Theme} {music:0.0} LUFS, everything else {rest:0.0}, {rest - music:0.0} above it");
    Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
    Step(3);
    if (World.FindAny<CountdownSettlement>() != null) Tap("front/on");             // a medal leads on by itself
    Home();
    Clock($"{new DateTime(2026, 3, 1, 10, 0, 0).AddDays(level):s}");                 // a night's rest gives the heart back
}

public sealed class Ear : Component
{
    readonly Heard[] music = new Heard[SoundStream.MostVoices], rest = new Heard[SoundStream.MostVoices];
    ShootView? battle;

    public Part Music { get; private set; } = new();
    public Part Rest { get; private set; } = new();
    public string Theme { get; private set; } = "";

    public void Listen(Shooter shooter) => (battle, Music, Rest) = (shooter.baseView as ShootView, new(), new());

    protected override void Update()
    {
        if (battle is not { mMediator.isMatchEnd: false }) return;
        int themes = 0, others = 0;
        foreach (var heard in Sound.Heard)
        {
            if (heard.Clip.Kind == SoundKind.Battle) (music[themes++], Theme) = (heard, heard.Clip.Name);
            else if (heard.Clip.Kind != SoundKind.Lobby) rest[others++] = heard;
        }
        Music.Hear(music.AsSpan(0, themes));
        Rest.Hear(rest.AsSpan(0, others));
    }
}

/// <summary>A part of the mix as it would be heard alone.</summary>
public sealed class Part
{
    readonly SoundStream stream = new(Rate);
    readonly float[] frames = new float[2 * Rate / 60];
    readonly List<double> left = [], right = [];

    public void Hear(ReadOnlySpan<Heard> heard)
    {
        stream.Hear(heard);
        stream.Fill(frames);
        for (int i = 0; i < frames.Length; i += 2)
        {
            left.Add(frames[i]);
            right.Add(frames[i + 1]);
        }
    }

    /// <summary>The mean of all moments of 0.4 s that are not much softer than the others.</summary>
    public double Loudness()
    {
        const int Moment = 2 * Rate / 5;
        const double Softer = 10;
        var powers = new List<double>();
        for (int at = 0; at + Moment <= left.Count; at += Moment / 4)
            powers.Add(Math.Pow(10, Level.Measure([new([.. left.GetRange(at, Moment)], ring: true), new([.. right.GetRange(at, Moment)], ring: true)], Lowest) / 10));
        double least = powers.Average() / Math.Pow(10, Softer / 10);
        return 10 * Math.Log10(powers.Where(p => p > least).Average());
    }
}

// Seven levels in a row, listened to as they are heard: the last minute is as loud as the first, and it is never silent between them.
#load "../levels.csx"

const int Rate = 48000, Minute = 60 * 60;

var ear = (Listener)new Node("listener").Add(new Listener());
ear.Node.Keep();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Tap("splash/enter");
for (int level = 1; level <= 7; level++)
{
    if (level > 1) Enter(level);
    Win(Begin(), level);
    Step(3);
    Tap("tally/on");
    Home();
    Step(1);
}
float first = ear.Loudness(0, Minute), last = ear.Loudness(ear.Steps - Minute, Minute);
Print($"{ear.Voices} voices in {ear.Steps / 60} s: {first:0.0} dB in the first minute, {last:0.0} in the last");
Expect(ear.Steps > 1.5 * Minute && ear.Voices > 3 * SoundStream.MostVoices, "there was much to be heard");
Expect(MathF.Abs(last - first) < 3, "the last minute is as loud as the first");
Expect(ear.LongestSilence < 60, $"it is silent for {ear.LongestSilence / 60f:0.0} s");

public sealed class Listener : Component
{
    const float Silent = 1e-6f;                              // 60 dB below the loudest

    readonly SoundStream stream = new(Rate);
    readonly float[] frames = new float[2 * Rate / 60];
    readonly List<float> powers = [];
    int lastId, silence;

    public int LongestSilence { get; private set; }         // in steps
    public int Steps => powers.Count;
    public int Voices { get; private set; }

    public float Loudness(int from, int steps) => 10 * MathF.Log10(powers.GetRange(from, steps).Average());

    protected override void Update()
    {
        foreach (ref readonly var heard in Sound.Heard)
        {
            if (heard.Id <= lastId) continue;
            lastId = heard.Id;
            Voices++;
        }
        stream.Hear(Sound.Heard);
        stream.Fill(frames);
        powers.Add(frames.Sum(f => f * f) / frames.Length);
        silence = powers[^1] < Silent ? silence + 1 : 0;
        LongestSilence = Math.Max(LongestSilence, silence);
    }
}

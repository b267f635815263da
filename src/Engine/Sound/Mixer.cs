using System.Numerics;

namespace Engine;

/// <summary>A voice as it is heard until the next step.</summary>
public struct Heard
{
    public int Id;
    public SoundClip Clip;
    public int Version;                 // from 0
    public bool Loop;
    public float Left, Right;           // how loud on each side
    public float Speed;
    public float Dull;                  // hertz from which on little is left
    public float Delay;                 // seconds until its first sample, told when it is new
    public int Part;                    // of a theme, with which it begins
}

/// <summary>How a request ends.</summary>
enum Ending { Over, Stopped, Replaced }

/// <summary>
/// Decides, step by step, what is heard of all that was asked for: which version speaks, who steps back for whom, and who
/// falls silent when too many speak. What the game can ask does not depend on it.
/// </summary>
sealed class Mixer
{
    const int Most = 24, MostOfOne = 4;
    const float Apart = .03f;                           // seconds between two starts of one sound
    const float Crossing = 1.2f, Cut = .02f;            // seconds in which music gives way to music, and anything else ends
    const float Yields = .25f;                          // seconds in which a fanfare ends when the next one begins
    const float Joins = 1.5f, Company = .5f;            // seconds in which one more player comes in, and how loud he is
    const float Tail = .7f;                             // of a fanfare: the hall that still rings when the theme may begin again
    const float Latency = .3f;                          // the output may lag behind the steps by that much
    const float NoDull = 20000;
    const float Crowd = .4f;                            // seconds in which most of a crowd is forgotten
    const float Less = 5, Least = 15;                   // decibels by which each further hit of a crowd is softer, and the softest
    const float LessSpent = 6;                          // and each further pellet that has missed

    static readonly float crowdFades = MathF.Exp(-Time.Step / Crowd);
    static readonly float[] ladder = [1, 9 / 8f, 4 / 3f, 3 / 2f, 5 / 3f, 2];        // c d f g a c

    sealed class Voice
    {
        public int Id;
        public SoundClip Clip = null!;
        public int Version;
        public SoundSource? Source;                     // none: it rings out by itself
        public bool Loop, IsNew, Placed;
        public float Volume, Pitch, Vary, Delay, Left;  // Left: seconds of the sound still to come
        public int Part;
        public float Fade, FadeStep;                    // 0 to 1; a voice that faded to 0 is over
        public Vector3 At;
        public float Gain, Pan, Dull, Back;             // Back: decibels by which it is softer than asked for

        public SoundKind Kind => Clip.Kind;
        public float Seconds => (float)Clip.Versions[Version].Seconds;
        public bool IsMusic => Kind is SoundKind.Lobby or SoundKind.Battle;
        public bool IsHeard => Left > 0 && FadeStep >= 0;
        public bool MustStay => Loop || Kind is SoundKind.Shot or SoundKind.Alarm or SoundKind.Fanfare;
    }

    sealed class Memory
    {
        public SoundKind Kind;
        public int Version = -1, Rung;
        public double Start = -1;
        public float Heard;                             // seconds of a theme
    }

    readonly Dictionary<string, Memory> memories = new(StringComparer.OrdinalIgnoreCase);      // by the recipe's name
    readonly List<Voice> voices = [];
    readonly Stack<Voice> spare = [];
    readonly Random chance = new(1);
    readonly Heard[] heard = new Heard[SoundStream.MostVoices];
    int heardCount;
    readonly Retreat retreat = new();
    double now, lastShot = -1;
    int lastId;
    float sinceFanfare = float.MaxValue, company;
    Node? ear;
    float crowd;                                        // hits and blasts that are still in the ear

    /// <summary>All voices since the last step.</summary>
    public ReadOnlySpan<Heard> Heard => heard.AsSpan(0, heardCount);

    // ---------------------------------------------------------------- requests

    public void Start(SoundSource source, SoundClip clip)
    {
        var kind = clip.Kind;
        bool isMusic = kind is SoundKind.Lobby or SoundKind.Battle, crosses = false, goesOn = false;
        int same = 0;
        Voice? oldest = null;
        foreach (var v in voices)
        {
            if (isMusic && v.IsMusic && v.Left > 0)
            {
                if (v.Clip.Original == clip.Original && v.Source == null)       // asked for again: it just goes on
                {
                    (v.Source, v.FadeStep, goesOn) = (source, Time.Step / Crossing, true);
                    continue;
                }
                v.FadeStep = -Time.Step / Crossing;
                crosses = true;
            }
            if (kind == SoundKind.Fanfare && v.Kind == kind && v.IsHeard) Leave(v, Yields);    // two bands at once are none
            if (v.Clip.Original != clip.Original || !v.IsHeard || v.Loop) continue;        // each of five drones hums
            same++;
            oldest ??= v;
        }
        if (goesOn) return;
        var memory = Remember(clip);
        double delay = Math.Max(0, memory.Start + Apart - now);
        if (delay > MostOfOne * Apart && !source.Loop) return;
        if (same >= MostOfOne) Leave(oldest!, Cut);
        bool climbs = memory.Start >= 0 && now - memory.Start < Row(kind);
        memory.Rung = !climbs ? 0 : memory.Rung + 1 < ladder.Length ? memory.Rung + 1 : ladder.Length / 2;     // and from its middle again
        memory.Start = now + delay;
        if (isMusic)
        {
            AddTheme(clip, source, crosses);
            return;
        }
        var voice = Add(clip, source, Choose(clip));
        voice.Delay = (float)delay;
        voice.Vary = kind is SoundKind.Shot or SoundKind.Hit or SoundKind.Step ? 1 + .03f * (2 * chance.NextSingle() - 1) : 1;
        if (kind is SoundKind.Shot or SoundKind.Blast) lastShot = now;
        if (kind == SoundKind.Place) Enter(voice);
    }

    // The lobby's theme has 8 phrases of equal length, a battle's 6. It goes on with the one at which it was left, or with the next if a
    // tenth of that was heard. Its second version is one more player, a phrase long.
    void AddTheme(SoundClip clip, SoundSource source, bool crosses)
    {
        int phrases = clip.Kind == SoundKind.Lobby ? 8 : 6;
        int phrase = (int)(Remember(clip).Heard / clip.Versions[0].Seconds * phrases + .9) % phrases;
        for (int i = 0; i < clip.Versions.Length; i++)
        {
            var voice = Add(clip, source, i);
            if (i == 0) (voice.Part, voice.Left) = (phrase * SoundData.Parts / phrases, voice.Seconds * (phrases - phrase) / phrases);
            if (crosses) (voice.Fade, voice.FadeStep) = (0, Time.Step / Crossing);
            Follow(voice);
        }
    }

    Voice Add(SoundClip clip, SoundSource? source, int version)
    {
        if (!spare.TryPop(out var voice)) voice = new();
        (voice.Id, voice.Clip, voice.Version, voice.Source, voice.IsNew, voice.Loop) = (++lastId, clip, version, source, true, source?.Loop == true);
        (voice.Left, voice.Part, voice.Delay, voice.Vary, voice.Fade, voice.FadeStep) = (voice.Seconds, 0, 0, 1, 1, 0);
        voices.Add(voice);
        return voice;
    }

    // Never the same version twice running, and of many none soon again.
    int Choose(SoundClip clip)
    {
        var memory = Remember(clip);
        int count = clip.Versions.Length, last = memory.Version;
        return memory.Version = count == 1 ? 0 : last < 0 ? chance.Next(count) : (last + 1 + chance.Next(Math.Min(count - 1, 3))) % count;
    }

    Memory Remember(SoundClip clip)
    {
        if (!memories.TryGetValue(clip.Original.Name, out var memory)) memories[clip.Original.Name] = memory = new() { Kind = clip.Kind };
        return memory;
    }

    public void End(SoundSource source, Ending how)
    {
        foreach (var v in voices)
        {
            if (v.Source != source) continue;
            v.Source = null;
            bool ringsOut = !v.Loop && v.Pitch > 0 && how != Ending.Stopped;
            if (!ringsOut) Leave(v, v.IsMusic && how == Ending.Replaced ? Crossing : Cut);
        }
    }

    static void Leave(Voice v, float seconds) => v.FadeStep = -Time.Step / seconds;

    // A place comes up slowly, and somewhere in its round: nobody hears the same bird first each time.
    void Enter(Voice place)
    {
        const float Comes = 1.5f;
        place.Part = chance.Next(SoundData.Parts);
        (place.Left, place.Fade, place.FadeStep) = (place.Seconds * (SoundData.Parts - place.Part) / SoundData.Parts, 0, Time.Step / Comes);
    }

    // ---------------------------------------------------------------- the step

    public void Step()
    {
        now += Time.Step;
        crowd *= crowdFades;
        float fanfare = 0;
        bool themeBegins = false;
        retreat.Begin();
        for (int i = 0; i < voices.Count; i++)
        {
            var v = voices[i];
            Follow(v);
            if (v.Fade <= 0 && v.FadeStep < 0 || v.Left < -Latency)
            {
                voices.RemoveAt(i--);
                spare.Push(v);
                continue;
            }
            if (v.IsHeard) retreat.Hear(v.Kind, v.IsNew);
            themeBegins |= v.IsMusic && v.IsNew && v.FadeStep == 0;
            if (v.Kind == SoundKind.Fanfare) fanfare = Math.Max(fanfare, v.Left - Tail);
        }
        sinceFanfare = fanfare > 0 ? 0 : sinceFanfare + Time.Step;
        if (retreat.Step(sinceFanfare, themeBegins)) RestartMusic();
        company = Math.Clamp(company + (Sound.IsClose ? 1 : -1) * Time.Step / Joins, 0, 1);
        int count = 0;
        foreach (var v in voices)
        {
            Weigh(v);
            if (v.IsHeard) count++;
        }
        for (; count > Most && Quietest() is { } quietest; count--) Leave(quietest, Cut);
        Tell();
    }

    // Takes over what its source wishes now, and lets it play on.
    void Follow(Voice v)
    {
        if (v.Source is { } source)
        {
            (v.Volume, v.Pitch) = (Math.Clamp(source.Volume, 0, 1), Math.Max(0, source.Pitch));
            (v.Loop, v.Placed) = (source.Loop, source.Placed);
            if (v.Placed) v.At = source.Node.Position;
            if (v.Placed && v.Loop && World.IsFrozen(source.Node)) v.Volume = 0;        // what rests neither ticks nor hums
        }
        v.Fade = Math.Clamp(v.Fade + v.FadeStep, 0, 1);
        if (v.FadeStep > 0 && v.Fade == 1) v.FadeStep = 0;
        if (v.IsNew) return;
        v.Delay -= Time.Step;
        if (v.Delay > 0) return;
        v.Left -= Time.Step * v.Pitch * v.Vary;
        if (v.Left <= 0 && v.Loop) v.Left += v.Seconds;
    }

    // Seconds within which the next one belongs to the same row, and climbs.
    static float Row(SoundKind kind) => kind switch { SoundKind.Praise => 8, SoundKind.Alarm => 1.1f, SoundKind.Coin => .7f, _ => 0 };

    /// <summary>The next praise begins at the foot of its ladder again.</summary>
    public void EndRow()
    {
        foreach (var memory in memories.Values) if (memory.Kind == SoundKind.Praise) memory.Start = -1;
    }

    // What a new one owes to those before it: a step up in its row, a step back in a crowd.
    void Join(Voice v)
    {
        if (Row(v.Kind) > 0) v.Vary = ladder[Remember(v.Clip).Rung];
        v.Back = v.Kind switch
        {
            SoundKind.Blast or SoundKind.Hit => Math.Min(Less * Math.Max(0, ++crowd - 1), Least),
            SoundKind.Spent => LessSpent * SpentBefore(v),       // many that miss are no hit
            _ => 0,
        };
    }

    // Ten that hum are hardly louder than one.
    float Chorus(Voice voice)
    {
        int count = 0;
        foreach (var v in voices) if (v.Clip == voice.Clip && v.Loop && v.IsHeard) count++;
        return count > 1 ? 8 * MathF.Log10(count) : 0;
    }

    int SpentBefore(Voice voice)
    {
        int count = 0;
        foreach (var v in voices)
        {
            if (v == voice) break;
            if (v.Kind == SoundKind.Spent && v.IsHeard) count++;
        }
        return count;
    }

    // How loud it is, from which side, and how dull.
    void Weigh(Voice v)
    {
        if (v.IsNew) Join(v);
        float metres = 0, back = v.Back + retreat.Of(v.Kind, v.Placed);
        if (v.Loop && v.Kind == SoundKind.Machine) back += Chorus(v);
        (v.Pan, v.Dull) = (0, v.Kind == SoundKind.Place ? retreat.PlaceDull : NoDull);
        if (v.Placed && Ear() is { } ear)
        {
            var way = ear.ToLocal(v.At);
            metres = way.Length() / Distance.UnitsPerMetre;
            float half = ear.Get<Camera>() is { } eye ? MathF.Tan(eye.Fov / 2 * Angles.Degree) * eye.Aspect : 1;
            if (metres > 1) v.Pan = Distance.Widest * Math.Clamp(way.X / (half * Math.Max(MathF.Abs(way.Z), 1)), -1, 1);
            back += Distance.Loss(metres);
            v.Dull = Math.Min(v.Dull, Distance.Dull(metres));
        }
        if (v.IsNew && v.Kind is SoundKind.Hit or SoundKind.Spent or SoundKind.Praise)      // after its shot, as far things are
            v.Delay = Math.Max(v.Delay, (float)(lastShot - now) + Time.Step + Distance.Travel(v.Placed ? metres : Distance.Usual));
        float slider = v.IsMusic ? Sound.Music : Sound.Effects;
        v.Gain = v.Volume * slider * slider * MathF.Sin(v.Fade * MathF.PI / 2) * Retreat.Gain(back);
        if (!v.IsMusic) return;
        if (v.Version > 0) v.Gain *= Company * company;
        else if (v.Gain > 0) Remember(v.Clip).Heard = v.Seconds - v.Left;
    }

    Node? Ear() => ear = ear is { IsShown: true, Tag: "MainCamera" } ? ear : World.FindTag("MainCamera");

    // A sound is loudest at its start, so an old one goes before a young one.
    Voice? Quietest()
    {
        Voice? found = null;
        float least = float.MaxValue;
        foreach (var v in voices)
        {
            float loud = v.Gain * v.Left / v.Seconds;
            if (v.IsHeard && !v.MustStay && loud < least) (found, least) = (v, loud);
        }
        return found;
    }

    void RestartMusic()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            var old = voices[i];
            if (!old.IsMusic || !old.IsHeard || old.Source == null) continue;
            if (old.Version == 0) AddTheme(old.Clip, old.Source, crosses: false);
            (old.Source, old.Fade) = (null, 0);             // it was silent already
            Leave(old, Cut);
        }
    }

    void Tell()
    {
        heardCount = 0;
        foreach (var v in voices)
        {
            if (heardCount == heard.Length) break;
            float angle = (v.Pan + 1) * MathF.PI / 4;       // as loud in the middle as on either side
            heard[heardCount++] = new()
            {
                Id = v.Id,
                Clip = v.Clip,
                Version = v.Version,
                Loop = v.Loop,
                Left = v.Gain * MathF.Cos(angle) * MathF.Sqrt(2),
                Right = v.Gain * MathF.Sin(angle) * MathF.Sqrt(2),
                Speed = v.Pitch * v.Vary,
                Dull = v.Dull,
                Delay = v.Delay,
                Part = v.Part,
            };
            v.IsNew = false;
        }
        Sound.Output?.Hear(Heard);
    }
}

namespace Engine;

/// <summary>What is to be heard: eight channels for whoever has no node of its own, the player's wishes, and the mood.</summary>
public static class Sound
{
    public const int ChannelCount = 8;

    static readonly List<SoundSource> playing = [], channels = [];

    internal static Mixer Mixer { get; private set; } = new();

    /// <summary>Volume of all music, 0 to 1.</summary>
    public static float Music { get; set; } = 1;

    /// <summary>Volume of everything else, 0 to 1.</summary>
    public static float Effects { get; set; } = 1;

    /// <summary>The eye is at a full scope: the place withdraws, one's own heart comes near.</summary>
    public static bool InScope { get; set; }

    /// <summary>A panel lies over a running battle.</summary>
    public static bool UnderPanel { get; set; }

    /// <summary>The battle nears its end: the theme has one more player.</summary>
    public static bool IsClose { get; set; }

    /// <summary>Whoever plays the mix; none without a sound card.</summary>
    public static SoundStream? Output { get; set; }

    /// <summary>The air of the place; none is an open meadow.</summary>
    public static Air? Air { get; set; }

    /// <summary>
    /// Sources that outlive every scene and know no direction. Channel 0 is meant for music or ambience, 1 to 7 for effects.
    /// </summary>
    public static IReadOnlyList<SoundSource> Channels
    {
        get
        {
            if (channels.Count > 0 && channels[0].Exists()) return channels;
            channels.Clear();
            var node = new Node("Channels");
            node.Keep();
            for (int i = 0; i < ChannelCount; i++) channels.Add(node.Add<SoundSource>());
            return channels;
        }
    }

    /// <summary>Every voice of the mix as it is heard in this step.</summary>
    public static ReadOnlySpan<Heard> Heard => Mixer.Heard;

    /// <summary>Praise that has climbed begins anew.</summary>
    public static void EndRow() => Mixer.EndRow();

    internal static void Add(SoundSource source)
    {
        if (!playing.Contains(source)) playing.Add(source);
    }

    internal static void Step()
    {
        for (int i = 0; i < playing.Count; i++)
            if (!playing[i].Advance()) playing.RemoveAt(i--);
        Mixer.Step();
    }

    internal static void Reset()
    {
        Air = null;
        playing.Clear();
        channels.Clear();
        Mixer = new();
        (Music, Effects, InScope, UnderPanel, IsClose) = (1, 1, false, false, false);
    }
}

using System.Numerics;
using Engine;

/// <summary>Leads the light of a room on to a later hour, wave by wave, and at last to the morning.</summary>
public sealed class Nightfall : Component
{
    const float Takes = 7, Dawns = 2;           // seconds

    public Node later = null!;                  // has the light that the room comes to
    public Node? dawn;                          // has that of the morning, and is shown then

    /// <summary>What changes from one hour to another; the sun keeps its side.</summary>
    readonly record struct Hour(Vector3 Sun, Vector3 Zenith, Vector3 Horizon, Vector3 Ground, Vector3 Around, Vector3 Baked, Vector3 Fog, Vector3 Lens)
    {
        public static Hour Of(Node place) => place.Get<Daylight>() is var l && l == null ? default
            : new(l.SunColour, l.Zenith, l.Horizon, l.Ground, l.Around, l.Baked, l.FogColour, new(l.FogDensity, l.Exposure, l.Vignette));

        public static Hour Between(in Hour a, in Hour b, float k) => new(Vector3.Lerp(a.Sun, b.Sun, k), Vector3.Lerp(a.Zenith, b.Zenith, k), Vector3.Lerp(a.Horizon, b.Horizon, k),
            Vector3.Lerp(a.Ground, b.Ground, k), Vector3.Lerp(a.Around, b.Around, k), Vector3.Lerp(a.Baked, b.Baked, k), Vector3.Lerp(a.Fog, b.Fog, k), Vector3.Lerp(a.Lens, b.Lens, k));

        /// <summary>As it looks on a night with a colour of its own.</summary>
        public Hour In(NightMood? mood) => mood == null ? this : this with
        {
            Sun = Sun * mood.Lamps,
            Around = Around * mood.Lamps,
            Baked = Baked * mood.Lamps,
            Zenith = Zenith * mood.Sky,
            Horizon = Horizon * mood.Sky,
            Fog = Fog * mood.Sky,
        };

        public void LightUp(Daylight l)
        {
            (l.SunColour, l.Zenith, l.Horizon, l.Ground, l.Around, l.Baked, l.FogColour) = (Sun, Zenith, Horizon, Ground, Around, Baked, Fog);
            (l.FogDensity, l.Exposure, l.Vignette) = (Lens.X, Lens.Y, Lens.Z);
        }
    }

    Daylight light = null!;
    Hour first, from, to;
    bool isLit;                                 // in the mood of the night, which comes after the room

    protected override void Created()
    {
        light = Get<Daylight>()!;
        first = Hour.Of(Node);
    }

    /// <summary>So much of the room's time has passed, 0 to 1.</summary>
    public void GoOn(float part)
    {
        var mood = World.FindAny<NightMood>();
        if (!isLit) first.In(mood).LightUp(light);
        isLit = true;
        Lead(Hour.Between(first, Hour.Of(later), part).In(mood), Takes);
    }

    /// <summary>The night is over.</summary>
    public void Dawn()
    {
        if (dawn == null) return;
        dawn.Shown = true;
        Lead(Hour.Of(dawn), Dawns);
    }

    void Lead(in Hour hour, float seconds)
    {
        Tween.CancelAll(Node);
        (from, to) = (Hour.Of(Node), hour);
        Tween.Number(0, 1, seconds, k => Hour.Between(from, to, k).LightUp(light), Node);
    }
}

/// <summary>The colour of a night: by how much its lamps and its sky differ from those of others.</summary>
public sealed class NightMood : Component
{
    public Vector3 Lamps = Vector3.One, Sky = Vector3.One;
}

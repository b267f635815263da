namespace Engine;

/// <summary>Who steps back for whom: by how many decibels, how fast, and how slowly they return.</summary>
sealed class Retreat
{
    const float Silent = 60;
    const float Pause = .5f;            // seconds between a fanfare's last note and the theme
    const float Near = 3;               // decibels by which one's own heart and breath come forward in the scope

    sealed class Reason(float music, float place, float figures, float down, float up)
    {
        public bool Holds;
        public float Strength { get; set; }
        public float Music => music * Strength;
        public float Place => place * Strength;
        public float Figures => figures * Strength;

        public void Step() => Strength = Holds ? Math.Min(1, Strength + Time.Step / down) : Math.Max(0, Strength - Time.Step / up);
    }

    readonly Reason
        shot = new(music: 5, place: 6, figures: 0, down: .01f, up: .4f),
        blast = new(music: 8, place: 8, figures: 4, down: .01f, up: .9f),
        call = new(music: 3, place: 0, figures: 0, down: .05f, up: .3f),
        fanfare = new(music: 0, place: 10, figures: 0, down: .3f, up: .3f),
        theme = new(music: Silent, place: 0, figures: 0, down: .3f, up: .001f),       // it waits for the end of the fanfare
        scope = new(music: 0, place: 6, figures: 0, down: .2f, up: .2f),
        panel = new(music: 8, place: Silent, figures: 0, down: .25f, up: .25f);
    readonly Reason[] all;

    public Retreat() => all = [shot, blast, call, fanfare, theme, scope, panel];

    /// <summary>From here on the place is dull.</summary>
    public float PlaceDull => 20000 * MathF.Pow(1200 / 20000f, scope.Strength);

    public void Begin() => shot.Holds = blast.Holds = call.Holds = false;

    public void Hear(SoundKind kind, bool isNew)
    {
        if (kind == SoundKind.Shot) shot.Holds |= isNew;
        else if (kind == SoundKind.Blast) blast.Holds |= isNew;
        else if (kind == SoundKind.Call) call.Holds = true;
    }

    /// <summary>
    /// Lets a step pass; true when the theme may begin again, so many seconds after a fanfare. One that begins during a fanfare
    /// has nothing to fade from.
    /// </summary>
    public bool Step(float sinceFanfare, bool themeBegins)
    {
        bool waited = theme.Holds;
        fanfare.Holds = sinceFanfare <= 0;
        theme.Holds = sinceFanfare < Pause;
        scope.Holds = Sound.InScope;
        panel.Holds = Sound.UnderPanel || World.Cover != null;
        foreach (var reason in all) reason.Step();
        if (theme.Holds && themeBegins) theme.Strength = 1;
        return waited && !theme.Holds;
    }

    /// <summary>Decibels by which a kind stands back; the deepest reason counts.</summary>
    public float Of(SoundKind kind, bool placed)
    {
        float back = 0;
        foreach (var reason in all)
            back = Math.Max(back, kind switch
            {
                SoundKind.Lobby or SoundKind.Battle => reason.Music,
                SoundKind.Place => reason.Place,
                SoundKind.Machine when placed => reason.Place,
                SoundKind.Figure or SoundKind.Call or SoundKind.Crowd => reason.Figures,
                _ => 0,
            });
        return kind is SoundKind.Pulse or SoundKind.Breath ? back - Near * scope.Strength : back;
    }

    /// <summary>Decibels of retreat as a factor.</summary>
    public static float Gain(float back) => back >= Silent ? 0 : MathF.Pow(10, -back / 20);
}

/// <summary>What a way through the air does to a sound.</summary>
static class Distance
{
    public const float UnitsPerMetre = 5;
    public const float Usual = 15;      // metres, for a hit that doesn't tell where it is
    public const float Widest = .6f;    // a sound at the very side is still heard by both ears

    const float Near = 8;

    /// <summary>Decibels lost.</summary>
    public static float Loss(float metres) => metres <= Near ? 0 : 5 * MathF.Log2(metres / Near);

    /// <summary>From here on it is dull: 12 kHz at 8 m, 3 kHz at 80 m.</summary>
    public static float Dull(float metres) => 12000 * MathF.Pow(Math.Max(metres, 1) / Near, -.602f);

    /// <summary>Seconds on its way; longer ones would read as a mistake.</summary>
    public static float Travel(float metres) => Math.Min(.003f * metres, .15f);
}

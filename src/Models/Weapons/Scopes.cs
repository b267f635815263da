using static Models.Growth;

namespace Models;

/// <summary>Scopes that upgrades bring: all are alike at the eye, so that they come up to it alike; in front each is its own.</summary>
static class Scopes
{
    /// <summary>The profile goes on from the narrow tube, as (radius, distance forward), to the rim around the lens.</summary>
    public static Solid Make(string paint, string rings, float lens, float at, params ReadOnlySpan<(float, float)> front) =>
        Turned([(0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.033f, -.155f), (.0345f, -.14f), (.0345f, -.075f), (.021f, -.04f),
            (.0195f, .10f), .. front, (lens, at), (0, at)]).Paint(paint, roughness: .24f).Add(
            Turned((.034f, -.125f), (.0362f, -.122f), (.0362f, -.100f), (.034f, -.097f)).Paint(rings, roughness: .24f),
            Lenses(lens, at + .012f), Feet());

    /// <summary>A tube, whose mouth is given as (radius, distance forward): it begins at .115, before the feet.</summary>
    public static Solid Tube(params ReadOnlySpan<(float, float)> mouth) => Turned([(0, -.125f), (.0285f, -.125f), (.0285f, -.155f),
        (.036f, -.155f), (.038f, -.138f), (.038f, -.078f), (.024f, -.042f), (.0225f, .115f), .. mouth]);

    public static Solid Hoop(float from, float radius, float wide) => Turned((radius - .004f, from), (radius, from + .002f),
        (radius, from + wide - .002f), (radius - .004f, from + wide));

    public static Solid Lenses(float wide, float at) =>
        Rifle.Lens(.0285f, 1).Move(0, 0, .1435f).Add(Rifle.Lens(wide, -1).Move(0, 0, -at));

    public static Solid Feet()
    {
        var s = new Solid();
        foreach (float z in new[] { .015f, -.115f })
            s.Add(Turned((.018f, -.011f), (.0285f, -.011f), (.0285f, .011f), (.018f, .011f)).Move(0, 0, z),
                Box(.026f, .042f, .022f, .004f).Move(0, -.040f, z));
        return s.Metal(Tin, .25f);
    }
}

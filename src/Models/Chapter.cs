namespace Models;

/// <summary>
/// What a chapter of levels brings with it: machines, and how they move. Each one lies in its folder of `content/levels` and is found by
/// itself, so several people can make theirs at the same time.
/// </summary>
public abstract class Chapter
{
    protected const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765", Cheek = "#e9a99b";

    public virtual IEnumerable<Model> Models => [];
    public virtual IEnumerable<Movement> Movements => [];

    internal static IReadOnlyList<Chapter> All { get; } =
        [.. typeof(Chapter).Assembly.GetTypes().Where(static t => t.BaseType == typeof(Chapter))
        .OrderBy(static t => t.Name, StringComparer.Ordinal)
            .Select(static t => (Chapter)Activator.CreateInstance(t)!)];

    /// <summary>Two eyes that look at the player, each with a spark of light.</summary>
    protected static Solid Eyes(float apart, float size) => OneEye(size).Move(apart, 0, 0).Mirror().Blinks()
        .Add(Lid(size, size * 1.2f, size * .5f).Move(apart, 0, 0).Mirror());

    /// <summary>The happy line of a closed eye. It lies just below the surface of the open one, and shows as soon as that is gone.</summary>
    static Solid Lid(float x, float y, float z)
    {
        const float far = .84f;                 // where eyes with the fewest corners are flattest, in shares of round ones
        float thick = .11f * x;
        return Tube(thick, thick, 6, 1, [.. Enumerable.Range(-3, 7).Select(static i => i / 3f).Select(k =>
        {
            var at = new Vector2(k * .64f, .3f - .42f * k * k);         // in shares of the eye
            return P(at.X * x, at.Y * y, MathF.Sqrt(far * far - at.LengthSquared()) * z - thick);
        })]).Paint(Ink);
    }

    protected static Solid OneEye(float size) => Egg(size, size * 1.2f, size * .5f, 18).Paint(Snow)
        .Add(Drop(size * .55f, size * .7f, size * .3f).Move(-size * .15f, -size * .1f, size * .36f).Gloss(Ink, .25f),
            Drop(size * .17f, size * .17f, size * .17f, 10).Move(-size * .02f, size * .25f, size * .58f).Paint(Snow));

    protected static Solid Smile(float width, float deep, float thick) =>
        Tube(thick, thick, 8, 1, [.. Enumerable.Range(0, 9).Select(i => i / 4f - 1)
        .Select(x => P(x * width, (x * x - 1) * deep, -x * x * .03f))]).Paint(Ink);

    /// <summary>Eyes that look to one side, cheeks and a smile, around a place on a front. Their distance gives the size of it all.</summary>
    protected static Solid Face(float apart, float look = 0)
    {
        var face = Tube(.07f * apart, .07f * apart, 8, .5f, P(-.42f * apart, -.62f * apart, 0), P(-.2f * apart, -.8f * apart, .02f * apart),
            P(.2f * apart, -.8f * apart, .02f * apart), P(.42f * apart, -.62f * apart, 0)).Paint(Ink);
        var eyes = new Solid();
        foreach (int side in new[] { -1, 1 })
        {
            eyes.Add(Egg(.34f * apart, .42f * apart, .12f * apart, 22).Move(side * apart / 2, 0, 0).Paint(Snow),
                Drop(.17f * apart, .2f * apart, .06f * apart).Move((side * .5f + look * .14f) * apart, -.04f * apart, .1f * apart)
                .Paint(Ink));
            face.Add(Lid(.34f * apart, .42f * apart, .12f * apart).Move(side * apart / 2, 0, 0),
                Egg(.16f * apart, .11f * apart, .05f * apart, 14).Move(side * .86f * apart, -.52f * apart, 0).Paint(Cheek));
        }
        return face.Add(eyes.Blinks());
    }
}

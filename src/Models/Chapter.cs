namespace Models;

/// <summary>
/// What a chapter of levels brings with it: machines, and how they move. Each one has a file in Chapters and is found by itself, so several
/// people can make theirs at the same time.
/// </summary>
public abstract class Chapter
{
    public virtual IEnumerable<Model> Models => [];
    public virtual IEnumerable<Movement> Movements => [];

    internal static IReadOnlyList<Chapter> All { get; } =
        [.. typeof(Chapter).Assembly.GetTypes().Where(static t => t.BaseType == typeof(Chapter)).OrderBy(static t => t.Name, StringComparer.Ordinal)
            .Select(static t => (Chapter)Activator.CreateInstance(t)!)];
}

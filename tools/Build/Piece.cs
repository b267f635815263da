/// <summary>One piece of a pack. Drafting it is quick and tells whether it changed.</summary>
sealed record Piece(string Name, Func<Draft> Draw)
{
    /// <summary>A piece that others look at, too: it is drafted once.</summary>
    public static Piece Once(string name, Func<Draft> draw)
    {
        var draft = new Lazy<Draft>(draw);
        return new(name, () => draft.Value);
    }

    /// <summary>A piece that is made in no time and need not be kept.</summary>
    public static Piece Quick(string name, byte[] bytes) => new(name, () => new("", () => bytes));
}

/// <summary>A key that names the outcome, and the slow way to it. Without a key it is always made.</summary>
readonly record struct Draft(string Key, Func<byte[]> Make);

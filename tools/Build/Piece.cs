/// <summary>One piece of a pack. Drafting it is quick and tells whether it changed.</summary>
sealed record Piece(string Name, Func<Draft> Draw);

/// <summary>A key that names the outcome, and the slow way to it.</summary>
readonly record struct Draft(string Key, Func<byte[]> Make);

using System.Runtime.Intrinsics;

namespace Models;

/// <summary>Eight of many directions that lie close together: rays there from one point meet the same boxes, so they travel as one.</summary>
readonly struct Bundle
{
    public const int Size = 8;

    public readonly int[] Numbers;
    public readonly Vector256<float> X, Y, Z;
    public readonly Vector3 Middle;

    Bundle(ReadOnlySpan<Vector3> all, int[] numbers)
    {
        Numbers = numbers;
        foreach (int i in numbers) Middle += all[i] / Size;
        (X, Y, Z) = (Take(all, 0), Take(all, 1), Take(all, 2));
    }

    Vector256<float> Take(ReadOnlySpan<Vector3> all, int axis)
    {
        Span<float> eight = stackalloc float[Size];
        for (int i = 0; i < Size; i++) eight[i] = all[Numbers[i]][axis];
        return Vector256.Create<float>(eight);
    }

    /// <summary>Halves them by place until eight are left. There have to be 8, 16, 32 and so on.</summary>
    public static Bundle[] Of(Vector3[] all)
    {
        return [.. Halve([.. Enumerable.Range(0, all.Length)]).Select(numbers => new Bundle(all, numbers))];

        IEnumerable<int[]> Halve(int[] some)
        {
            if (some.Length == Size) return [some];
            int widest = Enumerable.Range(0, 3).MaxBy(axis => some.Max(i => all[i][axis]) - some.Min(i => all[i][axis]));
            int[] sorted = [.. some.OrderBy(i => all[i][widest])];
            return [.. Halve(sorted[..(some.Length / 2)]), .. Halve(sorted[(some.Length / 2)..])];
        }
    }
}

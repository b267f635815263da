namespace Models;

/// <summary>
/// Key poses, each an edit of the one before. Between them every number runs on its own soft curve, and far parts come a little later:
/// that overlap is what makes it look alive. Let a take run 0.12 s past its last key.
/// </summary>
sealed class Take(Doll first)
{
    static readonly Arm trailing = new() { Lift = .035f, Out = .045f, Elbow = .075f, Wrist = .12f, Twist = .05f };

    /// <summary>Seconds by which each number trails the hips.</summary>
    static readonly float[] lag = NumbersOf(new()
    {
        ChestYaw = .02f, ChestPitch = .025f, ChestRoll = .025f, HeadYaw = .05f, HeadPitch = .055f, HeadRoll = .06f, Tail = .11f,
            R = trailing, L = trailing,
    });

    readonly List<float> times = [0];
    readonly List<float[]> keys = [NumbersOf(first)];
    Doll end = first;

    public Doll End => end;

    public Take Key(float time, Func<Doll, Doll> edit)
    {
        end = edit(end);
        times.Add(time);
        keys.Add(NumbersOf(end));
        return this;
    }

    public Doll At(float t)
    {
        var doll = new Doll();
        var numbers = Doll.Numbers(ref doll);
        float[] when = [.. times], values = new float[keys.Count];
        for (int n = 0; n < numbers.Length; n++)
        {
            for (int i = 0; i < values.Length; i++) values[i] = keys[i][n];
            numbers[n] = Curves.Through(t - lag[n], when, values);
        }
        return doll;
    }

    static float[] NumbersOf(Doll doll) => Doll.Numbers(ref doll).ToArray();
}

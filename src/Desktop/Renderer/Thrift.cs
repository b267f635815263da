using Engine;

namespace Desktop;

/// <summary>
/// Keeps pictures in time: it measures what the card needs for them, and lets it shade fewer points, later at a lower grade,
/// before the rate would drop. With time to spare it goes the other way, more slowly.
/// </summary>
sealed unsafe class Thrift
{
    const float Budget = .010f;                 // seconds of the card's time for a picture
    const int Pictures = 30;                    // measured between two decisions
    const float Least = .55f;                   // share of the points; below it the next grade looks better

    readonly int[] clocks = new int[4];         // one is running while the others are read
    int picture, measured, patience = 20;       // good measurements in a row that a better grade waits for
    int good;
    float sum;

    /// <summary>What the machine can draw in time: 0 to the quality that was asked for.</summary>
    public int Grade { get; private set; } = Gl.IsSoftware ? 0 : Picture.Qualities - 1;

    /// <summary>Share of the grade's points that are shaded.</summary>
    public float Share { get; private set; } = 1;

    public Thrift()
    {
        fixed (int* first = clocks) Gl.GenQueries(clocks.Length, first);
    }

    public void Begin()
    {
        int clock = clocks[picture % clocks.Length], isDone = 0, time;
        if (picture >= clocks.Length) Gl.GetQueryObjectiv(clock, GL_QUERY_RESULT_AVAILABLE, &isDone);
        if (isDone != 0)
        {
            Gl.GetQueryObjectiv(clock, GL_QUERY_RESULT, &time);
            sum += (uint)time * 1e-9f;
            if (++measured == Pictures) Decide();
        }
        Gl.BeginQuery(GL_TIME_ELAPSED, clock);
    }

    public void End()
    {
        Gl.EndQuery(GL_TIME_ELAPSED);
        picture++;
    }

    void Decide()
    {
        float load = sum / measured / Budget;
        (sum, measured) = (0, 0);
        if (Gl.IsSoftware) return;              // it is slow in any case, and the lowest grade is made for it
        good = load < .6f ? good + 1 : 0;
        if (load > 1.1f)
        {
            Share *= MathF.Max(.7f, 1 / load);
            if (Share >= Least) return;
            if (Grade == 0) Share = Least;
            else
            {
                (Grade, Share) = (Grade - 1, 1);
                patience = Math.Min(patience * 4, 320);     // so that it doesn't go up and down all the time, and yet forgives
            }
        }
        else if (load < .75f && Share < 1) Share = MathF.Min(1, Share * 1.1f);
        else if (good > patience && Grade < Picture.Qualities - 1) (Grade, Share, good) = (Grade + 1, Least, 0);
    }
}

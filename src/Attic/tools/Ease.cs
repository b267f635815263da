/// <summary>
/// The classic curves of a change, in four forms: one that starts slowly, the same backwards, and both one after the other in either order.
/// Each takes the whole change, the time since its start, the time that it lasts, and where it starts.
/// </summary>
public static class Ease
{
    public delegate float Curve(float variation, float elapsed, float delay, float offset);

    public static readonly Curve Linear = In(static p => p), Swing = Out(Quad);
    public static readonly Curve QuadIn = In(Quad), QuadOut = Out(Quad), QuadInOut = InOut(Quad), QuadOutIn = OutIn(Quad);
    public static readonly Curve SineIn = In(Sine), SineOut = Out(Sine), SineInOut = InOut(Sine), SineOutIn = OutIn(Sine);
    public static readonly Curve CubicIn = In(Cubic), CubicOut = Out(Cubic), CubicInOut = InOut(Cubic), CubicOutIn = OutIn(Cubic);
    public static readonly Curve QuartIn = In(Quart), QuartOut = Out(Quart), QuartInOut = InOut(Quart), QuartOutIn = OutIn(Quart);
    public static readonly Curve QuintIn = In(Quint), QuintOut = Out(Quint), QuintInOut = InOut(Quint), QuintOutIn = OutIn(Quint);
    public static readonly Curve ExpoIn = In(Expo), ExpoOut = Out(Expo), ExpoInOut = InOut(Expo), ExpoOutIn = OutIn(Expo);
    public static readonly Curve CircIn = In(Circ), CircOut = Out(Circ), CircInOut = InOut(Circ), CircOutIn = OutIn(Circ);

    /// <summary>The share of the time that is over; one that lasts no time is.</summary>
    public static float CalcProgress(float elapsed, float delay) => delay > 0 ? Math.Clamp(elapsed / delay, 0, 1) : 1;

    /// <summary>The same from 0 to 2, for curves of two halves.</summary>
    public static float CalcProgressInHalf(float elapsed, float delay) => 2 * CalcProgress(elapsed, delay);

    static float Quad(float p) => p * p;
    static float Cubic(float p) => p * p * p;
    static float Quart(float p) => p * p * p * p;
    static float Quint(float p) => p * p * p * p * p;
    static float Sine(float p) => 1 - MathF.Cos(p * MathF.PI / 2);
    static float Expo(float p) => MathF.Pow(2, 10 * (p - 1));
    static float Circ(float p) => 1 - MathF.Sqrt(1 - p * p);

    static Curve In(Func<float, float> way) => (c, t, d, b) => b + c * way(CalcProgress(t, d));
    static Curve Out(Func<float, float> way) => (c, t, d, b) => b + c * (1 - way(1 - CalcProgress(t, d)));

    static Curve InOut(Func<float, float> way) => (c, t, d, b) =>
    {
        float q = CalcProgressInHalf(t, d);
        return b + c / 2 * (q < 1 ? way(q) : 2 - way(2 - q));
    };

    static Curve OutIn(Func<float, float> way) => (c, t, d, b) =>
    {
        float q = CalcProgressInHalf(t, d);
        return b + c / 2 * (q < 1 ? 1 - way(1 - q) : 1 + way(q - 1));
    };
}

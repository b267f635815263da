namespace Engine;

/// <summary>What a place answers to shots and hits, as long as it is shown.</summary>
public sealed class Air : Component
{
    public const float Open = .3f;

    public float Seconds = Open;        // until the answer has fallen by 60 dB

    protected internal override void Enabled() => Sound.Air = this;

    protected internal override void Disabled()
    {
        if (Sound.Air == this) Sound.Air = null;
    }
}

/// <summary>Eight delays that feed each other. What goes in comes out with its answer.</summary>
sealed class Answer(int rate)
{
    const float Loud = .085f;           // of what a line holds
    const float Bright = 4200;          // hertz

    static readonly float[] delays = [.0297f, .0371f, .0411f, .0437f, .0533f, .0617f, .0683f, .0797f];

    readonly float[][] lines = [.. delays.Select(s => new float[(int)(s * rate)])];
    readonly float[] calm = new float[delays.Length], loss = new float[delays.Length], heard = new float[delays.Length];
    readonly int[] at = new int[delays.Length];
    readonly float soft = 1 - MathF.Exp(-2 * MathF.PI * Bright / rate);
    int rest;                           // frames that are still to be heard after the last sound

    /// <summary>Adds a chunk and its answer to both sides; without a sound in it, what is left of the answer.</summary>
    public void Play(float[] fromLeft, float[] fromRight, bool sounds, float[] left, float[] right)
    {
        float seconds = Sound.Air?.Seconds ?? Air.Open;
        rest = sounds ? (int)(2 * seconds * rate) : rest - left.Length;
        if (rest <= 0) return;
        for (int k = 0; k < loss.Length; k++) loss[k] = MathF.Pow(10, -3 * delays[k] / seconds);
        float loud = Loud * MathF.Pow(Air.Open / seconds, .4f);       // a hall that rings longer shall not shout
        for (int i = 0; i < left.Length; i++)
        {
            float now = fromLeft[i] + fromRight[i], sum = 0;
            for (int k = 0; k < heard.Length; k++)
            {
                calm[k] += soft * (lines[k][at[k]] - calm[k]);
                sum += heard[k] = calm[k] * loss[k];
            }
            for (int k = 0; k < heard.Length; k++)
            {
                lines[k][at[k]] = heard[k] - sum / 4 + (k % 3 == 1 ? -now : now);
                if (++at[k] == lines[k].Length) at[k] = 0;
            }
            left[i] += fromLeft[i] + loud * (heard[0] - heard[2] + heard[4] - heard[6]);
            right[i] += fromRight[i] + loud * (heard[1] - heard[3] + heard[5] - heard[7]);
        }
    }
}

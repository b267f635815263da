using Engine;

/// <summary>Chance in thousandths.</summary>
public sealed class PseudoRandom
{
    const int THOUSAND = 1000;

    static readonly PseudoRandom _pseudoRandom = new();

    public static PseudoRandom getInstance() => _pseudoRandom;

    /// <summary>As likely as that of a thousand, and one more.</summary>
    public bool happen(int limitation) => Chance.Below(THOUSAND) <= limitation;

    /// <summary>0 never does, 1 always.</summary>
    public bool happen(float withInOne) => withInOne > 0 && (withInOne >= 1 || happen((int)(withInOne * THOUSAND)));

    public int next(int limitation) => Chance.Below(limitation);
    public int next(int min, int max) => min + Chance.Below(max - min);

    public byte[] generateRandom(int bytecount)
    {
        byte[] bytes = new byte[bytecount];
        Random.Shared.NextBytes(bytes);
        return bytes;
    }
}

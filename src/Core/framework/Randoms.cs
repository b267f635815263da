using Engine;

/// <summary>A quick source of chance whose course is fixed by its seed (xorshift128). The battle draws from the shared one.</summary>
public sealed class NetRandom
{
    const uint Y = 842502087, Z = 3579807591, W = 273326509;
    const double REAL_UNIT_INT = 1.0 / (1L << 31), REAL_UNIT_UINT = 1.0 / (1L << 32);

    uint x, y, z, w, bitBuffer, bitMask = 1;

    public static NetRandom Instance { get; } = new();

    public NetRandom() : this(Chance.Below(int.MaxValue)) { }
    public NetRandom(int seed) => Reinitialise(seed);

    public void Reinitialise(int seed) => (x, y, z, w) = ((uint)seed, Y, Z, W);

    public uint NextUInt()
    {
        uint t = x ^ (x << 11);
        (x, y, z) = (y, z, w);
        return w = w ^ (w >> 19) ^ t ^ (t >> 8);
    }

    /// <summary>From 0 to the largest int.</summary>
    public int NextInt() => (int)(NextUInt() & 0x7FFFFFFF);

    /// <summary>From 0 to below the largest int.</summary>
    public int Next()
    {
        int n;
        do n = NextInt(); while (n == int.MaxValue);
        return n;
    }

    /// <summary>From 0 to below 1.</summary>
    public double NextDouble() => NextInt() * REAL_UNIT_INT;
    public float NextSingle() => (float)NextDouble();

    public int Next(int upperBound)
    {
        if (upperBound < 0) throw new ArgumentOutOfRangeException(nameof(upperBound), upperBound, "upperBound must be >=0");
        return (int)(NextDouble() * upperBound);
    }

    public int Next(int lowerBound, int upperBound)
    {
        if (lowerBound > upperBound) throw new ArgumentOutOfRangeException(nameof(upperBound), upperBound, "upperBound must be >=lowerBound");
        long range = (long)upperBound - lowerBound;
        return range <= int.MaxValue ? lowerBound + (int)(NextDouble() * range) : (int)(lowerBound + (long)(NextUInt() * REAL_UNIT_UINT * range));
    }

    public void NextBytes(Span<byte> buffer)
    {
        uint word = 0;
        for (int i = 0; i < buffer.Length; i++, word >>= 8)
        {
            if (i % 4 == 0) word = NextUInt();
            buffer[i] = (byte)word;
        }
    }

    /// <summary>One word serves 32 calls, from its highest bit down.</summary>
    public bool NextBool()
    {
        if (bitMask == 1) (bitBuffer, bitMask) = (NextUInt(), 0x80000000);
        else bitMask >>= 1;
        return (bitBuffer & bitMask) == 0;
    }
}

/// <summary>Chance drawn in advance, so that a running battle only reads it: in order, round and round, or by place.</summary>
public sealed class RandomGenerator
{
    readonly List<float> m_listValues = [];
    int m_index;

    public void Init(int count)
    {
        m_listValues.Clear();
        for (int i = 0; i < count; i++) m_listValues.Add(NetRandom.Instance.NextSingle());
    }

    public void Clear()
    {
        m_listValues.Clear();
        m_index = 0;
    }

    public float GetValue()
    {
        float value = m_listValues[m_index % m_listValues.Count];
        m_index = (m_index + 1) % m_listValues.Count;
        return value;
    }

    public int GetRange(int min, int max) => (int)MathF.Floor(GetValue() * (max - min) + min);
    public float GetRange(float min, float max) => (max - min) * GetValue() + min;
    public int GetRange(int index, int min, int max) => (int)MathF.Floor(m_listValues[index % m_listValues.Count] * (max - min) + min);
}

/// <summary>Picks among values by their weights.</summary>
public sealed class WeightNum
{
    List<float> Data = [], Weights = [];
    float Total;

    public void InitData(List<float> datas, List<float> weights) => (Data, Weights, Total) = (datas, weights, weights.Sum(w => (int)w));

    /// <summary>A value whose weight is 0 is never picked.</summary>
    public float GetData()
    {
        float r = Chance.Between(1, Total), sum = 0;
        for (int i = 0; i < Weights.Count; i++) if ((sum += Weights[i]) >= r) return Data[i];
        return Data[0];
    }
}

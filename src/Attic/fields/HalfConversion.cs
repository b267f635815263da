namespace HalfVector;

/// <summary>Numbers in two bytes, as meshes keep them.</summary>
public static class HalfConversion
{
    public static ushort Convert(float number) => BitConverter.HalfToUInt16Bits((Half)number);
    public static float Convert(ushort bits) => (float)BitConverter.UInt16BitsToHalf(bits);
}

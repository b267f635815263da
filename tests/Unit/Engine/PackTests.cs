/*
 * Writes one pack, then damages it at each byte in turn, by cutting it off there and by changing
 * that byte in three ways. Opening a damaged pack must either throw a readable
 * InvalidDataException or give back all pieces but at most one.
 */
using Engine;
using Xunit;

namespace Unit;

public sealed class PackTests : FreshWorld
{
    readonly string file = Path.GetTempFileName();

    public override void Dispose()
    {
        base.Dispose();
        File.Delete(file);
    }

    [Fact]
    public void AnyDamageIsASentenceOrLeavesOnePieceOut()
    {
        (string Name, byte[] Bytes)[] pieces = [("duck", [1, 2, 3]), ("Ducks/pond", [.. Enumerable.Range(0, 100).Select(i => (byte)i)]), ("nothing", [])];
        Pack.Write(file, pieces);
        byte[] whole = File.ReadAllBytes(file);
        int refused = 0, left = 0;
        for (int at = 0; at < whole.Length; at++)
        {
            Try(whole[..at]);
            foreach (byte change in (ReadOnlySpan<byte>)[1, 0x80, 0xFF]) Try([.. whole[..at], (byte)(whole[at] ^ change), .. whole[(at + 1)..]]);
        }
        // The contents have 3 + 100 + 0 = 103 bytes, and each of the three changes to one of them
        // costs exactly one piece, which makes 309.
        Assert.True(refused > whole.Length && left == 3 * 103, $"{refused} packs refused, {left} pieces left out");

        void Try(byte[] damaged)
        {
            File.WriteAllBytes(file, damaged);
            try
            {
                using var pack = new Pack(file);
                int lost = pieces.Count(p => !pack[p.Name].SequenceEqual(p.Bytes));
                // A lost piece must differ in length too; wrong bytes of the right length would
                // make the two counts unequal.
                Assert.True(lost == pieces.Count(p => pack[p.Name].Length != p.Bytes.Length), "what is damaged is left out as a whole");
                Assert.InRange(lost, 0, 1);
                left += lost;
            }
            catch (InvalidDataException e)
            {
                Assert.StartsWith("Plinkfield isn't whole", e.Message);
                refused++;
            }
        }
    }
}

/// <summary>
/// The cipher of the record, AES with 256 bits in chained blocks, in plain C# as <see cref="Engine.Digest"/> is, and for the same reason.
/// </summary>
sealed class RecordCipher
{
    public const int Block = 16;
    const int Rounds = 14;

    /// <summary>
    /// The substitution table and its inverse, filled once by the static constructor and only read
    /// afterwards, so all instances share them.
    /// </summary>
    static readonly byte[] box = new byte[256], unbox = new byte[256];

    /// <summary>
    /// Fifteen round keys of 16 bytes, one before the first round and one for each of the 14; round
    /// r uses the 16 bytes from r * 16.
    /// </summary>
    readonly byte[] keys = new byte[(Rounds + 1) * Block];

    static RecordCipher()
    {
        // Each pass multiplies p by 3 and divides q by 3 in the cipher's field of 256 values, so p
        // times q stays 1. The first pass gives p = 3, q = 0xF6 and box[3] = 0x7B; after 255
        // passes p is 1 again.
        byte p = 1, q = 1;                      // all values, and their inverses
        do
        {
            p ^= Twice(p);
            q ^= (byte)(q << 1);
            q ^= (byte)(q << 2);
            q ^= (byte)(q << 4);
            if (q >= 0x80) q ^= 9;
            box[p] = (byte)(q ^ Turn(q, 1) ^ Turn(q, 2) ^ Turn(q, 3) ^ Turn(q, 4) ^ 0x63);
        } while (p != 1);
        // Zero has no inverse and the loop never reaches it.
        box[0] = 0x63;
        for (int i = 0; i < 256; i++) unbox[box[i]] = (byte)i;
        static int Turn(byte b, int by) => b << by | b >> 8 - by;
    }

    /// <summary>
    /// Doubles in that field: 0x80 becomes 0x1B, not 0x100. The argument must lie within 0 to 255.
    /// </summary>
    static byte Twice(int b) => (byte)(b << 1 ^ (b >> 7) * 0x1B);

    public RecordCipher(byte[] key)
    {
        // The key must have 32 bytes, since each later word builds on the one 32 bytes before it.
        key.CopyTo(keys, 0);
        byte power = 1;
        for (int at = key.Length; at < keys.Length; at += 4)
        {
            var last = keys.AsSpan(at - 4, 4);
            byte[] word = [.. last];
            if (at % 32 == 0)
            {
                word = [(byte)(box[last[1]] ^ power), box[last[2]], box[last[3]], box[last[0]]];
                power = Twice(power);
            }
            else if (at % 32 == 16) word = [box[last[0]], box[last[1]], box[last[2]], box[last[3]]];
            for (int i = 0; i < 4; i++) keys[at + i] = (byte)(keys[at + i - 32] ^ word[i]);
        }
    }

    /// <summary>Encrypts bytes of any number; the last block tells how many of its own are none.</summary>
    public byte[] Encrypt(ReadOnlySpan<byte> plain, ReadOnlySpan<byte> start)
    {
        // From 1 to 16, never 0: 20 bytes get 12 more, and 16 get a whole block, so Decrypt always
        // finds a count at the end.
        int none = Block - plain.Length % Block;
        byte[] text = new byte[plain.Length + none];
        plain.CopyTo(text);
        text.AsSpan(plain.Length).Fill((byte)none);
        for (int at = 0; at < text.Length; at += Block)
        {
            var block = text.AsSpan(at, Block);
            Add(block, start);
            Add(block, keys);
            for (int round = 1; round <= Rounds; round++)
            {
                byte[] old = [.. block];
                // Substitutes and shifts the rows in one step, which needs the copy: place 1 takes
                // from 5, place 13 from 65 % 16 = 1.
                for (int i = 0; i < Block; i++) block[i] = box[old[5 * i % Block]];
                if (round < Rounds) Mix(block);
                Add(block, keys.AsSpan(round * Block));
            }
            // The finished block is mixed into the next one, so equal blocks come out different.
            start = block;
        }
        return text;
    }

    /// <summary>Gives back what was encrypted; throws when it wasn't with this key.</summary>
    public byte[] Decrypt(ReadOnlySpan<byte> cipher, ReadOnlySpan<byte> start)
    {
        byte[] text = [.. cipher];
        int none = 0;
        // An incomplete block at the end stays as it is; the length check below rejects it.
        for (int at = 0; at + Block <= text.Length; at += Block)
        {
            var block = text.AsSpan(at, Block);
            for (int round = Rounds; round > 0; round--)
            {
                // The steps of Encrypt backwards, so the last round, which had no Mix, has no
                // Unmix.
                Add(block, keys.AsSpan(round * Block));
                if (round < Rounds) Unmix(block);
                byte[] old = [.. block];
                for (int i = 0; i < Block; i++) block[5 * i % Block] = unbox[old[i]];
            }
            Add(block, keys);
            Add(block, start);
            start = cipher.Slice(at, Block);
            none = block[^1];
        }
        // Empty input leaves none at 0 and fails here; the range is tested before none is used to
        // slice.
        bool isWhole = text.Length % Block == 0 && none is > 0 and <= Block && !text.AsSpan(^none).ContainsAnyExcept((byte)none);
        return isWhole ? text[..^none] : throw new InvalidDataException("It was encrypted with another key, or changed.");
    }

    static void Add(Span<byte> block, ReadOnlySpan<byte> other)
    {
        for (int i = 0; i < Block; i++) block[i] ^= other[i];
    }

    static void Mix(Span<byte> block)
    {
        for (int i = 0; i < Block; i += 4)
        {
            var (a, b, c, d) = (block[i], block[i + 1], block[i + 2], block[i + 3]);
            int all = a ^ b ^ c ^ d;
            block[i] ^= (byte)(all ^ Twice(a ^ b));
            block[i + 1] ^= (byte)(all ^ Twice(b ^ c));
            block[i + 2] ^= (byte)(all ^ Twice(c ^ d));
            block[i + 3] ^= (byte)(all ^ Twice(d ^ a));
        }
    }

    static void Unmix(Span<byte> block)
    {
        for (int i = 0; i < Block; i += 4)
        {
            // This step followed by Mix is the inverse of Mix, so no second set of multiplications
            // is needed.
            byte even = Twice(Twice(block[i] ^ block[i + 2])), odd = Twice(Twice(block[i + 1] ^ block[i + 3]));
            (block[i], block[i + 1], block[i + 2], block[i + 3]) =
                ((byte)(block[i] ^ even), (byte)(block[i + 1] ^ odd), (byte)(block[i + 2] ^ even), (byte)(block[i + 3] ^ odd));
        }
        Mix(block);
    }
}

/*
 * Computes MD5 directly and derives keys through a private SHA-1. Both digests let Pad copy the
 * input into whole blocks, write its length in bits into the last eight bytes, and then fold block
 * after block into a few running words. Key calls Sha1 twice for each signature and chains the
 * signatures. The static tables are only read, so calls share no changing state.
 */
using System.Buffers.Binary;
using System.Numerics;

namespace Engine;

/// <summary>
/// Digests in plain C#. On Linux, those of .NET want OpenSSL: a bare system has none, and where there is one, it takes longer to
/// load than everything that the game digests.
/// </summary>
public static class Digest
{
    const int Block = 64;               // bytes that a digest takes at once

    /// <summary>
    /// One constant per MD5 step: the whole part of |sin(i)| * 2^32, with i in radians. The first
    /// is 0.84147 * 2^32, or 0xD76AA478.
    /// </summary>
    static readonly uint[] sines = [.. Enumerable.Range(1, 64).Select(i => (uint)(Math.Abs(Math.Sin(i)) * (1L << 32)))];
    /// <summary>
    /// Four rotations for each group of 16 steps, used in turn: step 17 takes entry 17 / 16 * 4 +
    /// 17 % 4 = 5, which is 9.
    /// </summary>
    static readonly int[] turns = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];

    /// <summary>MD5, 16 bytes.</summary>
    public static byte[] Md5(ReadOnlySpan<byte> bytes)
    {
        uint a = 0x67452301, b = 0xEFCDAB89, c = 0x98BADCFE, d = 0x10325476;
        byte[] text = Pad(bytes);
        // MD5 wants the length and all words little-endian, SHA-1 big-endian. The long factor
        // keeps the bit count from overflowing an int.
        BinaryPrimitives.WriteInt64LittleEndian(text.AsSpan(^8), bytes.Length * 8L);
        Span<uint> words = stackalloc uint[16];
        for (int at = 0; at < text.Length; at += Block)
        {
            for (int i = 0; i < 16; i++) words[i] = BinaryPrimitives.ReadUInt32LittleEndian(text.AsSpan(at + 4 * i));
            var before = (a, b, c, d);
            for (int i = 0; i < 64; i++)
            {
                // The word number may pass 15 and is wrapped below: step 17 gives 5 * 17 + 1 = 86,
                // so word 6.
                var (mix, word) = (i / 16) switch
                {
                    0 => (b & c | ~b & d, i),
                    1 => (b & d | c & ~d, 5 * i + 1),
                    2 => (b ^ c ^ d, 3 * i + 5),
                    _ => (c ^ (b | ~d), 7 * i),
                };
                uint turned = BitOperations.RotateLeft(a + mix + sines[i] + words[word % 16], turns[i / 16 * 4 + i % 4]);
                (a, b, c, d) = (d, b + turned, b, c);
            }
            (a, b, c, d) = (a + before.a, b + before.b, c + before.c, d + before.d);
        }
        byte[] digest = new byte[16];
        foreach (var (i, part) in new[] { a, b, c, d }.Index()) BinaryPrimitives.WriteUInt32LittleEndian(digest.AsSpan(4 * i), part);
        return digest;
    }

    /// <summary>A key of some length from a phrase and a salt: PBKDF2 with SHA-1, which takes its time on purpose.</summary>
    public static byte[] Key(ReadOnlySpan<byte> phrase, ReadOnlySpan<byte> salt, int rounds, int length)
    {
        byte[] inner = new byte[Block], outer = new byte[Block], key = new byte[length], sum = new byte[20];
        // A phrase of 65 bytes becomes its 20-byte digest; whatever is shorter than a block counts
        // as filled up with zeros.
        if (phrase.Length > Block) phrase = Sha1(phrase);
        for (int i = 0; i < Block; i++)
        {
            byte part = i < phrase.Length ? phrase[i] : (byte)0;
            (inner[i], outer[i]) = ((byte)(part ^ 0x36), (byte)(part ^ 0x5C));
        }
        for (int at = 0; at < length; at += sum.Length)
        {
            // Each 20 bytes of key start from the salt and a big-endian block number that counts
            // from 1. Only its last byte is set, so the numbers are distinct up to 255 blocks, or
            // 5100 bytes.
            byte[] last = Sign([.. salt, 0, 0, 0, (byte)(at / sum.Length + 1)]);
            last.CopyTo(sum, 0);
            for (int round = 1; round < rounds; round++)
            {
                last = Sign(last);
                for (int i = 0; i < sum.Length; i++) sum[i] ^= last[i];
            }
            // The last block may be cut: for a length of 32, the second gives only 12 bytes.
            sum.AsSpan(0, Math.Min(sum.Length, length - at)).CopyTo(key.AsSpan(at));
        }
        return key;

        // HMAC-SHA-1. It reads the two pads from the enclosing method, so they must be filled
        // before the first call.
        byte[] Sign(byte[] text) => Sha1([.. outer, .. Sha1([.. inner, .. text])]);
    }

    static byte[] Sha1(ReadOnlySpan<byte> bytes)
    {
        uint a = 0x67452301, b = 0xEFCDAB89, c = 0x98BADCFE, d = 0x10325476, e = 0xC3D2E1F0;
        byte[] text = Pad(bytes);
        BinaryPrimitives.WriteInt64BigEndian(text.AsSpan(^8), bytes.Length * 8L);
        Span<uint> words = stackalloc uint[80];
        for (int at = 0; at < text.Length; at += Block)
        {
            for (int i = 0; i < 16; i++) words[i] = BinaryPrimitives.ReadUInt32BigEndian(text.AsSpan(at + 4 * i));
            // Each word needs those up to 16 places before it, so they are filled in ascending
            // order.
            for (int i = 16; i < 80; i++) words[i] = BitOperations.RotateLeft(words[i - 3] ^ words[i - 8] ^ words[i - 14] ^ words[i - 16], 1);
            var before = (a, b, c, d, e);
            for (int i = 0; i < 80; i++)
            {
                uint mix = (i / 20) switch
                {
                    0 => (b & c | ~b & d) + 0x5A827999,
                    1 => (b ^ c ^ d) + 0x6ED9EBA1,
                    2 => (b & c | b & d | c & d) + 0x8F1BBCDC,
                    _ => (b ^ c ^ d) + 0xCA62C1D6,
                };
                (a, b, c, d, e) = (BitOperations.RotateLeft(a, 5) + mix + e + words[i], a, BitOperations.RotateLeft(b, 30), c, d);
            }
            (a, b, c, d, e) = (a + before.a, b + before.b, c + before.c, d + before.d, e + before.e);
        }
        byte[] digest = new byte[20];
        foreach (var (i, part) in new[] { a, b, c, d, e }.Index()) BinaryPrimitives.WriteUInt32BigEndian(digest.AsSpan(4 * i), part);
        return digest;
    }

    /// <summary>The bytes, a mark behind them, and zeros up to a whole block that has room for their number.</summary>
    static byte[] Pad(ReadOnlySpan<byte> bytes)
    {
        // Leaves room for the mark and eight bytes of length: 55 bytes fit into 64, but 56 need
        // 128.
        byte[] text = new byte[(bytes.Length + 8) / Block * Block + Block];
        bytes.CopyTo(text);
        text[bytes.Length] = 0x80;
        return text;
    }
}

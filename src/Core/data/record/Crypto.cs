using System.Buffers.Binary;
using System.Text;
using Engine;

/// <summary>Texts that are not meant to be read or changed in an editor.</summary>
public static class Crypto
{
    const int KeyLength = 32, Rounds = 1000, BlockLength = RecordCipher.Block;

    static (string Secret, byte[] Salt, byte[] Key) last = ("", [], []);       // deriving it takes longer than all the rest

    /// <summary>The encrypted text in letters: a fresh start vector behind its length, then the cipher.</summary>
    public static string EncryptStringAES(string plainText, string sharedSecret, byte[] salt)
    {
        byte[] bytes = new byte[4 + BlockLength];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, BlockLength);
        Random.Shared.NextBytes(bytes.AsSpan(4));
        return Convert.ToBase64String([.. bytes, .. Open(sharedSecret, salt).Encrypt(Encoding.UTF8.GetBytes(plainText), bytes.AsSpan(4))]);
    }

    /// <summary>Throws when the text was not written with the same secret and salt.</summary>
    public static string DecryptStringAES(string cipherText, string sharedSecret, byte[] salt)
    {
        ReadOnlySpan<byte> bytes = Convert.FromBase64String(cipherText);
        if (bytes.Length < 4) throw new InvalidDataException("Stream did not contain properly formatted byte array");
        if (BinaryPrimitives.ReadInt32LittleEndian(bytes) != BlockLength || bytes.Length < 4 + BlockLength)
            throw new InvalidDataException("Did not read byte array properly");
        return Encoding.UTF8.GetString(Open(sharedSecret, salt).Decrypt(bytes[(4 + BlockLength)..], bytes.Slice(4, BlockLength)));
    }

    /// <summary>Derives the key now, so that the first text doesn't wait for it.</summary>
    public static void MakeReady(string secret, byte[] salt) => Open(secret, salt);

    static RecordCipher Open(string secret, byte[] salt)
    {
        if (secret != last.Secret || !salt.AsSpan().SequenceEqual(last.Salt))
            last = (secret, [.. salt], Digest.Key(Encoding.UTF8.GetBytes(secret), salt, Rounds, KeyLength));
        return new(last.Key);
    }
}

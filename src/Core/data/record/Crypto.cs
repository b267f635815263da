using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

/// <summary>Texts that are not meant to be read or changed in an editor.</summary>
public static class Crypto
{
    const int KeyLength = 32, Rounds = 1000, BlockLength = 16;

    /// <summary>The encrypted text in letters: a fresh start vector behind its length, then the cipher.</summary>
    public static string EncryptStringAES(string plainText, string sharedSecret, byte[] salt)
    {
        using var aes = Open(sharedSecret, salt);
        byte[] bytes = new byte[4 + BlockLength];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, BlockLength);
        aes.IV.CopyTo(bytes, 4);
        return Convert.ToBase64String([.. bytes, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), aes.IV)]);
    }

    /// <summary>Throws when the text was not written with the same secret and salt.</summary>
    public static string DecryptStringAES(string cipherText, string sharedSecret, byte[] salt)
    {
        using var aes = Open(sharedSecret, salt);
        ReadOnlySpan<byte> bytes = Convert.FromBase64String(cipherText);
        if (bytes.Length < 4) throw new InvalidDataException("Stream did not contain properly formatted byte array");
        if (BinaryPrimitives.ReadInt32LittleEndian(bytes) != BlockLength || bytes.Length < 4 + BlockLength)
            throw new InvalidDataException("Did not read byte array properly");
        return Encoding.UTF8.GetString(aes.DecryptCbc(bytes[(4 + BlockLength)..], bytes.Slice(4, BlockLength)));
    }

    static Aes Open(string secret, byte[] salt)
    {
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(secret, salt, Rounds, HashAlgorithmName.SHA1, KeyLength);
        return aes;
    }
}

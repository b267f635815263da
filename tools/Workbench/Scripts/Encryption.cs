using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace QV.Test;

/// <summary>Opens archives that are locked with a pass phrase: salt, a first block to begin with, and then a plain archive in cipher.</summary>
public static class Encryption
{
    const int IV_SIZE = 16, Rounds = 1000;      // the salt and the key are as long

    /// <summary>The files in it by their bare names, in their order; none when it is damaged, two share a name, or the phrase is wrong.</summary>
    public static OrderedDictionary<string, byte[]>? ProcessDecryption(string filePath, string passPhrase)
    {
        try
        {
            var locked = File.ReadAllBytes(filePath).AsSpan();
            using var cipher = Aes.Create();
            cipher.Key = Rfc2898DeriveBytes.Pbkdf2(passPhrase, locked[..IV_SIZE], Rounds, HashAlgorithmName.SHA1, IV_SIZE);
            using var archive = new ZipArchive(new MemoryStream(cipher.DecryptCbc(locked[(2 * IV_SIZE)..], locked[IV_SIZE..(2 * IV_SIZE)])));
            var files = new OrderedDictionary<string, byte[]>();
            foreach (var entry in archive.Entries.Where(static e => e.Name != ""))
            {
                using var content = entry.Open();
                var bytes = new MemoryStream();
                content.CopyTo(bytes);
                files.Add(Path.GetFileNameWithoutExtension(entry.Name), bytes.ToArray());
            }
            return files;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or CryptographicException or ArgumentException)
        {
            Log.Error($"{filePath} can't be opened: {e.Message}");
            return null;
        }
    }
}

/// <summary>Turns a locked archive into something to read.</summary>
public static class DecryptConfig
{
    /// <summary>Writes "config.txt" beside it, a line for each file: its name, a tab, and what it says. False, and nothing is written, when it can't be opened.</summary>
    public static bool DecryptArchiveConfig(string filePath, string passPhrase)
    {
        if (Encryption.ProcessDecryption(filePath, passPhrase) is not { } files) return false;
        var text = new StringBuilder();
        foreach (var (name, bytes) in files) text.Append(name).Append('\t').Append(new StreamReader(new MemoryStream(bytes)).ReadToEnd()).Append('\n');
        Storage.Write(Path.Combine(Path.GetDirectoryName(Path.GetFullPath(filePath))!, "config.txt"), Encoding.UTF8.GetBytes($"{text}"));
        return true;
    }
}

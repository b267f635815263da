using System.Text;
using System.Text.Json;
using Engine;

namespace QV.Data;

/// <summary>Small records in the player's folder, a file for each, encrypted as his levels and medals are.</summary>
public static class LocalIOManager
{
    const string Salt = "salt.bin";

    static byte[] Key => File.Exists(generatePath(Salt)) ? File.ReadAllBytes(generatePath(Salt)) : [];

    public static string generatePath(string fileName) => DeviceInfo.PersisitFullPath(fileName);

    /// <summary>What a text of this kind says; throws when it makes no sense.</summary>
    public static T Read<T>(byte[] text) where T : class =>
        JsonSerializer.Deserialize<T>(Crypto.DecryptStringAES(Encoding.ASCII.GetString(text), LocalRecord.Phrase, Key)) ?? throw new InvalidDataException("it says nothing");

    public static byte[] Write<T>(T record) => Encoding.ASCII.GetBytes(Crypto.EncryptStringAES(JsonSerializer.Serialize(record), LocalRecord.Phrase, Key));

    /// <summary>None when there is no such file, or none that can be read.</summary>
    public static T? ReadFromLocalFileSystem<T>(string fileName) where T : class => new SafeFile(generatePath(fileName)).Read(Read<T>);

    public static void WriteToLocalFileSystem<T>(string fileName, T toBeSaved) => new SafeFile(generatePath(fileName)).Write(Write(toBeSaved));
}

/// <summary>A name for this installation, which says nothing about its player.</summary>
public static class UniqueGUID
{
    static string Id => DeviceInfo.PersisitFullPath("id.bin");

    public static bool isExist() => File.Exists(Id);

    public static string getUniqueIdetify()
    {
        var file = new SafeFile(Id);
        byte[]? id = file.Read(static bytes => bytes);
        if (id == null) file.Write(id = Encoding.ASCII.GetBytes($"{Guid.NewGuid()}"));
        return Convert.ToHexStringLower(Digest.Md5(id));
    }
}

public static class MessageDigest_Algorithm
{
    public static string getMd5Hash(string input) => vettle.Utils.Md5(input);
    public static bool verifyMd5Hash(string input, string hash) => getMd5Hash(input).Equals(hash, StringComparison.OrdinalIgnoreCase);

    /// <summary>Nothing for a file that can't be read.</summary>
    public static string getFileMd5Hash(string pathName)
    {
        try { return Convert.ToHexString(Digest.Md5(File.ReadAllBytes(pathName))); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return ""; }
    }
}

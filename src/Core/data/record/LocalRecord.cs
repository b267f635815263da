using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;
using vettle;

namespace QV.Data;

/// <summary>The best that a player did in a level.</summary>
public sealed class MedalData
{
    [JsonInclude] public int ID;
    [JsonInclude] public ShootPhase Medal;
}

/// <summary>What the game remembers of a player beside the save.</summary>
public sealed class LocalUser
{
    /// <summary>What is silent: 1 music, 2 effects.</summary>
    [JsonInclude] public int mute;
    /// <summary>The highest level won, and the highest of the practice.</summary>
    [JsonInclude] public int level, levelPractice;
    [JsonInclude] public MedalData[] levelMedal = [];
}

/// <summary>Keeps that in an encrypted file, whose keys are this installation's own.</summary>
sealed partial class LocalRecord(string folder)
{
    const string PhraseKey = "RECORD_PHRASE";
    const int PhraseLength = 10, SaltLength = 14;

    readonly SaveFile file = new(Path.Combine(folder, "usr.bin"));
    readonly byte[] salt = ReadSalt(Path.Combine(folder, "salt.bin"));
    readonly string phrase = ReadPhrase();

    sealed record Content(LocalUser? user);

    [JsonSerializable(typeof(Content))]
    sealed partial class Json : JsonSerializerContext;

    /// <summary>A new one when there is none, or none that can be read.</summary>
    public LocalUser Load() => file.Read(bytes =>
    {
        string text = Crypto.DecryptStringAES(Encoding.ASCII.GetString(bytes), phrase, salt);
        return Check(JsonSerializer.Deserialize(text, Json.Default.Content)?.user);
    }) ?? new();

    /// <summary>The record as it stands at this moment.</summary>
    public static string ToText(LocalUser user) => JsonSerializer.Serialize(new(user), Json.Default.Content);

    public void Write(string text) => file.Write(Encoding.ASCII.GetBytes(Crypto.EncryptStringAES(text, phrase, salt)));

    /// <summary>Files can be changed by anybody, so only what makes sense comes in.</summary>
    static LocalUser Check(LocalUser? user)
    {
        bool makesSense = user is { mute: >= 0 and <= 3, level: >= 0, levelPractice: >= 0, levelMedal: not null } &&
            Array.TrueForAll(user.levelMedal, m => m is { ID: >= 0, Medal: >= ShootPhase.None and <= ShootPhase.Crown });
        return makesSense ? user! : throw new InvalidDataException("its numbers make no sense");
    }

    static byte[] ReadSalt(string path)
    {
        if (File.Exists(path) && File.ReadAllBytes(path) is { Length: SaltLength } old) return old;
        byte[] salt = RandomNumberGenerator.GetBytes(SaltLength);
        Storage.Write(path, salt, flush: true);
        return salt;
    }

    static string ReadPhrase()
    {
        if (Settings.GetText(PhraseKey) is { Length: PhraseLength } old) return old;
        string phrase = RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ", PhraseLength);
        Settings.Set(PhraseKey, phrase);
        return phrase;
    }
}

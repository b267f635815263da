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
    [JsonInclude, JsonRequired] public int mute;
    /// <summary>The highest level won, and the highest of the practice.</summary>
    [JsonInclude, JsonRequired] public int level, levelPractice;
    [JsonInclude] public MedalData[] levelMedal = [];
}

/// <summary>Keeps that in an encrypted file.</summary>
sealed partial class LocalRecord(string folder)
{
    internal const string Phrase = "TINFLOWERS";
    internal const string FileName = "usr.bin", SaltName = "salt.bin";
    const string PhraseKey = "RECORD_PHRASE";   // earlier versions drew one and kept it in the settings
    const string SaltKey = "RECORD_SALT";       // a copy: without the salt, nobody can read the record
    const int SaltLength = 14;

    readonly SafeFile file = new(Path.Combine(folder, FileName)), saltFile = new(Path.Combine(folder, SaltName));
    byte[] salt = [];

    sealed record Content(LocalUser? user);

    [JsonSerializable(typeof(Content))]
    sealed partial class Json : JsonSerializerContext;

    /// <summary>Something was there and can't be read any more.</summary>
    public bool IsLost => file.IsLost;

    /// <summary>A new one when there is none, or none that can be read.</summary>
    public LocalUser Load()
    {
        var keys = Keys(saltFile.Copies, Settings.GetText(SaltKey), Settings.GetText(PhraseKey, Phrase));
        var fitting = keys.FirstOrDefault();
        var user = file.Read(bytes =>
        {
            var (user, key) = Open(bytes, keys);
            fitting = key;
            return user;
        });
        if (keys.Length > 0) salt = fitting.Salt;
        else Random.Shared.NextBytes(salt = new byte[SaltLength]);
        if (saltFile.Read(bytes => bytes.AsSpan().SequenceEqual(salt) ? bytes : throw new InvalidDataException("it fits nothing")) == null) saltFile.Write(salt);
        Settings.Set(SaltKey, Encoding.Latin1.GetString(salt));
        Crypto.MakeReady(Phrase, salt);             // a new player's first text is written in the middle of a battle
        if (user != null && fitting.Phrase != Phrase) Write(ToText(user));
        return user ?? new();
    }

    /// <summary>The record among files that nobody plays with yet; a new one when it isn't there. Throws when nothing there can open it.</summary>
    public static LocalUser In(FileSet files, IReadOnlyDictionary<string, object> settings)
    {
        var keys = Keys([files(SaltName) ?? []], settings.GetValueOrDefault(SaltKey) as string ?? "", settings.GetValueOrDefault(PhraseKey) as string ?? Phrase);
        return files(FileName) is { } bytes ? Open(bytes, keys).User : new();
    }

    static (byte[] Salt, string Phrase)[] Keys(IEnumerable<byte[]> salts, string saltCopy, string phrase) => [..
        from salt in salts.Append(Encoding.Latin1.GetBytes(saltCopy))
        from word in new[] { Phrase, phrase }.Distinct()
        where salt.Length == SaltLength
        select (salt, word)];

    static (LocalUser User, (byte[], string) Key) Open(byte[] bytes, (byte[] Salt, string Phrase)[] keys)
    {
        foreach (var key in keys)
            try
            {
                string text = Crypto.DecryptStringAES(Encoding.ASCII.GetString(bytes), key.Phrase, key.Salt);
                return (Check(JsonSerializer.Deserialize(text, Json.Default.Content)?.user), key);
            }
            catch when (key != keys[^1]) { }
        throw new InvalidDataException("its salt is missing");
    }

    /// <summary>The record as it stands at this moment.</summary>
    public static string ToText(LocalUser user) => JsonSerializer.Serialize(new(user), Json.Default.Content);

    public void Write(string text) => file.Write(Encoding.ASCII.GetBytes(Crypto.EncryptStringAES(text, Phrase, salt)));

    /// <summary>Files can be changed by anybody, so only what makes sense comes in.</summary>
    static LocalUser Check(LocalUser? user)
    {
        bool makesSense = user is { mute: >= 0 and <= 3, level: >= 0, levelPractice: >= 0, levelMedal: not null } &&
            Array.TrueForAll(user.levelMedal, m => m is { ID: >= 0, Medal: >= ShootPhase.None and <= ShootPhase.Crown });
        return makesSense ? user! : throw new InvalidDataException("its numbers make no sense");
    }
}

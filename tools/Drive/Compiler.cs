using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Scripting;
using Microsoft.CodeAnalysis.Emit;
using Microsoft.CodeAnalysis.Scripting;

namespace Drive;

/// <summary>Turns scripts into assemblies, and keeps those for as long as neither the script nor the game changes.</summary>
static partial class Compiler
{
    static readonly string kept = Path.Combine(AppContext.BaseDirectory, "scripts");

    /// <summary>What the game's libraries are, as part of every script's name.</summary>
    static readonly byte[] game = [.. Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Order().SelectMany(f => BitConverter.GetBytes(File.GetLastWriteTimeUtc(f).Ticks))];

    /// <summary>Read once for all scripts: that is most of the work.</summary>
    static readonly Lazy<ScriptOptions> options = new(() => ScriptOptions.Default
        .WithReferences(((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(f => !f.Contains("CodeAnalysis")).Select(f => MetadataReference.CreateFromFile(f)))
        .WithImports("System", "System.Collections.Generic", "System.IO", "System.Linq", "System.Numerics", "Engine", "Showroom")
        .WithFileEncoding(Encoding.UTF8).WithEmitDebugInformation(true));

    [GeneratedRegex("^\\s*#load\\s+\"(.+)\"", RegexOptions.Multiline)]
    private static partial Regex Loads();

    /// <summary>The assembly of a script; none, and the mistakes on the error stream, when it makes no sense.</summary>
    public static string? Build(string file)
    {
        string name = Path.GetFileNameWithoutExtension(file), library = Path.Combine(kept, $"{name}-{Fingerprint(file)}.dll");
        if (File.Exists(library)) return library;
        foreach (var old in Directory.CreateDirectory(kept).GetFiles()) if (old.LastWriteTimeUtc < DateTime.UtcNow.AddDays(-1)) old.Delete();

        var script = CSharpScript.Create(File.ReadAllText(file), options.Value.WithFilePath(file), typeof(Script));
        string fresh = $"{library}.{Environment.ProcessId}";
        using (var code = File.Create(fresh))
        {
            var result = script.GetCompilation().Emit(code, options: new(debugInformationFormat: DebugInformationFormat.Embedded));
            foreach (var d in result.Diagnostics.Where(d => d.Severity == DiagnosticSeverity.Error)) Console.Error.WriteLine(d);
            if (!result.Success) return null;
        }
        File.Move(fresh, library, overwrite: true);
        return library;
    }

    static string Fingerprint(string file)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(game);
        Add(file);
        return Convert.ToHexStringLower(hash.GetHashAndReset())[..16];

        void Add(string script)
        {
            if (!File.Exists(script)) return;       // the compiler says so
            string text = File.ReadAllText(script);
            hash.AppendData(Encoding.UTF8.GetBytes(script + text));
            foreach (Match load in Loads().Matches(text)) Add(Path.Combine(Path.GetDirectoryName(script)!, load.Groups[1].Value));
        }
    }
}

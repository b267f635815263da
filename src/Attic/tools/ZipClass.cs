using System.IO.Compression;
using System.Text;

namespace QV.Util;

/// <summary>Makes archives, which <see cref="UnZipClass"/> unpacks.</summary>
public static class ZipClass
{
    /// <summary>Packs one file, under the name "ZippedFile".</summary>
    public static void ZipFile(string FileToZip, string ZipedFile, CompressionLevel level = CompressionLevel.Optimal)
    {
        if (!File.Exists(FileToZip)) throw new FileNotFoundException($"The specified file {FileToZip} could not be found. Zipping aborderd");
        using var archive = new ZipArchive(File.Create(ZipedFile), ZipArchiveMode.Create);
        archive.CreateEntryFromFile(FileToZip, "ZippedFile", level);
    }

    /// <summary>
    /// Packs all files below a folder, whose own name stays in front of theirs. What a system or an editor left there isn't taken, and neither is
    /// a path with one of the parts in <paramref name="exclude"/>, which "|" divides.
    /// </summary>
    public static void ZipDirectory(string folderToZip, string zippedFolder, CompressionLevel level = CompressionLevel.Optimal, string exclude = "")
    {
        string folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folderToZip)), above = Path.GetDirectoryName(folder) ?? folder;
        string[] unwanted = exclude.Split('|', StringSplitOptions.RemoveEmptyEntries);
        string[] files = [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];     // the archive may come to lie among them
        using var archive = new ZipArchive(File.Create(zippedFolder), ZipArchiveMode.Create);
        foreach (string file in files)
        {
            string name = Path.GetRelativePath(above, file).Replace('\\', '/');
            if (name.EndsWith(".DS_Store") || name.EndsWith(".meta") || Array.Exists(unwanted, name.Contains) || file == Path.GetFullPath(zippedFolder)) continue;
            archive.CreateEntryFromFile(file, name, level);
        }
    }
}

/// <summary>Long texts in fewer letters, which survive wherever a text does.</summary>
public static class DeflateEx
{
    public static string Compress(string sBuffer)
    {
        var packed = new MemoryStream();
        using (var packing = new DeflateStream(packed, CompressionLevel.Optimal)) packing.Write(Encoding.UTF8.GetBytes(sBuffer));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>Throws when it is no such text.</summary>
    public static string Decompress(string b64pressed)
    {
        using var text = new StreamReader(new DeflateStream(new MemoryStream(Convert.FromBase64String(b64pressed)), CompressionMode.Decompress));
        return text.ReadToEnd();
    }
}

public static class Deflate
{
    public static string Decompress(string b64pressed) => DeflateEx.Decompress(b64pressed);
}

public static class StreamUtils
{
    const int Least = 128;

    /// <summary>Copies what is left of a stream, as much at a time as the buffer holds.</summary>
    public static void Copy(Stream source, Stream destination, byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(source);
        ArgumentNullException.ThrowIfNull(destination);
        ArgumentNullException.ThrowIfNull(buffer);
        if (buffer.Length < Least) throw new ArgumentException("Buffer is too small", nameof(buffer));
        for (int read; (read = source.Read(buffer)) > 0;) destination.Write(buffer, 0, read);
        destination.Flush();
    }
}

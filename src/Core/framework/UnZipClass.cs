using System.IO.Compression;
using Engine;

namespace QV.Util;

/// <summary>Unpacks archives.</summary>
public static class UnZipClass
{
    /// <summary>
    /// Unpacks the files of an archive into a folder, over older ones; <paramref name="exclude"/> is a folder name left out of their
    /// paths. False when one could not be written or would lie outside the folder; the others are there all the same.
    /// </summary>
    public static bool UnZip(string ZippedFile, string TargetFile, string exclude = "")
    {
        using var archive = ZipFile.OpenRead(ZippedFile);
        bool isWhole = true;
        foreach (var entry in archive.Entries)
        {
            if (entry.Name == "") continue;
            string name = exclude == "" ? entry.FullName : entry.FullName.Replace(exclude + "/", "");
            try
            {
                string path = Storage.PathIn(TargetFile, name) ?? throw new IOException("it leads out of the folder");
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                using var bytes = new MemoryStream();
                using (var packed = entry.Open()) packed.CopyTo(bytes);
                Storage.Write(path, bytes.ToArray());
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                Log.Error($"{name} was not unpacked: {e.Message}");
                isWhole = false;
            }
        }
        return isWhole;
    }
}

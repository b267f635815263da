namespace Engine;

/// <summary>A whole file on its way into memory, read beside the main thread.</summary>
public sealed class FileReading : Loading
{
    const int Piece = 1 << 18;

    readonly Task<byte[]?> task;
    volatile float progress;

    public FileReading(string path) => task = Beside(() => Read(path));

    public override bool IsDone => HasEnded(task);
    public override float Progress => progress;

    /// <summary>None while it is on its way, and when it can't be read: then <see cref="Error"/> says why.</summary>
    public byte[]? Bytes => IsDone ? task.Result : null;
    public string? Error { get; private set; }

    byte[]? Read(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            var bytes = new byte[file.Length];
            for (int at = 0; at < bytes.Length; progress = (float)at / bytes.Length)
            {
                int count = Math.Min(Piece, bytes.Length - at);
                file.ReadExactly(bytes, at, count);
                at += count;
            }
            progress = 1;
            return bytes;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Error = e.Message;
            return null;
        }
    }
}

using Engine;

namespace Workbench;

public enum MessageKind { Info, Warning, Error }

/// <summary>What the game has said to its developers, from whatever thread: the last thousand messages of each kind.</summary>
public sealed class MessageLog
{
    const int Most = 1000, Letters = 84;        // of a line

    readonly Queue<(int Number, string Text)>[] kinds = [new(), new(), new()];
    readonly Lock gate = new();

    public MessageLog() => Log.Written += (kind, text) => Add(kind switch { "info" => MessageKind.Info, "warning" => MessageKind.Warning, _ => MessageKind.Error }, text);

    /// <summary>Counts all that were ever written, and each time that they were cleared.</summary>
    public int Changes { get; private set; }

    public int CountOf(MessageKind kind)
    {
        lock (gate) return kinds[(int)kind].Count;
    }

    void Add(MessageKind kind, string text)
    {
        lock (gate)
        {
            var all = kinds[(int)kind];
            if (all.Count == Most) all.Dequeue();
            all.Enqueue((++Changes, text));
        }
    }

    public void Clear()
    {
        lock (gate)
        {
            foreach (var all in kinds) all.Clear();
            Changes++;
        }
    }

    /// <summary>The lines of all messages of some kinds, the latest message first.</summary>
    public List<(MessageKind Kind, string Text)> Lines(Func<MessageKind, bool> isWanted)
    {
        lock (gate)
            return
            [
                .. from kind in Enum.GetValues<MessageKind>()
                   where isWanted(kind)
                   from message in kinds[(int)kind]
                   orderby message.Number descending
                   from line in message.Text.Split('\n')
                   from part in line.Chunk(Letters)
                   select (kind, new string(part)),
            ];
    }
}

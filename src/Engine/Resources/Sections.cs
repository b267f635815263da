namespace Engine;

/// <summary>A line of a text file in sections: "[name]" begins one, and a line that begins with "#" is a remark.</summary>
readonly record struct SectionLine(string Source, int Number, string Section, string Word, string Rest)
{
    public static IEnumerable<SectionLine> Read(string file)
    {
        string section = "";
        int number = 0;
        foreach (var raw in File.ReadLines(file))
        {
            number++;
            string line = raw.Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            if (line[0] == '[')
            {
                if (line[^1] != ']') throw new ContentException(file, number, "a section's name needs a ] behind it");
                section = line[1..^1].Trim();
                yield return new(file, number, section, "", "");
                continue;
            }
            int space = line.IndexOf(' ');
            yield return space < 0 ? new(file, number, section, line, "") : new(file, number, section, line[..space], line[space..].Trim());
        }
    }

    /// <summary>This line begins its section.</summary>
    public bool IsHead => Word == "";

    public ContentException Wrong(string text) => new(Source, Number, text);

    /// <summary>The rest of the line, or a part of it, as a value.</summary>
    public T Value<T>(string? text = null)
    {
        try { return (T)Fields.Parse(text ?? Rest, typeof(T))!; }
        catch (FormatException e) { throw Wrong($"{Word}: {e.Message}"); }
    }
}

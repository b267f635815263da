/*
 * Turns the lines of a clip file into a ClipData. Read sorts them by place: before the first
 * section stand settings and calls, and each line inside a section becomes one track. Track and
 * FieldTrack decide what a track moves and how the text of a value is read; both pass the keys on
 * to Keys, which lets Curve.Parse split them. A line that does not fit ends the whole read with an
 * exception from its Wrong.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads clips that people write. First come `length` (the last key, unless said), `wrap`, `begin` (the moment with which a loop begins)
/// and calls; then a section for each node below the player, with keys for what moves in it:
/// <code>
/// wrap loop
/// call .35 PlaySound 168
///
/// [frame/title]
/// scale        0 .2 | .15 1.1 | .3 1
/// y linear     0 0 | 2 40
/// Text.Colour  0 #ffffff00 | .3 #ffffff
/// </code>
/// "[.]" is the player's own node. Keys are joined smoothly unless a way is named for all or behind one of them.
/// </summary>
static class ClipText
{
    public static ClipData Read(string path, string file)
    {
        // Null tells a length that was not given from one that is given as 0.
        float? length = null;
        float begin = 0;
        var wrap = Wrap.Once;
        var tracks = new List<ClipTrack>();
        var marks = new List<ClipMark>();
        foreach (var line in SectionLine.Read(file))
            if (line.IsHead) continue;
            else if (line.Section != "") tracks.Add(Track(line));
            else if (line.Word == "length") length = line.Value<float>();
            else if (line.Word == "wrap") wrap = line.Value<Wrap>();
            else if (line.Word == "begin") begin = line.Value<float>();
            else if (line.Word == "call") marks.Add(Mark(line));
            else throw line.Wrong($"a clip has no {line.Word}");
        // Without a given length the later of the last key and the last call counts: the example
        // above has keys up to 2 and a call at .35, so it lasts 2. With neither it is 0, as Max
        // would throw on an empty row.
        return new()
        {
            Name = ClipData.LastOf(path),
            Length = length ?? tracks.Select(t => t.Curve.End).Concat(marks.Select(m => m.Time)).DefaultIfEmpty().Max(),
            Wrap = wrap,
            Begin = begin,
            Tracks = [.. tracks],
            Marks = [.. marks],
            IsWritten = true,
        };
    }

    static ClipMark Mark(SectionLine line)
    {
        // At most three parts, so an argument keeps its spaces: ".35 Say well done" gives "well
        // done".
        var words = line.Rest.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (words.Length < 2) throw line.Wrong("a call is a time, a method and perhaps an argument");
        return new(line.Value<float>(words[0]), words[1], words.Length > 2 ? words[2] : null);
    }

    static ClipTrack Track(SectionLine line)
    {
        string path = line.Section == "." ? "" : line.Section;
        if (line.Word.Contains('.')) return FieldTrack(line, path);
        // Field and Attitude would parse as names of the enum, so they are turned away by hand; a
        // field is known by its dot instead.
        if (!Enum.TryParse<ClipTarget>(line.Word, ignoreCase: true, out var target) || target is ClipTarget.Field or ClipTarget.Attitude)
            throw line.Wrong($"a node has no {line.Word}");
        var type = target switch
        {
            ClipTarget.Shown => typeof(bool),
            ClipTarget.At or ClipTarget.Turn or ClipTarget.Scale => typeof(Vector3),
            _ => typeof(float),
        };
        return new(path, target, Keys(line, text => Member.Numbers(Fields.Parse(text, type)), target == ClipTarget.Shown));
    }

    static ClipTrack FieldTrack(SectionLine line, string path)
    {
        // The last dot parts component and field, so the name before it may have dots of its own.
        int dot = line.Word.LastIndexOf('.');
        var type = Fields.TypeOf(line.Word[..dot]) ?? throw line.Wrong($"there is no component {line.Word[..dot]}");
        var member = Member.Find(type, line.Word[(dot + 1)..]) ?? throw line.Wrong($"{type.Name} has no field {line.Word[(dot + 1)..]}");
        // A member with a box has values that fit into a Vector4, so its keys hold them directly.
        if (member.Box() is { } box)
        {
            var numbers = Keys(line, text => Member.Numbers(Fields.Parse(text, member.Type)), holds: box is bool);
            return new(path, ClipTarget.Field, numbers) { Member = member };
        }
        var things = new List<object?>();
        var places = Keys(line, text =>
        {
            // Other values go into a list, and the key holds only their index in X. Curve.Parse
            // reads each key once and in order, so the index matches the key. An index halfway
            // between two would mean nothing, hence the usual way is Hold.
            things.Add(Fields.Parse(text, member.Type));
            return new(things.Count - 1, 0, 0, 0);
        }, holds: true);
        return new(path, ClipTarget.Field, places) { Member = member, Things = [.. things] };
    }

    static Curve Keys(SectionLine line, Func<string, Vector4> read, bool holds)
    {
        string keys = line.Rest;
        // Hold as the usual way also makes Curve.Parse leave the last word of a value alone, where
        // it would otherwise look for a way.
        var way = holds ? Easing.Hold : Easing.Smooth;
        int space = keys.IndexOf(' ');
        // A key begins with its time, so a letter in front can only be a way for all keys: "linear
        // 0 0 | 2 40" gives Linear and "0 0 | 2 40".
        if (space > 0 && char.IsLetter(keys[0])) (way, keys) = (line.Value<Easing>(keys[..space]), keys[space..].Trim());
        try { return Curve.Parse(keys, read, way); }
        catch (FormatException e) { throw line.Wrong($"{line.Word}: {e.Message}"); }
    }
}

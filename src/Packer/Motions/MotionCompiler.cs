using K7.Engine.Animation;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Motions;

/// <summary>
/// Reads the motions of a set from text. A motion is its name and its seconds; below it stands what moves, with the values
/// on the way: "alpha 0 1", or with their times "angle 0 0.1:6 0.2:-6 0". What stands below "rest" is where things are in
/// motions that don't move them.
/// </summary>
public sealed class MotionCompiler(Scope style)
{
    private static readonly string[] Properties =
        ["x", "y", "z", "angle", "angleX", "angleY", "scale", "scaleX", "scaleY", "alpha", "active", "red", "green", "blue"];

    public MotionSet Compile(string file, string text)
    {
        var (motions, rest) = (new List<Motion>(), Array.Empty<MotionTrack>());
        foreach (var line in SourceLine.Read(file, text))
        {
            if (line.Kind == "rest")
            {
                rest = Read(line).Tracks;
                continue;
            }
            if (motions.Exists(motion => motion.Name == line.Kind))
                throw line.Error($"The motion \"{line.Kind}\" is there already.");
            var motion = Read(line);
            var still = Array.FindAll(
                rest, track => !Array.Exists(motion.Tracks, own => (own.Path, own.Property) == (track.Path, track.Property)));
            motions.Add(motion with { Tracks = [.. motion.Tracks, .. still] });
        }
        if (motions.Count == 0)
            throw new ContentException(file, 1, "The file has no motions.");
        return new MotionSet(Path.GetFileNameWithoutExtension(file), [.. motions]);
    }

    /// <summary>"In 0.2", "Spin 1.5 loop", "Open 0.3 then Loop"; "On" alone is a pose.</summary>
    private Motion Read(SourceLine line)
    {
        var (length, loops, next) = (0f, false, "");
        for (var i = 0; i < line.Words.Count; i++)
        {
            switch (line.Words[i].Value)
            {
                case "loop":
                    loops = true;
                    break;
                case "then" when i + 1 < line.Words.Count:
                    next = line.Words[++i].Value;
                    break;
                default:
                    length = Number(line.Words[i].Value, line);
                    break;
            }
        }
        var tracks = new List<MotionTrack>();
        var events = new List<MotionEvent>();
        foreach (var child in line.Children)
            if (child.Kind == "tell")
                events.Add(ReadEvent(child));
            else
                tracks.Add(ReadTrack(child, length, loops ? Ease.InOut : Ease.Out));
        return new Motion(line.Kind, length, loops, next, [.. tracks], [.. events.OrderBy(e => e.Time)]);
    }

    /// <summary>"tell 0.2 playEvent 3", or with a text in quotes in place of the number.</summary>
    private MotionEvent ReadEvent(SourceLine line) => line.Words switch
    {
        [var time, var name] => new(Number(time.Value, line), name.Value, 0),
        [var time, var name, { Value: ['"', .. var text, '"'] }] => new(Number(time.Value, line), name.Value, 0, text),
        [var time, var name, var number] => new(Number(time.Value, line), name.Value, (int)Number(number.Value, line)),
        _ => throw line.Error("Telling is written: tell SECONDS NAME NUMBER."),
    };

    /// <summary>"alpha 0 1" for the object itself, "Ctrl/Icon scale 1 1.2 1" for one below it.</summary>
    internal MotionTrack ReadTrack(SourceLine line, float length, Ease ease)
    {
        var words = line.Words.ConvertAll(word => word.Value);
        var (path, property) = ("", line.Kind);
        if (!IsProperty(property) && words.Count > 0 && IsProperty(words[0]))
        {
            (path, property) = (property, words[0]);
            words.RemoveAt(0);
        }
        if (!IsProperty(property))
            throw line.Error($"\"{property}\" is nothing that moves.{Spelling.Hint(property, Properties)}");

        var keys = new List<MotionKey>();
        foreach (var word in words)
        {
            if (Enum.TryParse<Ease>(word, ignoreCase: true, out var named) && !char.IsAsciiDigit(word[^1]))
            {
                // It tells how the values after it are reached.
                ease = named;
                continue;
            }
            var cut = word.IndexOf(':');
            keys.Add(new MotionKey(cut < 0 ? -1 : Number(word[..cut], line), Number(word[(cut + 1)..], line), ease));
        }
        if (keys.Count == 0)
            throw line.Error($"Where does \"{property}\" go? Write its values behind it.");
        Spread(keys, length);
        for (var i = 1; i < keys.Count; i++)
            if (keys[i].Time < keys[i - 1].Time || keys[i].Time > length)
                throw line.Error($"The value {keys[i].Value} comes at {keys[i].Time} s, which is out of turn.");
        return new MotionTrack(path, property, [.. keys]);
    }

    /// <summary>Values without a time: the first at the start, the last at the end, the others evenly in between.</summary>
    private static void Spread(List<MotionKey> keys, float length)
    {
        if (keys[0].Time < 0)
            keys[0] = keys[0] with { Time = 0 };
        if (keys[^1].Time < 0)
            keys[^1] = keys[^1] with { Time = length };
        for (var i = 1; i < keys.Count - 1; i++)
        {
            if (keys[i].Time >= 0)
                continue;
            var next = keys.FindIndex(i, key => key.Time >= 0);
            var from = keys[i - 1].Time;
            keys[i] = keys[i] with { Time = from + (keys[next].Time - from) / (next - i + 1) };
        }
    }

    internal static bool IsProperty(string word) =>
        Properties.Contains(word) || word.Contains('.') && char.IsAsciiLetterUpper(word[0]);

    private float Number(string word, SourceLine line)
    {
        var value = ValueReader.Read(word, style, line);
        return value.Kind is TemplateValue.Kinds.Number or TemplateValue.Kinds.Switch
            ? (float)value.Number
            : throw line.Error($"\"{word}\" is no number.");
    }
}

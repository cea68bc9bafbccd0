/*
 * Turns the text of a line into bars of timed strokes. Read takes the bars one by one, ReadGroup
 * divides the time of each among the words that Split finds and calls itself for brackets, and
 * ReadStroke parses a single word. The octave is carried from note to note through the whole line,
 * so words must be read in order and a reader serves one line only.
 */
namespace K7.Packer.Sound;

/// <summary>Reads the bars of one line. A note without an octave takes the one of the note before it in the line.</summary>
internal sealed class BarReader(Words words, int beats)
{
    private int? _octave;

    public List<Bar?> Read(double volume)
    {
        var bars = new List<Bar?>();
        foreach (var text in words.NextBars())
        {
            // Repeats the bar before by adding the same object again, which leaves the octave as
            // it was.
            if (text.Trim() == "%" && bars.Count > 0)
            {
                bars.Add(bars[^1]);
                continue;
            }
            var strokes = new List<Stroke>();
            ReadGroup(text, 0, beats, strokes);
            bars.Add(new Bar(strokes, volume, 0));
        }
        return bars;
    }

    /// <summary>Shares the time of a bar, or of a group in brackets, evenly among its words.</summary>
    private void ReadGroup(string text, double at, double length, List<Stroke> strokes)
    {
        var items = Split(text);
        // Only what fills the whole bar must fit the beats: with 4 beats, 1, 2, 4 or 8 words pass,
        // but 3 or 6 don't. A shorter group may have any count, which allows triplets; an empty
        // one is always an error.
        if (items.Count == 0 || length == beats && items.Count % beats != 0 && beats % items.Count != 0)
            throw words.Error($"{items.Count} words don't fit a bar of {beats} beats: {text.Trim()}");
        // In 4 beats, "C4 (D E) G ." gives steps of 1, so D is at 1 and E at 1.5, each 0.5 long. A
        // "." uses up its time without a stroke.
        var step = length / items.Count;
        for (var i = 0; i < items.Count; i++, at += step)
            if (items[i][0] == '(')
                ReadGroup(items[i][1..^1], at, step, strokes);
            else if (items[i] != ".")
                strokes.Add(ReadStroke(items[i], at, step));
    }

    private List<string> Split(string text)
    {
        var items = new List<string>();
        var depth = 0;
        var begin = -1;
        // Goes one past the end, where a made-up space closes the last word.
        for (var i = 0; i <= text.Length; i++)
        {
            var c = i < text.Length ? text[i] : ' ';
            // Spaces within brackets don't part words, so a group stays one item, nested ones
            // included.
            if (char.IsWhiteSpace(c) && depth == 0)
            {
                if (begin >= 0)
                    items.Add(text[begin..i]);
                begin = -1;
                continue;
            }
            if (begin < 0)
                begin = i;
            depth += c == '(' ? 1 : c == ')' ? -1 : 0;
        }
        return depth == 0 ? items : throw words.Error("a bracket isn't closed");
    }

    private Stroke ReadStroke(string word, double at, double length)
    {
        if (word == "-")
            return new Stroke(at, length, [], 0, false, false);
        var core = word.TrimEnd('!', '?', '\'');
        var marks = word[core.Length..];
        // Tones are parsed from left to right and hand on the octave, so in "C4+E+G" the later two
        // take the 4.
        var tones = Array.ConvertAll(core.Split('+', '~'), name => Tone.Parse(name, ref _octave)
            ?? throw words.Error($"\"{name}\" is no note (the first of a line needs its octave)"));
        // Marks add up: "!!" gives 0.32, and "!?" cancels out.
        var accent = 0.16 * (marks.Count(c => c == '!') - marks.Count(c => c == '?'));
        return new Stroke(at, length, tones, accent, marks.Contains('\''), core.Contains('~'));
    }
}

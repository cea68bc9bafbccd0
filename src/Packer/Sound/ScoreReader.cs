/*
 * Turns text into a Score. Read hands the lines to ReadLine, where the first word decides whether
 * a line sets a value, defines a pattern, opens a section, or adds chords or a part's bars to the
 * open one. Lines between two blank ones sound together: _first and _last hold their span in bars,
 * and Reach moves its end. The order of play is worked out only after the last line, so it may
 * name sections from anywhere in the text.
 */
namespace K7.Packer.Sound;

/// <summary>Makes a score from its text, line by line, and names the line where something is wrong.</summary>
internal sealed class ScoreReader
{
    private readonly Score _score = new();
    private readonly List<Section> _sections = [];
    private readonly Dictionary<string, List<Bar?>> _patterns = [];
    private Section? _section;

    /// <summary>
    /// Where the lines between two blank ones begin in their section, and where they end: the first of them decides.
    /// </summary>
    private int _first, _last;

    private Words? _order;

    /// <param name="order">What to play of it, in place of what the text says.</param>
    public static Score Read(string file, IEnumerable<(int Number, string Text)> lines, string? order = null)
    {
        var reader = new ScoreReader();
        // A line that is only a comment is skipped before ReadLine sees it, so it doesn't count as
        // blank and doesn't end the lines that sound together.
        foreach (var (number, line) in lines)
            if (!line.TrimStart().StartsWith('#'))
                reader.ReadLine(new Words(file, number, SoundText.WithoutComment(line)));
        if (order != null)
            reader._order = new Words(file, 0, order);
        reader.SetOrder();
        return reader._score;
    }

    private void ReadLine(Words words)
    {
        if (words.IsEmpty)
        {
            // What follows goes behind the bars so far: in a section of 8 bars, the next lines
            // begin at bar 8, counted from 0.
            _first = _last = _section?.Bars ?? 0;
            return;
        }
        var name = words.Next();
        switch (name)
        {
            case "tempo":
                _score.Tempo = words.NextNumber();
                break;
            case "meter":
                // Patterns, chords and bars use this value while they are read, so a meter counts
                // only for the lines below it.
                _score.Beats = (int)words.NextNumber();
                break;
            case "swing":
                _score.Swing = words.NextNumber() / 100;
                break;
            case "hall":
                _score.Hall = words.NextNumber();
                break;
            case "loud":
                _score.Loudness = words.NextNumber();
                break;
            case "part":
                _score.Parts.Add(new Part(words));
                break;
            case "pattern":
                _patterns[words.Next()] = new BarReader(words, _score.Beats).Read(0);
                break;
            case "section":
                Begin(new Section(words.Next(), words.Number("slow", 1)));
                break;
            case "play":
                _order = words;
                // The words stay unread for SetOrder, so Finish must not be called on them yet.
                return;
            case "chords":
                ReadChords(words);
                break;
            default:
                // A word that is no keyword is taken as the name of a part.
                ReadPart(name, words);
                break;
        }
        words.Finish();
    }

    private Section Begin(Section section)
    {
        _sections.Add(section);
        _first = _last = 0;
        return _section = section;
    }

    private void ReadChords(Words words)
    {
        var section = _section ?? Begin(new Section("", 1));
        var bars = words.NextBars();
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var names = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            // The names share the bar evenly. With 4 beats, two names in bar 2 begin at beats 8
            // and 10. A "-" takes up its share but adds nothing, so the chord before it goes on.
            for (var i = 0; i < names.Length; i++)
                if (names[i] != "-")
                    section.Chords.Add((
                        (_first + bar + (double)i / names.Length) * _score.Beats,
                        Chord.Parse(names[i]) ?? throw words.Error($"\"{names[i]}\" is no chord")));
        }
        Reach(section, bars.Length, "the chords", words);
    }

    private void ReadPart(string name, Words words)
    {
        var section = _section ?? Begin(new Section("", 1));
        // A word before the bars that is neither "=" nor the start of a bar is the line's volume.
        var volume = words.Peek() is { } next && next != "=" && !next.StartsWith('|') ? words.NextNumber() : 0;
        var bars = words.Flag("=") ? Copy(volume, words) : new BarReader(words, _score.Beats).Read(volume);
        Reach(section, bars.Count, name, words);
        // A part without a line of its own before this plays the instrument of the same name, with
        // default settings.
        if (_score.Parts.All(part => part.Name != name))
            _score.Parts.Add(new Part(name, name, words));
        var line = section.Line(name);
        // Fills the bars in which the part was silent with rests, so that an index in the line is
        // a bar of the section. A line already longer than _first has had its turn among these
        // lines.
        while (line.Count < _first)
            line.Add(null);
        if (line.Count > _first)
            throw words.Error($"{name} has two lines here");
        line.AddRange(bars);
    }

    private void Reach(Section section, int bars, string who, Words words)
    {
        // In an effect, which has no sections, some may finish sooner than others.
        if (_last > _first && bars != _last - _first && section.Name != "")
            throw words.Error($"{who} has {bars} bars here, the lines above have {_last - _first}");
        _last = Math.Max(_last, _first + bars);
        section.Bars = Math.Max(section.Bars, _last);
    }

    /// <summary>"= waltz" repeats a pattern; "= A.tune up 12" takes what a part plays in another section.</summary>
    private List<Bar?> Copy(double volume, Words words)
    {
        var source = words.Next();
        var up = (int)words.Number("up", 0);
        // Bars are counted from 1 in the text and from 0 here; without "from", copying starts at
        // the bar with the same number as the one it goes to.
        var from = (int)words.Number("from", _first + 1) - 1;
        if (_patterns.TryGetValue(source, out var pattern))
            return _last > _first
                ? [.. Enumerable.Range(_first, _last - _first).Select(bar => Change(pattern[bar % pattern.Count]))]
                : throw words.Error("a line with bars must stand above, so that the length is known");

        var names = source.Split('.');
        var other = _sections.Find(section => section.Name == names[0]);
        if (names.Length != 2 || other == null || !other.Lines.TryGetValue(names[1], out var line))
            throw words.Error($"there is no pattern or line \"{source}\" above");
        // Lines above set the length; as the first line, the copy runs to the end of the other
        // section.
        var end = _last > _first ? from + _last - _first : other.Bars;
        // The other section may have more bars than this line of it; those missing become rests.
        return [.. Enumerable.Range(from, end - from).Select(bar => bar < line.Count ? Change(line[bar]) : null)];

        Bar? Change(Bar? bar) => bar == null ? null : bar with { Volume = bar.Volume + volume, Shift = bar.Shift + up };
    }

    /// <summary>Reads "intro [ A B ] A:4 end", in which the brackets loop and A:4 are the first four bars of A.</summary>
    private void SetOrder()
    {
        if (_order == null)
        {
            _score.Order.AddRange(_sections);
            return;
        }
        // For "intro [ A B ]", start is 1 and Loop is 1..3, its end exclusive. As that equals the
        // count of 3, A is added once more at index 3, outside the loop.
        int? start = null;
        while (!_order.IsEmpty)
        {
            var name = _order.Next();
            if (name == "[")
                start = _score.Order.Count;
            else if (name == "]")
                _score.Loop = (start ?? throw _order.Error("] stands before [")).._score.Order.Count;
            else
            {
                var parts = name.Split(':');
                var section = _sections.Find(section => section.Name == parts[0])
                    ?? throw _order.Error($"there is no section {parts[0]}");
                _score.Order.Add(parts.Length == 2 && int.TryParse(parts[1], out var bars)
                    ? section.Take(bars, _score.Beats)
                    : section);
            }
        }
        // This must be compared before the extra section is added, which changes the count.
        _score.EndsInLoop = _score.Loop?.End.Value == _score.Order.Count;
        if (_score.EndsInLoop)
            _score.Order.Add(_score.Order[start!.Value]);
    }
}

namespace K7.Packer.Sound;

/// <summary>
/// A piece of music or a sound effect as its text has it. README.md in content/sound tells how to write one.
/// </summary>
sealed class Score
{
    readonly Dictionary<string, List<IReadOnlyList<Stroke>>> _patterns = [];

    public double Tempo { get; private set; } = 120;

    public int Beats { get; private set; } = 4;

    /// <summary>Where in the beat its second half falls.</summary>
    public double Swing { get; private set; } = 0.5;

    /// <summary>Seconds that the hall echoes.</summary>
    public double Hall { get; private set; } = 1.6;

    /// <summary>The loudness to bring it to, in LUFS.</summary>
    public double Loudness { get; private set; } = -16;

    public List<Part> Parts { get; } = [];

    public List<Section> Sections { get; } = [];

    /// <summary>The sections in the order in which they are played, and which of them loop.</summary>
    public List<Section> Order { get; private set; } = [];

    public Range? Loop { get; private set; }

    /// <summary>Nothing was written for after the loop; its first section then stands there once more.</summary>
    public bool EndsInLoop { get; private set; }

    public static Score Read(string file, IEnumerable<(int Number, string Text)> lines, string? order = null)
    {
        var score = new Score();
        string? play = null;
        var playLine = 0;
        Section? section = null;
        int first = 0, last = 0;
        foreach (var (number, line) in lines)
        {
            if (line.TrimStart().StartsWith('#'))
                continue;
            var text = SoundText.WithoutComment(line);
            var words = new Words(file, number, text);
            if (words.IsEmpty)
            {
                first = last = section?.Bars ?? 0;
                continue;
            }
            var name = words.Next();
            switch (name)
            {
                case "tempo": score.Tempo = words.NextNumber(); break;
                case "meter": score.Beats = (int)words.NextNumber(); break;
                case "swing": score.Swing = words.NextNumber() / 100; break;
                case "hall": score.Hall = words.NextNumber(); break;
                case "loud": score.Loudness = words.NextNumber(); break;
                case "part": score.Parts.Add(new Part(words)); break;
                case "pattern":
                    name = words.Next();
                    score._patterns[name] = score.ReadBars(words, text);
                    continue;
                case "section":
                    section = new Section(words.Next(), words.Number("slow", 1));
                    score.Sections.Add(section);
                    first = last = 0;
                    break;
                case "play":
                    play = text[(text.IndexOf("play") + 4)..];
                    playLine = number;
                    continue;
                default:
                    if (section == null)
                        score.Sections.Add(section = new Section("", 1));
                    score.ReadLine(section, name, words, text, first, ref last);
                    continue;
            }
            words.Finish();
        }
        score.Order = [.. score.Sections];
        if ((order ?? play) is { } names)
            score.SetOrder(new Words(file, playLine, names));
        return score;
    }

    /// <summary>
    /// One part's line in a system, which lies between two blank lines: all lines there begin in the same bar and are
    /// equally long.
    /// </summary>
    void ReadLine(Section section, string name, Words words, string text, int first, ref int last)
    {
        var written = text.Contains('|');
        var head = new Words("", 0, written ? text[..text.IndexOf('|')] : text);
        head.Next();
        List<Bar?> bars;
        if (written)
        {
            var volume = head.IsEmpty ? 0 : head.NextNumber();
            if (name == "chords")
            {
                ReadChords(section, words, text, first, ref last);
                return;
            }
            bars = [.. ReadBars(words, text).Select(strokes => new Bar(strokes, volume, 0))];
        }
        else
            bars = Copy(section, words, first, last);

        // In an effect, which has no sections, some may finish sooner than others.
        if (last > first && bars.Count != last - first && section.Name != "")
            throw words.Error($"{name} has {bars.Count} bars here, the lines above have {last - first}");
        last = Math.Max(last, first + bars.Count);
        section.Bars = Math.Max(section.Bars, last);
        if (name != "chords" && Parts.All(part => part.Name != name))
            Parts.Add(new Part(name, name));
        var line = section.Line(name);
        while (line.Count < first)
            line.Add(null);
        if (line.Count > first)
            throw words.Error($"{name} has two lines here");
        line.AddRange(bars);
    }

    /// <summary>"= waltz" repeats a pattern; "= A.tune up 12" takes what a part plays in another section.</summary>
    List<Bar?> Copy(Section section, Words words, int first, int last)
    {
        var volume = words.Peek() == "=" ? 0 : words.NextNumber();
        if (words.Next() != "=")
            throw words.Error("expected bars between |, or = and a name");
        var source = words.Next();
        var up = (int)words.Number("up", 0);
        var from = (int)words.Number("from", first + 1) - 1;
        words.Finish();
        if (_patterns.TryGetValue(source, out var pattern))
        {
            if (last == first)
                throw words.Error("the system's first line must have bars, so that its length is known");
            return [.. Enumerable.Range(first, last - first)
                .Select(bar => new Bar(pattern[bar % pattern.Count], volume, up))];
        }
        var names = source.Split('.');
        var other = Sections.Find(other => other.Name == names[0]);
        if (names.Length != 2 || other == null || !other.Lines.TryGetValue(names[1], out var line))
            throw words.Error($"there is no pattern or line \"{source}\" above");
        var end = last > first ? from + last - first : other.Bars;
        return [.. Enumerable.Range(from, end - from).Select(bar => bar < line.Count && line[bar] is { } old
            ? old with { Volume = old.Volume + volume, Shift = old.Shift + up }
            : null)];
    }

    void ReadChords(Section section, Words words, string text, int first, ref int last)
    {
        var bars = SplitBars(words, text);
        for (var bar = 0; bar < bars.Count; bar++)
        {
            var names = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < names.Length; i++)
                if (names[i] != "-")
                    section.Chords.Add((
                        (first + bar + (double)i / names.Length) * Beats,
                        Chord.Parse(names[i]) ?? throw words.Error($"\"{names[i]}\" is no chord")));
        }
        last = first + bars.Count;
        section.Bars = Math.Max(section.Bars, last);
    }

    List<IReadOnlyList<Stroke>> ReadBars(Words words, string text)
    {
        var bars = new List<IReadOnlyList<Stroke>>();
        int? octave = null;
        foreach (var bar in SplitBars(words, text))
        {
            if (bar.Trim() == "%" && bars.Count > 0)
            {
                bars.Add(bars[^1]);
                continue;
            }
            var strokes = new List<Stroke>();
            ReadGroup(words, bar, 0, Beats, strokes, ref octave);
            bars.Add(strokes);
        }
        return bars;
    }

    static List<string> SplitBars(Words words, string text)
    {
        var parts = text.Split('|');
        if (parts.Length < 3 || parts[^1].Trim() != "")
            throw words.Error("bars stand between |");
        return [.. parts[1..^1]];
    }

    /// <summary>Shares the time of a bar, or of a group in brackets, evenly among its words.</summary>
    void ReadGroup(Words words, string text, double at, double length, List<Stroke> strokes, ref int? octave)
    {
        var items = SplitGroup(words, text);
        if (length == Beats && items.Count % Beats != 0 && (items.Count == 0 || Beats % items.Count != 0))
            throw words.Error($"{items.Count} words don't fit a bar of {Beats} beats: {text.Trim()}");
        var step = length / items.Count;
        for (var i = 0; i < items.Count; i++, at += step)
            if (items[i][0] == '(')
                ReadGroup(words, items[i][1..^1], at, step, strokes, ref octave);
            else if (items[i] != ".")
                strokes.Add(ReadStroke(words, items[i], at, step, ref octave));
    }

    static List<string> SplitGroup(Words words, string text)
    {
        var items = new List<string>();
        var depth = 0;
        var begin = -1;
        for (var i = 0; i <= text.Length; i++)
        {
            var c = i < text.Length ? text[i] : ' ';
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

    static Stroke ReadStroke(Words words, string word, double at, double length, ref int? octave)
    {
        if (word == "-")
            return new Stroke(at, length, [], 0, false, false);
        var core = word.TrimEnd('!', '?', '\'');
        var marks = word[core.Length..];
        var names = core.Split('+', '~');
        var tones = new Tone[names.Length];
        for (var i = 0; i < names.Length; i++)
            tones[i] = Tone.Parse(names[i], ref octave) ?? throw words.Error($"\"{names[i]}\" is no note (the first of a line needs its octave)");
        return new Stroke(at, length, tones,
            0.16 * marks.Count(c => c == '!') - 0.16 * marks.Count(c => c == '?'), marks.Contains('\''), core.Contains('~'));
    }

    void SetOrder(Words words)
    {
        int? loop = null;
        Order.Clear();
        while (!words.IsEmpty)
        {
            var name = words.Next();
            if (name == "[")
                loop = Order.Count;
            else if (name == "]")
                Loop = (loop ?? throw words.Error("] stands before [")).. Order.Count;
            else
            {
                // "A:4" stands for the first four bars of A.
                var parts = name.Split(':');
                var section = Sections.Find(section => section.Name == parts[0])
                    ?? throw words.Error($"there is no section {parts[0]}");
                Order.Add(parts.Length == 2 && int.TryParse(parts[1], out var bars) ? section.Take(bars, Beats) : section);
            }
        }
        EndsInLoop = Loop?.End.Value == Order.Count;
        if (EndsInLoop)
            Order.Add(Order[loop!.Value]);
    }
}

namespace K7.Packer.Sound;

/// <summary>
/// A chord as musicians write it ("Am7", "G7/B"). It answers which tone a step of it is, and spreads itself over a few
/// voices that move as little as possible from the chord before.
/// </summary>
internal sealed class Chord
{
    /// <summary>Third, fifth, and seventh or sixth (0 for none) above the root, then the ninth if it is to be heard.</summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [4, 7, 0, 0],
        ["m"] = [3, 7, 0, 0],
        ["7"] = [4, 7, 10, 0],
        ["maj7"] = [4, 7, 11, 0],
        ["m7"] = [3, 7, 10, 0],
        ["6"] = [4, 7, 9, 0],
        ["m6"] = [3, 7, 9, 0],
        ["9"] = [4, 7, 10, 14],
        ["maj9"] = [4, 7, 11, 14],
        ["m9"] = [3, 7, 10, 14],
        ["7b9"] = [4, 7, 10, 13],
        ["add9"] = [4, 7, 0, 14],
        ["69"] = [4, 7, 9, 14],
        ["sus4"] = [5, 7, 0, 0],
        ["sus2"] = [2, 7, 0, 0],
        ["7sus4"] = [5, 7, 10, 0],
        ["dim"] = [3, 6, 0, 0],
        ["dim7"] = [3, 6, 9, 0],
        ["m7b5"] = [3, 6, 10, 0],
        ["aug"] = [4, 8, 0, 0],
        ["7#5"] = [4, 8, 10, 0],
        ["mmaj7"] = [3, 7, 11, 0],
    };

    private readonly int _root, _bass;
    private readonly int[] _kind;

    private Chord(string name, int root, int bass, int[] kind)
    {
        Name = name;
        _root = root;
        _bass = bass;
        _kind = kind;
    }

    public string Name { get; }

    public static Chord? Parse(string name)
    {
        var slash = name.IndexOf('/');
        var upper = slash < 0 ? name : name[..slash];
        if (Root(ref upper) is not { } root || !Kinds.TryGetValue(upper, out var kind))
            return null;
        if (slash < 0)
            return new Chord(name, root, root, kind);
        var lower = name[(slash + 1)..];
        return Root(ref lower) is { } bass && lower == "" ? new Chord(name, root, bass, kind) : null;
    }

    /// <summary>
    /// The pitch of a step: 1 is the bass, 3, 5 and 7 its tones, 8, 10 and 12 the same an octave higher. The root lies
    /// within an octave from <paramref name="low"/>.
    /// </summary>
    public int Step(int step, int low)
    {
        var root = low + Mod(_root - low);
        return step switch
        {
            1 => low + Mod(_bass - low),
            2 or 9 => root + (_kind[3] > 0 ? _kind[3] : 14) - (step == 2 ? 12 : 0),
            3 => root + _kind[0],
            4 => root + 5,
            5 => root + _kind[1],
            6 => root + 9,
            7 => root + (_kind[2] > 0 ? _kind[2] : 12),
            8 => root + 12,
            10 => root + 12 + _kind[0],
            12 => root + 12 + _kind[1],
            _ => throw new ArgumentOutOfRangeException(nameof(step)),
        };
    }

    /// <summary>
    /// The chord in <paramref name="count"/> voices from the bottom up, all within reach above <paramref name="low"/> and
    /// as close as can be to the voices before. What colours the chord most goes first, as the bass has the root.
    /// </summary>
    public int[] Voice(int count, int low, int[]? before)
    {
        var tones = new List<int> { _kind[0], _kind[2], _kind[3], 0, _kind[1] };
        if (_kind[2] == 0 && _kind[3] == 0)
            tones = [_kind[0], _kind[1], 0, 0, _kind[0]];
        else if (_kind[2] == 0)
            tones = [_kind[0], _kind[3], 0, _kind[1]];
        else if (_kind[3] == 0)
            tones = [_kind[0], _kind[2], _kind[1], 0];
        var chosen = tones.Take(count).Select(tone => Mod(_root + tone)).Distinct().ToArray();

        int[]? best = null;
        var least = double.MaxValue;
        for (var bottom = low; bottom < low + 12; bottom++)
        {
            if (!chosen.Contains(Mod(bottom)))
                continue;
            var voices = chosen.Select(tone => bottom + Mod(tone - bottom)).Order().ToList();
            while (voices.Count < count)
                voices.Add(voices[voices.Count - chosen.Length] + 12);
            var cost = before == null
                ? Math.Abs(voices.Average() - low - 8)
                : voices.Zip(before, (voice, old) => (double)Math.Abs(voice - old)).Sum() + Math.Abs(voices[0] - low - 4) * 0.3;
            // Two voices a semitone apart rub, the lower the worse.
            for (var i = 1; i < voices.Count; i++)
                if (voices[i] - voices[i - 1] == 1)
                    cost += 9;
            if (cost >= least)
                continue;
            least = cost;
            best = [.. voices];
        }
        return best!;
    }

    private static int? Root(ref string name)
    {
        if (name == "" || "C-D-EF-G-A-B".IndexOf(name[0]) is var tone && (tone < 0 || name[0] == '-'))
            return null;
        var used = 1;
        for (; used < name.Length && name[used] is '#' or 'b'; used++)
            tone += name[used] == '#' ? 1 : -1;
        name = name[used..];
        return Mod(tone);
    }

    private static int Mod(int pitch) => (pitch % 12 + 12) % 12;
}

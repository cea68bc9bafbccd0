namespace K7.Packer.Sound;

/// <summary>What a word in a bar asks for. The octave shifts steps and voices.</summary>
internal readonly record struct Tone(ToneKind Kind, int Value, int Octave = 0)
{
    private static readonly string[] Romans = ["i", "ii", "iii", "iv", "v"];

    /// <summary>
    /// Reads c5, f#4, bb; x for a chord; 1, 3, 5 for its steps; i, ii, iii for its voices, these with , or ^ for the octave
    /// below or above. A note without a number takes the octave of the one before.
    /// </summary>
    public static Tone? Parse(string word, ref int? octave)
    {
        var shift = word.Count(c => c == '^') - word.Count(c => c == ',');
        var core = word.TrimEnd('^', ',');
        if (core == "x")
            return new Tone(ToneKind.Chord, 0, shift);
        if (core == "o")
            return new Tone(ToneKind.Pitch, 60);
        if (Array.IndexOf(Romans, core) is >= 0 and var voice)
            return new Tone(ToneKind.Voice, voice, shift);
        if (int.TryParse(core, out var step) && step is >= 1 and <= 10 or 12)
            return new Tone(ToneKind.Step, step, shift);
        if (core.Length > 0 && char.IsAsciiDigit(core[^1]))
            octave = core[^1] - '0';
        else if (octave is { } last)
            core += last;
        return ParsePitch(core) is { } pitch ? new Tone(ToneKind.Pitch, pitch + 12 * shift) : null;
    }

    public static int? ParsePitch(string word)
    {
        if (word.Length < 2 || "c-d-ef-g-a-b".IndexOf(word[0]) is var tone && (tone < 0 || word[0] == '-')
            || !char.IsAsciiDigit(word[^1]))
            return null;
        foreach (var sign in word.AsSpan(1, word.Length - 2))
        {
            if (sign is not ('#' or 'b'))
                return null;
            tone += sign == '#' ? 1 : -1;
        }
        return 12 * (word[^1] - '0' + 1) + tone;
    }
}

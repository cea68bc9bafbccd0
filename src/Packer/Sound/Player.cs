namespace K7.Packer.Sound;

/// <summary>
/// Plays one part's line of a section as a person would: with weight on the first beat, chords that lead into each other,
/// and hands that aren't machines.
/// </summary>
internal sealed class Player(Score score, Section section, Clock clock, double start, Part part, List<Note> notes)
{
    /// <summary>The chord that was last spread over voices, and these.</summary>
    private Chord? _chord;

    private int[]? _voices;

    /// <summary>What a hold would lengthen: its notes from this one on, and the beat at which they end.</summary>
    private int _held = notes.Count;

    private double _heldUntil = -1;
    private Tone[] _heldTones = [];

    public void Play(List<Bar?> line)
    {
        for (var index = 0; index < line.Count; index++)
            if (line[index] is { } bar)
                foreach (var stroke in bar.Strokes)
                    Play(stroke, index * score.Beats + stroke.At, bar);
    }

    private void Play(Stroke stroke, double beat, Bar bar)
    {
        var end = beat + stroke.Length;
        var chord = section.ChordAt(beat);
        var tones = stroke.Tones;
        if (tones.Length == 0)
        {
            if (Math.Abs(_heldUntil - beat) > 1e-6)
                return;
            if (chord == _chord || _heldTones.All(tone => tone.Kind != ToneKind.Chord))
            {
                Hold(end, end);
                return;
            }
            // A held x moves along when the chord changes.
            tones = _heldTones;
        }

        var pitches = tones.SelectMany(tone => PitchesOf(tone, chord)).Select(pitch => pitch + bar.Shift).ToArray();
        var random = new Random(pitches[0] * 31 + (int)(beat * 48) * 7919 + part.Name[0]);
        var force = Math.Clamp(ForceOf(stroke, random) * Math.Pow(10, bar.Volume / 40), 0.05, 1);
        var at = Math.Max(0, start + clock.At(beat) + (random.NextDouble() - 0.5) * 0.008);
        _held = notes.Count;
        _heldTones = tones;
        if (stroke.Glides)
            notes.Add(new Note(at, 0, pitches[0], pitches[^1], force));
        else
            for (var i = 0; i < pitches.Length; i++)
                notes.Add(new Note(at + i * part.Strum, 0, pitches[i], pitches[i], force));
        Hold(end, stroke.Short ? beat + stroke.Length * 0.45 : end);
    }

    private void Hold(double until, double release)
    {
        _heldUntil = until;
        if (part.Pedal)
            release = Math.Max(release, section.ChangeAfter(until - 1e-3, section.Bars * score.Beats));
        for (var i = _held; i < notes.Count; i++)
            notes[i] = notes[i] with { Length = Math.Max(0.02, start + clock.At(release) - notes[i].Start) };
    }

    /// <summary>The bar's first beat is played hardest, what falls between the beats most softly.</summary>
    private static double ForceOf(Stroke stroke, Random random)
    {
        var onBeat = Math.Abs(stroke.At - Math.Round(stroke.At)) < 1e-6;
        var weight = stroke.At == 0 ? 0.66 : onBeat ? 0.6 : 0.55;
        return weight + stroke.Accent + (random.NextDouble() - 0.5) * 0.05;
    }

    private IEnumerable<int> PitchesOf(Tone tone, Chord? chord)
    {
        var shift = 12 * tone.Octave;
        if (tone.Kind == ToneKind.Pitch)
            return [tone.Value + shift];
        if (chord == null)
            throw part.Error($"{part.Name} plays a chord where none stands");
        if (tone.Kind == ToneKind.Step)
            return [chord.Step(tone.Value, part.Low) + shift];
        if (chord != _chord)
            _voices = chord.Voice(part.Voices, part.Low, _voices);
        _chord = chord;
        return tone.Kind == ToneKind.Voice
            ? [_voices![Math.Min(tone.Value, _voices.Length - 1)] + shift]
            : _voices!.Select(voice => voice + shift);
    }
}

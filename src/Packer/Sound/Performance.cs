namespace K7.Packer.Sound;

/// <summary>
/// A score put into time: the notes of every part in seconds, as a player would take them, with weight on the first beat
/// and hands that aren't machines. A section comes out the same each time it is played, so that loops join.
/// </summary>
sealed class Performance
{
    readonly Score _score;

    public Performance(Score score)
    {
        _score = score;
        Notes = score.Parts.ToDictionary(part => part, _ => new List<Note>());
        SectionStarts = new double[score.Order.Count + 1];
        for (var i = 0; i < score.Order.Count; i++)
        {
            var clock = new Clock(score, score.Order[i]);
            foreach (var part in score.Parts)
                if (score.Order[i].Lines.TryGetValue(part.Name, out var line))
                    Play(part, score.Order[i], line, clock, SectionStarts[i]);
            SectionStarts[i + 1] = SectionStarts[i] + clock.Length;
        }
    }

    public Dictionary<Part, List<Note>> Notes { get; }

    /// <summary>When each section begins, in seconds, and at last when the music ends.</summary>
    public double[] SectionStarts { get; }

    void Play(Part part, Section section, List<Bar?> line, Clock clock, double start)
    {
        int[]? voices = null;
        Chord? voiced = null;
        var notes = Notes[part];
        // What a hold would lengthen: where its notes begin in the list, and the beat at which they end.
        var held = (First: notes.Count, End: -1.0, Tones: Array.Empty<Tone>());
        for (var index = 0; index < line.Count; index++)
        {
            if (line[index] is not { } bar)
                continue;
            foreach (var stroke in bar.Strokes)
            {
                var beat = index * _score.Beats + stroke.At;
                var end = beat + stroke.Length;
                var chord = section.ChordAt(beat);
                var tones = stroke.Tones;
                if (tones.Length == 0)
                {
                    if (Math.Abs(held.End - beat) > 1e-6)
                        continue;
                    if (chord == voiced || held.Tones.All(tone => tone.Kind != ToneKind.Chord))
                    {
                        Lengthen(end, end);
                        continue;
                    }
                    // A held x moves along when the chord changes.
                    tones = held.Tones;
                }
                if (chord != null && chord != voiced && tones.Any(tone => tone.Kind is ToneKind.Chord or ToneKind.Voice))
                {
                    voices = chord.Voice(part.Voices, part.Low, voices);
                    voiced = chord;
                }
                held = (notes.Count, end, tones);
                var pitches = tones.SelectMany(tone => Pitches(tone, part, chord, voices)).Select(pitch => pitch + bar.Shift).ToArray();
                var random = new Random(pitches[0] * 31 + (int)(beat * 48) * 7919 + part.Name[0]);
                var force = Force(stroke, random) * Math.Pow(10, bar.Volume / 40);
                var at = start + clock.At(beat) + (random.NextDouble() - 0.5) * 0.008;
                for (var i = 0; i < (stroke.Glides ? 1 : pitches.Length); i++)
                    notes.Add(new Note(
                        Math.Max(0, at + i * part.Strum), 0, pitches[i], stroke.Glides ? pitches[^1] : pitches[i], Math.Clamp(force, 0.05, 1)));
                Lengthen(end, stroke.Short ? beat + stroke.Length * 0.45 : end);
            }
        }

        void Lengthen(double end, double release)
        {
            held.End = end;
            if (part.Pedal)
                release = Math.Max(release, section.ChangeAfter(end - 1e-3, section.Bars * _score.Beats));
            for (var i = held.First; i < notes.Count; i++)
                notes[i] = notes[i] with { Length = Math.Max(0.02, start + clock.At(release) - notes[i].Start) };
        }
    }

    /// <summary>How hard a note is played: the bar's first beat most, what falls between the beats least.</summary>
    double Force(Stroke stroke, Random random)
    {
        var onBeat = Math.Abs(stroke.At - Math.Round(stroke.At)) < 1e-6;
        var weight = stroke.At == 0 ? 0.66 : onBeat ? 0.6 : 0.55;
        return weight + stroke.Accent + (random.NextDouble() - 0.5) * 0.05;
    }

    static IEnumerable<int> Pitches(Tone tone, Part part, Chord? chord, int[]? voices)
    {
        var shift = 12 * tone.Octave;
        if (tone.Kind == ToneKind.Pitch)
            return [tone.Value + shift];
        if (chord == null || voices == null && tone.Kind != ToneKind.Step)
            throw new InvalidDataException($"{part.Name} plays a chord where none stands");
        return tone.Kind switch
        {
            ToneKind.Step => [chord.Step(tone.Value, part.Low) + shift],
            ToneKind.Voice => [voices![Math.Min(tone.Value, voices.Length - 1)] + shift],
            _ => voices!.Select(voice => voice + shift),
        };
    }

    /// <summary>From beats of a section to seconds, through its swing and its slowing down.</summary>
    sealed class Clock
    {
        const int Steps = 24;

        readonly double[] _times;
        readonly double _swing;

        public Clock(Score score, Section section)
        {
            var count = section.Bars * score.Beats * Steps;
            _swing = score.Swing;
            _times = new double[count + 1];
            for (var i = 0; i < count; i++)
            {
                var along = (double)i / count;
                var tempo = score.Tempo * (1 - (1 - section.Slow) * along * along);
                _times[i + 1] = _times[i] + 60 / tempo / Steps;
            }
        }

        public double Length => _times[^1];

        public double At(double beat)
        {
            var whole = Math.Floor(beat + 1e-9);
            var part = beat - whole;
            part = part < 0.5 ? part * 2 * _swing : _swing + (part - 0.5) * 2 * (1 - _swing);
            var step = Math.Clamp((whole + part) * Steps, 0, _times.Length - 1);
            var index = Math.Min((int)step, _times.Length - 2);
            return _times[index] + (_times[index + 1] - _times[index]) * (step - index);
        }
    }
}

namespace K7.Packer.Sound;

/// <summary>
/// Plays a score with its instruments and mixes the parts. A minute of music takes a few seconds of one core; the same
/// score gives the same samples every time.
/// </summary>
internal sealed class Studio(IReadOnlyDictionary<string, Instrument> instruments)
{
    /// <summary>What may ring on after the last note.</summary>
    private const double Tail = 6;

    /// <summary>Both sides of the jump in a loop are blended over so many frames.</summary>
    private const int Seam = 2880;

    /// <summary>Quieter than this is silence: -66 dB.</summary>
    private const float Silence = 0.0005f;

    public Recording RecordMusic(Score score)
    {
        var performance = new Performance(score);
        var mix = Mix(score, performance);
        Mastering.FinishMusic(mix, score.Loudness);
        if (score.Loop is not { } loop)
        {
            mix = Trim(mix);
            return new Recording(mix, 0, mix.Frames);
        }

        // By then what came before the loop has faded, and the music after it still begins like the loop.
        var turn = (2 * score.Beats - 0.4) * 60 / score.Tempo;
        var start = ToFrames(performance.SectionStarts[loop.Start.Value] + turn);
        var end = ToFrames(performance.SectionStarts[loop.End.Value] + turn);
        Join(mix, start, end);
        return new Recording(score.EndsInLoop ? mix.Cut(0, end + Seam) : Trim(mix), start, end);
    }

    public Stereo RecordEffect(Score score)
    {
        var mix = Trim(Mix(score, new Performance(score)));
        Mastering.FinishEffect(mix, score.Loudness);
        return mix;
    }

    private Stereo Mix(Score score, Performance performance)
    {
        var frames = ToFrames(performance.SectionStarts[^1] + Tail);
        var mix = new Stereo(frames);
        var send = new Stereo(frames);
        var track = new Stereo(frames);
        foreach (var part in score.Parts)
        {
            if (!instruments.TryGetValue(part.Instrument, out var instrument))
                throw part.Error($"there is no instrument {part.Instrument}");
            if (performance.Notes[part].Count == 0)
                continue;
            foreach (var note in performance.Notes[part])
                instrument.Play(note, track);
            if (part.Chorus > 0)
                Chorus.Play(track, part.Chorus);
            var gain = Stereo.FromDecibels(part.Volume);
            track.PourInto(mix, send, gain * (float)Math.Sqrt(1 - part.Pan), gain * (float)Math.Sqrt(1 + part.Pan), (float)part.Hall);
        }
        new Hall(score.Hall).Play(send, mix);
        return mix;
    }

    /// <summary>
    /// Makes the sound before the end of the loop run into the one after its start, and the sound after its end begin like
    /// that too, so that both going round and going on are smooth.
    /// </summary>
    private static void Join(Stereo mix, int start, int end)
    {
        foreach (var channel in (float[][])[mix.Left, mix.Right])
            for (var i = 0; i < Seam; i++)
            {
                var along = (float)i / Seam;
                channel[end - Seam + i] += (channel[start - Seam + i] - channel[end - Seam + i]) * along;
                channel[end + i] += (channel[start + i] - channel[end + i]) * (1 - along);
            }
    }

    /// <summary>Cuts off the silence at the end.</summary>
    private static Stereo Trim(Stereo sound)
    {
        var peak = 0f;
        for (var i = 0; i < sound.Frames; i++)
            peak = Math.Max(peak, Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i])));
        var end = sound.Frames;
        while (end > 1 && Math.Max(Math.Abs(sound.Left[end - 1]), Math.Abs(sound.Right[end - 1])) < Silence * peak)
            end--;
        var cut = sound.Cut(0, end);
        var fade = Math.Min(end, 960);
        for (var i = 0; i < fade; i++)
        {
            cut.Left[end - 1 - i] *= (float)i / fade;
            cut.Right[end - 1 - i] *= (float)i / fade;
        }
        return cut;
    }

    private static int ToFrames(double seconds) => (int)Math.Round(seconds * Stereo.Rate);
}

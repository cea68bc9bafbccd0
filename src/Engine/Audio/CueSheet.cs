namespace K7.Engine.Audio;

/// <summary>
/// A registered set of named sounds. A sheet whose files are missing or damaged has no cues, and plays them as ended
/// at once. For the main thread only.
/// </summary>
public sealed class CueSheet
{
    private readonly Mixer _mixer;
    private readonly SoundBank? _bank;
    private readonly Dictionary<string, int> _indexes = [];
    private float _volume = 1;

    internal CueSheet(Mixer mixer, string name, SoundBank? bank)
    {
        _mixer = mixer;
        _bank = bank;
        Name = name;
        Cues = bank == null ? [] : [.. bank.Cues.Select(cue => cue.Name)];
        for (var i = Cues.Count - 1; i >= 0; i--)
            _indexes[Cues[i]] = i;
    }

    public string Name { get; }

    /// <summary>The names of all cues, in the bank's order.</summary>
    public IReadOnlyList<string> Cues { get; }

    /// <summary>The volume that was last given to all running playbacks; later ones start with their own.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            foreach (var voice in _mixer.Voices)
                if (voice.Sheet == this)
                    voice.SetVolume(value);
        }
    }

    internal ReadOnlySpan<Wave> Waves => _bank == null ? [] : _bank.Waves;

    public bool Contains(string cue) => _indexes.ContainsKey(cue);

    /// <summary>How long a cue plays without looping, in milliseconds; 0 when there is no such cue.</summary>
    public long LengthOf(string cue)
    {
        if (!_indexes.TryGetValue(cue, out var index))
            return 0;
        var window = _bank!.Cues[index];
        return (long)(window.End - window.Start) * 1000 / Mixer.Rate;
    }

    public Playback Play(string cue) => Play(cue, new PlaySettings());

    public Playback Play(string cue, in PlaySettings settings)
    {
        if (!_indexes.TryGetValue(cue, out var index))
        {
            _mixer.Report($"{Name}: there is no cue {cue}");
            return Playback.Ended;
        }
        var window = _bank!.Cues[index];
        return _mixer.Play(this, _bank.Waves[window.Wave], window, settings);
    }

    /// <summary>Stops all its playbacks, each as <see cref="Playback.Stop"/> does.</summary>
    public void Stop(bool atOnce = false)
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Sheet == this)
                voice.Stop(atOnce);
    }

    /// <summary>Pauses what plays now. A sound that starts later is heard.</summary>
    public void Pause()
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Sheet == this)
                voice.Pause(true);
    }

    public void Resume()
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Sheet == this)
                voice.Pause(false);
    }
}

namespace K7.Engine.Audio;

/// <summary>
/// All sound of the program: it registers cue sheets, plays their cues and mixes them. Whoever asks it for samples is
/// its clock (<see cref="Speaker"/>); while nobody does, the game's clock is, and everything begins, fades, loops and
/// ends as if it were heard. All is for the main thread but <see cref="Render"/>.
/// </summary>
public sealed class Mixer : IDisposable
{
    /// <summary>Frames per second.</summary>
    public const int Rate = 48000;

    private const int VoiceCount = 48;

    /// <summary>After so many seconds without a question for samples, the game's clock takes over.</summary>
    private const double Patience = 0.25;

    /// <summary>Above this level the sum is bent towards 1 instead of being clipped there.</summary>
    private const float Knee = 0.85f;

    private readonly Lock _gate = new();
    private readonly Decoder _decoder;
    private readonly Dictionary<string, CueSheet> _sheets = [];

    // Under the gate.
    private bool _paused, _asked;
    private long _run;

    /// <summary>Where the game's clock says that the sound should be, in frames.</summary>
    private double _clock;

    private double _unasked = double.PositiveInfinity;
    private volatile string? _lastError;

    public Mixer()
    {
        _decoder = new Decoder(Report);
        Voices = new Voice[VoiceCount];
        for (var i = 0; i < Voices.Length; i++)
            Voices[i] = new Voice(_gate);
    }

    internal Voice[] Voices { get; }

    /// <summary>What last went wrong (a file missing or damaged, an unknown cue), until somebody sets it to null.</summary>
    public string? LastError
    {
        get => _lastError;
        set => _lastError = value;
    }

    /// <summary>Makes all sound and its time stand still, as while the window is minimised.</summary>
    public bool Paused
    {
        get => _paused;
        set
        {
            lock (_gate)
                _paused = value;
        }
    }

    private bool IsHeard => _unasked <= Patience;

    /// <summary>
    /// Registers a sheet, or returns the one that has the name already. It never fails: without a sound bank file the
    /// sheet is empty, without the stream file its long sounds are silent.
    /// </summary>
    public CueSheet Register(string name, string bankFile, string? streamFile)
    {
        if (_sheets.TryGetValue(name, out var sheet))
            return sheet;
        SoundBank? bank = null;
        try
        {
            bank = SoundBank.Read(bankFile, streamFile);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Report($"{name}: {e.Message}");
        }
        sheet = new CueSheet(this, name, bank);
        _sheets.Add(name, sheet);
        if (IsHeard)
            foreach (var wave in sheet.Waves)
                if (!wave.Streamed)
                    wave.Samples = _decoder.Decode(sheet, wave);
        return sheet;
    }

    public CueSheet? Find(string name) => _sheets.GetValueOrDefault(name);

    /// <summary>Ends all sounds of a sheet at once, and forgets it.</summary>
    public void Unregister(string name)
    {
        if (!_sheets.Remove(name, out var sheet))
            return;
        foreach (var voice in Voices)
            if (voice.Sheet == sheet)
                End(voice);
        foreach (var wave in sheet.Waves)
            wave.Samples?.Drop();
    }

    /// <summary>To be called once a frame with the time since the last one.</summary>
    public void Update(double seconds)
    {
        lock (_gate)
        {
            _unasked = _asked ? 0 : _unasked + seconds;
            _asked = false;
            if (!_paused)
                Follow(seconds);
        }
        foreach (var voice in Voices)
            if (voice.Sheet != null)
                Show(voice);
    }

    private void Follow(double seconds)
    {
        _clock += seconds * Rate;
        if (!IsHeard)
        {
            var frames = (long)_clock - _run;
            foreach (var voice in Voices)
                voice.Skip(frames);
            _run += Math.Max(frames, 0);
            return;
        }

        // A device takes its samples in gulps. Positions go on with the frames instead, and lean towards the device.
        var error = _run - _clock;
        _clock = Math.Abs(error) > Rate / 20 ? _run : _clock + error * 0.1;
    }

    private void Show(Voice voice)
    {
        if (voice.Done)
        {
            End(voice);
            return;
        }
        if ((IsHeard || voice.IsWatched) && !voice.HasSamples)
            Decode(voice);
        if (voice.State == PlaybackState.Preparing && (!IsHeard || voice.IsReady))
            voice.State = PlaybackState.Playing;
        if (!voice.Paused && !_paused)
            voice.Position = Math.Max(voice.Position, (voice.Elapsed + (long)(_clock - _run)) * 1000 / Rate);
    }

    private void End(Voice voice)
    {
        var wave = voice.Wave;
        voice.Free();
        if (--wave.Voices > 0 || !wave.Streamed)
            return;
        wave.Samples?.Drop();
        wave.Samples = null;
    }

    internal Playback Play(CueSheet sheet, Wave wave, in Cue cue, in PlaySettings settings)
    {
        if (FindPlace(settings.Priority) is not { } voice)
            return Playback.Ended;
        wave.Voices++;
        voice.Start(sheet, wave, cue, settings);
        if (IsHeard)
            Decode(voice);
        return new Playback(voice, voice.Ticket);
    }

    private Voice? FindPlace(int priority)
    {
        Voice? least = null;
        foreach (var voice in Voices)
        {
            if (voice.Sheet == null)
                return voice;
            if (least == null
                || voice.Priority < least.Priority
                || voice.Priority == least.Priority && voice.Elapsed > least.Elapsed)
                least = voice;
        }
        if (least!.Priority > priority)
            return null;
        End(least);
        return least;
    }

    private void Decode(Voice voice) => voice.Hear(voice.Wave.Samples ??= _decoder.Decode(voice.Sheet!, voice.Wave));

    /// <summary>Fills <paramref name="stereo"/> with the next samples, left and right in turn. For any thread.</summary>
    public void Render(Span<float> stereo)
    {
        stereo.Clear();
        lock (_gate)
        {
            _asked = true;
            if (!_paused)
                _run += stereo.Length / 2;
            foreach (var voice in Voices)
                voice.Mix(stereo, _paused);
        }
        foreach (ref var sample in stereo)
        {
            var level = Math.Abs(sample);
            if (level > Knee)
                sample = Math.Sign(sample) * (Knee + (1 - Knee) * MathF.Tanh((level - Knee) / (1 - Knee)));
        }
    }

    public void Dispose()
    {
        foreach (var name in _sheets.Keys.ToArray())
            Unregister(name);
        _decoder.Dispose();
    }

    internal void Report(string error) => _lastError = error;

    internal static int ToFrames(double milliseconds) =>
        (int)Math.Clamp(milliseconds * (Rate / 1000), 0, int.MaxValue / 2);
}

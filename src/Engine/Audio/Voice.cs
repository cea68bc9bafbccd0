namespace K7.Engine.Audio;

/// <summary>
/// One of the mixer's places for a sound, used again and again. It runs by counting frames, with or without samples to
/// add, so that ends, loops and fades fall on the same frame whether anybody hears them or not.
/// </summary>
internal sealed class Voice(Lock gate)
{
    /// <summary>How fast a jump in the sound (a cut, a pause) is smoothed out: to nothing in about 5 ms.</summary>
    private const float SeamDecay = 0.98f;

    private const float GainGlide = 0.005f;

    // What the main thread sees.
    public int Ticket = 1;
    public CueSheet? Sheet;
    public Wave Wave = null!;
    public PlaybackState State;
    public long Position;
    public int Priority;

    /// <summary>Whether somebody follows its sound, and so needs its samples, heard or not.</summary>
    public bool IsWatched;

    // What the device's thread works with, too: only under the gate.
    private Samples? _samples;
    private Cue _cue;
    private bool _loops, _begun, _paused, _done = true;
    private int _cursor;
    private long _elapsed;
    private float _volume, _gain;
    private int _fadeOutFrames;
    private float _fadeFrom, _fadeTo;
    private int _fadeFrames, _fadeLeft;
    private bool _joined;
    private float _lastLeft, _lastRight, _seamLeft, _seamRight;

    public bool Paused => _paused;

    public bool Done => _done;

    /// <summary>Frames since the beginning of the cue.</summary>
    public long Elapsed => _elapsed;

    public bool HasSamples => _samples != null;

    /// <summary>Whether it can be heard, or has been: a slow decoder may let it wait again later.</summary>
    public bool IsReady => _begun || Decoded > 0;

    /// <summary>The highest sample of the next moment. Nothing while it isn't decoded.</summary>
    public float Loudness
    {
        get
        {
            const int moment = Mixer.Rate / 80;
            IsWatched = true;
            lock (gate)
            {
                var frame = _cue.Start + (int)(Position * Mixer.Rate / 1000);
                if (_paused || _samples is null || frame >= Math.Min(_samples.Ready, _cue.End)
                    || _samples.BlockAt(frame) is not { } block)
                    return 0;
                var (peak, from) = (0, frame % Samples.BlockFrames * 2);
                for (var i = from; i < Math.Min(from + moment * 2, block.Length); i += 2)
                    peak = Math.Max(peak, block[i]);
                return (float)peak / short.MaxValue;
            }
        }
    }

    public void Start(CueSheet sheet, Wave wave, in Cue cue, in PlaySettings settings)
    {
        Sheet = sheet;
        Wave = wave;
        State = PlaybackState.Preparing;
        Priority = settings.Priority;
        IsWatched = false;
        lock (gate)
        {
            _cue = cue;
            _loops = cue.Loops || settings.Loop;
            _begun = _paused = _done = false;
            _volume = _gain = settings.Volume * cue.Volume;
            _fadeOutFrames = Mixer.ToFrames(settings.FadeOut);
            _fadeFrames = _fadeLeft = Mixer.ToFrames(settings.FadeIn);
            _fadeFrom = 0;
            _fadeTo = 1;
            Place(settings.Start);
        }
        Position = _elapsed * 1000 / Mixer.Rate;
    }

    public void Hear(Samples samples)
    {
        lock (gate)
            _samples = samples;
    }

    /// <summary>Makes the place free again and lets all handles on it lapse.</summary>
    public void Free()
    {
        Ticket++;
        Sheet = null;
        lock (gate)
        {
            _done = true;
            _samples = null;
        }
    }

    public void Stop(bool atOnce)
    {
        lock (gate)
        {
            if (atOnce || _paused || _fadeOutFrames == 0)
                _done = true;
            else if (_fadeTo > 0)
            {
                _fadeFrom = Level;
                _fadeTo = 0;
                _fadeFrames = _fadeLeft = _fadeOutFrames;
            }
        }
    }

    public void Pause(bool paused)
    {
        lock (gate)
            _paused = paused;
    }

    public void SetVolume(float volume)
    {
        lock (gate)
            _volume = volume * _cue.Volume;
    }

    private void Place(double milliseconds)
    {
        _elapsed = Mixer.ToFrames(milliseconds);
        var cursor = _cue.Start + _elapsed;
        if (_loops && cursor >= _cue.LoopEnd)
            cursor = _cue.LoopStart + (cursor - _cue.LoopStart) % (_cue.LoopEnd - _cue.LoopStart);
        _cursor = (int)Math.Min(cursor, _cue.End);
        _done = _cursor == _cue.End;
        _joined = false;
    }

    /// <summary>Runs on unheard. Under the gate.</summary>
    public void Skip(long frames)
    {
        while (frames > 0 && !_paused && !_done)
        {
            var step = (int)Math.Min(frames, UntilChange);
            Advance(step);
            frames -= step;
        }
        _joined = false;
    }

    /// <summary>
    /// Runs on and adds the sound to <paramref name="mix"/>. A sound that isn't decoded yet waits. Under the gate.
    /// </summary>
    public void Mix(Span<float> mix, bool pausedAll)
    {
        while (!mix.IsEmpty && !_paused && !_done && !pausedAll && Decoded is var frames and > 0)
        {
            frames = Math.Min(frames, Math.Min(mix.Length / 2, UntilChange));
            Add(mix[..(frames * 2)]);
            Advance(frames);
            mix = mix[(frames * 2)..];
        }
        if (mix.IsEmpty)
            return;

        // It went silent before the end of this stretch.
        Join(0, 0);
        _joined = false;
        for (var i = 0; i < mix.Length && (_seamLeft != 0 || _seamRight != 0); i += 2)
            AddSeam(ref mix[i], ref mix[i + 1]);
    }

    private float Level => _fadeLeft == 0 ? _fadeTo : _fadeTo + (_fadeFrom - _fadeTo) * _fadeLeft / _fadeFrames;

    /// <summary>Frames until the sound ends or loops, or a fade is over.</summary>
    private int UntilChange
    {
        get
        {
            var frames = (_loops ? _cue.LoopEnd : _cue.End) - _cursor;
            return _fadeLeft > 0 ? Math.Min(frames, _fadeLeft) : frames;
        }
    }

    /// <summary>Frames that can be played from here without a break.</summary>
    private int Decoded => _samples == null
        ? 0
        : Math.Min(_samples.Ready - _cursor, Samples.BlockFrames - _cursor % Samples.BlockFrames);

    private void Advance(int frames)
    {
        _begun = true;
        _cursor += frames;
        _elapsed += frames;
        if (_fadeLeft > 0)
        {
            _fadeLeft -= frames;
            _done = _fadeLeft == 0 && _fadeTo == 0;
        }
        if (_loops && _cursor == _cue.LoopEnd)
            _cursor = _cue.LoopStart;
        else if (_cursor == _cue.End)
            _done = true;
    }

    private void Add(Span<float> mix)
    {
        var block = _samples!.BlockAt(_cursor);
        var at = _cursor % Samples.BlockFrames * 2;
        var level = Level / short.MaxValue;
        var slope = _fadeLeft == 0 ? 0 : (_fadeTo - _fadeFrom) / _fadeFrames / short.MaxValue;
        for (var i = 0; i < mix.Length; i += 2)
        {
            _gain += (_volume - _gain) * GainGlide;
            var gain = _gain * level;
            level += slope;
            var left = block == null ? 0 : block[at + i] * gain;
            var right = block == null ? 0 : block[at + i + 1] * gain;
            if (!_joined)
            {
                Join(left, right);
                _joined = true;
            }
            mix[i] += left;
            mix[i + 1] += right;
            if (_seamLeft != 0 || _seamRight != 0)
                AddSeam(ref mix[i], ref mix[i + 1]);
            _lastLeft = left;
            _lastRight = right;
        }
    }

    /// <summary>Bridges the jump from the last sample heard to the next one.</summary>
    private void Join(float left, float right)
    {
        _seamLeft += _lastLeft - left;
        _seamRight += _lastRight - right;
        _lastLeft = left;
        _lastRight = right;
    }

    private void AddSeam(ref float left, ref float right)
    {
        left += _seamLeft;
        right += _seamRight;
        _seamLeft = Math.Abs(_seamLeft) < 1e-5f ? 0 : _seamLeft * SeamDecay;
        _seamRight = Math.Abs(_seamRight) < 1e-5f ? 0 : _seamRight * SeamDecay;
    }
}

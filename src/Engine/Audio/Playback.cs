namespace K7.Engine.Audio;

/// <summary>
/// A handle on one play of a cue. It costs nothing to keep after the end: everything asked of it then does nothing. The
/// empty handle stands for a cue that was never played. For the main thread only.
/// </summary>
public readonly struct Playback
{
    /// <summary>A playback that is over, as one gets from a cue that its sheet doesn't hold.</summary>
    public static readonly Playback Ended = new(null, -1);

    private readonly Voice? _voice;
    private readonly int _ticket;

    internal Playback(Voice? voice, int ticket)
    {
        _voice = voice;
        _ticket = ticket;
    }

    /// <summary>Changes with <see cref="Mixer.Update"/> only, so that one frame sees one state.</summary>
    public PlaybackState State => Live is { } voice ? voice.State : PlaybackState.Removed;

    /// <summary>
    /// Milliseconds since the beginning of the cue, counting on through loops; -1 after the end, 0 if never played.
    /// </summary>
    public long Position => Live is { } voice ? voice.Position : _ticket == 0 ? 0 : -1;

    public bool IsPaused => Live is { Paused: true };

    /// <summary>How loud the sound itself is just now, from 0 to 1, at whatever volume it is played. For mouths that move with it.</summary>
    public float Loudness => Live?.Loudness ?? 0;

    internal Voice? Live => _voice != null && _voice.Ticket == _ticket ? _voice : null;

    /// <summary>Fades out as the playback was told when it started, or cuts it. A paused one ends at once.</summary>
    public void Stop(bool atOnce = false) => Live?.Stop(atOnce);

    public void Pause() => Live?.Pause(true);

    public void Resume() => Live?.Pause(false);

    public void SetVolume(float volume) => Live?.SetVolume(volume);
}

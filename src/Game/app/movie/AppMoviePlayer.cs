using System.Collections;
using K7.Engine.Audio;
using K7.Engine.Graphics;
using K7.Engine.Movies;

namespace K7.Game;

/// <summary>
/// Shows a film on the picture of its object, in step with the film's music. <see cref="AppMovieManager"/> makes it, steps it
/// and ends it.
/// </summary>
public sealed class AppMoviePlayer : Component
{
    private const float FadeOutTime = 0.5f;
    private const float MostPixelsPerUnit = 2;

    /// <summary>A hair larger than the screen, whose edges would else shine past the film.</summary>
    private const float Overscan = 1.004f;

    /// <summary>Whether the picture shows what it showed before while there is no film on it, in place of nothing.</summary>
    [Authored] private bool m_useOriginalMaterial;

    private Picture? m_render;
    private Texture? m_originalMaterial;
    private string m_moviePath = "";
    private bool m_isLoop;
    private bool m_isPaused;
    private Task<Movie>? m_reading;
    private Movie? m_movie;
    private MovieScreen? m_screen;
    private AppCueSheet? m_cueSheet;
    private Playback m_sound;
    private float m_time;

    public MovieStatus Status { get; private set; }

    /// <summary>How loud the film is, as a share of the volume that the player has set for music.</summary>
    public float Volume { get; private set; } = 1;

    /// <summary>Whether nothing plays. A film that <see cref="Pause"/> holds counts as playing.</summary>
    public bool IsPause => Status == MovieStatus.Stop;

    private bool IsOver => Status is MovieStatus.PlayEnd or MovieStatus.Error or MovieStatus.Stop;

    /// <param name="result_">Called once when the film is over, also when it could not be shown.</param>
    public void Play(Action? result_)
    {
        m_sound.Stop();
        (m_isPaused, m_time) = (false, 0);
        m_reading = ReadFile(m_moviePath);
        Status = MovieStatus.Dechead;
        if (result_ is not null)
            Run(CheckEnd(result_));
    }

    public void Pause()
    {
        m_isPaused = true;
        m_sound.Pause();
    }

    public void Resume()
    {
        m_isPaused = false;
        m_sound.Resume();
    }

    public void SetLoop(bool switch_) => m_isLoop = switch_;

    public void SetVolume(float volume_)
    {
        Volume = volume_;
        m_cueSheet.OrNone()?.changePlayingVolume(m_sound, SysOption.GetOptionVolumeBgm() * volume_);
    }

    /// <param name="setMode_">Means nothing here: a film is always a new one.</param>
    public void SetMoviePath(string moviePath_, object? setMode_ = null) => m_moviePath = moviePath_;

    // The steps of its life, which the manager takes --------------------------------------------------------------------------

    internal void onAwake()
    {
        (Volume, m_isLoop, m_moviePath) = (1, false, "");
    }

    /// <summary>False when there is nothing to show the film on.</summary>
    internal bool onStart()
    {
        m_render = GetComponent<Picture>();
        m_originalMaterial = m_render?.Texture;
        return m_render is not null;
    }

    internal void onUpdate()
    {
        switch (Status)
        {
            case MovieStatus.Dechead when m_reading!.IsCompleted:
                Open(m_reading);
                break;
            case MovieStatus.Prep when m_screen!.Prepare(m_time):
                Status = MovieStatus.Ready;
                break;
            case MovieStatus.Ready when !m_isPaused:
                StartSound();
                Status = MovieStatus.Playing;
                Show();
                break;
            case MovieStatus.Playing when !m_isPaused:
                MoveOn();
                break;
        }
    }

    internal void onDestroy()
    {
        Status = MovieStatus.Stop;
        m_sound.Stop();
        OnMaterialAvailableChanged(false);
        m_screen?.Dispose();
        (m_screen, m_movie, m_reading, m_originalMaterial) = (null, null, null, null);
    }

    private static Task<Movie> ReadFile(string path) => Background.Run(() => Movie.FromBytes(File.ReadAllBytes(path)));

    private void Open(Task<Movie> reading)
    {
        if (!reading.IsCompletedSuccessfully)
        {
            App.LogWarning($"{m_moviePath}: {reading.Exception?.GetBaseException().Message}");
            Status = MovieStatus.Error;
            return;
        }
        m_screen?.Dispose();
        m_movie = reading.Result;
        m_screen = new MovieScreen(Stage.Current.Platform, m_movie, Math.Clamp(Stage.Current.Screen.Scale, 1, MostPixelsPerUnit));
        Status = MovieStatus.Prep;
    }

    private void StartSound()
    {
        var path = m_movie!.SheetPath;
        m_cueSheet = AppCueSheetManager.addCueSheetList(path[(path.LastIndexOf('/') + 1)..], false, path, null);
        m_cueSheet?.SetStatus(1, false, 0, FadeOutTime);
        m_sound = m_cueSheet?.playBgmFlux(m_movie.Cue, Volume, null) ?? default;
    }

    private void MoveOn()
    {
        // The music leads, and waits when the window is away. Before and after it, or without it, the game's clock does.
        m_time = m_sound.State switch
        {
            PlaybackState.Preparing => m_time,
            PlaybackState.Playing => m_sound.Position / 1000f,
            _ => m_time + AppTime.unscaledDeltaTime,
        };
        if (m_time < m_movie!.Length)
        {
            m_screen!.Draw(m_time);
            return;
        }
        if (!m_isLoop)
        {
            Status = MovieStatus.PlayEnd;
            return;
        }
        m_sound.Stop();
        m_time = 0;
        Status = MovieStatus.Prep;
    }

    private void Show()
    {
        m_screen!.Draw(m_time);
        // A picture that never showed anything has no size of its own yet.
        if (m_render.OrNone() is { } render && m_originalMaterial is null)
            render.Size = new Vector2(m_movie!.Width, m_movie.Height) * Overscan;
        OnMaterialAvailableChanged(true);
    }

    private void OnMaterialAvailableChanged(bool isAvailable)
    {
        if (m_render.OrNone() is not { } render)
            return;
        render.Texture = isAvailable ? m_screen!.Texture : m_originalMaterial;
        render.Enabled = isAvailable || m_useOriginalMaterial;
    }

    private IEnumerator CheckEnd(Action result)
    {
        yield return null;
        while (!IsOver)
            yield return Routine.EndOfFrame;
        result();
    }
}

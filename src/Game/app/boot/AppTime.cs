/*
 * Hands out the clock of World.Current, which is looked up anew at each use, so no time is cached
 * here and a setter such as timeScale changes the clock itself. Two settings, captureFramerate and
 * maximumParticleDeltaTime, are kept here for each game and aren't passed on to the clock. Some
 * names share one source: time and timeSinceLevelLoad give the same number, and so do frameCount
 * and renderedFrameCount.
 */
namespace K7.Game;

/// <summary>The game's one way to ask for the time of the running frame.</summary>
public sealed class AppTime : MonoSingleton<AppTime>
{
    private static readonly PerGame<int> s_captureFramerate = new();
    private static readonly PerGame<float> s_maximumParticleDeltaTime = new(() => 0.03f);

    private static GameTime Clock => World.Current.Time;

    /// <summary>Frames a second when frames are recorded at a fixed pace; 0 for real time.</summary>
    public static int captureFramerate { get => s_captureFramerate.Value; set => s_captureFramerate.Value = value; }

    public static float fixedDeltaTime
    {
        get => Clock.FixedDelta;
        set => Clock.FixedDelta = value;
    }

    public static float maximumDeltaTime
    {
        get => Clock.MaximumDelta;
        set => Clock.MaximumDelta = value;
    }

    public static float maximumParticleDeltaTime
    {
        get => s_maximumParticleDeltaTime.Value;
        set => s_maximumParticleDeltaTime.Value = value;
    }

    public static float timeScale
    {
        get => Clock.Scale;
        set => Clock.Scale = value;
    }

    /// <summary>
    /// Narrowed to float, so long runs lose fineness: from 131072 seconds on, neighbouring values
    /// lie 1/64 second apart.
    /// </summary>
    public static float fixedTime => (float)Clock.FixedTime;

    public static float fixedUnscaledDeltaTime => Clock.FixedDelta;

    /// <summary>
    /// Reads the same source as unscaledTime, inside a fixed step too.
    /// </summary>
    public static float fixedUnscaledTime => (float)Clock.UnscaledTime;

    public static int frameCount => Clock.FrameCount;

    public static int renderedFrameCount => Clock.FrameCount;

    public static bool inFixedTimeStep => Clock.IsInFixedStep;

    public static float smoothDeltaTime => Clock.SmoothDelta;

    public static float timeSinceLevelLoad => (float)Clock.Time;

    public static float realtimeSinceStartup => (float)Clock.RealSinceStart;

    public static float time => (float)Clock.Time;

    public static float unscaledTime => (float)Clock.UnscaledTime;

    public static float deltaTime => Clock.Delta;

    public static float unscaledDeltaTime => Clock.UnscaledDelta;
}

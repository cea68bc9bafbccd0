using System.Collections;
using K7.Engine.Audio;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// What was earned runs into what is held: after a short breath the total counts up while the gain counts down to 0. A total that
/// doesn't change keeps its gain. In the end the gain is pale.
/// </summary>
public sealed class CountUp : MonoAutoHierarchy
{
    public const float Breath = 0.5f;
    public const float Duration = 1.5f;

    /// <summary>
    /// Runs in every frame of the counting with the share that is done: for a gauge, or for a sound of one's own.
    /// </summary>
    public Action<float>? Counted;

    [Part("Total")] private SpriteNumber m_total = null!;
    [Part("Gain")] private SpriteNumber m_gain = null!;
    [Part] private Animator m_anime = null!;

    [Authored] private Color m_settled = Color.White;

    /// <summary>Whether the counting is heard, provided that the screen has the sheet of the results' sounds.</summary>
    [Authored] private bool m_isHeard = true;

    private (long Before, long Gain, long After) m_numbers;
    private Routine? m_routine;
    private Playback? m_sound;
    private Action? m_finished;

    public CountUp() => IsResting = true;

    public bool IsCounting => m_routine is { IsDone: false };

    public SpriteNumber Total => m_total;

    public SpriteNumber Gain => m_gain;

    private static AppCueSheet? Sounds => AppCueSheetManager.getCueSheet(AppSound.BasicResultCueSheetName);

    /// <summary>Shows the numbers as they are before the counting.</summary>
    /// <param name="after">Where the total ends; less than the sum when it has met a limit.</param>
    public void Set(long before, long gain, long after)
    {
        Stop();
        (m_numbers, m_finished) = ((before, gain, after), null);
        (m_total.Value, m_gain.Value) = (before, gain);
        m_anime.Play("Still");
        Settle(false);
    }

    /// <param name="finished">Runs once, at the end or within <see cref="Finish"/>.</param>
    /// <returns>For a routine to wait on.</returns>
    public IWait Play(Action? finished = null)
    {
        Stop();
        m_finished = finished;
        return m_routine = Run(Count());
    }

    /// <summary>Shows the end at once, as a tap does.</summary>
    public void Finish()
    {
        var landing = IsCounting ? "Land" : "Landed";
        Stop();
        var (before, gain, after) = m_numbers;
        (m_total.Value, m_gain.Value) = (after, before == after ? gain : 0);
        Settle(true);
        if (m_gain.Value == 0)
            m_anime.Play(landing);
        if (before != after)
            Counted?.Invoke(1);
        (var finished, m_finished) = (m_finished, null);
        finished?.Invoke();
    }

    /// <summary>A gain that has been counted is pale.</summary>
    public void Settle(bool isCounted) => m_gain.SetColor(isCounted ? m_settled : Color.White);

    protected override void Hidden() => Stop();

    private IEnumerator Count()
    {
        yield return Wait.Seconds(Breath);
        var (before, gain, after) = m_numbers;
        if (before != after)
        {
            if (m_isHeard)
                m_sound = Sounds?.playSe(AppSound.GetCueNameBasicResult(AppSound.BasicResultCue.Result));
            for (var time = AppTime.deltaTime; time < Duration; time += AppTime.deltaTime)
            {
                var counted = (long)(gain * (double)(time / Duration));
                (m_total.Value, m_gain.Value) = (Math.Min(before + counted, after), gain - counted);
                Counted?.Invoke(time / Duration);
                yield return null;
            }
        }
        Finish();
    }

    private void Stop()
    {
        m_routine?.Stop();
        if (m_sound is { } sound)
            Sounds?.stop(sound, false);
        m_sound = null;
    }
}

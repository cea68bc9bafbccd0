using System.Globalization;

namespace K7.Game;

/// <summary>The clock of a show, which tells how much is left.</summary>
public sealed class PerformanceTimeManager : MonoSingleton<PerformanceTimeManager>
{
    private int m_second = -1;
    private int m_length;
    private Label? m_timeLabel;

    public void SetLength(int seconds) => m_length = seconds;

    public void TargetLabel(Label label) => m_timeLabel = label;

    /// <summary>Writes only when another second has begun.</summary>
    public void UIUpdate(double time)
    {
        if ((int)time != m_second)
            uiUpdate(m_second = (int)time);
    }

    public void uiUpdate(int second)
    {
        var left = Math.Max(0, m_length - second);
        m_timeLabel?.Text = string.Create(CultureInfo.InvariantCulture, $"{left / 60:00}:{left % 60:00}");
    }
}

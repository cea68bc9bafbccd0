using TovarLib;

namespace K7.Game;

/// <summary>
/// Shows a value over its maximum with a gauge, and the time to the next point while there is room for one. It may be told
/// the same every frame; only what changed is written.
/// </summary>
public abstract class ControllerBase : Component
{
    public const int OffColorIndex = 0;
    public const int OnColorIndex = 1;

    /// <summary>Seconds and minutes, each the ones first.</summary>
    [Authored] private Sprite?[] m_time = new Sprite?[4];
    [Authored] private Table? m_tableTime;
    [Authored] private Table? m_tableValue;
    [Authored] private Sprite?[] m_valueNum = [];
    [Authored] private Sprite?[] m_valueDeno = [];
    [Authored] private WidgetColorContainer[] m_color = [];
    [Authored] private Sprite? m_gauge;
    [Authored] private Sprite? m_gaugeMax;
    [Authored] private SceneObject? m_maxGameObject;
    [Authored] private SceneObject? m_timeGameObject;
    private (int, int)? _time;
    private (int, int)? _value;

    public abstract void OnUpdate();

    protected void setTime(int minutes, int seconds)
    {
        if (_time == (minutes, seconds))
            return;
        _time = (minutes, seconds);
        NumberFace.Time.WriteDigit(m_time[0], seconds);
        NumberFace.Time.WriteDigit(m_time[1], seconds / 10);
        NumberFace.Time.WriteDigit(m_time[2], minutes);
        NumberFace.Time.WriteDigit(m_time[3], minutes / 10);
        m_tableTime?.LayOut();
    }

    /// <summary>
    /// A value above the maximum has another colour and goes on in a second gauge. Without a maximum nothing changes.
    /// </summary>
    protected void setGauge(int num, int deno)
    {
        if (deno == 0 || _value == (num, deno))
            return;
        _value = (num, deno);
        NumberFace.Gauge.Write(m_valueNum, num);
        NumberFace.Gauge.Write(m_valueDeno, deno);
        foreach (var color in m_color)
            color.ApplyColorIndex = num > deno ? OnColorIndex : OffColorIndex;
        m_tableValue?.LayOut();

        var fill = (float)num / deno;
        if (m_gauge is not null)
            m_gauge.FillAmount = fill;
        if (m_gaugeMax is not null)
            m_gaugeMax.FillAmount = fill - 1;
        m_gaugeMax?.Object.SetActive(fill >= 1);
        m_maxGameObject?.SetActive(fill >= 1);
        m_timeGameObject?.SetActive(fill < 1);
    }
}

using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>Colours that the widget beside it can take, by their places. A place outside the list changes nothing.</summary>
public sealed class WidgetColorContainer : Component
{
    [Authored] private Color[] m_widgetColor = [];
    [Authored] private int m_applyColorIndex;

    public int ApplyColorIndex
    {
        get => m_applyColorIndex;
        set
        {
            m_applyColorIndex = value;
            ApplyColor();
        }
    }

    public void ApplyColor()
    {
        if (m_applyColorIndex >= 0 && m_applyColorIndex < m_widgetColor.Length && GetComponent<Widget>() is { } widget)
            widget.Color = m_widgetColor[m_applyColorIndex];
    }

    protected override void Wake() => ApplyColor();
}

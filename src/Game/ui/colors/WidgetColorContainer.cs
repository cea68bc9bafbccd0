/*
 * Colours a single widget when the component wakes or its index changes.
 */
using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>The colours of the widget beside it.</summary>
public sealed class WidgetColorContainer : ColorContainer
{
    [Authored] private Color[] m_widgetColor = [];

    public override void ApplyColor()
    {
        // As unsigned, -1 becomes 4294967295, past any array's end.
        if ((uint)ApplyColorIndex < m_widgetColor.Length && GetComponent<Widget>() is { } widget)
            widget.Color = m_widgetColor[ApplyColorIndex];
    }
}

using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>The colours of every widget on its object and below it.</summary>
public sealed class WidgetColorContainerMaster : ColorContainer
{
    [Authored] private Color[] m_widgetColor = [];

    public override void ApplyColor()
    {
        if ((uint)ApplyColorIndex < m_widgetColor.Length)
            ForAll<Widget, Color>(Object, m_widgetColor[ApplyColorIndex], static (widget, color) => widget.Color = color);
    }
}

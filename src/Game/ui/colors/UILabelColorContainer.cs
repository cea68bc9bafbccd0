/*
 * Restyles a single label when the component wakes or its index changes.
 */
namespace TovarLib;

/// <summary>The looks of the label beside it.</summary>
public sealed class UILabelColorContainer : ColorContainer
{
    [Authored] private UILabelColors[] m_uiLabelColor = [];

    public override void ApplyColor()
    {
        // Cast to unsigned, a negative index fails too.
        if ((uint)ApplyColorIndex < m_uiLabelColor.Length && GetComponent<Label>() is { } label)
            m_uiLabelColor[ApplyColorIndex].ApplyTo(label);
    }
}

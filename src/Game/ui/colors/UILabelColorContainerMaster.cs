namespace TovarLib;

/// <summary>The looks of every label on its object and below it.</summary>
public sealed class UILabelColorContainerMaster : ColorContainer
{
    [Authored] private UILabelColors[] m_uiLabelColor = [];

    public override void ApplyColor()
    {
        if ((uint)ApplyColorIndex < m_uiLabelColor.Length)
            ForAll<Label, UILabelColors>(Object, m_uiLabelColor[ApplyColorIndex], static (label, look) => look.ApplyTo(label));
    }
}

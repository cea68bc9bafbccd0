using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>A text that screens write: as it is, as a number, or into the places of the one that the template named.</summary>
public class CommonLabelObject : MonoAutoHierarchy
{
    [Authored] protected Label? m_label;
    [Authored] protected string m_keyword = "";
    [Authored] protected UILabelColorContainer? m_labelColor;

    public string Text => m_label?.Text ?? "";

    public override void Reset()
    {
        base.Reset();
        setHierarchy();
    }

    /// <summary>Finds the first label, or the first one whose name contains the keyword.</summary>
    public void setHierarchy()
    {
        setHierarchy(ref m_label, m_keyword, false);
        setHierarchy(ref m_labelColor);
    }

    public void SetLabel(string? text) => m_label?.Write(text);

    public void SetLabel(int number) => SetLabel(number.ToString(CultureInfo.InvariantCulture));

    public void SetFixedString(params object?[] args)
    {
        if (m_label is not null)
            m_label.Fill(args);
    }

    /// <summary>Takes the template's text as it is.</summary>
    public void GetFixedString()
    {
        if (m_label is not null)
            m_label.Text = Sys.GetFixedString(m_label) ?? "";
    }

    public void SetColor(int index)
    {
        if (m_labelColor is null)
            return;
        m_labelColor.ApplyColorIndex = index;
        m_labelColor.ApplyColor();
    }
}

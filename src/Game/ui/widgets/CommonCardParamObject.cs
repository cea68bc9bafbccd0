using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>A card's comedy, action and serious, in another colour while an event raises them.</summary>
public class CommonCardParamObject : MonoAutoHierarchy
{
    [Authored] private UILabelColorContainer? m_coColor;
    [Authored] private UILabelColorContainer? m_acColor;
    [Authored] private UILabelColorContainer? m_srColor;
    [Authored] private Label? m_coNum;
    [Authored] private Label? m_acNum;
    [Authored] private Label? m_srNum;

    public override void Reset()
    {
        Bind("01", ref m_coColor, ref m_coNum);
        Bind("02", ref m_acColor, ref m_acNum);
        Bind("03", ref m_srColor, ref m_srNum);
    }

    public void SetNum(int co, int ac, int sr)
    {
        m_coNum?.Write(co.ToString(CultureInfo.InvariantCulture));
        m_acNum?.Write(ac.ToString(CultureInfo.InvariantCulture));
        m_srNum?.Write(sr.ToString(CultureInfo.InvariantCulture));
    }

    public void SetBoostColor(bool enabled)
    {
        foreach (var color in (ReadOnlySpan<UILabelColorContainer?>)[m_coColor, m_acColor, m_srColor])
            if (color is not null)
                color.ApplyColorIndex = enabled ? 1 : 0;
    }

    private void Bind(string name, ref UILabelColorContainer? color, ref Label? number)
    {
        setHierarchy(ref color, name, false);
        number = color?.GetComponent<Label>();
    }
}

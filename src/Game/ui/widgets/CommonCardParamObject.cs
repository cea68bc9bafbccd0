/*
 * Writes a card's three values into their labels and switches the three colours together. Each
 * label and colour container is optional by itself, so a missing one is skipped and the others
 * still change.
 */
using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>A card's comedy, action and serious, in another colour while an event raises them.</summary>
public class CommonCardParamObject : MonoAutoHierarchy
{
    [Part("*01*")] private UILabelColorContainer? m_coColor;
    [Part("*02*")] private UILabelColorContainer? m_acColor;
    [Part("*03*")] private UILabelColorContainer? m_srColor;
    [Part("*01*")] private Label? m_coNum;
    [Part("*02*")] private Label? m_acNum;
    [Part("*03*")] private Label? m_srNum;

    public void SetNum(int co, int ac, int sr)
    {
        m_coNum?.Write(co.ToString(CultureInfo.InvariantCulture));
        m_acNum?.Write(ac.ToString(CultureInfo.InvariantCulture));
        m_srNum?.Write(sr.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// The numbers have no say in the colour: it stays until a caller passes the other value.
    /// </summary>
    public void SetBoostColor(bool enabled)
    {
        foreach (var color in (ReadOnlySpan<UILabelColorContainer?>)[m_coColor, m_acColor, m_srColor])
            if (color is not null)
                color.ApplyColorIndex = enabled ? 1 : 0;
    }
}

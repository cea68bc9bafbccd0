using System.Globalization;

namespace K7.Game;

/// <summary>A skill of a card: its level and what it does.</summary>
public sealed class CardDetailSkill : MonoAutoHierarchy
{
    [Authored] private Label? m_labelLevel;
    [Authored] private Label? m_labelText;

    public override void Reset()
    {
        setHierarchy(ref m_labelLevel, "Level", true);
        setHierarchy(ref m_labelText, "Text", true);
    }

    /// <param name="level">Nothing where there is no card.</param>
    public void Write(int? level, string text)
    {
        m_labelLevel?.Write(level is { } number
            ? SysString.GetCommon(FixedStringAppStringCmn.ID.Level) + number.ToString(CultureInfo.InvariantCulture)
            : "");
        m_labelText?.Write(text);
    }
}

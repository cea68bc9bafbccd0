using System.Globalization;

namespace K7.Game;

/// <summary>A skill of a card: its level, what it does, and where there is room its name.</summary>
public sealed class CardDetailSkill : MonoAutoHierarchy
{
    [Authored] private Label? m_labelLevel;
    [Authored] private Label? m_labelText;
    [Authored] private Label? m_labelName;

    public override void Reset()
    {
        setHierarchy(ref m_labelLevel, "Level", true);
        setHierarchy(ref m_labelText, "Text", true);
        setHierarchy(ref m_labelName, "Name", true);
    }

    /// <param name="level">Nothing where there is no card.</param>
    public void Write(int? level, string text, string name = "")
    {
        m_labelLevel?.Write(level is { } number
            ? SysString.GetCommon(FixedStringAppStringCmn.ID.Level) + number.ToString(CultureInfo.InvariantCulture)
            : "");
        m_labelText?.Write(text);
        m_labelName?.Write(name);
    }
}

using System.Globalization;

namespace K7.Game;

/// <summary>A skill of a card: its level, what it does, and where there is room its name.</summary>
public sealed class CardDetailSkill : MonoAutoHierarchy
{
    [Part("Level")] private Label? m_labelLevel;
    [Part("Text")] private Label? m_labelText;
    [Part("Name")] private Label? m_labelName;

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

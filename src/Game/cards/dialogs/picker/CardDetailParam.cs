using System.Globalization;

namespace K7.Game;

/// <summary>One of a card's values, which may be told apart from another card's by a colour and an arrow.</summary>
public sealed class CardDetailParam : MonoAutoHierarchy
{
    [Part("Num")] private Label? m_labelNum;
    [Part("Arrow")] private Sprite? m_upDownSprite;

    public int num { get; private set; }

    public void Write(int value)
    {
        num = value;
        Write("", "");
    }

    public void CompareWith(int other)
    {
        if (num > other)
            Write(SysString.LabelColor_Positive, "ArrowUp");
        else if (num < other)
            Write(SysString.LabelColor_Negative, "ArrowDw");
        else
            Write(SysString.LabelColor_Black, "");
    }

    private void Write(string color, string arrow)
    {
        m_labelNum?.Write(color + num.ToString(CultureInfo.InvariantCulture));
        if (m_upDownSprite is not null)
            m_upDownSprite.SpriteName = arrow;
    }
}

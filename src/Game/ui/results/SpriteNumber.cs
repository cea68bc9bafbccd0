/*
 * Setting the value writes it into the digit sprites, and only a changed digit count updates the
 * commas and lays the table out again.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A number written with a family of digit sprites, with commas. Writing allocates nothing.</summary>
public sealed class SpriteNumber : MonoAutoHierarchy
{
    [Authored] private string m_face = "Num_Coin";
    [Part("Num_#")] private Sprite[] m_digits = [];
    [Part("Comma_#")] private Sprite[] m_commas = [];
    [Part] private Sprite[] m_all = [];
    private NumberFace? m_writer;
    private int m_count;

    public SpriteNumber() => IsResting = true;

    public long Value
    {
        get;
        set
        {
            field = value;
            // The writer is made at the first write, from the authored face. The count never
            // exceeds the digit sprites there are.
            var count = Math.Min((m_writer ??= new NumberFace(m_face + "_{0}")).Write(m_digits, value), m_digits.Length);
            // From 999 to 998 the layout stands; 1000 needs a new one.
            if (count == m_count)
                return;
            m_count = count;
            NumberFace.ShowCommas(m_commas, count);
            GetComponent<Table>()!.LayOut();
        }
    }

    public void SetColor(Color color)
    {
        foreach (var sprite in m_all)
            sprite.Color = color;
    }

    /// <summary>
    /// Writes what was set before waking, or else 0.
    /// </summary>
    protected override void Wake() => Value = Value;
}

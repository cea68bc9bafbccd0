namespace K7.Game;

/// <summary>The face of a small figure. Its sheet has several, four in a row; motions choose one by number.</summary>
public sealed class SdFace : Component
{
    private const int PerRow = 4;

    [Authored] private Vector2 m_first;
    [Authored] private Vector2 m_size;
    private int m_face;

    public int face
    {
        get => m_face;
        set
        {
            m_face = value;
            var from = m_first + new Vector2(value % PerRow, -(value / PerRow)) * m_size;
            GetComponent<Picture>()?.SetPart(from, from + m_size);
        }
    }
}

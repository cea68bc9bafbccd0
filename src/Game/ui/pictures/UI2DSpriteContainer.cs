namespace K7.Game;

/// <summary>Switches the picture beside it between parts of its texture.</summary>
public sealed class UI2DSpriteContainer : Component
{
    [Authored] private Vector2[] m_cornerAry = [];
    [Authored] private Vector2[] m_sizeAry = [];
    [Authored] private Vector2[] m_pivotAry = [];

    /// <summary>A place outside the list changes nothing.</summary>
    public void SetSprite(int index)
    {
        if ((uint)index >= m_cornerAry.Length || GetComponent<Picture>() is not { Texture: { } texture } picture)
            return;
        var whole = new Vector2(texture.Width, texture.Height);
        picture.SetPart(m_cornerAry[index] / whole, (m_cornerAry[index] + m_sizeAry[index]) / whole);
        picture.Size = m_sizeAry[index];
        if (index < m_pivotAry.Length)
            picture.Pivot = m_pivotAry[index];
    }
}

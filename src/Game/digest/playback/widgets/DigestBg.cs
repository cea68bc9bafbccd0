namespace K7.Game;

/// <summary>Where an act plays. A second picture may come over the first, through a mask.</summary>
public sealed class DigestBg : Component
{
    [Authored] private SpriteTexture m_bg01 = null!;
    [Authored] private SpriteAlphaTransition m_bg02 = null!;

    public void OnAwake(string bgPath, string bg02Path, string bg02MaskPath)
    {
        m_bg01.Texture = DigestRows.Picture(bgPath);
        m_bg02.Object.SetActive(bg02Path != "" && bg02MaskPath != "");
        if (m_bg02.Object.ActiveSelf)
            (m_bg02.Texture, m_bg02.Mask) = (DigestRows.Picture(bg02Path), DigestRows.Picture(bg02MaskPath));
    }
}

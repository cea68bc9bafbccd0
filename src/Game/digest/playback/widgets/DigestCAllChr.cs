namespace K7.Game;

/// <summary>The five side by side, at the curtain call.</summary>
public sealed class DigestCAllChr : Component
{
    [Authored] private Picture m_chr01 = null!, m_chr02 = null!, m_chr03 = null!, m_chr04 = null!, m_chr05 = null!;

    public void OnAwake(int chr01, int chr02, int chr03, int chr04, int chr05)
    {
        Picture[] pictures = [m_chr01, m_chr02, m_chr03, m_chr04, m_chr05];
        foreach (var (picture, card) in pictures.Zip([chr01, chr02, chr03, chr04, chr05]))
            picture.Texture = DigestRows.Picture(SysPath.GetCard20(card));
    }
}

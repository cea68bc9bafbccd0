using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A member's portrait, with its shadow.</summary>
public sealed class DigestChr : Component
{
    [Authored] private Picture m_imgChr = null!, m_imgChrShadow = null!;

    /// <summary>A member in their first card.</summary>
    public static string PathOf(int charaId) => $"Img/Chr20/Chr20_{charaId:000}_001.png";

    public void OnAwake(int cardId) => m_imgChr.Texture = m_imgChrShadow.Texture = DigestRows.Picture(SysPath.GetCard20(cardId));

    /// <summary>For the preview, which knows no cards.</summary>
    public void SetTexture(int charaId) => m_imgChr.Texture = m_imgChrShadow.Texture =
        AppResourceManager.Load<Texture>(PathOf(charaId), DigestMainFluxManager.TagName);
}

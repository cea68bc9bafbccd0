/*
 * Shows one of four numbered pictures, all queued by Download up front so that ChangeSprite can
 * switch between them.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The flat picture of the stage at home, one for each season.</summary>
public sealed class BgSimple : Component
{
    private const string PathMyPageBg = "Img/MypageBg/MypageBg_0{0}.png";

    [Authored] private SpriteTexture m_spriteTexture = null!;

    public static void Download(string tagName)
    {
        for (var season = 1; season <= 4; season++)
            SysDownload.Download(string.Format(null, PathMyPageBg, season), tagName);
    }

    public void On() => Object.SetActive(true);

    public void Off() => Object.SetActive(false);

    /// <summary>
    /// Download covers only numbers 1 to 4, so a team is reduced to its season first, as
    /// CommonBgManager does with GetSeason.
    /// </summary>
    public void ChangeSprite(Sys.TeamType teamType) => m_spriteTexture.Texture =
        AppResourceManager.Load<Texture>(string.Format(null, PathMyPageBg, (int)teamType), StaticMenu.TagName);
}

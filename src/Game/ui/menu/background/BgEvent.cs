using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The background of an event: a curtain in the colours of the team whose play it is about.</summary>
public sealed class BgEvent : Component
{
    private const string PathBgEvent = "Img/3D/Event/Ev0{0}_Curtain01.png";

    [Authored] private Picture? m_meshRenderer;
    [Authored] private CommonAnimatorObject? m_ctrlAnniv2ndBg;

    public static void Download(string tagName)
    {
        for (var team = 1; team <= 4; team++)
            SysDownload.Download(string.Format(null, PathBgEvent, team), tagName);
    }

    /// <summary>A play of all teams has the curtain of the first.</summary>
    public void SetTexture(Sys.ProgramTeamType teamType)
    {
        var team = teamType == Sys.ProgramTeamType.Mix ? Sys.ProgramTeamType.Spring : teamType;
        if (m_meshRenderer is not null)
            m_meshRenderer.Texture =
                AppResourceManager.Load<Texture>(string.Format(null, PathBgEvent, (int)team), StaticMenu.TagName);
    }

    public void OnAnniv2nd() => m_ctrlAnniv2ndBg?.On();

    public void OffAnniv2nd() => m_ctrlAnniv2ndBg?.Off();

    public void InAnniv2nd() => m_ctrlAnniv2ndBg?.In();

    public void OutAnniv2nd() => m_ctrlAnniv2ndBg?.Out();
}

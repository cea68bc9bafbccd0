/*
 * Fills the info dialog with a jacket and a detail text. The dialog manager sets both, opens the
 * dialog and then calls Refresh, which repositions the scroll view for the text just set.
 */
namespace K7.Game;

/// <summary>A piece's sleeve, and what is written on its back.</summary>
public sealed class DialogContWMusicInfoMain : Component
{
    [Authored] private Picture m_imgJacket = null!;
    [Authored] private Label m_labelText = null!;
    [Authored] private UIScrollViewCamera m_scrollViewCamera = null!;

    public void SetTexture(int musicId) => m_imgJacket.Texture = AppSceneMenuJukebox.GetJacketTextue(musicId);

    public void SetLabel(int detailId) => m_labelText.Text = SysString.GetD_MusicDetail(detailId);

    public void Refresh()
    {
        m_scrollViewCamera.Reposition();
        m_scrollViewCamera.Refresh(true);
    }
}

/*
 * Shows one small picture with its title and "new" mark, and opens it large on a tap.
 * AlbumItemInit fills it from the player's row and the master data; Open passes the id to the
 * scene's zoom and notes a first viewing in the main screen's m_illustFirstTimeViewId.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A picture of the album, small, with its name. It is new until the player has opened it.</summary>
public sealed class MenuIllustAlbumItemMain : Component
{
    [Authored] private SceneObject ctrlNew = null!;
    [Authored] private Label labelTitle = null!;
    [Authored] private Picture imgStoryIllust = null!;
    private int m_illustAlbumId;
    private int m_newFlag;

    public void AlbumItemInit(int illustAlbumId)
    {
        m_illustAlbumId = illustAlbumId;
        // A picture missing from the player's list counts as not new.
        m_newFlag = Array.Find(SysUser.Instance.u_illust_album ?? [], row => row.illust_album_id == illustAlbumId)?.new_flag ?? 0;
        ctrlNew.SetActive(m_newFlag != 0);
        imgStoryIllust.Texture =
            AppResourceManager.Load<Texture>(AppSceneMenuIllustAlbum.PathSmall(illustAlbumId), AppSceneMenuIllustAlbum.TagName);
        labelTitle.Text = SysMaster.GetIllustAlbumObject(illustAlbumId) is { } row
            ? SysString.GetD_StoryIllust(row.illust_title_id)
            : "";
        Object.OnTap(Open);
    }

    private void Open()
    {
        var scene = AppSceneMenuIllustAlbum.Instance!;
        scene.IllustAlbumZoom.MenuIllustAlbumZoomInit(m_illustAlbumId);
        if (m_newFlag == 1)
            scene.IllustAlbum.m_illustFirstTimeViewId.Add(m_illustAlbumId);
        // Cleared here so that opening the picture again doesn't add its id a second time; the
        // player's own row isn't touched.
        m_newFlag = 0;
        ctrlNew.SetActive(false);
    }
}

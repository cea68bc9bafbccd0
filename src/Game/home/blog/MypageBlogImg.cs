/*
 * Shows one downloaded photo within the entry and opens it large on a tap. Photo builds the path
 * for both this item and MypageBlogZoom, so they show the same file.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A photo in a blog entry. A tap shows it large.</summary>
public sealed class MypageBlogImg : Component
{
    [Authored] private Picture m_img = null!;

    private MypageBlogZoom? m_blogZoom;
    private int m_textureNumber;

    public void Initialize(int textureNumber)
    {
        m_textureNumber = textureNumber;
        m_img.Texture = Photo(textureNumber);
        m_img.Object.OnTap(Zoom);
    }

    internal static Texture? Photo(int number) =>
        AppResourceManager.Load<Texture>(SysString.Format(AppSceneMypage.BLOG_IMG_PATH, number), AppSceneMypage.TagName);

    private void Zoom()
    {
        // Made on the first tap and reused afterwards; its photo is set just once, here.
        if (m_blogZoom is null)
        {
            var zoom = AppUIManager.CreateInstance(AppSceneMypage.BLOG_ZOOM_PATH, App.UI.Fore, AppSceneMypage.TagName);
            m_blogZoom = zoom.GetComponent<MypageBlogZoom>()!;
            m_blogZoom.Initialize(m_textureNumber);
        }
        m_blogZoom.In();
    }
}

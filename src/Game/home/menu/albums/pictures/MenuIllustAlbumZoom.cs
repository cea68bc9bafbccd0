/*
 * Opens one album picture at full size and closes it on a tap, using the collider to decide when
 * taps count.
 */
using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>A picture of the album over the whole screen, until it is tapped.</summary>
public sealed class MenuIllustAlbumZoom : Component
{
    [Authored] private CommonAnimatorObject ctrlIllust = null!;
    [Authored] private BoxCollider imgStoryIllust = null!;
    [Authored] private Picture img = null!;

    public void MenuIllustAlbumZoomInit(int illustId)
    {
        Object.SetActive(true);
        // The last picture is cleared first, so it can't show while the new one is being prepared.
        img.Texture = null;
        // The collider goes off once the closing animation has ended.
        imgStoryIllust.Object.OnTap(() => ctrlIllust.Out(() => imgStoryIllust.Enabled = false));
        // The picture is loaded and the collider enabled only when Off has reported back, just
        // before the opening animation.
        ctrlIllust.Off(() =>
        {
            img.Texture =
                AppResourceManager.Load<Texture>(AppSceneMenuIllustAlbum.PathWhole(illustId), AppSceneMenuIllustAlbum.TagName);
            imgStoryIllust.Enabled = true;
            ctrlIllust.In();
        });
    }
}

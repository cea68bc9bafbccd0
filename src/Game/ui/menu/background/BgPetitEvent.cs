/*
 * Puts an event's numbered picture on the background's sprite; Download queues the files of those
 * events whose look calls for a picture of their own, and SetTexture loads one by the same number.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The background of a small event, with a picture of its own.</summary>
public sealed class BgPetitEvent : Component
{
    private const string PathBgEvent = "Img/PetitBg/PetitBg_0{0}.png";

    [Authored] private SpriteTexture m_spriteTexture = null!;

    public static void Download(string tagName)
    {
        foreach (var row in SysMaster.Instance.m_event ?? [])
            if (EventLook.Of(row).Background == EventBackground.Own)
                SysDownload.Download(PathOf(row.event_resource_no), tagName);
    }

    public void SetTexture(int resource_no) =>
        m_spriteTexture.Texture = AppResourceManager.Load<Texture>(PathOf(resource_no), StaticMenu.TagName);

    /// <summary>
    /// The zero is fixed text, so 3 gives PetitBg_03.png but 12 gives PetitBg_012.png.
    /// </summary>
    private static string PathOf(int resource_no) => string.Format(null, PathBgEvent, resource_no);
}

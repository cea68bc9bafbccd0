using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Puts downloaded pictures into their places.</summary>
public static class RewardPictures
{
    /// <summary>Without a path the place stays empty.</summary>
    public static void Show(this Picture place, string? path, string tag) =>
        place.Texture = string.IsNullOrEmpty(path) ? null : AppResourceManager.Load<Texture>(path, tag);

    public static void ShowIcon(this Picture place, int type, int? optionId, string tag) =>
        place.Show(SysPath.GetIcon(type, optionId), tag);
}

using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>Texts of the screens on which the player looks at what they have collected.</summary>
public static partial class SysString
{
    public static string GetAlbum(FixedStringAppStringAlbum.ID id) => Get(Category.Album, (int)id);

    public static string GetIllust(FixedStringAppStringIllust.ID id) => Get(Category.Illust, (int)id);

    public static string GetJukebox(FixedStringAppStringJukebox.ID id) => Get(Category.Jukebox, (int)id);

    public static string GetVoice(FixedStringAppStringVoice.ID id) => Get(Category.Voice, (int)id);

    public static string GetD_TitleText(int id) => Get(Category.D_TitleText, id);

    public static string GetD_MusicSummary(int id) => Get(Category.D_MusicSummary, id);

    public static string GetD_MusicDetail(int id) => Get(Category.D_MusicDetail, id);
}

// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The story player.</summary>
public static class FixedStringAppStringStoryMain
{
    public const int STRING_COUNT = 8;

    public enum ID
    {
        Stm_Dialog_Title01 = 1253,
        Stm_Dialog_Text01 = 1254,
        Stm_Dialog_Title02 = 3523,
        Stm_AlreadyRead = 6486,
        Stm_AlreadyRead2 = 6715,
        Stm_Dialog_Title03 = 11369,
        Stm_Dialog_Text03 = 11370,
        Stm_Likes = 90001,
    }
}

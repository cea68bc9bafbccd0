// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An etude.</summary>
public static class FixedStringAppStringEtudeMain
{
    public const int STRING_COUNT = 3;

    public enum ID
    {
        Etm_Turn_Rival = 5674,
        Etm_Turn_Mine = 5675,
        Etm_Dialog_Title01 = 5727,
    }
}

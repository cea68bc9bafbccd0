// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An act on stage.</summary>
public static class FixedStringAppStringDigestMain
{
    public const int STRING_COUNT = 4;

    public enum ID
    {
        Dgm_Dialog_Title01 = 957,
        Dgm_Dialog_Text01 = 958,
        Dgm_Dialog_Title02 = 959,
        Dgm_Dialog_Text02 = 960,
    }
}

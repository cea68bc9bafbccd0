// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The staging of a tryout.</summary>
public static class FixedStringAppStringScoutMain
{
    public const int STRING_COUNT = 3;

    public enum ID
    {
        Scm_Skip = 20357,
        Scm_Next = 20358,
        Scm_New = 20359,
    }
}

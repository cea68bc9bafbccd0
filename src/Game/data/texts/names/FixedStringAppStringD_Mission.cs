// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the missions in a lesson.</summary>
public static class FixedStringAppStringD_Mission
{
    public const int STRING_COUNT = 6;

    public enum ID
    {
        Mission001 = 1031,
        Mission002 = 1032,
        Mission003 = 1033,
        Mission005 = 8017,
        Result_Mission003 = 20282,
        Result_Mission005 = 20283,
    }
}

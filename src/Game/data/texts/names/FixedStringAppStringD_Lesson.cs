// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Names of the lessons.</summary>
public static class FixedStringAppStringD_Lesson
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

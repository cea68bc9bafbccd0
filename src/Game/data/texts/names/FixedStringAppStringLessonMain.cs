// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>A lesson.</summary>
public static class FixedStringAppStringLessonMain
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

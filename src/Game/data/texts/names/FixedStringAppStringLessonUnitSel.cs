// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing who takes part in a lesson.</summary>
public static class FixedStringAppStringLessonUnitSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

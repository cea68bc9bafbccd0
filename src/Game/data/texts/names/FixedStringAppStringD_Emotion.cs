// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Moods of an etude.</summary>
public static class FixedStringAppStringD_Emotion
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

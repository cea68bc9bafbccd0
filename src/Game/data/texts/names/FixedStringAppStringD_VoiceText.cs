// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What the members say in the voice gallery.</summary>
public static class FixedStringAppStringD_VoiceText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

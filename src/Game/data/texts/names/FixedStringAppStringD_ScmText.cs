// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>What members say when they join.</summary>
public static class FixedStringAppStringD_ScmText
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Members: lists, growth, sale and storage.</summary>
public static class FixedStringAppStringMember
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

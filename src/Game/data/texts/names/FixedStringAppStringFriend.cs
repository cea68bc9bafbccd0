// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Friends and requests.</summary>
public static class FixedStringAppStringFriend
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

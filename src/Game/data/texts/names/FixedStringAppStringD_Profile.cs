// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Profiles of the characters.</summary>
public static class FixedStringAppStringD_Profile
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

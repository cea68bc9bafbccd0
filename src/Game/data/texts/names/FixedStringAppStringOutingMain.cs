// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An outing.</summary>
public static class FixedStringAppStringOutingMain
{
    public const int STRING_COUNT = 1;

    public enum ID
    {
        Otm_SharpNumTotal = 20557,
    }
}

// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing who takes a part-time job.</summary>
public static class FixedStringAppStringArbeitUnitSel
{
    public const int STRING_COUNT = 0;

    public enum ID
    {
    }
}

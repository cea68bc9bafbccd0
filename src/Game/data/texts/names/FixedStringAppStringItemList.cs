// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The list of items.</summary>
public static class FixedStringAppStringItemList
{
    public const int STRING_COUNT = 6;

    public enum ID
    {
        It_Title01 = 2055,
        It_Title01_FlowText01 = 2056,
        It_Title01_FlowText02 = 2057,
        It_Title01_FlowText03 = 2058,
        It_Greeting = 28020,
        It_Speaker = 28021,
    }
}

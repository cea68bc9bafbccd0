// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The rookie missions' panel.</summary>
public static class FixedStringAppStringRookie
{
    public const int STRING_COUNT = 9;

    public enum ID
    {
        Rk_Title01 = 2462,
        Rk_Title01_FlowText01 = 2463,
        Rk_Title01_FlowText02 = 2464,
        Rk_Title01_FlowText03 = 2465,
        Rk_Dialog_Title01 = 2466,
        Rk_Dialog_Text01 = 2467,
        Rk_Greeting = 24040,
        Rk_AllDone = 24041,
        Rk_Complete = 24042,
    }
}

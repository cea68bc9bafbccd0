// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The login bonus.</summary>
public static class FixedStringAppStringLoginBonus
{
    public const int STRING_COUNT = 16;

    public enum ID
    {
        Lb_InfoSet01 = 2345,
        Lb_InfoSet02 = 2346,
        Lb_Text01 = 2347,
        Lb_Text02 = 2348,
        Lb_1 = 2349,
        Lb_2 = 2350,
        Lb_3 = 2351,
        Lb_4 = 2352,
        Lb_5 = 2353,
        Lb_6 = 2354,
        Lb_7 = 2355,
        Lb_Day = 2356,
        Lb_Total = 2357,
        Lb_Next01 = 2358,
        Lb_Next02 = 2359,
        Lb_Period = 24001,
    }
}

// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>An etude.</summary>
public static class FixedStringAppStringEtudeMain
{
    /// <summary>
    /// 3 names in the 5000s and 19 from 30401 to 30419 make 22.
    /// </summary>
    public const int STRING_COUNT = 22;

    /// <summary>
    /// This ID is a type of its own, nested in this class, so a value can't be compared with or
    /// assigned to another class's ID without a cast, though both rest on int.
    /// </summary>
    public enum ID
    {
        Etm_Turn_Rival = 5674,
        Etm_Turn_Mine = 5675,
        Etm_Dialog_Title01 = 5727,
        Etm_Start = 30401,
        Etm_Start_Text = 30402,
        Etm_Mood = 30403,
        Etm_Adlib = 30404,
        Etm_Adlib_Set = 30405,
        Etm_Lead = 30406,
        Etm_Guest = 30407,
        Etm_Bonus = 30408,
        Etm_BonusMax = 30409,
        Etm_Win = 30410,
        Etm_Lose = 30411,
        Etm_Chance = 30412,
        Etm_Chance_Title = 30413,
        Etm_Chance_Text = 30414,
        Etm_Chance_Legend = 30415,
        Etm_Chance_Change = 30416,
        Etm_Chance_Reward = 30417,
        Etm_Chance_Items = 30418,
        Etm_Chance_Once = 30419,
    }
}

// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Help and support.</summary>
public static class FixedStringAppStringSupport
{
    public const int STRING_COUNT = 16;

    public enum ID
    {
        Su_Btn01 = 2028,
        Su_Btn03 = 2030,
        Su_Btn04 = 2031,
        Su_Subject01 = 2038,
        Su_Subject02 = 2039,
        Su_Subject03 = 2040,
        Su_Subject04 = 2041,
        Su_Subject05 = 2042,
        Su_Mail_Text01 = 2103,
        Su_Mail_Text02 = 2104,
        Su_Text01 = 20349,
        Su_Text02 = 20350,
        Su_Confirm = 20705,
        Su_Btn01_Note = 21113,
        Su_Btn03_Note = 21114,
        Su_Btn04_Note = 21115,
    }
}

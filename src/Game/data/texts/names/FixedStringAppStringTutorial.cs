// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The tutorial.</summary>
public static class FixedStringAppStringTutorial
{
    public const int STRING_COUNT = 10;

    public enum ID
    {
        Tu_Dialog_Title01 = 2571,
        Tu_Dialog_Text01 = 2572,
        Tu_Dialog_Title02 = 2573,
        Tu_Dialog_Text02 = 2574,
        Tu_Dialog_Text03 = 2575,
        Tu_Dialog_Title05 = 2579,
        Tu_Dialog_Text05 = 2580,
        Tu_Dialog_Title06 = 2581,
        Tu_Dialog_Text06 = 2582,
        Tu_Read = 2664,
    }
}

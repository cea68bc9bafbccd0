// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The anniversary.</summary>
public static class FixedStringAppStringAnnivMain
{
    /// <summary>
    /// Counts the names in ID, not the span of their numbers: 5 from 12832, 2 from 12875 and 4 from
    /// 30221 make 11.
    /// </summary>
    public const int STRING_COUNT = 11;

    public enum ID
    {
        Anm_BalloonText = 12832,
        Anm_UiDispText = 12833,
        Anm_Heading01 = 12834,
        Anm_Heading02 = 12835,
        Anm_ChangeName = 12836,
        Anm_Heading03 = 12875,
        Anm_xxx = 12876,
        Anm_Points = 30221,
        Anm_Place = 30222,
        Anm_Step = 30223,
        Anm_Usher = 30224,
    }
}

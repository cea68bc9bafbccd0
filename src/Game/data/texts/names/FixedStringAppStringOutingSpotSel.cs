// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>Choosing a place for an outing.</summary>
public static class FixedStringAppStringOutingSpotSel
{
    public const int STRING_COUNT = 20;

    public enum ID
    {
        Ot_Title01 = 20545,
        Ot_Title01_FlowText01 = 20546,
        Ot_Title01_FlowText02 = 20547,
        Ot_Title01_FlowText03 = 20548,
        Ot_Title01_FlowText05 = 20549,
        Ot_InfoSet01 = 20550,
        Ot_InfoSet02 = 20551,
        Ot_HowToOpen = 20552,
        Ot_Btn_Lesson = 20553,
        Ot_Btn_Act = 20554,
        Ot_Btn_Partner = 20555,
        Ot_Btn_Reward = 20556,
        Ot_Locked = 30601,
        Ot_Free = 30602,
        Ot_Release = 30603,
        Ot_Crowd = 30604,
        Ot_Map001_1 = 30605,
        Ot_Map001_2 = 30606,
        Ot_Map001_3 = 30607,
        Ot_Map001_4 = 30608,
    }
}

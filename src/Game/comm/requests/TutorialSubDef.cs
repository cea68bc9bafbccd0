namespace K7.Game;

/// <summary>The help that a screen shows when it is opened for the first time.</summary>
public static class TutorialSubDef
{
    /// <summary>Which help. The value is its bit in the player's <see cref="UserObject.scene_tutorial_id"/>.</summary>
    public enum ScreenType
    {
        MyPage = 1,
        Rookie = 2,
        Acting_Top = 3,
        Digest_UnitSel = 4,
        Show_UnitSel = 5,
        Member_Top = 6,
        Practice = 7,
        Training = 8,
        Evolution = 9,
        Arbeit = 10,
        Title = 11,
        Jukebox = 12,
        Main_Tutorial_Acting_TOP = 13,
        Main_Tutorial_MyPage = 14,
        Challenge = 15,
        Event_Top = 16,
        Acting_Week = 17,
        EventCamp_Top = 18,
        EventEtude_Top = 19,
        EventEtude_UnitSel = 20,
        TipChance = 21,
        DataBackup = 22,
        YellEvent_01 = 23,
        YellEvent_02 = 24,
        StoryCampaign = 25,
        GrowEvent = 26,
        Digest_UnitSel02 = 27,
        OutingEvent = 28,
        RevivalEvent_EventTop = 29,
        RevivalEvent_EventTop_Season = 30,
        RevivalEvent_Choice = 31,
        Acting_help = 32,
        MainStory_help = 33,
        Anniv2ndEvent = 34,
        RevivalEvent_EventTop_Etude = 35,
    }
}

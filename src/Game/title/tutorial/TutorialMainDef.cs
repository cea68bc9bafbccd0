namespace K7.Game;

/// <summary>The steps of the main tutorial, and what its cursor can point at.</summary>
public static class TutorialMainDef
{
    /// <summary>A step, as the player record keeps it. Those from 101 on only name what the guide says.</summary>
    public enum ID
    {
        Title = 1,
        Title_Prologue_1 = 2,
        Story_Episode_1 = 3,
        Story_Episode_2 = 4,
        Story_Episode_3 = 5,
        Scout_Navi = 6,
        Scout_Navi_Before = 7,
        Story_Episode_4 = 8,
        Story_Episode_5 = 9,
        Story_Episode_6 = 10,
        Acting_Navi_Before = 11,
        LessonUnitSel_Navi = 12,
        LessonMain = 13,
        Acting_Navi_After = 14,
        Acting_Navi_Growth = 15,
        ArbeitUnitSel_Navi = 16,
        ArbeitMain_Navi = 17,
        Mypage_Navi_1 = 18,
        Mypage_Navi_Help = 19,
        Mypage_Navi_2 = 20,
        Review_Mypage_1 = 101,
        Review_Acting_1 = 102,
        Review_Acting_2 = 103,
        Review_Acting_3 = 104,
        Review_Acting_4 = 105,
        Review_Arbeit_1 = 106,
        Outing_Lesson_1 = 201,
        Event_Revival_1 = 301,
    }

    /// <summary>The place of an entry in <see cref="TutorialMainInfoScriptableObject.cursors"/>.</summary>
    public enum CursorType
    {
        StoryList,
        Scout,
        ScoutResult,
        ActingActList,
        ActingLessonList,
        LessonStart,
        FooterArbeit,
        ArbeitStart,
        Arbeit,
        FooterActing,
        ActingLessonPrep,
        ActingShowPrep,
        ActingDigestPrep,
        ArbeitMember,
        OutingLesson,
    }
}

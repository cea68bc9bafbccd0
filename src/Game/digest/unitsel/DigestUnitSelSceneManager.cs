using static K7.Game.DigestUnitSelUtil;
using Argument = System.Collections.Generic.KeyValuePair<string, object?>;

namespace K7.Game;

/// <summary>The ways out of the cast screen for an act that isn't played.</summary>
public static class DigestUnitSelSceneManager
{
    private const string m_kKeyProgramId = "program_id", m_kKeyLessonId = "lesson_id";
    private const string m_kKeyLessonReturnFlag = "lessonReturnFlag";

    public static void NextOutingMap(int eventId, int? spotId) => AppSceneOutingMap.Next(eventId, spotId);

    public static void NextActingMain(int programId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Acting_Main, new Argument(m_kKeyProgramId, programId));

    public static void NextLessonGame(int programId, int lessonId) => AppSceneManager.Next(
        AppScreen.ScreenType.Acting_Lesson_Game,
        new(m_kKeyProgramId, programId), new(m_kKeyLessonId, lessonId), new(m_kKeyLessonReturnFlag, true));

    /// <summary>To where the act is offered: its program's page, or its spot on the map.</summary>
    public static void BackToProgram()
    {
        if (IsEventOuting)
            NextOutingMap(Act.EventInfo.eventId, Act.Digest.OutingInfo.spot_id);
        else
            NextActingMain(Act.BasicInfo.programId);
    }
}

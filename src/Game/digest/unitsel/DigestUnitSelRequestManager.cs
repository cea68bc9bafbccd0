namespace K7.Game;

/// <summary>Takes up the lesson again in which a stopped act had turned up.</summary>
public static class DigestUnitSelRequestManager
{
    public static void RequestLessonResume(int programId, int lessonId, Action<int, int>? resume) =>
        SysRequestLesson.Resume(programId, lessonId, DialogNetworkError.OrTop(() => resume?.Invoke(programId, lessonId)));
}

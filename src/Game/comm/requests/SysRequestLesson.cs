/*
 * Packs each lesson call into its request body and hands it to SysRequest.Request, which reports
 * the outcome to the callback as a status. Nothing is remembered between calls, so the caller has
 * to carry the program and lesson ids, and for Step and End also the hash and the count, from one
 * call to the next.
 */
namespace K7.Game;

/// <summary>Lessons, turn by turn.</summary>
public static class SysRequestLesson
{
    /// <summary>Goes on after an episode that the lesson gave way to.</summary>
    public static void Advend(int programId, int lessonId, int lessonEpisodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonAdvend, responseDel, new Api.Lesson.Advend.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
            lesson_episode_id = lessonEpisodeId,
        });

    /// <summary>Gives up the lesson that was left in progress.</summary>
    public static void Destruction(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonDestruction, responseDel);

    /// <summary>
    /// Takes the same four values as Step and differs only in the endpoint and body type, so the
    /// compiler won't notice when one is called for the other.
    /// </summary>
    public static void End(int programId, int lessonId, string hash, int lessonCount, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonEnd, responseDel, new Api.Lesson.End.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
            hash = hash,
            lesson_count = lessonCount,
        });

    /// <summary>
    /// Sends only the two ids, without the hash and count that Step and End need.
    /// </summary>
    public static void Resume(int programId, int lessonId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonResume, responseDel, new Api.Lesson.Resume.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
        });

    /// <summary>
    /// A null itemId goes into the body as null, so a start without an item needs no special
    /// number.
    /// </summary>
    public static void Start(int programId, int lessonId, int useDeckNo, int? itemId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonStart, responseDel, new Api.Lesson.Start.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
            use_deck_no = useDeckNo,
            item_id = itemId,
        });

    /// <summary>
    /// The hash and the count go out as given; nothing here computes or compares them.
    /// </summary>
    public static void Step(int programId, int lessonId, string hash, int lessonCount, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.LessonStep, responseDel, new Api.Lesson.Step.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
            hash = hash,
            lesson_count = lessonCount,
        });
}

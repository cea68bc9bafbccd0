namespace K7.Game;

// A program's lessons: which are held, how far they are learned, and which one was left unfinished.
public static partial class ActingUtil
{
    public const int PACKING_VALUE = 1000;

    /// <summary>The lesson of the tutorial, which no list shows afterwards.</summary>
    public const int TutorialProgramId = 1, TutorialLessonId = 100;

    public enum LessonType
    {
        Normal,

        /// <summary>One with an end date.</summary>
        Daily,
    }

    /// <summary>The lesson that the player left unfinished.</summary>
    public static ContinueMainObject? ContinueObject =>
        SysUser.Instance.u_continue?.continue_main is { program_id: not null, lesson_id: not null } lesson ? lesson : null;

    public static LessonType? GetContinueObjectType() => ContinueObject is { program_id: { } program, lesson_id: { } lesson }
        ? EndOf(SysMaster.GetProgramLessonObject(program, lesson)) is null ? LessonType.Normal : LessonType.Daily
        : null;

    /// <summary>The unfinished lesson, if it belongs to the program, or is that very lesson.</summary>
    public static ContinueMainObject? ContinueIn(int program_id, int? lesson_id = null) =>
        ContinueObject is { } left && left.program_id == program_id && (lesson_id ?? left.lesson_id) == left.lesson_id
            ? left
            : null;

    public static DateTime? EndOf(MProgramLessonObject? lesson) =>
        string.IsNullOrWhiteSpace(lesson?.ed_date) ? null : SysRequest.StringToDate(lesson.ed_date);

    public static List<MProgramLessonObject> GetMasterLessonList(int program_id, LessonType lessonType) =>
        SysMaster.GetProgramLessonObjectList(program_id)
            .FindAll(lesson =>
                lessonType == LessonType.Daily ? EndOf(lesson) >= SysUser.LatestExecuteDate : EndOf(lesson) is null);

    /// <summary>How many of the missions are done and how much is learned, in whole percent.</summary>
    public static (int Missions, int Learning) GetLessonStatusNumPair(int program_id, LessonType lessonType)
    {
        var lessons = GetMasterLessonList(program_id, lessonType);
        if (lessons.Count == 0)
            return (0, 0);
        var rows = lessons.Select(lesson => SysUser.GetProgramLessonObject(program_id, lesson.lesson_id))
            .OfType<UProgramLessonObject>().ToList();
        var missions = rows.Sum(row => row.mission1_clear_flag + row.mission2_clear_flag + row.mission3_clear_flag);
        return (missions * 100 / (3 * lessons.Count), rows.Sum(row => row.learning) / lessons.Count);
    }

    /// <summary>The unfinished lesson, then the open ones, then the cleared ones; of each, those that end come first.</summary>
    public static List<int> GetSortedLessonList(int program_id)
    {
        if (SysMaster.GetEventObject(program_id) is { Traits.IsRevival: true }
            && SysUser.Instance.u_event_revival_select is not { selected_flag: 1 })
            return [];
        return
        [
            .. from lesson in SysMaster.GetProgramLessonObjectList(program_id)
               let isLeft = ContinueIn(program_id, lesson.lesson_id) is not null
               let end = EndOf(lesson)
               where isLeft || end is null || end >= SysUser.LatestExecuteDate
               let isClear = SysUser.GetProgramLessonObject(program_id, lesson.lesson_id) is { lesson_clear_flag: 1 }
               orderby !isLeft, isClear, end is null, isClear ? null : end
               select lesson.lesson_id,
        ];
    }

    /// <summary>Program and lesson in one number, for the way back and for the rows of a list.</summary>
    public static int Packing_ids(int program_id, int? lesson_id) => program_id * PACKING_VALUE + (lesson_id ?? 0);

    public static (int Program, int Lesson) UnPacking_ids(int packing_id) => Math.DivRem(packing_id, PACKING_VALUE);
}

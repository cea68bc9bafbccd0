namespace K7.Game;

/// <summary>The lesson of a spot, and how often the player has cleared it.</summary>
public sealed record OutingMapLessonData(int ProgramId, int LessonId, int SpotId, uint ClearCount)
{
    public static List<OutingMapLessonData> CreateList(int programId) =>
        SysMaster.GetProgramLessonSpotObjectList(programId).ConvertAll(row => new OutingMapLessonData(
            row.program_id, row.lesson_id, row.spot_id,
            SysUser.GetProgramLessonObject(row.program_id, row.lesson_id)?.clear_count ?? 0));
}

namespace K7.Api.Master;

/// <summary>One of a lesson's missions.</summary>
public sealed class MProgramLessonMissionObject
{
    public int program_id; // key with lesson_id and mission_id
    public int lesson_id;
    public int mission_id; // 1 to 3
    public int mission_type; // LessonMain.MissionType: ActorsHigh 1, MultipleGroup 2, SelectCharacter 3, ClearCount 4
    public string? mission_option; // bracketed list, such as [1,1,0,0]: counts for each troupe, a chara_id or a number of clears
}

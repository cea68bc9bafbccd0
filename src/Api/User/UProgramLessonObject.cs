namespace K7.Api.User;

/// <summary>The player's state in one lesson.</summary>
public sealed class UProgramLessonObject
{
    public int program_id; // key with lesson_id
    public int lesson_id;
    public int learning; // mastery in percent
    public int mission1_clear_flag;
    public int mission2_clear_flag;
    public int mission3_clear_flag;
    public int lesson_clear_flag;
    public uint clear_count;
}

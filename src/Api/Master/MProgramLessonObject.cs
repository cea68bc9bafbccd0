namespace K7.Api.Master;

/// <summary>A lesson of a program.</summary>
public sealed class MProgramLessonObject
{
    public int program_id; // key with lesson_id
    public int lesson_id;
    public int lesson_name_id; // text (D_Lesson)
    public int lesson_type; // Sys.LessonType: Normal 1, Daily 2
    public int? pre_filename1; // picture number of the first character featured; null: none
    public int? post_filename1; // and which of the character's pictures
    public int? pre_filename2; // the same for a second character
    public int? post_filename2;
    public int need_lp; // LP it costs
    public int max_lesson_count; // turns it has
    public string? op_date;
    public string? ed_date; // null or blank: never closes
}

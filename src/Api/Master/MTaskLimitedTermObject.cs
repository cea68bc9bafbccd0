namespace K7.Api.Master;

/// <summary>The period of the limited missions that run now.</summary>
public sealed class MTaskLimitedTermObject
{
    public int? event_id; // the event they belong to; null: none
    public int? pre_filename; // character of the picture beside them
    public int? post_filename; // and which of the character's pictures
    public int? task_serif_id; // text the character says; null: none
    public string? ed_date;
}

namespace K7.Api.User;

/// <summary>The lesson left in progress.</summary>
public sealed class UContinueObject
{
    public ContinueMainObject? continue_main; // null when no lesson is in progress
}

/// <summary>The lesson in progress itself.</summary>
public sealed class ContinueMainObject
{
    public int? program_id; // null when none
    public int? lesson_id; // null when none
    public int? use_deck_no; // the lesson deck that plays
    public int all_day_ticket_flag; // 1 when an all-day ticket paid for it
}

/// <summary>Part of the schema, carried by no reply.</summary>
public sealed class ContinueObject
{
    public int? program_id;
    public int? lesson_id;
    public int? use_deck_no;
}

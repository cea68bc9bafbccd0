namespace K7.Api.Lesson.End;

public static class Request
{
    /// <summary>api/lesson/end closes a lesson after its last turn and pays out its rewards.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
        public string? hash; // token of the last reply
        public int lesson_count; // turns played plus 1
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/lesson/end.</summary>
    public sealed class Main : DeltaBody
    {
        public int backstage_open_flag; // 1: finishing the lesson opened a backstage story; unused
        public ItemEventInfoRootObject? lesson_first_clear; // rewards of the first clear of this lesson; unused
        public ItemEventInfoRootObject? lesson_mission_achievement; // for missions achieved in this run
        public ItemEventInfoRootObject? lesson_mission_all_achievement; // for having achieved them all
        public ItemEventInfoRootObject? lesson_clear; // what the run brought, drops included
        public int rank_exp_story_open_flag; // 1: main story opened
        public int? boost_event_player_exp; // bonus to the event points; null: none
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached
    }
}

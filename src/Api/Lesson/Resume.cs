namespace K7.Api.Lesson.Resume;

public static class Request
{
    /// <summary>api/lesson/resume takes up an interrupted lesson.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/lesson/resume.</summary>
    public sealed class Main : DeltaBody
    {
        public string? hash; // token for the next request
        public int next_lesson_count; // next turn to play; 0 when none was played yet
        public int position_no; // unused
        public int add_point; // unused
        public int add_point_actorshigh; // unused
        public int learning; // mastery so far, 0 to 100
        public int add_player_exp; // unused
        public int add_player_exp_actorshigh; // unused
        public int? add_player_exp_boost_card; // unused
        public int player_exp; // unused
        public int add_tension; // unused
        public int tension; // 0 to 100
        public int remaining_actorshigh; // turns of the actors-high state still to come
        public int actorshigh_flag; // unused
        public int drop_card_flag; // unused
        public int drop_card_count; // cards dropped so far in this run
        public int drop_item_flag; // unused
        public int drop_item_count; // items dropped so far in this run
        public Intimacy.IntimacyObject? intimacy;
        public Mission.MissionObject? mission; // unused
        public int rank_up_flag; // unused
        public RankUpEventInfo.RankUpEventInfoObject? rank_up_event_info; // unused
        public ItemEventInfoRootObject? rank_up; // unused
        public int lesson_adv_flag; // 1: an episode of the lesson's story waits
        public LessonAdvEventInfo.LessonAdvEventInfoObject? lesson_adv_event_info;
        public ItemEventInfoRootObject? lesson_learning; // unused
        public int special_lesson_adv_flag; // 1: an episode of a special lesson story waits
        public SpecialLessonAdvEventInfo.SpecialLessonAdvEventInfoObject? special_lesson_adv_event_info;
    }

    public static class Intimacy
    {
        /// <summary>As in a step.</summary>
        public sealed class IntimacyObject : Step.Response.Intimacy.IntimacyObject;
    }

    public static class Mission
    {
        /// <summary>As in a step.</summary>
        public sealed class MissionObject : Step.Response.Mission.MissionObject;
    }

    public static class RankUpEventInfo
    {
        /// <summary>As in a step.</summary>
        public sealed class RankUpEventInfoObject : Step.Response.RankUpEventInfo.RankUpEventInfoObject;
    }

    public static class LessonAdvEventInfo
    {
        /// <summary>As in a step.</summary>
        public sealed class LessonAdvEventInfoObject : Step.Response.LessonAdvEventInfo.LessonAdvEventInfoObject;
    }

    public static class SpecialLessonAdvEventInfo
    {
        /// <summary>As in a step.</summary>
        public sealed class SpecialLessonAdvEventInfoObject
            : Step.Response.SpecialLessonAdvEventInfo.SpecialLessonAdvEventInfoObject;
    }
}

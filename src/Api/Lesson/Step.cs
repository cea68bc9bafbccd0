namespace K7.Api.Lesson.Step;

public static class Request
{
    /// <summary>api/lesson/step plays one turn of the lesson.</summary>
    public sealed class Main
    {
        public int program_id;
        public int lesson_id;
        public string? hash; // token of the last reply
        public int lesson_count; // the turn to play, from 1
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/lesson/step.</summary>
    public sealed class Main : DeltaBody
    {
        public string? hash; // token for the next request
        public int next_lesson_count;
        public int position_no; // who acts: 1 to 5 a deck slot, else a partner
        public int add_point; // points gained; a partner's raise the mastery
        public int add_point_actorshigh; // and more from the actors-high state
        public int learning; // mastery after the turn, 0 to 100
        public int add_player_exp;
        public int add_player_exp_actorshigh;
        public int? add_player_exp_boost_card; // null when no boost card applied
        public int player_exp;
        public int add_tension;
        public int tension; // 0 to 100
        public int remaining_actorshigh; // turns of the actors-high state still to come, 4 to 0
        public int actorshigh_flag; // 1: the actors-high state begins
        public int drop_card_flag;
        public int drop_card_count; // in the whole run so far
        public int drop_item_flag;
        public int drop_item_count; // in the whole run so far
        public Intimacy.IntimacyObject? intimacy;
        public Mission.MissionObject? mission;
        public int rank_up_flag; // 1: the player's rank rose
        public RankUpEventInfo.RankUpEventInfoObject? rank_up_event_info;
        public ItemEventInfoRootObject? rank_up; // its rewards
        public int lesson_adv_flag; // 1: the mastery opened an episode of the lesson's story
        public LessonAdvEventInfo.LessonAdvEventInfoObject? lesson_adv_event_info;
        public ItemEventInfoRootObject? lesson_learning; // reward for the mastery reached
        public int special_lesson_adv_flag; // 1: an episode of a special lesson story opened
        public SpecialLessonAdvEventInfo.SpecialLessonAdvEventInfoObject? special_lesson_adv_event_info;
        public int performance_flag; // 1: a performance came up
        public PerformanceEventInfo.PerformanceEventInfoObject? performance_event_info;
        public int etude_flag; // 1: an etude came up
        public EtudeEventInfo.EtudeEventInfoObject? etude_event_info;
        public int outing_flag; // 1: an outing came up
        public OutingEventInfo.OutingEventInfoObject? outing_event_info;
        public int loop_rank_up_flag; // 1: a rank-up beyond the highest rank
    }

    public static class Intimacy
    {
        /// <summary>The intimacy of the five deck cards, by deck slot.</summary>
        public class IntimacyObject
        {
            public int card_no_1;
            public int card_no_2;
            public int card_no_3;
            public int card_no_4;
            public int card_no_5;
        }
    }

    public static class Mission
    {
        /// <summary>Which of the lesson's three missions are done.</summary>
        public class MissionObject
        {
            public int mission1_clear_flag;
            public int mission2_clear_flag;
            public int mission3_clear_flag;
        }
    }

    public static class RankUpEventInfo
    {
        /// <summary>What a new player rank opened.</summary>
        public class RankUpEventInfoObject
        {
            public int story_open_flag;
            public int program_open_flag;
            public int spot_open_flag;
            public int friend_open_flag; // 1: room for more friends
        }
    }

    public static class LessonAdvEventInfo
    {
        /// <summary>A story episode of the lesson, to be played after the turn.</summary>
        public class LessonAdvEventInfoObject
        {
            public int program_id;
            public int lesson_id;
            public int lesson_episode_id;
            public int lesson_episode_name_id;
        }
    }

    public static class PerformanceEventInfo
    {
        /// <summary>The performance that the lesson gives way to.</summary>
        public sealed class PerformanceEventInfoObject
        {
            public int program_id;
            public int performance_id;
        }
    }

    public static class EtudeEventInfo
    {
        /// <summary>The etude that the lesson gives way to.</summary>
        public sealed class EtudeEventInfoObject
        {
            public int program_id;
            public int etude_id;
        }
    }

    public static class OutingEventInfo
    {
        /// <summary>The outing that the lesson gives way to.</summary>
        public sealed class OutingEventInfoObject
        {
            public int program_id;
            public int outing_id;
            public int spot_id;
        }
    }

    public static class SpecialLessonAdvEventInfo
    {
        /// <summary>An episode of a special lesson story, to be played after the turn.</summary>
        public class SpecialLessonAdvEventInfoObject : LessonAdvEventInfo.LessonAdvEventInfoObject;
    }
}

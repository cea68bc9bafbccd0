/*
 * Selects the rows of the master tables that share an owner, such as an event, a program or a
 * scout. The methods hand their table and the field to compare to Rows, which returns a new list;
 * the list may be changed freely, but its row objects are those of the table. Those built on
 * Rows.FindAll alone keep the table's order and give an empty list when nothing matches or the
 * table is missing. Those built on Rows.FindAllInOrder sort by a second field and can give null,
 * so their callers must check for it.
 */
using LoginBonuses = K7.Api.Mypage.Mypage.Response;

namespace K7.Game;

/// <summary>All rows that belong to something, in the order of their table or of the field that numbers them.</summary>
public static partial class SysMaster
{
    /// <summary>
    /// The argument is a bloom_group_id, not a card's number: the cards of one group come back
    /// together.
    /// </summary>
    public static List<MCardObject> GetBloomGroupCardObjectList(int bloomGroupId) =>
        Rows.FindAll(Instance.m_card, bloomGroupId, row => row.bloom_group_id);

    /// <summary>
    /// Takes the number of a boost, not of an event. The list is a fresh one, so it can go to
    /// GetBoostCardObject, which sorts what it is given.
    /// </summary>
    public static List<MEventBoostCardObject> GetBoostCardObjectList(int event_boost_id) =>
        Rows.FindAll(Instance.m_event_boost_card, event_boost_id, row => row.event_boost_id);

    public static List<MEventCheerPlaceObject> GetEventVoteCharaList(int event_id) =>
        Rows.FindAll(Instance.m_event_cheer_place, event_id, row => row.event_id);

    public static List<MEventAnniv2ndStageObject> GetEventAnniv2ndStageObjectList(int eventId) =>
        Rows.FindAll(Instance.m_event_anniv2nd_stage, eventId, row => row.event_id);

    public static List<MEventSdTalkObject> GetOutingSdTalkList(int event_id) =>
        Rows.FindAll(Instance.m_event_sd_talk, event_id, row => row.event_id);

    /// <summary>
    /// Compares original_event_id, so an event's stories are found by the event they first belonged
    /// to.
    /// </summary>
    public static List<MStoryEventObject> GetStoryEventObjectList(int eventId) =>
        Rows.FindAll(Instance.m_story_event, eventId, row => row.original_event_id);

    /// <summary>The program's lessons but for the tutorial's.</summary>
    public static List<MProgramLessonObject> GetProgramLessonObjectList(int program_id)
    {
        var lessons = Rows.FindAll(Instance.m_program_lesson, program_id, row => row.program_id);
        // The lesson is taken out of the tutorial's program only; a row with the same lesson_id
        // under another program stays.
        if (program_id == Sys.Tutorial_program_id)
            lessons.RemoveAll(row => row.lesson_id == Sys.Tutorial_lesson_id);
        return lessons;
    }

    public static List<MProgramLessonSpotObject> GetProgramLessonSpotObjectList(int program_id) =>
        Rows.FindAll(Instance.m_program_lesson_spot, program_id, row => row.program_id);

    public static List<MProgramPerformanceObject> GetProgramPerformanceObjectList(int program_id) =>
        Rows.FindAll(Instance.m_program_performance, program_id, row => row.program_id);

    public static List<MProgramOutingObject> GetProgramOutingObjectList(int program_id) =>
        Rows.FindAll(Instance.m_program_outing, program_id, row => row.program_id);

    // Nothing instead of an empty list when their table has no rows at all -------------------------------------------

    public static List<LoginBonuses.MLoginbonusLimited.MLoginbonusLimitedObject>? GetLoginbonusLimitedObject(int id) =>
        HomeReply?.m_loginbonus_limited is { Length: > 0 } rows ? Rows.FindAll(rows, id, row => row.loginbonus_limited_id) : null;

    /// <summary>
    /// Null means that the table has no rows at all, while an event_story_id without episodes gives
    /// an empty list. GetStoryEventEpisodeObjectListByEventId treats both alike.
    /// </summary>
    public static List<MStoryEventEpisodeObject>? GetStoryEventEpisodeObjectList(int event_story_id) => Rows.FindAllInOrder(
        Instance.m_story_event_episode, event_story_id, row => row.event_story_id, row => row.event_story_episode_id);

    public static List<MEventPointRewardObject>? GetEventPointRewardObjectList(int event_id) => Rows.FindAllInOrder(
        Instance.m_event_point_reward, event_id, row => row.event_id, row => row.event_point_reward_id);

    public static List<MEventPointLoopRewardObject>? GetEventPointLoopRewardObjectList(int event_id) => Rows.FindAllInOrder(
        Instance.m_event_point_loop_reward, event_id, row => row.event_id, row => row.event_point_loop_reward_id);

    public static List<MEventRankingRewardObject>? GetEventRankingRewardObjectList(int event_id) => Rows.FindAllInOrder(
        Instance.m_event_ranking_reward, event_id, row => row.event_id, row => row.event_ranking_reward_id);

    /// <summary>
    /// Sorted by decision_count and not by a row number, so the rows climb with the count: 30, 10,
    /// 20 come back as 10, 20, 30.
    /// </summary>
    public static List<MScoutDecisionObject>? GetScoutDecisionObjectList(int scout_id) => Rows.FindAllInOrder(
        Instance.m_scout_decision, scout_id, row => row.scout_id, row => row.decision_count);

    /// <summary>
    /// Null depends on the package table here, not on the voices. With packages loaded but no
    /// voices, FindAllInOrder gives null and the fallback makes it an empty list. The voices are
    /// sorted by character, and those of one character keep the table's order because OrderBy is
    /// stable.
    /// </summary>
    public static List<MVoiceObject>? GetVoiceObjectList(int voice_package_id) =>
        Instance.m_voice_package is { Length: > 0 }
            ? Rows.FindAllInOrder(Instance.m_voice, voice_package_id, row => row.voice_package_id, row => row.chara_id) ?? []
            : null;
}

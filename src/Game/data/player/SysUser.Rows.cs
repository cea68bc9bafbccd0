/*
 * Looks up single rows in the player's record by key and returns null when none matches. How it
 * searches depends on what is known of the array's order: a binary search where the rows already
 * ascend by the key, FindInOrder where they may first have to be put in order, and Rows.Find where
 * the key has several parts or no order is relied on. The lookups that take an array by reference
 * can change the record, so their order of rows is not fixed until they have run. Link skills,
 * event points and the acts of a program build on these methods.
 */
namespace K7.Game;

/// <summary>One row each, or nothing when the player has none.</summary>
public static partial class SysUser
{
    // By the number that the server sorts them by ---------------------------------------------------------------------

    public static UCardObject? GetCardObject(long cardNumber) =>
        Sys.GetBinarySearch(cardNumber, Instance.u_card, row => row.card_no);

    /// <summary>
    /// Searches by card_id, the number that SysMaster.GetCardObject takes, not by the card_no with
    /// which GetCardObject finds one card of the player.
    /// </summary>
    public static UCardAlbumObject? GetCardAlbumObject(int card_id) =>
        Sys.GetBinarySearch(card_id, Instance.u_card_album, row => row.card_id);

    /// <summary>
    /// The key is the bloom group, so neither a card_no nor a card_id finds the row.
    /// </summary>
    public static UCardIntimacyObject? GetUCardIntimacyObject(int bloom_group_id) =>
        Sys.GetBinarySearch(bloom_group_id, Instance.u_card_intimacy, row => row.bloom_group_id);

    public static UProgramObject? GetProgramObject(int program_id) =>
        Sys.GetBinarySearch(program_id, Instance.u_program, row => row.program_id);

    public static UTaskRookieObject? GetTaskRookieObject(int task_rookie_id) =>
        Sys.GetBinarySearch(task_rookie_id, Instance.u_task_rookie, row => row.task_rookie_id);

    public static UTitleObject? GetTitleObject(int title_id) =>
        Sys.GetBinarySearch(title_id, Instance.u_title, row => row.title_id);

    public static UVoiceObject? GetVoiceObject(int voice_id) =>
        Sys.GetBinarySearch(voice_id, Instance.u_voice, row => row.voice_id);

    /// <summary>
    /// Relies on u_scout_decision ascending by scout_id; GetScoutDecisionObjectList asks the same
    /// rows through Rows.Find.
    /// </summary>
    public static UScoutDecisionObject? GetScoutDecisionObject(int scout_id) =>
        Sys.GetBinarySearch(scout_id, Instance.u_scout_decision, row => row.scout_id);

    /// <summary>
    /// The event alone is the key. The result can go straight to the Get_TRA methods, which accept
    /// null for an event without a row.
    /// </summary>
    public static UEventTrainingCardObject? GetEventTrainingCardObject(int event_id) =>
        Sys.GetBinarySearch(event_id, Instance.u_event_training_card, row => row.event_id);

    // By a number that they may not come sorted by; they ascend by it afterwards ---------------------------------------

    public static UItemObject? GetItemObject(int item_id) =>
        Rows.FindInOrder(ref Instance.u_item, item_id, row => row.item_id);

    /// <summary>
    /// The array goes in by reference because the lookup may leave it in another order, so don't
    /// keep a position in u_task_daily across this call.
    /// </summary>
    public static UTaskDailyObject? GetTaskDailyObject(int task_daily_id) =>
        Rows.FindInOrder(ref Instance.u_task_daily, task_daily_id, row => row.task_daily_id);

    public static UTaskWeeklyObject? GetTaskWeeklyObject(int task_weekly_id) =>
        Rows.FindInOrder(ref Instance.u_task_weekly, task_weekly_id, row => row.task_weekly_id);

    public static UTaskLimitedObject? GetTaskLimitedObject(int task_limited_id) =>
        Rows.FindInOrder(ref Instance.u_task_limited, task_limited_id, row => row.task_limited_id);

    public static UExchangeObject? GetExchangeObject(int exchange_id) =>
        Rows.FindInOrder(ref Instance.u_exchange, exchange_id, row => row.exchange_id);

    public static UProductObject? GetProductObject(int product_id) =>
        Rows.FindInOrder(ref Instance.u_product, product_id, row => row.product_id);

    // By several numbers, or by one that they don't ascend by ----------------------------------------------------------

    public static UProductBonusObject? GetProductBonusObject(int product_id, uint product_bonus_id) =>
        Rows.Find(
            Rows.InOrder(ref Instance.u_product_bonus, row => row.product_id), (product_id, product_bonus_id),
            row => (row.product_id, (uint)row.product_bonus_id));

    /// <summary>
    /// Both numbers must match. GetNeedExp_2ndStory takes the last row of this array as the latest
    /// episode, so the order of the rows has a meaning and must not be changed for the sake of a
    /// faster search.
    /// </summary>
    public static UStoryEpisodeObject? GetStoryEpisodeObject(int act_id, int episode_id) =>
        Rows.Find(Instance.u_story_episode, (act_id, episode_id), row => (row.act_id, row.episode_id));

    /// <summary>
    /// act_id is compared with event_story_id here, not with an act of the main story.
    /// </summary>
    public static UStoryEventEpisodeObject? GetStoryEventEpisodeObject(int act_id, int episode_id) =>
        Rows.Find(Instance.u_story_event_episode, (act_id, episode_id), row => (row.event_story_id, row.event_story_episode_id));

    /// <summary>
    /// Finds the tutorial's lesson too, which GetProgramLessonObjectList leaves out.
    /// </summary>
    public static UProgramLessonObject? GetProgramLessonObject(int program_id, int lesson_id) =>
        Rows.Find(Instance.u_program_lesson, (program_id, lesson_id), row => (row.program_id, row.lesson_id));

    /// <summary>
    /// Finds the act whether or not it is on show; Get_currentOpen_id therefore tests showing_flag
    /// on the result itself.
    /// </summary>
    public static UProgramPerformanceObject? GetProgramPerformanceObject(int program_id, int performance_id) =>
        Rows.Find(Instance.u_program_performance, (program_id, performance_id), row => (row.program_id, row.performance_id));

    public static UProgramEtudeObject? GetProgramEtudeObject(int program_id, int etude_id) =>
        Rows.Find(Instance.u_program_etude, (program_id, etude_id), row => (row.program_id, row.etude_id));

    /// <summary>
    /// The overload with a bool as second argument picks the outing by date or type and comes here
    /// with the number of the closing one.
    /// </summary>
    public static UProgramOutingObject? GetProgramOutingObject(int program_id, int outing_id) =>
        Rows.Find(Instance.u_program_outing, (program_id, outing_id), row => (row.program_id, row.outing_id));

    /// <summary>
    /// Reads the same rows as EventRow, but without ordering them by event_id first.
    /// </summary>
    public static UEventObject? GetEventObject(int event_id) =>
        Rows.Find(Instance.u_event, event_id, row => row.event_id);

    public static UEventOutingSpotObject? GetEventOutingSpotObject(int event_id, int spot_id) =>
        Rows.Find(Instance.u_event_outing_spot, (event_id, spot_id), row => (row.event_id, row.spot_id));

    public static UEventAnniv2ndStageObject? GetEventAnniv2ndStageObject(int eventId, int charaId) =>
        Rows.Find(Instance.u_event_anniv2nd_stage, (eventId, charaId), row => (row.event_id, row.chara_id));

    /// <summary>
    /// Gives the player's own row with the cheer points; SysMaster.GetEventVoteChara gives the
    /// master row for the same pair of numbers.
    /// </summary>
    public static UEventCheerPlaceObject? GetEventVoteChara(int eventId_, int charaId_) =>
        Rows.Find(Instance.u_event_cheer_place, (eventId_, charaId_), row => (row.event_id, row.chara_id));

    public static UOriginalEventObject? GetOriginalEventObject(int original_event_id) =>
        Rows.Find(Instance.u_original_event, original_event_id, row => row.original_event_id);

    /// <summary>One row, whatever its name says.</summary>
    public static UScoutDecisionObject? GetScoutDecisionObjectList(int scout_id) =>
        Rows.Find(Instance.u_scout_decision, scout_id, row => row.scout_id);
}

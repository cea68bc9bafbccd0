/*
 * Carries a partial update of the player's data in nullable fields and holds no logic, so merging
 * is left to the code that reads it. Null is the only sign of "unchanged", which makes an empty
 * array a real value. Fields are matched to UserObject by name, so a rename has to be made in both
 * types.
 */
namespace K7.Api.Shared;

/// <summary>
/// What an operation changed of the player. A member that is set replaces the one of the same name in <see cref="UserObject"/>
/// whole; one that is null leaves it as it was.
/// </summary>
public sealed class ItemSaveInfoObject
{
    /// <summary>
    /// A single object is swapped as a unit too: its members aren't merged one by one with those
    /// held before.
    /// </summary>
    public UStatusObject? u_status;
    /// <summary>
    /// Rows aren't merged by key: if 40 are held and an array of 1 arrives, 1 is left.
    /// </summary>
    public UStoryEpisodeObject[]? u_story_episode;
    public UStoryBackstageEpisodeObject[]? u_story_backstage_episode;
    public UStoryCrossBackstageObject[]? u_story_cross_backstage;
    public UStoryProgramLessonEpisodeObject[]? u_story_program_lesson_episode;
    public UCharaObject[]? u_chara;
    public UCardObject[]? u_card;
    public UCardIntimacyObject[]? u_card_intimacy;
    public UCardAlbumObject[]? u_card_album;
    public UContinueObject? u_continue;
    public UProgramObject[]? u_program;
    public UProgramLessonObject[]? u_program_lesson;
    public UProgramPerformanceObject[]? u_program_performance;
    public UWorkspotObject[]? u_workspot;
    public UTaskRookieObject[]? u_task_rookie;
    public UTaskDailyObject[]? u_task_daily;
    public UTaskWeeklyObject[]? u_task_weekly;
    public UTaskLimitedObject[]? u_task_limited;
    /// <summary>
    /// Takes the place of the held list instead of adding to it; an empty array leaves no rows,
    /// while null keeps them all.
    /// </summary>
    public UItemObject[]? u_item;
    public UTitleObject[]? u_title;
    public UMusicObject[]? u_music;
    public UMypageAnnounceObject? u_mypage_announce;
    public UEventObject[]? u_event;
    public UStoryEventEpisodeObject[]? u_story_event_episode;
    public UProgramEtudeObject[]? u_program_etude;
    public UEventDudiduvSheetObject[]? u_event_dudiduv_sheet;
    public UProductBonusObject[]? u_product_bonus;
    public UProductObject[]? u_product;
    public UExchangeObject[]? u_exchange;
    public UOptionObject? u_option;
    public UCardMaterialObject[]? u_card_material;
    public UEventDudiduvObject[]? u_event_dudiduv;
    public UCheerPointObject[]? u_cheer_point;
    public UEventCheerPlaceObject[]? u_event_cheer_place;
    public UVoiceObject[]? u_voice;
    public UEventTrainingCardObject[]? u_event_training_card;
    public UEventOutingSpotObject[]? u_event_outing_spot;
    public UScoutExtendObject[]? u_scout_extend;
    public UProgramOutingObject[]? u_program_outing;
    public UScoutDecisionObject[]? u_scout_decision;
    public UOriginalEventObject[]? u_original_event;
    public UOriginalEventPointRewardObject[]? u_original_event_point_reward;
    /// <summary>
    /// Single object among arrays; null means no change here, so it can't express that a selection
    /// was removed.
    /// </summary>
    public UEventRevivalSelectObject? u_event_revival_select;
    public UStoryCampBackstageObject[]? u_story_camp_backstage;
    public UTrackPointObject[]? u_track_point;
    public UEventAnniv2ndStageObject[]? u_event_anniv2nd_stage;
}

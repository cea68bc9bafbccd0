namespace K7.Api.Master;

/// <summary>
/// The game's tables: every card, lesson, story, event and item there is. Where a comment says that a table ascends, look-ups
/// halve it, so it has to.
/// </summary>
public sealed class MasterObject
{
    public int basic_revision; // the client sends it back with every request
    public int low_revision_flag; // above 0: info/low changed since the client's copy
    public int event_revision_flag; // above 0: info/event changed since the client's copy
    public int manifesto_revision_flag; // above 0: the asset manifest changed
    public MProductObject[]? m_product;
    public MProductBonusObject[]? m_product_bonus;
    public MCharaObject[]? m_chara; // ascends by chara_id
    public MCardObject[]? m_card; // ascends by card_id
    public MSkillStarObject[]? m_skill_star; // ascends by skill_star_id
    public MSkillAdlibObject[]? m_skill_adlib; // ascends by skill_adlib_id
    public MCharaProfileObject[]? m_chara_profile;
    public MSkillLinkObject[]? m_skill_link; // ascends by skill_link_id
    public MMypageBannerObject[]? m_mypage_banner;
    public MEventBannerObject[]? m_event_banner;
    public MStoryActObject[]? m_story_act; // ascends by act_id
    public MStoryEpisodeObject[]? m_story_episode;
    public MIllustAlbumObject[]? m_illust_album; // ascends by illust_album_id
    public MStoryBackstageObject[]? m_story_backstage;
    public MStoryBackstageEpisodeObject[]? m_story_backstage_episode;
    public MStoryCrossBackstageObject[]? m_story_cross_backstage;
    public MStoryEventObject[]? m_story_event; // ascends by event_story_id
    public MStoryEventEpisodeObject[]? m_story_event_episode;
    public MStoryCampBackstageObject[]? m_story_camp_backstage;
    public MProgramObject[]? m_program; // ascends by program_id
    public MProgramLessonObject[]? m_program_lesson;
    public MProgramLessonMissionObject[]? m_program_lesson_mission;
    public MProgramLessonSpotObject[]? m_program_lesson_spot;
    public MStoryProgramLessonEpisodeObject[]? m_story_program_lesson_episode;
    public MProgramPerformanceObject[]? m_program_performance;
    public MSkillLinkSpecialObject[]? m_skill_link_special; // ascends by skill_link_special_id
    public MProgramTheaterObject[]? m_program_theater; // ascends by program_id and theater_id
    public MWorkspotObject[]? m_workspot;
    public MScoutObject[]? m_scout;
    public MItemObject[]? m_item; // ascends by item_id
    public MTitleObject[]? m_title; // ascends by title_id
    public MMusicObject[]? m_music; // ascends by music_id
    public MTaskRookieObject[]? m_task_rookie; // ascends by task_rookie_id and task_rookie_type
    public MTaskDailyObject[]? m_task_daily; // ascends by task_daily_id
    public MTaskWeeklyObject[]? m_task_weekly; // ascends by task_weekly_id
    public MTaskLimitedTermObject? m_task_limited_term;
    public MTaskLimitedObject[]? m_task_limited; // ascends by task_limited_id
    public MPlayerRankObject[]? m_player_rank; // ascends by player_rank
    public MCampaignObject[]? m_campaign;
    public MEventObject[]? m_event; // ascends by event_id and event_type
    public MEventBoostCardObject[]? m_event_boost_card;
    public MEventCardLevelObject[]? m_event_card_level;
    public MEventCardStarObject[]? m_event_card_star;
    public MEventCardSpecialtrainingObject[]? m_event_card_specialtraining;
    public MEventPointRewardObject[]? m_event_point_reward;
    public MEventPointLoopRewardObject[]? m_event_point_loop_reward;
    public MEventRankingRewardObject[]? m_event_ranking_reward;
    public MTitleBackgroundObject[]? m_title_background;
    public MProgramEtudeObject[]? m_program_etude;
    public MEventDudiduvObject[]? m_event_dudiduv;
    public MEventDudiduvSheetObject[]? m_event_dudiduv_sheet;
    public MExchangeObject[]? m_exchange; // ascends by exchange_id
    public MEtudeEmotionObject[]? m_etude_emotion;
    public MVoiceObject[]? m_voice;
    public MVoicePackageObject[]? m_voice_package;
    public MEmergencyFlagObject? m_emergency_flag;
    public MOptionBackgroundObject[]? m_option_background;
    public MEventCheerPlaceObject[]? m_event_cheer_place;
    public MEventSdTalkObject[]? m_event_sd_talk;
    public MEventOutingSpotObject[]? m_event_outing_spot;
    public MBlogObject[]? m_blog;
    public MProgramOutingObject[]? m_program_outing;
    public MStoryOpenObject[]? m_story_open;
    public MScoutDecisionObject[]? m_scout_decision;
    public MEventRevivalObject[]? m_event_revival; // ascends by event_id
    public MScoutFreeObject[]? m_scout_free;
    public MBloomGroupUltimateLimitedObject[]? m_bloom_group_ultimate_limited;
    public MEventAnniv2ndStageObject[]? m_event_anniv2nd_stage;
}

namespace K7.Api.User;

/// <summary>
/// Everything the server knows about the player. The client keeps one, replaced by api/info/basic and brought up to date by every
/// later reply.
/// </summary>
public sealed class UserObject
{
    public uint player_id; // names the player in requests; known to others only by public_id
    public uint public_id; // shown, and searched for by others
    public string? player_name;
    public string? heroine_name; // the player's character in the story
    public string? birthday; // year-month-day in digits, such as 1999-04-01; null until given
    public string? self_introduction;
    public int title_id; // first title worn
    public int? title_id2; // second title worn; null for none
    public int task_rookie_banner_type; // unused
    public int main_tutorial_id; // step of the main tutorial, TutorialMainDef.ID
    public int main_tutorial_clear_flag; // 1 once the main tutorial is finished, else 0
    public long scene_tutorial_id; // bit n set: the screen tutorial n (TutorialSubDef.ScreenType) was shown
    public string? crypted_external_id; // unused
    public string? iv; // unused
    public string? in_date; // when the player registered
    public string? transfer_code; // current handover code
    public int clear_section_id; // last part of the main story the player has finished
    public int open_id_state; // backup through a sign-in service, Sys.BackupStatus
    public int card_storage_count; // unused
    public UStatusObject? u_status;
    public UStoryEpisodeObject[]? u_story_episode; // main-story episodes open to the player; the last row is the latest
    public UStoryBackstageEpisodeObject[]? u_story_backstage_episode; // backstage-story episodes open to the player
    public UStoryCrossBackstageObject[]? u_story_cross_backstage; // cross backstage stories
    public UStoryProgramLessonEpisodeObject[]? u_story_program_lesson_episode; // lesson episodes opened
    public UStoryCampBackstageObject[]? u_story_camp_backstage; // camp backstage stories
    public UCharaObject[]? u_chara; // characters in the troupe
    public UCardObject[]? u_card; // player's cards, ascending by card_no
    public UCardIntimacyObject[]? u_card_intimacy; // intimacy per bloom group, ascending by bloom_group_id
    public UCardAlbumObject[]? u_card_album; // album entries, ascending by card_id
    public UDeckLessonObject[]? u_deck_lesson;
    public UDeckPerformanceObject[]? u_deck_performance;
    public UDeckBattleObject[]? u_deck_battle;
    public UDeckFavoriteObject[]? u_deck_favorite; // favourite deck
    public UDeckWorkspotObject[]? u_deck_workspot; // the pair that goes to work
    public UDeckTheaterObject[]? u_deck_theater; // theatergoing decks
    public UContinueObject? u_continue; // lesson left in progress
    public UProgramObject[]? u_program; // programs open to the player, ascending by program_id
    public UProgramLessonObject[]? u_program_lesson; // lesson progress
    public UProgramPerformanceObject[]? u_program_performance; // performance progress
    public UWorkspotObject[]? u_workspot; // work spots open to the player
    public UWorkspotCharaObject[]? u_workspot_chara; // characters who worked at a spot
    public UItemObject[]? u_item; // items held
    public UTitleObject[]? u_title; // titles obtained, ascending by title_id
    public UMusicObject[]? u_music; // music unlocked, ascending by music_id
    public UTaskRookieObject[]? u_task_rookie; // rookie missions, ascending by task_rookie_id
    public UTaskDailyObject[]? u_task_daily; // daily missions
    public UTaskWeeklyObject[]? u_task_weekly; // weekly missions
    public UTaskLimitedObject[]? u_task_limited; // limited missions
    public UMypageAnnounceObject? u_mypage_announce; // home-screen notices
    public UIllustAlbumObject[]? u_illust_album; // illustrations unlocked
    public UScoutLimitedObject[]? u_scout_limited; // limited scout draws used
    public UScoutHistoryObject[]? u_scout_history; // scout draw history
    public UBoxObject[]? u_box; // present box contents
    public UBoxHistoryObject[]? u_box_history; // present box history
    public UProductBonusObject[]? u_product_bonus; // purchase bonuses received
    public UProductObject[]? u_product; // products bought
    public UExchangeObject[]? u_exchange; // exchange-shop counts
    public UOptionObject? u_option; // server-kept options
    public UCardMaterialObject[]? u_card_material; // material cards held by count
    public UEventDudiduvObject[]? u_event_dudiduv; // event gacha boxes
    public UCheerPointObject[]? u_cheer_point; // cheer points held per vote event
    public UEventCheerPlaceObject[]? u_event_cheer_place; // cheers given per character in vote events
    public UVoiceObject[]? u_voice; // voices unlocked, ascending by voice_id
    public UEventTrainingCardObject[]? u_event_training_card; // camp-event training cards, ascending by event_id
    public UEventOutingSpotObject[]? u_event_outing_spot;
    public UScoutExtendObject[]? u_scout_extend; // scouts extended for the player
    public UProgramOutingObject[]? u_program_outing; // outing progress
    public UScoutDecisionObject[]? u_scout_decision; // decision-scout counters, ascending by scout_id
    public UEventRevivalSelectObject? u_event_revival_select; // the revival event chosen
    public UOriginalEventObject[]? u_original_event; // original events the player joined
    public UOriginalEventPointRewardObject[]? u_original_event_point_reward; // point rewards of original events received
    public UTrackPointObject[]? u_track_point; // track points held per anniversary event
    public UEventAnniv2ndStageObject[]? u_event_anniv2nd_stage; // track points given per character stage
    public UEventObject[]? u_event; // event points per event
    public UStoryEventEpisodeObject[]? u_story_event_episode; // event-story episodes open to the player
    public UProgramEtudeObject[]? u_program_etude; // etude progress
    public UEventDudiduvSheetObject[]? u_event_dudiduv_sheet; // event gacha prizes drawn
}

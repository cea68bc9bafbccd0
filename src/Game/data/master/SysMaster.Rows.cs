/*
 * Looks up single rows by key in three ways, chosen by how a table is sorted. The first group
 * gives Sys.GetBinarySearch a key that the rows ascend by, apart from the banners. The second goes
 * through the table with Rows.Find or a loop, and the third also reports a miss through Expect.
 * Tables come from Instance, those of login bonuses from HomeReply, and both are read anew at each
 * call, so no result is kept here. A binary search over rows that do not ascend by its key can
 * miss a row that is there, so check the order before changing a method's way of searching.
 */
using LoginBonuses = K7.Api.Mypage.Mypage.Response;

namespace K7.Game;

/// <summary>One row each, or nothing when there is none.</summary>
public static partial class SysMaster
{
    // By the number that the table ascends by -------------------------------------------------------------------------

    public static MCardObject? GetCardObject(int card_id) =>
        Sys.GetBinarySearch(card_id, Instance.m_card, row => row.card_id);

    public static MCharaObject? GetCharaObject(int chara_id) =>
        Sys.GetBinarySearch(chara_id, Instance.m_chara, row => row.chara_id);

    /// <summary>
    /// Takes only the chara_id from the card, so the result is null when the card names a character
    /// that the table lacks.
    /// </summary>
    public static MCharaObject? GetCharaObject(MCardObject card) => GetCharaObject(card.chara_id);

    /// <summary>
    /// Two searches in a row, card first and then its character. A gap in either table gives the
    /// same null, so a caller cannot tell which one failed.
    /// </summary>
    public static MCharaObject? GetCharaObjectFromCardID(int card_id) =>
        GetCardObject(card_id) is { } card ? GetCharaObject(card) : null;

    public static MItemObject? GetItemObject(int item_id) =>
        Sys.GetBinarySearch(item_id, Instance.m_item, row => row.item_id);

    public static MSkillStarObject? GetSkillStarObject(int skill_star_id) =>
        Sys.GetBinarySearch(skill_star_id, Instance.m_skill_star, row => row.skill_star_id);

    /// <summary>
    /// GetAdlibSkillSet passes 0 for an unknown card or one without this skill and takes null to
    /// mean that there is none. A row numbered 0 would break that.
    /// </summary>
    public static MSkillAdlibObject? GetSkillAdlibObject(int skill_adlib_id) =>
        Sys.GetBinarySearch(skill_adlib_id, Instance.m_skill_adlib, row => row.skill_adlib_id);

    public static MSkillLinkObject? GetSkillLinkObject(int skill_link_id) =>
        Sys.GetBinarySearch(skill_link_id, Instance.m_skill_link, row => row.skill_link_id);

    public static MSkillLinkSpecialObject? GetSkillLinkSpecialObject(int skill_link_special_id) =>
        Sys.GetBinarySearch(skill_link_special_id, Instance.m_skill_link_special, row => row.skill_link_special_id);

    /// <summary>
    /// Takes the event's own number. GetEventObject takes a program's number, also an int, so
    /// mixing the two up compiles and finds a wrong event or none.
    /// </summary>
    public static MEventObject? GetEventObjectPassEventId(int event_id) =>
        Sys.GetBinarySearch(event_id, Instance.m_event, row => row.event_id);

    /// <summary>
    /// The key is the number of the event's story, not of the event. Its episodes are in another
    /// table, which GetStoryEventEpisodeObject asks by the same number.
    /// </summary>
    public static MStoryEventObject? GetStoryEventObject(int event_story_id) =>
        Sys.GetBinarySearch(event_story_id, Instance.m_story_event, row => row.event_story_id);

    /// <summary>Banners come in the order in which they are shown, not by number.</summary>
    public static MMypageBannerObject? GetBannerObject(int banner_id) =>
        Array.Find(Instance.m_mypage_banner ?? [], row => row.banner_id == banner_id);

    public static MStoryActObject? GetStoryActObject(int act_id) =>
        Sys.GetBinarySearch(act_id, Instance.m_story_act, row => row.act_id);

    public static MIllustAlbumObject? GetIllustAlbumObject(int illust_album_id) =>
        Sys.GetBinarySearch(illust_album_id, Instance.m_illust_album, row => row.illust_album_id);

    /// <summary>
    /// Searches by the story's own number, by which the table ascends. The variant ending in 02
    /// asks the same table by character and has to go through it.
    /// </summary>
    public static MStoryBackstageObject? GetStoryBackstageObject_01(int backstage_id) =>
        Sys.GetBinarySearch(backstage_id, Instance.m_story_backstage, row => row.backstage_id);

    /// <summary>Any episode of the story.</summary>
    public static MStoryBackstageEpisodeObject? GetStoryBackstageEpisodeObject_01(int backstage_id) =>
        Sys.GetBinarySearch(backstage_id, Instance.m_story_backstage_episode, row => row.backstage_id);

    public static MStoryCrossBackstageObject? GetStoryCrossBackstageObject(int cross_backstage_id) =>
        Sys.GetBinarySearch(cross_backstage_id, Instance.m_story_cross_backstage, row => row.cross_backstage_id);

    public static MProgramObject? GetProgramObject(int program_id) =>
        Sys.GetBinarySearch(program_id, Instance.m_program, row => row.program_id);

    /// <summary>
    /// Should several rows share a program, the search may stop at any of them.
    /// GetProgramTheaterObject_02 asks by theater instead.
    /// </summary>
    public static MProgramTheaterObject? GetProgramTheaterObject_01(int program_id) =>
        Sys.GetBinarySearch(program_id, Instance.m_program_theater, row => row.program_id);

    /// <summary>Any spot of the area.</summary>
    public static MWorkspotObject? GetWorkspotObject(int workarea_id) =>
        Sys.GetBinarySearch(workarea_id, Instance.m_workspot, row => row.workarea_id);

    public static MTitleObject? GetTitleObject(int title_id) =>
        Sys.GetBinarySearch(title_id, Instance.m_title, row => row.title_id);

    public static MMusicObject? GetMusicObject(int music_id) =>
        Sys.GetBinarySearch(music_id, Instance.m_music, row => row.music_id);

    public static MTaskRookieObject? GetTaskRookieObject_01(int task_rookie_id) =>
        Sys.GetBinarySearch(task_rookie_id, Instance.m_task_rookie, row => row.task_rookie_id);

    public static MTaskDailyObject? GetTaskDailyObject(int task_daily_id) =>
        Sys.GetBinarySearch(task_daily_id, Instance.m_task_daily, row => row.task_daily_id);

    public static MTaskWeeklyObject? GetTaskWeeklyObject(int task_weekly_id) =>
        Sys.GetBinarySearch(task_weekly_id, Instance.m_task_weekly, row => row.task_weekly_id);

    public static MTaskLimitedObject? GetTaskLimitedObject(int task_limited_id) =>
        Sys.GetBinarySearch(task_limited_id, Instance.m_task_limited, row => row.task_limited_id);

    /// <summary>
    /// The rank itself is the key. For a rank beyond the table the result is null, which
    /// FrinedCountMax turns into a limit of 0.
    /// </summary>
    public static MPlayerRankObject? GetPlayerRankObject(int player_rank) =>
        Sys.GetBinarySearch(player_rank, Instance.m_player_rank, row => row.player_rank);

    public static MExchangeObject? GetExchangeObject(int exchange_id) =>
        Sys.GetBinarySearch(exchange_id, Instance.m_exchange, row => row.exchange_id);

    /// <summary>
    /// This table comes with the home screen's reply and not with the master data, so there is no
    /// row to find before the first such reply.
    /// </summary>
    public static LoginBonuses.MLoginbonus.MLoginbonusObject? GetLoginbonusObject(int login_normal_count) =>
        Sys.GetBinarySearch(login_normal_count, HomeReply?.m_loginbonus, row => row.login_normal_count);

    public static LoginBonuses.MLoginbonusRookie.MLoginbonusRookieObject? GetLoginbonusRookieObject(int login_normal_count) =>
        Sys.GetBinarySearch(login_normal_count, HomeReply?.m_loginbonus_rookie, row => row.login_normal_count);

    /// <summary>
    /// Finds a row only when just_num equals the count exactly. GetJustNearestMoreThan also accepts
    /// a later one.
    /// </summary>
    public static LoginBonuses.MLoginbonusJust.MLoginbonusJustObject? GetLoginbonusJustObject(int loginCount) =>
        Sys.GetBinarySearch(loginCount, HomeReply?.m_loginbonus_just, row => row.just_num);

    // By something else. The tables need not ascend by it -------------------------------------------------------------

    /// <summary>The event that lesson points count for, if one runs.</summary>
    public static MEventObject? GetPetitEventObject() =>
        Rows.Find(Instance.m_event, (int)EventKind.Petit, row => row.event_type);

    /// <summary>The event that the program belongs to. <see cref="GetEventObjectPassEventId"/> takes an event's number.</summary>
    public static MEventObject? GetEventObject(int program_id) =>
        Rows.Find(Instance.m_event, program_id, row => row.program_id);

    /// <summary>
    /// The key goes in beside a lambda that captures nothing, so a call needs no new closure. Keep
    /// it so when adding look-ups, since the class promises not to allocate.
    /// </summary>
    public static MEventRevivalObject? GetEventRevivalObject(int event_id) =>
        Rows.Find(Instance.m_event_revival, event_id, row => row.event_id);

    /// <summary>
    /// Gives one row even if the character has several stories.
    /// </summary>
    public static MStoryBackstageObject? GetStoryBackstageObject_02(int chara_id) =>
        Rows.Find(Instance.m_story_backstage, chara_id, row => row.chara_id);

    public static MStoryBackstageEpisodeObject? GetStoryBackstageEpisodeObject_02(int card_id) =>
        Rows.Find(Instance.m_story_backstage_episode, card_id, row => row.card_id);

    public static MProgramTheaterObject? GetProgramTheaterObject_02(int theater_id) =>
        Rows.Find(Instance.m_program_theater, theater_id, row => row.theater_id);

    public static MTaskRookieObject? GetTaskRookieObject_02(int task_rookie_type) =>
        Rows.Find(Instance.m_task_rookie, task_rookie_type, row => row.task_rookie_type);

    public static MScoutObject? GetScoutObject(int scout_id) =>
        Rows.Find(Instance.m_scout, scout_id, row => row.scout_id);

    public static MScoutFreeObject? GetScoutFreeObject(int scout_id) =>
        Rows.Find(Instance.m_scout_free, scout_id, row => row.scout_id);

    /// <summary>The row after the episode, whatever its act: the table is in the order of the story.</summary>
    public static MStoryEpisodeObject? GetNextStoryEpisodeObject(int act_id, int episode_id)
    {
        // A table that has not come counts as empty, so the loop does not run and the answer is
        // null.
        var rows = Instance.m_story_episode ?? [];
        // Starts at 1 because each step compares the row before and returns the current one. With
        // the episodes (1,1), (1,2), (2,1), asking for (1,2) matches at i = 2 and gives (2,1), the
        // first episode of the next act.
        for (var i = 1; i < rows.Length; i++)
            if (rows[i - 1].act_id == act_id && rows[i - 1].episode_id == episode_id)
                return rows[i];
        // Reached both for the last episode and for one that is not in the table; callers get null
        // either way.
        return null;
    }

    /// <summary>The next reward for a round number of login days, today's included.</summary>
    public static LoginBonuses.MLoginbonusJust.MLoginbonusJustObject? GetJustNearestMoreThan(int loginCount)
    {
        // Takes the first row that is large enough, which is the nearest only because the rows
        // ascend by just_num, as GetLoginbonusJustObject requires too. With rewards at 10, 20 and
        // 30, a count of 10 gives 10, 11 gives 20, and 31 gives null.
        foreach (var row in HomeReply?.m_loginbonus_just ?? [])
            if (row.just_num >= loginCount)
                return row;
        return null;
    }

    /// <summary>
    /// The cast makes the key a long, so that the comparison with the row's product_id is done in
    /// that type.
    /// </summary>
    public static MProductObject? GetProductObject(int product_id) =>
        Rows.Find(Instance.m_product, (long)product_id, row => row.product_id);

    public static MProductBonusObject? GetProductBonusObject(int product_id) =>
        Rows.Find(Instance.m_product_bonus, (long)product_id, row => row.product_id);

    /// <summary>
    /// All three numbers must match. They are all int, so the two tuples must list them in the same
    /// order; swapped ones would still compile and find wrong rows.
    /// </summary>
    public static MCharaProfileObject? GetCharaProfileObject(int chara_id, int section_id, int profile_id) =>
        Rows.Find(
            Instance.m_chara_profile, (chara_id, section_id, profile_id), row => (row.chara_id, row.section_id, row.profile_id));

    public static MStoryEpisodeObject? GetStoryEpisodeObject(int act_id, int episode_id) =>
        Rows.Find(Instance.m_story_episode, (act_id, episode_id), row => (row.act_id, row.episode_id));

    /// <summary>
    /// The parameters are named as for the main story, but act_id is compared with event_story_id
    /// and episode_id with event_story_episode_id.
    /// </summary>
    public static MStoryEventEpisodeObject? GetStoryEventEpisodeObject(int act_id, int episode_id) =>
        Rows.Find(Instance.m_story_event_episode, (act_id, episode_id), row => (row.event_story_id, row.event_story_episode_id));

    public static MStoryProgramLessonEpisodeObject? GetStoryProgramLessonEpisodeObject(
        int program_id, int lesson_id, int lesson_episode_id) =>
        Rows.Find(
            Instance.m_story_program_lesson_episode,
            (program_id, lesson_id, lesson_episode_id),
            row => (row.program_id, row.lesson_id, row.lesson_episode_id));

    public static MEventAnniv2ndStageObject? GetEventAnniv2ndStageObject(int eventId, int charaId) =>
        Rows.Find(Instance.m_event_anniv2nd_stage, (eventId, charaId), row => (row.event_id, row.chara_id));

    public static MProgramLessonObject? GetProgramLessonObject(int program_id, int lesson_id) =>
        Rows.Find(Instance.m_program_lesson, (program_id, lesson_id), row => (row.program_id, row.lesson_id));

    /// <summary>The tutorial's lesson, which <see cref="GetProgramLessonObjectList"/> leaves out.</summary>
    public static MProgramLessonObject? GeTTutorialtProgramLessonObjectList() =>
        GetProgramLessonObject(Sys.Tutorial_program_id, Sys.Tutorial_lesson_id);

    public static MProgramLessonMissionObject? GetProgramLessonMissionObject(int program_id, int lesson_id, int mission_id) =>
        Rows.Find(
            Instance.m_program_lesson_mission,
            (program_id, lesson_id, mission_id),
            row => (row.program_id, row.lesson_id, row.mission_id));

    /// <summary>
    /// Asks by lesson, while GetProgramLessonSpotObjectBySpotId asks the same table by spot. Both
    /// second arguments are plain int, so take care which number is at hand.
    /// </summary>
    public static MProgramLessonSpotObject? GetProgramLessonSpotObject(int program_id, int lesson_id) =>
        Rows.Find(Instance.m_program_lesson_spot, (program_id, lesson_id), row => (row.program_id, row.lesson_id));

    /// <summary>
    /// If several lessons of the program share the spot, only one of their rows comes back.
    /// </summary>
    public static MProgramLessonSpotObject? GetProgramLessonSpotObjectBySpotId(int program_id, int spot_id) =>
        Rows.Find(Instance.m_program_lesson_spot, (program_id, spot_id), row => (row.program_id, row.spot_id));

    public static MProgramPerformanceObject? GetProgramPerformanceObject(int program_id, int performance_id) =>
        Rows.Find(Instance.m_program_performance, (program_id, performance_id), row => (row.program_id, row.performance_id));

    public static MProgramEtudeObject? GetMProgramEtudeObject(int program_id, int etude_id) =>
        Rows.Find(Instance.m_program_etude, (program_id, etude_id), row => (row.program_id, row.etude_id));

    public static MProgramOutingObject? GetProgramOutingObject(int program_id, int outing_id) =>
        Rows.Find(Instance.m_program_outing, (program_id, outing_id), row => (row.program_id, row.outing_id));

    // What somebody relies on. A gap in these tables is told ----------------------------------------------------------

    public static MOptionBackgroundObject? GetOptionBackgroundObject(int prefab_id) =>
        Expect(
            Instance.m_option_background,
            Rows.Find(Instance.m_option_background, prefab_id, row => row.prefab_id),
            "[SysMaster] There is no m_option_background with this prefab_id.");

    /// <summary>
    /// A voice missing from a filled table is reported and still comes back as null, so callers
    /// have to handle null all the same.
    /// </summary>
    public static MVoiceObject? GetVoiceObject(int voice_id) =>
        Expect(
            Instance.m_voice,
            Rows.Find(Instance.m_voice, voice_id, row => row.voice_id),
            "[SysMaster] There is no m_voice with this voice_id.");

    public static MVoicePackageObject? GetVoicePackageObject(int voice_package_id) =>
        Expect(
            Instance.m_voice_package,
            Rows.Find(Instance.m_voice_package, voice_package_id, row => row.voice_package_id),
            "[SysMaster] There is no m_voice_package with this voice_package_id.");

    /// <summary>
    /// Passes the found row through unchanged and only adds the report. The table comes along as
    /// well, because the row alone cannot show whether there was anything to search.
    /// </summary>
    private static T? Expect<T>(T[]? rows, T? found, string gap) where T : class
    {
        // The condition fails only when the table has rows and none matched. With three rows and
        // no match, gap is reported; with a null or empty table the miss stays silent, as nothing
        // could have been found yet.
        App.Assert(found is not null || rows is not { Length: > 0 }, gap);
        return found;
    }
}

/*
 * Turns the row of an event's training card into gauge fills and into texts that say how much the
 * next step still takes. It follows three counts: unit points towards levels, cut-ins towards
 * special training, and cleared performances towards star levels. The thresholds come from
 * SysMaster and are running totals, so what is missing is the next threshold minus the player's
 * count. The caller passes the level, while the special training step and the star level are read
 * from the row.
 */
using Id = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>What an event's training card has reached and what it still needs, on gauges and in words.</summary>
public static partial class SysUser
{
    /// <summary>
    /// The level passed in must fit the points, because Fill does not clamp. If level 3 takes 300
    /// points and level 4 takes 500, a card with 350 gives (350 - 300) / (500 - 300) = 0.25. The
    /// last level gives 0, not 1.
    /// </summary>
    public static float Get_TRA_Level_fillAmount(
        int m_now_level, int m_max_level, int event_id, UEventTrainingCardObject? u_traininig_card) =>
        m_now_level == m_max_level || u_traininig_card is null
            ? 0
            : Fill(u_traininig_card.unit_get_point, LevelPoint(event_id, m_now_level), LevelPoint(event_id, m_now_level + 1));

    public static string Get_TRA_Level_string(
        int m_now_level, int m_max_level, int event_id, UEventTrainingCardObject? u_traininig_card) =>
        LevelText(m_now_level, m_max_level, event_id, u_traininig_card, Id.Di_GainText05, Id.Di_GainText02);

    public static string Get_TRA_Level_string_Digest(
        int m_now_level, int m_max_level, int event_id, UEventTrainingCardObject? u_traininig_card) =>
        LevelText(m_now_level, m_max_level, event_id, u_traininig_card, Id.Di_Dialog_Result_Text09, Id.Di_Dialog_Result_Text11);

    /// <summary>
    /// If step 1 takes 10 cut-ins and step 2 takes 30, a card at step 1 with 15 gives (15 - 10) /
    /// (30 - 10) = 0.25.
    /// </summary>
    public static float Get_TRA_SpecialTra_fillAmount(UEventTrainingCardObject? u_traininig_card)
    {
        if (u_traininig_card is not { specialtraining: var step } card)
            return 0;
        // The last step is settled first, since it has no next threshold to measure against. Step
        // 0 starts from 0 without asking the master data.
        return step == Sys.SpecialtrainingMax
            ? 1
            : Fill(card.cutin_count, step == 0 ? 0 : CutIns(card, step), CutIns(card, step + 1));
    }

    public static string Get_TRA_SpecialTra_string(UEventTrainingCardObject? u_traininig_card) =>
        SpecialtrainingText(u_traininig_card, Id.Di_GainText06, Id.Di_GainText03);

    public static string Get_TRA_SpecialTra_string_Lesson(UEventTrainingCardObject? u_traininig_card) =>
        SpecialtrainingText(u_traininig_card, Id.Di_Dialog_Result_Text03, Id.Di_Dialog_Result_Text02);

    public static string Get_TRA_Star_string(UEventTrainingCardObject? u_traininig_card) =>
        StarText(u_traininig_card, Id.Di_GainText07, Id.Di_GainText04);

    public static string Get_TRA_Star_string_Digest(UEventTrainingCardObject? u_traininig_card) =>
        StarText(u_traininig_card, Id.Di_Dialog_Result_Text10, Id.Di_Dialog_Result_Text12);

    /// <summary>
    /// Without a row the count starts at the current level's threshold, so the text names the whole
    /// step: with 300 and 500 points, 200. The level is tested first, so a full one needs no row.
    /// </summary>
    private static string LevelText(int now, int max, int event_id, UEventTrainingCardObject? card, Id full, Id missing) =>
        now == max
            ? SysString.GetDialog(full)
            : Missing(missing, LevelPoint(event_id, now + 1) - (card?.unit_get_point ?? LevelPoint(event_id, now)));

    /// <summary>
    /// Unlike LevelText, this gives an empty text without a row, as the step itself is read from
    /// it.
    /// </summary>
    private static string SpecialtrainingText(UEventTrainingCardObject? card, Id full, Id missing) =>
        card is null ? "" : card.specialtraining == Sys.SpecialtrainingMax
            ? SysString.GetDialog(full)
            : Missing(missing, CutIns(card, card.specialtraining + 1) - card.cutin_count);

    private static string StarText(UEventTrainingCardObject? card, Id full, Id missing) =>
        card is null ? "" : card.star_level == Sys.StarSkillLevelMax
            ? SysString.GetDialog(full)
            : Missing(missing, Performances(card, card.star_level + 1) - card.performance_clear_count);

    private static string Missing(Id text, long count) => SysString.Format(SysString.GetDialog(text), count);

    // What each step takes in all ---------------------------------------------------------------------------------------

    private static long LevelPoint(int event_id, int level) => SysMaster.GetEventCardLevelObject(event_id, level)?.point ?? 0;

    /// <summary>
    /// A step without a master row counts as 0.
    /// </summary>
    private static int CutIns(UEventTrainingCardObject card, int step) =>
        SysMaster.GetEventCardSpecialtrainingObject(card.event_id, step)?.count ?? 0;

    private static int Performances(UEventTrainingCardObject card, int star) =>
        SysMaster.GetEventCardSkillLevelObject(card.event_id, star)?.count ?? 0;
}

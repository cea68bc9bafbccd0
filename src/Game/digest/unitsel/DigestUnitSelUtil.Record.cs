using Info = K7.Game.DigestData.Info;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

// Fills an act's record from the world's row for it and the player's. An act that isn't on show is a fatal error.
public static partial class DigestUnitSelUtil
{
    /// <summary>The revivals share one program, whose event is the one that the player has chosen.</summary>
    public static MEventObject? EventOf(DigestData.BasicInfo act) => act.programType == (int)Sys.ProgramType.EventRevival
        ? SysMaster.GetEventObjectPassEventId(SysUser.Instance.u_event_revival_select?.event_id ?? 0)
        : SysMaster.GetEventObject(act.programId);

    public static void SetDigestData(Info data, int program_id, int performance_id)
    {
        var (kind, own) = (
            SysMaster.GetProgramPerformanceObject(program_id, performance_id),
            SysUser.GetProgramPerformanceObject(program_id, performance_id));
        if (kind is null || own is not { showing_flag: not 0 })
        {
            App.LogFatal($"[programId][{program_id}][performanceId][{performance_id}]" + (
                kind is null ? "_mProgramPerformanceObject is null"
                : own is null ? "SysUser.GetProgramPerformanceObject is null"
                : "showing_flag is false"));
            return;
        }
        SetAct(data, performance_id, kind.performance_name_id, own.attr_type, own.performance_level, kind.max_performance_level);
        SetStage(data, kind.card_id, kind.performance_type, kind.team_type, own.need_satisfy_point, own.performed_satisfy_point);
        if (SetEvent(data, own.performance_limited_date) is { } running)
        {
            data.EventInfo.bossType = kind.boss_type;
            if (data.BasicInfo.IsEventCamp())
            {
                KeepTrainingCard(data.Digest.CampInfo.beforeCardObject, SysUser.GetEventTrainingCardObject(running.event_id));
                data.Digest.CampInfo.addPerformanceLevelFlag = AddLevels(data, kind.add_performance_level);
            }
            if (data.BasicInfo.IsEventAnniv())
                data.anniv.EventInfo.eventAnnivBefore = SysUser.GetTrackEventPoint(running.event_id);
        }
        SetLevelLabel(data.BasicInfo, TextId.Dg_CurrentDigest);
    }

    public static void SetEtudeData(Info data, int program_id, int etude_id)
    {
        var (kind, own) =
            (SysMaster.GetMProgramEtudeObject(program_id, etude_id), SysUser.GetProgramEtudeObject(program_id, etude_id));
        if (kind is null || own is not { showing_flag: not 0 })
        {
            App.LogFatal($"{Sys.GetLastScene}[programId][{program_id}]" + (
                kind is null ? "m_mProgramEtudeObject is null"
                : own is null ? $"[etudeId][{etude_id}]SysUser.GetProgramEtudeObject is null"
                : $"[etudeId][{etude_id}]showing_flag is false"));
            return;
        }
        SetAct(data, etude_id, kind.etude_name_id, own.attr_type, own.etude_level, kind.max_etude_level);
        var rivals = data.Etude.BasicInfo;
        rivals.rivalLeader = kind.boss_resource_string ?? "";
        (rivals.rivalMob1, rivals.rivalMob2, rivals.rivalMob3) = (Rival(0), Rival(1), Rival(2));
        (rivals.rivalMob4, rivals.rivalMob5) = (Rival(3), Rival(4));
        (data.Etude.Point.need, data.Etude.Point.max) = (own.need_clear_point, own.gauge_max_point);
        if (SetEvent(data, own.etude_limited_date) is not { } running)
            return;
        if (data.BasicInfo.IsEventEtude())
        {
            data.EventInfo.bossType = kind.etude_type;
            data.Etude.EventInfo.m_rivalNameId = running.rival_name_id;
            data.Etude.EventInfo.remainingPoint = SysUser.GetRemainingEventPoint(running.event_id);
        }
        SetLevelLabel(data.BasicInfo, TextId.Dg_CurrentBattle);

        string Rival(int index) => kind.sdchara_resource_list?.ElementAtOrDefault(index) ?? "";
    }

    public static void SetOutingData(Info data, int program_id, int outing_id, int spot_id)
    {
        var (kind, own) =
            (SysMaster.GetProgramOutingObject(program_id, outing_id), SysUser.GetProgramOutingObject(program_id, outing_id));
        if (kind is null || own is not { showing_flag: not 0 })
        {
            App.LogFatal($"{Sys.GetLastScene}[programId][{program_id}]" + (
                kind is null ? "_mProgramOutingObject is null"
                : own is null ? $"[performanceId][{outing_id}]SysUser.GetProgramOutingObject is null"
                : $"[performanceId][{outing_id}]showing_flag is false"));
            return;
        }
        SetAct(data, outing_id, kind.outing_name_id, own.attr_type, own.outing_level, kind.max_outing_level);
        SetStage(data, kind.card_id, kind.outing_type, kind.team_type, own.need_satisfy_point, own.outed_satisfy_point);
        if (SetEvent(data, own.outing_limited_date) is not { } running)
            return;
        data.Digest.OutingInfo.spot_id = spot_id;
        data.EventInfo.eventEndDate = DateOrNone(running.ed_date);
        data.EventInfo.eventPointBefore = SysUser.GetEventOutingSpotObject(running.event_id, spot_id)?.event_point ?? 0;
        data.EventInfo.bossType = kind.outing_type;
        data.Digest.OutingInfo.isAddOutingLevel = AddLevels(data, kind.add_outing_level);
        SetLevelLabel(data.BasicInfo, TextId.Dg_CurrentAct);
    }

    private static void SetAct(Info data, int id, int nameId, int attribute, int level, int maxLevel)
    {
        var act = data.BasicInfo;
        (act.id, act.nameId, act.attrType, act.level, act.maxLevel) = (id, nameId, attribute, level, maxLevel);
        (data.PlayInfo.SelectedDeckNo, data.PlayInfo.SelectedBoostNo) = (attribute, 1);
    }

    private static void SetStage(Info data, int cardId, int type, int team, uint need, uint gave)
    {
        var (stage, points) = (data.Digest.BasicInfo, data.Digest.Point);
        (stage.cardId, stage.type, stage.teamType) = (cardId, type, team);
        (points.need, points.gave, points.remain) = (need, gave, need > gave ? need - gave : 0);
    }

    /// <returns>Nothing for an act that isn't an event's.</returns>
    private static MEventObject? SetEvent(Info data, string? limit)
    {
        if (!data.BasicInfo.IsEvent())
            return null;
        if (EventOf(data.BasicInfo) is not { } running)
        {
            App.LogFatal($"{Sys.GetLastScene}[programId][{data.BasicInfo.programId}]m_event is null");
            return null;
        }
        var info = data.EventInfo;
        (info.eventId, info.boostId, info.eventCloseDate) = (running.event_id, running.event_boost_id, DateOrNone(limit));
        (info.unit_name_id, info.item_icon_id) = (running.unit_name_id, running.item_icon_id);
        info.event_point_name_id = running.event_point_name_id;
        info.eventPointBefore = SysUser.GetEventPoint(running.event_id);
        info.boostCardList =
            SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Performance, SysMaster.GetBoostCardObjectList(info.boostId));
        return running;
    }

    private static DateTime DateOrNone(string? date) =>
        string.IsNullOrWhiteSpace(date) ? DateTime.MinValue : SysRequest.StringToDate(date);

    private static void KeepTrainingCard(UEventTrainingCardObject copy, UEventTrainingCardObject? card)
    {
        if (card is null)
            return;
        (copy.card_id, copy.card_level, copy.unit_get_point) = (card.card_id, card.card_level, card.unit_get_point);
        (copy.star_level, copy.specialtraining, copy.get_flag) = (card.star_level, card.specialtraining, card.get_flag);
    }

    /// <returns>Whether the event has opened levels beyond the last one.</returns>
    private static bool AddLevels(Info data, int? levels)
    {
        if (levels is null || SysUser.GetEventObject(data.EventInfo.eventId) is not { add_performance_level_flag: 1 })
            return false;
        data.BasicInfo.addPerformanceLevel = levels.Value;
        return true;
    }

    /// <summary>Red at the last level, and yellow on the way through those beyond it.</summary>
    private static void SetLevelLabel(DigestData.BasicInfo act, TextId caption)
    {
        var label = $"{SysString.Level}{act.level}";
        act.idLabelCurrent = caption;
        act.labelLv = act.level < act.maxLevel ? label
            : act.level < act.maxLevel + act.addPerformanceLevel ? $"[FFFF00FF]{label}[-]"
            : $"[FF0000FF]{label}[-]";
    }
}

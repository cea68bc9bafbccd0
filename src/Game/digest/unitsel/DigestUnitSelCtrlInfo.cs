/*
 * Fills the board with the act's title, kind, points and remaining time. The three OnAwake methods
 * each serve one kind of act: they go through ShowAct, which resets the shared labels and hands
 * countDown to m_procedure, and then add or hide what differs. They read the record through Act,
 * so it has to be complete before they are called.
 */
using static K7.Game.DigestUnitSelUtil;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

/// <summary>The board above the unit: which act it is, what it takes, and how long it stays.</summary>
public sealed class DigestUnitSelCtrlInfo : CommonAnimatorObject
{
    [Authored] private CommonSpriteObject m_spriteIcon = null!;
    [Authored] private CommonLabelObject m_labelTitle = null!;
    [Authored] private CommonLabelObject m_labelInfo = null!;
    [Authored] private CommonLabelObject m_timeInfo = null!;
    [Authored] private CommonLabelObject m_emergencyPop = null!;
    [Authored] private CommonLabelObject m_outingTitle = null!;
    [Authored] private CommonLabelObject m_limitDate = null!;
    [Authored] private CommonObjects m_eventDigest = null!;
    [Authored] private CommonObjects m_eventEtude = null!;
    private DateTime _limit;
    /// <summary>
    /// countDown never goes below 0, so -1 differs from its first value and the label is written on
    /// the first call.
    /// </summary>
    private long _shownSeconds = -1;

    private static string Team => SysString.GetClassString(Act.Digest.BasicInfo.teamType);

    public void OnAwake()
    {
        ShowAct(Team, SysString.GetCommon(CommonId.Digest));
        ShowHouse(TextId.Dg_Emergency);
    }

    public void OnAwakeEtude()
    {
        // An etude shows no team, and its kind is the name of the rivals, or nothing if they have
        // none.
        ShowAct("", Act.Etude.EventInfo.m_rivalNameId is { } rivals ? SysString.GetD_Rival(rivals) : "");
        m_emergencyPop.SetActive(false);
        ShowPoints(m_eventEtude, 0, Act.Etude.Point.need);
        ShowPoints(m_eventEtude, 1, Act.Etude.Point.max);
    }

    public void OnAwakeOuting()
    {
        ShowAct(Team, SysString.GetCommon(CommonId.Digest));
        ShowHouse(TextId.Dg_Emergency02);
        m_limitDate.SetActive(IsEvent && IsClosing);
        if (IsEvent && IsClosing)
        {
            // Has to follow ShowAct, which may just have switched the countdown on. An outing that
            // is closing shows a date in its place.
            m_timeInfo.SetActive(false);
            m_limitDate.SetFixedString(Comm.Utils.ToLocalString(Act.EventInfo.eventEndDate, "MM/dd HH:mm"));
        }
        m_outingTitle.SetActive(true);
        m_outingTitle.SetFixedString(Act.Digest.OutingInfo.spot_id);
    }

    private static void ShowPoints(CommonObjects group, int label, uint points) =>
        group.Get<CommonLabelObject>(label)!.SetLabel(SysString.Format(SysString.GetCommon(CommonId.NumPoint), points));

    private void ShowAct(string team, string kind)
    {
        var act = Act.BasicInfo;
        m_eventDigest.SetActive(!IsEventEtude);
        m_eventEtude.SetActive(IsEventEtude);
        SetActive(true);
        m_spriteIcon.SetSpriteInt(act.attrType);
        m_labelTitle.SetFixedString(SysString.GetD_Performance(act.nameId));
        // The space belongs to the team, so a board without one doesn't start with a gap.
        m_labelInfo.SetFixedString(team == "" ? "" : team + " ", kind, act.labelLv, "");

        _limit = Act.EventInfo.eventCloseDate;
        // DateTime.MinValue stands for no limit. The label is hidden then, and countDown reaches
        // zero on its first call and ends.
        m_timeInfo.SetActive(IsEvent && _limit != DateTime.MinValue);
        m_procedure.FuncUpdate = countDown;
    }

    /// <summary>How full the house is from earlier tries.</summary>
    private void ShowHouse(TextId surprise)
    {
        var points = Act.Digest.Point;
        ShowPoints(m_eventDigest, 0, points.remain);
        // Nothing remaining counts as a full house and skips the division. Otherwise 30 given of
        // 120 needed fills 0.25; the cast keeps the fraction.
        m_eventDigest.Get<CommonSpriteObject>(0)!.SetFillAmount(points.remain == 0 ? 1 : (float)points.gave / points.need);
        m_emergencyPop.SetLabel(Text(surprise));
        m_emergencyPop.SetActive(EmergencyFlag);
    }

    /// <summary>Nothing happens at zero: it is the server that says whether a start comes too late.</summary>
    private void countDown()
    {
        var seconds = Math.Max(0, (long)(_limit - AppUser.Date).TotalSeconds);
        // The lines below still run this once, so the label ends at 00:00:00.
        if (seconds == 0)
            m_procedure.Func = null;
        // Written only when the second changes, not on each update. 3725 seconds give 01:02:05,
        // and hours run on past a day: 90000 give 25:00:00.
        if (seconds != _shownSeconds)
            m_timeInfo.SetLabel($"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}");
        _shownSeconds = seconds;
    }
}

/*
 * Runs up two counters side by side and then opens the boxes. OnInit comes before InResultDialog,
 * since it hands the figures to both counters and the drops to the row. Stage waits for each part
 * in turn, while onTap stops it and puts every part at its end. Both ways lead to Finish, which
 * gives up m_finishDel on its first call.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The result of an act in a vote or an anniversary: two kinds of points run up together, then the boxes open.</summary>
public sealed class DigestMainResultYell : Component
{
    [Authored] private DigestMainResultPoint m_digestMainResultPoint = null!, m_digestMainResultYell = null!;
    [Authored] private DigestMainResultItem m_digestMainResultItem = null!;
    [Authored] private CommonAnimatorObject m_resultAnimator = null!;
    private Action? m_finishDel;
    private Routine? m_effectEnumrator;

    private static AppSceneDigestMain Scene => AppSceneDigestMain.Instance!;

    public void OnInit()
    {
        var (points, track) = (Scene.Info.EventInfo, Scene.Info.anniv.EventInfo);
        // A null bonus compares as false, so both notes are hidden then.
        var hasBonus = points.seasonCharBonus > 0;
        var bonus = SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.ResultBoost),
            points.seasonCharBonus, SysString.GetEventUnitName(points.unit_name_id));
        m_digestMainResultPoint.Init(new(points.eventPointGet, points.eventPointBefore, points.eventPointAfter, hasBonus, bonus));
        m_digestMainResultYell.Init(new(track.eventAnnivGet, track.eventAnnivBefore, track.eventAnnivAfter, hasBonus, null));
        // Only a gift of VotePoint gets the yell name and icon; any other kind is shown as track
        // points.
        var gift = EventTraits.Of((EventKind)Scene.Info.BasicInfo.eventType).Gift;
        if (gift == ItemType.VotePoint)
            m_digestMainResultYell.SetName(SysString.YellPoint, "IconVote");
        else
            m_digestMainResultYell.SetName(SysString.TrackPoint, "IconTrack");
        m_digestMainResultItem.Init();
    }

    /// <param name="finishDel">Runs once, after the last box or at a tap.</param>
    public void InResultDialog(Action finishDel)
    {
        m_finishDel = finishDel;
        m_resultAnimator.In(() =>
        {
            Scene.dialogTouchScreen.Arm(onTap);
            m_effectEnumrator = Run(Stage());
        });
    }

    private IEnumerator Stage()
    {
        // Both waits are made before the first yield so that the counters run together; the boxes
        // then wait for the slower one.
        var (points, track) = (Wait.For(m_digestMainResultPoint.OnStart), Wait.For(m_digestMainResultYell.OnStart));
        yield return points;
        yield return track;
        yield return Wait.Seconds(0.2);
        yield return Wait.For(m_digestMainResultItem.OnStart);
        Finish();
    }

    private void onTap()
    {
        // The parts' OnSkip calls report to nobody, so Stage would not be led on to its end; it is
        // stopped, and Finish is called from here.
        m_effectEnumrator?.Stop();
        m_digestMainResultPoint.OnSkip();
        m_digestMainResultYell.OnSkip();
        m_digestMainResultItem.OnSkip();
        Finish();
    }

    private void Finish()
    {
        (var finished, m_finishDel) = (m_finishDel, null);
        finished?.Invoke();
    }
}

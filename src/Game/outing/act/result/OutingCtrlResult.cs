using System.Collections;
using System.Globalization;
using CommonText = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The result while the event runs: the act's points go into the spot's, and then the event's total comes.</summary>
public sealed class OutingCtrlResult : OutingResultBoard
{
    [Authored] private SceneObject m_bonus = null!;
    [Authored] private Label m_spotTotalLabel = null!;
    [Authored] private OutingMainPoint m_spotPt = null!;
    [Authored] private SpriteNumber m_eventTotalPt = null!;
    [Authored] private CommonAnimatorObject m_ctrlTotal = null!;
    private InnerOutingMainResult m_points = null!;

    public void Init(InnerOutingMainResult points)
    {
        m_points = points;
        var bonus = points.boostPoint + points.boostSetPoint;
        m_bonus.SetActive(bonus != 0);
        m_bonus.GetComponentInChildren<Label>(includeInactive: true)!.Write(SysString.Format(
            SysString.GetCommon(points.boostSetPoint != 0 ? CommonText.ResultBoost_3 : CommonText.ResultBoost),
            bonus.ToString("#,0", CultureInfo.InvariantCulture), SysString.UnitPt));
        m_spotPt.SetNumPt(points.addPoint, points.beforPoint);
        m_spotTotalLabel.Write(SysString.Format(
            SysString.GetOutingMain(FixedStringAppStringOutingMain.ID.Otm_SharpNumTotal), points.spot_id));
        m_eventTotalPt.Value = SysUser.GetEventPoint(Scene.DigestInfo.EventInfo.eventId);
        m_ctrlTotal.Off(null, false, false);
        setTresure();
    }

    protected override IEnumerator Count()
    {
        yield return m_spotPt.PointEffect(m_points.addPoint, m_points.beforPoint, m_points.afterPoint);
        m_ctrlTotal.In(null, false, false);
    }

    protected override void ShowCounted()
    {
        m_spotPt.SetPoint(m_points.addPoint, m_points.beforPoint, m_points.afterPoint);
        m_ctrlTotal.On(null, false, false);
    }

    /// <summary>The points of the spot, and how much of the gain is due to favoured cards and links, or to their set.</summary>
    public sealed record InnerOutingMainResult(
        long boostPoint, long boostSetPoint, long addPoint, long beforPoint, long afterPoint, int spot_id);
}

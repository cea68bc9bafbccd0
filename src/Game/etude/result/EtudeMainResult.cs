/*
 * Shows the points of an etude in two counters, one for the event's total and one for what is left
 * to spend, with up to two bonus notes. OnInit must run first, since it stores the data that the
 * counters and the ticking read later. After that a counter either runs through its IEPointEffect
 * enumerator or jumps to its end through SetPointTotal or SetPointHave. The IsPointEffect flags
 * tell whether one is still counting.
 */
using System.Collections;
using TextId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>What an etude has brought: the event's points and those left to spend, below a note for each bonus.</summary>
public sealed class EtudeMainResult : Component
{
    [Authored] private EtudeCtrlResult m_ctrlResult = null!;
    [Authored] private EtudeCtrlInfo m_ctrlInfo01 = null!, m_ctrlInfo02 = null!;
    [Authored] private EtudePoint m_pointTotal = null!, m_pointHave = null!;
    private InnerEtudeMainResult m_innerEtudeMainResult = null!;

    /// <summary>
    /// PointEffect is an iterator, so each read makes a new enumerator and nothing counts until a
    /// routine runs it.
    /// </summary>
    public IEnumerator IEPointEffectTotal =>
        m_pointTotal.PointEffect(PlayTick, Inner.m_getPoint, Inner.m_currentPoint, Inner.m_afterPoint);

    public IEnumerator IEPointEffectHave =>
        m_pointHave.PointEffect(PlayTick, Inner.m_getPoint, Inner.m_remainingPoint, Inner.m_remainingPointAfter);

    public bool IsPointEffectTotal => m_pointTotal.IsPointEffect;

    public bool IsPointEffectHave => m_pointHave.IsPointEffect;

    private InnerEtudeMainResult Inner => m_innerEtudeMainResult;

    public IEnumerator OnInit(InnerEtudeMainResult innerEtudeMainResult)
    {
        m_innerEtudeMainResult = innerEtudeMainResult;
        List<string> notes = [];
        // Null and zero both bring no note, as the pattern matches only a boost above zero.
        if (Inner.m_boostEventPoint is > 0 and var boost)
            notes.Add(SysString.Format(
                SysString.GetCommon(TextId.ResultBoost), boost, SysString.GetEventUnitName(Inner.m_unit_name_id)));
        if (Inner.m_overActCoefficient is { } factor)
            notes.Add(SysString.Format(SysString.GetCommon(TextId.ResultBoost_2), factor));
        // Notes take the lines in order without gaps: a factor with no boost lands in
        // m_ctrlInfo01, and m_ctrlInfo02 is hidden and emptied.
        foreach (var (i, line) in new[] { m_ctrlInfo01, m_ctrlInfo02 }.Index())
        {
            line.SetActive(i < notes.Count);
            line.SetLabel(notes.ElementAtOrDefault(i) ?? "");
        }
        // Both counters are set up before the gain. SetNumPt works out the end itself, so 500
        // points with a gain of 120 would end at 620, while the later calls take the end from the
        // data.
        m_pointTotal.SetNumPt(Inner.m_getPoint, Inner.m_currentPoint);
        m_pointHave.SetNumPt(Inner.m_getPoint, Inner.m_remainingPoint);
        yield return null;
    }

    public void In(Action? finishDel) => m_ctrlResult.In(_ => finishDel?.Invoke());

    /// <summary>
    /// No tick is heard here, because SetPoint clears the counting callback before it finishes the
    /// count.
    /// </summary>
    public void SetPointTotal() => m_pointTotal.SetPoint(Inner.m_getPoint, Inner.m_currentPoint, Inner.m_afterPoint);

    public void SetPointHave() => m_pointHave.SetPoint(Inner.m_getPoint, Inner.m_remainingPoint, Inner.m_remainingPointAfter);

    private void PlayTick() => Inner.m_appCueSheetSe?.playSe(AppSceneEtudeMain.SeEtude05, EtudeMain.TickPriority, null);

    public sealed class InnerEtudeMainResult
    {
        public long? m_boostEventPoint;
        public string? m_overActCoefficient;
        /// <summary>
        /// The gain is shared by both counters. The current and after values belong to the total,
        /// the two remaining ones to the points left to spend.
        /// </summary>
        public long m_getPoint, m_currentPoint, m_afterPoint, m_remainingPoint, m_remainingPointAfter;
        public int? m_unit_name_id;
        public AppCueSheet? m_appCueSheetSe;
    }
}

/// <summary>The board that the result lies on.</summary>
public sealed class EtudeCtrlResult : EtudeCtrl;

/// <summary>A note on it.</summary>
public sealed class EtudeCtrlInfo : Component
{
    [Authored] private Label m_label = null!;

    public void SetActive(bool enable) => Object.SetActive(enable);

    public void SetLabel(string text) => m_label.Text = text;
}

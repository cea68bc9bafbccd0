/*
 * Fills the panel for a chosen spot while the event runs, and counts down its act. Init has to
 * come first, since it makes the lesson row and the text template that SetSpotData works with.
 * Each SetSpotData ends the countdown of the spot before, then either hands UpdateRemainingTime to
 * m_proc or shows that there is no act. Tick drives m_proc, and the countdown takes itself off
 * once the limit is reached.
 */
using TextId = K7.Game.FixedStringAppStringOutingSpotSel.ID;

namespace K7.Game;

/// <summary>The panel while the event runs: the spot's lesson and partners, and its act with the time left.</summary>
public sealed class OutingMapSpotSelectOnGoing : OutingMapSpotSelectBase
{
    private readonly Procedure m_proc = new();

    [Authored] private CommonButton m_btnDetail = null!, m_btnLessonDetail = null!;
    [Authored] private SceneObject m_linkItem = null!;
    [Authored] private Label m_labelPop = null!, m_labelHowToOpen = null!;
    private ActingModeSelectItem m_actingModeSelectItem = null!;
    /// <summary>
    /// The pop-up text is filled in two stages: the base gets the difficulty once per act, and the
    /// result keeps a "{0}" for the time.
    /// </summary>
    private string m_labelPopStrBase = "", m_labelPopStrWithActType = "";
    private DateTime m_actLimitDate;
    /// <summary>
    /// The whole second last written, so that the label is rewritten once a second and not at each
    /// Tick.
    /// </summary>
    private int m_labelSec;

    public override void Init(string outingSpotPrefabPath)
    {
        m_actingModeSelectItem = AppUIManager.CreateInstance(outingSpotPrefabPath, m_linkItem, AppSceneOutingMap.TagName)
            .GetComponent<ActingModeSelectItem>()!;
        m_btnActPrep.SetDelegate(_ => GoTo(CurrentSpotData.OutingMapActData!));
        m_btnDetail.SetDelegate(_ => ShowPartners());
        m_btnLessonDetail.SetDelegate(_ => ShowPartners());
        m_labelPopStrBase = SysString.GetOutingSpotSel(TextId.Ot_InfoSet01);
    }

    public override void SetSpotData(OutingMapSpotData spot)
    {
        // Comes before the return for a locked spot, or the countdown of the spot before would go
        // on writing to m_labelPop.
        m_proc.Func = null;
        Show(spot);
        var lesson = spot.OutingMapLessonData;
        foreach (var part in new[] { m_linkItem, m_btnDetail.Object, m_btnLessonDetail.Object })
            part.SetActive(lesson is not null);
        if (!spot.IsOpen)
        {
            // Names the spot and the one numbered just below it: spot 3 fills in 3 and 2.
            m_labelHowToOpen.Fill((int)spot.OutingSpot, (int)spot.OutingSpot - 1);
            return;
        }
        if (lesson is not null)
            m_actingModeSelectItem.Init(lesson.ProgramId, lesson.LessonId, ChooseLesson);
        // The record was made on arrival, and the act's time may have run out since.
        if (spot.OutingMapActData is { IsOccured: true } act && act.LimitDate > AppUser.Date)
        {
            SetOutingType(act.OutingType);
            m_actLimitDate = act.LimitDate;
            m_btnActPrep.SetAvailable(true);
            m_proc.FuncUpdate = UpdateRemainingTime;
        }
        else
        {
            showNoAct();
        }
    }

    protected override void Tick() => m_proc.Update();

    private static void ChooseLesson(int program_id, int lesson_id)
    {
        if (Scene.IsTutorial)
        {
            TutorialMainManager.Instance?.OffFilter();
        }
        Scene.NextLessonTop(program_id, lesson_id);
    }

    private void ShowPartners()
    {
        var lesson = CurrentSpotData.OutingMapLessonData!;
        OutingMapDialogManager.Instance.InLessonPartnerDialog(lesson.ProgramId, lesson.LessonId, AppSceneOutingMap.TagName);
    }

    /// <summary>
    /// Passing "{0}" as the second value puts a fresh placeholder into the result: a base of "{0},
    /// {1}" and a difficulty of "Hard" give "Hard, {0}".
    /// </summary>
    private void SetOutingType(Sys.OutingType type) =>
        m_labelPopStrWithActType = SysString.Format(m_labelPopStrBase, OutingMapUtil.DifficultyOf(type), "{0}");

    private void UpdateRemainingTime()
    {
        var remaining = m_actLimitDate - AppUser.Date;
        // A remainder of exactly zero counts as over, in line with the strict comparison in
        // SetSpotData.
        if (remaining <= TimeSpan.Zero)
        {
            showNoAct();
            m_proc.Func = null;
        }
        else if ((int)remaining.TotalSeconds != m_labelSec)
        {
            // Fractions are cut off: 754.9 seconds become 754, written as "012:34".
            m_labelSec = (int)remaining.TotalSeconds;
            m_labelPop.Write(SysString.Format(m_labelPopStrWithActType, $"{m_labelSec / 60:000}:{m_labelSec % 60:00}"));
        }
    }

    private void showNoAct()
    {
        m_btnActPrep.SetAvailable(false);
        m_labelPop.Write(SysString.GetOutingSpotSel(TextId.Ot_InfoSet02));
        m_labelSec = 0; // or an act that is chosen again within the second would keep these words
    }
}

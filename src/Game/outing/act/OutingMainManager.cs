/*
 * Leads one act from its set-up to its results by coroutines. OnInit takes the controls and the
 * data, prepares timeline, link skills, banners and gauge, and has resultFrow queue the results.
 * OnStart then runs Act, which plays the spot, gives the verdict, holds a talk if there is one,
 * and starts that queue. Wait.For joins the coroutines to methods that report their end through a
 * callback. OnInit must have run to its end before OnStart, because Act relies on what it has set.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Runs an outing's act: link skills, the play at the spot beside its gauge, the verdict, and perhaps a talk.</summary>
public sealed partial class OutingMainManager : Component
{
    private InnerOutingMainManager m_data = null!;
    private OutingMainTimeline m_outingMainTimeline = null!;
    private OutingCtrlManager m_outingCtrlManager = null!;

    private static AppSceneOutingMain Scene => AppSceneOutingMain.Instance!;

    private static DigestData.Info DigestDataInfo => Scene.DigestInfo;

    private static DigestData.GuestInfo DigestDataGuestInfo => Scene.GuestInfo;

    private static UProgramOutingObject? OwnAct =>
        SysUser.GetProgramOutingObject(DigestDataInfo.BasicInfo.programId, DigestDataInfo.BasicInfo.id);

    public IEnumerator OnInit(
        OutingCtrlManager controls, InnerOutingMainManager data, OutingCtrlLinkSkillPanel.InnerOutingLinkSkill[] linkSkills,
        OutingMainTimeline.InnerOutingMainTimeline timeline, OutingCtrlResult.InnerOutingMainResult result)
    {
        (m_outingCtrlManager, m_data) = (controls, data);
        // The timeline goes first, because its OnInit writes Scene.spotLength, from which
        // gaugeCalc works out the gauge below.
        m_outingMainTimeline = Object.AddComponent<OutingMainTimeline>();
        yield return m_outingMainTimeline.OnInit(timeline);
        yield return controls.LinkSkill.OnInit(linkSkills, controls.CtrlMain.AnchorC);
        controls.CtrlMain.OnInit(onSkip);
        var name = ActName();
        controls.ResultClear.SetResult(name);
        controls.ResultFilure.SetResult(name);
        data.gaugeCalc(Scene.spotLength);
        if (Scene.IsEventEnd)
            controls.ResultEvEnd.Init();
        else
            controls.Result.Init(result);
        // Binds the result controls and reads the verdict at once, so m_outingCtrlManager and
        // m_data must be set by now.
        resultFrow();
    }

    public void OnStart() => Run(Act());

    /// <summary>
    /// Acts on the timeline alone; PlayAtSpot still waits for the spot's callback before it hides
    /// the controls.
    /// </summary>
    private void onSkip() => m_outingMainTimeline.StopSpot();

    /// <summary>
    /// A Close act shows the spot alone, and other known types add their difficulty. An act without
    /// a type, or with one that the enum doesn't define, gets an empty name.
    /// </summary>
    private string ActName()
    {
        var (act, spot) = (DigestDataInfo.BasicInfo, SysString.Format(
            SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_OutingSpotNum), (int)m_data.spot));
        return (Sys.OutingType?)SysMaster.GetProgramOutingObject(act.programId, act.id)?.outing_type switch
        {
            Sys.OutingType.Close => spot,
            { } type when Enum.IsDefined(type) => $"{spot} {OutingMapUtil.DifficultyOf(type)}",
            _ => "",
        };
    }

    private IEnumerator Act()
    {
        var (controls, stage) = (m_outingCtrlManager, m_outingMainTimeline);
        // Without a set there is no play and no gauge: the mask goes off and the verdict follows.
        if (Scene.HasSet)
            yield return PlayAtSpot();
        else
            controls.StartMask.StartMask.Off();

        Scene.spotResult?.SetActive(true);
        yield return Wait.For(stage.PlayResultAppearance);
        yield return Wait.For(GiveVerdict);
        // Neither loop is waited for. It runs on under the results, and here only a talk stops it.
        if (m_data.IsClear)
            stage.PlayResultClearWaitRoop();
        else
            stage.PlayResultFailureWaitRoop();

        if (m_data.IsClear && controls.Balloon.IsConversation)
        {
            yield return Wait.For(Scene.AskForTouch);
            stage.StopResultClearWaitRoop();
            controls.ResultClear.ResultClear.Out();
            yield return Wait.For(stage.PlayResultConversation);
            yield return controls.Balloon.StartConversation();
        }
        m_nextStates.Start();
    }

    private IEnumerator PlayAtSpot()
    {
        var main = m_outingCtrlManager.CtrlMain;
        yield return m_outingCtrlManager.LinkSkill.OnStart();
        main.OnStart();
        // Runs beside the timeline and is started just before it, so that startTime counts from
        // the beginning of the play.
        main.GaugeStart(m_data.startTime, m_data.perGaugeTime, m_data.gaugeCount, m_data.IsClear);
        yield return Wait.For(m_outingMainTimeline.PlaySpot);
        // Also stops a gauge that is still filling when the play ends early.
        main.OnEnd();
        Scene.appCueSheetOutingMain?.stop();
    }

    /// <summary>The banner's motion tells when the cast has seen it.</summary>
    private void GiveVerdict(Action finishDel)
    {
        // Both handlers are set before a banner comes in, so its motion can't tell too early. Only
        // the banner of the verdict is brought in, which leaves one path to finishDel.
        var (clear, failure) = (m_outingCtrlManager.ResultClear, m_outingCtrlManager.ResultFilure);
        clear.SetAnimEvent(_ => m_outingMainTimeline.PlayResultClear(finishDel));
        failure.SetAnimEvent(_ => m_outingMainTimeline.PlayResultFailure(finishDel));
        (m_data.IsClear ? clear.ResultClear : failure.ResultFailure).In();
    }

    /// <summary>How the act has gone, and how its gauge tells that.</summary>
    public sealed class InnerOutingMainManager
    {
        /// <summary>Frames at the start and at the end of the spot's timeline that the gauge leaves free.</summary>
        public const int startMask_OutRnage = 60, resultBg_InRange = 60;
        public const int maxGaugeCount = 5;

        public Sys.OutingSpot spot;
        public long clearPoint, totalPoint;
        public bool isAddACTLevel, isNewSpot;
        public int gaugeCount; // a failure takes one more, and lights none in it
        public float startTime, perGaugeTime;

        /// <summary>
        /// Reaching the mark exactly is a clear.
        /// </summary>
        public bool IsClear => totalPoint >= clearPoint;

        /// <summary>The better the result, the sooner the gauge is full.</summary>
        /// <param name="spotLength">In frames.</param>
        public void gaugeCalc(int spotLength)
        {
            // Take 1320 frames at 30 a second: 1200 are left, or 40 seconds. A result of 120 %
            // uses 0.7 of that, which is 28 seconds, or 5.6 for each of five segments.
            var available = (float)(spotLength - startMask_OutRnage - resultBg_InRange) / Sequence.FrameRate;
            if (IsClear)
            {
                // Exactly 110 % already falls in the second case. The division is done in double,
                // so a clearPoint of 0 gives infinity or NaN, misses both bounds and ends at 0.5.
                gaugeCount = maxGaugeCount;
                available *= (100.0 * totalPoint / clearPoint) switch
                {
                    < 110 => 0.85f,
                    < 140 => 0.7f,
                    _ => 0.5f,
                };
            }
            else
            {
                // A segment is worth a fifth of clearPoint in whole points, but at least 1, which
                // avoids a division by zero. 650 of 1000 points make 650 / 200 = 3, and 4 with the
                // unlit one. The cap keeps a failure below a full gauge: 6 of 7 points would
                // otherwise light 6.
                gaugeCount = (int)Math.Min(totalPoint / Math.Max(1, clearPoint / maxGaugeCount), maxGaugeCount - 1) + 1;
                // The motion of failure follows the last interval, so this brings it a second
                // before the free frames at the end.
                available -= 1;
            }
            startTime = (float)startMask_OutRnage / Sequence.FrameRate;
            // A timeline shorter than the free frames gives intervals of 0, not negative ones.
            perGaugeTime = Math.Max(0, available) / gaugeCount;
        }
    }
}

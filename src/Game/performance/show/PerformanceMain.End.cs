/*
 * Leads from the end of a show to the screen of the cast. A show that ran out enters through
 * resultFinish and a skipped one through resultBreak; both meet in resultCommon. An event's show
 * first takes the controls out, counts the points, shows the rewards and waits for a touch, while
 * any other goes straight to the step it was given.
 */
namespace K7.Game;

// After the show: an event's points and rewards, and the way back to the cast.
public sealed partial class PerformanceMain
{
    public void resultFinish() => resultCommon(nextSceneTouch);

    public void resultBreak()
    {
        // A skip comes in the middle of the show, so the clock's step must be stopped here. On the
        // usual way endGame has done that.
        m_procedure.Func = null;
        resultCommon(nextScene);
    }

    /// <param name="normalFinish">What follows a show that is no event's.</param>
    private void resultCommon(Action normalFinish)
    {
        if (Scene.Event.IsEvent)
            m_ui.Out(resultEvent);
        else
            normalFinish();
    }

    private void resultEvent()
    {
        var (points, result) = (Scene.Event, Scene.Result);
        // While the points are counted, letting go of a touch ends the count early.
        m_onPressUpFunc = result.DoForceEnd;
        result.SetCast(Scene.DataManager.Load?.StageAll.linkSdChrObj
            .GetComponentsInChildren<CharactorSdScript>(includeInactive: true) ?? []);
        result.SetPt(points.HavePtPrev, points.HavePt, points.GetPt).SetTitle(points.PointName).SetIcon(points.ItemIconName)
            .SetTextBonus(points.BoostPointText).Run(() =>
            {
                // Cleared before the rewards come, or a touch on their dialog would still go to
                // the finished count.
                m_onPressUpFunc = null;
                new PerformanceDialogManager.EventRewardDialog(points, Tag).In(nextSceneTouch);
            });
    }

    private static void nextSceneTouch() => Scene.TouchScreen.WaitForTouch(nextScene);

    private static void nextScene()
    {
        // The response and the former points travel back along with the ids of program and
        // theater.
        var data = Scene.SceneData;
        AppSceneManager.Next(AppScreen.ScreenType.Acting_Performance_Top,
            new(ActingUtil.Key_program_id, data.programId), new(ActingUtil.Key_theater_id, data.theaterId),
            new(PerformanceUnitSelSceneData.Key_response, data.response),
            new(PerformanceUnitSelSceneData.Key_prev_event_point, data.prevEventPoint));
    }
}

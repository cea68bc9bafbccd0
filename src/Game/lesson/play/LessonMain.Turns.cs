/*
 * Runs the turns of a lesson in one coroutine. lessonMainLoop waits for a tap or for auto, sends
 * the step with the current hash, and goes on to nextTurn and WriteLines only if
 * progressCommunication has left _errorFlag false. Each good answer brings the hash for the next
 * request and the log that WriteLines reads from the end of _multiLogList. A pending event scene
 * leaves the loop through LeaveAtTap; running out of turns leads to RequestEnd.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

// Turn after turn: wait for the player, ask the server, turn the page, write the lines. After the last one the lesson is ended.
public sealed partial class LessonMain
{
    private const int LinesOnPage = 6;

    [Part("Memo")] private SceneObject ctrlMemoAnimation = null!;
    [Part("Leaf")] private SceneObject ctrlMemoTurnAnimation = null!;
    [Part("Doodle_1")] private Picture ctrlMemoRaffiti = null!;
    [Part("Doodle_2")] private Picture ctrlMemoRaffiti2 = null!;
    [Part("Label_Line_#")] private Label[] ctrlMemoLabelText = [];

    /// <summary>Says that the next turn waits for a tap.</summary>
    [Part("NextTurn")] private Sprite ctrlMemoChgtxtBase = null!;

    /// <summary>Turns done. It rises with the line about who steps forward, not with the answer.</summary>
    private int _myRestLessonValue;

    private int _lessonEndValue;
    private bool _errorFlag;

    /// <summary>
    /// With _lessonEndValue at 5 it turns true once five turns are counted; a lesson entered with
    /// none left is over from the start.
    /// </summary>
    private bool IsOver => _myRestLessonValue >= _lessonEndValue;

    private IEnumerator lessonMainLoop()
    {
        _tapFlag = false;
        var beginsOnAuto = AppGlobalManager.GetInt(AutoKey, AutoOff) == AutoOn;
        ShowAuto(beginsOnAuto);
        if (_eventSceneType != EventSceneNextType.kNone)
        {
            yield return LeaveAtTap();
            yield break;
        }
        // A lesson that is already over skips the loop below, so this is its one wait for the
        // player before RequestEnd.
        if (IsOver)
            yield return PlayerGoesOn();
        if (beginsOnAuto && !_tapFlag)
            yield return Wait.Seconds(1);

        while (!IsOver)
        {
            yield return PlayerGoesOn();
            HideDrop();
            yield return gameObjectUISpriteFadeOut(ctrlMemoChgtxtBase);
            if (string.IsNullOrEmpty(m_scene.hash))
            {
                App.AssertFatal("ハッシュ値がおかしいためFaitalエラー発生");
                yield break;
            }
            yield return DialogsClose();
            yield return progressCommunication();
            if (_errorFlag)
                yield break;
            yield return nextTurn();
            yield return WriteLines();
            yield return gameObjectUISpriteFadeIn(ctrlMemoChgtxtBase);
            // A tap made while the lines were appearing is dropped here, or it would start the
            // next turn at once.
            _tapFlag = false;
            if (_eventSceneType == EventSceneNextType.kNone)
                continue;
            if (_eventSceneType == EventSceneNextType.kEtude)
                yield return BringInRival();
            AppIdleTimerDisabled.Off();
            yield return LeaveAtTap();
            yield break;
        }
        yield return DialogsClose();
        RequestEnd();
    }

    private IWait PlayerGoesOn() => Wait.Until(() => _autoScrollFlag || _tapFlag);

    private IWait PlayerTaps() => Wait.Until(() => _tapFlag);

    private IEnumerator DialogsClose()
    {
        // Holds the flow for as long as the flag is set. AppIdleTimerDisabled goes off meanwhile,
        // and WriteLines switches it on again only in auto mode.
        while (_logScrollStopFlag)
        {
            AppIdleTimerDisabled.Off();
            yield return null;
        }
    }

    private IEnumerator progressCommunication()
    {
        yield return Wait.For(done =>
            SysRequestLesson.Step(m_scene.programId, m_scene.lessonId, m_scene.hash!, _myRestLessonValue + 1, status =>
            {
                // Both outcomes reach done(), without which the coroutine would never resume; the
                // caller tells them apart by this flag.
                _errorFlag = status != enStatusCode.OK;
                if (_errorFlag)
                {
                    DialogNetworkError.OpenTop(status);
                }
                else
                {
                    (m_scene.hash, _sileInChrNumber) = (Turn.hash, Turn.position_no);
                    logReset();
                    responseLogAdd();
                }
                done();
            }));
    }

    private IEnumerator nextTurn()
    {
        var doodles = m_scene.GraffitiList;
        var doodle = AppRandom.Shared.Next(1, 100) < AppSceneLesson.SetActiveGraffitiCount && doodles.Count > 0
            ? AppResourceManager.Load<Texture>(getGraffitiPath(doodles[AppRandom.Shared.Next(doodles.Count)]), Tag)
            : null;
        ctrlMemoRaffiti2.Texture = doodle;
        Sound("se_Lesson05");
        // The wait is made before the old figure fades and yielded after it, so the next one
        // slides in only when the page lies and the stage is empty.
        var pageLies = Wait.For(done => ctrlMemoTurnAnimation.Move("Turn", () =>
        {
            ctrlMemoRaffiti.Texture = doodle;
            ctrlMemoTurnAnimation.Move("Base");
            done();
        }));
        m_scene.lessonReturnFlag = false;
        HideBalloon();

        var figure = LessonChr.instance.lessonChr;
        yield return gameObjectUISpriteFadeOut(figure);
        // The texture goes before Alpha returns to 1: the old figure must not show again, and the
        // next one would stay invisible at 0.
        m_scene.lessonChr.Move("Off");
        (figure.Texture, figure.Alpha) = (null, 1);
        yield return pageLies;
        yield return charactorSlideIn();
    }

    private IEnumerator WriteLines()
    {
        // Needs the log that responseLogAdd has just added, because [^1] throws on an empty list.
        for (var line = 0; line < _multiLogList[^1].Count; line++)
        {
            yield return DialogsClose();
            if (_autoScrollFlag)
                AppIdleTimerDisabled.On();
            yield return logCreate(line);
            // Raised before the effects run, so logContentAnimation(0) finds the first line
            // already counted.
            _displayLogCount++;
            logContentAnimation(line);
            yield return Wait.Seconds(0.3);
        }
    }

    private IEnumerator logCreate(int count)
    {
        var label = ctrlMemoLabelText[count % LinesOnPage];
        if (count > 0 && count % LinesOnPage == 0)
        {
            ClearPage();
            yield return Wait.Seconds(0.4);
        }
        label.Text = _multiLogList[^1][count];
        label.Object.Move("Write");
        Sound("se_Lesson12");
        yield return null;
    }

    private void logReset()
    {
        ClearPage();
        _logPerformanceList.Clear();
        _displayLogCount = 0;
    }

    private void ClearPage()
    {
        foreach (var label in ctrlMemoLabelText)
            label.Text = "";
    }

    private void RequestEnd()
    {
        // The result tells what the end has changed, so it needs these as they are now.
        var oldEventPt = SysUser.GetPetitEventPoint();
        if (Plan.Type == Sys.ProgramType.EventCamp)
            oldEventTrainingCardObject = TrainingCard;
        DisableControls();
        SysRequestLesson.End(m_scene.programId, m_scene.lessonId, m_scene.hash!, _myRestLessonValue + 1,
            DialogNetworkError.OrTop(() => Run(lessonEndAnimation(oldEventPt))));
    }
}
